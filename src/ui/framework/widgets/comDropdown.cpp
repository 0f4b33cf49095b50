#include "ui/framework/widgets/comDropdown.h"

#include <algorithm>

const auto registered = Register<comDropdown>().Value("options", &comDropdown::list_option);

void comDropdown::OnCreate() {
    if (!list_option.empty()) LoadDropdownList(std::vector<Text>(list_option.begin(), list_option.end()));
}

void comDropdown::LoadDropdownList(const List<Text>& list_val,
                                   std::function<void(const std::string&)> callBackOnSelect) {
    d->SetHandler(nullptr);
    d->SetOptions({list_val.begin(), list_val.end()});
    const auto first = std::ranges::find_if(list_val, [](const Text& text) { return !text.empty(); });
    if (first != list_val.end()) SetCurrDropdownValue(*first);
    if (callBackOnSelect)
        d->SetHandler([this, callback = std::move(callBackOnSelect)](int) { callback(GetCurrDropdownValue()); });
}

void comDropdown::SetCurrDropdownValue(const std::string& currVal) {
    const auto& options = d->Options();
    for (size_t i = options.size(); i-- > 0;)
        if (options[i] == currVal) return d->Choose(int(i));
}

std::string comDropdown::GetCurrDropdownValue() { return d->Chosen() < 0 ? "" : d->Options()[size_t(d->Chosen())]; }
