// Checks the content for the build and packs it into one file: content FOLDER PACK
#include <cstdio>
#include <fstream>

#include "catalogues/Table.h"

// This program has no content of its own: it makes it.
extern "C" const char content_begin[1] = {};
extern "C" const char content_end[1] = {};

int main(int count, char** words) {
    if (count != 3) return 2;
    std::string packed;
    const TableBase::Faults faults = CheckContent(words[1], packed);
    for (const std::string& fault : faults) std::fprintf(stderr, "%s\n", fault.c_str());
    if (!faults.empty()) return 1;
    std::ofstream(words[2], std::ios::binary) << packed;
    return 0;
}
