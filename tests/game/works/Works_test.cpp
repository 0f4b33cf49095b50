#include "catalogues/GuanQiaCatalogue.h"
#include "catalogues/WorkTables.h"
#include "game/Slot.h"
#include "game/works/Work_BaseManager.h"
#include "model/Work.h"

namespace {

class Works : public Slot {
protected:
    Works() {
        currCunDang.currUserObj->UHeroName = "阿拾";
        currCunDang.currUserObj->UZhenYing = "联盟";
    }
    static Ref<Work> Create(std::string_view name) { return Work_BaseManager::GetInstrance().CreateWorkByName(name); }
};

}  // namespace

TEST(WorkNeeds, AreReadFromOneText) {
    const auto needs = ReadNeeds("鼠尾*5:偷麦硕鼠|坡顶寒鸦@60,麻袋");
    ASSERT_EQ(needs.size(), 2u);
    EXPECT_EQ(needs[0].what, "鼠尾");
    EXPECT_EQ(needs[0].source, "偷麦硕鼠|坡顶寒鸦");
    EXPECT_EQ(needs[0].count, 5);
    EXPECT_EQ(needs[0].chance, 60);
    EXPECT_EQ(needs[1].what, "麻袋");
    EXPECT_EQ(needs[1].count, 1);
    EXPECT_EQ(needs[1].chance, 100);
}

TEST_F(Works, AreToldAskedForAndPaid) {
    const auto work = Create("磨坊里的影子");
    ASSERT_TRUE(work);
    EXPECT_FALSE(work->WFromQuYu.empty());
    EXPECT_EQ(work->WToNPC, work->WFromNPC);
    EXPECT_EQ(work->WFromShiLi, "晨钟城");
    EXPECT_NE(work->WDesc.find("阿拾"), Text::npos);
    ASSERT_EQ(work->WList_Goods.size(), 1u);
    EXPECT_EQ(work->WList_Goods[0]->JiShaGuaiWuName, "“筛子”阿六");
    EXPECT_TRUE(work->WList_JiSha.IsNull());
    EXPECT_TRUE(GuanQiaCatalogue::CreateGuanQiaByName(work->WGuanQiaName, 0));
    EXPECT_EQ(work->WJiangLiObj->WGoods.size(), 1u);

    EXPECT_NE(Create("磨坊里的影子")->Id, work->Id);
    for (const char* name : {"", "磨坊里的影子 ", "没有这个任务"}) EXPECT_FALSE(Create(name)) << name;
}

TEST_F(Works, PayByLevelAndDifficulty) {
    auto& works = Work_BaseManager::GetInstrance();
    for (int i = 0; i < 50; ++i) {
        const int money = works.GetWorkMoney(37, 1, 1.5f), fame = works.GetWorkShengWang(37, 1, 1);
        EXPECT_TRUE(money >= 646 && money <= 808) << money;
        EXPECT_TRUE(fame >= 21 && fame <= 26) << fame;
    }
}
