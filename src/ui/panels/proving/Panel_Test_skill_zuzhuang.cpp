/*
 * Manages the player's assembled skills in currCunDang.list_SkillZuZhuang: lists them by name,
 * shows the selected one, and deletes, edits or adds. The selection is an id, looked up again
 * through GetSelected whenever it is needed, and drawing goes through skills. Editing is left to
 * Panel_SkillZuZhuang, while Panel_Test_skill_zuzhuang_add collects a name, a skill and a level
 * for a new entry.
 */
#include "ui/panels/proving/Panel_Test_skill_zuzhuang.h"

#include <algorithm>

#include "catalogues/Skill_BaseManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/skills/SkillNames.h"
#include "game/skills/SkillZuZhuang.h"
#include "model/Skill.h"
#include "ui/panels/proving/Panel_SkillZuZhuang.h"
#include "ui/panels/skills/Panel_SkillSelect.h"

namespace {

const Register<Panel_Test_skill_zuzhuang> registered;
const Register<Panel_Test_skill_zuzhuang_add> registeredAdd;

constexpr int kLevel = 10;
constexpr const char* kNoSkill = "还没选中任何技能";

// By their names.
List<Ref<Skill_ZuZhuang>> GetSorted() {
    // Sorts a copy, so the order in the saved list stays as it is; equal names keep that order
    // among themselves.
    List<Ref<Skill_ZuZhuang>> list = currCunDang.list_SkillZuZhuang;
    std::ranges::stable_sort(list, {}, [](const auto& each) { return std::string_view(each->SName_re); });
    return list;
}

}  // namespace

void Panel_Test_skill_zuzhuang::OnCreate() {
    MyOnClick(*btn_del, [this] { DelSkill(); });
    MyOnClick(*btn_update, [this] { UpdateSkill(); });
    MyOnClick(*btn_add, [this] { Open<Panel_Test_skill_zuzhuang_add>().LoadSkillZuZhuangAdd(); });
}

void Panel_Test_skill_zuzhuang::LoadSkillZuZhuang() {
    // An empty id makes the drawing select the first entry.
    currZId = "";
    skills.Draw();
}

// Gives null when the id is empty or its entry has been deleted; callers have to test for that.
Ref<Skill_ZuZhuang> Panel_Test_skill_zuzhuang::GetSelected() const {
    return currCunDang.list_SkillZuZhuang.Find(&Skill_ZuZhuang::SId, currZId);
}

void Panel_Test_skill_zuzhuang::LoadSkillList() {
    const auto list = GetSorted();
    // Keeps a selection that still exists and otherwise takes the first by name, for example after
    // a deletion. With an empty list the id becomes empty too.
    if (!GetSelected()) currZId = list.empty() ? Text() : list[0]->SId;
    // Looked up a second time because the line above may have changed the id.
    const auto selected = GetSelected();
    FillList(*tran_content, "Prefabs/Main/one_skill_zuzhuang_prefab", list, [&](Object& row, const auto& each) {
        const Skill_ZhuDong& skill = *each->SObj_zhudong;
        SetImageShow(row.Get<Image>("Image"), "Img_Skill/" + skill.SImg_no);
        row.Get<Label>("comText").SetText(Str(Rust(MyTool::Replace(each->SName_re, "<", "＜")), "\n",  // no tag
                                              SkillManager::GetSkill_SkillZhuDongShowName(skill, false)));
        row.Child("Image_select").SetActive(each == selected);
        MyOnClick(row, [this, sId = each->SId] {
            currZId = sId;
            skills.Draw();
        });
    });
    text_show->setCurrTextShow(selected ? SkillManager::GetSkill_SkillZhuDongShowName(*selected->SObj_zhudong, true)
                                        : Str(Tinted("#4F4F4F", "没选中任何技能")));
}

