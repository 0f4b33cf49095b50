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

constexpr const char* kSlots = "物品快捷菜单列表";

// "a,,b" has three entries.
List<Text> ReadSlots() {
    const std::string saved = UserManager::GetUserSetByKey(kSlots);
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
    UserManager::SaveUserSet(kSlots, text);
}

// A stack is known by its name: when it is used up, the next one takes its place.
const Text& KeyOf(const Goods& gObj) { return gObj.GObj_base->GCanDieJia == 1 ? gObj.GName : gObj.GId; }
Ref<Goods> Find(const Text& key) {
    if (key.empty()) return nullptr;
    const auto gObj = GoodsManager::GetGoodsObjById(key);
    return gObj ? gObj : GoodsManager::GetGoodsObjByGName(key);
}

}  // namespace

void KuaiJieCaiDan::LoadKuaiJiCaiDan() {
    const bool isOn = UserManager::GetUserSetByKey("物品快捷菜单") == "开启";
    GetObject().SetActive(isOn);
    if (!isOn) return;

    const auto& cells = GetObject().Child("Content").Children();
    slots = ReadSlots();
    if (slots.size() != cells.size()) {
        slots = List<Text>(std::vector<Text>(cells.size()));
        SaveSlots(slots);
    }
    for (size_t i = 0; i < cells.size(); ++i) {
        const auto gObj = Find(slots[i]);
        Object& shown = cells[i]->Child("one_goodsshow_prefab");
        shown.SetActive(gObj != nullptr);
        MyOnClick(*cells[i], [this, i] { ChooseGoods(i); });
        if (!gObj) continue;
        shown.Get<one_goodsshow_prefab>().LoadGoodsShow(gObj);
        MyOnClick(shown, [this, i, gObj] { OpenGoods(i, gObj); });
    }
}

void KuaiJieCaiDan::SetSlot(size_t slot, const Text& key) {
    slots[slot] = key;
    SaveSlots(slots);
    LoadKuaiJiCaiDan();
}

void KuaiJieCaiDan::ChooseGoods(size_t slot) {
    List<Ref<Goods>> offered = List<Ref<Goods>>::Empty();
    for (const auto& gObj : currCunDang.list_goods_baoguo) {
        const auto uses = GoodsShiYong::FindAll(*gObj);
        const bool liesThere = slots.Contains(gObj->GId) || slots.Contains(KeyOf(*gObj));
        if (!uses.empty() && uses[0]->isKuaiJie && gObj->GPosition == "0" && !liesThere) offered.push_back(gObj);
    }
    Open<Panel_GoodsSelect>().LoadGoodsSelect(
        offered, [this, slot](const Ref<Goods>& gObj) { SetSlot(slot, KeyOf(*gObj)); }, true);
}

void KuaiJieCaiDan::OpenGoods(size_t slot, const Ref<Goods>& gObj) {
    comButtonMenu::Menu menu = {{"取消", Red("取 消")}};
    for (const GoodsShiYong* use : GoodsShiYong::FindAll(*gObj)) menu[use->key] = use->label;
    Open<Panel_GoodsMsg>().LoadGoodsMsg(gObj, menu, [=, this](const std::string& key) {
        if (const auto* use = GoodsShiYong::Find(*gObj, key)) return use->use(Beside<Panel_Main>(), gObj);
        SetSlot(slot, "");
        AudioManager::PlayYinXiao(YinXiao::包裹翻动);
    });
}
