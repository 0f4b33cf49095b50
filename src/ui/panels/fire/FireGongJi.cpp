// What the player sees of what they do to each other: strikes, spells and hits.
#include <algorithm>
#include <cmath>

#include "core/Tints.h"
#include "game/Kinds.h"
#include "model/Hero.h"
#include "model/Skill.h"
#include "model/TanSuo.h"
#include "model/YinXiao.h"
#include "ui/panels/fire/Panel_fire.h"

namespace {

constexpr Color kShieldBlue = {0.6f, 0.85f, 1}, kHealing = {0.55f, 1, 0.4f};
constexpr Color kAimEnemy = {1, 0.4f, 0.33f}, kAimOwn = {0.6f, 0.95f, 0.5f}, kAimFriend = {0.55f, 0.8f, 1};

// What its spells are called among pictures
constexpr std::string_view kSpells[] = {"", "", "nature", "ice", "fire", "arcane", "shadow", "holy", "storm"};
// What flies draws a line behind it, in the colour of its side.
constexpr Color kWakeEnemy = {1, 0.66f, 0.5f}, kWakeOwn = {0.86f, 1, 0.7f};

bool IsGreat(const Skill_ZhuDong& skill) { return skill.SSort == SkillSort::伤害 && skill.SMuBiaoCount_max > 2; }

}  // namespace

// Null: the player doesn't want to see this, or not again so soon.
one_hero_prefab* Panel_fire::CardFor(const Unit& unit, one_hero_prefab::Effect effect) {
    one_hero_prefab* card = Card(unit);
    return card && !unit.isSiWang && showFireImgType != "从不" && card->MayShow(effect) ? card : nullptr;
}

void Panel_fire::Strikes(const Unit& unit) {
    one_hero_prefab* card = Card(unit);
    if (card && !isLongGuaJi) card->PlayDongHua_gongJi(showFireImgType != "从不");
}

void Panel_fire::Casts(const Unit& unit, const Skill_ZhuDong& skill) {
    if (one_hero_prefab* card = Card(unit); card && !isLongGuaJi) card->Throw();
    if (IsGreat(skill)) great = {unit.id, ticks, skill.SSoundYinXiao == YinXiao::攻击闪电};
    if (unit.fire.run.TSkillShowType == 0) Flashes(unit, Str("Img_Skill/", skill.SImg_no));
    else Names(unit, skill.SName);
}

void Panel_fire::Names(const Unit& unit, std::string_view text) {
    one_hero_prefab* card = Card(unit);
    if (card && !isLongGuaJi) card->PlayDongHua_skill_text(Purple(text), ShowSeconds(0.8f));
}

void Panel_fire::Interrupted(const Unit& unit) {
    if (one_hero_prefab* card = Card(unit)) card->PlayDongHua_skill_text(Red("被打断"), 0.7f);
}

// The blow that is about to be shown
void Panel_fire::Suffers(const Unit& unit, const Unit* from, std::string_view, int) {
    one_hero_prefab *card = Card(unit), *striker = from ? Card(*from) : nullptr;
    if (card && striker && card != striker) card->SetBlow(striker->Middle(), FireZhaoShi::Of(*from->hero));
    else if (card) card->SetBlow(card->Middle(), {});
}

void Panel_fire::Flies(const Unit& from, const Unit& to, School school, float seconds) {
    one_hero_prefab *start = Card(from), *end = Card(to);
    if (!start || !end) return;
    start->Hold(seconds);
    const std::string_view spell = kSpells[size_t(school)];
    if (!spell.empty() && great.caster == from.id && great.tick == ticks)
        return Bursts(*end, great.isStorm ? School::电 : school, seconds);
    const FireZhaoShi look = spell.empty() ? FireZhaoShi::Of(*from.hero) : FireZhaoShi{spell};
    if (look.isNear && areWhole && RunsTo(*start, *end, seconds)) return;
    const Color wake = from.side == Side::敌 ? kWakeEnemy : kWakeOwn;
    // Whoever has run to somebody is back before he throws anything, or a blade is thrown at him. If it has hit by
    // then, they have struck each other there.
    const float back = std::max(start->ComesBack(), look.isNear ? end->ComesBack() : 0);
    if (back >= seconds) return;
    const Vec2 away = start->Away() * start->ZhanWei().Size();
    tran_content_donghua->Fly(start->Weapon(!spell.empty()) - away, *end, look, wake, start->Size(), seconds - back,
                              back);
}

