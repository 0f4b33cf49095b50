#include "game/goods/GoodsCiZhui.h"

#include <algorithm>
#include <ranges>

#include "catalogues/SkillEntry.h"
#include "catalogues/Skill_BaseManager.h"
#include "core/CunDangManager.h"
#include "core/Joined.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsBaoShi.h"
#include "game/goods/GoodsBaoZang.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsNames.h"
#include "game/goods/GoodsSkills.h"
#include "game/goods/GoodsZhuangBei.h"
#include "game/skills/SkillNames.h"
#include "model/Goods.h"
#include "model/Skill.h"
#include "model/User.h"

namespace {

constexpr int kOfAKind = 3, kMoneyForOne = 1000;  // for a random affix

std::string ShowName(std::string_view cName) {
    return SkillManager::GetSkill_SkillBeiDongShowName(*Skill_BaseManager::CreateSkill_BeiDongByName(cName, 1), false);
}

bool IsFree(const Ref<Goods>& gObj) { return gObj && GoodsManager::IsFreeZhuangBei(*gObj); }
bool CanTiQu(const Ref<Goods>& gObj) { return IsFree(gObj) && !GoodsManager::GetCiZhuiListForTiQu(gObj).empty(); }

// Takes affixes off, the last one first. The others stay as they are, in this order.
template <class IsTaken>
List<Text> TiQu(Goods& gObj, IsTaken isTaken) {
    List<Text> taken, left;
    Text& ciZhuiStr = gObj.GZhuangBeiMsg->GCiZhuiStr;
    for (const SkillEntry& entry : SkillEntry::ParseAll(ciZhuiStr) | std::views::reverse)
        if (isTaken(entry.name)) taken.push_back(entry.name);
        else left.push_back(entry.source);
    ciZhuiStr = MyTool::JoinStr(left);
    Change<&CunDang::list_goods_baoguo>();
    for (const Text& cName : taken) GoodsManager::AddGoodsCiZhui(cName);
    return taken;
}

// Tells what comes off.
std::string TiQuAll(Goods& gObj) {
    const std::string piece = GoodsManager::GetGoodsShowName(gObj);
    std::string report;
    for (const Text& cName : TiQu(gObj, GoodsManager::CheckCiZhuiCanTiQu))
        report += Str("从装备《", piece, "》上面提取了词缀《", ShowName(cName), "》\n");
    return report;
}

// Tells what was drawn.
std::string SuiJi(std::string_view cName, int count) {
    List<Text> pool = GoodsManager::GetZhuangBeiCiZhuiList();
    std::erase(pool, cName);
    GoodsManager::AddGoodsCiZhui(cName, -kOfAKind * count);
    std::string report = Str(Red("花费金币"), " × ", Blue(kMoneyForOne * count), "\n", Red("失去"), " ",
                             ShowName(cName), " × ", Blue(kOfAKind * count));
    for (int i = 0; i < count; ++i) {
        const Text drawn = MyTool::RollOneFromList(pool);
        GoodsManager::AddGoodsCiZhui(drawn);
        report += Str("\n", Green("获得"), " ", ShowName(drawn), " × ", Blue(1));
    }
    return report;
}

constexpr const char* kXuanWo = "灵能旋涡";

OrderedMap<int> GetTiHuanGongJu(const Ref<Goods>& gObj) {
    OrderedMap<int> tools = {{"魔能替换装置", 1}};
    if (gObj && GoodsManager::NeedsXuanWo(*gObj)) tools[kXuanWo] = 1;
    return tools;
}

}  // namespace

// --- Off a piece ---

bool GoodsManager::CheckCiZhuiCanTiQu(std::string_view cName) {
    const auto ciZhui = Skill_BaseManager::CreateSkill_BeiDongByName(cName, 1);
    return ciZhui && (ciZhui->SCanZhaiLu == 1 || cName.ends_with("·套"));
}