void Panel_Test_skill_zuzhuang::DelSkill() {
    const auto selected = GetSelected();
    if (!selected) return OpenWaringForm(kNoSkill);
    // The question names the skill, but the answer acts on the id alone, which is copied since the
    // selection may change meanwhile.
    Ask(Str("确定要", Red("删除技能"), "《",
            SkillManager::GetSkill_SkillZhuDongShowName(*selected->SObj_zhudong, false), "》吗？"),
        [sId = selected->SId] { SkillManager::DelSkillZuZhuang(sId); });
}

void Panel_Test_skill_zuzhuang::UpdateSkill() {
    const auto selected = GetSelected();
    if (!selected) return OpenWaringForm(kNoSkill);
    // Passes the stored skill itself, so enhancements change in it directly; on submitting, the
    // callback puts a fresh skill under the same id.
    Open<Panel_SkillZuZhuang>().LoadSkillZuZhuang(
        selected->SObj_zhudong, {{"清除重选", Crimson("清除重选")}, {"提交结果", Tinted("#000093", "提交结果")}},
        [sId = selected->SId](const Ref<Skill_ZhuDong>& skill) { SkillManager::SetSkillZuZhuang(sId, skill); });
}

// --- A new one ---

void Panel_Test_skill_zuzhuang_add::OnCreate() {
    drop_level->LoadDropdownList(
        {"2级", "4级", "6级", "8级", "10级", "12级", "14级"}, [this](const std::string& level) {
            currLevel = MyTool::TryConvertToInt(MyTool::Replace(level, "级", ""));
            // A skill already chosen is built again by name at the new level. SetSkill also writes
            // the name field, so a name typed before is replaced.
            if (currSkill) SetSkill(Skill_BaseManager::CreateSkill_ZhuDongByName(currSkill->SName, currLevel));
        });
    MyOnClick(*btn_skill, [this] {
        List<Ref<Skill_ZhuDong>> all;
        // Built at each click, so that the skills on offer have the level chosen at that moment.
        for (const Text& name : Skill_BaseManager::CreateSkill_ZhuDongNameListByType("全部"))
            all.push_back(Skill_BaseManager::CreateSkill_ZhuDongByName(name, currLevel));
        Open<Panel_SkillSelect>().LoadSkillSelect_zhudong(
            all, [this](const Ref<Skill_ZhuDong>& skill) { SetSkill(skill); }, "技能选择");
    });
    MyOnClick(*btn_tijiao, [this] {
        // An empty answer means that the skill was added. Otherwise the answer is the text to
        // show, and the panel stays open with its input. currSkill is still null if none was
        // chosen.
        const std::string refusal = SkillManager::AddSkillZuZhuang(input_name->Text(), currSkill);
        if (!refusal.empty()) return OpenWaringForm(refusal);
        Close();
    });
}

void Panel_Test_skill_zuzhuang_add::LoadSkillZuZhuangAdd() {
    // Cleared before the dropdown is set, so that its handler finds no old skill to rebuild.
    currSkill = nullptr;
    currLevel = kLevel;
    drop_level->SetCurrDropdownValue(Str(kLevel, "级"));
    input_name->SetText("");
    LoadSkillShow();
}

void Panel_Test_skill_zuzhuang_add::SetSkill(const Ref<Skill_ZhuDong>& skill) {
    // Keeps a new skill made from the chosen one, so currSkill is not the object in the selection
    // list.
    currSkill = SkillManager::CreateSkillByZengQiang(*skill);
    input_name->SetText(SkillManager::GetSkillZuZhuangName(*skill));
    LoadSkillShow();
}

void Panel_Test_skill_zuzhuang_add::LoadSkillShow() {
    // Both texts have a hint for the time before a skill is chosen; the short form names it, the
    // long one describes it.
    text_skill->SetText(currSkill ? SkillManager::GetSkill_SkillZhuDongShowName(*currSkill, false)
                                  : Str(Grey("点击选择技能")));
    text_show->setCurrTextShow(currSkill ? SkillManager::GetSkill_SkillZhuDongShowName(*currSkill, true)
                                         : Str(Grey("还没选择技能")));
}
