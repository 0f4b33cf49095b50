// A hero who gains a level has a moment: who it is, and what has grown. It follows the roster, so whatever the
// experience came from, nobody needs to tell it. It comes at the hub, once nothing else is to be read there, and lies
// under whatever is opened meanwhile.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"
#include "ui/framework/Shows.h"

class Image_ShengJi : public BaseMonoBehaviour {
public:
    void OnCreate() override { Look(); }

private:
    void Look();
    void Show();

    static inline OrderedMap<int> told;  // the levels that were told of, by hero: those of a battle wait for the hub
    bool isAwaited = false;              // the moment: the roster may change again before it
    Shows<&CunDang::list_HeroSave> roster{this, [this] { Look(); }};

    Child<Object> tran_canvas{this, "Canvas"};
    Child<Object> tran_heroes{this, "Canvas/Content"};
};
