#include "game/goods/GoodsFuMo.h"

#include <algorithm>

#include "catalogues/Skill_BaseManager.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsSkills.h"
#include "game/player/UserManager.h"
#include "game/skills/SkillStrings.h"
#include "model/Goods.h"
#include "model/Skill.h"
#include "model/User.h"

std::string GoodsManager::DoUpdateFuMo(std::string_view gId, std::string_view skillStr, int money_need,
                                       const GoodsList& list_goods) {
    if (!SkillManager::CreateSkill_SkillBeiDongByNameStr(skillStr)) return "找不到附魔的词缀";
    const auto gObj = GetGoodsObjById(gId);
    if (!gObj || !gObj->GZhuangBeiMsg) return "找不到装备对象";
    if (currCunDang.currUserObj->UMoney < money_need) return Str("钱不够，需要", Blue(money_need));
    OrderedMap<int> spent;
    for (const auto& need : list_goods) {
        const auto stack = GetGoodsObjByGNameMaxCount_FromBaoGuo(need->GName);
        if (!stack || stack->GCount < (spent[stack->GId] += need->GCount)) return "需要的材料不够";
    }
    if (money_need > 0) UserManager::AddMoney(-money_need);
    DelGoodsDicList(spent);
    gObj->GZhuangBeiMsg->GCiZhuiStr_FuMo = skillStr;
    Change<&CunDang::list_goods_baoguo>();
    return "";
}

std::string GoodsManager::DoReplaceCiZhui(std::string_view gId, std::string_view cName_old,
                                          std::string_view cName_new) {
    const auto gObj = GetGoodsObjById(gId);
    if (!gObj || !gObj->GZhuangBeiMsg) return "找不到装备对象";
    List<Text> entries;
    for (const auto& ciZhui : GetBeiDongListFromZhuangBei(gObj, kOnlyCiZhui)) {
        if (!Skill_BaseManager::CreateSkill_BeiDongByName(cName_new, ciZhui->SLevel)) return "找不到新词缀对象";
        const bool isOld = ciZhui->SName == cName_old;
        const Text& extra = ciZhui->SFuJiaMsg;
        entries.push_back(Str(isOld ? cName_new : std::string_view(ciZhui->SName), "_", ciZhui->SLevel,
                              isOld || extra.empty() ? "" : Str("__", extra)));
    }
    gObj->GZhuangBeiMsg->GCiZhuiStr = MyTool::JoinStr(entries);
    Change<&CunDang::list_goods_baoguo>();
    return "";
}

void GoodsManager::AddZhuangBeiNaiJiuDu(std::string_view gId, int addValue) {
    const auto gObj = GetGoodsObjById(gId);
    if (!gObj || !gObj->GZhuangBeiMsg) return;
    int& naiJiu = gObj->GZhuangBeiMsg->GNaiJiu;
    naiJiu = std::clamp(naiJiu + addValue, 0, 100);
    Change<&CunDang::list_goods_baoguo>();
}
