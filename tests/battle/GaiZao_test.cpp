// What the sheet of a piece of equipment says is what its wearer fights with, whatever was done to it.
#include "battle/Fire.h"
#include "battle/run/KaiZhan.h"
#include "core/Random.h"
#include "game/Slot.h"
#include "game/goods/GoodsCiZhui.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsFuMo.h"
#include "game/goods/GoodsGaiZao.h"
#include "game/goods/GoodsSkills.h"
#include "game/goods/GoodsZhuangBei.h"
#include "game/goods/ZhuangBeiMsg.h"
#include "game/heroes/FireFangAnManager.h"
#include "game/heroes/HeroRoster.h"
#include "game/player/UserManager.h"
#include "game/player/UserSettings.h"
#include "model/Goods.h"
#include "model/Hero.h"
#include "model/Hero_save.h"
#include "model/ShuXing.h"
#include "model/Skill.h"
#include "model/TanSuo.h"
#include "model/User.h"

namespace {

class Worn : public Slot {
protected:
    Worn() {
        Random::Rules().SetSeed(5);
        currCunDang.currUserObj = nullptr;
        UserManager::ReadUserSetList();
        FireFangAnManager::ReadFireFangAnList();
        UserManager::CreateUserObj("联盟", "人类", "人类战士", "人型1", "沈小满");
        currCunDang.currUserObj->UMoney = 1000000;
        sword = GoodsManager::CreateZhuangBeiByTiaoJian("制式长剑5", {.gPinZhi = 4});
        sword->GPosition = "0";
        sword->GZhuangBeiMsg->GCiZhuiStr = "攻击流血_2,行动调度_2";  // neither adds to an attribute
        currCunDang.list_goods_baoguo = {sword, GoodsManager::CreateGoodsObjByGNameBase("灵气水晶", 5)};
    }
    // The hero's attributes as a battle begins.
    OrderedMap<int> Fight() {
        FireView nobody;
        const Fire fire(*KaiZhan::CreateRun("任务_磨坊里的影子"), 1, nobody);
        const Unit& hero = *fire.board.Getone_hero_prefabById(HeroManager::GetHeroSaveZhuJue()->HId);
        OrderedMap<int> values;
        for (const auto& each : shuxing::kAll)
            if (each.inBattle) values[each.name] = hero[*each.inBattle];
        passives.clear();
        for (const Held& held : hero.held) passives += held.skill->SName + " ";
        return values;
    }
    void PutOn() { sword->GPosition = HeroManager::GetHeroSaveZhuJue()->HId; }
    // The hero fights with what he has by himself, what the sword's sheet says, and this.
    void ExpectSheet(const OrderedMap<int>& more = {}) {
        auto expected = Fight();
        const auto sheet = GoodsManager::GetZhuangBeiShuDingDicList(*sword);
        for (const auto& each : shuxing::kAll) {
            if (!each.inBattle) continue;
            int& value = expected[each.name];
            for (const auto* part : {&sheet, &more})
                if (const int* added = part->Find(each.name)) value += *added;
            if (each.most > 0) value = std::min(value, each.most);
        }
        PutOn();
        EXPECT_EQ(Show(Fight()), Show(expected));
        sword->GPosition = "0";
    }
    static std::string Show(const OrderedMap<int>& values) {
        std::string text;
        for (const auto& [name, value] : values) text += Str(name, value, " ");
        return text;
    }

    Ref<Goods> sword;
    std::string passives;  // that he began the last battle with
};

TEST_F(Worn, EveryReforgedAttributeCounts) {
    for (int i = 0; i < 10; ++i)
        for (const char* name : {"血量", "护甲", "暴击"}) {
            *sword->GZhuangBeiMsg->GFuJiaShuXing = {.HXue = 50, .HHuJia = 9, .HBaoJi = 3};
            ASSERT_EQ(GoodsManager::ChongZhiShuXing(sword->GId, name).Do(), "");
            ExpectSheet();
        }
}

TEST_F(Worn, AnEnchantmentCountsAndAnAffixActs) {
    ASSERT_EQ(GoodsManager::DoUpdateFuMo(sword->GId, New<PeiFangModel>({.PFuJiaMsg = "附魔·物伤增强_2"})).Do(), "");
    EXPECT_NE(GoodsManager::GetZhuangBeiShowMsg(sword).find("附魔·物伤增强2"), std::string::npos);
    ExpectSheet({{"物伤", 20}});

    const auto old = GoodsManager::GetGaiZaoCiZhui(*sword)[0];
    const Text fresh = GoodsManager::GetChongZhiCiZhuiList(*sword, *old)[0]->SName;
    GoodsManager::ReplaceCiZhui(*sword, *old, fresh);
    PutOn();
    Fight();
    EXPECT_NE(passives.find(fresh), std::string::npos) << fresh;
    EXPECT_EQ(passives.find("攻击流血"), std::string::npos);
}

}  // namespace
