#include "core/SimpleTimer.h"

#include <utility>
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
    // From the last to the first; battles rely on this order. A task may add others or clear all.
    void OnFrame(float) override {
        for (size_t i = timers.size(); i-- > 0;) {
            if (i >= timers.size() || timers[i].clock() < timers[i].executeTime) continue;
            const TimerTask due = std::exchange(timers[i], timers.back());
            timers.pop_back();
            Handler::Run("SimpleTimer 执行回调出错", due.action);
        }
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
void SimpleTimer::Delay(const Owner& owner, std::function<void()> action, float delay) {
    Delay(
        [life = std::weak_ptr(owner.life), action = std::move(action)] {
            if (!life.expired()) action();
        },
        delay);
}
void SimpleTimer::DelayUnscaled(std::function<void()> action, float delay) {
    Add(std::move(action), Stage::RealTime, delay);
}
void SimpleTimer::ClearAll() { timers.clear(); }
