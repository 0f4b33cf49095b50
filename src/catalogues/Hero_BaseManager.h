// The hero templates that every monster, companion and recruit is built from.
//
// Each call builds a fresh template, which belongs to the caller. The rows stand in content/heroes.tsv, the variants (a
// model turned into another profession) in content/variants.tsv, the numbered companions in content/companions.tsv.
#pragma once

#include <array>
#include <optional>
#include <string>
#include <string_view>
#include <utility>
#include <vector>

#include "model/Fwd.h"

// A ready-made companion that the game hands out by its number: a gift, a contract, the reward of a work.
struct HeroNo {
    std::string_view no;    // "6"
    std::string_view also;  // other numbers that give the same: "41,87"
    std::string_view model;
    std::string_view name;
    std::string_view zhuDongStr, beiDongStr, junTuanStr;  // packed skill strings, with levels
    using ZiZhi = std::array<float, 4>;                   // aptitudes: life, mana, attack, defence
    ZiZhi ziZhi = {1, 1, 1, 1};                           // what its first attributes come from
    std::optional<ZiZhi> ziZhi_ruDui;                     // what it has from then on, if that differs
    int pinJie = 0;                                       // 0: the rank that the caller asks for
    int level = 0;                                        // 0: the player's progress level
    int xueMai = 0;                                       // 0: the template's bloodline stays
    std::string_view img_face;                            // empty: the template's portrait stays
};

namespace Hero_BaseManager {

// The one way to a template: a variant, a model, or a fused model of this save, with the evolution that the player
// has earned for its source. Null and one line in the log when nothing bears the name.
Ref<Hero_base> CreateHero_BaseByXiuZheng(std::string_view hName_base);
bool HasModel(std::string_view hName_base);  // whether there is a template of this name

// Null for an unknown number.
const HeroNo* GetHeroNo(std::string_view currNo);

// The first model or variant with this portrait; empty for none.
std::string_view GetModelByImgFace(std::string_view img_face);

std::string GenerateRandomChineseName();             // of three or four characters
std::string_view GetJieShao(std::string_view name);  // what new players read of a race or a profession

enum ZiZhi { kXue, kFa, kGong, kFang };  // the aptitudes: life, mana, attack, defence
// The ceiling of an aptitude: the base times the profession's factor.
float CreateHeroZiZhiMaxByZhiYue(float val_base, std::string_view currZhiYe, int zizhiType);
void SetHeroChuShiMaxZiZhi(Hero_base& hObj_base, float val_xue_jiacheng, float val_fa_jiacheng, float val_gong_jiacheng,
                           float val_fang_jiacheng);

// Turns a template into another profession: battle row, ceilings and attributes.
void XiuZhengHeroObjBaseByZhiYue(Hero_base& hObj_base, std::string_view currZhiYe, float zizhi_base);
// Makes a template stronger as a whole.
void SetHero_base_shuxingjiacheng(Hero_base& hObj_base, float jiacheng);

// What the bestiary tells: lines of a label and a value, which may be empty, and all of them as one text.
struct TuJianMsg {
    std::vector<std::pair<std::string, std::string>> who, ziZhi, rest;
};
TuJianMsg GetTuJianMsg(const Hero_base& currHObj_base);
std::string GetHeroBaseShowMsg(const Hero_base& currHObj_base);
std::string GetShuXingShowStrTemp(int val_base);
std::string GetShuXingStrByTiaoJian(std::string_view shuxingName, float val_curr);

}  // namespace Hero_BaseManager
