#include "game/goods/GoodsKeYong.h"

#include <algorithm>

#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/goods/GoodsBaoShi.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsFuHua.h"
#include "game/goods/GoodsFuWu.h"
#include "game/goods/GoodsMove.h"
#include "game/goods/GoodsNames.h"
#include "game/heroes/FireFangAnManager.h"
#include "game/heroes/HeroRecords.h"
#include "game/heroes/HeroRoster.h"
#include "game/player/Action.h"
#include "game/works/WorkTexts.h"
#include "model/Goods.h"
#include "model/HeroRelated.h"
#include "model/Hero_save.h"
#include "model/Work.h"
#include "model/YouJianModel.h"

bool GoodsManager::CanSpend(const Goods& gObj) { return gObj.GPosition == "0" && gObj.GIsLock == 0; }

std::string GoodsManager::GetZaiNa(const std::function<bool(const Goods& gObj)>& isMeant, int missing) {
    const auto count = [&](const GoodsList& list) {
        int sum = 0;
        for (const auto& gObj : list)
            if (isMeant(*gObj)) sum += gObj->GCount;
        return sum;
    };
    const int locked =
        count(GetBaoGuoList([](const Goods& gObj) { return gObj.GPosition == "0" && gObj.GIsLock != 0; }));
    if (locked >= missing) return "锁着，先解锁";
    int sent = 0, all = locked;
    for (const auto& letter : currCunDang.list_youjian) sent += count(letter->YGoodsList);
    List<Text> places;
    for (const auto& [place, held] : {std::pair{"仓库", count(currCunDang.list_goods_cangku)},
                                      {"军团仓库", count(currCunDang.list_goods_juntuancangku)},
                                      {"邮箱", sent}}) {
        if (held >= missing) return Str("在", place, "里，先去取");
        if (held > 0) places.push_back(place);
        all += held;
    }
    if (all < missing) {  // what somebody keeps in another set than he wears, or wears at home
        for (const auto& gObj : currCunDang.list_goods_baoguo) {
            const auto wearer = HeroManager::GetHeroSaveById(gObj->GPosition);
            if (!wearer || !isMeant(*gObj)) continue;
            if (const auto set = HeroManager::GetFangAnOf(*wearer, *gObj))
                return Str("在", wearer->HName, "的装备方案《", set->FName, "》里，换上它再脱");
            if (!FireFangAnManager::CheckHeroIsInCurrFangAn(wearer->HId))
                return Str("穿在", wearer->HName, "身上，他没上阵");
        }
        return "";
    }
    return Str(locked > 0 ? "有的锁着，有的在" : "分在", MyTool::JoinStr(places, "、"), "里，先拿齐");
}

std::string GoodsManager::GetWeiYong(const std::function<bool(const Goods& gObj)>& isMeant) {
    const auto isAtHand = [&](const Goods& gObj) { return CanSpend(gObj) && isMeant(gObj); };
    return GetBaoGuoList(isAtHand).empty() ? GetZaiNa(isMeant) : "就在包裹里";
}

std::string GoodsManager::AskJieSuo(std::string_view gName, int needed, std::string_view otherwise) {
    const int missing = needed - GetCaiLiaoCount(gName);
    if (missing <= 0) return std::string(otherwise);
    int locked = 0;
    for (const auto& gObj : currCunDang.list_goods_baoguo)
        if (gObj->GPosition == "0" && gObj->GIsLock != 0 && gObj->GName == gName) locked += gObj->GCount;
    if (locked >= missing) return Str(gName, "有 ", Blue(locked), " 个锁着，先解锁");
    const std::string where = GetZaiNa([&](const Goods& gObj) { return gObj.GName == gName; }, missing);
    return where.empty() ? std::string(otherwise) : Str(gName, where);
}

std::string GoodsManager::CheckSuo(const Goods& gObj) {
    return gObj.GIsLock == 0 ? "" : GetGoodsShowName(gObj) + "锁着，先解锁";
}

namespace {

int CountForWorks(std::string_view gName) {
    int wanted = 0;
    for (const auto& work : currCunDang.list_work)
        for (const auto& need : work->WList_Goods)
            if (need->XGName == gName) wanted += need->XGCount_need;
    return wanted;
}

}  // namespace

int GoodsManager::GetWantedCount(std::string_view gName) {
    int wanted = GetYueBuShiWuCount(gName) + CountForWorks(gName);
    const auto& training = currCunDang.currZuoQiPeiYangObj;
    if (training && !training->ZList_re.empty()) {
        const auto& meal = *training->ZList_re.back();
        wanted += meal.RIsDaCheng == 0 && meal.RGoodsName == gName;
    }
    return wanted;
}

