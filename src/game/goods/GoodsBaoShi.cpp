#include "game/goods/GoodsBaoShi.h"

#include <algorithm>

#include "catalogues/Goods_BaseManager.h"
#include "core/CunDangManager.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "model/Goods.h"
#include "model/YouJianModel.h"

// --- Stones by their names ---

std::string_view GoodsManager::GetBaoShiType(std::string_view gName) {
    constexpr std::pair<std::string_view, std::string_view> kTypes[] = {
        {"技能石", "技能石"}, {"辅助石", "辅助石"}, {"色宝石", "各色宝石"}, {"强化石", "强化石"}};
    for (const auto& [ending, type] : kTypes)
        if (gName.ends_with(ending)) return type;
    return "";
}

int GoodsManager::GetBaoShiPinJie(std::string_view gName) {
    const auto base = Goods_BaseManager::CreateGoodsBaseByName_base(gName);
    return base ? base->GPinZhi : 0;
}

std::string GoodsManager::GetBaoShiNameByPinJie(std::string_view gName, int step) {
    constexpr std::string_view kGrades[] = {"", "一阶", "二阶", "三阶", "四阶", "五阶",
                                            "", "初级", "中级", "高级", "闪耀", ""};
    const auto grade = std::ranges::find(kGrades, gName.substr(0, kGrades[1].size()));
    if (grade == std::end(kGrades) || grade->empty() || grade[step].empty()) return "";
    return Str(grade[step], gName.substr(grade->size()));
}

// --- The box ---

Ref<GoodsBaoShiModel> GoodsManager::GetBaoShi(std::string_view gName, std::string_view skillName) {
    for (const auto& entry : currCunDang.list_baoshi_cangku)
        if (entry->GName == gName && entry->GSkillName == skillName) return entry;
    return nullptr;
}

int GoodsManager::GetBaoShiCount(std::string_view gName, std::string_view skillName) {
    const auto entry = GetBaoShi(gName, skillName);
    return entry ? entry->GCount : 0;
}

void GoodsManager::AddBaoShi(std::string_view gName, std::string_view skillName, int addCount) {
    auto& box = Change<&CunDang::list_baoshi_cangku>();
    const auto entry = GetBaoShi(gName, skillName);
    if (!entry) box.push_back(New<GoodsBaoShiModel>({GetBaoShiType(gName), gName, addCount, skillName, 0}));
    else if ((entry->GCount += addCount) < 1) std::erase(box, entry);
}

bool GoodsManager::CheckBaoShiCanStore(const Goods& gObj) {
    return gObj.GObj_base->GType == GoodsType::宝石 && !GetBaoShiType(gObj.GName_base).empty() &&
           (gObj.GObj_base->GCanDieJia == 1 || !gObj.GFuJiaMsg.empty());
}

Ref<Goods> GoodsManager::CreateGoodsObjByBaoShiModel(const GoodsBaoShiModel& baoshiObj) {
    const auto gObj = CreateGoodsObjByGNameBase(baoshiObj.GName, baoshiObj.GCount);
    if (gObj && !baoshiObj.GSkillName.empty()) gObj->GFuJiaMsg = baoshiObj.GSkillName;
    return gObj;
}

Action GoodsManager::AddGoodsBaoShi(const GoodsList& list_goods) {
    constexpr int64_t kForOne = 50;
    Action action;
    for (const auto& gObj : list_goods) {
        action.pieces[gObj->GId] += gObj->GCount;
        action.gold += kForOne * gObj->GCount;
    }
    action.poor = Str("金币不够，需要 ", Blue(action.gold), " 金币");
    action.refusal = [=] {
        const bool canStore =
            std::ranges::all_of(list_goods, [](const auto& gObj) { return CheckBaoShiCanStore(*gObj); });
        return canStore && !list_goods.empty() ? "" : "找不到可操作的宝石！";
    };
    action.act = [=] {
        for (const auto& gObj : list_goods) AddBaoShi(gObj->GName_base, gObj->GFuJiaMsg, gObj->GCount);
    };
    return action;
}

Action GoodsManager::DelGoodsBaoShi(const GoodsList& list_goods) {
    const auto holds = [=](const Ref<Goods>& wanted) {
        int count = 0;
        for (const auto& gObj : list_goods)
            if (gObj->GName_base == wanted->GName_base && gObj->GFuJiaMsg == wanted->GFuJiaMsg) count += gObj->GCount;
        return GetBaoShiCount(wanted->GName_base, wanted->GFuJiaMsg) >= count;
    };
    return {.refusal =
                [=] {
                    if (list_goods.empty()) return "找不到可操作的宝石！";
                    return std::ranges::all_of(list_goods, holds) ? "" : "数量校验失败";
                },
            .act =
                [=] {
                    for (const auto& gObj : list_goods) AddBaoShi(gObj->GName_base, gObj->GFuJiaMsg, -gObj->GCount);
                    AddGoodsList(list_goods, {.isBaoShiJinCang = false});
                }};
}

// --- Spare affixes ---

Ref<GoodsCiZhui> GoodsManager::GetGoodsCiZhuiByName(std::string_view cName) {
    return currCunDang.list_goods_cizhui.Find(&GoodsCiZhui::CName, cName);
}

void GoodsManager::KouChuCiZhui(std::string_view cName) {
    if (GetGoodsCiZhuiByName(cName)) AddGoodsCiZhui(cName, -1);
}

// --- Whatever the player has ---

bool GoodsManager::CheckGoodsIsExitsByName(std::string_view gName) {
    const auto has = [&](const GoodsList& list) { return list.Contains(&Goods::GName, gName); };
    return has(currCunDang.list_goods_baoguo) || has(currCunDang.list_goods_cangku) ||
           std::ranges::any_of(currCunDang.list_youjian, [&](const auto& mail) { return has(mail->YGoodsList); });
}
