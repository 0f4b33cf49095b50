// The scene of a battle shows it, and changes nothing in it.
#include "battle/Fire.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <tuple>

#include "battle/Bout.h"
#include "battle/run/PlayRun.h"
#include "catalogues/Skill_BaseManager.h"
#include "core/Random.h"
#include "core/Tints.h"
#include "engine/Canvas.h"
#include "engine/Image.h"
#include "engine/Input.h"
#include "engine/Layout.h"
#include "engine/Stage.h"
#include "game/goods/GoodsCreate.h"
#include "game/player/UserSettings.h"
#include "model/Goods.h"
#include "model/GuaiWu.h"
#include "model/GuanQia.h"
#include "model/Hero.h"
#include "model/Skill.h"
#include "model/TanSuo.h"
#include "ui/AtHub.h"
#include "ui/panels/fire/FireDongZuo.h"
#include "ui/panels/fire/one_hero_prefab.h"
#include "ui/panels/fire/one_shangfu_prefab.h"

namespace {

// Every line of its log: who did what to whom, and when.
std::string Fight(int speed, const std::function<void(TanSuo&)>& fight) {
    Random::Rules().SetSeed(5);
    const auto run = CreateRun({.own = "人类战士,人类法师", .enemies = "狼,狼", .speed = speed, .hasLog = true});
    fight(*run);
    std::string told = Str(run->TResult, " ", run->TTime_once);
    for (const auto* lines : {&run->TFireLogObj->FRecordList_shanghai, &run->TFireLogObj->FRecordList_shoushanghai})
        for (const auto& line : *lines) told += "\n" + line->FResult;
    return told;
}

void Unwatched(TanSuo& run) {
    FireView nobody;
    Fire fire(run, WaveSeed(), nobody);
    PlayWave(fire);
}

void Watched(TanSuo& run) {
    Layout::AddFolder("src/ui");
    Stage::LoadScene("Fire");
    for (int frame = 0; frame < 30 * 600 && run.TResult == 0; ++frame) Stage::Frame(1 / 30.0);
    Stage::Reset();
}

}  // namespace

TEST(Panel_fire, IsNoPartOfTheBattle) {
    for (const int speed : {1, 4}) EXPECT_EQ(Fight(speed, Watched), Fight(speed, Unwatched)) << speed;
}

// A polymorph leaves a unit its name.
TEST(Panel_fire, ShowsWhoHasBecomeASheep) {
    const auto run = CreateRun({.own = "人类法师", .enemies = "狼"});
    run->THeroList_wo[0]->HSkillList_ZhuDong = {Skill_BaseManager::CreateSkill_ZhuDongByName("变羊术", 1)};
    Layout::AddFolder("src/ui");
    Stage::LoadScene("Fire");
    const auto& rows = Stage::Root().Child("Fire/Panel_fire/GameObject_ChangDi/GameObject_Hero").Children();
    const auto isSheep = [&] {
        return std::ranges::any_of(rows, [](const auto& row) {
            return std::ranges::any_of(row->Children(), [](const auto& card) {
                return card->template Get<Image>("Image_heroFace").PicturePath().starts_with("Standing/小动物16205");
            });
        });
    };
    for (int frame = 0; frame < 30 * 60 && !isSheep(); ++frame) Stage::Frame(1 / 30.0);
    EXPECT_TRUE(isSheep());
    Stage::Reset();
}

TEST(FireDongZuo, ALeapIsAimedOnceAndEndsAtHome) {
    FireDongZuo figure;
    figure.Start({.way = {0, -40}, .goes = 0.2f, .returns = 0.2f});
    EXPECT_TRUE(figure.TryAim({.way = {300, 0}, .goes = 0.2f, .stays = 0.1f, .returns = 0.2f}));
    EXPECT_FALSE(figure.TryAim({.way = {-300, 0}, .goes = 0.2f, .returns = 0.2f}));  // at the next target
    figure.Pass(0.25f);
    EXPECT_EQ(figure.Away(), (Vec2{300, 0}));
    EXPECT_EQ(figure.Swing(), 1);
    EXPECT_FLOAT_EQ(figure.ComesBack(), 0.25f);
    figure.Pass(0.26f);
    EXPECT_EQ(figure.Away(), Vec2{});
    EXPECT_FALSE(figure.IsLeaping());
}

