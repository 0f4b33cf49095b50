// What turns damage aside, answers it, or keeps from death, in the order of its coming.
#include <algorithm>
#include <span>

#include "battle/Formulas.h"
#include "battle/Roles.h"
#include "battle/XueChange.h"
#include "model/GuanQia.h"
#include "model/TanSuo.h"

namespace {

// A passive of the unit that is hit, and its value. 无: the rule looks by itself.
struct Rule {
    BeiDong name;
    Tag (*act)(XueChange&, float v);
};

// The same blow, for somebody else.
JiaXueResult Pass(const XueChange& hurt, Unit& to, int amount, Tag name) {
    return to.AddXue(amount, {.name = name, .school = hurt.cause.school, .from = hurt.fromId});
}
void HealSelf(Unit& me, int amount, Tag name, School school) {
    me.AddXue(amount, {.name = name, .school = school, .from = me.id, .isShown = false});
}
void FillUp(Unit& me) {
    me.xue = me[A::最大血量];
    me.Changed();
}

// --- Big blows ---

Tag WeiJiZhuanYi(XueChange& hurt, float) {
    Unit& me = hurt.me;
    if (hurt.amount > -5000 || me.CheckNeiZhiCD(B::危机转移)) return {};
    const Units targets = me.GetKeGongJiHeroClassList(Way::顺位);
    if (targets.empty()) return {};
    me.SetNeiZhiCD(B::危机转移, 15);
    Float(me, "危机转移");
    const auto strike = [amount = hurt.amount, school = hurt.cause.school, from = me.id, name = std::string(hurt.name),
                         text = std::string(hurt.text)](Unit* to) {
        if (to) to->AddXue(amount, {.name = name, .school = school, .from = from, .text = text});
    };
    me.fire.Fly(me, *targets.front(), hurt.cause.school, strike);
    return "[危机转移]";
}

Tag ChongAi(XueChange& hurt, float v) {
    if (float(hurt.Hit()) >= 0.2f * float(hurt.max)) hurt.amount -= Percent(v, hurt.amount);
    return {};
}

Tag ZhuanHuaWeiJi(XueChange& hurt, float) {
    if (float(hurt.Hit()) < 0.2f * float(hurt.max)) return {};
    hurt.me.AddXue_chixu(hurt.amount, 6, hurt.fromId);
    return "[转化危机]";
}

Tag JueDuiFangYu(XueChange& hurt, float v) {
    if (hurt.IsAbove(0.1f) && Passes(v)) hurt.amount = -1;
    return {};
}

Tag ZaiSheng(XueChange& hurt, float v) {
    if (hurt.IsAbove(0.15f)) hurt.me.AddState_ShiXue(hurt.me, "再生", Round(v), 0.4f, School::物, "愈合", "自身");
    return {};
}

Tag WuQingJianTa(XueChange& hurt, float v) {
    Unit& me = hurt.me;
    if (!hurt.from || !hurt.IsAbove(0.15f)) return {};
    const bool isBanRenMa = me.Is(ZhongZu::半人马);
    const bool isFengKuang = isBanRenMa && me[B::疯狂践踏·套] > 0;
    Units targets = me.GetHeroClassListZhouWei(*hurt.from);
    targets.push_back(hurt.from);
    for (Unit* target : targets)
        if (me.GetPanDingResult(K::昏迷, v + (isFengKuang ? 15 : 0), *target))
            target->AddState({.type = K::昏迷, .name = "昏迷", .seconds = 3, .school = School::物, .from = me.id});
    if (isFengKuang) HealSelf(me, std::max(Round(0.05f * float(hurt.max)), 500), "疯狂践踏·套", School::物);
    if (isBanRenMa && me[B::野蛮冲撞·套] > 0) me.TryDoGongJi_SKill_ForOtherByName(Z::野蛮冲撞, 8);
    return {};
}

Tag ShengMingLianJie(XueChange& hurt, float) {
    if (hurt.name == "生命链接" || !hurt.IsAbove(0.1f)) return {};
    const Units linked = hurt.me.fire.board.Getone_hero_prefabListBySkillName(B::生命链接, hurt.me.side);
    if (linked.size() < 2) return {};
    const int share = hurt.amount / int(linked.size());
    for (Unit* unit : linked) Pass(hurt, *unit, share, "生命链接");
    return "[生命链接]";
}

Tag HuHuanTongBan(XueChange& hurt, float) {
    if (hurt.Crosses(0.6f)) hurt.me.DoHuHuanTongBan();
    return {};
}
Tag HuHuanWeiBing(XueChange& hurt, float) {
    if (hurt.Crosses(0.5f)) hurt.me.DoHuHuanWeiBing();
    return {};
}

Tag HeXuePing(XueChange& hurt, float) {
    Fire& fire = hurt.me.fire;
    if (hurt.me.side == Side::我 && fire.run.TAutoUseXuePing && float(hurt.cur) < 0.6f * float(hurt.max) &&
        fire.run.TGuanQiaObj->GType != GuanQiaType::PK && fire.run.TZhuanYeDicList.Contains("急救"))
        fire.xuePing.TryUseXuePing();
    return {};
}

constexpr Rule kBigBlows[] = {{B::危机转移, WeiJiZhuanYi},
                              {B::天赋·守护者的宠爱, ChongAi},
                              {B::转化危机, ZhuanHuaWeiJi},
                              {B::绝对防御, JueDuiFangYu},
                              {B::再生, ZaiSheng},
                              {B::无情践踏, WuQingJianTa},
                              {B::生命链接, ShengMingLianJie},
                              {B::呼唤同伴, HuHuanTongBan},
                              {B::呼唤卫兵, HuHuanWeiBing},
                              {B::无, HeXuePing}};

// --- Deadly blows, softened or taken over ---

Tag PoFuChenZhou(XueChange& hurt, float v) {
    hurt.amount = Round((1 - v / 100) * float(hurt.amount));
    return {};
}

Tag SiWangKangJu(XueChange& hurt, float) {
    Unit& me = hurt.me;
    if (!me.IsReady(B::天赋·死亡抗拒, 30)) return {};
    me.AddNuQi(-me.nuQi, "天赋·死亡抗拒");
    me.xue += Round(0.2f * float(hurt.max));
    hurt.cur = me.xue;
    return {};
}

Tag ZhongChengHuWei(XueChange& hurt, float) {
    Unit& me = hurt.me;
    if (me.side != Side::我 || me.CheckIsZhaoHuanWu()) return {};
    Unit* guard = me.fire.sides.GetTeShuLeiObj(B::忠诚护卫, me.side);
    if (!guard || guard == &me || guard->JiSuanXueLiangBaiFenBi() < 51 || !guard->IsReady(B::忠诚护卫, 2)) return {};
    guard->AddXue(Round((1 - (*guard)[B::忠诚护卫] / 100) * float(hurt.amount)), {.name = hurt.name,
                                                                                  .school = hurt.cause.school,
                                                                                  .from = hurt.fromId,
                                                                                  .text = hurt.text,
                                                                                  .isShown = hurt.cause.isShown});
    Float(me, "忠诚护卫");
    return "[忠诚护卫]";
}

constexpr Rule kDeadlyBlows[] = {
    {B::天赋·破釜沉舟, PoFuChenZhou}, {B::天赋·死亡抗拒, SiWangKangJu}, {B::无, ZhongChengHuWei}};

// --- Deadly blows that do not kill ---

Tag TaoTuo(XueChange& hurt, float v) {
    if (!Passes(v)) return {};
    Float(hurt.me, "逃脱");
    return "[逃脱]";
}

Tag WenGu(XueChange& hurt, float) {
    if (hurt.me.JiSuanXueLiangBaiFenBi() >= 70) hurt.amount = Round(0.1f * float(hurt.max)) - hurt.cur;
    return {};
}

Tag FengJinCheHu(XueChange& hurt, float) {
    return hurt.me[B::海盗] > 0 && hurt.me.IsReady(B::风紧扯呼·套, 10) ? "[风紧扯呼]" : Tag();
}

Tag SiWangZhiLian(XueChange& hurt, float) {
    const Units bound = hurt.me.fire.board.Getone_hero_prefabListBySkillName(B::死亡之链, hurt.me.side);
    if (bound.size() < 2 ||
        std::ranges::none_of(bound, [](auto* unit) { return unit->JiSuanXueLiangBaiFenBi() >= 20; }))
        return {};
    Float(hurt.me, "死亡之链");
    return "[死亡之链]";
}

Tag XueShenJiuShu(XueChange& hurt, float) {
    Unit& me = hurt.me;
    if (std::exchange(me.counters.isChuFaXueShenJiuShu, true)) return {};
    const Units party = me.fire.board.Getone_hero_prefabListByGuanXi(me.side);
    const Cause cause{.name = "血神救赎", .school = School::自然, .from = me.id};
    int sum = 0;
    for (size_t i = party.size(); i-- > 0;) {
        if (party[i] == &me || party[i]->CheckIsZhaoHuanWu()) continue;
        const int share = Round(0.1f * float((*party[i])[A::最大血量]));
        party[i]->AddXue(-share, cause);
        sum += share;
    }
    me.AddXue(sum, cause);
    return "[血神救赎]";
}

Tag ShenYou(XueChange& hurt, float) {
    Unit& me = hurt.me;
    const auto last = std::find_if(me.states.rbegin(), me.states.rend(),
                                   [](const auto& state) { return state->StateType == K::神佑; });
    if (last == me.states.rend()) return {};
    Float(me, "神佑");
    me.DelState(*last, false);
    return "[神佑]";
}

Tag ShenShengFangHu(XueChange& hurt, float) {
    Unit& me = hurt.me;
    if (std::exchange(me.counters.isChuFaWuDi, true)) return {};
    me.PutOnSelf(K::无敌, "无敌", 3, School::神圣);
    Float(me, "神圣防护");
    return "[特色·神圣防护]";
}

Tag JiaSi(XueChange& hurt, float v) {
    Unit& me = hurt.me;
    const int seconds = Round(me[B::天赋·强化假死]);  // of the dinosaur
    if (!me.IsReady(B::假死, seconds > 0 ? 25 : 50)) return {};
    if (seconds > 0)
        me.DoZhaoHuan({.ZZhaoHuanStr = roles::kJuKongLong, .ZShiChang_chixu = seconds, .ZCount_DieJia = 1});
    Float(me, "假死");
    HealSelf(me, Percent(v, hurt.max), "假死", School::自然);
    return "[假死]";
}

Tag ShiHua(XueChange& hurt, float) {
    if (!hurt.me.IsReady(B::石化, 15)) return {};
    Float(hurt.me, "石化");
    return "[石化]";
}

Tag FuSheng(XueChange& hurt, float) {  // once in a run
    Unit& me = hurt.me;
    constexpr std::string_view kCount = "复生次数_";
    if (me.fire.log.GetCount(kCount, me.HId()) > 0) return {};
    me.fire.log.AddCount(kCount, me.HId(), 1);
    Float(me, "复生");
    FillUp(me);
    return "[复生]";
}

Tag ShiJianHuiSu(XueChange& hurt, float) {
    Unit& me = hurt.me;
    Unit* keeper = me.CheckIsZhaoHuanWu() ? nullptr : me.fire.sides.GetTeShuLeiObj(B::时间回溯, me.side);
    if (!keeper || !keeper->IsReady(B::时间回溯, 20)) return {};
    FillUp(me);
    return "[时间回溯]";
}

Tag JingZhunYuYan(XueChange& hurt, float) {
    Unit& me = hurt.me;
    Unit* priest = me.CheckIsZhaoHuanWu() ? nullptr : me.fire.sides.GetTeShuLeiObj(B::精准预言·套, me.side);
    if (!priest || priest->ZhiYe() != ZhiYe::牧师 || std::exchange(priest->counters.isZhiXingJingZhunYuYan, true))
        return {};
    Float(me, "精准预言");
    HealSelf(me, Round(0.5f * float(hurt.max)), "精准预言·套", School::神圣);
    return "[精准预言·套]";
}

// The first of a side that would fall in a battle.
Tag GuangHuiShouWang(XueChange& hurt, float) {
    constexpr float kForGood = 1e6f;
    Unit& me = hurt.me;
    Unit* keeper = me.CheckIsZhaoHuanWu() ? nullptr : me.fire.sides.GetTeShuLeiObj(B::天赋·光辉守望, me.side);
    if (!keeper || !keeper->IsReady(B::天赋·光辉守望, kForGood)) return {};
    Float(me, "光辉守望");
    HealSelf(me, Percent((*keeper)[B::天赋·光辉守望], hurt.max), "天赋·光辉守望", School::神圣);
    return "[天赋·光辉守望]";
}

Tag ReQingShouHu(XueChange& hurt, float) {
    if (!hurt.me.IsReady(B::热情守护, 15)) return {};
    for (Unit* ahead : hurt.me.GetHeroList_ShenQian())
        if ((*ahead)[B::热情守护] > 0) {
            Pass(hurt, *ahead, hurt.amount, "热情守护");
            return "[热情守护]";
        }
    return {};
}

constexpr Rule kRescues[] = {{B::逃脱大师, TaoTuo},
                             {B::稳固, WenGu},
                             {B::风紧扯呼·套, FengJinCheHu},
                             {B::死亡之链, SiWangZhiLian},
                             {B::血神救赎, XueShenJiuShu},
                             {B::无, ShenYou},
                             {B::特色·神圣防护, ShenShengFangHu},
                             {B::假死, JiaSi},
                             {B::石化, ShiHua},
                             {B::复生, FuSheng},
                             {B::无, ShiJianHuiSu},
                             {B::无, JingZhunYuYan},
                             {B::无, GuangHuiShouWang},
                             {B::无, ReQingShouHu}};

// --- What comes out of much damage ---

bool FillsUp(int& sum, const XueChange& hurt, float share) {
    sum += hurt.Hit();
    if (float(sum) < share * float(hurt.max)) return false;
    sum = 0;
    return true;
}

Tag DuSheShouHu(XueChange& hurt, float) {
    if (FillsUp(hurt.me.counters.currLeiJiShouShang_dusheshouhu, hurt, 0.3f))
        hurt.me.DoZhaoHuan({.ZZhaoHuanStr = roles::kShouHuDuShe, .ZShiChang_chixu = 20, .ZCount_DieJia = 3});
    return {};
}

Tag LieYanShouHu(XueChange& hurt, float) {
    Unit& me = hurt.me;
    if (!FillsUp(me.counters.currLeiJiShouShang_lieyanshouhu, hurt, 0.2f)) return {};
    const Units targets = me.GetKeGongJiHeroClassList(Way::顺位);
    if (targets.empty()) return {};
    const int damage = me.GetJiSuanResult_fa(*targets.front(), School::火, Round(0.5f * float(me[A::火伤])));
    if (damage > 0)
        targets.front()->AddState({.type = K::生命流失,
                                   .name = N::燃烧,
                                   .seconds = 10,
                                   .value = float(-damage),
                                   .school = School::火,
                                   .from = me.id,
                                   .icon = "献祭"});
    return {};
}

constexpr Rule kGuardians[] = {{B::毒蛇守护, DuSheShouHu}, {B::烈焰守护, LieYanShouHu}};

Tag Run(XueChange& hurt, std::span<const Rule> rules) {
    for (const Rule& rule : rules) {
        const float v = hurt.me[rule.name];
        if (rule.name != B::无 && v <= 0) continue;
        Tag tag;
        Guard(NameOf(rule.name), [&] { tag = rule.act(hurt, v); });
        if (!tag.empty()) return tag;
        if (hurt.me.isSiWang) return kWuXiao;  // something that the rule set off has killed it
    }
    return {};
}

}  // namespace

Tag TryJiuMing(XueChange& hurt) {
    hurt.max = hurt.me[A::最大血量];
    hurt.cur = hurt.me.xue;
    Tag tag = Run(hurt, kBigBlows);
    if (tag.empty() && hurt.IsDeadly()) tag = Run(hurt, kDeadlyBlows);
    if (tag.empty() && hurt.IsDeadly()) tag = Run(hurt, kRescues);
    return tag.empty() ? Run(hurt, kGuardians) : tag;
}
