// A battle's time: what happens in a tick, and when it is over.
#include "battle/Fire.h"

#include <cmath>

#include "battle/CeShi.h"
#include "core/MyTool.h"
#include "engine/Log.h"
#include "game/world/GuanQiaMuBiao.h"
#include "model/GuanQia.h"
#include "model/TanSuo.h"

namespace {
constexpr int kTicks = 30;    // a second of game time
constexpr int kDeepest = 60;  // effects within effects
}  // namespace

Fire::Fire(TanSuo& run, uint32_t seed, FireView& view) : run(run), view(view) {
    dice.SetSeed(seed);
    const Random::Instead draws(dice);
    SetUp();
    Later(kOpeningSeconds, [this] { BeginFire(); });
}

Fire::Result Fire::Tick() {
    if (result != Result::Fighting) return result;
    const Random::Instead draws(dice);
    ++tick;
    Tasks::Task task;
    while (result == Result::Fighting && tasks.Next(tick, task)) Guard("战斗任务", task);
    if (isFire) {
        const int step = run.TSuDu_curr + 1;  // sixtieths of battle time: 2 to 5
        sixtieths += step;
        TickClocks();
        for (size_t i = 0; i < board.All().size() && isFire; ++i) {
            Unit& unit = *board.All()[i];
            Guard(unit.label, [&] { unit.Tick(step); });
        }
        board.TickLeft(step);
    }
    board.ClearLeft();
    if (std::exchange(isTestDue, false)) CheckAndTryEndFire();
    if (view.IsWatching())
        for (Unit* unit : board.All())
            if (std::exchange(unit->isChanged, false)) view.Changed(*unit);
    return result;
}

void Fire::TickClocks() {
    const int step = run.TSuDu_curr + 1;
    if (clock_300.Rings(step)) {
        for (const Side side : {Side::敌, Side::我}) legion.AddJunTuanQiLiByGuanXi(side, 1);
        yuanBing.TryAddOneYuanBing();
    }
    if (clock_1.Rings(step)) {
        ++currTotFireTime;
        TireMatch();
        xuePing.CountDown();
        yuanBing.CountDown();
        legion.CountDown();
        DoYiChang(1);
        view.SecondPassed();
    }
    if (clock_3.Rings(step)) {
        DoYiChang(3);
        TestSoon();
    }
    if (clock_5.Rings(step)) DoYiChang(5);
    if (clock_8.Rings(step)) DoYiChang(8);
}

// Nothing else ends a match between two sides that heal more than they strike: after ten minutes everybody in it loses
// life, each second a hundredth more. Practice on dummies goes on as long as the player likes.
void Fire::TireMatch() {
    const int percent = currTotFireTime - 600;
    const GuanQia& guanQia = *run.TGuanQiaObj;
    if (guanQia.GType != GuanQiaType::PK || guanQia.GName == GuanQiaManager::kShangHaiCeShi || percent <= 0) return;
    for (const Side side : {Side::敌, Side::我})
        for (Unit* unit : board.Getone_hero_prefabListByGuanXi(side))
            unit->AddXue(-percent * (*unit)[A::最大血量] / 100, {.name = "久战力竭"});
}

void Fire::BeginFire() {
    isFire = hasBegun = true;
    Later(0.1f, [this] { DoKaiZhanEvent(); });
    Later(1, [this] { CheckAndAddStateJiaCheng(); });
}

void Fire::SetSuDu(int suDu) { run.TSuDu_curr = std::clamp(suDu, 1, 4); }

void Fire::Pause(bool isPaused, bool isTested) {
    if (result != Result::Fighting || !hasBegun) return;
    isFire = !isPaused;
    if (isTested) CheckAndTryEndFire();
}

void Fire::CheTui() {
    if (result == Result::Fighting) Decide(CeShi::IsCeShi(*run.TGuanQiaObj));
}

void Fire::CheckAndTryEndFire() {
    if (!isFire) return;
    int own = 0, enemies = 0;
    for (const Unit* unit : board.All())
        if (unit->IsActive()) ++(unit->side == Side::敌 ? enemies : own);
    if (player.isGuaJi && currTotFireTime >= 500) enemies = 0;
    if (own == 0) Decide(false);
    else if (enemies == 0) Decide(true);
}

void Fire::Decide(bool isWon) {
    isFire = false;
    result = isWon ? Result::Won : Result::Lost;
    run.TResult = isWon ? TanSuo::胜利 : TanSuo::战败;
    run.TTime_tot += currTotFireTime;
    run.TTime_once = currTotFireTime;
    tasks.Clear();
    if (isWon) JieSuan();
    view.Ended();
}

void Fire::Later(float seconds, std::function<void()> task) {
    const int ticks = int(std::ceil(seconds * kTicks - 0.001f));
    tasks.Add(tick + std::max(ticks, 1), std::move(task));
}

void Fire::Fly(Unit& from, Unit& to, School school, std::function<void(Unit*)> arrived) {
    const float seconds = Board::FlightSeconds(from, to, run.TSuDu_curr);
    view.Flies(from, to, school, seconds);
    from.Later(seconds, [this, to = to.id, arrived = std::move(arrived)] { arrived(board.Find(to)); });
}

const Text* Fire::FuBen(std::string_view name) const { return run.TDicList_Msg.Find(name); }
float Fire::FuBenValue(std::string_view name) const {
    const Text* value = FuBen(name);
    return value ? MyTool::TryConvertToFloat(*value) : 0;
}

uint64_t Fire::Digest() const {
    uint64_t digest = uint64_t(currTotFireTime);
    const auto add = [&](int64_t number) { digest = (digest ^ uint64_t(number)) * 1099511628211u; };
    for (const Unit* unit : board.All()) {
        for (const int number : {int(unit->id.place), int(unit->id.life), unit->row, unit->column, unit->xue, unit->dun,
                                 unit->lan, unit->nuQi, unit->nengLiang, int(unit->states.size())})
            add(number);
        for (const auto& each : unit->dic_NeiZhiCD) add(Round(each.second * 60));
    }
    return digest;
}

bool Fire::Nesting::IsTooDeep() const {
    if (fire.depth <= kDeepest) return false;
    Log::Error("战斗效果互相触发，没有尽头");
    return true;
}

void LogRuleError(std::string_view what, const std::exception& error) {
    Log::Error(Str("执行《", what, "》时出现了错误：", error.what()));
}
