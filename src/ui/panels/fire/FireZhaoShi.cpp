#include "ui/panels/fire/FireZhaoShi.h"

#include <algorithm>
#include <string>
#include <unordered_map>

#include "engine/Utf8.h"
#include "model/Hero.h"
#include "ui/look/Look.h"

namespace {

constexpr Color kSteel;
constexpr Color kOwn = {0, 0, 0, 0};  // that of the being itself

// The first row with a word that is part of what somebody fights with
constexpr struct {
    std::string_view words, name;
    Color tint = kSteel;
} kWays[] = {
    {"圣骑士,hammer,mallet,club,bone,wrench,anchor,巨,犀,熊", "thud"},
    {"战士,sword,sabre,oar", "slash"},
    {"盗贼,needle,scissors,silver,keys", "stab"},
    {"猎人,bow,gun", "arrow"},
    {"法师,staff,crystal,moon", "arcane"},
    {"牧师,lantern,candle", "holy"},
    {"术士,灵,纱,魅", "shadow"},
    {"德鲁伊,branch,flowers,wheat,树,秸,桩,偶", "nature"},
    {"萨满,雷,泵", "storm"},
    {"axe,cleaver,sickle,saw,shovel", "chop"},
    {"spear,trident,crook", "thrust"},
    {"狼,鬣,鼠,鼬,蝠,狗", "bite", kOwn},
    {"虎,豹,猫,蟹,像,爪", "claws", kOwn},
    {"翅,鸽", "beak"},
    {"猪,蹄,马,奔", "horns"},
    {"龙,爬,触,参,眼柄,手", "lash", kOwn},
    {"蛇,蛛,蝎,蜂,虫,蚜", "splash", {0.62f, 0.95f, 0.3f}},
    {"水", "splash", {0.45f, 0.8f, 1}},
    {"泥", "splash", {0.75f, 0.55f, 0.35f}},
    {"焰,鬼,炸弹,炮,bomb", "fire"},
    {"岩,猴,龟", "stone"},
    {"械,腿,车,轮,门,款", "cog"},
    {"菇,菌,风,云,cloud,broom", "puff", kOwn},
};

// Halfway to white: it must be seen before a figure of the same colour.
FireZhaoShi Find(const Look::Arms& arms) {
    for (const auto& [words, name, tint] : kWays)
        for (std::string_view rest = words; !rest.empty();) {
            if (arms.what.find(TakeUntil(',', rest)) == std::string::npos) continue;
            const Color own = arms.colour;
            return {name, tint.a > 0 ? tint : Color{(1 + own.r) / 2, (1 + own.g) / 2, (1 + own.b) / 2}};
        }
    return {"thud"};
}

}  // namespace

const FireZhaoShi& FireZhaoShi::Of(const Hero& hero) {
    static std::unordered_map<std::string, FireZhaoShi> known;  // it takes a while to find out
    const std::string face(hero.HImg_face);
    const auto found = known.find(face);
    return found != known.end() ? found->second : known.emplace(face, Find(Look::ArmsOf(face))).first->second;
}
