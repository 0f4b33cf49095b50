// Who stands where, and who is whose.
#include "battle/Board.h"

#include <gtest/gtest.h>

#include "battle/Bout.h"
#include "battle/Fire.h"
#include "model/FireModel.h"
#include "model/Hero.h"
#include "model/TanSuo.h"

namespace {

class BoardTest : public testing::Test {
protected:
    // Places the unit directly, without asking for a free cell, so a test can choose the cell and
    // even put two units on one. An empty owner makes a unit of its own, a hero id a summon.
    Unit& Add(std::string_view side, int row, int column, std::string_view owner = {}) {
        FireModel model = ModelOf(side);
        model.HRowNum = row;
        model.HColNum = column;
        model.HFromHeroId = owner;
        return board.LoadOne_HeroFireModel(model);
    }
    // Each call takes the hero from a run created for it, and starts it with full hit points. The
    // cell is left for the caller to set.
    FireModel ModelOf(std::string_view side, int zhanWei = 1) {
        const auto hero = CreateRun({.own = "狼"})->THeroList_wo[0];
        hero->HZhanWei = zhanWei;
        const int xue = hero->HShuXingObj->HXue;
        return {.HGuanXi = side, .HXue_curr = xue, .HObj = hero};
    }

    Ref<TanSuo> run = CreateRun({});
    FireView nobody;
    // Built from run and nobody, so it must be declared after them; board in turn refers into it.
    Fire fire{*run, 1, nobody};
    Board& board = fire.board;
};

}  // namespace

TEST_F(BoardTest, NewcomersTakeTheFirstFreeCellOfTheirRows) {
    struct Case {
        std::string_view side;
        int zhanWei, row, column;
    };
    // The cases build on each other, as each unit stays on the board. The second asks for the same
    // row as the first, finds column 3 taken and gets column 2.
    for (const auto& [side, zhanWei, row, column] :
         {Case{"敌", 2, 3, 3}, {"敌", 2, 3, 2}, {"敌", 1, 4, 3}, {"我", 4, 8, 3}}) {
        FireModel model = ModelOf(side, zhanWei);
        ASSERT_TRUE(board.ShenQingZuoBiao(model));
        EXPECT_EQ(std::pair(model.HRowNum, model.HColNum), std::pair(row, column));
        board.LoadOne_HeroFireModel(model);
    }
}

TEST_F(BoardTest, TheFallenBlockTheirCellUntilTheyLeave) {
    Unit& unit = Add("敌", 4, 3);
    const UnitId id = unit.id;
    unit.DoSiWang(nullptr);
    EXPECT_EQ(board.Getone_hero_prefabByZuoBiao(4, 3), nullptr);
    // This check takes the column first and then the row, the other way round from the lookup
    // above: both mean row 4, column 3.
    EXPECT_TRUE(board.CheckZuoBiaoJiZhanYong(3, 4));
    board.Delone_hero_prefab(unit);
    EXPECT_FALSE(board.CheckZuoBiaoJiZhanYong(3, 4));
    EXPECT_EQ(board.Find(id), nullptr);
    board.ClearLeft();
    EXPECT_NE(Add("敌", 4, 3).id, id);  // in the same place, with a life of its own
    // The old id must not lead to the newcomer, even though it stands on the same cell.
    EXPECT_EQ(board.Find(id), nullptr);
}

TEST_F(BoardTest, WhomThePlayerLooksAtIsSeenAlsoWhenItHasLeft) {
    Unit& unit = Add("敌", 4, 3);
    // Copied as a string, because the unit is gone by the time it is compared.
    const std::string hId(unit.HId());
    board.Watch(unit.id);
    board.Delone_hero_prefab(unit);
    board.ClearLeft();
    Add("敌", 4, 3);
    ASSERT_TRUE(board.Watched());
    EXPECT_EQ(board.Watched()->HId(), hId);
    board.Watch({});
    EXPECT_FALSE(board.Watched());
}

