#include "ui/framework/cells/one_heroselect_prefab.h"

#include "core/MyTool.h"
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
    List<Text> names;
    for (const auto& skill : skills) names.push_back(skill->SName);
    return MyTool::JoinStr(names, "、");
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
    const std::string name = HeroManager::GetHeroShowName(*hObj, true);
    text_showHeroName->SetText(name);
    // The name stands above, the aptitudes beside it.
    const auto lines = MyTool::GetStringListByStr(GetHeroShowMsg(*hObj), false, '\n');
    text_showHeroMsg->SetText(
        Str(lines[0].substr(Str("名称：", name, "  ").size()), "\n", lines[1], "\n", lines[3], "\n", lines[4]));
}

std::string one_heroselect_prefab::GetHeroShowMsg(const Hero& hObj) {
    const std::string name = HeroManager::GetHeroShowName(hObj, true);
    const std::string trade = hObj.HZhuanYe.empty() ? "无" : Str(Tinted("#930093", hObj.HZhuanYe));
    return Str("名称：", name, "  种族：", Rust(hObj.HSort), "  职业：", hObj.HZhiYe, "\n血脉：", Blue(hObj.HXueMai),
               "    领导力：", Blue(hObj.HLingDaoLi), "    专业：", trade, "\n资质：血[", Blue(hObj.HZiZhi_xue),
               "]  法[", Blue(hObj.HZiZhi_fa), "]  攻[", Blue(hObj.HZiZhi_gong), "]  防[", Blue(hObj.HZiZhi_fang), "]",
               "\n主动：", Olive(SkillNames(hObj.HSkillList_ZhuDong, "主动技能")), "\n被动：",
               Olive(SkillNames(hObj.HSkillList_BeiDong, "被动技能")));
}
