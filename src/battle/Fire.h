// One battle: one wave of a run.
//
// A tick is 1/30 s of game time, always. Battle time goes by 1, 1.5, 2 or 2.5 times as fast, by the run's speed, and
// stands still while the battle is paused. In a tick come, in this order: what is due, the battle's clocks, the units
// in the order of their coming, the leaving of the fallen, the end test. After the decision nothing acts any more.
//
// Watched, the window runs as many ticks as time has passed; unwatched:
//     while (fire.Tick() == Fire::Result::Fighting) {}
// With the same run and seed both give the same battle. It reads the player's records at its start, and writes into the
// run alone; the save changes when the run is settled, and when the player spends an item.
#pragma once

#include <functional>
#include <string>

#include "battle/Board.h"
#include "battle/FireLog.h"
#include "battle/FireView.h"
#include "battle/Legion.h"
#include "battle/Sides.h"
#include "battle/Tasks.h"
#include "battle/XuePing.h"
#include "battle/YuanBing.h"
#include "core/MyTool.h"
#include "core/Numbers.h"
#include "core/Random.h"
#include "model/Fwd.h"

class Fire {
public:
    static constexpr float kOpeningSeconds = 1.1f;  // the banner

    enum class Result { Fighting, Won, Lost };

    Fire(TanSuo& run, uint32_t seed, FireView& view);

    Result Tick();

    // --- What the player does between ticks ---
    // fire.Do([&] { fire.legion.DoJunTuanSkill(name); }): what a command rolls comes from the battle's dice. After the
    // decision it does nothing.
    template <class Command>
    auto Do(Command command) {
        if (result != Result::Fighting) return decltype(command())();
        const Random::Instead draws(dice);
        return command();
    }
    void SetSuDu(int suDu);                           // 1 to 4
    void Pause(bool isPaused, bool isTested = true);  // tested: going on, it may turn out to be over
    bool IsPaused() const { return !isFire && result == Result::Fighting; }
    void CheTui();  // retreats: the battle is lost, or won if it was only for trying things out

    // --- For the rules ---
    TanSuo& run;
    FireView& view;
    Random dice;  // its own: what the player opens meanwhile draws from others. See Roll.
    Board board{*this};
    Sides sides{*this};
    Legion legion{*this};
    YuanBing yuanBing{*this};
    XuePing xuePing{*this};
    FireLog log{*this};

    // The player's records, as far as a battle needs them, read once.
    struct Player {
        Text UHeroId;  // the main hero
        int UHeroLevel = 60;
        int ULevel_jindu = 60;                // below 50 the own side is spared
        Text currFuLuCeLue;                   // "预留活口": enemies are taken alive
        bool isFangQiBianShenJiNeng = false;  // forms bring no active skills
        bool isGuaJi = false;                 // one battle after another: none lasts for ever
        Ref<LianXieModel> lObj_lianxie;       // the bond whose races are all there
    } player;
    bool bol_hasjuedou = false;  // a duel has been decided

    int currTotFireTime = 0;  // whole seconds of battle time
    float TotFireTime_detail() const { return Seconds(sixtieths); }
    // A dungeon's element, "副本·…": its strength as text. Null: this encounter lacks it.
    const Text* FuBen(std::string_view name) const;
    float FuBenValue(std::string_view name) const;  // 0: lacks it

    void Later(float seconds, std::function<void()> task);  // of game time; of a unit's: see there
    // The hit lands after its flight, also when the one who sent it has left. Gone targets: arrived gets null.
    void Fly(Unit& from, Unit& to, School school, std::function<void(Unit* to)> arrived);
    void CheckAndTryEndFire();
    void TestSoon() { isTestDue = true; }  // whether it is over, at the tick's end

    // A number for the state of all units at this moment: two battles are the same as long as theirs are.
    uint64_t Digest() const;

    // Effects that set each other off without end stop at a depth: the innermost does nothing, and it is logged.
    class Nesting {
    public:
        explicit Nesting(Fire& fire) : fire(fire) { ++fire.depth; }
        ~Nesting() { --fire.depth; }
        bool IsTooDeep() const;

    private:
        Fire& fire;
    };

private:
    void SetUp();  // fire/SetUp.cpp: both sides out of the run
    void SetUp_wo();
    void SetUp_di();
    void YingYongQuanJuJiaCheng(FireModel&);    // adds the run's bonuses to its heroes (fire/Bonuses.cpp)
    void ChuLiYaPoZengFu(GuanQiaRecordModel&);  // adds a gathering point's to its enemies
    void ChuLiWeiJiZengFu(HeroFenBuModel&);
    void BeginFire();
    void DoKaiZhanEvent();            // formations, then every unit's own opening (fire/Opening.cpp)
    void CheckAndAddStateJiaCheng();  // the fog of a run
    void TickClocks();
    void TireMatch();
    void Decide(bool isWon);
    void DoYiChang(int period);  // a dungeon's events of a clock; 0: at the start (fire/StageEvents.cpp)
    void JieSuan();              // gives what a victory brings (fire/Victory.cpp)

    bool isFire = false, hasBegun = false, isTestDue = false;
    Result result = Result::Fighting;
    Tasks tasks;
    int tick = 0;
    int sixtieths = 0;  // of battle time
    int depth = 0;
    Clock clock_300{18, Clock::kShort}, clock_1{kSecond, Clock::kShort}, clock_3{3 * kSecond, Clock::kShort},
        clock_5{5 * kSecond, Clock::kShort}, clock_8{8 * kSecond, Clock::kShort};
};

// 1 to 100. A chance of p percent: Passes(p). Within a battle everything that rolls, managers included, draws from
// its dice.
inline int Roll() { return Random::Rules().Between(1, 100); }
inline bool Passes(float percent) { return percent > 0 && float(Roll()) <= percent; }

// Draws some of a list at random, in the order drawn; all of them in the list's order when there are no more.
template <class T>
std::vector<T> Draw(std::vector<T> list, int count) {
    return MyTool::RollDianFromList(list, count);
}

// A text that floats over a unit, built only if somebody watches.
template <class... Parts>
void Float(const Unit& unit, const Parts&... parts) {
    if (unit.fire.view.IsWatching()) unit.fire.view.Floats(unit, Str(parts...), false);
}
// …and stays for who wants to read only the most important.
template <class... Parts>
void FloatBrief(const Unit& unit, const Parts&... parts) {
    if (unit.fire.view.IsWatching()) unit.fire.view.Floats(unit, Str(parts...), true);
}

// An error in one rule ends that rule, is logged with its name, and the next one runs.
void LogRuleError(std::string_view what, const std::exception& error);
template <class Rule>
void Guard(std::string_view what, Rule rule) {
    try {
        rule();
    } catch (const std::exception& error) { LogRuleError(what, error); }
}
