#include "core/AudioManager.h"

#include <gtest/gtest.h>

#include "engine/Sound.h"
#include "model/EnumNames.h"

namespace {

TEST(AudioManager, FindsAClipForEveryEffectAndPieceOfMusic) {
    Sound::AddFolder("assets/sounds");
    for (int i = 0; !NameOf(YinXiao(i)).empty(); ++i) EXPECT_TRUE(Sound::Exists(NameOf(YinXiao(i)))) << i;
    for (const char* name : {"BG_TanSuo", "BG_TanSuo2", "BG_Fire", "BG_Fire2", "BG_FireDone", "BG_酒馆小调"})
        EXPECT_TRUE(Sound::Exists(name)) << name;
}

}  // namespace
