#include "ui/look/Townsfolk.h"

#include <algorithm>
#include <span>
#include <string>

#include "core/Random.h"
#include "engine/Utf8.h"
#include "game/Kinds.h"

namespace {

using Word = std::string_view;

constexpr Word kNatural[] = {"#4a3428", "#2e2624", "#8a5634", "#b87a3c", "#d8a858", "#c05a2c", "#a8a098", "#f0ece4"};
constexpr Word kBright[] = {"#6a70d0", "#4a9a9a", "#9a5ab0", "#e8e8f8", "#4a5a9a", "#c0688a"};
constexpr Word kCloth[] = {"#a8483a", "#c8843a", "#b8a04a", "#6a8a4a", "#4a8a7a",
                           "#4a7aa0", "#6a5a9a", "#a05a80", "#8a6a4a", "#7a7e88"};
constexpr Word kCloaks[] = {"披风", "围裙", "围巾", "毛领", "背带", "长衫"};
constexpr Word kHats[] = {"草帽", "头巾", "毡帽", "睡帽", "斗笠", "花环"};
constexpr Word kBeards[] = {"", "", "胡子", "长须"};
constexpr Word kSmallThings[] = {"眼镜", "眼罩", "烟斗", "麦秆", "雀斑", "伤疤", "耳环"};
constexpr Word kGrounds[] = {"#85684a", "#70795a", "#607580", "#80665f", "#756a80"};
constexpr Word kForLongFaces[] = {"烟斗", "麦秆"};

struct Kind {
    Word race;
    std::vector<Word> skins;
    std::span<const Word> hairs = kNatural;
    bool hasBeards = false, hasLongFaces = false;
    Word hatless = {};  // the sexes whose horns and crests bear no hat
};
const Kind kKinds[] = {
    {.race = ZhongZu::人类, .skins = {"#ffffff", "#fff0e0", "#f0d4bc", "#d8b090", "#b88c70"}, .hasBeards = true},
    {.race = ZhongZu::矮人, .skins = {"#ffffff", "#ffeedd", "#f0d8c4"}},
    {.race = ZhongZu::侏儒,
     .skins = {"#ffffff", "#fff0e4", "#ecd0bc"},
     .hairs = kBright,
     .hasLongFaces = true,
     .hatless = "男女"},
    {.race = ZhongZu::暗夜精灵, .skins = {"#ffffff", "#f0e4ff", "#d8e4f8"}, .hairs = kBright, .hasBeards = true},
    {.race = ZhongZu::兽人, .skins = {"#ffffff", "#f0e8b8", "#d8e0d0"}, .hasBeards = true, .hatless = "女"},
    {.race = ZhongZu::巨魔, .skins = {"#ffffff", "#d8e4ff", "#e0ffd0"}},
    {.race = ZhongZu::被遗忘者, .skins = {"#ffffff", "#e8f0ff", "#f8ecc8"}},
    {.race = ZhongZu::牛头人,
     .skins = {"#ffffff", "#e0d0c8", "#fff0d8", "#b8a8a4"},
     .hasLongFaces = true,
     .hatless = "男女"},
};

// The same choices for the same name.
class Chooser {
public:
    explicit Chooser(Word name) : state(Random::SeedOf(name)) {}
    size_t Number(size_t count) {
        state = state * 1664525 + 1013904223;
        return (state >> 16) % count;
    }
    Word operator()(std::span<const Word> list) { return list[Number(list.size())]; }
    bool OneIn(size_t count) { return Number(count) == 0; }

private:
    uint32_t state;
};

// "人型52017": "兽人女"
std::string ReadPortrait(Word who) {
    constexpr Word kPerson = "人型";
    if (!who.starts_with(kPerson) || who.size() < kPerson.size() + 2) return std::string(who);
    const size_t race = size_t(who[kPerson.size()] - '1');
    return race < std::size(kKinds) ? std::string(kKinds[race].race) + (who[kPerson.size() + 1] == '2' ? "女" : "男")
                                    : std::string();
}

}  // namespace

std::vector<Picture::Layer> Townsfolk::Face(std::string_view name, std::string_view who) {
    Chooser pick(name);
    const std::string person = ReadPortrait(who);
    const auto named = std::ranges::find_if(kKinds, [&](const Kind& kind) { return person.starts_with(kind.race); });
    const Kind& kind = named == std::end(kKinds) ? kKinds[pick.Number(std::size(kKinds))] : *named;
    const bool isWoman = named == std::end(kKinds) ? pick.OneIn(2) : person.ends_with("女");
    const std::string sex = isWoman ? "女" : "男", head = std::string(kind.race) + sex + "-";

    std::vector<Picture::Layer> layers;
    const auto add = [&](std::string_view layer, Word tint) {
        Color color;
        ParseColor(tint, color);
        layers.push_back({Pictures::Get("beings/town/" + std::string(layer)), color});
    };
    const Word skin = pick(kind.skins), hair = pick(kind.hairs), cloth = pick(kCloth), cloak = pick(kCloaks);
    const bool hasHat = pick.OneIn(3) && kind.hatless.find(sex) == Word::npos;
    const bool hasBareCrown = kind.race == ZhongZu::人类 && pick.OneIn(2);  // no knot on it
    if (!hasHat && !hasBareCrown && Pictures::Exists("beings/town/" + head + "顶")) add(head + "顶", hair);
    add(head + "后", hair);
    add(cloak, cloth);
    add(head + "脸", skin);
    if (const Word beard = pick(kBeards); kind.hasBeards && !isWoman && !beard.empty()) add(beard, hair);
    add(head + "发", hair);
    if (pick.OneIn(2)) add(kind.hasLongFaces ? pick(kForLongFaces) : pick(kSmallThings), "#ffffff");
    if (hasHat) add(pick(kHats), pick(kCloth));
    return layers;
}

std::string_view Townsfolk::Ground(std::string_view name) { return Chooser(name)(kGrounds); }

std::string Townsfolk::NameInLines(const std::string& name) {
    constexpr long kLine = 15;  // a letter counts two, a dot one
    std::u32string letters = Letters(name);
    if (2 * std::ssize(letters) - std::ranges::count(letters, U'·') <= kLine) return name;
    // One without a joint ends in somebody's own name, which has three letters.
    size_t joint = letters.size() - 4, longest = letters.size();  // the last letter of the first line
    for (size_t i = 0; i + 1 < letters.size(); ++i) {
        const size_t longer = std::max(i + 1, letters.size() - i - 1);
        if (longer >= longest || (letters[i] != U'·' && (letters[i] != U'的' || letters[i + 1] == U'·'))) continue;
        joint = i;
        longest = longer;
    }
    if (letters[joint] == U'·') letters[joint] = U'\n';
    else letters.insert(joint + 1, U"\n");
    return Utf8(letters);
}
