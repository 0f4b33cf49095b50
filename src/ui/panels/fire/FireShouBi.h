// The arm of a figure that strikes, over its body: it swings around its shoulder.
#pragma once

#include <memory>
#include <string>

#include "engine/Component.h"
#include "engine/Picture.h"

class FireShouBi : public Component {
public:
    bool LoadShouBi(const std::string& key);  // false: this one has none
    void Swing(float newSwing);               // from -1, drawn back, to 1, when it strikes
    void SetTint(Color newTint);
    void Draw(Canvas& canvas) override;

private:
    std::shared_ptr<const Picture> picture;
    Vec2 shoulder;  // shares of the figure
    float swing = 0;
    Color tint;
};
