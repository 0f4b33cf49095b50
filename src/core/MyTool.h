// Small helpers that nearly everything uses: rolls, texts, the colours of names, times.
#pragma once

#include <algorithm>
#include <string>
#include <string_view>
#include <vector>

#include "core/Numbers.h"
#include "engine/Geometry.h"
#include "model/Fwd.h"

namespace MyTool {

// --- Rolls ---
int RollDianOne(int minNum, int maxNum);  // both bounds included, in either order
float RollDianOne(float minNum, float maxNum);
inline bool Rolls(int percent) { return RollDianOne(1, 100) <= percent; }

// One item at random, which stays in the list; an empty one (null, "", 0) from an empty list.
template <class Items>
typename Items::value_type RollOneFromList(const Items& list) {
    if (list.empty()) return {};
    return list[size_t(RollDianOne(0, int(list.size()) - 1))];
}

// One item at random out of the list, which loses it and must not be empty.
template <class Items>
typename Items::value_type TakeOneFromList(Items& list) {
    const auto place = list.begin() + RollDianOne(0, int(list.size()) - 1);
    const auto item = *place;
    list.erase(place);
    return item;
}

// Draws items at random out of the list, which loses them. Asked for all, it hands over the list as it is.
template <class Items>
Items RollDianFromList(Items& list, int getCount) {
    if (getCount >= int(list.size())) return list;
    Items drawn;
    while (int(drawn.size()) < getCount) drawn.push_back(TakeOneFromList(list));
    return drawn;
}
// Adds each item with this chance.
template <class Items>
void HeBingList(Items& list_old, const Items& list_add, int precent) {
    for (const auto& item : list_add)
        if (precent == 100 || Rolls(precent)) list_old.push_back(item);
}

// --- Texts ---
// Cuts a text at the marks. Leaves out empty pieces and, if asked, repeated ones.
List<Text> GetStringListByStr(std::string_view currStr, bool quChuChongFu = false, char fenGet = ',');
std::string JoinStr(const List<Text>& list, std::string_view between = ",");
std::string Replace(std::string_view text, std::string_view old, std::string_view replacement);  // everywhere
std::string RemoveStripHtml(std::string_view strhtml);
// Makes a text that a player typed safe to show: a "<" in it begins no tag.
inline std::string Typed(std::string_view text) { return Replace(text, "<", "＜"); }
int Length(std::string_view text);                 // in characters
int TryConvertToInt(std::string_view currNumStr);  // 0 for what is no number
float TryConvertToFloat(std::string_view currNumStr);
// Whether the rules ("数字", "大写字母", "小写字母", "中文", "全部") allow every character. No rules allow all.
bool CheckStrIsHeGui(std::string_view currStr, const List<Text>& list_guize);
std::string CreateGuid();

// --- Colours and names ---
enum { kDark, kLight };
std::string GetColorByPinZhi(int pinZhi, int colorType = kDark);
std::string GetColorByTextName(std::string_view textName);
std::string GetColorZuHeColorShow(std::string_view textName);
int CompareLevel(int currLevel, int zhujueLevel);  // from -2, far below the main character, to 2, far above
std::string GetLevelShowName(int currLevel, int zhujueLevel, bool getL);
std::string GetZhiYeShow(std::string_view currZhiYe, bool hasColor);
std::string GetFixLengthStr(std::string_view currColor, std::string_view showStr, int len);
Color ChangeColor(std::string_view color_str);

// --- Numbers ---
std::string GetRomNumByNum(int num);
std::string GetShowNumByNum(int num, int baoLiuXiaoShu);

// --- Times: of the device's clock ---
std::string GetCurrentTime();       // "2024-3-5 9:7:4"
std::string GetCurrentTime_shot();  // "09:07"
std::string GetTimeStamp();         // "2024-03-05 09:07:04", as the saves have it

// --- Records ---
// A shallow copy: lists are copied, the records in them are shared.
template <class T>
Ref<T> CloneObj(const Ref<T>& obj) {
    return obj ? New<T>(*obj) : Ref<T>();
}

void QuitGame();

}  // namespace MyTool
