#include "ui/framework/widgets/comText_kong.h"

#include "catalogues/PictureWords.h"
#include "core/Numbers.h"
#include "engine/Canvas.h"
#include "engine/Image.h"
#include "engine/Picture.h"

const auto registered = Register<comText_kong>()
                            .Value("size", &Label::size)
                            .Value("color", &Label::color)
                            .Value("textAlign", &Label::align)
                            .Value("textValign", &Label::valign)
                            .Value("card", &comText_kong::hasCard);

void comText_kong::Draw(Canvas& canvas) {
    constexpr float kSign = 300, kGap = 40, kLine = 80, kEdge = 60;  // the last one of its card
    const Vec2 room = GetObject().Size();
    if (Text().empty()) return;
    if (room.y < kSign + kGap + 2 * kLine) return Label::Draw(canvas);  // no room for a sign: the words alone

    // The sign ends where the upper third does, or as far below as it needs.
    const float end = std::max(hasCard ? kSign + 1.5f * kEdge : kSign, room.y / 3 - kLine);
    if (hasCard) {
        constexpr Vec2 kCard = {1060, 590};
        canvas.DrawNinePart(*Pictures::Get("look/card"),
                            {(room.x - kCard.x) / 2, end - kSign - kEdge, kCard.x, kCard.y}, 14, Image::kUnitsPerPixel);
    }
    const ThingLook* look = PictureWords::FindThing("signs", Text());
    Color faint = color;
    faint.a = 0.45f;
    canvas.Draw(*Pictures::Get(Str("things/signs/", look ? look->Picture() : "什么")),
                {(room.x - kSign) / 2, end - kSign, kSign, kSign}, faint);
    canvas.Save();
    canvas.Move({0, end + kGap + kLine - room.y / 2});
    Label::Draw(canvas);
    canvas.Restore();
}
