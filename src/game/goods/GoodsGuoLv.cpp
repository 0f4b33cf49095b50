#include "game/goods/GoodsGuoLv.h"

#include <algorithm>

#include "catalogues/Goods_BaseManager.h"
#include "core/CunDang.h"
#include "core/MyTool.h"
#include "game/Kinds.h"
#include "game/goods/GoodsBaoShi.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/player/UserLists.h"
#include "game/player/UserSettings.h"
#include "model/ComModel.h"
#include "model/Goods.h"
#include "model/ShuXing.h"

namespace {

bool IsOn(Setting setting) { return UserManager::GetUserSetByKey(setting) == "是"; }

// --- Rules of the player's own, for goods that are wanted or not ---

constexpr int kGuiZe = 4;  // the least quality of equipment that they speak of

bool IsWantedZhuangBei(const Goods& gObj, const GoodsZhiDing& rule) {
    if (!gObj.GZhuangBeiMsg || gObj.GPinZhi < kGuiZe || gObj.GName.find(rule.ZZhuangBeiKey) == std::string::npos)
        return false;
    const ZhuangBei_Msg& msg = *gObj.GZhuangBeiMsg;
    for (const Text& ciZhui : rule.ZCiZhuiList)
        if (msg.GCiZhuiStr.find(ciZhui) == Text::npos) return false;  // as it is stored: "[种族]克制_3_x_人类"
    for (const auto& least : rule.ZShuXingList)
        if (const auto* shuXing = shuxing::Find(least->Value_string1))
            if (shuXing->In(*msg.GFuJiaShuXing) < float(least->Value_int)) return false;
    const int least = rule.ZJiPinZhi_min >= 1 ? rule.ZJiPinZhi_min
                                              : UserManager::GetUserSetByKey_int(Setting::装备私有过滤设定的最低极品值);
    return least < 1 || msg.GJiPinValue >= least;
}

enum class Answer { None, Take, Leave };

// The first rule that speaks of these goods counts. One for equipment only takes.
Answer AskRules(const Goods& gObj) {
    for (const auto& rule : currCunDang.list_goodsZhiDingGet) {
        if (rule->ZType == "装备") {
            if (GoodsManager::CheckIsZhuangBei(gObj.GObj_base) && IsWantedZhuangBei(gObj, *rule)) return Answer::Take;
            continue;
        }
        const bool isStone = gObj.GName.ends_with("技能石") && !gObj.GFuJiaMsg.empty();
        const bool matches = rule->ZType != "关键字"
                                 ? gObj.GName == rule->ZName
                                 : gObj.GName.find(rule->ZName) != std::string::npos ||
                                       (isStone && gObj.GFuJiaMsg.find(rule->ZName) != std::string::npos);
        if (matches) return rule->ZIsFanZhuan == 0 ? Answer::Take : Answer::Leave;
    }
    return Answer::None;
}

bool PassesAsZhuangBei(const Goods& gObj) {
    const Text& gSort = gObj.GObj_base->GSort;
    const bool isSet = gObj.GZhuangBeiMsg && gObj.GZhuangBeiMsg->GCiZhuiStr.find("·套") != std::string::npos;
    const int jiPin = gObj.GZhuangBeiMsg ? gObj.GZhuangBeiMsg->GJiPinValue : 0;
    if (gObj.GPinZhi == 1 && !IsOn(Setting::是否获取白色装备)) return false;
    if (gSort == GoodsSort::马匹 && IsOn(Setting::过滤不作用于坐骑)) return true;
    if (isSet && IsOn(Setting::过滤不作用于套装)) return true;
    return gObj.GObj_base->GLevel >= UserManager::GetUserSetByKey_int(Setting::获取装备的最低等级) &&
           gObj.GPinZhi >= UserManager::GetUserSetByKey_int(Setting::获取装备的最低品阶) &&
           (jiPin >= UserManager::GetUserSetByKey_int(Setting::获取装备的最低极品值) ||
            (gSort == GoodsSort::副手 && IsOn(Setting::过滤不作用于副手)));
}

bool MakesRations(const Goods& gObj) {
    return gObj.GObj_base->GType == GoodsType::食物 && IsOn(Setting::食物自动转换为军粮);
}

}  // namespace

bool GoodsManager::CheckGoodsCanGet(const Ref<Goods>& gObj) {
    if (!gObj) return false;
    if (gObj->GName == "军粮") return true;
    const Goods_Base& base = *gObj->GObj_base;
    if (const Answer answer = AskRules(*gObj); answer != Answer::None) return answer == Answer::Take;
    if (base.GSort == GoodsSort::特殊) return true;
    if (CheckIsZhuangBei(gObj->GObj_base)) return PassesAsZhuangBei(*gObj);
    return (base.GSort != GoodsSort::杂物 || IsOn(Setting::是否获取杂物)) &&
           (base.GType != GoodsType::包裹 || IsOn(Setting::是否拾取包裹)) &&
           base.GLevel >= UserManager::GetUserSetByKey_int(Setting::获取物品的最低等级) &&
           gObj->GPinZhi >= UserManager::GetUserSetByKey_int(Setting::获取物品的最低品阶);
}

bool GoodsManager::CheckIsKept(const Ref<Goods>& gObj) {
    const Text& kind = gObj->GName_base;
    const bool liesApart = kind == "职业勋章" || kind == "词缀" || kind == "传送卷轴";
    return liesApart || CheckBaoShiCanStore(*gObj) || MakesRations(*gObj) || CheckGoodsCanGet(gObj);
}

Ref<Goods> GoodsManager::GetShouXia(const Ref<Goods>& kept) {
    return MakesRations(*kept) ? CreateGoodsObjByGNameBase("军粮", kept->GCount) : kept;
}
