#include "ui/panels/fire/Panel_TanSuo.h"

#include <algorithm>

#include "battle/run/BuJi.h"
#include "core/AudioManager.h"
#include "core/CunDangManager.h"
#include "core/Joined.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "engine/Input.h"
#include "engine/Stage.h"
#include "game/Kinds.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsNames.h"
#include "game/heroes/HeroNames.h"
#include "game/player/GuaJi.h"
#include "game/player/UserManager.h"
#include "game/player/UserSettings.h"
#include "game/world/GuanQiaFuBen.h"
#include "model/FireModel.h"
#include "model/Goods.h"
#include "model/GuanQia.h"
#include "model/Hero.h"
#include "model/TanSuo.h"
#include "model/User.h"
#include "ui/framework/cells/one_goodsshow_prefab.h"
#include "ui/framework/cells/one_heroFaceShow_prefab.h"
#include "ui/framework/dialogs/Panel_sureForm.h"
#include "ui/panels/fire/Panel_fireJieSuan.h"
#include "ui/panels/goods/Panel_GoodsMsg.h"
#include "ui/panels/goods/Panel_GoodsSelect.h"
#include "ui/panels/guaji/Panel_XiPing.h"
#include "ui/panels/heroes/Panel_HeroMsg.h"

namespace {

const Register<Panel_TanSuo> registered;

constexpr const char* kOn = "开启";
constexpr const char *kKill = "不留活口", *kSpare = "预留活口";

std::string_view GetColorByJType(std::string_view jType) {
    if (jType == "使用物品") return "#006000";
    if (jType == "负面状态") return "red";
    if (jType == "套装效果") return "#5B00AE";
    return "#5B4B00";
}

}  // namespace

void Panel_TanSuo::LoadTanSuo() {
    Panel_XiPing::OpenXiPing(*this);
    run = currCunDang.currTanSuoObj;
    const GuanQia& guanQia = *run->TGuanQiaObj;
    AudioManager::SuiJiPlayBackground("探索");
    const std::string place = GuanQiaManager::GetGuanQiaPlace(guanQia);
    SetImageShow(*img_changjing, "Ground/" + place);
    Stage::DrawAhead("look/gate_leaf", {1944, 1806});  // of the battle
    const bool isOpen = guanQia.GType != GuanQiaType::副本;
    tran_qiang->SetActive(!isOpen);
    img_yuanye->GetObject().SetActive(isOpen);
    if (isOpen) SetImageShow(*img_yuanye, "Ground/" + place);
    text_title->SetText(GuanQiaManager::GetGuanQiaTitle(guanQia));
    text_time->SetText(Str("总时长：", Blue(run->TTime_tot), " 秒"));
    autoBuJi = UserManager::GetUserSetByKey(Setting::探索自动补给);
    btnGroup->LoadButtonGroup([this](const std::string& page) {
        AudioManager::PlayYinXiao(YinXiao::翻书重);
        currBtnType = page;
        LoadMiddleMessage();
    });
    class_daojishi->CountDown(GuaJi::IsZiDong(), [this] { DoFire(); });
    MyOnClick(class_daojishi->GetObject(), [this] {
        AudioManager::PlayYinXiao(YinXiao::开关);
        class_daojishi->Switch();
    });

    LoadJinDu();
    LoadMiddleMessage();
    LoadKuMessage();
    LoadTanSuoJiaCheng();
    LoadMenu();
    LoadCurrCeLue();
    PointToCeLue();
    LoadZhanWeiMessgae();

    Delay(0.5f, [this] {
        const auto [used, refusal] = DoAutoUseingGoods(*run);
        if (!used.empty()) TellUsed(MyTool::JoinStr(used, "、"));
        if (!refusal.empty()) OpenWaringForm(refusal);
        LoadTanSuoJiaCheng();
    });
    if (run->TJinDu_curr > 0 && autoBuJi == kOn) Delay(0.8f, [this] { DoBuJi(); });
}

// --- Waves ---

void Panel_TanSuo::OnFrame(float seconds) {
    currTotTime_1second += seconds;
    if (currTotTime_1second < 1) return;
    currTotTime_1second = 0;
    CunDangManager::AddBeiFenTime(1);
}

void Panel_TanSuo::DoFire() { Stage::LoadScene("Fire"); }

