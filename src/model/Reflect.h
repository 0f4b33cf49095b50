// Walks the members of any record with their names, so that nothing lists a record's fields a second time.
// Include it in .cpp files only: it is the one heavy header of the model.
#pragma once

#include <boost/pfr.hpp>
#include <string_view>
#include <tuple>
#include <type_traits>

namespace reflect_detail {

template <class T>
struct Holder {
    T value;
};
// Never defined: only the addresses of its members are named.
#pragma GCC diagnostic push
#if defined(__clang__)
#pragma GCC diagnostic ignored "-Wundefined-var-template"
#endif
template <class T>
extern const Holder<T> sample;

template <class Member>
struct Address {
    const Member* member;
};

template <auto>
consteval std::string_view Signature() {
    return __PRETTY_FUNCTION__;
}

// The compiler's signature of a function that takes the member's address ends in the member's name:
// "…Goods::GName)}; …" (g++) or "…value.GName}]" (clang++).
template <auto address>
consteval std::string_view NameOf() {
    std::string_view text = Signature<address>();
    text = text.substr(0, text.rfind('}'));
    if (text.ends_with(')')) text.remove_suffix(1);
    return text.substr(text.find_last_of(":.") + 1);
}

template <class T, size_t Index>
consteval std::string_view MemberName() {
    constexpr auto& member = boost::pfr::get<Index>(sample<T>.value);
    return NameOf<Address<std::remove_cvref_t<decltype(member)>>{&member}>();
}
#pragma GCC diagnostic pop

}  // namespace reflect_detail

// Calls visit(name, member) for each member of the record, in the order of their declaration.
template <class Record, class Visitor>
void ForEachField(Record& record, Visitor&& visit) {
    using T = std::remove_const_t<Record>;
    [&]<size_t... Index>(std::index_sequence<Index...>) {
        (visit(reflect_detail::MemberName<T, Index>(), boost::pfr::get<Index>(record)), ...);
    }
    (std::make_index_sequence<boost::pfr::tuple_size_v<T>>());
}
