#include "catalogues/PictureWords.h"

#include <algorithm>
#include <string>
#include <unordered_map>

#include "catalogues/GuYongBingCatalogue.h"
#include "catalogues/Hero_BaseManager.h"
#include "catalogues/PlayerTables.h"
#include "catalogues/Skill_BaseManager.h"
#include "core/Numbers.h"
#include "engine/Utf8.h"
#include "model/Hero_base.h"
#include "model/Skill.h"

namespace {

const Table<ThingLook> things("things", {
                                            Group<&ThingLook::kind>("kind"),
                                            Col<&ThingLook::words>("words"),
                                            Col<&ThingLook::sign>("sign"),
                                            Col<&ThingLook::colour>("colour"),
                                        });
const Table<BeingLook> beings("beings",
                              {
                                  Key<&BeingLook::word>("word"),           Col<&BeingLook::isClothed>("clothed"),
                                  Col<&BeingLook::heads>("heads"),         Col<&BeingLook::facing>("facing"),
                                  Col<&BeingLook::alike>("alike"),         Col<&BeingLook::picture>("picture"),
                                  Col<&BeingLook::ground>("ground"),       Col<&BeingLook::body>("body"),
                                  Col<&BeingLook::shoulders>("shoulders"), Col<&BeingLook::coat>("coat"),
                                  Col<&BeingLook::skin>("skin"),           Col<&BeingLook::eyesX>("eyesX"),
                                  Col<&BeingLook::eyesY>("eyesY"),         Col<&BeingLook::eyesReach>("eyesReach"),
                                  Col<&BeingLook::handX>("handX"),         Col<&BeingLook::handY>("handY"),
                                  Col<&BeingLook::shoulderX>("shoulderX"), Col<&BeingLook::shoulderY>("shoulderY"),
                                  Col<&BeingLook::headX>("headX"),         Col<&BeingLook::headY>("headY"),
                                  Col<&BeingLook::headSize>("headSize"),   Col<&BeingLook::weapon>("weapon"),
                              });
const Table<MarkLook> marks("marks", {
                                         MarkedKey<&MarkLook::word>("word"),
                                         Col<&MarkLook::picture>("picture"),
                                         Col<&MarkLook::place>("place"),
                                         Col<&MarkLook::number>("number"),
                                         Col<&MarkLook::coat>("coat"),
                                     });
struct PortraitLook {
    std::string_view face, shows;
};
const Table<PortraitLook> portraits("portraits",
                                    {Key<&PortraitLook::face>("face"), Col<&PortraitLook::shows>("shows")});
const Table<BuildingLook> buildings("buildings",
                                    {
                                        MarkedKey<&BuildingLook::word>("word"),
                                        Col<&BuildingLook::body>("body"),
                                        Col<&BuildingLook::signX>("signX"),
                                        Col<&BuildingLook::signHeight>("signHeight"),
                                        Col<&BuildingLook::signSize>("signSize"),
                                    },
                                    "tools/art/places/pictures.js");

// The longest word that a name holds, first of all behind its last "的": "迅猛龙的脆骨" are bones. Of single letters
// the last says what it is: a "酒杯" is a cup.
struct Fit {
    bool isBehind = false;
    size_t length = 0, at = 0;
    auto operator<=>(const Fit&) const = default;
};

// Words are joined by ",".
Fit FitOf(std::string_view words, std::string_view name, size_t behind) {
    constexpr size_t kLetter = 3;  // bytes
    Fit best;
    while (!words.empty()) {
        const std::string_view word = TakeUntil(',', words);
        if (const size_t at = name.rfind(word); at != name.npos)
            best = std::max(best, {at + word.size() > behind, word.size(), word.size() > kLetter ? 0 : at});
    }
    return best;
}

template <class Row>
const Row* BestOf(std::span<const Row> rows, std::string_view Row::*words, std::string_view name, auto isMeant,
                  size_t behind = 0) {
    const Row* found = nullptr;
    Fit best{false, 1};
    for (const Row& row : rows)
        if (const Fit fit = FitOf(row.*words, name, behind); fit >= best && isMeant(row)) {
            found = &row;
            best = fit;
        }
    return found;
}
template <class Row>
const Row* BestOf(std::span<const Row> rows, std::string_view Row::*words, std::string_view name, size_t behind = 0) {
    return BestOf(
        rows, words, name, [](const Row&) { return true; }, behind);
}

// Its portrait is a being's word, or a face of the towns. What a key of another kind shows, the model's name tells.
bool HasPortrait(std::string_view model) {
    const Text face = Hero_BaseManager::CreateHero_BaseByXiuZheng(model)->HImg_face;
    const bool isKey = face.back() >= '0' && face.back() <= '9';
    return isKey ? face.starts_with("人型") : PictureWords::FindBeing(face) != nullptr;
}

// Professions of several peoples share a portrait, which shows one of them or something of each.
bool IsSomebodyElses(std::string_view face, std::string_view model) {
    const std::string_view shown = PictureWords::NameOf(face);
    return shown != face && shown != model;
}

// On stones and enchantments a passive has a picture of its own; elsewhere its type's will do.
bool HasCharm(std::string_view passive) {
    const Text type = Skill_BaseManager::CreateSkill_BeiDongByName(passive, 1)->SType;
    const bool isCarried = type == "技能辅助" || type == "技能升阶" || type == "附魔";
    return PictureWords::FindThing("skills", passive) || (!isCarried && PictureWords::FindThing("skills", type));
}

}  // namespace

