#include "ui/look/StandIns.h"

#include <algorithm>
#include <cmath>
#include <string>

#include "engine/Canvas.h"
#include "engine/RichText.h"
#include "engine/Utf8.h"

namespace {

constexpr int kSize = 160;  // of all but backgrounds, in pixels

// The first key word that the name holds tells the glyph, so the special stands before the common.
struct Glyph {
    std::string_view word;
    char32_t glyph;
};
constexpr Glyph kGlyphs[] = {
    // goods
    {"金币", U'🪙'},
    {"药水", U'🧪'},
    {"药剂", U'🧪'},
    {"药", U'🧪'},
    {"卷轴", U'📜'},
    {"图纸", U'📜'},
    {"配方", U'📜'},
    {"藏宝图", U'🗺'},
    {"地图", U'🗺'},
    {"书", U'📖'},
    {"手册", U'📖'},
    {"信", U'✉'},
    {"炉石", U'🏠'},
    {"宝石", U'💎'},
    {"钻", U'💎'},
    {"水晶", U'🔮'},
    {"戒", U'💍'},
    {"项链", U'📿'},
    {"护符", U'🧿'},
    {"饰品", U'🧿'},
    {"弓", U'🏹'},
    {"弩", U'🏹'},
    {"箭", U'🏹'},
    {"枪", U'🔱'},
    {"矛", U'🔱'},
    {"长柄", U'🔱'},
    {"法杖", U'🪄'},
    {"魔杖", U'🪄'},
    {"杖", U'🪄'},
    {"匕首", U'🗡'},
    {"剑", U'⚔'},
    {"刀", U'🔪'},
    {"斧", U'🪓'},
    {"锤", U'🔨'},
    {"盾", U'🛡'},
    {"头盔", U'🪖'},
    {"头", U'🪖'},
    {"胸", U'🥋'},
    {"衣", U'🥋'},
    {"袍", U'👘'},
    {"甲", U'🥋'},
    {"裤", U'👖'},
    {"腿", U'👖'},
    {"靴", U'🥾'},
    {"鞋", U'🥾'},
    {"手套", U'🧤'},
    {"护手", U'🧤'},
    {"披风", U'🧥'},
    {"腰带", U'🪢'},
    {"包", U'🎒'},
    {"袋", U'👝'},
    {"箱", U'🧰'},
    {"钥匙", U'🗝'},
    {"矿", U'🪨'},
    {"石", U'🪨'},
    {"锭", U'🧱'},
    {"木", U'🪵'},
    {"草", U'🌿'},
    {"花", U'🌸'},
    {"叶", U'🍃'},
    {"蘑菇", U'🍄'},
    {"果", U'🍎'},
    {"面包", U'🍞'},
    {"肉", U'🍖'},
    {"鱼", U'🐟'},
    {"酒", U'🍺'},
    {"水", U'💧'},
    {"布", U'🧵'},
    {"线", U'🧵'},
    {"皮", U'🟤'},
    {"骨", U'🦴'},
    {"羽", U'🪶'},
    {"蛋", U'🥚'},
    {"牙", U'🦷'},
    {"爪", U'🐾'},
    {"符文", U'🔯'},
    {"徽", U'🎖'},
    {"勋章", U'🎖'},
    {"粮", U'🌾'},
    {"鞍", U'🐎'},
    {"马", U'🐎'},
    {"gezi", U' '},
    // skills
    {"火", U'🔥'},
    {"炎", U'🔥'},
    {"燃", U'🔥'},
    {"冰", U'❄'},
    {"霜", U'❄'},
    {"寒", U'❄'},
    {"闪电", U'⚡'},
    {"雷", U'⚡'},
    {"奥术", U'🔮'},
    {"奥", U'🔮'},
    {"暗", U'🌑'},
    {"影", U'🌑'},
    {"神圣", U'🌟'},
    {"圣", U'🌟'},
    {"光", U'🌟'},
    {"治疗", U'💖'},
    {"恢复", U'💖'},
    {"愈", U'💖'},
    {"毒", U'☠'},
    {"诅咒", U'👁'},
    {"恐惧", U'😱'},
    {"狂", U'💢'},
    {"怒", U'💢'},
    {"嘲讽", U'📣'},
    {"吼", U'📣'},
    {"潜行", U'👣'},
    {"风", U'🌪'},
    {"旋", U'🌀'},
    {"冲锋", U'🐗'},
    {"打击", U'👊'},
    {"拳", U'👊'},
    {"刺", U'🗡'},
    {"斩", U'⚔'},
    {"攻击", U'⚔'},
    {"射", U'🏹'},
    {"召唤", U'🌀'},
    {"自然", U'🌿'},
    {"大地", U'⛰'},
    {"防", U'🛡'},
    {"血", U'🩸'},
    // beasts and beings
    {"狼", U'🐺'},
    {"熊", U'🐻'},
    {"虎", U'🐯'},
    {"豹", U'🐆'},
    {"狮", U'🦁'},
    {"猪", U'🐗'},
    {"鹿", U'🦌'},
    {"猫", U'🐱'},
    {"狗", U'🐶'},
    {"犬", U'🐶'},
    {"狐", U'🦊'},
    {"兔", U'🐰'},
    {"鼠", U'🐀'},
    {"蝠", U'🦇'},
    {"鹰", U'🦅'},
    {"鸟", U'🐦'},
    {"鸦", U'🐦'},
    {"枭", U'🦉'},
    {"蛇", U'🐍'},
    {"龙", U'🐉'},
    {"蜥", U'🦎'},
    {"龟", U'🐢'},
    {"鳄", U'🐊'},
    {"蛙", U'🐸'},
    {"蟹", U'🦀'},
    {"蛛", U'🕷'},
    {"蝎", U'🦂'},
    {"蜂", U'🐝'},
    {"虫", U'🐛'},
    {"猿", U'🦍'},
    {"猴", U'🐒'},
    {"象", U'🐘'},
    {"羊", U'🐏'},
    {"牛", U'🐂'},
    {"骷髅", U'💀'},
    {"亡灵", U'💀'},
    {"僵尸", U'🧟'},
    {"食尸鬼", U'🧟'},
    {"幽灵", U'👻'},
    {"鬼", U'👻'},
    {"恶魔", U'👿'},
    {"魔像", U'🗿'},
    {"傀儡", U'🗿'},
    {"元素", U'🌀'},
    {"巨人", U'🗿'},
    {"巨魔", U'👺'},
    {"兽人", U'👹'},
    {"精灵", U'🧝'},
    {"树", U'🌳'},
    {"机械", U'🤖'},
    {"法师", U'🧙'},
    {"强盗", U'🥷'},
    {"盗贼", U'🥷'},
    {"野兽", U'🐾'},
    {"联盟", U'🦁'},
    {"部落", U'🐺'},
    // buildings and places
    {"旅店", U'🍺'},
    {"酒馆", U'🍺'},
    {"铁匠", U'⚒'},
    {"锻造", U'⚒'},
    {"拍卖", U'⚖'},
    {"银行", U'🏦'},
    {"仓库", U'🏚'},
    {"商", U'🏪'},
    {"教堂", U'⛪'},
    {"神殿", U'🏛'},
    {"竞技", U'🏟'},
    {"城", U'🏰'},
    {"堡", U'🏰'},
    {"塔", U'🗼'},
    {"营", U'⛺'},
    {"村", U'🏘'},
    {"镇", U'🏘'},
    {"港", U'⚓'},
    {"洞", U'🕳'},
    {"矿坑", U'⛏'},
    {"墓", U'🪦'},
    {"森林", U'🌲'},
    {"林", U'🌲'},
    {"山", U'⛰'},
    {"沙漠", U'🏜'},
    {"湖", U'🏞'},
    {"海", U'🌊'},
    {"岛", U'🏝'},
    {"遗迹", U'🗿'},
    {"传送", U'🌀'},
    {"建筑", U'🏠'},
};

// Portraits that only have a number: some face, the same each time.
constexpr char32_t kFaces[] = {U'🧔', U'👩', U'👨',    U'👱',    U'🧝', U'🧙', U'👴', U'👵',
                               U'🧓', U'👳', U'🧕', U'🤴', U'👸',    U'🥷', U'💂', U'👲'};

uint32_t Hash(std::string_view text) {
    uint32_t hash = 2166136261u;
    for (const char letter : text) hash = (hash ^ uint8_t(letter)) * 16777619u;
    return hash ^ hash >> 15;
}

Color Mixed(Color from, Color to, float share) {
    return {from.r + (to.r - from.r) * share, from.g + (to.g - from.g) * share, from.b + (to.b - from.b) * share};
}

// A warm, quiet colour that differs from name to name.
Color Tone(uint32_t hash, float strength) {
    constexpr Color tones[] = {{0.72f, 0.48f, 0.3f}, {0.42f, 0.55f, 0.4f},  {0.38f, 0.5f, 0.62f},
                               {0.55f, 0.42f, 0.6f}, {0.68f, 0.56f, 0.28f}, {0.62f, 0.36f, 0.34f}};
    return Mixed({0.96f, 0.91f, 0.8f}, tones[hash % std::size(tones)], strength);
}

void Shade(Canvas& canvas, Rect area, Color top, Color bottom) {
    constexpr int kSteps = 40;
    for (int i = 0; i < kSteps; ++i)
        canvas.Fill({area.x, area.y + area.height * float(i) / kSteps, area.width, area.height / kSteps + 1},
                    Mixed(top, bottom, float(i) / kSteps));
}

void DrawGlyph(Canvas& canvas, char32_t glyph, Rect area) {
    const auto picture = Font::Emoji(glyph);
    if (!picture) return;
    const float scale = std::min(area.width / float(picture->Width()), area.height / float(picture->Height()));
    const Vec2 size = {float(picture->Width()) * scale, float(picture->Height()) * scale};
    canvas.Draw(*picture, {area.x + (area.width - size.x) / 2, area.y + (area.height - size.y) / 2, size.x, size.y});
}

// Up to four characters of the name, in two lines.
void DrawName(Canvas& canvas, std::u32string name, Rect area) {
    if (name.size() > 4) name.resize(4);
    std::string text;
    for (size_t i = 0; i < name.size(); ++i) {
        if (i == 2) text += '\n';
        AppendUtf8(text, name[i]);
    }
    RichText shown;
    shown.Set(
        text,
        {.size = area.height * (name.size() > 2 ? 0.36f : 0.42f), .color = {0.36f, 0.2f, 0.08f}, .cut = {.bold = true}},
        true);
    shown.Wrap(Box::kUnset);
    shown.Draw(canvas, area, Box::Align::Center, Box::Align::Center);
}

char32_t GlyphOf(std::string_view name) {
    for (const Glyph& each : kGlyphs)
        if (name.find(each.word) != name.npos) return each.glyph;
    return 0;
}

// Hills under a quiet sky, pale enough for texts to be read above them.
Picture Landscape(uint32_t hash) {
    Canvas canvas(486, 900, 1);
    const Color sky = Tone(hash, 0.28f), paper = {0.95f, 0.9f, 0.79f};
    Shade(canvas, {0, 0, 486, 900}, sky, paper);
    for (int hill = 0; hill < 4; ++hill) {
        const Color color = Mixed(paper, Tone(hash >> 3, 0.75f), 0.2f + 0.12f * float(hill));
        const float base = 430 + 120 * float(hill), phase = float((hash >> (hill * 5)) % 63) / 10;
        for (int x = 0; x < 486; ++x) {
            const float place = float(x);
            const float top =
                base - 60 * std::sin(place / (70 + 25 * float(hill)) + phase) - 22 * std::sin(place / 31 + phase * 2);
            canvas.Fill({place, top, 1, 900 - top}, color);
        }
    }
    return canvas.Take();
}

}  // namespace

