// What a unit's attributes are at this moment, and how rules change them.
#include "model/ShuXing.h"

#include <algorithm>
#include <array>
#include <limits>

#include "battle/Fire.h"
#include "model/Hero.h"

namespace {

constexpr K kNone = K(-1);

// What counts beside a unit's own two blocks: states, and the auras of its side, by an amount or a share of all.
struct More {
    A name;
    K state = kNone, state2 = kNone;
    BeiDong aura = B::无, share = B::无;
};
constexpr More kMore[] = {
    {A::血恢复, kNone, kNone, B::回春光环},
    {A::物伤, K::伤害, K::物伤, B::无, B::强击光环},
    {A::自然伤, K::伤害, K::元素伤, B::无, B::元素之力光环},
    {A::冰伤, K::伤害, kNone, B::元素之力光环},  // an amount for frost, a share for the others
    {A::火伤, K::伤害, K::元素伤, B::无, B::元素之力光环},
    {A::奥伤, K::伤害, K::元素伤, B::无, B::元素之力光环},
    {A::暗伤, K::伤害, K::元素伤, B::无, B::元素之力光环},
    {A::神圣伤, K::伤害, K::元素伤},
    {A::护甲, K::护甲, kNone, B::坚甲光环},
    {A::自然抗, K::抗性, kNone, B::元素抗性光环},
    {A::冰抗, K::抗性, kNone, B::元素抗性光环},
    {A::火抗, K::抗性, kNone, B::元素抗性光环},
    {A::奥抗, K::抗性},
    {A::暗抗, K::抗性},
    {A::命中, K::命中, kNone, B::精准光环},
    {A::暴击, K::暴击, kNone, B::凶暴光环},
    {A::暴伤, K::暴伤},
    {A::暴抗, K::暴抗},
    {A::反伤, K::反伤, kNone, B::荆棘光环},
    {A::格挡, K::格挡, kNone, B::庇护光环},
    {A::格挡加成, K::格挡加成},
    {A::法术格挡, K::法术格挡},
    {A::法术格挡加成, K::法术格挡加成},
    {A::反击, K::反击, kNone, B::复仇光环},
    {A::追击, K::追击, kNone, B::追猎光环},
    {A::闪避, K::闪避, kNone, B::迷雾光环},
    {A::韧性, K::韧性},
};

struct Sum {
    shuxing::Field field = nullptr;  // null: a pool
    More more = {};
    int most = std::numeric_limits<int>::max();
};
constexpr auto kSums = [] {
    std::array<Sum, size_t(A::混乱抗性) + 1> sums;
    for (const shuxing::ShuXing& each : shuxing::kAll)
        if (each.inBattle) {
            Sum& sum = sums[size_t(*each.inBattle)];
            sum.field = each.field;
            if (each.most > 0) sum.most = each.most;
        }
    for (const More& each : kMore) sums[size_t(each.name)].more = each;
    return sums;
}();

bool IsGong(A name) { return name >= A::物伤 && name <= A::神圣伤; }
bool IsFang(A name) { return name >= A::护甲 && name <= A::暗抗; }

// What an attribute has by others of the same unit, by its age and by passives for it alone.
int ByOthers(const Unit& me, A name) {
    if (IsFang(name)) return -me.GetStateShuXingValByType(K::衰老);
    switch (name) {
        case A::血恢复:
            return Round(float(me[A::最大血量]) / 200);
        case A::盾恢复:
            return Round(float(me[A::最大盾量]) / 100);
        case A::蓝恢复:
            return Round(float(me[A::最大蓝量]) / 150);
        case A::法穿百分比:
            return me[B::魔力波动] > 0 ? Random::Rules().Between(3, 8) : 0;
        case A::反伤:
            return me[B::荆棘护甲] > 0 ? me[A::护甲] / 3 : 0;
        default:
            return 0;
    }
}

constexpr A kGong[] = {A(-1), A::物伤, A::自然伤, A::冰伤, A::火伤, A::奥伤, A::暗伤, A::神圣伤, A(-1)};
constexpr A kFang[] = {A(-1), A::护甲, A::自然抗, A::冰抗, A::火抗, A::奥抗, A::暗抗, A(-1), A(-1)};

template <size_t count>
School Highest(const Unit& unit, const School (&order)[count], const A (&names)[9]) {
    School best = School::无;
    int most = 0;
    for (const School school : order)
        if (const int value = unit[names[size_t(school)]]; value > most) {
            best = school;
            most = value;
        }
    return best;
}

}  // namespace

