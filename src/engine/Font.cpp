#include "engine/Font.h"

#include <ft2build.h>
#include FT_FREETYPE_H
#include FT_OUTLINE_H

#include <algorithm>
#include <array>
#include <cmath>
#include <stdexcept>
#include <unordered_map>
#include <utility>

#include "engine/Coverage.h"
#include "engine/Log.h"
#include "engine/System.h"
#include "engine/Tracer.h"

namespace {

struct File {
    const char* path;  // a short one: in the folder of the program, where it was installed
    int face = 0;      // in a collection: the one for simplified Chinese
};
constexpr File kRegular[] = {{"fonts/LXGWWenKai-Regular.ttf"},
                             {"/usr/share/fonts/truetype/lxgw-wenkai/LXGWWenKai-Regular.ttf"},
                             {"/usr/share/fonts/opentype/noto/NotoSansCJK-Regular.ttc", 2},
                             {"/usr/share/fonts/truetype/wqy/wqy-microhei.ttc"},
                             {"/usr/share/fonts/truetype/wqy/wqy-zenhei.ttc"}};
constexpr File kBold[] = {{"fonts/LXGWWenKai-Bold.ttf"},
                          {"/usr/share/fonts/truetype/lxgw-wenkai/LXGWWenKai-Bold.ttf"},
                          {"/usr/share/fonts/opentype/noto/NotoSansCJK-Bold.ttc", 2}};
constexpr File kEmoji[] = {{"fonts/NotoColorEmoji.ttf"}, {"/usr/share/fonts/truetype/noto/NotoColorEmoji.ttf"}};

class Faces {
public:
    static Faces& Get() {
        static Faces faces;
        return faces;
    }
    ~Faces() { FT_Done_FreeType(library); }

    FT_Face regular, bold, emoji;

    // The face that has the letter; the regular one shows its sign for a missing letter.
    FT_Face For(char32_t letter, bool wantsBold) const {
        FT_Face first = wantsBold ? bold : regular;
        if (FT_Get_Char_Index(first, letter)) return first;
        return emoji && FT_Get_Char_Index(emoji, letter) ? emoji : regular;
    }

private:
    Faces() {
        if (FT_Init_FreeType(&library)) throw std::runtime_error("the font library cannot start");
        regular = Open(kRegular);
        if (!regular)
            throw std::runtime_error(
                "没有找到中文字体，请安装 fonts-lxgw-wenkai 或 fonts-noto-cjk (no Chinese font is installed)");
        bold = Open(kBold);
        if (!bold) bold = regular;
        emoji = Open(kEmoji);
        if (emoji) FT_Select_Size(emoji, 0);
        else Log::Warning("没有彩色表情字体 fonts-noto-color-emoji，图标将以文字代替");
    }

    template <size_t Count>
    FT_Face Open(const File (&files)[Count]) {
        for (const File& file : files) {
            FT_Face face = nullptr;
            const std::filesystem::path path = System::ProgramFolder() / file.path;
            if (std::filesystem::exists(path) && FT_New_Face(library, path.c_str(), file.face, &face) == 0) return face;
        }
        return nullptr;
    }

