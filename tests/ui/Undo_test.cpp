// An error in a handler takes all of it back, wherever it comes: memory and disk are as they were before.
#include <fstream>
#include <iterator>
#include <map>

#include "battle/run/KaiZhan.h"
#include "battle/run/PlayRun.h"
#include "core/Journal.h"
#include "engine/Handler.h"
#include "game/SlotLoading.h"
#include "game/heroes/HeroGuYongBing.h"
#include "game/works/WorkManager.h"
#include "game/works/WorkTiJiao.h"
#include "model/Goods.h"
#include "model/Map.h"
#include "model/TanSuo.h"
#include "model/Work.h"
#include "ui/AtHub.h"

namespace {

class Undo : public AtHub {
protected:
    Undo() {
        Come("风车坡");
        currCunDang.currUserObj->UMoney = 100000;
        Change<&CunDang::currUserObj>();
        CunDangManager::Commit();
        ReadCunDangData("cundang1");
        CunDangManager::onUndone = [](bool) { ReadCunDangData("cundang1"); };
        Handler::AfterEach("save", [this](bool well) {
            isDone = well;
            CunDangManager::EndHandler(well);
        });
    }
    ~Undo() override {
        Handler::AfterEach("save", {});
        CunDangManager::onUndone = nullptr;
    }

    static std::map<std::string, std::string> Files() {
        Journal::Settle();
        std::map<std::string, std::string> files;
        for (const auto& entry : std::filesystem::recursive_directory_iterator(Folder())) {
            if (!entry.is_regular_file()) continue;
            std::ifstream file(entry.path());
            files[entry.path()] = {std::istreambuf_iterator(file), {}};
        }
        return files;
    }

    // Its first change fails, then its second …, until nothing does any more.
    void FailAtEachChange(const std::function<void()>& handler) {
        CunDangManager::Commit();
        const auto before = Files();
        for (int n = 1;; ++n) {
            int left = n;
            CunDangManager::onChange = [&] {
                if (--left == 0) throw std::runtime_error("it fails here");
            };
            Random::Rules().SetSeed(7);
            Handler::Run("test", handler);
            CunDangManager::onChange = nullptr;
            CunDangManager::Commit();
            ASSERT_TRUE(isDone || left <= 0) << "it fails by itself";
            if (isDone) {
                EXPECT_GT(n, 2);
                EXPECT_NE(Files(), before);
                return;
            }
            const auto after = Files();
            for (const auto& [path, text] : after) {
                const auto was = before.find(path);
                ASSERT_TRUE(was != before.end() && was->second == text)
                    << "change " << n << " left a trace in " << path;
            }
            ASSERT_EQ(after.size(), before.size());
            ASSERT_EQ(CunDangManager::FindUnsaved(), "") << n;
        }
    }

    bool isDone = false;
};

TEST_F(Undo, OfAPurchase) {
    FailAtEachChange([] {
        const auto offers = HeroManager::GetGuYongBingListByQuYuName("麦溪镇");
        EXPECT_EQ(HeroManager::GuYong(offers.at(0), "麦溪镇").Do(), "");
    });
}

TEST_F(Undo, OfAReward) {
    const Work errand{.Id = "errand",
                      .WSort = "支线",
                      .WType = "运送",
                      .WName = "送信",
                      .WFromShiLi = "晨钟城",
                      .WLevel = 1,
                      .WList_Goods = {New<WorkGoods>({.XGName = "一封信", .XGImgNo = "信件", .XGCount_need = 1})},
                      .WJiangLiObj = New<JiangLiModel>({.JMoney = 100, .JShengWang = 20, .JJingYan_Hero = 500})};
    WorkManager::AddWorkObj(errand);
    const Text id = WorkManager::GetWorkObjByWName("送信")->Id;
    FailAtEachChange([id] {
        List<Ref<GoodsMoveModel>> gained;
        EXPECT_TRUE(WorkManager::TiJiaoWorkObj(id, gained));
    });
}

TEST_F(Undo, OfABattle) {
    const auto& targets = currCunDang.list_QuYuMuBiao;
    const auto isPack = [](const auto& target) { return target->MType == "聚集点"; };
    ASSERT_TRUE(std::ranges::any_of(targets, isPack));
    FailAtEachChange([&] {
        EXPECT_EQ(KaiZhan::DoFire(*std::ranges::find_if(targets, isPack)), "");
        PlayRun(*currCunDang.currTanSuoObj);
    });
}

}  // namespace
