#include "ui/panels/buildings/JianZhuMenu.h"

#include "catalogues/MapTables.h"
#include "core/AudioManager.h"
#include "core/CunDangManager.h"
#include "core/Tints.h"
#include "game/goods/GoodsManager.h"
#include "game/player/UserManager.h"
#include "game/world/JunTuanZhuDiManager.h"
#include "game/world/MapManager.h"
#include "model/Goods.h"
#include "model/JunTuanZhuDi.h"
#include "model/User.h"
#include "ui/panels/buildings/Panel_JianZhu.h"
#include "ui/panels/main/Panel_Main.h"
#include "ui/panels/works/Panel_WorksForNPC.h"

namespace {

constexpr std::string_view kBlue = "blue", kBrown = "#842B00";

// --- Ways to the capitals ---

void TravelTo(Panel_JianZhu& panel, const std::string& region) {
    constexpr int kFreeBelow = 30, kFare = 1000;  // level, gold
    const auto leave = [&panel, region] {
        panel.Main().DoChuanSong(region, true, 1.5f);
        panel.Close();
    };
    const User& user = *currCunDang.currUserObj;
    if (user.ULevel_jindu < kFreeBelow) return leave();
    if (user.UMoney < kFare) return panel.OpenWaringForm("真惨，这点儿钱都拿不出来！");
    panel.OpenSureForm(Str("确定要", Red("花费 ", Blue(kFare), " 金币"), "传送到 ",
                           MapManager::GetInstrance().GetQuYuShowName(region), " 吗？"),
                       [leave](bool yes) {
                           if (yes && UserManager::GetInstrance().AddMoney(-kFare, true)) leave();
                       });
}

void ChuanSong(Panel_JianZhu& panel) {
    constexpr int kCapital = 2;
    OrderedMap<std::string> menu;
    const User& user = *currCunDang.currUserObj;
    for (const RegionRow& region : tables::regions.Rows())
        if (region.city == kCapital && region.side == user.UZhenYing && region.name != user.UQuYuName)
            menu[region.name] = "传送到" + MapManager::GetInstrance().GetQuYuShowName(region.name);
    panel.Open<Panel_WorksForNPC>().LoadMenuForNPC(panel.Name(), "Img_JianZhu/" + panel.Name(), menu,
                                                   [&panel](const std::string& region) { TravelTo(panel, region); });
}

// --- The stone that leads home ---

void BangDingLuShi(Panel_JianZhu& panel) {
    constexpr int kBags = 5;
    GoodsManager& goods = GoodsManager::GetInstrance();
    const Text& here = currCunDang.currUserObj->UQuYuName;
    const auto stone = goods.GetGoodsObjByGNameMaxCount_FromBaoGuo("炉石");
    if (!stone) {
        List<Ref<Goods>> lost = {goods.CreateGoodsObjByGNameBase("炉石", 1)};
        lost[0]->GFuJiaMsg = here;
        for (int i = 0; i < kBags; ++i) lost.push_back(goods.CreateGoodsObjByGNameBase("20格背包", 1));
        panel.PlayGoodsTiaoDong(lost);
        goods.AddGoodsList(lost, {.isHuShiGuoLv = true});
        return panel.OpenWaringForm("补齐了所丢失的重要物品", Panel_JianZhu::kDone);
    }
    if (stone->GFuJiaMsg == here) return panel.OpenWaringForm("炉石已经绑定在此地！", Panel_JianZhu::kDone);
    panel.OpenSureForm(Str("确定要把炉石所在地绑定为", Brown(here), "吗？"), [&panel, stone, here](bool yes) {
        if (!yes) return;
        stone->GFuJiaMsg = here;
        GoodsManager::GetInstrance().SaveGoodsList(0);
        AudioManager::PlayYinXiao(YinXiao::打造);
        panel.OpenWaringForm(Str("已把炉石绑定到", Brown(here)), Panel_JianZhu::kDone);
    });
}

void ZhuSu(Panel_JianZhu& panel) {
    panel.DoZhuSu();
    panel.Main().DoneXinShouZhiYin(10);
}

void MuZhuang(Panel_JianZhu& panel) { panel.Main().LoadNPCEvent("训练假人", "Hero_Face/机械16074", {}); }

// A service whose screen is not there yet has no row. least: of the legion's building of that name.
constexpr struct {
    std::string_view building, key, label, color, picture;
    void (*act)(Panel_JianZhu& panel);
    int least = 0;
} kMenu[] = {
    {"聚义厅", "木桩", "木 桩", kBlue, "Hero_Face/机械16074", MuZhuang},
    {"法师塔", "主城传送", "主城传送", kBlue, "Img_Skill/传送门", ChuanSong},
    {"旅店", "住宿", "住 宿", kBlue, "Img_Service/住宿", ZhuSu},
    {"旅店", "绑定炉石", "绑定炉石", kBlue, "Img_Goods/炉石", BangDingLuShi},
    {"树屋", "主城传送", "主城传送", kBlue, "Img_Skill/传送门", ChuanSong},
    {"佣兵舍屋", "住宿", "住 宿", kBlue, "Img_Service/住宿", ZhuSu, 1},
};

}  // namespace

std::vector<JianZhuMenu> JianZhuMenu::Of(Panel_JianZhu& panel) {
    const auto own = JunTuanZhuDiManager::GetInstrance().GetJianZhuModelByJName(panel.Name());
    std::vector<JianZhuMenu> menu;
    for (const auto& row : kMenu)
        if (row.building == panel.Name() && (row.least == 0 || (own && own->JLevel >= row.least)))
            menu.push_back({std::string(row.key), Tinted(row.color, row.label), std::string(row.picture),
                            [&panel, act = row.act] { act(panel); }});
    return menu;
}
