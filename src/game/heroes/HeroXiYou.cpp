#include "game/heroes/HeroXiYou.h"

#include "catalogues/GuaiDui.h"
#include "catalogues/Hero_BaseManager.h"
#include "catalogues/Map_BaseManager.h"
#include "catalogues/QuYuTables.h"
#include "core/CunDangManager.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroZiZhi.h"
#include "game/heroes/ZiZhi.h"
#include "game/player/User_OtherManager.h"
#include "game/world/GuanQiaGuaiWu.h"
#include "game/world/MapGuaiWu.h"
#include "model/GuaiWu.h"
#include "model/Hero.h"
#include "model/HeroRelated.h"
#include "model/Hero_base.h"
#include "model/Map.h"

List<Ref<HXiYouModel>> HeroManager::CreateXiYouListByQuYuName(std::string_view quYuName, bool isGetMoveXiYou) {
    auto list = List<Ref<HXiYouModel>>::Empty();
    if (const auto region = Map_BaseManager::CreateQuYuObjDetailByName(quYuName))
        for (const auto& camp : region->QGuaiWuFenBuList)
            for (const Text& text : camp->GuaiDuiStrList)
                if (const GuaiDui pack(text); pack.isXiYou)
                    list.push_back(New<HXiYouModel>({.XQuYuName = quYuName,
                                                     .XHeroName_model = pack.models[0],
                                                     .XHeroName = pack.names[0],
                                                     .XHeroNo = pack.portrait}));
    if (isGetMoveXiYou)
        for (const auto& rare : currCunDang.list_xiyou)
            if (rare->XQuYuName == quYuName) list.push_back(rare);
    return list;
}

bool HeroManager::CheckHasXiYouByQuYuName(std::string_view quYuName, bool isGetMoveXiYou) {
    return !CreateXiYouListByQuYuName(quYuName, isGetMoveXiYou).empty();
}

List<Ref<HXiYouModel>> HeroManager::CreateXiYouListYiZhi() {
    auto list = currCunDang.list_xiyou;
    for (const MonsterRow& row : tables::camps.Rows())
        if (const std::string_view name = row.names.substr(1);
            row.names.starts_with('!') && User_OtherManager::CheckXiYouIsJiSha(name))
            list.push_back(New<HXiYouModel>(
                {.XQuYuName = row.region, .XHeroName_model = row.models, .XHeroName = name, .XHeroNo = row.Face()}));
    return list;
}

Ref<HXiYouModel> HeroManager::CreateHXiYouModelByMove(std::string_view xiyouName) {
    constexpr const char* kGuiGongZi = "出游的贵公子";
    if (xiyouName != kGuiGongZi) return {};
    return New<HXiYouModel>({.XQuYuName = "风车坡",
                             .XHeroName_model = "人类精英",
                             .XHeroName = kGuiGongZi,
                             .XSkillStr_zhudong = "#火球术,#真言术盾",
                             .XSkillStr_beidong = "#魅惑,#生存渴望,#生命增强,#法力增强",
                             .XSKillStr_juntuan = "#团·恢复",
                             .XIsMove = 1});
}

Ref<Hero> HeroManager::CreateHeroObjByXiYou(const HXiYouModel& currXiYouObj, int currLevel, int currNanDu) {
    const auto base = Hero_BaseManager::CreateHero_BaseByXiuZheng(currXiYouObj.XHeroName_model);
    if (!base) return {};
    const std::pair<Text&, const Text&> own[] = {{base->HSkill_ZhuDongStr, currXiYouObj.XSkillStr_zhudong},
                                                 {base->HSkill_BeiDoneStr, currXiYouObj.XSkillStr_beidong},
                                                 {base->HSkill_JunTuanStr, currXiYouObj.XSKillStr_juntuan},
                                                 {base->HImg_face, currXiYouObj.XHeroNo}};
    for (const auto& [ofModel, ofRare] : own)
        if (!ofRare.empty()) ofModel = ofRare;
    const ZiZhi ziZhi = CreateHeroZiZhiListByNanDu(*base, currNanDu, false);
    base->HXueMai += GuanQiaManager::GetBianYiLevelByNanDu(currNanDu, 0);
    const auto hero = CreateHeroObjByHeroBase({.hObj_base = base,
                                               .hName = currXiYouObj.XHeroName,
                                               .hPinJie = 4,
                                               .hLevel = currLevel,
                                               .zizhi = ziZhi,
                                               .zizhi_ewai = {0.2f, 0.2f, 0.2f, 0.2f},
                                               .isSuiJiSkill = true});
    hero->HGuaiWuType = GuaiWu::稀有;
    return hero;
}

void HeroManager::ChangeXiYouGuaiPosition(std::string_view xiyouName) {
    for (const auto& rare : currCunDang.list_xiyou) {
        if (rare->XHeroName != xiyouName) continue;
        rare->XQuYuName = MapManager::GetSuiJiQuYuNameYeWai();
        Change<&CunDang::list_xiyou>();
        return;
    }
}
