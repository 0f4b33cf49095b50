#include <algorithm>
#include <functional>
#include <map>
#include <set>
#include <string>

#include "catalogues/Goods_BaseManager.h"
#include "catalogues/GuaiDui.h"
#include "catalogues/GuanQiaCatalogue.h"
#include "catalogues/Hero_BaseManager.h"
#include "catalogues/JunLiangCatalogue.h"
#include "catalogues/MapTables.h"
#include "catalogues/Map_BaseManager.h"
#include "catalogues/PictureWords.h"
#include "catalogues/QuYuTables.h"
#include "core/MyTool.h"
#include "model/GuanQia.h"
#include "model/HeroRelated.h"
#include "model/Hero_base.h"
#include "model/Map.h"

namespace {

bool IsOneOf(std::string_view word, std::string_view words) { return MyTool::GetStringListByStr(words).Contains(word); }

// Other texts cut names at these marks, and a "?" begins the name of a clue.
bool IsName(std::string_view name) { return !name.empty() && name.find_first_of("_,|!?# ") == name.npos; }

// A model's portrait, with a mark or without, or a face of the towns: "人型" and five digits.
bool IsPortrait(std::string_view face) {
    constexpr std::string_view kPerson = "人型";
    if (!Hero_BaseManager::GetModelByImgFace(face).empty()) return true;
    if (PictureWords::MarkOf(face)) return face.starts_with(kPerson) || PictureWords::FindBeing(face);
    return face.starts_with(kPerson) && face.size() == kPerson.size() + 5 &&
           face.find_first_not_of("0123456789", kPerson.size()) == face.npos;
}

// A word and two to seven digits: monsters' portraits are saved that way.
bool IsKey(std::string_view face) {
    const size_t word = std::min(face.find_first_of("0123456789"), face.size()), digits = face.size() - word;
    return word > 0 && digits >= 2 && digits <= 7 && face.find_first_not_of("0123456789", word) == face.npos;
}

class RegionCheck {
public:
    RegionCheck(TableBase::Faults& faults, Figures& figures) : faults(faults), figures(figures) {}

    void Run() {
        for (const auto& row : Map_BaseManager::CreateMapQuYuListByMapName("全部")) {
            if (!tables::places.Find(row->QName)) {
                Fault("places", row->QName, "还没有写");
                continue;
            }
            const auto region = Map_BaseManager::CreateQuYuObjDetailByName(row->QName);
            CheckCamps(*region);
            CheckFaces(region->QName);
            CheckBuildings(*region);
            CheckResources(*region);
            if (!region->QTanSuoObjList.empty()) Count("有副本的地区");
            else if (region->QHasFuBen) Fault("regions", region->QName, "标着有副本，可是没有");
            for (size_t i = 0; i < region->QTanSuoObjList.size(); ++i) Count("副本");
        }
        for (const std::string_view camp : tables::camps.Keys()) CheckMonsters(camp);
        CheckPeople();
        for (const MapRow& map : tables::maps.Rows()) CheckWelcome(map.name);
    }

private:
    void Fault(std::string_view table, std::string_view name, std::string_view what) {
        faults.push_back(Str(TableBase::FileOf(table, name), ": \"", name, "\" ", what));
    }
    template <class... Words>
    void Count(const Words&... words) {
        figures.Count(words...);
    }

    void CheckCamps(const QuYu& region) {
        const auto& camps = region.QGuaiWuFenBuList;
        if (!camps.empty()) Count(camps.size(), "群怪的地区");
        if (!camps.empty() && region.QCityLevel > 0) Fault("places", region.QName, "是城镇，不能有怪群");
        for (const auto& camp : camps) {
            if (!homes[camp->JuJiDianName].insert(region.QName).second)
                Fault("places", region.QName, Str("写了两遍 ", camp->JuJiDianName));
            if (camp->GuiMo < 1 || camp->GuiMo > 5) Fault("places", camp->JuJiDianName, "的规模是 1 到 5");
            if (!camp->ZhenYing.empty() && !IsOneOf(camp->ZhenYing, "联盟,部落"))
                Fault("places", camp->JuJiDianName, Str("没有 ", camp->ZhenYing, " 这个阵营"));
            if (!camp->ZhenYing.empty() && !region.QZhenYing.empty())
                Fault("places", camp->JuJiDianName, "的阵营由地区决定");
            Count("规模", camp->GuiMo, "的怪群");
            Count("难度加", camp->NanJuJiaCheng, "的怪群");
            if (!camp->ZhenYing.empty()) Count(camp->ZhenYing, "的怪群");
            Count(camp->GuaiDuiStrList.size(), "种怪物的怪群");
            for (const Text& monster : camp->GuaiDuiStrList) Count(GuaiDui(monster).isXiYou ? "稀有怪物" : "普通怪物");
        }
    }

