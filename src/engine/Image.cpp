#include "engine/Image.h"

#include <algorithm>

#include "engine/Canvas.h"
#include "engine/Stage.h"

const auto registered = Register<Image>()
                            .Value("picture", &Image::SetPicture)
                            .Value("tint", &Image::SetTint)
                            .Value("border", &Image::border)
                            .Value("keeps", &Image::keepsProportions)
                            .Value("share", &Image::SetShare)
                            .Value("solid", &Image::solid)
                            .Value("moves", &Image::moves);

void Image::SetPicture(std::string newPath) {
    if (path == newPath) return;
    path = std::move(newPath);
    picture = nullptr;
    Stage::LookChanged();
}

void Image::SetTint(Color newTint) {
    tint = newTint;
    Stage::LookChanged();
}

void Image::SetShare(float newShare) {
    share = std::clamp(newShare, 0.f, 1.f);
    Stage::LookChanged();
}

void Image::Draw(Canvas& canvas) {
    if (path.empty() || share <= 0) return;
    if (!picture) picture = Pictures::Get(path);
    const Vec2 size = GetObject().Size();
    Rect area = {0, 0, size.x, size.y};
    if (keepsProportions) {
        const float scale = std::min(size.x / float(picture->Width()), size.y / float(picture->Height()));
        area = {0, 0, float(picture->Width()) * scale, float(picture->Height()) * scale};
        area.x = (size.x - area.width) / 2;
        area.y = (size.y - area.height) / 2;
    }
    canvas.Save();
    if (share < 1) canvas.Clip({0, 0, size.x * share, size.y});
    if (border > 0) canvas.DrawNinePart(*picture, area, border, kUnitsPerPixel, tint);
    else if (moves && GetObject().Scale() != 1) canvas.DrawMoving(*picture, area, GetObject().Scale(), tint);
    else canvas.Draw(*picture, area, tint);
    canvas.Restore();
}
