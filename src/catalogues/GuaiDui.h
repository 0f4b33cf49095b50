// One kind of monster of a camp. Targets and their saves hold it as text, models and names to choose from, and the
// portrait if it isn't the model's own: "强盗|强盗弓手_磨坊窃贼|撬窗的_人型2363". The name of a rare one begins with
// "!".
#pragma once

#include <string>
#include <string_view>
#include <vector>

struct GuaiDui {
    explicit GuaiDui(std::string_view text);        // which must outlive it
    std::string Told(std::string_view name) const;  // as a place's list of monsters names it

    std::vector<std::string_view> models, names;  // one of each is taken, by rolls of their own; neither is empty
    std::string_view portrait;                    // empty: the model's own
    bool isXiYou = false;                         // rare: one model and one name, given here without its mark
};
