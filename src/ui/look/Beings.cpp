// Whoever has a face.
#include <algorithm>
#include <memory>
#include <span>
#include <string>
#include <vector>

#include "catalogues/GuYongBingCatalogue.h"
#include "catalogues/PictureWords.h"
#include "catalogues/QuYuTables.h"
#include "core/Numbers.h"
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

// Null for people of the towns: "兽人女/断牙".
const BeingLook* FindBeing(std::string_view name) {
    return name.find('/') == name.npos ? PictureWords::FindBeing(name) : nullptr;
}

constexpr size_t kPlainClothes = 4;  // of those without a profession
constexpr Color kOwnCoat = {0, 0, 0, 0};
bool HasCoat(const MarkLook* mark) { return mark && !mark->coat.empty(); }
Color CoatOf(const MarkLook* mark) { return HasCoat(mark) ? ColorOf(mark->coat) : kOwnCoat; }
// Of what is drawn by itself, to go with the figure
Color SkinOf(const BeingLook& being, const MarkLook* mark) {
    const Color own = ColorOf(being.coat), dyed = CoatOf(mark);
    const auto moved = [share = dyed.a](float from, float to) { return from + (to - from) * share; };
    return {moved(own.r, dyed.r), moved(own.g, dyed.g), moved(own.b, dyed.b)};
}
bool IsHeld(const MarkLook* mark) { return mark && mark->place == "手"; }

bool IsOnHead(const MarkLook* mark) { return mark && mark->place == "头"; }
bool IsOnNeck(const MarkLook* mark) { return mark && mark->place == "颈"; }
bool IsBelow(const MarkLook* mark) { return mark && mark->place == "前"; }
bool IsBehind(const MarkLook* mark) { return mark && mark->place == "后"; }

constexpr float kRoom = 0.86f;  // what a marked figure has of its picture, at least

// What is on a head is drawn for eyes at half of the width, 0.45 of the height and 0.117 apart from the middle. It may
// begin above the figure.
Rect OnHead(const BeingLook& being) {
    constexpr float kEyes = 0.45f, kReach = 0.117f, kSmallest = 0.6f;
    const float most = ((1 - kRoom) / kRoom + being.eyesY) / kEyes;
    const float scale = std::min(std::max(being.eyesReach / kReach, kSmallest), most);
    return {being.eyesX - scale / 2, being.eyesY - scale * kEyes, scale, scale};
}

// A marked figure is smaller where it needs room, above its head or below.
Rect SeatOf(const BeingLook& being, const MarkLook& mark) {
    constexpr float kMargin = 0.04f;
    const bool isHigh = IsOnNeck(&mark) || IsBelow(&mark);
    const float size = IsOnHead(&mark) ? std::clamp(1 / (1 + kMargin - OnHead(being).y), kRoom, 1.f) : kRoom;
    return {(1 - size) / 2, isHigh ? 0 : 1 - size, size, size};
}

// Those of one kind differ by their marks and professions.
size_t NumberOf(std::string_view name, const MarkLook* mark) {
    size_t number = 0;
    for (size_t i = 0; i < std::size(kOutfits); ++i)
        if (name.find(kOutfits[i].first) != name.npos) number = i + 1;
    return mark ? number + size_t(mark->number[0] - '0') * 10 + size_t(mark->number[1] - '0') : number;
}

bool IsAnimal(const BeingLook& being) { return !being.isClothed && !being.body.empty(); }
// A head that is seen on its body looks where that does.
bool IsOnBody(const BeingLook& being, const MarkLook* mark, bool isWhole) {
    return IsAnimal(being) && (isWhole || IsOnNeck(mark) || IsBelow(mark));
}
std::string HeadOf(const BeingLook& being, std::string_view name, const MarkLook* mark, size_t further = 0,
                   bool isOnBody = false) {
    const auto count = IsOnHead(mark) ? being.alike : isOnBody ? being.facing : being.heads;
    const size_t head = (NumberOf(name, mark) + further) % size_t(count);
    return head ? Str(being.picture, head) : std::string(being.picture);
}

