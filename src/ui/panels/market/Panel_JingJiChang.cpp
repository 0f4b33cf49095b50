#include "ui/panels/market/Panel_JingJiChang.h"

#include <algorithm>

#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "core/Numbers.h"
#include "core/Tints.h"
#include "game/heroes/HeroNames.h"
#include "game/player/DaoJiShiManager.h"
#include "game/world/JingJiChangModelManager.h"
#include "model/Hero.h"
#include "model/Hero_save.h"
#include "model/JingJiChangModel.h"
#include "ui/look/Townsfolk.h"
#include "ui/panels/heroes/Panel_HeroMsg.h"
#include "ui/panels/heroes/Panel_HeroSelect.h"
#include "ui/panels/main/Panel_Main.h"
#include "ui/panels/market/Panel_ShiLiDuiHuan.h"

namespace {

const Register<Panel_JingJiChang> registered;

using namespace JingJiChangModelManager;

// A place on the sand, by the middle of its feet. Null: a free one.
Object& PutHero(Object& sand, const Ref<Hero>& hero, Vec2 foot, float width) {
    constexpr float kName = 84, kTall = 1.15f;
    const float high = kTall * width;
    Object& cell = BaseMonoBehaviour::CreateGameObj_fromPool("Prefabs/Main/one_jingjihero_prefab", sand);
    cell.SetBox({.left = foot.x - width / 2, .top = foot.y - high, .width = width, .height = high + kName});
    cell.Child("Image_add").SetActive(!hero);
    cell.Child("Image_hero").SetActive(bool(hero));
    for (const char* part : {"name", "level"}) cell.Child(part).SetActive(bool(hero));
    if (!hero) return cell;
    cell.SetName(hero->HName);
    cell.Get<Image>("Image_hero").SetPicture("Standing/" + hero->HImg_face);
    const std::string name = HeroManager::GetHeroShowName(*hero, false);
    cell.Get<Label>("name/Image/comText")
        .SetText(MyTool::Replace(name, hero->HName, Townsfolk::NameInLines(hero->HName)));
    cell.Get<Label>("level/Image/comText").SetText(Str(Blue("L", hero->HLevel)));
    return cell;
}

}  // namespace

void Panel_JingJiChang::LoadJingJiChang(const std::string& jName_, const std::string& jType) {
    jName = jName_;
    currJType = jType.empty() ? "1V1" : jType;
    GetJingJiChangModelByJName(jName, true);  // a new season begins with a look
    text_title->SetText(jName);
    class_jType->LoadButtonGroup([this](const std::string& chosen) {
        AudioManager::PlayYinXiao(YinXiao::翻书重);
        currJType = chosen;
        LoadShow();
    });
    class_jType->SetBtnActive(currJType);
    MyOnClick(*btn_duihuan, [this] {
        Open<Panel_ShiLiDuiHuan>().LoadShILiDuiHuan_JingJiChang(jName, [this] { LoadJingJiChang(jName); });
    });
    MyOnClick(*tran_btn_tiaozhan, [this] { Beside<Panel_Main>().DoFire_forJingJiChang(jName, currJType); });
    LoadShow();
}

void Panel_JingJiChang::LoadShow() {
    const JingJiChangModel& arena = *GetJingJiChangModelByJName(jName, false);
    const ChangCiModel& contest = *arena.JList_ChangCi.Find(&ChangCiModel::JType, currJType);
    LoadMainMessage(arena);
    LoadCurrTypeMessage(arena, contest);
    LoadHeroListWo(arena, contest);
    LoadHeroListDi(contest);
}

void Panel_JingJiChang::LoadMainMessage(const JingJiChangModel& arena) {
    const int days = Round(DaoJiShiManager::GetDaoJiShiMinutesByKey(jName + "_竞技场"));
    text_level->SetText(Str("本竞技场目标等级：", Blue(arena.JLevel)));
    text_days->SetText(Str("距离下次重置时间剩余 ", Blue(days), " 天"));
    text_score->SetText(Str("您在本竞技场的总积分为：", Blue(arena.JScore)));

    const int entrants = GetBaoMingCount(arena), fee = entrants * kBaoMingFei;
    Action entry = DoBaoMing(jName, fee);
    entry.refusal = [=] { return entrants == 0 ? "还没有人参加竞技" : ""; };
    tran_btn_baoming->GetObject().SetActive(IsOpen(arena));
    tran_btn_baoming->LoadAction(entry, [=, this] {
        if (Refuses({.refusal = entry.refusal})) return;
        AskAndDo(Str("报名后", Red("将不能再调整参赛人员"), "，确定", Red("现在就报名"), "吗？\n当前参战人数 ",
                     Blue(entrants), "，共花费报名费 ", Red(fee)),
                 entry, [this] {
                     AudioManager::PlayYinXiao(YinXiao::打造);
                     OpenWaringForm("报名成功，快去完成挑战吧！", kDone);
                 });
    });
}

