// A battle's opening: what each unit does once, before the first blow.
#include <algorithm>

#include "battle/Roles.h"
#include "battle/Rules.h"
#include "model/GuaiWu.h"
#include "model/Hero.h"
#include "model/TanSuo.h"

namespace {

using Attributes = std::initializer_list<A>;
constexpr A kFangYu[] = {A::护甲, A::冰抗, A::火抗, A::奥抗, A::暗抗, A::自然抗};

void Scale(Unit& me, A attribute, float percent) {
    me.AddShuXingValueByName(attribute, Percent(percent, me[attribute]));
}
Units Own(const Opening& o) { return o.me.fire.board.Getone_hero_prefabListByGuanXi(o.me.side); }
Units Enemies(const Opening& o) { return o.me.fire.board.Getone_hero_prefabListByGuanXi(Other(o.me.side)); }

// --- Forms. One of a family: the first in the hero's order ---

void TakeForm(Opening& o, std::string_view form) {
    o.me.Later(0.2f, [&me = o.me, form] { me.DoBianShen2(form); });
}

void BecomeDruid(Opening& o) {
    struct Gain {
        BeiDong form;
        A attribute;
        int amount;
    };
    constexpr Gain kGains[] = {{B::枭兽形态, A::奥伤, 8},
                               {B::巨熊形态, A::闪避, 2},
                               {B::恐怖巨熊, A::闪避, 2},
                               {B::树人形态, A::自然伤, 8},
                               {B::猎豹形态, A::物伤, 8}};
    if (!o.IsFirst(ZhiYe::德鲁伊)) return;
    if (o.name == B::巨熊形态 && o.me.model[B::恐怖巨熊] > 0) o.name = B::恐怖巨熊;  // the greater bear
    TakeForm(o, NameOf(o.name));
    const int master = Round(o.me.model[B::特色·变形大师]);
    for (const Gain& gain : kGains)
        if (gain.form == o.name && master > 0) o.me.AddShuXingValueByName(gain.attribute, gain.amount * master);
}

const Rules<Opening> forms(Opening::开战, [](auto& on) {
    for (const BeiDong name :
         {B::巨蛛形态, B::化身图腾, B::火龙形态, B::时光之力, B::升腾仪式, B::巨龙形态, B::恶魔形态})
        on[name] = [](Opening& o) {
            if (o.IsFirst(o.name)) TakeForm(o, NameOf(o.name));
        };
    for (const BeiDong name : {B::枭兽形态, B::巨熊形态, B::恐怖巨熊, B::树人形态, B::猎豹形态}) on[name] = BecomeDruid;
    on[B::恶魔变身·套] = [](Opening& o) {
        if (o.me.ZhiYe() == ZhiYe::术士 && o.IsFirst(o.name)) TakeForm(o, NameOf(o.name));
    };
    for (const BeiDong name : {B::天赋·天使化身, B::天使降临})
        on[name] = [](Opening& o) {
            if (o.IsFirst(B::天使降临)) TakeForm(o, "天使形态");
        };
    on[B::狼人形态·套] = [](Opening& o) {
        if (!o.IsFirst(o.name)) return;
        TakeForm(o, NameOf(o.name));
        if (o.me.model[B::狼人之舞·套] > 0)
            o.me.DoZhaoHuan({.ZZhaoHuanStr = "狼人战士_狼人跟随者_100", .ZCount_DieJia = 1});
    };
    on[B::影子战士·套] = [](Opening& o) { o.me.Later(0.2f, [&me = o.me] { me.DoFenShen(1, 0, "影子战士"); }); };

    on[B::防御姿态] = [](Opening& o) {
        if (!o.IsFirst(ZhiYe::战士)) return;
        Scale(o.me, A::最大血量, o.v);
        for (const A each : kFangYu) Scale(o.me, each, o.v);
        Scale(o.me, A::物伤, -o.v);
    };
    on[B::战斗姿态] = [](Opening& o) {
        if (!o.IsFirst(ZhiYe::战士)) return;
        for (const A each : kFangYu) Scale(o.me, each, -o.v);
        Scale(o.me, A::物伤, o.v);
    };
    on[B::狂暴姿态] = [](Opening& o) {
        if (!o.IsFirst(ZhiYe::战士)) return;
        for (const A each : kFangYu) Scale(o.me, each, -15);
        o.me.nuQi = 100;
        o.me.Changed();
    };
    on[B::暗影形态] = [](Opening& o) {
        if (!o.IsFirst(ZhiYe::牧师)) return;
        Scale(o.me, A::暗伤, o.v);
        Scale(o.me, A::神圣伤, -o.v);
    };
    on[B::神圣形态] = [](Opening& o) {
        if (!o.IsFirst(ZhiYe::牧师)) return;
        Scale(o.me, A::暗伤, -o.v);
        Scale(o.me, A::神圣伤, o.v);
    };
});

// --- Who comes along ---

struct SuiCong {
    BeiDong name;
    std::string_view who;
    int most = 0;   // that stand at the same time
    int count = 1;  // 0: as many as the passive says
    int seconds = 0;
    float ziZhi = 0;               // more strength than others of its kind
    std::string_view family = {};  // one of it; empty: its own; kEach: one for each time that somebody has the passive
};
constexpr std::string_view kEach = "每个";
constexpr SuiCong kSuiCong[] = {
    {B::雪人跟随, "雪人_雪人跟班_100"},
    {B::夜枭跟随, "猫头鹰_巨翼枭_100_野兽10831"},
    {B::蜥蜴跟随, "蜥蜴_蜥蜴_100_野兽601"},
    {B::鱼人侍从, "鱼人战士_鱼人侍从_100"},
    {B::毒蝎跟随, "蝎子_毒蝎_100_野兽10987"},
    {B::狼卫跟随, "狼_座狼_100_野兽9567"},
    {B::树人跟随, "树人_树人卫士_100_元素1988"},
    {.name = B::携带魅魔, .who = "魅魔_魅魔_100", .family = ZhiYe::术士},
    {.name = B::携带虚空行者, .who = "虚空行者_虚空行者_100", .family = ZhiYe::术士},
    {.name = B::携带地狱犬, .who = "地狱犬_地狱犬_100", .family = ZhiYe::术士},
    {.name = B::特色·恶魔领主, .who = "恶魔卫士_恶魔卫士_100", .family = kEach},
    {.name = B::亡者统领, .who = roles::kWangPu, .family = kEach},
    {B::白熊跟随, "白熊_白熊_100_野兽8837", 2},
    {B::管家跟随, roles::kGuanJia, 2},
    {B::风蛇跟随, "风蛇_风蛇_100", 2},
    {B::火炮跟随, "火炮_火炮_100", 2},
    {B::水元素跟随, "水元素_水元素_100", 2},
    {B::傀儡跟随, "巨石傀儡_元素傀儡_100", 2},
    {B::逝者跟随, "死亡骑士_忠诚的逝者_100", 2, 2},
    {B::野性狼魂, "幽灵狼_幽灵狼_100", 2, 2},
    {B::古神气息, roles::kGuShen, 1},
    {B::堕落自然之力, "树人_堕落树人_100_元素2079", 2, 0},
    {B::私藏炸弹, "自走炸弹_自走炸弹_100", 2, 0, 3},
    {.name = B::天赋·暗影之魔, .who = "暗影之魔_暗影之魔_100", .ziZhi = 0.2f, .family = kEach},
    {.name = B::天赋·龙骑士, .who = "火巨龙_飞龙坐骑_100", .ziZhi = 0.2f, .family = kEach},
    {.name = B::天赋·幽灵狼, .who = "幽灵狼_幽灵狼_100", .ziZhi = 0.2f, .family = kEach},
};

void BringAlong(Opening& o) {
    const SuiCong& each = *std::ranges::find(kSuiCong, o.name, &SuiCong::name);
    if (each.family != kEach && !o.IsFirst(each.family.empty() ? Key(o.name) : each.family)) return;
    o.me.DoZhaoHuan({.ZZhaoHuanStr = each.who,
                     .ZShiChang_chixu = each.seconds,
                     .ZZiZhi_ewai_xue = each.ziZhi > 0 ? 0.5f : 0,
                     .ZZiZhi_ewai_lan = each.ziZhi,
                     .ZZiZhi_ewai_gong = each.ziZhi,
                     .ZZiZhi_ewai_fang = each.ziZhi,
                     .ZCount_DieJia = each.most},
                    each.count > 0 ? each.count : Round(o.v), nullptr, true);
}

const Rules<Opening> companions(Opening::开战, [](auto& on) {
    for (const SuiCong& each : kSuiCong) on[each.name] = BringAlong;
    on[B::丛林向导·套] = [](Opening& o) {  // the more guides a side has, the better they are
        const auto guides = std::ranges::count_if(Own(o), [](const Unit* unit) { return (*unit)[B::丛林向导·套] > 0; });
        o.me.DoZhaoHuan({.ZZhaoHuanStr = "林精_林精祭司_100", .ZPinJie = int(guides)}, 1, nullptr, true);
    };
    on[B::携带水元素] = [](Opening& o) {
        if (o.IsFirst(ZhiYe::法师)) o.me.DoZhaoHuan({.ZZhaoHuanStr = "水元素_水元素_100"});
    };
});

// --- States and lasting changes of its own ---

const Rules<Opening> states(Opening::开战, [](auto& on) {
    on[B::神兽之姿] = [](Opening& o) { o.me.PutOnSelf(K::嘲讽, "嘲讽", 30, School::物); };
    on[B::皇家气质] = [](Opening& o) { o.me.PutOnSelf(K::嘲讽, "嘲讽", 60, School::物); };
    on[B::神佑之体] = [](Opening& o) { o.me.PutOnSelf(K::神佑, "神佑", Round(o.v), School::神圣); };
    on[B::潜行] = [](Opening& o) { o.me.PutOnSelf(K::隐身, "隐身", Round(o.v), School::自然); };
    on[B::不灭信仰] = [](Opening& o) { o.me.PutOnSelf(K::不灭, "不灭", Round(o.v), School::神圣); };
    on[B::赤霞护体] = [](Opening& o) {
        o.me.PutOnSelf(K::火盾, "火盾", 99, School::火, float(Round(0.5f * float(o.me[A::火伤]))));
    };
    on[B::天赋·祈福] = [](Opening& o) { o.me.PutOnSelf(K::伤害, "祈福", Round(o.v), School::神圣, 100); };
});

void LingZhuTiXie(Opening& o) {
    HShuXing& base = *o.me.hero->HShuXingObj;
    int* const all[] = {&base.HFang_bing, &base.HFang_huo, &base.HFang_ao, &base.HFang_an, &base.HFang_ziran};
    int sum = 0;
    for (const int* each : all) sum += *each;
    int& lowest = **std::ranges::min_element(all, {}, [](const int* each) { return *each; });
    lowest = (sum - lowest) / 4;
}

void JuWuLieShou(Opening& o) {
    if (o.me.ZhiYe() != ZhiYe::猎人) return;
    int sum = 0;
    for (const Unit* enemy : Enemies(o)) sum += std::max(enemy->LingDaoLi() - 80, 0);
    for (const A each : {A::物伤, A::自然伤, A::奥伤, A::火伤}) o.me.AddShuXingValueByName(each, sum);
}

const Rules<Opening> own(Opening::开战, [](auto& on) {
    on[B::勇气守护·套] = [](Opening& o) {
        for (const A each : {A::格挡, A::法术格挡}) o.me.AddShuXingValueByName(each, o.me.LingDaoLi() / 2);
    };
    on[B::勇气之源·套] = [](Opening& o) {
        const int more = 10 * o.me.LingDaoLi();
        o.me.hero->HShuXingObj_EWai->HXue += more;
        o.me.xue += more;
        o.me.AddShuXingValueByName(A::护甲, more / 2);
    };
    on[B::生存本能] = [](Opening& o) { o.me.AddShuXingValueByName(A::韧性, Round(o.v)); };
    on[B::勇士之威] = [](Opening& o) { o.me.AddShuXingValueByName(A::物伤, Round(o.v * float(o.me.LingDaoLi()))); };
    on[B::禁忌知识] = [](Opening& o) {
        const int moved = Percent(o.v, o.me[A::暗伤]);
        o.me.AddShuXingValueByName(A::暗伤, -moved);
        o.me.AddShuXingValueByName(A::神圣伤, moved);
    };
    on[B::神启] = [](Opening& o) {
        o.me.AddShuXingValueByName(o.me[B::堕入黑暗] > 0 ? A::暗伤 : A::神圣伤, Percent(o.v, o.me[A::物伤]));
    };
    on[B::天赋·精神分流] = [](Opening& o) {
        const int more = Percent(o.v, o.me[A::神圣伤]);
        for (const A each : {A::神圣伤, A::暗伤}) o.me.AddShuXingValueByName(each, more);
        FloatBrief(o.me, "精神分流");
    };
    on[B::打磨武器] = [](Opening& o) {
        const int blows = o.me.fire.log.GetCount("普攻次数_", o.me.HId());
        if (blows > 0) o.me.AddShuXingValueByName(A::物伤, blows);
    };
    on[B::赃款供奉] = [](Opening& o) {
        int& loot = o.me.fire.run.TDic_quanjucount[Str("劫掠_", NameOf(o.me.side))];
        const int more = Percent(o.v, loot);
        if (more < 1) return;
        o.me.AddShuXingValueByName(A::物伤, more);
        loot = 0;
    };
    on[B::巨物猎手·套] = JuWuLieShou;
    on[B::大大大] = [](Opening& o) {
        o.me.AddShuXingValueByName(A::最大血量, int(o.v * float(o.me[A::最大血量]) / 100));
        o.me.counters.val_jianshang_temp += 10;
    };
    on[B::红龙精华] = [](Opening& o) {
        o.me.xue = Round(0.7f * float(o.me[A::最大血量]));
        o.me.Changed();
    };
    on[B::鲜血契约] = [](Opening& o) {
        o.me.AddXue(-Round(0.5f * float(o.me[A::最大血量])), {.name = NameOf(o.name), .school = School::自然});
        o.me.hero->HShuXingObj_EWai->HXue += Round(o.v);
    };
    on[B::大灶的庇护] = [](Opening& o) { o.me.AddDun(Round(0.8f * float(o.me[A::最大血量])), NameOf(o.name)); };
    on[B::狂野战士] = [](Opening& o) { o.me.AddNuQi(100, NameOf(o.name), true); };
    on[B::领主提携] = LingZhuTiXie;
    on[B::天赋·卑鄙] = [](Opening& o) { o.me.gongjiWay_pugong = Way::逆位; };
    on[B::天赋·出血] = [](Opening& o) {
        const float edge = o.me[B::天赋·锯齿利刃];
        if (edge <= 0) return;
        o.me.AddSkillSateForPuGong({.StateType = K::生命流失,
                                    .StateName = N::流血,
                                    .ShangHaiType = ShangHaiType::物,
                                    .StateVal = -0.6f,
                                    .StateSeconds_tot = 10,
                                    .StateGaiLv = Round(o.v + edge),
                                    .SDuiXiang = "敌方"});
    };
});

// --- Its side ---

void ShenShengFangHu(Opening& o) {
    for (const A each : {A::格挡, A::法术格挡}) o.me.AddShuXingValueByName(each, 10);
    const int more = Round(o.v) + Round(o.me[B::天赋·强化神圣防护]);
    for (const Unit* ally : Own(o))
        for (const shuxing::Field kangXing : shuxing::kKangXing) (*ally->hero->HShuXingObj_EWai).*kangXing += more;
}

// Who is the only one of its race shares its battle skills.
void GaiSiDeMeiLi(Opening& o) {
    const Units allies = Own(o);
    for (const Unit* ally : allies) {
        const auto isAlike = [&](const Unit* each) { return each->Is(ally->ZhongZu()); };
        if (ally == &o.me || std::ranges::count_if(allies, isAlike) > 1) continue;
        for (const Held& each : ally->held)
            if (each.skill->SType == SkillType::战斗) o.me.AddBeiDongForFire(each.skill);
    }
}

const Rules<Opening> side(Opening::开战, [](auto& on) {
    on[B::天赋·天堂之光] = [](Opening& o) {
        for (const Unit* ally : Own(o)) ally->hero->HShuXingObj_EWai->HRenXing += Round(o.v);
    };
    on[B::特色·神圣防护] = ShenShengFangHu;
    on[B::天赋·真言术韧] = [](Opening& o) {
        // The player's side, whoever prays.
        for (Unit* ally : o.me.fire.board.Getone_hero_prefabListByGuanXi(Side::我))
            ally->AddDun(Percent(o.v, o.me[A::神圣伤]), "真言术韧", true);
    };
    on[B::紧急救治] = [](Opening& o) {
        for (Unit* ally : Own(o)) {
            ally->xue = std::max(ally->xue, (*ally)[A::最大血量]);
            ally->Changed();
        }
    };
    on[B::能量激活] = [](Opening& o) {
        for (Unit* ally : Own(o)) {
            if (ally->ZhiYe() == ZhiYe::战士) ally->nuQi = 100;
            else if (ally->ZhiYe() == ZhiYe::盗贼) ally->nengLiang = 100;
            else ally->lan = (*ally)[A::最大蓝量];
            ally->Changed();
        }
    };
    on[B::深海赐福] = [](Opening& o) {
        for (Unit* ally : o.me.GetClassListByTiaoJian_Wo({.pick = Pick::随机, .count = 10}))
            if (ally->Is(ZhongZu::鱼人)) ally->AddShuXingValueByName(A::最大血量, Round(o.v));
    };
    on[B::该死的魅力] = GaiSiDeMeiLi;
    on[B::不愿独活] = [](Opening& o) {
        for (Unit* ally : Own(o))
            if (ally != &o.me && (*ally)[B::不愿独生] > 0) {
                o.me.counters.class_buyuandusheng = ally->id;
                ally->counters.class_buyuanduhuo = o.me.id;
                return;
            }
    };
});

// --- Its enemies ---

void FuJi(Opening& o) {
    const Units enemies = Enemies(o);
    if (enemies.empty()) return;
    Unit& target =
        **std::ranges::max_element(enemies, {}, [](const Unit* each) { return each->hero->HShuXingObj->HXue; });
    o.me.fire.view.Flashes(o.me, "Img_Skill/英勇打击");
    target.AddXue(-Percent(o.v, target[A::最大血量]), {.name = NameOf(o.name), .from = o.me.id});
}

void LiuXingYunShi(Opening& o) {
    const Units enemies = Enemies(o);
    if (enemies.empty() || o.v < 1) return;
    Unit& target = **std::ranges::max_element(enemies, {}, [](const Unit* each) { return (*each)[A::最大血量]; });
    const int damage = o.me.GetJiSuanResult_fa(target, School::火, Round(o.v));
    target.AddXue(-damage, {.name = NameOf(o.name), .school = School::火, .from = o.me.id});
    if (o.me.model[B::队尾印记] > 0)
        target.AddState({.type = K::混乱, .name = N::混乱, .seconds = 8, .school = School::暗, .from = o.me.id});
}

void CanKuJueDou(Opening& o) {
    const Units enemies = Enemies(o);
    if (enemies.empty()) return;
    Unit& rival = **std::ranges::min_element(enemies, {}, [](const Unit* each) { return (*each)[A::最大血量]; });
    rival.counters.hId_juedou = o.me.id;
    o.me.counters.hId_juedou = rival.id;
    Float(o.me, Tinted("#BF0060", "发起决斗"));
    Float(rival, Tinted("#BF0060", "被决斗"));
}

const Rules<Opening> enemies(Opening::开战, [](auto& on) {
    on[B::暗影迷阵] = [](Opening& o) {
        for (Unit* enemy : Enemies(o))
            enemy->AddState({.type = K::昏迷,
                             .name = "敌方",
                             .seconds = 60,
                             .school = School::暗,
                             .from = o.me.id,
                             .icon = "暗影迷阵"});
    };
    on[B::恐怖阴影] = [](Opening& o) {
        for (Unit* enemy : Enemies(o)) enemy->AddShuXingValueByName(A::命中, -Round(o.v));
    };
    on[B::热浪袭人] = [](Opening& o) {
        for (Unit* enemy : o.me.GetKeGongJiHeroClassList(Way::随机, Round(o.v)))
            enemy->AddState_ShiXue(o.me, "点燃", 10, -0.5f, School::火);
    };
    on[B::牺牲献祭] = [](Opening& o) {
        for (Unit* enemy : o.me.GetKeGongJiHeroClassList(Way::随机, 2))
            enemy->AddState_ShiXue(o.me, "献祭", 99, -0.8f, School::火);
    };
    on[B::天赋·伏击] = FuJi;
    on[B::流星陨石] = LiuXingYunShi;
    on[B::残酷决斗·套] = CanKuJueDou;
});

// A pet is its master's.
void FindZhuRen(Unit& me) {
    if (me.GuaiWuType() != GuaiWu::编外) return;
    for (const Unit* unit : me.fire.board.Getone_hero_prefabListByGuanXi(me.side))
        if (unit->hero->HChongWuId == me.HId()) me.owner = unit->id;
}

}  // namespace

void Unit::DoKaiZhanEvent() {
    FindZhuRen(*this);
    if (side == Side::我 && !hanHua_chuchang.empty()) fire.view.Shouts(*this, hanHua_chuchang);
    Opening opening(*this);
    for (size_t i = 0; i < held.size(); ++i) {  // 该死的魅力 adds to the list
        const Held each = held[i];
        const auto act = Rules<Opening>::Of(Opening::开战, each.name);
        opening.name = each.name;
        opening.v = each.skill->SValue;
        if (!act || each.skill->SIsJinYong == 1) continue;
        Guard(NameOf(each.name), [&] { act(opening); });
    }
    const float loss = side == Side::我 && !Is(ZhongZu::亡灵) ? fire.FuBenValue("副本·活人压制") : 0;
    if (loss > 0) AddXue(-Percent(loss, GetShuXingValueByName(A::最大血量)), {.name = "活人压制"});
}
