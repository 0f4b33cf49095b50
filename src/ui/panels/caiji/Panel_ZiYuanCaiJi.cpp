#include "ui/panels/caiji/Panel_ZiYuanCaiJi.h"

#include <algorithm>

#include "catalogues/Goods_BaseManager.h"
#include "core/AudioManager.h"
#include "core/Lookup.h"
#include "core/Tints.h"
#include "engine/Input.h"
#include "engine/Sound.h"
#include "game/Kinds.h"
#include "game/goods/CaiJiManager.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsFenJie.h"
#include "game/goods/GoodsNames.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroNames.h"
#include "game/heroes/HeroProgress.h"
#include "game/heroes/HeroRoster.h"
#include "game/heroes/HeroXingDong.h"
#include "game/world/MapManager.h"
#include "game/world/MapMuBiaoCunDang.h"
#include "model/Goods.h"
#include "model/Hero.h"
#include "model/Hero_save.h"
#include "model/Map.h"
#include "ui/framework/widgets/Moments.h"
#include "ui/panels/heroes/Panel_HeroMsg.h"
#include "ui/panels/heroes/Panel_HeroSelect.h"
#include "ui/panels/main/Panel_Main.h"
#include "ui/panels/main/one_mubiao_prefab.h"

namespace {

const Register<Panel_ZiYuanCaiJi> registered;

constexpr int kFull = 100;  // of the bar

// What each blow sounds like.
constexpr std::pair<std::string_view, std::string_view> kSounds[] = {
    {GoodsType::草药, "摩擦"}, {GoodsType::矿物, "敲打"}, {GoodsType::鱼货, "气泡"}, {GoodsType::宝箱, "开关"}};

std::string NameOf(const Hero_save& hero) { return HeroManager::GetHeroShowName(hero, true); }

}  // namespace

void Panel_ZiYuanCaiJi::LoadZiYuanCaiJi(const Ref<QuYuMuBiao>& currMuBiao_, std::function<void()> callback_,
                                        const std::string& gId_del_, int gCount_del_) {
    CancelDelays();  // the end of the work before
    currMuBiao = currMuBiao_;
    callback = std::move(callback_);
    gId_del = gId_del_;
    gCount_del = gCount_del_;
    currJinDu = 0;
    totTime_leiji = 0;
    bol_isCaiJi = false;
    bol_canCaiJi = true;

    resource = Goods_BaseManager::CreateGoodsBaseByName_base(currMuBiao->MName);
    const auto& trade = *CaiJiManager::FindByType(resource->GType);
    currzhuanyeneed = trade.name;
    val_zhuanyeneed = GoodsManager::GetZhuanYeValueByGoodsName(resource->GName_Base);
    currHObj_caiji = CaiJiManager::GetCaiJiRen(currzhuanyeneed, val_zhuanyeneed);

    text_title->SetText(std::string(trade.title));
    img_changjing->SetPicture("Img_Background/" + MapManager::Here());
    SetImageShow(*img_show, Str("Piece/", resource->GImg_No));
    img_di->SetPicture(Str("places/body/", one_mubiao_prefab::BodyOfFind(resource->GName_Base)));
    img_gongju->SetPicture("Img_Service/" + currzhuanyeneed);
    img_gongju_dong->SetPicture(Str("Piece/", trade.tool));
    img_gongju_dong->GetObject().SetActive(false);
    tran_guang->SetAlpha(0);
    slider_jindu->SetValue(0);
    text_show->SetText(Str("名称：", Green(currMuBiao->MName), "\n描述：", Olive(currMuBiao->MDesc), "\n提示：",
                           Amber("需要 ", Plum(currzhuanyeneed), " 专业达到 ",
                                 Tinted(currHObj_caiji ? "#006000" : "red", val_zhuanyeneed), " 点"),
                           "\n提示：", Amber(currzhuanyeneed, "将消耗 ", Red(CaiJiManager::kJingLi), " 点精力")));
    text_btn_caiji->SetText(Tinted("#0731DD", "执 行"));
    sb_message.clear();
    if (const std::string tired = CaiJiManager::GetPiLao(currzhuanyeneed); !tired.empty()) AddMessage(tired + "\n");
    AddMessage(currHObj_caiji
                   ? Str(NameOf(*currHObj_caiji), Olive("成为执行", Plum(currzhuanyeneed), "的最佳人选"), "\n")
                   : Str(Olive("队伍中没有可执行", currzhuanyeneed, "的随从"), "\n"));
    LoadCurrCaiJiHeroMsg();

    MyOnClick(*btn_caiji, [this] { DoCaiJi(); });
    MyOnClick(*btn_change, [this] { ChangeHero(); });
    if (!gId_del.empty()) DoCaiJi();
}

