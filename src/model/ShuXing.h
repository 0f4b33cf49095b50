// The attributes: one table, from which names, groups, sums, sheets and the battle's limits follow.
#pragma once

#include <algorithm>
#include <array>
#include <optional>
#include <string_view>
#include <utility>

#include "model/Fwd.h"

enum class HShuXingName {
    血量,
    血恢复,
    最大血量,
    盾量,
    盾恢复,
    最大盾量,
    蓝量,
    蓝恢复,
    最大蓝量,
    怒气,
    能量,
    物伤,
    自然伤,
    冰伤,
    火伤,
    奥伤,
    暗伤,
    神圣伤,
    护甲,
    自然抗,
    冰抗,
    火抗,
    奥抗,
    暗抗,
    命中,
    精准,
    法穿,
    法穿百分比,
    暴击,
    暴伤,
    暴抗,
    反伤,
    格挡,
    格挡加成,
    法术格挡,
    法术格挡加成,
    反击,
    追击,
    闪避,
    韧性,
    昏迷增强,
    昏迷抗性,
    禁锢增强,
    禁锢抗性,
    封印增强,
    封印抗性,
    混乱增强,
    混乱抗性
};

// An attribute block: of a template, a hero, or what an item adds.
struct HShuXing {
    int HXue = 0;                // maximum hit points
    int HXue_add = 0;            // hit-point regeneration
    int HDun = 0;                // maximum shield
    int HDun_add = 0;            // shield regeneration
    int HLan = 0;                // maximum mana
    int HLan_add = 0;            // mana regeneration
    int HNuQi = 0;               // rage
    int HNengLiang = 0;          // energy
    int HGong_wu = 0;            // physical attack ("物")
    int HGong_ziran = 0;         // nature attack ("自然")
    int HGong_huo = 0;           // fire attack ("火")
    int HGong_bing = 0;          // frost attack ("冰")
    int HGong_ao = 0;            // arcane attack ("奥")
    int HGong_an = 0;            // shadow attack ("暗")
    int HGong_shensheng = 0;     // holy attack ("神圣")
    int HHuJia = 0;              // armour
    int HFang_ziran = 0;         // nature resistance
    int HFang_bing = 0;          // frost resistance
    int HFang_huo = 0;           // fire resistance
    int HFang_ao = 0;            // arcane resistance
    int HFang_an = 0;            // shadow resistance
    float HSuDu = 0;             // normal-attack speed ("普攻速度")
    int HSuDu_move = 0;          // travel speed bonus
    int HMingZhong = 0;          // hit
    int HJingZhun = 0;           // precision
    int HFaChuan = 0;            // spell penetration, flat
    int HFaChuan_pre = 0;        // spell penetration, percent
    int HBaoJi = 0;              // critical chance, percent
    int HBaoShang = 0;           // critical damage bonus, percent
    int HBaoKang = 0;            // critical resistance, percent
    int HFanShang = 0;           // damage reflection
    int HFanJi = 0;              // counter-attack chance, percent
    int HZhuiJi = 0;             // follow-up attack chance, percent
    int HGeDang = 0;             // block chance, percent
    int HGeDangJiaCheng = 0;     // block bonus (damage blocked), percent
    int HGeDang_fa = 0;          // spell block chance, percent
    int HGeDangJiaCheng_fa = 0;  // spell block bonus, percent
    int HShanBi = 0;             // dodge chance, percent
    int HRenXing = 0;            // tenacity
    int HZengQiang_hunmi = 0;    // stun enhancement
    int HZengQiang_jingu = 0;    // root enhancement
    int HZengQiang_fengyin = 0;  // seal enhancement
    int HZengQiang_hunluan = 0;  // confusion enhancement
    int HKangXing_hunmi = 0;     // stun resistance
    int HKangXing_jingu = 0;     // root resistance
    int HKangXing_fengyin = 0;   // seal resistance
    int HKangXing_hunluan = 0;   // confusion resistance
};

namespace shuxing {

using S = HShuXing;
using Field = int S::*;
using Name = HShuXingName;

enum class Kind {
    根本,  // life, shield, mana, and what restores them
    伤害,  // by school
    护甲,
    抗性,  // to schools
    攻辅,
    防辅,
    增强,  // what takes control of others lasts longer
    控抗,  // what takes control of oneself is shorter
    另计,  // never summed with the rest
};

struct ShuXing {
    std::string_view name;  // on sheets and in the tables of content/
    Kind kind;
    Field field;  // null: HSuDu, the one that is no whole number
    std::optional<Name> inBattle = {};
    int most = 0;                // in battle; 0: no limit
    std::string_view note = {};  // what players should know

