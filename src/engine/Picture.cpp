#include "engine/Picture.h"

#include <SDL_image.h>
#include <malloc.h>

#include <algorithm>
#include <charconv>
#include <climits>
#include <cmath>
#include <fstream>
#include <list>
#include <sstream>
#include <stdexcept>
#include <unordered_map>
#include <utility>

#include "engine/Drawing.h"
#include "engine/Log.h"
#include "engine/Pixels.h"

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

// --- What was drawn or scaled is kept ---

namespace {

struct CopyKey {
    uint64_t picture;
    int width, height;
    bool operator==(const CopyKey&) const = default;
};
struct CopyHash {
    size_t operator()(const CopyKey& key) const {
        return (key.picture * 0x9E3779B97F4A7C15 ^ uint64_t(key.width) << 32 ^ uint64_t(key.height)) *
               0xFF51AFD7ED558CCD;
    }
};

constexpr size_t kRoom = 20'000'000;  // pixels, or 80 MB: ten screens full

class Copies {
public:
    const Picture* Find(const CopyKey& key) {
        const auto found = places.find(key);
        if (found == places.end()) return nullptr;
        copies.splice(copies.begin(), copies, found->second);
        return &copies.front().picture;
    }
    const Picture& Add(const CopyKey& key, Picture picture) {
        pixels += SizeOf(key);
        copies.push_front({key, std::move(picture)});
        places[key] = copies.begin();
        while (pixels > kRoom && copies.size() > 1) {
            pixels -= SizeOf(copies.back().key);
            places.erase(copies.back().key);
            copies.pop_back();
        }
        return copies.front().picture;
    }

private:
    static size_t SizeOf(const CopyKey& key) { return size_t(key.width) * size_t(key.height); }

    struct Copy {
        CopyKey key;
        Picture picture;
    };
    std::list<Copy> copies;  // the last used first
    std::unordered_map<CopyKey, std::list<Copy>::iterator, CopyHash> places;
    size_t pixels = 0;
};

Copies copies;

}  // namespace

bool Picture::IsScaled(int newWidth, int newHeight) const {
    return copies.Find({id.number, newWidth, newHeight}) || (!painter && newWidth == width && newHeight == height);
}

const Picture& Picture::Scaled(int newWidth, int newHeight) const {
    if (!painter && newWidth == width && newHeight == height) return *this;
    const CopyKey key = {id.number, newWidth, newHeight};
    if (const Picture* copy = copies.Find(key)) return *copy;
    return copies.Add(key, Drawn(newWidth, newHeight));
}

// Goes on with one of the two that were begun last: what is needed now comes between the parts of what will be.
bool Picture::ScalePart(int newWidth, int newHeight, double seconds) const {
    struct Begun {
        CopyKey key = {};
        Picture picture = {0, 0};
        size_t done = 0;  // its pieces
    };
    static Begun begun, other;
    if (!painter) Scaled(newWidth, newHeight);
    if (IsScaled(newWidth, newHeight)) return true;
    const CopyKey key = {id.number, newWidth, newHeight};
    if (begun.key != key) std::swap(begun, other);
    if (begun.key != key) begun = {key, {newWidth, newHeight}};
    {
        const Drawing::Part part(begun.picture, begun.done, seconds);
        painter(begun.picture, {0, 0, float(newWidth), float(newHeight)}, {});
        begun.done = part.Done();
        if (!part.IsLast()) return false;
    }
    copies.Add(key, std::exchange(begun, {}).picture);
    return true;
}

std::jthread Picture::FetchRoom() {
    constexpr size_t kPiece = 1 << 20, kPage = 4096;
    constexpr size_t kBeside = 80 * kPiece;  // the game's own records, and what is being drawn
    mallopt(M_MMAP_THRESHOLD, 32 * kPiece);  // large pictures lie where all else does,
    mallopt(M_TRIM_THRESHOLD, INT_MAX);      // and what they leave is not given back
    std::vector<std::unique_ptr<char[]>> pieces((kRoom * 4 + kBeside) / kPiece);
    for (auto& piece : pieces) piece = std::make_unique_for_overwrite<char[]>(kPiece);
    return std::jthread([pieces = std::move(pieces)] {
        for (const auto& piece : pieces)
            for (size_t i = 0; i < kPiece; i += kPage) piece[i] = 0;
    });
}