void Panel_ZiYuanCaiJi::AddMessage(const std::string& text) {
    sb_message += text;
    text_message->setCurrTextShow(sb_message);
}

void Panel_ZiYuanCaiJi::LoadCurrCaiJiHeroMsg() {
    // Nobody: the outline of whoever could learn it.
    const Hero_save& shown = currHObj_caiji ? *currHObj_caiji : *HeroManager::GetHeroSaveZhuJue();
    img_heroFace->SetPicture(Str("Standing/", shown.HImg_face));
    img_heroFace->SetTint(currHObj_caiji ? Color() : Color{0.1f, 0.1f, 0.12f, 0.45f});
    text_heroName->SetText(currHObj_caiji ? NameOf(*currHObj_caiji) : "没有人选");
    btn_caiji->GetObject().Get<Image>().SetPicture(!bol_canCaiJi    ? "look/button"
                                                   : currHObj_caiji ? "look/button_main"
                                                                    : "look/button_off");
    MyOnClick(*btn_heroFace, [this] {
        if (currHObj_caiji) Open<Panel_HeroMsg>().LoadHeroMsg(HeroManager::GetHeroObjByHId(currHObj_caiji->HId));
    });
}

// --- The work ---

std::string Panel_ZiYuanCaiJi::GetRefusal() {
    if (!currHObj_caiji) return "找不到能开采此资源的人才！";
    if (currHObj_caiji->HJingLi < CaiJiManager::kJingLi) return NameOf(*currHObj_caiji) + "的精力不够！";
    if (currHObj_caiji->HZhuanYeLevel < val_zhuanyeneed)
        return Str(NameOf(*currHObj_caiji), "的", Plum(currzhuanyeneed), "等级只有",
                   Blue(currHObj_caiji->HZhuanYeLevel));
    return "";
}

void Panel_ZiYuanCaiJi::DoCaiJi() {
    if (bol_isCaiJi || !bol_canCaiJi) return;
    const auto begin = [this] {
        for (const float blow : {0.2f, 0.6f, 1.f, 1.4f})
            Delay(blow, [this] { Sound::Play(Lookup(kSounds, resource->GType)); });
        HeroManager::AddJingLi(currHObj_caiji->HId, -CaiJiManager::kJingLi);
        if (currMuBiao->MType != MuBiaoType::资源点) return;
        MapManager::DelQuYuMuBiao(currMuBiao->Id);
        Beside<Panel_Main>().ForgetLinShi();
    };
    Action work{.refusal = [this] { return GetRefusal(); }, .act = begin};
    if (!gId_del.empty()) work.pieces[gId_del] = gCount_del;
    if (const std::string refusal = work.Do(); !refusal.empty()) return OpenWaringForm(refusal);
    bol_isCaiJi = true;
    bol_canCaiJi = false;
    img_gongju_dong->GetObject().SetActive(true);
    text_btn_caiji->SetText(Amber("执行中"));
    btn_caiji->GetObject().Get<Image>().SetPicture("look/button");
}

void Panel_ZiYuanCaiJi::OnFrame(float seconds) {
    if (!bol_isCaiJi) return;
    constexpr float kStep = 0.02f;
    constexpr int kPerBlow = 24;
    totTime_leiji += seconds;
    if (totTime_leiji < kStep) return;
    totTime_leiji = 0;
    currJinDu += 2;
    slider_jindu->SetValue(currJinDu);
    if (currJinDu % kPerBlow == kPerBlow / 2) ShowBlow();
    if (currJinDu == kFull) WanChengCaiJi();
}

