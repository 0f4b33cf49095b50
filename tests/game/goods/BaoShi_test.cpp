// Gems and stones: their box, the furnace, and what becomes of them there.
#include <algorithm>
#include <map>

#include "core/Random.h"
#include "core/Tints.h"
#include "game/Slot.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsBaoShi.h"
#include "game/goods/GoodsBaoShiHeCheng.h"
#include "game/goods/GoodsCreate.h"
#include "game/player/UserSettings.h"
#include "game/player/YouJianModelManager.h"
#include "model/Goods.h"
#include "model/User.h"
#include "model/YouJianModel.h"

namespace {

using GoodsManager::GoodsList;

// The fixture drives GoodsManager against the save slot that Slot sets up. Tests put goods
// straight into the bag, build an Action, run it with Do() and compare the bag and the box as
// text. An empty string from Do() means success, any other text is the refusal shown to the
// player. The seed makes random results repeat from run to run.
class BaoShi : public Slot {
protected:
    BaoShi() {
        UserManager::ReadUserSetList();
        Random::Rules().SetSeed(7);
        currCunDang.currUserObj->UMoney = 100000;
    }
    // "初级红色宝石" a number of times, "二阶技能石·火球术" once, into the bag.
    static Ref<Goods> Give(std::string_view what, int count = 1) {
        // Without a dot, find gives npos and substr takes the whole text as the base name. The dot
        // takes several bytes in UTF-8, so the skill begins after its full length, not one byte
        // later.
        const size_t dot = what.find("·");
        const auto given = GoodsManager::CreateGoodsObjByGNameBase(what.substr(0, dot), count);
        if (dot != what.npos) given->GFuJiaMsg = what.substr(dot + std::string_view("·").size());
        // The push goes past AddGoodsList, which would put gems into the box, and past stacking
        // too. Two calls with the same name leave two separate stacks. The object in the bag is
        // the one returned, so a test can hand it on to the furnace.
        currCunDang.list_goods_baoguo.push_back(given);
        return given;
    }
    static GoodsList& Bag() { return currCunDang.list_goods_baoguo; }
    // "二阶技能石·火球术 3": everything there, sorted.
    static std::string Show(const GoodsList& list) {
        // Stacks of the same name and skill are summed, so this text can't tell one stack from
        // two. The map sorts by the bytes of the names, not by grade: 三阶 comes before 二阶, and 中级
        // before 初级. Expected strings have to keep that order.
        std::map<std::string, int> counts;
        for (const auto& gObj : list)
            counts[gObj->GName + (gObj->GFuJiaMsg.empty() ? "" : "·" + gObj->GFuJiaMsg)] += gObj->GCount;
        return Show(counts);
    }
    // Besides the text, this checks the box itself: a name and skill may have just one entry, and
    // the stored type must agree with GetBaoShiType. That is why the count is assigned here and
    // not added up as in Show.
    static std::string ShowBox() {
        std::map<std::string, int> counts;
        for (const auto& entry : currCunDang.list_baoshi_cangku) {
            const std::string name = entry->GName + (entry->GSkillName.empty() ? "" : "·" + entry->GSkillName);
            EXPECT_FALSE(counts.contains(name)) << "one entry for each";
            EXPECT_EQ(entry->GType, GoodsManager::GetBaoShiType(entry->GName));
            counts[name] = entry->GCount;
        }
        return Show(counts);
    }

private:
    static std::string Show(const std::map<std::string, int>& counts) {
        std::string text;
        for (const auto& [name, count] : counts) text += Str(text.empty() ? "" : ", ", name, " ", count);
        return text;
    }
};

TEST_F(BaoShi, TheBoxTakesGemsAndStonesWithASkill) {
    const auto red = Give("初级红色宝石", 7), more = Give("初级红色宝石", 2), fire = Give("二阶技能石·火球术"),
               fire2 = Give("二阶技能石·火球术"), cold = Give("二阶技能石·寒冰箭"), bare = Give("二阶技能石"),
               drill = Give("开孔石", 3);
    // One unfit piece spoils the whole list: the red gems beside a skill stone without a skill are
    // refused too. An empty list and the drill stones get the same answer.
    for (const auto& refused : {GoodsList{}, GoodsList{red, bare}, GoodsList{drill}})
        EXPECT_EQ(GoodsManager::AddGoodsBaoShi(refused).Do(), "找不到可操作的宝石！");
    // Storing costs 50 gold a piece, not a stack: 7 + 2 gems and 3 skill stones make 12 pieces, so
    // 600 gold. The purse starts one short, at 599.
    currCunDang.currUserObj->UMoney = 12 * 50 - 1;
    const Action storing = GoodsManager::AddGoodsBaoShi({red, more, fire, fire2, cold});
    EXPECT_EQ(storing.Do(), Str("金币不够，需要 ", Blue(600), " 金币"));
    // The same Action is run again after one more coin. Gold is judged when Do() runs, not when
    // the Action is built, and exactly 600 is enough.
    ++currCunDang.currUserObj->UMoney;
    EXPECT_EQ(storing.Do(), "");
    EXPECT_EQ(currCunDang.currUserObj->UMoney, 0);
    EXPECT_EQ(Show(Bag()), "二阶技能石 1, 开孔石 3");
    EXPECT_EQ(ShowBox(), "二阶技能石·寒冰箭 1, 二阶技能石·火球术 2, 初级红色宝石 9");

    // What is found goes there too, but for what it can't keep.
    GoodsManager::AddGoodsList({GoodsManager::CreateGoodsObjByFuZhuShi("暴击增强", 1),
                                GoodsManager::CreateGoodsObjByGNameBase("一阶辅助石", 1),
                                GoodsManager::CreateGoodsObjByGNameBase("一阶强化石", 5)});
    // The auxiliary stone without a skill stays in the bag, just as the bare skill stone did. The
    // one with a skill and the five strengthening stones went into the box without passing through
    // the bag.
    EXPECT_EQ(Show(Bag()), "一阶辅助石 1, 二阶技能石 1, 开孔石 3");
    EXPECT_EQ(ShowBox(),
              "一阶强化石 5, 一阶辅助石·暴击增强 1, 二阶技能石·寒冰箭 1, 二阶技能石·火球术 2, 初级红色宝石 9");
}

TEST_F(BaoShi, WhatFindsNoPlaceInTheBagComesByMail) {
    constexpr int kSlots = 60;
    // Counting from 1 gives 59 swords, which leaves a single free slot of the 60.
    for (int i = 1; i < kSlots; ++i) Give("制式长剑7");
    GoodsManager::AddBaoShi("二阶技能石", "火球术", 2);
    GoodsManager::AddBaoShi("初级红色宝石", "", 5);
    const auto stone = GoodsManager::CreateGoodsObjByJiNengShi("火球术", 2);
    // The list names the same stone three times while the box holds two. The whole request fails
    // and takes nothing, or the next line couldn't still get both out.
    EXPECT_EQ(GoodsManager::DelGoodsBaoShi({stone, stone, stone}).Do(), "数量校验失败");
    EXPECT_EQ(GoodsManager::DelGoodsBaoShi({stone, stone}).Do(), "");
    EXPECT_EQ(ShowBox(), "初级红色宝石 5");
    // The first stone takes the last slot, and the second finds the bag full and goes into a
    // letter. The entry that reached zero is gone from the box, not kept with a count of 0.
    EXPECT_EQ(Bag().size(), size_t(kSlots));
    ASSERT_EQ(currCunDang.list_youjian.size(), 1u);
    EXPECT_EQ(Show(currCunDang.list_youjian[0]->YGoodsList), "二阶技能石·火球术 1");
    Bag().erase(Bag().begin());
    YouJianModelManager::GetYouJianFuJianAll();
    EXPECT_EQ(ShowBox(), "二阶技能石·火球术 1, 初级红色宝石 5") << "the letter brings it back into the box";
}

TEST_F(BaoShi, TheFurnaceJudgesWhatLiesInIt) {
    // The verdict and the completeness are separate things. Four equal gems are still judged
    // "需要三个", but with gold 0 they can't be melted. The price follows the grade, not the number of
    // pieces: three first grade stones cost 600, and five equal or mixed third grade ones 1200.
    const struct {
        std::vector<std::pair<const char*, int>> pieces;
        const char* judged;
        int gold;               // 0: it isn't complete
        const char* made = "";  // where there is but one way
    } cases[] = {
        {{}, "需要三个", 0},
        {{{"一阶技能石·火球术", 1}, {"一阶技能石·火球术", 1}}, "需要三个", 0},
        {{{"一阶技能石·火球术", 1}, {"一阶技能石·火球术", 1}, {"一阶技能石·火球术", 1}},
         "需要三个",
         600,
         "二阶技能石·火球术 1"},
        {{{"一阶技能石·火球术", 1}, {"一阶技能石·火球术", 1}, {"一阶技能石·寒冰箭", 1}}, "需要五个", 0},
        {{{"三阶辅助石·暴击增强", 1},
          {"三阶辅助石·暴击增强", 1},
          {"三阶辅助石·暴击增强", 1},
          {"三阶辅助石·暴击增强", 1},
          {"三阶辅助石·格挡增强", 1}},
         "需要五个",
         1200},
        {{{"一阶技能石·火球术", 1}, {"二阶技能石·火球术", 1}}, "不可合成", 0},
        {{{"一阶技能石·火球术", 1}, {"一阶技能石·火球术", 1}, {"一阶技能石·火球术", 1}, {"一阶技能石·火球术", 1}},
         "不可合成",
         0},
        {{{"初级红色宝石", 3}}, "需要三个", 400, "中级红色宝石 1"},
        {{{"初级红色宝石", 4}}, "需要三个", 0},
        // From two stacks of one gem: both pay.
        {{{"高级红色宝石", 2}, {"高级红色宝石", 1}}, "需要三个", 800, "闪耀红色宝石 1"},
        {{{"初级红色宝石", 1}, {"初级红色宝石", 2}, {"初级绿色宝石", 2}}, "需要五个", 400},
        {{{"初级红色宝石", 1}, {"中级红色宝石", 2}}, "不可合成", 0},
    };
    for (const auto& [pieces, judged, gold, made] : cases) {
        Bag().clear();
        GoodsList furnace;
        for (const auto& [name, count] : pieces) furnace.push_back(Give(name, count));
        SCOPED_TRACE(Show(furnace));
        EXPECT_EQ(GoodsManager::GetPingGuResult(furnace).text, judged);
        // The Action is built before the purse is filled, so the 5000 set afterwards is what it
        // pays from. An incomplete mixture is refused with "不可合成", whatever the verdict said.
        const Action melting = GoodsManager::PinGuAndDoHeCheng(furnace);
        currCunDang.currUserObj->UMoney = 5000;
        EXPECT_EQ(melting.Do(), gold > 0 ? "" : "不可合成");
        EXPECT_EQ(currCunDang.currUserObj->UMoney, 5000 - gold);
        // A refusal must leave the bag as it was. With five pieces of mixed kinds the product is
        // drawn at random, so there it is checked merely that one item remains, which also shows
        // that the ingredients are gone.
        if (gold == 0) EXPECT_EQ(Show(Bag()), Show(furnace));
        else if (*made) EXPECT_EQ(Show(Bag()), made);
        else EXPECT_EQ(Bag().size(), 1u);
    }
}

TEST_F(BaoShi, OfFiveStonesEachCanComeOut) {
    int fires = 0;
    for (int i = 0; i < 400; ++i) {
        Bag().clear();
        GoodsList furnace;
        for (const char* skill : {"火球术", "火球术", "火球术", "火球术", "寒冰箭"})
            furnace.push_back(Give(Str("一阶技能石·", skill)));
        // Melting first grade stones costs 600, so the purse is set to exactly that before each
        // round.
        currCunDang.currUserObj->UMoney = 600;
        ASSERT_EQ(GoodsManager::PinGuAndDoHeCheng(furnace).Do(), "");
        fires += Bag()[0]->GFuJiaMsg == "火球术";
    }
    // Four of the five stones carry 火球术, so a fair draw gives 400 * 4 / 5 = 320. The standard
    // deviation is sqrt(400 * 0.8 * 0.2) = 8, which puts the margin of 35 beyond four of them.
    EXPECT_NEAR(fires, 320, 35);
}

TEST_F(BaoShi, EveryThreeOfAKindMeltAtOnce) {
    // One pass doesn't melt its own products: nine 火球术 stones give three of the second grade for 3
    // * 600 gold, and these three stay. Gems are counted by stack: stacks of 5 and 4 give one each
    // and leave 2 + 1, though nine together would be enough for three. Fourth grade stones don't
    // melt here.
    const struct {
        const char* type;
        std::vector<std::pair<const char*, int>> bag;  // stones so many times
        // "lines" holds the count of each entry in the list of gains, followed by a blank. Ten
        // gems in one stack give a single entry of 3, while three meltings of single stones give
        // three entries of 1.
        const char *left, *lines;
        int gold;
    } cases[] = {
        {"技能石",
         {{"一阶技能石·火球术", 9}, {"一阶技能石·寒冰箭", 2}},
         "一阶技能石·寒冰箭 2, 二阶技能石·火球术 3",
         "1 1 1 ",
         1800},
        {"技能石",
         {{"一阶技能石·火球术", 3}, {"二阶技能石·火球术", 3}},
         "三阶技能石·火球术 1, 二阶技能石·火球术 1",
         "1 1 ",
         1500},
        {"各色宝石", {{"初级红色宝石", 10}}, "中级红色宝石 3, 初级红色宝石 1", "3 ", 1200},
        {"各色宝石", {{"初级红色宝石", 5}, {"初级红色宝石", 4}}, "中级红色宝石 2, 初级红色宝石 3", "1 1 ", 800},
        {"辅助石",
         {{"四阶辅助石·暴击增强", 3}, {"一阶技能石·火球术", 3}},
         "一阶技能石·火球术 3, 四阶辅助石·暴击增强 3",
         "",
         0},
    };
    for (const auto& [type, bag, left, lines, gold] : cases) {
        Bag().clear();
        // Gems go in as one stack of the given count, stones as that many separate items.
        for (const auto& [name, count] : bag)
            if (std::string_view(name).ends_with("宝石")) Give(name, count);
            else
                for (int i = 0; i < count; ++i) Give(name);
        SCOPED_TRACE(Show(Bag()));
        const Action melting = GoodsManager::AutoHeChengAll(type);
        // The purse holds exactly the expected price, so ending at 0 proves both that it was
        // enough and that the full sum was taken.
        currCunDang.currUserObj->UMoney = gold;
        EXPECT_EQ(melting.Do(), gold > 0 ? "" : "没合成任何宝石");
        EXPECT_EQ(currCunDang.currUserObj->UMoney, 0);
        EXPECT_EQ(Show(Bag()), left);
        std::string counts;
        for (const auto& made : melting.gained->goods) counts += Str(made->GCount, " ");
        EXPECT_EQ(counts, lines);
    }
}

TEST_F(BaoShi, WhatIsLockedDoesNotMelt) {
    // The lock keeps the stack out of the list offered for the furnace as well as out of melting
    // everything at once, though three gems would be enough.
    Give("初级红色宝石", 3)->GIsLock = 1;
    EXPECT_TRUE(GoodsManager::GetRongLuGoodsList("各色宝石").empty());
    EXPECT_EQ(GoodsManager::AutoHeChengAll("各色宝石").Do(), "没合成任何宝石");
}

TEST_F(BaoShi, ThreeInTheBoxBecomeOneOfTheNextGrade) {
    // Each time takes three pieces: 9 held and 3 times leave nothing but three of the next grade,
    // 5 held and once leave two. Twice would need 6, so with 5 held nothing happens, not even the
    // one that was possible. An empty "box" stands for a refusal.
    const struct {
        const char *name, *skill;
        int held, times;
        const char* box;
    } cases[] = {
        {"一阶辅助石", "暴击增强", 9, 3, "二阶辅助石·暴击增强 3"},
        {"高级红色宝石", "", 5, 1, "闪耀红色宝石 1, 高级红色宝石 2"},
        {"一阶技能石", "火球术", 5, 2, ""},
        {"四阶技能石", "火球术", 9, 1, ""},  // takes a statue
        {"闪耀红色宝石", "", 9, 1, ""},
        {"二阶强化石", "", 9, 1, ""},
    };
    for (const auto& [name, skill, held, times, box] : cases) {
        SCOPED_TRACE(name);
        currCunDang.list_baoshi_cangku.clear();
        GoodsManager::AddBaoShi(name, skill, held);
        const std::string before = ShowBox();
        const std::string refusal = GoodsManager::DoHeChengForCangKu({.GName = name, .GSkillName = skill}, times).Do();
        EXPECT_EQ(refusal.empty(), *box != 0) << refusal;
        EXPECT_EQ(ShowBox(), *box ? box : before);
    }

    currCunDang.list_baoshi_cangku.clear();
    GoodsManager::AddBaoShi("四阶辅助石", "暴击增强", 4);
    // The statue is the price for the step from the fourth grade to the fifth. The first run lacks
    // it, the second takes three stones and one statue, and the third finds one stone left of four
    // and must leave the second statue alone.
    const Action rising = GoodsManager::DoXieShenJinJie({.GName = "四阶辅助石", .GSkillName = "暴击增强"});
    EXPECT_EQ(rising.Do(), "背包里缺少邪神雕塑！");
    Give("邪神雕塑", 2);
    EXPECT_EQ(rising.Do(), "");
    EXPECT_EQ(rising.Do(), "数量校验失败");
    EXPECT_EQ(ShowBox(), "五阶辅助石·暴击增强 1, 四阶辅助石·暴击增强 1");
    EXPECT_EQ(Show(Bag()), "邪神雕塑 1");
}

TEST_F(BaoShi, SkillStonesComeToCarryOtherSkills) {
    // This adds up all entries of a name whatever their skill, because the results are spread over
    // several skills.
    const auto count = [](std::string_view name) {
        int sum = 0;
        for (const auto& entry : currCunDang.list_baoshi_cangku)
            if (entry->GName == name) sum += entry->GCount;
        return sum;
    };
    GoodsManager::AddBaoShi("一阶技能石", "火球术", 60);
    GoodsManager::AddBaoShi("一阶强化石", "", 19);
    Give("一阶强化石", 1);  // not in the box
    // One turn takes three skill stones and one strengthening stone from the box. Twenty turns
    // need 60 and 20, but the box has 19 of the latter, and the one in the bag doesn't count.
    EXPECT_EQ(GoodsManager::DoSkillShiHeCheng("一阶技能石", "火球术", 20).Do(), "所需要的材料不够");
    GoodsManager::AddBaoShi("一阶强化石", "", 1);
    EXPECT_EQ(GoodsManager::DoSkillShiHeCheng("一阶技能石", "火球术", 21).Do(), "所需要的材料不够");

    const Action turning = GoodsManager::DoSkillShiHeCheng("一阶技能石", "火球术", 20);
    EXPECT_EQ(turning.Do(), "");
    EXPECT_EQ(count("一阶技能石"), 20);
    EXPECT_EQ(GoodsManager::GetBaoShiCount("一阶强化石"), 0);
    // All 60 stones are used up and 20 come back, none with the skill that was given away.
    EXPECT_FALSE(GoodsManager::GetBaoShi("一阶技能石", "火球术"));
    int gained = 0;
    for (const auto& gObj : turning.gained->goods) {
        // Gains are merged by skill: an entry has to match the whole count in the box, which would
        // fail if one skill were listed twice.
        EXPECT_EQ(GoodsManager::GetBaoShiCount("一阶技能石", gObj->GFuJiaMsg), gObj->GCount);
        gained += gObj->GCount;
    }
    EXPECT_EQ(gained, 20);
    // The text isn't needed here. The call is made for the checks inside ShowBox.
    ShowBox();
}

}  // namespace
