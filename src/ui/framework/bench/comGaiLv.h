// What can go wrong in red, what can go right in green, each as wide as its chance.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"

class comGaiLv : public BaseMonoBehaviour {
public:
    struct Outcome {
        std::string text;   // "宝石碎裂\n化为粉尘"
        Ref<Goods> gained;  // null: nothing
    };
    void LoadChances(int lostPercent, const Outcome& lost, const Outcome& won);

private:
    Child<Object> tran_lost{this, "lost"};
    Child<Object> tran_won{this, "won"};
};
