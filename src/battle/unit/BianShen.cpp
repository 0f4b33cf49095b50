// Forms: a unit becomes a beast, a tree, a dragon, for the rest of the battle. What it was adds to what it becomes.
#include <algorithm>
#include <cmath>

#include "battle/Fire.h"
#include "battle/Formulas.h"
#include "battle/Roles.h"
#include "game/heroes/HeroGuaiWu.h"
#include "game/heroes/HeroNames.h"
#include "game/heroes/HeroSkills.h"
#include "game/skills/SkillJiaCheng.h"
#include "game/skills/SkillStrings.h"
#include "model/GuanQia.h"
#include "model/Hero.h"
#include "model/ShuXing.h"
#include "model/TanSuo.h"

namespace {

// How much of an attribute's present value is added to it: a part, what talents give in percent, and, if it grows, what
// masters of transformation add to all.
struct Part {
    float part = 0;
    bool isGrowing = false;
    BeiDong talents[2] = {};
};
constexpr Part Grows(float part, BeiDong talent = B::无, BeiDong talent2 = B::无) {
    return {part, true, {talent, talent2}};
}
constexpr Part Fixed(float part) { return {part}; }
constexpr Part Life(float part) { return Grows(part, B::天赋·野兽之心); }
constexpr Part Hide(float part) { return Grows(part, B::变形·厚皮); }

struct Gong {
    A name;
    Part part;
};
struct More {  // points, and those of talents
    A name;
    int points;
    BeiDong talents[2] = {};
};
constexpr More Savage(int points) { return {A::暴击, points, {B::变形·凶暴}}; }
constexpr More Swift(int points, BeiDong talent = B::无) { return {A::闪避, points, {B::变形·迅捷, talent}}; }

struct Form {
    std::string_view name;
    Part xue, lan = {};
    Gong gong[4] = {};
    Part huJia, kangXing;
    int suDu = 0;
    BeiDong suDuTalent = B::无;
    More more[4] = {};
    float healing = 0;  // of its new maximum, once: the form comes from wounds
    std::string_view face, zhiYe = {}, sort = {}, hName = {};
    BeiDong passives[4] = {};
    std::string_view skills[2] = {};
    int skillLevel = 0;  // 0: as chance gives it
    void (*also)(Unit& me) = nullptr;
};

// --- What single forms do besides ---

void ShengTeng(Unit& me) {
    for (const auto& skill : me.Skills())
        if (skill->SSort == SkillSort::伤害 && skill->SType_shanghai == ShangHaiType::火) {
            skill->SJiaCheng_ShuXing += 0.5f;
            skill->STime_CD = std::nearbyint(0.8f * skill->STime_CD);
        }
}

void ShiGuang(Unit& me) {
    me.fire.sides.ClearTempData(me.side, "时光之力");
    me.fire.sides.AddTempData(me.side, "时光之力", me[A::奥伤] / 2);
}

void AddBeiDong(Unit& me, BeiDong name, int level) {
    if (name == B::无 || me.model.Has(name)) return;
    if (level == 0) level = HeroManager::GetCurrSkillLevelBySuiJi(me.Level(), me.XueMai());
    me.AddBeiDongForFire(SkillManager::CreateSkill_SkillBeiDongByNameStr(Str(NameOf(name), "_", level)));
}

void HuoLong(Unit& me) {
    constexpr std::pair<BeiDong, BeiDong> kOfDragons[] = {{B::变·魔法生物, B::魔法生物},
                                                          {B::变·恐怖巨物, B::恐怖巨物},
                                                          {B::变·魔法加深, B::魔法加深},
                                                          {B::变·焚烧灵魂, B::焚烧灵魂}};
    for (const auto& [hidden, name] : kOfDragons)
        if (me.model[hidden] > 0) AddBeiDong(me, name, 0);
}

// --- The forms ---

constexpr Form Bear(std::string_view name, float xue, float gong) {
    return {.name = name,
            .xue = Life(xue),
            .gong = {{A::物伤, Grows(gong, B::变形·利齿, name == "巨熊形态" ? B::天赋·锋利兽爪 : B::无)},
                     {A::自然伤, Fixed(-0.2f)},
                     {A::奥伤, Fixed(-0.2f)}},
            .huJia = Hide(0.6f),
            .kangXing = Grows(0.2f),
            .suDu = -30,
            .more = {Savage(5), {A::反击, 10}, Swift(10, B::天赋·生存策略)},
            .face = "野兽820",
            .zhiYe = ZhiYe::战士,
            .sort = ZhongZu::野兽,
            .passives = {B::返祖之躯, B::追猎, B::特色·姿态掌握, B::防御姿态},
            .skills = {Z::低吼, Z::拍击}};
}

constexpr Form kForms[] = {
    {.name = "恶魔形态",
     .xue = Life(0.1f),
     .gong = {{A::物伤, Fixed(0.2f)}, {A::暗伤, Fixed(0.3f)}},
     .huJia = Grows(0.2f),
     .kangXing = Grows(0.1f),
     .suDu = 30,
     .more = {{A::暴击, 10}, {A::追击, 10}, {A::闪避, 5}},
     .face = "恶魔5047",
     .sort = ZhongZu::恶魔,
     .passives = {B::庞然大物}},
    {.name = "巨龙形态",
     .xue = Life(0.2f),
     .gong = {{A::火伤, Fixed(0.4f)}},
     .huJia = Grows(0.3f),
     .kangXing = Grows(0.2f),
     .more = {{A::暴击, 10}, {A::追击, 10}},
     .face = "龙13992",
     .sort = ZhongZu::龙,
     .passives = {B::魔法生物}},
    {.name = "猎豹形态",
     .xue = Life(0.1f),
     .gong = {{A::物伤, Grows(0.2f, B::变形·利齿, B::天赋·锋利兽爪)},
              {A::自然伤, Fixed(-0.2f)},
              {A::奥伤, Fixed(-0.2f)}},
     .huJia = Hide(0.2f),
     .kangXing = Grows(0.1f),
     .suDu = 30,
     .suDuTalent = B::天赋·豹之迅捷,
     .more = {Savage(10), {A::追击, 10}, Swift(5, B::天赋·生存策略)},
     .face = "野兽633",
     .zhiYe = ZhiYe::盗贼,
     .sort = ZhongZu::野兽,
     .passives = {B::原始凶性, B::追猎, B::特色·疾风骤雨},
     .skills = {Z::爪击, Z::凶猛撕咬}},
    {.name = "恶魔变身·套",
     .xue = Life(0.05f),
     .gong = {{A::暗伤, Grows(0.05f)}},
     .huJia = Grows(0.1f),
     .kangXing = Grows(0.1f),
     .more = {{A::暴击, 5}},
     .face = "恶魔5047",
     .sort = ZhongZu::恶魔,
     .passives = {B::暗影灼烧}},
    {.name = "荒野巨树",
     .xue = Life(0.1f),
     .gong = {{A::自然伤, Fixed(0.2f)}},
     .huJia = Hide(0.3f),
     .kangXing = Grows(0.2f),
     .suDu = -30,
     .more = {Savage(5), {A::格挡, 10}, Swift(0)},
     .healing = 0.5f,
     .face = "元素1988",
     .zhiYe = ZhiYe::德鲁伊,
     .sort = ZhongZu::元素,
     .skills = {Z::回春术}},
    {.name = "恐怖巨虎",
     .xue = Life(0.1f),
     .gong = {{A::物伤, Grows(0.3f, B::变形·利齿)}},
     .huJia = Hide(0.2f),
     .kangXing = Grows(0.1f),
     .suDu = 30,
     .more = {Savage(10), {A::追击, 10}, Swift(5)},
     .healing = 0.5f,
     .face = "野兽598",
     .zhiYe = ZhiYe::盗贼,
     .sort = ZhongZu::野兽,
     .passives = {B::原始凶性, B::追猎, B::血脉压制},
     .skills = {Z::恐怖之爪, Z::撕咬}},
    {.name = "升腾仪式",
     .xue = Grows(0.2f),
     .lan = Grows(0.2f, B::天赋·自然馈赠),
     .gong = {{A::火伤, Fixed(0.3f)}},
     .huJia = Fixed(0.1f),
     .kangXing = Grows(0.1f),
     .suDu = 10,
     .more = {{A::法穿, 20}, {A::暴击, 10}, {A::暴伤, 20}},
     .face = "元素11121",
     .hName = roles::kHuoWang,
     .also = ShengTeng},
    {.name = "荒野恐狼",
     .xue = Life(0.1f),
     .gong = {{A::物伤, Grows(0.1f, B::变形·利齿)}},
     .huJia = Hide(0.1f),
     .kangXing = Grows(0.1f),
     .suDu = 30,
     .more = {Savage(5), {A::追击, 5}, Swift(0)},
     .healing = 0.3f,
     .face = "野兽741",
     .zhiYe = ZhiYe::战士,
     .sort = ZhongZu::野兽,
     .skills = {Z::撕咬}},
    {.name = "时光之力",
     .xue = Grows(0.2f),
     .lan = Grows(0.2f, B::天赋·自然馈赠),
     .gong = {{A::奥伤, Fixed(0.3f)}},
     .huJia = Fixed(0.1f),
     .kangXing = Grows(0.1f),
     .suDu = 10,
     .more = {{A::法穿, 20}, {A::暴击, 10}, {A::暴伤, 20}},
     .face = "龙1113",
     .sort = ZhongZu::龙,
     .hName = roles::kShiGuangLong,
     .also = ShiGuang},
    {.name = "树人形态",
     .xue = Life(0.1f),
     .lan = Grows(0.2f, B::天赋·自然馈赠),
     .gong = {{A::自然伤, Grows(0.1f, B::天赋·自然之力)}},
     .huJia = Hide(0.3f),
     .kangXing = Grows(0.1f),
     .suDu = -30,
     .more = {Savage(10), {A::蓝恢复, 15}, Swift(0, B::天赋·生存策略)},
     .face = "元素1988",
     .zhiYe = ZhiYe::德鲁伊,
     .sort = ZhongZu::元素,
     .passives = {B::生命抽取, B::元素穿透},
     .skills = {Z::回春术, Z::治疗之触}},
    {.name = "火龙形态",
     .xue = Life(0.2f),
     .gong = {{A::火伤, Fixed(0.2f)}},
     .huJia = Grows(0.3f),
     .kangXing = Grows(0.2f),
     .more = {{A::暴击, 10}, {A::追击, 10}},
     .face = "龙13992",
     .sort = ZhongZu::龙,
     .also = HuoLong},
    Bear("巨熊形态", 0.4f, 0.1f),
    {.name = "狼人形态·套",
     .xue = Life(0.05f),
     .gong = {{A::物伤, Grows(0.05f, B::变形·利齿)}},
     .huJia = Hide(0.1f),
     .kangXing = Grows(0.1f),
     .suDu = 5,
     .more = {Savage(5), {A::追击, 5}, Swift(0, B::天赋·生存策略)},
     .face = "狼人729",
     .zhiYe = ZhiYe::盗贼,
     .sort = ZhongZu::狼人,
     .passives = {B::月圆狂暴}},
    {.name = "巨蛛形态",
     .xue = Life(0.1f),
     .gong = {{A::自然伤, Fixed(0.3f)}},
     .huJia = Hide(0.2f),
     .kangXing = Grows(0.1f),
     .suDu = 30,
     .more = {Savage(10), {A::追击, 10}, Swift(10)},
     .face = "野兽9756",
     .zhiYe = ZhiYe::盗贼,
     .sort = ZhongZu::野兽,
     .passives = {B::生产蜘蛛, B::追猎, B::包围之网},
     .skills = {Z::剧毒箭雨, Z::剧毒撕咬}},
    {.name = "天使形态",
     .xue = Life(0.1f),
     .gong = {{A::神圣伤, Fixed(0.1f)}},
     .huJia = Fixed(0.1f),
     .kangXing = Grows(0.1f),
     .suDu = 10,
     .more = {{A::暴击, 5}, {A::追击, 5}},
     .face = "大天使",
     .passives = {B::圣光的裁决},
     .skills = {Z::圣光之刃},
     .skillLevel = 8},
    {.name = "化身图腾",
     .xue = Fixed(0.1f),
     .lan = Fixed(0.2f),
     .gong = {{A::冰伤, Fixed(0.1f)}, {A::火伤, Fixed(0.1f)}, {A::奥伤, Fixed(0.1f)}, {A::自然伤, Fixed(0.1f)}},
     .huJia = Hide(0.3f),
     .kangXing = Fixed(0.1f),
     .more = {{A::韧性, 20}, Swift(0, B::天赋·生存策略)},
     .face = "图腾2030",
     .sort = ZhongZu::机械,
     .passives = {B::钢铁之躯}},
    {.name = "恐怖巨蛇",
     .xue = Life(0.1f),
     .gong = {{A::自然伤, Fixed(0.1f)}},
     .huJia = Hide(0.2f),
     .kangXing = Grows(0.1f),
     .suDu = 30,
     .more = {Savage(10), {A::追击, 10}, Swift(10)},
     .healing = 0.5f,
     .face = "野兽4312",
     .zhiYe = ZhiYe::盗贼,
     .sort = ZhongZu::野兽,
     .passives = {B::毒源, B::追猎, B::残影},
     .skills = {Z::剧毒箭雨, Z::剧毒撕咬}},
    {.name = "枭兽形态",
     .xue = Life(0.1f),
     .lan = Grows(0.2f),
     .gong = {{A::自然伤, Grows(0.1f)}, {A::奥伤, Grows(0.3f)}},
     .huJia = Hide(0.2f),
     .kangXing = Grows(0.1f),
     .suDu = 20,
     .more = {Savage(10), {A::法穿, 10}, {A::蓝恢复, 10}, Swift(0, B::天赋·生存策略)},
     .face = "野兽10831",
     .zhiYe = ZhiYe::德鲁伊,
     .sort = ZhongZu::野兽,
     .passives = {B::自然亲和, B::追猎, B::心浮气躁},
     .skills = {Z::愤怒, Z::虫群}},
    Bear("恐怖巨熊", 0.5f, 0.2f),
};

// --- Taking a form ---

void Add(Unit& me, A name, int points) { (*me.hero->HShuXingObj_EWai).*shuxing::Find(name)->field += points; }

int Grow(Unit& me, A name, const Part& part) {
    float share = part.part;
    if (part.isGrowing) share += (me[B::副手·拟态] + me[B::变形宗师]) / 100;
    for (const BeiDong talent : part.talents) share += me[talent] / 100;
    const int points = Round(share * float(me[name]));
    Add(me, name, points);
    return points;
}

void Become(Unit& me, const Form& form) {
    me.xue += Grow(me, A::最大血量, form.xue);
    me.lan += Grow(me, A::最大蓝量, form.lan);
    for (const Gong& gong : form.gong)
        if (gong.part.part != 0) Grow(me, gong.name, gong.part);
    Grow(me, A::护甲, form.huJia);
    for (const A kang : {A::冰抗, A::火抗, A::奥抗, A::暗抗, A::自然抗}) Grow(me, kang, form.kangXing);
    Hero& hero = *me.hero;
    hero.HShuXingObj_EWai->HSuDu += float(form.suDu + Round(me[form.suDuTalent]));
    for (const More& more : form.more) {
        if (more.points == 0 && more.talents[0] == B::无) continue;
        Add(me, more.name, more.points + Round(me[more.talents[0]]) + Round(me[more.talents[1]]));
    }
    if (form.healing > 0) {
        const int most = me[A::最大血量];
        me.xue = std::min(me.xue + Round(form.healing * float(most)), most);
        me.registry.Set(BeiDongOf(form.name), 0);
    }
    hero.HImg_face = form.face;
    if (!form.zhiYe.empty()) hero.HZhiYe = form.zhiYe;
    if (!form.sort.empty()) hero.HSort = form.sort;
    if (!form.hName.empty()) hero.HName = form.hName;
    if (form.also) form.also(me);
}

// Passives that a unit keeps for its forms.
void BringBeiDong(Unit& me) {
    constexpr std::pair<BeiDong, BeiDong> kKept[] = {
        {B::变形·不动如山, B::不动如山}, {B::变形·伤害减免, B::伤害减免}, {B::变形·痛苦之力, B::痛苦之力},
        {B::变形·生命之力, B::生命之力}, {B::变形·独自承担, B::独自承担}, {B::变形·掠食, B::掠食},
        {B::变形·食腐, B::食腐},         {B::变形·残影, B::残影},         {B::变形·欺凌, B::欺凌}};
    for (const auto& [kept, name] : kKept) {
        if (me[kept] <= 0 || me.model[name] != 0) continue;
        const auto held = std::ranges::find(me.held, kept, &Held::name);
        AddBeiDong(me, name, held == me.held.end() ? 0 : held->skill->SLevel);
    }
}

void ApplyTalents(Unit& me) {
    for (const Held& each : me.held) {
        const float v = each.skill->SValue;
        if (each.skill->SIsJinYong == 1) continue;
        if (each.name == B::天赋·凶兽) Add(me, A::暴击, Round(v));
        if (each.name == B::天赋·野性侵略) Add(me, A::追击, Round(v));
        if (each.name == B::天赋·皮糙肉厚) Add(me, A::护甲, Percent(v, me.hero->HShuXingObj->HHuJia));
    }
}

void AddSkills(Unit& me, const Form& form) {
    Hero& hero = *me.hero;
    for (const std::string_view name : form.skills) {
        const auto hasName = [&](const auto& skill) { return skill->SName == name; };
        if (name.empty() || std::ranges::any_of(hero.HSkillList_ZhuDong, hasName)) continue;
        const int level =
            form.skillLevel != 0 ? form.skillLevel : HeroManager::GetCurrSkillLevelBySuiJi(hero.HLevel, hero.HXueMai);
        const auto skill = SkillManager::CreateSkill_SkillZhuDongByNameStr(Str(name, "_", level));
        if (!skill) continue;
        hero.HSkillList_ZhuDong.push_back(
            SkillManager::YingYongSkillBeiDongJiaCheng(skill, hero.HSkillList_BeiDong, hero.HZhiYe));
        HeroManager::Weaken(*hero.HSkillList_ZhuDong.back(), hero.HGong_share);
    }
}

void ImproveSkills(Unit& me) {
    const int targets = Round(std::max(me[B::躯体成长], 0.f));
    for (const auto& skill : me.Skills()) {
        skill->SJiaCheng_ShuXing += std::max(me[B::思维成长], 0.f) / 100;
        skill->SMuBiaoCount_min += targets;
        skill->SMuBiaoCount_max += targets;
    }
}

// What sets bring to a transformation.
void DoBianShenXiaoGuo(Unit& me) {
    const Board& board = me.fire.board;
    if (me.model[B::尖牙之怒·套] > 0)
        for (Unit* ally : board.Getone_hero_prefabListByGuanXi(me.side)) ally->AddShuXingValueByName(A::暴击, 5);
    if (me.model[B::尖牙嘶吼·套] > 0)
        for (Unit* ally : board.Getone_hero_prefabListByGuanXi(me.side))
            ally->AddState({.type = K::伤害,
                            .name = "尖牙嘶吼",
                            .seconds = 15,
                            .value = float(Round(1.5f * float(ally->Level()))),
                            .school = School::自然,
                            .from = me.id,
                            .duiXiang = "己方",
                            .icon = "尖牙嘶吼"});
    if (me.model[B::狂野兽吼·套] > 0)
        for (Unit* enemy : board.Getone_hero_prefabListByGuanXi(Other(me.side)))
            enemy->AddShuXingValueByName(A::物伤, Round(-0.1f * float((*enemy)[A::物伤])));
    if (me.model[B::变幻莫测·套] > 0) {
        me.SetNeiZhiCD("召唤分身", 0);
        me.DoFenShen(1, 30);
    }
}

bool IsAllowed(const Unit& me, std::string_view skillName) {
    const std::string_view place = me.fire.run.TGuanQiaObj->GName;
    return skillName != "升腾仪式" ||
           std::ranges::any_of(roles::kHuoDi, [&](std::string_view each) { return place.find(each) != place.npos; });
}

}  // namespace

void Unit::DoBianShen2(std::string_view skillName) {
    if (isSiWang) return;
    BringBeiDong(*this);
    const auto form = std::ranges::find(kForms, skillName, &Form::name);
    const bool isOne = form != std::end(kForms) && IsAllowed(*this, skillName);
    if (isOne) Become(*this, *form);
    ApplyTalents(*this);
    if (isOne) {
        for (const BeiDong passive : form->passives) AddBeiDong(*this, passive, form->skillLevel);
        if (!fire.player.isFangQiBianShenJiNeng) AddSkills(*this, *form);
    }
    ImproveSkills(*this);
    label = HeroManager::GetHeroShowName(*hero, true);
    Changed();
    DoBianShenXiaoGuo(*this);
}
