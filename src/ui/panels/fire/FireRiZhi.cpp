#include "ui/panels/fire/FireRiZhi.h"

#include <algorithm>
#include <cstdlib>

#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/heroes/HeroNames.h"
#include "model/Hero.h"

namespace {

constexpr size_t kMost = 600, kDropped = 100;    // lines
constexpr float kReading = 0.6f, kDeath = 1.2f;  // seconds

bool TellsDeath(const std::string& line) {
    return line.find("[死亡]") != line.npos || line.find("死亡了") != line.npos || line.find("消亡了") != line.npos;
}

// Points of damage that a line tells of: "<color=red>486</color>点伤害", "<color=red>15</color> 点伤害".
int DamageIn(std::string_view line) {
    constexpr std::string_view kNumber = "<color=red>";
    int sum = 0;
    for (size_t at = 0; (at = line.find(kNumber, at)) != line.npos;) {
        at += kNumber.size();
        const size_t end = line.find('<', at);
        const std::string_view after = end == line.npos ? "" : line.substr(end);
        if (after.starts_with("</color>点") || after.starts_with("</color> 点"))
            sum += MyTool::TryConvertToInt(line.substr(at, end - at));
    }
    return std::abs(sum);
}

// "程青溪L12  盾击5  -486": who, what with, how much; "撕咬 击中 程青溪L12  -15". The whole line is a tap away.
std::string InShort(const TanSuo::FireLog& log, const FireLogRecord& record, bool isTaken) {
    const auto* hero = log.FHeroDicList.Find(record.HId);
    const int damage = DamageIn(record.FResult);
    if (!hero || damage == 0) return record.FResult;
    const std::string name = HeroManager::GetHeroShowName(**hero, true);
    const std::string doing =
        isTaken ? Str(Purple(record.FSort), " 击中 ", name) : Str(name, "  ", Purple(record.FSort));
    return Str(doing, "  ", Red(-damage), TellsDeath(record.FResult) ? " [死亡]" : "");
}

}  // namespace

void FireRiZhi::Read(const TanSuo::FireLog& log) {
    Read(log, log.FRecordList_shanghai, dealt);
    Read(log, log.FRecordList_shoushanghai, taken);
    if (lines.size() > kMost) lines.erase(lines.begin(), lines.begin() + kDropped);
}

// The lists drop their oldest lines, so only the last one read tells where to go on.
void FireRiZhi::Read(const TanSuo::FireLog& log, const List<Ref<FireLogRecord>>& records, Reader& reader) {
    if (records.empty() || records.back() == reader.last) return;
    const auto seen = std::find(records.rbegin(), records.rend(), reader.last);
    for (auto next = seen.base(); next != records.end(); ++next) {
        lines.push_back((*next)->FResult);
        if (!TellsDeath(waiting) || TellsDeath(lines.back())) waiting = InShort(log, **next, &reader == &taken);
    }
    reader.last = records.back();
}

const std::string& FireRiZhi::Newest(float seconds) {
    stays -= seconds;
    if (waiting.empty() || (stays > 0 && (TellsDeath(shown) || !TellsDeath(waiting)))) return shown;
    shown = std::exchange(waiting, "");
    stays = TellsDeath(shown) ? kDeath : kReading;
    return shown;
}
