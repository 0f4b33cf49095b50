#include "ui/panels/create/Panel_Main_Create.h"

#include "catalogues/Hero_BaseManager.h"
#include "catalogues/PlayerTables.h"
#include "core/AudioManager.h"
#include "core/CunDang.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "engine/Stage.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroNames.h"
#include "game/player/UserManager.h"
#include "model/Hero.h"
#include "model/User.h"
#include "ui/framework/dialogs/Panel_GetInputMsg.h"
#include "ui/panels/heroes/Panel_HeroMsg.h"

namespace {

const Register<Panel_Main_Create> registered;

// Keeps the choice when the list still offers it.
void KeepOrTakeFirst(std::string& choice, const List<Text>& list) {
    if (list.empty()) choice.clear();
    else if (!list.Contains(choice)) choice = list[0];
}

}  // namespace

void Panel_Main_Create::OnCreate() {
    class_zhenying->GetPicture = [](const Text& side) { return Str("Portrait/", side, "徽记"); };
    class_zhongzu->GetPicture = [this](const Text& race) {
        const auto professions = UserManager::GetZhiYeListByHSort(race);
        const std::string profession = professions.Contains(currZhiYe) ? currZhiYe : std::string(professions[0]);
        return "Portrait/" + GetHeroFace(race, profession, currXingBie);
    };
    class_zhiye->GetPicture = [this](const Text& profession) {
        return "Portrait/" + GetHeroFace(currZhongZu, profession, currXingBie);
    };
    class_xingbie->GetPicture = [this](const Text& sex) {
        return "Portrait/" + GetHeroFace(currZhongZu, currZhiYe, sex);
    };
}

void Panel_Main_Create::LoadUserCreate(std::function<void()> newCallback, bool newIsZhuanZhi) {
    callback = std::move(newCallback);
    isZhuanZhi = newIsZhuanZhi;
    btn_close->SetHandler([this] {
        AudioManager::PlayYinXiao(YinXiao::摩擦);
        if (isZhuanZhi) Close();
        else Stage::LoadScene("Begin");  // without a character there is no hub to go back to
    });

    const List<Text> sides = isZhuanZhi ? List<Text>{currCunDang.currUserObj->UZhenYing} : List<Text>{"联盟", "部落"};
    currZhenYing = sides[0];
    currXingBie = "男";
    class_zhenying->LoadButtonGroup(sides, [this](const std::string& value) { Choose(currZhenYing, value); });
    class_xingbie->LoadButtonGroup({"男", "女"}, [this](const std::string& value) { Choose(currXingBie, value); });
    LoadZhongZuSelectCtr();
    LoadZhiYeSelectCtr();
    class_zhenying->SetCurrValue(currZhenYing);
    class_xingbie->SetCurrValue(currXingBie);
    SetName(HeroManager::GenerateRandomChineseName());
    LoadImgShow();
    LoadMessageShow();
    LoadBtn();
}

void Panel_Main_Create::Choose(std::string& choice, const std::string& value) {
    AudioManager::PlayYinXiao(YinXiao::点击);
    choice = value;
    if (&choice == &currZhenYing) LoadZhongZuSelectCtr();
    if (&choice == &currZhenYing || &choice == &currZhongZu) LoadZhiYeSelectCtr();
    LoadImgShow();
    LoadMessageShow();
}

void Panel_Main_Create::LoadZhongZuSelectCtr() {
    const List<Text> races = UserManager::GetZhongZuListByZhenYing(currZhenYing);
    KeepOrTakeFirst(currZhongZu, races);
    class_zhongzu->LoadButtonGroup(
        races, [this](const std::string& value) { Choose(currZhongZu, value); }, currZhongZu);
}

void Panel_Main_Create::LoadZhiYeSelectCtr() {
    const List<Text> professions = UserManager::GetZhiYeListByHSort(currZhongZu);
    KeepOrTakeFirst(currZhiYe, professions);
    class_zhiye->LoadButtonGroup(
        professions, [this](const std::string& value) { Choose(currZhiYe, value); }, currZhiYe);
}