void Panel_JingJiChang::LoadCurrTypeMessage(const JingJiChangModel& arena, const ChangCiModel& contest) {
    constexpr size_t kLines = 8;
    text_changci->SetText(Str("当前场次：", Blue(contest.JChangCi)));
    text_jiangli->SetText(Str("奖励积分：", Blue(contest.JScore_base)));
    text_showMsg->SetText(Str("      这里是", jName, jName.ends_with("竞技场") ? "" : "竞技场",
                              "，您可以安排您或您的随从参与挑战。"
                              "\n      指派一名随从参与挑战，不得使用任何的卷轴、药品、阵法以及可能的局外加成。"
                              "\n      初始战斗位置随机，每次调整将保留战斗位置。\n      战斗失败后将无法继续挑战"));
    std::string results;
    const auto& log = contest.JResultList;
    for (size_t i = 0; i < std::min(kLines, log.size()); ++i) results += Str(i ? "\n" : "", log[log.size() - 1 - i]);
    text_result->SetText(results);

    tran_btn_tiaozhan->GetObject().SetActive(CanTiaoZhan(arena, contest));
}

void Panel_JingJiChang::LoadHeroListWo(const JingJiChangModel& arena, const ChangCiModel& contest) {
    XiaoHuiAllChildObj_fromPool(*tran_content_hero_wo);
    const int places = contest.JCount_xianzhi;
    const bool isOpen = IsOpen(arena);
    for (int i = 0; i < places; ++i) {
        const bool isTaken = i < int(contest.JHeroList_wo.size());
        if (!isTaken && !isOpen) return;
        const auto hero = isTaken ? contest.JHeroList_wo[size_t(i)] : nullptr;
        const float step = places > 3 ? 380 : 520;
        Object& cell =
            PutHero(*tran_content_hero_wo, hero, {972 + step * (float(i) - float(places - 1) / 2), 355}, 312);
        MyOnClick(cell, [=, this] { hero ? OpenHero(hero, isOpen) : SelectHero(); });
    }
}

// Their leader stands in the middle.
void Panel_JingJiChang::LoadHeroListDi(const ChangCiModel& contest) {
    static constexpr struct {
        Vec2 foot;
        float width;
    } kPlaces[] = {{{972, 590}, 560}, {{530, 480}, 330}, {{1414, 480}, 330}, {{180, 430}, 330}, {{1764, 430}, 330}};
    XiaoHuiAllChildObj_fromPool(*tran_content_hero_di);
    for (size_t i = 0; const auto& hero : contest.JHeroList_di) {
        const auto& [foot, width] = kPlaces[i++];
        MyOnClick(PutHero(*tran_content_hero_di, hero, foot, width), [=, this] { OpenHero(hero, false); });
    }
}

void Panel_JingJiChang::SelectHero() {
    const auto enter = [this](const Ref<Hero>& hero) {
        AddJingJiHero(jName, currJType, hero);
        AudioManager::PlayYinXiao(YinXiao::打造);
    };
    Open<Panel_HeroSelect>().LoadHeroSelect(GetHeroListForBaoMing(*GetJingJiChangModelByJName(jName, false)), enter,
                                            "没有可以参赛的随从\n每人只能参加一项，雇佣兵不算");
}

void Panel_JingJiChang::OpenHero(const Ref<Hero>& hero, bool canLeave) {
    Panel_HeroMsg::Menu menu;
    if (canLeave) menu["移除"] = Red("移 除");
    Open<Panel_HeroMsg>().LoadHeroMsg(hero, menu, [=, this](const std::string& chosen) {
        if (chosen == "调整技能") Change<&CunDang::list_jingjichang>();  // he fights as his sheet says
        if (chosen != "移除") return;
        DelJingJiHero(jName, currJType, hero->HId);
        AudioManager::PlayYinXiao(YinXiao::打造);
    });
}
