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
    picture = inMood = nullptr;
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

void Image::SetStretch(Vec2 newStretch) {
    if (stretch == newStretch) return;
    stretch = newStretch;
    Stage::LookChanged(GetObject());
}

void Image::SetMood(std::string_view newMood) {
    if (mood == newMood) return;
    mood = newMood;
    inMood = nullptr;
    Stage::LookChanged(GetObject());
}

bool Image::DrawIn(Canvas& canvas, const Picture& shown) {
    const Vec2 size = GetObject().Size();
    Rect area = {0, 0, size.x, size.y};
    if (keepsProportions) {
        const float scale = std::min(size.x / float(shown.Width()), size.y / float(shown.Height()));
        area = {0, 0, float(shown.Width()) * scale, float(shown.Height()) * scale};
        area.x = (size.x - area.width) / 2;
        area.y = (size.y - area.height) / 2;
    }
    const Vec2 grown = stretch * (moves ? GetObject().Scale() : 1);
    if (grown == Vec2{1, 1}) return canvas.Draw(shown, area, tint);
    area = {area.x + area.width * (1 - stretch.x) / 2, area.y + area.height * (1 - stretch.y), area.width * stretch.x,
            area.height * stretch.y};
    return canvas.DrawMoving(shown, area, grown, tint);
}

void Image::Draw(Canvas& canvas) {
    if (path.empty() || share <= 0) return;
    if (!picture) picture = Pictures::Get(path);
    if (!mood.empty() && !inMood) inMood = Pictures::Get(mood + "/" + path);
    const Vec2 size = GetObject().Size();
    canvas.Save();
    if (share < 1) canvas.Clip({0, 0, size.x * share, size.y});
    if (border > 0) canvas.DrawNinePart(*picture, {0, 0, size.x, size.y}, border, kUnitsPerPixel, tint);
    else {
        const bool wasPatient = canvas.SetPatient(true);  // its own face can wait for the other
        const bool isShown = inMood && DrawIn(canvas, *inMood);
        canvas.SetPatient(wasPatient);
        if (!isShown) DrawIn(canvas, *picture);
    }
    canvas.Restore();
}
