#include "engine/Sound.h"

#include <SDL.h>
#include <SDL_mixer.h>

#include <algorithm>
#include <map>
#include <utility>

#include "engine/Log.h"
#include "engine/Stage.h"

namespace {

struct Clip {
    std::filesystem::path file;
    Mix_Chunk* chunk = nullptr;
    int channel = -1;
    double brokenOff = 0;  // music: the second where it goes on
    bool failed = false;
};

struct State {
    std::map<std::string, Clip, std::less<>> clips;
    Mix_Music* music = nullptr;  // read while it plays
    std::string musicName;       // that plays, or will as soon as the old one has faded
    float volumes[2] = {1, 1};
    bool opened = false, silent = false;  // silent: no device, or closed
};
State& Now() {
    static State state;
    return state;
}

constexpr int kChannels = 32;
constexpr int kFade = 300;  // milliseconds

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

bool Plays(const Clip& clip) {
    return clip.channel >= 0 && Mix_Playing(clip.channel) && Mix_GetChunk(clip.channel) == clip.chunk;
}

void Fail(Clip& clip) {
    clip.failed = true;
    Log::Error(clip.file.string() + " cannot be read: " + Mix_GetError());
}

void StopMusic() {
    State& state = Now();
    if (state.music && Mix_PlayingMusic() && Mix_FadingMusic() != MIX_FADING_OUT) {
        state.clips.find(state.musicName)->second.brokenOff = std::max(0., Mix_GetMusicPosition(state.music));
        Mix_FadeOutMusic(kFade);
    }
    state.musicName.clear();
}

// Once the old piece has faded.
void BeginMusic() {
    State& state = Now();
    if (!state.opened || state.silent || Mix_PlayingMusic()) return;
    if (state.music) Mix_FreeMusic(std::exchange(state.music, nullptr));
    Clip* clip = state.musicName.empty() ? nullptr : Find(state.musicName);
    if (!clip) return;
    state.music = Mix_LoadMUS(clip->file.c_str());
    if (!state.music) return Fail(*clip);
    Mix_VolumeMusic(VolumeOf(state.musicName));
    Mix_FadeInMusicPos(state.music, -1, clip->brokenOff > 0 ? kFade : 0, clip->brokenOff);
}

const bool isAsked = (Stage::AfterEachFrame(BeginMusic), true);

void PlayMusic(std::string_view name) {
    StopMusic();
    Now().musicName = name;
    BeginMusic();
}

void PlayEffect(std::string_view name, Clip& clip) {
    if (!clip.chunk) clip.chunk = Mix_LoadWAV(clip.file.c_str());
    if (!clip.chunk) return Fail(clip);
    if (Plays(clip)) Mix_HaltChannel(clip.channel);
    clip.channel = Mix_PlayChannel(-1, clip.chunk, 0);
    if (clip.channel >= 0) Mix_Volume(clip.channel, VolumeOf(name));
}

}  // namespace

void Sound::AddFolder(const std::filesystem::path& folder) {
    for (const auto& entry : std::filesystem::recursive_directory_iterator(folder))
        if (entry.path().extension() == ".ogg" || entry.path().extension() == ".wav")
            Now().clips[entry.path().stem().string()].file = entry.path();
}

bool Sound::Exists(std::string_view name) {
    const auto found = Now().clips.find(name);
    return found != Now().clips.end() && !found->second.file.empty();
}

std::vector<std::string> Sound::Names() {
    std::vector<std::string> names;
    for (const auto& [name, clip] : Now().clips)
        if (!clip.file.empty()) names.push_back(name);
    return names;
}

void Sound::Play(std::string_view name) {
    Clip* clip = Find(name);
    if (!clip || !Open()) return;
    KindOf(name) == Kind::Music ? PlayMusic(name) : PlayEffect(name, *clip);
}

void Sound::Stop(std::string_view name) {
    if (!Find(name) || !IsPlaying(name)) return;
    KindOf(name) == Kind::Music ? StopMusic() : void(Mix_HaltChannel(Now().clips.find(name)->second.channel));
}

bool Sound::IsPlaying(std::string_view name) {
    if (KindOf(name) == Kind::Music) return Now().musicName == name;
    const auto found = Now().clips.find(name);
    return found != Now().clips.end() && Plays(found->second);
}

int Sound::CountEffects() { return Now().opened && !Now().silent ? Mix_Playing(-1) : 0; }

void Sound::SetVolume(Kind kind, float volume) {
    Now().volumes[int(kind)] = std::clamp(volume, 0.f, 1.f);
    if (Now().music) Mix_VolumeMusic(int(Now().volumes[int(Kind::Music)] * MIX_MAX_VOLUME));
    for (const auto& [name, clip] : Now().clips)
        if (Plays(clip)) Mix_Volume(clip.channel, VolumeOf(name));
}

void Sound::PauseAll(bool paused) {
    if (!Now().opened || Now().silent) return;
    paused ? Mix_Pause(-1) : Mix_Resume(-1);
    paused ? Mix_PauseMusic() : Mix_ResumeMusic();
}

void Sound::Close() {
    if (Now().opened && !Now().silent) {
        if (Now().music) Mix_FreeMusic(std::exchange(Now().music, nullptr));
        Now().musicName.clear();
        Mix_HaltChannel(-1);
        for (auto& [name, clip] : Now().clips) Mix_FreeChunk(std::exchange(clip.chunk, nullptr));
        Mix_CloseAudio();
    }
    Now().silent = Now().opened = true;
}
