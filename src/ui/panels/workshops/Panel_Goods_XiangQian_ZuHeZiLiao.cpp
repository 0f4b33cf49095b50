#include "ui/panels/workshops/Panel_Goods_XiangQian_ZuHeZiLiao.h"

#include "catalogues/Skill_BaseManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "engine/Utf8.h"
#include "game/Kinds.h"
#include "game/skills/SkillNames.h"
#include "model/Goods.h"
#include "model/Skill.h"

namespace {

const Register<Panel_Goods_XiangQian_ZuHeZiLiao> registered;

constexpr const char* kOne = "宝石";

// The gems of a pattern: "红红" is two red ones.
List<Ref<KongWeiModel>> GemsOf(std::string_view pattern) {
    List<Ref<KongWeiModel>> gems;
    for (const char32_t color : Letters(pattern))
        gems.push_back(New<KongWeiModel>({.KBaoShiName = Str("高级", Utf8(std::u32string_view(&color, 1)), "色宝石")}));
    return gems;
}

List<Ref<Skill_BeiDong>> SkillsOf(const std::string& type) {
    if (type == kOne) return Skill_BaseManager::CreateSkill_BeiDongListBySType(SkillType::宝石技能);
    auto skills = Skill_BaseManager::CreateSkill_BeiDongListBySType(SkillType::宝石组合);
    std::erase_if(skills, [count = MyTool::TryConvertToInt(type.substr(0, 1))](const auto& skill) {
        return MyTool::Length(skill->SXianDing_other) != count;
    });
    return skills;
}

}  // namespace

void Panel_Goods_XiangQian_ZuHeZiLiao::OnCreate() {
    btn_group_type->LoadButtonGroup([this](const std::string& type) {
        AudioManager::PlayYinXiao(YinXiao::翻书重);
        LoadSkillList(type);
    });
    pages.then = [this](const auto&) { LoadCurrSkillMsg(); };
    pages.none = "没有这么多颜色的组合";
}

void Panel_Goods_XiangQian_ZuHeZiLiao::LoadGoodsXiangQianZiLiao() {
    btn_group_type->SetBtnActive(kOne);
    LoadSkillList(kOne);
}

void Panel_Goods_XiangQian_ZuHeZiLiao::LoadSkillList(const std::string& type) {
    currType = type;
    currSkillBeiDong = nullptr;
    pages.Load(SkillsOf(type), "Prefabs/Main/one_zuheziliao_prefab",
               [this](Object& cell, const Ref<Skill_BeiDong>& skill) {
                   if (!currSkillBeiDong) currSkillBeiDong = skill;
                   cell.SetName(skill->SName);
                   cell.Get<comKongWeiLian>("Image_zuhe").LoadSockets(GemsOf(skill->SXianDing_other));
                   cell.Get<Label>("comText").SetText(SkillManager::GetSkill_SkillBeiDongShowName(*skill, false));
                   cell.Child("Image_select").SetActive(skill == currSkillBeiDong);
                   MyOnClick(cell, [this, skill] {
                       AudioManager::PlayYinXiao(YinXiao::点击);
                       currSkillBeiDong = skill;
                       pages.Show();
                   });
               });
}

void Panel_Goods_XiangQian_ZuHeZiLiao::LoadCurrSkillMsg() {
    gems->LoadSockets(currSkillBeiDong ? GemsOf(currSkillBeiDong->SXianDing_other) : List<Ref<KongWeiModel>>());
    if (!currSkillBeiDong) return text_msg->setCurrTextShow("没选中任何技能");
    const std::string pattern =
        currType == kOne ? "" : MyTool::GetColorZuHeColorShow(currSkillBeiDong->SXianDing_other) + " ";
    text_msg->setCurrTextShow(Str(pattern, SkillManager::GetSkill_SkillBeiDongShowName(*currSkillBeiDong, true), "\n",
                                  Amber("提示：只有当孔位连通时才有可能触发组合技能"), "\n",
                                  Amber("提示：组合技能对宝石的品阶有要求，例如三连就要求所有宝石必须是蓝色品质以上")));
}
