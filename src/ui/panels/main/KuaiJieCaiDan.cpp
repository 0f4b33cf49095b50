#include "ui/panels/main/KuaiJieCaiDan.h"

#include <algorithm>

#include "core/AudioManager.h"
#include "core/CunDang.h"
#include "core/Tints.h"
#include "game/goods/GoodsCunChu.h"
#include "game/player/UserSettings.h"
#include "ui/framework/cells/one_goodsshow_prefab.h"
#include "ui/panels/goods/GoodsShiYong.h"
#include "ui/panels/goods/Panel_GoodsMsg.h"
#include "ui/panels/goods/Panel_GoodsSelect.h"
#include "ui/panels/main/Panel_Main.h"

namespace {

const Register<KuaiJieCaiDan> registered;

// "a,,b" has three entries.
List<Text> ReadSlots() {
    const std::string saved = UserManager::GetUserSetByKey(Setting::物品快捷菜单列表);
    List<Text> slots;
    for (size_t begin = 0, end; begin <= saved.size(); begin = end + 1) {
        end = std::min(saved.find(',', begin), saved.size());
        slots.push_back(saved.substr(begin, end - begin));
    }
    return slots;
}
void SaveSlots(const List<Text>& slots) {
    std::string text = slots[0];
    for (size_t i = 1; i < slots.size(); ++i) text += Str(",", slots[i]);
    UserManager::SaveUserSet(Setting::物品快捷菜单列表, text);
}

}  // namespace

void KuaiJieCaiDan::LoadKuaiJiCaiDan() {
    const bool isOn = UserManager::GetUserSetByKey(Setting::物品快捷菜单) == "开启";
    GetObject().SetActive(isOn);
    if (!isOn) return;

    const auto& cells = GetObject().Child("Content").Children();
    list_gId = ReadSlots();
    if (list_gId.size() != cells.size()) {
        list_gId = List<Text>(std::vector<Text>(cells.size()));
        SaveSlots(list_gId);
    }
    for (size_t i = 0; i < cells.size(); ++i) {
        const auto gObj = list_gId[i].empty() ? nullptr : GoodsManager::GetGoodsObjById(list_gId[i]);
        Object& shown = cells[i]->Child("one_goodsshow_prefab");
        shown.SetActive(gObj != nullptr);
        MyOnClick(*cells[i], [this, i] { ChooseGoods(i); });
        if (!gObj) continue;
        shown.Get<one_goodsshow_prefab>().LoadGoodsShow(gObj);
        MyOnClick(shown, [this, i, gObj] { OpenGoods(i, gObj); });
    }
}

void KuaiJieCaiDan::SetSlot(size_t slot, const Text& gId) {
    list_gId[slot] = gId;
    SaveSlots(list_gId);
    LoadKuaiJiCaiDan();
}

void KuaiJieCaiDan::ChooseGoods(size_t slot) {
    List<Ref<Goods>> offered = List<Ref<Goods>>::Empty();
    for (const auto& gObj : currCunDang.list_goods_baoguo) {
        const auto uses = GoodsShiYong::FindAll(*gObj);
        if (!uses.empty() && uses[0]->isKuaiJie && gObj->GPosition == "0" && !list_gId.Contains(gObj->GId))
            offered.push_back(gObj);
    }
    const auto put = [this, slot](const Ref<Goods>& gObj) { SetSlot(slot, gObj->GId); };
    Open<Panel_GoodsSelect>().LoadGoodsSelect(offered, put, true,
                                              {.none = "包裹里没有能放的了\n炉石、符文棒这样随手用的才能放"});
}

void KuaiJieCaiDan::OpenGoods(size_t slot, const Ref<Goods>& gObj) {
    comButtonMenu::Menu menu = {{"取消", Red("取 消")}};
    for (const GoodsShiYong* use : GoodsShiYong::FindAll(*gObj))
        menu[use->key] = std::string_view(use->key) == "使用炉石" ? std::string(Rust("传 送")) : use->label;
    Open<Panel_GoodsMsg>().LoadGoodsMsg(gObj, menu, [=, this](const std::string& key) {
        if (const auto* use = GoodsShiYong::Find(*gObj, key)) return use->use(Beside<Panel_Main>(), gObj);
        SetSlot(slot, "");
        AudioManager::PlayYinXiao(YinXiao::包裹翻动);
    });
}
