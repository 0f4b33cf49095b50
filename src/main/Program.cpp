#include "main/Program.h"

#include <charconv>
#include <stdexcept>

#include "core/AppPauseHandler.h"
#include "core/CunDangManager.h"
#include "core/ErrorLog.h"
#include "core/Journal.h"
#include "core/Random.h"
#include "core/SimpleTimer.h"
#include "engine/Handler.h"
#include "engine/Layout.h"
#include "engine/Log.h"
#include "engine/Picture.h"
#include "engine/Sound.h"
#include "engine/Stage.h"
#include "engine/System.h"
#include "ui/framework/dialogs/Panel_showMessage.h"
#include "ui/look/Look.h"
#include "ui/panels/begin/Panel_ERROR.h"

namespace {
uint32_t Number(const std::string& text) {
    uint32_t number = 0;
    const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), number);
    if (error != std::errc() || end != text.data() + text.size())
        throw std::runtime_error("--seed needs a whole number, not \"" + text + "\"");
    return number;
}

// Over whatever scene is shown.
void TellRefusal(const std::string& message) {
    Object* form = Stage::Root().Find(Stage::SceneName() + "/Panel_showMessage");
    if (!form) return;
    form->SetActive(true);
    form->Get<Panel_showMessage>().LoadMessageShow(
        message + "\n可以继续游戏：磁盘能写入时，会连同之后的变化一起保存。在那之前退出，就会丢失没有保存的部分。",
        "存档没有保存");
}
}  // namespace

std::vector<std::string> Program::Read(int count, char** words) {
    std::vector<std::string> others;
    for (int i = 1; i < count; ++i) {
        const std::string word = words[i];
        if (!word.starts_with("--")) {
            others.push_back(word);
            continue;
        }
        if (word != "--saves" && word != "--seed" && word != "--scene")
            throw std::runtime_error("there is no option " + word);
        if (++i == count) throw std::runtime_error(word + " needs a value");
        if (word == "--saves") saves = words[i];
        if (word == "--seed") seed = Number(words[i]);
        if (word == "--scene") scene = words[i];
    }
    return others;
}

void Program::Start() const {
    const std::filesystem::path root = LUTUAN_ROOT;
    System::SetVersion(LUTUAN_VERSION);
    if (saves) System::SetSaveFolder(*saves);
    if (seed) Random::Rules().SetSeed(*seed);
    std::string refusal;
    try {
        Journal::Open(System::SaveFolder());
        ErrorLog::Start();
    } catch (const std::exception& error) { refusal = error.what(); }
    Handler::AfterEach("save", CunDangManager::CommitNews);
    CunDangManager::onRefused = TellRefusal;
    SimpleTimer::Start();
    AppPauseHandler::Start();
    Pictures::AddFolder(root / "assets");
    Look::Start();
    Sound::AddFolder(root / "assets");
    Layout::AddFolder(root / "src" / "ui");
    if (refusal.empty()) return Stage::LoadScene(scene);
    Log::Warning(refusal);
    Stage::LoadScene("Refused");
    Stage::Root().Get<Panel_ERROR>("Refused/Panel_ERROR").LoadERROR(refusal);
}
