#include "game/goods/GoodsNames.h"

#include <algorithm>

#include "catalogues/Goods_BaseManager.h"
#include "catalogues/JunLiangCatalogue.h"
#include "catalogues/Map_BaseManager.h"
#include "catalogues/Skill_BaseManager.h"
#include "core/CunDang.h"
#include "core/Lookup.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/goods/GoodsBaoShi.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/ZhuangBeiMsg.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroNames.h"
#include "game/player/UserManager.h"
#include "game/player/YuYanManager.h"
#include "game/skills/SkillNames.h"
#include "game/skills/SkillStrings.h"
#include "game/works/WorkTexts.h"
#include "model/Goods.h"
#include "model/Hero.h"
#include "model/HeroRelated.h"
#include "model/Map.h"
#include "model/Skill.h"
#include "model/User.h"
#include "model/Work.h"

namespace {

// What some kinds of goods are for, in brackets behind their name.
std::string ExtraOf(const Goods& gObj) {
    if (gObj.GFuJiaMsg.empty()) return "";
    if (gObj.GName_base == "唤灵符") {
        const List<Text> parts = MyTool::GetStringListByStr(gObj.GFuJiaMsg, false, '_');
        if (parts.size() < 3) return "";
        return Str(" ", Grey("[", Tinted(MyTool::GetColorByPinZhi(MyTool::TryConvertToInt(parts[2])), parts[1]), "]"));
    }
    if (gObj.GName_base == "生命契约") {
        const auto hero = HeroManager::CreateHeroObjByHeroNo(gObj.GFuJiaMsg, 1);
        return hero ? Str(" ", Grey("[", HeroManager::GetHeroShowName(*hero, true), "]")) : "";
    }
    if (gObj.GName_base == "副本入场券" || gObj.GName_base == "任务卷轴" || gObj.GName_base == "传送卷轴")
        return Str(" ", Olive("[", gObj.GFuJiaMsg, "]"));
    return "";
}

// A magic box's recipe is kept with its kind: "特殊|预言宝珠".
std::string_view WithoutKind(std::string_view peiFang) { return peiFang.substr(peiFang.find('|') + 1); }

bool Has(std::string_view text, std::string_view part) { return text.find(part) != text.npos; }

bool IsStone(const Goods& gObj) { return Has(gObj.GName_base, "技能石") || Has(gObj.GName_base, "辅助石"); }

// --- What goods carry, in lines ---

std::string FuJia(std::string_view text) { return Str("\n附加：", Olive(text)); }

std::string TellWork(const Goods& gObj) {  // the one that asks for it
    for (const auto& work : currCunDang.list_work)
        for (const auto& wanted : work->WList_Goods)
            if (wanted->XGName == gObj.GName)
                return Str("\n描述：", Wine("来自于任务《", WorkManager::GetWorkShowName(*work), "》"));
    return "";
}

std::string TellLuShi(const Goods& gObj) {
    const auto quYu = Map_BaseManager::CreateQuYuObjByName(gObj.GFuJiaMsg);
    if (!quYu) return "";
    const float days = UserManager::GetLuShiCD();
    return Str("\n附加：", Navy(quYu->QMapName), " - ", Tinted("#642100", quYu->QName),
               days > 0 ? Str(" ", Red(Blue(days), " 天CD")) : "");
}

std::string TellYuYan(const Goods& gObj) {
    return Str("\n附加：", Purple(gObj.GFuJiaMsg, "语"),
               YuYanManager::CheckYuYanIsJiHuo(gObj.GFuJiaMsg) ? Str("  ", Red("已掌握")) : Str("  ", Green("未掌握")));
}

std::string TellJuanZhou(const Goods& gObj) { return FuJia(Str("使用后可获得《", Blue(gObj.GFuJiaMsg), "》任务")); }

std::string TellFuMo(const Goods& gObj) {
    const auto fuMo = SkillManager::CreateSkill_SkillBeiDongByNameStr(gObj.GFuJiaMsg);
    return Str("\n附加：", fuMo ? SkillManager::GetSkill_SkillBeiDongShowName(*fuMo, true) : Str(gObj.GFuJiaMsg));
}

std::string FuJiaLine(const Goods& gObj) {
    static constexpr std::pair<std::string_view, std::string (*)(const Goods&)> kByKind[] = {
        {"炉石", TellLuShi}, {"语言书籍", TellYuYan}, {"任务卷轴", TellJuanZhou}, {"附魔配方", TellFuMo}};
    if (gObj.GName_base == "任务品") return TellWork(gObj);
    if (gObj.GFuJiaMsg.empty()) return "";
    if (const auto tell = Lookup(kByKind, gObj.GName_base)) return tell(gObj);
    if (!IsStone(gObj)) return FuJia(gObj.GFuJiaMsg);
    const std::string skill = GoodsManager::GetBaoShiSkillShow(gObj, true);
    return skill.empty() ? "" : "\n" + skill;
}

std::string BaoZhuLines(const Goods& gObj) {
    if (gObj.GName != "灵魂宝珠") return "";
    std::string lines;
    for (const auto& skill : SkillManager::JieXiSkillBeiDongStr(gObj.GFuJiaMsg))
        lines += "\n" + SkillManager::GetSkill_SkillBeiDongShowName(*skill, true);
    return lines.empty() ? Str("\n", Rust("还没有刻印任何技能，快去刷本吧")) : "\n已刻印技能：" + lines;
}

}  // namespace

