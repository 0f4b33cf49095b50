#include "ui/panels/example/Panel_Example.h"

#include "core/CunDang.h"
#include "core/Tints.h"
#include "game/player/Action.h"
#include "model/User.h"

namespace {

const Register<Panel_Example> registered;

constexpr const char* kPacked = "已带上";

}  // namespace

void Panel_Example::OnCreate() {
    // Shown by itself the scene has no slot: somebody with a purse will do.
    if (!currCunDang.currUserObj) currCunDang.currUserObj = New<User>({.UMoney = 50});
    goal->SetOptions({"北境雪原", "碧水渔村", "黑石矿坑", "旧王都"});
    LoadWares();
    ShowPlan();

    company->SetHandler([this](const std::string&) { ShowPlan(); });
    goal->SetHandler([this](int) { ShowPlan(); });
    rations->SetHandler([this](float) { ShowPlan(); });
    night->SetHandler([this](bool) { ShowPlan(); });
    scout->SetHandler([this](bool) { ShowPlan(); });
    MyOnClick(*start, [this] { Ask("行装已经备好，现在启程？", [this] { OpenWaringForm("一路平安！", kDone); }); });
}

void Panel_Example::LoadWares() {
    wares.Filter(*kind, {"全部", "食物", "衣物", "兵器", "用具", kPacked},
                 [this](const Ware& ware, const Text& choice) {
                     return choice == kPacked ? packed.Contains(ware.name) : choice == ware.kind;
                 });
    const List<Ware> all = {{"干肉", "食物"},     {"清水", "食物"},  {"火把", "用具"}, {"绳索", "用具"},
                            {"治疗药水", "用具"}, {"草药", "用具"},  {"地图", "用具"}, {"弓箭", "兵器", 30},
                            {"毛毯", "衣物"},     {"铁锅", "用具"},  {"果酒", "食物"}, {"火石", "用具"},
                            {"长靴", "衣物"},     {"披风", "衣物"},  {"马鞍", "用具"}, {"短剑", "兵器", 30},
                            {"木盾", "兵器", 30}, {"鱼干", "食物"},  {"钥匙", "用具"}, {"金币", "用具"},
                            {"护符", "衣物"},     {"卷轴", "用具"},  {"皮袋", "用具"}, {"羽毛笔", "用具"},
                            {"铁斧", "兵器", 30}, {"旧书信", "用具"}};
    wares.Load(all, "Prefabs/Main/one_example_prefab", [this](Object& cell, const Ware& ware) {
        SetImageShow(cell.Get<Image>("icon"), "Img_Goods/" + ware.name);
        cell.Get<Label>("comText").SetText(Str(ware.name, "\n", Rust(ware.price), " 金币"));
        cell.Child("Image_select").SetActive(packed.Contains(ware.name));
        MyOnClick(cell, [this, ware] {
            AskAndDo(Str("要花 ", Blue(ware.price), " 金币买下", ware.name, "吗？"), Buy(ware));
        });
    });
}

// Real rules need no screen and stand in src/game.
Action Panel_Example::Buy(const Ware& ware) {
    return {.gold = ware.price,
            .refusal = [=, this] { return packed.Contains(ware.name) ? "已经带上了" : ""; },
            .act = [=, this] { packed.push_back(ware.name); }};
}

void Panel_Example::ShowPlan() {
    const int count = int(rations->Value());
    days->SetText(Str("口粮 ", Rust(count), " 天"));

    std::string text =
        Str("<b>", company->Text().empty() ? "无名之队" : company->Text(), "</b>前往",
            Azure(goal->Options()[size_t(goal->Chosen())]), "，带", count, "天口粮和", packed.size(), "件行装");
    if (night->IsOn()) text += "，<i>星夜兼程</i>";
    if (scout->IsOn()) text += "，斥候先行";
    note->SetText(Str(text, "。还剩 ", Blue(currCunDang.currUserObj->UMoney), " 金币"));
}
