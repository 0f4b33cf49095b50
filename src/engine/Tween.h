// Movements over game time.
//     Tween(object).MoveBy({0, 400}, 1).Snap().Then([&] { object.Destroy(); }).Start();
// Steps follow each other. What is still moving when its object is destroyed ends silently.
#pragma once

#include <functional>
#include <memory>
#include <vector>

#include "engine/Object.h"

enum class Ease { Linear, In, Out };

class Tween {
public:
    explicit Tween(Object& object);

    // Y up, from where the object is when the tween is started. What its layout does meanwhile moves it, too.
    Tween& MoveBy(Vec2 distance, float seconds);
    Tween& ScaleTo(float scale, float seconds);
    Tween& FadeTo(float alpha, float seconds);
    Tween& TurnTo(float degrees, float seconds);
    Tween& Wait(float seconds);
    Tween& Then(std::function<void()> call);
    Tween& SetEase(Ease ease);  // of the steps after it; Out at first
    Tween& Snap();              // whole units only

    void Start();  // from the beginning, also when it runs or has ended
    void Stop();
    static void StopAll(const Object& object);

private:
    friend class Stage;
    static void Advance(float gameSeconds);

    struct Step;
    struct Sequence;
    static std::vector<std::shared_ptr<Sequence>>& Running();
    Tween& Add(Step step);
    std::shared_ptr<Sequence> sequence;
};
