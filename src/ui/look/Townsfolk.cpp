#include "ui/look/Townsfolk.h"

#include <algorithm>
#include <span>
#include <string>

#include "catalogues/QuYuTables.h"
#include "core/Numbers.h"
#include "core/Random.h"
#include "engine/Utf8.h"
#include "game/Kinds.h"
#include "ui/look/Posture.h"

namespace {

using Word = std::string_view;
using Layers = std::vector<Picture::Layer>;

constexpr Word kNatural[] = {"#4a3428", "#2e2624", "#8a5634", "#b87a3c", "#d8a858", "#c05a2c", "#a8a098", "#f0ece4"};
constexpr Word kBright[] = {"#6a70d0", "#4a9a9a", "#9a5ab0", "#e8e8f8", "#4a5a9a", "#c0688a"};
// Whoever is for hire: two tones for each two heads, which differ in the hairdo
constexpr Word kGrown[] = {"#2e2624", "#363642", "#7a4a2c", "#8a5634", "#d8a858",
                           "#e6c67a", "#c05a2c", "#b03c24", "#f0ece4", "#a8a098"};
constexpr Word kDyed[] = {"#2e2624", "#8a5634", "#d8a858", "#f0ece4", "#6a70d0",
                          "#3a9a9a", "#9a5ab0", "#e070a0", "#7aa04a", "#d8503a"};
constexpr Word kCloth[] = {"#a8483a", "#c8843a", "#b8a04a", "#6a8a4a", "#4a8a7a",
                           "#4a7aa0", "#6a5a9a", "#a05a80", "#8a6a4a", "#7a7e88"};
constexpr Word kCloaks[] = {"披风", "围裙", "围巾", "毛领", "背带", "长衫"};
constexpr Word kHats[] = {"草帽", "头巾", "毡帽", "睡帽", "斗笠", "花环"};
constexpr Word kOpenHats[] = {"花环", "德鲁伊"};  // the crown of the head shows
constexpr Word kBeards[] = {"", "", "胡子", "长须"};
constexpr Word kSmallThings[] = {"眼镜", "眼罩", "烟斗", "麦秆", "雀斑", "伤疤", "耳环"};
constexpr Word kThingsForHire[] = {"眼镜", "眼罩", "烟斗", "耳环", "雀斑", "伤疤", "耳环"};
constexpr Word kPaints[] = {"", "", "#d8402c", "#ffffff", "#3a78c8", "#f0c040"};
constexpr Word kMoods[] = {"", "", "笑", "愁"};
constexpr Word kForLongFaces[] = {"烟斗", "麦秆"};
constexpr Word kGrounds[] = {"#85684a", "#70795a", "#607580", "#80665f", "#756a80"};

struct Kind {
    Word race;
    std::vector<Word> skins;
    std::span<const Word> hairs = kNatural, hairsForHire = kGrown;
    bool hasLongFaces = false, paintsItself = false;
    Word hatless = {};  // the sexes whose horns and crests bear no hat
};
const Kind kKinds[] = {
    {.race = ZhongZu::人类, .skins = {"#ffffff", "#fff0e0", "#f0d4bc", "#d8b090", "#b88c70"}},
    {.race = ZhongZu::矮人, .skins = {"#ffffff", "#ffeedd", "#f0d8c4"}},
    {.race = ZhongZu::侏儒,
     .skins = {"#ffffff", "#fff0e4", "#ecd0bc"},
     .hairs = kBright,
     .hairsForHire = kDyed,
     .hasLongFaces = true,
     .hatless = "男女"},
    {.race = ZhongZu::暗夜精灵, .skins = {"#ffffff", "#f0e4ff", "#d8e4f8"}, .hairs = kBright, .hairsForHire = kDyed},
    {.race = ZhongZu::兽人, .skins = {"#ffffff", "#f0e8b8", "#d8e0d0"}, .paintsItself = true, .hatless = "女"},
    {.race = ZhongZu::巨魔, .skins = {"#ffffff", "#d8e4ff", "#e0ffd0"}, .hairsForHire = kDyed, .paintsItself = true},
    {.race = ZhongZu::被遗忘者, .skins = {"#ffffff", "#e8f0ff", "#f8ecc8"}, .hairsForHire = kDyed},
    {.race = ZhongZu::牛头人,
     .skins = {"#ffffff", "#e0d0c8", "#fff0d8", "#b8a8a4"},
     .hasLongFaces = true,
     .hatless = "男女"},
};
const Kind* KindOf(Word who) {
    const auto found = std::ranges::find_if(kKinds, [&](const Kind& kind) { return who.starts_with(kind.race); });
    return found == std::end(kKinds) ? nullptr : &*found;
}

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

// What a face is put together from: names of layers, and their tints. What is empty he doesn't have.
struct Looks {
    std::string who;   // "兽人女"
    std::string face;  // of his people's several
    Word skin, hair;
    bool hasOtherHairdo = false, hasBareCrown = false;
    Word beard = {}, thing = {}, hat = {}, felt = {};
    Word mood = {}, age = {}, brows = {}, paint = {};
    Word cloak = {}, cloth = {};
};

// What somebody's name tells of his looks: the last that it holds counts, one part of them after the other.
constexpr struct {
    Word words;
    Word Looks::*part;
    Word value;
} kTold[] = {
    {"大妈 大婶 婶 大叔 大伯 姑妈 大嫂 阿姨 妈妈", &Looks::hair, "#a8a098"},
    {"老 爷爷 奶奶 婆婆 阿婆 外婆 大娘 祖 白眉 白发 三十年 四十年", &Looks::hair, "#f0ece4"},
    {"老 爷爷 奶奶 婆婆 阿婆 外婆 大娘 祖 大妈 大婶 大伯 四十年", &Looks::age, "皱纹"},
    {"爷爷 伯 翁 胡子", &Looks::beard, "长须"},
    {"徒弟 学徒 小伙 孙子 孩 童", &Looks::beard, ""},
    {"铜须 暖胡子", &Looks::hair, "#c87a3a"},
    {"白眉", &Looks::brows, "白眉"},
    {"红脸 手背红", &Looks::skin, "#ffc2ac"},
    {"黑脸", &Looks::skin, "#b08a70"},
    {"独眼 瞎", &Looks::thing, "眼罩"},
    {"疤", &Looks::thing, "伤疤"},
    {"耳环", &Looks::thing, "耳环"},
    {"眼镜", &Looks::thing, "眼镜"},
    {"说媒 笑 喜 乐 高兴 糖 红包", &Looks::mood, "笑"},
    {"哭 骂 愁 怕 恐高 嗓子哑 迷路 找不到 过不去 想家 倒霉 等", &Looks::mood, "愁"},
    {"赤膊", &Looks::cloak, "赤膊"},
};
// Titles that tell no age
constexpr Word kTitles[] = {"老板", "老师", "老婆", "老家", "老乡"};

// What is worn in a town, by what people do there: the last that fits counts.
constexpr struct {
    Word words, cloak, hat, felt;
} kTrades[] = {
    {"记 数 算 量 写 抄 画 书 账 登记 教 先生 官 说 师傅 星 神父 祭 嬷嬷 算命", "长衫", "", ""},
    {"商 镇长 村长 庄主 主管 经理 会长 掮客 媒", "长衫", "毡帽", "#8a7a9a"},
    {"旅店 卖 匠 补 缝 修 织 茶 酒 洗 掌柜 伙计 跑堂 端", "围裙", "头巾", "#c8b898"},
    {"犁 麦 穗 种 瓜 秧 草人 磨坊 采 浇 喂 养 牧 羊 牛 鹅 鸭 果 田 风车", "背带", "草帽", "#f0dca0"},
    {"船 桅 帆 缆 锚 舵 水手 领航 港 码头 闸 坞", "围巾", "毡帽", "#7088a8"},
    {"渡 鱼 捕 捞", "围巾", "斗笠", "#e8d090"},
    {"挑夫 挑水 背 扛 搬 抬 担架 卸货 矿 煤", "背带", "头巾", "#b08a68"},
    {"雪 冰 橇 暖 伐木 林场 猎", "毛领", "毡帽", "#b08a60"},
    {"厨 饭 粥 汤 拉面 面馆 肉 饼 糕 馒头 伙夫 炖菜", "围裙", "厨师帽", ""},
    {"铁匠 铜匠 锻 铆 锤匠", "围裙", "头巾", "#8a6a54"},
    {"大夫 郎中 接生 护士 药 兽医", "围裙", "护士帽", ""},
    {"信使 邮 检票 站台 站票 驿丞 调度 司机 传令 通知", "围巾", "大檐帽", ""},
    {"骑士 教头 军需 兵 哨 巡 守备 守门 卫 营长 团长 队长 升旗", "披风", "头盔", ""},
    {"客 吃 喝 等 躲 迷路 睡", "围巾", "", ""},
};
// What somebody does stands before his own name: "铁匠·雷补犁", "拾穗的康弯腰".
Word TitleIn(Word name) {
    constexpr size_t kOwnName = 9;  // bytes
    return name.substr(0, std::min(name.find("·"), name.size() - std::min(name.size(), kOwnName)));
}
bool HoldsAny(Word name, Word words) {
    while (!words.empty())
        if (name.find(TakeUntil(' ', words)) != name.npos) return true;
    return false;
}
void Dress(Looks& looks, Word name, bool bearsHat) {
    constexpr Word kOdd[] = {"眼罩", "烟斗", "睡帽", "花环", "斗笠"};  // without a reason
    for (Word* each : {&looks.thing, &looks.hat})
        if (std::ranges::count(kOdd, *each)) *each = {};
    for (const auto& [words, cloak, hat, felt] : kTrades) {
        if (!HoldsAny(TitleIn(name), words)) continue;
        looks.cloak = cloak;
        looks.hat = bearsHat ? hat : "";
        looks.felt = felt;
    }
}

void Tell(Looks& looks, Word name) {
    std::string said(name);
    for (const Word title : kTitles)
        if (const size_t at = said.find(title); at != said.npos) said.erase(at, title.size());
    for (const auto& [words, part, value] : kTold)
        if (HoldsAny(said, words)) looks.*part = value;
}

Color ColorOf(Word text) {
    Color color;
    ParseColor(text, color);
    return color;
}

// Whose skin is bare wears it.
Clothes ClothesOf(const Looks& looks, Color skin) {
    const bool isBare = looks.cloak == "赤膊";
    return {std::string(looks.cloak), isBare ? skin : ColorOf(looks.cloth), looks.who.ends_with("女")};
}

Person Dressed(const Looks& looks) {
    const Color own = ColorOf(PictureWords::FindBeing(KindOf(looks.who)->race)->coat), tone = ColorOf(looks.skin);
    const Color skin = {own.r * tone.r, own.g * tone.g, own.b * tone.b};
    Person person{.clothes = ClothesOf(looks, skin), .skin = skin, .build = looks.who};
    Layers* layers = &person.behind;
    const auto add = [&layers](const std::string& path, Word tint) {
        if (Pictures::Exists(path))
            layers->push_back({Pictures::Get(path), ColorOf(tint)});  // not all suits every head
    };
    const std::string who = "beings/town/" + looks.who,
                      head = Str(who, looks.hasOtherHairdo ? "2" : "", looks.face, "-");
    const bool isCovered = !looks.hat.empty() && !std::ranges::count(kOpenHats, looks.hat);
    add(Str("beings/town/", looks.hat, "-后"), looks.felt);
    if (!isCovered && !looks.hasBareCrown) add(head + "顶", looks.hair);
    add(head + "后", looks.hair);
    layers = &person.before;
    add(head + "脸", looks.skin);
    add(Str(who, "-嘴", looks.mood), looks.skin);
    add(Str(who, "-", looks.age), looks.skin);
    if (!looks.paint.empty()) add(who + "-战纹", looks.paint);
    add(Str(who, "-", looks.beard), looks.hair);
    const bool isUnderHair = looks.thing == "眼罩";  // with its band
    if (isUnderHair) add(Str(who, "-", looks.thing), "#ffffff");
    add(head + "发", looks.hair);
    add(Str(who, "-", looks.brows), "#ffffff");
    if (!isUnderHair) add(Str(who, "-", looks.thing), "#ffffff");
    add(Str("beings/town/", looks.hat), looks.felt);
    return person;
}

// A jaw, a nose and brows. Some peoples have fewer than others.
std::string FaceOf(const std::string& who, Word key) {
    constexpr Word kFaces[] = {"", "乙", "丙", "丁"};
    const std::string face(Chooser(Str(key, "脸"))(kFaces));
    return Pictures::Exists(Str("beings/town/", who, face, "-脸")) ? face : std::string();
}

// In another order these choices would make other people of all whom a player knows, his own portraits too.
Looks LooksOf(Word key, Word name) {
    Chooser pick(key.substr(key.find('/') + 1));
    const std::string person = ReadPortrait(key.substr(0, key.find('/')));
    const Kind* const named = KindOf(person);
    const Kind& kind = named ? *named : kKinds[pick.Number(std::size(kKinds))];
    const bool isWoman = named ? person.ends_with("女") : pick.OneIn(2);
    const Word sex = isWoman ? "女" : "男";

    Looks looks{.who = Str(kind.race, sex), .skin = pick(kind.skins), .hair = pick(kind.hairs)};
    looks.face = FaceOf(looks.who, key);
    looks.cloth = pick(kCloth);
    looks.cloak = pick(kCloaks);
    const bool bearsHat = kind.hatless.find(sex) == Word::npos, hasHat = pick.OneIn(3) && bearsHat;
    looks.hasBareCrown = kind.race == ZhongZu::人类 && pick.OneIn(2);  // no knot on it
    looks.beard = pick(kBeards);
    if (pick.OneIn(2)) looks.thing = kind.hasLongFaces ? pick(kForLongFaces) : pick(kSmallThings);
    if (hasHat) {
        looks.felt = pick(kCloth);
        looks.hat = pick(kHats);
    }
    looks.mood = pick(kMoods);
    if (kind.paintsItself) looks.paint = pick(kPaints);
    // Whoever may be in somebody's company keeps his hair.
    const bool isAtHome = std::ranges::count(tables::residents.Rows(), key, &ResidentRow::face) > 0;
    looks.hasOtherHairdo = isAtHome && looks.hat.empty() && pick.OneIn(2);
    if (isAtHome) Dress(looks, name, bearsHat);
    if (!looks.hat.empty()) looks.hasOtherHairdo = false;  // hats are made for the first one
    Tell(looks, name);
    return looks;
}

}  // namespace

