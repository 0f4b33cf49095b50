// The life of a sword and of a breastplate, from the ore to the dust. After each step the sheet tells something else,
// and what it tells is what the wearer begins a battle with.
#include <map>

#include "battle/Fire.h"
#include "battle/run/KaiZhan.h"
#include "catalogues/Goods_BaseManager.h"
#include "catalogues/PeiFangCatalogue.h"
#include "core/Random.h"
#include "core/Tints.h"
#include "game/Slot.h"
#include "game/goods/CaiJiManager.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsCiZhui.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsFenJie.h"
#include "game/goods/GoodsFuMo.h"
#include "game/goods/GoodsGaiZao.h"
#include "game/goods/GoodsKongWei.h"
#include "game/goods/GoodsPeiFang.h"
#include "game/goods/GoodsShuaXin.h"
#include "game/goods/GoodsSkills.h"
#include "game/goods/GoodsZhiZao.h"
#include "game/goods/ZhuangBeiMsg.h"
#include "game/heroes/FireFangAnManager.h"
#include "game/heroes/HeroRoster.h"
#include "game/player/UserManager.h"
#include "game/player/UserSettings.h"
#include "game/player/User_OtherManager.h"
#include "game/skills/SkillNames.h"
#include "model/Goods.h"
#include "model/Hero.h"
#include "model/Hero_save.h"
#include "model/ShuXing.h"
#include "model/Skill.h"
#include "model/TanSuo.h"
#include "model/User.h"

namespace {

using namespace GoodsManager;

// What one piece goes through: its recipe, the ore that is gathered, the material that is simply
// given, its enchantment, and the attribute wished for when rolling.
struct Life {
    const char *recipe, *ore, *other;
    const char *enchantment, *wish;
};
// Found by the test framework, which then names a failing case by its recipe.
void PrintTo(const Life& life, std::ostream* out) { *out << life.recipe; }

// Takes one piece of equipment through making, stones, changes and dismantling. After each step
// ExpectAsTold lets the hero begin a battle with a copy of the piece and compares his numbers
// there with the text shown for it and with the numbers from the step before. The steps work on
// the saved game itself, so each builds on what the earlier ones left.
class OnePiece : public Slot, public testing::WithParamInterface<Life> {
protected:
    OnePiece() {
        // A fixed seed makes every run of the test craft and roll the same.
        Random::Rules().SetSeed(5);
        currCunDang.currUserObj = nullptr;
        UserManager::ReadUserSetList();
        User_OtherManager::ReadUser_OtherObj();
        FireFangAnManager::ReadFireFangAnList();
        UserManager::CreateUserObj("联盟", "人类", "人类战士", "人型1", "沈小满");
        currCunDang.currUserObj->UMoney = 1000000;
        // The hero exists only once the user has been created. From here on he gets a level and a
        // craft skill high enough for the recipes.
        hero = HeroManager::GetHeroSaveZhuJue();
        hero->HLevel = 60;
        hero->HZhuanYe = "制造";
        hero->HZhuanYeLevel = 300;
        for (int i = 0; i < 5; ++i) {
            currCunDang.list_goods_baoguo.push_back(CreateGoodsObjByGNameBase("28格背包", 1));
            currCunDang.list_goods_baoguo.back()->GPosition = "0_包裹";
        }
        // Comes last, since the hero's level counts in these numbers. They are what is subtracted
        // later to find the share of the piece.
        bare = Fight(nullptr);
    }

    // Puts goods straight into the bag without asking for room, and returns the very object that
    // lies there, so its id and position can be used.
    static Ref<Goods> Give(const Ref<Goods>& gObj) {
        currCunDang.list_goods_baoguo.push_back(gObj);
        return gObj;
    }
    static Ref<Goods> Give(const char* name, int count = 99) { return Give(CreateGoodsObjByGNameBase(name, count)); }

    // --- What the hero goes into battle with ---

    using Numbers = std::map<std::string, float>;
    // Returns what the hero has at the start of a battle, by name: attributes, then passives, then
    // skills. A later entry replaces an earlier one of the same name.
    Numbers Fight(const Ref<Goods>& worn) const {
        auto& bag = currCunDang.list_goods_baoguo;
        // The list is changed only while the battle is being set up and is put back afterwards.
        // Otherwise every call would leave another worn copy behind.
        const auto before = bag;
        // A piece is worn when its position is the hero's id. A clone is worn, so the piece itself
        // stays free for the next step.
        if (worn) Give(CloneGoodsObj(worn))->GPosition = hero->HId;
        FireView nobody;
        const Fire fire(*KaiZhan::CreateRun("任务_磨坊里的影子"), 1, nobody);
        bag = before;
        const Unit& unit = *fire.board.Getone_hero_prefabById(hero->HId);
        Numbers numbers;
        // Base and extra value are added, as equipment may raise either.
        for (const auto& each : shuxing::kAll)
            numbers[std::string(each.name)] = each.In(*unit.hero->HShuXingObj) + each.In(*unit.hero->HShuXingObj_EWai);
        for (const Held& held : unit.held) numbers[std::string(held.skill->SName)] = held.skill->SValue;
        for (const auto& skill : unit.Skills()) numbers[std::string(skill->SName)] = skill->SValue;
        return numbers;
    }

