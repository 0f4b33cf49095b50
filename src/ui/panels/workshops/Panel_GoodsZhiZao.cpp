#include "ui/panels/workshops/Panel_GoodsZhiZao.h"

#include "core/CunDang.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "engine/Sound.h"
#include "game/goods/GoodsCaiLiao.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsNames.h"
#include "game/goods/GoodsPeiFang.h"
#include "game/heroes/HeroNames.h"
#include "game/player/UserSettings.h"
#include "model/Goods.h"
#include "model/Hero.h"
#include "model/Hero_save.h"
#include "model/User.h"
#include "ui/framework/cells/one_goodsshow_prefab.h"
#include "ui/panels/goods/Panel_GoodsMsg.h"

namespace {

const Register<Panel_GoodsZhiZao> registered;

constexpr int kFull = 100;  // of the bar
constexpr const char* kAllLevels = "全部";

}  // namespace

void Panel_GoodsZhiZao::OnCreate() {
    class_goodsLevel->LoadButtonGroup({kAllLevels, "10级", "20级", "30级", "40级", "50级", "60级"},
                                      [this](const std::string& choice) { Choose(currGoodsLevel, choice); });
    MyOnClick(*btn_show, [this] {
        if (currPeiFang && !isZhiZao) OpenGoodsMsg(*this, GetSample());
    });
    MyOnClick(*btn_buqi, [this] { DoMove(GoodsManager::AutoBuQiCaiLiao); });
    MyOnClick(*btn_tuihui, [this] { DoMove(GoodsManager::AutoTuiHuiCaiLiao); });
    constexpr float kStep = 0.1f;  // many steps in a row are meant
    MyOnClick(
        *btn_count_jian, [this] { SetCount(currCount - 1); }, kStep);
    MyOnClick(
        *btn_count_jia, [this] { SetCount(currCount + 1); }, kStep);
    MyOnClick(*btn_count_set, [this] {
        if (!currPeiFang || isZhiZao) return SetCount(currCount);
        const int most = GoodsManager::GetMaxZhiZaoCount(*currPeiFang);
        OpenCountSetForm(
            1, most, [this](int count) { SetCount(count); }, currCount > most ? 1 : currCount);
    });
    MyOnClick(*btn_usefeicuibaozhu, [this] {
        isUseFeiCuiBaoZhu = !isUseFeiCuiBaoZhu;
        LoadCurrPeiFangMsg();
    });
    MyOnClick(*btn_zhizao_more, [this] {
        if (!isXunHuan) return Begin(true);
        isXunHuan = false;  // the one in the making is the last
        LoadCurrPeiFangMsg();
    });
}

void Panel_GoodsZhiZao::LoadZhiZaoByType(const std::string& currTitle) {
    const auto types = GoodsManager::GetZhiZaoTypeList(currTitle == "制造装备");
    text_title->SetText(currTitle);
    class_goodsType->LoadButtonGroup(
        types, [this](const std::string& choice) { Choose(currGoodsType, choice); }, types[0]);
    class_goodsLevel->SetCurrValue(kAllLevels);
    currGoodsType = types[0];
    currGoodsLevel = kAllLevels;
    currPeiFang = nullptr;
    currCount = 1;
    isUseFeiCuiBaoZhu = true;
    isZhiZao = isXunHuan = false;
    currJinDu = 0;
    samples.Clear();
    LoadPeiFangList();
}

// --- What is shown ---