// Whoever lives in a town is called by what he does there: "铁匠·雷补犁". Others are called by their key.
std::string_view TradeOf(std::string_view key) {
    const auto& residents = tables::residents.Rows();
    const auto found = std::ranges::find(residents, key, &ResidentRow::face);
    return found == residents.end() ? key : found->name;
}
// For what somebody holds. Animals have none.
Picture::Layer HandOf(const BeingLook* being, std::string_view key, std::string_view name, const MarkLook* mark) {
    if (!being) return Townsfolk::Hand(key, TradeOf(name));
    const bool hasHands = being->isClothed || being->handX > 0;
    return {hasHands ? Pictures::Get("beings/people/手", SkinOf(*being, mark)) : nullptr};
}
// A monster's mark takes the place of what its name tells.
const MarkLook* BelongingOf(std::string_view name, const MarkLook* mark) {
    return IsHeld(mark) ? mark : PictureWords::FindBelonging(name);
}
void AddBelonging(Layers& layers, std::string_view name, const MarkLook* mark, const Picture::Layer& hand) {
    const MarkLook* thing = BelongingOf(name, mark);
    if (!thing) return;
    layers.push_back({Pictures::Get(Str("beings/belonging/", thing->picture))});
    if (!hand.picture) return;
    layers.back().area.y = -0.055f;  // up, out of the hand
    layers.push_back(hand);
}
// With a mark of his own, or else every monster of his model would.
bool LivesInATown(std::string_view key) { return PictureWords::MarkOf(key) && TradeOf(key) != key; }

constexpr Rect kNear = {-0.17f, -0.27f, 1.34f, 2.01f};  // a body's shoulders in a portrait, around the neck

// "娜迦盗贼+猎人" has the clothes of the one profession and what the other holds. In a town nobody wears armour at
// work.
Layers Clothed(const BeingLook& being, std::string_view key, std::string_view name, const MarkLook* mark) {
    const auto part = [coat = CoatOf(mark)](auto... words) {
        return Pictures::Get(Str("beings/people/", words...), coat);
    };
    const std::string_view clothes = OutfitOf(name.substr(0, name.find('+')));
    const std::string head = HeadOf(being, name, mark);
    Layers layers = {{part(head, "-后")}};
    const std::string_view cloth = HasCoat(mark) ? mark->coat.substr(0, 7) : being.ground;
    if (!LivesInATown(key) && !being.body.empty())
        for (const std::string_view side : {"", "-臂"})
            layers.push_back(
                {Pictures::Get(Str("beings/standing/", being.body, side), SkinOf(being, mark)), {}, kNear});
    if (LivesInATown(key)) layers.push_back(Townsfolk::Coat(key));
    else if (!clothes.empty()) layers.push_back({part(clothes, "-衣")});
    else if (being.body.empty())
        layers.push_back({part("布衣", NumberOf(name, mark) % kPlainClothes), Lighter(ColorOf(cloth))});
    layers.push_back({part(head, "-前")});
    return layers;
}

// What an animal has below its head, in its colour; and where the head is on it
Rect HeadPlace(const BeingLook& being) { return {0.1f, being.body == "爬" ? 0.2f : 0.04f, 0.8f, 0.533f}; }
Picture::Layer BodyOf(const BeingLook& being, const MarkLook* mark) {
    return {Pictures::Get(Str("beings/standing/", being.body), SkinOf(being, mark))};
}

// Several of one kind hold themselves differently: "野兽503~2".
std::string_view TakeStance(std::string_view& key) {
    const std::string_view stance = key.substr(std::min(key.find('~'), key.size()));
    key.remove_suffix(stance.size());
    return stance;
}
size_t FurtherOf(std::string_view stance) { return stance.empty() ? 0 : size_t(stance.back() - '0'); }

std::string HeroPath(std::string_view key) { return Str("beings/hero/", key); }

// What chooses how somebody holds himself: whoever looks the same does it the same way, whatever he is called.
std::string LooksOf(std::string_view key, std::string_view stance) {
    const std::string_view name = PictureWords::NameOf(key);
    const BeingLook* being = Pictures::Exists(HeroPath(key)) ? nullptr : FindBeing(name);
    if (!being) return std::string(key);
    const MarkLook* mark = PictureWords::MarkOf(key);
    const std::string_view number = mark && mark->number != PictureWords::kUnmarked ? mark->number : "";
    return Str(being->word, being->isClothed ? OutfitOf(name.substr(name.find('+') + 1)) : "", number, stance);
}

