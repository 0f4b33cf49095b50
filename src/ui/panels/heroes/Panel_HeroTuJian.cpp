#include "ui/panels/heroes/Panel_HeroTuJian.h"

#include "catalogues/Hero_BaseManager.h"
#include "catalogues/Map_BaseManager.h"
#include "catalogues/PictureWords.h"
#include "catalogues/Skill_BaseManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/heroes/HeroLists.h"
#include "game/skills/SkillNames.h"
#include "game/world/MapManager.h"
#include "model/HeroRelated.h"
#include "model/Hero_base.h"
#include "model/Map.h"
#include "model/Skill.h"
#include "ui/framework/cells/HeroMarks.h"
#include "ui/framework/cells/one_skill_show_prefab.h"
#include "ui/panels/skills/Panel_SkillMsg.h"

namespace {

const Register<Panel_HeroTuJian> registered;
const Register<Panel_HeroTuJian_ShowMsg> registeredOne;

using Model = Ref<HTuJianModel>;

// Of the template, which old saves may lack.
std::string FaceOf(const Text& modelName) {
    const auto base = Hero_BaseManager::CreateHero_BaseByXiuZheng(modelName);
    return base ? std::string(PictureWords::PortraitOf(modelName)) : std::string(modelName);
}

// A region, or what is on no map: "迷失幻境".
std::string Land(const Text& place) {
    return (Map_BaseManager::CreateQuYuObjByName(place) ? "Img_Background/" : "Ground/副本/") + place;
}

}  // namespace

// --- The album ---

void Panel_HeroTuJian::LoadHeroTuJian() {
    List<Text> maps = MapManager::GetMapNameListAll();
    maps.insert(maps.begin(), "全部");
    pages.Filter(*class_sort, HeroManager::GetHeroSortNameAll(true),
                 [](const Model& model, const Text& sort) { return model->MSort == sort; });
    pages.Filter(*class_map, maps, [](const Model& model, const Text& map) {
        return std::ranges::any_of(MapManager::GetQuYuNameListByMapName(map),
                                   [&](const Text& quYu) { return model->MPlaceStr.find(quYu) != Text::npos; });
    });
    pages.none = "还没有打败过谁";
    pages.choiceSound = {};
    pages.Load([] { return currCunDang.list_tujian; }, "Prefabs/Main/one_tujian_preafab",
               [this](Object& photo, const Model& model) {
                   constexpr float kTilts[] = {-1.2f, 0.7f, -0.4f, 1.5f, -1.6f, 0.3f, 1.1f};
                   photo.SetRotation(kTilts[photo.Parent()->Children().size() % std::size(kTilts)]);
                   photo.Get<Image>("Image").SetPicture(HeroMarks::Face(FaceOf(model->MName)));
                   photo.Get<Label>("Image_name/comText").SetText(model->MName);
                   MyOnClick(photo, [=, this] { Open<Panel_HeroTuJian_ShowMsg>().loadHeroTuJianMsg(*model); });
               });
    LoadChangJing();
}

void Panel_HeroTuJian::LoadChangJing() {
    const auto& met = currCunDang.list_tujian;
    size_t left = met.size();
    for (auto* image : {&img_hero1, &img_hero2, &img_hero3})
        (*image)->SetPicture(left > 0 ? "Standing/" + FaceOf(met[--left]->MName) : "");
    const Text here = MapManager::Here();
    img_changjing->SetPicture(
        Land(met.empty() ? here : MyTool::GetStringListByStr(met.back()->MPlaceStr + "," + here)[0]));
}

// --- One of them ---

void Panel_HeroTuJian_ShowMsg::loadHeroTuJianMsg(const HTuJianModel& hObj_tujian_) {
    const auto base = Hero_BaseManager::CreateHero_BaseByXiuZheng(hObj_tujian_.MName);
    if (!base) return Close();
    text_title->SetText(hObj_tujian_.MName);
    LoadMsg(*base);
    img_show->SetPicture("Standing/" + PictureWords::PortraitOf(hObj_tujian_.MName));
    LoadQuYu(hObj_tujian_);
    LoadSkill(*base);
}

