#include "ui/panels/fire/FireRiZhi.h"

#include <algorithm>
#include <limits>

#include "battle/FireLog.h"
#include "core/Tints.h"

namespace {

constexpr size_t kMost = 600, kDropped = 100;           // lines
constexpr float kReading = 0.6f, kFallStays = 1.2f;     // seconds
constexpr int kFall = std::numeric_limits<int>::max();  // weighs more than any blow

}  // namespace

void FireRiZhi::Read(const TanSuo::FireLog& log, int wave) {
    Read(log.FRecordList_shanghai, wave, dealt);
    Read(log.FRecordList_shoushanghai, wave, taken);
    if (lines.size() > kMost) lines.erase(lines.begin(), lines.begin() + kDropped);
}

// The lists drop their oldest lines, so only the last one read tells where to go on. Earlier waves have their own time.
void FireRiZhi::Read(const List<Ref<FireLogRecord>>& records, int wave, Ref<FireLogRecord>& last) {
    if (records.empty() || records.back() == last) return;
    const auto seen = std::find_if(records.rbegin(), records.rend(),
                                   [&](const auto& record) { return record == last || record->FGuanQiaNum != wave; });
    for (auto next = seen.base(); next != records.end(); ++next) lines.push_back((*next)->FResult);
    last = records.back();
}

// "木骨L8  投掷  岩顶秃鹫L8  -120", "木骨L8  投掷  击倒  岩顶秃鹫L8"
void FireRiZhi::Hear(const XueChange& hurt) {
    const bool falls = hurt.me.xue <= 0;
    const int weight = falls ? kFall : hurt.Hit();
    if (weight < waiting.weight) return;
    waiting = {"", weight};
    if (hurt.hitter && hurt.hitter != &hurt.me) Write(&waiting.text, *hurt.hitter, "  ");
    Write(&waiting.text, Purple(hurt.name), "  ");
    if (falls) Write(&waiting.text, Red("击倒"), "  ", hurt.me);
    else Write(&waiting.text, hurt.me, "  ", Red(hurt.amount));
}

const std::string& FireRiZhi::Newest(float seconds) {
    stays -= seconds;
    if (waiting.text.empty() || (stays > 0 && (shown.weight == kFall || waiting.weight < kFall))) return shown.text;
    shown = std::exchange(waiting, {});
    stays = shown.weight == kFall ? kFallStays : kReading;
    return shown.text;
}
