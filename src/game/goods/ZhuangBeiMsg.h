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
// The same for a small paper beside the piece: without what everybody knows of it.
std::string GetZhuangBeiCard(const Ref<Goods>& gObj);
std::string GetShuXingShowMsg(std::string_view shuXingName, float shuXingValue, std::string_view showDesc);
std::string GetShuXingLine(const Goods& gObj);  // what it adds, in a row
// Its parts. Each line begins with a break; without any the text is empty.
std::string GetCiZhuiLines(const Ref<Goods>& gObj);
std::string GetKongWeiLines(const Goods& gObj);
std::string GetZhuDongLines(const Ref<Goods>& gObj);
// A skill in a stone, with what it costs who wears the piece; without a wearer, who may learn it.
std::string GetZhuDongShow(Skill_ZhuDong& skill, std::string_view wearerId = {});
// What players should know of an attribute, and how much of it counts in battle.
std::string GetShuXingNote(const shuxing::ShuXing& shuXing);
OrderedMap<int> GetZhuangBeiShuDingDicList(const Goods& gObj);  // what it adds, by name
bool CheckZhuangBeiHasNaiJiuDu(const Goods& gObj);              // whether it wears out

}  // namespace GoodsManager
