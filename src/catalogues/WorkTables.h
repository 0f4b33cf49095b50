// The table of works: content/works.MAP.tsv, in which a chain of works stands in its order.
#pragma once

#include <vector>

#include "catalogues/Figures.h"
#include "catalogues/Table.h"

struct WorkRow {
    std::string_view name, kind;
    // Who may take it: "联盟" or "部落"; none: both. A name that both sides know, each in its own way, has a row for
    // each; in one that is open to both, a row for one side begins with "对".
    std::string_view side;
    int level = 0, difficulty = 1;
    // People, who are known by their names. No giver: it begins with a scroll or follows another work; "任务卷轴": with
    // a scroll, and its sheet says so. Not handed in elsewhere: to its giver. "?树洞@老河湾" is no person, but a thing
    // that is only there for this work.
    std::string_view from, to;
    // The work before it; "+": the one above; "副本=死信库": a dungeon that was cleared.
    std::string_view after;
    std::string_view where;        // the regions in which it is done
    std::string_view needs;        // see WorkNeed
    std::string_view reward;       // see GoodsManager::CreateJiangLi
    std::string_view battle;       // of a clearing: what one finds there, "|" and what its leader says
    std::string_view offer, done;  // "{我}" stands for the hero's name.
};

// What a work asks for, joined by ",": "鼠尾*5:偷麦硕鼠|坡顶寒鸦@60" are five tails, which fall from either monster in
// 60 of 100 cases.
//
//     猎杀 偷麦硕鼠*8          夺取 鼠尾*5:偷麦硕鼠@60     清剿 麻袋:强盗=“筛子”阿六 (the leader's model and name)
//     运送 磨盘的轴            开启 怪味粉末:可疑的桶       收集 铁矿石*20
//     索取 借据:镇长·康老磨    捕捉 濒死的科多兽            护送 人类战士*50
//     对话 (whom to talk to, if it is not who takes it back; `done` is then "their reply|what the other says to it")
//
// Who is hunted may wait in a dungeon of `where`, too.
//
// Who is led is the giver, by their model, or somebody else (狮鹫=阿灰, 人类战士=余婶:人型12004 with a face of her
// own), who wants to arrive with 50 percent of their life. A beast is caught in `where`. Where a delivery has one, a
// beast is delivered.
struct WorkNeed {
    std::string_view what, source;  // sources are joined by "|"
    int count = 1, chance = 100;
};
std::vector<WorkNeed> ReadNeeds(std::string_view needs);

// A work that begins with a scroll from a fight.
struct WorkScroll {
    std::string_view map;
    std::string_view regions;  // joined by ","; none: anywhere on the map
    std::string_view work, picture, name;
};

// A bounty that one person gives, again and again.
struct BountyRow {
    std::string_view name, from, faction, boss, trophy;
    std::string_view reward;  // "藏宝图_9,传送卷轴_倒旗湾"
    std::string_view offer, done;
};

// A link of a ring of works; in its texts "[目标NPC]" and the like stand for people and places.
struct RingRow {
    std::string_view name, kind, goods, offer, reply;
    int difficulty = 1;
};

struct Place {
    std::string_view region, name;
    bool isClue = false;
};

namespace tables {
extern const Table<WorkRow> works;
extern const Table<WorkScroll> scrolls;
extern const Table<BountyRow> bounties;
extern const Table<RingRow> ringWorks;
}  // namespace tables

namespace WorkTables {

const WorkRow* Find(std::string_view wName, std::string_view side);  // as players of that side know it
std::string_view Before(const WorkRow& row);                         // empty: it begins a chain
std::string_view DungeonBefore(const WorkRow& row);                  // empty: nobody has to clear one
const WorkRow* After(const WorkRow& row, std::string_view side);     // null: it ends one
Place From(const WorkRow& row);
Place To(const WorkRow& row);
std::string_view Map(const WorkRow& row);      // where it begins
std::string_view Faction(const WorkRow& row);  // who thanks the player; empty: nobody, for some works of both sides
std::string_view RegionOfPerson(std::string_view name);  // empty: nobody of that name
std::string_view FaceOfPerson(std::string_view name);
std::string_view Reply(const WorkRow& row);    // of whom one talks to; empty: no talk
std::string_view Closing(const WorkRow& row);  // what is said as it is handed in; empty: all was said
std::string Encounter(const WorkRow& row);     // its key; empty: it has none
bool IsForBeasts(const WorkRow& row);

}  // namespace WorkTables

// For the build: whether each work can be done by those who may take it.
void CheckWorks(TableBase::Faults& faults, Figures& figures);
