#include "ui/panels/goods/Panel_BaoGuo_KuoZhanLanWei.h"

#include <algorithm>

#include "core/AudioManager.h"
#include "core/Tints.h"
#include "game/goods/CangKu.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsMove.h"
#include "game/player/UserManager.h"
#include "game/player/UserSettings.h"
#include "game/world/JunTuanZhuDiManager.h"
#include "model/Goods.h"
#include "model/JunTuanZhuDi.h"
#include "ui/framework/cells/one_goodsshow_prefab.h"
#include "ui/panels/goods/Panel_GoodsSelect.h"

namespace {

const Register<Panel_BaoGuo_KuoZhanLanWei> registered;

// By storage. The legion's store has as many slots as its building has levels: none can be bought.
constexpr struct {
    const char *part, *name, *setting;
    int most;
} kStorages[] = {{"Image_baoguo", "包裹", "包裹栏位总数", 5},
                 {"Image_cangku", "仓库", "仓库栏位总数", 7},
                 {"Image_juntuancangku", "军团仓库", nullptr, 0}};

int PriceOf(int slot) { return slot * slot * 1000; }

}  // namespace

void Panel_BaoGuo_KuoZhanLanWei::LoadKuoZhanLanWei(Panel_Main& class_main_) {
    class_main = &class_main_;
    for (int storage = 0; storage < int(std::size(kStorages)); ++storage) LoadKongJian(storage);
}

int Panel_BaoGuo_KuoZhanLanWei::GetSlots(int storage) const {
    if (const char* setting = kStorages[storage].setting) return UserManager::GetUserSetByKey_int(setting);
    const auto building = JunTuanZhuDiManager::GetJianZhuModelByJName(kStorages[storage].name);
    return building ? building->JLevel : 0;
}

void Panel_BaoGuo_KuoZhanLanWei::LoadKongJian(int storage) {
    const auto& look = kStorages[storage];
    Object& part = Part(look.part);
    part.Get<Label>("Image_title/comText")
        .SetText(Str(look.name, "空间：", Blue(UserManager::GetBaoGuoGeZiMaxCount(storage))));
    const auto containers = GoodsManager::GetGoodsListByTiaoJian({.gPosition = Str(storage, "_包裹")});
    Object& content = part.Child("Scroll View/Viewport/Content");
    XiaoHuiAllChildObj_fromPool(content);
    const int slots = GetSlots(storage);
    for (int slot = 0; slot < slots; ++slot)
        FillSlot(CreateGameObj_fromPool("Prefabs/Main/one_goods_lanwei_prefab", content), storage,
                 slot < int(containers.size()) ? containers[size_t(slot)] : nullptr);
    if (slots >= look.most) return;
    Object& next = CreateGameObj_fromPool("Prefabs/Main/one_goods_lanwei_prefab", content);
    FillSlot(next, storage, nullptr);
    next.SetName("Image_goumai");
    next.Child("Image_zengjia").SetActive(true);
    next.Get<Label>("comText").SetText(Str(PriceOf(slots + 1)));
    MyOnClick(next, [=, this] { BuySlot(storage, slots + 1); });
}

void Panel_BaoGuo_KuoZhanLanWei::FillSlot(Object& cell, int storage, const Ref<Goods>& container) {
    cell.Child("Image_baoguo").SetActive(bool(container));
    cell.Child("Image_zengjia").SetActive(false);
    cell.Get<Label>("comText").SetText(
        container ? Str("+", GoodsManager::GetBeiBaoKongJianByName(container->GName_base)) : "");
    if (container) cell.Get<Image>("Image_baoguo").SetPicture(one_goodsshow_prefab::GetPicture(*container));
    MyOnClick(cell, [=, this] {
        OpenAndSelectBaoGuo(container, storage);
        class_main->DoneXinShouZhiYin(21);
    });
}

void Panel_BaoGuo_KuoZhanLanWei::BuySlot(int storage, int slot) {
    const auto& look = kStorages[storage];
    OpenSureForm(Str("确定要", Red("花费", Blue(PriceOf(slot)), "金币扩展", look.name, "栏位"), "吗？"),
                 [=, this](bool yes) {
                     if (!yes) return;
                     if (!UserManager::AddMoney(-PriceOf(slot))) return OpenWaringForm("钱不够");
                     AudioManager::PlayYinXiao(YinXiao::打造);
                     UserManager::SaveUserSet(look.setting, Str(slot));
                     OpenWaringForm(Str("扩展", look.name, "栏位成功！"), kDone);
                     LoadKongJian(storage);
                     class_main->DoneXinShouZhiYin(20);
                 });
}

void Panel_BaoGuo_KuoZhanLanWei::OpenAndSelectBaoGuo(const Ref<Goods>& container, int storage) {
    if (GoodsManager::GetShengYuKongJianByPosition(kBaoGuo) <= 0) return OpenWaringForm("背包空间不够！");
    const auto cells = [](const Ref<Goods>& goods) { return GoodsManager::GetBeiBaoKongJianByName(goods->GName_base); };
    auto better = GoodsManager::GetGoodsListByTiaoJian({.gSort = "制品", .gType = "包裹"});
    if (container) std::erase_if(better, [&](const auto& goods) { return cells(goods) <= cells(container); });
    std::ranges::stable_sort(better, std::greater(), cells);
    Open<Panel_GoodsSelect>().LoadGoodsSelect(
        better,
        [=, this](const Ref<Goods>& chosen) {
            const std::string refusal =
                GoodsManager::ChangeBeiBao(chosen->GId, storage, container ? container->GId : "");
            if (!refusal.empty()) return OpenWaringForm(refusal);
            OpenWaringForm("更换背包成功！", kDone);
            AudioManager::PlayYinXiao(YinXiao::包裹翻动);
            LoadKongJian(storage);
        },
        true);
}
