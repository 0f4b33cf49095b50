#include "ui/framework/widgets/comShengSuan.h"

const Register<comShengSuan> registered;

void comShengSuan::LoadShengSuan(const Ref<QuYuMuBiao>& target, std::function<void(const ShengSuan::Word&)> newShow) {
    inAdvance = std::make_unique<ShengSuan>(target);
    show = std::move(newShow);
    show(inAdvance->Get());
    shown = inAdvance->Get().show;
}

void comShengSuan::OnFrame(float) {
    constexpr double kShare = 0.008;  // seconds: a quarter of a frame
    if (!inAdvance) return;
    const bool goesOn = inAdvance->Think(kShare);
    const ShengSuan::Word word = inAdvance->Get();
    if (!goesOn) inAdvance = {};
    if (std::exchange(shown, word.show) != word.show) show(word);
}
