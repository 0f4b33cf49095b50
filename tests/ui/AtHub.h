// The hub of a new company, for tests of what is played there.
#pragma once

#include "core/MyTool.h"
#include "core/Numbers.h"
#include "core/Random.h"
#include "engine/Layout.h"
#include "engine/Stage.h"
#include "engine/System.h"
#include "game/Slot.h"
#include "game/SlotLoading.h"
#include "game/player/UserManager.h"
#include "game/player/UserSettings.h"
#include "ui/panels/main/Panel_Main.h"

class AtHub : public Slot {
protected:
    AtHub() {
        Layout::AddFolder("src/ui");
        static const bool follows = (Shown::Start(), true);
        EXPECT_TRUE(follows);
        ReadCunDangData("cundang1");
        Random::Rules().SetSeed(5);
        UserManager::CreateUserObj("联盟", "人类", "人类战士", "人型1", "沈小满");
        UserManager::SaveUserSet(Setting::探索后自动补给, "关闭");
        UserManager::SaveUserSet(Setting::更新日志标记, System::Version());  // it was read
    }
    ~AtHub() override {
        CunDangManager::onChange = nullptr;  // what a test that threw has left there
        Stage::Reset();
    }

    Panel_Main& Come(const char* region, const char* step = "31") {
        UserManager::SaveUserSet(Setting::新手剧情进度, step);
        UserManager::UpdateUserObj_quyu(region);
        Stage::LoadScene("Main");
        Pass(1);
        return Stage::Root().Get<Panel_Main>("Main/Panel_Main");
    }
    static void Pass(double seconds) {
        for (double passed = 0; passed < seconds; passed += 0.1) Stage::Frame(0.1);
    }
    static void Tap(Object& button) {
        button.Get<Button>().OnTap({});
        Pass(1);
    }
    static Object& Street() {
        return Stage::Root().Child("Main/Panel_Main/Canvas/Image_content/Scroll View/Viewport/Content");
    }
    static Object& In(const char* panel, const char* part) {
        return Stage::Root().Child(Str("Main/", panel, "/Canvas/Image_content/", part));
    }
    static Object& Dialog(const char* part) { return In("Panel_MuBiaoHuDong", part); }
    static std::string Toast() {
        return MyTool::RemoveStripHtml(Stage::Root().Get<Label>("Main/Image_Waring/Canvas/comText").Text());
    }
    static std::string Standing() {
        std::string names;
        for (const auto& cell : Street().Children()) names += cell->Name() + " ";
        return names;
    }
};
