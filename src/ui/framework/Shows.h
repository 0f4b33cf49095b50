// Ties lists of the slot to the function that draws them on a screen:
//     Shows<&CunDang::list_work, &CunDang::currUserObj> works{this, [this] { LoadWorks(); }};
// Whoever changes one of these lists tells nobody: once a frame, as soon as a player can see it, it is drawn anew.
// Without any list it shows the whole slot. The drawing must change nothing and leave the player where he is: the same
// page, the same tab.
#pragma once

#include <functional>
#include <string>
#include <vector>

#include "core/CunDang.h"
#include "engine/Component.h"

class Shown {
public:
    Shown(const Component* owner, std::vector<const uint32_t*> lists, std::function<void()> draw);
    ~Shown();
    Shown(const Shown&) = delete;
    Shown& operator=(const Shown&) = delete;

    void Draw();  // now, whether anything has changed or not

    static void Start();                           // from now on screens follow the slot
    static void Update(bool alsoCovered = false);  // at once, and what lies under other panels too
    static void WasLoaded(const Object& panel);
    // Draws all that can be seen although nothing has changed. What looks different then was forgotten by somebody: its
    // object and texts, or the empty text.
    static std::string FindStale();

private:
    bool IsSeen() const;

    const Component* owner;
    std::vector<const uint32_t*> lists;
    std::function<void()> draw;
    uint32_t drawn = Changes::count;
};

template <auto... members>
class Shows : public Shown {
public:
    Shows(const Component* owner, std::function<void()> draw)
        : Shown(owner, {&Changes::last<members>...}, std::move(draw)) {}
};
template <>
class Shows<> : public Shown {
public:
    Shows(const Component* owner, std::function<void()> draw) : Shown(owner, {&Changes::count}, std::move(draw)) {}
};
