// The vocabulary that every record is written in.
#pragma once

#include <algorithm>
#include <compare>
#include <concepts>
#include <initializer_list>
#include <memory>
#include <stdexcept>
#include <string>
#include <string_view>
#include <typeinfo>
#include <utility>
#include <vector>

// A std::string that also remembers whether it was ever set: the save files say null where it was not.
// Rules treat a never-set text as an empty one and do not ask.
class Text : public std::string {
public:
    Text() = default;
    template <class T>
    requires(!std::same_as<std::remove_cvref_t<T>, Text> && std::constructible_from<std::string, T&&>) Text(T&& text)
        : std::string(std::forward<T>(text)), set(true) {}  // NOLINT: a text is written as a literal

    bool IsNull() const { return !set && empty(); }

private:
    bool set = false;
};

// A std::vector that also remembers whether it was ever set.
template <class T>
class List : public std::vector<T> {
public:
    List() = default;
    List(std::initializer_list<T> items) : std::vector<T>(items), set(true) {}
    List(std::vector<T> items) : std::vector<T>(std::move(items)), set(true) {}  // NOLINT

    static List Empty() { return List(std::vector<T>()); }  // set, with nothing in it: List{} was never set

    bool IsNull() const { return !set && this->empty(); }

    template <class Other>
    bool Contains(const Other& item) const {
        return std::find(this->begin(), this->end(), item) != this->end();
    }

    // Of records, by a member: list.Find(&Goods::GId, id) is the first whose GId it is, or null.
    template <class Member, class Value>
    T Find(Member member, const Value& value) const {
        for (const T& record : *this)
            if ((*record).*member == value) return record;
        return T();
    }
    template <class Member, class Value>
    bool Contains(Member member, const Value& value) const {
        return bool(Find(member, value));
    }
    template <class Member, class Value>
    size_t Erase(Member member, const Value& value) {  // all of them; how many they were
        return std::erase_if(*this, [&](const T& record) { return (*record).*member == value; });
    }

private:
    bool set = false;
};

// A shared record. Look-ups hand out the live entry; callers change it and save its list.
// Using a null one raises an error, which ends the handler that did it.
template <class T>
class Ref {
public:
    Ref() = default;
    Ref(std::nullptr_t) {}  // NOLINT
    explicit Ref(std::shared_ptr<T> record) : record(std::move(record)) {}

    T& operator*() const { return *Get(); }
    T* operator->() const { return Get(); }
    explicit operator bool() const { return record != nullptr; }
    bool operator==(const Ref&) const = default;  // the same record, not an equal one

private:
    T* Get() const {
        if (!record) throw std::logic_error(std::string("a null record was used: ") + typeid(T).name());
        return record.get();
    }
    std::shared_ptr<T> record;
};

// New<DaoJiShi>({.DType = "刷新", .DKey = "炉石CD", .DMinutes = 10})
template <class T>
Ref<T> New(T record = {}) {
    return Ref<T>(std::make_shared<T>(std::move(record)));
}

// A small dictionary that keeps the order in which its keys were first set. Menus, attributes and registries are
// walked in that order.
template <class Value>
class OrderedMap {
public:
    using Entry = std::pair<std::string, Value>;

    OrderedMap() = default;
    OrderedMap(std::initializer_list<Entry> entries) : entries(entries) {}

    Value& operator[](std::string_view key) {
        if (Value* value = Find(key)) return *value;
        return entries.emplace_back(key, Value()).second;
    }
    Value* Find(std::string_view key) {
        for (Entry& entry : entries)
            if (entry.first == key) return &entry.second;
        return nullptr;
    }
    const Value* Find(std::string_view key) const { return const_cast<OrderedMap*>(this)->Find(key); }
    bool Contains(std::string_view key) const { return Find(key) != nullptr; }
    void Erase(std::string_view key) {
        std::erase_if(entries, [&](const Entry& entry) { return entry.first == key; });
    }
    void Clear() { entries.clear(); }
    size_t size() const { return entries.size(); }
    bool empty() const { return entries.empty(); }
    auto begin() { return entries.begin(); }
    auto end() { return entries.end(); }
    auto begin() const { return entries.begin(); }
    auto end() const { return entries.end(); }

private:
    std::vector<Entry> entries;
};
