/*
 * Sets up a battle between two sides of test heroes. Each side is described by a DuiWu, from which
 * CeShi builds the heroes in currCunDang.list_test_di and list_test_wo; the panel itself keeps
 * only the settings and the id of the selected hero. Drawing goes through heroes, which runs
 * LoadSides and from there fills both hero lists and the skill places of the selected hero.
 * Panel_Test_Fire_hero edits one DuiWu and returns it by callback, after which the heroes are
 * created again.
 */
#include "ui/panels/proving/Panel_Test_Fire.h"

#include "core/MyTool.h"
#include "core/Tints.h"
#include "engine/Stage.h"
#include "game/heroes/HeroLists.h"
#include "game/heroes/HeroNames.h"
#include "game/skills/SkillNames.h"
#include "model/Hero.h"
#include "model/Skill.h"
#include "ui/framework/cells/one_skill_show_prefab.h"
#include "ui/panels/proving/Panel_Test_skill_zuzhuang.h"
#include "ui/panels/skills/Panel_SkillSelect.h"

namespace {

const Register<Panel_Test_Fire> registered;
const Register<Panel_Test_Fire_hero> registeredHero;

constexpr const char *kZhuDong = "主动技能", *kSkillSelect = "技能选择", *kSkillMsg = "技能信息";
// Cells shown for a hero, whatever the number of skills: with two known, places 0 and 1 are filled
// and 2 to 5 are empty.
constexpr size_t kPlaces = 6;

std::string Describe(const char* side, const CeShi::DuiWu& duiWu) {
    return Str(side, "方随从：模型[ ", Navy(CeShi::GetModelNameByZhiYe(duiWu.zhiYe, duiWu.modelType)), " ]、职业[ ",
               Indigo(duiWu.zhiYe), " ]、等级[ ", Blue(duiWu.level), " ]、品阶[ ",
               Tinted(MyTool::GetColorByPinZhi(duiWu.pinJie), duiWu.pinJie), " ]");
}

}  // namespace

void Panel_Test_Fire::OnCreate() {
    // A new size creates the heroes again, while a new show type below only draws the same heroes
    // differently.
    drop_guimo->LoadDropdownList({"1V1", "2V2", "3V3", "5V5", "7V7"}, [this](const std::string& guiMo) {
        currGuiMo = guiMo;
        CreateHeroList();
    });
    btn_showType->LoadButtonGroup([this](const std::string& type) {
        AudioManager::PlayYinXiao(YinXiao::翻书重);
        currShowType = type;
        heroes.Draw();
    });
    MyOnClick(*btn_msg_di, [this] { SetDuiWu("敌", duiWu_di); });
    MyOnClick(*btn_msg_wo, [this] { SetDuiWu("我", duiWu_wo); });
    MyOnClick(*btn_clear_all, [] {
        CeShi::ClearSkill_all();
        AudioManager::PlayYinXiao(YinXiao::翻书重);
    });
    MyOnClick(*btn_auto_all, [this] {
        CeShi::AutoSkill_all(duiWu_di, duiWu_wo);
        AudioManager::PlayYinXiao(YinXiao::翻书重);
    });
    MyOnClick(*btn_skilledit, [this] { Open<Panel_Test_skill_zuzhuang>().LoadSkillZuZhuang(); });
    MyOnClick(*btn_fire, [this] { BeginFire(); });
}

void Panel_Test_Fire::LoadTestFire() {
    // Sets both sides back to the defaults of DuiWu, so nothing stays from an earlier visit.
    duiWu_di = duiWu_wo = {};
    // Set by hand as well as in the widgets, because CreateHeroList and the drawing read these
    // strings and not the widgets.
    currGuiMo = "1V1";
    currShowType = kZhuDong;
    drop_guimo->SetCurrDropdownValue(currGuiMo);
    btn_showType->SetBtnActive(currShowType);
    CreateHeroList();
    // Needs the heroes just created, as the id is taken from the first enemy. The drawing comes
    // last, so that it already marks this hero and shows the skills.
    currSelectHeroId = currCunDang.list_test_di[0]->HId;
    heroes.Draw();
}

void Panel_Test_Fire::CreateHeroList() {
    // The first character is enough, since both sides are equal and below ten: "5V5" gives 5.
    CeShi::CreateHeroList(MyTool::TryConvertToInt(currGuiMo.substr(0, 1)), duiWu_di, duiWu_wo);
}

