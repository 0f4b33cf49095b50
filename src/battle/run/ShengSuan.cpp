#include "battle/run/ShengSuan.h"

#include <algorithm>
#include <chrono>

#include "battle/Fire.h"
#include "battle/run/JieSuanSteps.h"
#include "battle/run/KaiZhan.h"
#include "battle/run/PlayRun.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "engine/Log.h"
#include "game/heroes/HeroRoster.h"
#include "model/Goods.h"
#include "model/Hero.h"
#include "model/HeroRelated.h"
#include "model/Hero_save.h"
#include "model/Map.h"
#include "model/TanSuo.h"
#include "model/User.h"

namespace {

// The slot, with records of its own of what a fight spends or teaches.
CunDang CopyOfSlot() {
    CunDang copy = currCunDang;
    copy.currUserObj = MyTool::CloneObj(copy.currUserObj);
    copy.currUserOtherObj = MyTool::CloneObj(copy.currUserOtherObj);
    for (auto& hero : copy.list_HeroSave) hero = MyTool::CloneObj(hero);
    for (auto& goods : copy.list_goods_baoguo) goods = MyTool::CloneObj(goods);
    for (auto& bond : copy.list_lianxie) bond = MyTool::CloneObj(bond);
    return copy;
}

// Then even a victory ends in town.
bool HasLostZhuJue(const TanSuo& run) {
    return std::ranges::any_of(run.THeroList_wo, [](const auto& hero) {
        return hero->HIsSiWang == 1 && HeroManager::CheckIsZhuJue(hero->HId);
    });
}

// Whoever lay there before comes along, too, to be revived.
bool HasLostSomebody(const TanSuo& run) {
    return std::ranges::any_of(run.THeroList_wo, [&](const auto& hero) {
        return hero->HIsSiWang == 1 && run.THeroIdList_chushi.Contains(hero->HId);
    });
}

}  // namespace

ShengSuan::ShengSuan(const Ref<QuYuMuBiao>& target) : target(target) {}
ShengSuan::~ShengSuan() = default;

void ShengSuan::Begin() {
    why = KaiZhan::CreateRun(target);
    isRefused = !why.empty();
    if (isRefused) return;
    run = currCunDang.currTanSuoObj;
    run->TDicList_Msg["战斗日志记录方式"] = "不记录";
    play = std::make_unique<RunPlay>(*run);
}

bool ShengSuan::Think(double seconds) try {
    using Clock = std::chrono::steady_clock;
    const auto end = Clock::now() + std::chrono::duration<double>(seconds);
    while (fought < kFights && !isRefused && Clock::now() < end) {
        if (!play) {
            world = CopyOfSlot();
            // The same party hears the same word again, but no few lucky dice speak for all places.
            dice.SetSeed(Random::SeedOf(Str(target->MQuYuName, target->MName, fought)));
        }
        const CunDangManager::Instead there(world);
        const Random::Instead draws(dice);
        if (!play) {
            Begin();
            continue;
        }
        constexpr int kAtOnce = 30;  // looking at the clock takes time, too
        for (int i = 0; i < kAtOnce && play; ++i) {
            if (play->Step()) continue;
            play.reset();
            const bool isWon = run->TResult == TanSuo::胜利;
            if (isWon) ReviveAfterFire(*run);
            won += isWon;
            lostZhuJue += isWon && HasLostZhuJue(*run);
            lostSomebody += isWon && HasLostSomebody(*run);
            ++fought;
        }
    }
    return fought < kFights && !isRefused;
} catch (const std::exception& error) {  // whoever really fights there is told
    Log::Warning(error.what());
    isRefused = true;
    return false;
}

std::string ShengSuan::Word::Tell() const {
    return Str(isKnown ? "现在去打：" : "", show, why.empty() ? "" : "：", why);
}

ShengSuan::Word ShengSuan::Get() const {
    if (isRefused) return {.show = "眼下打不了", .why = why};
    if (fought < kEnough) return {"正在估量"};
    constexpr float kMostlyWon = 0.7f, kRisk = 0.1f;
    const float share = float(won) / float(fought);
    const auto isLikely = [&](int times) { return float(times) / float(fought) > kRisk; };
    if (share >= kMostlyWon && isLikely(lostZhuJue))
        return {share < 1 ? "多半赢，主角可能倒下" : "打得赢，主角可能倒下", -1, true, share >= 1};
    if (share >= 1 && isLikely(lostSomebody)) return {"打得赢，可能有人倒下", -1, true, true};
    struct Row {
        float least;  // share of fights won
        Word word;
    };
    static const Row kWords[] = {{1, {"手到擒来", -2, true, true}},
                                 {kMostlyWon, {"占据上风", -1, true}},
                                 {0.4f, {"旗鼓相当", 0, true}},
                                 {0.1f, {"处于下风", 1, true}},
                                 {0, {"凶多吉少", 2, true}}};
    return std::ranges::find_if(kWords, [&](const Row& row) { return share >= row.least; })->word;
}