void Panel_TanSuo::LoadJinDu() {
    const int count = int(run->TGuanQiaObj->GRecordList.size());
    constexpr const char* kPictures[][2] = {{"Image_select", "next"}, {"Image_won", "won"}, {"Image_ahead", "ahead"}};
    const std::string_view look = tran_qiang->IsActive() ? "look/window_" : "look/camp_";
    XiaoHuiAllChildObj_fromPool(*tran_guanqia);
    const Object* next = nullptr;
    for (int i = 0; i < count; ++i) {
        Object& cell = CreateGameObj_fromPool("Prefabs/TanSuo/one_tansuo_prefab", *tran_guanqia);
        const bool isWon = i < run->TJinDu_curr, isNext = i == run->TJinDu_curr;
        cell.Get<Label>("comText").SetText(isWon ? Str(Green(i + 1)) : Str(Crimson("?")));
        for (const auto& [part, word] : kPictures) cell.Get<Image>(part).SetPicture(Str(look, word));
        cell.Child("Image_select").SetActive(isNext);
        cell.Child("Image_won").SetActive(isWon);
        cell.Child("Image_ahead").SetActive(!isWon && !isNext);
        if (isNext) next = &cell;
    }
    if (!next) return;
    const Rect place = next->Area();  // it stands in the middle, as far as there are others on both sides
    scroll_guanqia->SetPosition(place.x + place.width / 2 - scroll_guanqia->GetObject().Size().x / 2);
}

// --- The pages ---

void Panel_TanSuo::LoadMiddleMessage() {
    struct Page {
        const char* name;
        Child<Object> Panel_TanSuo::*page;
        void (Panel_TanSuo::*load)();
        const char* none;  // what its list says while it is empty
    };
    static constexpr Page kPages[] = {
        {"综 合", &Panel_TanSuo::tran_zonghe, &Panel_TanSuo::LoadZongHeMessage, ""},
        {"战利品", &Panel_TanSuo::tran_zhanlipin, &Panel_TanSuo::LoadZhanLiPin, "还没有战利品"},
        {"经 验", &Panel_TanSuo::tran_jingyan, &Panel_TanSuo::LoadHeroJingYan, "还没有获得经验"},
        {"击 杀", &Panel_TanSuo::tran_jisha, &Panel_TanSuo::LoadJiSha, "还没有击杀"},
    };
    for (const auto& [name, page, load, none] : kPages) {
        (this->*page)->SetActive(name == currBtnType);
        if (name != currBtnType) continue;
        (this->*load)();
        Object& list = (this->*page)->Child("Scroll View");
        list.Get<Label>("comText_none").SetText(list.Child("Viewport/Content").Children().empty() ? none : "");
    }
}

void Panel_TanSuo::LoadZongHeMessage() {
    const auto spared =
        std::ranges::count_if(run->THeroList_JiSha, [](const auto& kill) { return kill->JIsSiWang == 0; });
    const std::pair<const char*, int> gains[] = {{"Image_jinbi", run->TMoney_get},
                                                 {"Image_zhanlipin", int(run->TListZhanLiPin.size())},
                                                 {"Image_jisha", int(run->THeroList_JiSha.size())},
                                                 {"Image_fulu", int(spared)}};
    for (const auto& [part, count] : gains) tran_zonghe->Get<Label>(Str(part, "/comText")).SetText(Blue(count));
    tran_zonghe->Get<Label>("comText").SetText(
        Str("关卡难度：", Red(run->TGuanQiaObj->GNanDu), "    增益状态：", Green(int(run->TJiaChengList.size())),
            "    减益状态：", Red(0), "\n自动补给：", autoBuJi == kOn ? Green(autoBuJi) : Amber(autoBuJi),
            "【在游戏设置中设定】\n战斗速度：", Blue(UserManager::GetUserSetByKey(Setting::默认战斗速度)),
            "【在游戏设置中设定】\n友情提示：", Tinted("#D94600", "中途撤退将损失一半的战利品")));
}

void Panel_TanSuo::LoadZhanLiPin() {
    Object& content = tran_zhanlipin->Child("Scroll View/Viewport/Content");
    XiaoHuiAllChildObj_fromPool(content);
    const auto add = [&](const Ref<Goods>& gObj) -> Object& {
        Object& cell = CreateGameObj_fromPool("Prefabs/Main/one_goodsshow_prefab", content);
        cell.Get<one_goodsshow_prefab>().LoadGoodsShow(gObj);
        return cell;
    };
    if (run->TMoney_get > 0) add(GoodsManager::CreateGoodsObjByMoney(run->TMoney_get));
    for (const auto& gObj : run->TListZhanLiPin) MyOnClick(add(gObj), [this, gObj] { OpenGoodsMsg(*this, gObj); });
}