// However many come at once: on the unit's card, off its eyes and bars, and never one on another.
TEST(one_shangfu_prefab, EachTextIsReadBeforeItGoes) {
    constexpr Vec2 kCorner = {50, 90};  // of the card
    constexpr Rect kCard = {-14, -60, 364, 286}, kEyes = {110, 82, 116, 44};
    constexpr int kWide = 440, kHigh = 340, kMany = 20;
    const auto play = [&](const std::string& text, int count) {  // how much of each is seen at its best
        Object object("one_shangfu_prefab");
        auto& texts = object.Add<one_shangfu_prefab>();
        for (int i = 0; i < count; ++i)
            texts.Float(Tinted(Str("#0000", i + 10), text), 0.5f, one_shangfu_prefab::Kind::Number);
        std::vector<int> most(size_t(count), 0);
        int astray = 0;
        for (int frame = 0; frame < 120; ++frame) {
            texts.OnFrame(1 / 30.f);
            Canvas canvas(kWide, kHigh, 1);
            canvas.Clear({0, 1, 0});
            canvas.Move(kCorner);
            texts.Draw(canvas);
            std::vector<int> now(size_t(count), 0);
            for (int i = 0; i < kWide * kHigh; ++i) {
                const uint32_t color = canvas.Pixels()[size_t(i)] & 0xFFFFFF;
                const size_t each = (color / 16 - 1) * 10 + color % 16;
                if (color < 16 || each >= now.size()) continue;
                const Vec2 place = Vec2{float(i % kWide), float(i / kWide)} - kCorner;
                ++now[each];
                astray += !kCard.Contains(place) || kEyes.Contains(place);
            }
            for (size_t i = 0; i < now.size(); ++i) most[i] = std::max(most[i], now[i]);
        }
        EXPECT_EQ(astray, 0);
        return most;
    };
    for (const char* text : {"-7", "-165", "-1234", "-122 痛苦诅咒"}) {
        SCOPED_TRACE(text);
        const int whole = play(text, 2)[1];
        const std::vector<int> seen = play(text, kMany);
        EXPECT_GT(*std::ranges::min_element(seen), whole * 0.9f);
    }
}

TEST_F(AtHub, AQuickTapIntoTheNextWaveGetsNoSupplies) {
    Come("麦溪镇");
    const auto run = CreateRun({.own = "人类战士", .enemies = "狼"});
    run->TJinDu_curr = 1;
    run->THeroList_wo[0]->HPrecent_xue = 50;
    Stage::LoadScene("TanSuo");
    Pass(0.1);
    Stage::Root().Get<Button>("TanSuo/Panel_TanSuo/Canvas/Image_content/GameObject_menu/comButton4").OnTap({});
    EXPECT_EQ(run->THeroList_wo[0]->HPrecent_xue, 50);
}

TEST_F(AtHub, ATapMeantForTheRoadBeginsNoBattle) {
    Come("麦溪镇");
    CreateRun({.own = "人类战士", .enemies = "狼"});
    Stage::LoadScene("TanSuo");  // an ambush
    const Object& begin = Stage::Root().Child("TanSuo/Panel_TanSuo/Canvas/Image_content/GameObject_menu/comButton4");
    for (const char* scene : {"TanSuo", "Fire"}) {
        const Vec2 middle = Stage::ToScreen(begin, begin.Size() * 0.5f);
        Input::Press(middle);
        Input::Release(middle);
        EXPECT_EQ(Stage::SceneName(), scene);
        Pass(0.6);
    }
}

TEST_F(AtHub, AFingerBringsTheLastOfEightWavesIntoSight) {
    Come("麦溪镇");
    auto& waves = CreateRun({.own = "人类战士", .enemies = "狼"})->TGuanQiaObj->GRecordList;
    while (waves.size() < 8) waves.push_back(New<GuanQiaRecordModel>({}));
    Stage::LoadScene("TanSuo");
    Pass(1);
    const Object& strip = Stage::Root().Child("TanSuo/Panel_TanSuo/Canvas/Image_content/Scroll View_guanqia");
    const Vec2 middle = Stage::ToScreen(strip, strip.Size() * 0.5f);
    Input::Press(middle);
    Input::Release(middle - Vec2{2000, 0});
    const Object& last = *strip.Child("Viewport/Content").Children().back();
    EXPECT_LE(Stage::ToScreen(last, last.Size()).x, kScreenWidth);
}

