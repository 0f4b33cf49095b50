// Says how a fight would end, as soon as the game has fought it in advance: a little in each frame, so that no screen
// waits.
#pragma once

#include "battle/run/ShengSuan.h"
#include "ui/framework/BaseMonoBehaviour.h"

class comShengSuan : public BaseMonoBehaviour {
public:
    // `show` gets the word: at once, and whenever the fights bring another.
    void LoadShengSuan(const Ref<QuYuMuBiao>& target, std::function<void(const ShengSuan::Word&)> show);
    void Stop() { inAdvance = {}; }
    void OnFrame(float) override;

private:
    std::unique_ptr<ShengSuan> inAdvance;  // null: nothing to find out
    std::function<void(const ShengSuan::Word&)> show;
    std::string_view shown;
};
