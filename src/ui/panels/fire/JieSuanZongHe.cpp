// The settlement's summary: the chest, the company, and what there is to tell.
#include <algorithm>
#include <cmath>
#include <numbers>
#include <utility>

#include "battle/Fire.h"
#include "battle/run/JieSuan.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "engine/Slider.h"
#include "engine/Stage.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsGuoLv.h"
#include "game/heroes/HeroProgress.h"
#include "game/heroes/HeroRoster.h"
#include "game/player/UserSettings.h"
#include "model/FireModel.h"
#include "model/Goods.h"
#include "model/GuanQia.h"
#include "model/Hero.h"
#include "model/Hero_save.h"
#include "model/TanSuo.h"
#include "ui/framework/cells/one_goodsshow_prefab.h"
#include "ui/panels/fire/Panel_fireJieSuan.h"
#include "ui/panels/fire/one_hero_prefab.h"
#include "ui/panels/goods/Panel_GoodsMsg.h"
#include "ui/panels/heroes/Panel_HeroMsg.h"

namespace {

void SetColumns(Object& content, int most) {
    const int count = int(content.Children().size()), rows = (count + most - 1) / most;
    Box box = content.GetBox();
    box.columns = rows == 0 ? most : (count + rows - 1) / rows;  // as many in each
    content.SetBox(box);
}

constexpr float kHigh = 420, kHighWhole = 634;  // cells of heads, and of whole figures

struct Lines {
    int columns;
    float scale;
};

// The company stands in as many columns as let it be largest, or in all of them at the least size.
Lines Arranged(int count, float high, Vec2 room, float least) {
    constexpr float kWide = 354, kBetween = 14, kAbove = 90, kLargest = 2.2f;
    constexpr int kColumns = 5;
    const int most = std::max(2, (count + kColumns - 1) / kColumns);  // rows
    Lines lines = {kColumns, least};
    for (int each = 1; each <= kColumns; ++each) {
        const int rows = (count + each - 1) / each;
        const float fits =
            std::min(room.x / (kWide * float(each)), room.y / ((high + kBetween) * float(rows) + kAbove));
        const bool isFull = (each - 1) * rows < count;  // it takes all these columns
        if (fits <= std::max(least, lines.scale) || !isFull || rows > most) continue;
        lines = {each, std::min(fits, kLargest)};
    }
    return lines;
}

void SetSize(Object& cell, float size) {
    Box box = cell.GetBox();
    box.width = box.height = size;
    cell.SetBox(box);
}

// Few gains lie there large.
void Arrange(Object& content) {
    const bool areFew = content.Children().size() <= 10;
    const float size = areFew ? 300 : 224;
    for (const auto& cell : content.Children()) {
        SetSize(*cell, size);
        if (Object* shown = cell->Find("one_goodsshow_prefab")) SetSize(*shown, size);
    }
    SetColumns(content, areFew ? 5 : 7);
}

std::string GetJieGuo(const TanSuo& run) {
    if (run.TResult == TanSuo::胜利) return Navy("取得了胜利");
    return Red(run.TResult == TanSuo::撤退 ? "选择了中途撤退" : "落败了");
}

}  // namespace

void Panel_fireJieSuan::LoadPanel_zonghe() {
    text_jieguo->SetText(
        Str("<size=52>在《", Crimson(run->TGuanQiaObj->GName), "》的战斗中</size>\n", GetJieGuo(*run)));
    std::string text = Rust(bol_isEnd ? "本次探索总时长 " : "本次战斗时长  ",
                            Blue(bol_isEnd ? run->TTime_tot : run->TTime_once), " 秒");
    text += run->TJieSuanMsg;
    int jingYan = 0, sold = 0;
    for (const auto& hObj : run->THeroList_wo) jingYan += JingYanOf(*hObj);
    Guard("加载战利品", [&] { sold = LoadZhanLiPin(); });
    if (jingYan > 0) text += Str("\n", Olive("一共获得 ", Blue(jingYan), " 经验"));
    if (sold > 0) text += Str("\n", Green("通过自动贩卖获得了 ", Blue(sold), " 金币"));
    text_msg->setCurrTextShow(text);
    shownFor = Stage::HasMotion() ? 0 : kLasts;
}

