// The settlement's reports: who did how much, blow by blow, and who was beaten.
#include <algorithm>

#include "battle/run/ShouFu.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/goods/GoodsNames.h"
#include "game/heroes/HeroNames.h"
#include "game/player/Action.h"
#include "game/player/UserFuLu.h"
#include "model/Goods.h"
#include "model/Hero.h"
#include "model/TanSuo.h"
#include "ui/framework/cells/one_heroFaceShow_prefab.h"
#include "ui/panels/fire/Panel_fireJieSuan.h"
#include "ui/panels/heroes/Panel_HeroMsg.h"

namespace {

constexpr const char *kAll = "全部", *kFalling = "降序", *kRising = "升序";
constexpr const char *kDealt = "伤害日志", *kTaken = "受伤日志";

std::string ShowName(const Hero& hero) { return HeroManager::GetHeroShowName(hero, true); }

constexpr const char* kNothing = "没有留下任何记录";

// One bar: what a hero did, in one way or in all.
struct TongJi {
    Text hId, kind;
    int value;
};

// Of one hero; null: of everybody, the enemies too.
List<TongJi> GetTongJi(const TanSuo& run, std::string_view type, const Text* hId) {
    const bool isDamage = type.starts_with("伤害"), isSum = type.ends_with("汇总");
    List<TongJi> bars;
    for (const auto& entry : run.TFireLogObj->FShangHaiTongJiList) {
        const int value = isDamage ? -entry->SShangHaiValue : entry->SShangHaiValue;
        if (value < 1 || (hId && entry->SHId != *hId)) continue;
        const auto same = std::ranges::find(bars, entry->SHId, &TongJi::hId);
        if (isSum && same != bars.end()) same->value += value;
        else bars.push_back({entry->SHId, isSum ? Text("") : entry->SShangHaiName, value});
    }
    return bars;
}

}  // namespace

// --- Who did how much ---

void Panel_fireJieSuan::LoadPanel_shanghaitongji() {
    if (currType_shanghaitongji.empty()) LoadChoices_shanghaitongji();
    auto bars = GetTongJi(*run, currType_shanghaitongji, dic_hero_shanghaitongji.Find(currHeroName_shanghaitongji));
    const bool isRising = currOrder_shanghaitongji == kRising;
    std::ranges::stable_sort(bars, [&](const TongJi& one, const TongJi& other) {
        return isRising ? one.value < other.value : one.value > other.value;
    });
    int top = 0;
    for (const TongJi& bar : bars) top = std::max(top, bar.value);
    const int scale = Round(float(top) * 1.2f);
    const char* colour = currType_shanghaitongji.starts_with("伤害") ? "#FFD2D2" : "#DFFFDF";
    std::erase_if(bars, [&](const TongJi& bar) { return !run->TFireLogObj->FHeroDicList.Contains(bar.hId); });

    tran_tongji->Get<Label>("comText_none").SetText(bars.empty() ? kNothing : "");
    FillList(tran_tongji->Child("Viewport/Content"), "Prefabs/Fire/one_shanghaitongji_prefab", bars,
             [&](Object& cell, const TongJi& bar) {
                 const Hero& hero = **run->TFireLogObj->FHeroDicList.Find(bar.hId);
                 cell.Get<Slider>().SetValue(Round(float(bar.value) * 100 / float(scale)));
                 cell.Get<Image>("Fill").SetTint(MyTool::ChangeColor(colour));
                 cell.Get<Label>("comText").SetText(
                     Str(ShowName(hero), "  [", Moss(hero.HZhiYe), "]    ", Indigo(bar.kind), " × ", Blue(bar.value)));
             });
}

