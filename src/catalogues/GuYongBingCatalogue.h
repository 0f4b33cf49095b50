// Who can be hired where: the models of content/mercenaries.txt.
#pragma once

#include <optional>
#include <string>
#include <string_view>
#include <vector>

namespace GuYongBingCatalogue {

// One of a side's three groups, drawn by the faction that the region belongs to.
const std::vector<std::string_view>& RollPool(std::string_view zhenYing, std::string_view shiLi);
const std::vector<std::string_view>& YouMing(std::string_view zhenYing);  // heroes with a name of their own
std::vector<std::string_view> WuMing();                                   // all others, of both sides

// Whoever is for hire has a face of his own. Its portrait key is his model, 1 for a man or 2 for a woman, and three
// digits, of which the last tells his head of hair: "人类牧师2417". His name gives them, so the rules draw no number
// for it. next: so many heads further, where others look like that.
std::string FaceOf(std::string_view model, std::string_view name, int next = 0);
inline constexpr int kHeads = 10;
struct Face {
    std::string_view model;
    bool isWoman = false;
    int head = 0;
};
std::optional<Face> ReadFace(std::string_view key);  // none for other portraits: "人型1930", "雪人1354"

}  // namespace GuYongBingCatalogue
