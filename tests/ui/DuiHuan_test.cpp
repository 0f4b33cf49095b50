// What the player has earned is spent: with factions, arenas, and people who take other goods.
#include <algorithm>

#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsTeShu.h"
#include "game/world/JingJiChangModelManager.h"
#include "game/world/ShiLiManager.h"
#include "model/Goods.h"
#include "model/ShiLi.h"
#include "model/User.h"
#include "ui/AtHub.h"
#include "ui/panels/buildings/Panel_JianZhu.h"
#include "ui/panels/market/Panel_ShiLiDuiHuan.h"
#include "ui/panels/market/Panel_ShiLiDuiHuan_ZhuangBei.h"

namespace {

// Tests here follow one pattern: set up what the player owns, tap a ware found by its name, then
// compare the toast or the goods and gold left. Several results are joined into one string, so
// that a failure shows them together.
class DuiHuan : public AtHub {
protected:
    static void Give(const char* name, int count) {
        GoodsManager::AddGoodsOne(GoodsManager::CreateGoodsObjByGNameBase(name, count));
    }
    static int Held(const char* name) { return GoodsManager::GetGoodsCountByName(name); }
    // Fills the bag with single pieces of equipment until no space is left. The loop ends because
    // each piece takes up room; goods that join an existing stack would keep it running.
    static void FillBag() {
        while (GoodsManager::GetShengYuKongJianByPosition(kBaoGuo) > 0)
            GoodsManager::AddGoodsOne(GoodsManager::CreateZhuangBeiByGName_special("那就一起动手", 1, 0, 0));
    }
    // Reports whether the dialog was open and hides it without answering, so nothing is bought and
    // the next tap finds the shop uncovered. Asking a second time gives false.
    static bool IsAsked(const char* dialog) {
        Object& asked = Stage::Root().Child(Str("Main/", dialog));
        const bool wasOpen = asked.IsActive();
        asked.SetActive(false);
        return wasOpen;
    }
    // Rows are named after what they sell, so a ware is found wherever it stands in the list.
    static Object& Ware(const char* panel, const char* name) {
        return In(panel, "Scroll View/Viewport/Content").Child(name);
    }

