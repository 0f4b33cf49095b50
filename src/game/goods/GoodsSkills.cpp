#include "game/goods/GoodsSkills.h"

#include "catalogues/SkillEntry.h"
#include "catalogues/Skill_BaseManager.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "game/Kinds.h"
#include "game/skills/SkillStrings.h"
#include "model/Goods.h"
#include "model/Skill.h"

namespace {

using BeiDongList = List<Ref<Skill_BeiDong>>;

// Adds its value to the one of the same name (and text, if that counts), else the passive itself.
void Merge(BeiDongList& list, const Ref<Skill_BeiDong>& added, bool isByText = false) {
    for (const auto& beidong : list)
        if (beidong->SName == added->SName && (!isByText || beidong->SFuJiaMsg == added->SFuJiaMsg)) {
            beidong->SValue += added->SValue;
            return;
        }
    list.push_back(added);
}

// The passives in the sockets of a kind: "普通" or "辅助".
BeiDongList FromSockets(const ZhuangBei_Msg& msg, std::string_view kType) {
    BeiDongList list;
    for (const auto& kongWei : msg.GKongWeiList) {
        SkillEntry entry;
        if (kongWei->KType != kType || !entry.Parse(kongWei->KSkillName) || entry.isJinYong || entry.level < 1)
            continue;
        if (const auto beidong = Skill_BaseManager::CreateSkill_BeiDongByName(entry.name, entry.level))
            list.push_back(beidong);
    }
    return list;
}

// The auxiliary stones of a weapon strengthen all of its skill stones.
BeiDongList GetBeiDongListFromZhuangBei_FuZhu(const Goods& gObj) {
    BeiDongList merged;
    if (gObj.GObj_base && gObj.GObj_base->GSort == GoodsSort::武器)
        for (const auto& beidong : FromSockets(*gObj.GZhuangBeiMsg, "辅助")) Merge(merged, beidong);
    return merged;
}

}  // namespace

BeiDongList GoodsManager::GetBeiDongListFromZhuangBei(const Ref<Goods>& gObj, bool isOnlyCiZhui) {
    auto list = BeiDongList::Empty();
    if (!gObj->GZhuangBeiMsg) return list;
    const ZhuangBei_Msg& msg = *gObj->GZhuangBeiMsg;
    for (const auto& beidong : SkillManager::JieXiSkillBeiDongStr(msg.GCiZhuiStr)) Merge(list, beidong, true);
    if (!isOnlyCiZhui) {
        for (const auto& beidong : FromSockets(msg, "普通")) Merge(list, beidong);
        for (const auto& beidong : SkillManager::JieXiSkillBeiDongStr(msg.GKongWeiZuHeSkill)) Merge(list, beidong);
        if (const auto fuMo = SkillManager::CreateSkill_SkillBeiDongByNameStr(msg.GCiZhuiStr_FuMo))
            list.push_back(fuMo);
    }
    for (const auto& beidong : list) beidong->SId_goods = gObj->GId;
    return list;
}

List<Ref<Skill_ZhuDong>> GoodsManager::GetZhuDongListFromZhuangBei(const Ref<Goods>& gObj, int skillLevel_ewai) {
    auto list = List<Ref<Skill_ZhuDong>>::Empty();
    if (!gObj->GZhuangBeiMsg) return list;
    const ZhuangBei_Msg& msg = *gObj->GZhuangBeiMsg;
    List<Text> fuZhu;
    for (const auto& beidong : GetBeiDongListFromZhuangBei_FuZhu(*gObj))
        fuZhu.push_back(Str(beidong->SName, "_", beidong->SLevel));
    for (const auto& kongWei : msg.GKongWeiList) {
        SkillEntry entry;
        if (kongWei->KType != "技能" || kongWei->KBaoShiName.empty() || !entry.Parse(kongWei->KSkillName) ||
            entry.level < 1)
            continue;
        const auto skill = Skill_BaseManager::CreateSkill_ZhuDongByName(entry.name, entry.level + skillLevel_ewai,
                                                                        MyTool::JoinStr(fuZhu));
        if (!skill) continue;
        skill->SId_goods = gObj->GId;
        skill->SIsJinYong = entry.isJinYong;
        list.push_back(skill);
    }
    return list;
}

void GoodsManager::JinYongZhuangBeiSkill(std::string_view gId, std::string_view skillName) {
    for (const auto& gObj : currCunDang.list_goods_baoguo) {
        if (gObj->GId != gId || !gObj->GZhuangBeiMsg) continue;
        for (const auto& kongWei : gObj->GZhuangBeiMsg->GKongWeiList) {
            SkillEntry entry;
            if (!entry.Parse(kongWei->KSkillName) || entry.name != skillName) continue;
            entry.isJinYong = !entry.isJinYong;
            kongWei->KSkillName = entry.ToText();
            Change<&CunDang::list_goods_baoguo>();
            return;
        }
    }
}