    // Who stands in one region, or waits in one dungeon, can be told apart.
    struct Seen {
        std::string_view table, place;
        std::map<Text, Text> who;  // by their portraits
    };
    void CheckFace(Seen& seen, const Text& model, const Text& name, const Text& face) {
        const Text usual = Hero_BaseManager::CreateHero_BaseByXiuZheng(model)->HImg_face;
        const auto [other, isNew] = seen.who.emplace(face.empty() ? usual : face, name);
        if (!isNew && other->second != name)
            Fault(seen.table, name,
                  Str("在 ", seen.place, " 和 ", other->second, " 分不清，face 可以写 ", usual, "28"));
    }
    void CheckFaces(std::string_view region) {
        Seen here = {"camps", region};
        for (const MonsterRow* row : MonstersOf(region))
            for (const Text& model : MyTool::GetStringListByStr(row->models))
                CheckFace(here, model, row->names, row->Face());
        for (const GuanQia* dungeon : GuanQiaCatalogue::FindFuBen(region)) {
            Seen inside = {"enemies", dungeon->GName};
            const auto guanQia = GuanQiaCatalogue::CreateGuanQiaByName(dungeon->GName, 0);
            for (const auto& wave : guanQia->GRecordList)
                for (const auto& enemy : wave->RGuaiWuFenBuList)
                    CheckFace(inside, enemy->HName_Base, enemy->HName, enemy->HImg_no);
        }
    }

    // Ordinary monsters come first, and there is one: a camp has its picture and its troops from them.
    void CheckMonsters(std::string_view camp) {
        for (const std::string_view step : {"游荡的", "散乱的", "聚集的", "营地", "老巢", "圣地", "深渊"})
            if (camp.starts_with(step) || camp.ends_with(step)) Fault("camps", camp, Str("不用写 ", step));
        if (camp.ends_with("的")) Fault("camps", camp, "不能叫“……的”：前面会加上“聚集的”");
        if (!IsName(camp)) Fault("camps", camp, "含有不能用的符号");
        const auto& regions = homes[std::string(camp)];
        if (regions.empty()) Fault("camps", camp, "哪个地区都没有");
        Count("怪群的名字");
        bool isRare = false;
        for (const MonsterRow& row : tables::camps.FindAll(camp)) {
            const bool wasRare = std::exchange(isRare, row.names.starts_with('!'));
            if (wasRare && !isRare) Fault("camps", row.names, "要写在稀有怪物前面");
            if (isRare && &row == tables::camps.Find(camp)) Fault("camps", camp, "只有稀有怪物");
            if (isRare && Str(row.models, row.names).find(',') != std::string::npos)
                Fault("camps", row.names, "只能有一个模型和一个名字");
            if (isRare != !row.region.empty() || (isRare && !regions.contains(row.region)))
                Fault("camps", row.names, "要住在这群怪所在的一个地区，普通怪物不写地区");
            for (const Text& name : MyTool::GetStringListByStr(row.names.substr(isRare)))
                if (!IsName(name)) Fault("camps", name, "含有不能用的符号");
            const Text face = row.Face();
            if (!row.face.empty() && !face.empty() && !IsPortrait(face)) Fault("camps", row.names, "的头像没有人认识");
            if (!face.empty() && !IsKey(face)) Fault("camps", row.names, Str("的头像 ", face, " 要有两位到七位编号"));
        }
    }

