// What the window and the driver without one have in common: how the program is called, where the game's files are, and
// how it starts.
#pragma once

#include <cstdint>
#include <filesystem>
#include <optional>
#include <string>
#include <vector>

struct Program {
    std::optional<std::filesystem::path> saves;  // instead of the user's own folder
    std::optional<uint32_t> seed;                // of the rules' random numbers
    std::string scene = "Begin";

    // Takes "--saves DIR", "--seed N" and "--scene NAME" from the command line and returns the other words. Raises an
    // error with a plain message when one of them makes no sense.
    std::vector<std::string> Read(int count, char** words);

    void Start() const;
};
