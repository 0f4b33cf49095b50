#include "model/ZhenFa.h"

#include "core/CunDangManager.h"
#include "game/Slot.h"
#include "game/player/UserSettings.h"
#include "game/skills/ZhenFaManager.h"

namespace {

class Formations : public Slot {
protected:
    Formations() {
        UserManager::ReadUserSetList();
        CunDangManager::ReadList<&CunDang::list_zhenfa>();
        currCunDang.currUserObj->ULevel_jindu = 30;
        currCunDang.currUserObj->UMoney = 6000;
    }
};

TEST_F(Formations, AreBoughtOnceAndOnlyByThoseWhoCanPay) {
    EXPECT_EQ(ZhenFaManager::GouMaiTongYongZhenFa("二阶通用阵法", 2, 5000).Do(), "");
    EXPECT_EQ(currCunDang.currUserObj->UMoney, 1000);
    const ZhenFa& bought = *currCunDang.list_zhenfa[0];
    EXPECT_EQ(bought.ZShuXingName_fu, "物伤");
    EXPECT_GT(bought.ZShuXing_fu, 0);
    EXPECT_EQ(bought.ZShuXing_ciyao, 0);
    EXPECT_EQ(bought.ZSkillName1, "幻影杀手");

    EXPECT_TRUE(ZhenFaManager::GouMaiTongYongZhenFa("二阶通用阵法", 2, 5000).Do().starts_with("已经拥有阵法"));
    EXPECT_TRUE(ZhenFaManager::GouMaiTongYongZhenFa("三阶通用阵法", 3, 20000).Do().starts_with("钱不够"));
    currCunDang.currUserObj->ULevel_jindu = 29;
    EXPECT_EQ(ZhenFaManager::GouMaiTongYongZhenFa("一阶通用阵法", 1, 1000).Do(), "需要主角升到30级或以上");
    EXPECT_EQ(currCunDang.currUserObj->UMoney, 1000);
}

TEST_F(Formations, ANewRollTellsWhatItChanged) {
    ZhenFaManager::AddZhenFa(New<ZhenFa>({.ZId = "a",
                                          .ZName = "雁行",
                                          .ZShuXingName_zhu = "血量",
                                          .ZShuXing_zhu = 10,
                                          .ZSkillName1 = "连击",
                                          .ZLevel = 1,
                                          .ZPinJie = 4,
                                          .ZQianLi = 0.1f}));
    const ZhenFa fresh = {.ZShuXing_zhu = 7, .ZSkillName2 = "破盾", .ZQianLi = 0.12f};
    const std::string report = ZhenFaManager::ChongZhiZhenFa("a", fresh);
    for (const char* part : {"血量：<color=red>-3", "潜力：<color=#006000>+0.02", "丢失了技能《<color=blue>连击",
                             "新增了技能《<color=blue>破盾"})
        EXPECT_NE(report.find(part), std::string::npos) << part << " in " << report;
    EXPECT_EQ(ZhenFaManager::GetZhenFaObjById("a")->ZShuXing_zhu, 7);
    EXPECT_EQ(ZhenFaManager::GetZhenFaObjById("a")->ZName, "雁行");
}

}  // namespace
