#include "catalogues/Goods_BaseManager.h"
#include "catalogues/JunLiangCatalogue.h"
#include "catalogues/Map_BaseManager.h"
#include "catalogues/Skill_BaseManager.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "game/goods/GoodsManager.h"
#include "game/heroes/HeroManager.h"
#include "game/player/UserManager.h"
#include "game/player/YuYanManager.h"
#include "game/skills/SkillManager.h"

namespace {

// What some kinds of goods are for, in brackets behind their name.
std::string ExtraOf(const Goods& gObj) {
    if (gObj.GName_base == "唤灵符") {
        const List<Text> parts = MyTool::GetStringListByStr(gObj.GFuJiaMsg, false, '_');
        if (parts.size() < 3) return "";
        return Str(" <color=#5B5B5B>[<color=", MyTool::GetColorByPinZhi(MyTool::TryConvertToInt(parts[2])), ">",
                   parts[1], "</color>]</color>");
    }
    if (gObj.GName_base == "生命契约") {
        HeroManager& heroes = HeroManager::GetInstrance();
        const auto hero = heroes.CreateHeroObjByHeroNo(gObj.GFuJiaMsg, 1);
        return hero ? Str(" <color=#5B5B5B>[", heroes.GetHeroShowName(hero, true), "]</color>") : "";
    }
    if (gObj.GName_base == "副本入场券" || gObj.GName_base == "任务卷轴" || gObj.GName_base == "传送卷轴")
        return Str(" <color=#5B4B00>[", gObj.GFuJiaMsg, "]</color>");
    return "";
}

bool Has(std::string_view text, std::string_view part) { return text.find(part) != text.npos; }

std::string InBrown(std::string_view text) { return Str("\n附加：<color=#5B4B00>", text, "</color>"); }

// What a hearthstone, a book or a stone carries.
std::string FuJiaLine(const Goods& gObj) {
    const Text &kind = gObj.GName_base, &fuJia = gObj.GFuJiaMsg;
    SkillManager& skills = SkillManager::GetInstrance();
    const int skillLevel = GoodsManager::GetInstrance().GetSkilShiLevelByPinJie(gObj.GPinZhi);
    if (kind == "炉石") {
        const auto quYu = Map_BaseManager::GetInstrance().CreateQuYuObjByName(fuJia);
        if (!quYu) return "";
        const float days = UserManager::GetInstrance().GetLuShiCD();
        return Str("\n附加：<color=#003D79>", quYu->QMapName, "</color> - <color=#642100>", quYu->QName, "</color>",
                   days > 0 ? Str(" <color=red><color=blue>", days, "</color> 天CD</color>") : "");
    }
    if (kind == "任务品" || fuJia.empty()) return "";
    if (gObj.GName == "语言书籍")
        return Str("\n附加：<color=#5B00AE>", fuJia, "语</color>",
                   YuYanManager::GetInstrance().CheckYuYanIsJiHuo(fuJia) ? "  <color=red>已掌握</color>"
                                                                         : "  <color=#006000>未掌握</color>");
    if (kind == "任务卷轴") return InBrown(Str("使用后可获得《<color=blue>", fuJia, "</color>》任务"));
    if (kind == "附魔配方") {
        const auto fuMo = skills.CreateSkill_SkillBeiDongByNameStr(fuJia);
        return Str("\n附加：", fuMo ? skills.GetSkill_SkillBeiDongShowName(*fuMo, true) : Str(fuJia));
    }
    if (Has(kind, "技能石")) {
        const auto skill = Skill_BaseManager::GetInstrance().CreateSkill_ZhuDongByName(fuJia, skillLevel);
        return skill ? "\n" + skills.GetSkill_SkillZhuDongShowName(*skill, true) : "";
    }
    if (Has(kind, "辅助石")) {
        const auto skill = Skill_BaseManager::GetInstrance().CreateSkill_BeiDongByName(fuJia, skillLevel);
        return skill ? "\n" + skills.GetSkill_SkillBeiDongShowName(*skill, true) : "";
    }
    return InBrown(fuJia);
}

std::string BaoZhuLines(const Goods& gObj) {
    if (gObj.GName != "灵魂宝珠") return "";
    SkillManager& skills = SkillManager::GetInstrance();
    std::string lines;
    for (const auto& skill : skills.JieXiSkillBeiDongStr(gObj.GFuJiaMsg))
        lines += "\n" + skills.GetSkill_SkillBeiDongShowName(*skill, true);
    return lines.empty() ? "\n<color=#A23400>还没有刻印任何技能，快去刷本吧</color>" : "\n已刻印技能：" + lines;
}

// "&" stands for the number in braces.
std::string DescOf(const Goods::Goods_Base& base) {
    std::string desc = base.GDesc;
    if (desc.find('&') == 0 || desc.find('&') == desc.npos) return desc;
    const std::string value =
        Str("<color=blue>", GoodsManager::GetInstrance().GetXiaoGuoValueByGObj_base(base), "</color>");
    for (size_t at = 0; (at = desc.find('&', at)) != desc.npos; at += value.size()) desc.replace(at, 1, value);
    return desc;
}

std::string ExchangeLine(const Hero::ShiWuDuiHuanModel& exchange) {
    const auto quYu = Map_BaseManager::GetInstrance().CreateQuYuObjByName(exchange.NPCQuYuName);
    if (!quYu) return "";
    return Str("\n<color=#424200>可用军粮兑换，位置：<color=#003D79>", quYu->QMapName, "</color> - <color=#842B00>",
               quYu->QName, "</color>   [<color=#4B0091>", exchange.NPCName, "</color>]，兑换比例：<color=blue>",
               exchange.JunLiang_need, "</color>:<color=blue>1</color></color>");
}

}  // namespace

