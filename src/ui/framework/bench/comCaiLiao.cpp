#include "ui/framework/bench/comCaiLiao.h"

#include "core/Random.h"
#include "core/Tints.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsTeShu.h"
#include "game/player/Action.h"
#include "model/Goods.h"
#include "ui/framework/cells/one_goodsshow_prefab.h"

namespace {

const auto registered = Register<comCaiLiao>().Value("sockets", &comCaiLiao::sockets);

// Null: points are no thing.
Ref<Goods> CreateThing(const std::string& name) {
    const Random::Instead display(Random::Display());
    const auto common = GoodsManager::CreateGoodsObjByGNameBase(name, 1);
    return common ? common : GoodsManager::CreateZhuangBeiByGName_special(name, 1, 0, 0);
}

}  // namespace

void comCaiLiao::LoadPrice(const Action& action, std::function<void(const Ref<Goods>&)> tap) {
    XiaoHuiAllChildObj_fromPool(GetObject());
    for (const Cost& cost : action.GetCosts()) {
        const auto gObj = CreateThing(cost.name);
        if (!gObj) continue;
        Object& cell = CreateGameObj_fromPool(
            sockets ? "Prefabs/Main/one_goodsneed_prefab" : "Prefabs/Main/one_cailiao_prefab", GetObject());
        cell.SetName(cost.name);
        Object& thing = cell.Child("one_goodsshow_prefab");
        thing.Get<one_goodsshow_prefab>().LoadGoodsShow(gObj);
        MyOnClick(thing, [=, needed = int(cost.needed)] {
            gObj->GCount = needed;
            if (tap) tap(gObj);
        });
        const bool isShort = cost.held < cost.needed;
        cell.Get<Label>("comText").SetText(cost.name == "金币"
                                               ? std::string(Tinted(isShort ? "red" : "#006000", cost.needed))
                                               : Str(Tinted(isShort ? "red" : "#006000", cost.held), "/", cost.needed));
        cell.Child("Image_short").SetActive(isShort);
    }
}

void comCaiLiao::Carry(BaseMonoBehaviour& panel, const Action& carrying) {
    panel.Do(carrying, [&] {
        AudioManager::PlayYinXiao(YinXiao::包裹翻动);
        panel.OpenMessageForm_duan(carrying.gained->text);
    });
}
