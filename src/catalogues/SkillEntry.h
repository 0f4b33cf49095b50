// One skill of a packed skill string, the form in which saves and templates keep skills: entries joined by ",", each
// "[#][!]name_level[_identity[_text]]".
#pragma once

#include <string>
#include <string_view>
#include <vector>

// What a skill is called today, or what has taken its place, for a name from an older save; else the name itself.
std::string_view SkillToday(std::string_view name);

struct SkillEntry {
    bool isGuDing = false;   // "#": a random pick always keeps it
    bool isJinYong = false;  // "!": switched off
    std::string_view name;   // as the catalogues know it today
    int level = 0;           // 0 for what is no number
    bool hasId = false;
    std::string_view id;      // of this very skill
    std::string_view fuJia;   // what fills a passive's description
    std::string_view source;  // the whole entry

    // All that read as entries, in their order. Their texts lie in `skillStr`.
    static std::vector<SkillEntry> ParseAll(std::string_view skillStr);
    static bool Has(std::string_view skillStr, std::string_view name);
    // False, and nothing changed, for a text without a name or without "_".
    bool Parse(std::string_view entry);
    std::string ToText() const;
};
