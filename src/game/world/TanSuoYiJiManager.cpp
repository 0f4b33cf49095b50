#include "game/world/TanSuoYiJiManager.h"

#include <algorithm>
#include <utility>

#include "catalogues/YiJiTables.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "game/goods/GoodsAdd.h"
#include "game/heroes/FireFangAnManager.h"
#include "game/heroes/HeroBuild.h"
#include "game/player/UserManager.h"
#include "game/world/MapGuaiWu.h"
#include "game/world/MapManager.h"
#include "model/FireFangAn.h"
#include "model/Hero.h"

namespace {

using MyTool::Rolls;

constexpr int kRows = 12, kCols = 10;
constexpr int kQuiet = 4;  // rows and columns around the entrance, with nothing but roads

// A board as it is laid out, cell by cell.
class Board {
public:
    Board(int yLevel, const List<Text>& list_jiacheng) : level(yLevel), bonuses(list_jiacheng) {
        for (int row = 1; row <= kRows; ++row)
            for (int col = 1; col <= kCols; ++col) Place(row, col);
    }

    List<Ref<YaoSuModel>> cells = List<Ref<YaoSuModel>>::Empty();

private:
    bool Has(const char* bonus) const { return bonuses.Contains(bonus); }

    void Place(int row, int col) {
        const bool isQuiet = row <= kQuiet && col <= kQuiet;
        if (row == 1 && col == 1) return Add("入口", row, col, true);
        if (isQuiet) return Add("道路", row, col, Has("天眼通") || Has("道路畅通"));
        constexpr int kRoad = 30;
        const int roll = MyTool::RollDianOne(1, 100);
        if (roll <= kRoad) return Add("道路", row, col, Has("道路畅通"));
        if (roll <= (Has("洞天福地") ? 55 : 60)) return Add("障碍", row, col, Has("预知障碍"));
        const Text kind = DrawKind(row, col);
        Add(kind, row, col, kind == "怪物" && Has("预知危险"));
    }

    // Rare kinds come first, by their chance; the others fill what is left.
    Text DrawKind(int row, int col) const {
        constexpr const char* kKinds[] = {"NPC",  "矿物", "木材", "草药", "谷物", "宝箱",
                                          "古书", "机关", "阵法", "怪物", "棺椁"};
        constexpr std::pair<std::string_view, const char*> kLikelier[] = {
            {"棺椁", "埋骨之地"}, {"宝箱", "藏宝之地"}, {"古书", "藏书之地"}};
        constexpr int kMore = 5;
        List<Text> filling;
        Text drawn;
        for (const char* name : kKinds) {
            const YaoSuModel& kind = *tables::ruinCells.Find(name);
            const auto isFull = [&](int most, int reach) { return most > 0 && Count(name, row, col, reach) >= most; };
            if (isFull(kind.YCount_quanju, kRows) || isFull(kind.YCount_jiugong, 1)) continue;
            if (kind.YGaiLv == 0) {
                filling.push_back(name);
                continue;
            }
            int chance = kind.YGaiLv;
            for (const auto& [likelier, bonus] : kLikelier)
                if (likelier == name && Has(bonus)) chance += kMore;
            if (drawn.empty() && Rolls(chance)) drawn = name;
        }
        if (!drawn.empty()) return drawn;
        return filling.empty() ? Text("道路") : MyTool::RollOneFromList(filling);
    }

    int Count(std::string_view kind, int row, int col, int reach) const {
        return int(std::ranges::count_if(cells, [=](const auto& cell) {
            return cell->YName == kind && std::abs(cell->YRowNum - row) <= reach &&
                   std::abs(cell->YColNum - col) <= reach;
        }));
    }

    void Add(std::string_view kind, int row, int col, bool isTanSuo) {
        const auto cell = New<YaoSuModel>(*tables::ruinCells.Find(kind));
        cell->YSkill_need = "";
        cell->YLevel = MyTool::RollDianOne(std::max(level - 1, 1), level + 1);
        cell->YRowNum = row;
        cell->YColNum = col;
        cell->YIsTanSuo = isTanSuo;
        cells.push_back(cell);
    }

    int level;
    const List<Text>& bonuses;
};

List<Text> BonusesBefore() {
    List<Text> names;
    for (const auto& bonus : tables::ruinBonuses.Rows())
        if (bonus.JSort == "局外") names.push_back(bonus.JName);
    return names;
}

}  // namespace

// --- Sites ---

Ref<YiJiDiDianModel> TanSuoYiJiManager::GetYiJiDiDianModelById(std::string_view dId) {
    return currCunDang.list_yijididian.Find(&YiJiDiDianModel::DId, dId);
}

