#include "ui/panels/paiqian/Panel_PaiQian_Create.h"

#include <algorithm>

#include "catalogues/Goods_BaseManager.h"
#include "catalogues/Map_BaseManager.h"
#include "core/AudioManager.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/goods/CaiJiManager.h"
#include "game/goods/GoodsManager.h"
#include "game/heroes/FireFangAnManager.h"
#include "game/heroes/HeroManager.h"
#include "model/FireFangAn.h"
#include "model/Goods.h"
#include "model/Hero.h"
#include "model/Map.h"
#include "model/User.h"
#include "ui/framework/cells/one_heroShow_prefab.h"
#include "ui/panels/heroes/Panel_HeroMsg.h"
#include "ui/panels/heroes/Panel_HeroSelect.h"

namespace {

const auto registered = Register<Panel_PaiQian_Create>("Panel_PaiQian_Create");

constexpr const char *kCaiJi = "采集", *kLiLian = "历练";

HeroManager& Heroes() { return HeroManager::GetInstrance(); }

bool CanTrain(int level) { return level < currCunDang.currUserObj->ULevel_jindu; }
bool CanGather(std::string_view trade) { return trade == "采药" || trade == "采矿" || trade == "钓鱼"; }

// Who may leave: whoever is at home, out of the current plan, and has something to do there.
bool IsOffered(const Hero_save& hero) {
    const auto& placed = FireFangAnManager::GetInstrance().GetCurrFireFangAn()->FRecordList;
    return !Heroes().CheckIsZhuJue(hero.HId) &&
           std::ranges::none_of(placed, [&](const auto& each) { return each->FHId == hero.HId; }) &&
           std::ranges::none_of(currCunDang.list_paiqian, [&](const auto& each) { return each->PHId == hero.HId; }) &&
           (CanTrain(hero.HLevel) || CanGather(hero.HZhuanYe));
}

}  // namespace

void Panel_PaiQian_Create::OnCreate() {
    tog_days->LoadToggleGroup_DanXuan("30天");
    MyOnClick(*btn_paiqian, [this] { DoPaiQian(); });
    MyOnClick(*btn_showHero, [this] { SelectHero(); });
}

void Panel_PaiQian_Create::LoadPaiQianCreate(std::function<void()> callback_) {
    AudioManager::PlayYinXiao(YinXiao::翻书轻);
    callback = std::move(callback_);
    tog_days->SetCurrToggleValue("30天");
    SetHero(nullptr);
}

// --- Who ---

void Panel_PaiQian_Create::SetHero(const Ref<Hero>& hero) {
    hObj_curr = hero;
    LoadSuiCongMsg();
}

void Panel_PaiQian_Create::SelectHero() {
    List<Ref<Hero>> offered;
    for (const auto& hero : currCunDang.list_HeroSave)
        if (IsOffered(*hero)) offered.push_back(Heroes().GetHeroObjByHId(hero->HId));
    Open<Panel_HeroSelect>().LoadHeroSelect(offered, [this](const Ref<Hero>& hero) { SetHero(hero); });
}

void Panel_PaiQian_Create::LoadSuiCongMsg() {
    tran_hero->SetActive(hObj_curr != nullptr);
    tran_showNone->SetActive(!hObj_curr);
    text_showHero->SetText("还没选择随从");
    if (hObj_curr) {
        const auto hero = Heroes().GetHeroSaveById(hObj_curr->HId);
        text_showHero->SetText(Str("当前：", Heroes().GetHeroShowName(*hObj_curr, true), "\n专业：",
                                   hero->HZhuanYe.empty()
                                       ? std::string("无")
                                       : Str(Tinted("#930093", hero->HZhuanYe), " [", Blue(hero->HZhuanYeLevel), "]")));
        tran_hero->Get<one_heroShow_prefab>().LoadHeroShow(hObj_curr);
        MyOnClick(*tran_hero, [this] {
            Open<Panel_HeroMsg>().LoadHeroMsg(hObj_curr, {{"取消", Red("取 消")}}, [this](const std::string& key) {
                if (key == "取消") SetHero(nullptr);
            });
        });
    }
    LoadPaiQianType();
}