const Table<LandscapeLook> PictureWords::landscapes("landscapes", {
                                                                      Key<&LandscapeLook::map>("map"),
                                                                      Col<&LandscapeLook::sky>("sky"),
                                                                      Col<&LandscapeLook::haze>("haze"),
                                                                      Col<&LandscapeLook::far>("far"),
                                                                      Col<&LandscapeLook::farTint>("farTint"),
                                                                      Col<&LandscapeLook::middle>("middle"),
                                                                      Col<&LandscapeLook::middleTint>("middleTint"),
                                                                      Col<&LandscapeLook::ground>("ground"),
                                                                      Col<&LandscapeLook::groundTint>("groundTint"),
                                                                      Col<&LandscapeLook::squareTint>("squareTint"),
                                                                      Col<&LandscapeLook::near>("near"),
                                                                      Col<&LandscapeLook::nearTint>("nearTint"),
                                                                      Col<&LandscapeLook::light>("light"),
                                                                      Col<&LandscapeLook::builders>("builders"),
                                                                      Col<&LandscapeLook::tribe>("tribe"),
                                                                      Col<&LandscapeLook::weather>("weather"),
                                                                      Col<&LandscapeLook::landmarkX>("landmarkX"),
                                                                      Col<&LandscapeLook::battle>("battle"),
                                                                      Col<&LandscapeLook::wild>("wild"),
                                                                  });

const Table<StreetLook> PictureWords::streets("streets",
                                              {MarkedKey<&StreetLook::place>("place"),
                                               Col<&StreetLook::street>("street"), Col<&StreetLook::things>("things")});

const Table<TownLook> PictureWords::towns("towns", {Key<&TownLook::town>("town"), Col<&TownLook::lay>("lay"),
                                                    Col<&TownLook::floor>("floor"), Col<&TownLook::second>("second"),
                                                    Col<&TownLook::third>("third")});

const Table<LieLook> PictureWords::lies("lies", {Key<&LieLook::lie>("lie"), Col<&LieLook::words>("words"),
                                                 Col<&LieLook::colour>("colour"), Col<&LieLook::near>("near"),
                                                 Col<&LieLook::isOver>("over"), Col<&LieLook::hasTrees>("trees"),
                                                 Col<&LieLook::isWhole>("whole"), Col<&LieLook::things>("things")});

const Table<GroundLook> PictureWords::grounds("grounds",
                                              {Key<&GroundLook::place>("place"), Col<&GroundLook::ground>("ground"),
                                               Col<&GroundLook::piece>("piece")});

const Table<RoomLook> PictureWords::rooms("rooms",
                                          {Key<&RoomLook::building>("building"), Col<&RoomLook::roof>("roof"),
                                           Col<&RoomLook::hall>("hall"), Col<&RoomLook::left>("left"),
                                           Col<&RoomLook::back>("back"), Col<&RoomLook::counter>("counter"),
                                           Col<&RoomLook::right>("right")},
                                          "tools/art/places/rooms.js");

const Table<HouseLook> PictureWords::houses("houses", {Key<&HouseLook::name>("name"), Col<&HouseLook::hall>("hall"),
                                                       Col<&HouseLook::left>("left"), Col<&HouseLook::right>("right"),
                                                       Col<&HouseLook::light>("light"), Col<&HouseLook::host>("host")});

const Table<ShardLook> PictureWords::shards("shards",
                                            {Key<&ShardLook::number>("number"), Col<&ShardLook::x>("x"),
                                             Col<&ShardLook::y>("y"), Col<&ShardLook::width>("width"),
                                             Col<&ShardLook::height>("height"), Col<&ShardLook::letterX>("letterX"),
                                             Col<&ShardLook::letterY>("letterY")});

const Table<LampLook> PictureWords::lamps("lamps", {Key<&LampLook::number>("number"), Col<&LampLook::x>("x"),
                                                    Col<&LampLook::y>("y"), Col<&LampLook::wholeX>("wholeX"),
                                                    Col<&LampLook::wholeY>("wholeY")});

const ThingLook* PictureWords::FindThing(std::string_view kind, std::string_view name) {
    const size_t of = name.rfind("的");
    return BestOf(things.FindAll(kind), &ThingLook::words, name, of == name.npos ? 0 : of + 3);
}

const ThingLook* PictureWords::FindFurtherThing(std::string_view kind, std::string_view name, const ThingLook& first) {
    std::string_view known;
    for (std::string_view words = first.words; !words.empty();)
        if (const std::string_view word = TakeUntil(',', words);
            word.size() > known.size() && name.find(word) != name.npos)
            known = word;
    const size_t at = name.find(known);
    const ThingLook* further = FindThing(kind, Str(name.substr(0, at), " ", name.substr(at + known.size())));
    return further && further->sign != first.sign ? further : nullptr;
}