std::string GoodsManager::GetBangDing(const Goods& gObj) {
    if (!gObj.GZhuangBeiMsg) return "";
    List<Text> stones, bound;
    for (const auto& kongWei : gObj.GZhuangBeiMsg->GKongWeiList)
        if (!kongWei->KBaoShiName.empty()) stones.push_back(kongWei->KBaoShiName);
    if (IsFuHua(gObj)) bound.push_back("腐化过");
    if (!gObj.GZhuangBeiMsg->GCiZhuiStr_FuMo.empty()) bound.push_back("附过魔");
    if (!stones.empty()) bound.push_back(Str("镶着", MyTool::JoinStr(stones, "、")));
    return MyTool::JoinStr(bound, "，");
}

std::string GoodsManager::GetWantedBy(std::string_view gName) {
    std::string works;
    for (const auto& work : currCunDang.list_work)
        if (work->WList_Goods.Contains(&WorkGoods::XGName, gName))
            works += Str("《", WorkManager::GetWorkShowName(*work), "》");
    return works.empty() ? "" : Str("任务", works, Red("还要用它"));
}

std::string GoodsManager::GetWantedBy(const Action& action) {
    std::string all;
    for (const auto& [gName, count] : action.goods)
        if (const std::string works = GetWantedBy(gName);
            !works.empty() && GetCaiLiaoCount(gName) - count < CountForWorks(gName))
            all += Str("\n", gName, "：", works);
    return all;
}

int GoodsManager::GetSpareCount(const Goods& gObj) {
    // A mount is dear, however plain: it costs a fortune, or the companion it once was.
    if (!CanSpend(gObj) || !GetBangDing(gObj).empty() || gObj.GObj_base->GSort == GoodsSort::马匹) return 0;
    const int wanted = GetWantedCount(gObj.GName);
    if (wanted == 0) return gObj.GCount;
    // A work takes all out of one stack, the largest.
    const auto largest = GetGoodsObjByGNameMaxCount_FromBaoGuo(gObj.GName);
    if (largest && largest->GId != gObj.GId) return largest->GCount >= wanted ? gObj.GCount : 0;
    return std::max(gObj.GCount - wanted, 0);
}

int GoodsManager::GetSlotsFor(const GoodsList& coming, const OrderedMap<int>& price) {
    OrderedMap<int> paid;
    for (const auto& [name, count] : price)
        if (const auto stack = GetGoodsObjByGNameMaxCount_FromBaoGuo(name)) paid[stack->GId] += count;
    const auto held = GetGoodsListByTiaoJian({});
    const auto count = [&](const GoodsList& added) { return GetPingGuGoodsKongJianByTiaoJian(held, added, paid); };
    const int then = count(coming);
    // What an overfull bag holds too much has to go before it takes anything in.
    const int tooMany = std::max(0, -GetShengYuKongJianByPosition(kBaoGuo));
    return then == count({}) ? 0 : std::max(0, then - int(held.size()) + tooMany);
}

bool GoodsManager::HasRoom(const GoodsList& coming) {
    return GetSlotsFor(coming) <= std::max(0, GetShengYuKongJianByPosition(kBaoGuo));
}

namespace {

// What was told of the full bag of a slot, until there is room again.
struct {
    std::string slot;
    List<Text> news;
} told;

}  // namespace

GoodsManager::JiZou::JiZou() : letters(Changes::last<&CunDang::list_youjian>) {
    const std::string& slot = CunDangManager::currCunDangName;
    if (told.slot != slot || GetShengYuKongJianByPosition(kBaoGuo) > 0) told = {slot, {}};
}

std::string GoodsManager::JiZou::Get(const GoodsList& come) const {
    if (Changes::last<&CunDang::list_youjian> == letters) return "";
    List<Text> wanted;
    for (const auto& gObj : come)
        if (GetWantedCount(gObj->GName) > 0 && !GetGoodsObjByGName(gObj->GName)) wanted.push_back(gObj->GName);
    const Text news = Str("背包满了，", wanted.empty() ? "装不下的" : MyTool::JoinStr(wanted, "、"), "寄进了邮箱");
    if (!told.news.Contains(news)) told.news.push_back(news);
    return news;
}

std::string GoodsManager::JiZou::GetNews(const GoodsList& come) const {
    const size_t before = told.news.size();
    const std::string news = Get(come);
    return told.news.size() > before ? news : "";
}
