// A skill has been cast: what its variants add.
#include <ranges>

#include "battle/Roles.h"
#include "battle/Rules.h"

namespace {

// --- Skills that come along, and summons ---

const Rules<Hit> releases(Hit::施法变体, [](auto& on) {
    on[B::神圣之盾·正义之怒] = [](Hit& h) {
        if (h.mayTrigger && h.Fires(h.v) && h.Release(Z::奉献, 8)) h.Log("，因神圣之盾·正义之怒释放了奉献技能");
    };
    on[B::暗灭·黑夜黎明] = [](Hit& h) {
        if (h.Fires(h.v)) h.Release(Z::恢复, 8);
    };
    on[B::痛苦诅咒·腐蚀术] = [](Hit& h) {
        if (!h.mayTrigger || !h.Fires(h.v)) return;
        if (h.Release(Z::腐蚀术, 8)) h.LogFired();
    };
    on[B::愤怒·虫群] = [](Hit& h) {
        if (!h.mayTrigger || !h.Fires(h.v)) return;
        if (h.Release(Z::虫群, 8)) h.LogFired();
    };
    on[B::审判·正义追击] = [](Hit& h) {
        if (!h.Chance(h.v) || !h.IsReady(2)) return;
        h.Counts();
        if (h.Release(Z::正义追击, 8)) h.LogFired();
    };
    on[B::风暴打击·连锁] = [](Hit& h) {
        if (h.Fires(h.v)) h.Release(Z::闪电链, 8);
    };
    on[B::闪电箭·风暴之眼] = [](Hit& h) {
        if (!h.mayTrigger || !h.Chance(h.v) || !h.IsReady("风暴之眼", 0.5f)) return;
        h.Counts();
        if (h.Release(Z::闪电之盾, 8)) h.LogFired();
    };
    on[B::心灵震爆·精神鞭笞] = [](Hit& h) {
        if (!h.mayTrigger || !h.Fires(h.v)) return;
        if (h.Release(Z::暗言术痛, 8)) h.LogFired();
    };
    on[B::愤怒·飓风] = [](Hit& h) {
        if (!h.mayTrigger || !h.Fires(h.v)) return;
        if (h.Release(Z::飓风, 8)) h.LogFired();
    };
    on[B::火球术·烈焰风暴] = [](Hit& h) {
        if (!h.mayTrigger || !h.Fires(h.v)) return;
        if (h.Release(Z::烈焰风暴, 8)) h.LogFired();
    };
    on[B::献祭·祈雨] = [](Hit& h) {
        if (h.Fires(h.v)) h.Release(Z::火焰之雨, 8);
    };
    on[B::闪电箭·元素浩劫] = [](Hit& h) {
        if (!h.mayTrigger || !h.Chance(h.v) || !h.IsReady("触发闪电链", 0.5f)) return;
        h.Counts();
        if (h.Release(Z::闪电链, 8)) h.LogFired();
    };
    on[B::召唤小鬼·魅魔] = [](Hit& h) {
        if (!h.Fires(h.v)) return;
        const int came = h.Summon(roles::kMeiMo, 30, 1);
        if (came > 0) h.Log("，因召唤小鬼·魅魔召唤了", came == 1 ? "一" : Str(came), "只魅魔");
    };
    on[B::召唤小鬼·地狱犬] = [](Hit& h) {
        if (h.Fires(h.v)) h.Summon(roles::kXiaoDiYuQuan, 30, 1);
    };
    on[B::献祭·唤灵] = [](Hit& h) {
        if (h.Fires(h.v)) h.Call(roles::kHuoYuanSu, 20, 3);
    };
});

// --- Attributes ---

int Grow(Hit& h) {
    h.Counts();
    return h.me.AddGong(h.school, Round(h.v));
}

const Rules<Hit> attributes(Hit::施法变体, [](auto& on) {
    on[B::风暴打击·充能] = [](Hit& h) {
        h.Counts();
        h.me.AddShuXingValueByName(A::自然伤, Round(h.v));
    };
    on[B::献祭·吞火] = [](Hit& h) {
        h.Counts();
        h.me.AddShuXingValueByName(A::火伤, Round(h.v));
    };
    on[B::英勇打击·磨砺] = [](Hit& h) {
        h.Counts();
        h.me.AddShuXingValueByName(A::物伤, Round(h.v));
    };
    on[B::乱射·强弓] = [](Hit& h) {
        h.Counts();
        const int gain = h.me.AddShuXingValueByName(A::物伤, Round(h.v));
        h.Log("，因乱射·强弓获得", Blue(gain), "物伤");
    };
    on[B::技·成长] = [](Hit& h) {
        if (h.v <= 0) return;
        const int gain = Grow(h);
        h.Log("，因技·成长获得了", Blue(gain), "点", h.skill->SType_shanghai, "伤");
    };
    on[B::治疗波·自然祝福] = [](Hit& h) {
        const int most = Round(h.v * float(h.targets));
        if (most < 1) return;
        h.Counts();
        const int gain = h.me.AddGong(School::自然, most);
        h.Log("，因治疗波·自然祝福获得", gain, "点自然伤");
    };
    on[B::盾击·尖刺] = [](Hit& h) {
        h.Counts();
        const int fanShang = h.me.AddShuXingValueByName(A::反伤, Round(h.v));
        const int dun = h.me.AddDun(Round(0.05f * float(h.me[A::最大血量])));
        h.Log("，因盾击·尖刺获得了", Blue(fanShang), "点反伤和", Blue(dun), "盾量");
    };
});

// --- Cooldowns and the scaling of skills ---

void ResetPuGong(Hit& h, std::string_view line) {
    if (!h.Fires(h.v)) return;
    h.me.currCD_PuGong = 0;
    h.Log(line);
}

const Rules<Hit> skills(Hit::施法变体, [](auto& on) {
    on[B::致死打击·连招] = [](Hit& h) {
        if (h.ShortenCD(Z::英勇打击, h.v)) h.Counts();
    };
    on[B::治疗术·灵感] = [](Hit& h) {
        if (!h.ShortenCD(Z::恢复, 2)) return;
        h.Counts();
        h.LogFired();
    };
    on[B::致死打击·成长] = [](Hit& h) {
        if (h.Improve(Z::致死打击)) h.Counts();
    };
    on[B::月火术·月轨] = [](Hit& h) {
        if (h.Improve(Z::月火术)) h.Counts();
    };
    on[B::月火术·星月交辉] = [](Hit& h) {
        const auto skill = h.me.GetSkillZhuDongByName(Z::星火术);
        if (!skill || !h.Fires(h.v)) return;
        skill->STime_CD_curr = 0;
        h.me.counters.isShunFa_xinghuo = true;
    };
    on[B::邪恶攻击·还击] = [](Hit& h) { ResetPuGong(h, "，因邪恶攻击·还击刷新了普通攻击的CD"); };
    on[B::技·乱舞] = [](Hit& h) { ResetPuGong(h, "，因技·乱舞对获得了普攻CD减免"); };
});

// --- States ---

const Rules<Hit> states(Hit::施法变体, [](auto& on) {
    on[B::神圣之盾·庇护祝福] = [](Hit& h) {
        if (h.me.JiSuanXueLiangBaiFenBi() >= 30) return;
        h.Counts();
        h.me.PutOnSelf(K::神佑, "神佑", 12, School::神圣);
        h.Log("，因神圣之盾·庇护祝福获得了一层神佑状态");
    };
    on[B::神圣之盾·拯救祝福] = [](Hit& h) {
        if (h.me.JiSuanXueLiangBaiFenBi() >= 30) return;
        h.Counts();
        h.me.PutOnSelf(K::生命流失, N::自愈, 10, School::自然, float(Round(0.4f * float(h.me[A::神圣伤]))), "草药恢复");
        h.Log("，因神圣之盾·拯救祝福获得了自愈状态");
    };
    on[B::冲撞·威风] = [](Hit& h) {
        h.Counts();
        h.me.PutOnSelf(K::嘲讽, N::嘲讽, 10, School::物);
    };
    on[B::劈砍·切割] = [](Hit& h) {
        h.Counts();
        h.me.PutOnSelf(K::速度, "速度", 10, School::物, h.v);
    };
    on[B::背刺·欺诈高手] = [](Hit& h) {
        if (h.Fires(h.v)) h.me.PutOnSelf(K::隐身, N::隐身, 5, School::自然);
    };
    on[B::烈焰风暴·火盾] = [](Hit& h) {
        for (Unit* ally : h.me.GetClassListByTiaoJian_Wo({.pick = Pick::没有状态, .count = 3, .states = {N::火盾}}))
            ally->AddState({.type = K::火盾,
                            .name = N::火盾,
                            .seconds = Round(h.v),
                            .value = float(Round(0.3f * float(h.me[A::火伤]))),
                            .school = School::火,
                            .from = h.me.id,
                            .duiXiang = "己方"});
    };
    on[B::烈焰风暴·炼化] = [](Hit& h) {
        const auto all = h.me.states;
        for (const auto& state : all | std::views::reverse)
            if (IsJianYi(state)) h.me.DelState(state, false);
    };
});

// --- Hit points, shields and resources ---

JiaXueResult HealAs(const Hit& h, Unit& unit, int amount, std::string_view name, School school, bool isShown) {
    return unit.AddXue(amount, {.name = name, .school = school, .from = h.me.id, .isShown = isShown});
}

void FanBu(Hit& h) {
    const int percent = h.me.JiSuanXueLiangBaiFenBi();
    const int heal = Round((1 - float(percent) / 100) * float(h.me[A::最大血量]) * h.v / 100);
    if (percent >= 50 || heal < 1) return;
    h.Counts();
    const auto result = HealAs(h, h.me, heal, "反哺", School::自然, true);
    h.Log("，因技·反哺恢复了", Blue(heal), "点生命", result.LogStr);
}

// A renewal ends: what it has given so far comes once more, at once.
void XunJieZhiYu(Hit& h) {
    const auto state = h.to.TryGetStateObjByName(N::回春);
    if (h.to.JiSuanXueLiangBaiFenBi() >= 30 || !state) return;
    const int heal = Round(state->StateVal * float(state->StateSeconds_tot - state->StateSeconds_curr) * 0.5f);
    if (heal < 1) return;
    h.Counts();
    h.to.DelState(state, true);
    const auto result = HealAs(h, h.to, heal, "迅捷治愈", School::自然, false);
    h.Log("，因回春术·迅捷治愈吞噬了回春状态并使", h.to, "恢复了", heal, "点血量", result.LogStr);
}

void NingJing(Hit& h) {
    if (!h.Fires(h.v)) return;
    for (Unit* ally : h.me.fire.board.Getone_hero_prefabListByGuanXi(h.me.side)) {
        const int heal = Round(0.03f * float((*ally)[A::最大血量]));
        if (ally->JiSuanXueLiangBaiFenBi() >= 100 || heal < 1) continue;
        const auto result = HealAs(h, *ally, heal, "宁静", School::自然, true);
        h.Log("，因回春术·宁静使", *ally, "恢复了", heal, "点血量", result.LogStr);
    }
}

const Rules<Hit> pools(Hit::施法变体, [](auto& on) {
    on[B::神圣之盾·盾牌壁垒] = [](Hit& h) {
        const int dun = h.Percent(h.me[A::神圣伤]);
        if (dun < 1) return;
        h.Counts();
        const int came = h.me.AddDun(dun);
        h.Log("，因神圣之盾·盾牌壁垒获得了", came, "点护盾");
    };
    on[B::盾击·破釜沉舟] = [](Hit& h) {
        const int heal = h.Percent(h.me[A::最大血量]);
        if (h.me.JiSuanXueLiangBaiFenBi() >= 50 || heal < 11) return;
        h.Counts();
        const auto result = HealAs(h, h.me, heal, "破釜沉舟", School::物, false);
        h.Log("，因盾击·破釜沉舟获得了", heal, "点血量", result.LogStr);
    };
    on[B::盾击·盾反] = [](Hit& h) {
        h.Counts();
        ++h.me.counters.currCount_FanShe;
        const int heal = h.Percent(h.me[A::最大血量]);
        const auto result = h.Heal(h.me, heal, School::自然);
        h.Log("，因盾击·盾反恢复", Blue(heal), "点生命", result.LogStr, "并获得了一层反射");
    };
    on[B::技·反哺] = FanBu;
    on[B::回春术·迅捷治愈] = XunJieZhiYu;
    on[B::回春术·宁静] = NingJing;
    on[B::暗灭·生命代价] = [](Hit& h) {
        h.Counts();
        h.Deal(h.me, Round(0.03f * float(h.me[A::最大血量])), School::暗);
    };
    on[B::正义追击·牺牲] = [](Hit& h) {
        h.Counts();
        h.Deal(h.me, Round(0.05f * float(h.me[A::最大血量])), School::神圣);
        h.me.AddShuXingValueByName(A::神圣伤, Round(h.v));
    };
    on[B::邪恶攻击·冲动] = [](Hit& h) {
        if (!h.Fires(h.v)) return;
        const int gain = h.me.AddNengLiang(10, "冲动");
        h.Log("，因邪恶攻击·冲动获得了", gain, "点能量");
    };
    on[B::技·馈赠] = [](Hit& h) {
        if (h.v <= 0) return;
        h.Counts();
        const std::string gained = h.me.AddXiaoHaoByAuto(Round(h.v), "馈赠", false, h.log != nullptr);
        h.Log("，因技·馈赠", gained);
    };
});

// --- Those around the target, and where it stands ---

void ManYan(Hit& h) {
    const int damage = h.Percent(h.damage);
    const Units around = h.ZhouWei();
    if (h.skill->SSort != SkillSort::伤害 || damage < 1 || around.empty()) return;
    h.Counts();
    for (Unit* unit : around) {
        const auto result = unit->AddXue(-damage, {.name = "蔓延", .school = h.school, .from = h.me.id});
        h.Log("，因技·蔓延对", *unit, "造成", Red(damage), "点伤害", result.LogStr);
    }
}

void Move(Hit& h, int column, int row, std::string_view tries, std::string_view what) {
    h.me.fire.board.TryMoveHeroGameObj(h.to, column, row, false);
    h.Log("，因", NameOf(h.name), tries, h.to, what);
}

const Rules<Hit> around(Hit::施法变体, [](auto& on) {
    on[B::技·蔓延] = ManYan;
    on[B::技·抓取] = [](Hit& h) {
        const int front = h.to.side == Side::敌 ? 4 : 5;
        if (h.to.row != 4 && h.to.row != 5 && h.Fires(h.v)) Move(h, h.to.column, front, "尝试对", "执行抓取");
    };
    on[B::技·击退] = [](Hit& h) {
        const int back = h.to.side == Side::敌 ? -1 : 1;
        if (h.to.row >= 2 && h.to.row <= 7 && h.Fires(h.v)) Move(h, h.to.column, h.to.row + back, "尝试对", "执行击退");
    };
    on[B::技·闪开] = [](Hit& h) {
        constexpr int kAside[] = {0, 2, 1, 2, 5, 4};
        if (h.Fires(h.v)) Move(h, kAside[h.to.column], h.to.row, "取尝试对", "执行击退");
    };
});

}  // namespace