List<Ref<Skill_BeiDong>> GoodsManager::GetCiZhuiListForTiQu(const Ref<Goods>& gObj) {
    auto list = GetBeiDongListFromZhuangBei(gObj, kOnlyCiZhui);
    std::erase_if(list, [](const auto& ciZhui) { return !CheckCiZhuiCanTiQu(ciZhui->SName); });
    return list;
}

GoodsManager::GoodsList GoodsManager::GetZhuangBeiListForTiQu(int minPinZhi) {
    GoodsList list = currCunDang.list_goods_baoguo;
    std::erase_if(list, [=](const auto& gObj) { return gObj->GPinZhi < minPinZhi || !CanTiQu(gObj); });
    return list;
}

int GoodsManager::GetTiQuCiZhuiMoneyNeed(const Goods& gObj) { return gObj.GObj_base->GLevel * gObj.GObj_base->GLevel; }

Action GoodsManager::DoTiQuZhuangBeiCiZhui(std::string_view gId, std::string_view cName) {
    const auto gObj = GetZhuangBeiById(gId);
    const int price = gObj ? GetTiQuCiZhuiMoneyNeed(*gObj) : 0;
    return {.gold = price,
            .poor = Str("金币不够，需要 ", Blue(price), " 金币"),
            .refusal =
                [id = Text(gId), name = Text(cName)] {
                    const auto gObj = GetZhuangBeiById(id);
                    const bool isThere =
                        CanTiQu(gObj) && GetCiZhuiListForTiQu(gObj).Contains(&Skill_BeiDong::SName, name);
                    return isThere ? "" : "没找到可供提取的装备！";
                },
            .act =
                [id = Text(gId), name = Text(cName)] {
                    bool isTaken = false;  // a second one of this name stays
                    TiQu(*GetZhuangBeiById(id),
                         [&](std::string_view each) { return !isTaken && (isTaken = each == name); });
                }};
}

Action GoodsManager::DoTiQuZhuangBeiCiZhui(const GoodsList& gGoods_list) {
    int price = 0;
    for (const auto& gObj : gGoods_list)
        for (const SkillEntry& entry : SkillEntry::ParseAll(gObj->GZhuangBeiMsg->GCiZhuiStr))
            if (CheckCiZhuiCanTiQu(entry.name)) price += GetTiQuCiZhuiMoneyNeed(*gObj);
    const auto gained = New<Gained>();
    return {.gold = std::min(price, currCunDang.currUserObj->UMoney),
            .refusal =
                [=] {
                    const bool canAll = std::ranges::all_of(
                        gGoods_list, [](const auto& gObj) { return CanTiQu(GetZhuangBeiById(gObj->GId)); });
                    return canAll && !gGoods_list.empty() ? "" : "没找到可供提取的装备！";
                },
            .act =
                [=] {
                    for (const auto& gObj : gGoods_list) gained->text += TiQuAll(*GetZhuangBeiById(gObj->GId));
                    gained->text += Red("共花费金币 × ", Blue(price));
                },
            .gained = gained};
}

// --- Among the spare ones ---

int GoodsManager::GetSuiJiCiZhuiMaxCount(std::string_view cName) {
    const auto spare = GetGoodsCiZhuiByName(cName);
    return spare ? std::min(currCunDang.currUserObj->UMoney / kMoneyForOne, spare->CCount / kOfAKind) : 0;
}

Action GoodsManager::DoSuiJiCiZhui(std::string_view cName, int suijiCount) {
    const auto gained = New<Gained>();
    return {.gold = kMoneyForOne * suijiCount,
            .refusal =
                [=, name = Text(cName)] {
                    const bool can = suijiCount > 0 && suijiCount <= GetSuiJiCiZhuiMaxCount(name);
                    return can ? "" : "无法执行随机";
                },
            .act = [=, name = Text(cName)] { gained->text = SuiJi(name, suijiCount); },
            .gained = gained};
}

// --- Onto another piece ---

GoodsManager::GoodsList GoodsManager::GetZhuangBeiListForTiHuan() {
    return GetBaoGuoList([](const Goods& gObj) {
        return IsFreeZhuangBei(gObj) && gObj.GPinZhi >= 4 && gObj.GObj_base->GSort != GoodsSort::马匹;
    });
}

