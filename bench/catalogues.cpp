// Look-ups by name, each with a fresh record. A million of any must take at most a second.
#include <benchmark/benchmark.h>

#include "catalogues/Goods_BaseManager.h"
#include "catalogues/GuanQiaCatalogue.h"
#include "catalogues/Hero_BaseManager.h"
#include "catalogues/Skill_BaseManager.h"
#include "catalogues/Table.h"

namespace {

std::vector<std::string_view> Keys(std::string_view table) {
    for (const TableBase* each : TableBase::All())
        if (each->Name() == table) return each->Keys();
    return {};
}

template <class LookUp>
void All(benchmark::State& state, std::string_view table, LookUp lookUp) {
    const auto keys = Keys(table);
    size_t next = 0;
    for (auto _ : state) benchmark::DoNotOptimize(lookUp(keys[next++ % keys.size()]));
}

void Goods(benchmark::State& state) {
    All(state, "goods", [](auto name) { return Goods_BaseManager::CreateGoodsBaseByName_base(name); });
}
BENCHMARK(Goods);
void Heroes(benchmark::State& state) {
    All(state, "heroes", [](auto name) { return Hero_BaseManager::CreateHero_BaseByXiuZheng(name); });
}
BENCHMARK(Heroes);
void Passives(benchmark::State& state) {
    All(state, "passives", [](auto name) { return Skill_BaseManager::CreateSkill_BeiDongByName(name, 5); });
}
BENCHMARK(Passives);
void Actives(benchmark::State& state) {
    All(state, "active", [](auto name) { return Skill_BaseManager::CreateSkill_ZhuDongByName(name, 5); });
}
BENCHMARK(Actives);
void Encounters(benchmark::State& state) {  // with some ten enemies and drops each
    All(state, "encounters", [](auto name) { return GuanQiaCatalogue::CreateGuanQiaByName(name, 0); });
}
BENCHMARK(Encounters);

}  // namespace
