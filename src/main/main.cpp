// The game in its window.
#include <SDL.h>

#include <exception>

#include "engine/Log.h"
#include "engine/Sound.h"
#include "engine/Stage.h"
#include "engine/Window.h"
#include "main/Program.h"

int main(int, char**) {
    int result = 0;
    try {
        Program().Start();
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
