/*
 * Covers the life of a formation: buying a ready-made one, making one from a plan, raising its
 * level and rolling its attributes anew. The fixtures build on each other: Formations gives level
 * and money, Makers adds money and helpers for goods, Rolls adds an owned formation and materials.
 * Actions run through Do(), where an empty string is success and other text is the refusal. The
 * tests then compare money and goods to show that a refusal costs nothing.
 */
#include "model/ZhenFa.h"

#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "core/Random.h"
#include "game/Slot.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/player/UserSettings.h"
#include "game/skills/ZhenFaManager.h"
#include "game/skills/ZhenFaNingLian.h"
#include "model/Goods.h"
#include "model/Skill.h"

namespace {

class Formations : public Slot {
protected:
    Formations() {
        UserManager::ReadUserSetList();
        CunDangManager::ReadList<&CunDang::list_zhenfa>();
        // Level 30 is the lowest that may buy, and 6000 pays for the formation at 5000 with 1000
        // left over.
        currCunDang.currUserObj->ULevel_jindu = 30;
        currCunDang.currUserObj->UMoney = 6000;
    }
};

TEST_F(Formations, AreBoughtOnceAndOnlyByThoseWhoCanPay) {
    EXPECT_EQ(ZhenFaManager::GouMaiTongYongZhenFa("二阶通用阵法", 2, 5000).Do(), "");
    EXPECT_EQ(currCunDang.currUserObj->UMoney, 1000);
    const ZhenFa& bought = *currCunDang.list_zhenfa[0];
    EXPECT_EQ(bought.ZShuXingName_fu, "物伤");
    EXPECT_GT(bought.ZShuXing_fu, 0);
    EXPECT_EQ(bought.ZShuXing_ciyao, 0);
    EXPECT_EQ(bought.ZSkillName1, "幻影杀手");

    // The 1000 left would not pay for it either, so this answer shows that ownership is checked
    // before money.
    EXPECT_TRUE(ZhenFaManager::GouMaiTongYongZhenFa("二阶通用阵法", 2, 5000).Do().starts_with("已经拥有阵法"));
    EXPECT_TRUE(ZhenFaManager::GouMaiTongYongZhenFa("三阶通用阵法", 3, 20000).Do().starts_with("钱不够"));
    // The price of 1000 could be paid exactly, so the level alone is what refuses.
    currCunDang.currUserObj->ULevel_jindu = 29;
    EXPECT_EQ(ZhenFaManager::GouMaiTongYongZhenFa("一阶通用阵法", 1, 1000).Do(), "需要主角升到30级或以上");
    EXPECT_EQ(currCunDang.currUserObj->UMoney, 1000);
}

TEST_F(Formations, ANewRollTellsWhatItChanged) {
    ZhenFaManager::AddZhenFa(New<ZhenFa>({.ZId = "a",
                                          .ZName = "雁行",
                                          .ZShuXingName_zhu = "血量",
                                          .ZShuXing_zhu = 10,
                                          .ZSkillName1 = "连击",
                                          .ZLevel = 1,
                                          .ZPinJie = 4,
                                          .ZQianLi = 0.1f}));
    // Only the fields named here are set. The missing ZSkillName1 therefore counts as a lost
    // skill, while the missing name must not wipe out the old one.
    const ZhenFa fresh = {.ZShuXing_zhu = 7, .ZSkillName2 = "破盾", .ZQianLi = 0.12f};
    const std::string report = ZhenFaManager::ChongZhiZhenFa("a", fresh);
    // The report gives differences: 7 - 10 = -3 in red and 0.12 - 0.1 = +0.02 in green.
    for (const char* part : {"血量：<color=red>-3", "潜力：<color=#006000>+0.02", "丢失了技能《<color=blue>连击",
                             "新增了技能《<color=blue>破盾"})
        EXPECT_NE(report.find(part), std::string::npos) << part << " in " << report;
    EXPECT_EQ(ZhenFaManager::GetZhenFaObjById("a")->ZShuXing_zhu, 7);
    EXPECT_EQ(ZhenFaManager::GetZhenFaObjById("a")->ZName, "雁行");
}

// --- Made and raised ---

class Makers : public Formations {
protected:
    Makers() { currCunDang.currUserObj->UMoney = 100000; }
    static void Give(std::string_view name, int count) {
        Change<&CunDang::list_goods_baoguo>().push_back(GoodsManager::CreateGoodsObjByGNameBase(name, count));
    }
    static int Count(std::string_view name) { return GoodsManager::GetGoodsCountByName(name); }
    // The default cells are five different pairs, which is what a valid plan needs, so each test
    // spoils just the part it is about.
    static ZhenFa Plan(std::string_view name, std::string_view cells = "1_2,1_4,3_1,3_5,4_3") {
        return {.ZName = name,
                .ZPosition_str = cells,
                .ZShuXingName_zhu = "神圣伤",
                .ZShuXingName_fu = "混乱抗性",
                .ZShuXingName_ciyao = "格挡"};
    }
};

TEST_F(Makers, AFormationIsMadeAfterThePlayersPlan) {
    Give("封印之石", 1);
    Give("异变之石", 3);
    Give("魔光碎片", 15);
    const auto make = [](const ZhenFa& plan) { return ZhenFaManager::NingLian(plan).Do(); };
    EXPECT_EQ(make(Plan("")), "阵法名称不能为空");
    // These have 2 and 8 characters. Counting UTF-8 bytes would let the first through, as it has 6
    // of them.
    for (const char* name : {"灯火", "灯火可亲灯火可亲"})
        EXPECT_EQ(make(Plan(name)), "阵法名称长度必须在3到7个字符之间");
    // The third case lists five cells but names 3_5 twice, so repeated cells must count once.
    for (const char* cells : {"", "1_2,1_4,3_1,3_5", "1_2,1_4,3_1,3_5,3_5", "1_2,1_4,3_1,3_5,4_3,4_4"})
        EXPECT_EQ(make(Plan("灯火可亲", cells)), "阵眼位置必须是5") << cells;
    // Only 不灭精华 is missing. The count below shows that nothing is taken until all the materials
    // are found to be there.
    EXPECT_EQ(make(Plan("灯火可亲")), "所需要材料不足！");
    EXPECT_EQ(Count("魔光碎片"), 15);

    Give("不灭精华", 25);
    EXPECT_EQ(make(Plan("灯火可亲")), "");
    EXPECT_EQ(currCunDang.currUserObj->UMoney, 90000);
    // 20 of the 25 are used, and the money falls by 10000.
    EXPECT_EQ(Count("不灭精华"), 5);
    EXPECT_EQ(Count("封印之石") + Count("异变之石") + Count("魔光碎片"), 0);
    const ZhenFa& made = *currCunDang.list_zhenfa[0];
    EXPECT_EQ(made.ZPosition_str, "1_2,1_4,3_1,3_5,4_3");
    EXPECT_EQ(made.ZPinJie * 10 + made.ZLevel, 41);
    EXPECT_TRUE(made.ZShuXing_zhu > 0 && made.ZShuXing_fu > 0 && made.ZShuXing_ciyao > 0);
    // The materials are used up by now, so this answer proves that the name is checked before
    // them. The same holds for the upper limit below.
    EXPECT_EQ(make(Plan("灯火可亲")), "当前阵法名称已存在！");

    while (currCunDang.list_zhenfa.size() < 20)
        ZhenFaManager::AddZhenFa(New<ZhenFa>({.ZName = Str(currCunDang.list_zhenfa.size())}));
    EXPECT_EQ(make(Plan("别回头")), "当前已经达到可拥阵法的上限！");
}

TEST_F(Makers, EveryAttributeThatIsOfferedIsWorthSomething) {
    // Each offered name is rolled as the main attribute, which catches a name in the lists that
    // has no values behind it.
    for (const char* list : ZhenFaManager::kShuXing)
        for (const Text& name : MyTool::GetStringListByStr(list))
            EXPECT_GT(ZhenFaManager::CreateOneZhenFa("", 4, "", {name}, {}, 1)->ZShuXing_zhu, 0) << name;
}

TEST_F(Makers, ALevelCostsMoreEachTimeUpToTheSixth) {
    ZhenFaManager::AddZhenFa(New<ZhenFa>({.ZId = "a", .ZName = "雁字回头", .ZLevel = 5}));
    // These are the exact amounts for going from level 5 to 6, so all four must end at zero.
    for (const auto& [name, count] : {std::pair{"五阶强化石", 1}, {"异变之石", 5}, {"魔光碎片", 10}, {"不灭精华", 20}})
        Give(name, count);
    EXPECT_EQ(ZhenFaManager::ShengJi("a").Do(), "");
    EXPECT_EQ(ZhenFaManager::GetZhenFaObjById("a")->ZLevel, 6);
    EXPECT_EQ(currCunDang.currUserObj->UMoney, 95000);
    EXPECT_EQ(Count("五阶强化石") + Count("异变之石") + Count("魔光碎片") + Count("不灭精华"), 0);
    // Goods are gone too, but the level limit has to be the reason given.
    EXPECT_EQ(ZhenFaManager::ShengJi("a").Do(), "阵法不能再提升了");
}

// --- New rolls ---

class Rolls : public Makers {
protected:
    Rolls() {
        Random::Rules().SetSeed(1);  // what is given lasts for some fifty rolls
        ZhenFaManager::AddZhenFa(ZhenFaManager::CreateOneZhenFa_SuiJi("雁字回头", 4, "1_3", {"物伤", "护甲", "追击"}));
        // One roll costs 1, 2 and 4 of these and 2000 in money, so goods and money all run out
        // after exactly 50 rolls.
        Give("不稳定的激发器", 50);
        Give("异变之石", 100);
        Give("大地精华", 200);
    }
    static ZhenFa& Owned() { return *currCunDang.list_zhenfa[0]; }
    // A wish holds the minimum values to reach and the highest number of rolls to try. ChongZhi
    // writes its outcome back into the same object.
    static Ref<ZhenFaChongZhi> Wish(int most, const ZhenFa& least = {}, int skillCount = 0) {
        return New<ZhenFaChongZhi>({.zId = Owned().ZId, .least = least, .skillCount = skillCount, .most = most});
    }
    static std::string Held() {
        return Str(currCunDang.currUserObj->UMoney, " ", Count("不稳定的激发器"), " ", Count("异变之石"), " ",
                   Count("大地精华"));
    }
};

TEST_F(Rolls, TheFirstOneThatIsGoodEnoughStaysAndOnlyWhatWasRolledIsPaid) {
    // Nothing is asked for, so the first roll is good enough and just one of the 20 allowed is
    // paid.
    const auto any = Wish(20);
    EXPECT_EQ(ZhenFaManager::ChongZhi(any).Do(), "");
    EXPECT_EQ(any->rolled, 1);
    EXPECT_EQ(Held(), "98000 49 98 196");

    const auto wish = Wish(20, {.ZQianLi = 0.15f});
    while (!wish->isFound) {
        // The counter is set back so that the next run starts afresh. The assertion also ends the
        // loop: once the materials run out, Do() returns a message.
        wish->rolled = 0;
        ASSERT_EQ(ZhenFaManager::ChongZhi(wish).Do(), "");
    }
    EXPECT_GE(Owned().ZQianLi, 0.15f);
    EXPECT_EQ(Owned().ZName, "雁字回头");
    EXPECT_NE(wish->report.find("重置成功"), std::string::npos);
}

TEST_F(Rolls, AVainRunIsPaidAndChangesNothing) {
    // A recognisable value, so that a roll kept by mistake would show.
    Owned().ZShuXing_zhu = 1;
    // The goods last for 50 rolls, and asking for 51 is refused before any is made. The totals
    // below confirm that it cost nothing.
    EXPECT_TRUE(ZhenFaManager::ChongZhi(Wish(51)).Do().starts_with("不稳定的激发器不足"));
    const auto wish = Wish(20, {.ZSkillName1 = "痛苦压制"});  // no roll ever has it
    // A run without luck is still a success for Do(); that nothing was found is told by isFound
    // and the report.
    EXPECT_EQ(ZhenFaManager::ChongZhi(wish).Do(), "");
    EXPECT_FALSE(wish->isFound);
    // Twenty rolls took 40000 in money and 20, 40 and 80 of the goods.
    EXPECT_EQ(Held(), "60000 30 60 120");
    EXPECT_EQ(Owned().ZShuXing_zhu, 1);
    EXPECT_NE(wish->report.find("第<color=blue>20</color>重置没能"), std::string::npos) << wish->report;
}

}  // namespace
