#include "ui/panels/market/Panel_ShiWuDuiHuan.h"

#include "core/Tints.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsFuWu.h"
#include "game/goods/GoodsNames.h"
#include "game/world/MapManager.h"
#include "model/Goods.h"
#include "model/HeroRelated.h"
#include "ui/framework/bench/comPriceButton.h"
#include "ui/framework/cells/one_goodsshow_prefab.h"
#include "ui/panels/goods/Panel_GoodsMsg.h"
#include "ui/panels/works/WorkShow.h"

namespace {

const Register<Panel_ShiWuDuiHuan> registered;

Ref<Goods> GetJunLiang() { return GoodsManager::GetStack("军粮", Stack::First); }

}  // namespace

void Panel_ShiWuDuiHuan::LoadShiWuDuiHuan(const std::string& npcName_, const std::string& npcImgNo) {
    npcName = npcName_;
    text_title->SetText(npcName);
    img_changjing->SetPicture("Img_Background/" + MapManager::Here());
    img_npc->SetPicture(WorkShow::GetSpeakerPath(npcImgNo));
    LoadShow();
}

void Panel_ShiWuDuiHuan::LoadShow() {
    const auto junLiang = GetJunLiang();
    text_junliang->SetText(junLiang
                               ? Str("拥有", GoodsManager::GetGoodsShowName(*junLiang), " × ", Blue(junLiang->GCount))
                               : Str(Red("无军粮")));
    FillList(
        *tran_content, "Prefabs/Main/one_shiwuduihuan_prefab",
        GoodsManager::GetJunLiangDuiHuanList(MapManager::Here(), npcName),
        [this](Object& cell, const Ref<ShiWuDuiHuanModel>& exchange) {
            const auto food = GoodsManager::CreateGoodsObjByGNameBase(exchange->ShiWuName, 1);
            cell.SetName(std::string(exchange->ShiWuName));
            cell.Get<one_goodsshow_prefab>("one_goodsshow_prefab").LoadGoodsShow(food);
            const std::string name = GoodsManager::GetGoodsShowName(*food);
            text_content->SetText(
                Str("军粮硌牙吧？我这儿有", name, "，兑换比率为：", Blue(exchange->JunLiang_need), ":", Blue(1)));
            cell.Get<Label>("comText").SetText(name);
            MyOnClick(cell.Child("one_goodsshow_prefab"), [=, this] { OpenGoodsMsg(*this, food); });
            cell.Get<comPriceButton>("comButton").LoadAction(GoodsManager::DuiHuanJunLiang(*exchange, 1), [=, this] {
                AskDuiHuan(exchange);
            });
        });
}

void Panel_ShiWuDuiHuan::AskDuiHuan(const Ref<ShiWuDuiHuanModel>& exchange) {
    const auto trade = [=, this](int count) {
        const Action action = GoodsManager::DuiHuanJunLiang(*exchange, count);
        Do(action, [&] {
            PlayGoodsTiaoDong(action.gained->goods);
            AudioManager::PlayYinXiao(YinXiao::打造);
            Close();
        });
    };
    const auto junLiang = GetJunLiang();
    // Nobody trades the last of what the road needs.
    const int most = junLiang ? junLiang->GCount / (exchange->JunLiang_need + 1) : 0;
    if (most > 1) OpenCountSetForm(1, most, trade, 1);
    else trade(1);
}
