// A hero who gains a level has a moment: who it is, and what has grown. It follows the roster, so whatever the
// experience came from, nobody needs to tell it. What lies below can be tapped meanwhile.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"
#include "ui/framework/Shows.h"

class Image_ShengJi : public BaseMonoBehaviour {
public:
    void OnCreate() override { Look(); }

private:
    void Look();
    void Show();

    OrderedMap<int> told;    // the levels that were told of, by hero
    bool isAwaited = false;  // the moment: the roster may change again before it
    Shows<&CunDang::list_HeroSave> roster{this, [this] { Look(); }};

    Child<Object> tran_canvas{this, "Canvas"};
    Child<Object> tran_heroes{this, "Canvas/Content"};
};
