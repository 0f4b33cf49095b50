#include "game/goods/GoodsKongWei.h"

#include <algorithm>

#include "catalogues/Goods_BaseManager.h"
#include "catalogues/SkillEntry.h"
#include "catalogues/Skill_BaseManager.h"
#include "core/CunDangManager.h"
#include "core/Lookup.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "engine/Utf8.h"
#include "game/Kinds.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsNames.h"
#include "game/player/UserManager.h"
#include "model/Goods.h"
#include "model/Skill.h"

namespace {

using KongWei = KongWeiModel;
using KongWeiList = List<Ref<KongWei>>;

constexpr size_t kMostKong = 6;
constexpr std::string_view kJiNengShi = "技能石", kFuZhuShi = "辅助石";

// The kinds of sockets.
constexpr std::string_view kPuTong = "普通", kJiNeng = "技能", kFuZhu = "辅助";
const char* ColorOf(std::string_view kType) { return kType == kJiNeng ? "技" : kType == kFuZhu ? "辅" : "黑"; }
void AddKong(KongWeiList& list, std::string_view kType) {
    list.push_back(New<KongWei>({.KType = kType, .KColor = ColorOf(kType)}));
}

// The one that a gem goes into.
std::string_view TypeOf(std::string_view gName) {
    return gName.ends_with(kJiNengShi) ? kJiNeng : gName.ends_with(kFuZhuShi) ? kFuZhu : kPuTong;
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
    constexpr std::pair<std::string_view, std::string_view> kLower[] = {
        {"五阶", "四阶"}, {"四阶", "三阶"}, {"三阶", "二阶"}, {"二阶", "一阶"},
        {"闪耀", "高级"}, {"高级", "中级"}, {"中级", "初级"}};
    for (const auto& [grade, lower] : kLower)
        if (gName.starts_with(grade)) {
            if (gName.ends_with(kJiNengShi) && grade != "五阶" && grade != "四阶") break;
            return Str(lower, gName.substr(grade.size()));
        }
    return std::string(gName);
}

// The bag's piece, with its sockets. Null: none of this identity, or no equipment.
Ref<Goods> FindPiece(std::string_view gId) {
    const auto gObj = GoodsManager::GetGoodsObjById(gId);
    return gObj && gObj->GZhuangBeiMsg ? gObj : nullptr;
}
Ref<KongWei> FindKong(const Goods& gObj, int currKongIndex) {
    const auto& list = gObj.GZhuangBeiMsg->GKongWeiList;
    return currKongIndex >= 0 && currKongIndex < int(list.size()) ? list[size_t(currKongIndex)] : nullptr;
}

std::string Pay(int money) { return UserManager::AddMoney(-money) ? "" : Str("金币不够，需要", money); }

}  // namespace

void GoodsManager::SuiJiShengChengKongWei(Goods& gObj) {
    const Goods_Base& base = *gObj.GObj_base;
    auto& list = gObj.GZhuangBeiMsg->GKongWeiList;
    list = KongWeiList::Empty();
    constexpr int kFrom[] = {30, 50, 70, 88, 96};  // of a roll, for a second to a sixth socket
    const int roll = MyTool::RollDianOne(1, 100);
    int count = 1 + int(std::ranges::count_if(kFrom, [=](int from) { return roll >= from; }));
    if (base.GSort == GoodsSort::武器 && base.GLevel >= 30) {
        for (int skills = MyTool::Rolls(50) ? 2 : 1; skills > 0; --skills, --count) AddKong(list, kJiNeng);
        if (base.GLevel >= 40)
            for (; count > 0; --count) AddKong(list, kFuZhu);
    }
    if ((base.GSort == GoodsSort::防具 || base.GSort == GoodsSort::饰品) && base.GLevel >= 20)
        for (; count > 0; --count) AddKong(list, kPuTong);
}

std::string GoodsManager::DoKaiKong(std::string_view gId, std::string_view gId_kaikongshi) {
    const auto stone = GetGoodsObjById(gId_kaikongshi), gObj = FindPiece(gId);
    if (!stone || stone->GCount < 1) return "找不到对应的开孔石";
    if (!gObj) return "找不到对应的装备";
    auto& list = gObj->GZhuangBeiMsg->GKongWeiList;
    if (list.size() >= kMostKong) return "当前装备已经不能再开孔";
    AddKong(list, gObj->GObj_base->GSort != GoodsSort::武器 ? kPuTong : list.empty() ? kJiNeng : kFuZhu);
    DelGoodsDicList({{stone->GId, 1}});
    return "";
}

