#include "battle/CeShi.h"

#include "catalogues/Hero_BaseManager.h"
#include "catalogues/PictureWords.h"
#include "catalogues/Skill_BaseManager.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "game/Kinds.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroLists.h"
#include "game/player/UserSettings.h"
#include "game/skills/SkillJiaCheng.h"
#include "game/skills/SkillStrings.h"
#include "model/Goods.h"
#include "model/GuanQia.h"
#include "model/Hero.h"
#include "model/Hero_base.h"
#include "model/Skill.h"
#include "model/TanSuo.h"

namespace {

using CeShi::DuiWu;
using HeroList = List<Ref<Hero>>;

constexpr int kZhuDong = 3, kBeiDong = 4;  // drawn for a hero
constexpr int kBeiDongLevel = 10;
constexpr std::string_view kBeiDongTypes[] = {"加成", "战斗", "特殊", "光环", "种族技能", "装备词缀"};

void Touch() {
    CunDangManager::Touch<&CunDang::list_test_di>();
    CunDangManager::Touch<&CunDang::list_test_wo>();
}

Ref<Hero> CreateHero(std::string_view model, std::string_view name, int pinJie, int level) {
    const auto hero = HeroManager::CreateHeroObjByHName_base(model, name, pinJie, level, {1, 1, 1, 1});
    hero->HPrecent_xue = hero->HPrecent_lan = 100;
    hero->HImg_face = PictureWords::PortraitOf(model);
    return hero;
}

void AddHero(HeroList& heroes, const DuiWu& duiWu, std::string_view name) {
    const auto hero =
        CreateHero(CeShi::GetModelNameByZhiYe(duiWu.zhiYe, duiWu.modelType), name, duiWu.pinJie, duiWu.level);
    hero->HSkillList_JunTuan = List<Ref<Skill_JunTuan>>::Empty();
    CeShi::ClearSkill(*hero);
    heroes.push_back(hero);
}

bool IsFor(const Skill_ZhuDong& skill, std::string_view zhiYe) {
    return skill.SXianDingZhiYe.empty() || skill.SXianDingZhiYe == zhiYe;
}

Ref<TanSuo> Begin(const Ref<GuanQia>& guanQia, const HeroList& party) {
    const auto run = New<TanSuo>({.TGuanQiaObj = guanQia,
                                  .THeroList_wo = party,
                                  .TFireLogObj = New<TanSuo::FireLog>({.FGuanQianName = guanQia->GName}),
                                  .TSuDu_curr = 1});
    for (const auto& hero : party) {
        run->THeroIdList_chushi.push_back(hero->HId);
        run->TFireLogObj->FHeroDicList[hero->HId] = hero;
    }
    currCunDang.currJingJiChangMsg = "";
    return currCunDang.currTanSuoObj = run;
}

Ref<GuanQiaRecordModel> CreateWave() {
    return New<GuanQiaRecordModel>({1, List<Ref<HeroFenBuModel>>::Empty(), List<Ref<DiaoLuoModel>>::Empty()});
}

}  // namespace

bool CeShi::IsCeShi(const GuanQia& guanQia) { return guanQia.GName == kMoNi || guanQia.GName == kKuaiSu; }

// --- The simulator ---

Text CeShi::GetModelNameByZhiYe(std::string_view currZhiYe, std::string_view currModelType) {
    if (!HeroManager::GetHeroZhiYeAll(false).Contains(Text(currZhiYe))) return "";
    return Str(currModelType == "测试模型" ? "测试" : "正常", currZhiYe);
}

void CeShi::CreateHeroList(int count, const DuiWu& di, const DuiWu& wo) {
    currCunDang.list_test_di = currCunDang.list_test_wo = HeroList::Empty();
    for (int i = 1; i <= count; ++i) {
        AddHero(currCunDang.list_test_di, di, Str("敌人", i));
        AddHero(currCunDang.list_test_wo, wo, Str("随机", i));
    }
    Touch();
}

CeShi::ZhuDongList CeShi::SuiJiChouQuSkillList(int chouQuCount, std::string_view currZhiYe) {
    auto candidates = ZhuDongList::Empty();
    for (const auto& assembled : currCunDang.list_SkillZuZhuang)
        if (IsFor(*assembled->SObj_zhudong, currZhiYe)) candidates.push_back(assembled->SObj_zhudong);
    return MyTool::RollDianFromList(candidates, chouQuCount);
}

// Only what was drawn is built: there are some 900.
CeShi::BeiDongList CeShi::SuiJiChouQuSkillList_beidong(int chouQuCount) {
    List<Text> names;
    for (const std::string_view type : kBeiDongTypes)
        for (const Text& name : Skill_BaseManager::CreateSkill_BeiDongNameListByType_OnlyShow(type))
            names.push_back(name);
    auto drawn = BeiDongList::Empty();
    for (const Text& name : MyTool::RollDianFromList(names, chouQuCount))
        drawn.push_back(Skill_BaseManager::CreateSkill_BeiDongByName(name, kBeiDongLevel));
    return drawn;
}

void CeShi::AutoSkill(Hero& hero, std::string_view currZhiYe) {
    hero.HSkillList_ZhuDong = SuiJiChouQuSkillList(kZhuDong, currZhiYe);
    hero.HSkillList_BeiDong = SuiJiChouQuSkillList_beidong(kBeiDong);
    Touch();
}