// Rows are as high as their figures need: an empty one is low.
TEST_F(AtHub, WhoIsSetBesideSomebodyBetweenTwoWavesStandsThere) {
    Come("麦溪镇");
    const auto heroes = CreateRun({.own = "人类战士,人类战士,人类战士,人类战士", .enemies = "狼"})->THeroList_wo;
    const std::pair<int, int> places[] = {{5, 2}, {5, 3}, {6, 2}, {7, 3}};
    for (size_t i = 0; i < heroes.size(); ++i) std::tie(heroes[i]->HRowNum, heroes[i]->HColNum) = places[i];
    Stage::LoadScene("TanSuo");
    Pass(1);
    const auto& field =
        Stage::Root().Child("TanSuo/Panel_TanSuo/Canvas/Image_content/Image_zhanwei_tansuo_prefab").Children();
    const Object &dragged = *field[field.size() - 2], &other = *field.back();
    const Vec2 point = Stage::ToScreen(dragged, dragged.Size() * 0.5f);
    const float down = Stage::ToScreen(other, other.Size()).y - Stage::ToScreen(dragged, dragged.Size()).y;
    Input::Press(point);
    Input::Release(point + Vec2{0, down});
    EXPECT_EQ(heroes[2]->HRowNum, 7);
}

TEST_F(AtHub, AFewWaitForTheNextWaveAsWholeFigures) {
    Come("麦溪镇");
    for (const auto& [own, folder] : {std::pair{"人类战士", "Standing/"}, {"人类战士,狼,狼,狼,狼,狼", "Fighter/"}}) {
        CreateRun({.own = own, .enemies = "狼"});
        Stage::LoadScene("TanSuo");
        Pass(1);
        const auto& cells =
            Stage::Root().Child("TanSuo/Panel_TanSuo/Canvas/Image_content/Image_zhanwei_tansuo_prefab").Children();
        EXPECT_TRUE(cells.back()->Get<Image>("Image_heroFace").PicturePath().starts_with(folder));
    }
}

TEST_F(AtHub, AFingerOnAHeadMeetsWhoHasIt) {
    Come("麦溪镇");
    CreateRun({.own = "人类战士", .enemies = "狼"});
    const auto meets = [](const Object& unit) {
        const Object& figure = unit.Child("Image_heroFace");
        return Input::TapTargetAt(Stage::ToScreen(figure, {figure.Size().x / 2, figure.Size().y / 5})) == &unit;
    };
    Stage::LoadScene("TanSuo");
    Pass(1);
    EXPECT_TRUE(meets(*Stage::Root()
                           .Child("TanSuo/Panel_TanSuo/Canvas/Image_content/Image_zhanwei_tansuo_prefab")
                           .Children()
                           .back()));
    Stage::LoadScene("Fire");
    Pass(2);  // until the gate is open
    for (const auto& row : Stage::Root().Child("Fire/Panel_fire/GameObject_ChangDi/GameObject_Hero").Children())
        for (const auto& unit : row->Children()) EXPECT_TRUE(meets(*unit));
}

// By his head or by his feet: what counts is how far he was dragged.
TEST_F(AtHub, WhoIsDraggedAsideKeepsHisRow) {
    Come("麦溪镇");
    const auto run = CreateRun({.own = "人类战士", .enemies = "狼"});
    Hero& hero = *run->THeroList_wo[0];
    hero.HRowNum = 7, hero.HColNum = 2;
    const auto drag = [](const Object& unit, float share) {
        const Object& figure = unit.Child("Image_heroFace");
        const Vec2 point = Stage::ToScreen(figure, {figure.Size().x / 2, figure.Size().y * share});
        Input::Press(point);
        Input::Release(point + Vec2{400, 0});
    };
    for (const float share : {0.2f, 0.8f}) {
        SCOPED_TRACE(share);
        Stage::LoadScene("TanSuo");
        Pass(1);
        drag(*Stage::Root()
                  .Child("TanSuo/Panel_TanSuo/Canvas/Image_content/Image_zhanwei_tansuo_prefab")
                  .Children()
                  .back(),
             share);
        EXPECT_EQ(std::pair(hero.HRowNum, hero.HColNum), std::pair(7, share < 0.5f ? 3 : 4));
    }
    Stage::LoadScene("Fire");
    Pass(2);                                                     // until the gate is open
    Tap(Stage::Root().Child("Fire/Panel_fire/Image_showTime"));  // it pauses: nobody is in the middle of a blow
    const auto& rows = Stage::Root().Child("Fire/Panel_fire/GameObject_ChangDi/GameObject_Hero").Children();
    const Object& unit = *rows[6]->Children().at(0);
    const float left = unit.Area().x;
    drag(unit, 0.2f);
    EXPECT_EQ(unit.Parent(), rows[6].get());
    EXPECT_EQ(unit.Area().x, left + 360);
}