TEST_F(BoardTest, UnitsChangePlacesWithinTheirHalf) {
    Unit &one = Add("我", 5, 1), &other = Add("我", 6, 2);
    // Moves name the column first: row 4 lies in the enemy's half, and column 1, row 5 is where
    // the unit already stands. Both are refused, while the occupied cell at column 2, row 6 leads
    // to an exchange.
    EXPECT_FALSE(board.TryMoveHeroGameObj(one, 1, 4, true));
    EXPECT_FALSE(board.TryMoveHeroGameObj(one, 1, 5, true));
    EXPECT_TRUE(board.TryMoveHeroGameObj(one, 2, 6, false));
    EXPECT_EQ(board.Getone_hero_prefabByZuoBiao(6, 2), &one);
    EXPECT_EQ(board.Getone_hero_prefabByZuoBiao(5, 1), &other);
    const Unit& late = Add("我", 5, 1);  // on the same cell
    EXPECT_TRUE(board.TryMoveHeroGameObj(other, 3, 7, false));
    // Two units shared this cell; when one moves off, the lookup must still find the other.
    EXPECT_EQ(board.Getone_hero_prefabByZuoBiao(5, 1), &late);
}

TEST_F(BoardTest, AttacksSeekTheNearestColumnAndItsFront) {
    Unit& me = Add("我", 5, 3);
    Unit &back = Add("敌", 1, 1), &front = Add("敌", 3, 1);
    Add("敌", 4, 5);
    // Columns 1 and 5 are both two away from column 3, and column 1 wins. Within it row 3 is the
    // enemy's front, which 逆位 turns round to row 1.
    EXPECT_EQ(me.GetKeGongJiHeroClassList(Way::顺位), Units{&front});
    EXPECT_EQ(me.GetKeGongJiHeroClassList(Way::逆位), Units{&back});
}

TEST_F(BoardTest, TrueSightLooksPastSummonsButTakesTheNearestBeforeWhoHides) {
    Unit& me = Add("我", 5, 3);
    Unit& owner = Add("敌", 1, 5);
    Unit& summon = Add("敌", 4, 3, owner.HId());
    me.registry.Set(B::真视之眼, 1);
    // The summon stands straight ahead in column 3, yet the owner two columns away is chosen. Once
    // the owner hides, the summon is taken after all.
    EXPECT_EQ(me.GetKeGongJiHeroClassList(Way::顺位), Units{&owner});
    owner.AddState({.type = K::隐身, .name = "隐身", .seconds = 9});
    EXPECT_EQ(me.GetKeGongJiHeroClassList(Way::顺位), Units{&summon});
}

TEST_F(BoardTest, ASummonKnowsItsOwnerAlsoWhenThatHasLeft) {
    Unit& owner = Add("我", 5, 1);
    const Unit& summon = Add("我", 5, 2, owner.HId());
    EXPECT_EQ(summon.GetFrom(), &owner);
    board.Delone_hero_prefab(owner);
    EXPECT_EQ(summon.GetFrom(), nullptr);
    // The owner's id stays with the summon, so it still counts as one when the owner can't be
    // found.
    EXPECT_TRUE(summon.CheckIsZhaoHuanWu());
}

TEST_F(BoardTest, UnitsArePickedByCondition) {
    Unit& me = Add("我", 5, 1);
    Unit &hurt = Add("我", 5, 2), &other = Add("我", 6, 2);
    hurt.xue /= 2;
    EXPECT_EQ(me.GetClassListByTiaoJian_Wo({.pick = Pick::最低血量百分比}), Units{&hurt});
    // Asking for nine returns the two there are, fullest first, without the unit that asks.
    EXPECT_EQ(me.GetClassListByTiaoJian_Wo({.pick = Pick::最多血量, .count = 9, .isPaiChuSelf = true}),
              (Units{&other, &hurt}));
    EXPECT_TRUE(me.GetClassListByTiaoJian_Di({.pick = Pick::随机}).empty());
    EXPECT_TRUE(me.CheckJiFangNeedZhiLiao());
    // Both stand in column 2, and row 5 lies before row 6.
    EXPECT_EQ(other.GetHeroList_ShenQian(), Units{&hurt});
}
