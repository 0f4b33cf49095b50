#include "main/Program.h"

#include <memory>

#include "battle/run/ZhongDuan.h"
#include "core/AppPauseHandler.h"
#include "core/CunDangManager.h"
#include "core/ErrorLog.h"
#include "core/Journal.h"
#include "core/Random.h"
#include "engine/Handler.h"
#include "engine/Input.h"
#include "engine/Layout.h"
#include "engine/Log.h"
#include "engine/Picture.h"
#include "engine/Sound.h"
#include "engine/Stage.h"
#include "engine/System.h"
#include "game/SlotLoading.h"
#include "game/player/GuaJi.h"
#include "ui/framework/Shows.h"
#include "ui/framework/dialogs/Image_content_background.h"
#include "ui/framework/dialogs/Panel_showMessage.h"
#include "ui/look/Look.h"
#include "ui/panels/begin/Panel_ERROR.h"

namespace {
// What goes on in memory alone, as the last handler that ended well left it.
ZhongDuan ongoing;

// Over whatever scene is shown.
void TellOfUndoing(const std::string& settled, bool isReplaced) {
    Object* form = Stage::Root().Find(Stage::SceneName() + "/Panel_showMessage");
    if (!form) return;
    form->SetActive(true);
    const std::string rest = settled.empty() ? "一切都和那之前一样，什么也没有少。" : "\n\n" + settled;
    form->Get<Panel_showMessage>().LoadMessageShow(
        isReplaced ? "存档的文件夹里换了一份存档，刚才那一步没有做成。" : "刚才那一步出了差错，没有做成。" + rest,
        "没有做成");
}

// The slot is read as it was before the step that failed, and play goes on at the hub. Where that fails again at once,
// the start screen is as far as one gets.
void GoOnAfterUndoing(bool isReplaced) {
    constexpr double kAtOnce = 3;
    static double last = -kAtOnce;
    const bool isAgain = Stage::RealTime() - std::exchange(last, Stage::RealTime()) < kAtOnce;
    std::string scene = isAgain || Stage::SceneName() == "Begin" ? "Begin" : "Main";
    if (CunDangManager::currCunDangName.empty()) return;
    GuaJi::Stop();
    if (isReplaced) ongoing = {};  // it began in the other copy
    try {
        ReadCunDangData(CunDangManager::currCunDangName);
    } catch (const std::exception& error) {
        Log::Error(error.what());
        CunDangManager::Leave();
        scene = "Begin";
    }
    const auto settled = std::make_shared<std::string>();
    if (!CunDangManager::currCunDangName.empty())
        Handler::Afterwards([settled, broken = ongoing] { *settled = broken.JieSuan(); });
    Stage::LoadScene(scene);
    Handler::Afterwards([=] { TellOfUndoing(*settled, isReplaced); });
}
}  // namespace

Program::Program(const Options& options) : seed(options.Number("--seed")) {
    if (const auto folder = options.Value("--saves")) saves = *folder;
    if (const auto name = options.Value("--scene")) scene = *name;
}

void Program::Start() const {
    const std::filesystem::path& folder = System::ProgramFolder();
    System::SetVersion(LUTUAN_VERSION);
    if (saves) System::SetSaveFolder(*saves);
    if (seed) Random::Rules().SetSeed(*seed);
    std::string refusal;
    ErrorLog::Start();
    try {
        Journal::Open(System::SaveFolder());
    } catch (const std::exception& error) { refusal = error.what(); }
    Handler::AfterEach("save", [](bool well) {
        CunDangManager::EndHandler(well);
        ongoing = ZhongDuan::Now();
    });
    CunDangManager::onUndone = GoOnAfterUndoing;
    AppPauseHandler::Start();
    Input::onEscape = CloseTopmost;
    Pictures::AddFolder(folder / "assets");
    Look::Start();
    Shown::Start();
    Sound::AddFolder(folder / "assets");
    Layout::AddFolder(folder / "layouts");
    if (refusal.empty()) return Stage::LoadScene(scene);
    Log::Warning(refusal);
    Stage::LoadScene("Refused");
    Stage::Root().Get<Panel_ERROR>("Refused/Panel_ERROR").LoadERROR(refusal);
}

void Program::End() const {
    // What the disk had refused is tried a last time. There is nothing else left on the start screen, where the player
    // may have put another copy in the slot's place.
    if (Stage::SceneName() == "Begin") CunDangManager::Commit();
    else CunDangManager::CommitAll();
    Journal::Settle();  // or it would do again, in a folder that the player copies back, what came after the copy
    if (const std::string& refusal = CunDangManager::Refusal(); !refusal.empty()) throw std::runtime_error(refusal);
}