Person Townsfolk::Meet(std::string_view key, std::string_view name) {
    Person person = Dressed(LooksOf(key, name));
    person.build += name;
    return person;
}

Clothes Townsfolk::Coat(std::string_view name) {
    Chooser pick(name);
    const Word cloak = pick(kCloaks), cloth = pick(kCloth);
    return {std::string(cloak), ColorOf(cloth), pick.OneIn(2)};
}

Person Townsfolk::ForHire(std::string_view key, const GuYongBingCatalogue::Face& face, std::string_view outfit) {
    Chooser pick(key);
    const Kind& kind = *KindOf(key);
    const Word sex = face.isWoman ? "女" : "男";
    const auto tone = [&](std::span<const Word> tones) { return pick(tones.subspan(size_t(face.head / 2 * 2), 2)); };
    Looks looks{.who = Str(kind.race, sex), .skin = pick(kind.skins), .hair = tone(kind.hairsForHire)};
    looks.face = FaceOf(looks.who, key);
    looks.hasOtherHairdo = face.head % 2 == 1;
    looks.hasBareCrown = kind.race == ZhongZu::人类 && pick.OneIn(2);
    looks.beard = pick(kBeards);
    if (pick.OneIn(2)) looks.thing = pick(kThingsForHire);
    if (!looks.hasOtherHairdo && kind.hatless.find(sex) == Word::npos && pick.OneIn(3)) {
        const bool isOfHisTrade = pick.OneIn(2);
        const Word felt = tone(kCloth);
        looks.hat = isOfHisTrade ? outfit : "头巾";
        looks.felt = isOfHisTrade ? "#ffffff" : felt;
    }
    looks.mood = pick(kMoods);
    if (kind.paintsItself) looks.paint = pick(kPaints);
    Person person = Dressed(looks);
    person.clothes = {std::string(outfit)};
    person.profession = outfit;
    person.build = Str(face.model, face.isWoman ? "女" : "");
    return person;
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
        const char32_t letter = letters[i];
        const bool isJoint = letter == U'的' ? letters[i + 1] != U'·' : letter == U'·' || letter == U'_';
        if (longer >= longest || !isJoint) continue;
        joint = i;
        longest = longer;
    }
    if (letters[joint] == U'·') letters[joint] = U'\n';
    else letters.insert(joint + 1, U"\n");
    return Utf8(letters);
}