// Chips fly from what is struck. A chest only shakes.
void Panel_ZiYuanCaiJi::ShowBlow() {
    constexpr float kChip = 130;
    Moments::Strike(img_gongju_dong->GetObject(), img_show->GetObject());
    if (resource->GType != GoodsType::宝箱)
        Moments::Scatter(img_show->GetObject(), {3, Str("Piece/", resource->GImg_No)}, kChip);
}

void Panel_ZiYuanCaiJi::WanChengCaiJi() {
    bol_isCaiJi = false;
    auto found = GoodsManager::TryGetAutoFenJieGoodsList(
        CaiJiManager::GetCaiJiList(resource, currHObj_caiji->HZhuanYeLevel, gCount_del));
    std::string message;
    List<Ref<Goods>> stacks;
    for (const auto& gObj : found) {
        message += Str(Olive("获得 ", GoodsManager::GetGoodsShowName(*gObj), " × ", Blue(gObj->GCount)), "\n");
        GoodsManager::HeBingGoodsList(stacks, {GoodsManager::CloneGoodsObj(gObj)});
    }
    AddMessage(message);
    ShowFound(stacks);
    GoodsManager::AddGoodsList(stacks);

    if (gCount_del >= 2) {
        std::ranges::stable_sort(found, {}, [](const auto& gObj) { return std::string_view(gObj->GName); });
        std::string report;
        for (const auto& gObj : found)
            report +=
                Str(report.empty() ? "" : "\n", "获得", GoodsManager::GetGoodsShowName(*gObj), "×", Blue(gObj->GCount));
        OpenMessageForm_long(report, "奖励");
    } else {
        PlayGoodsTiaoDong(found);
    }
    AudioManager::PlayYinXiao(YinXiao::打造);
    HeroManager::AddZhuanYeLevel(currHObj_caiji->HId, CaiJiManager::kXueHui);
    if (callback) callback();
    Delay(0.8f, [this] { DoClose(); });
}

void Panel_ZiYuanCaiJi::ShowFound(const List<Ref<Goods>>& found) {
    constexpr size_t kMost = 7;
    constexpr float kSize = 230;
    std::vector<std::string> pictures;
    for (const auto& gObj : found)
        if (pictures.size() < kMost) pictures.push_back(Str("Piece/", gObj->GObj_base->GImg_No));
    img_gongju_dong->GetObject().SetActive(false);
    if (resource->GType == GoodsType::宝箱) {
        img_show->SetPicture(Str("Opened/", resource->GImg_No));
        Moments::Flash(*tran_guang);
    }
    Moments::Scatter(img_show->GetObject(), pictures, kSize);
}

void Panel_ZiYuanCaiJi::DoClose() {
    constexpr int kTired = 20;
    Input::Opened(Beside<Panel_Main>().GetObject());  // it is seen again, perhaps without a tap
    Close();
    if (currHObj_caiji && currHObj_caiji->HJingLi <= kTired) Beside<Panel_Main>().TryAutoBuJi();
}

// --- Who does it ---

void Panel_ZiYuanCaiJi::ChangeHero() {
    auto able = HeroManager::GetQuanJuFuZhiYeHeroList(currzhuanyeneed, CaiJiManager::kJingLi);
    if (able.size() < 2) return OpenWaringForm("找不到可供替换的随从");
    if (able.size() == 2) return SetHero(able[able[0] == currHObj_caiji]);
    Open<Panel_HeroSelect>().LoadHeroSelect(
        able, [this](const Ref<Hero>& hero) { SetHero(HeroManager::GetHeroSaveById(hero->HId)); });
}

void Panel_ZiYuanCaiJi::SetHero(const Ref<Hero_save>& hero) {
    currHObj_caiji = hero;
    AddMessage(Str("执行人员切换为：", NameOf(*hero), "\n"));
    LoadCurrCaiJiHeroMsg();
}