// Who goes with the player wears the same everywhere. Empty for a banner, a clue and all others
struct Member {
    Layers figure;      // as it is drawn, with empty hands
    std::string words;  // that tell the build
    std::string_view profession;
};
Member FindMember(std::string_view key) {
    const std::string_view name = PictureWords::NameOf(key);
    if (const std::string path = HeroPath(key); Pictures::Exists(path)) {
        if (const std::string_view profession = OutfitOf(name); !profession.empty())
            return {{{Pictures::Get(path)}}, std::string(name), profession};
    } else if (const auto own = GuYongBingCatalogue::ReadFace(key)) {
        const std::string_view outfit = OutfitOf(own->model);
        return {Townsfolk::FaceForHire(key, *own, outfit), Str(own->model, own->isWoman ? "女" : ""), outfit};
    }
    return {};
}

Layers FigureOf(std::string_view key, std::string_view stance, const std::string& looks, bool hasScenery) {
    const auto handOf = [](std::string_view profession) {
        return Picture::Layer{Pictures::Get(Str("beings/people/", profession, "-手"))};
    };
    if (Member member = FindMember(key); !member.figure.empty())
        return {Posture::Bent(std::move(member.figure), Posture::OfPerson(key, member.words)),
                handOf(member.profession)};
    if (const std::string path = HeroPath(key); Pictures::Exists(path)) return {{Pictures::Get(path)}};
    const std::string_view name = PictureWords::NameOf(key);
    const MarkLook* mark = PictureWords::MarkOf(key);
    const BeingLook* being = FindBeing(name);
    const bool isClothed = being && being->isClothed, isOnBody = being && IsOnBody(*being, mark, !hasScenery);
    if (!being && mark) key.remove_suffix(mark->number.size());

    Layers held;
    const std::string_view profession = isClothed ? OutfitOf(name.substr(name.find('+') + 1)) : "";
    const bool isWhole = !hasScenery && being && IsAnimal(*being);  // which has its things
    if (!profession.empty() && !IsHeld(mark)) held.push_back(handOf(profession));
    else if (!isWhole) AddBelonging(held, being ? name : TradeOf(name), mark, HandOf(being, key, name, mark));

    Layers layers;
    if (isClothed) layers = Clothed(*being, key, name, mark);
    else if (being) {
        const std::string head = HeadOf(*being, name, mark, FurtherOf(stance), isOnBody);
        layers = {{Pictures::Get("beings/being/" + head, CoatOf(mark))}};
    } else layers = Townsfolk::Face(key, TradeOf(name));
    const BeingLook& shape = being ? *being : BeingLook{};
    if (IsOnHead(mark)) layers.push_back({Pictures::Get(Str("beings/kin/", mark->picture)), {}, OnHead(shape)});
    if (isClothed) layers = {Posture::Bent(std::move(layers), Posture::OfPerson(looks, Str(being->word, name)))};
    else if (being) {
        layers = {Posture::Bent(std::move(layers), Posture::OfBeing(looks, *being, held.empty() && !isOnBody))};
        if (!held.empty()) layers[0].area = {0, 0, 0.9f, 0.9f};               // its mouth stays free
        for (Picture::Layer& each : held) each.area = {0.1f, 0, 0.9f, 0.9f};  // and both end at the same height
    }
    std::ranges::move(held, std::back_inserter(layers));
    if (!mark || mark->picture.empty() || IsHeld(mark) || (IsBehind(mark) && !hasScenery)) return layers;

    if (being && IsAnimal(*being) && !IsOnHead(mark) && !IsBehind(mark)) {
        Picture::Layer body = BodyOf(*being, mark);
        const Rect place = HeadPlace(*being);
        body.area = {-place.x / place.width, -place.y / place.height, 1 / place.width, 1 / place.height};
        layers.insert(layers.begin(), body);
    }
    layers = {{AsOne(std::move(layers)), {}, SeatOf(shape, *mark)}};
    if (!IsOnHead(mark))
        layers.insert(IsBehind(mark) ? layers.begin() : layers.end(),
                      {Pictures::Get(Str("beings/kin/", mark->picture))});
    return layers;
}

