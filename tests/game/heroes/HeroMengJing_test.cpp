#include "game/heroes/HeroMengJing.h"

#include "core/Random.h"
#include "game/Slot.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/skills/SkillLists.h"
#include "game/world/JunTuanZhuDiManager.h"
#include "model/Goods.h"
#include "model/Hero_save.h"
#include "model/JunTuanZhuDi.h"
#include "model/Skill.h"

namespace {

class Prophecy : public Slot {
protected:
    Prophecy() {
        Random::Rules().SetSeed(1);
        currCunDang.currUserOtherObj = New<User_Other>();
        currCunDang.list_HeroSave = {hero};
        currCunDang.list_goods_baoguo = {GoodsManager::CreateGoodsObjByGNameBase(HeroManager::kYuYanBaoZhu, 10)};
        currCunDang.list_goods_baoguo[0]->GPosition = "0";
    }
    std::string Use(const Ref<Skill_BeiDong>& coming = {}) {
        return HeroManager::YuYan(hero, coming, [this](const auto& skill) { drawn = skill; }).Do();
    }
    static int Orbs() { return GoodsManager::GetGoodsCountByName(HeroManager::kYuYanBaoZhu); }

    Ref<Hero_save> hero = New<Hero_save>({.HId = "a", .HLevel = 60});
    Ref<Skill_BeiDong> drawn;
};

TEST_F(Prophecy, TakesMoreOrbsEachTimeUpToThree) {
    for (const int left : {9, 7, 4, 1}) {
        EXPECT_EQ(Use(), "");
        EXPECT_EQ(Orbs(), left);
        EXPECT_TRUE(drawn->SLevel >= 3 && drawn->SLevel <= 9) << drawn->SLevel;
    }
    EXPECT_EQ(Use(), "预言宝珠数量不足！");
    EXPECT_EQ(Orbs(), 1);
    auto& bag = currCunDang.list_goods_baoguo;
    bag.push_back(GoodsManager::CreateGoodsObjByGNameBase(HeroManager::kYuYanBaoZhu, 9));
    EXPECT_EQ(Use(), "");
    EXPECT_EQ(bag[0]->GCount, 1) << "too few: the largest stack pays";
    bag[0]->GCount = 3;
    EXPECT_EQ(Use(), "");
    EXPECT_EQ(Orbs(), 6) << "enough: the first one does";
    EXPECT_EQ(bag.size(), 1u);
}

TEST_F(Prophecy, GivesNothingBlockedKnownOrWaiting) {
    List<Text> pool = SkillManager::GetHunLuanTeShuSkillList();
    const Text last = pool.back(), known = pool[0], waiting = pool[1];
    pool.pop_back();
    hero->HSkill_BeiDoneStr = known + "_3";
    for (size_t i = 2; i < pool.size(); ++i) currCunDang.currUserOtherObj->LockYuYanSkillList.push_back(pool[i]);
    const auto coming = New<Skill_BeiDong>({.SName = waiting});
    EXPECT_EQ(Use(coming), "");
    EXPECT_EQ(drawn->SName, last);
    // Nothing is left: the orbs stay.
    currCunDang.currUserOtherObj->LockYuYanSkillList.push_back(last);
    EXPECT_NE(Use(coming), "");
    EXPECT_EQ(Orbs(), 9);
}

TEST_F(Prophecy, TheLaboratoryLetsThePlayerBlockMore) {
    const auto& pool = SkillManager::GetHunLuanTeShuSkillList();
    const auto block = [&] {
        size_t blocked = currCunDang.currUserOtherObj->LockYuYanSkillList.size();
        while (HeroManager::PingBi(pool[blocked]).empty()) ++blocked;
        return blocked;
    };
    EXPECT_EQ(block(), 50u);
    JunTuanZhuDiManager::CreateJunTuanZhuDiObj("晨钟城");
    JunTuanZhuDiManager::GetJianZhuModelByJName("军团实验室")->JLevel = 5;
    EXPECT_EQ(block(), 60u);
    HeroManager::QuXiaoPingBi(pool[0]);
    EXPECT_FALSE(HeroManager::CheckIsPingBi(pool[0]));
    EXPECT_EQ(HeroManager::PingBi(pool[0]), "");
}

TEST_F(Prophecy, ADreamIsKeptOnceAndAtItsHighestLevel) {
    HeroManager::SetMengJing(*hero, "!影遁_5");
    EXPECT_FALSE(HeroManager::CheckMengJingIsBaoLiu(*hero));
    HeroManager::BaoLiuMengJing(*hero, nullptr);
    EXPECT_TRUE(hero->HSkill_BeiDongMengJing_Replace.starts_with("!影遁_5"));
    HeroManager::SetMengJing(*hero, "影遁_8");
    EXPECT_TRUE(HeroManager::CheckMengJingIsBaoLiu(*hero));
    EXPECT_TRUE(hero->HSkill_BeiDongMengJing_Replace.starts_with("!影遁_8"));
    HeroManager::SetMengJing(*hero, "伏击_3");
    HeroManager::BaoLiuMengJing(*hero, New<Skill_BeiDong>({.SName = "影遁"}));
    EXPECT_TRUE(hero->HSkill_BeiDongMengJing_Replace.starts_with("伏击_3"));
}

}  // namespace
