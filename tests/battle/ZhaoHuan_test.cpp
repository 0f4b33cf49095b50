// Who comes when a unit summons, and how strong.
#include "battle/ZhaoHuan.h"

#include <map>

#include "Duel.h"
#include "battle/Blows.h"
#include "engine/Log.h"
#include "game/heroes/FireModelManager.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroGuaiWu.h"
#include "model/FireModel.h"
#include "model/Hero.h"
#include "model/TanSuo.h"

class ZhaoHuanTest : public Duel {
protected:
    static constexpr const char* kWolf = "狼_灰影_100";

    Units Summon(const SKill_ZhaoHuan& wish, int count = 1) {
        me.DoZhaoHuan(wish, count);
        return me.GetZhaoHuanWuList();
    }
    // Summons with these passives, beside one without.
    const Hero& SummonWith(std::string_view zhaoHuanStr, const std::vector<std::pair<BeiDong, float>>& passives) {
        me.registry.Clear();
        for (const auto& [name, value] : passives) Give(me, name, value);
        me.DoZhaoHuan({.ZZhaoHuanStr = zhaoHuanStr});
        return *fire.board.All().back()->hero;
    }
};

TEST_F(ZhaoHuanTest, StandBesideTheirOwner) {
    const Units summons = Summon({.ZZhaoHuanStr = "狼_灰影_100_野兽1", .ZShiChang_chixu = 20});
    ASSERT_EQ(summons.size(), 1u);
    const Unit& wolf = *summons[0];
    EXPECT_EQ(wolf.hero->HName, "灰影");
    EXPECT_EQ(wolf.hero->HImg_face, "野兽1");
    EXPECT_EQ(wolf.hero->HPinJie, 2);
    EXPECT_EQ(wolf.hero->HLevel, me.hero->HLevel);
    EXPECT_EQ(wolf.side, me.side);
    EXPECT_EQ(wolf.column, me.column);
    EXPECT_EQ(wolf.xue, wolf[A::最大血量]);
    EXPECT_TRUE(wolf.CheckIsZhaoHuanWu());
    EXPECT_EQ(wolf.HShiChang_cunhuo, 20);
}

TEST_F(ZhaoHuanTest, ComeByTheirChances) {
    std::map<std::string, int> came;
    for (int i = 0; i < 400; ++i) {
        me.DoZhaoHuan({.ZZhaoHuanStr = "狼_甲_30,坏,狼_乙,狼_丙_零,狼_丁_30", .ZShiChang_daochang = 1});
        const auto& queue = fire.yuanBing.Of(me.side);
        ++came[queue.empty() ? "" : std::string(queue.back()->FObj->HObj->HName)];
        while (!fire.yuanBing.Of(me.side).empty()) {  // they come and go
            fire.yuanBing.CountDown();
            fire.yuanBing.TryAddOneYuanBing();
            fire.board.Delone_hero_prefab(*fire.board.All().back());
        }
        fire.board.ClearLeft();
    }
    EXPECT_EQ(came.size(), 3u);  // 30, 42 and 28 percent
    EXPECT_NEAR(came["甲"], 120, 40);
    EXPECT_NEAR(came["丁"], 168, 40);
}

TEST_F(ZhaoHuanTest, AreAnnouncedAsManyAsAreCalled) {
    struct Ears : FireView {
        std::vector<std::string> heard;
        void Notice(Side, std::string text) override { heard.push_back(text); }
    } ears;
    Fire other{*run, 1, ears};
    Unit& caller = *other.board.Getone_hero_prefabListByGuanXi(Side::我).front();
    caller.DoZhaoHuan({.ZZhaoHuanStr = "狼_灰影_0", .ZShiChang_daochang = 3});
    EXPECT_EQ(caller.DoZhaoHuan({.ZZhaoHuanStr = kWolf, .ZShiChang_daochang = 3}, 12), 10) << "two find no room";
    EXPECT_EQ(ears.heard, (std::vector{Str("有一波数量为 ", Blue(1), " 的援军即将到场"),
                                       Str("有一波数量为 ", Blue(12), " 的援军即将到场")}));
}

TEST_F(ZhaoHuanTest, AreCountedAsManyAsCome) {
    EXPECT_EQ(me.DoZhaoHuan({.ZZhaoHuanStr = "狼_灰影_0"}), 0);
    Give(me, B::兽群·套, 100);
    EXPECT_EQ(me.DoZhaoHuan({.ZZhaoHuanStr = kWolf}), 2);
}

