// What happens after a while of game time: hits that fly, talents, the leaving of the fallen.
#pragma once

#include <algorithm>
#include <cstdint>
#include <functional>
#include <vector>

// A unit by its place and life, in place of a pointer: the next one in the same place has another life.
struct UnitId {
    uint16_t place = 0, life = 0;
    bool operator==(const UnitId&) const = default;
    explicit operator bool() const { return life != 0; }  // false: nobody
};

class Tasks {
public:
    using Task = std::function<void()>;

    void Add(int dueTick, Task task) {
        tasks.push_back({dueTick, ++count, std::move(task)});
        std::ranges::push_heap(tasks, Later);
    }
    // The next one that is due, in the order of due ticks and then of coming.
    bool Next(int tick, Task& task) {
        if (tasks.empty() || tasks.front().due > tick) return false;
        std::ranges::pop_heap(tasks, Later);
        task = std::move(tasks.back().task);
        tasks.pop_back();
        return true;
    }
    void Clear() { tasks.clear(); }

private:
    struct Entry {
        int due;
        uint32_t order;
        Task task;
    };
    static bool Later(const Entry& a, const Entry& b) { return a.due != b.due ? a.due > b.due : a.order > b.order; }

    std::vector<Entry> tasks;  // a heap
    uint32_t count = 0;
};