    // Refers to the user inside the save, so assigning to it changes what the shops read.
    User& player = *currCunDang.currUserObj;
};

// One medal costs 100 loyalty and 500 gold, and needs a standing of 200 that is not used up. The
// refusals come first, then a purchase, then a full bag, and finally shops of other factions.
TEST_F(DuiHuan, FactionsSellToThoseOfSomeStanding) {
    const char *panel = "Panel_ShiLiDuiHuan", *medal = "勇气勋章";
    player.UMoney = 0;
    ShiLi& faction = *ShiLiManager::GetShiLiBySName("晨钟城");
    faction.SShengWang = 199;
    Come("晨钟城").Open<Panel_JianZhu>().LoadJianZhu("战备大厅");
    Tap(In("Panel_JianZhu", "Scroll View_menu/Viewport/Content").Child("势力兑换"));

    // Each case misses exactly one condition by a single point: 199 of 200 standing, 99 of 100
    // loyalty, 499 of 500 gold. The values are set while the panel is open, so the tap has to read
    // them afresh.
    struct Case {
        int standing, loyalty, gold;
        const char* refusal;
    };
    for (const auto& [standing, loyalty, gold, refusal] :
         {Case{199, 250, 2000, "所需要的声望不足"}, Case{200, 99, 2000, "所需要的忠诚点不够"},
          Case{200, 250, 499, "所需要的金币不够"}}) {
        faction.SShengWang = standing;
        faction.SZhongChongDu = loyalty;
        player.UMoney = gold;
        Tap(Ware(panel, medal).Child("comButton"));
        EXPECT_EQ(Toast(), refusal);
    }
    player.UMoney = 999;  // one can be paid
    Tap(Ware(panel, medal).Child("comButton"));
    // When no more than one can be afforded, a plain confirmation takes the place of the count
    // dialog.
    EXPECT_TRUE(IsAsked("Panel_sureForm"));
    player.UMoney = 10000;  // two, by the points
    Tap(Ware(panel, medal).Child("comButton"));
    Tap(In("Panel_CountSet", "comButton_max"));
    Tap(In("Panel_CountSet", "comButton1"));
    // Gold would pay for 20, but 250 loyalty allows 2. That leaves 10000 - 2 * 500 = 9000 gold and
    // 250 - 2 * 100 = 50 loyalty, with the standing untouched at 200.
    EXPECT_EQ(Str(Held(medal), " ", player.UMoney, " ", faction.SZhongChongDu, " ", faction.SShengWang),
              "2 9000 50 200");
    EXPECT_EQ(In(panel, "Image_msg/comText_showMsg").Get<Label>().Text(),
              Str("当前势力：", Brown("晨钟城"), "\n拥有声望：", Blue(200), "\n拥有忠诚点：", Blue(50), "\n拥有金币：",
                  Blue(9000)));
    // The 50 loyalty left no longer covers the price of 100, so the price turns red.
    EXPECT_NE(Ware(panel, medal).Get<Label>("comText").Text().find("<color=red>100"), std::string::npos);

    // Plenty of loyalty, so that the bag is the one thing left to refuse the purchase.
    faction.SZhongChongDu = 5000;
    GoodsManager::DelGoodsOne(*GoodsManager::GetStack(medal, Stack::First));  // they would join them
    FillBag();
    Tap(Ware(panel, medal).Child("comButton"));
    EXPECT_EQ(Toast(), "背包空间不足！");
    EXPECT_EQ(Held(medal), 0);

    // The bag is still full here and in the last case below. That the toasts speak of the town and
    // of loyalty shows that both are checked before space.
    Come("晨钟城").Open<Panel_ShiLiDuiHuan>().LoadShiLiDuiHuan("战鼓城", false);
    Tap(Ware(panel, medal).Child("comButton"));
    EXPECT_EQ(Toast(), "请到当前势力所在城镇中兑换");

    // Standing and loyalty belong to each faction. The 5000 loyalty earned above does not help
    // with this one.
    ShiLiManager::GetShiLiBySName("金鳞号")->SShengWang = 200;
    Come("柜台镇").Open<Panel_ShiLiDuiHuan>().LoadShiLiDuiHuan("金鳞号", true);
    Tap(Ware(panel, medal).Child("comButton"));
    EXPECT_EQ(Toast(), "所需要的忠诚点不够");
}

// A scroll costs 10 points and 100 gold. With 25 points the most is 2, though the gold would pay
// for 10, and the 5 points left are too few for a third.
TEST_F(DuiHuan, ArenasSellForTheirPoints) {
    const char *panel = "Panel_ShiLiDuiHuan", *arena = "半帆竞技场";
    // The arenas are read in before points are added to one of them.
    JingJiChangModelManager::ReadJingJiChangModelList();
    JingJiChangModelManager::AddJingJiChangScore(arena, 25);
    player.UMoney = 1000;
    Come("晨钟城").Open<Panel_ShiLiDuiHuan>().LoadShILiDuiHuan_JingJiChang(arena, nullptr);
    Tap(Ware(panel, "契约卷轴").Child("comButton"));
    Tap(In("Panel_CountSet", "comButton_max"));
    Tap(In("Panel_CountSet", "comButton1"));
    EXPECT_EQ(Str(Held("契约卷轴"), " ", player.UMoney), "2 800");
    EXPECT_NE(In(panel, "Image_msg/comText_showMsg").Get<Label>().Text().find(Str("拥有积分：", Blue(5))),
              std::string::npos);
    Tap(Ware(panel, "契约卷轴").Child("comButton"));
    EXPECT_EQ(Toast(), "所需要的积分不够");
}

// The 100 tokens would pay for 33, but the limit of five decides: 5 * 3 = 15 are spent and 85
// remain. The next attempt is refused although there are tokens enough.
TEST_F(DuiHuan, OfSomeGoodsThereAreOnlySoMany) {
    const char *panel = "Panel_ShiLiDuiHuan_otherJiangLi", *ware = "混沌精华";  // three tokens each, five in a life
    Panel_Main& hub = Come("守园殿");
    hub.DoFixNPCGongNengClickEvent("守园殿老祭司·花还开", "人型42025");
    Tap(Ware(panel, ware).Child("comButton"));
    EXPECT_NE(Toast().find("守园令牌"), std::string::npos);
    Give("守园令牌", 100);
    const auto buyAll = [&] {
        Tap(Ware(panel, ware).Child("comButton"));
        Tap(In("Panel_CountSet", "comButton_max"));
        Tap(In("Panel_CountSet", "comButton1"));
    };
    buyAll();
    EXPECT_EQ(Str(Held(ware), " ", Held("守园令牌")), "5 85");
    EXPECT_NE(Ware(panel, ware).Get<Label>("comText").Text().find(Str("剩余可兑换数量：", Teal(0))), std::string::npos);
    Tap(Ware(panel, ware).Child("comButton"));
    EXPECT_EQ(Toast(), "已经不能再兑换！");
}

// The text beside the piece names the first condition that is not met: standing, then gold, then
// materials. The test meets them in that order until the exchange is possible.
TEST_F(DuiHuan, EquipmentIsMadeToOrder) {
    const char *panel = "Panel_ShiLiDuiHuan_ZhuangBei", *piece = "掌灯人的白袍";
    const auto shown = [&](const char* name) { return Ware(panel, name).Get<Label>("comText_msg").Text(); };
    const auto exchange = [&] { Tap(Ware(panel, piece).Child("Image_duihuan")); };
    // Opens the sample's details and joins all names and values into one string, so that two
    // samples can be compared as a whole.
    const auto sample = [&] {
        Tap(Ware(panel, piece).Child("one_goodsshow_prefab"));
        std::string values;
        for (const auto& row : In("Panel_ZhuangBeiMsg", "comGoodsMsg/Viewport/Content/shuxing/rows").Children())
            values += row->Get<Label>("comText_name").Text() + row->Get<Label>("comText_value").Text();
        return values;
    };
    player.UMoney = 0;
    Panel_Main& hub = Come("大灶口");
    hub.DoFixNPCGongNengClickEvent("两头锤军需官·淬两遍", "人型21026");
    // The third of the officer's services leads to the equipment shop.
    Tap(*In("Panel_WorksForNPC", "Scroll View/Viewport/Content").Children()[2]);
    EXPECT_NE(shown(piece).find("声望不足"), std::string::npos);
    exchange();
    EXPECT_NE(Toast().find("1000"), std::string::npos);

    ShiLiManager::AddShengWangAndZhongChengDian("两头锤", 1000, 0);
    Pass(1);
    EXPECT_NE(shown(piece).find("金币不足"), std::string::npos);
    const std::string before = sample();
    // Choosing the second profession takes the piece off the list, and going back to the first
    // brings it again. Rows must be looked up by name after each choice, as the helpers do.
    const auto chooseProfession = [&](size_t i) { Tap(*In(panel, "comButtonGroup").Children()[i]); };
    chooseProfession(1);
    EXPECT_FALSE(In(panel, "Scroll View/Viewport/Content").Find(piece));
    chooseProfession(0);
    EXPECT_NE(sample(), before) << "made anew for each choice";

    player.UMoney = 7000;
    for (const char* material : {"火焰勋章", "月布", "符文布"}) Give(material, 40);
    Pass(1);
    EXPECT_NE(shown(piece).find("材料不足"), std::string::npos);
    Give("连结水晶", 12);
    Pass(1);
    EXPECT_NE(shown(piece).find("可以兑换"), std::string::npos);
    exchange();
    Tap(In("Panel_JunTuanJianZhuShengJi", "Image_countSet"));
    // The count starts at 1, and one step up makes it 2.
    Tap(In("Panel_CountSet", "comButton_jia"));
    Tap(In("Panel_CountSet", "comButton1"));
    Tap(In("Panel_JunTuanJianZhuShengJi", "comButton"));
    const auto isPiece = [&](const auto& gObj) { return gObj->GName == piece; };
    // Each piece is an entry of its own in the bag, so entries are counted. Two pieces cost 6000
    // of the 7000 gold, all 40 符文布 and 10 of the 12 连结水晶.
    EXPECT_EQ(Str(std::ranges::count_if(currCunDang.list_goods_baoguo, isPiece), " ", player.UMoney, " ",
                  Held("符文布"), " ", Held("连结水晶")),
              "2 1000 0 2");
}

// One piece of meat costs 2 rations: 5 become 3 after the first trade. With 7 more there are 10,
// and three further pieces for 6 leave 4.
TEST_F(DuiHuan, RationsAreGivenForWarmFood) {
    const char* panel = "Panel_ShiWuDuiHuan";
    Panel_Main& hub = Come("麦溪镇");
    // Goes through the innkeeper every time, because the panel closes itself after a trade, as
    // checked below.
    const auto trade = [&] {
        hub.DoFixNPCGongNengClickEvent("旅店老板娘沈麦", "人型12001");
        Tap(Ware(panel, "烤野猪肉").Child("comButton"));
    };
    trade();
    EXPECT_EQ(Toast(), "军粮不够！");
    Give("军粮", 5);
    trade();
    EXPECT_EQ(Str(Held("军粮"), " ", Held("烤野猪肉")), "3 1");
    EXPECT_FALSE(Stage::Root().Child(Str("Main/", panel)).IsActive());
    Give("军粮", 7);
    trade();
    Tap(In("Panel_CountSet", "comButton_max"));
    Tap(In("Panel_CountSet", "comButton1"));
    EXPECT_EQ(Str(Held("军粮"), " ", Held("烤野猪肉")), "4 4");
}

// The wanted food is settled once the panel is open, and it is stored in the settings, where the
// panel's text and the exchange can both be compared with it.
TEST_F(DuiHuan, MoonClothTakesAnotherFoodEachTime) {
    const char* panel = "Panel_XiYueBu";
    const auto wash = [&] { Tap(In(panel, "comButton_zhuanhuan")); };
    Come("银叶城").Open<Panel_JianZhu>().LoadJianZhu("树屋");
    Tap(In("Panel_JianZhu", "Scroll View_menu/Viewport/Content").Child("转换月布"));
    // Kept as a copy, because the setting is compared with it after the refusal, and Give later
    // takes a pointer into this string.
    const std::string food = UserManager::GetUserSetByKey(Setting::洗月布需要的食物);
    EXPECT_NE(In(panel, "comText_msg").Get<Label>().Text().find(food), std::string::npos);
    // Everything is given in full except the food, of which 3 are needed and 2 are given.
    for (const auto& [name, count] :
         {std::pair{"恶魔布", 15}, {"幻影之尘", 20}, {"不灭精华", 10}, {"魔光碎片", 5}, {food.c_str(), 2}})
        Give(name, count);
    wash();
    EXPECT_TRUE(Toast().starts_with("所需要的材料不够！"));
    // A refusal must leave the wish as it was. Otherwise the player could change it by tapping
    // without the materials.
    EXPECT_EQ(UserManager::GetUserSetByKey(Setting::洗月布需要的食物), food);
    Give(food.c_str(), 1);
    Pass(1);
    wash();
    EXPECT_EQ(Str(Held("月布"), " ", Held("恶魔布"), " ", Held(food.c_str())), "10 0 0");
    // After a successful exchange a food must be set for the next one. The check is that there is
    // one, not that it differs from the last.
    EXPECT_FALSE(UserManager::GetUserSetByKey(Setting::洗月布需要的食物).empty());
}

}  // namespace
