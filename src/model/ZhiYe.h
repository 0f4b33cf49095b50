// The professions: one table, from which lists, names, equipment and what they make of a hero follow.
#pragma once

#include "model/ShuXing.h"

namespace zhiye {

using shuxing::Field, shuxing::S;

struct ZhiYe {
    std::string_view name;
    std::string_view letter;  // where there is no room for the name
    std::string_view icon;
    std::string_view canWear;          // types of equipment
    std::string_view weapon, armour;   // of the guilds' make: what those begin with whom the game makes up
    std::string_view oneOf = {};       // passives of which a hero has one at most
    std::string_view ziYuan = "蓝量";  // what it pays for skills with; rage and energy end at 100

    // What it makes of a template: factors, and what it adds.
    float ziZhi[4];  // the ceilings of life, mana, attack and defence
    int zhanWei;     // battle row, 1 in front
    float suDu = 1;  // above 1: slower normal attacks
    float gong_wu = 1, huJia = 1, kangXing = 1, xue = 1, lan = 1;
    struct {
        Field field = nullptr;
        float ofGong_wu = 0;
    } attacks[3] = {};  // in schools that it draws from the physical attack
    struct {
        Field field = nullptr;
        int value = 0;
    } additions[2] = {};
};

// In the order of lists.
// clang-format off
inline constexpr ZhiYe kAll[] = {
    {.name = "战士", .letter = "战", .icon = "Img_Goods/制式长剑1",
     .canWear = "剑,匕首,斧,锤,长柄,法杖,拳套,盾,短刃,布甲,皮甲,锁甲,板甲",
     .weapon = "制式战斧", .armour = "制式锁甲", .oneOf = "防御姿态,战斗姿态,狂暴姿态", .ziYuan = "怒气",
     .ziZhi = {1.15f, 0.8f, 0.8f, 1.15f}, .zhanWei = 1,
     .gong_wu = 0.9f, .huJia = 1.2f, .kangXing = 1.1f, .xue = 1.2f,
     .additions = {{&S::HXue_add, 3}, {&S::HGeDangJiaCheng, 10}}},
    {.name = "法师", .letter = "法", .icon = "Img_Goods/制式法杖1",
     .canWear = "剑,匕首,法杖,魔杖,魔典,布甲",
     .weapon = "制式法杖", .armour = "制式布甲",
     .ziZhi = {0.8f, 1.2f, 1.2f, 0.85f}, .zhanWei = 3,
     .suDu = 1.2f, .gong_wu = 0.7f, .huJia = 0.8f, .kangXing = 0.9f, .lan = 2,
     .attacks = {{&S::HGong_bing, 1.18f}, {&S::HGong_huo, 1.2f}, {&S::HGong_ao, 1.15f}},
     .additions = {{&S::HLan_add, 8}, {&S::HFaChuan, 5}}},
    {.name = "盗贼", .letter = "贼", .icon = "Img_Goods/制式匕首1",
     .canWear = "剑,匕首,锤,拳套,短刃,布甲,皮甲",
     .weapon = "制式匕首", .armour = "制式皮甲", .ziYuan = "能量",
     .ziZhi = {0.95f, 0.8f, 1.15f, 0.95f}, .zhanWei = 2,
     .suDu = 0.9f, .gong_wu = 1.2f, .xue = 1.05f,
     .attacks = {{&S::HGong_ziran, 0.9f}}, .additions = {{&S::HShanBi, 5}}},
    {.name = "术士", .letter = "术", .icon = "Img_Skill/暗影箭",
     .canWear = "剑,匕首,法杖,魔杖,魔典,布甲",
     .weapon = "制式法杖", .armour = "制式布甲", .oneOf = "携带魅魔,携带地狱犬,携带虚空行者",
     .ziZhi = {0.9f, 1.1f, 1.1f, 0.9f}, .zhanWei = 3,
     .suDu = 1.1f, .gong_wu = 0.7f, .huJia = 0.9f, .kangXing = 0.9f, .xue = 1.05f, .lan = 1.6f,
     .attacks = {{&S::HGong_huo, 1.1f}, {&S::HGong_an, 1.15f}},
     .additions = {{&S::HLan_add, 5}, {&S::HXue_add, 5}}},
    {.name = "牧师", .letter = "牧", .icon = "Img_Goods/制式魔典",
     .canWear = "剑,锤,法杖,盾,魔杖,魔典,布甲",
     .weapon = "制式法杖", .armour = "制式布甲", .oneOf = "暗影形态,神圣形态",
     .ziZhi = {1, 1.15f, 0.9f, 0.9f}, .zhanWei = 4,
     .suDu = 1.1f, .gong_wu = 0.7f, .huJia = 0.9f, .xue = 1.1f, .lan = 1.8f,
     .attacks = {{&S::HGong_an, 1.1f}}, .additions = {{&S::HLan_add, 6}, {&S::HDun_add, 5}}},
    {.name = "猎人", .letter = "猎", .icon = "Img_Goods/制式长弓1",
     .canWear = "剑,匕首,斧,长柄,弓,拳套,箭袋,布甲,皮甲,锁甲",
     .weapon = "制式长弓", .armour = "制式锁甲",
     .ziZhi = {1.05f, 1, 1.1f, 1.05f}, .zhanWei = 4,
     .suDu = 1.05f, .gong_wu = 1.05f, .kangXing = 0.95f, .xue = 1.1f,
     .attacks = {{&S::HGong_huo, 1.05f}, {&S::HGong_ao, 1}, {&S::HGong_ziran, 1.1f}},
     .additions = {{&S::HLan_add, 3}, {&S::HZhuiJi, 5}}},
    {.name = "圣骑士", .letter = "骑", .icon = "Img_Skill/圣光冲击",
     .canWear = "剑,锤,长柄,盾,圣契,布甲,皮甲,锁甲,板甲",
     .weapon = "制式长剑", .armour = "制式锁甲", .oneOf = "纯洁圣印,公正圣印,复仇圣印",
     .ziZhi = {1.05f, 1.1f, 1, 1.1f}, .zhanWei = 4,
     .suDu = 1.1f, .gong_wu = 0.9f, .huJia = 1.1f, .kangXing = 1.1f, .xue = 1.15f, .lan = 1.5f,
     .attacks = {{&S::HGong_shensheng, 1.1f}}, .additions = {{&S::HLan_add, 6}, {&S::HGeDangJiaCheng_fa, 10}}},
    {.name = "德鲁伊", .letter = "德", .icon = "Img_Skill/撕咬",
     .canWear = "匕首,锤,长柄,法杖,拳套,神像,布甲,皮甲",
     .weapon = "制式长柄", .armour = "制式皮甲", .oneOf = "猎豹形态,巨熊形态,枭兽形态,树人形态",
     .ziZhi = {0.95f, 1.05f, 0.95f, 0.95f}, .zhanWei = 2,
     .suDu = 1.1f, .gong_wu = 0.8f, .xue = 1.05f, .lan = 1.3f,
     .attacks = {{&S::HGong_ao, 1.08f}, {&S::HGong_ziran, 1.12f}},
     .additions = {{&S::HLan_add, 4}}},
    {.name = "萨满", .letter = "萨", .icon = "Img_Skill/闪电箭",
     .canWear = "匕首,斧,锤,法杖,拳套,盾,魔杖,魔典,布甲,皮甲,锁甲",
     .weapon = "制式战锤", .armour = "制式锁甲", .oneOf = "武器赋能·石化,武器赋能·火舌,武器赋能·冰封,武器赋能·闪电",
     .ziZhi = {1, 1.05f, 1.05f, 1}, .zhanWei = 4,
     .suDu = 0.95f, .gong_wu = 0.9f, .xue = 1.08f, .lan = 1.6f,
     .attacks = {{&S::HGong_bing, 1.04f}, {&S::HGong_huo, 1.06f}, {&S::HGong_ziran, 1.1f}},
     .additions = {{&S::HLan_add, 5}}},
};
// clang-format on

// Null for a name that is none.
constexpr const ZhiYe* Find(std::string_view name) {
    for (const ZhiYe& each : kAll)
        if (each.name == name) return &each;
    return nullptr;
}

// What somebody of this profession pays for skills with; who has none pays with mana.
constexpr std::string_view ZiYuanOf(std::string_view name) {
    const ZhiYe* zhiYe = Find(name);
    return zhiYe ? zhiYe->ziYuan : "蓝量";
}
constexpr bool PaysWithMana(std::string_view name) { return ZiYuanOf(name) == "蓝量"; }

}  // namespace zhiye
