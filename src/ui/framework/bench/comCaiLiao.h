// What something costs: a cell for each thing, with what the player has and what it takes.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"

class comCaiLiao : public BaseMonoBehaviour {
public:
    void LoadPrice(const Action& action);
};
