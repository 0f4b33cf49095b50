// Letters at the hub: where they can be read, and what hasty fingers do to them.
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/player/YouJianModelManager.h"
#include "game/world/JunTuanZhuDiManager.h"
#include "model/Goods.h"
#include "model/YouJianModel.h"
#include "ui/AtHub.h"
#include "ui/panels/market/Panel_YouJian_Create.h"

namespace {

constexpr const char *kList = "Panel_YouJianList", *kNew = "Panel_YouJian_Create";

class Letters : public AtHub {
protected:
    static Ref<Goods> Make(const char* name, int count) { return GoodsManager::CreateGoodsObjByGNameBase(name, count); }
    static bool IsOpen(const char* panel) { return Stage::Root().Child(Str("Main/", panel)).IsActive(); }
};

TEST_F(Letters, AreReadWhereThereIsAPost) {
    const struct {
        const char* region;
        bool hasPost;
    } cases[] = {{"晨钟城", true}, {"图腾城", false}, {"邮票林", false}};
    for (const auto& [region, hasPost] : cases) {
        auto& hub = Come(region);
        Tap(hub.Part("Image_youjian"));
        EXPECT_EQ(IsOpen(kList), hasPost) << region;
    }
    JunTuanZhuDiManager::CreateJunTuanZhuDiObj("邮票林");
    Tap(Come("邮票林").Part("Image_youjian"));
    EXPECT_TRUE(IsOpen(kList));
}

TEST_F(Letters, AreNotDeletedByASecondTap) {
    auto& hub = Come("晨钟城");
    YouJianModelManager::AddYouJian(
        YouJianModelManager::CreateYouJianObjByTiaoJian("某人", "信", "", 50, {Make("铜矿石", 3)}));
    Tap(hub.Part("Image_youjian"));
    Button& button = In(kList, "comButton").Get<Button>();
    button.OnTap({});
    button.OnTap({});
    Pass(0.2);
    button.OnTap({});
    ASSERT_EQ(currCunDang.list_youjian.size(), 1u);
    EXPECT_FALSE(YouJianModelManager::HasFuJian(*currCunDang.list_youjian[0]));
    EXPECT_EQ(GoodsManager::GetGoodsCountByName("铜矿石"), 3);
    Pass(1);
    Tap(In(kList, "comButton"));
    EXPECT_TRUE(currCunDang.list_youjian.empty());
}

TEST_F(Letters, KeepWhatAFullBagCanNotTake) {
    auto& hub = Come("晨钟城");
    YouJianModelManager::AddYouJian(
        YouJianModelManager::CreateYouJianObjByTiaoJian("某人", "信", "", 0, {Make("铜矿石", 3)}));
    auto& bag = Change<&CunDang::list_goods_baoguo>();
    while (GoodsManager::GetShengYuKongJianByPosition(kBaoGuo) > 0) bag.push_back(Make("制式长剑1", 1));
    Tap(hub.Part("Image_youjian"));
    for (const char* button : {"comButton", "comButton_getall"}) {
        Tap(In(kList, button));
        int kept = GoodsManager::GetGoodsCountByName("铜矿石");
        for (const auto& letter : currCunDang.list_youjian)
            for (const auto& gObj : letter->YGoodsList) kept += gObj->GCount;
        EXPECT_EQ(kept, 3) << button;
    }
}

TEST_F(Letters, GoToTheCharacterOfAnotherSlot) {
    // A character of the second slot
    const auto user = currCunDang.currUserObj;
    const auto other = New<User>({.UId = "other", .UHeroName = "白须"});
    CunDangManager::SaveInto<&CunDang::currUserObj>("cundang2", other);
    CunDangManager::SaveInto<&CunDang::list_youjian>("cundang2", List<Ref<YouJianModel>>::Empty());
    auto& hub = Come("晨钟城");
    Change<&CunDang::list_goods_baoguo>().push_back(Make("铜矿石", 5));
    hub.Open<Panel_YouJian_Create>().LoadYouJianCreate();
    Pass(1);
    const auto tapGoods = [](const char* list, const char* name) {
        Tap(In(kNew, Str(list, "/Viewport/Content/", name).c_str()));
        Tap(In("Panel_GoodsMsg", "Image_menu").Children()[0].operator*());
    };
    Tap(In(kNew, "comButton_send"));
    EXPECT_NE(Toast().find("还没选择接收人"), std::string::npos);
    Tap(In(kNew, "Image_next"));
    tapGoods("Scroll View_down", "铜矿石");
    Tap(In("Panel_CountSet", "comButton_jian"));  // all but one
    Tap(In("Panel_CountSet", "comButton1"));
    Tap(In(kNew, "comButton_send"));
    EXPECT_FALSE(IsOpen(kNew));
    EXPECT_EQ(GoodsManager::GetGoodsCountByName("铜矿石"), 1);
    const auto letters = CunDangManager::Peek<&CunDang::list_youjian>("cundang2");
    ASSERT_EQ(letters.size(), 1u);
    EXPECT_EQ(letters[0]->YGoodsList[0]->GCount, 4);
}

}  // namespace
