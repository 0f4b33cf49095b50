#include "engine/Picture.h"

#include <SDL_image.h>

#include <algorithm>
#include <cmath>
#include <stdexcept>
#include <unordered_map>

#include "engine/Log.h"

namespace {

// How much each pixel of a line adds to each pixel of the scaled line.
struct Weights {
    int first;
    std::vector<float> shares;
};

std::vector<Weights> WeightsFor(int from, int to) {
    std::vector<Weights> weights(static_cast<size_t>(to));
    const float step = float(from) / float(to);
    const float reach = std::max(1.f, step);  // a tent as wide as the pixels that fall together
    for (int i = 0; i < to; ++i) {
        const float middle = (float(i) + 0.5f) * step - 0.5f;
        const int first = std::max(0, int(std::ceil(middle - reach)));
        const int last = std::min(from - 1, int(std::floor(middle + reach)));
        Weights& each = weights[size_t(i)];
        each.first = first;
        float sum = 0;
        for (int j = first; j <= last; ++j) {
            each.shares.push_back(std::max(0.f, 1 - std::abs(float(j) - middle) / reach));
            sum += each.shares.back();
        }
        for (float& share : each.shares) share /= sum;
    }
    return weights;
}

struct Sum {
    float channels[4] = {};

    void Add(uint32_t pixel, float share) {
        for (int i = 0; i < 4; ++i) channels[i] += float(pixel >> (8 * i) & 255) * share;
    }
    void Add(const Sum& other, float share) {
        for (int i = 0; i < 4; ++i) channels[i] += other.channels[i] * share;
    }
    uint32_t Pixel() const {
        uint32_t pixel = 0;
        for (int i = 0; i < 4; ++i) pixel |= uint32_t(std::clamp(channels[i] + 0.5f, 0.f, 255.f)) << (8 * i);
        return pixel;
    }
};

Picture Resize(const Picture& source, int width, int height) {
    const auto across = WeightsFor(source.Width(), width), down = WeightsFor(source.Height(), height);
    std::vector<Sum> lines(size_t(source.Height()) * size_t(width));
    for (int y = 0; y < source.Height(); ++y)
        for (int x = 0; x < width; ++x) {
            const Weights& weights = across[size_t(x)];
            Sum& sum = lines[size_t(y) * size_t(width) + size_t(x)];
            for (size_t i = 0; i < weights.shares.size(); ++i)
                sum.Add(source.Row(y)[weights.first + int(i)], weights.shares[i]);
        }
    Picture scaled(width, height);
    for (int y = 0; y < height; ++y)
        for (int x = 0; x < width; ++x) {
            const Weights& weights = down[size_t(y)];
            Sum sum;
            for (size_t i = 0; i < weights.shares.size(); ++i)
                sum.Add(lines[(size_t(weights.first) + i) * size_t(width) + size_t(x)], weights.shares[i]);
            scaled.Row(y)[x] = sum.Pixel();
        }
    return scaled;
}

}  // namespace

const Picture& Picture::Scaled(int newWidth, int newHeight) const {
    if (newWidth == width && newHeight == height) return *this;
    auto found = std::ranges::find_if(
        copies, [&](const auto& copy) { return copy->width == newWidth && copy->height == newHeight; });
    if (found == copies.end()) {
        constexpr size_t kKept = 4;
        if (copies.size() >= kKept) copies.pop_back();
        found = copies.insert(copies.begin(), std::make_shared<Picture>(Resize(*this, newWidth, newHeight)));
    } else if (found != copies.begin()) {
        copies.splice(copies.begin(), copies, found);
    }
    return *copies.front();
}

Picture Picture::Part(int x, int y, int partWidth, int partHeight) const {
    Picture part(partWidth, partHeight);
    for (int row = std::max(0, -y); row < std::min(partHeight, height - y); ++row)
        for (int column = std::max(0, -x); column < std::min(partWidth, width - x); ++column)
            part.Row(row)[column] = Row(y + row)[x + column];
    return part;
}

// --- Files ---

