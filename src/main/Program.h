// What the window and the driver without one have in common: how the program is called, where the game's files are, and
// how it starts and ends.
#pragma once

#include <cstdint>
#include <filesystem>
#include <optional>
#include <string>

#include "core/Options.h"

struct Program {
    std::optional<std::filesystem::path> saves;  // instead of the user's own folder
    std::optional<uint32_t> seed;                // of the rules' random numbers
    std::string scene = "Begin";

    explicit Program(const Options& options);
    void Start() const;
    // Saves what is left to save. Raises an error with a message for the player when the disk refuses.
    void End() const;
};
