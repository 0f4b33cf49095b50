// The hub's quick bar: eight goods of the player's choice, to be used without opening the bag.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"

class Panel_Main;

class KuaiJieCaiDan : public BaseMonoBehaviour {
public:
    void LoadKuaiJiCaiDan(Panel_Main& class_main_);

private:
    void ChooseGoods(size_t slot);
    void OpenGoods(size_t slot, const Ref<Goods>& gObj);
    void SetSlot(size_t slot, const Text& gId);

    Panel_Main* class_main = nullptr;
    List<Text> list_gId;  // empty: nothing lies there
};
