#include "game/goods/GoodsAdd.h"

#include <algorithm>

#include "catalogues/Goods_BaseManager.h"
#include "catalogues/Map_BaseManager.h"
#include "catalogues/SkillEntry.h"
#include "catalogues/Skill_BaseManager.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "engine/Log.h"
#include "game/Kinds.h"
#include "game/goods/GoodsBaoShi.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsKeYong.h"
#include "game/goods/GoodsNames.h"
#include "game/heroes/Hero_ZhiYeXunZhangManager.h"
#include "game/player/UserLists.h"
#include "game/player/UserManager.h"
#include "game/player/UserSettings.h"
#include "game/player/YouJianModelManager.h"
#include "game/skills/SkillNames.h"
#include "game/world/MapManager.h"
#include "model/ComModel.h"
#include "model/Goods.h"
#include "model/Map.h"
#include "model/ShuXing.h"

namespace {

using GoodsManager::kStack;

bool IsSame(const Goods& one, const Goods& other) {
    return one.GName == other.GName && one.GName_base == other.GName_base && one.GPinZhi == other.GPinZhi;
}

int Setting(const OrderedMap<std::string>& dic_guolv, std::string_view key) {
    const std::string* value = dic_guolv.Find(key);
    return value ? MyTool::TryConvertToInt(*value) : 0;
}
bool IsOn(const OrderedMap<std::string>& dic_guolv, std::string_view key) {
    const std::string* value = dic_guolv.Find(key);
    return value && *value == "是";
}

// --- Rules of the player's own, for goods that are wanted or not ---

// By the names that a piece shows: "人类克制" is kept as "[种族]克制" with a text.
bool HasCiZhui(std::string_view ciZhuiStr, std::string_view key) {
    return std::ranges::any_of(SkillEntry::ParseAll(ciZhuiStr), [key](const SkillEntry& entry) {
        return SkillManager::GetChuLiSkillTiHuan(entry.name, entry.fuJia).find(key) != std::string::npos;
    });
}

bool IsWantedZhuangBei(const Goods& gObj, const GoodsZhiDing& rule) {
    if (!gObj.GZhuangBeiMsg || gObj.GPinZhi < 4 || gObj.GName.find(rule.ZZhuangBeiKey) == std::string::npos)
        return false;
    const ZhuangBei_Msg& msg = *gObj.GZhuangBeiMsg;
    for (const Text& ciZhui : rule.ZCiZhuiList)
        if (!HasCiZhui(msg.GCiZhuiStr, ciZhui)) return false;
    for (const auto& least : rule.ZShuXingList)
        if (const auto* shuXing = shuxing::Find(least->Value_string1))
            if (shuXing->In(*msg.GFuJiaShuXing) < float(least->Value_int)) return false;
    const int least =
        rule.ZJiPinZhi_min >= 1 ? rule.ZJiPinZhi_min : UserManager::GetUserSetByKey_int("装备私有过滤设定的最低极品值");
    return least < 1 || msg.GJiPinValue >= least;
}

// How closely the rule speaks of these goods; 0: not at all.
size_t Closeness(const Goods& gObj, const GoodsZhiDing& rule) {
    constexpr size_t kName = 1000, kZhuangBei = 2000;
    if (rule.ZType == "装备")
        return GoodsManager::CheckIsZhuangBei(gObj.GObj_base) && IsWantedZhuangBei(gObj, rule) ? kZhuangBei : 0;
    if (rule.ZType != "关键字") return gObj.GName == rule.ZName ? kName : 0;
    const bool isStone = gObj.GName.ends_with("技能石") && !gObj.GFuJiaMsg.empty();
    const bool matches = gObj.GName.find(rule.ZName) != std::string::npos ||
                         (isStone && gObj.GFuJiaMsg.find(rule.ZName) != std::string::npos);
    return matches ? rule.ZName.size() : 0;
}

enum class Answer { None, Take, Leave };

// The closest rule counts, wherever it stands: "布" is left, but "月布" taken.
Answer AskRules(const Goods& gObj) {
    Answer answer = Answer::None;
    size_t closest = 0;
    for (const auto& rule : currCunDang.list_goodsZhiDingGet)
        if (const size_t closeness = Closeness(gObj, *rule); closeness > closest) {
            closest = closeness;
            answer = rule->ZIsFanZhuan == 0 ? Answer::Take : Answer::Leave;
        }
    return answer;
}

bool PassesAsZhuangBei(const Goods& gObj, const OrderedMap<std::string>& dic_guolv) {
    const Text& gSort = gObj.GObj_base->GSort;
    const bool isSet = gObj.GZhuangBeiMsg && gObj.GZhuangBeiMsg->GCiZhuiStr.find("·套") != std::string::npos;
    const int jiPin = gObj.GZhuangBeiMsg ? gObj.GZhuangBeiMsg->GJiPinValue : 0;
    if (gObj.GPinZhi == 1 && !IsOn(dic_guolv, "是否获取白色装备")) return false;
    if (gSort == GoodsSort::马匹 && IsOn(dic_guolv, "过滤不作用于坐骑")) return true;
    if (isSet && IsOn(dic_guolv, "过滤不作用于套装")) return true;
    return gObj.GObj_base->GLevel >= Setting(dic_guolv, "获取装备的最低等级") &&
           gObj.GPinZhi >= Setting(dic_guolv, "获取装备的最低品阶") &&
           (jiPin >= Setting(dic_guolv, "获取装备的最低极品值") ||
            (gSort == GoodsSort::副手 && IsOn(dic_guolv, "过滤不作用于副手")));
}

}  // namespace

