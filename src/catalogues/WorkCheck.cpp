#include <algorithm>
#include <map>
#include <set>

#include "catalogues/Goods_BaseManager.h"
#include "catalogues/GuaiDui.h"
#include "catalogues/GuanQiaCatalogue.h"
#include "catalogues/Hero_BaseManager.h"
#include "catalogues/MapTables.h"
#include "catalogues/Map_BaseManager.h"
#include "catalogues/PictureWords.h"
#include "catalogues/PlayerTables.h"
#include "catalogues/QuYuTables.h"
#include "catalogues/WorkTables.h"
#include "core/MyTool.h"
#include "engine/Utf8.h"
#include "model/Map.h"

namespace {

using std::string_view;

constexpr string_view kMe = "{我}";

bool IsModel(string_view name) { return Hero_BaseManager::HasModel(name); }

// Whom a side may fight there: nobody where it holds the region, and never its own people.
std::set<std::string> PreyIn(string_view quYuName, string_view side) {
    std::set<std::string> names;
    const auto region = Map_BaseManager::CreateQuYuObjDetailByName(quYuName);
    if (!region || region->QZhenYing == side) return names;
    for (const auto& camp : region->QGuaiWuFenBuList)
        for (const Text& monsters : camp->GuaiDuiStrList)
            if (camp->ZhenYing != side)
                for (const string_view name : GuaiDui(monsters).names) names.emplace(name);
    return names;
}

bool Has(string_view table, string_view key) {
    return std::ranges::any_of(TableBase::All(),
                               [&](const TableBase* each) { return each->Name() == table && each->Has(key); });
}

class WorkCheck {
public:
    WorkCheck(TableBase::Faults& faults, Figures& figures) : faults(faults), figures(figures) {}

    void Run() {
        for (const WorkRow& each : tables::works.Rows()) {
            row = &each;
            if (row == tables::works.Find(row->name)) Count();
            CheckPeople();
            CheckNeeds();
            CheckChain();
            CheckReward();
            CheckTexts();
        }
        for (const RelicRow& fragment : tables::relic.Rows()) {
            CheckFragment(fragment.league, "联盟", fragment.letter);
            CheckFragment(fragment.tribe, "部落", fragment.letter);
        }
    }

private:
    template <class... Words>
    void Expect(bool isRight, const Words&... what) {
        if (!isRight) faults.push_back(Str(TableBase::FileOf("works", row->name), ": \"", row->name, "\" ", what...));
    }

    void CheckPeople() {
        const Place from = WorkTables::From(*row), to = WorkTables::To(*row);
        const bool hasNoGiver = row->from.empty() || row->from == "任务卷轴";
        Expect(hasNoGiver || !from.region.empty(), "没有 ", row->from, " 这个人");
        Expect(!to.name.empty(), "没有人收");
        Expect(!to.region.empty(), to.isClue ? "的线索要写明在哪儿：" : "没有这个人：", to.name);
        Expect(!to.isClue || tables::regions.Has(to.region), "没有 ", to.region, " 这个地方");
        Expect(!hasNoGiver || row->kind == "运送", "没有人发布，只能是运送");
    }

