// Equipment that is changed at the workshops' benches.
#include "catalogues/Skill_BaseManager.h"
#include "model/Skill.h"
#include "ui/AtHub.h"
#include "ui/panels/workshops/Panel_Goods_CiZhuiSelect.h"

namespace {

using GaiZaoPanels = AtHub;

TEST_F(GaiZaoPanels, ThePickerHandsOverWhatWasTapped) {
    Panel_Main& hub = Come("麦溪镇");
    List<Ref<Skill_BeiDong>> list;
    for (const char* name : {"格挡增强", "暴击增强", "格挡增强"})
        list.push_back(Skill_BaseManager::CreateSkill_BeiDongByName(name, 2));
    List<Ref<Skill_BeiDong>> picked;
    auto& picker = hub.Open<Panel_Goods_CiZhuiSelect>();
    const auto pick = [&](const Ref<Skill_BeiDong>& ciZhui) { picked.push_back(ciZhui); };
    picker.LoadCiZhuiSelect(
        {list[0]}, [](const auto&) { FAIL() << "of the first list"; }, "提取词缀");
    picker.LoadCiZhuiSelect(list, pick, "选择技能");
    EXPECT_EQ(picker.Part(picker.kTitle).Get<Label>().Text(), "选择技能");
    const auto& rows = In("Panel_Goods_CiZhuiSelect", "Scroll View/Viewport/Content").Children();
    ASSERT_EQ(rows.size(), 3u);
    Tap(rows[2]->Child("Image"));
    EXPECT_EQ(picked, (List<Ref<Skill_BeiDong>>{list[2]}));
    EXPECT_FALSE(picker.GetObject().IsActive());
}

}  // namespace
