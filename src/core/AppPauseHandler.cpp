#include "core/AppPauseHandler.h"

#include <map>

#include "engine/Log.h"
#include "engine/Sound.h"
#include "engine/Stage.h"
#include "engine/System.h"

namespace {

bool isGamePausedByBackground = false;
float scaleBefore = 1;  // a game that stood still before does so afterwards
std::map<std::string, RoutineHandle> trackedCoroutines;

void OnBackground(bool away) {
    if (away == isGamePausedByBackground) return;
    isGamePausedByBackground = away;
    Log::Info(away ? "游戏进入后台，开始暂停处理" : "游戏返回前台，开始恢复处理");
    if (away) {
        scaleBefore = Stage::TimeScale();
        for (auto& [id, routine] : trackedCoroutines) routine.Stop();
        trackedCoroutines.clear();
    }
    Stage::SetTimeScale(away ? 0 : scaleBefore);
    Sound::PauseAll(away);
}

}  // namespace

void AppPauseHandler::Start() { System::OnBackground("AppPauseHandler", OnBackground); }

void AppPauseHandler::RegisterManagedCoroutine(const std::string& coroutineId, RoutineHandle routine) {
    if (trackedCoroutines.contains(coroutineId)) Log::Warning("协程ID '" + coroutineId + "' 已被注册，将覆盖旧值。");
    trackedCoroutines[coroutineId] = std::move(routine);
}

bool AppPauseHandler::IsGamePausedByBackground() { return isGamePausedByBackground; }
