// Pictures in memory, and where they come from.
#pragma once

#include <cstdint>
#include <filesystem>
#include <functional>
#include <list>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

// Pixels are 0xAARRGGBB with alpha multiplied in.
class Picture {
public:
    Picture(int width, int height) : width(width), height(height), pixels(size_t(width) * size_t(height)) {}

    int Width() const { return width; }
    int Height() const { return height; }
    uint32_t* Row(int y) { return pixels.data() + size_t(y) * size_t(width); }
    const uint32_t* Row(int y) const { return pixels.data() + size_t(y) * size_t(width); }

    // A copy of another size, well filtered. The last few sizes asked for are kept.
    const Picture& Scaled(int newWidth, int newHeight) const;
    Picture Part(int x, int y, int partWidth, int partHeight) const;

    // Raises an error that names the file when it cannot be read or written.
    static Picture Read(const std::filesystem::path& path);
    void Write(const std::filesystem::path& path) const;

private:
    int width, height;
    std::vector<uint32_t> pixels;
    mutable std::list<std::shared_ptr<const Picture>> copies;  // the last used first
};

// Finds pictures by the paths that the game uses: "Hero_Face/人型2105", "look/button".
class Pictures {
public:
    // Where picture files lie. A path is a file below one of the folders, without its ending.
    static void AddFolder(const std::filesystem::path& folder);

    // Never fails: a missing picture is drawn from its folder and name, the same each time.
    static std::shared_ptr<const Picture> Get(std::string_view path);
    static bool Exists(std::string_view path);
    // Draws what is missing. Without one, a missing picture is a plain square.
    static void SetStandIn(std::function<Picture(std::string_view path)> painter);
    static void Clear();  // forgets everything that nobody shows
};
