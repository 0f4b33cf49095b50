// What factions sell for loyalty to those of some standing, and arenas for their points.
#pragma once

#include "ui/panels/market/DuiHuanPanel.h"

class Panel_ShiLiDuiHuan : public DuiHuanPanel {
public:
    // From elsewhere one may only look.
    void LoadShiLiDuiHuan(const std::string& shiLiName, bool canCaoZuo_ = true);
    void LoadShILiDuiHuan_JingJiChang(const std::string& jName, std::function<void()> callback_);

private:
    void LoadShow() override;
    std::string GetNeedShow(const DuiHuanModel& ware) const override;
    void AskDuiHuan(const Ref<DuiHuanModel>& ware) override;

    Child<Label> text_showMsg{this, "Image_msg/comText_showMsg"};
    bool canCaoZuo = true;
};

// What some people give for other goods, of some things only so many.
class Panel_ShiLiDuiHuan_otherJiangLi : public DuiHuanPanel {
public:
    void LoadShiLiDuiHuan(const std::string& shiLiName) { LoadDuiHuan(shiLiName); }

private:
    std::string GetNeedShow(const DuiHuanModel& ware) const override;
};
