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

std::string GoodsManager::GetCiZhuiShengJiResult(std::string_view cizhui_str, int addLevel) {
    List<Text> entries;
    for (const Text& entry : MyTool::GetStringListByStr(cizhui_str)) {  // name_level, and more that stays
        const size_t name = entry.find('_');
        if (name == Text::npos || name == 0) continue;
        const size_t rest = std::min(entry.find('_', name + 1), entry.size());
        const int level = MyTool::TryConvertToInt(std::string_view(entry).substr(name + 1, rest - name - 1));
        entries.push_back(Str(entry.substr(0, name + 1), std::max(level + addLevel, 1), entry.substr(rest)));
    }
    return MyTool::JoinStr(entries);
}

std::string GoodsManager::GetTiShengResultShow(std::string_view shuxingName, float addVal) {
    if (addVal == 0) return "";
    return Str("\n", shuxingName, " ", Tinted(addVal > 0 ? "#006000" : "red", addVal > 0 ? "+" : "", addVal));
}

void GoodsManager::AddZhuangBeiNaiJiuDu(std::string_view gId, int addValue) {
    const auto gObj = GetGoodsObjById(gId);
    if (!gObj || !gObj->GZhuangBeiMsg) return;
    int& naiJiu = gObj->GZhuangBeiMsg->GNaiJiu;
    naiJiu = std::clamp(naiJiu + addValue, 0, 100);
    Change<&CunDang::list_goods_baoguo>();
}
