#include "ui/panels/heroes/Panel_XueXi.h"

#include <algorithm>

#include "catalogues/PlayerTables.h"
#include "catalogues/SkillEntry.h"
#include "catalogues/Skill_BaseManager.h"
#include "core/AudioManager.h"
#include "core/CunDang.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/goods/GoodsCunChu.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroGuYongBing.h"
#include "game/heroes/HeroNames.h"
#include "game/heroes/HeroRoster.h"
#include "game/heroes/HeroSaveSkills.h"
#include "game/heroes/HeroSkills.h"
#include "game/player/UserGuide.h"
#include "game/skills/SkillLists.h"
#include "game/skills/SkillNames.h"
#include "game/skills/SkillStrings.h"
#include "model/Goods.h"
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
        if (currHeroObj) Open<Panel_HeroMsg>().LoadHeroMsg(HeroManager::GetHeroObjByHId(currHeroObj->HId));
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
    const auto same = currHeroObj ? heroes.Find(&Hero_save::HId, currHeroObj->HId) : nullptr;
    if (!same) currName = "";
    currHeroObj = same ? same : heroes.empty() ? nullptr : heroes[0];
    FillList(*tran_content_hero, "Prefabs/Main/one_heroShow_prefab", heroes, [this](Object& cell, const auto& hero) {
        cell.SetName(hero->HName);
        cell.Get<one_heroShow_prefab>().LoadHeroShow(hero, {}, hero == currHeroObj);
        MyOnClick(cell, [this, hero] {
            AudioManager::PlayYinXiao(YinXiao::点击);
            currHeroObj = hero;
            LoadHeroList();
        });
    });
    LoadOffer();
}

void Panel_XueXi::LoadOffer() {
    const auto offer = currHeroObj ? lesson.offerTo(*currHeroObj) : List<Text>::Empty();
    if (!offer.Contains(currName)) currName = offer.empty() ? "" : offer[0];
    text_none->SetText(!currHeroObj    ? "队伍里没有能学的随从"
                       : offer.empty() ? Str(HeroManager::GetHeroShowName(*currHeroObj, true), "全都学会了")
                                       : "");
    XiaoHuiAllChildObj_fromPool(*tran_content_skill);
    for (const Text& name : offer) {
        Object& cell = CreateGameObj_fromPool("Prefabs/Main/one_skill_show_prefab", *tran_content_skill);
        cell.SetName(name);
        lesson.fillCell(cell, name);
        cell.Child("Image_select").SetActive(name == currName);
        MyOnClick(
            cell,
            [this, name] {
                AudioManager::PlayYinXiao(YinXiao::点击);
                currName = name;
                LoadOffer();
            },
            0.1f);
    }
    LoadCurrMsg();
}

void Panel_XueXi::LoadCurrMsg() {
    const bool isChosen = !currName.empty();
    img_showHeroFace->SetPicture(currHeroObj ? "Hero_Face/" + currHeroObj->HImg_face : "");
    img_show->SetPicture(isChosen ? lesson.picture(currName) : "");
    text_show_skill->setCurrTextShow(isChosen
                                         ? WarningOf(*currHeroObj, currName) + lesson.describe(*currHeroObj, currName)
                                         : Str("未选择", lesson.kind));
    btn_xuexi->GetObject().SetActive(isChosen);
    if (isChosen) btn_xuexi->LoadAction(lesson.learn(*currHeroObj, currName), [this] { TryLearn(); });
}

std::string Panel_XueXi::WarningOf(const Hero_save& hero, const Text& name) const {
    std::string text;
    const auto warn = [&](const std::string& warning) {
        if (!warning.empty()) text += Str(Red(warning), "\n");
    };
    warn(lesson.warning(hero, name));
    warn(HeroManager::GetLiDuiMsg(hero.HId));
    return text;
}

