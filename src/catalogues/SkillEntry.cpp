#include "catalogues/SkillEntry.h"

#include <algorithm>

#include "core/Lookup.h"
#include "core/MyTool.h"
#include "engine/Utf8.h"

namespace {

constexpr std::pair<std::string_view, std::string_view> kSkillsBefore[] = {
    {"召唤龙兽", "召唤护巢龙兽"},   {"召唤沼泽蘑菇", "召唤沼泽大蘑菇"}, {"天使形态", "天使降临"},
    {"天赋·落叶归根", "天赋·归根"}, {"天赋·神圣赐福", "天赋·赐福"},     {"天赋·救赎之魂", "天赋·救赎"},
    {"丛林伙伴", "统御之体"},       {"困兽之斗", "痛苦之力"},           {"人类搭档", "嗜血追击"},
    {"野兽搭档", "嗜血追击"},       {"亡灵搭档", "排斥生魂"},           {"恶魔搭档", "暗影之殇"},
    {"僵尸麦酒", "蚀骨剧毒"},       {"醉意尸爆", "亡者躯壳"},           {"尸爆", "死亡冲击"},
    {"生长", "梦中变身"},           {"神圣灼烧", "圣光的裁决"},         {"神圣光辉", "暮光庇护"},
    {"守护者之力", "圣光的化身"},   {"魔能溃散", "魔法抵抗"},           {"应急反应", "烟火盛宴"},
    {"生命领域", "生命之力"},       {"风之领域", "能量激活"},           {"赏心悦目", "灵魂颤栗"},
    {"观星台之力", "奥术回响"},     {"举盾猛冲", "格挡反击"},           {"元素深渊", "粘性之网"},
};

}  // namespace

std::string_view SkillToday(std::string_view name) { return Lookup(kSkillsBefore, name, name); }

bool SkillEntry::Parse(std::string_view entry) {
    SkillEntry read{.source = entry};
    if (entry.find('_') == entry.npos) return false;
    for (; entry.starts_with('#') || entry.starts_with('!'); entry.remove_prefix(1))
        (entry.front() == '#' ? read.isGuDing : read.isJinYong) = true;
    read.name = SkillToday(TakeUntil('_', entry));
    read.level = MyTool::TryConvertToInt(TakeUntil('_', entry));
    read.hasId = std::ranges::count(read.source, '_') > 1;
    read.id = TakeUntil('_', entry);
    read.fuJia = SkillToday(TakeUntil('_', entry));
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
