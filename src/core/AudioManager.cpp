#include "core/AudioManager.h"

#include <algorithm>
#include <vector>

#include "core/Random.h"
#include "engine/Sound.h"
#include "model/EnumNames.h"

void AudioManager::PlayYinXiao(YinXiao yinxiao, bool isWait) {
    const std::string_view name = NameOf(yinxiao);
    if (!isWait || !Sound::IsPlaying(name)) Sound::Play(name);
}

void AudioManager::PlayBackground(std::string_view playName) {
    currPlayName_background = playName;
    Sound::PlayMusic(playName);
}

void AudioManager::SuiJiPlayBackground(std::string_view playType) {
    std::vector<std::string_view> clips;
    if (playType == "探索") clips = {"BG_TanSuo", "BG_TanSuo2"};
    if (playType == "战后") clips = {"BG_FireDone"};
    if (playType == "战斗") clips = {"BG_Fire", "BG_Fire2"};
    if (clips.empty()) return;
    if (clips.size() > 1) std::erase(clips, currPlayName_background);
    currPlayName_background = clips[size_t(Random::Display().Between(0, int(clips.size()) - 1))];
    Sound::PlayMusic(currPlayName_background, false);
}

void AudioManager::SetYinLiang(int vol, int type) {
    Sound::SetVolume(type == 0 ? Sound::Kind::Music : Sound::Kind::Effects, float(vol) / 100);
}