// --- Gems in ---

std::string GoodsManager::XiangQianBaoShi(std::string_view gId, int currKongIndex, std::string_view gId_baoshi) {
    const auto gObj = FindPiece(gId), baoShi = GetGoodsObjById(gId_baoshi);
    if (!gObj) return "找不到装备对象";
    if (!baoShi) return "找不到宝石对象";
    const auto kong = FindKong(*gObj, currKongIndex);
    const bool isStone = TypeOf(baoShi->GName_base) != kPuTong;
    if (!kong || !kong->KBaoShiName.empty() || kong->KType != TypeOf(baoShi->GName_base)) return "找不到对应的孔位";
    for (const auto& other : gObj->GZhuangBeiMsg->GKongWeiList)
        if (isStone && SkillIn(*other) == baoShi->GFuJiaMsg) return "当前技能已存在，不能重复镶嵌";
    const std::string color = isStone ? "" : ColorOfBaoShi(baoShi->GName);
    const Text skill = isStone ? baoShi->GFuJiaMsg : SkillOfColor(color);
    if (skill.empty()) return "找不到对应的宝石技能";
    if (std::string refusal = Pay(GetMoneyNeed_xiangqian(baoShi->GPinZhi)); !refusal.empty()) return refusal;

    kong->KBaoShiName = baoShi->GName;
    kong->KBaoShiPinJie = baoShi->GPinZhi;
    kong->KSkillName = Str(skill, "_", isStone ? GetSkilShiLevelByPinJie(baoShi->GPinZhi) : baoShi->GPinZhi);
    if (!isStone) {
        kong->KColor = color;
        List<Text> zuHe;
        for (const auto& earned : GetZuHeSkillByXiangQian(gObj->GZhuangBeiMsg->GKongWeiList))
            zuHe.push_back(Str(earned->SName, "_1"));
        gObj->GZhuangBeiMsg->GKongWeiZuHeSkill = MyTool::JoinStr(zuHe);
    }
    DelGoodsDicList({{baoShi->GId, 1}});
    return "";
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

// --- And out ---

std::string GoodsManager::ChaiChuBaoShi(std::string_view gId, int currKongIndex, GoodsList& gList_get) {
    const auto gObj = FindPiece(gId);
    if (!gObj) return "找不到装备对象";
    const auto kong = FindKong(*gObj, currKongIndex);
    if (!kong || kong->KBaoShiName.empty()) return "找不到对应的孔位";
    const auto base = Goods_BaseManager::CreateGoodsBaseByName_base(kong->KBaoShiName);
    const bool isGem = kong->KType == kPuTong;
    const int dust = kong->KType == kJiNeng ? 0
                     : isGem                ? GaiLvGeSeBaoShiDel(base ? base->GPinZhi : 0)
                                            : GaiLvFuZhuBaoShiDel(kong->KBaoShiName);
    const bool isDust = dust > 0 && MyTool::Rolls(dust);
    const auto got =
        isDust ? CreateGoodsObjByGNameBase("粉尘", 5) : CreateGoodsObjByGNameBase(Lower(kong->KBaoShiName), 1);
    if (!got) return "找不到宝石对象";
    if (std::string refusal = Pay(GetMoneyNeed_chaichu(kong->KBaoShiPinJie)); !refusal.empty()) return refusal;

    if (!isDust && !isGem) got->GFuJiaMsg = SkillIn(*kong);
    *kong = {.KType = kong->KType, .KColor = ColorOf(kong->KType), .KBaoShiName = "", .KSkillName = ""};
    gObj->GZhuangBeiMsg->GKongWeiZuHeSkill = "";
    AddGoodsOne(got, {.isHuShiGuoLv = false});
    Change<&CunDang::list_goods_baoguo>();
    gList_get.push_back(got);
    return "";
}

int GoodsManager::GaiLvFuZhuBaoShiDel(std::string_view bName) {
    constexpr std::pair<std::string_view, int> kDust[] = {
        {"五阶辅助石", 20}, {"四阶辅助石", 40}, {"三阶辅助石", 60}, {"二阶辅助石", 80}};
    return Lookup(kDust, bName, 100);
}

int GoodsManager::GaiLvGeSeBaoShiDel(int bPinJie) { return bPinJie >= 2 && bPinJie <= 4 ? 120 - 20 * bPinJie : 100; }
