// Slots of the bag, the warehouse and the legion's store: a container in a slot makes room.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"
#include "ui/framework/Shows.h"

class Panel_BaoGuo_KuoZhanLanWei : public BaseMonoBehaviour {
public:
    void LoadKuoZhanLanWei();

private:
    void LoadShow();
    void LoadKongJian(int storage);
    void FillSlot(Object& cell, int storage, const Ref<Goods>& container);
    void BuySlot(int storage);
    void OpenAndSelectBaoGuo(const Ref<Goods>& container, int storage);

    Shows<> slot{this, [this] { LoadShow(); }};
};
