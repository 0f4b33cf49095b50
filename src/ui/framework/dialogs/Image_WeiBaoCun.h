// The disk refuses what has changed: a sign in every scene as long as it does. Why is told once, until it was read.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"

class Image_WeiBaoCun : public BaseMonoBehaviour {
public:
    void OnCreate() override;
    void OnFrame(float) override;

private:
    void Tell();

    Child<Button> btn_sign{this, "Image_sign"};
    bool isTelling = false;
};
