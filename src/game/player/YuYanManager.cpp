#include "game/player/YuYanManager.h"

#include <algorithm>
#include <functional>
#include <map>

#include "catalogues/Hero_BaseManager.h"
#include "catalogues/MapTables.h"
#include "catalogues/QuYuTables.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/goods/GoodsKeYong.h"
#include "game/world/MapLuJing.h"
#include "game/world/MapManager.h"
#include "model/Goods.h"
#include "model/Hero_base.h"
#include "model/User.h"
#include "model/YuYan.h"

namespace {

constexpr int kUnderstood = 1000;

Ref<YuYan> Find(std::string_view hSortName) { return currCunDang.list_yuyan.Find(&YuYan::HSortName, hSortName); }

Ref<YuYan> FindOrBegin(std::string_view hSortName) {
    auto found = Find(hSortName);
    if (!found) currCunDang.list_yuyan.push_back(found = New<YuYan>({.HSortName = hSortName}));
    return found;
}

struct Home {
    const RegionRow* region;
    Text side;  // whom they leave alone; empty: nobody
};

// Where a race roams, but for the rare ones.
const std::vector<Home>& HomesOf(std::string_view hSortName) {
    static const auto all = [] {
        std::map<Text, Text, std::less<>> raceOf;  // by model
        std::map<Text, std::vector<Home>, std::less<>> homes;
        for (const PlaceRow& place : tables::places.Rows())
            for (const Text& entry : MyTool::GetStringListByStr(place.camps)) {
                const RegionRow* region = tables::regions.Find(place.region);
                const Text side = entry.ends_with("联盟") ? "联盟" : entry.ends_with("部落") ? "部落" : region->side;
                for (const MonsterRow& monster : tables::camps.FindAll(entry.substr(0, entry.find('_'))))
                    if (!monster.names.starts_with('!'))
                        for (const Text& model : MyTool::GetStringListByStr(monster.models)) {
                            Text& race = raceOf[model];
                            if (race.empty()) race = Hero_BaseManager::CreateHero_BaseByXiuZheng(model)->HSort;
                            homes[race].push_back({region, side});
                        }
            }
        return homes;
    }();
    static const std::vector<Home> none;
    const auto found = all.find(hSortName);
    return found == all.end() ? none : found->second;
}

}  // namespace

int YuYanManager::GetYuYanValue(std::string_view hSortName) {
    const auto found = Find(hSortName);
    return found ? found->HYuYanValue : 0;
}
bool YuYanManager::CheckYuYanIsJiHuo(std::string_view hSortName) {
    const auto found = Find(hSortName);
    return found && found->HIsJiHuo == 1;
}

List<Text> YuYanManager::GetYuYanAround(std::string_view mapName) {
    constexpr size_t kMost = 3;
    std::vector<std::pair<int, Text>> spoken;
    for (const std::string_view race : kTaught)
        if (!CheckYuYanIsJiHuo(race)) spoken.emplace_back(0, race);
    for (const RegionRow& region : tables::regions.Rows()) {
        if (region.map != mapName) continue;
        for (const MonsterRow* monster : MonstersOf(region.name))
            if (const auto model = Hero_BaseManager::CreateHero_BaseByXiuZheng(monster->Model()))
                for (auto& [count, race] : spoken) count += race == model->HSort;
    }
    std::ranges::stable_sort(spoken, std::greater(), [](const auto& each) { return each.first; });
    List<Text> races;
    for (const auto& [count, race] : spoken)
        if (count > 0 && races.size() < kMost) races.push_back(race);
    return races;
}

std::string YuYanManager::GetTiShengMsg(std::string_view hSortName) {
    const auto isBook = [&](const Goods& gObj) { return gObj.GName == "语言书籍" && gObj.GFuJiaMsg == hSortName; };
    const std::string unread = CheckYuYanIsJiHuo(hSortName) ? "" : GoodsManager::GetWeiYong(isBook);
    if (!unread.empty()) return "\n" + Brown(hSortName, "语的书", unread);
    const auto livesThere = [&](std::string_view name) {
        return std::ranges::any_of(HomesOf(hSortName), [&](const Home& home) {
            return home.region->name == name && home.side != currCunDang.currUserObj->UZhenYing;
        });
    };
    const Text place = MapManager::GetZuiJin(
        MapManager::Here(), [&](std::string_view name) { return MapManager::CanFightAt(name) && livesThere(name); });
    const bool isTaught = std::ranges::find(kTaught, hSortName) != std::end(kTaught),
               isLearned = CheckYuYanIsJiHuo(hSortName);
    std::string church = !isTaught   ? Str("教堂不教", hSortName, "语，")
                         : isLearned ? "教堂教不了更多，"
                                     : "先读主城教堂里的书，以后";
    if (!isTaught && !isLearned) {  // no fight gives points until then
        const auto found = Find(hSortName);
        church += Str("领悟进度 ", found ? found->HYuYuanLingWu * 100 / kUnderstood : 0, "%，满了才有点数，");
    }
    return "\n" + Brown(church, "打败", hSortName, "会涨",
                        place.empty() ? "" : Str("，", MapManager::GetQuYuNameShowWithMap(place), "就有"));
}

void YuYanManager::AddYuYanValue(std::string_view hSortName, int addVal) {
    const auto language = FindOrBegin(hSortName);
    if (language->HIsJiHuo == 1) {
        language->HYuYanValue = std::clamp(language->HYuYanValue + addVal, 0, kFluent);
    } else if ((language->HYuYuanLingWu += addVal) >= kUnderstood) {
        language->HIsJiHuo = 1;
        language->HYuYanValue = 0;
        language->HYuYuanLingWu = kUnderstood;
    }
    Change<&CunDang::list_yuyan>();
}

void YuYanManager::AddYuYanValue_more(const OrderedMap<int>& values) {
    for (const auto& [race, value] : values) AddYuYanValue(race, value);
}

void YuYanManager::CreateChuShiYuYan(std::string_view hSort_zhujue, std::string_view currZhenYing) {
    const bool isLianMeng = currZhenYing == "联盟";
    using namespace ZhongZu;
    const List<Text> races =
        isLianMeng ? List<Text>{人类, 侏儒, 矮人, 暗夜精灵, 野兽} : List<Text>{兽人, 巨魔, 牛头人, 被遗忘者, 野兽};
    for (const Text& race : races) {
        const auto language = FindOrBegin(race);
        language->HIsJiHuo = 1;  // also one that an earlier character had only half learned
        language->HYuYanValue = std::max(language->HYuYanValue, race == hSort_zhujue ? 1000 : 400);
    }
    Change<&CunDang::list_yuyan>();
}

void YuYanManager::JiHuoYuYanByXueXi(std::string_view hSortName) {
    const auto language = FindOrBegin(hSortName);
    language->HIsJiHuo = 1;
    language->HYuYanValue += 100;
    Change<&CunDang::list_yuyan>();
}