void Panel_GoodsZhiZao::LoadPeiFangList() {
    const int level = MyTool::TryConvertToInt(currGoodsLevel.substr(0, 2));
    const bool isTaught = !GoodsManager::GetPeiFangListForXueXi(currGoodsType).empty();
    pages.none = isTaught ? "还没有学会这一类的配方，主城的教堂会教" : "这一类还没有可学的配方";
    pages.only = [level](const auto& peiFang) { return level == 0 || peiFang->PGoodsLevel == level; };
    pages.Load(
        GoodsManager::GetZhiZaoPeiFangList(currGoodsType), "Prefabs/Main/one_goodsshow_prefab",
        [this](Object& cell, const Ref<PeiFangModel>& peiFang) {
            if (!currPeiFang) currPeiFang = peiFang;
            cell.SetName(peiFang->PGoodsName);
            cell.Get<one_goodsshow_prefab>().LoadGoodsShow(samples.Get(*peiFang),
                                                           peiFang->PGoodsName == currPeiFang->PGoodsName);
            MyOnClick(cell, [this, peiFang] {
                if (isZhiZao) return;
                AudioManager::PlayYinXiao(YinXiao::点击);
                currPeiFang = peiFang;
                LoadPeiFangList();
            });
        },
        kSamePage);
    LoadCurrPeiFangMsg();
}

void Panel_GoodsZhiZao::LoadCurrPeiFangMsg() {
    const Action work = GetWork();
    materials->LoadPrice(work, [this, stack = work.stack](const Ref<Goods>& gObj) {
        if (isZhiZao) return;
        const bool isMoney = gObj->GName_base == "金币";
        gObj->GDataTemp =
            Str(isMoney ? currCunDang.currUserObj->UMoney : GoodsManager::GetCaiLiaoCount(gObj->GName, stack));
        OpenGoodsMsg(*this, gObj);
    });
    btn_zhizao_one->LoadAction(work, [this] { Begin(false); });
    text_btn_zhizao_more->SetText(isXunHuan ? Str(Tinted("#CE0000", "制造中")) : "批量制造");

    const auto hero = currPeiFang ? GoodsManager::GetZhiZaoHero(GetOrder()) : nullptr;
    img_hero->SetPicture(hero ? "Hero_Face/" + hero->HImg_face : "");
    text_showMsg->SetText(currPeiFang ? GetMsg() : "还没选中任何配方");
    text_count_set->SetText(Blue(currCount));

    const int orbs = currPeiFang ? GoodsManager::GetFeiCuiBaoZhuCount(*currPeiFang, Stack::First) : 0;
    btn_usefeicuibaozhu->GetObject().SetActive(orbs > 0);
    text_usefeicuibaozhu->SetText(isUseFeiCuiBaoZhu ? Str("有 ", Blue(orbs)) : std::string(Pale("不使用")));
    LoadJinDuShow();
}

std::string Panel_GoodsZhiZao::GetMsg() {
    const std::string_view trade = GoodsManager::GetZhiZaoZhuanYe(*currPeiFang);
    const int needed = GoodsManager::GetZhiZaoLevelNeed(*currPeiFang);
    const auto hero = GoodsManager::GetZhiZaoHero(GetOrder());
    const bool isGood = hero && hero->HZhuanYeLevel >= needed;
    std::string text = Str("当前制造：", GoodsManager::GetGoodsShowName(*GetSample()), "\n拥有金币：",
                           Blue(currCunDang.currUserObj->UMoney), "    剩余包裹空间：",
                           Blue(GoodsManager::GetShengYuKongJianByPosition(kBaoGuo)), "\n需要", Plum(trade), "专业 ",
                           Tinted(isGood ? "blue" : "red", needed), " 点");
    const std::string who = hero ? HeroManager::GetHeroShowName(*hero, true) : "";
    if (isGood) {
        const bool isLearning = GoodsManager::CanXueHui(*hero, *currPeiFang);
        text += Str("    [", isLearning ? Str(Green("可获得专业提升")) : Str(Crimson("无法获得专业提升")), "]\n",
                    Green(who, "足以胜任此工作！[", Blue(hero->HZhuanYeLevel), "]"));
    } else if (hero) {
        text += Str("\n", Rust(who, "的", Plum(trade), "专业值仅有", Red(hero->HZhuanYeLevel)));
    } else {
        text += Str("\n", Rust("没有人掌握", Plum(trade), "专业"));
    }
    const auto inTheWay = GoodsManager::GetZhiZaoWenTi(GetOrder());
    text += "\n评估结果：";
    if (!inTheWay.empty()) return text + Str(Red(MyTool::JoinStr(inTheWay, "、")));
    return text + Str(Green("可以制造"));
}

