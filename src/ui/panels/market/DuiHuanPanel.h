// A shelf of goods that are had for standing, points or other goods. Whose it is tells what the player is asked for.
#pragma once

#include "ui/framework/Shows.h"
#include "ui/panels/market/comGuiTai.h"

class DuiHuanPanel : public Sheet {
protected:
    void LoadDuiHuan(const std::string& name_);  // a shelf of shops.tsv
    virtual void LoadShow();
    virtual std::string GetNeedShow(const DuiHuanModel& ware) const = 0;  // what a piece takes
    virtual void AskDuiHuan(const Ref<DuiHuanModel>& ware);               // how many, and buys them

    std::string name;
    std::function<void()> callback;  // after an exchange; none

private:
    void LoadOneWare(Object& cell, const Ref<DuiHuanModel>& ware);

    Child<comGuiTai> guitai{this, "Canvas/com_background_content/Image_guitai"};
    Child<Object> tran_content{this, "Scroll View/Viewport/Content"};

    List<Ref<DuiHuanModel>> list_ware;
    Shows<> slot{this, [this] { LoadShow(); }};
};
