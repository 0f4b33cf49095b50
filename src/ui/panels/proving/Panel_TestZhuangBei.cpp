/*
 * Creates a piece of equipment from five dropdowns and shows its description. Sort and level
 * decide which names are on offer, so a change of either reloads drop_name; grade and difficulty
 * matter only when the piece is created.
 */
#include "ui/panels/proving/Panel_TestZhuangBei.h"

#include "catalogues/Goods_BaseManager.h"
#include "core/MyTool.h"
#include "game/goods/GoodsZhuangBei.h"
#include "game/goods/ZhuangBeiMsg.h"
#include "model/Goods.h"

const Register<Panel_TestZhuangBei> registered;

void Panel_TestZhuangBei::OnCreate() {
    // Ignores the value it is given, since the reload reads both dropdowns anyway.
    const auto reload = [this](const std::string&) { LoadZhuangBeiNameBySort(); };
    drop_sort->LoadDropdownList({"武器", "副手", "防具", "饰品", "马匹"}, reload);
    drop_level->LoadDropdownList({"1", "10", "20", "30", "40", "50", "60"}, reload);
    MyOnClick(*btn_create, [this] { CreateZhuangBei(); });
}

void Panel_TestZhuangBei::LoadTestZhuangBei() {
    drop_sort->SetCurrDropdownValue("武器");
    drop_level->SetCurrDropdownValue("60");
    drop_pinjie->SetCurrDropdownValue("4");
    drop_nandu->SetCurrDropdownValue("1");
    // Has to follow the sort and level set above, which decide the names.
    LoadZhuangBeiNameBySort();
    text_show->setCurrTextShow("还没生成装备");
}

void Panel_TestZhuangBei::LoadZhuangBeiNameBySort() {
    const int level = MyTool::TryConvertToInt(drop_level->GetCurrDropdownValue());
    List<Text> names;
    for (const auto& base : Goods_BaseManager::CreateGoodsBaseListByTiaoJian(drop_sort->GetCurrDropdownValue(), ""))
        if (base->GLevel == level) names.push_back(base->GName_Base);
    drop_name->LoadDropdownList(names);
}

void Panel_TestZhuangBei::CreateZhuangBei() {
    const std::string name = drop_name->GetCurrDropdownValue();
    // No name is left to choose when no base fits the sort and level.
    if (name.empty()) return OpenWaringForm("装备名称不能为空");
    const auto number = [](comDropdown& drop) { return MyTool::TryConvertToInt(drop.GetCurrDropdownValue()); };
    const auto gObj =
        GoodsManager::CreateZhuangBeiByTiaoJian(name, {.gPinZhi = number(*drop_pinjie), .nanDu = number(*drop_nandu)});
    text_show->setCurrTextShow(GoodsManager::GetZhuangBeiShowMsg(gObj));
}