void Panel_GoodsZhiZao::LoadJinDuShow() {
    slider_jindu->SetValue(float(currJinDu));
    const auto sample = currPeiFang ? GetSample() : nullptr;
    const std::string count = sample && sample->GCount > 1 ? Str("× ", sample->GCount) : "";
    bench->LoadPiece(sample, count, isZhiZao ? float(currJinDu) / kFull : 1);
}

// As many as are made in one go, where they stack.
Ref<Goods> Panel_GoodsZhiZao::GetSample() {
    const auto sample = MyTool::CloneObj(samples.Get(*currPeiFang));
    if (sample->GObj_base->GCanDieJia == 1) sample->GCount = currCount;
    return sample;
}

// --- What the player sets ---

void Panel_GoodsZhiZao::Choose(Text& current, const std::string& choice) {
    if (isZhiZao) return;
    AudioManager::PlayYinXiao(YinXiao::翻书重);
    current = choice;
    currPeiFang = nullptr;
    LoadPeiFangList();
}

void Panel_GoodsZhiZao::SetCount(int count) {
    if (!currPeiFang) return OpenWaringForm("还没选中任何配方！");
    const bool isMore = count > currCount;
    if (isZhiZao || count < 1 || (isMore && count > GoodsManager::GetMaxZhiZaoCount(*currPeiFang))) return;
    AudioManager::PlayYinXiao(YinXiao::点击);
    currCount = count;
    LoadCurrPeiFangMsg();
}

void Panel_GoodsZhiZao::DoMove(Action (*carry)(const Action&)) {
    if (isZhiZao) return OpenWaringForm("正在执行制造！");
    if (!currPeiFang) return OpenWaringForm("还没选中任何配方！");
    Action work = GetWork();
    work.goods["金币"] = 1;  // asked for like the others, though it lies in no storage
    comCaiLiao::Carry(*this, carry(work));
}

// --- The work ---

void Panel_GoodsZhiZao::Begin(bool isBatch) {
    if (isZhiZao) return;
    if (Refuses(GetWork())) return;
    isZhiZao = true;
    isXunHuan = isBatch;
    currTotTime = 0;
    LoadCurrPeiFangMsg();
}

void Panel_GoodsZhiZao::OnFrame(float seconds) {
    constexpr float kStep = 0.02f;
    constexpr int kPerStep = 2, kPerBlow = 20;
    if (!isZhiZao || (currTotTime += seconds) < kStep) return;
    currTotTime = 0;
    currJinDu += kPerStep;
    if (currJinDu % kPerBlow == 0) {
        bench->Strike();
        if (currJinDu < kFull) Sound::Play("敲打");  // the last blow has a sound of its own
    }
    if (currJinDu < kFull) return LoadJinDuShow();
    currJinDu = 0;
    DoZhiZao();
}

void Panel_GoodsZhiZao::DoZhiZao() {
    const Action work = GetWork();
    isZhiZao = false;
    Do(work, [&] {
        AudioManager::PlayYinXiao(YinXiao::打造);
        PlayGoodsTiaoDong(work.gained->goods);
    });
    if (isXunHuan && !GetWork().GetRefusal().empty()) {
        isXunHuan = false;
        OpenWaringForm("因不满足制造的条件而停止！");
    }
    isZhiZao = isXunHuan;
    LoadCurrPeiFangMsg();
}

ZhiZao Panel_GoodsZhiZao::GetOrder() const {
    return {currPeiFang, currCount, isUseFeiCuiBaoZhu,
            UserManager::GetUserSetByKey(Setting::物品制造是否启用物品过滤) == "是"};
}

Action Panel_GoodsZhiZao::GetWork() const {
    if (!currPeiFang) return {.refusal = [] { return "还没选中任何配方！"; }};
    return GoodsManager::ZhiZaoGoods(GetOrder());
}
