#include "game/goods/GoodsFuMo.h"

#include <algorithm>

#include "core/CunDangManager.h"
#include "core/Tints.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsPeiFang.h"
#include "game/skills/SkillStrings.h"
#include "model/Goods.h"
#include "model/User.h"

namespace {

bool CanFuMo(const Goods& gObj) { return gObj.GPinZhi >= 3 && GoodsManager::IsFreeZhuangBei(gObj); }

}  // namespace

GoodsManager::GoodsList GoodsManager::GetFuMoZhuangBeiList() { return GetBaoGuoList(CanFuMo); }

bool GoodsManager::CheckCanFuMo(const Goods& gObj, const PeiFangModel& peiFang) {
    return peiFang.PXianDing.empty() || peiFang.PXianDing.find(gObj.GObj_base->GSort) != Text::npos;
}

List<Ref<PeiFangModel>> GoodsManager::GetFuMoPeiFangList(const Goods& gObj) {
    auto list = GetPeiFangListByTiaoJian("附魔");
    std::erase_if(list, [&](const auto& peiFang) { return !CheckCanFuMo(gObj, *peiFang); });
    return list;
}

Action GoodsManager::DoUpdateFuMo(std::string_view gId, const Ref<PeiFangModel>& peiFang) {
    const auto find = [id = Text(gId)] { return GetZhuangBeiById(id, CanFuMo); };
    const int price = peiFang->PMoney_need;
    return {.gold = price,
            .goods = GetGoodsListNeedFromFeiFang(*peiFang),
            .missing = "需要的材料不够",
            .refusal = [=]() -> std::string {
                if (!SkillManager::CreateSkill_SkillBeiDongByNameStr(peiFang->PFuJiaMsg)) return "找不到附魔的词缀";
                if (!find()) return "找不到装备对象";
                return currCunDang.currUserObj->UMoney < price ? Str("钱不够，需要", Blue(price)) : "";
            },
            .act =
                [=] {
                    find()->GZhuangBeiMsg->GCiZhuiStr_FuMo = peiFang->PFuJiaMsg;
                    Change<&CunDang::list_goods_baoguo>();
                }};
}

void GoodsManager::AddZhuangBeiNaiJiuDu(std::string_view gId, int addValue) {
    const auto gObj = GetGoodsObjById(gId);
    if (!gObj || !gObj->GZhuangBeiMsg) return;
    int& naiJiu = gObj->GZhuangBeiMsg->GNaiJiu;
    naiJiu = std::clamp(naiJiu + addValue, 0, kNaiJiu);
    Change<&CunDang::list_goods_baoguo>();
}
