// The log as it is read while the battle goes on: what was dealt and what was taken, in the order of writing.
#pragma once

#include <string>
#include <vector>

#include "battle/XueChange.h"
#include "model/TanSuo.h"

class FireRiZhi {
public:
    void Read(const TanSuo::FireLog& log, int wave);  // what has been written of this wave since the last time
    const std::vector<std::string>& Lines() const { return lines; }

    // In short, for the line under the board: who strikes whom, with what. The weightiest blow since the last one is
    // shown next, each long enough to be read, and a fall at once.
    void Hear(const XueChange& hurt);
    const std::string& Newest(float seconds);

private:
    void Read(const List<Ref<FireLogRecord>>& records, int wave, Ref<FireLogRecord>& last);

    Ref<FireLogRecord> dealt, taken;  // the last ones read
    std::vector<std::string> lines;
    struct Line {
        std::string text;
        int weight = 0;
    } shown, waiting;
    float stays = 0;  // seconds that the shown one must be seen yet
};
