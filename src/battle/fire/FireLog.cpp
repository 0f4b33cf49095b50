#include "battle/FireLog.h"

#include "battle/Fire.h"
#include "battle/XueChange.h"
#include "game/heroes/HeroNames.h"
#include "game/player/GuaJi.h"
#include "model/Hero.h"
#include "model/TanSuo.h"

namespace {
constexpr size_t kMostLines = 5000;
}

FireLog::FireLog(Fire& fire) : fire(fire) {
    const Text* mode = fire.run.TDicList_Msg.Find("战斗日志记录方式");
    const bool hasLog = bool(fire.run.TFireLogObj) && !(mode && *mode == "不记录") && !GuaJi::IsOn(GuaJi::kUnseen);
    isOn[kDealt] = hasLog && !(mode && *mode == "只记录受伤日志");
    isOn[kTaken] = hasLog && !(mode && *mode == "只记录伤害日志");
}

bool FireLog::Follows(std::string_view hId) const {
    return (isOn[kDealt] || isOn[kTaken]) && fire.run.TFireLogObj->FHeroDicList.Contains(hId);
}

void FireLog::TryAddFireLog(Type type, std::string_view hId, std::string_view fSort, std::string_view fContent) {
    if (isOn[type] && Follows(hId)) Add(type, hId, fSort, fContent);
}

void FireLog::Tell(std::string_view fContent) {
    for (const Type type : {kTaken, kDealt})
        if (isOn[type]) return Add(type, "", "战场", fContent);
}

void FireLog::Add(Type type, std::string_view hId, std::string_view fSort, std::string_view fContent) {
    auto& log = *fire.run.TFireLogObj;
    auto& lines = type == kDealt ? log.FRecordList_shanghai : log.FRecordList_shoushanghai;
    if (lines.size() >= kMostLines) lines.erase(lines.begin());
    lines.push_back(New<FireLogRecord>(
        {.FGuanQiaNum = fire.run.TJinDu_curr + 1,
         .FOrder = int(lines.size()) + 1,
         .HId = hId,
         .FSort = fSort,
         .FResult = Str("<color=#616130>第", Round(fire.TotFireTime_detail(), 2), "秒</color> ", fContent)}));
    newest.push_front(lines.back());
    if (newest.size() > kNewest) newest.pop_back();
}

void FireLog::TryAddShangHaiTongJi(const XueChange& change) {
    if (!(isOn[kDealt] || isOn[kTaken])) return;
    const bool heals = change.amount > 0;
    const auto [hId, side] = fire.board.DoerOf(change.cause.from);
    if ((side == change.me.side) != heals) return;
    if (!fire.run.TFireLogObj->FHeroDicList.Contains(hId)) return;
    auto& tallies = fire.run.TFireLogObj->FShangHaiTongJiList;
    for (const auto& tally : tallies)  // what drains life hurts and heals: each has its own
        if (tally->SShangHaiName == change.name && tally->SHId == hId && (tally->SShangHaiValue > 0) == heals) {
            tally->SShangHaiValue += change.amount;
            return;
        }
    tallies.push_back(New<ShangHaiTongJiModel>({hId, change.name, change.amount}));
}

void FireLog::AddCount(std::string_view key, std::string_view hId, int addValue) {
    fire.run.TDic_quanjucount[Str(key, hId)] += addValue;
}

int FireLog::GetCount(std::string_view key, std::string_view hId) const {
    const int* count = fire.run.TDic_quanjucount.Find(Str(key, hId));
    return count ? *count : 0;
}

LogName NameFor(const Unit& by, const Unit& unit) {
    constexpr int kHighest = 60;
    return {unit, by.hero->HLevel != kHighest};
}

namespace log_detail {
void Append(std::string& line, const Unit& unit) { line += unit.label; }
void Append(std::string& line, const LogName& name) {
    line += name.hasLevel ? name.unit.label : HeroManager::GetHeroShowName(*name.unit.hero, false);
}
void Append(std::string& line, std::string_view part) { line += part; }
void Append(std::string& line, int part) { line += std::to_string(part); }
void Append(std::string& line, float part) { line += ToText(Round(part, 2)); }
}  // namespace log_detail