// The free rows of one's own side are narrow, not left out.
TEST_F(AtHub, WhoIsDraggedForwardIsSeenToHaveGone) {
    Come("麦溪镇");
    const auto run = CreateRun({.own = "人类战士,人类法师,人类法师", .enemies = "狼"});
    for (size_t i = 0; i < 3; ++i) {
        run->THeroList_wo[i]->HRowNum = i == 0 ? 5 : 7;
        run->THeroList_wo[i]->HColNum = 3 + int(i) / 2;
    }
    Stage::LoadScene("Fire");
    Pass(2);
    Tap(Stage::Root().Child("Fire/Panel_fire/Image_showTime"));
    const auto& rows = Stage::Root().Child("Fire/Panel_fire/GameObject_ChangDi/GameObject_Hero").Children();
    const Object &front = *rows[4]->Children().at(0), &dragged = *rows[6]->Children().at(0),
                 &other = *rows[6]->Children().at(1);
    EXPECT_EQ(other.Area().y - front.Area().y, 800);
    const Vec2 point = Stage::ToScreen(dragged, dragged.Size() * 0.5f);
    Input::Press(point);
    Input::Move(point + Vec2{0, 100});
    Pass(1);
    const Vec2 now = Stage::ToScreen(dragged, dragged.Size() * 0.5f);  // though the field has moved
    EXPECT_NEAR(now.x, point.x, 1);
    EXPECT_NEAR(now.y, point.y + 100, 1);
    Input::Release(point + Vec2{0, 100});
    Pass(1);
    const float stood = dragged.Area().y;
    Input::Press(point);
    Input::Move(point - Vec2{0, 400});
    Pass(1);
    Input::Release(point - Vec2{0, 400});
    Pass(1);
    EXPECT_LT(dragged.Area().y, stood);
    const Object* row = dragged.Parent();
    Input::Press(Stage::ToScreen(dragged, dragged.Size() * 0.5f));
    Input::Move({point.x, point.y + 900});
    Input::Cancel();  // the finger is lost: he comes home
    Pass(1);
    EXPECT_EQ(dragged.Parent(), row);
}

// The field goes back while he is held, so that all places are seen. It must not do so under the finger, and his feet
// go where that goes.
TEST_F(AtHub, WhoIsPutOntoAPlaceBesideHisOwnStandsThere) {
    Come("麦溪镇");
    for (const auto& [down, right] : {std::pair{-1, 0}, {1, 0}, {0, -1}, {0, 1}, {-1, 1}, {1, -1}}) {
        const auto run = CreateRun({.own = "人类战士,人类盗贼", .enemies = "狼"});
        run->THeroList_wo[0]->HRowNum = 5, run->THeroList_wo[0]->HColNum = 2;
        run->THeroList_wo[1]->HRowNum = 7, run->THeroList_wo[1]->HColNum = 2;
        Stage::LoadScene("Fire");
        Pass(2);
        Tap(Stage::Root().Child("Fire/Panel_fire/Image_showTime"));
        const Object& field = Stage::Root().Child("Fire/Panel_fire/GameObject_ChangDi");
        const auto& hero = field.Child("GameObject_Hero").Children()[6]->Children().at(0)->Get<one_hero_prefab>();
        const auto top = [&](int row) {
            return FireZhanWei::AreaOf(row, 1).y +
                   field.Child("GameObject_Map").Children()[size_t(row - 1)]->Offset().y;
        };
        const Vec2 feet = {168, 210}, head = {168, -100};
        const Vec2 point = Stage::ToScreen(hero.GetObject(), head);
        Input::Press(point);
        Input::Move(point + Vec2{0, 45});
        Pass(1);
        const Vec2 way = {360.f * float(right), top(7 + down) - top(7)}, end = point + way * field.Scale();
        Input::Move(end);
        Pass(0.1);
        const Vec2 ring = Stage::ToScreen(field, hero.ZhanWei().Foot() + way),
                   stands = Stage::ToScreen(hero.GetObject(), feet);
        EXPECT_NEAR(stands.x, ring.x, 2);
        EXPECT_NEAR(stands.y, ring.y, 2);
        Input::Release(end);
        EXPECT_EQ(std::pair(hero.GetUnit().row, hero.GetUnit().column), std::pair(7 + down, 2 + right));
    }
}

