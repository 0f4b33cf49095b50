#include "core/MyTool.h"

#include <algorithm>
#include <climits>
#include <ctime>

#include "core/Lookup.h"
#include "core/Random.h"
#include "core/Tints.h"
#include "engine/ParseNumber.h"
#include "engine/System.h"
#include "engine/Utf8.h"
#include "model/ZhiYe.h"

// --- Rolls ---

int MyTool::RollDianOne(int minNum, int maxNum) {
    return minNum == maxNum ? minNum : Random::Rules().Between(std::min(minNum, maxNum), std::max(minNum, maxNum));
}
float MyTool::RollDianOne(float minNum, float maxNum) {
    return minNum == maxNum ? minNum : Random::Rules().Between(std::min(minNum, maxNum), std::max(minNum, maxNum));
}

// --- Texts ---

List<Text> MyTool::GetStringListByStr(std::string_view currStr, bool quChuChongFu, char fenGet) {
    List<Text> pieces = List<Text>::Empty();
    while (!currStr.empty()) {
        const std::string_view piece = TakeUntil(fenGet, currStr);
        if (piece.empty() || (quChuChongFu && pieces.Contains(piece))) continue;
        pieces.push_back(piece);
    }
    return pieces;
}

std::string MyTool::JoinStr(const List<Text>& list, std::string_view between) {
    std::string joined;
    for (const Text& each : list) joined.append(joined.empty() ? "" : between).append(each);
    return joined;
}

std::string MyTool::Replace(std::string_view text, std::string_view old, std::string_view replacement) {
    std::string replaced;
    for (size_t end; (end = text.find(old)) != text.npos; text.remove_prefix(end + old.size()))
        replaced.append(text.substr(0, end)).append(replacement);
    return replaced.append(text);
}

std::string MyTool::RemoveStripHtml(std::string_view strhtml) {
    std::string plain;
    while (!strhtml.empty()) {
        const size_t open = strhtml.find('<');
        const size_t close = open == strhtml.npos ? open : strhtml.find('>', open);
        if (close == strhtml.npos) return plain.append(strhtml);
        const bool empty = close == open + 1;  // "<>" is no tag
        plain.append(strhtml.substr(0, empty ? close + 1 : open));
        strhtml.remove_prefix(close + 1);
    }
    return plain;
}

// The rarest ones count twice.
int MyTool::Length(std::string_view text) {
    int length = 0;
    for (const char32_t letter : Letters(text)) length += letter > 0xFFFF ? 2 : 1;
    return length;
}

namespace {
template <class Number>
Number Parsed(std::string_view text) {
    while (text.starts_with(' ')) text.remove_prefix(1);
    while (text.ends_with(' ')) text.remove_suffix(1);
    if (text.starts_with('+')) text.remove_prefix(1);
    Number value = 0;
    return ParseNumber(text, value) ? value : 0;
}
}  // namespace

int MyTool::TryConvertToInt(std::string_view currNumStr) { return Parsed<int>(currNumStr); }
float MyTool::TryConvertToFloat(std::string_view currNumStr) { return Parsed<float>(currNumStr); }

bool MyTool::CheckStrIsHeGui(std::string_view currStr, const List<Text>& list_guize) {
    const auto allows = [&](const char* rule) { return list_guize.Contains(rule); };
    if (list_guize.empty() || allows("全部")) return true;
    const bool digits = allows("数字"), upper = allows("大写字母"), lower = allows("小写字母"),
               chinese = allows("中文");
    return std::ranges::all_of(Letters(currStr), [&](char32_t c) {
        return (digits && c >= '0' && c <= '9') || (upper && c >= 'A' && c <= 'Z') || (lower && c >= 'a' && c <= 'z') ||
               (chinese && c >= 128);
    });
}

std::string MyTool::CreateGuid() {
    std::string guid = "xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx";  // a random one, by the common rules for such identities
    uint32_t bits = 0;
    int left = 0;  // digits that the bits still hold
    for (char& digit : guid) {
        if (digit == '-' || digit == '4') continue;
        if (left == 0) {
            bits = uint32_t(Random::Display().Between(INT_MIN, INT_MAX));
            left = 8;
        }
        digit = digit == 'y' ? "89ab"[bits & 3] : "0123456789abcdef"[bits & 15];
        bits >>= 4;
        --left;
    }
    return guid;
}