    FT_Library library = nullptr;
};

// It has one size, and colours of its own.
Font::Glyph Emoji(char32_t letter, float pixels) {
    Font::Glyph glyph;
    const FT_Face face = Faces::Get().emoji;
    if (FT_Load_Char(face, letter, FT_LOAD_COLOR | FT_LOAD_RENDER)) return glyph;
    const FT_Bitmap& bitmap = face->glyph->bitmap;
    if (bitmap.pixel_mode != FT_PIXEL_MODE_BGRA) return glyph;
    Picture picture(int(bitmap.width), int(bitmap.rows));
    for (int y = 0; y < picture.Height(); ++y)
        std::copy_n(reinterpret_cast<const uint32_t*>(bitmap.buffer + y * bitmap.pitch), bitmap.width, picture.Row(y));
    glyph.height = std::max(1, int(std::lround(pixels * 1.1f)));
    glyph.width = std::max(1, glyph.height * picture.Width() / picture.Height());
    glyph.top = -int(std::lround(pixels * 0.92f));
    glyph.picture = std::make_shared<Picture>(picture.Drawn(glyph.width, glyph.height));
    return glyph;
}

// What a round pen touches that follows the outline.
Font::Glyph Edge(FT_Outline& outline, float width) {
    static constexpr auto place = [](const FT_Vector* at) { return Vec2{float(at->x) / 64, -float(at->y) / 64}; };
    static constexpr auto tracer = [](void* user) -> Tracer& { return *static_cast<Tracer*>(user); };
    static constexpr FT_Outline_Funcs kFollow = {
        [](const FT_Vector* to, void* user) { return tracer(user).Begin(place(to)), 0; },
        [](const FT_Vector* to, void* user) { return tracer(user).Go(place(to)), 0; },
        [](const FT_Vector* middle, const FT_Vector* to, void* user) {
            return tracer(user).Bend(place(middle), place(to)), 0;
        },
        [](const FT_Vector* first, const FT_Vector* second, const FT_Vector* to, void* user) {
            return tracer(user).Bend(place(first), place(second), place(to)), 0;
        },
        0,
        0};
    Tracer traced(1);
    FT_Outline_Decompose(&outline, &kFollow, &traced);

    FT_BBox box;
    FT_Outline_Get_CBox(&outline, &box);
    const auto pixel = [width](FT_Pos at, float sign) {
        return int(std::floor(float(at) / 64 + sign * (width / 2 + 1)));
    };
    Font::Glyph glyph{.left = pixel(box.xMin, -1), .top = -pixel(box.yMax, 1)};
    glyph.width = pixel(box.xMax, 1) - glyph.left;
    glyph.height = -pixel(box.yMin, -1) - glyph.top;
    glyph.cover.resize(size_t(glyph.width) * size_t(glyph.height));
    static Coverage coverage;
    const Stroke pen{.width = width, .join = Stroke::Join::Round};
    for (Line& line : traced.lines) {
        line.isClosed = true;
        for (Vec2& point : line.points) point = point - Vec2{float(glyph.left), float(glyph.top)};
        pen.AddTo(coverage, line);
    }
    coverage.Take(glyph.width, glyph.height, Coverage::Rule::All, [&](const Coverage::Stretch& stretch) {
        uint8_t* const to = glyph.cover.data() + stretch.y * glyph.width + stretch.x;
        if (stretch.isEven) std::fill_n(to, stretch.count, *stretch.covers);
        else std::copy_n(stretch.covers, stretch.count, to);
    });
    return glyph;
}

// Thin strokes of small letters fade into the paper, so they get more ink: how much, for each cover.
const std::array<uint8_t, 256>& Inks(float pixels) {
    constexpr float kLarge = 28;
    static std::array<uint8_t, 256> inks;
    static float last = -1;
    const float thinness = std::clamp((kLarge - pixels) / 16, 0.f, 1.f);
    if (std::exchange(last, thinness) != thinness)
        for (size_t i = 0; i < inks.size(); ++i)
            inks[i] = uint8_t(std::lround(255 * std::pow(float(i) / 255, 1 - 0.35f * thinness)));
    return inks;
}

Font::Glyph Filled(FT_GlyphSlot slot) {
    if (FT_Render_Glyph(slot, FT_RENDER_MODE_NORMAL)) return {};
    const FT_Bitmap& bitmap = slot->bitmap;
    Font::Glyph glyph{slot->bitmap_left, -slot->bitmap_top, int(bitmap.width), int(bitmap.rows)};
    for (int y = 0; y < glyph.height; ++y)
        glyph.cover.insert(glyph.cover.end(), bitmap.buffer + y * bitmap.pitch,
                           bitmap.buffer + y * bitmap.pitch + glyph.width);
    return glyph;
}

Font::Glyph Render(char32_t letter, Font::Cut cut, float pixels, int quarter) {
    const Faces& faces = Faces::Get();
    const FT_Face face = faces.For(letter, cut.bold);
    if (face == faces.emoji) return Emoji(letter, pixels);

    Font::Glyph glyph;
    FT_Set_Char_Size(face, 0, FT_F26Dot6(std::lround(pixels * 64)), 0, 0);
    if (FT_Load_Char(face, letter, FT_LOAD_NO_HINTING | FT_LOAD_NO_BITMAP)) return glyph;
    if (cut.italic) {
        FT_Matrix slant{0x10000, 0x3600, 0, 0x10000};
        FT_Outline_Transform(&face->glyph->outline, &slant);
    }
    FT_Outline_Translate(&face->glyph->outline, quarter * 16, 0);
    glyph = cut.edge ? Edge(face->glyph->outline, 2 * Font::kEdge * pixels) : Filled(face->glyph);
    const auto& inks = Inks(pixels);
    for (uint8_t& cover : glyph.cover) cover = inks[cover];
    return glyph;
}

}  // namespace

float Font::Advance(char32_t letter, Cut cut) {
    static std::vector<float> known[2] = {std::vector<float>(0x10000, -1), std::vector<float>(0x10000, -1)};
    const bool common = letter < 0x10000;
    if (common && known[cut.bold][letter] >= 0) return known[cut.bold][letter];

    const Faces& faces = Faces::Get();
    const FT_Face face = faces.For(letter, cut.bold);
    float advance = 1.2f;  // an emoji
    if (face != faces.emoji) {
        FT_Load_Char(face, letter, FT_LOAD_NO_SCALE);
        advance = float(face->glyph->metrics.horiAdvance) / float(face->units_per_EM);
    }
    if (common) known[cut.bold][letter] = advance;
    return advance;
}

const Font::Glyph& Font::Draw(char32_t letter, Cut cut, float pixels, int quarter) {
    // Sizes are kept to an eighth of a pixel, so that a text that grows does not fill the memory.
    const auto eighths = uint64_t(std::lround(pixels * 8));
    static std::unordered_map<uint64_t, Glyph> drawn;
    const uint64_t key = uint64_t(letter) << 32 | eighths << 5 | uint64_t(quarter) << 3 | uint64_t(cut.edge) << 2 |
                         uint64_t(cut.italic) << 1 | uint64_t(cut.bold);
    const auto found = drawn.find(key);
    if (found != drawn.end()) return found->second;
    constexpr size_t kKept = 60000;
    if (drawn.size() > kKept) drawn.clear();
    return drawn[key] = Render(letter, cut, float(eighths) / 8, quarter);
}
