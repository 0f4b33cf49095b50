#include "game/goods/GoodsKongWei.h"

#include <algorithm>

#include "catalogues/Goods_BaseManager.h"
#include "catalogues/SkillEntry.h"
#include "catalogues/Skill_BaseManager.h"
#include "core/CunDangManager.h"
#include "core/Joined.h"
#include "core/Lookup.h"
#include "core/MyTool.h"
#include "core/Numbers.h"
#include "core/Tints.h"
#include "engine/Utf8.h"
#include "game/Kinds.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsBaoShi.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsNames.h"
#include "model/Goods.h"
#include "model/Skill.h"

namespace {

using KongWei = KongWeiModel;
using KongWeiList = List<Ref<KongWei>>;

constexpr size_t kMostKong = 6;

// The kinds of sockets.
constexpr std::string_view kPuTong = "普通", kJiNeng = "技能", kFuZhu = "辅助";
const char* ColorOf(std::string_view kType) { return kType == kJiNeng ? "技" : kType == kFuZhu ? "辅" : "黑"; }
Ref<KongWei> CreateKongObjByTiaoJian(std::string_view kType) {
    return New<KongWei>({.KType = kType, .KColor = ColorOf(kType)});
}

int GetKongCountBySuiJi() {
    constexpr int kFrom[] = {30, 50, 70, 88, 96};  // of a roll, for a second to a sixth socket
    const int roll = MyTool::RollDianOne(1, 100);
    return 1 + int(std::ranges::count_if(kFrom, [=](int from) { return roll >= from; }));
}

// The one that a stone goes into. Empty: none.
std::string_view TypeOf(std::string_view gName) {
    constexpr std::pair<std::string_view, std::string_view> kTypes[] = {
        {"技能石", kJiNeng}, {"辅助石", kFuZhu}, {"各色宝石", kPuTong}};
    return Lookup(kTypes, GoodsManager::GetBaoShiType(gName), "");
}

std::string SkillIn(const KongWei& kong) {
    SkillEntry entry;
    return entry.Parse(kong.KSkillName) ? std::string(entry.name) : "";
}

// What a coloured gem gives: "初级红色宝石" is red. Empty: no gem.
std::string ColorOfBaoShi(std::string_view gName) {
    const std::u32string letters = Letters(gName);
    return letters.size() > 2 ? Utf8(std::u32string_view(letters).substr(2, 1)) : "";
}
Text SkillOfColor(std::string_view color) {
    for (const auto& skill : Skill_BaseManager::CreateSkill_BeiDongListBySType(SkillType::宝石技能))
        if (skill->SXianDing_other == color) return skill->SName;
    return "";
}

// One grade lower: what comes out of a socket is not as good as what went in. Skill stones suffer only above the third.
std::string Lower(std::string_view gName) {
    const bool stays = TypeOf(gName) == kJiNeng && GoodsManager::GetBaoShiPinJie(gName) < 4;
    const std::string lower = stays ? "" : GoodsManager::GetBaoShiNameByPinJie(gName, -1);
    return lower.empty() ? std::string(gName) : lower;
}

Ref<KongWei> FindKong(const Goods& gObj, int currKongIndex) {
    const auto& list = gObj.GZhuangBeiMsg->GKongWeiList;
    return currKongIndex >= 0 && currKongIndex < int(list.size()) ? list[size_t(currKongIndex)] : nullptr;
}

std::string TooPoor(int money) { return Str("金币不够，需要", money); }

// --- A gem that goes in ---

Text SkillOf(const Goods& baoShi) {
    return TypeOf(baoShi.GName_base) == kPuTong ? SkillOfColor(ColorOfBaoShi(baoShi.GName)) : baoShi.GFuJiaMsg;
}

bool Fits(const Goods& gObj, const KongWei& kongWei, const Goods& baoShi) {
    return kongWei.KBaoShiName.empty() && kongWei.KType == TypeOf(baoShi.GName_base) &&
           baoShi.GPinZhi <= GoodsManager::GetBaoShiPinJieByZhuangBeiLevel(gObj.GObj_base->GLevel);
}

std::string CheckXiangQian(std::string_view gId, int currKongIndex, const Ref<Goods>& baoShi) {
    const auto gObj = GoodsManager::GetZhuangBeiById(gId);
    if (!gObj) return "找不到装备对象";
    if (!baoShi) return "找不到宝石对象";
    const auto kong = FindKong(*gObj, currKongIndex);
    if (!kong || !Fits(*gObj, *kong, *baoShi)) return "找不到对应的孔位";
    for (const auto& other : gObj->GZhuangBeiMsg->GKongWeiList)
        if (kong->KType != kPuTong && SkillIn(*other) == baoShi->GFuJiaMsg) return "当前技能已存在，不能重复镶嵌";
    return SkillOf(*baoShi).empty() ? "找不到对应的宝石技能" : "";
}

void XiangQian(ZhuangBei_Msg& piece, KongWei& kong, const Goods& baoShi) {
    const bool isStone = kong.KType != kPuTong;
    kong.KBaoShiName = baoShi.GName;
    kong.KBaoShiPinJie = baoShi.GPinZhi;
    kong.KSkillName = GoodsManager::GetXiangQianSkill(baoShi);
    if (isStone) return;
    kong.KColor = ColorOfBaoShi(baoShi.GName);
    piece.GKongWeiZuHeSkill = Joined(GoodsManager::GetZuHeSkillByXiangQian(piece.GKongWeiList), ",",
                                     [](const auto& earned) { return Str(earned->SName, "_1"); });
}

// --- And one that comes out ---

// What it is if all goes well. Null: nobody knows it.
Ref<Goods> CreateChaiChuBaoShi(const KongWei& kong) {
    const auto baoShi = GoodsManager::CreateGoodsObjByGNameBase(Lower(kong.KBaoShiName), 1);
    if (baoShi && kong.KType != kPuTong) baoShi->GFuJiaMsg = SkillIn(kong);
    return baoShi;
}

std::string CheckChaiChu(std::string_view gId, int currKongIndex) {
    const auto gObj = GoodsManager::GetZhuangBeiById(gId);
    if (!gObj) return "找不到装备对象";
    const auto kong = FindKong(*gObj, currKongIndex);
    if (!kong || kong->KBaoShiName.empty()) return "找不到对应的孔位";
    const bool isKnown = GoodsManager::GaiLvBaoShiDel(*kong) == 100 || CreateChaiChuBaoShi(*kong);
    return isKnown ? "" : "找不到宝石对象";
}

// No combination lasts until another gem is set, whatever is left.
void Empty(ZhuangBei_Msg& piece, KongWei& kong) {
    kong = {.KType = kong.KType, .KColor = ColorOf(kong.KType), .KBaoShiName = "", .KSkillName = ""};
    piece.GKongWeiZuHeSkill = "";
}

Ref<Goods> ChaiChu(ZhuangBei_Msg& piece, KongWei& kong) {
    const int dust = GoodsManager::GaiLvBaoShiDel(kong);
    const auto got = dust > 0 && MyTool::Rolls(dust) ? GoodsManager::CreateGoodsObjByGNameBase("粉尘", 5)
                                                     : CreateChaiChuBaoShi(kong);
    Empty(piece, kong);
    return got;
}

}  // namespace

