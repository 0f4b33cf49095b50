// Holds the game while it is in the background.
#pragma once

#include <string>

#include "engine/Routine.h"

class AppPauseHandler {
public:
    static void Start();  // at the program's start

    // Ends this routine when the game goes to the background. The same identity replaces its earlier one.
    static void RegisterManagedCoroutine(const std::string& coroutineId, RoutineHandle routine);
    static bool IsGamePausedByBackground();
};
