// Beasts that become mounts, undead who leave others a model or a passive, and the broth.
#include <algorithm>

#include "catalogues/Hero_BaseManager.h"
#include "core/Numbers.h"
#include "core/Random.h"
#include "game/Slot.h"
#include "game/SlotLoading.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsNames.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroChongWu.h"
#include "game/heroes/HeroRecords.h"
#include "game/heroes/HeroRoster.h"
#include "game/heroes/HeroWangLing.h"
#include "game/heroes/HeroZiZhi.h"
#include "game/heroes/HeroZuoQi.h"
#include "game/player/UserManager.h"
#include "model/Goods.h"
#include "model/Hero.h"
#include "model/HeroRelated.h"
#include "model/Hero_base.h"
#include "model/Hero_save.h"
#include "model/Skill.h"

namespace {

using namespace HeroManager;

// The tests work on a real slot with a newly created player. An action runs when Do is called and
// answers with an empty text if it went through, otherwise with the reason for the refusal, so
// both outcomes are compared as text.
class GivenUp : public Slot {
protected:
    // The fixed seed makes drawn foods and gains repeat from run to run. The money is set last
    // because it belongs to the player just created.
    GivenUp() {
        Random::Rules().SetSeed(7);
        currCunDang.currUserObj = nullptr;
        ReadCunDangData("cundang1");
        UserManager::CreateUserObj("联盟", "人类", "人类战士", "人型1", "沈小满");
        currCunDang.currUserObj->UMoney = 100000;
    }
    // Grade 3, level 60 and four aptitudes of 1 are the common ground of these tests. The returned
    // reference is the entry in the save list itself, so a test can change the hero after it has
    // been added.
    static Ref<Hero_save> Own(const char* model, int isLock = 0) {
        AddHeroSaveByHObj(*CreateHeroObjByHName_base(model, model, 3, 60, {1, 1, 1, 1}));
        currCunDang.list_HeroSave.back()->HIsLock = isLock;
        return currCunDang.list_HeroSave.back();
    }
    // The goods go straight into the bag list without a check for room, which lets a test fill it
    // to any size. A hero's id as position means that the hero wears the piece; "0" is where it
    // stands once taken off.
    static Ref<Goods> Give(std::string_view name, int count, const Text& position = "0") {
        auto& bag = Change<&CunDang::list_goods_baoguo>();
        bag.push_back(GoodsManager::CreateGoodsObjByGNameBase(name, count));
        bag.back()->GPosition = position;
        return bag.back();
    }
    // Gives back the part looked for if it is there and otherwise the whole text, so that a failed
    // comparison prints the message that really came.
    static std::string Find(std::string_view text, std::string_view part) {
        return text.find(part) == text.npos ? std::string(text) : std::string(part);
    }

