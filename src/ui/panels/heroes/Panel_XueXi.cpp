#include "ui/panels/heroes/Panel_XueXi.h"

#include "catalogues/PlayerTables.h"
#include "catalogues/Skill_BaseManager.h"
#include "core/AudioManager.h"
#include "core/CunDang.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroNames.h"
#include "game/heroes/HeroRoster.h"
#include "game/heroes/HeroSaveSkills.h"
#include "game/skills/SkillLists.h"
#include "game/skills/SkillNames.h"
#include "game/skills/SkillStrings.h"
#include "model/Hero.h"
#include "model/HeroRelated.h"
#include "model/Hero_save.h"
#include "model/Skill.h"
#include "model/User.h"
#include "ui/framework/cells/one_heroShow_prefab.h"
#include "ui/framework/cells/one_skill_show_prefab.h"
#include "ui/panels/heroes/Panel_HeroMsg.h"
#include "ui/panels/main/Panel_Main.h"

namespace {

const Register<Panel_Skill_XueXi> registeredSkill;
const Register<Panel_ZhuanYe_XueXi> registeredTrade;

}  // namespace

void Panel_XueXi::OnCreate() {
    MyOnClick(img_showHeroFace->GetObject(), [this] {
        const auto hero = currHeroObj ? HeroManager::GetHeroObjByHId(currHeroObj->HId) : nullptr;
        if (hero) Open<Panel_HeroMsg>().LoadHeroMsg(hero);
    });
}

void Panel_XueXi::LoadXueXi() {
    LoadTopMsg();
    LoadHeroList();
}

void Panel_XueXi::LoadTopMsg() {
    text_show_msg->SetText(Str("      ", lesson.rule, "需花费 ", Blue(HeroManager::kXueFei), " 金币，当前拥有 ",
                               Blue(currCunDang.currUserObj->UMoney), " 金币。\n",
                               Tinted("#BB3D00", "注：只加载队伍中的成员，想学习技能需先上阵！")));
}

void Panel_XueXi::LoadHeroList() {
    auto heroes = HeroManager::GetHeroSaveListCurrFangAn();
    std::erase_if(heroes, [](const auto& hero) { return !tables::races.Has(hero->HSort); });
    if (!currHeroObj && !heroes.empty()) currHeroObj = heroes[0];
    // Whoever was chosen stays, also out of the party.
    if (const auto same = currHeroObj ? HeroManager::GetHeroSaveById(currHeroObj->HId) : nullptr) currHeroObj = same;
    FillList(*tran_content_hero, "Prefabs/Main/one_heroShow_prefab", heroes, [this](Object& cell, const auto& hero) {
        cell.SetName(hero->HName);
        cell.Get<one_heroShow_prefab>().LoadHeroShow(hero, {}, hero == currHeroObj);
        MyOnClick(cell, [this, hero] {
            AudioManager::PlayYinXiao(YinXiao::点击);
            currName = "";
            currHeroObj = hero;
            BeginAtTop(Part("Scroll View_skill"));
            LoadHeroList();
        });
    });
    LoadOffer();
}

void Panel_XueXi::LoadOffer() {
    const auto offer = currHeroObj ? lesson.offerTo(*currHeroObj) : List<Text>::Empty();
    if (currName.empty() && !offer.empty()) currName = offer[0];
    text_none->SetText(!currHeroObj    ? "队伍里没有能学的随从"
                       : offer.empty() ? Str(HeroManager::GetHeroShowName(*currHeroObj, true), "全都学会了")
                                       : "");
    XiaoHuiAllChildObj_fromPool(*tran_content_skill);
    for (const Text& name : offer) {
        Object& cell = CreateGameObj_fromPool("Prefabs/Main/one_skill_show_prefab", *tran_content_skill);
        cell.SetName(name);
        lesson.fillCell(cell, name);
        cell.Child("Image_select").SetActive(name == currName);
        MyOnClick(cell, [this, name] {
            AudioManager::PlayYinXiao(YinXiao::点击);
            currName = name;
            LoadOffer();
        });
    }
    LoadCurrMsg();
}

void Panel_XueXi::LoadCurrMsg() {
    const bool isChosen = !currName.empty();
    img_showHeroFace->SetPicture(currHeroObj ? "Standing/" + currHeroObj->HImg_face : "");
    img_show->SetPicture(isChosen ? lesson.picture(currName) : "");
    text_show_skill->setCurrTextShow(isChosen ? lesson.describe(*currHeroObj, currName) : lesson.none);
    btn_xuexi->GetObject().SetActive(isChosen);
    if (isChosen) btn_xuexi->LoadAction(lesson.learn(*currHeroObj, currName), [this] { TryLearn(); });
}

