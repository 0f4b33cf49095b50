#include "ui/panels/guaji/Panel_GuaJiMenu.h"

#include <algorithm>

#include "core/CunDang.h"
#include "core/Tints.h"
#include "game/goods/CaiJiManager.h"
#include "game/goods/GoodsCunChu.h"
#include "game/heroes/HeroXingDong.h"
#include "game/world/MapManager.h"
#include "model/Goods.h"
#include "model/Hero_save.h"
#include "ui/panels/caiji/Panel_AuToCaiJi.h"
#include "ui/panels/caiji/Panel_AutoWaBao.h"
#include "ui/panels/guaji/Panel_ShenYuanGuaJi.h"

namespace {

const Register<Panel_GuaJiMenu> registered;

std::string Need(const std::string& text, int count) {
    return Str("需要", text, "：", count > 0 ? Str(Green("有 ", count)) : Str(Red("没有")));
}
std::string NeedGoods(const char* name, size_t inUse = 0) {
    return Need(name, GoodsManager::GetGoodsCountByName(name) + int(inUse));
}
std::string NeedWorkers() {
    const auto gathers = [](const Ref<Hero_save>& hero) {
        return HeroManager::CheckCanXingDong(*hero) &&
               std::ranges::any_of(CaiJiManager::kZhuanYe,
                                   [&](const auto& trade) { return hero->HZhuanYe == trade.name; });
    };
    const int able = int(std::ranges::count_if(currCunDang.list_HeroSave, gathers));
    return Need("会采药、采矿、钓鱼或开锁的随从", able);
}

constexpr struct {
    const char *name, *picture, *desc;
    std::string (*need)();
    void (*open)(BaseMonoBehaviour& panel);
} kModes[] = {
    {"深渊挂机", "Img_Goods/深渊号角", "吹响号角，一个接一个地打深渊里的怪堆", [] { return NeedGoods("深渊号角"); },
     [](BaseMonoBehaviour& panel) { panel.Open<Panel_ShenYuanGuaJi>().LoadShenYuanGuaJi(); }},
    {"自动挖宝", "Img_Goods/藏宝图", "照着藏宝图到处去挖，路费自理",
     [] { return NeedGoods("藏宝图", currCunDang.list_cangbaotu.size()); },
     [](BaseMonoBehaviour& panel) { panel.Open<Panel_AutoWaBao>().LoadAutoWaBao(); }},
    {"自动采集", "Img_Goods/银铃草", "在选好的地图之间来回采集", NeedWorkers,
     [](BaseMonoBehaviour& panel) { panel.Open<Panel_AuToCaiJi>().LoadAutoCaiJi(); }},
};

}  // namespace

void Panel_GuaJiMenu::LoadGuaJiMenu() {
    img_changjing->SetPicture("Img_Background/" + MapManager::Here());
    FillList(*tran_content, "Prefabs/Main/one_guajimenu_prefab", kModes, [this](Object& cell, const auto& mode) {
        cell.Get<Image>("Image").SetPicture(mode.picture);
        cell.Get<Label>("comText_name").SetText(Blue(mode.name));
        cell.Get<Label>("comText").SetText(mode.desc);
        cell.Get<Label>("comText_need").SetText(mode.need());
        MyOnClick(cell, [this, open = mode.open] {
            Close();
            open(*this);
        });
    });
}