    // --- Mounts ---
    static ZuoQiPeiYangModel& Training() { return *currCunDang.currZuoQiPeiYangObj; }
    // The last entry of ZList_re is what the beast wants now. A training must be running, since
    // Training dereferences the current one.
    static void Feed(bool isGaoJi) {
        Give(Training().ZList_re.back()->RGoodsName, 1);
        EXPECT_EQ(DoPeiYangZuoQi(isGaoJi).Do(), "");
    }
};

TEST_F(GivenUp, ABeastIsFedSevenTimesAndBecomesAMountOfItsKind) {
    const auto horse = Own("战马");
    horse->HSkill_BeiDoneStr = "生命增强_3,速度增强_3";
    const auto locked = Own("狼", 1), dressed = Own("狼");
    Give("制式饰品7", 1, dressed->HId);
    EXPECT_TRUE(CheckCanPeiYang(*horse));
    EXPECT_FALSE(CheckCanPeiYang(*locked) || CheckCanPeiYang(*dressed));

    // The ring keeps the beast's id as its position, but the swap moves its entry from the first
    // set to the second. That the check now passes shows that the position alone does not make a
    // beast count as dressed.
    const auto other = Own("狼");
    Give("制式饰品7", 1, other->HId);
    const auto sets = GetZhuangBeiFangAnListByHId(other->HId);
    std::swap(sets[0]->FZhuangBeiIds, sets[1]->FZhuangBeiIds);
    EXPECT_TRUE(CheckCanPeiYang(*other)) << "nothing is seen on it";

    EXPECT_EQ(KaiShiPeiYang(horse->HId).Do(), "");
    EXPECT_EQ(currCunDang.currUserObj->UMoney, 99000);
    // The wanted food is drawn, so it is set to a known name here. The bag has none and the first
    // try is refused; of the two then put into the warehouse one is eaten.
    Training().ZList_re[0]->RGoodsName = "磨坊圆饼";
    EXPECT_EQ(Find(DoPeiYangZuoQi(false).Do(), "背包中找不到物品："), "背包中找不到物品：");
    Change<&CunDang::list_goods_cangku>().push_back(GoodsManager::CreateGoodsObjByGNameBase("磨坊圆饼", 2));
    EXPECT_EQ(DoPeiYangZuoQi(false).Do(), "") << "there is some in the warehouse";
    EXPECT_EQ(currCunDang.list_goods_cangku.back()->GCount, 1);

    // The bag is filled to the last place and one entry is taken out again, which leaves a single
    // place for what the exchange brings.
    Give("军粮", 3);
    while (GoodsManager::GetShengYuKongJianByPosition(kBaoGuo) > 0) Give("制式饰品7", 1);
    currCunDang.list_goods_baoguo.pop_back();
    EXPECT_EQ(YuanChengDuiHuan().Do(), "");
    EXPECT_EQ(DoPeiYangZuoQi(false).Do(), "") << "what was sent for is what it wants";
    // Two plain feedings came before, and five more follow for i from 2 to 6. Each of the five
    // uses one gem, so 4 of 9 remain. A plain feeding counts at least 80 and one with a gem at
    // least 95, together 160 + 475 = 635.
    Give("翡翠宝珠", 9);
    for (int i = 2; i < 7; ++i) Feed(true);
    EXPECT_TRUE(CheckPeiYangIsDone());
    EXPECT_GE(Training().ZPeiYangDu, 2 * 80 + 5 * 95);
    EXPECT_EQ(GoodsManager::GetGoodsCountByName("翡翠宝珠"), 4);

    // The training has to survive saving and loading. From here on the old horse reference serves
    // only for its id and its face; what the slot holds is looked up anew.
    Reopen();
    ReadCunDangData("cundang1");
    ASSERT_TRUE(CheckPeiYangIsDone()) << "it goes on where it stood";
    // One entry goes and the worn ring comes, so the list keeps its length. The ring drops back to
    // position "0" when the beast is gone, and the empty mail list shows that the mount still
    // found a place in the bag.
    currCunDang.list_goods_baoguo.pop_back();
    const auto ring = Give("制式饰品7", 1, horse->HId);
    const Action end = DownPeiYang();
    EXPECT_EQ(end.Do(), "");
    EXPECT_TRUE(currCunDang.list_youjian.empty()) << "what the beast wore takes no place from the mount";
    const Goods& mount = *end.gained->goods[0];
    EXPECT_EQ(mount.GName_base, "军马");
    EXPECT_EQ(mount.GZhuangBeiMsg->GNanDu, 7);
    EXPECT_EQ(mount.GPinZhi, 3);
    EXPECT_EQ(mount.GImg_replace, "Hero_Face/" + horse->HImg_face);
    // One comma means two affixes.
    EXPECT_EQ(std::ranges::count(mount.GZhuangBeiMsg->GCiZhuiStr, ','), 1) << mount.GZhuangBeiMsg->GCiZhuiStr;
    EXPECT_EQ(ring->GPosition, "0");
    EXPECT_FALSE(GetHeroSaveById(horse->HId));
    EXPECT_FALSE(currCunDang.currZuoQiPeiYangObj);
    EXPECT_EQ(FindWuZhu(), "");
}

TEST_F(GivenUp, AnEggMakesAStrangerMountAndALockedBeastNone) {
    const auto bear = Own("熊");
    // Without passives of its own, the bear cannot be the source of the affix that the mount
    // starts with below.
    bear->HSkill_BeiDoneStr = "";
    ASSERT_EQ(KaiShiPeiYang(bear->HId).Do(), "");
    for (int i = 0; i < 7; ++i) Feed(false);
    // The lock is looked at again at the end of the training, not only at its start. The refusal
    // keeps the finished training, so the same call succeeds once the bear is unlocked.
    bear->HIsLock = 1;
    EXPECT_EQ(DownPeiYang().Do(), "当前随从已被锁定");
    bear->HIsLock = 0;
    Give("白色蛀虫卵", 1);
    const Action end = DownPeiYang();
    EXPECT_EQ(end.Do(), "");
    EXPECT_EQ(end.gained->goods[0]->GName_base, "通用坐骑Ⅱ");
    EXPECT_TRUE(end.gained->goods[0]->GZhuangBeiMsg->GCiZhuiStr.starts_with("蛀虫气息_"));
    EXPECT_EQ(GoodsManager::GetGoodsCountByName("白色蛀虫卵"), 0);
}

TEST_F(GivenUp, BeastsOfTheOtherSideEatAnything) {
    const auto foods = [](const char* beast) {
        List<Text> names;
        // With two hundred draws it is next to impossible to miss one of the horse's six foods, so
        // the exact count can be asked for. For the other two only a lower bound is.
        for (int i = 0; i < 200; ++i) {
            const Text food = GetGoodsNameByZuoQiName(beast);
            if (!names.Contains(food)) names.push_back(food);
        }
        return names.size();
    };
    EXPECT_EQ(foods("战马"), 6u);
    EXPECT_GT(foods("狼"), 20u);
    EXPECT_GT(foods("熊"), 20u);
}

// --- Undead ---

TEST_F(GivenUp, AnUndeadTakesOnAModelOfBoth) {
    const auto zhu = Own("骷髅战士", 1), fu = Own("骷髅法师");
    const auto worn = Own("骷髅法师"), wolf = Own("狼", 1);
    Give("制式饰品7", 1, worn->HId);
    // Puts all four heroes to one check and collects the names that pass, so each comparison also
    // proves that the other three are turned down.
    const auto who = [&](bool (*can)(const Hero_save&)) {
        std::string names;
        for (const auto& [hObj, name] : {std::pair{zhu, "locked "}, {fu, "free "}, {worn, "worn "}, {wolf, "wolf "}})
            if (can(*hObj)) names += name;
        return names;
    };
    EXPECT_EQ(who(CheckCanRongHe_moXing), "locked ");
    EXPECT_EQ(who(CheckCanRongHe_beiDong), "wolf ");
    EXPECT_EQ(who(CheckCanRongHe_wangLing), "free ");
    // The refusals come in this order: main hero, partner, potion, then the difference in
    // leadership. The last can therefore be seen only once the potion is in the bag.
    EXPECT_EQ(RongHeMoXing(nullptr, fu).Do(), "还没选择主随从");
    EXPECT_EQ(RongHeMoXing(zhu, nullptr).Do(), "还没选择融合随从");
    EXPECT_EQ(RongHeMoXing(zhu, fu).Do(), "包裹中缺少天灾67号实验药剂");
    Give(kYaoJi_moXing, 1);
    const auto dear = Own("不归院院长");
    EXPECT_EQ(Find(RongHeMoXing(zhu, dear).Do(), "领导力差不能超过"), "领导力差不能超过");

    const Text before = zhu->HName_base;
    const Action fusion = RongHeMoXing(zhu, fu);
    EXPECT_EQ(fusion.Do(), "");
    EXPECT_EQ(Find(fusion.gained->text, "血量"), "血量");
    EXPECT_NE(zhu->HName_base, before);
    EXPECT_FALSE(GetHeroSaveById(fu->HId));
    EXPECT_EQ(GoodsManager::GetGoodsCountByName(kYaoJi_moXing), 0);
    // The fused model has a name of its own, so it must be found by that name after loading as
    // well, or the hero could not be built again.
    Reopen();
    ReadCunDangData("cundang1");
    const auto again = GetHeroSaveById(zhu->HId);
    ASSERT_TRUE(again) << "its model is known";
    EXPECT_EQ(Hero_BaseManager::CreateHero_BaseByXiuZheng(again->HName_base)->HXueMai, again->HXueMai);
}

TEST_F(GivenUp, AnUndeadLeavesAPassiveOfItsLevel) {
    const auto zhu = Own("狼", 1), fu = Own("骷髅法师");
    zhu->HSkill_BeiDongWangLing = "生命增强_1";
    fu->HSkill_BeiDoneStr = "伏击_2";
    Give(kYaoJi_beiDong, 1);
    // Whether or not 伏击 is a passive that can be passed on, the partner has nothing to offer after
    // this line, which is the case the next call needs.
    if (!GetSkillNameListByHeroSave(*fu).empty()) fu->HSkill_BeiDoneStr = "";
    EXPECT_EQ(RongHeBeiDong(zhu, fu).Do(), "找不到可以融合的被动技能！");
    fu->HSkill_BeiDoneStr = "护甲增强_4";
    EXPECT_EQ(RongHeBeiDong(zhu, fu).Do(), "");
    // The new passive replaces the earlier 生命增强_1 instead of joining it, and brings its level 4
    // along.
    EXPECT_EQ(zhu->HSkill_BeiDongWangLing, "护甲增强_4");
    const auto built = GetHeroObjByHId(zhu->HId);
    EXPECT_TRUE(std::ranges::any_of(built->HSkillList_BeiDong, [](const auto& s) { return s->SName == "护甲增强"; }));
}

// --- The broth ---

TEST_F(GivenUp, ABrothAddsAFewHundredthsUpToWhatCanBe) {
    const auto wolf = Own("狼");
    Own("狼")->HLevel = 59;
    Own("狼", 1);  // locked
    EXPECT_EQ(GetHeTangList(), List<Ref<Hero_save>>{wolf});
    EXPECT_EQ(HeTang(nullptr).Do(), "还没选择随从");
    EXPECT_EQ(HeTang(wolf).Do(), "包裹中缺少引魂汤");
    Give(kYinHunTang, 50);
    // Life, attack and defence are put at their upper limits and mana the given amount below its
    // own. Only mana can then rise, which makes the drawn aptitude certain.
    const auto set = [&](float below) {
        const auto ranges = GetZiZhiFanWei(*wolf);
        wolf->HZiZhi_xue = ranges[0].max, wolf->HZiZhi_gong = ranges[2].max, wolf->HZiZhi_fang = ranges[3].max;
        wolf->HZiZhi_fa = ranges[1].max - below;
    };
    set(0);
    EXPECT_EQ(HeTang(wolf).Do(), "已达到可提升上限！");
    set(0.02f);
    // A drink normally gives at least 0.03, but only 0.02 is left, so the gain is cut to that and
    // mana ends exactly at its limit.
    const Action drink = HeTang(wolf);
    EXPECT_EQ(drink.Do(), "");
    EXPECT_TRUE(drink.gained->text.ends_with("的法力资质提升：<color=blue>0.02</color>点，")) << drink.gained->text;
    EXPECT_FLOAT_EQ(wolf->HZiZhi_fa, GetZiZhiFanWei(*wolf)[1].max);

    set(0.5f);
    // From 0.5 below the limit, gains of 0.03 to 0.05 need about 9 to 15 drinks to come within
    // 0.06 of it, so twenty rounds are enough. The loop stops there because a later gain could be
    // cut short and fall under 3 hundredths.
    for (int i = 0; i < 20; ++i) {
        const float before = wolf->HZiZhi_fa;
        ASSERT_EQ(HeTang(wolf).Do(), "") << i;
        const int more = Round(100 * (wolf->HZiZhi_fa - before));
        EXPECT_TRUE(more >= 3 && more <= 5) << more;
        if (wolf->HZiZhi_fa > GetZiZhiFanWei(*wolf)[1].max - 0.06f) break;
    }
}

}  // namespace