void Panel_fireJieSuan::LoadChoices_shanghaitongji() {
    const List<Text> types = {"伤害汇总", "伤害明细", "治疗汇总", "治疗明细"};
    List<Text> names = {kAll};
    for (const auto& entry : run->TFireLogObj->FShangHaiTongJiList) {
        const auto hero = run->THeroList_wo.Find(&Hero::HId, entry->SHId);
        if (!hero || names.Contains(hero->HName)) continue;
        names.push_back(hero->HName);
        dic_hero_shanghaitongji[hero->HName] = hero->HId;
    }
    currType_shanghaitongji = types[0];
    currHeroName_shanghaitongji = kAll;
    currOrder_shanghaitongji = kFalling;
    dropdown_type->LoadDropdownList(types, [this](const std::string& type) {
        currType_shanghaitongji = type;
        LoadPanel_shanghaitongji();
    });
    dropdown_hero->LoadDropdownList(names, [this](const std::string& name) {
        currHeroName_shanghaitongji = name;
        LoadPanel_shanghaitongji();
    });
    const auto showOrder = [this] {
        tran_shengxu->SetActive(currOrder_shanghaitongji == kRising);
        tran_jiangxu->SetActive(currOrder_shanghaitongji == kFalling);
    };
    showOrder();
    MyOnClick(*btn_order, [this, showOrder] {
        currOrder_shanghaitongji = currOrder_shanghaitongji == kFalling ? kRising : kFalling;
        showOrder();
        LoadPanel_shanghaitongji();
    });
}

// --- Blow by blow ---

void Panel_fireJieSuan::LoadPanel_shanghairizhi() {
    const TanSuo::FireLog& log = *run->TFireLogObj;
    List<Text> waves;
    for (const auto& record : log.FRecordList_shanghai)
        if (const Text wave = Str(record->FGuanQiaNum); !waves.Contains(wave)) waves.push_back(wave);
    if (currOrder_shanghairizhi.empty()) currOrder_shanghairizhi = waves.empty() ? Text("0") : waves[0];
    if (currType_shanghairizhi.empty()) currType_shanghairizhi = kDealt;
    if (currSelectHId_shanghairizhi.empty() && !log.FHeroDicList.empty())
        currSelectHId_shanghairizhi = log.FHeroDicList.begin()->first;

    const std::string wave = currOrder_shanghairizhi;
    dropdown_changci->LoadDropdownList(waves, [this](const std::string& chosen) {
        currOrder_shanghairizhi = chosen;
        LoadShangHaiTongJi_shanghairizhi();
    });
    dropdown_changci->SetCurrDropdownValue(wave);
    FillList(*tran_hero_rizhi, "Prefabs/Main/one_heroFaceShow_prefab", log.FHeroDicList,
             [this](Object& cell, const auto& entry) {
                 const auto& [hId, hero] = entry;
                 cell.Get<one_heroFaceShow_prefab>().LoadHeroFaceShow(hero->HImg_face,
                                                                      hId == currSelectHId_shanghairizhi);
                 MyOnClick(cell, [this, hId = hId] {
                     currSelectHId_shanghairizhi = hId;
                     LoadPanel_shanghairizhi();
                 });
             });
    const auto* chosen = log.FHeroDicList.Find(currSelectHId_shanghairizhi);
    text_currHeroName->SetText(Str("当前随从：", chosen ? ShowName(**chosen) : "无"));
    text_showType->SetText(Tinted(currType_shanghairizhi == kDealt ? "#750000" : "#004B97", currType_shanghairizhi));
    MyOnClick(*btn_showType, [this] {
        currType_shanghairizhi = currType_shanghairizhi == kDealt ? kTaken : kDealt;
        LoadPanel_shanghairizhi();
    });
    LoadShangHaiTongJi_shanghairizhi();
}

void Panel_fireJieSuan::LoadShangHaiTongJi_shanghairizhi() {
    const TanSuo::FireLog& log = *run->TFireLogObj;
    if (!log.FHeroDicList.Contains(currSelectHId_shanghairizhi)) return;
    List<Ref<FireLogRecord>> lines;
    for (const auto& record :
         currType_shanghairizhi == kDealt ? log.FRecordList_shanghai : log.FRecordList_shoushanghai)
        if (record->HId == currSelectHId_shanghairizhi && Str(record->FGuanQiaNum) == currOrder_shanghairizhi)
            lines.push_back(record);
    std::ranges::stable_sort(lines, {}, [](const auto& record) { return record->FOrder; });
    class_fenye_rizhi->LoadFenYeMessage<Ref<FireLogRecord>>(
        lines,
        [this](const auto& page) {
            std::string text;
            for (const auto& record : page)
                text += Str(text.empty() ? "" : "\n", "[", record->FGuanQiaNum, "] ", record->FResult);
            text_rizhi->setCurrTextShow(text.empty() ? kNothing : text);
        },
        true);
}

