#include "main/Program.h"

#include "core/AppPauseHandler.h"
#include "core/CunDangManager.h"
#include "core/ErrorLog.h"
#include "core/Journal.h"
#include "core/Random.h"
#include "core/SimpleTimer.h"
#include "engine/Handler.h"
#include "engine/Layout.h"
#include "engine/Picture.h"
#include "engine/Sound.h"
#include "engine/Stage.h"
#include "engine/System.h"
#include "ui/look/StandIns.h"

void Program::Start() const {
    const std::filesystem::path root = LUTUAN_ROOT;
    System::SetVersion(LUTUAN_VERSION);
    if (saves) System::SetSaveFolder(*saves);
    if (seed) Random::Rules().SetSeed(*seed);
    Journal::Open(System::SaveFolder());
    Handler::AfterEach("save", CunDangManager::Commit);
    ErrorLog::Start();
    SimpleTimer::Start();
    AppPauseHandler::Start();
    Pictures::AddFolder(root / "assets");
    Pictures::SetStandIn(DrawStandIn);
    Sound::AddFolder(root / "assets");
    Layout::AddFolder(root / "src" / "ui");
    Stage::LoadScene("Begin");
}
