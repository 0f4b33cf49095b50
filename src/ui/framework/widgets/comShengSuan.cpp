#include "ui/framework/widgets/comShengSuan.h"

const Register<comShengSuan> registered;

void comShengSuan::LoadShengSuan(const Ref<QuYuMuBiao>& target, Show show) {
    Stop();
    AddShengSuan(target, std::move(show));
}

void comShengSuan::AddShengSuan(const Ref<QuYuMuBiao>& target, Show show) {
    auto fights = std::make_unique<ShengSuan>(target);
    const ShengSuan::Word word = fights->Get();
    show(word);
    waiting.push_back({std::move(fights), std::move(show), word.show});
}

void comShengSuan::OnFrame(float) {
    constexpr double kShare = 0.008;  // seconds: a quarter of a frame
    if (waiting.empty()) return;
    InAdvance& first = waiting.front();
    const bool goesOn = first.fights->Think(kShare);
    const ShengSuan::Word word = first.fights->Get();
    const bool isNew = std::exchange(first.shown, word.show) != word.show;
    const Show show = first.show;
    if (!goesOn) waiting.erase(waiting.begin());
    if (isNew) show(word);
}
