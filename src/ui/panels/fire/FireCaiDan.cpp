#include "ui/panels/fire/FireCaiDan.h"

#include "core/Tints.h"
#include "model/Skill.h"
#include "model/TanSuo.h"

namespace {

const Register<FireCaiDan> registered;

std::string Seconds(float left) { return Round(left) < 1 ? "" : std::to_string(Round(left)); }

}  // namespace

void FireCaiDan::LoadCaiDan(Fire& battle) {
    fire = &battle;
    MyOnClick(*btn_xueping, [this] { fire->Do([this] { fire->xuePing.TryUseXuePing(); }); });
    LoadShow();
}

void FireCaiDan::LoadShow() {
    LoadXuePingShow();
    LoadDaoJuList();
    LoadJunTuanSkillList();
}

void FireCaiDan::LoadXuePingShow() {
    const TanSuo& run = fire->run;
    const int percent = run.TXuePing_tot < 1 ? 0 : run.TXuePing_curr * 100 / run.TXuePing_tot;
    btn_xueping->GetObject().SetActive(run.TXuePing_tot > 0);
    text_xueping_name->SetText(std::to_string(run.TXuePing_tot));
    text_xueping_precent->SetText(Str(percent, "%"));
    Box box = slider_xueping->GetBox();
    if (const float height = 1.6f * float(percent); std::exchange(box.height, height) != height)
        slider_xueping->SetBox(box);
}

void FireCaiDan::LoadDaoJuList() {
    const auto items = fire->xuePing.GetDaoJuList();
    std::string all;
    for (const auto& each : items) all += Str(each.GId, each.count, ",");
    if (std::exchange(shownDaoJu, all) != all)
        FillList(*tran_daoju_content, "Prefabs/Fire/one_daoju_prefab", items, [this](Object& cell, const auto& item) {
            SetImageShow(cell.Get<Image>("Image"), "Img_Goods/" + item.image);
            cell.Get<Label>("comText").SetText(std::to_string(item.count));
            MyOnClick(cell, [this, id = item.GId] {
                const std::string refusal = fire->Do([&] { return fire->xuePing.UseDaoJu(id); });
                if (!refusal.empty()) OpenWaringForm(refusal);
            });
        });
    for (size_t i = 0; i < items.size(); ++i) {
        const int left =
            items[i].isJiQiRen ? fire->xuePing.currCD_gongcheng_jiqiren : fire->xuePing.currCD_gongcheng_shoulei;
        Object& cell = *tran_daoju_content->Children()[i];
        cell.Child("Image_zhezhao").SetActive(left > 0);
        cell.Get<Label>("Image_zhezhao/comText_cd").SetText(std::to_string(left));
    }
}

void FireCaiDan::LoadJunTuanSkillList() {
    const Legion::OneSide& own = fire->legion.Of(Side::我);
    std::string all;
    for (const auto& each : own.skills) all += each.skill->SName;
    if (std::exchange(shownSkills, all) != all)
        FillList(*tran_juntuanSkill_content, "Prefabs/Fire/one_juntuanskill_prefab", own.skills,
                 [this](Object& cell, const Legion::JunTuanSkill& each) {
                     const Skill_JunTuan& skill = *each.skill;
                     SetImageShow(cell.Get<Image>("Image"), "Img_Skill/" + skill.SName);
                     cell.Child("Image_qili").SetActive(skill.SCount_qi > 1);
                     cell.Get<Label>("Image_qili/comText").SetText(std::to_string(skill.SCount_qi));
                     cell.Get<Button>().SetHandler(
                         [this, name = skill.SName] { fire->Do([&] { fire->legion.DoJunTuanSkill(name); }); });
                 });
    for (size_t i = 0; i < own.skills.size(); ++i) {
        const Skill_JunTuan& skill = *own.skills[i].skill;
        const bool isReady = fire->legion.CanUse(own.skills[i]);
        Object& cell = *tran_juntuanSkill_content->Children()[i];
        cell.Get<Image>().SetPicture(isReady ? "look/skill" : "look/skill_off");
        cell.Child("Image").SetAlpha(isReady ? 1 : 0.35f);
        cell.Get<Label>("Text").SetText(isReady ? std::string(skill.SName) : Grey(skill.SName));
        cell.Get<Label>("comText_daojishi").SetText(Seconds(skill.STime_cd_curr));
    }
}
