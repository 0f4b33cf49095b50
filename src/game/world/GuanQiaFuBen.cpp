#include "game/world/GuanQiaFuBen.h"

#include <algorithm>

#include "catalogues/GuanQiaCatalogue.h"
#include "catalogues/Map_BaseManager.h"
#include "catalogues/PlayerTables.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsNames.h"
#include "game/goods/GoodsTeShu.h"
#include "game/player/User_OtherManager.h"
#include "game/world/ShownName.h"
#include "model/Goods.h"
#include "model/GuanQia.h"
#include "model/User.h"

namespace {

struct NanDu {
    const char* name;
    int FuBenModel::*cleared;  // how often
};
constexpr NanDu kNanDu[] = {
    {"简单", &FuBenModel::FTongGuanCount_1}, {"普通", &FuBenModel::FTongGuanCount_2},
    {"困难", &FuBenModel::FTongGuanCount_3}, {"恐怖", &FuBenModel::FTongGuanCount_4},
    {"绝望", &FuBenModel::FTongGuanCount_5}, {"地狱", &FuBenModel::FTongGuanCount_6},
};
constexpr int kHighest = std::size(kNanDu);

const NanDu* NanDuOf(int nanDu) { return nanDu >= 1 && nanDu <= kHighest ? &kNanDu[nanDu - 1] : nullptr; }

}  // namespace

Ref<FuBenModel> GuanQiaManager::GetFuBenModelByFName(std::string_view fName) {
    if (const auto known = currCunDang.list_FuBenData.Find(&FuBenModel::FName, fName)) return known;
    auto& list = Change<&CunDang::list_FuBenData>();
    list.push_back(New<FuBenModel>({.FName = fName}));
    return list.back();
}

bool GuanQiaManager::AddFuBenSource(std::string_view fName, int fSource, int currNanDu) {
    const auto fuBen = GetFuBenModelByFName(fName);
    if (fuBen->FSource + fSource < 0) return false;
    fuBen->FSource += fSource;
    if (const NanDu* nanDu = NanDuOf(currNanDu)) ++((*fuBen).*nanDu->cleared);
    Change<&CunDang::list_FuBenData>();
    return true;
}

int GuanQiaManager::GetCurrMaxNanDuByFObj(const Ref<FuBenModel>& fObj) {
    int open = kHighest;
    while (open > 1 && (!fObj || (*fObj).*NanDuOf(open - 1)->cleared <= 0)) --open;
    return open;
}

int GuanQiaManager::GetTongGuanCount(const FuBenModel& fObj, int nanDu) { return fObj.*NanDuOf(nanDu)->cleared; }

int GuanQiaManager::GetFuBenJiaCheng(const FuBenModel& fObj) {
    constexpr int kVictories = 20, kMost = 20;  // for each per cent, and per cent
    int won = 0;
    for (int nanDu = 1; nanDu <= kHighest; ++nanDu) won += GetTongGuanCount(fObj, nanDu);
    return std::min(won / kVictories, kMost);
}

Text GuanQiaManager::CheckWorkTiaoJian(std::string_view gName) {
    const std::string_view work = GuanQiaCatalogue::GetWorkOfFuBen(gName);
    return work.empty() || User_OtherManager::CheckWorkIsDone(work) ? "" : Text(work);
}

int GuanQiaManager::JiSuanFuBenJinBiNeed(const GuanQia& gObj, int nanDu) {
    return (gObj.GQiangDu >= 1 ? 200 * gObj.GQiangDu + 500 : 0) + gObj.GLevel * (5 * nanDu - 5);
}

Action GuanQiaManager::RuChang(const GuanQia& gObj, int jinBi) {
    const Text& ticket = gObj.GRuChangQuanName;
    Action entry{.gold = jinBi, .stack = Stack::First, .poor = Str("钱不够，需要", Blue(jinBi), "金币")};
    if (ticket.empty()) return entry;
    entry.goods[ticket] = 1;
    entry.missing = "缺少入场券：" + GoodsManager::GetGoodsShowName_ByBaseName(ticket);
    return entry;
}

// --- What its points buy ---

