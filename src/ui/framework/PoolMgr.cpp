#include "ui/framework/PoolMgr.h"

#include "engine/Layout.h"

std::unique_ptr<Object> PoolMgr::GetObj(std::string_view name) {
    const auto pool = poolDic.find(name);
    if (pool == poolDic.end() || pool->second.empty()) return Layout::Build(name);
    auto object = std::move(pool->second.back());
    pool->second.pop_back();
    return object;
}

void PoolMgr::Preload(std::string_view name, int count) {
    auto& pool = poolDic[std::string(name)];
    for (int i = 0; i < count; ++i) pool.push_back(Layout::Build(name));
}

int PoolMgr::GetPoolCount(std::string_view name) const {
    const auto pool = poolDic.find(name);
    return pool == poolDic.end() ? 0 : int(pool->second.size());
}
