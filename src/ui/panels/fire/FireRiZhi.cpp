#include "ui/panels/fire/FireRiZhi.h"

#include <algorithm>

namespace {

constexpr size_t kMost = 600, kDropped = 100;    // lines
constexpr float kReading = 0.6f, kDeath = 1.2f;  // seconds

bool TellsDeath(const std::string& line) {
    return line.find("[死亡]") != line.npos || line.find("死亡了") != line.npos || line.find("消亡了") != line.npos;
}

}  // namespace

void FireRiZhi::Read(const TanSuo::FireLog& log) {
    Read(log.FRecordList_shanghai, dealt);
    Read(log.FRecordList_shoushanghai, taken);
    if (lines.size() > kMost) lines.erase(lines.begin(), lines.begin() + kDropped);
}

// The lists drop their oldest lines, so only the last one read tells where to go on.
void FireRiZhi::Read(const List<Ref<FireLogRecord>>& records, Reader& reader) {
    if (records.empty() || records.back() == reader.last) return;
    const auto seen = std::find(records.rbegin(), records.rend(), reader.last);
    for (auto next = seen.base(); next != records.end(); ++next) {
        lines.push_back((*next)->FResult);
        if (!TellsDeath(waiting) || TellsDeath(lines.back())) waiting = lines.back();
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
