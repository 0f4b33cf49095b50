#include "game/goods/GoodsFuMo.h"

#include <algorithm>

#include "catalogues/Skill_BaseManager.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/goods/GoodsBaoShi.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsNames.h"
#include "game/goods/GoodsPeiFang.h"
#include "game/goods/GoodsSkills.h"
#include "game/skills/SkillStrings.h"
#include "model/Goods.h"
#include "model/Skill.h"

namespace {

bool CanFuMo(const Goods& gObj) {
    return gObj.GPosition == "0" && gObj.GIsLock == 0 && gObj.GPinZhi >= 3 &&
           GoodsManager::CheckIsZhuangBei(gObj.GObj_base) && gObj.GZhuangBeiMsg;
}

std::string CheckReplaceCiZhui(std::string_view gId, std::string_view cName_new, const OrderedMap<int>& tools) {
    const auto gObj = GoodsManager::GetZhuangBeiById(gId);
    if (!gObj) return "找不到装备对象";
    for (const auto& [name, count] : tools)
        if (!GoodsManager::GetGoodsObjByGNameMaxCount_FromBaoGuo(name))
            return "缺少" + GoodsManager::GetGoodsShowName(*GoodsManager::CreateGoodsObjByGNameBase(name, count));
    const auto isKnown = [&](const auto& ciZhui) {
        return bool(Skill_BaseManager::CreateSkill_BeiDongByName(cName_new, ciZhui->SLevel));
    };
    const auto own = GoodsManager::GetBeiDongListFromZhuangBei(gObj, GoodsManager::kOnlyCiZhui);
    return GoodsManager::GetGoodsCiZhuiByName(cName_new) && std::ranges::all_of(own, isKnown) ? "" : "找不到新词缀对象";
}

void ReplaceCiZhui(const Ref<Goods>& gObj, std::string_view cName_old, std::string_view cName_new) {
    List<Text> entries;
    for (const auto& ciZhui : GoodsManager::GetBeiDongListFromZhuangBei(gObj, GoodsManager::kOnlyCiZhui)) {
        const bool isOld = ciZhui->SName == cName_old;
        const Text& extra = ciZhui->SFuJiaMsg;
        entries.push_back(Str(isOld ? cName_new : std::string_view(ciZhui->SName), "_", ciZhui->SLevel,
                              isOld || extra.empty() ? "" : Str("__", extra)));
    }
    gObj->GZhuangBeiMsg->GCiZhuiStr = MyTool::JoinStr(entries);
}

}  // namespace

GoodsManager::GoodsList GoodsManager::GetFuMoZhuangBeiList() {
    auto list = GoodsList::Empty();
    std::ranges::copy_if(currCunDang.list_goods_baoguo, std::back_inserter(list),
                         [](const auto& gObj) { return CanFuMo(*gObj); });
    return list;
}

List<Ref<PeiFangModel>> GoodsManager::GetFuMoPeiFangList(const Goods& gObj) {
    auto list = GetPeiFangListByTiaoJian("附魔");
    std::erase_if(list, [&](const auto& peiFang) {
        return !peiFang->PXianDing.empty() && peiFang->PXianDing.find(gObj.GObj_base->GSort) == Text::npos;
    });
    return list;
}

Action GoodsManager::DoUpdateFuMo(std::string_view gId, const Ref<PeiFangModel>& peiFang) {
    const auto find = [id = Text(gId)] {
        const auto gObj = GetZhuangBeiById(id);
        return gObj && CanFuMo(*gObj) ? gObj : nullptr;
    };
    return {.gold = peiFang->PMoney_need,
            .goods = GetPeiFangCaiLiao(*peiFang),
            .poor = "材料或金币不够",
            .missing = "材料或金币不够",
            .refusal =
                [=] {
                    if (!SkillManager::CreateSkill_SkillBeiDongByNameStr(peiFang->PFuJiaMsg)) return "找不到附魔的词缀";
                    return find() ? "" : "找不到装备对象";
                },
            .act =
                [=] {
                    find()->GZhuangBeiMsg->GCiZhuiStr_FuMo = peiFang->PFuJiaMsg;
                    Change<&CunDang::list_goods_baoguo>();
                }};
}

Action GoodsManager::DoReplaceCiZhui(std::string_view gId, std::string_view cName_old, std::string_view cName_new) {
    OrderedMap<int> tools = {{"魔能替换装置", 1}};
    const auto gObj = GoodsManager::GetZhuangBeiById(gId);
    if (gObj && gObj->GPinZhi == 5 && gObj->GName.find("制式") != Text::npos) tools["灵能旋涡"] = 1;
    return {.goods = tools,
            .refusal = [=, id = Text(gId), fresh = Text(cName_new)] { return CheckReplaceCiZhui(id, fresh, tools); },
            .act =
                [id = Text(gId), old = Text(cName_old), fresh = Text(cName_new)] {
                    KouChuCiZhui(fresh);
                    ReplaceCiZhui(GoodsManager::GetZhuangBeiById(id), old, fresh);
                    Change<&CunDang::list_goods_baoguo>();
                }};
}

void GoodsManager::AddZhuangBeiNaiJiuDu(std::string_view gId, int addValue) {
    const auto gObj = GetGoodsObjById(gId);
    if (!gObj || !gObj->GZhuangBeiMsg) return;
    int& naiJiu = gObj->GZhuangBeiMsg->GNaiJiu;
    naiJiu = std::clamp(naiJiu + addValue, 0, 100);
    Change<&CunDang::list_goods_baoguo>();
}