TEST_F(AtHub, AFingerTakesWhoStrikesOnceHeHasStruck) {
    Come("麦溪镇");
    CreateRun({.own = "人类战士", .enemies = "狼"});
    Stage::LoadScene("Fire");
    Pass(0.1);
    const auto& rows = Stage::Root().Child("Fire/Panel_fire/GameObject_ChangDi/GameObject_Hero").Children();
    const auto& hero = rows[4]->Children().at(0)->Get<one_hero_prefab>();
    for (int frame = 0; frame < 300 && hero.Away().y > -100; ++frame) Stage::Frame(1 / 30.0);
    const Vec2 point = Stage::ToScreen(hero.GetObject(), hero.GetObject().Size() * 0.5f);
    Input::Press(point);
    Input::Release(point + Vec2{0, 200});
    EXPECT_EQ(hero.GetUnit().row, 5);
    Input::Press(point);
    Input::Move(point + Vec2{0, 100});
    EXPECT_FALSE(hero.IsDragged());
    for (int frame = 0; frame < 12; ++frame) Stage::Frame(1 / 30.0);
    EXPECT_TRUE(hero.IsDragged());  // though the finger rests
    EXPECT_NEAR(Stage::ToScreen(hero.GetObject(), hero.GetObject().Size() * 0.5f).y, point.y + 100, 2);
    Input::Release(point + Vec2{0, 200});
    EXPECT_EQ(hero.GetUnit().row, 6);
}

TEST_F(AtHub, WhoWaitsBehindAnotherLeavesHisBarsFree) {
    Come("麦溪镇");
    const auto run = CreateRun({.own = "人类战士,人类牧师,人类法师,人类盗贼", .enemies = "狼"});
    for (int i = 0; i < 4; ++i)
        run->THeroList_wo[size_t(i)]->HRowNum = 5 + i, run->THeroList_wo[size_t(i)]->HColNum = 3;
    Stage::LoadScene("TanSuo");
    Pass(1);
    const auto& cells =
        Stage::Root().Child("TanSuo/Panel_TanSuo/Canvas/Image_content/Image_zhanwei_tansuo_prefab").Children();
    for (size_t i = cells.size() - 3; i < cells.size(); ++i) {
        const Object &bar = cells[i - 1]->Child("comSlider_lan"), &figure = cells[i]->Child("Image_heroFace");
        EXPECT_GE(Stage::ToScreen(figure, {}).y, Stage::ToScreen(bar, bar.Size()).y);
        EXPECT_GT(figure.Size().y, 240);
    }
}

TEST_F(AtHub, AQuickRetreatIsSettledOnce) {
    Come("麦溪镇");
    const auto run = CreateRun({.own = "人类战士", .enemies = "狼"});
    run->TJinDu_curr = 1;
    run->THeroList_wo[0]->HPrecent_xue = 50;  // supplies are about to come
    Stage::LoadScene("TanSuo");
    for (const char* button : {"Panel_TanSuo/Canvas/Image_content/GameObject_menu/comButton1",
                               "Panel_sureForm/Canvas/Image_content/comButton1"}) {
        Pass(0.3);
        Stage::Root().Get<Button>(Str("TanSuo/", button)).OnTap({});
    }
    Pass(1);
    EXPECT_EQ(run->TResult, 2);
    EXPECT_EQ(run->THeroList_wo[0]->HPrecent_xue, 50);
}