bool GoodsManager::CheckGoodsCanGet(const Ref<Goods>& gObj, const OrderedMap<std::string>& dic_guolv) {
    if (!gObj) return false;
    const bool isForWork = gObj->GName_base == "任务品" || gObj->GName_base == "任务卷轴";
    if (gObj->GName == "军粮" || isForWork || GetWantedCount(gObj->GName) > 0) return true;
    const Goods_Base& base = *gObj->GObj_base;
    const bool isZhuangBei = CheckIsZhuangBei(gObj->GObj_base);
    if (const Answer answer = AskRules(*gObj); answer != Answer::None) return answer == Answer::Take;
    if (base.GSort == GoodsSort::特殊) return true;
    if (isZhuangBei) return PassesAsZhuangBei(*gObj, dic_guolv);
    return (base.GSort != GoodsSort::杂物 || IsOn(dic_guolv, "是否获取杂物")) &&
           (base.GType != GoodsType::包裹 || IsOn(dic_guolv, "是否拾取包裹")) &&
           base.GLevel >= Setting(dic_guolv, "获取物品的最低等级") &&
           gObj->GPinZhi >= Setting(dic_guolv, "获取物品的最低品阶");
}

namespace {

// Food that no rule of the player's speaks of.
bool MakesRations(const Goods& gObj, const OrderedMap<std::string>& dic_guolv) {
    return GoodsManager::CheckIsKouLiang(*gObj.GObj_base) && IsOn(dic_guolv, "食物自动转换为军粮") &&
           AskRules(gObj) == Answer::None && GoodsManager::GetWantedCount(gObj.GName) == 0;
}

}  // namespace

bool GoodsManager::CheckIsKept(const Ref<Goods>& gObj, const OrderedMap<std::string>& dic_guolv) {
    const Text& kind = gObj->GName_base;
    const bool liesApart = kind == "职业勋章" || kind == "词缀" || kind == "传送卷轴";
    return liesApart || CheckBaoShiCanStore(*gObj) || MakesRations(*gObj, dic_guolv) ||
           CheckGoodsCanGet(gObj, dic_guolv);
}

namespace {

// Whether equipment yet to be made can get a name with this word: two prefixes are drawn for it, and a sample without
// a kind stands for all.
bool CanBeNamed(const Goods& sample, std::string_view word) {
    const auto hasWord = [&](const Text& name) { return name.find(word) != std::string::npos; };
    for (const char* type : {"属性前缀", "词条前缀"})
        for (const auto& prefix : Goods_BaseManager::CreateZhuangBeiQianZhuiModelListByType(type))
            if (hasWord(prefix->CName)) return true;
    return sample.GName_base.empty() && !GoodsManager::GetZhuangBeiWith(word).empty();
}

}  // namespace

Text GoodsManager::GetZhuangBeiWith(std::string_view word) {
    for (const auto& base : Goods_BaseManager::CreateGoodsBaseListByTiaoJian("", ""))
        if (CheckIsZhuangBei(base) && base->GName_Base.find(word) != Text::npos) return base->GName_Base;
    return "";
}

bool GoodsManager::IsSoldAnyway(const Goods& sample, int mostPinZhi) {
    constexpr int kBest = 10;
    for (const auto& rule : currCunDang.list_goodsZhiDingGet)  // by what it will bear, and be called
        if (rule->ZType == "装备" ||
            (rule->ZType == "关键字" && rule->ZIsFanZhuan == 0 && CanBeNamed(sample, rule->ZName)))
            return false;
    const auto best = New<Goods>(sample);
    best->GPinZhi = std::max(sample.GPinZhi, mostPinZhi);
    best->GZhuangBeiMsg = New<ZhuangBei_Msg>(*sample.GZhuangBeiMsg);
    best->GZhuangBeiMsg->GJiPinValue = kBest;
    return !CheckGoodsCanGet(best, UserManager::GetGuoLvDicList());
}

Ref<Goods> GoodsManager::GetShouXia(const Ref<Goods>& kept, const OrderedMap<std::string>& dic_guolv) {
    return MakesRations(*kept, dic_guolv) ? CreateGoodsObjByGNameBase("军粮", kept->GCount) : kept;
}

