// The window that the game is played in. It may have any size; the picture keeps its proportions.
#pragma once

#include "engine/Picture.h"

class Window {
public:
    // Shows the stage until the player leaves. Raises an error when there is no screen.
    static void Run(const char* title, const Picture& icon);
};
