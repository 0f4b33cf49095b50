// Shows a picture by its path. A missing picture shows a stand-in drawn from its folder and name.
#pragma once

#include <memory>
#include <string>
#include <string_view>

#include "engine/Component.h"
#include "engine/Picture.h"

class Image : public Component {
public:
    const std::string& PicturePath() const { return path; }
    void SetPicture(std::string newPath);  // the empty path shows nothing
    // Shows the picture in this folder before its path instead, as soon as there was time to draw it. Empty: its own
    void SetMood(std::string_view newMood);
    void SetTint(Color newTint);
    // Draws it so much larger than its object, from the middle of its lower edge, and not anew at each size.
    void SetStretch(Vec2 newStretch);
    void SetShare(float newShare);  // shows only this much of it, from the left: 0 to 1, for bars

    void Draw(Canvas& canvas) override;
    bool IsSolid(Pointer) const override { return solid; }

    // Set by layout files.
    int border = 0;                 // of a nine-part picture: how many of its pixels are not stretched at each edge
    bool keepsProportions = false;  // as large as fits, in the middle
    bool solid = true;              // stops fingers from reaching what lies below
    bool moves = false;             // its object grows and shrinks: it is stretched, not drawn anew at each size

    static constexpr float kUnitsPerPixel = 2;  // nine-part pictures are drawn for half the screen's units

private:
    bool DrawIn(Canvas& canvas, const Picture& shown);

    std::string path, mood;
    std::shared_ptr<const Picture> picture, inMood;
    Color tint;
    float share = 1;
    Vec2 stretch = {1, 1};
};
