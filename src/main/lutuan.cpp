// The game in its window.
#include <SDL.h>

#include <stdexcept>
#include <string>

#include "engine/Log.h"
#include "engine/Sound.h"
#include "engine/Stage.h"
#include "engine/Window.h"
#include "main/Program.h"

constexpr char kHelp[] = R"(lutuan [--saves DIR] [--seed N] [--scene NAME]
Plays the game.
    --saves DIR     keeps the saves there, not in ~/.local/share/lutuan
    --seed N        lets the rules draw the same random numbers each time
    --scene NAME    begins in another scene, such as Gallery
)";

namespace {
// Without a screen SDL would draw into memory, and the game run on unseen. Who asks for that by name gets it.
void NeedScreen() {
    if (SDL_getenv("SDL_VIDEODRIVER")) return;
    const bool isOpen = SDL_InitSubSystem(SDL_INIT_VIDEO) == 0;
    const std::string driver = isOpen ? SDL_GetCurrentVideoDriver() : "";
    if (driver.empty() || driver == "offscreen" || driver == "dummy")
        throw std::runtime_error("there is no screen to show the game on");
}
}  // namespace

int main(int count, char** words) {
    const Program program(Options(kHelp, count, words));
    int result = 0;
    try {
        NeedScreen();
        program.Start();
        Window::Run("旅团", *Pictures::Get("start/emblem_small"));
        program.End();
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
