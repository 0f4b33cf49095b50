// Every row of the game's content, built the way the game builds it.
#include <gtest/gtest.h>

#include <algorithm>
#include <cstring>

#include "Errors.h"
#include "catalogues/Goods_BaseManager.h"
#include "catalogues/GuanQiaCatalogue.h"
#include "catalogues/Hero_BaseManager.h"
#include "catalogues/Map_BaseManager.h"
#include "catalogues/PeiFangCatalogue.h"
#include "catalogues/PictureWords.h"
#include "catalogues/Skill_BaseManager.h"
#include "catalogues/Table.h"
#include "catalogues/WorkTables.h"
#include "model/Goods.h"
#include "model/GuanQia.h"
#include "model/Hero_base.h"
#include "model/Map.h"
#include "model/ShuXing.h"
#include "model/Skill.h"
#include "model/ZhiYe.h"

namespace {

// An unknown table name gives an empty list, and a loop over that would pass without checking a
// thing, which is why sizes are asserted before the big loops. The names are views and own no
// text.
std::vector<std::string_view> Keys(std::string_view table) {
    const auto& all = TableBase::All();
    const auto found = std::ranges::find(all, table, &TableBase::Name);
    return found == all.end() ? std::vector<std::string_view>() : (*found)->Keys();
}

}  // namespace

// Builds the heroes and their variants while errors listens from before the first build, so that a
// problem that is merely logged fails the test as well.
TEST(Content, EveryHeroIsReadyToFight) {
    Errors errors;
    auto names = Keys("heroes");
    ASSERT_GT(names.size(), 100);
    for (const auto& name : Keys("variants")) names.push_back(name);
    for (const auto& name : names) {
        const auto hObj = Hero_BaseManager::CreateHero_BaseByXiuZheng(name);
        ASSERT_TRUE(hObj) << name;
        const auto& block = *hObj->HShuXingObj;
        EXPECT_GT(block.HXue, 0) << name;
        // Zero mana is accepted only for a profession that doesn't pay with it.
        EXPECT_TRUE(block.HLan > 0 || !zhiye::PaysWithMana(hObj->HZhiYe)) << name;
        // kGong holds pointers to members of the block; one of them above zero is enough.
        EXPECT_TRUE(std::ranges::any_of(shuxing::kGong, [&](auto gong) { return block.*gong > 0; })) << name;
        EXPECT_GT(block.HSuDu, 0.5f) << name;
        EXPECT_GT(hObj->HZiZhi_gong_max, 0) << name;
        EXPECT_TRUE(hObj->HZhanWei >= 1 && hObj->HZhanWei <= 4) << name;
        EXPECT_FALSE(Hero_BaseManager::GetHeroBaseShowMsg(*hObj).empty()) << name;
    }
    // The streamed part runs only when the expectation fails, so front() is not called on an empty
    // list.
    EXPECT_TRUE(errors.lines.empty()) << errors.lines.front();
}

// A variant with the same face as the hero it is modelled on passes at once. With another face,
// the picture must be named after the variant or have the profession in its name, as one with 战士
// in it does for a 战士.
TEST(Content, WhoSharesAPortraitWearsWhatHisProfessionWears) {
    for (const std::string_view name : Keys("variants")) {
        const auto hObj = Hero_BaseManager::CreateHero_BaseByXiuZheng(name);
        const auto model = Hero_BaseManager::CreateHero_BaseByXiuZheng(hObj->HName_model_chushi);
        const bool isSimulators = name.starts_with("正常") || name.starts_with("测试");  // the player's portraits
        if (isSimulators || hObj->HImg_face == model->HImg_face) continue;
        const std::string_view shown = PictureWords::NameOf(hObj->HImg_face);
        EXPECT_TRUE(shown == name || shown.find(hObj->HZhiYe) != shown.npos) << name << " looks like " << shown;
    }
}

TEST(Content, EverySkillIsBuiltAtEveryLevel) {
    Errors errors;
    ASSERT_GT(Keys("active").size(), 200);
    ASSERT_GT(Keys("passives").size(), 2000);
    for (int level : {0, 1, 60}) {
        for (const auto& name : Keys("active")) {
            const auto skill = Skill_BaseManager::CreateSkill_ZhuDongByName(name, level);
            ASSERT_TRUE(skill) << name;
            EXPECT_GE(skill->SXiaoHao, 0) << name;
            EXPECT_LE(skill->SMuBiaoCount_min, skill->SMuBiaoCount_max) << name;
            // Compares two truths, so it works both ways: skills of these three sorts need a value
            // above zero, and skills of another sort must not have one.
            EXPECT_EQ(skill->SValue > 0, skill->SSort == "伤害" || skill->SSort == "治疗" || skill->SSort == "护盾")
                << name;
        }
        for (const auto& name : Keys("legion"))
            EXPECT_TRUE(Skill_BaseManager::CreateSkill_JunTuanByName(name, level)) << name;
        for (const auto& name : Keys("passives"))
            EXPECT_TRUE(Skill_BaseManager::CreateSkill_BeiDongByName(name, level)) << name;
    }
    EXPECT_TRUE(errors.lines.empty()) << errors.lines.front();
}

