#include "core/Numbers.h"
#include "game/Slot.h"
#include "game/world/ShiLiManager.h"

namespace {

ShiLiManager& Factions() { return ShiLiManager::GetInstrance(); }

class Standing : public Slot {
protected:
    Standing() { Factions().ReadShiLiList(); }
    // Reputation and loyalty of the first faction met, as the save has them.
    static std::string Saved() {
        Reopen();
        Factions().ReadShiLiList();
        if (currCunDang.list_shili.empty()) return "";
        return Str(currCunDang.list_shili[0]->SShengWang, " ", currCunDang.list_shili[0]->SZhongChongDu);
    }
};

TEST_F(Standing, AreMetWhenTheyAreFirstAskedFor) {
    EXPECT_FALSE(Factions().AddShengWangAndZhongChengDian("两头锤", 0, 0, true));
    EXPECT_EQ(Saved(), "");
    for (const char* unknown : {"", "两头锤 ", "三头锤"}) EXPECT_FALSE(Factions().GetShiLiBySName(unknown));
    EXPECT_EQ(Saved(), "");
    EXPECT_EQ(Factions().GetShiLiShengWangBySName("两头锤"), 0);
    EXPECT_EQ(Saved(), "0 0");
    EXPECT_FALSE(currCunDang.list_shili[0]->SDesc.empty());
}

TEST_F(Standing, StandingStaysWithinItsBounds) {
    const struct {
        int shengWang, zhongCheng;
        bool isDone;
        const char* after;
    } cases[] = {
        {5, 30, true, "5 30"},
        {7, -31, false, "5 30"},
        {0, -30, true, "5 0"},
        {999990, 999990, true, "999995 999990"},
        {100, 100, true, "999999 999999"},
        {-1999997, 0, true, "-999998 999999"},
        {-100, 0, true, "-999999 999999"},
    };
    for (const auto& [shengWang, zhongCheng, isDone, after] : cases) {
        EXPECT_EQ(Factions().AddShengWangAndZhongChengDian("金鳞号", shengWang, zhongCheng, true), isDone) << after;
        EXPECT_EQ(Saved(), after);
    }
}

TEST_F(Standing, StandingHasNames) {
    const std::pair<int, const char*> cases[] = {{21000, "崇拜"}, {20999, "崇敬"}, {6000, "尊敬"},
                                                 {3000, "友善"},  {2999, "中立"},  {0, "中立"},
                                                 {-3000, "冷淡"}, {-3001, "仇恨"}, {-50000, "仇恨"}};
    for (const auto& [value, name] : cases)
        EXPECT_NE(Factions().GetShengWangShowBySValue(value).find(name), std::string::npos) << value;
    EXPECT_EQ(Factions().GetMinShengWangValueByShengWangShou("崇敬"), 12000);
    EXPECT_EQ(Factions().GetMinShengWangValueByShengWangShou("仇恨"), -36000);
    EXPECT_EQ(Factions().GetMinShengWangValueByShengWangShou("一般"), 0);
}

}  // namespace
