// What dungeons do to those who fight in them.
#include <gtest/gtest.h>

#include "battle/Bout.h"
#include "battle/Fire.h"
#include "catalogues/Skill_BaseManager.h"
#include "catalogues/Table.h"
#include "core/Numbers.h"
#include "model/Skill.h"
#include "model/TanSuo.h"

TEST(StageEvents, OneElementAloneKillsInAMinute) {
    const auto passives = (*std::ranges::find(TableBase::All(), "passives", &TableBase::Name))->Keys();
    int elements = 0;
    for (const std::string_view name : passives) {
        if (!name.starts_with("副本·")) continue;
        ++elements;
        const auto run = CreateRun({.own = "人类战士,人类圣骑士,人类牧师,人类法师,人类盗贼,人类猎人",
                                    .enemies = "训练假人,训练假人",
                                    .level = 60});
        run->TDicList_Msg[name] = ToText(Skill_BaseManager::CreateSkill_BeiDongByName(name, 1)->SValue);
        FireView nobody;
        Fire fire(*run, 1, nobody);
        while (fire.Tick() == Fire::Result::Fighting && fire.currTotFireTime < 60) {}
        const size_t standing = name == "副本·末日灾祸" ? 0 : 6;
        EXPECT_EQ(fire.board.Getone_hero_prefabListByGuanXi(Side::我).size(), standing) << name;
    }
    EXPECT_GT(elements, 20);
}
