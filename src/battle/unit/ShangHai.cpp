// The damage of one hit, step by step. Passives that only raise or lower it are rows in rules/ShangHai_….cpp.
#include <algorithm>
#include <utility>

#include "battle/Formulas.h"
#include "battle/Roles.h"
#include "battle/Rules.h"
#include "game/world/GuanQiaTeShu.h"
#include "model/Goods.h"
#include "model/GuaiWu.h"
#include "model/GuanQia.h"
#include "model/Hero.h"
#include "model/TanSuo.h"

namespace {

bool IsElement(School school) {
    return school == School::火 || school == School::冰 || school == School::奥 || school == School::自然;
}

void ShortenCD(const Unit& unit, std::string_view skillName, float seconds) {
    if (const auto skill = unit.GetSkillZhuDongByName(skillName)) ShortenCD(*skill, seconds);
}

// --- Attack, defence and what they make ---

// What a normal attack of a school takes from other schools.
struct More {
    enum How { 全部, 按比例, 按机率 };
    School school;
    BeiDong name;
    A from;
    How how;
};
constexpr More kMore[] = {
    {School::物, B::先祖知识, A::自然伤, More::按机率}, {School::物, B::熔岩之力, A::火伤, More::按比例},
    {School::物, B::极寒之刃, A::冰伤, More::按比例},   {School::物, B::恶魔之力, A::暗伤, More::全部},
    {School::暗, B::扭曲信仰, A::神圣伤, More::按比例}, {School::暗, B::光暗共生, A::神圣伤, More::按比例},
    {School::冰, B::奥术心智, A::奥伤, More::按比例},   {School::冰, B::冰火交融, A::火伤, More::全部},
    {School::火, B::奥术心智, A::奥伤, More::按比例},   {School::火, B::冰火交融, A::冰伤, More::全部},
    {School::物, B::冰冷之爪Ⅱ, A::冰伤, More::按比例},
};

int GetPuGongATK(const Damage& h) {
    Unit& a = h.a;
    int attack = a.GetGong(h.school == School::神圣 && a[B::堕入黑暗] > 0 ? School::暗 : h.school);
    if (h.school != School::冰) attack += a.JiSuanXieEBianChi(h.school);
    for (const More& more : kMore) {
        if (more.school != h.school || a[more.name] <= 0) continue;
        if (more.how == More::按比例) attack += Percent(a[more.name], a[more.from]);
        else if (more.how == More::全部 || Passes(a[more.name])) attack += a[more.from];
    }
    if (h.school == School::物 && Passes(a[B::天赋·元素乱舞])) attack += a[A::自然伤];
    if (a[B::蛀虫剧毒] > 0) {
        const float resisted = std::max(h.d[B::蛀虫气息], 0.f);
        attack += Percent(a[B::蛀虫剧毒] * (1 - resisted / 100), a[A::自然伤]);
    }
    return attack;
}

void JiSuanDEF(Damage& h) {
    const Unit& a = h.a;
    h.DEF = h.d.GetFang(h.school);
    if (h.school == School::物) {
        h.DEF = Percent(100 - float(Round(a[B::组合·忽视护甲] + a[B::天赋·破甲])), h.DEF);
        if (h.skill && a[B::天赋·碾压之势] > 0) h.DEF = Percent(100 - a[B::天赋·碾压之势], h.DEF);
    } else if (h.school == School::冰 || h.school == School::火 || h.school == School::奥) {
        if (a[B::魔能掌握·套] > 0) h.DEF -= 50;
        if (h.school == School::火 && a[B::永恒烈焰] > 0) h.DEF = 0;
    }
}

void JiSuanBASE(Damage& h) {
    Unit& a = h.a;
    if (!h.skill) {
        h.BASE = Round(float(GetPuGongATK(h)) * h.beiLv);
    } else {
        h.BASE = a.JiSuanSkillShangHaiBase(*h.skill);
        if (a[B::天赋·暗影集中] > 0 && h.IsSkill({Z::暗言术痛, Z::心灵震爆})) h.DEF -= Round(a[B::天赋·暗影集中]);
        if (a[B::钢铁之爪] > 0 && h.IsSkill({Z::腐蚀之爪})) h.BASE += Percent(a[B::钢铁之爪], a[A::暗伤]);
        if (h.IsSkill({Z::风暴打击}))
            h.BASE += Percent(a.GetSkillZengQiangValueBySName(h.skill, B::风暴打击·重力), a[A::物伤]);
    }
    if (a[B::猩红重击] > 0 && h.d.GetStateCountByName(N::流血) > 0 && Passes(a[B::猩红重击])) h.DEF = 0;
    if (a.Is(ZhongZu::鱼人) && Passes(a.GetGongGongBeiDongValueBySkillName(B::巨钳破甲))) h.DEF = 0;
}

// --- What raises and lowers it, in percent ---

void ChuLiDengJi(Damage& h) {
    const Unit &a = h.a, &d = h.d;
    const auto counts = [&](int more) {
        if (more > 0 && d[B::天赋·骑士精神] > 0) return 0;
        return more < 0 && a[B::天赋·战斗直觉] > 0 ? 0 : more;
    };
    const int level = d[B::虚张声势] > 0 ? std::max(d.Level(), 40) : d.Level();
    h.levels = counts(a.Level() - level - Round(std::max(d[B::巨龙气息], 0.f)));
    h.UP += float(5 * h.levels + 15 * counts(a.PinJie() - d.PinJie()));
}

void ChuLiChuJing(Damage& h) {
    const Unit &a = h.a, &d = h.d;
    const Fire& fire = a.fire;
    const GuanQia& guanQia = *fire.run.TGuanQiaObj;
    if (a.side == Side::敌 && guanQia.GNanDu_real == 1 && guanQia.GType == GuanQiaType::副本) h.UP -= 20;
    if (a.counters.hId_juedou == d.id && !fire.bol_hasjuedou) h.UP += 100;
    h.UP -= float((100 - a.hero->HJingLi) / 5);
    if (a.counters.val_sudi_temp > 0 && a.counters.currHId_sudi)
        (a.counters.currHId_sudi == d.id ? h.UP : h.DOWN) += a.counters.val_sudi_temp;
    if (d.side == Side::我) h.DOWN += 8;
    if (guanQia.GName != GuanQiaManager::kHuanJing) return;
    if (a.side == Side::敌) h.UP += float(10 * guanQia.GQiangDu + 2 * fire.run.TJinDu_curr + 10);
    if (d.side == Side::敌) h.DOWN += float(5 * guanQia.GQiangDu + fire.run.TJinDu_curr + 10);
}

// A summon fights as its owner has taught it.
void ChuLiZhuRen(Damage& h) {
    const Unit* owner = h.a.GetFrom();
    if (!owner) return;
    const auto teaches = [&](BeiDong name) { h.UP += std::max((*owner)[name], 0.f); };
    if (h.a.Is(ZhongZu::恶魔)) teaches(B::天赋·恶魔强化);
    if (h.a.Is(ZhongZu::野兽) && h.a.GuaiWuType() == GuaiWu::编外) teaches(B::天赋·狂野怒火);
    if ((*owner)[B::天赋·图腾增伤] > 0 && h.a.Model().find("图腾") != std::string::npos) teaches(B::天赋·图腾增伤);
}

void ChuLiGongGong(Damage& h) {
    Unit &a = h.a, &d = h.d;
    Sides& sides = a.fire.sides;
    const auto own = [&](BeiDong name) { return std::max(a.GetGongGongBeiDongValueBySkillName(name), 0.f); };
    const auto theirs = [&](BeiDong name) { return std::max(d.GetGongGongBeiDongValueBySkillName(name), 0.f); };
    if (a.Is(ZhongZu::恶魔)) h.UP += 2 * own(B::恶魔统领);  // as one of the race, and as a demon
    if (a.Is(ZhongZu::亡灵)) h.UP += own(B::亡灵强化);
    if (a.Model() == "狼") h.UP += own(B::狼王);
    h.UP += own(B::血之诅咒) - theirs(B::深海之影);
    if (d.Is(ZhongZu::鱼人)) h.DOWN += theirs(B::豢养鱼人);
    if (theirs(B::寒霜结界·套) > 0) h.DOWN += 8;
    if (own(B::王者之拥) > 0) h.BASE *= 10;
    if (h.school != School::物) {
        h.DOWN += theirs(B::天赋·庇护祝福);
        if (a.Is(ZhongZu::元素)) h.UP += float(2 * d.GetYuanSuChenDianCount(h.school));
    }
    if (Unit* holder = sides.GetTeShuLeiObj(B::亦真亦幻, a.side); holder && Passes(30)) {
        h.UP += 10;
        holder->AddDun(Percent((*holder)[B::亦真亦幻], (*holder)[A::自然伤]), "亦真亦幻");
    }
    if (d.Is(ZhongZu::机械))
        if (const Unit* holder = sides.GetTeShuLeiObj(B::电滋力场·套, d.side);
            holder && holder->Is(ZhongZu::机械) && holder->dun >= 100)
            h.DOWN += 10;
}

// What passives have attached to a state. Null: no state carries it.
const float* FindFuJia(const Unit& unit, BeiDong name) {
    for (const auto& state : unit.states)
        if (!state->SFuJiaMsgList.empty())
            if (const float* value = state->SFuJiaMsgList.Find(NameOf(name))) return value;
    return nullptr;
}

void ChuLiStates(Damage& h) {
    const Unit &a = h.a, &d = h.d;
    if (!d.states.empty()) {
        if (d.GetStateCountByStateType(K::嘲讽) > 0) h.DOWN += 20;
        if (h.school != School::物) h.UP += float(5 * d.GetStateCountByStateType(K::电感));
        h.UP += float(d.GetStateShuXingValByType(K::脆弱));
        if (const float* less = FindFuJia(d, B::天赋·镇压)) h.DOWN -= std::max(*less, 0.f);
        for (const auto& state : d.states)
            if (!state->SFuJiaMsgList.empty())
                if (const float* more = state->SFuJiaMsgList.Find(NameOf(B::蚀骨毒株))) h.UP += *more;
    }
    if (a.GetStateCountByStateType(K::隐身) > 0) h.UP += 5 + std::max(a[B::天赋·欺诈大师], 0.f);
    if (const float* less = FindFuJia(a, B::天赋·虚弱诅咒)) h.UP -= std::max(*less, 0.f);
}

// --- Armour, resistance ---

void ChuLiFangYu(Damage& h) {
    Unit& a = h.a;
    h.OUT = formulas::JiSuanShangHai_Base(h.BASE, h.UP, h.UPX, h.DOWN);
    if (!CheckIsFaShang(h.school)) {
        h.OUT = formulas::Wu(h.OUT, h.DEF, h.d.Level());
        return;
    }
    auto faChuan = float(a[A::法穿]);
    if (h.IsSkill({Z::寒冰箭})) faChuan += a.GetSkillZengQiangValueBySName(h.skill, B::寒冰箭·元素精准);
    if (IsElement(h.school)) faChuan += std::max(a[B::元素穿透], 0.f);
    if (h.skill && h.school == School::冰) faChuan += float(10 * h.d.GetStateCountByStateType(K::寒冷));
    h.OUT = formulas::Fa(h.OUT, h.DEF, Round(faChuan), a[A::法穿百分比]);
}

// --- The critical hit ---

// A passive that counts for some skills: of these names, of a school, or shot with a bow.
struct ForSkills {
    BeiDong name;
    std::string_view skills[3] = {};
    School school = School::无;
    bool isGong = false;

