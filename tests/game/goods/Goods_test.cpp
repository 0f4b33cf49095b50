#include "model/Goods.h"

#include <algorithm>
#include <map>
#include <set>

#include "catalogues/Goods_BaseManager.h"
#include "catalogues/Skill_BaseManager.h"
#include "core/MyTool.h"
#include "core/Random.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/Slot.h"
#include "game/goods/CangKu.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsBaoZang.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsFenJie.h"
#include "game/goods/GoodsGuoLv.h"
#include "game/goods/GoodsMove.h"
#include "game/goods/GoodsNames.h"
#include "game/goods/GoodsSkills.h"
#include "game/goods/GoodsTeShu.h"
#include "game/goods/GoodsZhuangBei.h"
#include "game/heroes/HeroLists.h"
#include "game/player/Action.h"
#include "game/player/UserSettings.h"
#include "model/Hero.h"
#include "model/HeroRelated.h"
#include "model/Hero_save.h"
#include "model/ShuXing.h"
#include "model/Skill.h"
#include "model/User.h"
#include "works/Recipes.h"

namespace {

class Bag : public Slot {
protected:
    Bag() {
        UserManager::ReadUserSetList();
        Random::Rules().SetSeed(3);
    }
    static Ref<Goods> Of(const char* name, int count) {
        const auto gObj = GoodsManager::CreateGoodsObjByGNameBase(name, 1);
        gObj->GCount = count;
        return gObj;
    }
    // What lies in the bag: "军粮999 军粮201".
    static std::string Show() {
        std::string shown;
        for (const auto& gObj : currCunDang.list_goods_baoguo)
            shown += Str(shown.empty() ? "" : " ", gObj->GName, gObj->GCount);
        return shown;
    }
    static void SetRule(const char* type, const char* name, int isBlocking) {
        currCunDang.list_goodsZhiDingGet = {
            New<GoodsZhiDing>({.ZType = type, .ZName = name, .ZIsFanZhuan = isBlocking})};
    }
};

TEST_F(Bag, StacksFillUpAndWhatDoesNotFitComesByMail) {
    const auto given = Of("军粮", 2500);
    GoodsManager::AddGoodsList({given});
    EXPECT_EQ(Show(), "军粮999 军粮999 军粮502");
    EXPECT_EQ(given->GCount, 2500);  // copies are stored

    const int free = GoodsManager::GetShengYuKongJianByPosition(0);
    for (int i = 0; i < free; ++i) currCunDang.list_goods_baoguo.push_back(Of("炉石", 1));
    GoodsManager::AddGoodsList({Of("军粮", 600)});
    EXPECT_EQ(currCunDang.list_goods_baoguo[2]->GCount, 999);
    EXPECT_EQ(GoodsManager::GetGoodsCountByName("军粮"), 2997);
    ASSERT_EQ(currCunDang.list_youjian.size(), 1u);

    Reopen();
    GoodsManager::ReadGoodsList(0);
    EXPECT_EQ(GoodsManager::GetGoodsCountByName("军粮"), 2997);
    EXPECT_TRUE(currCunDang.list_goods_baoguo[0]->GObj_base);  // not saved, but there again
}

TEST_F(Bag, AFortuneIsToldAsOneSum) {
    const auto told = GoodsManager::AddJiangLi({GoodsManager::CreateGoodsObjByMoney(30000)});
    ASSERT_EQ(told.size(), 1u);
    EXPECT_NE(told[0]->Content.find("30000"), Text::npos);
    EXPECT_EQ(currCunDang.currUserObj->UMoney, 30000);
}

TEST_F(Bag, GoldIsPaidAndWhatTheFilterRefusesIsSold) {
    const auto scrap = Of("棉布", 3);  // of level 12
    scrap->GObj_base->GJiaZhi = 20;
    UserManager::SaveUserSet(Setting::获取物品的最低等级, "20");
    GoodsManager::AddGoodsList({GoodsManager::CreateGoodsObjByMoney(500), scrap}, {.isHuShiGuoLv = false});
    EXPECT_EQ(currCunDang.currUserObj->UMoney, 560);
    EXPECT_EQ(Show(), "");

    SetRule("关键字", "布", 0);  // the player wants it all the same
    GoodsManager::AddGoodsList({scrap}, {.isHuShiGuoLv = false});
    EXPECT_EQ(Show(), "棉布3");
    SetRule("关键字", "布", 1);
    UserManager::SaveUserSet(Setting::获取物品的最低等级, "1");
    EXPECT_FALSE(GoodsManager::CheckGoodsCanGet(scrap));

    // The first rule that matches counts. Food becomes rations before any is asked.
    auto& rules = currCunDang.list_goodsZhiDingGet;
    rules.push_back(New<GoodsZhiDing>({.ZType = "物品", .ZName = "棉布"}));
    EXPECT_FALSE(GoodsManager::CheckGoodsCanGet(scrap));
    std::swap(rules[0], rules[1]);
    EXPECT_TRUE(GoodsManager::CheckGoodsCanGet(scrap));
    UserManager::SaveUserSet(Setting::食物自动转换为军粮, "是");
    rules[0]->ZName = "啤酒";
    currCunDang.list_goods_baoguo.clear();
    GoodsManager::AddGoodsList({Of("啤酒", 2), Of("麦酒", 1), Of("百味汤", 1)}, {.isHuShiGuoLv = false});
    EXPECT_EQ(Show(), "军粮4");
}

TEST_F(Bag, ARuleLooksForTheWordsThatAffixesAreStoredWith) {
    const auto sword = GoodsManager::CreateZhuangBeiByTiaoJian("制式长剑1", {.gPinZhi = 4});
    sword->GZhuangBeiMsg->GCiZhuiStr = "武器·增幅_1_a,[种族]克制_3_b_人类,[主动技能]+1_1_c_重击";
    UserManager::SaveUserSet(Setting::获取装备的最低等级, "60");
    for (const auto& [key, isWanted] :
         {std::pair{"人类克制", false}, {"种族", true}, {"人类", true}, {"重击", true}, {"亡灵", false}}) {
        SetRule("装备", "装备过滤", 0);
        currCunDang.list_goodsZhiDingGet[0]->ZCiZhuiList = {key};
        EXPECT_EQ(GoodsManager::CheckGoodsCanGet(sword), isWanted) << key;
    }
}

TEST_F(Bag, SpecialGoodsPassTheFilter) {
    UserManager::SaveUserSet(Setting::获取物品的最低等级, "60");
    for (const char* name : {"缩地符", "传送卷轴"}) EXPECT_TRUE(GoodsManager::CheckIsKept(Of(name, 1))) << name;
    const auto found = GoodsManager::CreateGoodsObjByWorkJuanZhou("过站的车票", "书册", "桌布底下的礼单");
    EXPECT_TRUE(GoodsManager::CheckGoodsCanGet(found));
    SetRule("关键字", "布", 1);
    EXPECT_FALSE(GoodsManager::CheckGoodsCanGet(found));
}

TEST_F(Bag, PiecesGoByIdentity) {
    const auto five = Of("军粮", 5);
    currCunDang.list_goods_baoguo = {five};
    GoodsManager::DelGoodsDicList({{five->GId, 4}, {"no such", 1}});
    EXPECT_EQ(Show(), "军粮1");
    GoodsManager::DelGoodsDicList({{five->GId, 7}});
    EXPECT_EQ(Show(), "");
}

TEST_F(Bag, RandomEquipmentKeepsToItsQuality) {
    EXPECT_FALSE(GoodsManager::CreateZhuangBeiByTiaoJian("没有", {}));
    for (int i = 0; i < 300; ++i) {
        const int pinZhi = 1 + i % 6;
        const auto sword =
            GoodsManager::CreateZhuangBeiByTiaoJian("制式长剑7", {.gPinZhi = pinZhi, .nanDu = 2, .min_jipinzhi = 3});
        ASSERT_TRUE(sword);
        const ZhuangBei_Msg& msg = *sword->GZhuangBeiMsg;
        EXPECT_GE(msg.GJiPinValue, 3);
        EXPECT_GT(msg.GFuJiaShuXing->HGong_wu, 0);
        const auto affixes = GoodsManager::GetBeiDongListFromZhuangBei(sword, GoodsManager::kOnlyCiZhui);
        EXPECT_EQ(MyTool::GetStringListByStr(msg.GCiZhuiStr).size(), size_t(pinZhi)) << msg.GCiZhuiStr;
        ASSERT_FALSE(affixes.empty());
        EXPECT_EQ(affixes[0]->SName, "武器·增幅");
        for (size_t k = 1; k < affixes.size(); ++k)
            EXPECT_EQ(std::ranges::count(affixes, affixes[k]->SName, [](const auto& one) { return one->SName; }), 1);
        EXPECT_LE(affixes[0]->SLevel, GoodsManager::GetMaxCiZhuiLevel(*sword));

        const auto cloth = GoodsManager::CreateZhuangBeiByTiaoJian("制式布甲1", {.gPinZhi = pinZhi, .nanDu = 2});
        EXPECT_EQ(cloth->GZhuangBeiMsg->GFuJiaShuXing->HGong_wu, 0);
        EXPECT_EQ(MyTool::GetStringListByStr(cloth->GZhuangBeiMsg->GCiZhuiStr).size(), size_t(pinZhi - 1));

        const auto horse = GoodsManager::CreateZhuangBeiByTiaoJian("通用坐骑", {.gPinZhi = pinZhi});
        EXPECT_GE(horse->GZhuangBeiMsg->GFuJiaShuXing->HSuDu_move, 2 * pinZhi);
        EXPECT_EQ(horse->GZhuangBeiMsg->GCiZhuiStr.empty(), pinZhi < 3);
    }
}

TEST_F(Bag, EquipmentWithANameIsMadeAsItsRowSays) {
    EXPECT_FALSE(GoodsManager::CreateZhuangBeiByGName_special("没有", 1, 0, 0));

    const auto staff = GoodsManager::CreateZhuangBeiByGName_special("平衡长棍", 2, 5, 10);
    EXPECT_EQ(staff->GName, "平衡长棍");
    EXPECT_EQ(staff->GName_base, "制式法杖1");
    EXPECT_EQ(staff->GPosition, "0");
    EXPECT_EQ(staff->GPinZhi, 2);
    EXPECT_EQ(staff->GZhuangBeiMsg->GJiPinValue, 10);
    EXPECT_EQ(staff->GZhuangBeiMsg->GQiangDu, 5);
    EXPECT_GT(staff->GZhuangBeiMsg->GFuJiaShuXing->HGong_huo, 0);
    EXPECT_TRUE(staff->GZhuangBeiMsg->GCiZhuiStr.starts_with("武器·灵感_")) << "as all staffs";
    EXPECT_NE(staff->GZhuangBeiMsg->GCiZhuiStr.find(",附加火伤_"), std::string::npos);

    const auto wand = GoodsManager::CreateZhuangBeiByGName_special("豪华的冰伤魔杖", 1, 0, 0);
    EXPECT_EQ(wand->GZhuangBeiMsg->GJiPinValue, 10);
    EXPECT_EQ(wand->GZhuangBeiMsg->GFuJiaShuXing->HGong_bing, 168);
    EXPECT_EQ(wand->GZhuangBeiMsg->GFuJiaShuXing->HFaChuan, 0);
    EXPECT_EQ(wand->GZhuangBeiMsg->GCiZhuiStr, "副手·法强_12,攻击寒冷_12,施法速度增幅_12");
    const auto relic = GoodsManager::CreateZhuangBeiByGName_special("豪华的暗面圣契", 1, 0, 0);
    EXPECT_EQ(relic->GZhuangBeiMsg->GFuJiaShuXing->HGong_shensheng, 0);
    EXPECT_GT(relic->GZhuangBeiMsg->GFuJiaShuXing->HGong_an, 0);

    const auto mail = GoodsManager::CreateZhuangBeiByGName_special("狂暴者铠甲", 1, 0, 0);
    EXPECT_GT(mail->GZhuangBeiMsg->GFuJiaShuXing->HXue, 200);
    EXPECT_EQ(GoodsManager::CreateZhuangBeiByGName_special("博学者之袍", 1, 0, 0)->GZhuangBeiMsg->GZhiYeXianDing,
              "法师");
    EXPECT_GE(
        GoodsManager::CreateZhuangBeiByGName_special("驮房子的海龟", 1, 0, 0)->GZhuangBeiMsg->GFuJiaShuXing->HSuDu_move,
        8);
}

TEST_F(Bag, APieceTellsWhatAnAttributeCanBeWorth) {
    const auto staff = GoodsManager::CreateZhuangBeiByTiaoJian("制式法杖7", {.gPinZhi = 4});
    const auto power = Goods_BaseManager::CreateZhuangBeiShuXingModelByName("物伤");
    using enum GoodsManager::QuZhi;
    const int least = GoodsManager::GetZhuangBeiShuXingByTiaoJian(*staff, *power, 1, 下限),
              most = GoodsManager::GetZhuangBeiShuXingByTiaoJian(*staff, *power, 1, 上限);
    EXPECT_LT(least, most);
    for (int i = 0; i < 20; ++i) {
        const int value = GoodsManager::GetZhuangBeiShuXingByTiaoJian(*staff, *power, 1, 随机);
        EXPECT_TRUE(value >= least && value <= most) << value;
    }
    EXPECT_EQ(GoodsManager::GetZhuangBeiZhuShuXingNameList(*staff), List<Text>{"物伤"});
    EXPECT_EQ(GoodsManager::GetZhuangBeiZhuShuXingNameList(*Of("制式轻盾7", 1)), (List<Text>{"格挡", "法术格挡"}));
    EXPECT_TRUE(GoodsManager::GetZhuangBeiZhuShuXingNameList(*Of("棉布", 1)).empty());
}

TEST_F(Bag, EverySetCanBeWorn) {
    std::map<Text, std::map<Text, std::set<Text>>> worn;  // of each set, by profession: where on the body
    for (const auto& row : Goods_BaseManager::GetZhuangBeiTeShuAll()) {
        const auto piece = GoodsManager::CreateZhuangBeiByGName_special(row.gName, 1, 0, 0);
        const Goods_Base& base = *piece->GObj_base;
        for (const Text& zhiYe : HeroManager::GetHeroZhiYeAll(false))
            if ((row.zhiYe.empty() || row.zhiYe == zhiYe) &&
                (base.GType.empty() || HeroManager::GetZhuangBeiTypeListByZhiYe(zhiYe).Contains(base.GType)))
                for (const Text& ciZhui : MyTool::GetStringListByStr(row.ciZhui))
                    worn[ciZhui][zhiYe].insert(base.GSort);
    }
    for (const std::string_view ciZhui : KeysOf("passives")) {
        const bool canBeWorn = std::ranges::any_of(worn[ciZhui], [](const auto& by) { return by.second.size() >= 3; });
        EXPECT_TRUE(canBeWorn || !ciZhui.ends_with("·套")) << ciZhui;
    }
}

// What is taken off one piece goes onto another.
TEST_F(Bag, SpecialAffixesOfThePoolCanBeExtracted) {
    const auto names = GoodsManager::GetZhuangBeiCiZhuiList();
    EXPECT_FALSE(names.empty());
    for (const auto& name : names)
        EXPECT_EQ(Skill_BaseManager::CreateSkill_BeiDongByName(name, 1)->SCanZhaiLu, 1) << name;
}

TEST_F(Bag, EquipmentGivesSkills) {
    const auto staff = Of("制式法杖7", 1);
    staff->GZhuangBeiMsg =
        New<ZhuangBei_Msg>({.GCiZhuiStr = "格挡增强_2,格挡增强_2,从前的词缀_1,[主动技能]+1_1__火球术,"
                                          "[主动技能]+1_1__治疗术",
                            .GKongWeiList = {New<KongWeiModel>({"普通", "红", "红色宝石", 3, "生命增强_3"}),
                                             New<KongWeiModel>({"技能", "技", "一阶技能石", 1, "!火球术_2"}),
                                             New<KongWeiModel>({"技能", "技", "", 0, ""})}});
    std::string shown;
    for (const auto& skill : GoodsManager::GetBeiDongListFromZhuangBei(staff))
        shown += Str(skill->SName, skill->SLevel, skill->SFuJiaMsg, " ");
    EXPECT_EQ(shown, "格挡增强2 [主动技能]+11火球术 [主动技能]+11治疗术 生命增强3 ");
    const auto active = GoodsManager::GetZhuDongListFromZhuangBei(staff, 3);
    ASSERT_EQ(active.size(), 1u);
    EXPECT_EQ(Str(active[0]->SName, active[0]->SLevel, active[0]->SIsJinYong), "火球术51");
    EXPECT_EQ(active[0]->SId_goods, staff->GId);
}

TEST_F(Bag, WornGoodsAndContainersTakeNoSlot) {
    const auto sword = Of("制式长剑7", 1), small = Of("18格背包", 1), large = Of("24格背包", 1);
    currCunDang.list_goods_baoguo = {sword, small, large};
    currCunDang.list_HeroSave = {New<Hero_save>({.HId = "0123456789ab", .HZhuangBeiFangAnOrder = 2})};
    const auto set = New<ZhuangBeiFangAn>({.HId = "0123456789ab", .FOrder = 2});
    currCunDang.list_HeroZhuangBeiFangAn = {set};
    const int free = GoodsManager::GetShengYuKongJianByPosition(0);

    EXPECT_EQ(GoodsManager::ChangeGoodsPosition(sword->GId, "0123456789ab"), "");
    EXPECT_EQ(set->FZhuangBeiIds, List<Text>{sword->GId});
    EXPECT_EQ(GoodsManager::ChangeBeiBao(large->GId, 0, ""), "");
    EXPECT_EQ(GoodsManager::GetShengYuKongJianByPosition(0), free + 2 + 24);
    EXPECT_EQ(GoodsManager::ChangeBeiBao(small->GId, 0, large->GId), "新背包的价值不能低于当前价值");
    EXPECT_EQ(GoodsManager::ChangeGoodsPosition(sword->GId, "0"), "");
    EXPECT_TRUE(set->FZhuangBeiIds.empty());
}

TEST_F(Bag, PiecesChangePlacesOnlyThroughAFreeOne) {
    for (int i = 0; i < 2; ++i)
        currCunDang.list_goods_baoguo.push_back(GoodsManager::CreateZhuangBeiByTiaoJian("制式战斧1", {}));
    const auto worn = currCunDang.list_goods_baoguo[0], better = currCunDang.list_goods_baoguo[1];
    constexpr const char* kHero = "0123456789ab";
    worn->GPosition = kHero, better->GPosition = "0";
    const int free = GoodsManager::GetShengYuKongJianByPosition(0);
    for (int i = 0; i < free + 3; ++i) currCunDang.list_goods_baoguo.push_back(Of("炉石", 1));  // and more than full
    const auto change = [&] {
        return HeroManager::ChuanDai(*New<Hero>({.HId = kHero, .HZhiYe = ZhiYe::战士, .HLevel = 9}), *better);
    };
    EXPECT_EQ(change(), "空间不够");
    EXPECT_EQ(worn->GPosition + better->GPosition, Str(kHero, "0"));
    worn->GPosition = "0";
    EXPECT_EQ(change(), "") << "nothing comes back for it";
}

TEST_F(Bag, StacksOfAKindAreJoined) {
    currCunDang.list_goods_baoguo = {Of("棉布", 500), Of("炉石", 1), Of("棉布", 700), Of("棉布", 100)};
    EXPECT_EQ(GoodsManager::GetPingGuGoodsKongJianByTiaoJian(currCunDang.list_goods_baoguo, {Of("棉布", 300)}, {}), 4);
    GoodsManager::AuToZhengLi(0);
    EXPECT_EQ(Show(), "棉布999 炉石1 棉布301");
    const Action price{.goods = {{"棉布", 400}}};
    for (const char* left : {"棉布599 炉石1 棉布301", "棉布199 炉石1 棉布301"}) {  // a price takes one stack
        EXPECT_EQ(price.Do(), "");
        EXPECT_EQ(Show(), left);
    }
    EXPECT_NE(price.Do(), "");

    GoodsManager::GoodsList loot;
    for (const char* place : {"倒旗湾", "守园殿"})
        GoodsManager::HeBingGoodsList(loot, {GoodsManager::CreateGoodsObjByChuanSongJuanZhou(place, 2)});
    ASSERT_EQ(loot.size(), 2u) << "scrolls that lead elsewhere";
    EXPECT_EQ(Str(loot[1]->GFuJiaMsg, loot[1]->GCount), "守园殿2");
}

TEST_F(Bag, OneStackPaysForAll) {
    const struct {
        Stack stack;
        int held;
        const char* left;
    } cases[] = {{Stack::Unlocked, 5, "棉布3 棉布7 棉布5"},
                 {Stack::Largest, 7, "棉布3 棉布5 棉布5"},
                 {Stack::First, 3, "棉布7 棉布5 棉布5"}};
    for (const auto& [stack, held, left] : cases) {
        currCunDang.list_goods_baoguo = {Of("棉布", 3), Of("棉布", 7), Of("棉布", 5), Of("棉布", 5)};
        for (int i : {0, 1}) currCunDang.list_goods_baoguo[i]->GIsLock = 1;
        const auto paying = [&](int count) { return Action{.goods = {{"棉布", count}}, .stack = stack}; };
        EXPECT_NE(paying(held + 1).Do(), "");
        EXPECT_EQ(paying(held).Do(), "");
        EXPECT_EQ(Show(), left);
    }
}

TEST_F(Bag, WhatDoesNotStackIsGivenPieceByPiece) {
    currCunDang.list_goods_baoguo = GoodsManager::CreateGoodsListByStr("6格背包_3,棉布_5");
    EXPECT_EQ(Show(), "6格背包1 6格背包1 6格背包1 棉布5");
}

TEST_F(Bag, GoodsTellWhatTheyAre) {
    const auto food = Of("烤野猪肉", 2);
    food->GPinZhi = 5;
    EXPECT_EQ(GoodsManager::GetGoodsJiaZhi(*food), 13 * food->GObj_base->GJiaZhi);
    EXPECT_NE(GoodsManager::GetGoodsMore(*food).find("可用军粮兑换，位置："), std::string::npos);
    EXPECT_EQ(GoodsManager::GetGoodsOwned(*food), " [拥有<color=blue>0</color>]");
    currCunDang.list_goods_baoguo = {Of("烤野猪肉", 40), Of("烤野猪肉", 90)};
    EXPECT_EQ(GoodsManager::GetGoodsOwned(*food), " [拥有<color=blue>40</color>]") << "of the first stack";
    EXPECT_EQ(GoodsManager::GetXiaoGuoValueByGObj_base(*food->GObj_base), 10);
    const auto cloth = Of("棉布", 2);
    EXPECT_EQ(GoodsManager::GetGoodsMore(*cloth), Str("\n描述：", Olive(cloth->GObj_base->GDesc))) << "and no more";
}

}  // namespace
