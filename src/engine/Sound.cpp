#include "engine/Sound.h"

#include <SDL.h>
#include <SDL_mixer.h>

#include <algorithm>
#include <map>
#include <utility>
#include <vector>

#include "engine/Log.h"
#include "engine/Stage.h"

namespace {

struct Clip {
    struct Variant {
        std::filesystem::path file;
        Mix_Chunk* chunk = nullptr;
        int channel = -1;
    };
    std::vector<Variant> variants;  // those that exist
    size_t next = 0;
    double brokenOff = 0, leftAt = 0;  // music: the second where it goes on, and since when it waits there
    bool failed = false;
};

struct State {
    std::map<std::string, Clip, std::less<>> clips;
    int played = 0;              // effects that were asked for
    Mix_Music* music = nullptr;  // read while it plays
    std::string heard, wanted;   // the piece that plays, and the one that was asked for last
    bool goesOn = true;
    float volumes[2] = {1, 1};
    bool opened = false, silent = false;  // silent: no device, or closed
};
State& Now() {
    static State state;
    return state;
}

constexpr int kChannels = 32;
constexpr int kFade = 800;         // milliseconds
constexpr double kForgotten = 60;  // seconds after which a piece begins anew

bool Open() {
    State& state = Now();
    if (!std::exchange(state.opened, true)) {
        if (SDL_InitSubSystem(SDL_INIT_AUDIO) != 0 || Mix_OpenAudio(44100, MIX_DEFAULT_FORMAT, 2, 1024) != 0) {
            state.silent = true;
            Log::Warning(std::string("没有声音设备: ") + SDL_GetError());
        } else {
            Mix_AllocateChannels(kChannels);
        }
    }
    return !state.silent;
}

Sound::Kind KindOf(std::string_view name) {
    return name.starts_with("BG_") ? Sound::Kind::Music : Sound::Kind::Effects;
}
int VolumeOf(std::string_view name) { return int(Now().volumes[int(KindOf(name))] * MIX_MAX_VOLUME); }

Clip* Find(std::string_view name) {
    if (Now().clips.empty()) return nullptr;  // a program without sounds misses none
    const auto found = Now().clips.find(name);
    if (found != Now().clips.end()) return found->second.failed ? nullptr : &found->second;
    Now().clips[std::string(name)].failed = true;
    Log::Warning("声音 " + std::string(name) + " 不存在");
    return nullptr;
}

bool Plays(const Clip::Variant& each) {
    return each.channel >= 0 && Mix_Playing(each.channel) && Mix_GetChunk(each.channel) == each.chunk;
}

void Fail(Clip& clip, const std::filesystem::path& file) {
    clip.failed = true;
    Log::Error(file.string() + " cannot be read: " + Mix_GetError());
}

// Ends the old piece, and begins the new one once it has faded.
void ChangeMusic() {
    State& state = Now();
    if (!state.opened || state.silent || state.wanted == state.heard) return;
    if (Mix_PlayingMusic()) {
        if (state.heard.empty()) return;  // it fades
        Clip& old = state.clips.find(std::exchange(state.heard, ""))->second;
        old.brokenOff = std::max(0., Mix_GetMusicPosition(state.music));
        old.leftAt = Stage::RealTime();
        Mix_FadeOutMusic(kFade);
        return;
    }
    if (state.music) Mix_FreeMusic(std::exchange(state.music, nullptr));
    state.heard = state.wanted;
    Clip* clip = Find(state.wanted);
    if (!clip) return;
    const auto& file = clip->variants.front().file;
    state.music = Mix_LoadMUS(file.c_str());
    if (!state.music) return Fail(*clip, file);
    Mix_VolumeMusic(VolumeOf(state.wanted));
    const bool isNew = !state.goesOn || clip->brokenOff <= 0 || Stage::RealTime() > clip->leftAt + kForgotten;
    Mix_FadeInMusicPos(state.music, -1, isNew ? 0 : kFade, isNew ? 0 : clip->brokenOff);
}

const bool isAsked = (Stage::AfterEachFrame(ChangeMusic), true);

}  // namespace

void Sound::AddFolder(const std::filesystem::path& folder) {
    for (const auto& entry : std::filesystem::recursive_directory_iterator(folder)) {
        if (entry.path().extension() != ".ogg" && entry.path().extension() != ".wav") continue;
        std::string name = entry.path().stem().string();
        const size_t line = name.rfind('_');
        if (line != std::string::npos && name.find_first_not_of("0123456789", line + 1) == std::string::npos)
            name.resize(line);
        Now().clips[name].variants.push_back({entry.path()});
    }
}

bool Sound::Exists(std::string_view name) {
    const auto found = Now().clips.find(name);
    return found != Now().clips.end() && !found->second.variants.empty();
}

void Sound::Play(std::string_view name) {
    ++Now().played;
    Clip* clip = Find(name);
    if (!clip || !Open()) return;
    Clip::Variant& variant = clip->variants[clip->next++ % clip->variants.size()];
    auto& [file, chunk, channel] = variant;
    if (!chunk) chunk = Mix_LoadWAV(file.c_str());
    if (!chunk) return Fail(*clip, file);
    if (Plays(variant)) Mix_HaltChannel(channel);
    channel = Mix_PlayChannel(-1, chunk, 0);
    if (channel >= 0) Mix_Volume(channel, VolumeOf(name));
}

void Sound::PlayAfter(const std::function<void()>& action, std::string name) {
    const int before = Now().played;
    action();
    if (Now().played == before && !name.empty()) Play(name);
}

void Sound::PlayMusic(std::string_view name, bool goesOn) {
    State& state = Now();
    if (state.wanted == name || !Find(name) || !Open()) return;
    state.wanted = name;
    state.goesOn = goesOn;
    ChangeMusic();
}

bool Sound::IsPlaying(std::string_view name) {
    if (KindOf(name) == Kind::Music) return Now().wanted == name;
    const auto found = Now().clips.find(name);
    return found != Now().clips.end() && std::ranges::any_of(found->second.variants, Plays);
}

int Sound::CountEffects() { return Now().opened && !Now().silent ? Mix_Playing(-1) : 0; }

void Sound::SetVolume(Kind kind, float volume) {
    Now().volumes[int(kind)] = std::clamp(volume, 0.f, 1.f);
    if (Now().music) Mix_VolumeMusic(int(Now().volumes[int(Kind::Music)] * MIX_MAX_VOLUME));
    for (const auto& [name, clip] : Now().clips)
        for (const auto& each : clip.variants)
            if (Plays(each)) Mix_Volume(each.channel, VolumeOf(name));
}

void Sound::PauseAll(bool paused) {
    if (!Now().opened || Now().silent) return;
    paused ? Mix_Pause(-1) : Mix_Resume(-1);
    paused ? Mix_PauseMusic() : Mix_ResumeMusic();
}

void Sound::Close() {
    if (Now().opened && !Now().silent) {
        Mix_HaltMusic();  // a piece that fades would be freed only when it has ended
        if (Now().music) Mix_FreeMusic(std::exchange(Now().music, nullptr));
        Now().heard = Now().wanted = "";
        Mix_HaltChannel(-1);
        for (auto& [name, clip] : Now().clips)
            for (auto& each : clip.variants) Mix_FreeChunk(std::exchange(each.chunk, nullptr));
        Mix_CloseAudio();
    }
    Now().silent = Now().opened = true;
}