    void CheckBuildings(const QuYu& region) {
        if (!region.QJianZhuFenBu.empty()) Count("有建筑的地区");
        if (IsOneOf("旅店", region.QJianZhuFenBu)) mapsWithInn.insert(region.QMapName);
        for (const Text& building : MyTool::GetStringListByStr(region.QJianZhuFenBu)) Count("有", building, "的地区");
        for (const auto& person : region.QNPCList) {
            const std::string_view building = person->NPCJianZhuName;
            if (building.empty()) continue;
            Count(building, "里的人");
            if (!IsOneOf(building, region.QJianZhuFenBu) || building == "竞技场")  // nobody gets to see who is in there
                Fault("residents", person->NPCName, Str("不能待在 ", region.QName, " 的 ", building));
        }
        if (!region.QNPCList.empty()) Count("有人的地区");
    }

    void CheckResources(const QuYu& region) {
        std::set<std::string> kinds;
        for (const Text& entry : MyTool::GetStringListByStr(region.QZiYuanFenBuStr)) {
            const std::string kind = entry.substr(0, entry.find('_'));
            const std::string chance = entry.substr(std::min(kind.size() + 1, entry.size()));
            const bool isChance = !chance.empty() && chance.find_first_not_of("0123456789") == std::string::npos;
            if (!IsOneOf(kind, "草药,矿物,鱼群,宝箱") || !isChance || MyTool::TryConvertToInt(chance) > 100)
                Fault("places", region.QName, Str("的资源不能是 ", entry));
            if (!kinds.insert(kind).second) Fault("places", region.QName, Str("写了两遍 ", kind));
            Count("有", kind, "的地区");
        }
        if (!kinds.contains("宝箱")) Fault("places", region.QName, "没有宝箱");
    }

    // Works and talks find people by their names.
    void CheckPeople() {
        std::map<std::string_view, std::string_view> homeOf;
        const auto check = [&](std::string_view table, std::string_view name, std::string_view face) {
            if (!IsName(name)) Fault(table, name, "含有不能用的符号");
            if (!IsPortrait(face)) Fault(table, name, "的头像没有人认识");
        };
        for (const ResidentRow& row : tables::residents.Rows()) {
            Count("常住的人");
            check("residents", row.name, row.face);
            const bool isDummy = IsOneOf(row.name, "训练假人,防御测试");  // every capital has them
            if (!homeOf.emplace(row.name, row.region).second && !isDummy) Fault("residents", row.name, "重复");
        }
        for (const VisitorRow& row : tables::visitors.Rows()) {
            check("visitors", row.name, row.face);
            if (homeOf.contains(row.name)) Fault("visitors", row.name, "已经有人叫了");
        }
        for (const ServiceRow& row : tables::services.Rows())
            if (!homeOf.contains(row.name) && !Goods_BaseManager::CreateGoodsBaseByName_base(row.name))
                Fault("services", row.name, "不是常住的人，也不是货物");
        for (const ConvertedNameRow& row : tables::convertedNames.FindAll("人物"))
            if (!homeOf.contains(row.name)) Fault("converted_names", row.name, "哪儿都不住");
        for (const std::string_view side : {"联盟", "部落"})
            for (const auto& trade : JunLiangCatalogue::CreateList(side))
                if (const auto home = homeOf.find(trade->NPCName);
                    home == homeOf.end() || home->second != trade->NPCQuYuName)
                    Fault("rations", trade->NPCName, Str("不在 ", trade->NPCQuYuName));
    }

    // A legion has its smithy wherever it settles.
    void CheckWelcome(std::string_view map) {
        const WelcomeRow* row = tables::welcomes.Find(map);
        const auto check = [&](std::string_view building, bool isThere, std::string_view text, int most) {
            const auto letters = std::ranges::count_if(text, [](char c) { return (c & 0xC0) != 0x80; });
            if (text.empty() == isThere) Fault("welcomes", map, Str(isThere ? "还没有写" : "没有", building));
            if (letters > most) Fault("welcomes", map, Str(building, "的话最多 ", most, " 个字"));
        };
        check("旅店", mapsWithInn.contains(map), row ? row->inn : "", 60);
        check("铁匠铺", true, row ? row->smithy : "", 50);
    }

    TableBase::Faults& faults;
    Figures& figures;
    std::set<std::string, std::less<>> mapsWithInn;
    std::map<std::string, std::set<std::string, std::less<>>, std::less<>> homes;  // the regions of each camp
};

}  // namespace

void CheckRegions(TableBase::Faults& faults, Figures& figures) { RegionCheck(faults, figures).Run(); }