    bool Fits(const Damage& h) const {
        if (h.a[name] <= 0) return false;
        if (isGong) return h.skill->SXianDingWuQi == GoodsType::弓;
        if (school != School::无) return h.school == school;
        return skills[0].empty() || std::ranges::count(skills, std::string_view(h.skill->SName)) > 0;
    }
};
constexpr ForSkills kBaoJi[] = {
    {B::天赋·残忍},
    {.name = B::天赋·夺命射击, .isGong = true},
    {.name = B::天赋·神圣专注, .school = School::神圣},
    {B::天赋·暗影暴击, {Z::暗影箭}},
    {.name = B::天赋·火焰爆裂, .school = School::火},
    {B::天赋·定罪, {Z::审判}},
    {B::天赋·风暴来临, {Z::闪电箭, Z::闪电链, Z::烈焰震击}},
    {B::天赋·暗影爆发, {Z::暗影箭}},
    {.name = B::天赋·火焰重击, .school = School::火},
};
constexpr ForSkills kBaoShang[] = {
    {.name = B::天赋·夺命射击, .isGong = true},
    {B::天赋·元素之怒, {Z::闪电箭, Z::闪电链, Z::烈焰震击}},
    {B::天赋·月之愤怒, {Z::愤怒}},
};

// Variants that make their own skill hit harder.
struct Variant {
    std::string_view skill;
    BeiDong name;
};
constexpr Variant kBaoJi_bianti[] = {{Z::背刺, B::背刺·伺机而动}, {Z::暗灭, B::暗灭·暴躁之影}};
constexpr Variant kBaoShang_bianti[] = {{Z::顺劈斩, B::顺劈斩·狂怒},
                                        {Z::背刺, B::背刺·致命},
                                        {Z::火球术, B::火球术·火焰重击},
                                        {Z::致死打击, B::致死打击·暴虐}};

template <size_t talents, size_t variants>
float SumForSkill(const Damage& h, const ForSkills (&ofTalents)[talents], const Variant (&ofVariants)[variants]) {
    if (!h.skill) return 0;
    float sum = 0;
    for (const ForSkills& each : ofTalents)
        if (each.Fits(h)) sum += h.a[each.name];
    if (!h.skill->SBeiDongList_ZengQiang.empty())
        for (const auto& [skill, name] : ofVariants)
            if (h.skill->SName == skill) sum += float(Round(h.a.GetSkillZengQiangValueBySName(h.skill, name)));
    return sum;
}

// A mage's fire always hits critically with it, and a little less hard.
bool IsKuangBaoLieYan(const Damage& h) {
    return h.a[B::狂暴烈焰·套] > 0 && h.school == School::火 && h.IsShangHaiSkill() && h.a.ZhiYe() == ZhiYe::法师;
}

void PanDingBaoJi(Damage& h) {
    const Unit& a = h.a;
    const auto adds = [&](BeiDong name) { return std::max(a[name], 0.f); };
    float chance = float(h.baoJi_ewai + 2 * h.levels + a[A::暴击]) + SumForSkill(h, kBaoJi, kBaoJi_bianti);
    if (a[B::命运裁决] > 0 && h.d.JiSuanFaLiBaiFenBi() >= 50) chance += a[B::命运裁决];
    if (h.school == School::火) chance += adds(B::火焰重击);
    if (!h.skill) chance += adds(B::战斗之魂);
    if (h.d.GetStateCountByStateType(K::寒冷) > 0) chance += adds(B::破冰之击);
    chance = std::min(chance, 70.f);
    if (a[B::天赋·致命偷袭] > 0 && a.counters.currCount_pugong + a.counters.currCount_skill <= 3) chance = 100;
    if (IsKuangBaoLieYan(h)) chance += 999;
    h.isBaoJi = Passes(adds(B::武器·暴发) + chance);
}

void ChuLiBaoJi(Damage& h) {
    if (!std::exchange(h.isBaoJi, false)) return;  // it is one when all this has gone well
    Unit &a = h.a, &d = h.d;
    const auto adds = [&](BeiDong name) { return std::max(a[name], 0.f); };
    if (Passes(a[B::死亡连击])) a.AddLianJiDian(1);
    if (Passes(a[B::疯狂之势])) a.PutOnSelf(K::暴走, "暴走", 3, School::自然);
    if (a[B::烈焰生魂·套] > 0 && h.IsSkill({Z::灼热之痛}) && a.ZhiYe() == ZhiYe::术士 && a.IsReady(B::烈焰生魂·套, 1))
        a.DoZhaoHuan({.ZZhaoHuanStr = roles::kDiYuHuo, .ZShiChang_chixu = 30, .ZCount_DieJia = 2});

    if (h.school == School::物) h.OUT += Percent(adds(B::暗影爆破), a[A::暗伤]);
    h.OUT += Percent(adds(B::法力碾压), a.lan);

    float more = float(a[A::暴伤] + h.baoShang_ewai) + SumForSkill(h, kBaoShang, kBaoShang_bianti);
    if (h.skill && a[B::天赋·残忍] > 0) more += 20;
    if (!h.skill) more += adds(B::天赋·雷鸣猛击);
    if (a[B::趁势暴起] > 0) more += float(std::max(Round(float(a[A::暴击] - d[A::暴击]) * 0.5f * a[B::趁势暴起]), 0));
    more += adds(B::刺杀高手) + adds(B::附魔·狂野);
    more = std::min(more, 150.f) + float(a.counters.totVal_baolimeixue) - (IsKuangBaoLieYan(h) ? 40.f : 0.f);
    more = std::max(more, 0.f) + float(Round(a.model[B::刺客之心]));
    more += adds(B::残酷印记) + adds(B::天赋·冷血) + adds(B::天赋·战术掌握);
    if (h.school == School::火) more += adds(B::烈焰焚尽) + adds(B::天赋·毁灭);
    if (a[B::元素绞杀·套] > 0 && a.Is(ZhongZu::元素)) more += float(2 * d.GetYuanSuChenDianCountTot());
    h.OUT = Round(float(h.OUT) * (1.5f + (more - float(std::min(d[A::暴抗], 70))) / 100));
    h.isBaoJi = true;

    if (h.IsSkill({Z::暗灭}) && a.GetSkillZengQiangValueBySName(h.skill, B::暗灭·黑暗重塑) > 0)
        for (const std::string_view name : {Z::心灵震爆, Z::暗言术痛}) ShortenCD(a, name, 1);
}

// --- Additions to the result ---

void ChuLiGongGong_JieGuo(Damage& h) {
    const Unit& a = h.a;
    h.OUT += Round(a.GetGongGongBeiDongValueBySkillName(B::天赋·强击光环));
}

// A dungeon where leaders strike harder.
void QiangZheWeiZun(Damage& h) {
    const int above = h.a.LingDaoLi() - h.d.LingDaoLi();
    if (above > 0) h.OUT += Round(h.a.fire.FuBenValue("副本·强者为尊")) * above;
}

void ChuLiSkill_JieGuo(Damage& h) {
    if (!h.skill || h.skill->SBeiDongList_ZengQiang.empty()) return;
    if (h.IsSkill({Z::致死打击})) {
        const float share = h.a.GetSkillZengQiangValueBySName(h.skill, B::致死打击·索命);
        if (share > 0) h.OUT += std::min(Percent(share, h.d[A::血量]), 1000);
    } else if (h.IsSkill({Z::献祭})) {
        const float share = h.a.GetSkillZengQiangValueBySName(h.skill, B::献祭·活祭);
        if (share <= 0) return;
        const Units summons = h.a.GetZhaoHuanWuList();
        const auto demon = std::ranges::find_if(summons, [](const Unit* unit) { return unit->Is(ZhongZu::恶魔); });
        if (demon == summons.end()) return;
        (*demon)->DoXiaoWang(&h.a, "献祭·活祭");
        h.OUT = Percent(100 + share, h.OUT);
    }
}

// How many times over the hit counts; 0: no passive says so.
int GetBeiShu(const Damage& h) {
    const Unit& a = h.a;
    int times = Passes(a[B::天赋·风怒武器]) ? 3 : 0;
    if (Passes(a[B::天赋·武器专精])) times += 2;
    if (a[B::惩戒箭矢] > 0 && a.wuQiType == GoodsType::弓 && float(Roll()) < a[B::惩戒箭矢]) times += 2;
    if (a[B::暴躁火球] > 0 && h.IsSkill({Z::火球术, Z::火焰连弹})) {
        const int roll = Roll();
        times += roll == 1 ? 4 : roll <= 25 ? 3 : roll <= 50 ? 2 : roll <= 75 ? 1 : 0;
    }
    if (h.IsSkill({Z::灼热之痛})) {
        const auto variant = [&](BeiDong name) { return h.a.GetSkillZengQiangValueBySName(h.skill, name); };
        if (Passes(variant(B::灼热之痛·暴躁Ⅰ))) times += 2;
        if (Passes(variant(B::灼热之痛·暴躁Ⅱ))) times += 3;
    }
    return times;
}

void ChuLiBeiDong_JieGuo(Damage& h) {
    Unit& a = h.a;
    if (a[B::老兵之力] > 0) h.OUT = std::max(h.OUT, Percent(a[B::老兵之力], a[A::物伤]));
    if (const int times = GetBeiShu(h); times > 0) h.OUT *= times;
    if (a[B::血盆大口] > 0 && h.IsSkill({Z::撕咬})) h.OUT += std::exchange(a.counters.val_huchihaisai, 0);
    if (a[B::血肉打击] > 0) {
        const int paid = Round(a[B::血肉打击]);
        h.name = B::血肉打击;
        h.Pay(paid);
        h.OUT += paid;
    }
    if (a[B::巨人杀手] > 0) h.OUT += Round(a[B::巨人杀手]) * std::max(h.d.LingDaoLi() - a.LingDaoLi(), 0);
    if (a[B::世仇] > 0)
        if (const int* count = a.fire.run.TDic_quanjucount.Find(Str(a.HId(), "_世仇"))) h.OUT += *count;
    if (h.d.CheckIsChuFaZeiWoBiHuo()) h.OUT = 1;
}

// Mana beyond a fifth goes into an arcane blow.
void HuiSaMoLi(Damage& h) {
    const float v = h.a[B::挥洒魔力];
    if (v <= 0 || h.school != School::奥 || !h.IsShangHaiSkill()) return;
    const int percent = h.a.JiSuanFaLiBaiFenBi();
    if (percent < 21) return;
    const int paid = Percent(float(percent - 20), h.a[A::最大蓝量]);
    h.OUT += Percent(v, paid);
    h.a.AddLan(-paid);
}

void ShiGuangZhiLi(Damage& h) {
    const int power = h.a.fire.sides.GetTempData(h.a.side, "时光之力");
    if (power < 1) return;
    const auto draw = [](float best, float good, float fair) {
        const int roll = Roll();
        return roll > 97 ? best : roll > 89 ? good : roll >= 60 ? fair : 1.f;
    };
    h.OUT += int(draw(3, 2, 1.5f) * float(power));
    if (h.skill) ShortenCD(h.a, h.skill->SName, draw(4, 3, 2));
}

// One who listens to the casts of its side.
void MoYuFuHe(Damage& h) {
    if (!h.skill || h.skill->STime_shifa <= 0) return;
    Unit* holder = h.a.fire.sides.GetTeShuLeiObj(B::魔语附和, h.a.side);
    if (!holder) return;
    h.OUT += int(h.skill->STime_shifa * float(holder->counters.val_tongkuhuishou) * 0.5f);
    if (holder->model[B::魔语馈赠] <= 0 || !holder->IsReady(B::魔语馈赠, 1)) return;
    if (auto* waiting = FirstInCD(*holder)) ShortenCD(*waiting, 1);
}

void ChuLiZuiHou(Damage& h) {
    const Fire& fire = h.a.fire;
    if (fire.currTotFireTime >= 601 && h.a.side == Side::敌 && fire.run.TGuanQiaObj->GType != GuanQiaType::PK)
        h.OUT += 2000;
    HuiSaMoLi(h);
    ShiGuangZhiLi(h);
    MoYuFuHe(h);
}

struct Step {
    std::string_view what;
    void (*act)(Damage&);
};
constexpr Step kSteps[] = {
    {"伤害计算·防御", JiSuanDEF},
    {"伤害计算·基础", JiSuanBASE},
    {"伤害计算·等级差和品阶差", ChuLiDengJi},
    {"伤害计算·处境", ChuLiChuJing},
    {"伤害计算·主动技能增强", [](Damage& h) { h.Run(Damage::变体); }},
    {"伤害计算·来自主人的加成", ChuLiZhuRen},
    {"伤害计算·攻击者被动技能", [](Damage& h) { h.Run(Damage::攻击者); }},
    {"伤害计算·被攻击者被动技能", [](Damage& h) { h.Run(Damage::防御者); }},
    {"伤害计算·公共被动", ChuLiGongGong},
    {"伤害计算·状态", ChuLiStates},
    {"伤害计算·护甲和抗性", ChuLiFangYu},
    {"伤害计算·暴击机率", PanDingBaoJi},
    {"伤害计算·暴击伤害", ChuLiBaoJi},
    {"伤害计算·公共被动对结果", ChuLiGongGong_JieGuo},
    {"伤害计算·额外伤害", [](Damage& h) { h.Run(Damage::额外伤害); }},
    {"伤害计算·强者为尊", QiangZheWeiZun},
    {"伤害计算·主动技能对结果", ChuLiSkill_JieGuo},
    {"伤害计算·被动技能对结果", ChuLiBeiDong_JieGuo},
    {"伤害计算·最后", ChuLiZuiHou},
};

}  // namespace

Unit::ShangHai Unit::GetShangHaiVal(Unit& target, School school, int baoJi_ewai, int baoShang_ewai, float beiLv,
                                    const Skill_ZhuDong* skill) {
    Damage hit{*this, target, school, skill, baoJi_ewai, baoShang_ewai, beiLv};
    hit.UP = float(counters.val_zengshang_temp);
    hit.DOWN = float(target.counters.val_jianshang_temp);
    for (const auto& [what, act] : kSteps) {
        Guard(what, [&] { act(hit); });
        fire.view.Computes(what, hit);
    }
    return {hit.OUT, hit.isBaoJi};
}
