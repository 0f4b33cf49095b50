// Sounds by name. Names that begin with "BG_" are music and have a volume of their own.
#pragma once

#include <filesystem>
#include <string>
#include <string_view>
#include <vector>

class Sound {
public:
    // Where sound files (.ogg, .wav) lie. A clip is known by its file's name without the ending.
    static void AddFolder(const std::filesystem::path& folder);
    static bool Exists(std::string_view name);
    static std::vector<std::string> Names();

    // From the start. Music repeats, one piece at a time: the old one fades, and the new one goes on where it was
    // broken off. A missing clip is logged once.
    static void Play(std::string_view name);
    static void Stop(std::string_view name);
    static bool IsPlaying(std::string_view name);
    static int CountEffects();  // that sound at this moment

    enum class Kind { Music, Effects };
    static void SetVolume(Kind kind, float volume);  // 0 to 1
    static void PauseAll(bool paused);
    static void Close();  // before the program ends
};