Picture Picture::Drawn(int newWidth, int newHeight) const {
    if (!painter) return newWidth == width && newHeight == height ? *this : Resize(*this, newWidth, newHeight);
    Picture drawn(newWidth, newHeight);
    painter(drawn, {0, 0, float(newWidth), float(newHeight)}, {});
    return drawn;
}

void Picture::DrawOnto(Picture& other, Rect area, Color tint) const {
    if (painter && tint.a == 1) return painter(other, area, tint);
    Drawing::Part::AtOnce(other, [&] {
        const Picture drawn = Drawn(int(area.width), int(area.height));
        const int x = int(area.x), y = int(area.y), left = std::max(0, x);
        const int right = std::min(other.width, x + drawn.width);
        for (int row = std::max(0, y); row < std::min(other.height, y + drawn.height) && left < right; ++row)
            DrawRow(other.Row(row) + left, drawn.Row(row - y) + left - x, right - left, Tint(tint, 1));
    });
}

Picture Picture::FromLayers(int width, int height, std::vector<Layer> layers) {
    return {width, height, [layers = std::move(layers)](Picture& onto, Rect whole, Color shade) {
                for (const auto& [picture, tint, share] : layers) {
                    const float left = std::round(share.x * whole.width), top = std::round(share.y * whole.height);
                    const float right = std::round((share.x + share.width) * whole.width);
                    const float bottom = std::round((share.y + share.height) * whole.height);
                    picture->DrawOnto(onto, {whole.x + left, whole.y + top, right - left, bottom - top}, tint * shade);
                }
            }};
}

Picture Picture::Bent(Picture drawing, Bend bend) {
    const int width = drawing.width, height = drawing.height;
    return {width, height,
            [paint = std::move(drawing.painter), bend = std::move(bend)](Picture& onto, Rect area, Color tint) {
                const Drawing::Bent bent(area, bend);
                paint(onto, area, tint);
            }};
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

uint32_t Unmultiplied(uint32_t pixel) {
    const uint32_t alpha = pixel >> 24;
    if (alpha == 0) return 0;
    uint32_t result = alpha << 24;
    for (int shift : {0, 8, 16}) result |= std::min(255u, ((pixel >> shift & 255) * 255 + alpha / 2) / alpha) << shift;
    return result;
}

Picture Taken(SDL_Surface* read) {
    const Surface loaded(read, SDL_FreeSurface);
    if (!loaded) throw std::runtime_error(std::string("no picture: ") + IMG_GetError());
    const Surface surface(SDL_ConvertSurfaceFormat(loaded.get(), SDL_PIXELFORMAT_ARGB8888, 0), SDL_FreeSurface);
    if (!surface) throw std::runtime_error(std::string("no picture: ") + SDL_GetError());
    Picture picture(surface->w, surface->h);
    for (int y = 0; y < surface->h; ++y) {
        const auto* row =
            reinterpret_cast<const uint32_t*>(static_cast<const char*>(surface->pixels) + y * surface->pitch);
        std::transform(row, row + surface->w, picture.Row(y), Multiplied);
    }
    return picture;
}

// The number that an SVG's first tag gives for its width or height.
int LengthOf(std::string_view head, std::string_view name) {
    const std::string start = " " + std::string(name) + "=\"";
    const size_t place = head.find(start);
    float length = 0;
    if (place != head.npos) std::from_chars(head.data() + place + start.size(), head.data() + head.size(), length);
    return int(std::lround(length));
}
}  // namespace

Picture Picture::FromSvg(std::string_view text, Color coat) {
    const size_t start = std::min(text.find("<svg"), text.size()), end = std::min(text.find('>', start), text.size());
    const std::string_view head = text.substr(start, end - start);
    const int width = LengthOf(head, "width"), height = LengthOf(head, "height");
    if (width < 1 || height < 1) throw std::runtime_error("an SVG must tell its width and height");
    return {width, height, [text, coat](Picture& onto, Rect area, Color tint) {
                try {
                    Drawing::Draw(text, onto, area, tint, coat);
                } catch (const std::exception& error) { Log::Error(error.what()); }
            }};
}

