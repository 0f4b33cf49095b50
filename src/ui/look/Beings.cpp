// Whoever has a face.
#include <algorithm>
#include <memory>
#include <optional>
#include <span>
#include <string>
#include <vector>

#include "catalogues/GuYongBingCatalogue.h"
#include "catalogues/PictureWords.h"
#include "catalogues/QuYuTables.h"
#include "core/Numbers.h"
#include "core/Random.h"
#include "engine/Drawing.h"
#include "engine/Picture.h"
#include "engine/Utf8.h"
#include "ui/look/Layers.h"
#include "ui/look/Look.h"
#include "ui/look/Posture.h"
#include "ui/look/Townsfolk.h"

using namespace Look;

namespace {

// By half
Color Lighter(Color color) {
    return {std::min(1.f, color.r * 1.5f), std::min(1.f, color.g * 1.5f), std::min(1.f, color.b * 1.5f)};
}

// What a profession wears and holds.
constexpr std::pair<std::string_view, std::string_view> kOutfits[] = {
    {"圣骑士", "圣骑士"}, {"战士", "战士"}, {"法师", "法师"},     {"盗贼", "盗贼"},   {"术士", "术士"},
    {"牧师", "牧师"},     {"猎人", "猎人"}, {"德鲁伊", "德鲁伊"}, {"萨满", "萨满"},   {"弓手", "猎人"},
    {"工程师", "猎人"},   {"医师", "牧师"}, {"唤魂者", "萨满"},   {"长老", "德鲁伊"},
};
std::string_view OutfitOf(std::string_view name) {
    for (const auto& [word, outfit] : kOutfits)
        if (name.find(word) != name.npos) return outfit;
    return {};
}

// "娜迦盗贼+猎人" has the clothes of the one profession and what the other holds.
std::string_view WornBy(std::string_view name) { return OutfitOf(name.substr(0, name.find('+'))); }
std::string_view HeldAs(std::string_view name) { return OutfitOf(name.substr(name.find('+') + 1)); }

// Whom a key shows. Several of one kind hold themselves differently: "野兽503~2".
struct Subject {
    explicit Subject(std::string_view path)
        : key(path.substr(0, path.find('~'))),
          stance(path.substr(key.size())),
          name(PictureWords::NameOf(key)),
          mark(PictureWords::MarkOf(key)),
          being(name.find('/') == name.npos ? PictureWords::FindBeing(name) : nullptr) {}

