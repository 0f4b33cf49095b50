// Where the player stands: with the factions, and with the people met.
#pragma once

#include "ui/framework/widgets/Pages.h"

class Panel_ShiLiList : public BaseMonoBehaviour {
public:
    void LoadShiLiList();

private:
    Child<Object> tran_content{this, "Scroll View/Viewport/Content"};
};

class Panel_NPCGuanXi : public BaseMonoBehaviour {
public:
    void LoadNPCGuanXi();

private:
    Pages<Ref<NPCQinMiDuModel>> pages{this};
};
