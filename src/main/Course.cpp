/*
 * Watches one battle through the callbacks of FireView and tells what would bore or annoy a
 * spectator. Placed has to come first, as it supplies the battle whose clock and board the other
 * callbacks read. Totals gather in seen and notes on stronger enemies in known; End turns those
 * notes into chances and hands the result over. Results of many battles are added up with +=, and
 * Complaints holds the sum against the limits below.
 */
#include "Course.h"

#include <algorithm>

#include "battle/Fire.h"
#include "catalogues/Skill_BaseManager.h"
#include "game/Kinds.h"
#include "model/GuaiWu.h"
#include "model/Hero.h"
#include "model/Skill.h"

namespace {

// What players put up with. Of the fights that they like to watch the hardest raids come close to each.
constexpr int kLongest = 240;         // battle seconds,
constexpr int kRarely = 20;           // but for one in so many
constexpr int kHeld = 10;             // seconds
constexpr float kCrowded = 0.5f;      // of the time
constexpr float kLeastBlow = 0.13f;   // of what skills do; they come some four times as often: half of it in all
constexpr float kLeastTick = 0.05f;   // each two seconds, some five times: a quarter of a skill in all
constexpr int kEnough = 3;            // chances, before somebody who never took one is told of;
constexpr int kPhases = 20;           // of a phase's skill, as a cast may be in its way
constexpr int kTime = 20, kSoon = 6;  // seconds in which one's own skills come, and those of a phase
constexpr int kFew = 5;               // who calls no more than these is no crowd

// Somebody in the middle of a cast or waiting for currCD_GongGong is busy, not held, unless he is
// stunned or "无法行动" is running.
bool CannotAct(const Unit& unit) {
    return unit.GetStateCountByStateType(K::昏迷) > 0 || unit.CheckNeiZhiCD("无法行动") ||
           !(unit.CheckCanXingDong(Unit::Doing::普攻) || unit.CheckCanXingDong(Unit::Doing::技能) ||
             unit.CheckIsShiFa() || unit.currCD_GongGong > 0);
}

bool IsBlow(std::string_view name) { return name == "普攻" || name == "反击" || name == "追击"; }
// Level 1 will do, as only the kind of skill is read. A name that is no active skill gives false.
bool IsStrike(std::string_view name) {
    const auto skill = Skill_BaseManager::CreateSkill_ZhuDongByName(name, 1);
    return skill && skill->SSort == SkillSort::伤害;
}

void Add(std::map<std::string, Manner::Chance>& sums, const std::map<std::string, Manner::Chance>& more) {
    for (const auto& [what, chance] : more) sums[what].could += chance.could, sums[what].did += chance.did;
}

}  // namespace

// Most figures are summed, but longest and held keep the greater: battles of 200 and 250 seconds
// give 450 seconds with a longest of 250.
Manner& Manner::operator+=(const Manner& other) {
    battles += other.battles, seconds += other.seconds, crowded += other.crowded;
    tooLong += other.tooLong;
    longest = std::max(longest, other.longest), held = std::max(held, other.held);
    for (Harm Manner::*each : {&Manner::blows, &Manner::skills, &Manner::ticks})
        (this->*each).sum += (other.*each).sum, (this->*each).count += (other.*each).count;
    Add(cast, other.cast);
    Add(phases, other.phases);
    Add(fell, other.fell);
    return *this;
}

std::vector<std::string> Manner::Complaints() const {
    std::vector<std::string> told;
    // One in twenty is tolerated: of 40 battles two may be too long, and a third is told of. Below
    // 20 battles a single one is enough.
    if (kRarely * tooLong > battles) told.push_back(Str(battles, " 场里 ", tooLong, " 场太久，最久 ", longest, " 秒"));
    if (held > kHeld) told.push_back(Str("一方 ", held, " 秒动不了"));
    if (float(crowded) > kCrowded * float(seconds)) told.push_back("招来的比来的多");
    for (const auto& [what, chance] : cast)
        if (chance.could >= kEnough && chance.did == 0) told.push_back(what + "从没放出来");
    for (const auto& [what, chance] : phases)
        if (chance.could >= kPhases && chance.did == 0) told.push_back(Str("阶段技", what, "从没放出来"));
    // More than a third is too often: once in 3 passes, twice in 3 is told of.
    for (const auto& [who, chance] : fell)
        if (chance.could >= kEnough && 3 * chance.did > chance.could)
            told.push_back(Str(who, " ", chance.could, " 次里 ", chance.did, " 次死在自己手上"));
    // With a skill mean of 1000, blows below 130 and ticks below 50 are told of. Without any skill
    // seen the mean is 0, and neither comparison can complain.
    const float skill = skills.Mean();
    if (blows.count > 0 && blows.Mean() < kLeastBlow * skill)
        told.push_back(Str("普攻 ", Round(blows.Mean()), "，技能 ", Round(skill)));
    if (ticks.count > 0 && ticks.Mean() < kLeastTick * skill)
        told.push_back(Str("流血中毒 ", Round(ticks.Mean()), "，技能 ", Round(skill)));
    return told;
}