GoodsManager::GoodsList GoodsManager::GetGuoLvHou(const GoodsList& loot) {
    const auto dic_guolv = UserManager::GetGuoLvDicList();
    GoodsList kept;
    int money = 0, rations = 0;
    for (const auto& gObj : loot)
        if (gObj->GName_base == "金币") money += gObj->GCount;
        else if (MakesRations(*gObj, dic_guolv)) rations += gObj->GCount;
        else if (CheckIsKept(gObj, dic_guolv)) kept.push_back(gObj);
        else money += GetGoodsJiaZhi(*gObj) * gObj->GCount;
    if (money > 0) kept.insert(kept.begin(), CreateGoodsObjByMoney(money));
    if (rations > 0) kept.push_back(CreateGoodsObjByGNameBase("军粮", rations));
    return kept;
}

namespace {

// One call of AddGoodsList.
class Adding {
public:
    Adding(GoodsManager::GoodsList& storage, int free, const GoodsAdding& how)
        : storage(storage), free(free), how(how) {}

    void Take(const Ref<Goods>& gObj) {
        const auto whole = how.added ? GoodsManager::CloneGoodsObj(gObj) : nullptr;
        int left = 0;
        const Text& kind = gObj->GName_base;
        if (kind == "金币") money += gObj->GCount;
        else if (kind == "职业勋章") TakeXunZhang(*gObj);
        else if (kind == "词缀") GoodsManager::AddGoodsCiZhui(gObj->GFuJiaMsg);
        else if (kind == "传送卷轴") TakeScroll(*gObj);
        else if (how.isHuShiGuoLv || GoodsManager::CheckGoodsCanGet(gObj, dic_guolv)) left = Store(gObj);
        else {
            money += GoodsManager::GetGoodsJiaZhi(*gObj) * gObj->GCount;
            return;
        }
        if (!whole || whole->GCount == left) return;
        whole->GCount -= left;
        how.added->taken.push_back(whole);
    }

    void Finish() {
        if (money > 0) UserManager::AddMoney(money);
        if (how.added) how.added->tooMany = tooMany;
        else if (!tooMany.empty()) YouJianModelManager::AddYouJianByGoodsYiChu(tooMany);
    }

    Ref<Goods> GetShouXia(const Ref<Goods>& gObj) const {
        return GoodsManager::CloneGoodsObj(how.isHuShiGuoLv ? gObj : GoodsManager::GetShouXia(gObj, dic_guolv));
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

    // How many there is no room for.
    int Store(const Ref<Goods>& gObj) {
        gObj->GId = MyTool::CreateGuid();
        gObj->GPosition = "0";
        if (gObj->GObj_base->GCanDieJia == 1)
            for (const auto& stack : storage) {
                if (!GoodsManager::CanJoin(*stack, *gObj)) continue;
                if (GoodsManager::Pour(*gObj, *stack)) return 0;
            }
        const bool hasRoom = free > 0;
        (hasRoom ? storage : tooMany).push_back(gObj);
        free -= hasRoom;
        return hasRoom ? 0 : gObj->GCount;
    }

    GoodsManager::GoodsList& storage;
    int free;
    const GoodsAdding& how;
    OrderedMap<std::string> dic_guolv = UserManager::GetGuoLvDicList();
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
            if (how.added) how.added->taken.push_back(CloneGoodsObj(gObj));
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
    // What a work asks for comes first into a bag that is nearly full.
    std::ranges::stable_partition(staged, [](const auto& gObj) { return GetWantedCount(gObj->GName) > 0; });
    for (const auto& gObj : staged) adding.Take(gObj);
    adding.Finish();
    SaveGoodsList(how.cangkuType);
}

List<Ref<GoodsMoveModel>> GoodsManager::AddJiangLi(const GoodsList& rewards) {
    GoodsAdded added;
    AddGoodsList(rewards, {.added = &added});
    auto notices = GetGoodsMoveListByGoodsList(added.taken);
    for (const auto& sent : GetGoodsMoveListByGoodsList(added.tooMany)) {
        sent->Content = Str("寄进邮箱：", sent->Content);
        notices.push_back(sent);
    }
    if (!added.tooMany.empty()) YouJianModelManager::AddYouJianByGoodsYiChu(added.tooMany);
    return notices;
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
    return stack.GPosition == "0" && stack.GCount < kStack && stack.GIsLock == gObj.GIsLock && IsSame(stack, gObj);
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
    // A price takes one stack: what is left of it is filled up out of its like.
    for (const auto& [gId, count] : dic_del)
        if (const auto stack = list.Find(&Goods::GId, gId); stack && stack->GObj_base && stack->GObj_base->GCanDieJia)
            std::erase_if(list, [&](const auto& other) {
                return other != stack && other->GPosition == "0" && CanJoin(*stack, *other) && Pour(*other, *stack);
            });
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