    std::string_view key, stance, name;
    const MarkLook* mark;
    const BeingLook* being;  // null for people of the towns: "兽人女/断牙"
};

// Of those without a profession
constexpr std::string_view kPlainClothes[] = {"布衣0", "布衣1", "布衣2", "布衣3", "披风", "毛领", "围巾"};
constexpr Color kOwnCoat = {0, 0, 0, 0};
bool HasCoat(const MarkLook* mark) { return mark && !mark->coat.empty(); }
Color CoatOf(const MarkLook* mark) { return HasCoat(mark) ? ColorOf(mark->coat) : kOwnCoat; }
// Of what is drawn by itself, to go with the figure
Color SkinOf(const BeingLook& being, const MarkLook* mark) {
    if (!being.skin.empty()) return ColorOf(being.skin);
    const Color own = ColorOf(being.coat), dyed = CoatOf(mark);
    const auto moved = [share = dyed.a](float from, float to) { return from + (to - from) * share; };
    return {moved(own.r, dyed.r), moved(own.g, dyed.g), moved(own.b, dyed.b)};
}
bool IsHeld(const MarkLook* mark) { return mark && mark->IsHeld(); }

bool IsOnHead(const MarkLook* mark) { return mark && mark->place == "头"; }
bool IsOnNeck(const MarkLook* mark) { return mark && mark->place == "颈"; }
bool IsBelow(const MarkLook* mark) { return mark && mark->place == "前"; }
bool IsBehind(const MarkLook* mark) { return mark && mark->place == "后"; }

constexpr float kRoom = 0.86f;  // what a marked figure has of its picture, at least

// What is on a head is drawn for eyes at half of the width, 0.45 of the height and 0.117 apart from the middle. It may
// begin above the figure.
Rect HeadgearPlace(const BeingLook& being) {
    constexpr float kEyes = 0.45f, kReach = 0.117f, kSmallest = 0.6f;
    const float most = ((1 - kRoom) / kRoom + being.eyesY) / kEyes;
    const float scale = std::min(std::max(being.eyesReach / kReach, kSmallest), most);
    return {being.eyesX - scale / 2, being.eyesY - scale * kEyes, scale, scale};
}

Picture::Layer Headgear(const BeingLook& being, const MarkLook& mark) {
    return {Pictures::Get(Str("beings/kin/", mark.picture)), {}, HeadgearPlace(being)};
}

// A marked figure is smaller where it needs room, above its head or below.
Rect SeatOf(const BeingLook& being, const MarkLook& mark) {
    constexpr float kMargin = 0.04f;
    const bool isHigh = IsOnNeck(&mark) || IsBelow(&mark);
    const float size = IsOnHead(&mark) ? std::clamp(1 / (1 + kMargin - HeadgearPlace(being).y), kRoom, 1.f) : kRoom;
    return {(1 - size) / 2, isHigh ? 0 : 1 - size, size, size};
}

// Those of one kind differ by their marks and professions.
size_t NumberOf(const Subject& who) {
    size_t number = 0;
    for (size_t i = 0; i < std::size(kOutfits); ++i)
        if (who.name.find(kOutfits[i].first) != who.name.npos) number = i + 1;
    const MarkLook* mark = who.mark;
    return mark ? number + size_t(mark->number[0] - '0') * 10 + size_t(mark->number[1] - '0') : number;
}

bool IsAnimal(const BeingLook& being) { return !being.isClothed && !being.body.empty(); }
// A head that is seen on its body looks where that does.
bool IsOnBody(const BeingLook& being, const MarkLook* mark, bool isWhole) {
    return IsAnimal(being) && (isWhole || IsOnNeck(mark) || IsBelow(mark));
}
std::string HeadOf(const Subject& who, bool isOnBody = false) {
    const BeingLook& being = *who.being;
    const auto count = IsOnHead(who.mark) ? being.alike : isOnBody ? being.facing : being.heads;
    const size_t further = who.stance.empty() ? 0 : size_t(who.stance.back() - '0');
    const size_t head = (NumberOf(who) + further) % size_t(count);
    return head ? Str(being.picture, head) : std::string(being.picture);
}

// Whoever lives in a town is called by what he does there: "铁匠·雷补犁". Others are called by their key.
std::string_view TradeOf(std::string_view key) {
    const auto& residents = tables::residents.Rows();
    const auto found = std::ranges::find(residents, key, &ResidentRow::face);
    return found == residents.end() ? key : found->name;
}
// A monster's mark takes the place of what its name tells.
const MarkLook* BelongingOf(std::string_view name, const MarkLook* mark) {
    return IsHeld(mark) ? mark : PictureWords::FindBelonging(name);
}
// With a mark of his own, or else every monster of his model would.
bool LivesInATown(const Subject& who) { return who.mark && TradeOf(who.key) != who.key; }

// What an animal has below its head, in its colour; and where the head is on it
Rect HeadPlace(const BeingLook& being) { return {being.headX, being.headY, being.headSize, being.headSize * 2 / 3}; }
Picture::Layer BodyOf(const BeingLook& being, const MarkLook* mark) {
    return {Pictures::Get(Str("beings/standing/", being.body), SkinOf(being, mark))};
}

std::string HeroPath(std::string_view key) { return Str("beings/hero/", key); }

// What chooses how somebody holds himself: whoever looks the same does it the same way, whatever he is called.
std::string LooksOf(const Subject& who) {
    const auto& [key, stance, name, mark, being] = who;
    const bool isSomebody = Pictures::Exists(HeroPath(key) + "-前") || GuYongBingCatalogue::ReadFace(key);
    if (!being || isSomebody) return std::string(key);
    const std::string_view number = mark && mark->number != PictureWords::kUnmarked ? mark->number : "";
    return Str(being->word, being->isClothed ? HeldAs(name) : "", number, stance);
}

// In a town nobody wears armour at work.
Clothes ClothesOf(const Subject& who) {
    const BeingLook& being = *who.being;
    if (LivesInATown(who)) return Townsfolk::Coat(who.key);
    if (const std::string_view outfit = WornBy(who.name); !outfit.empty()) return {std::string(outfit)};
    if (!being.body.empty()) return {};
    if (std::string road = Str("旅装", being.word); Pictures::Exists("beings/bust/" + road))
        return {std::move(road), CoatOf(who.mark)};
    const std::string_view cloth = HasCoat(who.mark) ? who.mark->coat.substr(0, 7) : being.ground;
    const size_t number = NumberOf(who) + Random::SeedOf(being.word) % 100;
    return {std::string(kPlainClothes[number % std::size(kPlainClothes)]), Lighter(ColorOf(cloth))};
}

Person WithHead(const std::string& path, const MarkLook* mark) {
    const auto half = [&](std::string_view which) { return Layers{{Pictures::Get(Str(path, which), CoatOf(mark))}}; };
    return {.behind = half("-后"), .before = half("-前")};
}
Person PersonOf(const Subject& who) {
    const BeingLook& being = *who.being;
    Person person = WithHead("beings/people/" + HeadOf(who), who.mark);
    person.clothes = ClothesOf(who);
    person.skin = SkinOf(being, who.mark);
    person.build = Str(being.word, who.name);
    if (!IsHeld(who.mark)) person.profession = HeldAs(who.name);
    if (LivesInATown(who)) return person;
    person.weapon = being.weapon;
    if (being.body.empty()) return person;
    person.body = being.body;
    person.hand = {being.handX, being.handY};
    person.shoulder = {being.shoulderX, being.shoulderY};
    return person;
}

// None for an animal, a banner, a clue
std::optional<Person> FindPerson(const Subject& who) {
    const auto& [key, stance, name, mark, being] = who;
    if (Pictures::Exists(HeroPath(key))) return {};
    if (Pictures::Exists(HeroPath(key) + "-前")) {
        Person person = WithHead(HeroPath(key), nullptr);
        person.clothes = {std::string(WornBy(name))};
        person.profession = HeldAs(name);
        person.build = name;
        return person;
    }
    if (const auto own = GuYongBingCatalogue::ReadFace(key)) return Townsfolk::ForHire(key, *own, OutfitOf(own->model));
    if (being && !being->isClothed) return {};
    const std::string_view own = key.substr(0, key.size() - (mark ? mark->number.size() : 0));
    Person person = being ? PersonOf(who) : Townsfolk::Meet(own, TradeOf(name));
    if (person.profession.empty()) person.thing = BelongingOf(being ? name : TradeOf(name), mark);
    if (IsOnHead(mark)) person.before.push_back(Headgear(being ? *being : BeingLook{}, *mark));
    return person;
}

Picture::Layer Belonging(std::string_view thing) {
    constexpr float kHigher = -0.055f;  // out of the hand
    return {Pictures::Get(Str("beings/belonging/", thing)), {}, {0, kHigher, 1, 1}};
}
Picture::Layer Hand(std::string_view whose, Color skin) { return {Pictures::Get(Str("beings/hand/", whose), skin)}; }
constexpr std::string_view kBare = "手";
// In a portrait the thing matters, not the hand, which is at its foot or has it by the handle.
Vec2 GripOf(const MarkLook& thing) { return thing.Hangs() ? Vec2{0.777f, 0.65f} : Vec2{0.777f, 0.94f}; }
Picture::Layer Shown(const MarkLook& thing) { return {Pictures::Get(Str("beings/shown/", thing.picture))}; }
Layers InHand(const MarkLook& thing, Color skin) {
    constexpr float kSmall = 0.76f;
    constexpr Vec2 kDrawn = {0.801f, 0.926f};
    Picture::Layer hand = Hand(kBare, skin);
    const Vec2 off = GripOf(thing) - kDrawn * kSmall;
    hand.area = {off.x, off.y, kSmall, kSmall};
    if (thing.Hangs()) return {Hand("肘", skin), Shown(thing), hand};
    return {Shown(thing), hand};
}

// As far as a portrait shows it
Layers BustOf(const Person& person) {
    constexpr Rect kNear = {-0.17f, -0.27f, 1.34f, 2.01f};  // a body's shoulders, around the neck
    Layers layers = person.behind;
    if (!person.body.empty())
        for (const std::string_view part : {"", "-臂"})
            layers.push_back({Pictures::Get(Str("beings/standing/", person.body, part), person.skin), {}, kNear});
    if (const Clothes& clothes = person.clothes; !clothes.name.empty())
        layers.push_back({Pictures::Get("beings/bust/" + clothes.name, clothes.colour)});
    std::ranges::copy(person.before, std::back_inserter(layers));
    return layers;
}
Layers HeldBy(const Person& person) {
    if (!person.profession.empty()) return {{Pictures::Get(Str("beings/held/", person.profession))}};
    if (!person.thing) return {};
    return InHand(*person.thing, person.skin);
}

// Whoever has no clothes, beside what he has with him
Layers Bare(const Subject& who, const std::string& looks, bool hasScenery) {
    const BeingLook& being = *who.being;
    const MarkLook *mark = who.mark, *thing = BelongingOf(who.name, mark);
    const bool isOnBody = IsOnBody(being, mark, !hasScenery);
    Layers layers = {{Pictures::Get("beings/being/" + HeadOf(who, isOnBody), CoatOf(mark))}};
    if (IsOnHead(mark)) layers.push_back(Headgear(being, *mark));
    const bool isAlone = !thing || (!hasScenery && IsAnimal(being));  // or his body has it
    layers = {Posture::Bent(std::move(layers), Posture::OfBeing(looks, being, isAlone && !isOnBody))};
    if (isAlone) return layers;

    // A claw has it, or it hovers there.
    constexpr float kSize = 0.9f;  // its mouth stays free
    const bool hasClaws = being.body.empty() && being.handX > 0;
    const Vec2 off = hasClaws ? (Vec2{being.handX, being.handY} - GripOf(*thing)) * kSize : Vec2{1 - kSize, 0};
    Picture::Layer held = Shown(*thing);
    held.area = {off.x, 1 - kSize + off.y, kSize, kSize};
    layers[0].area = {0, 1 - kSize, kSize, kSize};
    layers.push_back(std::move(held));
    return layers;
}

Layers FigureOf(const Subject& who, const std::string& looks, bool hasScenery) {
    const auto& [key, stance, name, mark, being] = who;
    Layers layers;
    if (const std::optional<Person> person = FindPerson(who)) {
        layers = {Posture::Bent(BustOf(*person), Posture::OfPerson(looks, person->build))};
        std::ranges::move(HeldBy(*person), std::back_inserter(layers));
    } else if (Pictures::Exists(HeroPath(key))) return {{Pictures::Get(HeroPath(key))}};
    else layers = Bare(who, looks, hasScenery);
    if (!mark || mark->picture.empty() || IsHeld(mark) || (!IsOnHead(mark) && !hasScenery)) return layers;

    if (being && IsAnimal(*being) && !IsOnHead(mark) && !IsBehind(mark)) {
        const Rect head = HeadPlace({});
        layers.insert(layers.begin(), {Pictures::Get(Str("beings/standing/", being->shoulders), SkinOf(*being, mark)),
                                       {},
                                       {-head.x / head.width, -head.y / head.height, 1 / head.width, 1 / head.height}});
    }
    layers = {{AsOne(std::move(layers)), {}, SeatOf(being ? *being : BeingLook{}, *mark)}};
    if (!IsOnHead(mark))
        layers.insert(IsBehind(mark) ? layers.begin() : layers.end(),
                      {Pictures::Get(Str("beings/kin/", mark->picture))});
    return layers;
}

Layers Posed(const Subject& who, bool hasScenery) {
    const std::string looks = LooksOf(who);
    Layers layers = FigureOf(who, looks, hasScenery);
    const bool isOnBody = who.being && IsOnBody(*who.being, who.mark, !hasScenery);
    const bool isTurned = layers.size() > 1 && !isOnBody && Posture::IsLeftHanded(looks);
    layers = {Posture::Within(std::move(layers))};
    if (isTurned) layers = {Posture::Mirrored(std::move(layers))};
    return layers;
}
Layers Figure(std::string_view key) { return Posed(Subject(key), true); }
// The moon and the like behind a portrait stay there.
Layers Outdoors(std::string_view key) { return Posed(Subject(key), false); }

constexpr int kWholeWidth = 256, kWholeHeight = 384;

// Somebody down to the feet, and what lies before him. The arm that strikes lies before all else; an animal has none.
struct Whole {
    Layers body, ground, arm;
    Vec2 shoulder = {};  // around which it swings
    float top = 0;       // of its head
};

constexpr float kUpper = float(kWholeWidth) / kWholeHeight;  // what portraits have of such a picture
Layers OnWhole(Layers portrait, Vec2 off = {}) {
    for (auto& [picture, tint, area] : portrait)
        area = {area.x + off.x, area.y * kUpper + off.y, area.width, area.height * kUpper};
    return portrait;
}

constexpr Vec2 kGrip = {0.801f, 0.611f};  // where the drawings of things have the hand

// Moved and sized in shares of a head
Rect Around(Rect head, float right, float down, float size) {
    return {head.x + right * head.width, head.y + down * head.height, size * head.width, size * head.height};
}

enum class Pose { Stands, Cheers, Sits };

// Holds that arm up, and tells where its hand is then.
Vec2 Raise(Whole& whole, Vec2 hand) {
    const Picture::Bend raise = Posture::Raised(whole.shoulder);
    whole.arm = {Posture::Bent(std::move(whole.arm), raise)};
    return raise(hand);
}

// An animal or a monster with what it has with it: in its hand, or worn.
Whole Animal(const Subject& who, Pose pose) {
    const BeingLook& being = *who.being;
    const MarkLook *mark = who.mark, *thing = BelongingOf(who.name, mark);
    const Rect head = HeadPlace(being);
    Whole whole = {.body = {BodyOf(being, mark), {AsOne(Posed(who, false)), {}, head}}};
    if (being.shoulderX > 0) {
        whole.arm = {{Pictures::Get(Str("beings/standing/", being.body, "-臂"), SkinOf(being, mark))}};
        whole.shoulder = {being.shoulderX, being.shoulderY};
    }
    Vec2 hand = {being.handX, being.handY};
    if (pose == Pose::Cheers && !whole.arm.empty()) hand = Raise(whole, hand);
    if (thing && being.handX == 0) {
        const Rect place = Around(head, -0.125f, -0.075f, 1.25f);
        whole.body.push_back({Pictures::Get(Str("beings/worn/", thing->picture)),
                              {},
                              {place.x, place.y, place.width, place.height / kUpper}});
    } else if (thing)
        std::ranges::move(OnWhole({Belonging(thing->picture), Hand(being.body, SkinOf(being, mark))}, hand - kGrip),
                          std::back_inserter(whole.arm.empty() ? whole.body : whole.arm));
    return whole;
}

// In the clothes of his portrait. Peoples that are no race of the player's have bodies of their own, and stay on their
// feet. Who sits has laid down what he held.
Whole Clothed(const Person& person, const std::string& looks, Pose pose) {
    const auto piece = [](std::string_view name, std::string_view part, Color colour = kOwnCoat) {
        return Picture::Layer{Pictures::Get(Str("beings/standing/", name, part), colour)};
    };
    const auto& [clothes, colour, isSkirt] = person.clothes;
    const bool isFolk = !person.body.empty(), sits = pose == Pose::Sits && !isFolk;
    Layers body = OnWhole(person.behind), arm, held;
    if (isFolk) {
        body.push_back(piece(person.body, "", person.skin));
        if (!clothes.empty()) body.push_back(piece(clothes, "-肩"));
    } else {
        if (!sits) body.push_back(piece(clothes, isSkirt ? "-裙" : "-腿", colour));
        body.push_back(piece(kBare, "", person.skin));
        body.push_back(piece(clothes, "", colour));
    }
    std::ranges::move(OnWhole(person.before), std::back_inserter(body));
    if (sits) body.push_back(piece(clothes, "-坐", colour));

    const std::string_view whose = isFolk ? person.body : person.profession;
    const std::string_view thing = person.thing ? person.thing->picture : person.weapon;
    if (!person.profession.empty()) held = {{Pictures::Get(Str("beings/carried/", person.profession))}};
    else if (!thing.empty()) held = {Belonging(thing)};
    if (sits) held.clear();
    if (held.empty() && whose.empty()) arm = {piece(kBare, "-臂", person.skin)};
    else held.push_back(Hand(whose.empty() ? kBare : whose, person.skin));
    arm.push_back(isFolk ? piece(person.body, "-臂", person.skin) : piece(clothes, "-臂", colour));
    if (isFolk && !clothes.empty()) arm.push_back(piece(clothes, "-甲"));

    const Picture::Bend bend = Posture::OfWhole(looks, person.build);
    const Vec2 shoulder = bend(person.shoulder);
    Vec2 hand = bend(person.hand);
    // Beside a broad body there would be no room for what he holds: he has his hand nearer.
    const float nearer = std::max(0.f, hand.x - kGrip.x), below = hand.y - shoulder.y;
    const auto near = [=](Vec2 share) {
        const Vec2 place = bend(share);
        return Vec2{place.x - nearer * std::clamp((place.y - shoulder.y) / below, 0.f, 1.f), place.y};
    };
    hand.x -= nearer;
    Whole whole = {.body = {Posture::Bent(std::move(body), bend)},
                   .arm = {Posture::Bent(std::move(arm), near)},
                   .shoulder = shoulder};
    if (pose == Pose::Cheers) hand = Raise(whole, hand);
    std::ranges::move(OnWhole(std::move(held), hand - kGrip), std::back_inserter(whole.arm));
    const std::string other = Str("beings/carried/", clothes, "-左");  // in the hand that never strikes
    if (!isFolk && !sits && Pictures::Exists(other))
        std::ranges::move(
            OnWhole({{Pictures::Get(other)}}, bend({1 - person.hand.x, person.hand.y}) - Vec2{1 - kGrip.x, kGrip.y}),
            std::back_inserter(whole.body));
    return whole;
}

// "KEY", "KEY~1"
Whole WholeOf(std::string_view key, Pose pose = Pose::Stands) {
    const Subject who(key);
    const std::string looks = LooksOf(who);
    const std::optional<Person> person = FindPerson(who);
    const BeingLook* being = person ? nullptr : who.being;
    const MarkLook* mark = who.mark;
    const Layers ground = IsBelow(mark) ? Layers{{Pictures::Get(Str("beings/worn/", mark->picture))}} : Layers{};
    // What lies on the ground or hovers over it
    if (!person && (!being || being->body.empty())) {
        const Rect place = being ? HeadPlace(*being) : Rect{0, 1 - kUpper, 1, kUpper};
        return {.body = {{Pictures::Get("beings/standing/影")}, {AsOne(Posed(who, false)), {}, place}},
                .ground = ground,
                .top = place.y};
    }
    constexpr float kLower = 0.12f;  // who sits
    Whole whole = person ? Clothed(*person, looks, pose) : Animal(who, pose);
    whole.ground = ground;
    if (IsOnNeck(mark))
        whole.body.push_back({Pictures::Get(Str("beings/kin/", mark->picture)),
                              {},
                              Around(HeadPlace(being ? *being : BeingLook{}), 0.05f, 0.25f, 0.9f)});
    const float size = person ? Posture::HeightOf(person->build) : being->body == "鬼" ? 0.74f : 1;  // an imp is small
    const float top = 1 - size + (pose == Pose::Sits && person && person->body.empty() ? kLower : 0);
    const bool isTurned = Posture::IsLeftHanded(looks);
    for (Layers* layers : {&whole.body, &whole.ground, &whole.arm}) {
        if (layers->empty()) continue;
        if (isTurned) *layers = {Posture::Mirrored(std::move(*layers))};
        if (person && pose != Pose::Cheers && layers != &whole.arm) *layers = {Posture::Within(std::move(*layers))};
        *layers = {{std::make_shared<Picture>(Picture::FromLayers(kWholeWidth, kWholeHeight, std::move(*layers))),
                    {},
                    {(1 - size) / 2, top, size, size}}};
    }
    if (isTurned) whole.shoulder.x = 1 - whole.shoulder.x;
    whole.top = top + (person ? 0 : HeadPlace(*being).y * size);
    whole.shoulder = {0.5f + (whole.shoulder.x - 0.5f) * size, top + whole.shoulder.y * size};
    return whole;
}
Layers Together(Whole whole) {
    for (Layers* layers : {&whole.ground, &whole.arm}) std::ranges::move(*layers, std::back_inserter(whole.body));
    return std::move(whole.body);
}
Layers Alone(Layers layers) { return layers.empty() ? Layers{{std::make_shared<Picture>(1, 1)}} : layers; }

Layers Standing(std::string_view key) { return Together(WholeOf(key)); }
Layers Unarmed(std::string_view key) { return WholeOf(key).body; }
Layers Arm(std::string_view key) { return Alone(WholeOf(key).arm); }
Layers AtFeet(std::string_view key) { return Alone(WholeOf(key).ground); }
// There is room for what he holds over his head.
Layers WithRoom(Layers layers) {
    constexpr float kSize = 0.8f;
    for (auto& [picture, tint, area] : layers)
        area = {(1 - kSize) / 2 + area.x * kSize, 1 - kSize + area.y * kSize, area.width * kSize, area.height * kSize};
    return layers;
}
Layers Cheering(std::string_view key) { return WithRoom(Together(WholeOf(key, Pose::Cheers))); }
Layers Raised(std::string_view key) { return WithRoom(WholeOf(key, Pose::Cheers).arm); }
Layers Sitting(std::string_view key) { return Together(WholeOf(key, Pose::Sits)); }

constexpr int kPackWidth = 2 * kWholeWidth;

// No two of a pack are alike: "3/野兽503". Who is behind is smaller, each holds himself in another way and has a colour
// a little of his own, and people may sit or raise their arms. Weapons and the heads of beasts are on the outside,
// where nobody hides them.
Layers Pack(std::string_view path) {
    struct Member {
        std::string_view stance;
        float middle, size, foot;
        Pose pose = Pose::Stands;
        Color tint;
    };
    constexpr Color kWarm = {1, 0.9f, 0.8f}, kCool = {0.84f, 0.92f, 1}, kDark = {0.86f, 0.84f, 0.84f};
    static constexpr Member kTwo[][2] = {
        {{"~1", 0.28f, 0.76f, 0.91f, Pose::Stands, kWarm}, {"", 0.68f, 1, 1}},
        {{"~1", 0.72f, 0.84f, 0.9f, Pose::Cheers, kCool}, {"", 0.3f, 0.92f, 1}},
        {{"", 0.66f, 1, 0.96f}, {"~1", 0.26f, 0.8f, 1, Pose::Sits, kDark}},
    };
    static constexpr Member kThree[][3] = {
        {{"~1", 0.22f, 0.84f, 0.88f, Pose::Stands, kWarm},
         {"~2", 0.8f, 0.66f, 0.9f, Pose::Stands, kCool},
         {"", 0.52f, 0.94f, 1}},
        {{"~2", 0.52f, 0.86f, 0.86f, Pose::Cheers, kCool},
         {"", 0.78f, 0.94f, 0.97f},
         {"~1", 0.23f, 0.72f, 1, Pose::Sits, kWarm}},
        {{"", 0.34f, 1, 0.94f},
         {"~1", 0.8f, 0.8f, 0.92f, Pose::Stands, kDark},
         {"~2", 0.6f, 0.62f, 1, Pose::Sits, kWarm}},
    };
    const bool areTwo = TakeUntil('/', path) == "2";
    const size_t order = Random::SeedOf(path) % std::size(kThree);
    const std::span<const Member> members = areTwo ? std::span<const Member>(kTwo[order]) : kThree[order];
    const BeingLook* being = Subject(path).being;
    const bool isBeast = being && IsAnimal(*being);
    Layers layers;
    for (const auto& [stance, middle, size, foot, pose, tint] : members) {
        const std::string key = Str(path, stance);
        Layers figure = pose == Pose::Cheers ? Cheering(key) : Together(WholeOf(key, pose));
        const bool turnsLeft = Posture::IsLeftHanded(LooksOf(Subject(key))) != isBeast;
        if (turnsLeft != (middle < 0.5f)) figure = {Posture::Mirrored(std::move(figure))};
        const float width = size * kWholeWidth / kPackWidth;
        layers.push_back({std::make_shared<Picture>(Picture::FromLayers(kWholeWidth, kWholeHeight, std::move(figure))),
                          tint,
                          {middle - width / 2, foot - size, width, size}});
    }
    return layers;
}

Layers Portrait(std::string_view key) {
    const BeingLook* being = Subject(key).being;
    const std::string_view ground = being ? being->ground : Townsfolk::Ground(key);
    Layers layers = {{Pictures::Get("beings/ground"), Lighter(ColorOf(ground))}};
    std::ranges::move(Figure(key), std::back_inserter(layers));
    // Clothes go on below the edge of their drawings. In a frame, whose corners are round, that is cut off.
    const Picture inside = Picture::FromLayers(256, 256, std::move(layers));
    const auto paint = [inside](Picture& onto, Rect area, Color tint) {
        Drawing::Part::AtOnce(onto,
                              [&] { inside.Drawn(int(area.width), int(area.height)).DrawOnto(onto, area, tint); });
    };
    return Framed({{std::make_shared<Picture>(256, 256, paint), {}, {0.04f, 0.04f, 0.92f, 0.92f}}});
}

// Nearer than in a portrait. People are cut off at the shoulders, or farther down when they hold something; others are
// there as a whole.
constexpr float kFighterWidth = 324, kFighterHeight = 290, kPersonSize = 328, kBeingSize = 284;
constexpr float kHoldingSize = 304;         // of people
constexpr float kBust = kPersonSize / 384;  // it needs room below
float SizeOfFighter(std::string_view key) {
    const Subject who(key);
    if (who.being && !who.being->isClothed) return kBeingSize;
    const bool holds = who.being && OutfitOf(who.name).empty() && PictureWords::FindBelonging(who.name);
    return holds || IsHeld(who.mark) ? kHoldingSize : kPersonSize;
}
Layers Fighter(std::string_view key) {
    const float size = SizeOfFighter(key);
    return {{Pictures::Get(Str("Hero_Face/", key)),
             {},
             {(1 - size / kFighterWidth) / 2, 0, size / kFighterWidth, size / kFighterHeight}}};
}
Layers Bust(std::string_view key) {
    Picture::Layer bust = Posture::Closed({{Pictures::Get(Str("Hero_Face/", key))}});
    bust.area = {(1 - kBust) / 2, 0, kBust, kBust};
    return {bust};
}

constexpr Folder kFolders[] = {
    {"hero_face", Figure, 256, 256},
    {"outdoors", Outdoors, 256, 256},
    {"standing", Standing, kWholeWidth, kWholeHeight},
    {"unarmed", Unarmed, kWholeWidth, kWholeHeight},
    {"arm", Arm, kWholeWidth, kWholeHeight},
    {"atfeet", AtFeet, kWholeWidth, kWholeHeight},
    {"cheering", Cheering, kWholeWidth, kWholeHeight},
    {"raised", Raised, kWholeWidth, kWholeHeight},
    {"sitting", Sitting, kWholeWidth, kWholeHeight},
    {"pack", Pack, kPackWidth, kWholeHeight},
    {"portrait", Portrait, 256, 256},
    {"fighter", Fighter, int(kFighterWidth / 2), int(kFighterHeight / 2)},
    {"bust", Bust, 256, 256},
};

}  // namespace

std::span<const Folder> Look::Beings() { return kFolders; }

Look::Build Look::BuildOf(std::string_view key) {
    const Whole whole = WholeOf(key);
    return {whole.arm.empty() ? Vec2{} : whole.shoulder, whole.top, !whole.ground.empty()};
}

Arms Look::ArmsOf(std::string_view key) {
    const Subject who(key);
    const auto inHand = [](const MarkLook* thing, std::string_view otherwise) {
        return std::string(thing ? thing->picture : otherwise);
    };
    if (const std::optional<Person> person = FindPerson(who))
        return {person->profession.empty() ? inHand(person->thing, person->weapon) : std::string(person->profession)};
    const BeingLook* being = who.being;
    if (!being) return {};
    const bool hasHand = !being->body.empty() && being->handX > 0;
    return {
        inHand(hasHand ? BelongingOf(who.name, who.mark) : nullptr, being->body.empty() ? being->word : being->body),
        SkinOf(*being, who.mark)};
}

bool Look::StrikesToTheLeft(std::string_view key) {
    const Subject who(key);
    const bool hasJaws = who.being && IsAnimal(*who.being) && who.being->handX == 0;  // at the other side
    return Posture::IsLeftHanded(LooksOf(who)) != hasJaws;
}