int Panel_fireJieSuan::JingYanOf(const Hero& hObj) const {
    const auto* earned = run->TDicList_HeroJingYan.Find(hObj.HId);
    return !earned ? 0 : bol_isEnd ? (*earned)->HJingYan_all : (*earned)->HJingYan_single;
}

// Who has learnt something; where nobody has, all stand there. Whole figures are shown where they have room; what else
// has more rows than two is scrolled through.
void Panel_fireJieSuan::LoadDuiWu() {
    constexpr float kTwoRows = 960, kLeast = 0.85f;  // smaller ones can't be read
    members.clear();
    XiaoHuiAllChildObj_fromPool(*tran_duiwu);
    XiaoHuiAllChildObj_fromPool(*tran_content_budui);
    std::vector<Ref<Hero>> company;
    for (const auto& hObj : run->THeroList_wo)
        if (JingYanOf(*hObj) > 0) company.push_back(hObj);
    const bool hasLearnt = !company.empty();
    if (!hasLearnt) company.assign(run->THeroList_wo.begin(), run->THeroList_wo.end());

    const Vec2 room = tran_duiwu->Parent()->Size();
    Lines lines = Arranged(int(company.size()), kHighWhole, room, kLeast);
    const bool isWhole = lines.scale > kLeast;
    if (!isWhole) lines = Arranged(int(company.size()), kHigh, room, 1);
    Object& content = hasLearnt ? *tran_content_budui : *tran_duiwu;
    for (const auto& hObj : company) {
        Object& cell = isWhole ? CreateGameObj_fromPool("Prefabs/Fire/one_duiyuan_whole_prefab", content)
                               : CreateGameObj_fromPool("Prefabs/Fire/one_duiyuan_prefab", content);
        isWhole ? LoadWhole(cell, *hObj) : LoadHead(cell, *hObj);
        LoadFigure(cell, *hObj, hasLearnt);
        if (hasLearnt) LoadDuiYuan(cell, hObj);
    }
    SetColumns(content, lines.columns);
    (hasLearnt ? tran_budui : tran_duiwu)->SetScale(lines.scale);
    Object& view = *tran_content_budui->Parent();
    Box box = view.GetBox();
    box.maxHeight = isWhole ? room.y / lines.scale : kTwoRows;
    view.SetBox(box);
}

// What they have been through: winners raise their arms, who has lost sits on the ground, who fell lies there.
void Panel_fireJieSuan::LoadWhole(Object& cell, const Hero& hObj) {
    constexpr float kFoot = 500, kCheering = 1.25f;  // so much higher are pictures with arms above heads
    const bool isSiWang = hObj.HIsSiWang == 1, cheers = run->TResult == TanSuo::胜利 && !isSiWang;
    auto& figure = cell.Get<Image>("Image_heroFace");
    SetImageShow(figure,
                 isSiWang ? one_hero_prefab::BodyOf(hObj) : Str(cheers ? "Cheering/" : "Sitting/", hObj.HImg_face));
    one_hero_prefab::PutOnGround(figure, kFoot, cheers ? kCheering * kFoot : kFoot, isSiWang);
}

void Panel_fireJieSuan::LoadHead(Object& cell, const Hero& hObj) {
    constexpr float kHangs = -7;  // nobody looks up after a defeat
    SetImageShow(cell.Get<Image>("Image_heroFace"), "Hero_Face/" + hObj.HImg_face);
    cell.Child("Image_heroFace").SetRotation(run->TResult == TanSuo::胜利 ? 0 : kHangs);
    cell.Child("Image_siwang").SetActive(hObj.HIsSiWang == 1);
}