// Who is alone out there and finds free ground beside his foe strikes him there, his weapon between them. The others
// only leap in his direction.
bool Panel_fire::RunsTo(one_hero_prefab& from, one_hero_prefab& to, float seconds) {
    constexpr float kRuns = 0.35f, kStrikes = 0.18f, kReturns = 0.25f;  // seconds
    constexpr float kWide = FireZhanWei::kFigure.x, kBeside = 0.45f, kBehind = 6, kNear = 260;
    constexpr float kLeap = 120, kShare = 0.4f;  // how far they leap, and of the way at most
    const auto speed = float(fire->run.TSuDu_curr);
    const Vec2 home = from.ZhanWei().Foot();
    const Vec2 way = (to.IsDragged() ? to.Foot() : to.ZhanWei().Foot()) - home;  // where they will have come
    const float aside = kBeside * kWide * (from.Size() + to.Size());
    const Vec2 run = way + Vec2{from.StrikesToTheLeft() ? aside : -aside, -kBehind};
    const auto isInWay = [&](const one_hero_prefab* other) {
        if (!other || other == &from) return false;
        const bool isOurs = other->GetUnit().side == from.GetUnit().side;
        if ((isOurs || other == &to) && other->IsMoving()) return true;
        if (other == &to) return false;
        const auto isNear = [&](Vec2 foot) {
            const Vec2 at = foot - home;
            const float share = std::clamp((at.x * run.x + at.y * run.y) / (run.x * run.x + run.y * run.y), 0.f, 1.f);
            return std::hypot(at.x - share * run.x, at.y - share * run.y) < kNear;
        };
        return isNear(other->Foot()) || isNear(other->ZhanWei().Foot());  // who is away has his numbers there
    };
    const Rect seen = shiYe->Seen();
    const float end = home.x + run.x, reach = kWide * from.Size() / 2;
    if (end - reach > seen.x && end + reach < seen.x + seen.width && std::ranges::none_of(cards, isInWay)) {
        const float runs = std::min(seconds, kRuns), slowed = std::sqrt(speed);
        if (!from.TryLeapAt({run, seconds - runs, runs, kStrikes / slowed, kReturns / slowed})) return false;
        to.SetStriker(from);
        return true;
    }
    const float share = std::min(kShare, kLeap * from.Size() / std::max(1.f, std::hypot(way.x, way.y)));
    from.TryLeapAt({.way = from.AboveBars(way * share), .goes = 0.15f / speed, .returns = 0.2f / speed});
    return false;
}

// A great spell reaches each of its cells after seconds.
void Panel_fire::Bursts(one_hero_prefab& card, School school, float seconds) {
    if (!CardFor(card.GetUnit(), one_hero_prefab::法术)) return;
    const Vec2 foot = card.Foot();
    const float lasts = std::max(0.3f, 0.7f / float(fire->run.TSuDu_curr));
    for (FireDongHua* layer : {&*tran_content_houmian, &*tran_content_donghua})
        layer->Burst(foot, card.Size(), school, seconds, lasts, layer == &*tran_content_houmian);
}

void Panel_fire::Aims(const Unit& from, const Unit& to, float seconds) {
    const one_hero_prefab *start = Card(from), *end = Card(to);
    if (!bol_showFireLine || !start || !end || start == end) return;
    const Color color = from.side == to.side ? kAimFriend : from.side == Side::敌 ? kAimEnemy : kAimOwn;
    tran_content_houmian->Aim(start->Middle(), end->Middle(), color, seconds);
}

void Panel_fire::Flashes(const Unit& unit, std::string_view picture) {
    one_hero_prefab* card = Card(unit);
    if (card && !unit.isSiWang && !isLongGuaJi) card->PlayDongHua_skill(std::string(picture), ShowSeconds(0.5f));
}

void Panel_fire::Hurts(const Unit& unit, School school, int amount) {
    one_hero_prefab* card = Card(unit);
    if (!card || unit.isSiWang || showFireImgType == "从不") return;
    card->PlayDongHua_shouShang(amount);  // it feels those, too, that are too small for a picture
    if (!ShowsPicture(amount) || !card->MayShow(school == School::物 ? one_hero_prefab::扣血 : one_hero_prefab::受伤害))
        return;
    const float size = card->Size();
    tran_content_houmian->Flash(*card, "look/hit", 300 * size, 1.3f, 0.3f, FireDongHua::ColorOf(school));
    if (!areWhole)
        tran_content_donghua->Flash(card->Middle() + Vec2{0, 38 * size}, "look/light", 336 * size, 1, 2.f / 30);
    const std::string_view spell = kSpells[size_t(school)];
    const FireZhaoShi look = spell.empty() ? card->LastBlow().look : FireZhaoShi{spell};
    const float grows = look.name == "bite" ? 0.7f : 1.3f;  // jaws close
    tran_content_donghua->Flash(*card, Str("look/mark_", look.name), 280 * size / grows, grows, 0.3f, look.tint);
}

void Panel_fire::Heals(const Unit& unit, int amount) {
    const one_hero_prefab* card = Card(unit);
    if (!card || unit.isSiWang || !ShowsPicture(amount)) return;
    tran_content_houmian->Flash(*card, "look/glow", 460 * card->Size(), 1.15f, 0.7f, kHealing);
    for (const auto& [beside, size] : {std::pair(Vec2{-150, 96}, 72.f), {Vec2{-138, 10}, 44.f}, {Vec2{150, 60}, 58.f}})
        tran_content_donghua->Rise(card->Middle() + beside * card->Size(), "look/heal", size * card->Size(), 0.8f);
}

void Panel_fire::Shields(const Unit& unit, int amount) {
    const one_hero_prefab* card = ShowsPicture(amount) ? CardFor(unit, one_hero_prefab::护盾) : nullptr;
    if (card) tran_content_houmian->Flash(*card, "look/glow", 400 * card->Size(), 1.2f, 0.5f, kShieldBlue);
}

void Panel_fire::Explodes(const Unit& unit) {
    if (const one_hero_prefab* card = CardFor(unit, one_hero_prefab::爆炸))
        tran_content_houmian->Flash(*card, "look/hit", 360 * card->Size(), 1.4f, 0.4f);
}

void Panel_fire::Circles(const Unit& unit, int seconds) {
    if (const one_hero_prefab* card = CardFor(unit, one_hero_prefab::圆圈))
        tran_content_houmian->Ring(card->ZhanWei().Foot(), card->Size(), ShowSeconds(float(seconds)));
}

void Panel_fire::Frames(const Unit& unit, int) {
    if (const one_hero_prefab* card = CardFor(unit, one_hero_prefab::边框))
        tran_content_houmian->Flash(*card, "look/glow", 420 * card->Size(), 1.3f, 0.8f);
}