    void CheckNeeds() {
        const auto needs = ReadNeeds(row->needs);
        const bool isTalk = row->kind == "对话";
        Expect(isTalk ? needs.size() <= 1 : !needs.empty() && needs.size() <= 4, "要做的事写一到四件");
        const bool isTold = !row->battle.empty() || Has("encounters", WorkTables::Encounter(*row));
        Expect(row->kind != "清剿" || (row->difficulty > 1 && !row->where.empty() && isTold),
               "是清剿：难度从 2 起，要写在哪儿打，还有 battle");
        if (row->kind != "清剿") ExpectLevel();  // whose enemies have the work's own
        for (const WorkNeed& need : needs) {
            Expect(!need.what.empty() && need.count > 0 && need.chance > 0 && need.chance <= 100, "的要求看不懂：",
                   row->needs);
            if (row->kind == "猎杀" || WorkTables::IsForBeasts(*row)) ExpectPrey(need.what);
            if (row->kind == "夺取") {
                Expect(!need.source.empty(), "没写 ", need.what, " 是谁掉的");
                ExpectPrey(need.source);
                ExpectPreyEverywhere(need.source);
            }
            if (row->kind == "清剿") {
                Expect(IsModel(need.source.substr(0, need.source.find('='))), "的首领没有这样的模型：", need.source);
                Expect(!MonstersOf(row->where).empty(), "要在一个有怪的地方打");
            }
            if (row->kind == "开启") Expect(!row->where.empty(), "没写在哪儿");
            if (row->kind == "收集") Expect(IsGoods(need.what), "要的东西不存在：", need.what);
            if (row->kind == "索取" || (isTalk && !need.what.empty())) {
                const string_view person = isTalk ? need.what : need.source;
                Expect(!WorkTables::RegionOfPerson(person).empty(), "没有 ", person, " 这个人");
            }
            if (row->kind == "护送")
                Expect(IsModel(need.what.substr(0, need.what.find('='))), "没有这样的模型：", need.what);
            const bool isNew = row->kind == "夺取" || row->kind == "清剿" || row->kind == "开启" ||
                               row->kind == "索取" || row->kind == "运送";
            if (!isNew) continue;
            Expect(!IsGoods(need.what), "要的是任务品，名字不能和真的物品一样：", need.what);
            const string_view other = wantedBy.emplace(need.what, row->name).first->second;  // who hands in takes all
            Expect(other == row->name, "和 ", other, " 要的任务品名字一样：", need.what);
            Expect(PictureWords::FindThing("goods", need.what) != nullptr,
                   "要的东西没有图像，请在 content/things.tsv 里加上：", need.what);
            Expect(row->kind != "开启" || need.source.empty() || PictureWords::FindThing("goods", need.source),
                   "要打开的东西没有图像，请在 content/things.tsv 里加上：", need.source);
        }
    }
    void ExpectLevel() {
        constexpr int kAbove = 2;
        const auto places = MyTool::GetStringListByStr(row->where);
        const auto suits = [&](const Text& name) {
            const RegionRow* region = tables::regions.Find(name);
            return !region || region->level <= row->level + kAbove;
        };
        Expect(places.empty() || std::ranges::any_of(places, suits), "是 ", row->level, " 级的，", row->where,
               " 的对手高出太多");
    }
    // Joined by "|". Each side that may take the work can fight all of them: the sheet names them.
    void ExpectPrey(string_view names) {
        const auto regions = MyTool::GetStringListByStr(row->where);
        const auto waitsInFuBen = [&](const Text& name) {
            return std::ranges::any_of(regions, [&](const Text& region) {
                return GuanQiaCatalogue::FindEnemyOfFuBen(region, name) != nullptr;
            });
        };
        for (const string_view side : {"联盟", "部落"}) {
            if (!IsFor(side)) continue;
            std::set<std::string> prey;
            for (const Text& region : regions) prey.merge(PreyIn(region, side));
            for (const Text& name : MyTool::GetStringListByStr(names, true, '|'))
                Expect(prey.contains(std::string(name)) || waitsInFuBen(name), "：", side, "在 ", row->where,
                       " 打不到 ", name);
        }
    }
    // The sheet sends the player to any of the places.
    void ExpectPreyEverywhere(string_view names) {
        for (const Text& region : MyTool::GetStringListByStr(row->where)) {
            const auto isThere = [&](const Text& name) {
                return FindMonster(name, region) || GuanQiaCatalogue::FindEnemyOfFuBen(region, name);
            };
            Expect(std::ranges::any_of(MyTool::GetStringListByStr(names, true, '|'), isThere), "要的东西在 ", region,
                   " 没有人掉");
        }
    }
    bool IsFor(string_view side) const {
        return WorkTables::Find(row->name, side) == row && (row->side.empty() || row->side.ends_with(side));
    }
    static bool IsGoods(string_view name) { return bool(Goods_BaseManager::CreateGoodsBaseByName_base(name)); }

