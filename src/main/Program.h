// What the window and the driver without one have in common: how the program is called, where the game's files are, and
// how it starts.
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
};
