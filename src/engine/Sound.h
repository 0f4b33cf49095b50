// Sounds by name. Names that begin with "BG_" are music and have a volume of their own.
#pragma once

#include <filesystem>
#include <functional>
#include <string>
#include <string_view>
#include <vector>

class Sound {
public:
    // Where sound files (.ogg, .wav) lie. A clip is known by its file's name without the ending. What is heard often
    // has variants, "点击", "点击_2" …: together they are one clip, and take turns.
    static void AddFolder(const std::filesystem::path& folder);
    static bool Exists(std::string_view name);

    // An effect, from its start. A missing clip is logged once.
    static void Play(std::string_view name);
    // The same after an action that has played none itself.
    static void PlayAfter(const std::function<void()>& action, std::string name);
    static int CountEffects();  // that sound at this moment

    // Music repeats, one piece at a time. The old one fades, and the new one begins, or goes on if it was broken off a
    // moment ago.
    static void PlayMusic(std::string_view name, bool goesOn = true);

    static bool IsPlaying(std::string_view name);  // music: it was the last one that was asked for

    enum class Kind { Music, Effects };
    static void SetVolume(Kind kind, float volume);  // 0 to 1
    static void PauseAll(bool paused);
    static void Close();  // before the program ends
};