TEST_F(AtHub, ThoseWhoAllLieThereAreBeaten) {
    Come("麦溪镇");
    const auto run = CreateRun({.own = "人类战士", .enemies = "狼"});
    run->THeroList_wo[0]->HIsSiWang = 1;
    run->THeroList_wo[0]->HPrecent_xue = 0;
    Stage::LoadScene("TanSuo");
    Pass(1);
    Tap(Stage::Root().Child("TanSuo/Panel_TanSuo/Canvas/Image_content/GameObject_menu/comButton4"));
    Pass(8);
    EXPECT_EQ(run->TResult, TanSuo::战败);
}

TEST_F(AtHub, ACountdownGoesOnFromWhereItWasStopped) {
    Come("麦溪镇");
    UserManager::SaveUserSet(Setting::探索等待秒数, "6");
    UserManager::SaveUserSet(Setting::探索自动战斗, "开启");
    CreateRun({.own = "人类战士", .enemies = "狼"});
    Stage::LoadScene("TanSuo");
    Pass(3.2);
    Object& countdown = Stage::Root().Child("TanSuo/Panel_TanSuo/Canvas/Image_content/Image_daojishi");
    Tap(countdown);
    EXPECT_EQ(UserManager::GetUserSetByKey(Setting::探索自动战斗), "关闭");
    Pass(9);
    EXPECT_EQ(Stage::SceneName(), "TanSuo");
    Tap(countdown);
    Pass(3);
    EXPECT_EQ(Stage::SceneName(), "Fire");
}

TEST_F(AtHub, ACountdownRestsForTheQuestionWhetherToLeaveAndForNothingElse) {
    Come("麦溪镇");
    UserManager::SaveUserSet(Setting::探索自动战斗, "开启");
    CreateRun({.own = "人类战士", .enemies = "狼"});
    Stage::LoadScene("TanSuo");
    Tap(Stage::Root().Child("TanSuo/Panel_TanSuo/Canvas/Image_content/GameObject_menu/comButton1"));
    Pass(20);
    EXPECT_EQ(Stage::SceneName(), "TanSuo");
    Tap(Stage::Root().Child("TanSuo/Panel_sureForm/Canvas/com_background_content/Image_close"));
    Stage::Root().Get<BaseMonoBehaviour>("TanSuo/Panel_TanSuo").OpenMessageForm_long("读着");
    Pass(20);
    EXPECT_EQ(Stage::SceneName(), "Fire");
}

TEST_F(AtHub, ABeastIsRaisedAlsoWhileItsHunterLiesThere) {
    Come("麦溪镇");
    UserManager::SaveUserSet(Setting::探索自动战斗, "关闭");
    currCunDang.list_goods_baoguo = {GoodsManager::CreateGoodsObjByGNameBase("神圣之水", 9)};
    const auto run = CreateRun({.own = "兽人猎人,狼", .enemies = "狼"});
    Hero &hunter = *run->THeroList_wo[0], &beast = *run->THeroList_wo[1];
    hunter.HChongWuId = beast.HId;
    beast.HGuaiWuType = GuaiWu::编外;
    hunter.HIsSiWang = beast.HIsSiWang = 1;
    Stage::LoadScene("TanSuo");
    Pass(1);
    for (const auto& [place, left] : {std::pair{1, 8}, {0, 7}}) {
        const auto& cells =
            Stage::Root().Child("TanSuo/Panel_TanSuo/Canvas/Image_content/Image_zhanwei_tansuo_prefab").Children();
        Tap(*cells[cells.size() - 2 + size_t(place)]);
        Tap(*Stage::Root().Child("TanSuo/Panel_HeroMsg/Canvas/Image_content/Image_menu").Children()[0]);
        EXPECT_EQ(currCunDang.list_goods_baoguo[0]->GCount, left);
    }
}

// Its own side stands already when the enemy turns out to be nobody.
TEST_F(AtHub, TellsWhyABattleCouldNotBeFought) {
    Come("麦溪镇");
    CreateRun({.own = "人类战士", .enemies = "狼"})->THeroList_di = {nullptr};
    Stage::LoadScene("Fire");
    Pass(1);
    EXPECT_EQ(Stage::SceneName(), "Main");
    const Object& message = Stage::Root().Child("Main/Panel_showMessage_more");
    EXPECT_TRUE(message.IsShown());
    EXPECT_NE(message.Get<Label>("Canvas/Image_content/comScrollText/Viewport/Content").Text().find("没能打起来"),
              std::string::npos);
}
