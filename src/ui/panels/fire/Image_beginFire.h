// The gates before the field: they open while the battle begins.
#pragma once

#include "engine/Canvas.h"
#include "ui/framework/BaseMonoBehaviour.h"

class Image_beginFire : public BaseMonoBehaviour {
public:
    // The face is that of the strongest who waits behind them.
    void LoadBeginFire(const std::string& title, const std::string& face, bool isBoss);
    void Draw(Canvas& canvas) override { canvas.SetLoose(true); }  // the seal grows
    void DrawAbove(Canvas& canvas) override { canvas.SetLoose(false); }

private:
    Child<Object> tran_up{this, "Image_up"};
    Child<Object> tran_down{this, "Image_down"};
    Child<Object> tran_begin{this, "Image_begin"};
    Child<Object> tran_jiao{this, "Image_begin/Image_jiao"};
    Child<Image> img_heroFace{this, "Image_begin/Image_heroFace"};
    Child<Label> text_title{this, "Image_begin/comText"};
};
