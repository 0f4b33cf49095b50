#include "engine/Tween.h"

#include <algorithm>
#include <cmath>

#include "engine/Handler.h"

struct Tween::Step {
    enum class Kind { Move, Scale, Fade, Turn, Wait, Call } kind;
    float seconds = 0;
    Vec2 distance = {};
    float value = 0;
    std::function<void()> call = nullptr;
    Ease ease = Ease::Out;
    bool snaps = false;
};

struct Tween::Sequence {
    Handle<Object> object;
    std::vector<Step> steps;
    Ease ease = Ease::Out;

    size_t current = 0;
    float passed = 0;  // of the current step
    Vec2 startOffset;  // the object's when the sequence was started
    Vec2 fromOffset;   // and when the current step began
    float fromValue = 0;

    void BeginStep() {
        if (current == steps.size() || !object) return;
        fromOffset = object->Offset();
        const auto kind = steps[current].kind;
        fromValue = kind == Step::Kind::Scale  ? object->Scale()
                    : kind == Step::Kind::Turn ? object->Rotation()
                                               : object->Alpha();
    }

    void Show(const Step& step, float share) const {
        const auto between = [share](float from, float to) { return from + (to - from) * share; };
        switch (step.kind) {
            case Step::Kind::Move: {
                const Vec2 target = startOffset + Vec2{step.distance.x, -step.distance.y};
                const Vec2 offset = {between(fromOffset.x, target.x), between(fromOffset.y, target.y)};
                object->SetOffset(step.snaps ? Vec2{std::round(offset.x), std::round(offset.y)} : offset);
                break;
            }
            case Step::Kind::Scale:
                object->SetScale(between(fromValue, step.value));
                break;
            case Step::Kind::Fade:
                object->SetAlpha(between(fromValue, step.value));
                break;
            case Step::Kind::Turn:
                object->SetRotation(between(fromValue, step.value));
                break;
            case Step::Kind::Wait:
                break;
            case Step::Kind::Call:
                Handler::Run("tween", *object, step.call);
                break;
        }
    }
};

namespace {

float Eased(Ease ease, float t) {
    switch (ease) {
        case Ease::Linear:
            return t;
        case Ease::In:
            return t * t;
        case Ease::Out:
            return 1 - (1 - t) * (1 - t);
    }
    return t;
}

}  // namespace

std::vector<std::shared_ptr<Tween::Sequence>>& Tween::Running() {
    static std::vector<std::shared_ptr<Sequence>> running;
    return running;
}

Tween::Tween(Object& object) : sequence(std::make_shared<Sequence>()) { sequence->object = &object; }

Tween& Tween::Add(Step step) {
    step.ease = sequence->ease;
    sequence->steps.push_back(std::move(step));
    return *this;
}

Tween& Tween::MoveBy(Vec2 distance, float seconds) { return Add({Step::Kind::Move, seconds, distance}); }
Tween& Tween::ScaleTo(float scale, float seconds) { return Add({Step::Kind::Scale, seconds, {}, scale}); }
Tween& Tween::FadeTo(float alpha, float seconds) { return Add({Step::Kind::Fade, seconds, {}, alpha}); }
Tween& Tween::TurnTo(float degrees, float seconds) { return Add({Step::Kind::Turn, seconds, {}, degrees}); }
Tween& Tween::Wait(float seconds) { return Add({Step::Kind::Wait, seconds}); }
Tween& Tween::Then(std::function<void()> call) { return Add({Step::Kind::Call, 0, {}, 0, std::move(call)}); }

Tween& Tween::SetEase(Ease ease) {
    sequence->ease = ease;
    return *this;
}

Tween& Tween::Snap() {
    for (Step& step : sequence->steps) step.snaps = true;
    return *this;
}

void Tween::Start() {
    Stop();
    if (!sequence->object) return;
    sequence->current = 0;
    sequence->passed = 0;
    sequence->startOffset = sequence->object->Offset();
    sequence->BeginStep();
    Running().push_back(sequence);
}

void Tween::Stop() { std::erase(Running(), sequence); }

void Tween::StopAll(const Object& object) {
    std::erase_if(Running(), [&](const auto& each) { return each->object.Get() == &object; });
}

void Tween::Advance(float gameSeconds) {
    const auto running = Running();  // a copy: a call at a step's end may start or stop others
    for (const auto& each : running) {
        if (std::ranges::find(Running(), each) == Running().end()) continue;
        each->passed += gameSeconds;
        while (each->object && each->current < each->steps.size()) {
            const size_t current = each->current;
            const Step& step = each->steps[current];
            const bool ends = each->passed >= step.seconds;
            if (ends) {
                ++each->current;
                each->passed -= step.seconds;
            }
            each->Show(step, ends ? 1 : Eased(step.ease, each->passed / step.seconds));
            if (!ends) break;
            if (each->current == current + 1) each->BeginStep();
        }
        // A call may have started the sequence anew.
        if (!each->object || each->current == each->steps.size()) std::erase(Running(), each);
    }
}