// Who it is in one row, the aptitudes as figures, and below them whatever else there is to tell.
void Panel_HeroTuJian_ShowMsg::LoadMsg(const Hero_base& base) {
    const auto msg = Hero_BaseManager::GetTuJianMsg(base);
    std::string who, rest;
    for (const auto& [label, value] : msg.who) who += Str(label, "：", value, "   ");
    for (const auto& [label, value] : msg.rest)
        if (!MyTool::RemoveStripHtml(value).empty()) rest += Str(label, "：", value, "\n");
    text_msg->SetText(who);
    text_show->setCurrTextShow(rest);
    for (size_t i = 0; const auto& place : tran_zizhi->Children())
        place->Get<Label>("comText").SetText("×" + msg.ziZhi[i++].second);
}

void Panel_HeroTuJian_ShowMsg::LoadQuYu(const HTuJianModel& known) {
    List<Text> places = MyTool::GetStringListByStr(known.MPlaceStr);
    std::erase_if(places, [](const Text& place) { return !Map_BaseManager::CreateQuYuObjByName(place); });
    img_changjing->SetPicture(Land(places.empty() ? MapManager::Here() : places[0]));
    FillList(*tran_content_quyu, "Prefabs/Main/one_tujian_quyu_prefab", places, [](Object& cell, const Text& place) {
        const auto quYu = Map_BaseManager::CreateQuYuObjByName(place);
        cell.Get<Image>("Image").SetPicture(Land(place));
        cell.Get<Label>("Image_name/comText").SetText(Str(Navy(quYu->QMapName), " ", Brown(place)));
    });
}

void Panel_HeroTuJian_ShowMsg::LoadSkill(const Hero_base& base) {
    constexpr const char* kCell = "Prefabs/Main/one_skill_show_prefab";
    XiaoHuiAllChildObj_fromPool(*tran_content_skill);
    // A template marks with "#" what everybody of it can do.
    const auto add = [this](const Text& names, auto create, auto fill, auto open) {
        for (const Text& name : MyTool::GetStringListByStr(names)) {
            const auto skill = create(name.substr(name.starts_with('#')));
            if (!skill) continue;
            Object& cell = CreateGameObj_fromPool(kCell, *tran_content_skill);
            fill(cell.Get<one_skill_show_prefab>(), skill);
            MyOnClick(cell, [skill, open] { open(*skill); });
        }
    };
    const auto tell = [this](const std::string& text, const char* title) {
        Open<Panel_SkillMsg_duan>().LoadSkillMessageDuan(text, {}, {}, title);
    };
    using namespace SkillManager;
    add(
        base.HSkill_ZhuDongStr, [](const auto& name) { return Skill_BaseManager::CreateSkill_ZhuDongByName(name, 1); },
        [](auto& cell, const auto& skill) { cell.LoadSkillShow_zhudong(skill, false, false); },
        [this](const auto& skill) { Open<Panel_SkillMsg_chang>().LoadSkillMessageChang(skill); });
    add(
        base.HSkill_BeiDoneStr, [](const auto& name) { return Skill_BaseManager::CreateSkill_BeiDongByName(name, 1); },
        [](auto& cell, const auto& skill) { cell.LoadSkillShow_beidong(skill); },
        [tell](const auto& skill) { tell(GetSkill_SkillBeiDongShowName(skill, true), "被动技能"); });
    add(
        base.HSkill_JunTuanStr, [](const auto& name) { return Skill_BaseManager::CreateSkill_JunTuanByName(name, 1); },
        [](auto& cell, const auto& skill) { cell.LoadSkillShow_juntuan(skill); },
        [tell](const auto& skill) { tell(GetSkill_SkillJunTuanShowName(skill, true), "军团技能"); });
}