// Null for whoever Placed took no note of. The pointer leads into a vector that Placed may still
// enlarge, so it must not be kept.
Course::Known* Course::Find(const Unit& unit) {
    const auto found = std::ranges::find(known, unit.id, &Known::id);
    return found == known.end() ? nullptr : &*found;
}

// Those who were called and those who arrive after the start don't count as having come. Notes are
// kept on enemies from 强敌 upwards, whose own skills are all due at second 20.
void Course::Placed(const Unit& unit) {
    fire = &unit.fire;
    if (unit.owner || fire->currTotFireTime > 0) return;
    ++came[size_t(unit.side)];
    if (unit.side == Side::我 || unit.GuaiWuType() < GuaiWu::强敌) return;
    Known& one = known.emplace_back(Known{.id = unit.id, .name = unit.Name()});
    for (const auto& skill : unit.Skills()) one.due[skill->SName] = kTime;
}

void Course::Suffers(const Unit& unit, const Unit* from, std::string_view name, int amount) {
    if (Known* one = Find(unit)) {
        // Overwritten at each harm, so that when the unit falls it tells of the last one.
        one->isByOwnHand = from == &unit;
        const auto& hero = *unit.hero;
        const Ref<Skill_ZhuDong> phases[] = {hero.HSkillZhuDong_one, hero.HSkillZhuDong_two, hero.HSkillZhuDong_three};
        constexpr int kPercents[] = {70, 50, 30};
        // The amount is still to be taken off the health here. At 550 of 1000, a blow of 60 leaves
        // 490, which opens the phases of 70 and 50 percent at once, but not that of 30.
        // try_emplace keeps the first crossing, so healing and falling again does not put off the
        // due time.
        for (size_t i = 0; i < std::size(phases); ++i)
            if (phases[i] && 100 * (unit.xue - amount) <= kPercents[i] * unit[A::最大血量])
                one->phases.try_emplace(phases[i]->SName, fire->currTotFireTime + kSoon);
    }
    // Harm without a known source passes and is counted.
    if (unit.side == Side::敌 || unit.owner || (from && (from->side == Side::我 || from->owner))) return;
    const auto state = unit.TryGetStateObjByName(name);
    Manner::Harm* harm = IsBlow(name)                               ? &seen.blows
                         : IsStrike(name)                           ? &seen.skills
                         : state && state->StateType == K::生命流失 ? &seen.ticks
                                                                    : nullptr;
    if (harm) harm->sum += amount, ++harm->count;
}

void Course::Casts(const Unit& unit, const Skill_ZhuDong& skill) {
    if (Known* one = Find(unit)) one->cast.push_back(skill.SName);
}

// Chances go by name, so enemies of the same name share one entry.
void Course::Falls(const Unit& unit) {
    Known* one = Find(unit);
    if (!one) return;
    one->until = fire->currTotFireTime;
    Manner::Chance& chance = seen.fell[one->name];
    ++chance.could;
    chance.did += one->isByOwnHand;
}

void Course::SecondPassed() {
    for (const Side side : {Side::我, Side::敌}) {
        int called = 0;
        bool isHeld = true;
        for (const Unit* unit : fire->board.Getone_hero_prefabListByGuanXi(side)) {
            called += bool(unit->owner);
            isHeld &= CannotAct(*unit) && !unit->TryGetStateObjByName("敌方");  // 暗影迷阵 lasts a minute by its text
        }
        int& seconds = held[size_t(side)];
        // A single unit that can act breaks the run and sets it back to 0; seen keeps the longest
        // run.
        seconds = isHeld ? seconds + 1 : 0;
        seen.held = std::max(seen.held, seconds);
        // A side of three may have five called units, and the sixth makes it crowded. A side of
        // ten may have ten.
        seen.crowded += called > std::max(came[size_t(side)], kFew);
    }
}

// Call it once, at the end: seen is moved out. If nobody was ever placed there is no battle to
// ask, and the length is 0.
Manner Course::End() {
    seen.battles = 1;
    seen.seconds = seen.longest = fire ? fire->currTotFireTime : 0;
    seen.tooLong = seen.longest > kLongest;
    for (const Known& one : known)
        for (const auto& [due, chances] : {std::pair(&one.due, &seen.cast), {&one.phases, &seen.phases}})
            for (const auto& [skill, second] : *due) {
                const bool isCast = std::ranges::count(one.cast, skill) > 0;
                // A skill that was not cast counts as a missed chance only if its owner lived
                // until it was due, or until the battle's end if he never fell. Due at 20, it is
                // passed over if he fell at 15 and missed if he fell at 25. One that was cast
                // counts even when it came early.
                if (!isCast && (one.until < 0 ? seen.seconds : one.until) < second) continue;
                Manner::Chance& chance = (*chances)[Str(one.name, "《", skill, "》")];
                ++chance.could;
                chance.did += isCast;
            }
    return std::move(seen);
}
