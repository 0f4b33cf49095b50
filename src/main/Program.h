// What the window and the driver without one have in common: where the game's files are, and how it starts.
#pragma once

#include <filesystem>
#include <optional>

struct Program {
    std::optional<std::filesystem::path> saves;  // instead of the user's own folder
    std::optional<unsigned> seed;                // of the rules' random numbers

    void Start() const;
};
