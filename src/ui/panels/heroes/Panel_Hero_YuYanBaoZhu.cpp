#include "ui/panels/heroes/Panel_Hero_YuYanBaoZhu.h"

#include "catalogues/Skill_BaseManager.h"
#include "core/Tints.h"
#include "game/goods/GoodsCunChu.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroMengJing.h"
#include "game/heroes/HeroNames.h"
#include "game/heroes/HeroRoster.h"
#include "game/skills/SkillLists.h"
#include "game/skills/SkillNames.h"
#include "model/Goods.h"
#include "model/Hero.h"
#include "model/Hero_save.h"
#include "model/Skill.h"
#include "ui/framework/cells/one_skill_show_prefab.h"
#include "ui/panels/heroes/Panel_HeroMsg.h"
#include "ui/panels/heroes/Panel_HeroSelect.h"
#include "ui/panels/skills/Panel_SkillMsg.h"
#include "ui/panels/skills/Panel_SkillSelect.h"

namespace {

const Register<Panel_Hero_YuYanBaoZhu> registered;

constexpr const char* kNoHero = "还没选择随从";

}  // namespace

void Panel_Hero_YuYanBaoZhu::OnCreate() {
    MyOnClick(*btn_select, [this] { SelectSuiCong(); });
    MyOnClick(*btn_hero, [this] {
        if (!GetHero()) return SelectSuiCong();
        Open<Panel_HeroMsg>().LoadHeroMsg(HeroManager::CreateHeroObjByHeroSave(GetHero()), {{"换人", Blue("换 人")}},
                                          [this](const std::string& key) {
                                              if (key == "换人") SelectSuiCong();
                                          });
    });
    MyOnClick(*btn_tihuan, [this] { TiHuan(); });
}

void Panel_Hero_YuYanBaoZhu::LoadYuYanBaoZhuUse() {
    hId = "";
    currBeiDong_new = nullptr;
    LoadSkillAllList();
    Show();
}

Ref<Hero_save> Panel_Hero_YuYanBaoZhu::GetHero() const {
    return hId.empty() ? nullptr : HeroManager::GetHeroSaveById(hId);
}

void Panel_Hero_YuYanBaoZhu::Show() {
    const auto hero = GetHero();
    LoadHeroShow(hero);
    LoadMessage(hero);
    const auto see = [this](const Ref<Skill_BeiDong>& skill) { currBeiDong_new = skill; };
    const Action prophecy = HeroManager::YuYan(hero, currBeiDong_new, see);
    btn_use->LoadAction(prophecy, [=, this] { DoUse(prophecy); });
    text_pingbi->SetText(Str("提示：军团实验室等级决定了可屏蔽数量，当前 ", Blue(HeroManager::GetPingBiCount()), " / ",
                             Tinted("#642100", HeroManager::GetPingBiCountByShiYanShi())));
    pages.Show(kSamePage);
}

void Panel_Hero_YuYanBaoZhu::LoadHeroShow(const Ref<Hero_save>& hero) {
    btn_select->GetObject().SetActive(!hero);
    img_hero->SetPicture(hero ? "Hero_Face/" + hero->HImg_face : "");
    tran_name->SetActive(bool(hero));
    text_name->SetText(hero ? HeroManager::GetHeroShowName(*hero, true) : "");

    const auto tell = [](const std::string& what, const Skill_BeiDong& skill) {
        return Str(what, SkillManager::GetSkill_SkillBeiDongShowName(skill, true));
    };
    const auto dream = hero ? HeroManager::GetMengJing(*hero) : nullptr;
    text_skill_has->SetText(!hero   ? kNoHero
                            : dream ? tell(Str(Tinted("#007500", "[当前技能]")), *dream)
                                    : "当前随从还没获取过技能");
    text_skill_new->SetText(!hero             ? kNoHero
                            : currBeiDong_new ? tell(Str(Tinted("#D200D2", "[新的技能]"), "\n"), *currBeiDong_new)
                                              : "还没使用预言宝珠");
}

