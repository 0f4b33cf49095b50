// Darkens the screen while something plays by itself. A tap shows the way out for a while.
#pragma once

#include "game/player/GuaJi.h"
#include "ui/framework/BaseMonoBehaviour.h"

class Panel_XiPing : public BaseMonoBehaviour {
public:
    std::optional<YinXiao> OpeningSound() const override { return {}; }
    // Covers the opener's scene if a mode that is running asks for it.
    static void OpenXiPing(BaseMonoBehaviour& opener, int modes = GuaJi::kMayFight);
    void LoadXiPing();

private:
    void LoadButtonShow();
    void DoLeave();

    Child<Button> btn_zhezhao{this, "Image_zhezhao"};
    Child<Button> btn_tixing{this, "Image_tixing"};
};
