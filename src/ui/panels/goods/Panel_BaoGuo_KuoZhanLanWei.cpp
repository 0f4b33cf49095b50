#include "ui/panels/goods/Panel_BaoGuo_KuoZhanLanWei.h"

#include <algorithm>

#include "core/AudioManager.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/goods/CangKuLanWei.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsMove.h"
#include "game/heroes/HeroRoster.h"
#include "game/player/UserGuide.h"
#include "game/player/UserManager.h"
#include "model/Goods.h"
#include "model/Hero_save.h"
#include "ui/framework/cells/one_goodsshow_prefab.h"
#include "ui/panels/goods/Panel_GoodsSelect.h"
#include "ui/panels/main/Panel_Main.h"

namespace {

const Register<Panel_BaoGuo_KuoZhanLanWei> registered;

constexpr struct {
    const char *part, *name;
    const char* keeper = nullptr;  // one of the player's own people
} kStorages[] = {{"Image_baoguo", "包裹"},
                 {"Image_cangku", "仓库", "女/看仓库的宋箱"},
                 {"Image_juntuancangku", "军团仓库", "男/看金库的黑锁"}};
constexpr float kFaint = 0.35f;  // what is still to come: a bag in its place, a place that is too dear

}  // namespace

void Panel_BaoGuo_KuoZhanLanWei::LoadKuoZhanLanWei() {
    LoadShow();
    // Whoever has bought a first place of each before would have to pay four times as much for the next.
    if (GoodsManager::GetLanWeiCount(kBaoGuo) > 0 && GoodsManager::GetLanWeiCount(kCangKu) > 0)
        Beside<Panel_Main>().DoneXinShouZhiYin(20);
}

void Panel_BaoGuo_KuoZhanLanWei::LoadShow() {
    for (int storage = 0; storage < int(std::size(kStorages)); ++storage) LoadKongJian(storage);
}

void Panel_BaoGuo_KuoZhanLanWei::LoadKongJian(int storage) {
    const auto& look = kStorages[storage];
    Object& part = Part(look.part);
    part.Get<Label>("Image_title/comText")
        .SetText(Str(look.name, "空间：", Blue(UserManager::GetBaoGuoGeZiMaxCount(storage))));
    if (look.keeper)
        part.Get<Image>("Image_keeper")
            .SetPicture(Str("Hero_Face/", HeroManager::GetHeroSaveZhuJue()->HSort, look.keeper));
    const auto containers = GoodsManager::GetGoodsListByTiaoJian({.gPosition = Str(storage, "_包裹")});
    Object& content = part.Child("Scroll View/Viewport/Content");
    XiaoHuiAllChildObj_fromPool(content);
    const int slots = GoodsManager::GetLanWeiCount(storage);
    for (int slot = 0; slot < slots; ++slot)
        FillSlot(CreateGameObj_fromPool("Prefabs/Main/one_goods_lanwei_prefab", content), storage,
                 slot < int(containers.size()) ? containers[size_t(slot)] : nullptr);
    const bool isForSale = GoodsManager::CanGouMaiLanWei(storage);
    Object& none = part.Child("comText_wu");
    none.SetActive(slots == 0 && !isForSale);
    none.Get<Label>().SetText(Str("修建军团驻地的", look.name, "，每升一级多一个栏位"));
    if (!isForSale) return;
    Object& next = CreateGameObj_fromPool("Prefabs/Main/one_goods_lanwei_prefab", content);
    FillSlot(next, storage, nullptr);
    next.SetName("Image_goumai");
    next.Child("Image_baoguo").SetActive(false);
    next.Child("Image_zengjia").SetActive(true);
    const Action purchase = GoodsManager::GouMaiLanWei(storage);
    next.Child("Image_zengjia").SetAlpha(purchase.GetRefusal().empty() ? 1 : kFaint);
    next.Get<Label>("comText").SetText(Str(purchase.gold));
    MyOnClick(next, [=, this] { BuySlot(storage); });
}

void Panel_BaoGuo_KuoZhanLanWei::FillSlot(Object& cell, int storage, const Ref<Goods>& container) {
    cell.Child("Image_zengjia").SetActive(false);
    cell.Get<Label>("comText").SetText(
        container ? Str("+", GoodsManager::GetBeiBaoKongJianByName(container->GName_base)) : "放包裹");
    auto& picture = cell.Get<Image>("Image_baoguo");
    picture.SetPicture(container ? one_goodsshow_prefab::GetPicture(*container) : "Img_Service/背包");
    picture.GetObject().SetAlpha(container ? 1 : kFaint);
    picture.GetObject().SetActive(true);
    MyOnClick(cell, [=, this] {
        OpenAndSelectBaoGuo(container, storage);
        Beside<Panel_Main>().DoneXinShouZhiYin(21);
    });
}

void Panel_BaoGuo_KuoZhanLanWei::BuySlot(int storage) {
    const char* name = kStorages[storage].name;
    const Action purchase = GoodsManager::GouMaiLanWei(storage);
    AskAndDo(Str("确定要", Red("花费", Blue(purchase.gold), "金币扩展", name, "栏位"), "吗？"), purchase, [=, this] {
        AudioManager::PlayYinXiao(YinXiao::打造);
        OpenWaringForm(Str("扩展", name, "栏位成功！"), kDone);
        Beside<Panel_Main>().DoneXinShouZhiYin(20);
    });
}

void Panel_BaoGuo_KuoZhanLanWei::OpenAndSelectBaoGuo(const Ref<Goods>& container, int storage) {
    Beside<Panel_Main>().DoneXinShouZhiYin(27);
    if (GoodsManager::GetShengYuKongJianByPosition(kBaoGuo) <= 0) return OpenWaringForm("背包空间不够！");
    const auto cells = [](const Ref<Goods>& goods) { return GoodsManager::GetBeiBaoKongJianByName(goods->GName_base); };
    const int held = container ? cells(container) : 0;
    auto better = GoodsManager::GetGoodsListByTiaoJian({.gType = GoodsType::包裹});
    std::erase_if(better, [&](const auto& goods) { return cells(goods) <= held; });
    std::ranges::stable_sort(better, std::greater(), cells);
    const auto change = [=, this](const Ref<Goods>& chosen) {
        const std::string refusal = GoodsManager::ChangeBeiBao(chosen->GId, storage, container ? container->GId : "");
        if (!refusal.empty()) return OpenWaringForm(refusal);
        OpenWaringForm("更换背包成功！", kDone);
        AudioManager::PlayYinXiao(YinXiao::包裹翻动);
    };
    Open<Panel_GoodsSelect>().LoadGoodsSelect(better, change, true,
                                              {.none = container ? "包裹里没有更大的背包" : "包裹里没有背包"});
}
