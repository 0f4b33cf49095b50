#include "game/goods/GoodsAdd.h"

#include <algorithm>

#include "catalogues/Map_BaseManager.h"
#include "catalogues/Skill_BaseManager.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "engine/Log.h"
#include "game/goods/GoodsBaoShi.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsGuoLv.h"
#include "game/goods/GoodsNames.h"
#include "game/heroes/Hero_ZhiYeXunZhangManager.h"
#include "game/player/UserLists.h"
#include "game/player/UserManager.h"
#include "game/player/YouJianModelManager.h"
#include "game/world/MapManager.h"
#include "model/Goods.h"
#include "model/Map.h"

namespace {

using GoodsManager::kStack;

bool IsSame(const Goods& one, const Goods& other) {
    return one.GName == other.GName && one.GName_base == other.GName_base && one.GPinZhi == other.GPinZhi;
}

// One call of AddGoodsList.
class Adding {
public:
    Adding(GoodsManager::GoodsList& storage, int free, const GoodsAdding& how)
        : storage(storage), free(free), how(how) {}

    void Take(const Ref<Goods>& gObj) {
        const Text& kind = gObj->GName_base;
        if (kind == "金币") money += gObj->GCount;
        else if (kind == "职业勋章") TakeXunZhang(*gObj);
        else if (kind == "词缀") GoodsManager::AddGoodsCiZhui(gObj->GFuJiaMsg);
        else if (kind == "传送卷轴") TakeScroll(*gObj);
        else if (how.isHuShiGuoLv || GoodsManager::CheckGoodsCanGet(gObj)) Store(gObj);
        else money += gObj->GObj_base->GJiaZhi * gObj->GCount;
    }

    void Finish() {
        if (money > 0) UserManager::AddMoney(money);
        if (!tooMany.empty()) YouJianModelManager::AddYouJianByGoodsYiChu(tooMany);
    }

    Ref<Goods> GetShouXia(const Ref<Goods>& gObj) const {
        return GoodsManager::CloneGoodsObj(how.isHuShiGuoLv ? gObj : GoodsManager::GetShouXia(gObj));
    }

private:
    static void TakeXunZhang(const Goods& gObj) {
        Hero_ZhiYeXunZhangManager::AddHero_ZhiYeXunZhang(
            Hero_ZhiYeXunZhangManager::CreateHero_ZhiYeXunZhangByGoods(gObj));
    }
    // Only places that the player's side may enter.
    void TakeScroll(const Goods& scroll) {
        const auto quYu = Map_BaseManager::CreateQuYuObjByName(scroll.GFuJiaMsg);
        if (quYu && MapManager::IsWelcome(*quYu)) UserManager::AddChuanSongJuanZhou(scroll.GFuJiaMsg, scroll.GCount);
    }

    void Store(const Ref<Goods>& gObj) {
        gObj->GId = MyTool::CreateGuid();
        gObj->GPosition = "0";
        if (gObj->GObj_base->GCanDieJia == 1)
            for (const auto& stack : storage) {
                if (!GoodsManager::CanJoin(*stack, *gObj)) continue;
                if (GoodsManager::Pour(*gObj, *stack)) return;
            }
        const bool hasRoom = free > 0;
        (hasRoom ? storage : tooMany).push_back(gObj);
        free -= hasRoom;
    }

    GoodsManager::GoodsList& storage;
    int free;
    const GoodsAdding& how;
    int money = 0;
    GoodsManager::GoodsList tooMany;
};

}  // namespace

void GoodsManager::AddGoodsList(const GoodsList& list_goods, const GoodsAdding& how) {
    GoodsList* storage = GetStorage(how.cangkuType);
    if (list_goods.empty() || !storage) return;
    Adding adding(*storage, GetShengYuKongJianByPosition(how.cangkuType), how);
    GoodsList staged;
    for (const auto& gObj : list_goods) {
        if (!gObj) continue;
        if (how.isBaoShiJinCang && CheckBaoShiCanStore(*gObj)) {
            AddBaoShi(gObj->GName_base, gObj->GFuJiaMsg, gObj->GCount);
            continue;
        }
        const Ref<Goods> rest = adding.GetShouXia(gObj);
        const bool isStacked = rest->GName_base != "金币";  // else it is told as one sum
        for (; isStacked && rest->GCount > kStack; rest->GCount -= kStack) {
            staged.push_back(CloneGoodsObj(rest));
            staged.back()->GCount = kStack;
        }
        staged.push_back(rest);
    }
    for (const auto& gObj : staged) adding.Take(gObj);
    adding.Finish();
    SaveGoodsList(how.cangkuType);
}

List<Ref<GoodsMoveModel>> GoodsManager::AddJiangLi(const GoodsList& rewards, bool isHuShiGuoLv) {
    AddGoodsList(rewards, {.isHuShiGuoLv = isHuShiGuoLv});
    return GetGoodsMoveListByGoodsList(rewards);
}

void GoodsManager::AddGoodsCiZhui(std::string_view cName, int addCount) {
    if (!Skill_BaseManager::CreateSkill_BeiDongByName(cName, 1)) return;
    auto& list = Change<&CunDang::list_goods_cizhui>();
    const auto same = std::ranges::find_if(list, [&](const auto& ciZhui) { return ciZhui->CName == cName; });
    if (same == list.end())
        list.push_back(New<GoodsCiZhui>({cName.ends_with("·套") ? "套装" : "特殊", cName, addCount}));
    else if (((*same)->CCount += addCount) < 1) list.erase(same);
}

GoodsManager::GoodsList& GoodsManager::HeBingGoodsList(GoodsList& list_one, const GoodsList& list_two) {
    for (const auto& gObj : list_two) {
        if (!gObj) continue;
        if (!gObj->GObj_base) {
            Log::Error(Str("物品", gObj->GName, "找不到基础对象"));
            continue;
        }
        if (gObj->GObj_base->GCanDieJia == 1) {
            const auto same = std::ranges::find_if(list_one, [&](const auto& each) { return IsSame(*each, *gObj); });
            if (same != list_one.end() && Pour(*gObj, **same)) continue;
        }
        list_one.push_back(gObj);
    }
    return list_one;
}

bool GoodsManager::CanJoin(const Goods& stack, const Goods& gObj) {
    return stack.GPosition == "0" && stack.GCount < kStack && IsSame(stack, gObj);
}

bool GoodsManager::Pour(Goods& from, Goods& onto) {
    const int sum = onto.GCount + from.GCount;
    onto.GCount = std::min(sum, kStack);
    if (sum <= kStack) return true;
    from.GCount = sum - kStack;
    return false;
}

void GoodsManager::TakeOut(GoodsList& list, const OrderedMap<int>& dic_del) {
    for (const auto& [gId, count] : dic_del) {
        const auto gObj = list.Find(&Goods::GId, gId);
        if (!gObj) continue;
        if (count < gObj->GCount) gObj->GCount -= count;
        else std::erase(list, gObj);
    }
}

void GoodsManager::DelGoodsDicList(const OrderedMap<int>& dic_del, int cangkuType) {
    GoodsList* storage = GetStorage(cangkuType);
    if (!storage) return;
    TakeOut(*storage, dic_del);
    SaveGoodsList(cangkuType);
}

void GoodsManager::DelGoodsOne(const Goods& gObj, int cangkuType) {
    DelGoodsDicList({{gObj.GId, gObj.GCount}}, cangkuType);
}
