// Lists with a pager and filters, by the panel that has the most of them.
#include "core/Numbers.h"
#include "engine/Layout.h"
#include "engine/Stage.h"
#include "game/Slot.h"
#include "model/Goods.h"
#include "model/Skill.h"
#include "ui/panels/goods/Panel_GoodsSelect.h"
#include "ui/panels/skills/Panel_SkillSelect.h"

namespace {

class PagesTest : public Slot {
protected:
    PagesTest() {
        Layout::AddFolder("src/ui");
        Stage::Reset();
        panel = &Layout::Create("Panel_GoodsSelect", Stage::Root()).Get<Panel_GoodsSelect>();
        panel->GetObject().SetActive(true);
    }
    ~PagesTest() override { Stage::Reset(); }

    static Ref<Goods> Make(const char* gSort, const char* gType, int pinZhi) {
        const auto row = New<Goods_Base>({.GSort = gSort, .GType = gType});
        return New<Goods>({.GObj_base = row, .GName = gType, .GPinZhi = pinZhi, .GCount = 1});
    }
    static void Tap(Object& button) {
        button.Get<Button>().OnTap({});
        Stage::Frame(1);  // buttons rest after a tap
    }
    void Tap(const std::string& path) { Tap(panel->Part(path)); }
    void Choose(const std::string& picker, const std::string& choice) {
        Tap(picker + "/Image_show");
        for (const auto& entry : panel->Part(picker + "/Scroll View/Viewport/Content").Children())
            if (entry->Get<Label>("Text").Text().find(choice) != std::string::npos) return Tap(*entry);
        FAIL() << picker << " has no " << choice;
    }
    // "3 rows, 1 / 1", or what an empty list says.
    std::string Shown() {
        const size_t rows = panel->Part("Scroll View/Viewport/Content").Children().size();
        const std::string silence = panel->Part("Scroll View/comText_none").Get<Label>().Text();
        if (rows == 0) return silence;
        return Str(rows, " rows, ", panel->Part("com_FenYe_prefab/Image_showMsg/comText").Get<Label>().Text(), silence);
    }

    Panel_GoodsSelect* panel;
};

TEST_F(PagesTest, FollowTheirFiltersAndKeepTheirPage) {
    List<Ref<Goods>> goods;
    for (int i = 0; i < 25; ++i) goods.push_back(Make("材料", i % 5 ? "草药" : "矿物", i < 22 ? 1 : 2));
    for (int i = 0; i < 3; ++i) goods.push_back(Make("制品", "食物", 1));
    Ref<Goods> chosen;
    panel->LoadGoodsSelect(
        goods, [&](const auto& gObj) { chosen = gObj; }, false);
    EXPECT_EQ(Shown(), "21 rows, 1 / 2");

    Tap("com_FenYe_prefab/comButton_next");
    EXPECT_EQ(Shown(), "7 rows, 2 / 2");
    Tap(*panel->Part("Scroll View/Viewport/Content").Children()[1]);  // selects a row
    EXPECT_EQ(Shown(), "7 rows, 2 / 2");

    Choose("comButton_gSort", "材料");
    EXPECT_EQ(Shown(), "21 rows, 1 / 2");
    Choose("comButton_gType", "矿物");
    EXPECT_EQ(Shown(), "5 rows, 1 / 1");
    Choose("comButton_gSort", "制品");  // has other types, so all of them are shown
    EXPECT_EQ(Shown(), "3 rows, 1 / 1");
    Tap("comButton");
    EXPECT_EQ(chosen->GName, "食物") << "what was chosen before isn't listed any more";
    Choose("comButton_gSort", "杂物");
    EXPECT_EQ(Shown(), "没有符合条件的");
    Tap("Image_chongzhi");
    EXPECT_EQ(Shown(), "21 rows, 1 / 2");
    Choose("comButton_gPinJie", "2阶");
    EXPECT_EQ(Shown(), "3 rows, 1 / 1");

    panel->LoadGoodsSelect(
        {}, [](const auto&) {}, true);
    EXPECT_EQ(Shown(), "没有合适的物品");
}

TEST_F(PagesTest, PassivesStandUnderTheNameOfTheirType) {
    auto& skills = Layout::Create("Panel_SkillSelect", Stage::Root()).Get<Panel_SkillSelect>();
    List<Ref<Skill_BeiDong>> passives;
    for (const char* type : {"种族", "种族被动", "战斗", "附魔"})
        passives.push_back(New<Skill_BeiDong>({.SId = type, .SType = type, .SName = type}));
    const auto listed = [&](const char* type) {
        std::string types;
        skills.LoadSkillSelect_beidong(
            passives, [&](const auto& chosen) { types += chosen->SType + " "; }, "", type);
        for (const auto& cell : skills.Part("Scroll View/Viewport/Content").Children())
            Tap(cell->Child("Image_choose"));
        return types;
    };
    EXPECT_EQ(listed("种族被动"), "种族被动 ");
    EXPECT_EQ(listed("其它"), "");
    EXPECT_EQ(listed("全部"), "种族 种族被动 战斗 附魔 ");
}

}  // namespace