void Panel_Test_Fire::SetDuiWu(const char* side, CeShi::DuiWu& duiWu) {
    // The reference leads to duiWu_di or duiWu_wo, which live as long as the panel. A local DuiWu
    // passed here would be gone by the time the callback runs.
    Open<Panel_Test_Fire_hero>().LoadTestFireHero(side, duiWu, [this, &duiWu](const CeShi::DuiWu& changed) {
        duiWu = changed;
        // Both sides are passed on again, even when just one was changed.
        CreateHeroList();
    });
}

void Panel_Test_Fire::BeginFire() {
    CeShi::CreateRun(duiWu_di, duiWu_wo);
    AudioManager::PlayYinXiao(YinXiao::号令);
    Stage::LoadScene("Fire");
}

// --- What is shown ---

void Panel_Test_Fire::LoadSides() {
    btn_msg_text_di->SetText(Describe("敌", duiWu_di));
    btn_msg_text_wo->SetText(Describe("我", duiWu_wo));
    LoadHeroList(*tran_content_di, currCunDang.list_test_di);
    LoadHeroList(*tran_content_wo, currCunDang.list_test_wo);
    // Comes with every drawing, so the skill places follow a change of the selection, of the show
    // type or of the heroes.
    LoadSkillList();
}

void Panel_Test_Fire::LoadHeroList(Object& content, const List<Ref<Hero>>& list) {
    FillList(content, "Prefabs/Main/one_test_hero_prefab", list, [this](Object& row, const Ref<Hero>& hero) {
        List<Text> names;
        // Only the names depend on the show type; the two counts after the hero's name always give
        // active and then passive skills, such as "3 - 2".
        if (currShowType == kZhuDong)
            for (const auto& skill : hero->HSkillList_ZhuDong)
                names.push_back(SkillManager::GetSkill_SkillZhuDongShowName(*skill, false));
        else
            for (const auto& skill : hero->HSkillList_BeiDong)
                names.push_back(SkillManager::GetSkill_SkillBeiDongShowName(*skill, false));
        const auto count = [](size_t skills) { return std::string(Tinted("#EA0000", skills)); };
        row.Get<Label>("comText").SetText(
            Str(HeroManager::GetHeroShowName(*hero, true), "    ", count(hero->HSkillList_ZhuDong.size()), " - ",
                count(hero->HSkillList_BeiDong.size()), "\n", MyTool::JoinStr(names, "、")));
        row.Get<Label>("Image_zhiye/comText").SetText(MyTool::GetZhiYeShow(hero->HZhiYe, true));
        row.Child("Image_select").SetActive(hero->HId == currSelectHeroId);
        // Keeps the id and not the hero, so the selection is looked up afresh at each drawing and
        // may turn out to be gone.
        MyOnClick(row, [this, hId = hero->HId] {
            currSelectHeroId = hId;
            heroes.Draw();
        });
    });
}

void Panel_Test_Fire::LoadSkillList() {
    // The enemies are searched first. The result also tells the side further down, where a null
    // enemy means that the hero is one of ours.
    const auto enemy = currCunDang.list_test_di.Find(&Hero::HId, currSelectHeroId);
    const auto hero = enemy ? enemy : currCunDang.list_test_wo.Find(&Hero::HId, currSelectHeroId);
    // Stands before the test for a hero, so that the cells of the one shown before also go when
    // nobody is selected.
    XiaoHuiAllChildObj_fromPool(*tran_content_skill);
    if (!hero) {
        text_showMsg->SetText("还没选择英雄");
        text_showSkillCount->SetText("");
        // Without a hero the two buttons only warn; below they get handlers that work on the hero.
        for (Button* button : {&*btn_clear_curr, &*btn_auto_curr})
            MyOnClick(*button, [this] { OpenWaringForm("请先选中一名英雄"); });
        return;
    }
    text_showMsg->SetText(Str("当前英雄：", Rust(HeroManager::GetHeroShowName(*hero, true)), "（",
                              Tinted(enemy ? "red" : "#006000", enemy ? "敌" : "我"), "）"));
    text_showSkillCount->SetText(Str("主动技能 × ", Blue(hero->HSkillList_ZhuDong.size()), "、被动技能 × ",
                                     Blue(hero->HSkillList_BeiDong.size())));
    for (size_t place = 0; place < kPlaces; ++place) {
        Object& cell = CreateGameObj_fromPool("Prefabs/Main/one_skill_select_prefab", *tran_content_skill);
        // Any show type but the active one counts as passive, as in LoadHeroList.
        if (currShowType == kZhuDong) LoadSkill_zhudong(cell, hero, place);
        else LoadSkill_beidong(cell, hero, place);
    }
    // The handlers hold their own Ref to the hero, as the local one ends with this method.
    MyOnClick(*btn_clear_curr, [hero] { CeShi::ClearSkill(*hero); });
    // Goes by the hero's own profession, where the button for all passes the settings of both
    // sides.
    MyOnClick(*btn_auto_curr, [hero] { CeShi::AutoSkill(*hero, hero->HZhiYe); });
}