void CeShi::AutoSkill_all(const DuiWu& di, const DuiWu& wo) {
    for (const auto& hero : currCunDang.list_test_di) AutoSkill(*hero, di.zhiYe);
    for (const auto& hero : currCunDang.list_test_wo) AutoSkill(*hero, wo.zhiYe);
}

void CeShi::ClearSkill(Hero& hero) {
    hero.HSkillList_ZhuDong = ZhuDongList::Empty();
    hero.HSkillList_BeiDong = BeiDongList::Empty();
    Touch();
}

void CeShi::ClearSkill_all() {
    for (const auto* side : {&currCunDang.list_test_di, &currCunDang.list_test_wo})
        for (const auto& hero : *side) ClearSkill(*hero);
}

CeShi::ZhuDongList CeShi::GetSkillZhuDongList(const Hero& hero, size_t place) {
    const auto& known = hero.HSkillList_ZhuDong;
    auto list = ZhuDongList::Empty();
    for (const auto& assembled : currCunDang.list_SkillZuZhuang) {
        const auto& skill = assembled->SObj_zhudong;
        const bool isHere = place < known.size() && known[place]->SId == skill->SId;
        if (IsFor(*skill, hero.HZhiYe) && (isHere || !known.Contains(&Skill_ZhuDong::SId, skill->SId)))
            list.push_back(skill);
    }
    return list;
}

CeShi::BeiDongList CeShi::GetSkillBeiDongList() {
    auto list = BeiDongList::Empty();
    for (const std::string_view type : kBeiDongTypes)
        for (const auto& skill : Skill_BaseManager::CreateSkill_BeiDongListBySType_OnlyShow(type, kBeiDongLevel, 0))
            list.push_back(skill);
    return list;
}

void CeShi::SetSkill(Hero& hero, size_t place, const Skill_ZhuDong& skill) {
    auto& known = hero.HSkillList_ZhuDong;
    const bool isNew = place >= known.size();
    const auto own =
        SkillManager::YingYongSkillBeiDongJiaCheng(SkillManager::CloneSkill_SkillZhuDong(skill),
                                                   isNew ? BeiDongList::Empty() : hero.HSkillList_BeiDong, hero.HZhiYe);
    if (isNew) known.push_back(own);
    else known[place] = own;
    Touch();
}

void CeShi::SetSkill(Hero& hero, size_t place, const Skill_BeiDong& skill) {
    auto& known = hero.HSkillList_BeiDong;
    const auto own = SkillManager::CloneSkill_SkillBeiDong(skill);
    if (place >= known.size()) known.push_back(own);
    else known[place] = own;
    Touch();
}

Ref<TanSuo> CeShi::CreateRun(const DuiWu& di, const DuiWu& wo) {
    for (const auto& hero : currCunDang.list_test_di) hero->HZhiYe = di.zhiYe;
    for (const auto& hero : currCunDang.list_test_wo) hero->HZhiYe = wo.zhiYe;
    const auto run = Begin(New<GuanQia>({.GType = GuanQiaType::PK,
                                         .GQuYuName = "无",
                                         .GName = kMoNi,
                                         .GLevel = 60,
                                         .GNanDu = 1,
                                         .GRecordList = {CreateWave()},
                                         .GDesc = "测试一下"}),
                           currCunDang.list_test_wo);
    run->THeroShowType = UserManager::GetUserSetByKey(Setting::默认随从显示类型) == "图片" ? 0 : 1;
    run->TSkillShowType = UserManager::GetUserSetByKey(Setting::默认技能显示类型) == "图片" ? 0 : 1;
    run->TIsZhiLiaoZhaoHuan = UserManager::GetUserSetByKey(Setting::照顾召唤物) == "开启";
    return run;
}

Ref<TanSuo> CeShi::CreateRun_auto(int count, const DuiWu& di, const DuiWu& wo) {
    CreateHeroList(count, di, wo);
    AutoSkill_all(di, wo);
    return CreateRun(di, wo);
}

// --- The quick test ---

Ref<TanSuo> CeShi::CreateRun(const KuaiSu& test) {
    const auto wave = CreateWave();
    for (int i = 0; i < test.count; ++i) {
        const Text model = MyTool::RollOneFromList(test.models_di);
        const auto base = Hero_BaseManager::CreateHero_BaseByXiuZheng(model);
        wave->RGuaiWuFenBuList.push_back(New<HeroFenBuModel>({.HName_Base = model,
                                                              .HName = model,
                                                              .HPinZhi = test.pinJie,
                                                              .HCount = 1,
                                                              .HLevel = test.level,
                                                              .HSkillNameStr_BeiDong = base->HSkill_BeiDoneStr,
                                                              .HSkillNameStr_ZhuDong = base->HSkill_ZhuDongStr,
                                                              .HSkillNameStr_JunTuan = base->HSkill_JunTuanStr,
                                                              .HImg_no = base->HImg_face}));
    }
    HeroList party;
    for (int i = 0; i < test.count; ++i) {
        const Text model = MyTool::RollOneFromList(test.models_wo);
        party.push_back(CreateHero(model, model, test.pinJie, test.level));
    }
    return Begin(New<GuanQia>({.GType = GuanQiaType::聚集点,
                               .GQuYuName = "无",
                               .GName = kKuaiSu,
                               .GLevel = test.level,
                               .GNanDu = test.nanDu,
                               .GRecordList = {wave},
                               .GDesc = "测试一下"}),
                 party);
}