void Panel_XueXi::TryLearn() {
    const std::string hero = HeroManager::GetHeroShowName(*currHeroObj, true);
    AskAndDo(Str("确定要为 ", hero, " 学习", lesson.kind, "《", lesson.shownName(currName), "》吗？\n",
                 WarningOf(*currHeroObj, currName), Rust("这将花费 ", Blue(HeroManager::kXueFei), " 金币！"),
                 UserManager::GetZhiYinNote(lesson.step)),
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

// Whether the weapon that the skill's text names is among what the hero wears. All that a rogue strikes with is short.
bool WearsWeaponOf(const Hero_save& hero, const Text& name) {
    const Text weapon = SkillOf(name)->SXianDingWuQi;
    return weapon.empty() || weapon == "短兵" ||
           std::ranges::any_of(GoodsManager::GetGoodsListByTiaoJian({.gPosition = hero.HId}),
                               [&](const auto& gObj) { return gObj->GObj_base->GType == weapon; });
}

constexpr Panel_XueXi::Lesson kSkill = {
    .kind = "技能",
    .rule =
        "在这里可以学习对应职业的主动技能，对（人类、矮人、侏儒、暗夜精灵、兽人、巨魔、被遗忘者、牛头人）开放。"
        "学习主动技能",
    .step = 23,
    .offerTo =
        [](const Hero_save& hero) {
            auto names = Skill_BaseManager::CreateSkill_ZhuDongNameListByType(SkillType::职业);
            std::erase_if(names, [&](const Text& name) {
                return SkillOf(name)->SXianDingZhiYe != hero.HZhiYe || SkillEntry::Has(hero.HSkill_ZhuDongStr, name);
            });
            // First what goes with what he wears: a shield's blow means little to one without a shield.
            std::ranges::stable_partition(names, [&](const Text& name) { return WearsWeaponOf(hero, name); });
            return names;
        },
    .fillCell = [](Object& cell,
                   const Text& name) { cell.Get<one_skill_show_prefab>().LoadSkillShow_zhudong(SkillOf(name)); },
    .picture = [](const Text& name) { return "Img_Skill/" + SkillOf(name)->SImg_no; },
    .shownName = ShownSkill,
    .describe =
        [](const Hero_save&, const Text& name) {
            const bool hasMedal = Skill_BaseManager::CreateSkill_BeiDongListBySType(SkillType::技能升阶, 1)
                                      .Contains(&Skill_BeiDong::SXianDing_skill, name);
            return Str(SkillManager::GetSkill_SkillZhuDongShowName(*SkillOf(name), true), "\n",
                       hasMedal ? Str(Olive("职业勋章能再强化它")) : Str(Grey("没有职业勋章能强化它")));
        },
    .warning = [](const Hero_save& hero, const Text& name) -> std::string {
        const auto known = HeroManager::GetHeroObjByHId(hero.HId)->HSkillList_ZhuDong;
        const auto isInUse = [&](const auto& skill) { return skill->SName == name && skill->SIsJinYong == 0; };
        if (std::ranges::any_of(known, isInUse)) return "他的武器上已经镶着它，等级更高，学了也用武器上的";
        if (name == "剔骨") return "他攒满连击点，不学也会放出 8 级的剔骨；学了就按学到的等级放，8 级以前反而更弱";
        const bool isFull = HeroManager::GetChuZhanSkills(known).size() >= HeroManager::kChuZhanSkills;
        return isFull ? "只有四个主动技能上场，他已经有四个：新学的不上场，要在技能顺序里换上去" : "";
    },
    .learn = [](const Hero_save& hero, const Text& name) { return HeroManager::XueXiJiNeng(hero.HId, name); },
    .praise = [](const Text& name) { return "掌握了技能" + ShownSkill(name); },
};

}  // namespace

Panel_Skill_XueXi::Panel_Skill_XueXi() : Panel_XueXi(kSkill) {}

// --- Trades ---

namespace {

std::string DescribeTrade(const Hero_save& hero, const Text& name) {
    return Str("当前专业：", Purple(name), "，", SkillManager::GetZhuanYeDesc(name), "\n当前随从：",
               HeroManager::GetHeroShowName(hero, true),
               hero.HZhuanYe.empty()
                   ? Str("，未掌握任何专业")
                   : Str("，已掌握专业：", Brown(hero.HZhuanYe), "[", Blue(hero.HZhuanYeLevel, "级"), "]"));
}

constexpr Panel_XueXi::Lesson kTrade = {
    .kind = "专业",
    .rule =
        "在这里可以学习专业技能，只对（人类、矮人、侏儒、暗夜精灵、兽人、巨魔、被遗忘者、牛头人）开放，"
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
    .warning = [](const Hero_save& hero, const Text&) -> std::string {
        return hero.HZhuanYe.empty()
                   ? ""
                   : Str("学习新的专业会替换已掌握的专业！", hero.HZhuanYe, "的 ", hero.HZhuanYeLevel, " 点就没有了");
    },
    .learn = [](const Hero_save& hero, const Text& name) { return HeroManager::XueXiZhuanYe(hero.HId, name); },
    .praise = [](const Text& name) -> std::string { return Str("成功获得", Rust(name), "专业"); },
};

}  // namespace

Panel_ZhuanYe_XueXi::Panel_ZhuanYe_XueXi() : Panel_XueXi(kTrade) {}
