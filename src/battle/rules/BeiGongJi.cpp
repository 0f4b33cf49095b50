// A unit was hit and stands: what that sets off. Here `to` is the attacker.
#include <algorithm>
#include <ranges>

#include "battle/Blows.h"
#include "battle/Roles.h"
#include "battle/Rules.h"
#include "model/GuanQia.h"
#include "model/TanSuo.h"

namespace {

Units RandomEnemies(Unit& me, int count) {
    Units targets = me.GetKeGongJiHeroClassList(Way::随机, count);
    std::ranges::reverse(targets);
    return targets;
}

// --- Damage to the attacker, or around it ---

// What its resistance leaves of this much.
void ThrowBack(Hit& h, School school, int attack, Hit::Shown shown) {
    const int damage = h.Fa(h.to, school, attack);
    if (damage < 1) return;
    h.Counts();
    h.Deal(h.to, damage, school, shown);
}
void ThrowBackShare(Hit& h, School school, int of, Hit::Shown shown) {  // v% of it, if that is anything
    if (const int attack = h.Percent(of); attack > 0) ThrowBack(h, school, attack, shown);
}

void HuoYanFanJi(Hit& h) {
    if (!h.Fires(h.v)) return;
    Units targets = h.me.GetHeroClassListZhouWei(h.to, ManYan::横排);
    targets.push_back(&h.to);
    for (Unit* unit : targets)
        if (const int damage = h.Fa(*unit, School::火, 5 * h.me.Level()); damage > 0) h.Deal(*unit, damage, School::火);
}

void JuDuZhiHuan(Hit& h) {
    if (!h.Chance(h.v) || !h.IsReady(0.5f)) return;
    for (Unit* unit : RandomEnemies(h.me, 5)) {
        const int damage = h.Fa(*unit, School::自然, Round(0.8f * float(h.me[A::自然伤])));
        h.Deal(*unit, damage, School::自然, Hit::kShown);
        if (h.Chance(20))
            unit->AddState({.type = K::生命流失,
                            .name = N::中毒,
                            .seconds = 8,
                            .value = float(-damage),
                            .school = School::自然,
                            .from = h.me.id});
    }
}

const Rules<Hit> retaliation(Hit::被攻击, [](auto& on) {
    on[B::熔岩铠甲] = [](Hit& h) { ThrowBack(h, School::火, Round(0.15f * float(h.me[A::火伤])), Hit::kQuiet); };
    on[B::火焰反伤] = [](Hit& h) { ThrowBackShare(h, School::火, h.me[A::火伤], Hit::kShown); };
    on[B::诅咒之躯] = [](Hit& h) { ThrowBackShare(h, School::暗, h.damage, Hit::kQuiet); };
    on[B::反弹瘟疫] = [](Hit& h) {
        const int attack = h.Percent(h.me[A::自然伤]);
        const int damage = attack > 0 ? h.Fa(h.to, School::自然, attack) : 0;
        if (damage > 0) h.Deal(h.to, damage, School::自然, Hit::kShown);
    };
    on[B::奥术反伤] = [](Hit& h) {
        h.Counts();
        h.Deal(h.to, Round(h.v), School::奥, Hit::kShown);
    };
    on[B::法术还击] = [](Hit& h) {
        if (h.school != School::物 && h.Chance(h.v)) ThrowBack(h, h.school, h.damage, Hit::kShown);
    };
    on[B::大地的堕落] = [](Hit& h) {
        if (h.Chance(h.v)) h.Deal(h.to, h.damage, h.school, Hit::kShown);
    };
    on[B::火焰反击] = HuoYanFanJi;
    on[B::剧毒之环] = JuDuZhiHuan;
});

// --- States on the attacker ---

void LieYanShouHu(Hit& h) {
    if (10 * h.damage < h.me[A::最大血量]) return;
    h.Counts();
    const int damage = h.Fa(h.to, School::火, Round(0.5f * float(h.me[A::火伤])));
    if (damage > 0)
        h.to.AddState({.type = K::生命流失,
                       .name = N::燃烧,
                       .seconds = 10,
                       .value = float(-damage),
                       .school = School::火,
                       .from = h.me.id,
                       .icon = "献祭"});
}

const Rules<Hit> states(Hit::被攻击, [](auto& on) {
    on[B::烈焰守护] = LieYanShouHu;
    on[B::冰冷体质] = [](Hit& h) {
        if (h.Fires(h.v)) h.Put(K::寒冷, N::寒冷, 10, School::冰);
    };
    on[B::冰甲术] = [](Hit& h) {
        if (h.Fires(40)) h.Put(K::寒冷, N::寒冷, 12, School::冰);
    };
    on[B::堕落体质] = [](Hit& h) {
        if (h.me.GetPanDingResult(K::混乱, h.v, h.to) && h.Counts()) h.Put(K::混乱, N::混乱, 5, School::暗);
    };
    on[B::恐惧之种] = [](Hit& h) {
        if (h.Fires(h.v))
            h.to.AddState({.type = K::混乱,
                           .name = "恐惧之种",
                           .seconds = 5,
                           .school = School::暗,
                           .from = h.me.id,
                           .icon = "混乱"});
    };
    on[B::忏悔] = [](Hit& h) {
        if (h.Fires(h.v)) h.Put(K::昏迷, N::昏迷, 3, School::神圣);
    };
    on[B::见色忘刃] = [](Hit& h) {
        if (h.me.CheckNeiZhiCD(h.name) || !h.me.GetPanDingResult(K::禁锢, 100, h.to)) return;
        h.me.SetNeiZhiCD(h.name, 2);
        h.Put(K::禁锢, N::禁锢, 5, School::神圣);
    };
    on[B::灼热体质] = [](Hit& h) {
        if (h.Fires(h.v)) h.PutShiXue(N::燃烧, 10, -0.4f, School::火);
    };
    on[B::剧毒体质] = [](Hit& h) {
        if (h.Fires(h.v)) h.PutShiXue(N::中毒, 10, -0.5f, School::自然);
    };
    on[B::腐化体质] = [](Hit& h) {
        if (h.Fires(h.v)) h.PutShiXue(N::腐蚀, 10, -0.4f, School::暗, "腐蚀术");
    };
});

// --- The attacker's next blow comes later ---

const Rules<Hit> delays(Hit::被攻击, [](auto& on) {
    on[B::粘性躯壳] = [](Hit& h) { h.to.currCD_PuGong += h.v; };
    on[B::粘性之网] = [](Hit& h) { h.to.currCD_PuGong += 1; };
    on[B::速度制衡] = [](Hit& h) {
        if (h.to.GetCurrSuDu() < h.me.GetCurrSuDu()) h.to.currCD_PuGong += h.v;
    };
    on[B::极速凝结] = [](Hit& h) {
        if (h.to.currCD_PuGong < 5) h.to.currCD_PuGong += 1;
    };
    on[B::缠绕之藤] = [](Hit& h) {
        if (h.isPuGong && h.Counts()) h.to.currCD_PuGong += float(Round(h.v));
    };
});

// --- What the one who was hit gains ---

void HealShare(Hit& h, School school) { h.Heal(h.me, h.Percent(h.me[A::最大血量]), school, Hit::kShown); }

const Rules<Hit> heals(Hit::被攻击, [](auto& on) {
    on[B::神兽之姿] = [](Hit& h) {
        if (h.school == h.me.counters.shanghaiType_qujibixiong) HealShare(h, School::自然);
    };
    on[B::痛中取乐] = [](Hit& h) {
        if (h.damage <= 10 && h.IsReady(1) && h.Counts()) HealShare(h, School::自然);
    };
    on[B::至阴之体] = [](Hit& h) {
        if (h.school == School::冰) h.Heal(h.me, h.Percent(h.damage), School::冰, Hit::kShown);
    };
    on[B::至阳之体] = [](Hit& h) {
        if (h.school == School::火) h.Heal(h.me, h.Percent(h.damage), School::火, Hit::kShown);
    };
    on[B::坚守正义] = [](Hit& h) {
        if (h.Chance(20)) HealShare(h, School::无);
    };
    on[B::和平之愿] = [](Hit& h) {
        if (h.Chance(h.v)) h.Heal(h.me, Round(0.05f * float(h.me[A::最大血量])), School::自然);
    };
    on[B::天赋·神恩回复] = [](Hit& h) {
        const int heal = h.Percent(h.me[A::最大血量]);
        if (heal > 0)
            h.me.AddXue(heal, {.name = "神恩回复", .school = School::神圣, .from = h.me.id, .isShown = false});
    };
    on[B::生命愈合] = [](Hit& h) {
        if (!h.me.owner && h.Chance(h.v)) h.me.ChuLiXueLiangZiRanHuiFu();
    };
});

constexpr std::string_view kHuangJiaWeiShi = "矮人牧师_皇家卫士_50,矮人战士_皇家卫士_50";

const Rules<Hit> shields(Hit::被攻击, [](auto& on) {
    on[B::灵魂之盾] = [](Hit& h) {
        if (h.school != School::物 && h.Chance(h.v)) h.me.AddDun(h.damage, "灵魂之盾", true);
    };
    on[B::救赎者Ⅱ] = [](Hit& h) { h.me.AddDun(Round(h.v), "救赎者Ⅱ", false, true); };
    on[B::皇权庇护] = [](Hit& h) {
        h.me.AddDun(Round(h.v), "皇权庇护");
        if (h.Fires(3)) h.Summon(kHuangJiaWeiShi, 30, 1);
    };
});

void DoAoShuBaoZha(Unit& me) {
    if (me[B::奥术爆炸] <= 0) return;
    const int attack = Percent(me[B::奥术爆炸], me[A::奥伤]);
    for (Unit* unit : RandomEnemies(me, 6))
        unit->AddXue(-me.GetJiSuanResult_fa(*unit, School::奥, attack),
                     {.name = "奥术爆炸", .school = School::奥, .from = me.id});
    if (me[B::奥术滋养] <= 0) return;
    me.AddXue(Percent(me[B::奥术滋养], me[A::最大血量]), {.name = "奥术滋养", .school = School::奥, .from = me.id});
    me.AddShuXingValueByName(A::奥伤, 50);
}

const Rules<Hit> gains(Hit::被攻击, [](auto& on) {
    on[B::天赋·魔法吸收] = [](Hit& h) { h.me.AddLan(Round(h.v), "魔法吸收"); };
    on[B::充能] = [](Hit& h) {
        if (h.Fires(h.v)) h.me.AddXiaoHaoByAuto(5, "充能");
    };
    on[B::冰之迅捷] = [](Hit& h) {
        if (h.school == School::冰) h.me.PutOnSelf(K::速度, "冰之迅捷", 5, School::冰, h.v);
    };
    on[B::越挫越勇] = [](Hit& h) { h.me.AddGong(h.school, 2); };
    on[B::魔法吸收] = [](Hit& h) {
        if (h.school != School::物 && h.school != School::神圣 && h.Counts()) h.me.AddGong(h.school, Round(h.v));
    };
    on[B::大灶的庇护] = [](Hit& h) {
        h.Counts();
        if (h.me[A::反伤] < 2000) h.me.AddShuXingValueByName(A::反伤, Round(h.v));
    };
    on[B::蓄电池] = [](Hit& h) {
        h.Counts();
        h.me.counters.currVal_xudianchi += Percent(h.v + h.me[B::快速充电], h.damage);
    };
    on[B::魔能吸收] = [](Hit& h) {
        int& stored = h.me.counters.totValue_monengxishou;
        stored += h.Percent(h.damage);
        if (stored < 5000) return;
        stored = 0;
        DoAoShuBaoZha(h.me);
    };
    on[B::附魔·隐匿] = [](Hit& h) {
        if (h.Fires(h.v))
            h.me.AddState({.type = K::隐身,
                           .name = N::隐身,
                           .seconds = 10,
                           .school = School::自然,
                           .from = h.to.id,
                           .duiXiang = "自身"});
    };
    on[B::精神领袖] = [](Hit& h) {
        if (h.Fires(h.v)) h.me.fire.legion.AddJunTuanQiLi(h.me, 2);
    };
    on[B::趋吉避凶] = [](Hit& h) {
        School& first = h.me.counters.shanghaiType_qujibixiong;
        if (first == School::无) first = h.school;
    };
});

// --- Skills, and who helps ---

// Pirates behind it, each by its own luck.
void XiongDiFuChou(Hit& h) {
    for (Unit* unit : h.me.GetHaiDaoListShenHou())
        if (h.Chance(h.v)) unit->DoFanJi(h.to);
}

void DuSheShouHu(Hit& h) {
    int& stored = h.me.counters.val_dusheshouhu;
    stored += h.damage;
    if (stored < Round(0.3f * float(h.me[A::最大血量])) || !h.IsReady(1)) return;
    stored = 0;
    h.Counts();
    h.Summon("毒蛇_毒蛇守卫_100", 20, 1);
}

const Rules<Hit> skills(Hit::被攻击, [](auto& on) {
    on[B::被攻击释放·释放技] = [](Hit& h) {
        if (h.Fires(2)) h.ReleaseNew(h.fuJia, Round(h.v));
    };
    on[B::深海之珠] = [](Hit& h) {
        if (h.me.CheckNeiZhiCD(h.name) || !h.Chance(h.v)) return;
        h.me.SetNeiZhiCD(h.name, 0.5f);
        h.ReleaseNew(Z::冰封球, 10, false);
    };
    on[B::奥术护体] = [](Hit& h) {
        if (h.Fires(h.v)) h.Release(Z::魔爆术, 0);
    };
    on[B::圣光回归] = [](Hit& h) {
        if (!h.IsReady(0.5f)) return;  // or two who have it would go on without end
        h.Counts();
        h.Heal(h.me, Round(0.1f * float(h.me[A::最大血量])), School::神圣, Hit::kShown);
        h.ReleaseNew(Z::神圣之芒, Round(h.v));
    };
    on[B::毒液反击] = [](Hit& h) {
        if (h.Chance(h.v)) h.Release(Z::喷吐毒液, 10);
    };
    on[B::巨钳反击] = [](Hit& h) {
        if (h.Chance(h.v)) h.Release(Z::巨钳夹击, 10);
    };
    on[B::秋后算账] = [](Hit& h) {
        if (h.me.counters.currCount_BeiGongJi % 4 != 0 || !h.me.GetSkillZhuDongByName(Z::灭世重锤)) return;
        h.Counts();
        h.Release(Z::灭世重锤, 0);
    };
    on[B::天赋·神圣转化] = [](Hit& h) {
        int& count = h.me.counters.currCount_shenshengzhuanhua;
        if (float(++count) < h.v) return;
        count = 0;
        h.Release(Z::奉献, 8);
    };
    on[B::孙子] = [](Hit& h) {
        if (h.Chance(h.v) && h.IsReady(0.5f)) Talents::Do(h.me, 2, B::末日审判);
    };
    on[B::堕落怒火] = [](Hit& h) {
        const bool isSwarmed = h.me.fire.board.Getone_hero_prefabListByGuanXi(Other(h.me.side)).size() > 10;
        if (h.Chance(isSwarmed ? 100 : h.v)) Talents::Do(h.me, 3, B::火焰新星);
    };
    on[B::兄弟复仇] = XiongDiFuChou;
    on[B::还击] = [](Hit& h) {
        const auto skill = h.me.GetSkillZhuDongByName(Z::邪恶攻击);
        if (skill && h.Fires(h.v)) h.me.DoGongJi_SKill_ForOther(skill, {&h.to});
    };
    on[B::毒蛇守护] = DuSheShouHu;
});

// --- Before the passives ---

void HuoDun(Unit& me, Unit& attacker) {
    const int strength = me.GetStateShuXingValByType(K::火盾);
    if (strength <= 0) return;
    const Sides& sides = me.fire.sides;
    int damage = me.GetJiSuanResult_fa(attacker, School::火, strength);
    if (const Unit* holder = sides.GetTeShuLeiObj(B::黑寡妇守护·套, me.side))
        damage += Round(0.35f * float((*holder)[A::自然伤]));
    if (damage >= 1) attacker.AddXue(-damage, {.name = "火盾", .school = School::火, .from = me.id});
    if (Unit* holder = sides.GetTeShuLeiObj(B::黑寡妇之击·套, me.side)) {
        holder->AddLianJiDian(1);
        holder->AddShuXingValueByName(A::物伤, 5);
    }
    if (me[B::祥瑞庇护] <= 0) return;
    me.AddDun(Percent(me[B::祥瑞庇护], damage), "祥瑞庇护");
    // It burns more as soon as another state comes or goes.
    if (const auto state = me.TryGetStateObjByName(N::火盾)) state->StateVal += 20;
}

void ShengMingHuDun(Unit& me) {
    const auto state = me.TryGetStateObjByName(N::生命护盾);
    if (!state) return;
    me.AddXue(Round(state->StateVal), {.name = "生命护盾", .school = School::自然, .from = me.id});
    if (const float* more = state->SFuJiaMsgList.Find("防护")) me.AddDun(Round(*more), "生命守护");
}

void HuZhu(const Unit& me, Unit& attacker) {
    if (!me.counters.bol_hashuzhuchongwu) return;
    for (Unit* summon : me.GetZhaoHuanWuList())
        if (Passes((*summon)[B::护主])) summon->DoFanJi(attacker);
}

// --- After them ---

// A dungeon where corrupt blood spreads from whoever carries it.
void FuHuaZhiXue(Unit& me) {
    if (me.fire.run.TGuanQiaObj->GName != roles::kXueYi) return;
    Unit* holder = me.fire.sides.GetTeShuLeiObj(B::腐化之血, Other(me.side));
    if (holder && Passes((*holder)[B::腐化之血]))
        me.AddState_ShiXue(*holder, "腐化之血", 10, -0.8f, School::暗, "腐化之血");
}

bool IsCalled(Unit& me, BeiDong name) {
    if (me.model[name] <= 0 || me.CheckNeiZhiCD(name) || !Passes(me.model[name])) return false;
    me.SetNeiZhiCD(name, 0.5f);
    return true;
}

// Vermin that crawl out of it. Each makes the next sandworm stronger.
void DoShaChongZhaoYa(Unit& me) {
    if (!IsCalled(me, B::沙虫爪牙)) return;
    const float more = 0.15f * float(me.counters.totCount_zhaohuanshachongzhaoya++);
    me.DoZhaoHuan(WithZiZhi(more, {.ZZhaoHuanStr = "沙虫_沙虫爪牙_100", .ZShiChang_chixu = 30, .ZCount_DieJia = 5}));
}

void DoDuBaoJiaChong(Unit& me) {
    if (!IsCalled(me, B::毒爆甲虫)) return;
    ++me.counters.totCount_zhaohuanshachongzhaoya;
    me.DoZhaoHuan({.ZZhaoHuanStr = "脓疮爆弹虫_脓疮爆弹虫_100",
                   .ZShiChang_chixu = 30,
                   .ZZiZhi_ewai_xue = 5,
                   .ZZiZhi_ewai_lan = 3,
                   .ZZiZhi_ewai_gong = 2,
                   .ZZiZhi_ewai_fang = 2,
                   .ZCount_DieJia = 1});
}

}  // namespace

void Unit::ChuLiBeiGongJiFuJiaXiaoGuo(Unit& class_gongji, int damage, School school, bool isPuGong) {
    counters.currCount_chufa_beidongji = 0;
    ++counters.currCount_BeiGongJi;
    fire.view.Hurts(*this, school, damage);
    fire.legion.AddJunTuanQiLi(*this, 1);
    HuoDun(*this, class_gongji);
    ShengMingHuDun(*this);
    HuZhu(*this, class_gongji);
    GainNuQi(*this, 5);
    Hit hit{.me = *this, .to = class_gongji, .damage = damage, .school = school, .isPuGong = isPuGong};
    hit.RunBeiDong(Hit::被攻击);
    FuHuaZhiXue(*this);
    DoShaChongZhaoYa(*this);
    DoDuBaoJiaChong(*this);
}