    void ExpectAsTold(const char* after) {
        SCOPED_TRACE(after);
        const std::string sheet = GetZhuangBeiShowMsg(piece);
        const auto tells = [&](const std::string& line) { return sheet.find(line) != sheet.npos; };
        const Numbers now = Fight(piece);
        // A step that changes nothing in battle fails here, so call this once for each real
        // change. The first time last is still empty.
        EXPECT_NE(now, last);
        last = now;
        for (const auto& told : GetBeiDongListFromZhuangBei(piece)) {
            EXPECT_TRUE(tells(SkillManager::GetSkill_SkillBeiDongShowName(*told, true))) << told->SName;
            // At least the value told, as the hero may have more of the same passive from
            // elsewhere. If it is missing altogether, at throws and the test fails.
            EXPECT_GE(now.at(std::string(told->SName)), told->SValue) << told->SName;
        }
        for (const auto& told : GetZhuDongListFromZhuangBei(piece)) {
            EXPECT_TRUE(tells(told->SName)) << told->SName;
            EXPECT_TRUE(now.contains(std::string(told->SName))) << told->SName;
        }
        // Passives add to attributes in ways of their own: without them there is what the sheet lists.
        const auto plain = CloneGoodsObj(piece);
        // Affixes, enchantment, the combined skill and the stones are taken off the clone. This
        // relies on the clone having its own GZhuangBeiMsg; a shared one would strip the piece
        // under test.
        plain->GZhuangBeiMsg->GCiZhuiStr = plain->GZhuangBeiMsg->GCiZhuiStr_FuMo = "";
        plain->GZhuangBeiMsg->GKongWeiZuHeSkill = "";
        plain->GZhuangBeiMsg->GKongWeiList.clear();
        for (const auto& [name, value] : Fight(plain)) {
            const float gain = value - bare.at(name);
            // Works both ways: a gain that the sheet leaves out fails, and so does an attribute
            // listed without a gain.
            EXPECT_EQ(tells(Str("\n", name, "：")), gain > 0) << name;
            EXPECT_TRUE(tells(GetShuXingShowMsg(name, gain, ""))) << name << gain;
        }
    }

    // --- What is done ---

    void Gather(const char* ore, int count) {
        // The ore itself serves as the place to gather at. Trips go on until there is enough, and
        // whatever else is found is left behind; a place that never yields the ore would keep this
        // running.
        const auto place = Goods_BaseManager::CreateGoodsBaseByName_base(ore);
        while (GetGoodsCountByName(ore) < count)
            for (const auto& found : CaiJiManager::GetCaiJiList(place, hero->HZhuanYeLevel))
                if (found->GName == ore) AddGoodsOne(found);
    }

    // Ore is gathered, everything else lies there; once there is a piece of each quality, the best one stays.
    void Make() {
        const auto& [recipe, ore, other, enchantment, wish] = GetParam();
        Give(other, 900);
        // Sorted by quality, so the loop at the end finishes with the best piece, which stays in
        // piece for the steps that follow.
        std::map<int, Ref<Goods>> made;
        while (made.size() < 4) {
            // Energy and ore are filled up before each round of ten, since there is no telling how
            // many rounds it takes to see all four qualities.
            hero->HJingLi = 100;
            Gather(ore, 200);
            ASSERT_EQ(ZhiZaoGoods({PeiFangCatalogue::CreatePeiFangModelObjByName(recipe), 10}).Do(), "");
            // The first piece of each quality is kept. One kept in an earlier round is met again
            // here and is equal to its entry, so it stays; any other of that quality is removed
            // from the bag.
            for (const auto& gObj : GetBaoGuoList(IsFreeZhuangBei))
                if (made.try_emplace(gObj->GPinZhi, gObj).first->second != gObj)
                    std::erase(currCunDang.list_goods_baoguo, gObj);
        }
        // Neighbouring qualities must also differ in battle, as each is compared with the one
        // before.
        for (const auto& [quality, gObj] : made) {
            piece = gObj;
            ExpectAsTold("making");
        }
    }

