/*
 * Checks how heroes and battle units get their attributes, skills and levels. The first tests run
 * the attribute formulas on heroes put together by hand, with expected figures written out. The
 * later ones share a slot with a fixed seed and build whole heroes from templates, saves,
 * companion numbers or enemy slots, then compare the passives as one line of names and levels.
 * Expected passive values mostly come from the skill catalogue, so these tests check how sources
 * are combined rather than the figures themselves. Several tests depend on the order of building,
 * because a passive that counts once goes to the first hero built.
 */
#include "game/heroes/HeroBuild.h"

#include <algorithm>
#include <map>
#include <set>

#include "catalogues/Hero_BaseManager.h"
#include "catalogues/Skill_BaseManager.h"
#include "core/MyTool.h"
#include "core/Random.h"
#include "game/Slot.h"
#include "game/goods/GoodsTeShu.h"
#include "game/heroes/FireModelManager.h"
#include "game/heroes/HeroGuaiWu.h"
#include "game/heroes/HeroNames.h"
#include "game/heroes/HeroRoster.h"
#include "game/heroes/HeroShuXing.h"
#include "game/heroes/HeroSkills.h"
#include "game/heroes/HeroZiZhi.h"
#include "game/player/UserManager.h"
#include "game/skills/SkillStrings.h"
#include "model/FireModel.h"
#include "model/Goods.h"
#include "model/GuanQia.h"
#include "model/Hero.h"
#include "model/Hero_base.h"
#include "model/Hero_save.h"
#include "model/ShuXing.h"
#include "model/Skill.h"
#include "model/TanSuo.h"