// A passive that enhances a skill nobody has would never show.
TEST(Content, RankUpsBelongToASkill) {
    const auto skills = Keys("active");
    for (const auto& name : Keys("passives")) {
        const auto beiDong = Skill_BaseManager::CreateSkill_BeiDongByName(name, 1);
        const std::string_view skill = beiDong->SXianDing_skill;
        // A passive tied to no skill passes, and so does 变形, which is let through by name without
        // having to be in the active table.
        const bool isKnown = skill.empty() || skill == "变形" || std::ranges::count(skills, skill);
        EXPECT_TRUE(isKnown) << name << ": " << skill;
    }
}

TEST(Content, EveryGoodsHasItsWords) {
    ASSERT_GT(Keys("goods").size(), 400);
    for (const auto& name : Keys("goods")) {
        const auto goods = Goods_BaseManager::CreateGoodsBaseByName_base(name);
        EXPECT_FALSE(goods->GDesc.empty()) << name;
        // The check below works both ways: these three sorts must have no type, and the rest must
        // have one.
        const bool hasType = goods->GSort != "饰品" && goods->GSort != "马匹" && goods->GSort != "杂物";
        EXPECT_EQ(!goods->GType.empty(), hasType) << name;
    }
}

// What a recipe makes is goods, equipment with a name, the "制式" piece behind a "军用" one, or made by the recipe's
// own kind.
TEST(Content, EveryRecipeMakesSomething) {
    for (const auto& key : Keys("recipes")) {
        const auto recipe = PeiFangCatalogue::CreatePeiFangModelObjByName(key);
        EXPECT_FALSE(recipe->PGoodsStr_need.empty()) << key;
        std::string product = recipe->PGoodsName;
        // The product of these two kinds is not looked up, so only their materials are checked.
        if (recipe->PType == "附魔" || recipe->PType == "职业勋章") continue;
        // 军用长剑1 is looked up as 制式长剑1. strlen counts bytes, which is what replace expects.
        if (product.starts_with("军用")) product.replace(0, strlen("军用"), "制式");
        // Drops everything up to and including the bar. Without a bar find gives npos, and npos +
        // 1 wraps to 0, so nothing is erased.
        product.erase(0, product.find('|') + 1);
        EXPECT_TRUE(Goods_BaseManager::GetZhuangBeiTeShu(product) ||
                    Goods_BaseManager::CreateGoodsBaseByName_base(product))
            << key;
    }
}

TEST(Content, EveryEncounterCanBeFoughtAndPays) {
    // The start of a drop's name decides where it is looked up. The !! makes a bool of what was
    // found, because the returns of a lambda without a declared type must agree.
    const auto isKnown = [](std::string_view drop) {
        if (drop.starts_with("配方_"))
            return !!PeiFangCatalogue::CreatePeiFangModelObjByName(drop.substr(strlen("配方_")));
        if (drop.starts_with("任务|")) {
            drop.remove_prefix(strlen("任务|"));
            // 任务|甲|3 is looked up as 甲; without a second bar substr keeps the whole rest.
            return tables::works.Has(drop.substr(0, drop.find('|')));
        }
        if (drop.starts_with("生命契约_")) return !!Hero_BaseManager::GetHeroNo(drop.substr(strlen("生命契约_")));
        // One without a place leads nowhere, and one for a single side is lost on the other.
        if (drop.starts_with("传送卷轴")) {
            // A bare 传送卷轴 is shorter than the prefix with its underscore, and remove_prefix past
            // the end is undefined, hence the min.
            drop.remove_prefix(std::min(drop.size(), strlen("传送卷轴_")));
            const auto region = Map_BaseManager::CreateQuYuObjByName(drop);
            return region && region->QZhenYing.empty();
        }
        return Goods_BaseManager::GetZhuangBeiTeShu(drop) || Goods_BaseManager::CreateGoodsBaseByName_base(drop);
    };
    ASSERT_GT(Keys("encounters").size(), 30);
    for (const auto& name : Keys("encounters")) {
        const auto guanQia = GuanQiaCatalogue::CreateGuanQiaByName(name, 0);
        ASSERT_FALSE(guanQia->GRecordList.empty()) << name;
        // A copy, so that the waves' drops can be gathered with the encounter's own without
        // changing the encounter.
        auto drops = guanQia->GuanQiaDiaoLuoList;
        for (const auto& wave : guanQia->GRecordList) {
            EXPECT_FALSE(wave->RGuaiWuFenBuList.empty()) << name << ": " << wave->ROrder;
            drops.insert(drops.end(), wave->GDiaoLuoList.begin(), wave->GDiaoLuoList.end());
        }
        for (const auto& drop : drops) EXPECT_TRUE(isKnown(drop->DName)) << name << ": " << drop->DName;
    }
    for (const auto& name : Keys("special_drops"))
        for (const auto& drop : GuanQiaCatalogue::CreateDiaoLuoList(name))
            EXPECT_TRUE(isKnown(drop->DName)) << drop->DName;
}
