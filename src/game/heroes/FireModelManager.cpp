/*
 * Turns a built hero into a unit on the battle board, and lists the extra drops of a map. The unit
 * holds the hero itself, not a copy, and the steps change its race, skills and attributes.
 * Disguise and extra attributes come first, the orb's passives next, and SumBeiDong last, so that
 * its totals by name include them all. Which once-per-side passives are gone is kept in the
 * current exploration object, which all units of a battle share.
 */
#include "game/heroes/FireModelManager.h"

#include <algorithm>

#include "catalogues/Skill_BaseManager.h"
#include "core/CunDang.h"
#include "core/MyTool.h"
#include "game/Kinds.h"
#include "game/heroes/HeroRecords.h"
#include "game/heroes/HeroRoster.h"
#include "game/heroes/HeroSkills.h"
#include "game/skills/SkillJiaCheng.h"
#include "game/skills/SkillLists.h"
#include "game/skills/SkillStrings.h"
#include "game/world/MapManager.h"
#include "model/FireModel.h"
#include "model/Goods.h"
#include "model/Hero.h"
#include "model/HeroRelated.h"
#include "model/ShuXing.h"
#include "model/Skill.h"
#include "model/TanSuo.h"

namespace {

constexpr std::string_view kMapWithDiaoLuo = "灰烛林地";  // pieces of equipment lie about in one map
constexpr const char* kLingHunBaoZhu = "灵魂宝珠";        // a soul orb lends its passives to the main character

bool IsTaoZhuang(std::string_view sName) { return sName.ends_with("·套"); }

bool CountsOncePerSide(const Skill_BeiDong& beidong) {
    return beidong.SXianZhiType == 2 ||
           (IsTaoZhuang(beidong.SName) && Skill_BaseManager::CheckTaoZhuangCiZhuiIsWeiYi(beidong.SName));
}

// Passives that differ in their attached text are summed apart.
std::string KeyOf(const Skill_BeiDong& beidong) {
    // A passive "A" with the text "B" gets the key "A_B". Talents and sets go by their plain name
    // even if they carry a text.
    const bool isPlain = beidong.SFuJiaMsg.empty() || beidong.SName.starts_with("天赋·") || IsTaoZhuang(beidong.SName);
    return isPlain ? Str(beidong.SName) : Str(beidong.SName, "_", beidong.SFuJiaMsg);
}

// A disguise ("人类|萨特") makes the hero one of another race, with that race's passive.
void PutOnDisguise(Hero& hObj) {
    for (const auto& disguise : hObj.HSkillList_BeiDong) {
        const size_t mark = disguise->SFuJiaMsg.find('|');
        // The part before the bar must be the hero's present race: "人类|萨特" does nothing for an
        // orc. A bar at the very start names no race and is passed over.
        if (disguise->SName != "改头换面" || mark == std::string::npos || mark == 0 ||
            disguise->SFuJiaMsg.substr(0, mark) != hObj.HSort)
            continue;
        // Set first, because the new race passive is built from it. If the new race has none, the
        // old passive stays.
        hObj.HSort = disguise->SFuJiaMsg.substr(mark + 1);
        for (auto& beidong : hObj.HSkillList_BeiDong)
            if (beidong->SType == SkillType::种族)
                if (const auto ofSort = SkillManager::CreateSkill_SkillBeiDongByZhongZu(hObj.HSort, hObj.HLevel))
                    beidong = ofSort;
        // The first disguise that fits ends the search, so a second one can't build on the new
        // race.
        return;
    }
}

void LimitZhuDong(Hero& hObj) {
    auto& list = hObj.HSkillList_ZhuDong;
    if (list.size() > HeroManager::kChuZhanSkills) list = HeroManager::GetChuZhanSkills(list);
}

// A skill that passives made instant is marked so.
void MarkInstant(const Hero& hObj) {
    for (const auto& skill : hObj.HSkillList_ZhuDong) {
        if (skill->SSort == SkillSort::召唤 || skill->STime_shifa != 0) continue;
        // The catalogue's own version shows the cast time before any passive. Above 0 there and 0
        // here means that passives have taken it away.
        const auto known = Skill_BaseManager::CreateSkill_ZhuDongByName(skill->SName, 1);
        if (!known) continue;
        SkillManager::KeepFirstCost(*skill, hObj.HZhiYe);
        if (known->STime_shifa > 0) skill->SFuJiaMsg = "伪瞬发";
    }
}

void AddFromBaoZhu(Hero& hObj) {
    if (!HeroManager::CheckIsZhuJue(hObj.HId)) return;
    Ref<Goods> baoZhu;
    for (const auto& gObj : currCunDang.list_goods_baoguo) {
        if (gObj->GName_base != kLingHunBaoZhu) continue;
        if (baoZhu) return;  // two of them lend nothing
        baoZhu = gObj;
    }
    if (!baoZhu) return;
    auto& list = hObj.HSkillList_BeiDong;
    // Compared by name alone: what the hero has already is neither replaced nor raised.
    for (const auto& lent : SkillManager::JieXiSkillBeiDongStr(baoZhu->GFuJiaMsg))
        if (!list.Contains(&Skill_BeiDong::SName, lent->SName)) list.push_back(lent);
}

void SumBeiDong(FireModel& unit, bool huShiTaoZhuangWeiYi) {
    auto& list = unit.HObj->HSkillList_BeiDong;
    // Runs backwards, so that erasing an entry doesn't shift those still to come.
    for (size_t i = list.size(); i-- > 0;) {
        const Skill_BeiDong& beidong = *list[i];
        if (beidong.SIsJinYong == 1) continue;
        // What raises attributes has done so already, but some talents do more than that.
        if (beidong.SIsJiaCheng == 1 && beidong.SType != SkillType::天赋技能) continue;
        const std::string key = KeyOf(beidong);
        // The first unit to bring such a passive takes it for its side. Units made later lose it
        // from their list as well as from the sum, so the order in which units are made matters.
        if (!huShiTaoZhuangWeiYi && CountsOncePerSide(beidong)) {
            List<Text>& taken =
                currCunDang.currTanSuoObj->TSkillNameDicList_QuanJuWeiYi[unit.HGuanXi == "敌" ? "敌" : "我"];
            if (taken.Contains(key)) {
                list.erase(list.begin() + ptrdiff_t(i));
                continue;
            }
            taken.push_back(key);
        }
        // Entries with the same key add up: values of 5 and 10 give 15.
        unit.FDicList_BeiDong[key] += beidong.SValue;
    }
}

}  // namespace