namespace {

using ShuXing = HShuXing;

// Has a name and a value but no level or kind, so a test picks the figure itself and does not
// depend on the catalogue.
Ref<Skill_BeiDong> Passive(const char* name, float value) {
    return New<Skill_BeiDong>({.SName = name, .SValue = value});
}

// --- Attributes: heroes made by hand, figures from the formulas ---

TEST(HeroShuXing, AttributesRiseWithLevelGradeAndAptitude) {
    struct Case {
        int level, pinJie;
        float ziZhi;
        const char* values;  // life, mana, attack, armour, resistance of the raw
                             // values 100, 50, 20, 30, 10
    };
    for (const auto& [level, pinJie, ziZhi, values] : {
             Case{1, 1, 1, "320 87 27 37 12"},
             Case{30, 3, 1.2f, "1948 206 74 79 19"},
             Case{60, 6, 1.5f, "4570 410 156 153 33"},
         }) {
        // All four aptitudes get the same number, so one column of the table is enough for them.
        // The extra attributes start empty, and neither equipment nor passives add to the figures.
        Hero hero{.HPinJie = pinJie,
                  .HLevel = level,
                  .HZiZhi_xue = ziZhi,
                  .HZiZhi_fa = ziZhi,
                  .HZiZhi_gong = ziZhi,
                  .HZiZhi_fang = ziZhi,
                  .HShuXingObj = New<ShuXing>({.HXue = 100, .HLan = 50, .HGong_wu = 20, .HHuJia = 30, .HFang_huo = 10}),
                  .HShuXingObj_EWai = New<ShuXing>()};
        HeroManager::YingYongShuXingJiaCheng(hero, {});
        const ShuXing& s = *hero.HShuXingObj;
        EXPECT_EQ(Str(s.HXue, " ", s.HLan, " ", s.HGong_wu, " ", s.HHuJia, " ", s.HFang_huo), values) << level;
        // An attribute that is zero in the raw values stays zero at every level, grade and
        // aptitude of the table.
        EXPECT_EQ(s.HGong_huo, 0);
    }
}

// The hero has 1000 life of his own and the ring brings 200, so percentages apply to 1200. Two
// passives of 10 percent make 240, and with the ring's 200 the extra life is 440. The 12 percent
// limit gives 144, hence 344.
TEST(HeroShuXing, EquipmentAndPassivesAddTheirPart) {
    struct Case {
        SkillManager::BeiDongList passives;
        const char* added;  // life, armour, attack, speed
    };
    const Case cases[] = {
        {{}, "200 10 0 0"},
        {{Passive("天赋·坚韧", 15)}, "200 12 0 0"},  // 11.5
        {{Passive("天赋·坚韧", 25)}, "200 12 0 0"},  // 12.5: halves to the even number
        {{Passive("血量增幅", 10), Passive("血量增幅", 10)}, "440 10 0 0"},
        {{Passive("天赋·高贵血统", 3)}, "344 10 0 0"},  // 12 percent at most
        {{Passive("天赋·强化力量", 5)}, "200 10 30 0"},
        {{Passive("沉重使命", 0)}, "200 10 0 -20"},
        {{Passive("沉重使命", 0), Passive("速度增强", 20)}, "200 10 0 0"},
        {{Passive("血肉重组·套", 100)}, "440 10 0 0"},
    };
    for (const Case& each : cases) {
        // Durability decides whether a piece counts: the ring has 1 left and adds its attributes,
        // the broken one has 0 and adds none. Its 999 life would show in each expected figure.
        const auto ring = New<Goods>({.GZhuangBeiMsg = New<ZhuangBei_Msg>(
                                          {.GFuJiaShuXing = New<ShuXing>({.HXue = 200, .HHuJia = 10}), .GNaiJiu = 1})});
        const auto broken = New<Goods>(
            {.GZhuangBeiMsg = New<ZhuangBei_Msg>({.GFuJiaShuXing = New<ShuXing>({.HXue = 999}), .GNaiJiu = 0})});
        Hero hero{.HXueMai = 5,
                  .HZiZhi_xue = 9,
                  .HShuXingObj = New<ShuXing>({.HXue = 100}),  // 900 + 100
                  .HShuXingObj_EWai = New<ShuXing>(),
                  .HSkillList_BeiDong = each.passives,
                  .HZhuangBeiList = {ring, broken}};
        HeroManager::YingYongShuXingJiaCheng(hero, {});
        // What equipment and passives add is kept in the extra attributes, apart from the hero's
        // own, and only that part is compared.
        const ShuXing& s = *hero.HShuXingObj_EWai;
        EXPECT_EQ(Str(s.HXue, " ", s.HHuJia, " ", s.HGong_wu, " ", s.HSuDu), each.added)
            << (each.passives.empty() ? "no passives" : each.passives[0]->SName);
    }
}

// --- Whole heroes ---

class Build : public Slot {
protected:
    // The new User_Other has no talents until a test puts some into its TianFuList. The seed makes
    // drawn skills repeat.
    Build() {
        currCunDang.currUserOtherObj = New<User_Other>();
        Random::Rules().SetSeed(7);
    }
    // The skill strings are lists separated by commas, each entry a name and a level joined by an
    // underscore, optionally followed by an id and a text. The raw life of 10 is all that the
    // template has in attributes.
    static Ref<Hero_base> Template(const char* sort, const char* zhuDong, const char* beiDong) {
        return New<Hero_base>({.HSort = sort,
                               .HName_model = "试验者",
                               .HShuXingObj = New<ShuXing>({.HXue = 10}),
                               .HSkill_ZhuDongStr = zhuDong,
                               .HSkill_BeiDoneStr = beiDong});
    }
    // The affix string is read like a skill string. Durability is above zero because a worn-out
    // piece adds nothing.
    static Ref<Goods> Ring(std::string_view ciZhui) {
        return New<Goods>({.GZhuangBeiMsg = New<ZhuangBei_Msg>({.GCiZhuiStr = ciZhui, .GNaiJiu = 100})});
    }
    // The hero's passives with their levels: "一击必杀3 血爆10".
    static std::string Show(const Hero& hero) {
        // Passives of the kind 种族 are left out, so the expected texts do not change with the race
        // a test chooses.
        std::string shown;
        for (const auto& skill : hero.HSkillList_BeiDong)
            if (skill->SType != "种族") shown += Str(shown.empty() ? "" : " ", skill->SName, skill->SLevel);
        return shown;
    }
    // Asks the catalogue for the value, so a test stays right when the figures there are tuned.
    static float ValueOf(const char* name, int level) {
        return Skill_BaseManager::CreateSkill_BeiDongByName(name, level)->SValue;
    }
};

// The three sources of 生命增强 end up as one passive. It shows level 3, that of the hero's own entry,
// while its value is the sum of those for levels 3, 1 and 2. A name that the catalogue lacks and
// an entry without a level are dropped without harm to the rest.
TEST_F(Build, PassivesComeTogetherFromAllThatAHeroHas) {
    const List<Ref<Goods>> rings = {Ring("生命增强_1,飞鱼炸弹·套_1"), Ring("生命增强_2")};
    const auto hero = HeroManager::CreateHeroObjByHeroBase(
        {.hObj_base = Template("人类", "", "生命增强_3,没有的技能_1,坏"), .list_zhuangBei = &rings});
    // The set is not for humans, and incomplete; what it brings with it stays.
    EXPECT_EQ(Show(*hero), "生命增强3 血爆10");
    EXPECT_FLOAT_EQ(hero->HSkillList_BeiDong[0]->SValue,
                    ValueOf("生命增强", 3) + ValueOf("生命增强", 1) + ValueOf("生命增强", 2));
}

// The fourth part of an entry names the target. Passives of one name are summed only when the
// target is the same: levels 3 and 2 against 野兽 come together, and level 4 against 亡灵 stays apart.
TEST_F(Build, WhatIsAimedAtOneCountsForNoOther) {
    const List<Ref<Goods>> rings = {Ring("[种族]克制_3_a_野兽,[主动技能]+1_1_b_火球术"),
                                    Ring("[种族]克制_4_c_亡灵,[主动技能]+1_1_d_寒冰箭"),
                                    Ring("[种族]克制_2_e_野兽,[主动技能]+1_1_f_火球术")};
    const auto hero = HeroManager::CreateHeroObjByHeroBase(
        {.hObj_base = Template("", "火球术_2,寒冰箭_2", ""), .list_zhuangBei = &rings});
    // The whole map is compared, so a target too many fails the test as well as a wrong sum.
    std::map<std::string, float> against;
    for (const auto& skill : hero->HSkillList_BeiDong)
        if (skill->SName == "[种族]克制") against[std::string(skill->SFuJiaMsg)] = skill->SValue;
    EXPECT_EQ(against, (std::map<std::string, float>{{"野兽", ValueOf("[种族]克制", 3) + ValueOf("[种族]克制", 2)},
                                                     {"亡灵", ValueOf("[种族]克制", 4)}}));
    // Two rings aim at 火球术 and one at 寒冰箭, yet both skills go from level 2 to 3: the second +1 for
    // the same skill does not raise it further.
    for (const auto& skill : hero->HSkillList_ZhuDong) EXPECT_EQ(skill->SLevel, 3) << skill->SName;
}

TEST_F(Build, ThreePiecesCompleteASet) {
    List<Ref<Goods>> worn;
    // Builds a new hero at each call from what worn holds at that moment, so the list can grow
    // between the calls.
    const auto hasSet = [&] {
        const auto hero =
            HeroManager::CreateHeroObjByHeroBase({.hObj_base = Template("人类", "", ""), .list_zhuangBei = &worn});
        return Show(*hero).find("勇气之源·套") != std::string::npos;
    };
    // The check runs before each piece is added, so it sees none, one and two pieces without the
    // set. Only the call after the loop sees three.
    for (const char* name : {"爷爷说过的长剑", "爷爷说过的旧勋章", "爷爷说过的胸甲"}) {
        EXPECT_FALSE(hasSet()) << name;
        worn.push_back(GoodsManager::CreateZhuangBeiByGName_special(name, 1, 0, 0));
    }
    EXPECT_TRUE(hasSet());
}

TEST_F(Build, AFewSetsAreForOneRaceAlone) {
    struct Case {
        const char *set, *sort;
        bool counts;
    };
    // The pairs show both sides: 急风骤雨·套 counts for 鹰身人 and not for 人类, while 冰冷侵蚀·套 does count for
    // 人类, so the refusals come from the set and not from the race as such.
    for (const auto& [set, sort, counts] : {Case{"急风骤雨·套", "鹰身人", true},
                                            {"急风骤雨·套", "人类", false},
                                            {"隐秘袭杀·套", "人类", false},
                                            {"冰冷侵蚀·套", "人类", true}}) {
        // The same object is worn three times. The pieces of a set are counted by entries, so this
        // completes it without three different goods.
        const auto piece = Ring(Str(set, "_1"));
        const List<Ref<Goods>> worn = {piece, piece, piece};
        const auto hero =
            HeroManager::CreateHeroObjByHeroBase({.hObj_base = Template(sort, "", ""), .list_zhuangBei = &worn});
        EXPECT_EQ(Show(*hero).find(set) != std::string::npos, counts) << set << sort;
    }
}

TEST_F(Build, PassivesRaiseTheLevelsOfOthersAndKeepTheirText) {
    const auto hero =
        HeroManager::CreateHeroObjByHeroBase({.hObj_base = Template("", "火球术_2_a",
                                                                    "被动技能增幅Ⅱ_1,战斗类被动+1_1,一击必杀_3_b,"
                                                                    "主动技能增幅_1,攻击释放·[释放技]_1_c_火球术")});
    const auto show = [&](size_t i) {
        const Skill_BeiDong& passive = *hero->HSkillList_BeiDong[i];
        return Str(passive.SName, passive.SLevel, passive.SId, passive.SFuJiaMsg);
    };
    // How much a passive gains depends on its kind: 一击必杀 goes from 3 to 6, 攻击释放 only from 1 to 3.
    // Id and text must come through the change of level, as the text names the skill that is
    // released.
    EXPECT_EQ(show(2), "一击必杀6b");
    EXPECT_EQ(show(4), "攻击释放·[释放技]3c火球术");
    // The gain is twice the catalogue's value for level 1, although 主动技能增幅 is written with level
    // 1, so it does not act with the plain value of its written level.
    EXPECT_EQ(hero->HSkillList_ZhuDong[0]->SLevel, 2 + 2 * Round(ValueOf("主动技能增幅", 1)));

    // What several sources have summed up is gone.
    const List<Ref<Goods>> rings = {Ring("生命增强_2")};
    // The ring's level 2 is first added to the hero's level 3. Raising to level 4 then reads the
    // value for that level afresh, so the ring's share no longer shows.
    const auto fed = HeroManager::CreateHeroObjByHeroBase(
        {.hObj_base = Template("", "", "生命增强_3,加成类被动+1_1"), .list_zhuangBei = &rings});
    EXPECT_FLOAT_EQ(fed->HSkillList_BeiDong[0]->SValue, ValueOf("生命增强", 4));
}

TEST_F(Build, OfASkillThatHeKnowsAndWearsHisOwnActs) {
    // The stone's skill is tried at a higher level, at a lower one and switched off. Each time the
    // hero's own level 2 must stand, so it is not the better of the two that wins.
    for (const char* worn : {"火球术_9", "火球术_1", "!火球术_9"}) {
        const auto staff = Ring("");
        staff->GZhuangBeiMsg->GKongWeiList = {
            New<KongWeiModel>({.KType = "技能", .KBaoShiName = "技能石", .KSkillName = worn})};
        const List<Ref<Goods>> pieces = {staff};
        const auto base = Template("", "火球术_2", "");
        base->HZhiYe = "法师";
        const auto hero = HeroManager::CreateHeroObjByHeroBase({.hObj_base = base, .list_zhuangBei = &pieces});
        std::string levels;
        // The text lists every active skill and marks those switched off, so a plain "2" also
        // proves that the stone left no second entry.
        for (const auto& skill : hero->HSkillList_ZhuDong)
            levels += Str(levels.empty() ? "" : " ", skill->SIsJinYong ? "!" : "", skill->SLevel);
        EXPECT_EQ(levels, "2") << worn;
    }
}

TEST_F(Build, AnOwnedHeroKeepsItsSkillsInThePlayersOrder) {
    // The save holds the awkward cases together: one skill twice, once switched off, a passive
    // that the catalogue no longer has, and an order that names an unknown skill.
    const auto save = New<Hero_save>({.HId = "a",
                                      .HSort = "兽人",
                                      .HName = "格罗",
                                      .HName_base = "人类冒险者",
                                      .HPinJie = 2,
                                      .HLevel = 12,
                                      .HZiZhi_xue = 1,
                                      .HSkill_ZhuDongStr = "!治疗术_3_z,火球术_1_x,治疗术_2_y",
                                      .HSkill_BeiDoneStr = "早已没有的被动_3_q,一击必杀_1_p",
                                      .HSkill_BeiDongMengJing = "血爆_1",
                                      .HSkillOrderStr = "治疗术,没有"});
    currCunDang.list_HeroSave = {save};
    const auto hero = HeroManager::CreateHeroObjByHeroSave(save, {.isSuiJiSkill = true});
    // Of the two 治疗术 the one in use, with id y, comes to the front. Only the first place is
    // checked, and the length of three shows that the order string removes nothing, not even the
    // switched-off one.
    std::string order;
    for (const auto& skill : hero->HSkillList_ZhuDong) order += skill->SId;
    EXPECT_EQ(order.substr(0, 1), "y");
    EXPECT_EQ(order.size(), 3u);
    EXPECT_EQ(Show(*hero), "一击必杀1 血爆1");
    // The race comes from the save. The comparison of the leadership prints as 1 when it is true.
    EXPECT_EQ(Str(hero->HSort, hero->HLingDaoLi > 0), "兽人1");
    EXPECT_EQ(HeroManager::GetHeroShowName(*hero, true),
              Str("<color=", MyTool::GetColorByPinZhi(2), ">格罗</color><color=blue>L12</color>"));
}

TEST_F(Build, TalentsActAtTheFirstLevel) {
    // Level 60 makes the difference visible: a talent that took its level from the hero would have
    // another value than at level 1.
    const auto druid = New<Hero_save>({.HId = "main",
                                       .HSort = "暗夜精灵",
                                       .HZhiYe = "德鲁伊",
                                       .HName_base = "人类冒险者",
                                       .HPinJie = 1,
                                       .HLevel = 60});
    currCunDang.list_HeroSave = {druid};
    const char* const grows = "天赋·月怒";
    currCunDang.currUserOtherObj->TianFuList = {grows};
    const auto hero = HeroManager::CreateHeroObjByHeroSave(druid);
    EXPECT_FLOAT_EQ(hero->HSkillList_BeiDong.Find(&Skill_BeiDong::SName, grows)->SValue, ValueOf(grows, 1));
    // The list for display is built by a different call than the hero, so both must agree on the
    // value.
    const auto shown = Skill_BaseManager::CreateSkill_BeiDongListForTianFu(druid->HZhiYe);
    EXPECT_FLOAT_EQ(shown.Find(&Skill_BeiDong::SName, grows)->SValue, ValueOf(grows, 1));
}

TEST_F(Build, WhatARecruitIsBornWithIsKeptAsItWas) {
    // The recruit is saved at level 10 and then rebuilt at 10 and at 45. Drawing the skills anew
    // for the higher level could change 复仇怒火, so its level 2 has to come from the save.
    const auto recruit = HeroManager::CreateHeroObjByHName_base("熊怪", "阿熊", 1, 10, {1, 1, 1, 1});
    const auto save = HeroManager::CreateHeroSaveObjByHObj(*recruit, false);
    for (const int level : {10, 45}) {
        save->HLevel = level;
        EXPECT_NE(Show(*HeroManager::CreateHeroObjByHeroSave(save)).find("复仇怒火2"), std::string::npos) << level;
    }
}

TEST_F(Build, ACompanionCanJoinWithOtherAptitudes) {
    currCunDang.currUserObj->ULevel_jindu = 6;
    // The order is life, mana, attack, defence. Both companions are built with the same second
    // argument, so the differences come from their numbers.
    const auto ziZhi = [&](const char* no) {
        const auto hero = HeroManager::CreateHeroObjByHeroNo(no, 1);
        return Str(hero->HZiZhi_xue, " ", hero->HZiZhi_fa, " ", hero->HZiZhi_gong, " ", hero->HZiZhi_fang);
    };
    EXPECT_EQ(ziZhi("6"), "1.1 1 1 1.1");
    EXPECT_EQ(ziZhi("32"), "1.51 0.95 0.95 1.53");
}

// What a contract shows is what the player gets: nothing that only strong enemies or another people may keep.
TEST_F(Build, CompanionsKeepTheirSkillsWhenTheyJoin) {
    // Numbers without a companion give null and are passed over.
    for (int no = 1; no <= 408; ++no) {
        const auto shown = HeroManager::CreateHeroObjByHeroNo(std::to_string(no), 1);
        if (!shown) continue;
        // Goes the way of a hero who joins: shown, turned into a save, and built again from it. A
        // skill that the second building refuses to this race or kind of hero is lost here.
        const auto joined = HeroManager::CreateHeroObjByHeroSave(HeroManager::CreateHeroSaveObjByHObj(*shown, false));
        // The comparison goes one way only: what was shown must still be there, but the joined
        // hero may have more. It is generic because the three skill lists hold different types.
        const auto expectAll = [&](const auto& list, const auto& kept) {
            for (const auto& skill : list)
                EXPECT_TRUE(std::ranges::any_of(kept, [&](const auto& each) { return each->SName == skill->SName; }))
                    << no << " " << shown->HName << " loses " << skill->SName;
        };
        expectAll(shown->HSkillList_ZhuDong, joined->HSkillList_ZhuDong);
        expectAll(shown->HSkillList_BeiDong, joined->HSkillList_BeiDong);
        expectAll(shown->HSkillList_JunTuan, joined->HSkillList_JunTuan);
    }
}

TEST_F(Build, OnlyTheFirstOfAPartyHasWhatCountsOnce) {
    const auto once = Skill_BaseManager::CreateSkill_BeiDongListBySType("全部");
    // Takes the first passive that counts once from the catalogue instead of a fixed name. Sets
    // are skipped, since they also need enough pieces to count.
    const auto found = std::ranges::find_if(once, [](const auto& skill) {
        return skill->SXianZhiType == 2 && skill->SName.find("·套") == std::string::npos;
    });
    ASSERT_NE(found, once.end());
    const std::string name = (*found)->SName;
    const auto save = New<Hero_save>(
        {.HId = "a", .HName_base = "人类冒险者", .HPinJie = 1, .HLevel = 1, .HSkill_BeiDoneStr = name + "_1"});
    for (const char* mark : {"", "!"}) {  // also one who has switched it off
        // This list remembers which passives that count once are already taken. It is emptied for
        // each mark, or the first hero of the second round would find the passive gone.
        currCunDang.list_skill_quanjuweiyi = List<Text>::Empty();
        save->HSkill_BeiDoneStr = Str(mark, name, "_1");
        // The order matters: the first building takes the passive and the second finds it taken.
        // With the mark "!" it is switched off but still listed, and it blocks the second hero
        // just the same.
        for (const bool isFirst : {true, false}) {
            const auto hero = HeroManager::CreateHeroObjByHeroSave(save, {.isFromFangAn = true});
            EXPECT_EQ(Show(*hero).find(name) != std::string::npos, isFirst) << mark;
        }
    }
}

// Level and switch are those of the hero's own entry, but the value of the other source is added
// to it. The level 9 from elsewhere therefore does not act on its own while the hero's entry is
// switched off.
TEST_F(Build, APassiveThatIsSwitchedOffTakesInOthersOfItsName) {
    const auto hero = HeroManager::CreateHeroObjByHeroSave(New<Hero_save>({.HId = "a",
                                                                           .HName_base = "人类冒险者",
                                                                           .HPinJie = 1,
                                                                           .HLevel = 1,
                                                                           .HSkill_BeiDoneStr = "!生命增强_1",
                                                                           .HSkill_BeiDongWangLing = "生命增强_9"}));
    EXPECT_EQ(Show(*hero), "生命增强1");
    EXPECT_EQ(hero->HSkillList_BeiDong[0]->SIsJinYong, 1);
    EXPECT_FLOAT_EQ(hero->HSkillList_BeiDong[0]->SValue, ValueOf("生命增强", 1) + ValueOf("生命增强", 9));
}

TEST_F(Build, EnemiesGrowWithDifficultyStrengthAndKind) {
    // The leading exclamation mark is not part of the name: it is gone from the built hero, while
    // the ending _变3 stays.
    const HeroFenBuModel slot = {
        .HName_Base = "人类冒险者", .HName = "!头目_变3", .HPinZhi = 3, .HLevel = 20, .HGuaiWuType = 4};
    // The untouched template gives the starting point, so the expected bloodline is written as
    // what is added to it, 4 in all.
    const auto raw = Hero_BaseManager::CreateHero_BaseByXiuZheng("人类冒险者");
    const auto boss = HeroManager::CreateHeroObjByHeroFenBuModel(slot, 2, 1, true);
    EXPECT_EQ(boss->HName, "头目_变3");
    EXPECT_EQ(boss->HXueMai, raw->HXueMai + 1 + 3);
    for (const char* name : {"狂暴", "军团之威", "首领之威"})
        EXPECT_NE(Show(*boss).find(name), std::string::npos) << name;
    // The sums stand for separate additions that come together: 14 for strengthening and 36 for
    // resistance.
    EXPECT_EQ(boss->HShuXingObj_EWai->HZengQiang_hunmi, 2 + 2 + 10);
    EXPECT_EQ(boss->HShuXingObj_EWai->HKangXing_hunmi, 8 + 8 + 20);

    const auto dummy =
        HeroManager::CreateHeroObjByHeroFenBuModel({.HName_Base = "人类冒险者", .HName = "防御测试"}, 1, 1, false);
    EXPECT_FLOAT_EQ(dummy->HZiZhi_fang, 1.2f);
    EXPECT_EQ(Show(*dummy).find("军团之威"), std::string::npos);
    // A model name that is not known gives null instead of a half-built enemy.
    EXPECT_FALSE(HeroManager::CreateHeroObjByHeroFenBuModel({.HName_Base = "没有"}, 1, 1, false));
}

TEST_F(Build, AUnitTakesOverTheHero) {
    // An exploration is set up before a unit is made, as in the other test that makes units.
    currCunDang.currTanSuoObj = New<TanSuo>();
    List<Ref<Skill_ZhuDong>> six;
    // Skills 2 and 5 are switched off. They must not reach the battle, which leaves 1, 3, 4 and 6
    // in their old order.
    for (int i = 1; i <= 6; ++i)
        six.push_back(New<Skill_ZhuDong>({.SIsJinYong = i == 2 || i == 5, .SName = Str("甲", i), .STime_shifa = 1}));
    const auto unique = Passive("统领", 5);
    unique->SXianZhiType = 2;
    const auto hero = New<Hero>({.HShuXingObj = New<ShuXing>({.HXue = 100}),
                                 .HShuXingObj_EWai = New<ShuXing>({.HXue = 20, .HSuDu = 3}),
                                 .HSkillList_ZhuDong = six,
                                 .HSkillList_BeiDong = {unique, Passive("再生", 1), Passive("再生", 2)},
                                 .HRowNum = 5,
                                 .HColNum = 3});
    // The copy is taken before the unit is made, because making it changes the hero: his extra
    // life moves into his own attributes and his skill list shrinks.
    const auto other = HeroManager::CloneHeroObj(hero);
    const auto unit = FireModelManager::CreateFireModelByHObj(hero, "我", false);
    // The extra 20 life is added to the 100 and then cleared, so it cannot count twice, and the
    // unit starts with the full 120. Speed stays in the extra attributes. The position is row and
    // column.
    EXPECT_EQ(Str(unit->HZuoBiaoStr, " ", unit->HXue_curr, " ", hero->HShuXingObj->HXue, " ",
                  hero->HShuXingObj_EWai->HXue, " ", hero->HShuXingObj_EWai->HSuDu),
              "5_3 120 120 0 3");
    std::string active;
    for (const auto& skill : hero->HSkillList_ZhuDong) active += skill->SName;
    EXPECT_EQ(active, "甲1甲3甲4甲6");
    // Passives of one name are summed by value, here 1 + 2.
    EXPECT_EQ(unit->FDicList_BeiDong["再生"], 3);
    EXPECT_EQ(unit->FDicList_BeiDong["统领"], 5);
    // 统领 counts once, and the first unit has taken it. It is also removed from the second hero's
    // own list, where only the two 再生 remain.
    EXPECT_FALSE(FireModelManager::CreateFireModelByHObj(other, "我", false)->FDicList_BeiDong.Contains("统领"));
    EXPECT_EQ(other->HSkillList_BeiDong.size(), 2u);
}

TEST_F(Build, WhatRaisesAttributesStaysOutOfBattleUnlessItIsATalent) {
    currCunDang.currTanSuoObj = New<TanSuo>();
    const auto hero = New<Hero>({.HShuXingObj = New<ShuXing>({}), .HShuXingObj_EWai = New<ShuXing>({})});
    // One of each case: a passive whose effect is already in the attributes, a talent, and one
    // that acts in battle. If the first were carried along it could count a second time.
    for (const char* name : {"生命增强", "天赋·凿击", "连击"})
        hero->HSkillList_BeiDong.push_back(Skill_BaseManager::CreateSkill_BeiDongByName(name, 1));
    const auto unit = FireModelManager::CreateFireModelByHObj(hero, "我", false);
    EXPECT_FALSE(unit->FDicList_BeiDong.Contains("生命增强"));
    EXPECT_EQ(unit->FDicList_BeiDong["天赋·凿击"], 15);
    EXPECT_TRUE(unit->FDicList_BeiDong.Contains("连击"));
}

TEST_F(Build, EveryRaceAndProfessionGrowsStronger) {
    int models = 0;
    for (const auto& [sort, byZhiYe] : UserManager::GetZhuJueImgDicList())
        for (const auto& [zhiYe, faces] : byZhiYe) {
            const std::string model = sort + zhiYe;
            // Life must grow strictly from one stage to the next, and the start at zero also
            // demands that the first stage has any.
            int before = 0;
            for (const auto& [level, pinJie] : {std::pair{1, 1}, {30, 3}, {60, 6}}) {
                const auto hero = HeroManager::CreateHeroObjByHName_base(model, "甲", pinJie, level, {1, 1, 1, 1});
                ASSERT_TRUE(hero) << model;
                EXPECT_GT(hero->HShuXingObj->HXue, before) << model << level;
                EXPECT_GE(hero->HSkillList_ZhuDong.size(), 2u) << model << level;
                EXPECT_GE(hero->HSkillList_BeiDong.size(), size_t(pinJie)) << model << level;
                before = hero->HShuXingObj->HXue;
            }
            ++models;
        }
    // Guards against an empty or much shortened dictionary, with which the loops would pass
    // without testing anything.
    EXPECT_GT(models, 30);
}

TEST_F(Build, GeneratedHeroesDrawTheirSkills) {
    // The entry marked with # is taken even when only one is drawn. Asking for five of three gives
    // all three, once each and in the order of the list.
    const std::pair<int, std::string> counts[] = {{1, "甲"}, {5, "甲乙丙"}};
    for (const auto& [count, names] : counts) {
        std::string drawn;
        for (const Text& entry :
             MyTool::GetStringListByStr(HeroManager::GetSuiJiSkillStr("#甲,乙_3,丙", count, 9, 1, 2)))
            drawn += entry.substr(0, entry.find('_'));
        EXPECT_EQ(drawn, names);
    }
    // A level written in the list is kept, though a hero of level 60 would otherwise get 5. Six
    // bytes are compared: three for the character and three for "_3_", after which the id follows.
    EXPECT_EQ(HeroManager::GetSuiJiSkillStr("乙_3", 1, 60, 9, 2).substr(0, 6), "乙_3_");
    // The level is drawn, so it is checked fifty times. With 0 as the second argument there is no
    // spread and level 60 gives 5 each time; with 1, level 35 may give 3 to 5.
    for (int i = 0; i < 50; ++i) {
        EXPECT_EQ(HeroManager::GetCurrSkillLevelBySuiJi(60, 0), 5);
        const int level = HeroManager::GetCurrSkillLevelBySuiJi(35, 1);
        EXPECT_TRUE(level >= 3 && level <= 5) << level;
    }
    const Hero_base base{.HXueMai = 3, .HZiZhi_xue_max = 1};
    EXPECT_FLOAT_EQ(HeroManager::GetMaxZiZhiByHeroBase(base, 5, 0, 0), 1.08f);
}

}  // namespace