const BeingLook* PictureWords::FindBeing(std::string_view name) {
    return BestOf(std::span(beings.Rows()), &BeingLook::word, name);
}

const MarkLook* PictureWords::FindBelonging(std::string_view name) {
    return BestOf(std::span(marks.Rows()), &MarkLook::word, name, [](auto& mark) { return mark.IsHeld(); });
}

Text PictureWords::FaceOf(std::string_view model, std::string_view name, std::string_view look) {
    static std::unordered_map<std::string, Text> known;  // regions are asked for again and again
    const auto [place, isNew] = known.try_emplace(Str(model, "_", name, "_", look));
    if (!isNew) return place->second;
    const auto all = GuYongBingCatalogue::WuMing();
    if (look.empty() && model != name && std::ranges::count(all, model))  // people, each somebody else
        return place->second = GuYongBingCatalogue::FaceOf(model, name, 0);
    const Text usual = Hero_BaseManager::CreateHero_BaseByXiuZheng(model)->HImg_face;
    if (look.empty()) look = IsSomebodyElses(usual, model) ? model : std::string_view(usual);
    const auto isMeant = [model](auto& mark) { return !mark.number.empty() && model.find(mark.word) == model.npos; };
    std::string words(name);
    if (name.starts_with('!'))  // "!等" is a word for rare ones alone
        for (const char32_t letter : Letters(name.substr(1))) AppendUtf8(words += '!', letter);
    if (const MarkLook* mark = BestOf(std::span(marks.Rows()), &MarkLook::word, words, isMeant))
        place->second = Str(look, mark->number);
    else if (look != usual) place->second = Str(look, kUnmarked);
    return place->second;
}

Text PictureWords::PortraitOf(std::string_view model) {
    const Text own = FaceOf(model, model);
    return own.empty() ? Hero_BaseManager::CreateHero_BaseByXiuZheng(model)->HImg_face : own;
}

const MarkLook* PictureWords::MarkOf(std::string_view face) {
    const std::string_view own = face.substr(0, std::max<size_t>(face.size(), 2) - 2);
    const auto isModels = [](std::string_view key) { return !Hero_BaseManager::GetModelByImgFace(key).empty(); };
    const bool isName = !own.empty() && (own.back() < '0' || own.back() > '9');
    const bool isWhole = isModels(face) || portraits.Find(face);
    if ((!isName && !isModels(own)) || isWhole) return nullptr;  // "人型52017" is somebody of the towns
    const auto found = std::ranges::find(marks.Rows(), face.substr(own.size()), &MarkLook::number);
    return found == marks.Rows().end() ? nullptr : &*found;
}

std::string_view PictureWords::NameOf(std::string_view face) {
    if (face.empty() || face.back() < '0' || face.back() > '9') return face;
    if (const PortraitLook* portrait = portraits.Find(face)) return portrait->shows;
    for (const ProtagonistRow& row : tables::protagonists.Rows())
        if (row.faces.find(face) != row.faces.npos) return row.name;
    if (MarkOf(face)) return NameOf(face.substr(0, face.size() - 2));
    const std::string_view model = Hero_BaseManager::GetModelByImgFace(face);
    return model.empty() ? face : model;
}

const LandscapeLook* PictureWords::FindLandscape(std::string_view region, std::string_view map) {
    const LandscapeLook* own = landscapes.Find(region);
    return own ? own : landscapes.Find(map);
}

const BuildingLook* PictureWords::FindBuilding(std::string_view name) {
    return BestOf(std::span(buildings.Rows()), &BuildingLook::word, name);
}

const LieLook* PictureWords::FindLie(std::string_view name) {
    return BestOf(std::span(lies.Rows()), &LieLook::words, name);
}

void PictureWords::CheckPictures(TableBase::Faults& faults) {
    const auto fault = [&](std::string_view table, std::string_view name, std::string_view file) {
        faults.push_back(Str(TableBase::FileOf(table, name), ": \"", name, "\" 没有图像，请在 ", file, " 里加上"));
    };
    constexpr std::string_view kThings = "content/things.tsv";
    for (const TableBase* table : TableBase::All())
        for (const std::string_view name : table->Keys()) {
            const std::string_view in = table->Name();
            if ((in == "goods" || in == "named_equipment") && !FindThing("goods", name)) fault(in, name, kThings);
            if (in == "legion" && !FindThing("skills", name)) fault(in, name, kThings);
            if ((in == "heroes" || in == "variants") && !FindBeing(name) && !HasPortrait(name))
                fault(in, name, "tools/art/beings/table.js");
            if (in == "maps" && !landscapes.Find(name)) fault(in, name, "tools/art/places/maps.js");
            if (in == "passives" && !HasCharm(name)) fault(in, name, kThings);
            if (in != "active") continue;
            const auto skill = Skill_BaseManager::CreateSkill_ZhuDongByName(name, 1);
            if (!FindThing("skills", skill->SImg_no)) fault(in, skill->SImg_no, kThings);
            for (const auto& state : skill->SState_list)
                if (!FindThing("skills", state->SImage_Name)) fault(in, state->SImage_Name, kThings);
        }
}