void Panel_Hero_YuYanBaoZhu::LoadMessage(const Ref<Hero_save>& hero) {
    text_msg->SetText(
        Str("宝珠为随从预言一个翡翠技能，每用一次，下次所需的数量就会增加，最多三颗。",
            Crimson("只能对60级且未锁定的随从使用。"), "\n当前拥有的预言宝珠数量：",
            Blue(GoodsManager::GetCaiLiaoCount(HeroManager::kYuYanBaoZhu, Stack::First)),
            hero ? Str("\n当前需要的预言宝珠数量：", Red(hero->HCount_YuYanBaoZhu + 1)) : "\n当前还没选择随从"));
}

void Panel_Hero_YuYanBaoZhu::SelectSuiCong() {
    const auto choose = [this](const Ref<Hero>& hero) {
        hId = hero->HId;
        Show();
    };
    Open<Panel_HeroSelect>().LoadHeroSelect(HeroManager::CheckCanYuYan, choose);
}

// --- What the orb can show ---

void Panel_Hero_YuYanBaoZhu::LoadSkillAllList() {
    pages.Load(SkillManager::GetHunLuanTeShuSkillList(), "Prefabs/Main/one_yuyanbaozhu_skill_show",
               [this](Object& cell, const Text& name) {
                   const auto skill = Skill_BaseManager::CreateSkill_BeiDongByName(name, 1);
                   cell.Get<Image>("Image").SetPicture(one_skill_show_prefab::PictureOf(*skill));
                   cell.Child("Image_lock").SetActive(HeroManager::CheckIsPingBi(name));
                   cell.Get<Label>("comText").SetText(SkillManager::GetSkill_SkillBeiDongShowName(*skill, false));
                   MyOnClick(cell, [=, this] { OpenSkill(name); });
               });
}

void Panel_Hero_YuYanBaoZhu::OpenSkill(const Text& name) {
    comButtonMenu::Menu menu;
    if (HeroManager::CheckIsPingBi(name)) menu["取消屏蔽"] = Navy("取消屏蔽");
    else menu["屏蔽技能"] = Brown("屏蔽技能");
    Open<Panel_SkillMsg_duan>().LoadSkillMessageDuan(
        SkillManager::GetSkill_SkillBeiDongShowName(*Skill_BaseManager::CreateSkill_BeiDongByName(name, 1), true), menu,
        [=, this](const std::string& key) {
            if (key == "取消屏蔽") return HeroManager::QuXiaoPingBi(name);
            if (const std::string refusal = HeroManager::PingBi(name); !refusal.empty()) OpenWaringForm(refusal);
        },
        "技能信息");
}

// --- What it shows, and whether the hero dreams of it ---

void Panel_Hero_YuYanBaoZhu::DoUse(const Action& prophecy) {
    Do(prophecy, [this] {
        if (!HeroManager::GetMengJing(*GetHero())) return DoTiHuanSkill();
        AudioManager::PlayYinXiao(YinXiao::打造);
    });
}

void Panel_Hero_YuYanBaoZhu::TiHuan() {
    const auto hero = GetHero();
    if (!hero) return OpenWaringForm(kNoHero);
    if (!currBeiDong_new) return OpenWaringForm("还没使用预言宝珠");
    if (!HeroManager::GetMengJing(*hero)) return OpenWaringForm("当前随从没有技能可供替换");
    const auto replace = [this] { DoTiHuanSkill(); };
    Panel_FeiCuiSkillList::AskToKeep(*this, hero, replace, replace);
}

void Panel_Hero_YuYanBaoZhu::DoTiHuanSkill() {
    AudioManager::PlayYinXiao(YinXiao::打造);
    HeroManager::SetMengJing(*GetHero(), Str(currBeiDong_new->SName, "_", currBeiDong_new->SLevel));
    currBeiDong_new = nullptr;
}