namespace {
using Surface = std::unique_ptr<SDL_Surface, void (*)(SDL_Surface*)>;

uint32_t Multiplied(uint32_t pixel) {
    const uint32_t alpha = pixel >> 24;
    uint32_t result = alpha << 24;
    for (int shift : {0, 8, 16}) result |= ((pixel >> shift & 255) * alpha + 127) / 255 << shift;
    return result;
}

uint32_t Divided(uint32_t pixel) {
    const uint32_t alpha = pixel >> 24;
    if (alpha == 0) return 0;
    uint32_t result = alpha << 24;
    for (int shift : {0, 8, 16}) result |= std::min(255u, ((pixel >> shift & 255) * 255 + alpha / 2) / alpha) << shift;
    return result;
}
}  // namespace

Picture Picture::Read(const std::filesystem::path& path) {
    const Surface loaded(IMG_Load(path.c_str()), SDL_FreeSurface);
    if (!loaded) throw std::runtime_error(path.string() + " cannot be read: " + IMG_GetError());
    const Surface surface(SDL_ConvertSurfaceFormat(loaded.get(), SDL_PIXELFORMAT_ARGB8888, 0), SDL_FreeSurface);
    if (!surface) throw std::runtime_error(path.string() + " cannot be read: " + SDL_GetError());
    Picture picture(surface->w, surface->h);
    for (int y = 0; y < picture.height; ++y) {
        const auto* row =
            reinterpret_cast<const uint32_t*>(static_cast<const char*>(surface->pixels) + y * surface->pitch);
        std::transform(row, row + picture.width, picture.Row(y), Multiplied);
    }
    return picture;
}

void Picture::Write(const std::filesystem::path& path) const {
    std::vector<uint32_t> plain(pixels.size());
    std::ranges::transform(pixels, plain.begin(), Divided);
    const Surface surface(
        SDL_CreateRGBSurfaceWithFormatFrom(plain.data(), width, height, 32, width * 4, SDL_PIXELFORMAT_ARGB8888),
        SDL_FreeSurface);
    if (!surface || IMG_SavePNG(surface.get(), path.c_str()) != 0)
        throw std::runtime_error(path.string() + " cannot be written: " + SDL_GetError());
}

// --- By path ---

namespace {
struct Found {
    std::filesystem::path file;
    std::shared_ptr<const Picture> picture;
};
std::unordered_map<std::string, Found>& Known() {
    static std::unordered_map<std::string, Found> known;
    return known;
}

std::function<Picture(std::string_view)>& StandIn() {
    static std::function<Picture(std::string_view)> painter = [](std::string_view) {
        Picture square(8, 8);
        for (int y = 0; y < 8; ++y) std::fill_n(square.Row(y), 8, 0xFFB0A080);
        return square;
    };
    return painter;
}
}  // namespace

void Pictures::SetStandIn(std::function<Picture(std::string_view)> painter) { StandIn() = std::move(painter); }

void Pictures::AddFolder(const std::filesystem::path& folder) {
    for (const auto& entry : std::filesystem::recursive_directory_iterator(folder))
        if (entry.path().extension() == ".png" || entry.path().extension() == ".jpg")
            Known()[std::filesystem::relative(entry.path(), folder).replace_extension().generic_string()].file =
                entry.path();
}

bool Pictures::Exists(std::string_view path) {
    const auto found = Known().find(std::string(path));
    return found != Known().end() && !found->second.file.empty();
}

std::shared_ptr<const Picture> Pictures::Get(std::string_view path) {
    Found& found = Known()[std::string(path)];
    if (found.picture) return found.picture;
    if (!found.file.empty()) try {
            return found.picture = std::make_shared<Picture>(Picture::Read(found.file));
        } catch (const std::exception& error) { Log::Error(error.what()); }
    return found.picture = std::make_shared<Picture>(StandIn()(path));
}

void Pictures::Clear() {
    for (auto& [path, found] : Known())
        if (found.picture.use_count() == 1) found.picture = nullptr;
}
