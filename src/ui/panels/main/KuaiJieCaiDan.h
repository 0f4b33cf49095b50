// The hub's quick bar: eight goods of the player's choice, to be used without opening the bag.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"

class KuaiJieCaiDan : public BaseMonoBehaviour {
public:
    void LoadKuaiJiCaiDan();

private:
    void ChooseGoods(size_t slot);
    void OpenGoods(size_t slot, const Ref<Goods>& gObj);
    void SetSlot(size_t slot, const Text& gId);

    List<Text> list_gId;  // empty: nothing lies there
};
