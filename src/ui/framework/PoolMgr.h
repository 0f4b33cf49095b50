// List cells and effects by their layouts' paths. The pool holds instances that were made ahead of time and never used:
// what a list gives back is destroyed, so that a cell never shows anything of its last use. A change of scene empties
// it.
#pragma once

#include <map>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "core/BaseClass.h"
#include "engine/Object.h"
#include "engine/Stage.h"

class PoolMgr : public BaseClass<PoolMgr> {
public:
    PoolMgr() {
        Stage::BeforeEachScene([this] { ClearAllPools(); });
    }
    std::unique_ptr<Object> GetObj(std::string_view name);
    void Preload(std::string_view name, int count = 5);
    int GetPoolCount(std::string_view name) const;
    void ClearAllPools() { poolDic.clear(); }

private:
    std::map<std::string, std::vector<std::unique_ptr<Object>>, std::less<>> poolDic;
};