void TanSuoYiJiManager::AddOneYiJiDiDianModel(const Ref<YiJiDiDianModel>& currDiDian) {
    Change<&CunDang::list_yijididian>().push_back(currDiDian);
}

void TanSuoYiJiManager::DelOneYiJiDiDianModel(std::string_view dId) {
    if (currCunDang.list_yijididian.Erase(&YiJiDiDianModel::DId, dId)) Change<&CunDang::list_yijididian>();
}

Ref<YiJiDiDianModel> TanSuoYiJiManager::CreateYiJiDiDianBySuiJi(int gPinJie) {
    const int roll = MyTool::RollDianOne(1, 100);
    const int level = 2 * gPinJie - 1 + (roll >= 96 ? 2 : roll >= 80 ? 1 : 0);
    List<Text> bonuses = BonusesBefore();
    return New<YiJiDiDianModel>({
        .DId = MyTool::CreateGuid(),
        .DQuYuName = MapManager::GetSuiJiQuYuNameYeWai(),
        .DLevel = gPinJie >= 1 && gPinJie <= 6 ? level : 1,
        .DJiaChengStr = MyTool::JoinStr(MyTool::RollDianFromList(bonuses, gPinJie)),
    });
}

// --- Runs ---

void TanSuoYiJiManager::JinRu(const YiJiDiDianModel& currDiDian) {
    currCunDang.currTanSuoYiJiObj = CreateTanSuoYiJiByLevel(currDiDian.DLevel, currDiDian.DJiaChengStr);
    DelOneYiJiDiDianModel(Text(currDiDian.DId));
}

void TanSuoYiJiManager::LiKai() {
    const auto run = std::exchange(currCunDang.currTanSuoYiJiObj, nullptr);
    UserManager::AddMoney(run->YMoney_get);
    GoodsManager::AddGoodsList(run->YGoodsList_get);
}

Ref<TanSuoYiJi> TanSuoYiJiManager::CreateTanSuoYiJiByLevel(int currLevel, std::string_view str_jiacheng) {
    List<Text> names = MyTool::GetStringListByStr(str_jiacheng);
    auto party = List<Ref<Hero>>::Empty();
    for (const auto& place : FireFangAnManager::GetCurrFireFangAn()->FRecordList)
        if (const auto hero = HeroManager::GetHeroObjByHId(place->FHId)) {
            hero->HRowNum = place->FRow_num;
            hero->HColNum = place->FCol_num;
            party.push_back(hero);
        }
    const int energy = names.Contains("精力充沛") ? 140 : 120;
    const auto run = New<TanSuoYiJi>({
        .YQuYuName = MapManager::Here(),
        .YName = "古老的遗迹",
        .YLevel = currLevel,
        .YCurrRowNum = 1,
        .YCurrColNum = 1,
        .YJingLi = energy,
        .YJingLi_max = energy,
        .YGoodsList_get = List<Ref<Goods>>::Empty(),
        .YHeroList = party,
        .YYaoSuList = CreateTanSuoYaoSuModelListForYiJi(currLevel, names),
        .YJiaChengList = List<Ref<TanSuoYiJi::JiaChengModel>>::Empty(),
    });
    if (names.Contains("机缘加身")) {
        const List<Text> gifts = {"一路畅通", "愚公移山", "深山古币", "盲人摸象",
                                  "循序渐进", "心灵感应", "吉星高照", "财运恒通"};
        names.push_back(MyTool::RollOneFromList(gifts));
    }
    for (const Text& name : names)
        if (const auto bonus = CreateJiaChengModelByJName(name)) run->YJiaChengList.push_back(bonus);
    return run;
}

List<Ref<YaoSuModel>> TanSuoYiJiManager::CreateTanSuoYaoSuModelListForYiJi(int yLevel,
                                                                           const List<Text>& list_jiacheng) {
    return Board(yLevel, list_jiacheng).cells;
}

Ref<YaoSuModel> TanSuoYiJiManager::CreateYaoSuModelByName(std::string_view yName) {
    const auto* kind = tables::ruinCells.Find(yName);
    return kind ? New<YaoSuModel>(*kind) : nullptr;
}

Ref<TanSuoYiJi::JiaChengModel> TanSuoYiJiManager::CreateJiaChengModelByJName(std::string_view jName) {
    const auto* bonus = tables::ruinBonuses.Find(jName);
    return bonus ? New<TanSuoYiJi::JiaChengModel>(*bonus) : nullptr;
}

List<Ref<TanSuoYiJi::NPCModel>> TanSuoYiJiManager::CreateNPCListAll() {
    auto people = List<Ref<TanSuoYiJi::NPCModel>>::Empty();
    for (const auto& person : tables::ruinPeople.Rows()) people.push_back(New<TanSuoYiJi::NPCModel>(person));
    return people;
}