Ref<FireModel> FireModelManager::CreateFireModelByHObj(const Ref<Hero>& hObj, std::string_view currGuanXi,
                                                       bool huShiTaoZhuangWeiYi, bool isHeBingShuXing) {
    PutOnDisguise(*hObj);
    LimitZhuDong(*hObj);
    HShuXing &base = *hObj->HShuXingObj, &ewai = *hObj->HShuXingObj_EWai;
    // The extra attributes are set to 0 as they are moved. The current values below can therefore
    // add both blocks in either case: 100 and 20 give 120, merged or not.
    if (isHeBingShuXing)
        shuxing::ForEachSummed([&](shuxing::Field field) { base.*field += std::exchange(ewai.*field, 0); });

    const auto unit = New<FireModel>({
        .HGuanXi = currGuanXi,
        .HWuQiType = "",
        .HRowNum = hObj->HRowNum,
        .HColNum = hObj->HColNum,
        .HZuoBiaoStr = MapManager::GetZuoBiaoStrByZuoBiao(hObj->HRowNum, hObj->HColNum),
        .HXue_curr = base.HXue + ewai.HXue,
        .HDun_curr = base.HDun + ewai.HDun,
        .HLan_curr = base.HLan + ewai.HLan,
        .HNengLiang_curr = 100,
        .FStateList = List<Ref<Skill_Stat>>::Empty(),
        .HObj = hObj,
    });
    if (currGuanXi == "我")
        if (const auto hanHua = HeroManager::GetTouXiangHanHuaByImgNo(hObj->HImg_face)) {
            unit->FHanHua_chuchang = hanHua->HanHua_chuzhan;
            unit->FHanHua_siwang = hanHua->HanHua_siwang;
            unit->FHanHua_jisha = hanHua->HanHua_jisha;
        }
    // The first weapon in the list gives the weapon type; a hero without one keeps the empty text.
    const auto wuQi = std::ranges::find_if(hObj->HZhuangBeiList, [](const auto& gObj) {
        return gObj->GObj_base && gObj->GObj_base->GSort == GoodsSort::武器;
    });
    if (wuQi != hObj->HZhuangBeiList.end()) unit->HWuQiType = (*wuQi)->GObj_base->GType;
    MarkInstant(*hObj);
    AddFromBaoZhu(*hObj);
    // Has to follow AddFromBaoZhu, or the lent passives would be in the list but not in the
    // totals.
    SumBeiDong(*unit, huShiTaoZhuangWeiYi);
    return unit;
}

List<Ref<MapDiaoLuoModel>> FireModelManager::CreateMapDiaoLuoListByMapName(std::string_view mapName) {
    auto list = List<Ref<MapDiaoLuoModel>>::Empty();
    // An empty name passes, and the entries then carry that empty name as their map.
    if (!mapName.empty() && mapName != kMapWithDiaoLuo) return list;
    for (const auto& [gName, gaiLv] : {std::pair{"荆棘之刃", 15}, {"暗巷饰物", 20}, {"平衡长棍", 25}})
        list.push_back(New<MapDiaoLuoModel>({.MName = mapName, .MGoodsName = gName, .MGaiLv = gaiLv}));
    return list;
}
