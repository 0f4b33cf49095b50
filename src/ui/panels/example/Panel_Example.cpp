#include "ui/panels/example/Panel_Example.h"

#include "core/Tints.h"

namespace {

const auto registered = Register<Panel_Example>("Panel_Example");

constexpr const char* kGoods[] = {"干肉", "清水", "火把", "绳索", "治疗药水", "草药",   "地图", "弓箭",  "毛毯",
                                  "铁锅", "果酒", "火石", "长靴", "披风",     "马鞍",   "短剑", "木盾",  "鱼干",
                                  "钥匙", "金币", "护符", "卷轴", "皮袋",     "羽毛笔", "铁斧", "旧书信"};

}  // namespace

void Panel_Example::OnCreate() {
    goal->SetOptions({"北境雪原", "碧水渔村", "黑石矿坑", "旧王都"});
    LoadGoods();
    ShowPlan();

    company->SetHandler([this](const std::string&) { ShowPlan(); });
    goal->SetHandler([this](int) { ShowPlan(); });
    rations->SetHandler([this](float) { ShowPlan(); });
    night->SetHandler([this](bool) { ShowPlan(); });
    scout->SetHandler([this](bool) { ShowPlan(); });
    MyOnClick(*start, [this] {
        OpenSureForm("行装已经备好，现在启程？", [this](bool yes) {
            if (yes) OpenWaringForm("一路平安！", kDone);
        });
    });
}

void Panel_Example::LoadGoods() {
    FillList(*goods, "Prefabs/Main/one_example_prefab", kGoods, [this](Object& cell, const std::string& name) {
        SetImageShow(cell.Get<Image>("icon"), "Img_Goods/" + name);
        cell.Get<Label>("comText").SetText(name);
        MyOnClick(cell, [this, &mark = cell.Child("Image_select")] {
            mark.SetActive(!mark.IsActive());
            packed += mark.IsActive() ? 1 : -1;
            ShowPlan();
        });
    });
}

void Panel_Example::ShowPlan() {
    const int count = int(rations->Value());
    days->SetText(Str("口粮 ", Rust(count), " 天"));

    std::string text = Str("<b>", company->Text().empty() ? "无名之队" : company->Text(), "</b>前往",
                           Azure(goal->Options()[size_t(goal->Chosen())]), "，带", count, "天口粮和", packed, "件行装");
    if (night->IsOn()) text += "，<i>星夜兼程</i>";
    if (scout->IsOn()) text += "，斥候先行";
    note->SetText(text + "。");
}