Ref<Goods> GuanQiaManager::CreateDuiHuanGoods(const GuanQia& gObj, const DiaoLuoModel& dObj) {
    const auto common = GoodsManager::CreateGoodsObjByGNameBase(dObj.DName, 1);
    return common ? common : GoodsManager::CreateZhuangBeiByGName_special(dObj.DName, gObj.GNanDu, gObj.GQiangDu, 0);
}

namespace {

std::string CheckTongGuan(const Text& fName, const DiaoLuoModel& dObj) {
    const auto fuBen = GuanQiaManager::GetFuBenModelByFName(fName);
    const int least = dObj.DNanDu_min;
    for (int nanDu = 2; nanDu <= std::min(least, kHighest); ++nanDu)
        if (GuanQiaManager::GetTongGuanCount(*fuBen, nanDu) < 1)
            return Str("必须通关难度 ", Blue(least), " 以上才能兑换！");
    return "";
}

}  // namespace

Action GuanQiaManager::DuiHuanDiaoLuo(const Ref<GuanQia>& gObj, const Ref<DiaoLuoModel>& dObj, const Ref<Goods>& shown,
                                      int count) {
    const Text fName = gObj->GName;
    const bool isStack = shown->GObj_base->GCanDieJia == 1;
    const auto gained = New<Gained>();
    return {.jiFen = {.name = "积分",
                      .price = int64_t(count) * dObj->DJiFen_duihuan,
                      .held = [=] { return GetFuBenModelByFName(fName)->FSource; },
                      .add = [=](int points) { AddFuBenSource(fName, points, 0); }},
            .refusal = [=] { return CheckTongGuan(fName, *dObj); },
            .lastRefusal =
                [slots = isStack ? 1 : count] {
                    return GoodsManager::GetShengYuKongJianByPosition(kBaoGuo) < slots ? "背包满了！" : "";
                },
            .act =
                [=] {
                    if (isStack) {
                        gained->goods.push_back(GoodsManager::CloneGoodsObj(shown));
                        gained->goods[0]->GCount = count;
                    } else
                        for (int i = 0; i < count; ++i) gained->goods.push_back(CreateDuiHuanGoods(*gObj, *dObj));
                    GoodsManager::AddGoodsList(gained->goods);
                },
            .gained = gained};
}

int GuanQiaManager::GetEWaiNanDuByGName(std::string_view gName, int gNanDu) {
    const auto guanQia = GuanQiaCatalogue::CreateGuanQiaByName(gName, 0);
    return guanQia ? gNanDu - guanQia->GNanDu : gNanDu;
}

std::string_view GuanQiaManager::GetFuBenNanDu(int nanDu) {
    const NanDu* known = NanDuOf(nanDu);
    return known ? known->name : "";
}

std::string GuanQiaManager::GetFuBenNanDuShow(int nanDu) {
    return Tinted(nanDu <= kHighest ? MyTool::GetColorByPinZhi(nanDu) : "red", GetFuBenNanDu(nanDu));
}

std::string GuanQiaManager::GetFuBenShowName(std::string_view fubenName) {
    return Tinted("#FF0000", ShownName(fubenName, Map_BaseManager::GetZhuanHuanDicList_fuben));
}

std::string GuanQiaManager::GetGuanQiaShowName(const GuanQia& guanQia) {
    return guanQia.GType == GuanQiaType::副本 ? GetFuBenShowName(guanQia.GName) : std::string(guanQia.GName);
}

std::string GuanQiaManager::GetGuanQiaTitle(const GuanQia& guanQia) {
    const std::string grade = guanQia.GType == GuanQiaType::副本 ? MyTool::GetRomNumByNum(guanQia.GNanDu_real) : "";
    return GetGuanQiaShowName(guanQia) + (grade.empty() ? "" : Str("[", grade, "]"));
}

std::string GuanQiaManager::GetGuanQiaPlace(const GuanQia& guanQia) {
    if (guanQia.GType == GuanQiaType::副本 && !IsXueMaiShiLian(guanQia)) return Str("副本/", guanQia.GName);
    if (guanQia.GType == GuanQiaType::PK && tables::arenas.Has(guanQia.GQuYuName))
        return Str("副本/", guanQia.GQuYuName);
    return guanQia.GQuYuName.empty() ? guanQia.GName : guanQia.GQuYuName;
}

bool GuanQiaManager::IsXueMaiShiLian(const GuanQia& guanQia) { return guanQia.GName.starts_with("血脉试炼_"); }