// --- Colours and names ---

std::string MyTool::GetColorByPinZhi(int pinZhi, int colorType) {
    static constexpr const char* colors[2][7] = {
        {"red", "#4F4F4F", "#006000", "#0000C6", "#9400D3", "#EE4000", "red"},
        {"#ff7575", "#8E8E8E", "#BBFFBB", "#7D7DFF", "#EE82EE", "#FF7F50", "#ff7575"},
    };
    return colors[colorType == kDark ? 0 : 1][std::clamp(pinZhi, 1, 6)];
}

std::string MyTool::GetColorByTextName(std::string_view textName) {
    static constexpr std::pair<std::string_view, std::string_view> colors[] = {
        {"紫", "#5B00AE"}, {"黄", "#FFA500"}, {"黑", "#4F4F4F"}, {"蓝", "#003D79"}, {"绿", "#006000"},
        {"辅", "#616130"}, {"技", "#613030"}, {"红", "#AE0000"}, {"橙", "#FF4500"}, {"彩", "#AE00AE"}};
    return std::string(Lookup(colors, textName));
}

std::string MyTool::GetColorZuHeColorShow(std::string_view textName) {
    std::string shown;
    for (const char32_t letter : Letters(textName)) {
        const std::string word = Utf8({&letter, 1});
        shown += Tinted(GetColorByTextName(word), word);
    }
    return shown;
}

int MyTool::CompareLevel(int currLevel, int zhujueLevel) {
    const int above = currLevel - zhujueLevel;
    return above < -4 ? -2 : above < -2 ? -1 : above <= 2 ? 0 : above <= 4 ? 1 : 2;
}

std::string MyTool::GetLevelShowName(int currLevel, int zhujueLevel, bool getL) {
    constexpr const char* kColors[] = {"#4F4F4F", "#467500", "#006000", "#D94600", "red"};
    return Tinted(kColors[CompareLevel(currLevel, zhujueLevel) + 2], getL ? "L" : "", currLevel);
}

std::string MyTool::GetZhiYeShow(std::string_view currZhiYe, bool hasColor) {
    const auto* zhiYe = zhiye::Find(currZhiYe);
    const std::string_view shown = zhiYe ? zhiYe->letter : currZhiYe == "通用" ? "通" : "";
    return hasColor ? Rust(shown) : std::string(shown);
}

std::string MyTool::GetFixLengthStr(std::string_view currColor, std::string_view showStr, int len) {
    return Tinted(currColor, showStr) + std::string(size_t(std::max(0, len - Length(showStr))), ' ');
}

Color MyTool::ChangeColor(std::string_view color_str) {
    Color color;
    return ParseColor(color_str, color) ? color : Color{0, 0, 0, 0};
}

// --- Numbers ---

std::string MyTool::GetRomNumByNum(int num) {
    static constexpr const char* numerals[] = {"", "Ⅰ", "Ⅱ", "Ⅲ", "Ⅳ", "Ⅴ", "Ⅵ", "Ⅶ", "Ⅷ", "Ⅸ"};
    return num >= 1 && num <= 9 ? numerals[num] : "";
}

std::string MyTool::GetShowNumByNum(int num, int baoLiuXiaoShu) {
    return num < 10000 ? std::to_string(num) : Str(Round(float(num) / 10000, baoLiuXiaoShu), "万");
}

// --- Times ---

namespace {
std::string Formatted(const char* format) {
    const std::tm now = System::LocalTime();
    char text[64];
    return {text, std::strftime(text, sizeof text, format, &now)};
}
}  // namespace

std::string MyTool::GetCurrentTime() {
    const std::tm now = System::LocalTime();
    return Str(now.tm_year + 1900, "-", now.tm_mon + 1, "-", now.tm_mday, " ", now.tm_hour, ":", now.tm_min, ":",
               now.tm_sec);
}
std::string MyTool::GetCurrentTime_shot() { return Formatted("%H:%M"); }
std::string MyTool::GetTimeStamp() { return Formatted("%Y-%m-%d %H:%M:%S"); }

void MyTool::QuitGame() { System::Quit(); }
