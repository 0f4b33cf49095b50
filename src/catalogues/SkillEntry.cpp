#include "catalogues/SkillEntry.h"

#include <algorithm>

#include "core/MyTool.h"
#include "engine/Utf8.h"

bool SkillEntry::Parse(std::string_view entry) {
    SkillEntry read{.source = entry};
    if (entry.find('_') == entry.npos) return false;
    for (; entry.starts_with('#') || entry.starts_with('!'); entry.remove_prefix(1))
        (entry.front() == '#' ? read.isGuDing : read.isJinYong) = true;
    read.name = TakeUntil('_', entry);
    read.level = MyTool::TryConvertToInt(TakeUntil('_', entry));
    read.hasId = std::ranges::count(read.source, '_') > 1;
    read.id = TakeUntil('_', entry);
    read.fuJia = TakeUntil('_', entry);
    if (read.name.empty()) return false;
    *this = read;
    return true;
}

std::string SkillEntry::ToText() const {
    std::string text = Str(isGuDing ? "#" : "", isJinYong ? "!" : "", name, "_", level);
    if (hasId) text += Str("_", id);
    if (!fuJia.empty()) text += Str("_", fuJia);
    return text;
}

bool SkillEntry::Has(std::string_view skillStr, std::string_view name) {
    const auto entries = ParseAll(skillStr);
    return std::ranges::find(entries, name, &SkillEntry::name) != entries.end();
}

std::vector<SkillEntry> SkillEntry::ParseAll(std::string_view skillStr) {
    std::vector<SkillEntry> entries;
    for (SkillEntry entry; !skillStr.empty();)
        if (entry.Parse(TakeUntil(',', skillStr))) entries.push_back(entry);
    return entries;
}
