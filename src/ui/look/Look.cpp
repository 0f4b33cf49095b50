#include "ui/look/Look.h"

#include <algorithm>
#include <cctype>
#include <cmath>
#include <memory>
#include <span>
#include <string>
#include <vector>

#include "catalogues/GuYongBingCatalogue.h"
#include "catalogues/MapTables.h"
#include "catalogues/Map_BaseManager.h"
#include "catalogues/PictureWords.h"
#include "catalogues/QuYuTables.h"
#include "core/Numbers.h"
#include "engine/Drawing.h"
#include "engine/Log.h"
#include "engine/Picture.h"
#include "engine/Pixels.h"
#include "engine/Utf8.h"
#include "game/Kinds.h"
#include "model/Map.h"
#include "ui/look/Halo.h"
#include "ui/look/Posture.h"
#include "ui/look/Townsfolk.h"

// The pictures that scripts have drawn: put in by the build.
extern "C" const char art_begin[], art_end[];

namespace {

using Layers = std::vector<Picture::Layer>;

Color ColorOf(std::string_view text) {
    Color color;
    ParseColor(text, color);
    return color;
}
// By half
Color Lighter(Color color) {
    return {std::min(1.f, color.r * 1.5f), std::min(1.f, color.g * 1.5f), std::min(1.f, color.b * 1.5f)};
}

// --- Beings ---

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

std::shared_ptr<const Picture> AsOne(Layers layers) {
    return std::make_shared<Picture>(Picture::FromLayers(256, 256, std::move(layers)));
}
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

// A head that is seen on its body looks where that does.
bool IsOnBody(const BeingLook& being, const MarkLook* mark, bool isWhole) {
    return !being.body.empty() && (isWhole || IsOnNeck(mark) || IsBelow(mark));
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
    if (LivesInATown(key)) layers.push_back(Townsfolk::Coat(key));
    else if (clothes.empty())
        layers.push_back({part("布衣", NumberOf(name, mark) % kPlainClothes), Lighter(ColorOf(cloth))});
    else layers.push_back({part(clothes, "-衣")});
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
    const bool isWhole = !hasScenery && being && !being->body.empty();  // which has its things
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

    if (being && !being->body.empty() && !IsOnHead(mark) && !IsBehind(mark)) {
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

// A monster has its thing in its hand, an animal wears it.
void AddToBody(Layers& body, const BeingLook& being, const MarkLook& thing, const MarkLook* mark) {
    if (being.handX == 0) {
        body.push_back({Pictures::Get(Str("beings/worn/", thing.picture))});
        return;
    }
    constexpr Vec2 kGrip = {0.8f, 0.64f};  // where a hand lies over the drawings of things
    body.push_back({Pictures::Get(Str("beings/belonging/", thing.picture)),
                    {},
                    {std::min(being.handX - kGrip.x, 0.f), being.handY - kGrip.y, 1, 2 / 3.f}});
    body.push_back({Pictures::Get(Str("beings/standing/", being.body, "-手"), SkinOf(being, mark))});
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
    if (const MarkLook* thing = BelongingOf(PictureWords::NameOf(key), mark)) AddToBody(layers, being, *thing, mark);
    if (Posture::IsLeftHanded(LooksOf(key, stance))) layers = {Posture::Mirrored(std::move(layers))};
    return layers;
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
    if (being && !being->body.empty()) {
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

Layers Framed(Layers layers) {
    if (!layers.empty()) layers.push_back({Pictures::Get("look/portrait")});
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

// --- Things ---

// The last colour is that behind a thing. All grounds are equally dark, so that things stand out.
Color GroundOf(const ThingLook& thing) {
    Color color = ColorOf(thing.colour.substr(thing.colour.rfind('/') + 1));
    const float light = (color.r + color.g + color.b) / 3, most = std::max({color.r, color.g, color.b});
    for (float* part : {&color.r, &color.g, &color.b}) *part = (*part * 0.85f + light * 0.15f) * 1.05f / (light + most);
    return color;
}

// Before a light of that colour
Picture::Layer Lit(const Picture& picture, Color light) {
    const auto paint = [picture, light](Picture& onto, Rect area, Color tint) {
        const Picture drawn = picture.Drawn(int(area.width), int(area.height));
        Halo(drawn, std::max(1, drawn.Width() / 18), light).DrawOnto(onto, area, tint);
        drawn.DrawOnto(onto, area, tint);
    };
    return {std::make_shared<Picture>(picture.Width(), picture.Height(), paint)};
}

Layers Thing(std::string_view kind, std::string_view name, float size = 0.8f) {
    const ThingLook* thing = PictureWords::FindThing(kind, name);
    if (!thing) return {};
    const Color ground = GroundOf(*thing);
    const auto lit = [](float part) { return std::min(1.f, part + 0.45f); };
    const Color light = {lit(ground.r), lit(ground.g), lit(ground.b), 0.65f};
    const auto picture = Pictures::Get(Str("things/", kind, "/", thing->Picture()));
    return {{Pictures::Get("things/ground"), ground},
            Lit(Picture::FromLayers(210, 210, {{picture, {}, {(1 - size) / 2, (1 - size) / 2, size, size}}}), light)};
}

// The mark tells the grade, or that something grows or falls.
void AddMark(Layers& layers, std::string_view kind, std::string_view name) {
    const ThingLook* mark = PictureWords::FindThing(kind, name);
    if (mark && !layers.empty() && !mark->sign.empty())
        layers.push_back({Pictures::Get(Str("things/mark/", mark->sign))});
}

Layers Goods(std::string_view name) {
    Layers layers = Thing("goods", name);
    AddMark(layers, "goods_mark", name);
    return layers;
}

Layers Shadowed(const std::string& path) {
    const auto picture = Pictures::Get(path);
    return {{picture, {0.05f, 0.03f, 0.02f, 0.35f}, {0.025f, 0.035f, 1, 1}}, {picture}};
}
// By itself, with a shadow.
Layers Piece(std::string_view name) {
    const ThingLook* thing = PictureWords::FindThing("goods", name);
    return thing ? Shadowed(Str("things/goods/", thing->Picture())) : Layers();
}
Layers Opened(std::string_view name) {
    const ThingLook* thing = PictureWords::FindThing("goods", name);
    const std::string path = thing ? Str("things/opened/", thing->Picture()) : "";
    return Pictures::Exists(path) ? Shadowed(path) : Piece(name);
}
// The same while it is only drawn.
Layers Plan(std::string_view name) {
    const ThingLook* thing = PictureWords::FindThing("goods", name);
    if (!thing) return {};
    return {{Pictures::Get(Str("things/plan/", thing->sign))}};
}

// A pale sign on a ground that is darker than that of things
Layers Skill(std::string_view name) {
    Layers layers = Framed(Thing("skills", name));
    if (!layers.empty()) layers[0].tint = layers[0].tint * Color{0.72f, 0.72f, 0.72f};
    AddMark(layers, "skills_mark", name);
    return layers;
}

// A sign on a ground of its colour, held by an edge.
Layers Worn(const ThingLook* thing, const char* ground, const char* edge, Rect place) {
    if (!thing) return {};
    return {{Pictures::Get(ground), GroundOf(*thing)},
            {Pictures::Get(edge)},
            {Pictures::Get(Str("things/skills/", thing->Picture())), {}, place}};
}
Layers Charm(const ThingLook* thing) {
    return Worn(thing, "things/charm", "things/charm_rim", {0.17f, 0.17f, 0.66f, 0.66f});
}
// "特殊/火焰新星": a name that tells nothing shows its type. What else it tells hangs on the rim; of "盾击·震荡" that
// is how the skill is changed.
Layers Passive(std::string_view path) {
    const std::string_view type = TakeUntil('/', path);
    const ThingLook* own = nullptr;
    if (type == SkillType::技能升阶) own = PictureWords::FindThing("skills", path.substr(0, path.find("·")));
    if (!own) own = PictureWords::FindThing("skills", path);
    if (!own) return Charm(PictureWords::FindThing("skills", type));
    Layers layers = Charm(own);
    if (const ThingLook* further = PictureWords::FindFurtherThing("skills", path, *own))
        layers.push_back({AsOne(Charm(further)), {}, {0.56f, 0.56f, 0.44f, 0.44f}});
    return layers;
}
Layers Legion(std::string_view name) {
    return Worn(PictureWords::FindThing("skills", name), "things/banner", "things/banner_rod",
                {0.2f, 0.18f, 0.6f, 0.6f});
}

Layers Service(std::string_view name) { return Framed(Thing("services", name)); }

Layers State(std::string_view ground, std::string_view name) {
    Layers layers = Thing("skills", name, 0.88f);  // they are small
    if (!layers.empty()) layers[0].area = {0.02f, 0.02f, 0.96f, 0.96f};
    layers.insert(layers.begin(), {Pictures::Get(ground)});
    return layers;
}
Layers GoodState(std::string_view name) { return State("look/state_good", name); }
Layers BadState(std::string_view name) { return State("look/state_bad", name); }

// --- Places ---

Layers Building(std::string_view name) {
    const BuildingLook* building = PictureWords::FindBuilding(name);
    if (!building) return {};
    return {{Pictures::Get(Str("Img_JianZhu/", building->word))}};
}

// As a board beside the door
Layers Hanging(std::string_view name) {
    const BuildingLook* building = PictureWords::FindBuilding(name);
    if (!building) return {};
    return {{Pictures::Get(Str("places/board/", building->word))}};
}

// As it stands on the streets, as large as a square has room for.
Layers Outside(std::string_view name) {
    const BuildingLook* building = PictureWords::FindBuilding(name);
    if (!building) return {};
    constexpr float kFoot = 30;
    const auto body = Pictures::Get(Str("places/body/", building->body));
    const float width = float(body->Width()) * 2, height = float(body->Height()) * 2, room = std::max(width, height);
    Layers layers = {{body, {}, {(1 - width / room) / 2, 1 - height / room, width / room, height / room}}};
    const float size = building->signSize / room, x = building->signX / room;
    const float y = 1 - (kFoot + building->signHeight) / room;
    if (size > 0)
        layers.push_back(
            {Pictures::Get(Str("places/board/", building->word)), {}, {0.5f + x - size / 2, y - size / 2, size, size}});
    return layers;
}

// A hall and what stands in it. Measures are those of a room.
struct RoomPiece {
    std::string_view kind, name;
    float x = 0, y = 0;
};
Layers Room(std::initializer_list<RoomPiece> pieces, Vec2 corner, float scale, float width, float height) {
    Layers layers;
    for (const auto& [kind, name, x, y] : pieces) {
        const auto drawing = Pictures::Get(Str("places/room/", kind, name));
        layers.push_back(
            {drawing,
             {},
             {(corner.x + x * scale) / width, (corner.y + y * scale) / height,
              float(drawing->Width()) * 2 * scale / width, float(drawing->Height()) * 2 * scale / height}});
    }
    return layers;
}

constexpr float kHouseWidth = 1944, kHouseHeight = 1190;

// The inside of a house as one sees it over its counter.
Layers House(std::string_view name) {
    const HouseLook* look = PictureWords::houses.Find(name);
    if (!look) return {};
    Layers layers = Room({{"hall_", look->hall}, {"left_", look->left, 90, 40}, {"right_", look->right, 1390, 20}},
                         {-146, -174}, 1.15f, kHouseWidth, kHouseHeight);
    Color light = ColorOf(look->light);
    light.a = 0.45f;
    layers.push_back({Pictures::Get("look/glow"), light, {-0.1f, -0.2f, 0.9f, 1.4f}});
    return layers;
}

constexpr float kLandscapeWidth = 1944, kLandscapeHeight = 2250;

// What is behind somebody whom one talks to in there: as large as a landscape, and without a window.
Layers Inside(std::string_view building) {
    const RoomLook* look = PictureWords::rooms.Find(building);
    if (!look) return {};
    return Room({{"hall_", look->hall},
                 {"left_", look->left, 300, 40},
                 {"back_", look->back, 1000, 150},
                 {"lamp", "", 740, 36}},
                {-583, -20}, 1.6f, kLandscapeWidth, kLandscapeHeight);
}

const LandscapeLook& LandscapeOf(const Ref<QuYu>& region, std::string_view map) {
    const auto& landscapes = PictureWords::landscapes;
    const LandscapeLook* look = landscapes.Find(region ? std::string_view(region->QMapName) : map);
    return look ? *look : landscapes.Rows()[0];
}

// What tells the regions of one land from each other: the hour, where its landmark stands and how far off, and what
// lies by the road. Towns look as the land's table says.
struct Outlook {
    Color hour;
    float size = 1, aside = 0;  // of the landmark; units
    std::string_view near;      // in place of the land's own; none: empty
};
Outlook OutlookOf(const Ref<QuYu>& region) {
    static constexpr Color kHours[] = {
        {1, 0.95f, 0.86f}, {1, 1, 1}, {0.88f, 0.93f, 1}, {1, 0.9f, 0.9f}, {0.93f, 1, 0.93f}};
    static constexpr float kSizes[] = {0.62f, 1, 0.42f, 0.8f}, kAside[] = {-820, 0, -420, 130, -1050, -620, 60};
    static constexpr std::string_view kNear[] = {"", "rocks", "grass"};
    if (!region || region->QCityLevel > 0) return {};
    const auto order = size_t(region->QOrder);
    return {kHours[order % std::size(kHours)], kSizes[order % std::size(kSizes)], kAside[order % std::size(kAside)],
            kNear[order % std::size(kNear)]};
}

// How the land lies in the wild: what a place is called tells it, its last word above all. Of the others some lie among
// hills, the rest in a plain, which has no picture.
std::string_view LieOf(std::string_view name, int order) {
    static constexpr std::pair<std::string_view, std::string_view> kLies[] = {
        {"shore", "河 湖 塘 湾 渡 滩 岸 礁 海边 灯塔 潮 泉 池 溪 船 桥 洼 沼 水 浪 瀑 井 汤"},
        {"ravine", "谷 峡 崖 壁 涧 沟 坑 洞 矿 石 岩 道 隘 河床"},
        {"field", "平原 田 麦 瓜 菜 果 豆 稻 种 犁 园 畦 垄 埂 草场"},
        {"slope", "坡 岗 岭 丘 山 峰 阶 台 坳 梯 顶"}};
    std::string_view found = order % 3 == 0 ? "slope" : "";
    size_t last = 0;
    for (auto [lie, words] : kLies)
        while (!words.empty())
            if (const size_t at = name.rfind(TakeUntil(' ', words)); at != name.npos && at >= last) {
                found = lie;
                last = at;
            }
    return found;
}

// What leads through the wild from target to target: a net of paths, one road, or grass that feet have trodden. What a
// place is called tells it, or else its neighbours have others.
std::string_view PathOf(std::string_view name, int order) {
    static constexpr std::string_view kPaths[] = {"path", "road", "meadow"};
    static constexpr std::pair<std::string_view, std::string_view> kWords[] = {
        {"road", "道 路 桥 驿 关 门 口 站 亭 车"}, {"meadow", "草 林 野 原 荒 沼 丛 苔 窝 巢 海 沙"}};
    for (auto [path, words] : kWords)
        while (!words.empty())
            if (name.ends_with(TakeUntil(' ', words))) return path;
    return kPaths[size_t(order) % std::size(kPaths)];
}

// What a place in the wild is called after, if it has a sign on its map.
std::string SightOf(std::string_view name) {
    const RegionRow* region = tables::regions.Find(name);
    return region && region->city <= 0 ? Str("places/sight/", region->sign) : "";
}

// From the sky down to the streets. Measures are units of the screen. For a landscape that moves, each depth is a
// picture of its own, and a trail leads through the woods about a town. What a place is called after takes the
// landmark's place, but not where one fights.
enum Depth { kSky, kLand, kStreets, kWhole, kTrail };
Layers Landscape(std::string_view name, Depth wanted, bool isFought = false) {
    const auto region = Map_BaseManager::CreateQuYuObjByName(name);
    const LandscapeLook* look = &LandscapeOf(region, name);
    const int town = region && wanted != kTrail ? region->QCityLevel : 0;
    const Outlook outlook = OutlookOf(region);
    const auto lit = [&outlook](Color color) {
        return Color{color.r * outlook.hour.r, color.g * outlook.hour.g, color.b * outlook.hour.b, color.a};
    };
    Layers layers;
    Depth depth = kSky;
    const auto add = [&](const std::string& picture, float y, std::string_view tint = "white", float alpha = 1) {
        if (wanted != depth && wanted < kWhole) return;
        const auto drawing = Pictures::Get("places/" + picture);
        Color color = ColorOf(tint);
        color.a = alpha;
        layers.push_back(
            {drawing, lit(color), {0, y / kLandscapeHeight, 1, float(drawing->Height()) * 2 / kLandscapeHeight}});
    };
    const auto put = [&](const std::string& picture, float middle, float foot, float scale, std::string_view tint) {
        const auto drawing = Pictures::Get(picture);
        const float width = float(drawing->Width()) * 2 * scale, height = float(drawing->Height()) * 2 * scale;
        layers.push_back({drawing,
                          lit(ColorOf(tint)),
                          {(middle - width / 2) / kLandscapeWidth, (foot - height) / kLandscapeHeight,
                           width / kLandscapeWidth, height / kLandscapeHeight}});
    };
    add(Str("sky/", look->sky), 0);
    if (look->weather == "clouds") add("weather/clouds", 250);
    depth = kLand;
    add(Str("far/", look->far), 380, look->farTint);
    add("weather/haze", 560, look->haze, 0.8f);
    add(Str("middle/", look->middle), 480, look->middleTint);
    const std::string_view people = look->BuildersFor(region ? std::string_view(region->QZhenYing) : "");
    if (town > 0) add(Str(town == 2 ? "town/city_" : "town/", people), 440, look->light);
    const std::string sight = isFought ? "" : SightOf(name), landmark = Str("places/landmark/", look->map);
    const bool hasSight = Pictures::Exists(sight), isOnHill = town > 0 || hasSight;
    const auto addHaze = [&] { add("weather/haze", 570, look->haze, 0.45f); };
    if (isOnHill) addHaze();  // the hill is near
    if (const std::string& path = hasSight ? sight : landmark;
        wanted != kSky && wanted != kStreets && Pictures::Exists(path)) {
        constexpr float kFoot = 900, kHead = 236;  // above that lies the hub's header
        const float middle = hasSight ? Look::LandmarkX(*region) : float(look->landmarkX) + outlook.aside;
        const float hill = isOnHill ? 206 : 0, below = 30;  // it stands in the shadow there
        constexpr int kHills = 3;
        const int shape = region ? (look->landmarkX / 20 + region->QOrder) % kHills : 0;
        if (isOnHill) put(Str("places/landmark/hill", shape + 1), middle, kFoot, 1.2f, look->middleTint);
        const float room = (kFoot + below - hill - kHead) / (float(Pictures::Get(path)->Height()) * 2);
        // It stands in the capital, where there is one: other towns see it from afar.
        const bool isFar = town == 1 && std::ranges::any_of(tables::regions.Rows(), [look](const RegionRow& row) {
                               return row.map == look->map && row.city == 2;
                           });
        const float scale = hasSight ? 1 : std::min((isFar ? 0.36f : 0.9f) * outlook.size, room);
        put(path, middle, kFoot - hill + below * scale, scale, look->light);
        if (isOnHill) {
            const std::string grass = "places/landmark/foot";
            const float wide = float(Pictures::Get(path)->Width()) / float(Pictures::Get(grass)->Width());
            put(grass, middle, kFoot - hill + below * scale, wide * scale, look->middleTint);
        }
    }
    if (!isOnHill) addHaze();
    depth = kStreets;
    add(Str("ground/", look->ground), 880, look->groundTint);
    const bool isPlain = town > 0 || wanted == kTrail || look->ground == "paving";
    const std::string_view lie = isPlain ? "" : LieOf(name, region ? region->QOrder : 1);
    const bool isAtLake = lie == "shore";
    if (!lie.empty() && !isAtLake) add(Str("lie/", lie), 880, lie == "ravine" ? look->squareTint : look->groundTint);
    const std::string around = look->PlaceFor(region ? std::string_view(region->QZhenYing) : "", town > 0);
    std::string_view street = wanted == kTrail ? "trail" : PictureWords::streets.Find(around)->street;
    if (street == "path") street = PathOf(name, region ? region->QOrder : 0);
    add(Str("street/", street), 880, street == "meadow" ? look->groundTint : look->squareTint);
    if (isAtLake) add("lie/shore", 880, look->light);  // with a bridge over it
    // Where there are fish, there is water: behind a street, so that its targets stand on the bank.
    const PlaceRow* place = tables::places.Find(name);
    if (place && town == 0 && !isAtLake && place->resources.find("鱼群") != place->resources.npos) {
        const std::string water = look->ground == "paving" ? "ground/canal" : "ground/river";
        region->QOrder % 2 ? add(water + "1", 1060, look->light) : add(water + "2", 1500, look->light);
    }
    const float near = town > 0 ? 558 : 590;  // behind a town's wall, below whose foot nothing may show
    add(Str("near/", outlook.near.empty() ? look->near : outlook.near), near, look->nearTint);
    add(Str("front/", around), 640, town > 0 ? look->light : look->groundTint);
    if (wanted == kWhole && town > 0) {  // without its targets it still has houses
        constexpr std::string_view kHouses[] = {"inn", "cottage", "smithy", "townhouse", "workshop"};
        for (size_t i = 0; i < std::size(kHouses); ++i) {
            const std::string house = Str("places/body/", kHouses[i]), own = Str(house, "_", people);
            put(Pictures::Exists(own) ? own : house, kLandscapeWidth * (float(i) + 0.5f) / std::size(kHouses), 950,
                0.88f, look->light);
        }
    }
    if (town > 0 && wanted >= kStreets) {
        // On the lowest street, about the party. What reaches over a side of the picture goes on at the other one.
        const size_t first = Look::FirstColumn(*region);
        const auto putOnSquare = [&](const std::string& picture, float x, float foot, std::string_view tint) {
            const float middle = std::fmod(x + float(first) * kLandscapeWidth / Look::kColumns, kLandscapeWidth);
            for (const float copy : {middle, middle + (middle < kLandscapeWidth / 2 ? 1 : -1) * kLandscapeWidth})
                put("places/" + picture, copy, foot, 1, tint);
        };
        constexpr float kLeft = 372, kRight = 1560, kFoot = 2206;
        const bool isLeft = region->QOrder % 2 && region->QMapLianJie.empty();  // boards to other maps hang there
        const std::string_view things = PictureWords::streets.Find(around)->things;
        const bool hasStall = town == 1 && first % 2 && things.find("stall") != things.npos;
        putOnSquare(Str(town == 2 ? "square/city_" : "square/", street), kLandscapeWidth / 2, 2312, look->squareTint);
        putOnSquare(hasStall ? "yard/stall" : Str("square/tree_", people), isLeft ? kRight : kLeft, kFoot, look->light);
        putOnSquare(Str("square/", name), isLeft ? kLeft : kRight, kFoot, look->light);
    }
    if (look->weather == "mist") add("weather/mist", 700);
    return layers;
}
Layers Landscape(std::string_view name) { return Landscape(name, kWhole); }
Layers Sky(std::string_view name) { return Landscape(name, kSky); }
Layers Land(std::string_view name) { return Landscape(name, kLand); }
Layers Streets(std::string_view name) { return Landscape(name, kStreets); }
Layers Trail(std::string_view name) { return Landscape(name, kTrail); }

constexpr float kGroundWidth = 1944, kGroundHeight = 3600;

// As large as there is room for, behind the enemy, with a shadow.
void PutBehind(Layers& layers, std::shared_ptr<const Picture> picture, Color tint, float middle, Vec2 room,
               float foot) {
    const float width = float(picture->Width()), height = float(picture->Height());
    const float scale = std::min(room.x / width, room.y / height);
    const Vec2 size = {width * scale / kGroundWidth, height * scale / kGroundHeight};
    const float left = middle - size.x / 2, low = foot / kGroundHeight;
    layers.push_back({Pictures::Get("look/glow"),
                      {0.05f, 0.04f, 0.08f, 0.8f},
                      {left - size.x * 0.1f, low - 0.012f, size.x * 1.2f, 0.02f}});
    layers.push_back({std::move(picture), tint, {left, low - size.y, size.x, size.y}});
}

// A dungeon's own ground; what has become of it comes first: "牙医洞_腐化".
const GroundLook* FindDungeon(std::string_view name) {
    constexpr std::string_view kFolder = "副本/";
    if (!name.starts_with(kFolder)) return nullptr;
    name.remove_prefix(kFolder.size());
    const size_t end = std::min(name.find('_'), name.size());
    const GroundLook* later = PictureWords::grounds.Find(name.substr(std::min(end + 1, name.size())));
    return later ? later : PictureWords::grounds.Find(name.substr(0, end));
}

// Under the sky lies the land as one sees it from its streets, smaller, and its landmark stands where the field begins.
Layers Ground(std::string_view name) {
    Layers layers;
    if (const GroundLook* own = FindDungeon(name)) {
        layers.push_back({Pictures::Get(Str("places/battle/", own->ground))});
        PutBehind(layers, Pictures::Get(Str("places/", own->piece)), {1, 1, 1, 0.65f}, 0.5f, {1400, 680}, 930);
        return layers;
    }
    constexpr float kAway = 0.6f, kStreets = 900, kEdge = 420;  // where the streets begin, there and here
    constexpr float kHigh = kLandscapeHeight / kGroundHeight;
    layers = Landscape(name, kSky);
    for (Picture::Layer& each : layers)
        each.area = {0, each.area.y * kHigh - 300 / kGroundHeight, 1, each.area.height * kHigh};
    Picture::Layer landmark;
    for (Picture::Layer& each : Landscape(name, kLand, true)) {
        Rect& area = each.area;
        if (area.width < 1) {  // the landmark is higher than what it stands on and what grows before it
            if (!landmark.picture || each.picture->Height() > landmark.picture->Height()) landmark = each;
            continue;
        }
        // It closes on itself.
        area = {0, (kEdge + (area.y * kLandscapeHeight - kStreets) * kAway) / kGroundHeight, kAway,
                area.height * kAway * kHigh};
        layers.push_back(each);
        area.x += kAway;
        layers.push_back(each);
    }
    const auto region = Map_BaseManager::CreateQuYuObjByName(name);
    const LandscapeLook& look = LandscapeOf(region, name);
    layers.push_back({Pictures::Get(Str("places/battle/floor_", look.ground)), ColorOf(look.groundTint)});
    if (landmark.picture) {
        const float middle = std::clamp(landmark.area.x + landmark.area.width / 2, 0.2f, 0.8f);
        PutBehind(layers, landmark.picture, landmark.tint, middle, {560, 350}, 590);
    }
    layers.push_back({Pictures::Get("places/battle/light")});
    layers.push_back({Pictures::Get(Str("places/battle/sides_", look.battle)), ColorOf(look.light)});
    return layers;
}

// --- By path ---

constexpr struct {
    std::string_view folder;
    Layers (*layersOf)(std::string_view name);
    int width, height;  // half the units, as everywhere
} kFolders[] = {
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
    {"img_goods", Goods, 105, 105},
    {"piece", Piece, 280, 280},
    {"opened", Opened, 280, 280},
    {"plan", Plan, 280, 280},
    {"img_skill", Skill, 105, 105},
    {"passive", Passive, 105, 105},
    {"legion", Legion, 105, 105},
    {"img_service", Service, 105, 105},
    {"state_good", GoodState, 25, 25},
    {"state_bad", BadState, 25, 25},
    {"img_jianzhu", Building, 256, 256},
    {"hanging", Hanging, 256, 256},
    {"outside", Outside, 256, 256},
    {"house", House, int(kHouseWidth / 2), int(kHouseHeight / 2)},
    {"inside", Inside, int(kLandscapeWidth / 2), int(kLandscapeHeight / 2)},
    {"img_background", Landscape, int(kLandscapeWidth / 2), int(kLandscapeHeight / 2)},
    {"trail", Trail, int(kLandscapeWidth / 2), int(kLandscapeHeight / 2)},
    {"sky", Sky, int(kLandscapeWidth / 2), int(kLandscapeHeight / 2)},
    {"land", Land, int(kLandscapeWidth / 2), int(kLandscapeHeight / 2)},
    {"streets", Streets, int(kLandscapeWidth / 2), int(kLandscapeHeight / 2)},
    {"ground", Ground, int(kGroundWidth / 2), int(kGroundHeight / 2)},
};

// The same picture, with all faces on it in this mood
std::shared_ptr<const Picture> InMood(std::string_view mood, std::shared_ptr<const Picture> picture) {
    const int width = picture->Width(), height = picture->Height();
    return std::make_shared<Picture>(width, height, [=](Picture& onto, Rect area, Color tint) {
        const Drawing::Mood now(mood);
        picture->DrawOnto(onto, area, tint);
    });
}

std::shared_ptr<const Picture> Make(std::string_view path) {
    const size_t slash = std::min(path.find('/'), path.size());
    std::string folder(path.substr(0, slash));
    std::ranges::transform(folder, folder.begin(), [](unsigned char letter) { return char(std::tolower(letter)); });
    const std::string_view name = path.substr(std::min(slash + 1, path.size()));
    for (const std::string_view mood : {"shut", "hurt", "glad", "sad"})
        if (mood == folder) return InMood(mood, Pictures::Get(name));
    // Empty places in a bag and in the company
    if (name == "gezi" || name == "border_hero") return std::make_shared<Picture>(1, 1);
    for (const auto& [each, layersOf, width, height] : kFolders)
        if (each == folder)
            if (Layers layers = layersOf(name); !layers.empty())
                return std::make_shared<Picture>(Picture::FromLayers(width, height, std::move(layers)));
    Log::Warning(Str("没有图像：", path));
    return nullptr;
}

}  // namespace

size_t Look::FirstColumn(const QuYu& region) {
    const RegionRow* row = tables::regions.Find(region.QName);
    return row ? size_t(row - tables::regions.Rows().data()) % kColumns : 0;
}

float Look::LandmarkX(const QuYu& region) {
    constexpr float kInTheWild[] = {1361, 583, 972};
    if (region.QCityLevel <= 0) return kInTheWild[size_t(region.QOrder) % std::size(kInTheWild)];
    const LandscapeLook* look = PictureWords::landscapes.Find(region.QMapName);
    return look ? float(look->landmarkX) : kLandscapeWidth / 2;
}

bool Look::IsLeftHanded(std::string_view key) {
    const std::string_view stance = TakeStance(key);
    return Posture::IsLeftHanded(LooksOf(key, stance));
}

void Look::Start() {
    Pictures::AddPack({art_begin, size_t(art_end - art_begin)});
    Pictures::SetMaker(Make);
}
