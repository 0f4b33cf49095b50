#include "core/SimpleTimer.h"

#include <vector>

#include "engine/Component.h"
#include "engine/Handler.h"
#include "engine/Stage.h"

namespace {

struct TimerTask {
    std::function<void()> action;
    double (*clock)();
    double executeTime;
};
std::vector<TimerTask> timers;

class Poll : public Component {
public:
    void OnFrame(float) override {
        std::vector<TimerTask> due;
        std::erase_if(timers, [&](TimerTask& task) {
            if (task.clock() < task.executeTime) return false;
            due.push_back(std::move(task));
            return true;
        });
        for (const TimerTask& task : due) Handler::Run("SimpleTimer 执行回调出错", task.action);
    }
};

void Add(std::function<void()> action, double (*clock)(), float delay) {
    if (action) timers.push_back({std::move(action), clock, clock() + delay});
}

}  // namespace

void SimpleTimer::Start() {
    Object& object = Stage::Root().AddChild("SimpleTimer");
    object.Add<Poll>();
    Stage::KeepOnLoad(object);
}
void SimpleTimer::Delay(std::function<void()> action, float delay) { Add(std::move(action), Stage::GameTime, delay); }
void SimpleTimer::DelayUnscaled(std::function<void()> action, float delay) {
    Add(std::move(action), Stage::RealTime, delay);
}
void SimpleTimer::ClearAll() { timers.clear(); }
