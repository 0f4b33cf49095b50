// Music and sound effects as the game names them.
#pragma once

#include <string>
#include <string_view>

#include "model/YinXiao.h"

class AudioManager {
public:
    using YinXiao = ::YinXiao;

    // From its start; with `isWait` one that plays already is left alone.
    static void PlayYinXiao(YinXiao yinxiao, bool isWait = false);

    static void PlayBackground(std::string_view playName);  // in place of all other music
    // Some music for "探索", "战后" or "战斗", another one than plays now, from its start.
    static void SuiJiPlayBackground(std::string_view playType);
    static inline std::string currPlayName_background;

    static void SetYinLiang(int vol, int type);  // percent; type 0: music, 1: effects
};
