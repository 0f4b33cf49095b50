// The sheet of a piece of equipment.
#pragma once

#include <string>
#include <string_view>

#include "model/Fwd.h"

namespace shuxing {
struct ShuXing;
}

namespace GoodsManager {

std::string GetZhuangBeiShowMsg(const Ref<Goods>& gObj);  // the whole sheet
std::string GetShuXingShowMsg(std::string_view shuXingName, float shuXingValue, std::string_view showDesc);
// Its parts. Each line begins with a break; without any the text is empty.
std::string GetCiZhuiLines(const Ref<Goods>& gObj);
std::string GetKongWeiLines(const Goods& gObj);
std::string GetZhuDongLines(const Ref<Goods>& gObj);
// A skill in a stone, with what it costs who wears the piece; without a wearer, who may learn it.
std::string GetZhuDongShow(Skill_ZhuDong& skill, std::string_view wearerId = {});
// What players should know of an attribute, and how much of it counts in battle.
std::string GetShuXingNote(const shuxing::ShuXing& shuXing);
// What equipment can add. In the order of the sheet, but for these: fire before ice, and what makes stronger before
// what protects.
inline constexpr const char* kShuXingOfZhuangBei[] = {
    "血量",     "血量恢复", "盾量",     "盾量恢复", "蓝量",     "蓝量恢复",     "物伤",    "火伤", "冰伤",
    "奥伤",     "暗伤",     "自然伤",   "神圣伤",   "护甲",     "自然抗",       "冰抗",    "火抗", "奥抗",
    "暗抗",     "普攻速度", "命中",     "精准",     "法穿",     "暴击",         "暴伤",    "暴抗", "反伤",
    "反击",     "追击",     "格挡",     "格挡加成", "法术格挡", "法术格挡加成", "闪避",    "韧性", "昏迷增强",
    "禁锢增强", "封印增强", "混乱增强", "昏迷抗性", "禁锢抗性", "封印抗性",     "混乱抗性"};
OrderedMap<int> GetZhuangBeiShuDingDicList(const Goods& gObj);  // what it adds, by name
bool CheckZhuangBeiHasNaiJiuDu(const Goods& gObj);              // whether it wears out

}  // namespace GoodsManager