void GoodsManager::SuiJiShengChengKongWei(Goods& gObj) {
    const Goods_Base& base = *gObj.GObj_base;
    auto& list = gObj.GZhuangBeiMsg->GKongWeiList;
    list = KongWeiList::Empty();
    int count = GetKongCountBySuiJi();
    if (base.GSort == GoodsSort::武器 && base.GLevel >= 30) {
        for (int skills = MyTool::Rolls(50) ? 2 : 1; skills > 0; --skills, --count)
            list.push_back(CreateKongObjByTiaoJian(kJiNeng));
        if (base.GLevel >= 40)
            for (; count > 0; --count) list.push_back(CreateKongObjByTiaoJian(kFuZhu));
    }
    if ((base.GSort == GoodsSort::防具 || base.GSort == GoodsSort::饰品) && base.GLevel >= 20)
        for (; count > 0; --count) list.push_back(CreateKongObjByTiaoJian(kPuTong));
}

// --- What fits ---

bool GoodsManager::CanKaiKong(const Goods& gObj) {
    return CheckIsZhuangBei(gObj.GObj_base) && gObj.GPinZhi >= 2 && gObj.GObj_base->GSort != GoodsSort::马匹 &&
           gObj.GObj_base->GSort != GoodsSort::副手;
}

int GoodsManager::GetBaoShiPinJieByZhuangBeiLevel(int currLevel) { return std::clamp(currLevel / 10, 2, 6); }

GoodsManager::GoodsList GoodsManager::GetBaoShiListForKongWei(const Goods& gObj, const KongWei& kongWei) {
    return GetBaoGuoList([&](const Goods& baoShi) { return baoShi.GPosition == "0" && Fits(gObj, kongWei, baoShi); });
}

std::string GoodsManager::GetXiangQianSkill(const Goods& baoShi) {
    const bool isStone = TypeOf(baoShi.GName_base) != kPuTong;
    return Str(SkillOf(baoShi), "_", isStone ? GetSkilShiLevelByPinJie(baoShi.GPinZhi) : baoShi.GPinZhi);
}

// --- What is done ---