std::string GoodsManager::GetGoodsShowName(const Goods& gObj) {
    const std::string plain = gObj.GName_base == "配方" ? Str("配方：", WithoutKind(gObj.GFuJiaMsg)) : Str(gObj.GName);
    std::string name = Tinted(MyTool::GetColorByPinZhi(gObj.GPinZhi), plain);
    if (gObj.GZhuangBeiMsg && gObj.GZhuangBeiMsg->GCount_xing > 0)
        name += Tinted("#E800E8", "+", gObj.GZhuangBeiMsg->GCount_xing);
    return name + ExtraOf(gObj);
}

std::string GoodsManager::GetGoodsShowName_ByBaseName(std::string_view gName_base) {
    const auto goods = CreateGoodsObjByGNameBase(gName_base, 1);
    return goods ? GetGoodsShowName(*goods) : "";
}

std::string GoodsManager::GetBaoShiSkillShow(const Goods& gObj, bool showDesc) {
    const int level = GetSkilShiLevelByPinJie(gObj.GPinZhi);
    if (Has(gObj.GName_base, "技能石")) {
        const auto skill = Skill_BaseManager::CreateSkill_ZhuDongByName(gObj.GFuJiaMsg, level);
        if (!skill) return "";
        return showDesc ? GetZhuDongShow(*skill) : SkillManager::GetSkill_SkillZhuDongShowName(*skill, false);
    }
    const auto skill = Skill_BaseManager::CreateSkill_BeiDongByName(gObj.GFuJiaMsg, level);
    return skill ? SkillManager::GetSkill_SkillBeiDongShowName(*skill, showDesc) : "";
}

bool GoodsManager::CheckIsKouLiang(const Goods_Base& gObj_base) {
    return gObj_base.GType == GoodsType::食物 && gObj_base.GName_Base != "百味汤";
}

List<Ref<ShiWuDuiHuanModel>> GoodsManager::CreateJunLiangDuiHuanList() {
    return JunLiangCatalogue::CreateList(currCunDang.currUserObj->UZhenYing);
}

std::string GoodsManager::GetJunLiangDuiHuanShow(std::string_view food) {
    const auto exchange = CreateJunLiangDuiHuanList().Find(&ShiWuDuiHuanModel::ShiWuName, food);
    const auto quYu = exchange ? Map_BaseManager::CreateQuYuObjByName(exchange->NPCQuYuName) : nullptr;
    if (!quYu) return "";
    return Str("\n", Moss("可用军粮兑换，位置：", Navy(quYu->QMapName), " - ", Brown(quYu->QName), "   [",
                          Indigo(exchange->NPCName), "]，兑换比例：", Blue(exchange->JunLiang_need), ":", Blue(1)));
}