Layers Posed(std::string_view key, bool hasScenery) {
    const std::string_view stance = TakeStance(key);
    const std::string looks = LooksOf(key, stance);
    Layers layers = FigureOf(key, stance, looks, hasScenery);
    const BeingLook* being = FindBeing(PictureWords::NameOf(key));
    const bool isOnBody = being && IsOnBody(*being, PictureWords::MarkOf(key), !hasScenery);
    const bool isTurned = layers.size() > 1 && !isOnBody && Posture::IsLeftHanded(looks);
    layers = {Posture::Within(std::move(layers))};
    if (isTurned) layers = {Posture::Mirrored(std::move(layers))};
    return layers;
}
Layers Figure(std::string_view key) { return Posed(key, true); }
// The moon and the like behind a portrait stay there.
Layers Outdoors(std::string_view key) { return Posed(key, false); }

constexpr int kWholeWidth = 256, kWholeHeight = 384;

// Off: how far the hand is from its usual place
void AddToHand(Layers& body, const BeingLook& being, const std::string& thing, const MarkLook* mark, Vec2 off = {}) {
    constexpr Vec2 kGrip = {0.8f, 0.64f};  // where a hand lies over the drawings of things
    const Vec2 place = Vec2{being.handX, being.handY} + off - kGrip;
    body.push_back({Pictures::Get(thing), {}, {place.x, place.y, 1, 2 / 3.f}});
    body.push_back(
        {Pictures::Get(Str("beings/standing/", being.body, "-手"), SkinOf(being, mark)), {}, {off.x, off.y, 1, 1}});
}

// An animal or a monster down to its feet, with what it has with it.
Layers Animal(const BeingLook& being, std::string_view key, std::string_view stance) {
    const MarkLook* mark = PictureWords::MarkOf(key);
    const Rect place = HeadPlace(being);
    Layers layers = {BodyOf(being, mark)};
    if (!IsBelow(mark) && !IsOnNeck(mark)) layers.push_back({AsOne(Outdoors(Str(key, stance))), {}, place});
    else {
        const std::string head = HeadOf(being, PictureWords::NameOf(key), mark, FurtherOf(stance), true);
        layers.push_back({Pictures::Get("beings/being/" + head, CoatOf(mark)), {}, place});
        const Rect foot = {0, 1 / 3.f, 1, 2 / 3.f}, neck = {0, place.y, 1, 2 / 3.f};
        layers.push_back({Pictures::Get(Str("beings/kin/", mark->picture)), {}, IsBelow(mark) ? foot : neck});
    }
    if (const MarkLook* thing = BelongingOf(PictureWords::NameOf(key), mark)) {
        if (being.handX > 0) AddToHand(layers, being, Str("beings/belonging/", thing->picture), mark);
        else layers.push_back({Pictures::Get(Str("beings/worn/", thing->picture))});
    }
    if (Posture::IsLeftHanded(LooksOf(key, stance))) layers = {Posture::Mirrored(std::move(layers))};
    return layers;
}

