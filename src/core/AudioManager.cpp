#include "core/AudioManager.h"

#include <algorithm>
#include <functional>
#include <map>
#include <vector>

#include "core/Numbers.h"
#include "core/Random.h"
#include "engine/Sound.h"
#include "model/EnumNames.h"

namespace {
std::vector<std::string> VariantsOf(std::string_view name) {
    std::vector<std::string> variants = {std::string(name)};
    while (Sound::Exists(Str(name, "_", variants.size() + 1))) variants.push_back(Str(name, "_", variants.size() + 1));
    return variants;
}
}  // namespace

std::string AudioManager::AnyVariant(std::string_view name) {
    static std::map<std::string, std::string, std::less<>> lastOnes;
    std::string& last = lastOnes[std::string(name)];
    std::vector<std::string> variants = VariantsOf(name);
    if (variants.size() > 1) std::erase(variants, last);
    return last = variants[size_t(Random::Display().Between(0, int(variants.size()) - 1))];
}

void AudioManager::PlayYinXiao(YinXiao yinxiao, bool isWait) {
    const std::string_view name = NameOf(yinxiao);
    if (isWait && std::ranges::any_of(VariantsOf(name), Sound::IsPlaying)) return;
    Sound::Play(AnyVariant(name));
}

void AudioManager::PlayBackground(std::string_view playName) {
    if (Sound::IsPlaying(playName)) return;
    for (const std::string& name : Sound::Names())
        if (name.starts_with("BG_")) Sound::Stop(name);
    currPlayName_background = playName;
    Sound::Play(playName);
}

void AudioManager::SuiJiPlayBackground(std::string_view playType) {
    std::vector<std::string_view> clips;
    if (playType == "探索") clips = {"BG_TanSuo", "BG_TanSuo2"};
    if (playType == "战后") clips = {"BG_FireDone"};
    if (playType == "战斗") clips = {"BG_Fire", "BG_Fire2"};
    if (clips.empty()) return;
    if (clips.size() > 1) std::erase(clips, currPlayName_background);
    PlayBackground(clips[size_t(Random::Display().Between(0, int(clips.size()) - 1))]);
}

void AudioManager::SetYinLiang(int vol, int type) {
    Sound::SetVolume(type == 0 ? Sound::Kind::Music : Sound::Kind::Effects, float(vol) / 100);
}
