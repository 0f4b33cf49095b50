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

// The first row with a word that is part of what somebody fights with. Others than those that are near throw it.
constexpr bool kNear = true, kFar = false;
constexpr struct {
    std::string_view words, name;
    bool isNear;
    Color tint = kSteel;
} kWays[] = {
    {"圣骑士,hammer,mallet,wrench,anchor", "thud", kNear},
    {"club,bone", "club", kNear},
    {"战士,sword,sabre,oar", "slash", kNear},
    {"盗贼,needle,scissors,silver,keys", "stab", kNear},
    {"猎人,bow,gun", "arrow", kFar},
    // Without a spell a staff only throws sparks.
    {"法师,staff,crystal,moon", "spark", kFar, {0.84f, 0.72f, 1}},
    {"牧师,lantern,candle", "spark", kFar, {1, 0.92f, 0.62f}},
    {"术士,灵,纱,魅", "spark", kFar, {0.72f, 0.64f, 0.9f}},
    {"德鲁伊,branch,flowers,wheat,树,秸,桩,偶", "spark", kFar, {0.74f, 0.96f, 0.6f}},
    {"萨满,雷,泵", "spark", kFar, {0.66f, 0.84f, 1}},
    {"axe,cleaver,sickle,saw,shovel", "chop", kNear},
    {"spear,trident,crook", "thrust", kNear},
    {"狼,鬣,鼠,鼬,蝠,狗", "bite", kNear, kOwn},
    {"虎,豹,猫,熊,蟹,像,爪", "claws", kNear, kOwn},
    {"翅,鸽", "beak", kNear},
    {"猪,犀,蹄,马,奔", "horns", kNear},
    {"龙,爬,触,参,眼柄,手", "lash", kNear, kOwn},
    {"蛇,蛛,蝎,蜂,虫,蚜", "splash", kFar, {0.62f, 0.95f, 0.3f}},
    {"水", "splash", kFar, {0.45f, 0.8f, 1}},
    {"泥", "splash", kFar, {0.75f, 0.55f, 0.35f}},
    {"焰,鬼,炸弹,炮,bomb", "stone", kFar, {1, 0.62f, 0.4f}},
    {"岩,猴,龟", "stone", kFar},
    {"械,腿,车,轮,门,款", "cog", kFar},
    {"菇,菌,风,云,cloud,broom", "puff", kFar, kOwn},
};

// Halfway to white: it must be seen before a figure of the same colour.
FireZhaoShi Find(const Look::Arms& arms) {
    for (const auto& [words, name, isNear, tint] : kWays)
        for (std::string_view rest = words; !rest.empty();) {
            if (arms.what.find(TakeUntil(',', rest)) == std::string::npos) continue;
            const Color own = arms.colour;
            return {name, tint.a > 0 ? tint : Color{(1 + own.r) / 2, (1 + own.g) / 2, (1 + own.b) / 2}, isNear};
        }
    return {"punch", kSteel, kNear};
}

}  // namespace

const FireZhaoShi& FireZhaoShi::Of(const Hero& hero) {
    static std::unordered_map<std::string, FireZhaoShi> known;  // it takes a while to find out
    const std::string face(hero.HImg_face);
    const auto found = known.find(face);
    return found != known.end() ? found->second : known.emplace(face, Find(Look::ArmsOf(face))).first->second;
}
