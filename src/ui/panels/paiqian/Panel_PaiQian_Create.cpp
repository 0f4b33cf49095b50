#include "ui/panels/paiqian/Panel_PaiQian_Create.h"

#include "catalogues/Goods_BaseManager.h"
#include "catalogues/Map_BaseManager.h"
#include "core/AudioManager.h"
#include "core/CunDang.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/goods/CaiJiManager.h"
#include "game/goods/GoodsNames.h"
#include "game/heroes/FireFangAnManager.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroNames.h"
#include "game/heroes/HeroPaiQian.h"
#include "game/heroes/HeroRoster.h"
#include "game/heroes/HeroXingDong.h"
#include "game/world/MapManager.h"
#include "model/FireFangAn.h"
#include "model/Goods.h"
#include "model/Hero.h"
#include "model/HeroRelated.h"
#include "model/Hero_save.h"
#include "model/Map.h"
#include "model/User.h"
#include "ui/panels/heroes/Panel_HeroMsg.h"
#include "ui/panels/heroes/Panel_HeroSelect.h"
#include "ui/panels/main/one_mubiao_prefab.h"

namespace {

const Register<Panel_PaiQian_Create> registered;

constexpr const char *kCaiJi = "采集", *kLiLian = "历练";

constexpr const char* kShortest = "30天";
int DaysOf(std::string_view label) { return MyTool::TryConvertToInt(MyTool::Replace(label, "天", "")); }

bool CanTrain(int level) { return level < currCunDang.currUserObj->ULevel_jindu; }
bool CanGather(std::string_view trade) { return trade == "采药" || trade == "采矿" || trade == "钓鱼"; }

// Who may leave: whoever is out of the current plan, not away already, and has something to do there. Never the main
// hero, who could not be called back.
bool IsOffered(const Hero_save& hero) {
    const auto& placed = FireFangAnManager::GetCurrFireFangAn()->FRecordList;
    return !placed.Contains(&FangAnRecord::FHId, hero.HId) && !HeroManager::CheckIsPaiQian(hero) &&
           !HeroManager::CheckIsZhuJue(hero.HId) && (CanTrain(hero.HLevel) || CanGather(hero.HZhuanYe));
}

}  // namespace

// Where it grows, or where they fight.
std::string Panel_PaiQian_Create::GetFengJing(const Text& kind, const Text& target) {
    if (kind == kLiLian) return "Img_Background/" + target;
    const auto resource = Goods_BaseManager::CreateGoodsBaseByName_base(target);
    for (const auto& map : Map_BaseManager::CreateMapListAll())
        if (resource && map->MLevel_max >= resource->GLevel) return "Img_Background/" + map->MName;
    return "look/ground";
}

void Panel_PaiQian_Create::OnCreate() {
    tog_days->LoadToggleGroup_DanXuan(kShortest);
    MyOnClick(*btn_paiqian, [this] { DoPaiQian(); });
}

void Panel_PaiQian_Create::LoadPaiQianCreate() {
    tog_days->SetCurrToggleValue(kShortest);
    SetHero(nullptr);
}

// --- Who ---

void Panel_PaiQian_Create::SetHero(const Ref<Hero>& hero) {
    hObj_curr = hero;
    LoadSuiCongMsg();
}

void Panel_PaiQian_Create::SelectHero() {
    Open<Panel_HeroSelect>().LoadHeroSelect(
        IsOffered, [this](const Ref<Hero>& hero) { SetHero(hero); },
        "没有能派出去的随从\n阵外的人里，等级比主角低或会采药、采矿、钓鱼的才行");
}

void Panel_PaiQian_Create::LoadSuiCongMsg() {
    tran_showNone->SetActive(!hObj_curr);
    img_hero->GetObject().SetActive(hObj_curr != nullptr);
    text_showHero->SetText("还没选择随从");
    MyOnClick(*btn_showHero, [this] { SelectHero(); });
    if (hObj_curr) {
        const auto hero = HeroManager::GetHeroSaveById(hObj_curr->HId);
        const std::string trade = hero->HZhuanYe.empty()
                                      ? "无"
                                      : Str(Tinted("#930093", hero->HZhuanYe), " [", Blue(hero->HZhuanYeLevel), "]");
        text_showHero->SetText(Str("当前：", HeroManager::GetHeroShowName(*hObj_curr, true), "\n专业：", trade));
        img_hero->SetPicture("Standing/" + hObj_curr->HImg_face);
        MyOnClick(*btn_showHero, [this] {
            Open<Panel_HeroMsg>().LoadHeroMsg(hObj_curr, {{"取消", Red("取 消")}}, [this](const std::string& key) {
                if (key == "取消") SetHero(nullptr);
            });
        });
    }
    LoadPaiQianType();
}