void Panel_XueXi::TryLearn() {
    const std::string hero = HeroManager::GetHeroShowName(*currHeroObj, true);
    AskAndDo(Str("确定要为 ", hero, " 学习", lesson.kind, "《", lesson.shownName(currName), "》吗？\n",
                 Rust("这将花费 ", Blue(HeroManager::kXueFei), " 金币！")),
             lesson.learn(*currHeroObj, currName), [=, this, praise = lesson.praise(currName)] {
                 AudioManager::PlayYinXiao(YinXiao::打造);
                 OpenWaringForm(hero + praise, kDone);
                 Beside<Panel_Main>().DoneXinShouZhiYin(lesson.step);
             });
}

// --- Active skills ---

namespace {

Ref<Skill_ZhuDong> SkillOf(const Text& name) { return SkillManager::CreateSkill_SkillZhuDongByNameStr(name + "_1"); }
std::string ShownSkill(const Text& name) { return SkillManager::GetSkill_SkillZhuDongShowName(*SkillOf(name), false); }

constexpr Panel_XueXi::Lesson kSkill = {
    .kind = "技能",
    .none = "未选择技能",
    .rule =
        "在这里可以学习对应职业的主动技能，对（人类、矮人、侏儒、暗夜精灵、兽人、巨魔、被遗忘者、牛头人）开放。"
        "学习主动技能",
    .step = 23,
    .offerTo =
        [](const Hero_save& hero) {
            auto names = Skill_BaseManager::CreateSkill_ZhuDongNameListByType(SkillType::职业);
            std::erase_if(names, [&](const Text& name) {
                return SkillOf(name)->SXianDingZhiYe != hero.HZhiYe || hero.HSkill_ZhuDongStr.find(name) != Text::npos;
            });
            return names;
        },
    .fillCell = [](Object& cell,
                   const Text& name) { cell.Get<one_skill_show_prefab>().LoadSkillShow_zhudong(SkillOf(name)); },
    .picture = [](const Text& name) { return "Img_Skill/" + SkillOf(name)->SImg_no; },
    .shownName = ShownSkill,
    .describe = [](const Hero_save&,
                   const Text& name) { return SkillManager::GetSkill_SkillZhuDongShowName(*SkillOf(name), true); },
    .learn = [](const Hero_save& hero, const Text& name) { return HeroManager::XueXiJiNeng(hero.HId, name); },
    .praise = [](const Text& name) { return "掌握了技能" + ShownSkill(name); },
};

}  // namespace

Panel_Skill_XueXi::Panel_Skill_XueXi() : Panel_XueXi(kSkill) {}

// --- Trades ---

namespace {

std::string DescribeTrade(const Hero_save& hero, const Text& name) {
    return Str("当前专业：", Purple(name), "\n当前随从：", HeroManager::GetHeroShowName(hero, true),
               hero.HZhuanYe.empty() ? Str("，未掌握任何专业")
                                     : Str("，已掌握专业：", Brown(hero.HZhuanYe), "[", Blue(hero.HZhuanYeLevel, "级"),
                                           "]\n", Tinted("#CE0000", "学习新的专业会替换已掌握的专业！")));
}

constexpr Panel_XueXi::Lesson kTrade = {
    .kind = "专业",
    .none = "当前专业：\n当前随从：未选择",
    .rule =
        "在这里可以学习专业技能，只对（人类、矮人、侏儒、暗夜精灵、兽人、巨魔、被遗忘者、牛头人）开放"
        "学习或更换专业技能",
    .step = 18,
    .offerTo =
        [](const Hero_save& hero) {
            auto trades = SkillManager::GetZhuanYeListAll();
            std::erase(trades, hero.HZhuanYe);
            if (hero.HZhiYe != ZhiYe::盗贼) std::erase(trades, "开锁");
            return trades;
        },
    .fillCell =
        [](Object& cell, const Text& name) {
            cell.Get<one_skill_show_prefab>().LoadPicture(SkillManager::GetZhuanYeImgNoByName(name), name);
        },
    .picture = [](const Text& name) -> std::string { return SkillManager::GetZhuanYeImgNoByName(name); },
    .shownName = [](const Text& name) -> std::string { return name; },
    .describe = DescribeTrade,
    .learn = [](const Hero_save& hero, const Text& name) { return HeroManager::XueXiZhuanYe(hero.HId, name); },
    .praise = [](const Text& name) -> std::string { return Str("成功获得", Rust(name), "专业"); },
};

}  // namespace

Panel_ZhuanYe_XueXi::Panel_ZhuanYe_XueXi() : Panel_XueXi(kTrade) {}