Picture Picture::Read(const std::filesystem::path& path) {
    if (path.extension() != ".svg") return Taken(IMG_Load(path.c_str()));
    std::ostringstream text;
    text << std::ifstream(path, std::ios::binary).rdbuf();
    const auto kept = std::make_shared<std::string>(text.str());
    Picture picture = FromSvg(*kept);
    picture.painter = [kept, paint = std::move(picture.painter)](Picture& onto, Rect area, Color tint) {
        paint(onto, area, tint);
    };
    return picture;
}

void Picture::Write(const std::filesystem::path& path) const {
    std::vector<uint32_t> plain(pixels.size());
    std::ranges::transform(pixels, plain.begin(), Unmultiplied);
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
    std::string_view svg;
    std::shared_ptr<const Picture> picture;
};
std::unordered_map<std::string, Found>& Known() {
    static std::unordered_map<std::string, Found> known;
    return known;
}

std::function<std::shared_ptr<const Picture>(std::string_view)>& Maker() {
    static std::function<std::shared_ptr<const Picture>(std::string_view)> maker;
    return maker;
}

std::shared_ptr<const Picture> Square() {
    Picture square(8, 8);
    for (int y = 0; y < 8; ++y) std::fill_n(square.Row(y), 8, 0xFFB0A080);
    return std::make_shared<Picture>(std::move(square));
}

std::shared_ptr<const Picture> Load(const Found& found) {
    if (!found.file.empty()) return std::make_shared<Picture>(Picture::Read(found.file));
    if (!found.svg.empty()) return std::make_shared<Picture>(Picture::FromSvg(found.svg));
    return nullptr;
}
}  // namespace

void Pictures::SetMaker(std::function<std::shared_ptr<const Picture>(std::string_view)> maker) {
    Maker() = std::move(maker);
}

void Pictures::AddFolder(const std::filesystem::path& folder) {
    for (const auto& entry : std::filesystem::recursive_directory_iterator(folder))
        if (const auto ending = entry.path().extension(); ending == ".png" || ending == ".jpg" || ending == ".svg")
            Known()[std::filesystem::relative(entry.path(), folder).replace_extension().generic_string()].file =
                entry.path();
}

void Pictures::AddPack(std::string_view pack) {
    const size_t end = pack.find("\n\n");
    std::string_view index = pack.substr(0, end + 1), texts = pack.substr(end + 2);
    while (!index.empty()) {
        const size_t tab = index.find('\t'), line = index.find('\n');
        size_t length = 0;
        std::from_chars(index.data() + tab + 1, index.data() + line, length);
        Known()[std::string(index.substr(0, tab))].svg = texts.substr(0, length);
        texts.remove_prefix(length);
        index.remove_prefix(line + 1);
    }
}

bool Pictures::Exists(std::string_view path) {
    const auto found = Known().find(std::string(path));
    return found != Known().end() && (!found->second.file.empty() || !found->second.svg.empty());
}

std::shared_ptr<const Picture> Pictures::Get(std::string_view path) {
    Found& found = Known()[std::string(path)];
    if (found.picture) return found.picture;
    try {
        found.picture = Load(found);
    } catch (const std::exception& error) { Log::Error(std::string(path) + ": " + error.what()); }
    if (!found.picture && !Maker()) return Square();  // not for good: who makes it may come later
    if (!found.picture) found.picture = Maker()(path);
    if (!found.picture) found.picture = Square();
    return found.picture;
}

std::shared_ptr<const Picture> Pictures::Get(std::string_view path, Color coat) {
    const Found& found = Known()[std::string(path)];
    if (coat.a == 0 || found.svg.empty() || !found.file.empty()) return Get(path);
    return std::make_shared<Picture>(Picture::FromSvg(found.svg, coat));
}
