#include "ui/framework/cells/one_heroselect_prefab.h"

#include "core/MyTool.h"
#include "game/heroes/HeroManager.h"
#include "ui/framework/cells/HeroMarks.h"

namespace {

const auto registered = Register<one_heroselect_prefab>("one_heroselect_prefab");

// Three names fit; more become a number.
template <class Skills>
std::string SkillNames(const Skills& skills, const char* kind) {
    if (skills.size() > 3) return Str("共 <color=blue>", skills.size(), "</color> 个", kind);
    List<Text> names;
    for (const auto& skill : skills) names.push_back(skill->SName);
    return MyTool::JoinStr(names, "、");
}

}  // namespace

void one_heroselect_prefab::LoadHeroSelectForSingel(const Ref<Hero>& hObj) {
    tran_select->GetObject().SetActive(false);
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
    text_showHeroName->SetText(HeroManager::GetInstrance().GetHeroShowName(*hObj, false));
    text_showHeroMsg->SetText(GetHeroShowMsg(*hObj));
}

std::string one_heroselect_prefab::GetHeroShowMsg(const Hero& hObj) {
    const std::string name = HeroManager::GetInstrance().GetHeroShowName(hObj, true);
    const std::string trade = hObj.HZhuanYe.empty() ? "无" : Str("<color=#930093>", hObj.HZhuanYe, "</color>");
    return Str("名称：", name, "  种族：<color=#A23400>", hObj.HSort, "</color>  职业：", hObj.HZhiYe,
               "\n血脉：<color=blue>", hObj.HXueMai, "</color>    领导力：<color=blue>", hObj.HLingDaoLi,
               "</color>    专业：", trade,  //
               "\n资质：血[<color=blue>", hObj.HZiZhi_xue, "</color>]  法[<color=blue>", hObj.HZiZhi_fa,
               "</color>]  攻[<color=blue>", hObj.HZiZhi_gong, "</color>]  防[<color=blue>", hObj.HZiZhi_fang,
               "</color>]",  //
               "\n主动：<color=#5B4B00>", SkillNames(hObj.HSkillList_ZhuDong, "主动技能"), "</color>",
               "\n被动：<color=#5B4B00>", SkillNames(hObj.HSkillList_BeiDong, "被动技能"), "</color>");
}