    float In(const S& block) const { return field ? float(block.*field) : block.HSuDu; }
    void Set(S& block, int value) const {
        if (field) block.*field = value;
        else block.HSuDu = float(value);
    }
    void Add(S& block, int value) const {
        if (field) block.*field += value;
        else block.HSuDu += float(value);
    }
};

// In the order of equipment's sheet.
inline constexpr ShuXing kAll[] = {
    {"血量", Kind::根本, &S::HXue, Name::最大血量},
    {"血量恢复", Kind::根本, &S::HXue_add, Name::血恢复, 0, "每2秒恢复的血量"},
    {"盾量", Kind::根本, &S::HDun, Name::最大盾量},
    {"盾量恢复", Kind::根本, &S::HDun_add, Name::盾恢复, 0, "每2秒恢复的盾量"},
    {"蓝量", Kind::根本, &S::HLan, Name::最大蓝量},
    {"蓝量恢复", Kind::根本, &S::HLan_add, Name::蓝恢复, 0, "每2秒恢复的蓝量"},
    {"物伤", Kind::伤害, &S::HGong_wu, Name::物伤},
    {"自然伤", Kind::伤害, &S::HGong_ziran, Name::自然伤},
    {"冰伤", Kind::伤害, &S::HGong_bing, Name::冰伤},
    {"火伤", Kind::伤害, &S::HGong_huo, Name::火伤},
    {"奥伤", Kind::伤害, &S::HGong_ao, Name::奥伤},
    {"暗伤", Kind::伤害, &S::HGong_an, Name::暗伤},
    {"神圣伤", Kind::伤害, &S::HGong_shensheng, Name::神圣伤},
    {"护甲", Kind::护甲, &S::HHuJia, Name::护甲},
    {"自然抗", Kind::抗性, &S::HFang_ziran, Name::自然抗},
    {"冰抗", Kind::抗性, &S::HFang_bing, Name::冰抗},
    {"火抗", Kind::抗性, &S::HFang_huo, Name::火抗},
    {"奥抗", Kind::抗性, &S::HFang_ao, Name::奥抗},
    {"暗抗", Kind::抗性, &S::HFang_an, Name::暗抗},
    {"普攻速度", Kind::攻辅, nullptr, {}, 0, "减少百分比"},
    {"移动速度", Kind::另计, &S::HSuDu_move},
    {"命中", Kind::攻辅, &S::HMingZhong, Name::命中},
    {"精准", Kind::攻辅, &S::HJingZhun, Name::精准, 10},
    {"法穿", Kind::攻辅, &S::HFaChuan, Name::法穿},
    {"法穿百分比", Kind::另计, &S::HFaChuan_pre, Name::法穿百分比, 70},
    {"暴击", Kind::攻辅, &S::HBaoJi, Name::暴击, 75},
    {"暴伤", Kind::攻辅, &S::HBaoShang, Name::暴伤, 150},
    {"暴抗", Kind::防辅, &S::HBaoKang, Name::暴抗, 75},
    {"反伤", Kind::攻辅, &S::HFanShang, Name::反伤, 0, "被攻击固定反伤"},
    {"反击", Kind::攻辅, &S::HFanJi, Name::反击, 60},
    {"追击", Kind::攻辅, &S::HZhuiJi, Name::追击, 60},
    {"格挡", Kind::防辅, &S::HGeDang, Name::格挡, 60, "物伤减少40%"},
    {"格挡加成", Kind::防辅, &S::HGeDangJiaCheng, Name::格挡加成, 50},
    {"法术格挡", Kind::防辅, &S::HGeDang_fa, Name::法术格挡, 60, "法伤减少40%"},
    {"法术格挡加成", Kind::防辅, &S::HGeDangJiaCheng_fa, Name::法术格挡加成, 50},
    {"闪避", Kind::防辅, &S::HShanBi, Name::闪避, 60},
    {"韧性", Kind::防辅, &S::HRenXing, Name::韧性, 30},
    {"昏迷增强", Kind::增强, &S::HZengQiang_hunmi, Name::昏迷增强},
    {"昏迷抗性", Kind::控抗, &S::HKangXing_hunmi, Name::昏迷抗性},
    {"禁锢增强", Kind::增强, &S::HZengQiang_jingu, Name::禁锢增强},
    {"禁锢抗性", Kind::控抗, &S::HKangXing_jingu, Name::禁锢抗性},
    {"封印增强", Kind::增强, &S::HZengQiang_fengyin, Name::封印增强},
    {"封印抗性", Kind::控抗, &S::HKangXing_fengyin, Name::封印抗性},
    {"混乱增强", Kind::增强, &S::HZengQiang_hunluan, Name::混乱增强},
    {"混乱抗性", Kind::控抗, &S::HKangXing_hunluan, Name::混乱抗性},
};

// Null for a name that is none. Skills speak of 生命, 护盾 and 法力 where sheets say 血量, 盾量 and 蓝量; and HSuDu is
// the interval between attacks in a hero's own block, but a speed in what is added to it.
constexpr const ShuXing* Find(std::string_view name) {
    constexpr std::pair<std::string_view, std::string_view> kWords[] = {
        {"生命", "血量"}, {"护盾", "盾量"}, {"法力", "蓝量"}, {"普攻间隔", "普攻速度"}};
    std::string_view begin;
    for (const auto& [word, own] : kWords)
        if (name.starts_with(word)) {
            begin = own;
            name.remove_prefix(word.size());
        }
    for (const ShuXing& each : kAll)
        if (each.name.starts_with(begin) && each.name.substr(begin.size()) == name) return &each;
    return nullptr;
}

// What the battle reads by a name. Null for life, shield, mana, rage and energy as they are at the moment.
constexpr const ShuXing* Find(Name name) {
    for (const ShuXing& each : kAll)
        if (each.inBattle == name) return &each;
    return nullptr;
}

template <Kind kind>
constexpr auto fieldsOf = [] {
    std::array<Field, std::ranges::count(kAll, kind, &ShuXing::kind)> fields{};
    size_t count = 0;
    for (const ShuXing& each : kAll)
        if (each.kind == kind) fields[count++] = each.field;
    return fields;
}();
inline constexpr auto& kGong = fieldsOf<Kind::伤害>;
inline constexpr auto& kKangXing = fieldsOf<Kind::抗性>;
inline constexpr auto& kZengQiang = fieldsOf<Kind::增强>;
inline constexpr auto& kKongKang = fieldsOf<Kind::控抗>;

// All that equipment adds and that battles sum up.
template <class Visit>
void ForEachSummed(Visit visit) {
    for (const ShuXing& each : kAll)
        if (each.field && each.kind != Kind::另计) visit(each.field);
}

}  // namespace shuxing
