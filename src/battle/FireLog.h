// The battle log, the damage statistics and the counters of a run.
#pragma once

#include <deque>
#include <string>
#include <string_view>

#include "battle/Unit.h"
#include "core/Tints.h"

struct XueChange;

class FireLog {
public:
    explicit FireLog(Fire& fire);

    enum Type { kDealt, kTaken };
    // Whether anybody reads of this hero's doings. Ask first: texts are dear.
    bool Follows(std::string_view hId) const;
    void TryAddFireLog(Type type, std::string_view hId, std::string_view fSort, std::string_view fContent);
    void Tell(std::string_view fContent);  // of the battle as a whole
    static constexpr size_t kNewest = 4;
    const std::deque<Ref<FireLogRecord>>& Newest() const { return newest; }  // of this battle, the last one first
    // For who brings it, also once he has fallen: of his wounds, and of summons that outlive him.
    void TryAddShangHaiTongJi(const XueChange&);

    void AddCount(std::string_view key, std::string_view hId, int addValue);  // "技能使用次数_" and the like
    int GetCount(std::string_view key, std::string_view hId) const;

private:
    void Add(Type type, std::string_view hId, std::string_view fSort, std::string_view fContent);

    Fire& fire;
    bool isOn[2] = {};
    std::deque<Ref<FireLogRecord>> newest;
};

// How a line names a unit: by itself always with its level.
struct LogName {
    const Unit& unit;
    bool hasLevel;
};
LogName NameFor(const Unit& by, const Unit& unit);  // with its level, but when `by` has the highest

namespace log_detail {
void Append(std::string& line, const Unit& unit);
void Append(std::string& line, const LogName& name);
void Append(std::string& line, std::string_view part);
void Append(std::string& line, int part);
void Append(std::string& line, float part);
template <class... Parts>
void Append(std::string& line, const Tint<Parts...>& tint) {
    tint.AppendTo(line, [](std::string& to, const auto& part) { Append(to, part); });
}
}  // namespace log_detail
// A piece of a line: Write(line, "，因毒爆对", target, "造成了", Blue(damage), "点伤害"). Null: nobody reads it.
template <class... Parts>
void Write(std::string* line, const Parts&... parts) {
    if (line) (log_detail::Append(*line, parts), ...);
}
