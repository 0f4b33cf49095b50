// What an empty list says, in its upper third, below a sign of what it speaks of (content/things.tsv, kind=signs).
#pragma once

#include "engine/Label.h"

class comText_kong : public Label {
public:
    void Draw(Canvas& canvas) override;

    bool hasCard = false;  // lies on one, before a picture. Set by layout files.
};
