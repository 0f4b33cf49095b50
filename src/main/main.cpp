// The game in its window.
#include <SDL.h>

#include <stdexcept>

#include "engine/Log.h"
#include "engine/Sound.h"
#include "engine/Stage.h"
#include "engine/Window.h"
#include "main/Program.h"

int main(int count, char** words) {
    int result = 0;
    try {
        Program program;
        if (!program.Read(count, words).empty()) throw std::runtime_error("lutuan [--saves DIR] [--seed N]");
        program.Start();
        Window::Run("旅团");
    } catch (const std::exception& error) {
        Log::Error(error.what());
        SDL_ShowSimpleMessageBox(SDL_MESSAGEBOX_ERROR, "旅团", error.what(), nullptr);
        result = 1;
    }
    Stage::Reset();
    Sound::Close();
    SDL_Quit();
    return result;
}
