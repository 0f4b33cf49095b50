#include "ui/panels/market/Panel_ShiLiDuiHuan.h"

#include "core/Tints.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsNames.h"
#include "game/world/JingJiChangModelManager.h"
#include "game/world/ShiLiManager.h"
#include "model/Goods.h"
#include "model/JingJiChangModel.h"
#include "model/ShiLi.h"
#include "model/User.h"

namespace {

const Register<Panel_ShiLiDuiHuan> registered;
const Register<Panel_ShiLiDuiHuan_otherJiangLi> registeredOther;

std::string Need(int held, int needed) { return Tinted(held < needed ? "red" : "blue", needed); }

Ref<JingJiChangModel> Arena(const std::string& name) {
    return JingJiChangModelManager::GetJingJiChangModelByJName(name, false);
}

}  // namespace

void Panel_ShiLiDuiHuan::LoadShiLiDuiHuan(const std::string& shiLiName, bool canCaoZuo_) {
    canCaoZuo = canCaoZuo_;
    callback = nullptr;
    LoadDuiHuan(shiLiName);
}

void Panel_ShiLiDuiHuan::LoadShILiDuiHuan_JingJiChang(const std::string& jName, std::function<void()> callback_) {
    LoadShiLiDuiHuan(jName);
    callback = std::move(callback_);
}

void Panel_ShiLiDuiHuan::LoadShow() {
    std::string text;
    if (const auto arena = Arena(name)) {
        text = Str("当前势力：", Rust(name), "\n拥有积分：", Blue(arena->JScore));
    } else if (const auto faction = ShiLiManager::GetShiLiBySName(name)) {
        text = Str("当前势力：", ShiLiManager::GetShiLiShowName(name), "\n拥有声望：", Blue(faction->SShengWang),
                   "\n拥有忠诚点：", Blue(faction->SZhongChongDu));
    }
    text_showMsg->SetText(Str(text, "\n拥有金币：", Blue(currCunDang.currUserObj->UMoney)));
    DuiHuanPanel::LoadShow();
}

std::string Panel_ShiLiDuiHuan::GetNeedShow(const DuiHuanModel& ware) const {
    std::string text;
    if (const auto arena = Arena(name)) {
        text = Str("需要积分：", Need(arena->JScore, ware.DZhongChengDian));
    } else {
        const auto faction = ShiLiManager::GetShiLiBySName(name);
        text = Str("需要声望：", Need(faction->SShengWang, ware.DShengWang), "\n需要忠诚点：",
                   Need(faction->SZhongChongDu, ware.DZhongChengDian));
    }
    if (ware.DMoney > 0) text += Str("\n需要金币：", Need(currCunDang.currUserObj->UMoney, ware.DMoney));
    return text;
}

void Panel_ShiLiDuiHuan::AskDuiHuan(const Ref<DuiHuanModel>& ware) {
    if (canCaoZuo) DuiHuanPanel::AskDuiHuan(ware);
    else OpenWaringForm("请到当前势力所在城镇中兑换");
}

std::string Panel_ShiLiDuiHuan_otherJiangLi::GetNeedShow(const DuiHuanModel& ware) const {
    const int held = GoodsManager::GetCaiLiaoCount(ware.DBiZhong, Stack::Largest);
    std::string text = Str("需要 ", GoodsManager::GetGoodsShowName_ByBaseName(ware.DBiZhong), " × ", Blue(ware.DMoney),
                           " [ ", Tinted(held < ware.DMoney ? "red" : "#006000", held), " ]");
    if (ware.DCount_Max > 0)
        text += Str("  限定：", Rust(ware.DCount_Max), "\n剩余可兑换数量：",
                    Teal(ShiLiManager::GetDuiHuanShengYu(ware.DGObj->GName, ware.DCount_Max)));
    return text;
}
