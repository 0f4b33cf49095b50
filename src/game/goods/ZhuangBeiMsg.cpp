/*
 * Writes the text that players read about a piece of equipment, as one string with line breaks and
 * colours. GetZhuangBeiShowMsg writes the head and the attributes itself and asks the part
 * builders for affixes, stone holes and active skills. A part without lines comes back empty,
 * which tells the sheet to drop its heading. GetZhuangBeiShuDingDicList reads the same attribute
 * block, but gives numbers by name instead of text.
 */
#include "game/goods/ZhuangBeiMsg.h"

#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsFuMo.h"
#include "game/goods/GoodsNames.h"
#include "game/goods/GoodsSkills.h"
#include "game/heroes/HeroRoster.h"
#include "game/skills/SkillJiaCheng.h"
#include "game/skills/SkillNames.h"
#include "model/Goods.h"
#include "model/Hero_save.h"
#include "model/ShuXing.h"
#include "model/Skill.h"

std::string GoodsManager::GetShuXingNote(const shuxing::ShuXing& shuXing) {
    const std::string most = shuXing.most > 0 ? Str("上限", shuXing.most) : "";
    // The comma stands just between two texts that are both there: a note with a cap of 75 gives
    // "note，上限75", a cap alone "上限75".
    return Str(shuXing.note, shuXing.note.empty() || most.empty() ? "" : "，", most);
}

std::string GoodsManager::GetCiZhuiLines(const Ref<Goods>& gObj) {
    std::string text;
    for (const auto& skill : GetBeiDongListFromZhuangBei(gObj))
        text += "\n" + SkillManager::GetSkill_SkillBeiDongShowName(*skill, true);
    return text;
}

std::string GoodsManager::GetZhuDongLines(const Ref<Goods>& gObj) {
    std::string text;
    // A worn piece has its wearer's id as its position, so this finds the hero whose profession
    // decides the cost.
    for (const auto& skill : GetZhuDongListFromZhuangBei(gObj)) text += "\n" + GetZhuDongShow(*skill, gObj->GPosition);
    return text;
}

std::string GoodsManager::GetZhuDongShow(Skill_ZhuDong& skill, std::string_view wearerId) {
    const auto wearer = HeroManager::GetHeroSaveById(wearerId);
    // If the id belongs to no saved hero, as with the empty default, the profession that the skill
    // is limited to takes the wearer's place.
    SkillManager::KeepFirstCost(skill, wearer ? wearer->HZhiYe : skill.SXianDingZhiYe);
    return SkillManager::GetSkill_SkillZhuDongShowName(skill, true);
}

std::string GoodsManager::GetKongWeiLines(const Goods& gObj) {
    std::string text;
    int number = 0;
    for (const auto& kongWei : gObj.GZhuangBeiMsg->GKongWeiList) {
        text += Str("\n", Grey(++number, "、"), Tinted(MyTool::GetColorByTextName(kongWei->KColor), kongWei->KColor),
                    Grey("："));
        // The skill name decides whether a hole counts as filled, not the stone's name.
        if (kongWei->KSkillName.empty()) text += Grey("未镶嵌");
        else
            text += Str(Tinted(MyTool::GetColorByPinZhi(kongWei->KBaoShiPinJie), kongWei->KBaoShiName), " [ ",
                        Olive(kongWei->KSkillName), " ]");
    }
    return text;
}

bool GoodsManager::CheckZhuangBeiHasNaiJiuDu(const Goods& gObj) {
    return gObj.GObj_base && (gObj.GObj_base->GSort == GoodsSort::武器 || gObj.GObj_base->GSort == GoodsSort::防具);
}

std::string GoodsManager::GetShuXingShowMsg(std::string_view shuXingName, float shuXingValue,
                                            std::string_view showDesc) {
    // Lets the sheet pass in each attribute there is: those at 0 or below leave no line.
    if (shuXingValue <= 0) return "";
    const std::string line = Str("\n", shuXingName, "：", Blue(shuXingValue));
    return showDesc.empty() ? line : line + Str(" ", Pale("[", showDesc, "]"));
}

std::string GoodsManager::GetZhuangBeiShowMsg(const Ref<Goods>& gObj) {
    // The item must have both its base and its equipment data; they are used here without a test.
    const Goods_Base& base = *gObj->GObj_base;
    const ZhuangBei_Msg& msg = *gObj->GZhuangBeiMsg;
    std::string text = Str("类别：", MyTool::GetFixLengthStr("#424200", base.GSort, 10), "类型：",
                           MyTool::GetFixLengthStr("#424200", base.GType, 10), "\n名称：", GetGoodsShowName(*gObj));
    if (!msg.GZhiYeXianDing.empty()) text += Str("  ", Pink("[限定", msg.GZhiYeXianDing, "]"));
    text += Str("\n等级：", MyTool::GetFixLengthStr("blue", Str(base.GLevel), 8), "品质：",
                MyTool::GetFixLengthStr(MyTool::GetColorByPinZhi(gObj->GPinZhi), Str(gObj->GPinZhi), 8), "价值：",
                MyTool::GetFixLengthStr("blue", Str(GetGoodsJiaZhi(*gObj)), 8));
    if (msg.GJiPinValue > 0)
        text += Str("\n极品值：", Magenta(msg.GJiPinValue), "    ", Pale("影响词缀等级出现的上限"));
    // Durability is shown just for weapons and armour. Below 1 the hero builder passes over the
    // affixes of the piece.
    if (CheckZhuangBeiHasNaiJiuDu(*gObj))
        text += Str("\n耐久度：", Blue(msg.GNaiJiu), " / ", Moss(kNaiJiu), "    ", Rust("耐久度为0时将失去效果"));
    if (!base.GDesc.empty()) text += Str("\n描述：", Moss(base.GDesc));

    text += "\n—————————附加属性—————————";
    for (const auto& each : shuxing::kAll)
        text += GetShuXingShowMsg(each.name, each.In(*msg.GFuJiaShuXing), GetShuXingNote(each));

    // Puts the heading in front of lines that begin with their own break, so neither needs a break
    // between them.
    const auto part = [&](const char* heading, const std::string& lines) {
        if (!lines.empty()) text += heading + lines;
    };
    part("\n—————————附加词缀—————————", GetCiZhuiLines(gObj));
    part("\n——————————宝石孔位——————————", GetKongWeiLines(*gObj));
    part("\n——————————主动技能——————————", GetZhuDongLines(gObj));
    if (base.GSort == GoodsSort::马匹) text += Str("\n", Amber("移动速度全队吃平均，只给一个随从上马是看不到效果的！"));
    return text;
}

OrderedMap<int> GoodsManager::GetZhuangBeiShuDingDicList(const Goods& gObj) {
    OrderedMap<int> values;
    // Comes before the equipment data is touched, so other goods give an empty map.
    if (!CheckIsZhuangBei(gObj.GObj_base)) return values;
    // Find's result is used unchecked: a name added to kShuXingOfZhuangBei must be one that Find
    // knows. The test for above 0 is made on the exact value, before it is rounded.
    for (const char* name : kShuXingOfZhuangBei)
        if (const float value = shuxing::Find(name)->In(*gObj.GZhuangBeiMsg->GFuJiaShuXing); value > 0)
            values[name] = Round(value);
    return values;
}