// --- What, and where ---

void Panel_PaiQian_Create::LoadPaiQianType() {
    auto kinds = List<Text>::Empty();
    if (hObj_curr) {
        if (!Heroes().GetHeroSaveById(hObj_curr->HId)->HZhuanYe.empty()) kinds.push_back(kCaiJi);
        if (CanTrain(hObj_curr->HLevel)) kinds.push_back(kLiLian);
    }
    drop_type->LoadDropdownList(kinds, [this](const std::string& kind) {
        AudioManager::PlayYinXiao(YinXiao::点击);
        paiqianType = kind;
        paiqianMuBiao = "";
        LoadPaiQianMuBiao();
    });
    paiqianType = kinds.empty() ? Text("") : kinds[0];
    paiqianMuBiao = "";
    LoadPaiQianMuBiao();
}

List<Text> Panel_PaiQian_Create::GetMuBiaoList() const {
    auto names = List<Text>::Empty();
    if (paiqianType == kCaiJi) {
        const auto hero = Heroes().GetHeroSaveById(hObj_curr->HId);
        const auto* trade = CanGather(hero->HZhuanYe) ? CaiJiManager::FindByName(hero->HZhuanYe) : nullptr;
        static const List<Text> kNever = {"黑莲花", "奥术水晶", "元素结晶", "石块"};
        for (const auto& each : Goods_BaseManager::GetInstrance().CreateGoodsBaseListByTiaoJian(
                 "材料", trade ? trade->gType : std::string_view()))
            if (!kNever.Contains(each->GName_Base) &&
                GoodsManager::GetInstrance().GetZhuanYeValueByGoodsLevel(each->GLevel) <= hero->HZhuanYeLevel)
                names.push_back(each->GName_Base);
    } else if (paiqianType == kLiLian) {
        constexpr const char* kPeaceful = "收刀坪";
        for (const auto& map : Map_BaseManager::GetInstrance().CreateMapListAll())
            if (map->MName != kPeaceful && map->MLevel_min <= hObj_curr->HLevel && hObj_curr->HLevel <= map->MLevel_max)
                names.push_back(map->MName);
    }
    return names;
}

void Panel_PaiQian_Create::LoadPaiQianMuBiao() {
    const auto names = GetMuBiaoList();
    if (paiqianMuBiao.empty() && !names.empty()) paiqianMuBiao = names[0];
    btn_mubiao->LoadButtonGroup(
        names,
        [this](const std::string& target) {
            AudioManager::PlayYinXiao(YinXiao::点击);
            paiqianMuBiao = target;
            img_changjing->SetPicture(GetFengJing(paiqianType, paiqianMuBiao));
        },
        paiqianMuBiao);
    img_changjing->SetPicture(paiqianMuBiao.empty() ? "look/wood" : GetFengJing(paiqianType, paiqianMuBiao));
}

// --- Off they go ---

void Panel_PaiQian_Create::DoPaiQian() {
    if (!hObj_curr) return OpenWaringForm("还没选择要派遣的随从");
    if (paiqianType.empty()) return OpenWaringForm("还没选择要派遣的类型");
    if (paiqianMuBiao.empty()) return OpenWaringForm("还没选择要派遣的目标");
    const int days = MyTool::TryConvertToInt(MyTool::Replace(tog_days->GetCurrToggleValue(), "天", ""));
    if (const std::string refusal = Heroes().FaFangJunLiang(days); !refusal.empty()) return OpenWaringForm(refusal);
    Heroes().ShiFangHero(hObj_curr->HId);
    Heroes().AddPaiQianObj(New<PaiQianModel>({MyTool::CreateGuid(), paiqianType, hObj_curr->HId, paiqianMuBiao, days}),
                           days);
    AudioManager::PlayYinXiao(YinXiao::打造);
    Close();
    callback();
}
