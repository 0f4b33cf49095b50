// Gems between the bag, their box and the furnace, by taps.
#include <map>

#include "AtHub.h"
#include "core/CunDangManager.h"
#include "game/goods/GoodsBaoShi.h"
#include "game/goods/GoodsCreate.h"
#include "model/Goods.h"
#include "model/User.h"
#include "model/YouJianModel.h"
#include "ui/panels/workshops/Panel_BaoShiCangKu.h"
#include "ui/panels/workshops/Panel_BaoShi_HeCheng.h"

namespace {

class BaoShi : public AtHub {
protected:
    // All that the player has of each, wherever it lies.
    static std::map<std::string, int> Owned() {
        std::map<std::string, int> counts;
        const auto add = [&](const List<Ref<Goods>>& list) {
            for (const auto& gObj : list) counts[gObj->GName_base + gObj->GFuJiaMsg] += gObj->GCount;
        };
        add(currCunDang.list_goods_baoguo);
        for (const auto& mail : currCunDang.list_youjian) add(mail->YGoodsList);
        for (const auto& entry : currCunDang.list_baoshi_cangku)
            counts[entry->GName + entry->GSkillName] += entry->GCount;
        return counts;
    }
    static void Give(std::string_view name, int count, std::string_view skill = "") {
        const auto given = GoodsManager::CreateGoodsObjByGNameBase(name, count);
        given->GFuJiaMsg = skill;
        Change<&CunDang::list_goods_baoguo>().push_back(given);
    }
    static void Choose(const char* panel, size_t tab) { Tap(*In(panel, "comButtonGroup").Children()[tab]); }
};

TEST_F(BaoShi, AllThatGoesIntoTheBoxComesOutOfIt) {
    constexpr const char* kPanel = "Panel_BaoShiCangKu";
    constexpr size_t kTabs = 4;
    for (const char* skill : {"火球术", "火球术", "寒冰箭", ""}) Give("二阶技能石", 1, skill);
    Give("三阶辅助石", 1, "暴击增强");
    for (const int count : {999, 4}) Give("初级红色宝石", count);
    Give("五阶强化石", 5);
    while (currCunDang.list_goods_baoguo.size() < 65) Give("制式长剑7", 1);
    Panel_Main& hub = Come("晨钟城");
    currCunDang.currUserObj->UMoney = 50 * (4 + 1003 + 5);
    const auto before = Owned();

    hub.Open<Panel_BaoShiCangKu>().LoadBaoShiCangKu(false);
    for (size_t tab = 0; tab < kTabs; ++tab) {
        Choose(kPanel, tab);
        Tap(In(kPanel, "Image_tijiaoall"));
        Tap(In(kPanel, "comButton_tijiao"));
    }
    EXPECT_EQ(Owned(), before);
    EXPECT_EQ(currCunDang.currUserObj->UMoney, 0);
    EXPECT_EQ(currCunDang.list_baoshi_cangku.size(), 5u);
    EXPECT_EQ(GoodsManager::GetBaoShiCount("初级红色宝石"), 1003);

    while (currCunDang.list_goods_baoguo.size() < 65) Give("制式长剑7", 1);
    const auto full = Owned();
    for (size_t tab = 0; tab < kTabs; ++tab) {
        Choose(kPanel, tab);
        Object& stored = In(kPanel, "Scroll View_baoshi/Viewport/Content");
        while (!stored.Children().empty()) {
            Tap(*stored.Children()[0]);
            if (Stage::Root().Child("Main/Panel_CountSet").IsActive()) {
                Tap(In("Panel_CountSet", "comButton_max"));
                Tap(In("Panel_CountSet", "comButton1"));
            }
        }
        Tap(In(kPanel, "comButton_tijiao"));
    }
    EXPECT_TRUE(currCunDang.list_baoshi_cangku.empty());
    EXPECT_EQ(Owned(), full);
    EXPECT_FALSE(currCunDang.list_youjian.empty()) << "the bag had no room for all of them";
}

TEST_F(BaoShi, TheFurnaceKeepsWhatThePlayerCannotPayFor) {
    constexpr const char* kPanel = "Panel_BaoShi_HeCheng";
    for (const int count : {2, 2}) Give("初级红色宝石", count);
    Panel_Main& hub = Come("晨钟城");
    currCunDang.currUserObj->UMoney = 399;
    hub.Open<Panel_BaoShi_HeCheng>().LoadBaoShiHeCheng();
    Choose(kPanel, 2);
    const auto add = [&] { Tap(*In(kPanel, "Scroll View_baoguo/Viewport/Content").Children()[0]); };
    const auto& bag = currCunDang.list_goods_baoguo;
    const size_t stacks = bag.size();
    for (int i = 0; i < 3; ++i) add();  // two of the first stack, one of the second
    EXPECT_EQ(bag.size(), stacks);
    EXPECT_EQ(In(kPanel, "Image_ronglu").Children().size(), 3u);

    Change<&CunDang::currUserObj>()->UMoney = 400;
    Tap(*In(kPanel, "Image_ronglu").Children()[0]);
    add();
    EXPECT_EQ(currCunDang.currUserObj->UMoney, 0);
    EXPECT_EQ(Owned()["初级红色宝石"], 1);
    EXPECT_EQ(Owned()["中级红色宝石"], 1);
}

}  // namespace
