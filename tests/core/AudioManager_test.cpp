#include "core/AudioManager.h"

#include <gtest/gtest.h>

#include <set>

#include "engine/Sound.h"
#include "model/EnumNames.h"

namespace {

TEST(AudioManager, FindsAClipForEveryEffectAndPieceOfMusic) {
    Sound::AddFolder("assets/sounds");
    for (int i = 0; !NameOf(YinXiao(i)).empty(); ++i) EXPECT_TRUE(Sound::Exists(NameOf(YinXiao(i)))) << i;
    for (const char* name : {"BG_TanSuo", "BG_TanSuo2", "BG_Fire", "BG_Fire2", "BG_FireDone", "BG_酒馆小调"})
        EXPECT_TRUE(Sound::Exists(name)) << name;
}

TEST(AudioManager, TakesAnotherVariantEachTime) {
    Sound::AddFolder("assets/sounds");
    std::set<std::string> heard;
    std::string last;
    for (int i = 0; i < 100; ++i) {
        const std::string now = AudioManager::AnyVariant("点击");
        EXPECT_NE(now, last);
        heard.insert(last = now);
    }
    EXPECT_EQ(heard, (std::set<std::string>{"点击", "点击_2", "点击_3"}));
    EXPECT_EQ(AudioManager::AnyVariant("喝药"), AudioManager::AnyVariant("喝药")) << "it has only one";
}

}  // namespace
