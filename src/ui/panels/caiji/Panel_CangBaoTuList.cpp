#include "ui/panels/caiji/Panel_CangBaoTuList.h"

#include "catalogues/Map_BaseManager.h"
#include "core/AudioManager.h"
#include "core/CunDang.h"
#include "core/Tints.h"
#include "game/goods/GoodsCunChu.h"
#include "game/player/UserLists.h"
#include "game/world/LieXi.h"
#include "game/world/MapLuJing.h"
#include "game/world/MapManager.h"
#include "model/Goods.h"
#include "model/Map.h"
#include "ui/panels/main/Panel_Main.h"

namespace {

const Register<Panel_CangBaoTuList> registered;

}  // namespace

void Panel_CangBaoTuList::LoadCangBaoTuList() {
    text_showPosition->SetText(Str("可用位置：", Blue(UserManager::GetMaxCangBaoTuPosition())));
    FillList(*tran_content, "Prefabs/Main/one_cangbaotu_prefab", currCunDang.list_cangbaotu,
             [this, order = 0](Object& cell, const Text& quyuName) mutable {
                 cell.Get<Label>("Image_order/comText").SetText(Str(++order));
                 LoadOne(cell, quyuName);
             });
    text_none->SetText(currCunDang.list_cangbaotu.empty() ? "倒旗湾的船长那儿有藏宝图" : "");
    text_showCount->SetText(Str("背包中剩余藏宝图数量：", Blue(GoodsManager::GetCaiLiaoCount("藏宝图", Stack::First))));
    btn_use->LoadAction(UserManager::ShiYongCangBaoTu(), [this] { UseCangBaoTu(); });
}

void Panel_CangBaoTuList::LoadOne(Object& cell, const Text& quyuName) {
    const auto region = Map_BaseManager::CreateQuYuObjByName(quyuName);
    const auto map = Map_BaseManager::CreateMapObjByMName(region->QMapName, false);
    cell.Get<Image>("Image_fengjing").SetPicture("Img_Background/" + quyuName);
    cell.Get<Label>("comText").SetText(Str("地图：", MapManager::GetMapNameShow(map->MName, true, false), " ",
                                           Magenta("[", map->MOrder, "]"), "\n区域：",
                                           MapManager::GetQuYuShowName(*region, true)));
    Object& button = cell.Child("comButton");
    Label& label = button.Get<Label>("Text");
    const Text& here = MapManager::Here();
    if (quyuName == here) {
        button.SetActive(true);
        label.SetText(Green("挖 宝"));
        return MyOnClick(button, [this, quyuName] { DoWaBao(quyuName); });
    }
    const auto way = MapManager::GetLuJingListByQuYu(here, quyuName);
    button.SetActive(way.size() >= 2);
    if (way.empty()) cell.Get<Label>("comText_sea").SetText(Grey("隔着海，要坐船"));
    label.SetText(Blue("定 位"));
    MyOnClick(button, [this, way] {
        AudioManager::PlayYinXiao(YinXiao::点击);
        MapManager::SetLuJing(way);
        Close();
    });
}

void Panel_CangBaoTuList::UseCangBaoTu() {
    Do(UserManager::ShiYongCangBaoTu(), [] { AudioManager::PlayYinXiao(YinXiao::打造); });
}

void Panel_CangBaoTuList::DoWaBao(const Text& quyuName) {
    List<Ref<Goods>> loot;
    Do({.act = [&] { loot = UserManager::WaBao(quyuName); }}, [&] {
        AudioManager::PlayYinXiao(YinXiao::打造);
        PlayGoodsTiaoDong(loot);
        Delay(1.2f, [this] { CheckChuFaXieNengLieXi(); });
    });
}

void Panel_CangBaoTuList::CheckChuFaXieNengLieXi() {
    if (!LieXi::TryOpen()) return;
    Beside<Panel_Main>().ForgetLinShi();
    AudioManager::PlayYinXiao(YinXiao::爆炸);
    OpenMessageForm_duan(Tinted("#642100",
                                "挖宝的时候不小触动了尘封已久的古老阵法，空间裂开了一道豁口，邪能气息感染了周围的生物，"
                                "必须马上清理掉才行！"),
                         "糟糕的状况");
    Close();
}
