/*
 * These tests follow affixes on their way from a piece of equipment into the store of spares and
 * from there onto another piece. A piece keeps its affixes in one string, parted by commas, while
 * spares are counted by name in the save. Special and set affixes can be taken off, three spares
 * of a kind can be turned into a different one, and a spare can replace an affix on a piece. The
 * strings are compared in full, so the order of the affixes counts as well.
 */
#include "core/Numbers.h"
#include "core/Random.h"
#include "game/Slot.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsCiZhui.h"
#include "game/goods/GoodsCreate.h"
#include "game/player/UserSettings.h"
#include "model/Goods.h"
#include "model/Skill.h"

namespace {

// Of these affixes "荆棘护甲" and "魔力波动" are special.
class CiZhui : public Slot {
protected:
    CiZhui() {
        UserManager::ReadUserSetList();
        Random::Rules().SetSeed(3);
        currCunDang.currUserObj->UMoney = 5000;
    }
    // Puts a piece of a chosen grade and a fixed level of 30 into the bag, with its affixes
    // written out by hand. An affix is a name and a number joined by an underscore, and some have
    // further fields after that.
    static Ref<Goods> Add(const char* name, int gPinZhi, const char* ciZhuiStr) {
        const auto piece = GoodsManager::CreateGoodsObjByGNameBase(name, 1);
        piece->GPinZhi = gPinZhi;
        piece->GObj_base->GLevel = 30;
        piece->GZhuangBeiMsg = New<ZhuangBei_Msg>({.GCiZhuiStr = ciZhuiStr});
        Change<&CunDang::list_goods_baoguo>().push_back(piece);
        return piece;
    }
    // Gives type, name and count without a gap, then a blank: "特殊荆棘护甲1 " is one special 荆棘护甲. The
    // order is that of the list.
    static std::string Spare() {
        std::string text;
        for (const auto& spare : currCunDang.list_goods_cizhui)
            text += Str(spare->CType, spare->CName, spare->CCount, " ");
        return text;
    }
    // The member pointer picks the field to print, so the helper serves any list whose items can
    // be dereferenced.
    template <class Items, class Member>
    static std::string Names(const Items& items, Member member) {
        std::string text;
        for (const auto& item : items) text += (*item).*member + " ";
        return text;
    }
    static int Gold() { return currCunDang.currUserObj->UMoney; }
};

TEST_F(CiZhui, OnlyTheChosenOneComesOff) {
    const auto sword = Add("制式长剑7", 2, "格挡增强_3,荆棘护甲_2,[种族]克制_4_x_龙,荆棘护甲_1");
    // An ordinary affix can't be taken off, and a locked piece gets the same answer.
    EXPECT_EQ(GoodsManager::DoTiQuZhuangBeiCiZhui(sword->GId, "格挡增强").Do(), "没找到可供提取的装备！");
    sword->GIsLock = 1;
    EXPECT_EQ(GoodsManager::DoTiQuZhuangBeiCiZhui(sword->GId, "荆棘护甲").Do(), "没找到可供提取的装备！");
    sword->GIsLock = 0;
    currCunDang.currUserObj->UMoney = 899;
    EXPECT_EQ(GoodsManager::DoTiQuZhuangBeiCiZhui(sword->GId, "荆棘护甲").Do(),
              "金币不够，需要 <color=blue>900</color> 金币");
    EXPECT_EQ(Str(Gold(), Spare()), "899");
    currCunDang.currUserObj->UMoney = 900;
    EXPECT_EQ(GoodsManager::DoTiQuZhuangBeiCiZhui(sword->GId, "荆棘护甲").Do(), "");
    // 荆棘护甲 was there twice, and just the last one, with the 1, comes off. What remains is written
    // back in reverse order.
    EXPECT_EQ(sword->GZhuangBeiMsg->GCiZhuiStr, "[种族]克制_4_x_龙,荆棘护甲_2,格挡增强_3");
    EXPECT_EQ(Str(Gold(), Spare()), "0特殊荆棘护甲1 ");
}

TEST_F(CiZhui, SeveralPiecesGiveAllTheyHave) {
    const auto sword = Add("制式长剑7", 3, "荆棘护甲_2,格挡增强_3,暴力抗拒·套_1"),
               axe = Add("制式战斧7", 3, "荆棘护甲_1");
    Add("制式战斧7", 2, "荆棘护甲_1");
    Add("制式战斧7", 4, "格挡增强_3");
    Add("制式战斧7", 4, "荆棘护甲_1")->GPosition = "a companion of old";
    // The number is the lowest grade to include: 1 lets in the two pieces of grade 3 and the one
    // of grade 2, 3 drops the latter. The grade 4 pieces are left out either way, one for having
    // no affix to take, the other for its position.
    EXPECT_EQ(GoodsManager::GetZhuangBeiListForTiQu(1).size(), 3u);
    const auto list = GoodsManager::GetZhuangBeiListForTiQu(3);
    EXPECT_EQ(list, (List<Ref<Goods>>{sword, axe}));
    EXPECT_EQ(GoodsManager::DoTiQuZhuangBeiCiZhui(List<Ref<Goods>>::Empty()).Do(), "没找到可供提取的装备！");

    // Three affixes at 900 each cost 2700. Unlike the single extraction, which refuses when gold
    // is short, this one goes through with 1000 and empties the purse.
    currCunDang.currUserObj->UMoney = 1000;
    const Action taking = GoodsManager::DoTiQuZhuangBeiCiZhui(list);
    EXPECT_EQ(taking.Do(), "");
    EXPECT_EQ(Str(Gold(), Spare()), "0套装暴力抗拒·套1 特殊荆棘护甲2 ") << "who has too little pays what there is";
    EXPECT_TRUE(taking.gained->text.ends_with("共花费金币 × <color=blue>2700</color></color>")) << "the whole price";
    EXPECT_EQ(sword->GZhuangBeiMsg->GCiZhuiStr, "格挡增强_3");
    EXPECT_EQ(axe->GZhuangBeiMsg->GCiZhuiStr, "");
}

TEST_F(CiZhui, ThreeOfAKindBecomeAnother) {
    GoodsManager::AddGoodsCiZhui("荆棘护甲", 8);
    // Eight spares make two groups of three and leave two over. Asking for a third group is
    // refused outright, not cut down to two.
    EXPECT_EQ(GoodsManager::GetSuiJiCiZhuiMaxCount("荆棘护甲"), 2);
    EXPECT_EQ(GoodsManager::DoSuiJiCiZhui("荆棘护甲", 3).Do(), "无法执行随机");
    EXPECT_EQ(GoodsManager::DoSuiJiCiZhui("荆棘护甲", 2).Do(), "");
    // Two turns cost 1000 each.
    EXPECT_EQ(Gold(), 3000);
    int others = 0;
    for (const auto& spare : currCunDang.list_goods_cizhui)
        if (spare->CName != "荆棘护甲") others += spare->CCount;
    EXPECT_EQ(others, 2) << "never the one that was given";
    EXPECT_EQ(currCunDang.list_goods_cizhui[0]->CCount, 2);
    currCunDang.currUserObj->UMoney = 999;
    // This brings the 2 left over back to 3, so the one missing coin is all that stands in the
    // way.
    GoodsManager::AddGoodsCiZhui("荆棘护甲");
    EXPECT_EQ(GoodsManager::DoSuiJiCiZhui("荆棘护甲", 1).Do(), "无法执行随机");
}

TEST_F(CiZhui, APieceNeverGetsASecondSpecialOne) {
    for (const char* spare : {"荆棘护甲", "魔力波动", "暴力抗拒·套"}) GoodsManager::AddGoodsCiZhui(spare);
    // "old" is the affix to give up. A special one on the piece bars others unless it is itself
    // the one replaced, and then it isn't offered again. The set affix is offered for the sword in
    // place of an ordinary affix, but not for the shield.
    const struct {
        const char *piece, *ciZhuiStr, *old, *offered;
    } kCases[] = {
        {"制式长剑7", "武器·急速_1,格挡增强_3", "武器·急速", ""},
        {"制式长剑7", "武器·急速_1,格挡增强_3", "格挡增强", "荆棘护甲 魔力波动 暴力抗拒·套 "},
        {"制式长剑7", "荆棘护甲_1,格挡增强_3", "荆棘护甲", "魔力波动 "},
        {"制式长剑7", "荆棘护甲_1,格挡增强_3", "格挡增强", "暴力抗拒·套 "},
        {"制式轻盾6", "荆棘护甲_1,格挡增强_3", "格挡增强", ""},
        {"制式轻盾6", "格挡增强_3", "格挡增强", "荆棘护甲 魔力波动 "},
    };
    for (const auto& [piece, ciZhuiStr, old, offered] : kCases)
        EXPECT_EQ(Names(GoodsManager::GetCiZhuiListForTiHuan(Add(piece, 4, ciZhuiStr), old), &Skill_BeiDong::SName),
                  offered)
            << ciZhuiStr << " " << old;
}

TEST_F(CiZhui, AStandardPieceOfTheFifthGradeTakesAVortexToo) {
    GoodsManager::AddGoodsCiZhui("荆棘护甲", 2);
    const auto sword = Add("制式长剑7", 5, "格挡增强_3,暴击增强_2");
    const auto replace = [&](const char* old) {
        return GoodsManager::DoReplaceCiZhui(sword->GId, old, "荆棘护甲").Do();
    };
    GoodsManager::AddGoodsOne(GoodsManager::CreateGoodsObjByGNameBase("魔能替换装置", 2));
    // The devices alone won't do, and the refusal names what is lacking.
    EXPECT_NE(replace("格挡增强").find("灵能旋涡"), std::string::npos);
    GoodsManager::AddGoodsOne(GoodsManager::CreateGoodsObjByGNameBase("灵能旋涡", 1));
    EXPECT_EQ(replace("格挡增强"), "");
    // The new affix takes over both the place and the number of the old one: 格挡增强_3 becomes
    // 荆棘护甲_3.
    EXPECT_EQ(sword->GZhuangBeiMsg->GCiZhuiStr, "荆棘护甲_3,暴击增强_2");
    EXPECT_EQ(currCunDang.list_goods_baoguo.size(), 2u) << "the vortex is used up";
    EXPECT_EQ(Spare(), "特殊荆棘护甲1 ");
}

}  // namespace