// --- Who was beaten ---

void Panel_fireJieSuan::LoadPanel_jishajilu() {
    if (bol_isEnd)  // mutants first, then who lives
        pages_jisha.before = [](const auto& one, const auto& other) {
            const auto rank = [](const JiShaModel& kill) {
                return kill.JHeroObj->HName.find("_变") != Text::npos ? -1 : kill.JIsSiWang;
            };
            return rank(*one) < rank(*other);
        };
    pages_jisha.none = "倒下的敌人列在这里，收走的除外";
    pages_jisha.Load(bol_isEnd ? run->THeroList_JiSha : run->THeroList_JiSha_temp, "Prefabs/Fire/one_jisha_prefab",
                     [this](Object& cell, const Ref<JiShaModel>& kill) {
                         const Hero& enemy = *kill->JHeroObj;
                         cell.Get<one_heroFaceShow_prefab>("one_heroFaceShow_prefab").LoadHeroFaceShow(enemy.HImg_face);
                         cell.Get<Label>("comText").SetText(
                             Str(ShowName(enemy), " [", MyTool::GetZhiYeShow(enemy.HZhiYe, true), "]"));
                         cell.Child("Image_cha").SetActive(kill->JIsSiWang == 1);
                         cell.Child("Image_shangjin").SetActive(false);
                         MyOnClick(cell, [this, kill] { OpenJiSha(kill); });
                     });
}

void Panel_fireJieSuan::OpenJiSha(const Ref<JiShaModel>& kill) {
    Panel_HeroMsg::Menu menu;
    if (bol_isEnd && CanShouFu(*run, *kill->JHeroObj)) {
        if (kill->JIsSiWang == 0) menu["收为己用"] = Blue("收为己用");
        else menu["救治俘虏"] = Rust("救治俘虏");
    }
    Open<Panel_HeroMsg>().LoadHeroMsg(kill->JHeroObj, menu, [this, kill](const std::string& chosen) {
        if (chosen == "收为己用") AskShouFu(kill);
        else if (chosen == "救治俘虏") AskJiuZhi(kill);
    });
}

void Panel_fireJieSuan::AskShouFu(const Ref<JiShaModel>& kill) {
    if (const std::string refusal = UserManager::CheckCanShouFu(); !refusal.empty()) return OpenWaringForm(refusal);
    Ask(UserManager::AskShouFu(*kill->JHeroObj), [this, kill] {
        if (const std::string refusal = ShouFu(*run, kill); !refusal.empty()) return OpenWaringForm(refusal);
        OpenWaringForm(Str("已成功收服", ShowName(*kill->JHeroObj)), kDone);
        AudioManager::PlayYinXiao(YinXiao::组队);
        LoadPanel_jishajilu();
    });
}

void Panel_fireJieSuan::AskJiuZhi(const Ref<JiShaModel>& kill) {
    const Hero& enemy = *kill->JHeroObj;
    if (const std::string refusal = CheckCanJiuZhi(enemy); !refusal.empty()) return OpenWaringForm(refusal);
    Ask(Str("救治", ShowName(enemy), "需要", Red("花费"), GoodsManager::GetGoodsShowName_ByBaseName("神圣之水"), " × ",
            Blue(enemy.HPinJie), "\n确定要这么做吗？"),
        [this, kill] {
            if (const std::string refusal = JiuZhi(*kill); !refusal.empty()) return OpenWaringForm(refusal);
            OpenMessageForm_duan(Str(ShowName(*kill->JHeroObj), "已被复活，", Red("但还没有收服"), "，请点击并收服！"),
                                 "提示");
            LoadPanel_jishajilu();
        });
}
