// What a player's eyes and fingers meet on each screen: how large texts and tap targets are, and its pictures.
#pragma once

#include <filesystem>
#include <map>
#include <string>

#include "engine/Object.h"

class Looks {
public:
    // Into the folder go screens.tsv, and of each screen a picture with the most and one with the least on it.
    explicit Looks(std::filesystem::path folder);

    void Note();   // what is on the screen now
    void Write();  // screens.tsv

private:
    struct Screen {
        size_t least = 0, most = 0;                // shown objects
        std::map<std::string, std::string> parts;  // their figures, by kind and path
    };
    void NoteParts(const Object& object);
    void NoteText(const Object& object, Screen& screen);
    void NoteTarget(const Object& object, Screen& screen);

    std::filesystem::path folder;
    std::map<std::string, Screen> screens;
};