Picture DrawStandIn(std::string_view path) {
    const size_t slash = std::min(path.find('/'), path.size());
    const std::string_view folder = path.substr(0, slash);
    const std::string_view name = path.substr(std::min(path.find_last_of('/') + 1, path.size()));
    const auto isFrom = [&](std::string_view word) {
        return std::ranges::search(folder, word, [](char a, char b) {
                   return std::tolower(a) == std::tolower(b);
               }).begin() != folder.end();
    };
    const uint32_t hash = Hash(name);
    if (isFrom("background")) return Landscape(hash);

    Canvas canvas(kSize, kSize, 1);
    constexpr Rect whole = {0, 0, kSize, kSize};
    constexpr Rect inner = {16, 16, kSize - 32, kSize - 32};
    char32_t glyph = GlyphOf(name);
    const auto frame = Pictures::Get("look/portrait");
    if (isFrom("hero")) {
        Shade(canvas, {6, 6, kSize - 12, kSize - 12}, Tone(hash, 0.25f), Tone(hash, 0.85f));
        if (!glyph) glyph = kFaces[hash % std::size(kFaces)];
        DrawGlyph(canvas, glyph, {18, 22, kSize - 36, kSize - 36});
        canvas.Draw(*frame, whole);
    } else if (isFrom("skill")) {
        Shade(canvas, {6, 6, kSize - 12, kSize - 12}, Tone(hash, 0.9f),
              Mixed(Tone(hash, 1), {0.1f, 0.06f, 0.03f}, 0.6f));
        glyph ? DrawGlyph(canvas, glyph, {26, 26, kSize - 52, kSize - 52}) : DrawName(canvas, Letters(name), inner);
        canvas.Draw(*frame, whole);
    } else if (isFrom("jianzhu") || isFrom("map")) {
        Shade(canvas, {6, 6, kSize - 12, kSize - 12}, Tone(hash, 0.15f), Tone(hash, 0.5f));
        glyph ? DrawGlyph(canvas, glyph, inner) : DrawName(canvas, Letters(name), inner);
        canvas.Draw(*frame, whole);
    } else if (glyph) {
        DrawGlyph(canvas, glyph, {12, 12, kSize - 24, kSize - 24});  // goods lie in a frame of their own
    } else {
        DrawName(canvas, Letters(name), inner);
    }
    return canvas.Take();
}