// --- What, and where ---

void Panel_PaiQian_Create::LoadPaiQianType() {
    OrderedMap<std::string> kinds;
    if (hObj_curr && !HeroManager::GetHeroSaveById(hObj_curr->HId)->HZhuanYe.empty()) kinds[kCaiJi] = Green(kCaiJi);
    if (hObj_curr && CanTrain(hObj_curr->HLevel)) kinds[kLiLian] = Tinted("#642100", kLiLian);
    btn_type->LoadBtnGroup_dongtai(kinds, [this](const std::string& kind) {
        AudioManager::PlayYinXiao(YinXiao::点击);
        SetType(kind);
    });
    SetType(kinds.empty() ? "" : kinds.begin()->first);
}

void Panel_PaiQian_Create::SetType(std::string_view kind) {
    paiqianType = kind;
    const auto names = GetMuBiaoList();
    paiqianMuBiao = names.empty() ? Text("") : names[0];
    LoadPaiQianMuBiao();
}

List<Text> Panel_PaiQian_Create::GetMuBiaoList() const {
    auto names = List<Text>::Empty();
    if (paiqianType == kCaiJi) {
        const auto hero = HeroManager::GetHeroSaveById(hObj_curr->HId);
        const auto* trade = CanGather(hero->HZhuanYe) ? CaiJiManager::FindByName(hero->HZhuanYe) : nullptr;
        static const List<Text> kNever = {"黑莲花", "奥术水晶", "元素结晶", "石块"};
        for (const auto& each : Goods_BaseManager::CreateGoodsBaseListByTiaoJian(
                 GoodsSort::材料, trade ? trade->gType : std::string_view()))
            if (!kNever.Contains(each->GName_Base) &&
                GoodsManager::GetZhuanYeValueByGoodsLevel(each->GLevel) <= hero->HZhuanYeLevel)
                names.push_back(each->GName_Base);
    } else if (paiqianType == kLiLian) {
        constexpr const char* kPeaceful = "收刀坪";
        for (const auto& map : Map_BaseManager::CreateMapListAll())
            if (map->MName != kPeaceful && map->MLevel_min <= hObj_curr->HLevel && hObj_curr->HLevel <= map->MLevel_max)
                names.push_back(map->MName);
    }
    return names;
}

void Panel_PaiQian_Create::LoadPaiQianMuBiao() {
    text_none->SetText(!hObj_curr ? "先选一位随从" : paiqianMuBiao.empty() ? "还没有能去的地方" : "");
    btn_paiqian->GetObject().Get<Image>().SetPicture(paiqianMuBiao.empty() ? "look/button_off" : "look/button_main");
    img_changjing->SetPicture(paiqianMuBiao.empty() ? Str("Img_Background/", MapManager::Here())
                                                    : GetFengJing(paiqianType, paiqianMuBiao));
    const bool isCaiJi = paiqianType == kCaiJi && !paiqianMuBiao.empty();
    tran_mubiao->SetActive(isCaiJi);
    img_di->GetObject().SetActive(isCaiJi);
    if (isCaiJi) {
        tran_mubiao->Get<Image>("Image").SetPicture("Piece/" + paiqianMuBiao);
        img_di->SetPicture(Str("places/body/", one_mubiao_prefab::BodyOfFind(paiqianMuBiao)));
    }
    FillList(*tran_content_mubiao, "Prefabs/Main/one_paiqian_mubiao_prefab", GetMuBiaoList(),
             [this](Object& cell, const Text& target) {
                 cell.SetName(std::string(target));
                 cell.Get<Image>("Image_show")
                     .SetPicture((paiqianType == kCaiJi ? "Img_Goods/" : "Img_Background/") + target);
                 cell.Get<Label>("comText").SetText(target);
                 cell.Child("Image_select").SetActive(target == paiqianMuBiao);
                 MyOnClick(cell, [this, target] {
                     AudioManager::PlayYinXiao(YinXiao::点击);
                     paiqianMuBiao = target;
                     LoadPaiQianMuBiao();
                 });
             });
}

// --- Off they go ---

void Panel_PaiQian_Create::DoPaiQian() {
    if (!hObj_curr) return OpenWaringForm("还没选择要派遣的随从");
    if (paiqianType.empty()) return OpenWaringForm("还没选择要派遣的类型");
    if (paiqianMuBiao.empty()) return OpenWaringForm("还没选择要派遣的目标");
    Do(HeroManager::PaiQian({.PType = paiqianType,
                             .PHId = hObj_curr->HId,
                             .PMuBiao = paiqianMuBiao,
                             .PTotDays = DaysOf(tog_days->GetCurrToggleValue())}),
       [this] {
           AudioManager::PlayYinXiao(YinXiao::打造);
           Close();
       });
}
