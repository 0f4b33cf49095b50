#include "game/heroes/HeroRongHe.h"

#include "core/Random.h"
#include "game/Slot.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/heroes/HeroRecords.h"
#include "game/heroes/HeroRoster.h"
#include "model/Goods.h"
#include "model/HeroRelated.h"
#include "model/Hero_save.h"

namespace {

class Fusion : public Slot {
protected:
    static constexpr const char* kGoes = "0123456789ab";  // an identity as long as real ones
    Fusion() {
        Random::Rules().SetSeed(1);
        stays = Own({.HId = "stays", .HName = "逐云", .HName_base = "狼", .HIsLock = 1});
        goes = Own({.HId = kGoes, .HName = "落羽", .HName_base = "狼"});
        for (const auto& hero : {stays, goes})
            hero->HZiZhi_xue = hero->HZiZhi_fa = hero->HZiZhi_gong = hero->HZiZhi_fang = 1;
        Give(HeroManager::kRongHeJi, 2);
    }
    static Ref<Hero_save> Own(Hero_save hero) {
        currCunDang.list_HeroSave.push_back(New(std::move(hero)));
        return currCunDang.list_HeroSave.back();
    }
    static void Give(const char* name, int count) {
        currCunDang.list_goods_baoguo.push_back(GoodsManager::CreateGoodsObjByGNameBase(name, count));
        currCunDang.list_goods_baoguo.back()->GPosition = "0";
    }
    Ref<Hero_save> stays, goes;
};

TEST_F(Fusion, ChangesOneAptitudeByWhatTheOtherIsBetterAt) {
    Give(HeroManager::kFeiCui, 1);
    goes->HZiZhi_fa = 0.9f;
    goes->HZiZhi_gong = 1.03f;
    EXPECT_EQ(HeroManager::GetRongHeTiSheng(*stays, *goes), (std::array{0, 0, 3, 0}));

    const Action sure = HeroManager::RongHe(stays, goes, true);
    ASSERT_EQ(sure.Do(), "");
    EXPECT_GE(stays->HZiZhi_gong, 1.01f);
    EXPECT_LE(stays->HZiZhi_gong, 1.03f);
    EXPECT_EQ(stays->HZiZhi_xue + stays->HZiZhi_fa + stays->HZiZhi_fang, 3);
    EXPECT_NE(sure.gained->text.find("的攻击资质提升了<color=blue>0.0"), std::string::npos) << sure.gained->text;
    EXPECT_EQ(currCunDang.list_HeroSave.size(), 1u);
    EXPECT_EQ(GoodsManager::GetGoodsCountByName(HeroManager::kFeiCui), 0);
    EXPECT_EQ(GoodsManager::GetGoodsCountByName(HeroManager::kRongHeJi), 1);
}

TEST_F(Fusion, FailsOneTimeInFiveWithoutAnOrb) {
    goes->HZiZhi_xue = 2;
    int failed = 0;
    for (int i = 0; i < 200; ++i) {
        stays->HZiZhi_xue = 1;
        if (!HeroManager::GetHeroSaveById(kGoes)) currCunDang.list_HeroSave.push_back(goes);
        Give(HeroManager::kRongHeJi, 1);
        ASSERT_EQ(HeroManager::RongHe(stays, goes, true).Do(), "");
        failed += stays->HZiZhi_xue < 1;
        EXPECT_GE(stays->HZiZhi_xue, 0.95f);
    }
    EXPECT_NEAR(failed, 40, 18);
}

TEST_F(Fusion, TakesWhoIsSentOutAndFreesWhatHeKeepsInAnotherSet) {
    goes->HZiZhi_xue = 2;
    currCunDang.list_paiqian = {New<PaiQianModel>({.PId = "errand", .PHId = kGoes})};
    Give("制式饰品7", 1);
    const auto ring = currCunDang.list_goods_baoguo.back();
    ring->GPosition = kGoes;
    HeroManager::GetZhuangBeiFangAnListByHId(kGoes);
    goes->HZhuangBeiFangAnOrder = 2;
    EXPECT_EQ(HeroManager::RongHe(stays, goes, false).Do(), "");
    EXPECT_EQ(ring->GPosition, "0");
    EXPECT_TRUE(currCunDang.list_paiqian.empty());
}

TEST_F(Fusion, TakesNobodyWhoIsNeededAndNothingForNothing) {
    const std::pair<const char*, std::function<void()>> cases[] = {
        {"no better", [] {}},
        {"another model", [&] { goes->HName_base = "豹"; }},
        {"locked", [&] { goes->HIsLock = 1; }},
        {"hired", [&] { goes->HIsGuYongBing = 1; }},
        {"wears something",
         [] {
             Give("制式饰品7", 1);
             currCunDang.list_goods_baoguo.back()->GPosition = kGoes;
         }},
        {"who stays is not locked", [&] { stays->HIsLock = 0; }},
        {"who stays leads the party", [&] { stays->HId = "main"; }},
    };
    for (const auto& [name, spoil] : cases) {
        SCOPED_TRACE(name);
        const Hero_save stays_old = *stays, goes_old = *goes;
        if (name != std::string_view("no better")) goes->HZiZhi_xue = 2;
        spoil();
        EXPECT_NE(HeroManager::RongHe(stays, goes, false).Do(), "");
        EXPECT_EQ(GoodsManager::GetGoodsCountByName(HeroManager::kRongHeJi), 2);
        EXPECT_EQ(currCunDang.list_HeroSave.size(), 2u);
        *stays = stays_old;
        *goes = goes_old;
        currCunDang.list_goods_baoguo.Erase(&Goods::GPosition, kGoes);
    }
}

}  // namespace