    // Skills into weapons, colours into armour, until they work together.
    void SetStones() {
        const auto opener = Give("开孔石");
        // Refers to the list inside the piece, so sockets opened by the loop below show up here at
        // once.
        auto& sockets = piece->GZhuangBeiMsg->GKongWeiList;
        while (sockets.size() < 6) ASSERT_EQ(DoKaiKong(piece->GId, opener->GId).Do(), "");
        for (size_t i = 0; i < sockets.size(); ++i) {
            const Text kind = sockets[i]->KType;
            // A skill stone goes into the first socket only; further sockets for skills stay
            // empty.
            if (i > 0 && kind == "技能") continue;
            // The stone must fit the kind of socket: a skill, a support for it, or a red gem for
            // the rest.
            const auto stone = Give(kind == "技能"   ? CreateGoodsObjByJiNengShi("投石", 3)
                                    : kind == "辅助" ? CreateGoodsObjByFuZhuShi("技·增幅", 3)
                                                     : CreateGoodsObjByGNameBase("高级红色宝石", 1));
            ASSERT_EQ(XiangQianBaoShi(piece->GId, int(i), stone->GId).Do(), "");
            ExpectAsTold("a stone");
            // Ends with the first support stone or the first combined skill. If all six sockets
            // are passed without either, the test fails below.
            if (kind == "辅助" || !GetZuHeSkillByXiangQian(sockets).empty()) return;
        }
        FAIL() << "nothing works together";
    }

    void Change() {
        for (const char* name : {"魔能替换装置", "灵气水晶", "灵魂之尘", "魔法精华", "烈焰魔石"}) Give(name);
        AddGoodsCiZhui("魔力波动");
        // Swaps the last affix that may be changed, so the piece needs at least one; the best
        // quality kept by Make must have it.
        ASSERT_EQ(DoReplaceCiZhui(piece->GId, GetGaiZaoCiZhui(*piece).back()->SName, "魔力波动").Do(), "");
        ExpectAsTold("another affix");
        ASSERT_EQ(DoUpdateFuMo(piece->GId, PeiFangCatalogue::CreatePeiFangModelObjByName(GetParam().enchantment)).Do(),
                  "");
        ExpectAsTold("an enchantment");
        for (int i = 0; i < 10; ++i) {
            // Asked again each time, because every reforging changes which attributes are left to
            // choose from.
            const auto attributes = GetGaiZaoShuXing(*piece);
            if (attributes.empty()) break;  // what came of them can't be reforged again
            ASSERT_EQ(ChongZhiShuXing(piece->GId, attributes.begin()->first).Do(), "");
            ExpectAsTold("reforging");
        }

        const List<Text> fixed = GetZhuangBeiZhuShuXingNameList(*piece);
        Text loose;
        // Finds an attribute that isn't one of the main ones; with several, the last is taken.
        for (const auto& [name, value] : GetZhuangBeiShuDingDicList(*piece))
            if (!fixed.Contains(name)) loose = name;
        // The wish for 9999 is meant never to come true, so rolling doesn't stop early and uses up
        // all 50.
        const auto rolls = New<ShuaXin>({.gId = piece->GId,
                                         .name = loose,
                                         .candidates = GetCanGetShuXingList(*piece),
                                         .most = 50,
                                         .wanted = {{GetParam().wish, 9999}}});
        ASSERT_EQ(ShuaXinShuXing(rolls).Do(), "");
        EXPECT_EQ(rolls->rolled.size(), 50u);
        ExpectAsTold("fifty rolls");
    }

    Ref<Hero_save> hero;
    Ref<Goods> piece;
    // bare holds the numbers without the piece, last those after the latest step.
    Numbers bare, last;
};

// A failed ASSERT leaves only the helper it stands in. The wrapper ends the whole test, so later
// steps don't work on a half-finished piece.
TEST_P(OnePiece, FightsAsItsSheetTellsAllItsLife) {
    ASSERT_NO_FATAL_FAILURE(Make());
    ASSERT_NO_FATAL_FAILURE(SetStones());
    ASSERT_NO_FATAL_FAILURE(Change());
    ASSERT_EQ(FenJie({piece}).Do(), "");
    // The test still holds the piece, so its id can be read though it is gone from the bag.
    EXPECT_FALSE(GetGoodsObjById(piece->GId));
    EXPECT_GT(GetGoodsCountByName("粉尘"), 0);
}

INSTANTIATE_TEST_SUITE_P(, OnePiece,
                         testing::Values(Life{"军用长剑7", "黑曜母矿", "龙皮", "附魔·初级物伤增强", "暴击"},
                                         Life{"军用板甲7", "黑曜母矿", "恶魔布", "附魔·初级护甲增强", "闪避"}));

}  // namespace
