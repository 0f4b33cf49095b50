#include "core/AppPauseHandler.h"

#include "engine/Log.h"
#include "engine/Sound.h"
#include "engine/Stage.h"
#include "engine/System.h"

namespace {

bool isAway = false;
float scaleBefore = 1;  // a game that stood still before does so afterwards

void OnBackground(bool away) {
    if (away == isAway) return;
    isAway = away;
    Log::Info(away ? "游戏进入后台，开始暂停处理" : "游戏返回前台，开始恢复处理");
    if (away) scaleBefore = Stage::TimeScale();
    Stage::SetTimeScale(away ? 0 : scaleBefore);
    Sound::PauseAll(away);
}

}  // namespace

void AppPauseHandler::Start() { System::OnBackground("AppPauseHandler", OnBackground); }
