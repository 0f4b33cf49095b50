// Slots of the bag, the warehouse and the legion's store: a container in a slot makes room.
#pragma once

#include "ui/panels/main/Panel_Main.h"

class Panel_BaoGuo_KuoZhanLanWei : public BaseMonoBehaviour {
public:
    void LoadKuoZhanLanWei(Panel_Main& class_main_);

private:
    void LoadShow();
    void LoadKongJian(int storage);
    void FillSlot(Object& cell, int storage, const Ref<Goods>& container);
    void BuySlot(int storage);
    void OpenAndSelectBaoGuo(const Ref<Goods>& container, int storage);

    Panel_Main* class_main = nullptr;
    Shows<> slot{this, [this] { LoadShow(); }};
};
