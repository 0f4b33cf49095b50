// Pictures in memory, and where they come from.
#pragma once

#include <cstdint>
#include <filesystem>
#include <functional>
#include <memory>
#include <string>
#include <string_view>
#include <thread>
#include <vector>

#include "engine/Geometry.h"

// Pixels are 0xAARRGGBB with alpha multiplied in. A drawing has none of its own: Scaled draws it at each size anew.
class Picture {
public:
    using Painter = std::function<void(Picture& onto, Rect area, Color tint)>;  // the tint is opaque
    using Bend = std::function<Vec2(Vec2 point)>;  // where a point of a drawing goes, in shares of the whole
    struct Layer {
        std::shared_ptr<const Picture> picture;
        Color tint = {};
        Rect area = {0, 0, 1, 1};  // of the whole
    };

    Picture(int width, int height) : width(width), height(height), pixels(size_t(width) * size_t(height)) {}
    Picture(int width, int height, std::vector<uint32_t> pixels)
        : width(width), height(height), pixels(std::move(pixels)) {}
    Picture(int width, int height, Painter painter) : width(width), height(height), painter(std::move(painter)) {}
    static Picture FromSvg(std::string_view text, Color coat = {0, 0, 0, 0});     // the text must stay
    static Picture FromLayers(int width, int height, std::vector<Layer> layers);  // from the back to the front
    static Picture Bent(Picture drawing, Bend bend);

    int Width() const { return width; }
    int Height() const { return height; }
    uint32_t* Row(int y) { return pixels.data() + size_t(y) * size_t(width); }
    const uint32_t* Row(int y) const { return pixels.data() + size_t(y) * size_t(width); }

    // A copy of another size, well filtered or drawn anew. It stays until the next copy of any picture is asked for,
    // and as long as there is room after that.
    const Picture& Scaled(int newWidth, int newHeight) const;
    bool IsScaled(int newWidth, int newHeight) const;                   // whether that copy is there already
    bool ScalePart(int newWidth, int newHeight, double seconds) const;  // draws it for so long; true: it is there
    Picture Drawn(int newWidth, int newHeight) const;                   // the same, to be had for oneself
    void DrawOnto(Picture& other, Rect area, Color tint = {}) const;    // the area's numbers are whole pixels

    // Fetches the memory that all copies have room in, and lets the program keep it. New memory can take longer to come
    // than a picture to be drawn, so it is done beforehand, by a thread of its own.
    static std::jthread FetchRoom();

    // Raises an error when the file cannot be read or written.
    static Picture Read(const std::filesystem::path& path);
    void Write(const std::filesystem::path& path) const;

private:
    struct Id {  // no two pictures have the same
        Id() : number(++last) {}
        Id(const Id&) : Id() {}
        Id(Id&& other) = default;
        Id& operator=(const Id&) { return *this = Id(); }
        Id& operator=(Id&&) = default;
        uint64_t number;
        static inline uint64_t last = 0;
    };

    int width, height;
    std::vector<uint32_t> pixels;
    Painter painter;
    Id id;
};

// Finds pictures by the paths that the game uses: "Hero_Face/人型2105", "look/button".
class Pictures {
public:
    // Where picture files lie. A path is a file below one of the folders, without its ending.
    static void AddFolder(const std::filesystem::path& folder);
    // Drawings in one text: a line "PATH<tab>BYTES" for each, an empty line, and their SVG one behind the other. It
    // must stay. A file of the same path takes a drawing's place.
    static void AddPack(std::string_view pack);

    // Never fails: what is no file is made from its path, or else a plain square.
    static std::shared_ptr<const Picture> Get(std::string_view path);
    // A figure in another coat (Drawing.h), if it is a drawing of a pack.
    static std::shared_ptr<const Picture> Get(std::string_view path, Color coat);
    static bool Exists(std::string_view path);  // as a file or in a pack
    static void SetMaker(std::function<std::shared_ptr<const Picture>(std::string_view path)> maker);
};