// One of a people that is no race of the player's, down to his feet: armed, and in the clothes of his profession if he
// has one.
Layers Warrior(const BeingLook& being, std::string_view key, std::string_view stance) {
    constexpr float kSquare = 2 / 3.f;  // of the height: a portrait's drawings
    const std::string_view name = PictureWords::NameOf(key);
    const MarkLook* mark = PictureWords::MarkOf(key);
    const std::string head = "beings/people/" + HeadOf(being, name, mark), body = Str("beings/standing/", being.body);
    const Color coat = CoatOf(mark), skin = SkinOf(being, mark);
    const std::string_view clothes = OutfitOf(name.substr(0, name.find('+')));
    Layers layers = {{Pictures::Get(head + "-后", coat), {}, {0, 0, 1, kSquare}},
                     {Pictures::Get(body, skin)},
                     {Pictures::Get(body + "-臂", skin)}};
    if (!clothes.empty()) {
        layers.push_back(Posture::Bent({{Pictures::Get(Str("beings/people/", clothes, "-衣"))}}, Posture::OverCoat));
        layers.back().area.height = kSquare;
    }
    layers.push_back({Pictures::Get(head + "-前", coat), {}, {0, 0, 1, kSquare}});

    const std::string words = Str(being.word, name), looks = LooksOf(key, stance);
    const Picture::Bend bend = Posture::OfWhole(looks, words);
    layers = {Posture::Bent(std::move(layers), bend)};
    const std::string_view profession = OutfitOf(name.substr(name.find('+') + 1));
    const MarkLook* thing = BelongingOf(name, mark);
    const std::string held = !profession.empty() && !IsHeld(mark)
                                 ? Str("beings/people/", profession, "-物")
                                 : Str("beings/belonging/", thing ? thing->picture : being.body);
    const Vec2 hand = {being.handX, being.handY};
    AddToHand(layers, being, held, mark, bend(hand) - hand);
    if (Posture::IsLeftHanded(looks)) layers = {Posture::Mirrored(std::move(layers))};
    const float size = Posture::HeightOf(words);
    return {{Posture::Within(std::move(layers)).picture, {}, {(1 - size) / 2, 1 - size, size, size}}};
}