std::string GoodsManager::GetGoodsShowName(const Ref<Goods>& gObj) {
    std::string name = Str("<color=", MyTool::GetColorByPinZhi(gObj->GPinZhi), ">", gObj->GName, "</color>");
    if (gObj->GZhuangBeiMsg && gObj->GZhuangBeiMsg->GCount_xing > 0)
        name += Str("<color=#E800E8>+", gObj->GZhuangBeiMsg->GCount_xing, "</color>");
    return name + ExtraOf(*gObj);
}

List<Ref<Hero::ShiWuDuiHuanModel>> GoodsManager::CreateJunLiangDuiHuanList() {
    return JunLiangCatalogue::CreateList(currCunDang.currUserObj->UZhenYing);
}

std::string GoodsManager::GetGoodsMsg(const Goods& gObj) {
    const Goods::Goods_Base& base = *gObj.GObj_base;
    const bool isStone = Has(gObj.GName_base, "技能石") || Has(gObj.GName_base, "辅助石");
    std::string msg = Str("类别：<color=#A23400>", base.GSort, "</color>");
    if (gObj.GName_base == "任务品") msg += "\n类型：<color=#4B0091>任务品</color>";
    else if (!base.GType.empty()) msg += Str("\n类型：<color=#A23400>", base.GType, "</color>");
    msg += Str("\n名称：", GetGoodsShowName(New(gObj)), "\n品阶：<color=blue>", gObj.GPinZhi,
               "</color>\n价值：<color=#006000>", GetGoodsJiaZhi(gObj), "</color>\n数量：<color=blue>", gObj.GCount,
               "</color>");
    if (base.GCanDieJia == 1 && !GetGoodsObjById(gObj.GId, 0)) {
        const auto owned = GetGoodsObjByGName(gObj.GName, "0", 0);
        msg += Str(" [拥有<color=blue>", owned ? owned->GCount : 0, "</color>]");
    }
    if (!gObj.GDataTemp.empty())
        msg += Str("    拥有：<color=blue>", MyTool::TryConvertToInt(gObj.GDataTemp), "</color>");
    msg += Str("\n等级：<color=blue>", base.GLevel, "</color>", FuJiaLine(gObj), BaoZhuLines(gObj));
    if (!base.GDesc.empty()) msg += Str("\n描述：<color=#5B4B00>", DescOf(base), "</color>");
    if (isStone)
        msg += Str("\n<color=#842B00>当前品阶可获得的技能等级为<color=blue>", GetSkilShiLevelByPinJie(gObj.GPinZhi),
                   "</color></color>");
    if (gObj.GName_base == "传送卷轴") msg += "\n<color=#842B00>不占背包空间，获得后点击炉石，在传送列表中查看</color>";
    if (base.GType == "食物" && gObj.GName_base != "军粮")
        for (const auto& exchange : CreateJunLiangDuiHuanList())
            if (exchange->ShiWuName == gObj.GName) return msg + ExchangeLine(*exchange);
    return msg;
}

int GoodsManager::GetXiaoGuoValueByGObj_base(const Goods::Goods_Base& gObj_base) {
    const size_t open = gObj_base.GDesc.find('{'), close = gObj_base.GDesc.find('}');
    if (open == std::string::npos || close == std::string::npos || close < open) return 0;
    return MyTool::TryConvertToInt(gObj_base.GDesc.substr(open + 1, close - open - 1));
}

int GoodsManager::GetZhuanYeValueByGoodsName(std::string_view gName_base) {
    const auto base = Goods_BaseManager::GetInstrance().CreateGoodsBaseByName_base(gName_base);
    return base ? GetZhuanYeValueByGoodsLevel(base->GLevel) : 0;
}

int GoodsManager::GetGoodsJiaZhi(const Goods& gObj) {
    const int factor = gObj.GPinZhi < 5 ? gObj.GPinZhi : 3 * (gObj.GPinZhi - 1) + 1;
    return Round(float(factor) * float(gObj.GObj_base->GJiaZhi));
}

List<Ref<Goods::GoodsMoveModel>> GoodsManager::GetGoodsMoveListByGoodsList(const GoodsList& list_goods) {
    auto list = List<Ref<Goods::GoodsMoveModel>>::Empty();
    for (const auto& gObj : list_goods)
        list.push_back(
            New<Goods::GoodsMoveModel>({gObj->GImg_replace.empty() ? gObj->GObj_base->GImg_No : gObj->GImg_replace,
                                        Str(GetGoodsShowName(gObj), " × <color=blue>", gObj->GCount, "</color>")}));
    return list;
}
