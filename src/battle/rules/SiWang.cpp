// What a death sets off: in the fallen, in who killed or summoned it, and in all who wait for such a moment.
#include <algorithm>
#include <ranges>

#include "battle/Roles.h"
#include "battle/Rules.h"
#include "catalogues/Skill_BaseManager.h"
#include "model/Goods.h"
#include "model/GuaiWu.h"
#include "model/GuanQia.h"
#include "model/Hero.h"
#include "model/TanSuo.h"

namespace {

enum Whose {
    kSiZhe,        // the fallen one's
    kXiongShou,    // the killer's
    kZhuRen,       // its summoner's
    kJiFang,       // of the one who holds it for the side of the fallen
    kDiFang,       // …for the other side
    kDuiShou,      // of each of its enemies
    kYiGeDuiShou,  // of the first of them
};

struct SiWang {
    Unit& me;      // who has fallen
    Unit* killer;  // null: nobody, or gone
    Unit* zhuRen = me.GetFrom();
    const Side enemies = Other(me.side);

    // The passive whose row runs, and who has it
    BeiDong name = BeiDong::无;
    Unit* who = &me;
    float v = 0;

    // --- Conditions ---
    bool Is(std::string_view race) const { return me.Is(race); }
    bool IsModel(std::string_view part) const { return me.Model().find(part) != std::string::npos; }
    bool IsXianJing() const { return me.Name().find("陷阱") != std::string::npos; }
    bool IsReady(float seconds) const { return IsReady(name, seconds); }
    bool IsReady(Key key, float seconds) const { return who->IsReady(key, seconds); }

