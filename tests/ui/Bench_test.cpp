#include <gtest/gtest.h>

#include "core/CunDang.h"
#include "engine/Layout.h"
#include "engine/Stage.h"
#include "game/player/Action.h"
#include "model/Goods.h"
#include "model/User.h"
#include "ui/framework/bench/comCaiLiao.h"
#include "ui/framework/bench/comKongWeiLian.h"
#include "ui/framework/bench/comPriceButton.h"

namespace {

class Bench : public testing::Test {
protected:
    void SetUp() override {
        Layout::AddFolder("src/ui");
        Stage::Reset();
        currCunDang = {};
        currCunDang.currUserObj = New<User>({.UMoney = 500});
    }
    void TearDown() override {
        Stage::Reset();
        currCunDang = {};
    }
    template <class Widget>
    Widget& Add() {
        return Stage::Root().AddChild("widget").Add<Widget>();
    }
};

TEST_F(Bench, MaterialsTellWhatIsShort) {
    auto& materials = Add<comCaiLiao>();
    materials.LoadPrice({.gold = 400, .goods = {{"铁矿石", 16}}});
    const Object &gold = materials.GetObject().Child("金币"), &ore = materials.GetObject().Child("铁矿石");
    EXPECT_EQ(gold.Get<Label>("comText").Text(), "<color=#006000>400</color>");
    EXPECT_FALSE(gold.Child("Image_short").IsActive());
    EXPECT_EQ(ore.Get<Label>("comText").Text(), "<color=red>0</color>/16");
    EXPECT_TRUE(ore.Child("Image_short").IsActive());
}

TEST_F(Bench, PriceButtonIsGreyWhileSomethingIsInTheWay) {
    const auto panel = Layout::Build("Panel_GalleryBench");
    auto& button = panel->Get<comPriceButton>("Canvas/Image_content/comButton_make");
    const auto picture = [&] { return button.GetObject().Get<Image>().PicturePath(); };
    button.LoadAction({.gold = 501}, [] {});
    EXPECT_EQ(picture(), "look/button_off");
    EXPECT_EQ(button.GetObject().Get<Label>("comText_price").Text(), "金币 501");
    button.LoadAction({.gold = 500}, [] {});
    EXPECT_EQ(picture(), "look/button_main");
    button.LoadAction({}, [] {});
    EXPECT_FALSE(button.GetObject().Child("comText_price").IsActive());
}

TEST_F(Bench, LinksBetweenFilledSocketsAreGolden) {
    auto& chain = Add<comKongWeiLian>();
    Box box;
    box.width = 1600;
    chain.GetObject().SetBox(box);
    List<Ref<KongWeiModel>> sockets;
    for (const char* stone : {"高级红色宝石", "高级绿色宝石", "", ""})
        sockets.push_back(New<KongWeiModel>({.KBaoShiName = stone}));
    chain.LoadSockets(sockets);
    std::vector<std::string> links;
    for (const auto& each : chain.GetObject().Children())
        if (const Image* link = each->FindComponent<Image>()) links.push_back(link->PicturePath());
    EXPECT_EQ(links, (std::vector<std::string>{"bench/link", "bench/link_off", "bench/link_off"}));
}

}  // namespace
