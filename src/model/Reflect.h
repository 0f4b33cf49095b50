// Walks the members of any record with their names, so that nothing lists a record's fields a second time.
// Include it in .cpp files only: it is the one heavy header of the model.
#pragma once

#include <array>
#include <string_view>
#include <type_traits>
#include <utility>

namespace reflect_detail {

// Stands for a value of any type. A record can be written as {Any(), Any(), …} with as many as it has members.
struct Any {
    template <class T>
    operator T() const;  // NOLINT: never defined, only named
};
template <class Record, size_t... Index>
consteval bool Takes(std::index_sequence<Index...>) {
    return requires { Record{(void(Index), Any())...}; };
}
// How many members there are: at least `least` and fewer than `beyond`.
template <class Record, size_t least = 0, size_t beyond = 100>
consteval size_t Count() {
    constexpr size_t middle = (least + beyond) / 2;
    if constexpr (middle == least) return least;
    else if constexpr (Takes<Record>(std::make_index_sequence<middle>())) return Count<Record, middle, beyond>();
    else return Count<Record, least, middle>();
}

// Calls call(member, member, …). The language takes a record apart only into a written number of names, so there is a
// line for each number of members; TEN makes ten lines, behind the names that all of them begin with.
template <class Record, class Call>
constexpr auto Apart(Record& record, Call&& call) {
    constexpr size_t count = Count<std::remove_const_t<Record>>();
#define LINE(number, ...)              \
    if constexpr (count == (number)) { \
        auto& [__VA_ARGS__] = record;  \
        return call(__VA_ARGS__);      \
    }
#define TEN(tens, ...)                                             \
    LINE(tens + 1, __VA_ARGS__ z0)                                 \
    LINE(tens + 2, __VA_ARGS__ z0, z1)                             \
    LINE(tens + 3, __VA_ARGS__ z0, z1, z2)                         \
    LINE(tens + 4, __VA_ARGS__ z0, z1, z2, z3)                     \
    LINE(tens + 5, __VA_ARGS__ z0, z1, z2, z3, z4)                 \
    LINE(tens + 6, __VA_ARGS__ z0, z1, z2, z3, z4, z5)             \
    LINE(tens + 7, __VA_ARGS__ z0, z1, z2, z3, z4, z5, z6)         \
    LINE(tens + 8, __VA_ARGS__ z0, z1, z2, z3, z4, z5, z6, z7)     \
    LINE(tens + 9, __VA_ARGS__ z0, z1, z2, z3, z4, z5, z6, z7, z8) \
    LINE(tens + 10, __VA_ARGS__ z0, z1, z2, z3, z4, z5, z6, z7, z8, z9)
#define NAMES(x) x##0, x##1, x##2, x##3, x##4, x##5, x##6, x##7, x##8, x##9
    TEN(0)
    TEN(10, NAMES(a), )
    TEN(20, NAMES(a), NAMES(b), )
    TEN(30, NAMES(a), NAMES(b), NAMES(c), )
    TEN(40, NAMES(a), NAMES(b), NAMES(c), NAMES(d), )
    TEN(50, NAMES(a), NAMES(b), NAMES(c), NAMES(d), NAMES(e), )
    TEN(60, NAMES(a), NAMES(b), NAMES(c), NAMES(d), NAMES(e), NAMES(f), )
    TEN(70, NAMES(a), NAMES(b), NAMES(c), NAMES(d), NAMES(e), NAMES(f), NAMES(g), )
    TEN(80, NAMES(a), NAMES(b), NAMES(c), NAMES(d), NAMES(e), NAMES(f), NAMES(g), NAMES(h), )
#undef NAMES
#undef TEN
#undef LINE
    static_assert(0 < count && count <= 90, "more members than there are lines for");
}

// Never defined: only the addresses of its members are named.
template <class Record>
struct Holder {
    Record value;
};
#pragma GCC diagnostic push
#if defined(__clang__)
#pragma GCC diagnostic ignored "-Wundefined-var-template"
#endif
template <class Record>
extern const Holder<Record> sample;

template <class Record>
consteval auto Addresses() {
    return Apart(sample<Record>.value,
                 [](const auto&... members) { return std::array<const void*, sizeof...(members)>{&members...}; });
}
#pragma GCC diagnostic pop

// The compiler's signature of this function holds the addresses as "(& sample<Goods>.….Goods::GName)" (g++) or
// "&sample.value.GName" (clang++).
template <auto addresses>
constexpr std::string_view Signature() {
    return __PRETTY_FUNCTION__;
}
// Takes the next member's name off the signature.
constexpr std::string_view NextName(std::string_view& signature) {
    signature.remove_prefix(signature.find('&') + 1);
    std::string_view name = signature.substr(0, signature.find_first_of("),"));
    name.remove_prefix(name.find_last_of(":.") + 1);
    return name.substr(0, name.find('}'));
}

struct Spelled {
    int first;
    std::string_view last;
};
consteval bool IsSpelledAsExpected() {
    std::string_view signature = Signature<Addresses<Spelled>()>();
    return NextName(signature) == "first" && NextName(signature) == "last";
}
static_assert(IsSpelledAsExpected(), "this compiler would save under other keys");

}  // namespace reflect_detail

// Calls visit(name, member) for each member of the record, in the order of their declaration.
template <class Record, class Visitor>
void ForEachField(Record& record, Visitor&& visit) {
    using namespace reflect_detail;
    std::string_view signature = Signature<Addresses<std::remove_const_t<Record>>()>();
    Apart(record, [&](auto&... members) { (visit(NextName(signature), members), ...); });
}
