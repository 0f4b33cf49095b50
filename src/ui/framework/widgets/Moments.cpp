#include "ui/framework/widgets/Moments.h"

#include <cmath>
#include <numbers>

#include "engine/Image.h"
#include "engine/Stage.h"
#include "engine/Tween.h"

namespace {

// At a place of the screen.
Object& AddLight(Object& over, const std::string& picture, Vec2 middle, Vec2 size) {
    Object* canvas = &over;
    while (canvas->Name() != "Canvas" && canvas->Parent()) canvas = canvas->Parent();
    Object& light = canvas->AddChild("");
    Image& image = light.Add<Image>();
    image.SetPicture(picture);
    image.solid = false;
    const Vec2 place = Stage::ToLocal(*canvas, Stage::ToScreen(over, middle));
    light.SetBox({.left = place.x - size.x / 2, .top = place.y - size.y / 2, .width = size.x, .height = size.y});
    return light;
}

void FadeAway(Object& light, float after, float seconds) {
    Tween(light).Wait(after).FadeTo(0, seconds).Then([&light] { light.Destroy(); }).Start();
}

}  // namespace

void Moments::Sparks(Object& from) {
    constexpr int kSparks = 12;
    if (!Stage::HasMotion()) return;
    const Vec2 middle = from.Size() * 0.5f;
    for (int i = 0; i < kSparks; ++i) {
        const float size = i % 3 == 0 ? 90.f : 56.f, reach = 170.f + 60.f * float(i % 4);
        const float turn = 2 * std::numbers::pi_v<float> * (float(i) + 0.4f * float(i % 2)) / kSparks;
        Object& spark = AddLight(from, "bench/spark", middle, {size, size});
        Tween(spark).MoveBy({reach * std::cos(turn), reach * std::sin(turn)}, 0.4f).Start();
        FadeAway(spark, 0.2f, 0.2f);
    }
}

void Moments::Scatter(Object& from, const std::vector<std::string>& pictures, float size) {
    constexpr float kUp = 0.25f, kDown = 0.3f, kReach = 190, kHeight = 380;
    if (!Stage::HasMotion()) return;
    for (size_t i = 0; i < pictures.size(); ++i) {
        // The first ones fly straight up, later ones further to both sides.
        const float side = float((i + 1) / 2) * (i % 2 == 0 ? 1.f : -1.f) * kReach,
                    height = kHeight - 60 * float(i % 3);
        Object& piece = AddLight(from, pictures[i], from.Size() * 0.5f, {size, size});
        Tween(piece).MoveBy({side * 0.6f, height}, kUp).SetEase(Ease::In).MoveBy({side, height * 0.4f}, kDown).Start();
        FadeAway(piece, kUp + kDown / 2, kDown / 2);
    }
}

void Moments::Strike(Object& tool, Object& struck) {
    if (!Stage::HasMotion()) return;
    const float rest = tool.Rotation();
    Tween(tool).SetEase(Ease::In).TurnTo(rest + 24, 0.07f).SetEase(Ease::Out).TurnTo(rest, 0.08f).Start();
    Tween(struck).Wait(0.07f).MoveBy({14, -8}, 0.04f).MoveBy({}, 0.12f).Start();
    Sparks(struck);
}

void Moments::Gold(Object& line) {
    if (!Stage::HasMotion()) return;
    const Vec2 size = line.Size();
    Object& gold = AddLight(line, "look/cell_chosen", size * 0.5f, size);
    gold.Get<Image>().border = 12;
    gold.SetAlpha(0.35f);
    FadeAway(gold, 0.8f, 0.2f);
}

void Moments::Land(Object& object) {
    if (!Stage::HasMotion()) return;
    object.SetScale(1.6f);
    Tween(object).SetEase(Ease::In).ScaleTo(1, 0.18f).Start();
}

void Moments::Flash(Object& light) {
    if (!Stage::HasMotion()) return;
    Tween(light).FadeTo(1, 0.15f).Wait(0.6f).FadeTo(0, 0.6f).Start();
}
