// Holds the game while it is in the background.
#pragma once

class AppPauseHandler {
public:
    static void Start();  // at the program's start
};