TEST_F(ZhaoHuanTest, MakeRoomForNewOnesOfTheirName) {
    const SKill_ZhaoHuan wish{.ZZhaoHuanStr = kWolf, .ZShiChang_chixu = 20, .ZCount_DieJia = 2};
    const Units first = Summon(wish, 2);
    ASSERT_EQ(first.size(), 2u);
    first[1]->HShiChang_cunhuo_curr = 5;
    const Units now = Summon(wish);
    EXPECT_EQ(now.size(), 2u);
    EXPECT_EQ(std::ranges::count(now, first[1]), 0);
    EXPECT_EQ(Summon({.ZZhaoHuanStr = kWolf, .ZShiChang_chixu = 20}).size(), 2u);
    EXPECT_EQ(Summon({.ZZhaoHuanStr = "狼_白牙_100"}, 3).size(), 5u);  // without an end, without a limit
    me.xue = 0;
    EXPECT_EQ(Summon(wish).size(), 6u) << "nobody makes room for who has fallen";
}

TEST_F(ZhaoHuanTest, OfSummonsBelongToTheFirstOfTheLine) {
    Unit& wolf = *Summon({.ZZhaoHuanStr = kWolf}).front();
    wolf.DoZhaoHuan({.ZZhaoHuanStr = kWolf});
    EXPECT_EQ(me.GetZhaoHuanWuList().size(), 1u) << "who was called calls none of its kind, or a board would fill";
    wolf.DoZhaoHuan({.ZZhaoHuanStr = "熊_熊_100"});
    EXPECT_EQ(me.GetZhaoHuanWuList().size(), 2u);
    EXPECT_TRUE(wolf.GetZhaoHuanWuList().empty());
    const int level = std::exchange(me.hero->HLevel, 40);  // from which on warlocks bring a guard, as does their trap
    me.DoZhaoHuan({.ZZhaoHuanStr = "献祭陷阱_献祭陷阱_100"});
    EXPECT_EQ(me.GetZhaoHuanWuList().size(), 4u);
    me.hero->HLevel = level;
    me.DoZhaoHuan({.ZZhaoHuanStr = "恶魔领主_恶魔领主_100"});
    EXPECT_EQ(fire.board.All().back()->hero->HName, "恶魔领主");
    EXPECT_FALSE(fire.board.All().back()->owner);
}

TEST_F(ZhaoHuanTest, WaitWhenTheirSideIsFull) {
    EXPECT_EQ(Summon({.ZZhaoHuanStr = kWolf}, 25).size(), 19u);
    EXPECT_EQ(fire.yuanBing.Of(me.side).size(), 6u);
    Summon({.ZZhaoHuanStr = kWolf, .ZShiChang_daochang = 3}, 9);
    EXPECT_EQ(fire.yuanBing.Of(me.side).size(), 10u);
}

TEST_F(ZhaoHuanTest, AreMoreByPassives) {
    struct Case {
        BeiDong name;
        std::string_view model;
        size_t count;
    };
    for (const auto& [name, model, count] : {Case{B::兽群·套, "狼", 2},
                                             {B::兽群·套, "小鬼", 1},
                                             {B::沟通恶魔·套, "小鬼", 2},
                                             {B::飞鱼炸弹·套, "鱼人", 1}}) {
        me.registry.Clear();
        Give(me, name, 100);
        const std::string who = Str(model, "_", model, "_100");
        EXPECT_EQ(Summon({.ZZhaoHuanStr = who}).size(), count) << who;
        for (Unit* unit : me.GetZhaoHuanWuList()) fire.board.Delone_hero_prefab(*unit);
        me.DoZhaoHuan({.ZZhaoHuanStr = who}, 1, nullptr, true);
        EXPECT_EQ(me.GetZhaoHuanWuList().size(), 1u) << who;
        for (Unit* unit : me.GetZhaoHuanWuList()) fire.board.Delone_hero_prefab(*unit);
    }
}

TEST_F(ZhaoHuanTest, GrowWithTheSkillThatCallsThem) {
    me.hero->HLevel = 40;
    for (const auto& [skillLevel, level] : {std::pair(12, 65), {5, 43}}) {
        const auto skill = Create("召唤野兽", skillLevel);
        skill->SZhaoHuanObj->ZLevel_ewai = 3;
        me.DoZhaoHuan({.ZZhaoHuanStr = kWolf}, 1, &*skill);
        EXPECT_EQ(fire.board.All().back()->hero->HLevel, level);
    }
}