// One after the other: the field makes room, the medal is stamped on its ribbon, the lid opens, the gains pop up, the
// company comes, glad when it has won, and its experience fills. Who has gained a level comes to stand in the light.
void Panel_fireJieSuan::ShowAt(float seconds) {
    constexpr float kPi = std::numbers::pi_v<float>, kLidHeight = 150, kHop = 70;
    const auto share = [seconds](float from, float to) { return std::clamp((seconds - from) / (to - from), 0.f, 1.f); };
    shownFor = seconds;
    img_changjing->GetObject().SetAlpha(share(-0.05f, 0.1f));
    img_jieguo->GetObject().SetScale(0.6f + 0.4f * share(0, 0.14f));
    img_jieguo->GetObject().SetAlpha(share(0, 0.08f));
    img_huizhang->GetObject().SetScale(1 + 1.2f * (1 - share(0.06f, 0.2f)));
    img_huizhang->GetObject().SetAlpha(share(0.06f, 0.12f));
    img_guangmang->GetObject().SetAlpha(share(0.16f, 0.5f));
    img_ditan->GetObject().SetAlpha(share(0.1f, 0.3f));
    tran_zhanlipin->SetAlpha(seconds < 0.16f ? 0 : 1);  // at once: what is transparent shows what lies behind its parts
    tran_gai->SetOffset({0, kLidHeight * (1 - share(0.2f, 0.32f))});
    const auto& gains = tran_content_zhanlipin->Children();
    for (size_t i = 0; i < gains.size(); ++i) {
        const float from = 0.28f + 0.15f * float(i) / float(gains.size());
        gains[i]->SetScale(share(from, from + 0.1f));
    }
    if (gold) {
        const int money = bol_isEnd ? run->TMoney_get : run->TMoney_get_temp;
        gold->GCount = std::max(1, Round(float(money) * share(0.3f, 0.55f)));
        gains[0]->Get<one_goodsshow_prefab>().LoadGoodsShow(gold);
    }
    const auto& company = (members.empty() ? tran_duiwu : tran_content_budui)->Children();
    for (size_t i = 0; i < company.size(); ++i) {
        const float from = 0.4f + 0.15f * float(i) / float(company.size());
        company[i]->SetAlpha(seconds < from ? 0 : 1);
        if (run->TResult == TanSuo::胜利)
            company[i]->Child("Image_heroFace").SetOffset({0, -kHop * std::sin(kPi * share(from, from + 0.25f))});
    }
    for (const Member& member : members) {
        const float filled = member.before + member.gained * share(0.5f, 0.75f);
        const float light = member.hasShengJi ? share(0.65f, kLasts) : 0;
        member.cell->Get<Slider>("Image_jingyan/comSlider_jingyan").SetValue(filled > 100 ? filled - 100 : filled);
        for (const char* part : {"Image_shengji", "Image_jiantou"}) {
            member.cell->Child(part).SetActive(light > 0);
            member.cell->Child(part).SetAlpha(light);
        }
    }
    Stage::LookChanged();
}

// Everybody wears the colour of its rank.
void Panel_fireJieSuan::LoadFigure(Object& cell, const Hero& hObj, bool hasLearnt) {
    const bool isSiWang = hObj.HIsSiWang == 1;
    const Color color = isSiWang ? Color{0.36f, 0.35f, 0.33f} : RankColor(hObj.HPinJie);
    cell.Get<Image>("Image_heroFace").SetMood(isSiWang ? "Shut" : run->TResult == TanSuo::胜利 ? "Glad" : "Sad");
    cell.Get<Image>("Image_heroFace").SetTint(isSiWang ? Color{0.55f, 0.55f, 0.58f} : Color());
    cell.Get<Image>("Image_toubu").SetTint(color);
    cell.Get<Label>("Image_name/comText").SetText(Tinted(MyTool::GetColorByPinZhi(hObj.HPinJie), hObj.HName));
    cell.Get<Label>("Image_jingyan/Image_dengji/comText").SetText(Blue("L", hObj.HLevel));
    cell.Child("Image_jingyan/comSlider_jingyan").SetActive(hasLearnt);
}