    // For each side a chain is a line without a fork or an end in the other side's hands.
    void CheckChain() {
        const string_view before = WorkTables::Before(*row), dungeon = WorkTables::DungeonBefore(*row);
        Expect(dungeon.empty() || Has("dungeons", dungeon), "没有 ", dungeon, " 这个副本");
        if (before.empty()) return;
        const auto rows = tables::works.FindAll(before);
        if (rows.empty()) return Expect(false, "前面没有 ", before, " 这个任务");
        const auto leads = [&](const WorkRow& each) {
            return row->side.ends_with(each.side) || each.side.starts_with("对");
        };
        const auto first = std::ranges::find_if(rows, leads);
        if (first == rows.end()) return Expect(false, "接在另一边的任务后面：", before);
        constexpr int kBelow = 2;  // further down again, and nobody could take it at its own level
        Expect(first->level <= row->level + kBelow, "是 ", row->level, " 级的，却要先做 ", first->level, " 级的 ",
               before);
        constexpr int kAbove = 5;  // it comes by itself: further up, and it would lie there for days
        Expect(row->level <= first->level + kAbove, "是 ", row->level, " 级的，却紧接着 ", first->level, " 级的 ",
               before);
        Expect(followed.emplace(before, row->side).second, "：", before, " 后面已经有任务了");
        size_t steps = 0;
        for (const WorkRow* each = row; each && steps <= kLongest; ++steps) {
            const string_view name = WorkTables::Before(*each);
            each = name.empty() ? nullptr : &tables::works.FindAll(name).front();
        }
        Expect(steps <= kLongest, "这一串太长，或者绕回来了");
    }

    void CheckFragment(string_view wName, string_view side, string_view letter) {
        row = tables::works.Find(wName);
        const auto isTheirs = [&](const WorkRow& each) { return each.side.empty() || each.side.ends_with(side); };
        Expect(std::ranges::any_of(tables::works.FindAll(wName), isTheirs), "有圣器的碎片，", side, "却接不到");
        Expect(row->done.find(Str("“", letter, "”")) != row->done.npos, "有圣器的碎片，却没说上头是“", letter, "”字");
    }

    void CheckReward() {
        if (row->reward.empty()) return;
        const string_view name = row->reward.substr(0, row->reward.rfind('_'));
        const bool isNamed = Has("named_equipment", row->reward);
        Expect(isNamed || IsGoods(name) || IsGoods(row->reward) || name == "配方", "的奖励不存在：", row->reward);
    }

    void CheckTexts() {
        Expect(!row->offer.empty() && !row->done.empty(), "没有写完：要有描述，也要有交任务时的话");
        Expect(row->done.find('|') == row->done.npos || (row->kind == "对话" && !row->needs.empty()),
               "的话用 | 隔成两段：只有跟别人说完再回来交的才有两段");
        Expect(Letters(row->name).size() >= 2 && Letters(row->name).size() <= 15, "的名字要有 2 到 15 个字");
        Expect(row->name.find_first_of("_,|#<>") == row->name.npos, "的名字含有不能用的符号");
        for (const string_view text : {row->offer, row->done}) {
            const string_view known = texts.emplace(text, row->name).first->second;
            Expect(text.empty() || known == row->name, "的话和别处一样：", text.substr(0, 60));
            for (size_t at = 0; (at = text.find_first_of("{<$", at)) != text.npos; ++at)
                Expect(text.substr(at).starts_with(kMe), "的话里只能有 {我}：", text.substr(at, 30));
        }
    }

    void Count() {
        const bool isOfBoth = tables::works.FindAll(row->name).size() > 1;
        figures.Count(row->kind, "任务");
        figures.Count(isOfBoth ? "两边各有一份" : row->side.empty() ? "两边都能接" : row->side, "的任务");
        figures.Count("难度", row->difficulty, "的任务");
        figures.Count(row->level / 10 * 10, "级起的任务");
        if (WorkTables::From(*row).region.empty()) figures.Count("没有人发布的任务");
    }

    static constexpr size_t kLongest = 15;
    TableBase::Faults& faults;
    Figures& figures;
    const WorkRow* row = nullptr;
    std::set<std::pair<string_view, string_view>> followed;
    std::map<string_view, string_view> texts;  // and whose they are: both sides may hear the same of one work
    std::map<string_view, string_view> wantedBy;
};

}  // namespace

void CheckWorks(TableBase::Faults& faults, Figures& figures) { WorkCheck(faults, figures).Run(); }