std::string Panel_Main_Create::GetHeroFace(const std::string& race, const std::string& profession,
                                           std::string_view sex) {
    const auto list = UserManager::GetZhuJueImgDicList();
    const auto* professions = list.Find(race);
    const std::string* faces = professions ? professions->Find(profession) : nullptr;
    if (!faces) return "";
    const size_t comma = faces->find(',');
    return sex == "男" ? faces->substr(0, comma) : faces->substr(comma + 1);
}

std::string Panel_Main_Create::GetHeroModelName() const {
    return currZhongZu.empty() || currZhiYe.empty() ? "" : currZhongZu + currZhiYe;
}

void Panel_Main_Create::LoadImgShow() {
    SetImageShow(*img_showZhenYing, Str("Hero_Face/", currZhenYing, "徽记"));
    SetImageShow(*img_zhenying, Str("Portrait/", currZhenYing, "徽记"));
    SetImageShow(*img_zhiye, "Img_Service/" + currZhiYe);
    SetImageShow(*img_xingbie, "Img_Service/" + currXingBie);
    if (const RaceRow* race = tables::races.Find(currZhongZu))
        SetImageShow(*img_scene, Str("Img_Background/", race->town));
    const std::string face = GetHeroFace();
    SetImageShow(*img_zhongzu, "Portrait/" + face);
    img_showHeroModel->GetObject().SetActive(!face.empty());
    if (face.empty()) return;
    img_heroFace->GetObject().SetActive(false);  // each new figure rises into its place
    SetImageShow(*img_heroFace, "Standing/" + face);
    img_heroFace->GetObject().SetActive(true);
    MyOnClick(*img_showHeroModel, [this] { ShowPreview(); });
}

void Panel_Main_Create::LoadMessageShow() {
    text_showMsg->setCurrTextShow(Str(Brown(Hero_BaseManager::GetJieShao(currZhongZu)), "\n", std::string(39, '-'),
                                      "\n", Indigo(Hero_BaseManager::GetJieShao(currZhiYe))));
}

void Panel_Main_Create::SetName(const std::string& name) {
    currZhuJueName = name;
    text_btn_heroName->SetText(name);
}

void Panel_Main_Create::LoadBtn() {
    MyOnClick(*btn_heroName, [this] {
        Open<Panel_GetInputMsg>().LoadGetInputMsg([this](const std::string& name) { SetName(name); }, currZhuJueName,
                                                  "输入主角名称", {"数字", "大写字母", "小写字母", "中文"});
    });
    MyOnClick(*btn_suiji, [this] { SetName(HeroManager::GenerateRandomChineseName()); });
    MyOnClick(*btn_create, [this] { Create(); });
}

// Somebody of this kind: the one who sets out draws skills of his own.
void Panel_Main_Create::ShowPreview() {
    constexpr int kGrade = 1, kLevel = 6;
    const std::string model = GetHeroModelName();
    if (model.empty()) return OpenWaringForm("获取不到模型对象");
    const auto hero = HeroManager::CreateHeroObjByHName_base(model, currZhuJueName, kGrade, kLevel, {1, 1, 1, 1});
    hero->HImg_face = GetHeroFace();
    Open<Panel_HeroMsg>().LoadHeroMsg(hero);
}

std::string Panel_Main_Create::GetRefusal() const {
    if (currZhenYing.empty()) return "还没选择阵营";
    if (currZhongZu.empty()) return "还没选择种族";
    if (currZhiYe.empty()) return "还没选择职业";
    if (GetHeroFace().empty()) return "获取不到主角的图片";
    const std::string model = GetHeroModelName();
    if (model.empty()) return "获取不到模型名称";
    if (MyTool::Length(currZhuJueName) < 2) return "主角名称太短";
    if (!Hero_BaseManager::CreateHero_BaseByXiuZheng(model)) return Str("根据模型名称《", model, "》获取不到随从对象");
    return "";
}

void Panel_Main_Create::Create() {
    if (const std::string refusal = GetRefusal(); !refusal.empty()) return OpenWaringForm(refusal);
    AudioManager::PlayYinXiao(YinXiao::打造);
    if (isZhuanZhi) UserManager::ChangeZhiYe(currZhongZu, GetHeroModelName(), GetHeroFace(), currZhuJueName);
    else UserManager::CreateUserObj(currZhenYing, currZhongZu, GetHeroModelName(), GetHeroFace(), currZhuJueName);
    if (callback) callback();
    Close();
}
