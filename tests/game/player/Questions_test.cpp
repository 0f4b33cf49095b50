// What newcomers are told is what the rules say.
#include <algorithm>

#include "catalogues/MapTables.h"
#include "catalogues/PlayerTables.h"
#include "catalogues/QuYuTables.h"
#include "game/Slot.h"
#include "game/heroes/HeroZuoQi.h"
#include "game/player/UserManager.h"
#include "game/world/ChuanSongManager.h"

namespace {

class Questions : public Slot {
protected:
    static std::string Answer(std::string_view word) {
        std::string answer;
        for (const QuestionRow& row : tables::questions.Rows())
            if (row.title.find(word) != row.title.npos) answer.append(row.text).append("\n");
        return answer;
    }
    static void Tells(std::string_view question, std::initializer_list<std::string> facts) {
        const std::string answer = Answer(question);
        for (const std::string& fact : facts) EXPECT_NE(answer.find(fact), answer.npos) << fact << " in " << answer;
    }
};

TEST_F(Questions, FaresAreThoseThatArePaid) {
    currCunDang.currUserObj->ULevel_jindu = 30;
    const auto fare = [](std::string_view way) { return Str(ChuanSongManager::ChePiao(way).gold, " 金币"); };
    Tells("传送", {"来回，每次 " + fare("地精传送装置"), "票价 " + fare("地铁"), "主城，" + fare("主城传送"),
                   Str("每站 ", ChuanSongManager::FeiXingPiao(1).gold, " 金币，每名队员 ",
                       ChuanSongManager::kFeiXingJingLi, " 点精力")});
    EXPECT_EQ(fare("地铁"), fare("飞艇"));
    currCunDang.currUserObj->ULevel_jindu = 29;
    EXPECT_EQ(ChuanSongManager::ChePiao("主城传送").gold, 0);
}

TEST_F(Questions, ShipsLeaveWhereItSays) {
    for (const RouteRow& row : tables::routes.FindAll("船")) Tells("传送", {Str(row.a, "和", row.b)});
}

TEST_F(Questions, MountsAreSoldWhereItSays) {
    int sellers = 0;
    for (const ServiceRow& row : tables::services.Rows()) {
        if (row.service != "卖坐骑") continue;
        const ResidentRow& seller = *std::ranges::find(tables::residents.Rows(), row.name, &ResidentRow::name);
        Tells("马商", {Str(++sellers, "、", seller.region, seller.building, "的", row.name, "，卖", row.goods)});
    }
    EXPECT_EQ(sellers, 8);
}

TEST_F(Questions, NumbersAreThoseOfTheRules) {
    Tells("驯服野兽", {Str(HeroManager::KaiShiPeiYang("").gold, " 金币"), Str(HeroManager::kWeiShi, " 顿")});
    Tells("领导力", {Str("起初是 ", UserManager::GetMaxLingDaoLi())});
}

}  // namespace
