// What passives of the summoner and of its side make of a new summon.
#include "battle/ZhaoHuan.h"

#include "battle/Fire.h"
#include "battle/Formulas.h"
#include "battle/Roles.h"
#include "catalogues/Skill_BaseManager.h"
#include "model/Hero.h"
#include "model/ShuXing.h"
#include "model/TanSuo.h"

namespace {

using Wu = ZhaoHuanWu;
using S = HShuXing;

constexpr A kGong[] = {A::物伤, A::冰伤, A::火伤, A::奥伤, A::暗伤, A::神圣伤, A::自然伤};
constexpr A kFang[] = {A::护甲, A::冰抗, A::火抗, A::自然抗, A::奥抗, A::暗抗};

int& Of(S& block, A name) { return block.*shuxing::Find(name)->field; }
int& EWai(const Wu& s, A name) { return Of(*s.hero.HShuXingObj_EWai, name); }
int Base(const Wu& s, A name) { return Of(*s.hero.HShuXingObj, name); }

template <size_t count>
void AddShareOfOwn(const Wu& s, const A (&names)[count], float percent) {
    for (const A name : names) EWai(s, name) += Percent(percent, Base(s, name));
}
template <size_t count>
void AddShareOfSummoner(const Wu& s, const A (&names)[count], float percent) {
    for (const A name : names) EWai(s, name) += Percent(percent, s.me[name]);
}

const Unit* Holder(const Wu& s, Sides::TeShu passive) { return s.me.fire.sides.GetTeShuLeiObj(passive, s.me.side); }

void ZhaoHuanYeShou(Wu& s) {
    if (!s.skill || s.skill->SName != Z::召唤野兽) return;
    const auto variant = [&](BeiDong name) { return Unit::GetSkillZengQiangValueBySName(s.skill, name); };
    EWai(s, A::闪避) += Round(variant(B::召唤野兽·灵猴守护));
    EWai(s, A::暴击) += Round(variant(B::召唤野兽·凶暴));
    s.hero.HShuXingObj_EWai->HSuDu += float(Round(variant(B::召唤野兽·猎豹守护)));
    s.gong += variant(B::召唤野兽·雄鹰守护);
    s.xue += variant(B::召唤野兽·耐久训练);
}

void OneMoreTarget(Skill_ZhuDong& skill) {
    ++skill.SMuBiaoCount_min;
    ++skill.SMuBiaoCount_max;
}

// In this order: some read what others have added. 无: for every summoner.
constexpr struct {
    BeiDong name;
    bool (*isFor)(const Wu&);  // null: for every summon
    void (*act)(Wu&, float v);
} kRules[] = {
    {B::无, nullptr,
     [](Wu& s, float) {
         AddShareOfSummoner(s, kGong, float(s.wish.ZSkillLevel));
         AddShareOfSummoner(s, kFang, float(s.wish.ZSkillLevel));
     }},
    {B::狂乱, [](const Wu& s) { return s.Is(ZhongZu::野兽); },
     [](Wu& s, float v) { EWai(s, A::物伤) += Percent(v / 2, s.me[A::物伤]); }},
    {B::御兽, [](const Wu& s) { return s.Is(ZhongZu::野兽); },
     [](Wu& s, float v) { AddShareOfSummoner(s, kFang, v / 2); }},
    {B::天赋·恶魔智慧, [](const Wu& s) { return s.Is(ZhongZu::恶魔); },
     [](Wu& s, float v) {
         for (const auto& skill : s.hero.HSkillList_ZhuDong) skill->STime_CD *= 1 - v / 100;
     }},
    {B::天赋·强化虚空行者, [](const Wu& s) { return s.hero.HName_model == "虚空行者"; },
     [](Wu& s, float v) {
         EWai(s, A::格挡) += Round(v);
         EWai(s, A::法术格挡) += Round(v);
     }},
    {B::天赋·恶魔耐力, [](const Wu& s) { return s.Is(ZhongZu::恶魔); },
     [](Wu& s, float v) { EWai(s, A::最大血量) += Percent(v, Base(s, A::最大血量)); }},
    {B::无, nullptr,
     [](Wu& s, float) {
         EWai(s, A::暴击) += Round(s.me[B::召唤暴击加持]);
         EWai(s, A::反伤) += Round(s.me[B::召唤反伤加持]);
         EWai(s, A::格挡) += Round(s.me[B::召唤格挡加持]);
     }},
    {B::无, nullptr, [](Wu& s, float) { ZhaoHuanYeShou(s); }},
    {B::无, nullptr,
     [](Wu& s, float) {
         EWai(s, A::最大血量) += Percent(s.xue, Base(s, A::最大血量));
         if (s.fang > 0) AddShareOfOwn(s, kFang, s.fang);
         if (s.gong > 0) AddShareOfOwn(s, kGong, s.gong);
     }},
    {B::无, [](const Wu& s) { return s.hero.HName_model.find(roles::kDaoZei) != std::string::npos; },
     [](Wu& s, float) {
         if (const Unit* holder = Holder(s, roles::kDaoZeiLingXiu))
             EWai(s, A::物伤) += Percent(holder->model[roles::kDaoZeiLingXiu], (*holder)[A::物伤]);
     }},
    {B::无, [](const Wu& s) { return s.Is(ZhongZu::鱼人); },
     [](Wu& s, float) {
         const Unit& me = s.me;
         if (const int* marks = me.fire.run.TDic_quanjucount.Find(Str("金鳞烙印_", NameOf(me.side)));
             marks && *marks > 0)
             for (const A name : kGong)
                 if (int& gong = Of(*s.hero.HShuXingObj, name); gong > 0) gong += *marks;
         const float blessing = me.fire.sides.GetGongGongBeiDongValueBySkillName(B::深海赐福, me.side);
         if (blessing > 0) EWai(s, A::最大血量) += Round(blessing);
     }},
    {B::无, [](const Wu& s) { return s.hero.HName_model == "狼"; },
     [](Wu& s, float) {
         if (const Unit* holder = Holder(s, B::狼王之威))
             EWai(s, A::物伤) += Percent((*holder)[B::狼王之威], (*holder)[A::物伤]);
     }},
    {B::天赋·强化魅魔, [](const Wu& s) { return s.hero.HName_model == "魅魔"; },
     [](Wu& s, float) {
         for (const auto& skill : s.hero.HSkillList_ZhuDong)
             if (skill->SName == Z::魅惑) OneMoreTarget(*skill);
     }},
    {B::天赋·强化恶魔卫士, [](const Wu& s) { return s.hero.HName_model == "恶魔卫士"; },
     [](Wu& s, float v) { s.hero.HShuXingObj_EWai->HSuDu += v; }},
    {B::无, [](const Wu& s) { return s.me.Model() == "暗影之魔"; },
     [](Wu& s, float) { s.me.AddShuXingValueByName(A::暗伤, s.me[A::暗伤]); }},
    {B::天赋·鲜血契约, [](const Wu& s) { return s.Is(ZhongZu::恶魔); },
     [](Wu& s, float v) {
         auto& list = s.hero.HSkillList_BeiDong;
         if (!list.Contains(&Skill_BeiDong::SName, NameOf(B::血爆)))
             list.push_back(Skill_BaseManager::CreateSkill_BeiDongByName(NameOf(B::血爆), Round(v)));
     }},
    {B::天赋·图腾加固, [](const Wu& s) { return s.hero.HName.find("图腾") != std::string::npos; },
     [](Wu& s, float v) {
         AddShareOfOwn(s, {A::最大血量, A::最大蓝量}, v);
     }},
    {B::天赋·改良图腾, [](const Wu& s) { return s.hero.HName.find("图腾") != std::string::npos; },
     [](Wu& s, float) {
         for (const auto& skill : s.hero.HSkillList_ZhuDong) OneMoreTarget(*skill);
     }},
    {B::无, [](const Wu& s) { return Base(s, A::物伤) > 20; },
     [](Wu& s, float) {
         Unit* holder = s.me.fire.sides.GetTeShuLeiObj(B::收拢小弟, s.me.side);
         if (!holder) return;
         const int taken = Round((*holder)[B::收拢小弟]);
         Of(*s.hero.HShuXingObj, A::物伤) -= taken;
         holder->AddShuXingValueByName(A::物伤, taken);
     }},
};

}  // namespace

void ZhaoHuanWu::YingYongBeiDong() {
    for (const auto& [name, isFor, act] : kRules) {
        const float v = me[name];
        if ((name == B::无 || v > 0) && (!isFor || isFor(*this)))
            Guard(NameOf(name), [&, act = act] { act(*this, v); });
    }
}

bool ZhaoHuanWu::TryRongRu() {
    const float v = me[B::残酷法则];
    const Units summons = v > 0 ? me.GetZhaoHuanWuList() : Units();
    if (summons.empty()) return false;
    Unit& first = *summons.front();
    const auto sum = [&](A name) { return float(Base(*this, name) + EWai(*this, name)); };
    for (const A name : kGong)
        if (sum(name) > 0) first.AddShuXingValueByName(name, int(v * sum(name) / 100));
    first.AddShuXingValueByName(A::最大血量, int(0.1f * sum(A::最大血量)));
    return true;
}
