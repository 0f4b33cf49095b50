#include "game/player/UserFuLu.h"

#include <algorithm>
#include <tuple>

#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroLists.h"
#include "game/heroes/HeroNames.h"
#include "game/heroes/HeroRoster.h"
#include "game/world/JunTuanZhuDiManager.h"
#include "model/Goods.h"
#include "model/GuaiWu.h"
#include "model/Hero.h"
#include "model/Hero_save.h"
#include "model/ShuXing.h"
#include "model/User.h"

namespace {

// The conditions, which the rule and its presets have alike.
template <class Rule>
auto TiaoJian(Rule& rule) {
    return std::tie(rule.FKey, rule.FZiZhi_xue, rule.FZiZhi_lan, rule.FZiZhi_gong, rule.FZiZhi_fang, rule.FPinJie,
                    rule.FXueMai, rule.FList_zhudong, rule.FList_beidong, rule.FList_juntuan);
}

FuLuSetModel EmptyRule() {
    const auto none = List<Text>::Empty();
    return {.FKey = "",
            .FList_zhudong = none,
            .FList_beidong = none,
            .FList_juntuan = none,
            .list_fulu = List<Ref<Hero_save>>::Empty()};
}

template <class AnyHero>
JiaGe JiaGeOf(const AnyHero& hObj) {
    if (HeroManager::CheckIsRenXing(hObj.HSort))
        return {true, HeroManager::GetMoneyNeedByHLevelAndPinZhi(hObj.HLevel, hObj.HPinJie)};
    return {false, hObj.HPinJie * (hObj.HSort == ZhongZu::其它 ? 2 : 1)};
}
template <class AnyHero>
std::string Ask(const AnyHero& hObj) {
    const JiaGe price = JiaGeOf(hObj);
    return Str("确定要", Blue("收服"), HeroManager::GetHeroShowName(hObj, true), "吗？\n需要 ", price.Name(), " × ",
               Blue(price.count));
}

}  // namespace

// --- The rule ---

void UserManager::ReadFuLuSetModel() {
    CunDangManager::Read<&CunDang::currFuLuSetModel>();
    if (!currCunDang.currFuLuSetModel) Change<&CunDang::currFuLuSetModel>() = New(EmptyRule());
}

void UserManager::ClearFuLuSetModel() {
    const FuLuSetModel empty = EmptyRule();
    TiaoJian(*Change<&CunDang::currFuLuSetModel>()) = TiaoJian(empty);
}

int UserManager::GetMaxFuLuCount() { return JunTuanZhuDiManager::GetJianZhuLevel("军团监狱") + 4; }

bool UserManager::CanShouRong(int guaiWuType, int pinJie, int level) {
    constexpr int kMostPinJie = 4, kMostLevel = 60;
    return guaiWuType != GuaiWu::首领 && pinJie <= kMostPinJie && level <= kMostLevel;
}

void UserManager::AddFuLu(const Ref<Hero>& hObj) {
    if (!hObj || int(currCunDang.currFuLuSetModel->list_fulu.size()) >= GetMaxFuLuCount()) return;
    Change<&CunDang::currFuLuSetModel>()->list_fulu.push_back(HeroManager::CreateHeroSaveObjByHObj(*hObj, false));
}

void UserManager::DelFuLu(std::string_view hId) {
    Change<&CunDang::currFuLuSetModel>()->list_fulu.Erase(&Hero_save::HId, hId);
}

// --- Presets ---

void UserManager::SaveFuLuSetFangAn(std::string_view fName) {
    auto& presets = Change<&CunDang::currFuLuSetFangAnList>();
    auto preset = presets.Find(&FuLuSetModel_FangAn::FName, fName);
    if (!preset) preset = presets.emplace_back(New<FuLuSetModel_FangAn>({.FName = fName}));
    TiaoJian(*preset) = TiaoJian(*currCunDang.currFuLuSetModel);
}

void UserManager::LoadFuLuSetFangAn(const FuLuSetModel_FangAn& fangAn) {
    TiaoJian(*Change<&CunDang::currFuLuSetModel>()) = TiaoJian(fangAn);
}

// --- Won over ---

std::string JiaGe::Name() const {
    if (isMoney) return Brown("金币");
    return Tinted(MyTool::GetColorByPinZhi(2), UserManager::kScroll);
}

JiaGe UserManager::GetShouFuJiaGe(const Hero& hObj) { return JiaGeOf(hObj); }
JiaGe UserManager::GetShouFuJiaGe(const Hero_save& hObj) { return JiaGeOf(hObj); }

std::string UserManager::AskShouFu(const Hero& hObj) { return Ask(hObj); }
std::string UserManager::AskShouFu(const Hero_save& hObj) { return Ask(hObj); }

std::string UserManager::CheckCanShouFu() {
    const int most = HeroManager::GetMaxHeroCount();
    return int(currCunDang.list_HeroSave.size()) < most ? "" : Str("当前已达到可拥有的随从上限", Blue(most));
}

Action UserManager::ShouFu(const JiaGe& price) {
    const std::string poor = Str(price.Name(), "不够，需要", Blue(price.count), "个！");
    Action capture{.poor = poor, .missing = poor, .refusal = CheckCanShouFu};
    if (price.isMoney) capture.gold = price.count;
    else capture.goods[kScroll] = price.count;
    return capture;
}

Action UserManager::ShouFuFuLu(std::string_view hId) {
    const auto captive = currCunDang.currFuLuSetModel->list_fulu.Find(&Hero_save::HId, hId);
    Action capture = ShouFu(GetShouFuJiaGe(*captive));
    capture.stack = Stack::Largest;
    capture.act = [captive] {
        HeroManager::AddHeroSave(MyTool::CloneObj(captive));
        DelFuLu(captive->HId);
    };
    return capture;
}

Action UserManager::DuiHuanQiYue(const Goods& qiYue) {
    const auto hero = HeroManager::CreateHeroObjByHeroNo(qiYue.GFuJiaMsg, 1);
    return {.pieces = {{qiYue.GId, 1}},
            .refusal = [=] { return hero ? "" : "找不到指定的随从对象！"; },
            .act = [=] { HeroManager::AddHeroSaveByHObj(*hero); },
            .gained = New<Gained>({.text = hero ? HeroManager::GetHeroShowName(*hero, true) : ""})};
}
