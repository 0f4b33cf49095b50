// The log as it is read while the battle goes on: what was dealt and what was taken, in the order of writing.
#pragma once

#include <string>
#include <vector>

#include "model/TanSuo.h"

class FireRiZhi {
public:
    void Read(const TanSuo::FireLog& log);  // what has been written since the last time
    const std::vector<std::string>& Lines() const { return lines; }

    // The line that shall be seen, in short: the newest, but a death stays for a while, and each can be read.
    const std::string& Newest(float seconds);

private:
    struct Reader {
        Ref<FireLogRecord> last;
    };
    void Read(const TanSuo::FireLog& log, const List<Ref<FireLogRecord>>& records, Reader& reader);

    Reader dealt, taken;
    std::vector<std::string> lines;
    std::string shown, waiting;
    float stays = 0;  // seconds that the shown one must be seen yet
};