void Panel_TanSuo::LoadHeroJingYan() {
    Object& content = tran_jingyan->Child("Scroll View/Viewport/Content");
    XiaoHuiAllChildObj_fromPool(content);
    for (const auto& hObj : run->THeroList_wo) {
        const auto* earned = run->TDicList_HeroJingYan.Find(hObj->HId);
        const int jingYan = earned ? (*earned)->HJingYan_all : 0;
        if (jingYan < 1) continue;
        Object& cell = CreateGameObj_fromPool("Prefabs/Fire/one_herojingyan_prefab", content);
        cell.Get<one_heroFaceShow_prefab>("one_heroFaceShow_prefab").LoadHeroFaceShow(hObj->HImg_face);
        cell.Get<Label>("comText").SetText(
            Str(HeroManager::GetHeroShowName(*hObj, true), "\n", Blue("+", jingYan), " 经验"));
        MyOnClick(cell, [this, hObj] { Open<Panel_HeroMsg>().LoadHeroMsg(hObj); });
    }
}

void Panel_TanSuo::LoadJiSha() {
    FillList(tran_jisha->Child("Scroll View/Viewport/Content"), "Prefabs/Fire/one_jisha_prefab", run->THeroList_JiSha,
             [this](Object& cell, const Ref<JiShaModel>& kill) {
                 const Ref<Hero>& hObj = kill->JHeroObj;
                 cell.Get<one_heroFaceShow_prefab>("one_heroFaceShow_prefab").LoadHeroFaceShow(hObj->HImg_face);
                 cell.Get<Label>("comText").SetText(HeroManager::GetHeroShowName(*hObj, true));
                 cell.Child("Image_cha").SetActive(kill->JIsSiWang == 1);
                 cell.Child("Image_shangjin").SetActive(false);
                 MyOnClick(cell, [this, hObj] { Open<Panel_HeroMsg>().LoadHeroMsg(hObj); });
             });
}

void Panel_TanSuo::LoadTanSuoJiaCheng() {
    FillList(tran_zonghe->Child("Scroll View/Viewport/Content"), "Prefabs/TanSuo/one_jiacheng_prefab",
             run->TJiaChengList, [this](Object& cell, const Ref<TanSuo::JiaChengModel>& bonus) {
                 cell.Get<Label>("comText").SetText(
                     Str(Tinted(GetColorByJType(bonus->JType), bonus->JName), " [", Blue(bonus->JValue), "]"));
                 MyOnClick(cell, [this] { ShowTanSuoJiaCheng(); });
             });
}

void Panel_TanSuo::ShowTanSuoJiaCheng() {
    std::string text;
    for (const auto& bonus : run->TJiaChengList)
        text +=
            Str(text.empty() ? "" : "\n",
                Grey("[", bonus->JType, "] ", Tinted(GetColorByJType(bonus->JType), bonus->JName), "：", bonus->JDesc));
    OpenMessageForm_long(text, "探索加成");
}

// --- What can be done ---

void Panel_TanSuo::LoadMenu() {
    const auto bind = [this](Button& button, void (Panel_TanSuo::*action)()) {
        MyOnClick(button, [=, this] {
            AudioManager::PlayYinXiao(YinXiao::点击);
            (this->*action)();
        });
    };
    bind(*btn_chetui, &Panel_TanSuo::CheTui);
    bind(*btn_goods, &Panel_TanSuo::SelectGoods);
    bind(*btn_buji, &Panel_TanSuo::DoBuJi);
    bind(*btn_fire, &Panel_TanSuo::DoFire);
    bind(*btn_celue, &Panel_TanSuo::ChangeCeLue);
}

void Panel_TanSuo::CheTui() {
    class_daojishi->Hold(true);
    Open<Panel_sureForm>().openSureForm(
        Str("中途退出", Red("会损失一半的战利品"), "，同时还会", Red("降低 ", Blue(5), " 点所在地势力的声望"),
            "，确定要退出本次探索吗？"),
        [this] { Leave(); }, [this] { class_daojishi->Hold(false); });
}

void Panel_TanSuo::Leave() {
    AudioManager::PlayYinXiao(YinXiao::跑步);
    CancelDelays();  // nobody is supplied any more
    run->TResult = TanSuo::撤退;
    Open<Panel_fireJieSuan>().LoadFireJieSuan();
}

void Panel_TanSuo::SelectGoods() {
    List<Ref<Goods>> choices = List<Ref<Goods>>::Empty();
    for (const std::string_view type : {GoodsType::卷轴, GoodsType::药剂})
        for (const auto& gObj : GoodsManager::GetGoodsListByTiaoJian(
                 {.gSort = GoodsSort::制品, .gType = type, .level_end = currCunDang.currUserObj->ULevel_jindu}))
            if (gObj->GName.find("经验卷轴") == Text::npos && !choices.Contains(&Goods::GName, gObj->GName))
                choices.push_back(gObj);
    class_daojishi->Stop();  // the setting stays
    Open<Panel_GoodsSelect>().LoadGoodsSelect(choices, [this](const Ref<Goods>& gObj) { UseingGoods(gObj); }, true,
                                              {.none = "包裹里没有能用的卷轴和药剂"});
}

