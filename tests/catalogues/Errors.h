// The errors that are logged while it lives.
#pragma once

#include <string>
#include <vector>

#include "engine/Log.h"

struct Errors {
    Errors() {
        Log::Listen("test", [this](const Log::Line& line) {
            if (line.level == Log::Level::Error) lines.push_back(line.message);
        });
    }
    ~Errors() { Log::Listen("test", {}); }

    std::vector<std::string> lines;
};
