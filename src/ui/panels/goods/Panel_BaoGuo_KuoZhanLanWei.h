// Slots of the bag, the warehouse and the legion's store: a container in a slot makes room.
#pragma once

#include "ui/panels/main/Panel_Main.h"

class Panel_BaoGuo_KuoZhanLanWei : public BaseMonoBehaviour {
public:
    void LoadKuoZhanLanWei(Panel_Main& class_main_);

private:
    void LoadKongJian(int storage);
    int GetSlots(int storage) const;
    void FillSlot(Object& cell, int storage, const Ref<Goods>& container);
    void BuySlot(int storage, int slot);
    void OpenAndSelectBaoGuo(const Ref<Goods>& container, int storage);

    Panel_Main* class_main = nullptr;
};
