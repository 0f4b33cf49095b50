// Says how a fight would end, as soon as the game has fought it in advance: a little in each frame, so that no screen
// waits.
#pragma once

#include <vector>

#include "battle/run/ShengSuan.h"
#include "ui/framework/BaseMonoBehaviour.h"

class comShengSuan : public BaseMonoBehaviour {
public:
    // `show` gets the word: at once, and whenever the fights bring another.
    using Show = std::function<void(const ShengSuan::Word&)>;
    void LoadShengSuan(const Ref<QuYuMuBiao>& target, Show show);
    void AddShengSuan(const Ref<QuYuMuBiao>& target, Show show);  // one more, fought after those before it
    void Stop() { waiting.clear(); }
    void OnFrame(float) override;

private:
    struct InAdvance {
        std::unique_ptr<ShengSuan> fights;
        Show show;
        std::string_view shown;
    };
    std::vector<InAdvance> waiting;
};