    // --- Effects, of and on whose passive it is ---
    int Percent(int amount) const { return ::Percent(v, amount); }  // v% of it
    void Heal(int amount, School school = School::自然) const {
        who->AddXue(amount, {.name = NameOf(name), .school = school, .from = who->id});
    }
    void HealOfMax(School school = School::自然) const { Heal(Percent((*who)[A::最大血量]), school); }
    void HealByFallen(int amount) const {  // who weakens or counts one's own heals doesn't mind these
        who->AddXue(amount, {.name = NameOf(name), .school = School::自然, .from = me.id});
    }
    void HealSide() const {  // by a share of the fallen one's life
        for (Unit* to : who->fire.board.Getone_hero_prefabListByGuanXi(who->side))
            to->AddXue(Percent(me[A::最大血量]), {.name = NameOf(name), .school = School::神圣, .from = who->id});
    }
    void Raise(A attribute, int amount) const { who->AddShuXingValueByName(attribute, amount); }
    void RaiseByPercent(A attribute) const { Raise(attribute, Percent((*who)[attribute])); }
    int RaiseMaxGong(int amount) const { return who->AddGong(who->GetMaxGong(), amount); }
    void Cast(std::string_view skill, int level = 0) const { who->TryDoGongJi_SKill_ForOtherByName(skill, level); }
    void CastOwn(std::string_view skill) const {
        if (const auto own = who->GetSkillZhuDongByName(skill)) who->DoGongJi_SKill_ForOther(own);
    }
    // Elemental damage of a fixed strength. What is left of it.
    int Strike(Unit& to, School school, int amount, std::string_view label) const {
        const int damage = who->GetJiSuanResult_fa(to, school, amount);
        if (damage > 0) to.AddXue(-damage, {.name = label, .school = school, .from = who->id});
        return damage;
    }
    void Put(Unit& to, K type, std::string_view state, int seconds, School school, float value = 0,
             std::string_view icon = {}) const {
        to.AddState({.type = type,
                     .name = state,
                     .seconds = seconds,
                     .value = value,
                     .school = school,
                     .from = who->id,
                     .icon = icon});
    }
    Units Random(int count) const { return who->GetKeGongJiHeroClassList(Way::随机, count); }
    void HurryZhaoHuan(float seconds) const {
        for (const auto& skill : who->Skills())
            if (skill->SSort == SkillSort::召唤) ShortenCD(*skill, seconds);
    }
    // What is credited with its bursts
    UnitId Source() const { return zhuRen ? zhuRen->id : me.id; }
};

// --- The fallen one's own ---

void ZhouYuanZhiTi(SiWang& d) {
    for (Unit* to : d.me.fire.board.Getone_hero_prefabListByGuanXi(d.enemies))
        for (const School school : {School::物, School::火, School::冰, School::奥, School::暗, School::自然})
            to->AddFang(school, -std::max(2, d.Percent(to->GetFang(school))));
}

void DoMoRiJueZhan(SiWang& d) {
    const Units enemies = d.me.fire.board.Getone_hero_prefabListByGuanXi(d.enemies);
    for (Unit* to : enemies | std::views::reverse) d.Strike(*to, School::火, Round(d.v), NameOf(d.name));
}

void SiWangDuYun(SiWang& d) {
    const int amount = d.Percent(d.me[A::自然伤]);
    const Units targets = d.Random(5);
    for (Unit* to : targets | std::views::reverse)
        if (d.Strike(*to, School::自然, amount, NameOf(d.name)) > 0 && to->IsActive())
            to->AddState_ShiXue(d.me, NameOf(d.name), 8, -1.2f, School::自然, "中毒");
}

void BuSiZhiQu(SiWang& d) {
    if (d.me[B::亡者冲锋] > 0) return Talents::Do(d.me, 3, B::亡者冲锋);
    if (Passes(d.v))
        d.me.DoZhaoHuan({.ZZhaoHuanStr = "幽魂_幽魂_100",
                         .ZPinJie = d.me.PinJie(),
                         .ZShiChang_chixu = 35,
                         .ZShiChang_daochang = 10});
}

void JueDou(SiWang& d) {
    Unit* rival = d.me.fire.board.FindActive(d.me.counters.hId_juedou);
    if (!rival || std::exchange(d.me.fire.bol_hasjuedou, true)) return;
    for (const School school : kSchools) rival->AddGong(school, Round(0.3f * float(rival->GetGong(school))));
}

// --- What dungeons and stories add ---

void WenYiSiNue(SiWang& d) {
    if (d.me.side != Side::敌 || d.IsModel("瘟疫蘑菇") || !d.me.fire.FuBen("副本·瘟疫肆虐")) return;
    for (Unit* unit : d.me.fire.board.Getone_hero_prefabListByGuanXi(Side::敌))
        if (!unit->CheckIsZhaoHuanWu()) {
            unit->DoZhaoHuan({.ZZhaoHuanStr = "瘟疫蘑菇_瘟疫蘑菇_100", .ZShiChang_chixu = 20, .ZCount_DieJia = 3});
            return;
        }
}

void FuHuaJiSheng(SiWang& d) {
    if (d.me.side != Side::敌 || d.me.Name() == "脓疮爆弹虫") return;
    if (!Passes(d.me.fire.FuBenValue("副本·腐化寄生"))) return;
    d.me.DoZhaoHuan(
        WithZiZhi(0.2f, {.ZZhaoHuanStr = "脓疮爆弹虫_脓疮爆弹虫_100", .ZPinJie = 5, .ZShiChang_chixu = 35}));
}

void FengHeShiTi(SiWang& d) {
    const float part = d.me.fire.FuBenValue("副本·缝合尸体") / 100;
    if (part <= 0 || d.me.GuaiWuType() == GuaiWu::首领) return;
    for (Unit* unit : d.me.fire.board.All())
        if (unit->IsActive() && unit->GuaiWuType() == GuaiWu::首领) {
            for (const A each : {A::物伤, A::自然伤, A::最大血量})
                unit->AddShuXingValueByName(each, Round(part * float(d.me[each])));
            return;
        }
}

void JuQing(SiWang& d) {
    if (d.me.Name() == roles::kGuanFengQinShou && d.me.fire.run.TGuanQiaObj->GName == roles::kXiZhuJiaoTang)
        d.me.DoZhaoHuan({.ZZhaoHuanStr = roles::kQuZi});
}

// --- Those who wait for it ---

// It floats under one name, whichever attack rises.
void ShaLuShengYan(SiWang& d) { Float(*d.who, "物伤", Blue("+", d.RaiseMaxGong(Round(d.v)))); }

void CanBaoYiQi(SiWang& d) {
    if (!d.IsReady(0.5f)) return;
    Unit& who = *d.who;
    const Units targets = who.GetKeGongJiHeroClassList(Way::顺位);
    if (targets.empty()) return;
    who.DoFanJi(*targets.front());
    who.ChuLiFanJiFuJiaXiaoGuo();
    if (who[B::愤怒叠加] > 0) d.Raise(A::物伤, Round(who[B::愤怒叠加]));
    if (Passes(who[B::狂野急奔])) d.Cast(Z::野蛮冲撞, 8);
}

void ShiShi(SiWang& d) {
    if (!d.me.CheckIsZhaoHuanWu()) return;
    Unit& who = *d.who;
    const int max = who[A::最大血量];
    d.Raise(A::最大血量, Round(0.02f * float(max)));
    d.Heal(d.Percent(max));
    if (who[B::撑破] > 0 && who.xue >= max && d.IsReady(B::撑破, 0.5f)) who.DoXueBao(who[B::血爆], who.id);
}

void YouBu(SiWang& d) {
    for (Unit* to :
         d.who->GetClassListByTiaoJian_Di({.pick = Pick::没有状态, .count = Round(d.v), .states = {N::禁锢}}))
        d.Put(*to, K::禁锢, N::禁锢, 10, School::物);
}

void ZhanDouShengJi(SiWang& d) {
    Unit& who = *d.who;
    if (who.isSiWang || who.counters.currCount_zhandoushengji > 4 || !d.IsReady(1)) return;
    ++who.counters.currCount_zhandoushengji;
    ++who.hero->HLevel;
    who.xue = who[A::最大血量];
    who.Changed();
}

void XianJiEMo(SiWang& d) {
    if (!d.Is(ZhongZu::恶魔)) return;
    for (const A attribute : {A::火伤, A::暗伤}) d.Raise(attribute, Round(d.v));
}

void DoHuoYanXinXingByLevel(const SiWang& d, int skillLevel) {
    const auto nova = Skill_BaseManager::CreateSkill_BeiDongByName(NameOf(B::火焰新星), skillLevel);
    if (!nova) return;
    const int amount = Percent(nova->SValue, (*d.who)[A::火伤]);
    if (amount < 1) return;
    const Units targets = d.Random(5);
    for (Unit* to : targets | std::views::reverse) d.Strike(*to, School::火, amount, NameOf(B::火焰新星));
}

void SiWangBingJian(SiWang& d) {
    const int amount = d.Percent((*d.who)[A::冰伤]);
    const Units targets = amount < 1 ? Units() : d.Random(1);
    if (!targets.empty()) d.who->AddDun(d.Strike(*targets.front(), School::冰, amount, NameOf(d.name)), "死亡冰箭");
}

void FengKuangJinShi(SiWang& d) {
    if (d.me.Name() != "肉用僵尸") return;
    d.HealByFallen(d.Percent((*d.who)[A::最大血量]));
    for (const A attribute : {A::物伤, A::自然伤}) d.RaiseByPercent(attribute);
}

// In this order; 无: no passive's.
struct Row {
    BeiDong name;
    Whose whose;
    void (*act)(SiWang& d);
};
constexpr Row kRows[] = {
    {B::无, kSiZhe,
     [](SiWang& d) {
         if (d.me.side == Side::我 && !d.me.hanHua_siwang.empty()) d.me.fire.view.Shouts(d.me, d.me.hanHua_siwang);
     }},
    {B::咒怨之体, kSiZhe, ZhouYuanZhiTi},
    {B::怨灵复生, kXiongShou,
     [](SiWang& d) {
         if (Passes(d.v))
             d.who->DoZhaoHuan(
                 {.ZZhaoHuanStr = "怨灵_怨灵_100", .ZPinJie = d.who->GetZhaoHuanPinJie(), .ZShiChang_chixu = 15});
     }},
    {B::掠食, kDuiShou, [](SiWang& d) { d.Heal(std::min(1000, d.Percent(d.me[A::最大血量])), School::物); }},
    {B::食腐, kYiGeDuiShou,
     [](SiWang& d) { d.RaiseMaxGong(std::clamp(d.Percent(d.who->GetGong(d.who->GetMaxGong())), 2, 50)); }},
    {B::梦魇花蕾, kDiFang, [](SiWang& d) { d.who->DoAnYingBaoZha(d.me.id); }},
    {B::翡翠印记, kDiFang, [](SiWang& d) { d.HealByFallen(d.Percent((*d.who)[A::最大血量])); }},
    {B::杀戮之力, kXiongShou,
     [](SiWang& d) {
         if (d.who->side != d.me.side) d.RaiseMaxGong(Round(d.v));
     }},

    {B::血爆, kSiZhe, [](SiWang& d) { d.me.DoXueBao(d.v, d.Source()); }},
    {B::自爆, kSiZhe, [](SiWang& d) { d.me.DoZiBao(d.Source()); }},
    {B::奥术爆破, kSiZhe, [](SiWang& d) { d.me.DoAoShuBaoPo(d.Source()); }},
    {B::暗影爆炸, kSiZhe, [](SiWang& d) { d.me.DoAnYingBaoZha(d.Source()); }},
    {B::末日决战, kSiZhe, DoMoRiJueZhan},
    {B::毒爆, kSiZhe, [](SiWang& d) { d.me.DoDuBao(d.Source(), 0); }},
    {B::死亡毒云, kSiZhe, SiWangDuYun},

    {B::养分回收, kJiFang,
     [](SiWang& d) {
         if (d.me.Model() != "瘟疫蘑菇") return;
         d.HealOfMax();
         d.RaiseByPercent(A::自然伤);
     }},
    {B::无, kSiZhe, WenYiSiNue},
    {B::无, kSiZhe, FuHuaJiSheng},
    {B::毒性刺钉, kJiFang,
     [](SiWang& d) {
         if (d.me.Model() == roles::kFeiChong && d.IsReady(2)) d.Cast(Z::剧毒箭雨, 10);
     }},
    {B::蛀虫献祭, kDiFang,
     [](SiWang& d) {
         if (d.Is(ZhongZu::虫) && d.IsReady(2)) d.RaiseByPercent(A::自然伤);
     }},
    {B::肢体回收, kSiZhe,
     [](SiWang& d) {
         if (!d.zhuRen) return;
         const int heal = d.Percent(d.me[A::最大血量]);
         d.zhuRen->AddXue(heal, {.name = NameOf(d.name), .school = School::自然, .from = d.zhuRen->id});
         if (const auto skill = d.zhuRen->GetSkillZhuDongByName(Z::暗影箭雨)) skill->STime_CD_curr = 0;
     }},
    {B::回归母体, kZhuRen,
     [](SiWang& d) {
         d.HealOfMax();
         if (const auto skill = d.who->GetSkillZhuDongByName(Z::召唤地穴守卫)) ShortenCD(*skill, 1);
     }},
    {B::剧毒污染, kSiZhe,
     [](SiWang& d) {
         d.me.fire.view.Names(d.me, NameOf(d.name));
         for (Unit* to : d.Random(Round(d.v))) d.Put(*to, K::命中, "剧毒污染", 12, School::自然, -12, "漫天毒雾");
     }},
    {B::极寒破碎, kSiZhe,
     [](SiWang& d) {
         d.me.fire.view.Names(d.me, NameOf(d.name));
         for (Unit* to : d.Random(Round(d.v))) d.Put(*to, K::寒冷, N::寒冷, 12, School::冰);
     }},
    {B::杀戮盛宴, kDuiShou, ShaLuShengYan},
    {B::残暴义气, kJiFang, CanBaoYiQi},
    {B::天赋·冷酷攻击, kDiFang, [](SiWang& d) { d.Raise(A::自然伤, Round(d.v)); }},
    {B::不死之躯, kSiZhe, BuSiZhiQu},

    {B::前赴后继, kZhuRen,
     [](SiWang& d) {
         if (!d.Is(ZhongZu::恶魔) || !Passes(d.v)) return;
         const std::string who = Str(d.me.Model(), "_", d.me.Name(), "_100");
         d.who->DoZhaoHuan({.ZZhaoHuanStr = who, .ZShiChang_chixu = 35, .ZCount_DieJia = 1}, 1, nullptr, true);
     }},
    {B::献祭恶魔, kZhuRen, XianJiEMo},
    {B::暗影供奉·套, kJiFang,
     [](SiWang& d) {
         if (d.Is(ZhongZu::恶魔)) d.Raise(A::暗伤, 10);
     }},
    {B::天赋·恶魔牺牲, kZhuRen, XianJiEMo},
    {B::送葬, kJiFang, [](SiWang& d) { d.Raise(A::神圣伤, Round(d.v)); }},
    {B::殉难, kJiFang,
     [](SiWang& d) {
         if (const auto skill = d.who->GetSkillZhuDongByName(Z::真言术盾)) ShortenCD(*skill, d.v);
     }},
    {B::食尸, kJiFang, ShiShi},
    {B::天工造物·套, kJiFang, [](SiWang& d) { d.HurryZhaoHuan(2); }},

    {B::无, kSiZhe,
     [](SiWang& d) {
         const float mark = d.me.GetGongGongBeiDongValueBySkillName(B::金鳞烙印);
         if (d.Is(ZhongZu::鱼人) && mark > 0)
             d.me.fire.run.TDic_quanjucount[Str("金鳞烙印_", NameOf(d.me.side))] += Round(mark);
     }},
    {B::鱼人调令, kJiFang,
     [](SiWang& d) {
         if (d.Is(ZhongZu::鱼人) && d.IsReady(2))
             d.me.DoZhaoHuan(
                 {.ZZhaoHuanStr = "鱼人战士_鱼人援兵_100_鱼人5244", .ZShiChang_chixu = 30, .ZCount_DieJia = 5});
     }},
    {B::无, kSiZhe,
     [](SiWang& d) {
         if (d.Is(ZhongZu::鱼人) && d.me.GetGongGongBeiDongValueBySkillName(B::豢养鱼人) > 0) d.me.DoHuHuanTongBan();
     }},
    {B::先登鱼人·套, kJiFang,
     [](SiWang& d) {
         Unit& who = *d.who;
         if (d.Is(ZhongZu::鱼人) && who.Is(ZhongZu::鱼人) && d.IsReady(0.5f) && who[B::血爆] > 0)
             who.DoXueBao(who[B::血爆], who.id);
     }},

    {B::无, kSiZhe, JueDou},
    {B::无, kSiZhe, JuQing},
    {B::魔君夺舍, kSiZhe,
     [](SiWang& d) {
         d.me.DoZhaoHuan({.ZZhaoHuanStr = Str(roles::kEMoLingZhu, "_", roles::kEMoLingZhu, "_100"), .ZPinJie = 5});
     }},
    {B::捕获灵魂, kDiFang, [](SiWang& d) { d.HealOfMax(); }},

    {B::天赋·炸弹陷阱, kZhuRen,
     [](SiWang& d) {
         if (d.IsXianJing() && Passes(d.v)) d.Cast(Z::昏迷炸弹, 8);
     }},
    {B::天赋·诱捕, kZhuRen,
     [](SiWang& d) {
         if (d.IsXianJing()) YouBu(d);
     }},
    {B::天赋·熔岩陷阱, kZhuRen,
     [](SiWang& d) {
         if (d.IsXianJing() && Passes(d.v)) d.Cast(Z::熔岩喷溅, 8);
     }},

    {B::天赋·恶魔之血, kZhuRen,
     [](SiWang& d) {
         if (!d.Is(ZhongZu::恶魔)) return;
         const auto burst = Skill_BaseManager::CreateSkill_BeiDongByName(NameOf(B::血爆), Round(d.v));
         if (burst) d.who->DoXueBao(burst->SValue, d.who->id);
     }},
    {B::蛛后之吻, kDiFang,
     [](SiWang& d) {
         if (d.me.GetStateCountByName(N::中毒) > 0)
             d.who->DoZhaoHuan({.ZZhaoHuanStr = "蜘蛛_毒蜘蛛_100_野兽9756", .ZShiChang_chixu = 30, .ZCount_DieJia = 1});
     }},
    {B::天赋·归根, kZhuRen,
     [](SiWang& d) {
         if (d.IsModel("树人")) d.HealSide();
     }},
    {B::天赋·救赎, kSiZhe, [](SiWang& d) { d.HealSide(); }},
    {B::侵噬烈焰, kJiFang, [](SiWang& d) { d.HealOfMax(School::火); }},
    {B::恶魔馈赠·套, kZhuRen,
     [](SiWang& d) {
         if (d.Is(ZhongZu::恶魔) && d.who->ZhiYe() == ZhiYe::术士 && d.IsReady(0.5f)) d.CastOwn(Z::暗影箭);
     }},
    {B::鱼人之怒, kJiFang,
     [](SiWang& d) {
         if (!d.Is(ZhongZu::鱼人)) return;
         d.Raise(A::物伤, d.Percent(d.me[A::物伤]));
         if (Roll() <= 30) d.CastOwn(Z::胡乱砍杀);
     }},
    {B::战斗升级, kXiongShou, ZhanDouShengJi},
    {B::重铸秩序, kXiongShou, [](SiWang& d) { d.who->AddDun(d.Percent(d.me[A::最大血量]), "重铸秩序"); }},
    {B::元素巨浪, kJiFang,
     [](SiWang& d) {
         if (!d.IsModel("水元素")) return;
         if (d.IsReady(0.5f)) d.Cast(Z::巨浪);
         d.HealOfMax(School::冰);
     }},
    {B::烈焰送葬, kJiFang,
     [](SiWang& d) {
         if (Passes(d.v)) DoHuoYanXinXingByLevel(d, 8);
     }},
    {B::复仇火球, kJiFang,
     [](SiWang& d) {
         if (Passes(d.v)) d.CastOwn(Z::火球术);
     }},
    {B::亡灵之主, kJiFang,
     [](SiWang& d) {
         if (!d.Is(ZhongZu::亡灵)) return;
         for (const auto& skill : d.who->Skills())
             if (skill->SName == Z::亡者大军) ShortenCD(*skill, float(Round(d.v)));
     }},
    {B::亡者复生, kJiFang,
     [](SiWang& d) {
         if (!d.Is(ZhongZu::亡灵) && Passes(d.v))
             d.who->DoZhaoHuan({.ZZhaoHuanStr = "僵尸_复活的僵尸_100", .ZShiChang_chixu = 20, .ZCount_DieJia = 1});
     }},
    {B::死亡冲击, kZhuRen,
     [](SiWang& d) {
         if (d.IsReady(B::恶魔馈赠·套, 0.5f)) d.Cast(Z::暗影箭, 10);  // both share one cooldown
     }},
    {B::生命反哺, kSiZhe,
     [](SiWang& d) {
         if (d.zhuRen)
             d.zhuRen->AddXue(d.Percent(d.me[A::最大血量]),
                              {.name = NameOf(d.name), .school = School::自然, .from = d.me.id});
     }},
    {B::死亡冰箭, kJiFang, SiWangBingJian},
    {B::化鳞成龙, kJiFang,
     [](SiWang& d) {
         if (!d.Is(ZhongZu::鱼人)) return;
         if (Roll() > 5) return d.Raise(A::物伤, d.Percent(d.me[A::物伤]));
         d.who->DoZhaoHuan({.ZZhaoHuanStr = "蓝巨龙_恐怖巨龙_100", .ZShiChang_chixu = 30, .ZCount_DieJia = 1});
     }},
    {B::深海之怒, kJiFang,
     [](SiWang& d) {
         if (d.Is(ZhongZu::鱼人) && d.IsReady(0.5f)) d.Cast(Z::重压打击, 8);
     }},
    {B::复仇之剑, kJiFang,
     [](SiWang& d) {
         if (d.killer && d.killer->IsActive() && d.IsReady(1)) d.who->DoFanJi(*d.killer);
     }},
    {B::世仇, kJiFang,
     [](SiWang& d) {
         if (d.Is(d.who->ZhongZu())) d.me.fire.run.TDic_quanjucount[Str(d.who->HId(), "_世仇")] += int(d.v);
     }},
    {B::灵魂引渡, kJiFang,
     [](SiWang& d) { d.who->AddDun(int(d.me[B::灵魂引渡] * float(d.me[A::最大血量]) / 100), "灵魂引渡", true); }},
    {B::虚空献祭, kJiFang,
     [](SiWang& d) {
         if (d.me.CheckIsZhaoHuanWu() && (*d.who)[A::暗伤] < 3000) d.Raise(A::暗伤, int(d.v));
     }},
    {B::灵魂馈赠, kJiFang,
     [](SiWang& d) {
         if (!d.me.CheckIsZhaoHuanWu()) return;
         d.HurryZhaoHuan(1);
         d.who->AddLan(int(d.v), "灵魂馈赠", true);
     }},
    {B::应激反应, kJiFang,
     [](SiWang& d) {
         constexpr float kForGood = 1e6f;  // once in a battle
         if (!d.IsReady(kForGood)) return;
         for (const auto& skill : d.who->Skills()) skill->STime_CD_curr = 0;
     }},
    {B::轮回之愿, kJiFang, [](SiWang& d) { d.Raise(A::物伤, Round(d.v)); }},
    {B::复活生魂, kDiFang,
     [](SiWang& d) {
         if (!d.Is(ZhongZu::亡灵) && d.IsReady(2))
             d.who->DoZhaoHuan(
                 {.ZZhaoHuanStr = "死亡骑士队长_死亡骑士_100", .ZShiChang_chixu = 30, .ZCount_DieJia = 5});
     }},
    {B::疯狂进食, kJiFang, FengKuangJinShi},
    {B::无, kSiZhe, FengHeShiTi},
    {B::吞食沙虫, kZhuRen,
     [](SiWang& d) {
         if (d.me.Model() != "沙虫") return;
         d.HealByFallen(d.Percent(d.me[A::最大血量]));
         d.Raise(A::自然伤, Round(0.1f * float((*d.who)[A::自然伤])));
     }},
    {B::暗影烈焰吐息, kZhuRen,
     [](SiWang& d) {
         if (d.IsModel("龙兽") && Passes(d.v)) d.Cast(Z::暗影吐息);
     }},

    {B::无, kSiZhe,
     [](SiWang& d) {
         const Units summons = d.me.GetZhaoHuanWuList({}, true);  // also whom its death has called
         for (Unit* summon : summons | std::views::reverse) summon->DoXiaoWang(&d.me, "主体死亡");
     }},
    {B::毒气逸散, kSiZhe,
     [](SiWang& d) {
         for (Unit* to : d.Random(4)) to->AddState_ShiXue(d.me, N::中毒, 10, -0.8f, School::自然);
     }},
    {B::无, kSiZhe, [](SiWang& d) { d.me.TryDoFenLie(); }},
};

Units Holders(const SiWang& d, const Row& row) {
    const auto one = [](Unit* unit) { return unit ? Units{unit} : Units{}; };
    switch (row.whose) {
        case kSiZhe:
            return {&d.me};
        case kXiongShou:
            return one(d.killer);
        case kZhuRen:
            return one(d.zhuRen);
        case kJiFang:
            return one(d.me.fire.sides.GetHolder(row.name, d.me.side));
        case kDiFang:
            return one(d.me.fire.sides.GetHolder(row.name, d.enemies));
        case kDuiShou:
        case kYiGeDuiShou:
            break;
    }
    Units all = d.me.fire.board.Getone_hero_prefabListBySkillName(row.name, d.enemies);
    if (row.whose == kYiGeDuiShou && all.size() > 1) all.resize(1);
    return all;
}

}  // namespace

std::vector<BeiDong> Sides::OfSiWang() {
    std::vector<BeiDong> names;
    for (const Row& row : kRows)
        if (row.whose == kJiFang || row.whose == kDiFang) names.push_back(row.name);
    return names;
}

void Unit::DoSiWangFuJiaXiaoGuo(Unit* killer) {
    SiWang d{.me = *this, .killer = killer};
    for (const Row& row : kRows)
        for (Unit* who : Holders(d, row)) {
            d.name = row.name;
            d.who = who;
            d.v = row.name == B::无 ? 0 : who->model[row.name];
            if (row.name == B::无 || d.v > 0) Guard(row.name == B::无 ? "死亡" : NameOf(row.name), [&] { row.act(d); });
        }
}
