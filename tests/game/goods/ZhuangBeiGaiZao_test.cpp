// What is done to equipment, and what is kept beside the bag.
#include <algorithm>
#include <set>

#include "catalogues/Skill_BaseManager.h"
#include "core/MyTool.h"
#include "core/Numbers.h"
#include "core/Random.h"
#include "game/Kinds.h"
#include "game/Slot.h"
#include "game/goods/CangKu.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsBaoShi.h"
#include "game/goods/GoodsCiZhui.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsDuBo.h"
#include "game/goods/GoodsFenJie.h"
#include "game/goods/GoodsFuHua.h"
#include "game/goods/GoodsFuMo.h"
#include "game/goods/GoodsGaiZao.h"
#include "game/goods/GoodsKongWei.h"
#include "game/goods/GoodsSkills.h"
#include "game/goods/GoodsZhuangBei.h"
#include "game/goods/ZhuangBeiMsg.h"
#include "game/heroes/HeroBuild.h"
#include "game/player/UserSettings.h"
#include "game/skills/SkillNames.h"
#include "model/Goods.h"
#include "model/Hero.h"
#include "model/Hero_save.h"
#include "model/ShuXing.h"
#include "model/Skill.h"
#include "model/User.h"

namespace {

class GaiZao : public Slot {
protected:
    GaiZao() {
        UserManager::ReadUserSetList();
        Random::Rules().SetSeed(3);
    }
    static Ref<Goods> Piece(const char* name, int gPinZhi, int gLevel) {
        const auto piece = GoodsManager::CreateGoodsObjByGNameBase(name, 1);
        piece->GPosition = "0";
        piece->GPinZhi = gPinZhi;
        piece->GObj_base->GLevel = gLevel;
        piece->GZhuangBeiMsg = New<ZhuangBei_Msg>({.GNaiJiu = 95});
        return piece;
    }
    // How often each material comes of a hundred pieces that are taken apart.
    static OrderedMap<int> TakeApart(const char* name, int gPinZhi, int gLevel) {
        OrderedMap<int> counts;
        const auto piece = Piece(name, gPinZhi, gLevel);
        for (int i = 0; i < 100; ++i)
            for (const auto& material : GoodsManager::GetFenJieCaiLiaoByGoods(*piece)) ++counts[material->GName];
        return counts;
    }
};

TEST_F(GaiZao, MaterialsGoByLevelAndQuality) {
    struct Case {
        const char* name;
        int gPinZhi, gLevel;
        std::vector<std::string> always, sometimes;
    };
    for (const Case& each :
         std::vector<Case>{{"制式长剑7", 1, 30, {"粉尘"}, {"破损的零件"}},
                           {"制式长剑7", 2, 10, {"粉尘", "奇异之尘"}, {"破损的零件"}},
                           {"制式长剑7", 4, 45, {"粉尘", "强光碎片"}, {"破损的零件", "秘法精华"}},
                           {"制式布甲1", 5, 60, {"粉尘", "连结水晶"}, {"破布", "灵能旋涡", "魔光碎片"}}}) {
        const auto counts = TakeApart(each.name, each.gPinZhi, each.gLevel);
        EXPECT_EQ(counts.size(), each.always.size() + each.sometimes.size()) << each.name << each.gPinZhi;
        for (const auto& name : each.always) EXPECT_EQ(counts.Find(name) ? *counts.Find(name) : 0, 100) << name;
        for (const auto& name : each.sometimes) EXPECT_LT(counts.Find(name) ? *counts.Find(name) : 999, 90) << name;
    }
}

TEST_F(GaiZao, ARodTakesApartWhatThePlayerSetsFree) {
    const auto piece = [](int gPinZhi, int gLevel, int jiPinZhi = 0) {
        const auto gObj = Piece("制式布甲1", gPinZhi, gLevel);
        gObj->GZhuangBeiMsg->GJiPinValue = jiPinZhi;
        gObj->GZhuangBeiMsg->GFuJiaShuXing = New<HShuXing>({.HHuJia = 5});
        return gObj;
    };
    const auto plain = piece(2, 15), better = piece(3, 16, 4), sharp = piece(6, 60, 10);
    sharp->GZhuangBeiMsg->GFuJiaShuXing->HBaoJi = 3;
    const auto worn = piece(3, 1), boxed = piece(3, 1), locked = piece(3, 1);
    worn->GPosition = "somebody";
    boxed->GPosition = "0_包裹";
    locked->GIsLock = 1;
    currCunDang.list_goods_baoguo = {
        worn, GoodsManager::CreateGoodsObjByGNameBase("棉布", 9), plain, boxed, locked, piece(1, 1), better, sharp};
    const auto listed = [](int rodLevel, int gPinZhi = 0) {
        return GoodsManager::GetFenJieZhuangBeiList(rodLevel, gPinZhi);
    };
    using Listed = GoodsManager::GoodsList;
    EXPECT_EQ(listed(15), (Listed{plain}));
    EXPECT_EQ(listed(60), (Listed{plain, better, sharp}));
    EXPECT_EQ(listed(60, 3), (Listed{better}));
    const struct {
        Setting setting;
        const char* value;
        Listed rest;
    } kSettings[] = {{Setting::最高分解等级, "50", {plain, better}},
                     {Setting::最高分解极品值, "3", {plain}},
                     {Setting::分解保留属性2, "护甲", Listed::Empty()},
                     {Setting::分解保留属性3, "暴击", {plain}},  // only what has both is kept
                     {Setting::最高分解极品值, "10", {plain, better}}};
    for (const auto& [setting, value, rest] : kSettings) {
        UserManager::SaveUserSet(setting, value);
        EXPECT_EQ(listed(60), rest) << setting.name << value;
    }
    for (const int gPinZhi : {0, 1, 2, 3, 4, 6})
        EXPECT_EQ(GoodsManager::CanPiLiangFenJie(gPinZhi), gPinZhi == 2 || gPinZhi == 3) << gPinZhi;
}

TEST_F(GaiZao, WhatIsTakenApartIsGoneAndTeachesTheEnchanter) {
    const auto one = Piece("制式长剑7", 3, 60), other = Piece("制式布甲1", 3, 60);
    currCunDang.list_goods_baoguo = {one, other};
    currCunDang.list_HeroSave = {New<Hero_save>({.HId = "a", .HZhuanYe = "附魔", .HZhuanYeLevel = 20, .HLevel = 10}),
                                 New<Hero_save>({.HId = "b", .HZhuanYe = "附魔", .HZhuanYeLevel = 49, .HLevel = 10}),
                                 New<Hero_save>({.HId = "c", .HZhuanYe = "采药", .HZhuanYeLevel = 99, .HLevel = 90})};
    const Action both = GoodsManager::FenJie({one, other});
    other->GIsLock = 1;
    EXPECT_EQ(both.Do(), "没有装备可供分解");
    EXPECT_EQ(currCunDang.list_goods_baoguo.size(), 2u);
    other->GIsLock = 0;
    EXPECT_EQ(both.Do(), "");
    EXPECT_EQ(GoodsManager::GetGoodsCountByName("粉尘"), 2);
    EXPECT_NE(both.gained->text.find("粉尘</color> × <color=blue>2"), std::string::npos) << both.gained->text;
    EXPECT_FALSE(GoodsManager::GetGoodsObjById(one->GId) || GoodsManager::GetGoodsObjById(other->GId));
    EXPECT_EQ(currCunDang.list_HeroSave[1]->HZhuanYeLevel, 50) << "never above five times the level";
    EXPECT_EQ(both.Do(), "没有装备可供分解");
    EXPECT_EQ(GoodsManager::FenJie({}).Do(), "没有装备可供分解");
}

TEST_F(GaiZao, UnseenEquipmentIsOfTheFourthQuality) {
    currCunDang.currUserObj->UMoney = 99999;
    EXPECT_EQ(GoodsManager::DuBo("制式魔杖", 1).Do(), "站远点，你身上的味道有点儿冲！");
    currCunDang.currUserObj->UMoney = 300000;
    const int free = GoodsManager::GetShengYuKongJianByPosition(kBaoGuo);
    EXPECT_EQ(GoodsManager::GetDuBoCount(), std::min(free, 3));
    UserManager::SaveUserSet(Setting::铁匠铺工艺等级, "3");
    const Action two = GoodsManager::DuBo("制式魔杖", 2);
    EXPECT_EQ(two.Do(), "");
    EXPECT_EQ(currCunDang.currUserObj->UMoney, 100000);
    ASSERT_EQ(two.gained->goods.size(), 2u);
    for (const auto& gObj : two.gained->goods) {
        EXPECT_EQ(gObj->GPinZhi, 4);
        EXPECT_GE(gObj->GZhuangBeiMsg->GJiPinValue, 4);
        EXPECT_GE(gObj->GZhuangBeiMsg->GNanDu, 7);
    }
    while (GoodsManager::GetShengYuKongJianByPosition(kBaoGuo) > 0)
        currCunDang.list_goods_baoguo.push_back(Piece("制式长剑7", 1, 1));
    EXPECT_EQ(GoodsManager::DuBo("制式魔杖", 1).Do(), "你的包满了！");
    EXPECT_EQ(GoodsManager::GetDuBoCount(), 0);
    EXPECT_EQ(currCunDang.currUserObj->UMoney, 100000);
}

TEST_F(GaiZao, RefusedEquipmentBecomesMaterials) {
    UserManager::SaveUserSet(Setting::获取装备的最低品阶, "4");
    const auto plain = Piece("制式长剑7", 1, 60), good = Piece("制式长剑7", 4, 60);
    const auto loot =
        GoodsManager::TryGetAutoFenJieGoodsList({Piece("制式长剑7", 3, 60), plain, Piece("制式布甲1", 3, 60), good});
    ASSERT_GT(loot.size(), 2u);
    EXPECT_EQ(loot[0], plain);  // it is sold when it is added
    EXPECT_EQ(loot[1], good);
    const auto dust = std::ranges::find(loot, "粉尘", [](const auto& gObj) { return gObj->GName; });
    ASSERT_NE(dust, loot.end());
    EXPECT_EQ((*dust)->GCount, 2);
}

TEST_F(GaiZao, EnchantingIsCheckedFirstAndThenPaid) {
    const auto sword = Piece("制式长剑7", 3, 60), few = GoodsManager::CreateGoodsObjByGNameBase("棉布", 3),
               more = GoodsManager::CreateGoodsObjByGNameBase("棉布", 4);
    currCunDang.list_goods_baoguo = {sword, few, more};
    currCunDang.currUserObj->UMoney = 100;
    const auto enchant = [&](const char* skill, int money, const char* goods) {
        const auto peiFang = New<PeiFangModel>({.PMoney_need = money, .PGoodsStr_need = goods, .PFuJiaMsg = skill});
        return GoodsManager::DoUpdateFuMo(sword->GId, peiFang).Do();
    };
    EXPECT_EQ(enchant("没有_1", 0, "棉布_1"), "找不到附魔的词缀");
    EXPECT_EQ(enchant("格挡增强_2", 101, "棉布_5"), "钱不够，需要<color=blue>101</color>");
    EXPECT_EQ(enchant("格挡增强_2", 100, "棉布_5"), "需要的材料不够") << "never from two stacks";
    sword->GIsLock = 1;
    EXPECT_EQ(enchant("格挡增强_2", 100, "棉布_4"), "找不到装备对象");
    sword->GIsLock = 0;
    EXPECT_EQ(currCunDang.currUserObj->UMoney, 100);
    EXPECT_EQ(enchant("格挡增强_2", 100, "棉布_4"), "");
    EXPECT_EQ(currCunDang.currUserObj->UMoney, 0);
    EXPECT_EQ(currCunDang.list_goods_baoguo.size(), 2u);
    EXPECT_EQ(sword->GZhuangBeiMsg->GCiZhuiStr_FuMo, "格挡增强_2");
    EXPECT_EQ(enchant("暴击增强_1", 0, ""), "");
    EXPECT_EQ(sword->GZhuangBeiMsg->GCiZhuiStr_FuMo, "暴击增强_1");
    EXPECT_EQ(enchant("暴击增强_1", 0, ""), "") << "the same again";

    GoodsManager::AddZhuangBeiNaiJiuDu(sword->GId, 10);
    EXPECT_EQ(sword->GZhuangBeiMsg->GNaiJiu, 100);
    GoodsManager::AddZhuangBeiNaiJiuDu(sword->GId, -200);
    EXPECT_EQ(sword->GZhuangBeiMsg->GNaiJiu, 0);
}

TEST_F(GaiZao, RecipesSuitSomeEquipment) {
    currCunDang.currUserOtherObj =
        New<User_Other>({.PeiFangList = {"附魔·中级物伤增强", "附魔·初级生命增强", "啤酒", "附魔·全抗"}});
    const auto offered = [](const char* name) {
        std::string names;
        for (const auto& peiFang : GoodsManager::GetFuMoPeiFangList(*Piece(name, 3, 60))) names += peiFang->PGoodsName;
        return names;
    };
    EXPECT_EQ(offered("制式长剑7"), "附魔·中级物伤增强");
    EXPECT_EQ(offered("制式布甲1").find("附魔·初级生命增强"), 0u);
}

TEST_F(GaiZao, OnlyGoodPiecesThatNobodyStrengthenedAreReforged) {
    const auto sword = Piece("制式长剑7", 3, 60), worn = Piece("制式长剑7", 4, 60), plain = Piece("制式长剑7", 2, 60),
               locked = Piece("制式长剑7", 4, 60), starred = Piece("制式长剑7", 4, 60), horse = Piece("军马", 4, 60);
    worn->GPosition = "somebody";
    locked->GIsLock = 1;
    starred->GZhuangBeiMsg->GCount_xing = 1;
    currCunDang.list_goods_baoguo = {
        sword, worn, plain, locked, starred, horse, GoodsManager::CreateGoodsObjByGNameBase("棉布", 1)};
    EXPECT_EQ(GoodsManager::GetBaoGuoList(GoodsManager::CanGaiZao), (GoodsManager::GoodsList{sword, worn}));
    EXPECT_EQ(GoodsManager::GetFuMoZhuangBeiList(), (GoodsManager::GoodsList{sword, starred, horse}));
}

TEST_F(GaiZao, AnAttributeBecomesOneThatThePieceLacks) {
    const auto armour = Piece("制式布甲7", 4, 60);
    HShuXing& block = *(armour->GZhuangBeiMsg->GFuJiaShuXing = New<HShuXing>());
    currCunDang.list_goods_baoguo = {armour};
    currCunDang.currUserObj->UMoney = 0;
    EXPECT_EQ(GoodsManager::ChongZhiShuXing(armour->GId, "奥抗").Do(), "没有可重置的属性！") << "it has none";

    std::set<Text> drawn;
    for (int i = 0; i < 200; ++i) {
        block = {.HXue = 30, .HGong_huo = 7, .HFang_ao = 10};
        currCunDang.currUserObj->UMoney = 1000;
        const Action reset = GoodsManager::ChongZhiShuXing(armour->GId, "奥抗");
        ASSERT_EQ(reset.Do(), "");
        drawn.insert(reset.gained->text);
        EXPECT_EQ(currCunDang.currUserObj->UMoney, 0);
        EXPECT_EQ(Str(block.HXue, " ", block.HGong_huo, " ", block.HFang_ao), "30 7 0");
        EXPECT_GT(shuxing::Find(reset.gained->text)->In(block), 0);
    }
    EXPECT_GT(drawn.size(), 12u);
    for (const char* never : {"奥抗", "血量", "火伤", "物伤", "法穿"}) EXPECT_FALSE(drawn.contains(never)) << never;

    for (const auto& each : shuxing::kAll) each.Set(block, 1);
    currCunDang.currUserObj->UMoney = 1000;
    EXPECT_EQ(GoodsManager::GetGaiZaoShuXing(*armour).size(), 36u);
    EXPECT_EQ(GoodsManager::GetGaiZaoShuXing(*armour).begin()->first, "血量");
    EXPECT_EQ(GoodsManager::ChongZhiShuXing(armour->GId, "奥抗").Do(), "没有可重置的属性！");
    EXPECT_EQ(currCunDang.currUserObj->UMoney, 1000);
}

TEST_F(GaiZao, AnAffixBecomesOneOfThreeOrdinaryOnes) {
    const auto sword = Piece("制式长剑7", 4, 60), crystals = GoodsManager::CreateGoodsObjByGNameBase("灵气水晶", 2);
    currCunDang.list_goods_baoguo = {sword, crystals};
    Text& text = sword->GZhuangBeiMsg->GCiZhuiStr;
    text = "武器·增幅_5,强化普攻_3,强化普攻_3,残酷印记_2,[主动技能]+1_2__火球术";
    const auto own = GoodsManager::GetGaiZaoCiZhui(*sword);
    std::string can;
    for (const auto& ciZhui : own) can += GoodsManager::CanChongZhi(*ciZhui) ? "1" : "0";
    EXPECT_EQ(can, "11100");

    const auto choices = [&] {
        List<Text> names;
        for (const auto& ciZhui : GoodsManager::GetChongZhiCiZhuiList(*sword, *own[1])) names.push_back(ciZhui->SName);
        return names;
    };
    const auto three = choices();
    ASSERT_EQ(three.size(), 3u);
    EXPECT_EQ(GoodsManager::ChongZhiCiZhui(sword->GId, own[1]).Do(), "");
    EXPECT_EQ(crystals->GCount, 1);
    GoodsManager::ReplaceCiZhui(*sword, *own[1], three[2]);
    EXPECT_EQ(text, Str("武器·增幅_5,", three[2], "_3,强化普攻_3,残酷印记_2,[主动技能]+1_2__火球术"));

    std::set<Text> seen;
    for (int i = 0; i < 100; ++i)
        for (const Text& name : choices()) seen.insert(name);
    EXPECT_GT(seen.size(), 25u);
    for (const Text& name : seen) {
        const auto ciZhui = Skill_BaseManager::CreateSkill_BeiDongByName(name, 1);
        EXPECT_TRUE(ciZhui->SXianDing_other.empty() || ciZhui->SXianDing_other == "武器") << name;
        EXPECT_EQ(name.find('['), Text::npos) << name;
    }
    currCunDang.list_goods_baoguo = {sword};
    EXPECT_EQ(GoodsManager::ChongZhiCiZhui(sword->GId, own[1]).Do(), "缺少灵气水晶");
}

TEST_F(GaiZao, AnAffixGivesWayToAnother) {
    const auto sword = Piece("制式长剑7", 3, 60);
    currCunDang.list_goods_baoguo = {sword};
    sword->GZhuangBeiMsg->GCiZhuiStr = "格挡增强_3,[主动技能]+1_2_x_火球术,格挡增强_3";
    const auto replace = [&](const char* name) {
        return GoodsManager::DoReplaceCiZhui(sword->GId, "格挡增强", name).Do();
    };
    GoodsManager::AddGoodsCiZhui("暴击增强");
    EXPECT_TRUE(replace("暴击增强").starts_with("缺少"));
    GoodsManager::AddGoodsOne(GoodsManager::CreateGoodsObjByGNameBase("魔能替换装置", 1));
    EXPECT_EQ(replace("没有"), "找不到新词缀对象");
    EXPECT_EQ(replace("暴击增强"), "");
    EXPECT_EQ(currCunDang.list_goods_baoguo.size(), 1u);
    EXPECT_TRUE(currCunDang.list_goods_cizhui.empty());
    EXPECT_EQ(sword->GZhuangBeiMsg->GCiZhuiStr, "暴击增强_3,[主动技能]+1_2_x_火球术,格挡增强_3");

    sword->GZhuangBeiMsg->GCiZhuiStr = "[主动技能]+1_2_x_火球术,[主动技能]+1_2_x_寒冰箭";
    GoodsManager::AddGoodsCiZhui("暴击增强");
    GoodsManager::AddGoodsOne(GoodsManager::CreateGoodsObjByGNameBase("魔能替换装置", 1));
    EXPECT_EQ(GoodsManager::DoReplaceCiZhui(sword->GId, "[主动技能]+1", "暴击增强", "寒冰箭").Do(), "");
    EXPECT_EQ(sword->GZhuangBeiMsg->GCiZhuiStr, "[主动技能]+1_2_x_火球术,暴击增强_2") << "the one that was chosen";
}

TEST_F(GaiZao, TheGemBoxGivesWhatItHolds) {
    const auto gem = [](int count) { return GoodsManager::CreateGoodsObjByGNameBase("初级红色宝石", count); };
    auto& box = currCunDang.list_baoshi_cangku;
    const auto two = gem(2), three = gem(3);
    currCunDang.list_goods_baoguo = {two, three};
    currCunDang.currUserObj->UMoney = 260;
    EXPECT_EQ(GoodsManager::AddGoodsBaoShi({two, three, three}).Do(), "找不到指定的物品");
    EXPECT_EQ(GoodsManager::AddGoodsBaoShi({two, three}).Do(), "");
    EXPECT_EQ(Str(currCunDang.currUserObj->UMoney, " ", currCunDang.list_goods_baoguo.size()), "10 0");
    ASSERT_EQ(box.size(), 1u);
    EXPECT_EQ(GoodsManager::DelGoodsBaoShi({gem(3), gem(3)}).Do(), "数量校验失败");
    EXPECT_EQ(box[0]->GCount, 5);
    EXPECT_EQ(GoodsManager::CreateGoodsObjByBaoShiModel(*box[0])->GCount, 5);
    EXPECT_EQ(GoodsManager::DelGoodsBaoShi({gem(5)}).Do(), "");
    EXPECT_TRUE(box.empty());
    EXPECT_EQ(currCunDang.list_goods_baoguo.at(0)->GCount, 5);

    GoodsManager::AddGoodsCiZhui("生命灌注", 2);
    GoodsManager::KouChuCiZhui("生命灌注");
    EXPECT_EQ(GoodsManager::GetGoodsCiZhuiByName("生命灌注")->CCount, 1);
    GoodsManager::KouChuCiZhui("生命灌注");
    EXPECT_FALSE(GoodsManager::GetGoodsCiZhuiByName("生命灌注"));
}

TEST_F(GaiZao, SocketsAreDrilledUpToSix) {
    const auto sword = Piece("制式长剑7", 3, 60), stones = GoodsManager::CreateGoodsObjByGNameBase("开孔石", 9);
    currCunDang.list_goods_baoguo = {sword, stones};
    EXPECT_EQ(GoodsManager::DoKaiKong(sword->GId, "none").Do(), "找不到对应的开孔石");
    for (int i = 0; i < 6; ++i) EXPECT_EQ(GoodsManager::DoKaiKong(sword->GId, stones->GId).Do(), "");
    EXPECT_EQ(GoodsManager::DoKaiKong(sword->GId, stones->GId).Do(), "当前装备已经不能再开孔");
    const auto& sockets = sword->GZhuangBeiMsg->GKongWeiList;
    EXPECT_EQ(sockets[0]->KType, "技能");
    EXPECT_EQ(sockets[5]->KType, "辅助");
    EXPECT_EQ(stones->GCount, 3);
}

// A piece in the bag with empty sockets of these kinds, beside the gems; and what it took to set each in its place.
class Sockets : public GaiZao {
protected:
    Sockets() { currCunDang.currUserObj->UMoney = 100000; }
    void Make(const char* name, std::initializer_list<const char*> kinds) {
        piece = Piece(name, 3, 60);
        for (const char* kType : kinds)
            piece->GZhuangBeiMsg->GKongWeiList.push_back(New<KongWeiModel>({.KType = kType, .KColor = "黑"}));
        currCunDang.list_goods_baoguo = {piece};
    }
    std::string Set(int at, const Ref<Goods>& gem) {
        currCunDang.list_goods_baoguo.push_back(gem);
        return GoodsManager::XiangQianBaoShi(piece->GId, at, gem->GId).Do();
    }
    std::string Set(int at, const char* gem) { return Set(at, GoodsManager::CreateGoodsObjByGNameBase(gem, 1)); }
    Text Together() const { return piece->GZhuangBeiMsg->GKongWeiZuHeSkill; }
    KongWeiModel& At(size_t at) const { return *piece->GZhuangBeiMsg->GKongWeiList[at]; }
    Ref<Goods> piece;
};

TEST_F(Sockets, ColoursWorkTogetherUpToTheFirstGap) {
    Make("制式布甲7", {"普通", "普通", "普通", "普通"});
    EXPECT_EQ(Set(0, "中级红色宝石"), "");
    EXPECT_EQ(Set(2, "中级红色宝石"), "");
    EXPECT_EQ(Together(), "");
    EXPECT_EQ(Set(1, "初级红色宝石"), "");
    EXPECT_EQ(Together(), "") << "a pattern of two needs gems of the second grade";
    At(1).KBaoShiPinJie = 2;
    EXPECT_EQ(Set(3, "高级蓝色宝石"), "");
    EXPECT_EQ(Together(), "组合·火伤_1");
    EXPECT_EQ(At(3).KSkillName, "宝石·法力_3");
    EXPECT_EQ(currCunDang.currUserObj->UMoney, 100000 - 250 - 250 - 100 - 500);
    EXPECT_EQ(currCunDang.list_goods_baoguo.size(), 1u);

    EXPECT_EQ(GoodsManager::ChaiChuBaoShi(piece->GId, 3).Do(), "");
    EXPECT_EQ(Together(), "") << "also of those that are left";
    EXPECT_EQ(Set(3, "中级蓝色宝石"), "");
    EXPECT_EQ(Together(), "组合·火伤_1");
}

TEST_F(Sockets, APlainGemEndsWhatFineOnesMakeTogether) {
    for (const auto& [gem, together] : {std::pair{"初级蓝色宝石", ""},
                                        {"中级蓝色宝石", "组合·火伤_1"},
                                        {"高级蓝色宝石", "组合·火伤_1,组合·暴击_1"}}) {
        Make("制式布甲7", {"普通", "普通", "普通", "普通"});
        for (int at = 0; at < 3; ++at) EXPECT_EQ(Set(at, "高级红色宝石"), "");
        EXPECT_EQ(Set(3, gem), "");
        EXPECT_EQ(Together(), together) << gem;
    }
}

TEST_F(Sockets, ThePiecesLevelLimitsItsStones) {
    Make("制式布甲7", {"普通", "技能"});
    for (const auto& [level, grade] : {std::pair{1, 2}, {29, 2}, {30, 3}, {59, 5}, {60, 6}, {70, 6}})
        EXPECT_EQ(GoodsManager::GetBaoShiPinJieByZhuangBeiLevel(level), grade) << level;
    piece->GObj_base->GLevel = 35;
    EXPECT_EQ(Set(0, "闪耀红色宝石"), "找不到对应的孔位");
    for (const char* stone : {"高级红色宝石", "开孔石", "三阶技能石"})
        currCunDang.list_goods_baoguo.push_back(GoodsManager::CreateGoodsObjByGNameBase(stone, 1));
    const auto fitting = [&](size_t at) {
        std::string names;
        for (const auto& stone : GoodsManager::GetBaoShiListForKongWei(*piece, At(at))) names += stone->GName + " ";
        return names;
    };
    EXPECT_EQ(fitting(0), "高级红色宝石 ");
    EXPECT_EQ(fitting(1), "三阶技能石 ");
    const auto locked = GoodsManager::CreateGoodsObjByGNameBase("高级红色宝石", 1);
    locked->GIsLock = 1;
    EXPECT_EQ(Set(0, locked), "") << "the player has chosen it himself";
    EXPECT_EQ(fitting(0), "") << "it is full";
}

TEST_F(Sockets, StonesFitTheirSocketAndTeachOnce) {
    Make("制式长剑7", {"技能", "技能", "辅助"});
    const auto stone = [](int grade) { return GoodsManager::CreateGoodsObjByJiNengShi("火球术", grade); };
    EXPECT_EQ(Set(2, stone(3)), "找不到对应的孔位");
    EXPECT_EQ(Set(0, stone(5)), "");
    EXPECT_EQ(At(0).KSkillName, "火球术_10");
    EXPECT_EQ(Set(0, stone(1)), "找不到对应的孔位") << "it is full";
    GoodsManager::JinYongZhuangBeiSkill(piece->GId, "火球术");
    EXPECT_EQ(Set(1, stone(1)), "当前技能已存在，不能重复镶嵌") << "also while it is switched off";

    EXPECT_EQ(GoodsManager::ChaiChuBaoShi(piece->GId, 1).Do(), "找不到对应的孔位");
    const Action removal = GoodsManager::ChaiChuBaoShi(piece->GId, 0);
    const auto& got = removal.gained->goods;
    EXPECT_EQ(removal.Do(), "");
    ASSERT_EQ(got.size(), 1u);
    EXPECT_EQ(got[0]->GName_base, "四阶技能石");
    EXPECT_EQ(got[0]->GFuJiaMsg, "火球术");
    EXPECT_EQ(currCunDang.list_baoshi_cangku.size(), 1u);
    EXPECT_TRUE(At(0).KSkillName.empty());
    currCunDang.currUserObj->UMoney = 0;
    EXPECT_EQ(Set(0, stone(2)), "金币不够，需要250");
}

TEST_F(Sockets, AFightersStoneTellsWhatAFightTakes) {
    const auto told = [](int level) {
        const auto skill = Skill_BaseManager::CreateSkill_ZhuDongByName("英勇打击", level);
        GoodsManager::GetZhuDongShow(*skill);
        return skill->SXiaoHao;
    };
    EXPECT_EQ(told(10), told(1));
}

TEST_F(Sockets, SomeGemsTurnToDustOnTheWayOut) {
    OrderedMap<int> got;
    for (int i = 0; i < 100; ++i) {
        Make("制式布甲7", {"普通"});
        currCunDang.currUserObj->UMoney = 100000;
        Set(0, "闪耀红色宝石");
        const Action removal = GoodsManager::ChaiChuBaoShi(piece->GId, 0);
        EXPECT_EQ(removal.Do(), "");
        const Text& out = removal.gained->goods.at(0)->GName_base;
        EXPECT_EQ(removal.gained->text == "拆除宝石成功！", out != "粉尘");
        ++got[out];
        EXPECT_EQ(At(0).KColor, "黑");
    }
    EXPECT_EQ(got.size(), 2u);
    EXPECT_NEAR(got["粉尘"], 40, 15);
    EXPECT_GT(got["高级红色宝石"], 0);
}

// A companion who wears the piece is built with all that its sheet tells, after each change.
TEST_F(GaiZao, WhoWearsItGetsWhatTheSheetSays) {
    const auto wearer = New<Hero_save>({.HId = "a companion of old",
                                        .HSort = "人类",
                                        .HName_base = "人类战士",
                                        .HPinJie = 2,
                                        .HXueMai = 2,
                                        .HLevel = 40});
    currCunDang.list_HeroSave = {wearer};
    const auto armour = GoodsManager::CreateZhuangBeiByTiaoJian("制式板甲7", {.gPinZhi = 4}),
               gems = GoodsManager::CreateGoodsObjByGNameBase("高级红色宝石", 9),
               drills = GoodsManager::CreateGoodsObjByGNameBase("开孔石", 9),
               tools = GoodsManager::CreateGoodsObjByGNameBase("魔能替换装置", 9);
    currCunDang.list_goods_baoguo = {armour, gems, drills, tools};
    currCunDang.currUserObj->UMoney = 100000;
    armour->GZhuangBeiMsg->GKongWeiList = {};
    armour->GZhuangBeiMsg->GCiZhuiStr = "血量增幅_3";
    GoodsManager::AddGoodsCiZhui("荆棘护甲");

    const auto drill = [&] { return GoodsManager::DoKaiKong(armour->GId, drills->GId); };
    const auto set = [&](int at) { return GoodsManager::XiangQianBaoShi(armour->GId, at, gems->GId); };
    const struct {
        Action change;
        size_t passives;
        int critical;  // that it adds
    } kSteps[] = {
        {drill(), 1, 0},
        {set(0), 2, 0},
        {drill(), 2, 0},
        {set(1), 3, 0},
        {drill(), 3, 0},
        {set(2), 4, 3},
        {GoodsManager::DoReplaceCiZhui(armour->GId, "血量增幅", "荆棘护甲"), 4, 3},
        {GoodsManager::ChaiChuBaoShi(armour->GId, 2), 2, 0},
        {GoodsManager::DoTiQuZhuangBeiCiZhui(armour->GId, "荆棘护甲"), 1, 0},
    };
    const auto criticalOf = [](const Hero& hero) { return hero.HShuXingObj->HBaoJi + hero.HShuXingObj_EWai->HBaoJi; };
    const int own =
        criticalOf(*HeroManager::CreateHeroObjByHeroSave(wearer)) + armour->GZhuangBeiMsg->GFuJiaShuXing->HBaoJi;
    for (int step = 0; const auto& [change, passives, critical] : kSteps) {
        SCOPED_TRACE(++step);
        armour->GPosition = "0";
        EXPECT_EQ(change.Do(), "");
        armour->GPosition = wearer->HId;
        const auto hero = HeroManager::CreateHeroObjByHeroSave(wearer);
        const std::string sheet = GoodsManager::GetZhuangBeiShowMsg(armour);
        size_t count = 0;
        for (const auto& passive : hero->HSkillList_BeiDong) {
            if (passive->SId_goods != armour->GId) continue;
            ++count;
            const std::string shown = SkillManager::GetSkill_SkillBeiDongShowName(*passive, true);
            EXPECT_NE(sheet.find(shown), sheet.npos) << shown;
        }
        EXPECT_EQ(count, passives);
        EXPECT_EQ(criticalOf(*hero), own + critical);
    }
}

TEST_F(GaiZao, CorruptionComesOnce) {
    const auto armour = GoodsManager::CreateZhuangBeiByTiaoJian("制式布甲7", {.gPinZhi = 4}),
               horse = GoodsManager::CreateZhuangBeiByTiaoJian("通用坐骑", {.gPinZhi = 4});
    currCunDang.list_goods_baoguo = {armour, horse};
    armour->GPosition = horse->GPosition = "0";
    HShuXing& block = *armour->GZhuangBeiMsg->GFuJiaShuXing;
    block.HXue = 100;
    block.HHuJia = 0;
    const size_t affixes = GoodsManager::GetBeiDongListFromZhuangBei(armour, GoodsManager::kOnlyCiZhui).size();
    const auto corrupt = [](const Action& corruption) {
        currCunDang.currUserObj->UMoney = int(corruption.gold);
        for (const auto& [name, count] : corruption.goods)
            GoodsManager::AddGoodsOne(GoodsManager::CreateGoodsObjByGNameBase(name, count), {.isBaoShiJinCang = false});
        return Str(corruption.Do(), corruption.gained->text);
    };
    EXPECT_EQ(corrupt(GoodsManager::FuHuaZuoQi(armour->GId)), "错误：只能对坐骑执行腐化操作！");
    EXPECT_NE(corrupt(GoodsManager::FuHuaZhuangBei(armour->GId)).find("获得词缀"), std::string::npos);
    EXPECT_TRUE(block.HXue >= 115 && block.HXue <= 125) << block.HXue;
    EXPECT_EQ(block.HHuJia, 0);
    EXPECT_EQ(GoodsManager::GetBeiDongListFromZhuangBei(armour, GoodsManager::kOnlyCiZhui).size(), affixes + 1);
    EXPECT_EQ(corrupt(GoodsManager::FuHuaZhuangBei(armour->GId)), "错误：当前装备已经被腐化！");

    const int life = horse->GZhuangBeiMsg->GFuJiaShuXing->HXue;
    EXPECT_NE(corrupt(GoodsManager::FuHuaZuoQi(horse->GId)).find("被腐化了"), std::string::npos);
    const int gain = horse->GZhuangBeiMsg->GFuJiaShuXing->HXue - life;
    EXPECT_TRUE(gain >= 400 && gain <= 700) << gain;
    EXPECT_EQ(corrupt(GoodsManager::FuHuaZuoQi(horse->GId)), "错误：当前坐骑已经被腐化！");
    EXPECT_TRUE(GoodsManager::GetFuHuaList(GoodsSort::防具).empty());
}

TEST_F(GaiZao, EachKindIsCorruptedWithItsOwnEssence) {
    const struct {
        const char *name, *price;
    } cases[] = {
        {"制式长剑7", "金币2000 裂隙宝珠1 高级蓝色宝石2 异变之石4 死灵精华3 "},
        {"制式长弓7", "金币2000 裂隙宝珠1 高级蓝色宝石2 异变之石4 蜂巢精华5 "},
        {"制式板甲7", "金币1500 裂隙宝珠1 高级绿色宝石2 异变之石3 凡人精华2 "},
        {"制式饰品7", "金币1000 裂隙宝珠1 高级红色宝石2 异变之石3 火焰精华2 "},
        {"霜狼", "金币1000 裂隙宝珠1 异变之石2 首领之血5 水之精华1 "},
        {"通用坐骑Ⅱ", "金币1000 裂隙宝珠1 异变之石2 首领之血5 "},
    };
    for (const auto& [name, price] : cases) {
        const auto piece = GoodsManager::CreateZhuangBeiByTiaoJian(name, {});
        currCunDang.list_goods_baoguo = {piece};
        std::string costs;
        for (const Cost& cost : GoodsManager::FuHuaZhuangBei(piece->GId).GetCosts())
            costs += Str(cost.name, cost.needed, " ");
        EXPECT_EQ(costs, price) << name;
    }
}

}  // namespace