// Who stands higher than before stands in the light.
void Panel_fireJieSuan::LoadDuiYuan(Object& cell, const Ref<Hero>& fighter) {
    const Hero& hObj = *fighter;
    const int jingYan = JingYanOf(hObj);
    cell.Get<Label>("Image_jingyan/comSlider_jingyan/comText").SetText(Str("+", jingYan, "<size=30> 经验</size>"));

    // At the end the roster has it already. Who fought for practice may be an entrant of long ago.
    const auto save = bol_isEnd && !IsForPractice(*run->TGuanQiaObj) ? HeroManager::GetHeroSaveById(hObj.HId) : nullptr;
    MyOnClick(cell, [this, fighter] { Open<Panel_HeroMsg>().LoadHeroMsg(fighter); });
    const auto share = [](int points, int level) {
        return std::min(100.f, 100 * float(points) / float(HeroManager::GetMaxJingYan(level)));
    };
    const int before = hObj.HJingYan + (*run->TDicList_HeroJingYan.Find(hObj.HId))->HJingYan_all - jingYan;
    Member member{&cell, share(before, hObj.HLevel)};
    member.gained = share(before + jingYan, hObj.HLevel) - member.before;
    member.hasShengJi = save && save->HLevel > hObj.HLevel;
    if (member.hasShengJi) member.gained = 100 - member.before + share(save->HJingYan, save->HLevel);
    if (member.hasShengJi) cell.Get<Label>("Image_jingyan/Image_dengji/comText").SetText(Blue("L", save->HLevel));
    members.push_back(member);
}

int Panel_fireJieSuan::LoadZhanLiPin() {
    const int money = bol_isEnd ? run->TMoney_get : run->TMoney_get_temp;
    const bool isAllShown = UserManager::GetUserSetByKey(Setting::是否显示被过滤的物品) == "是";
    int sold = 0;
    XiaoHuiAllChildObj_fromPool(*tran_content_zhanlipin);
    gold = money > 0 ? GoodsManager::CreateGoodsObjByMoney(money) : nullptr;
    if (gold)
        CreateGameObj_fromPool("Prefabs/Main/one_goodsshow_prefab", *tran_content_zhanlipin)
            .Get<one_goodsshow_prefab>()
            .LoadGoodsShow(gold);
    for (const auto& gObj : bol_isEnd ? run->TListZhanLiPin : run->TListZhanLiPin_temp) {
        const bool isTaken = GoodsManager::CheckIsKept(gObj);
        if (!isTaken && bol_isEnd) sold += gObj->GObj_base->GJiaZhi * gObj->GCount;
        if (isTaken || isAllShown) AddZhanLiPin(gObj, isTaken);
    }
    Arrange(*tran_content_zhanlipin);
    tran_zhanlipin->SetActive(!tran_content_zhanlipin->Children().empty());
    return sold;
}

void Panel_fireJieSuan::AddZhanLiPin(const Ref<Goods>& gObj, bool isTaken) {
    constexpr int kGlows = 4;
    Object& cell = CreateGameObj_fromPool("Prefabs/Fire/one_zhanlipin_prefab", *tran_content_zhanlipin);
    Object& shown = cell.Child("one_goodsshow_prefab");
    shown.Get<one_goodsshow_prefab>().LoadGoodsShow(gObj);
    for (const auto& part : shown.Children()) part->SetAlpha(isTaken ? 1 : 0.5f);
    cell.Child("Image_cha").SetActive(!isTaken);
    cell.Child("Image_guang").SetActive(isTaken && gObj->GPinZhi >= kGlows);
    cell.Get<Image>("Image_guang")
        .SetTint(MyTool::ChangeColor(MyTool::GetColorByPinZhi(gObj->GPinZhi, MyTool::kLight)));
    MyOnClick(shown, [this, gObj] { OpenGoodsMsg(*this, gObj); });
}
