#include "ui/panels/example/Panel_Example.h"

#include "engine/Button.h"
#include "engine/Dropdown.h"
#include "engine/Image.h"
#include "engine/InputField.h"
#include "engine/Label.h"
#include "engine/Layout.h"
#include "engine/Slider.h"
#include "engine/Toggle.h"

namespace {

const auto registered = Register<Panel_Example>("Panel_Example");

constexpr const char* kGoods[] = {"干肉",   "清水",   "火把", "绳索", "治疗药水", "草药", "地图", "弓箭", "毛毯",
                                  "铁锅",   "果酒",   "火石", "长靴", "披风",     "马鞍", "短剑", "木盾", "鱼干",
                                  "羽毛笔", "旧书信", "钥匙", "金币", "护符",     "卷轴", "皮袋", "铁斧"};

}  // namespace

void Panel_Example::OnCreate() {
    GetObject().Get<Label>("comTitle/comText").SetText("行前准备");
    Object& plan = GetObject().Child("Content/plan");
    plan.Get<Dropdown>("goal").SetOptions({"北境雪原", "碧水渔村", "黑石矿坑", "旧王都"});
    plan.Get<Slider>("rations").SetValue(7);
    for (const char* name : kGoods) AddGoods(name);
    ShowPlan();

    plan.Get<InputField>("company").SetHandler([this](const std::string&) { ShowPlan(); });
    plan.Get<Dropdown>("goal").SetHandler([this](int) { ShowPlan(); });
    plan.Get<Slider>("rations").SetHandler([this](float) { ShowPlan(); });
    plan.Get<Toggle>("ways/night").SetHandler([this](bool) { ShowPlan(); });
    plan.Get<Toggle>("ways/scout").SetHandler([this](bool) { ShowPlan(); });
    GetObject().Get<Button>("Content/start").SetHandler([this] {
        GetObject().Get<Label>("Content/note/text").SetText("<color=#006030>一路平安！</color>");
    });
}

void Panel_Example::AddGoods(const std::string& name) {
    Object& cell =
        Layout::Create("one_example_prefab", GetObject().Child("Content/goods/Scroll View/Viewport/Content"));
    cell.Get<Image>("row/icon").SetPicture("Img_Goods/" + name);
    cell.Get<Label>("row/text").SetText(name);
    cell.Get<Button>().SetHandler([this, &mark = cell.Child("Image_select")] {
        mark.SetActive(!mark.IsActive());
        packed += mark.IsActive() ? 1 : -1;
        ShowPlan();
    });
}

void Panel_Example::ShowPlan() {
    const Object& plan = GetObject().Child("Content/plan");
    const std::string company = plan.Get<InputField>("company").Text();
    const Dropdown& goal = plan.Get<Dropdown>("goal");
    const std::string days = std::to_string(int(plan.Get<Slider>("rations").Value()));
    plan.Get<Label>("days").SetText("口粮 <color=#A23400>" + days + "</color> 天");

    std::string text = "<b>" + (company.empty() ? "无名之队" : company) + "</b>前往<color=#004B97>" +
                       goal.Options()[size_t(goal.Chosen())] + "</color>，带" + days + "天口粮和" +
                       std::to_string(packed) + "件行装";
    if (plan.Get<Toggle>("ways/night").IsOn()) text += "，<i>星夜兼程</i>";
    if (plan.Get<Toggle>("ways/scout").IsOn()) text += "，斥候先行";
    GetObject().Get<Label>("Content/note/text").SetText(text + "。");
}