Action GoodsManager::DoKaiKong(std::string_view gId, std::string_view gId_kaikongshi) {
    const auto refusal = [id = Text(gId), stone = Text(gId_kaikongshi)]() -> std::string {
        const auto gObj = GoodsManager::GetZhuangBeiById(id);
        if (!GetGoodsObjById(stone)) return "找不到对应的开孔石";
        if (!gObj) return "找不到对应的装备";
        return gObj->GZhuangBeiMsg->GKongWeiList.size() >= kMostKong ? "当前装备已经不能再开孔" : "";
    };
    return {.pieces = {{std::string(gId_kaikongshi), 1}}, .refusal = refusal, .act = [id = Text(gId)] {
                const auto gObj = GoodsManager::GetZhuangBeiById(id);
                auto& list = gObj->GZhuangBeiMsg->GKongWeiList;
                const bool isWuQi = gObj->GObj_base->GSort == GoodsSort::武器;
                list.push_back(CreateKongObjByTiaoJian(!isWuQi ? kPuTong : list.empty() ? kJiNeng : kFuZhu));
                Change<&CunDang::list_goods_baoguo>();
            }};
}

Action GoodsManager::XiangQianBaoShi(std::string_view gId, int currKongIndex, std::string_view gId_baoshi) {
    const auto baoShi = GetGoodsObjById(gId_baoshi);
    const int price = GetMoneyNeed_xiangqian(baoShi ? baoShi->GPinZhi : 0);
    return {.gold = price,
            .pieces = {{std::string(gId_baoshi), 1}},
            .poor = TooPoor(price),
            .missing = "找不到宝石对象",
            .refusal = [=, id = Text(gId)] { return CheckXiangQian(id, currKongIndex, baoShi); },
            .act =
                [=, id = Text(gId)] {
                    const auto gObj = GoodsManager::GetZhuangBeiById(id);
                    XiangQian(*gObj->GZhuangBeiMsg, *FindKong(*gObj, currKongIndex), *baoShi);
                    Change<&CunDang::list_goods_baoguo>();
                }};
}

List<Ref<Skill_BeiDong>> GoodsManager::GetZuHeSkillByXiangQian(const KongWeiList& list_kongwei) {
    std::string colors;
    int lowest = 8;  // above every quality
    for (const auto& kong : list_kongwei) {
        if (kong->KBaoShiName.empty()) break;
        colors += kong->KColor;
        lowest = std::min(lowest, kong->KBaoShiPinJie);
    }
    auto earned = Skill_BaseManager::CreateSkill_BeiDongListBySType(SkillType::宝石组合);
    std::erase_if(earned, [&](const auto& skill) {
        const std::string& pattern = skill->SXianDing_other;
        return int(Letters(pattern).size()) > lowest || colors.find(pattern) == colors.npos;
    });
    return earned;
}

Action GoodsManager::ChaiChuBaoShi(std::string_view gId, int currKongIndex) {
    const auto gObj = GoodsManager::GetZhuangBeiById(gId);
    const auto kong = gObj ? FindKong(*gObj, currKongIndex) : nullptr;
    const int price = GetMoneyNeed_chaichu(kong ? kong->KBaoShiPinJie : 0);
    const auto gained = New<Gained>();
    return {.gold = price,
            .poor = TooPoor(price),
            .refusal = [=, id = Text(gId)] { return CheckChaiChu(id, currKongIndex); },
            .act =
                [=, id = Text(gId)] {
                    const auto piece = GoodsManager::GetZhuangBeiById(id);
                    const auto got = ChaiChu(*piece->GZhuangBeiMsg, *FindKong(*piece, currKongIndex));
                    AddGoodsOne(got, {.isHuShiGuoLv = false});
                    Change<&CunDang::list_goods_baoguo>();
                    gained->goods.push_back(got);
                    gained->text = got->GObj_base->GType == GoodsType::宝石 ? Str("拆除宝石成功！")
                                                                            : Str(Red("拆除失败"), "，碎成了粉尘");
                },
            .gained = gained};
}

// --- What comes out ---

int GoodsManager::GaiLvFuZhuBaoShiDel(std::string_view bName) {
    constexpr std::pair<std::string_view, int> kDust[] = {
        {"五阶辅助石", 20}, {"四阶辅助石", 40}, {"三阶辅助石", 60}, {"二阶辅助石", 80}};
    return Lookup(kDust, bName, 100);
}

int GoodsManager::GaiLvGeSeBaoShiDel(int bPinJie) { return bPinJie >= 2 && bPinJie <= 4 ? 120 - 20 * bPinJie : 100; }

int GoodsManager::GaiLvBaoShiDel(const KongWei& kongWei) {
    if (kongWei.KType == kJiNeng) return 0;
    if (kongWei.KType == kFuZhu) return GaiLvFuZhuBaoShiDel(kongWei.KBaoShiName);
    const auto base = Goods_BaseManager::CreateGoodsBaseByName_base(kongWei.KBaoShiName);
    return GaiLvGeSeBaoShiDel(base ? base->GPinZhi : 0);
}