bool GoodsManager::CheckCiZhuiIsGuDing(std::string_view cName) {
    return cName.starts_with("武器·") || cName.starts_with("副手·");
}

List<Ref<Skill_BeiDong>> GoodsManager::GetCiZhuiListForTiHuan(const Ref<Goods>& gObj, std::string_view cName_old) {
    auto list = List<Ref<Skill_BeiDong>>::Empty();
    const auto own = GetBeiDongListFromZhuangBei(gObj, kOnlyCiZhui);
    const auto old = own.Find(&Skill_BeiDong::SName, cName_old);
    if (!old || CheckCiZhuiIsGuDing(cName_old)) return list;
    const bool hasTeShu = own.Contains(&Skill_BeiDong::SCanZhaiLu, 1), isTeShu = old->SCanZhaiLu == 1;
    for (const auto& spare : currCunDang.list_goods_cizhui) {
        const bool isTaoZhuang = spare->CType == "套装";
        if (own.Contains(&Skill_BeiDong::SName, spare->CName)) continue;
        if (isTaoZhuang && gObj->GObj_base->GSort == GoodsSort::副手) continue;
        if (hasTeShu && isTaoZhuang == isTeShu) continue;  // a piece never bears two special ones
        if (const auto ciZhui = Skill_BaseManager::CreateSkill_BeiDongByName(spare->CName, 1)) list.push_back(ciZhui);
    }
    return list;
}

std::string GoodsManager::CheckTiHuanGongJu(std::string_view gId) {
    for (const auto& [name, count] : GetTiHuanGongJu(GetZhuangBeiById(gId)))
        if (GetCaiLiaoCount(name, Stack::First) < count)
            return Str("缺少", Tinted(MyTool::GetColorByPinZhi(name == kXuanWo ? 5 : 3), name));
    return "";
}

Action GoodsManager::DoReplaceCiZhui(std::string_view gId, std::string_view cName_old, std::string_view cName_new,
                                     std::string_view fuJia_old) {
    const auto refusal = [id = Text(gId), old = Text(cName_old), fresh = Text(cName_new)]() -> std::string {
        const auto gObj = GetZhuangBeiById(id);
        if (!IsFree(gObj)) return "找不到装备对象";
        if (std::string lacking = CheckTiHuanGongJu(id); !lacking.empty()) return lacking;
        return GetCiZhuiListForTiHuan(gObj, old).Contains(&Skill_BeiDong::SName, fresh) ? "" : "找不到新词缀对象";
    };
    return {.goods = GetTiHuanGongJu(GetZhuangBeiById(gId)),
            .stack = Stack::First,
            .refusal = refusal,
            .act = [id = Text(gId), old = Text(cName_old), fresh = Text(cName_new), fuJia = Text(fuJia_old)] {
                const auto gObj = GetZhuangBeiById(id);
                KouChuCiZhui(fresh);
                for (const auto& ciZhui : GetBeiDongListFromZhuangBei(gObj, kOnlyCiZhui))
                    if (ciZhui->SName == old && ciZhui->SFuJiaMsg == fuJia) return ReplaceCiZhui(*gObj, *ciZhui, fresh);
            }};
}

void GoodsManager::ReplaceCiZhui(Goods& gObj, const Skill_BeiDong& ciZhui, std::string_view cName_new) {
    Text& ciZhuiStr = gObj.GZhuangBeiMsg->GCiZhuiStr;
    auto entries = SkillEntry::ParseAll(ciZhuiStr);
    const auto entry = std::ranges::find_if(entries, [&](const SkillEntry& each) {
        return each.name == ciZhui.SName && each.level == ciZhui.SLevel && each.fuJia == ciZhui.SFuJiaMsg;
    });
    if (entry != entries.end()) *entry = {.name = cName_new, .level = ciZhui.SLevel};
    ciZhuiStr = Joined(entries, ",", &SkillEntry::ToText);
    Change<&CunDang::list_goods_baoguo>();
}