void Panel_Test_Fire::LoadSkill_zhudong(Object& cell, const Ref<Hero>& hero, size_t place) {
    const auto& known = hero->HSkillList_ZhuDong;
    // A place past the end of the list gives null, which the cell shows as having no skill and
    // which gets no click for details.
    const auto skill = place < known.size() ? known[place] : nullptr;
    auto& show = cell.Get<one_skill_show_prefab>("one_skill_show_prefab");
    show.LoadSkillShow_zhudong(skill);
    if (skill)
        MyOnClick(show.GetObject(), [this, skill] {
            OpenMessageForm_long(SkillManager::GetSkill_SkillZhuDongShowName(*skill, true), kSkillMsg);
        });
    // Set for filled and empty places alike, so a skill can be replaced as well as added.
    MyOnClick(cell.Child("Image_choose"), [this, hero, place] {
        Open<Panel_SkillSelect>().LoadSkillSelect_zhudong(
            CeShi::GetSkillZhuDongList(*hero, place),
            [hero, place](const Ref<Skill_ZhuDong>& chosen) { CeShi::SetSkill(*hero, place, *chosen); }, kSkillSelect);
    });
}

// Works like LoadSkill_zhudong on the passive list, except that the skills on offer depend neither
// on the hero nor on the place.
void Panel_Test_Fire::LoadSkill_beidong(Object& cell, const Ref<Hero>& hero, size_t place) {
    const auto& known = hero->HSkillList_BeiDong;
    const auto skill = place < known.size() ? known[place] : nullptr;
    auto& show = cell.Get<one_skill_show_prefab>("one_skill_show_prefab");
    show.LoadSkillShow_beidong(skill);
    if (skill)
        MyOnClick(show.GetObject(), [this, skill] {
            OpenMessageForm_duan(SkillManager::GetSkill_SkillBeiDongShowName(*skill, true), kSkillMsg);
        });
    MyOnClick(cell.Child("Image_choose"), [this, hero, place] {
        Open<Panel_SkillSelect>().LoadSkillSelect_beidong(
            CeShi::GetSkillBeiDongList(),
            [hero, place](const Ref<Skill_BeiDong>& chosen) { CeShi::SetSkill(*hero, place, *chosen); }, kSkillSelect);
    });
}

// --- One side ---

void Panel_Test_Fire_hero::OnCreate() { drop_zhiye->LoadDropdownList(HeroManager::GetHeroZhiYeAll(false)); }

// Copies the settings into the widgets and leaves duiWu alone. Changes go out only through the
// callback on submitting, so closing the panel in another way drops them.
void Panel_Test_Fire_hero::LoadTestFireHero(const std::string& currMuBiao, const CeShi::DuiWu& duiWu,
                                            std::function<void(const CeShi::DuiWu&)> callback) {
    text_currMuBiao->SetText(currMuBiao + "方目标");
    drop_zhiye->SetCurrDropdownValue(duiWu.zhiYe);
    drop_type->SetCurrDropdownValue(duiWu.modelType);
    // The units must be those of the dropdown labels, and they are taken off again on submitting.
    drop_level->SetCurrDropdownValue(Str(duiWu.level, "级"));
    drop_pinjie->SetCurrDropdownValue(Str(duiWu.pinJie, "阶"));
    MyOnClick(*btn_tijiao, [this, callback = std::move(callback)] {
        // Removes the unit and converts the rest: "20级" with "级" gives 20, and "3阶" with "阶" gives
        // 3.
        const auto number = [](comDropdown& drop, const char* unit) {
            return MyTool::TryConvertToInt(MyTool::Replace(drop.GetCurrDropdownValue(), unit, ""));
        };
        // Builds a complete DuiWu from the widgets, so the receiver can replace the old one as a
        // whole.
        callback({.zhiYe = drop_zhiye->GetCurrDropdownValue(),
                  .modelType = drop_type->GetCurrDropdownValue(),
                  .level = number(*drop_level, "级"),
                  .pinJie = number(*drop_pinjie, "阶")});
        Close();
    });
}