TEST_F(ZhaoHuanTest, TakeWhatPassivesGiveThem) {
    const auto has = [](const Hero& hero, BeiDong name, int level) {
        return std::ranges::any_of(hero.HSkillList_BeiDong, [&](const auto& skill) {
            return skill->SName == NameOf(name) && skill->SLevel == level;
        });
    };
    EXPECT_TRUE(has(SummonWith("小鬼_小鬼_100", {{B::天赋·鲜血契约, 10}}), B::血爆, 10));
    EXPECT_TRUE(has(SummonWith("狼_狼_100", {{B::兽心·套, 100}}), B::生命之力, me.hero->HLevel / 10));
    EXPECT_TRUE(has(SummonWith("狼_狼_100", {{B::召唤主动增幅, 2}}), B::主动技能增幅, 2));
    EXPECT_EQ(SummonWith("狼_狼_100", {{B::众生平等·套, 100}}).HPinJie, 3);
    EXPECT_EQ(SummonWith("小鬼_小鬼_100", {{B::烈焰小鬼, 1}}).HName, "烈焰小鬼");

    const Hero& demon = SummonWith("小鬼_小鬼_100", {{B::天赋·恶魔智慧, 100}});
    for (const auto& skill : demon.HSkillList_ZhuDong) EXPECT_EQ(skill->STime_CD, 0);
}

// On a hero with nothing but what the rule reads.
TEST_F(ZhaoHuanTest, GetTheirSharesOfTheSummonersStrength) {
    using S = HShuXing;
    struct Case {
        std::vector<std::pair<BeiDong, float>> passives;
        int skillLevel;
        int S::*field;
        int more;
    };
    *me.hero->HShuXingObj_EWai = {};
    *me.hero->HShuXingObj = {.HGong_wu = 300, .HHuJia = 100};
    const auto wolf = New<Hero>({.HSort = "野兽", .HName = "小图腾"});
    for (const auto& [passives, skillLevel, field, more] :
         std::vector<Case>{{{}, 10, &S::HGong_wu, 30},
                           {{}, 10, &S::HHuJia, 10},
                           {{{B::狂乱, 20}}, 0, &S::HGong_wu, 30},
                           {{{B::狂乱, 20}}, 5, &S::HGong_wu, 45},
                           {{{B::御兽, 30}}, 0, &S::HHuJia, 15},
                           {{{B::召唤格挡加持, 7}}, 0, &S::HGeDang, 7},
                           {{{B::天赋·图腾加固, 50}}, 0, &S::HXue, 500},
                           {{{B::天赋·恶魔耐力, 50}}, 0, &S::HXue, 0}}) {
        me.registry.Clear();
        for (const auto& [name, value] : passives) Give(me, name, value);
        wolf->HShuXingObj = New<S>({.HXue = 1000});
        wolf->HShuXingObj_EWai = New<S>();
        ZhaoHuanWu{.me = me, .wish = {.ZSkillLevel = skillLevel}, .skill = nullptr, .hero = *wolf}.YingYongBeiDong();
        EXPECT_EQ((*wolf->HShuXingObj_EWai).*field, more);
    }
}

TEST_F(ZhaoHuanTest, CanGoIntoTheFirstOfThem) {
    const Unit& first = *Summon({.ZZhaoHuanStr = kWolf}).front();
    const int before = first[A::物伤];
    Give(me, B::残酷法则, 50);
    EXPECT_EQ(Summon({.ZZhaoHuanStr = kWolf}, 3).size(), 1u);
    EXPECT_NEAR(first[A::物伤], before * 3 / 2, before / 5);
}

TEST_F(ZhaoHuanTest, WithoutATemplateNobodyComes) {
    EXPECT_TRUE(Summon({.ZZhaoHuanStr = "没有这种_甲_100"}).empty());
    EXPECT_TRUE(Summon({.ZZhaoHuanStr = ""}).empty());
    EXPECT_EQ(Log::TakeErrors(), 4) << "two for each";
    me.DoFuSheng();
    me.DoZhaoHuanYuRen();
    EXPECT_EQ(me.GetZhaoHuanWuList().size(), 3u);
}

TEST_F(ZhaoHuanTest, AreAsWeakInAnEncounterAsWhoeverBeganTheirLine) {
    const auto call = [&](Unit& caller, const char* whom) -> Unit& {
        caller.DoZhaoHuan({.ZZhaoHuanStr = whom});
        return *fire.board.All().back();
    };
    const int whole = call(to, "熊_大棕_100")[A::最大血量];
    const auto hero = HeroManager::CloneHeroObj(to.hero);
    HeroManager::Weaken(*hero, 0.1f, 0.1f);
    Unit& weak =
        *fire.board.CreateOne_hero_PrefabByZhaoHuan(*FireModelManager::CreateFireModelByHObj(hero, "敌", false));
    EXPECT_LT(NewChuFaSkill(weak, Z::野蛮冲撞, 8)->SValue, NewChuFaSkill(to, Z::野蛮冲撞, 8)->SValue / 5)
        << "what its passives cast";
    Unit& wolf = call(weak, kWolf);
    fire.board.Delone_hero_prefab(weak);
    EXPECT_LT(call(wolf, "熊_二棕_100")[A::最大血量], whole / 5) << "also when the first of it is gone";
    wolf.DoBianXing("熊", 10, "");
    EXPECT_LT(wolf[A::最大血量], whole / 5) << "in another form";
}
