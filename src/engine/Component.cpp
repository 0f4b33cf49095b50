#include "engine/Component.h"

#include <cxxabi.h>

#include <algorithm>
#include <cstdlib>
#include <unordered_map>

#include "engine/ParseNumber.h"
#include "engine/Utf8.h"

Component::~Component() = default;

namespace {
// Built while the program starts, before main() and in no fixed order.
std::unordered_map<std::string_view, std::unique_ptr<ComponentType>>& Types() {
    static std::unordered_map<std::string_view, std::unique_ptr<ComponentType>> types;
    return types;
}
}  // namespace

const ComponentType* ComponentType::Find(std::string_view name) {
    const auto found = Types().find(name);
    return found == Types().end() ? nullptr : found->second.get();
}

std::string ComponentType::NameOf(const std::type_info& type) {
    int status = 0;
    const std::unique_ptr<char, void (*)(void*)> name(abi::__cxa_demangle(type.name(), nullptr, nullptr, &status),
                                                      std::free);
    const std::string whole = name ? name.get() : type.name();
    const size_t scope = whole.rfind("::");
    return scope == std::string::npos ? whole : whole.substr(scope + 2);
}

namespace component_detail {

ComponentType& Enter(ComponentType type) {
    auto entry = std::make_unique<ComponentType>(std::move(type));
    ComponentType& entered = *entry;
    Types()[entered.name] = std::move(entry);
    return entered;
}

bool Parse(std::string_view text, int& value) { return ParseNumber(text, value); }
bool Parse(std::string_view text, float& value) { return ParseNumber(text, value); }
bool Parse(std::string_view text, double& value) { return ParseNumber(text, value); }
bool Parse(std::string_view text, Color& value) { return ParseColor(text, value); }
bool Parse(std::string_view text, std::string& value) { return value = text, true; }

namespace {
template <class Enum, size_t Count>
bool ParseName(std::string_view text, const std::string_view (&names)[Count], Enum& value) {
    const auto found = std::ranges::find(names, text);
    if (found != std::end(names)) value = Enum(found - std::begin(names));
    return found != std::end(names);
}
}  // namespace

bool Parse(std::string_view text, Box::Align& value) {
    return ParseName(text, {"stretch", "start", "center", "end"}, value);
}

bool Parse(std::string_view text, Box::Flow& value) {
    return ParseName(text, {"free", "column", "row", "grid"}, value);
}

bool Parse(std::string_view text, bool& value) {
    value = text == "1";
    return text == "1" || text == "0";
}

bool Parse(std::string_view text, std::vector<std::string>& value) {
    value.clear();
    while (!text.empty()) value.emplace_back(TakeUntil(',', text));
    return true;
}

}  // namespace component_detail
