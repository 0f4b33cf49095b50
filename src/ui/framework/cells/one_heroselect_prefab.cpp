#include "ui/framework/cells/one_heroselect_prefab.h"

#include "core/Joined.h"
#include "core/Tints.h"
#include "game/heroes/HeroNames.h"
#include "model/Hero.h"
#include "model/Skill.h"
#include "ui/framework/cells/HeroMarks.h"

namespace {

const Register<one_heroselect_prefab> registered;

// Three names fit; more become a number.
template <class Skills>
std::string SkillNames(const Skills& skills, const char* kind) {
    if (skills.size() > 3) return Str("共 ", Blue(skills.size()), " 个", kind);
    return Joined(skills, "、", [](const auto& skill) { return skill->SName; });
}

std::string Origin(const Hero& hero) {
    return Str("种族：", Rust(hero.HSort), "  职业：", hero.HZhiYe, "\n血脉：", Blue(hero.HXueMai), "    领导力：",
               Blue(hero.HLingDaoLi), "    专业：",
               hero.HZhuanYe.empty() ? "无" : Str(Tinted("#930093", hero.HZhuanYe)));
}

std::string Skills(const Hero& hero) {
    return Str("主动：", Olive(SkillNames(hero.HSkillList_ZhuDong, "主动技能")), "\n被动：",
               Olive(SkillNames(hero.HSkillList_BeiDong, "被动技能")));
}

}  // namespace

void one_heroselect_prefab::LoadHeroSelectForSingel(const Ref<Hero>& hObj) {
    tran_select->GetObject().SetActive(false);
    tran_zizhi->SetActive(bool(hObj));
    if (hObj) return Show(hObj);
    SetImageShow(*img_heroFace, HeroMarks::Face("border_hero"));
    text_showHeroName->SetText("请选择一个随从");
    text_showHeroMsg->SetText("请点击左边的随从框选择一个随从");
}

void one_heroselect_prefab::LoadHeroSelectForRecord(const Ref<Hero>& hObj,
                                                    std::function<void(const Ref<Hero>&)> onSelect,
                                                    std::function<void()> onFace) {
    Show(hObj);
    MyOnClick(*btn_heroFace, std::move(onFace));
    tran_select->GetObject().SetActive(true);
    MyOnClick(*tran_select, [this, hObj, onSelect = std::move(onSelect)] {
        onSelect(hObj);
        Close();
    });
}

void one_heroselect_prefab::Show(const Ref<Hero>& hObj) {
    SetImageShow(*img_heroFace, HeroMarks::Face(hObj->HImg_face));
    HeroMarks::ShowZiZhi(*tran_zizhi, hObj->HZiZhi_xue, hObj->HZiZhi_fa, hObj->HZiZhi_gong, hObj->HZiZhi_fang);
    text_showHeroName->SetText(HeroManager::GetHeroShowName(*hObj, true));
    text_showHeroMsg->SetText(Str(Origin(*hObj), "\n", Skills(*hObj)));
}

std::string one_heroselect_prefab::GetHeroShowMsg(const Hero& hObj) {
    return Str("名称：", HeroManager::GetHeroShowName(hObj, true), "  ", Origin(hObj), "\n资质：血[",
               Blue(hObj.HZiZhi_xue), "]  法[", Blue(hObj.HZiZhi_fa), "]  攻[", Blue(hObj.HZiZhi_gong), "]  防[",
               Blue(hObj.HZiZhi_fang), "]\n", Skills(hObj));
}