// Whoever stands in a street: "Standing/PORTRAIT/NAME". People of the towns have the coat of their portrait, others one
// that their name chooses. Who cheers holds up what he has in his hand, or his fist.
Layers StandingIn(Picture::Layer (*coatOf)(std::string_view name), std::string_view path, bool cheers = false) {
    const size_t end = std::min(path.rfind('/'), path.size());
    const std::string_view own = path.substr(std::min(end + 1, path.size()));
    std::string_view key = path.substr(0, end);
    const std::string_view stance = TakeStance(key), name = PictureWords::NameOf(key);
    const MarkLook* mark = PictureWords::MarkOf(key);
    Member member = FindMember(key);
    const bool isMember = !member.figure.empty();
    const BeingLook* being = isMember ? nullptr : FindBeing(name);
    if (being && IsAnimal(*being)) {
        const float size = being->body == "鬼" ? 0.74f : 1;  // an imp comes up to others' chests
        return {{std::make_shared<Picture>(Picture::FromLayers(kWholeWidth, kWholeHeight, Animal(*being, key, stance))),
                 {},
                 {(1 - size) / 2, 1 - size, size, size}}};
    }
    Layers layers;
    if (isMember) {
        layers = {coatOf(own)};
        if (coatOf == Townsfolk::Cloak && !member.profession.empty())  // a coat has sleeves
            layers.push_back({Pictures::Get(Str("beings/people/", member.profession, "-臂"))});
        layers.push_back(Posture::Bent(std::move(member.figure), Posture::OverCoat));
    } else if (being) {
        const auto part = [head = HeadOf(*being, name, mark), coat = CoatOf(mark)](auto folder, auto layer) {
            return Pictures::Get(Str("beings/", folder, head, layer), coat);
        };
        const Picture::Layer clothes = coatOf(LivesInATown(key) ? key : own);
        const Picture::Layer hands = {Pictures::Get("beings/people/双手", SkinOf(*being, mark))};
        if (being->isClothed) layers = {{part("people/", "-后")}, hands, clothes, {part("people/", "-前")}};
        else layers = {clothes, {part("being/", ""), {}, {0.1f, 0.04f, 0.8f, 0.8f}}};
    } else layers = Townsfolk::Whole(key, TradeOf(name));
    if (coatOf == Townsfolk::SeatedCloak) layers.push_back({Pictures::Get("beings/standing/坐膝"), coatOf(own).tint});
    const size_t figure = layers.size();
    // Only who travels has arms in his hand.
    const bool isArmed = (isMember || (being && being->isClothed)) && coatOf != Townsfolk::LongCoat && !IsHeld(mark);
    const std::string_view hand = !isArmed   ? ""
                                  : isMember ? member.profession
                                             : OutfitOf(name.substr(name.find('+') + 1));
    const Picture::Layer bare =
        isMember ? Picture::Layer{Pictures::Get("beings/people/手")} : HandOf(being, key, name, mark);
    if (!hand.empty()) layers.push_back({Pictures::Get(Str("beings/people/", hand, "-手"))});
    else AddBelonging(layers, being ? name : TradeOf(name), mark, bare);

    Picture::Layer raised;
    if (cheers && layers.size() == figure && bare.picture) layers.push_back(bare);
    if (cheers && layers.size() > figure) {  // Over his head, his wrist is on the other side.
        const auto held = layers.begin() + ptrdiff_t(figure);
        raised = Posture::Mirrored({held, layers.end()});
        layers.erase(held, layers.end());
    }

    const std::string words = isMember ? member.words
                              : being  ? Str(being->word, name)
                                       : Str(Townsfolk::RaceAndSex(key, TradeOf(name)), TradeOf(name));
    const std::string looks = LooksOf(key, stance);
    const Picture::Bend bend = Posture::OfWhole(looks, words);
    constexpr Vec2 kSleeve = {0.79f, 0.755f}, kHand = {0.8f, 0.617f};  // its end, and where portraits have the hand
    const Vec2 off = hand.empty() ? bend(kSleeve) - kHand : Vec2{0, 0.1f};
    for (size_t i = figure; i < layers.size(); ++i)
        layers[i].area = {off.x, off.y + layers[i].area.y * kWholeWidth / kWholeHeight, 1, 1};
    for (auto& [picture, tint, area] : layers)
        area.height *= float(picture->Height() * kWholeWidth) / float(picture->Width() * kWholeHeight);
    if (being && !being->isClothed) return layers;
    const float size = Posture::HeightOf(words);
    const Rect area = {(1 - size) / 2, 1 - size, size, size};
    if (raised.picture) {
        constexpr Vec2 kUp = {0.63f, -0.337f};
        raised.area = {area.x + kUp.x * size, area.y + kUp.y * size, size, size * kWholeWidth / kWholeHeight};
        return {{Pictures::Get("beings/standing/举手"), coatOf(own).tint, area},
                {Posture::Within({Posture::Bent(std::move(layers), bend)}).picture, {}, area},
                raised};
    }
    const auto held = layers.begin() + ptrdiff_t(figure);
    Layers whole = {Posture::Bent({layers.begin(), held}, bend)};
    whole.insert(whole.end(), held, layers.end());
    if (Posture::IsLeftHanded(looks)) whole = {Posture::Mirrored(std::move(whole))};
    return {{Posture::Within(std::move(whole)).picture, {}, area}};
}
Layers Standing(std::string_view path) { return StandingIn(Townsfolk::LongCoat, path); }
// Nobody gives a coat to what lies on the ground or hovers over it.
Layers InCloak(Picture::Layer (*cloakOf)(std::string_view name), std::string_view path, bool cheers = false) {
    const std::string_view whole = path.substr(0, path.rfind('/'));
    std::string_view key = whole;
    TakeStance(key);
    const BeingLook* being = FindBeing(PictureWords::NameOf(key));
    if (being && being->isClothed && !being->body.empty() && cloakOf == Townsfolk::Cloak && !LivesInATown(key))
        return Warrior(*being, key, whole.substr(key.size()));
    if (!being || being->isClothed || !being->body.empty()) return StandingIn(cloakOf, path, cheers);
    return {{AsOne(Outdoors(whole)), {}, {0, 1 / 3.f, 1, 2 / 3.f}}};
}
Layers Travelling(std::string_view path) { return InCloak(Townsfolk::Cloak, path); }
// There is room for what he holds over his head.
Layers Cheering(std::string_view path) {
    constexpr float kSize = 0.8f;
    Layers layers = InCloak(Townsfolk::Cloak, path, true);
    for (auto& [picture, tint, area] : layers)
        area = {(1 - kSize) / 2 + area.x * kSize, 1 - kSize + area.y * kSize, area.width * kSize, area.height * kSize};
    return layers;
}
// Who wears a cloak can sit on it.
Layers Sitting(std::string_view path) {
    constexpr float kLower = 0.12f;
    const std::string_view key = path.substr(0, path.rfind('/'));
    const BeingLook* being = FindBeing(PictureWords::NameOf(key));
    if (FindMember(key).figure.empty() && !(being && being->isClothed)) return Travelling(path);
    Layers layers = InCloak(Townsfolk::SeatedCloak, path);
    for (Picture::Layer& each : layers) each.area.y += kLower;
    return layers;
}
// A monster down to its feet
Layers Roaming(std::string_view key) { return Travelling(Str(key, "/", key.substr(key.rfind('/') + 1))); }