void Panel_TanSuo::UseingGoods(const Ref<Goods>& gObj) {
    const std::string name = GoodsManager::GetGoodsShowName(*gObj);
    const std::string refusal = ::UseingGoods(*run, *gObj);
    if (!refusal.empty()) return OpenWaringForm(refusal);
    TellUsed(name);
    LoadTanSuoJiaCheng();
}

void Panel_TanSuo::TellUsed(std::string_view name) {
    OpenWaringForm(Str("使用", name, "成功!"), kDone);
    LoadMiddleMessage();  // it counts them
}

void Panel_TanSuo::DoBuJi() {
    if (std::exchange(bol_isBuJi, true)) return OpenWaringForm("每次战斗只能执行一次补给！");
    if (!::DoBuJi(*run)) return;
    LoadKuMessage();
    LoadZhanWeiMessgae();
    OpenWaringForm(Str("已完成补给（", Rust("最高补给20%"), "）！"), kDone);
}

void Panel_TanSuo::LoadKuMessage() {
    const User& user = *currCunDang.currUserObj;
    const auto show = [](Slider& slider, Label& label, int pool, int most) {
        slider.SetValue(Round(float(pool) * 100 / float(std::max(most, 1))));
        label.SetText(Str(pool));
    };
    show(*slider_xueku, *text_xueku, user.UKu_xue, UserManager::GetMaxKu_xue());
    show(*slider_lanku, *text_lanku, user.UKu_lan, UserManager::GetMaxKu_lan());
}

void Panel_TanSuo::LoadCurrCeLue() {
    const std::string strategy = UserManager::GetUserSetByKey(Setting::当前俘虏策略);
    const bool isKill = strategy == kKill;
    text_celue->SetText(Str("当前策略\n", isKill ? Red(strategy) : Navy(strategy)));
    SetImageShow(*img_celue_sign, "Img_Service/" + strategy);
    img_celue->SetTint(MyTool::ChangeColor(isKill ? "#F5BFB3" : "#C6F5B3"));
}

void Panel_TanSuo::ChangeCeLue() {
    UserManager::SaveUserSet(Setting::当前俘虏策略,
                             UserManager::GetUserSetByKey(Setting::当前俘虏策略) == kKill ? kSpare : kKill);
    LoadCurrCeLue();
}

// The arrow over the strategy, before the first wave: it blinks for a while.
void Panel_TanSuo::PointToCeLue() {
    tran_jiantou->SetActive(run->TJinDu_curr == 0);
    if (run->TJinDu_curr > 0) return;
    for (const int second : {1, 2, 3, 4, 5})
        Delay(float(second), [=, this] { tran_jiantou->SetActive(second % 2 == 0); });
}

// --- The company ---

void Panel_TanSuo::LoadZhanWeiMessgae() {
    // Supplies that come meanwhile take nobody out of the player's hand.
    if (Input::IsTouched() && !class_zhanwei->GetObject().Children().empty())
        return Delay(0.1f, [this] { LoadZhanWeiMessgae(); });
    TellFuHuo(ReviveWithShenShengZhiShui(*run));
    AddFallenHeroes(*run);
    class_zhanwei->LoadZhanWei(run, [this](const Ref<Hero>& hObj) { OpenHero(hObj); });
}

void Panel_TanSuo::OpenHero(const Ref<Hero>& hObj) {
    Panel_HeroMsg::Menu menu;
    if (hObj->HIsSiWang == 1) menu["复活"] = Green("复 活");
    Open<Panel_HeroMsg>().LoadHeroMsg(hObj, menu, [this, hObj](const std::string& chosen) {
        if (chosen == "复活") FuHuo(hObj);
    });
}

void Panel_TanSuo::FuHuo(const Ref<Hero>& hObj) {
    if (!TryUseShenShengZhiShui(*run, *hObj)) return;
    TellFuHuo({hObj});
    LoadZhanWeiMessgae();
}

void Panel_TanSuo::TellFuHuo(const List<Ref<Hero>>& revived) {
    if (revived.empty()) return;
    const auto nameOf = [](const auto& hObj) { return HeroManager::GetHeroShowName(*hObj, true); };
    OpenWaringForm(Joined(revived, "、", nameOf) + "已被复活！", kDone);
}