std::string GoodsManager::GetGoodsOwned(const Goods& gObj) {
    std::string text;
    if (gObj.GObj_base->GCanDieJia == 1 && !GetGoodsObjById(gObj.GId)) {
        const auto stack = GetStack(gObj.GName, Stack::First);
        text = Str(" [拥有", Blue(stack ? stack->GCount : 0), "]");
    }
    if (!gObj.GDataTemp.empty()) text += Str("    拥有：", Blue(MyTool::TryConvertToInt(gObj.GDataTemp)));
    return text;
}

bool GoodsManager::CheckIsDaoJu(std::string_view gName_base) {
    constexpr std::string_view kAll[] = {"T型手雷",    "O型炸弹",    "T型手雷改良版", "O型炸弹改良版",
                                         "按摩机器人", "疗伤机器人", "战斗机器人"};
    return std::ranges::find(kAll, gName_base) != std::end(kAll);
}

std::string GoodsManager::GetGoodsMore(const Goods& gObj) {
    std::string text = FuJiaLine(gObj) + BaoZhuLines(gObj);
    if (!gObj.GObj_base->GDesc.empty()) text += Str("\n描述：", Olive(GetGoodsDesc(*gObj.GObj_base)));
    if (IsStone(gObj))
        text += Str("\n", Brown("当前品阶可获得的技能等级为", Blue(GetSkilShiLevelByPinJie(gObj.GPinZhi))));
    if (gObj.GName_base == "传送卷轴") text += Str("\n", Brown("不占背包空间，获得后点击炉石，在传送列表中查看"));
    return text + GetJunLiangDuiHuanShow(gObj.GName);
}

// Braces mark the number that the goods work with; "&" stands for it elsewhere.
std::string GoodsManager::GetGoodsDesc(const Goods_Base& gObj_base) {
    std::string desc = gObj_base.GDesc;
    const size_t open = desc.find('{'), close = desc.find('}', std::min(open, desc.size()));
    if (close != desc.npos)
        desc = Str(desc.substr(0, open), Blue(desc.substr(open + 1, close - open - 1)), desc.substr(close + 1));
    if (desc.find('&') == 0 || desc.find('&') == desc.npos) return desc;
    return MyTool::Replace(desc, "&", Str(Blue(GetXiaoGuoValueByGObj_base(gObj_base))));
}

int GoodsManager::GetXiaoGuoValueByGObj_base(const Goods_Base& gObj_base) {
    const size_t open = gObj_base.GDesc.find('{'), close = gObj_base.GDesc.find('}');
    if (open == std::string::npos || close == std::string::npos || close < open) return 0;
    return MyTool::TryConvertToInt(gObj_base.GDesc.substr(open + 1, close - open - 1));
}

int GoodsManager::GetZhuanYeValueByGoodsName(std::string_view gName_base) {
    const auto base = Goods_BaseManager::CreateGoodsBaseByName_base(gName_base);
    return base ? GetZhuanYeValueByGoodsLevel(base->GLevel) : 0;
}

int GoodsManager::GetGoodsJiaZhi(const Goods& gObj) {
    const int factor = gObj.GPinZhi < 5 ? gObj.GPinZhi : 3 * (gObj.GPinZhi - 1) + 1;
    return Round(float(factor) * float(gObj.GObj_base->GJiaZhi));
}

List<Ref<GoodsMoveModel>> GoodsManager::GetGoodsMoveListByGoodsList(const GoodsList& list_goods) {
    auto list = List<Ref<GoodsMoveModel>>::Empty();
    for (const auto& gObj : list_goods)
        list.push_back(New<GoodsMoveModel>({gObj->GImg_replace.empty() ? gObj->GObj_base->GImg_No : gObj->GImg_replace,
                                            Str(GetGoodsShowName(*gObj), " × ", Blue(gObj->GCount))}));
    return list;
}