int Unit::GetShuXingValueByName(A name) const {
    switch (name) {
        case A::血量:
            return std::max(xue, 0);
        case A::盾量:
            return dun;
        case A::蓝量:
            return lan;
        case A::怒气:
            return nuQi;
        case A::能量:
            return nengLiang;
        default:
            break;
    }
    const Sum& sum = kSums[size_t(name)];
    const More& more = sum.more;
    int value = (*hero->HShuXingObj).*sum.field + (*hero->HShuXingObj_EWai).*sum.field;
    for (const K state : {more.state, more.state2})
        if (state != kNone) value += stateSums[size_t(state)];
    if (more.aura != B::无) value += Round(GetGongGongBeiDongValueBySkillName(more.aura));
    value += ByOthers(*this, name);
    if (more.share != B::无)
        if (const float percent = GetGongGongBeiDongValueBySkillName(more.share); percent > 0)
            value = Round(float(value) * (1 + percent / 100));

    if (name == A::命中) value = std::max(value, 60);
    if (IsFang(name) && name != A::护甲) value = std::max(value, JiSuanKangXingBaoLiu());
    value = std::min(value, name == A::反击 && registry[B::熊祖的报复] > 0 ? 75 : sum.most);
    if ((name == A::格挡 || name == A::法术格挡) && registry[B::天赋·盾墙] > 0 && JiSuanXueLiangBaiFenBi() <= 49)
        value += Round(registry[B::天赋·盾墙]);
    return std::max(value, 0);
}

int Unit::AddShuXingValueByName(A name, int addVal) {
    const Sum& sum = kSums[size_t(name)];
    if (addVal == 0 || !sum.field) return 0;
    const float base = float((*hero->HShuXingObj).*sum.field);
    int& ewai = (*hero->HShuXingObj_EWai).*sum.field;
    const int before = ewai;
    const auto keepAbove = [&](float least) {
        if (float(ewai) < least) ewai = Round(least);
    };
    if (name == A::最大血量 || name == A::最大盾量 || name == A::最大蓝量) {
        if (2 * base <= float(ewai)) return 0;
        ewai += addVal;
        int& pool = name == A::最大血量 ? xue : name == A::最大盾量 ? dun : lan;
        pool = std::max(pool + addVal, name == A::最大血量 && !isSiWang ? 1 : 0);  // nobody dies of it
    } else if (IsGong(name)) {
        ewai += fire.sides.GetJuLongWeiYaValue(addVal, side);
        const Unit* tamer = fire.sides.GetTeShuLeiObj(B::压人一头, Other(side));
        const bool isHaiDao =
            registry[B::海盗] > 0 && fire.sides.GetGongGongBeiDongValueBySkillName(B::死不悔改·套, side) > 0;
        const float most = tamer ? float((*tamer)[name]) : (isHaiDao ? 2.5f : 2.f) * base;
        if (float(ewai) > most) ewai = Round(most);
        keepAbove(-0.5f * base);
    } else if (IsFang(name)) {
        ewai = std::min(ewai + addVal, Round(2 * base));
        keepAbove(-0.5f * base);
    } else if (name == A::反伤) {
        ewai = std::min(ewai + addVal, 3000);
    } else {
        ewai += addVal;
    }
    Changed();
    // What stood above its limit falls to it, and still nothing was gained.
    return addVal > 0 ? std::max(ewai - before, 0) : ewai - before;
}

int Unit::GetGong(School school) const {
    const A name = kGong[size_t(school)];
    return name == A(-1) ? 0 : (*this)[name];
}
int Unit::GetFang(School school) const {
    const A name = kFang[size_t(school)];
    return name == A(-1) ? 0 : (*this)[name];
}
int Unit::AddGong(School school, int addVal) {
    const A name = kGong[size_t(school)];
    return name == A(-1) ? 0 : AddShuXingValueByName(name, addVal);
}
void Unit::AddFang(School school, int addVal) {
    if (kFang[size_t(school)] != A(-1)) AddShuXingValueByName(kFang[size_t(school)], addVal);
}

School Unit::GetMaxGong() const {
    constexpr School order[] = {School::物, School::冰, School::火, School::奥, School::暗, School::自然, School::神圣};
    return Highest(*this, order, kGong);
}

float Unit::GetCurrSuDu() const {
    float faster = float(GetStateShuXingValByType(K::速度)) + GetGongGongBeiDongValueBySkillName(B::急速光环) -
                   float(15 * GetStateCountByStateType(K::寒冷)) + registry[B::组合·速攻];
    for (const BeiDong name : {B::双刃乱舞, B::天赋·增强速度}) faster += std::max(registry[name], 0.f);
    const float interval = hero->HShuXingObj->HSuDu;
    const float base = interval - interval * hero->HShuXingObj_EWai->HSuDu / 100;
    return std::max(0.5f, base * (1 - faster / 100));
}

int Unit::GetZhaoHuanPinJie() const { return hero->HPinJie < 3 ? 1 : hero->HPinJie - 1; }

namespace {
int ShareOf(int now, int most) { return most < 1 ? 100 : Round(float(now) * 100 / float(most)); }
}  // namespace
int Unit::JiSuanXueLiangBaiFenBi() const { return ShareOf((*this)[A::血量], (*this)[A::最大血量]); }
int Unit::JiSuanFaLiBaiFenBi() const { return ShareOf(lan, (*this)[A::最大蓝量]); }
