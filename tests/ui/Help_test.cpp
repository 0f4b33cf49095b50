// What newcomers ask, and what is new.
#include <fstream>
#include <iterator>

#include "core/CunDangManager.h"
#include "core/Journal.h"
#include "core/MyTool.h"
#include "engine/InputField.h"
#include "engine/Search.h"
#include "ui/AtHub.h"
#include "ui/panels/settings/Panel_GengXinLog.h"
#include "ui/panels/settings/Panel_XinShouWenTi.h"

namespace {

class Help : public AtHub {
protected:
    static constexpr const char *kQuestions = "Panel_XinShouWenTi", *kLog = "Panel_GengXinLog";
    static Object& Rows(const char* panel) { return In(panel, "Scroll View/Viewport/Content"); }
    static bool IsOpen(const char* panel) { return Stage::Root().Child(Str("Main/", panel)).IsActive(); }
    static void Search(const char* key) {
        Tap(In(kQuestions, "Image_key"));
        In("Panel_GetInputMsg", "comInputField").Get<InputField>().SetText(key);
        Tap(In("Panel_GetInputMsg", "comButton2"));
    }
};

TEST_F(Help, QuestionsAreFoundByTitleAndSearchWords) {
    Come("晨钟城").Open<Panel_XinShouWenTi>().LoadXinShouWenTi();
    Pass(1);
    EXPECT_EQ(Rows(kQuestions).Children().size(), 16u);
    for (const auto& [key, found] : {std::pair{"抓人", 1u}, {"战士", 1u}, {"随从", 3u}, {"精力", 0u}}) {
        Search(key);
        EXPECT_EQ(Rows(kQuestions).Children().size(), found) << key;
    }
    Tap(In(kQuestions, "Image_chongzhi"));
    EXPECT_EQ(Rows(kQuestions).Children().size(), 16u);
}

TEST_F(Help, TheLogOpensByItselfOnceForEachVersion) {
    UserManager::SaveUserSet(Setting::更新日志标记, "0.9");
    UserManager::SaveUserSet(Setting::是否显示新手说明, "关闭");  // the log waits until they are read
    Come("晨钟城");
    Pass(2);
    EXPECT_TRUE(IsOpen(kLog));
    Come("晨钟城");
    Pass(2);
    EXPECT_FALSE(IsOpen(kLog));
}

TEST_F(Help, TheNewestVersionComesFirstAndTheLastOneReadStays) {
    Panel_Main& hub = Come("晨钟城");
    const auto open = [&] {
        hub.Open<Panel_GengXinLog>().LoadGengXinLog();
        Pass(1);
        return MyTool::RemoveStripHtml(
            In(kLog, "comScrollText_withborder/comScrollText/Viewport/Content").Get<Label>().Text());
    };
    EXPECT_TRUE(open().starts_with("版本号：2.45\n"));
    Tap(In(kLog, "com_FenYe_prefab/comButton_end"));
    for (const auto& cell : Rows(kLog).Children()) EXPECT_FALSE(cell->Child("Image_select").IsActive());
    Tap(*Rows(kLog).Children().back());
    Stage::Root().Child("Main/Panel_GengXinLog").SetActive(false);
    EXPECT_TRUE(open().starts_with("版本号：2.30\n"));
    EXPECT_TRUE(Rows(kLog).Children().back()->Child("Image_select").IsActive());
}

TEST_F(Help, AnOldProgramLeavesANewerSlotAsItIs) {
    Come("晨钟城");
    UserManager::SaveUserSet(Setting::当前版本号, "99999999");
    const auto read = [] {
        Journal::Settle();
        std::map<std::filesystem::path, std::string> files;
        for (const auto& each : std::filesystem::recursive_directory_iterator(Journal::Folder() / "cundang1"))
            if (each.is_regular_file()) {
                std::ifstream file(each.path(), std::ios::binary);
                files[each.path()] = {std::istreambuf_iterator(file), {}};
            }
        return files;
    };
    EXPECT_EQ(CunDangManager::Commit(), "");
    const auto stored = read();
    EXPECT_FALSE(stored.empty());
    CunDangManager::Leave();
    Stage::LoadScene("Begin");
    Pass(1);
    Tap(*FindShown("one_cundang_prefab1/Image_begin"));
    EXPECT_TRUE(FindShown("Panel_ERROR"));
    EXPECT_EQ(CunDangManager::Commit(), "");
    EXPECT_EQ(read(), stored);
}

}  // namespace