constexpr int kPackWidth = 2 * kWholeWidth;

// Who is behind is smaller, and each holds himself in another way: "3/野兽503".
Layers Pack(std::string_view path) {
    struct Member {
        std::string_view stance;
        float middle, size, foot;
        bool isTurned;
    };
    static constexpr Member kTwo[] = {{"~1", 0.29f, 0.82f, 0.93f, true}, {"", 0.7f, 1, 1, false}};
    static constexpr Member kThree[] = {
        {"~1", 0.22f, 0.8f, 0.9f, true}, {"~2", 0.79f, 0.74f, 0.88f, false}, {"", 0.5f, 0.94f, 1, false}};
    const std::span<const Member> members = TakeUntil('/', path) == "2" ? std::span<const Member>(kTwo) : kThree;
    Layers layers;
    for (const auto& [stance, middle, size, foot, isTurned] : members) {
        Layers figure = Roaming(Str(path, stance));
        if (isTurned) figure = {Posture::Mirrored(std::move(figure))};
        const float width = size * kWholeWidth / kPackWidth;
        layers.push_back({std::make_shared<Picture>(Picture::FromLayers(kWholeWidth, kWholeHeight, std::move(figure))),
                          {},
                          {middle - width / 2, foot - size, width, size}});
    }
    return layers;
}

Layers Portrait(std::string_view key) {
    const BeingLook* being = FindBeing(PictureWords::NameOf(key));
    const std::string_view ground = being ? being->ground : Townsfolk::Ground(key);
    Layers layers = {{Pictures::Get("beings/ground"), Lighter(ColorOf(ground))}};
    std::ranges::move(Figure(key), std::back_inserter(layers));
    // Clothes go on below the edge of their drawings. In a frame, whose corners are round, that is cut off.
    const Picture inside = Picture::FromLayers(256, 256, std::move(layers));
    const auto paint = [inside](Picture& onto, Rect area, Color tint) {
        inside.Drawn(int(area.width), int(area.height)).DrawOnto(onto, area, tint);
    };
    return Framed({{std::make_shared<Picture>(256, 256, paint), {}, {0.04f, 0.04f, 0.92f, 0.92f}}});
}

// Nearer than in a portrait. People are cut off at the shoulders, or farther down when they hold something; others are
// there as a whole.
constexpr float kFighterWidth = 324, kFighterHeight = 290, kPersonSize = 328, kBeingSize = 284;
constexpr float kHoldingSize = 304;         // of people
constexpr float kBust = kPersonSize / 384;  // it needs room below
float SizeOfFighter(std::string_view key) {
    TakeStance(key);
    const std::string_view name = PictureWords::NameOf(key);
    const BeingLook* being = FindBeing(name);
    const bool holds =
        IsHeld(PictureWords::MarkOf(key)) || (being && OutfitOf(name).empty() && PictureWords::FindBelonging(name));
    if (being && !being->isClothed) return kBeingSize;
    return holds ? kHoldingSize : kPersonSize;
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
    {"travelling", Travelling, kWholeWidth, kWholeHeight},
    {"cheering", Cheering, kWholeWidth, kWholeHeight},
    {"sitting", Sitting, kWholeWidth, kWholeHeight},
    {"roaming", Roaming, kWholeWidth, kWholeHeight},
    {"pack", Pack, kPackWidth, kWholeHeight},
    {"portrait", Portrait, 256, 256},
    {"fighter", Fighter, int(kFighterWidth / 2), int(kFighterHeight / 2)},
    {"bust", Bust, 256, 256},
};

}  // namespace

std::span<const Folder> Look::Beings() { return kFolders; }

bool Look::IsLeftHanded(std::string_view key) {
    const std::string_view stance = TakeStance(key);
    return Posture::IsLeftHanded(LooksOf(key, stance));
}
