// Death and vanishing, and what a unit calls for on the way there.
#include "battle/Roles.h"
#include "battle/XueChange.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/skills/SkillNames.h"
#include "model/GuaiWu.h"
#include "model/GuanQia.h"
#include "model/Hero.h"
#include "model/TanSuo.h"
#include "model/YinXiao.h"

namespace {

// An enemy has fallen. Under the strategy that takes prisoners only some are dead.
Ref<Hero> RecordJiSha(Unit& me, UnitId killer, float chance) {
    TanSuo& run = me.fire.run;
    const Ref<Hero> known = run.THeroList_di.Find(&Hero::HId, me.HId());
    const Ref<Hero> victim = known ? known : me.hero;
    const bool isDead = me.fire.player.currFuLuCeLue != "预留活口" || Passes(chance);
    for (auto* list : {&run.THeroList_JiSha, &run.THeroList_JiSha_temp})
        list->push_back(New<JiShaModel>({victim, me.fire.board.HIdOf(killer), isDead}));
    return victim;
}

// How one of the party fell, for the player's log.
template <class... Parts>
void RecordSiWang(Unit& me, std::string_view how, const Unit* from, const Parts&... parts) {
    if (me.side != Side::我 || me.CheckIsZhaoHuanWu()) return;
    std::string line;
    Write(&line, "在《", Wine(me.fire.run.TGuanQiaObj->GName), "》的战斗中，", me, how);
    if (from) Write(&line, "，伤害来源：", *from);
    Write(&line, parts...);
    me.fire.run.TSiWangLogList.push_back(Str(Moss(MyTool::GetTimeStamp()), ":", Grey(line)));
}

// A hero of the party goes into the next wave as it fell.
void WriteToRun(const Unit& me) {
    if (me.side != Side::我 || me.owner || me.GuaiWuType() == GuaiWu::编外) return;
    const Ref<Hero> hero = me.fire.run.THeroList_wo.Find(&Hero::HId, me.HId());
    if (!hero) return;
    hero->HPrecent_xue = 0;
    if (me[A::最大蓝量] > 0) hero->HPrecent_lan = me.JiSuanFaLiBaiFenBi();
}

// Deaths by poison bursts and dragon fire serve others.
void ChuLiSiYin(const XueChange& hurt) {
    Unit& me = hurt.me;
    if (hurt.name == "毒爆") {
        Unit* sower = me.fire.sides.GetTeShuLeiObj(B::借体萌芽·套, Other(me.side));
        if (sower && (*sower)[B::借体萌芽·套] > 0)
            sower->DoZhaoHuan({.ZZhaoHuanStr = roles::kMengYaShuRen, .ZCount_DieJia = 2});
    }
    if (hurt.name != "火焰吐息" || !hurt.from || (*hurt.from)[B::烧烤盛宴] <= 0) return;
    Unit& eater = *hurt.from;
    const float share = eater[B::烧烤盛宴] / 100;
    eater.AddXue(Round(share * float(eater[A::最大血量])), {.name = "烧烤盛宴", .school = School::火, .from = me.id});
    eater.AddShuXingValueByName(A::火伤, Round(share * float(eater[A::火伤])));
}

}  // namespace

void Die(XueChange& hurt, std::string* line) {
    Unit& me = hurt.me;
    Fire& fire = me.fire;
    Write(line, "，", me, "死亡了");
    me.xue = 0;
    me.Changed();
    if (me.side == Side::敌 && !me.owner) {
        const Ref<Hero> victim = RecordJiSha(me, hurt.fromId, 40);
        fire.run.TDicList_YuYan[victim->HSort] += 5;
    }
    Guard("死因", [&] { ChuLiSiYin(hurt); });
    if (fire.run.TGuanQiaObj->GType != GuanQiaType::PK) {
        if (me.side == Side::敌) fire.xuePing.AddXuePin(Round(0.05f * float(fire.run.TXuePing_tot)));
        else if (const auto hero = fire.run.THeroList_wo.Find(&Hero::HId, me.HId())) hero->HIsSiWang = 1;
    }
    RecordSiWang(me, "死亡了", hurt.from, "，伤害名称：", Brown(hurt.name),
                 hurt.text.empty() || hurt.text == hurt.name ? "" : Str("，显示名称：", Brown(hurt.text)), "，伤害值：",
                 Red(hurt.Hit()));
    me.DoSiWang(hurt.from);
}

void Unit::DoSiWang(Unit* killer) {
    if (std::exchange(isSiWang, true)) return;
    WriteToRun(*this);
    DoSiWangFuJiaXiaoGuo(killer);
    fire.view.Sounds(YinXiao::倒地);
    fire.legion.ZhaiLuJunTuanSkill(side);
    fire.sides.ZhaiLuGongGongBeiDongList(side);
    fire.view.Falls(*this);
    // It fades for a second, faster in a fast battle. Until then it blocks its cell, its clocks go on, and the battle
    // isn't over.
    const float fade = 1 / (0.5f * float(fire.run.TSuDu_curr) + 0.5f);
    Later(fade, [this] {
        fire.board.Delone_hero_prefab(*this);
        fire.TestSoon();
    });
}

void Unit::DoXiaoWang(Unit* class_from, std::string_view yuanyin) {
    constexpr std::string_view kXiaoWang = "<color=#BB3D00>消亡</color>";
    if (isSiWang) return;
    xue = 0;
    Float(*this, kXiaoWang);
    if (bol_canHasLog) {
        std::string line;
        Write(&line, *this, "<color=red>因");
        if (!yuanyin.empty()) Write(&line, "《", Rust(yuanyin), "》");
        fire.log.TryAddFireLog(FireLog::kTaken, HId(), "消亡", line + "消亡了</color>");
    }
    if (!class_from && side == Side::敌) RecordJiSha(*this, {}, 38);
    RecordSiWang(*this, "消亡了", class_from,
                 yuanyin.empty() ? "" : Str("，消亡原因：", Brown(yuanyin), "，显示名称：", kXiaoWang));
    DoSiWang(class_from);
}

void Unit::DoEvent_JieDuan(int phase) {
    const Ref<Skill_ZhuDong> skills[] = {hero->HSkillZhuDong_one, hero->HSkillZhuDong_two, hero->HSkillZhuDong_three};
    const Ref<Skill_ZhuDong>& skill = skills[phase - 1];
    if (DoGongJi_SKill_ForOther(skill))
        fire.view.Notice(
            side, Str(label, "释放了阶段技《", SkillManager::GetSkill_SkillZhuDongShowName(*skill, false), "》"));
    if (Model() == roles::kDaoYing) DoHuanYingFenShen();
}

void Unit::DoHuHuanTongBan() {
    if (Is(ZhongZu::鱼人) && Passes(registry[B::呼唤同伴])) DoZhaoHuanYuRen();
}

void Unit::DoHuHuanWeiBing() {
    if (registry[B::呼唤卫兵] > 0)
        DoZhaoHuan({.ZZhaoHuanStr = roles::kWeiBing, .ZPinJie = 1, .ZShiChang_chixu = 30, .ZCount_DieJia = 5},
                   Round(registry[B::呼唤卫兵]));
}
