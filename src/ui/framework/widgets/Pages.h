// A list in pages: rows, a pager below them and filters above.
//
//     Pages<Ref<Hero>> pages{this};  // in the panel's class
//
//     pages.Filter(*class_sort, races, [](const Ref<Hero>& hero, const Text& race) { return hero->HSort == race; });
//     pages.Load(heroes, "Prefabs/Main/one_heroselect_prefab", [](Object& row, const Ref<Hero>& hero) { … });
//
// A new choice in a filter leads to the first page. What changed in the records themselves is shown where the player
// is: pages.Show(kSamePage).
#pragma once

#include <algorithm>
#include <map>
#include <optional>

#include "engine/ScrollView.h"
#include "ui/framework/widgets/comButtonGroup.h"
#include "ui/framework/widgets/comButton_withSelect.h"
#include "ui/framework/widgets/comToggle.h"
#include "ui/framework/widgets/com_FenYe_prefab.h"

enum PageToShow { kFirstPage, kSamePage };  // the same one as long as it exists

template <class T>
class Pages {
public:
    using Fits = std::function<bool(const T& item, const Text& choice)>;
    using Heard = std::function<void(const Text& choice)>;
    static constexpr const char* kAll = "全部";  // the choice that every item fits

    // A panel with several lists names the parts of each.
    explicit Pages(BaseMonoBehaviour* owner, const char* rows = "Scroll View", const char* pager = "com_FenYe_prefab")
        : rows(owner, rows), pager(owner, pager) {}

    // --- Filters, to be loaded before the list ---
    // `heard` is told of a new choice before the list shows it: when other filters depend on this one.
    void Filter(comButton_withSelect& picker, const List<Text>& choices, Fits fits, const Text& chosen = kAll,
                Heard heard = {}) {
        picker.LoadButtonGroup(choices, Enter(picker, std::move(fits), chosen, std::move(heard)), chosen);
    }
    void Filter(comToggle& toggles, Fits fits, const Text& chosen = kAll, Heard heard = {}) {
        const auto choose = Enter(toggles, std::move(fits), chosen, std::move(heard));
        toggles.LoadToggleGroup_DanXuan(chosen, [choose, &choice = filters[&toggles]](const std::string& value) {
            if (value != choice.value) choose(value);  // loading them switches the chosen one on
        });
    }
    void Filter(comButtonGroup& tabs, Fits fits, const Text& chosen = kAll, Heard heard = {}) {
        tabs.LoadButtonGroup(Enter(tabs, std::move(fits), chosen, std::move(heard)));
        tabs.SetBtnActive(chosen);
    }

    // --- What else decides about the list; each may stay unset ---
    std::function<bool(const T&)> only;               // for filters that are no widgets: a keyword, a switch
    std::function<bool(const T&, const T&)> before;   // the order
    std::function<void(const List<T>& listed)> then;  // after it was shown, with the items of all pages
    std::string none = "这里什么也没有";              // what an empty list says
    std::string noneFits = "没有符合条件的";          // and one that is empty by its filters
    PageToShow afterChoice = kFirstPage;              // in a filter
    std::optional<YinXiao> choiceSound = YinXiao::翻书重;

    // --- The list ---
    void Load(List<T> items, std::string_view cell, std::function<void(Object&, const T&)> fill,
              PageToShow page = kFirstPage) {
        Load([items = std::move(items)] { return items; }, cell, std::move(fill), page);
    }
    // For a list that changes while it is shown: `items` is asked each time.
    void Load(std::function<List<T>()> items, std::string_view cell, std::function<void(Object&, const T&)> fill,
              PageToShow page = kFirstPage) {
        getItems = std::move(items);
        prefab = cell;
        fillCell = std::move(fill);
        Show(page);
    }
    void Show(PageToShow page = kFirstPage) {
        const List<T> items = getItems();
        List<T> listed = List<T>::Empty();
        std::ranges::copy_if(items, std::back_inserter(listed), [this](const T& item) { return IsListed(item); });
        if (before) std::ranges::stable_sort(listed, before);
        const std::string silence = items.empty() ? none : noneFits;
        rows->GetObject().template Get<Label>("comText_none").SetText(listed.empty() ? silence : "");
        if (page == kFirstPage) shownPage = -1;
        pager->LoadFenYeMessage<T>(
            listed, [this](const List<T>& shown) { ShowRows(shown); }, page == kFirstPage);
        if (then) then(listed);
    }

private:
    struct Choice {
        Text value;
        Fits fits;
    };

    std::function<void(const std::string&)> Enter(const Component& widget, Fits fits, const Text& chosen, Heard heard) {
        Choice& choice = filters[&widget] = {chosen, std::move(fits)};
        return [this, &choice, heard = std::move(heard)](const std::string& value) {
            if (choiceSound) AudioManager::PlayYinXiao(*choiceSound);
            choice.value = value;
            if (heard) heard(value);
            Show(afterChoice);
        };
    }
    bool IsListed(const T& item) const {
        return (!only || only(item)) && std::ranges::all_of(filters, [&](const auto& entry) {
                   const Choice& choice = entry.second;
                   return choice.value == kAll || choice.fits(item, choice.value);
               });
    }
    void ShowRows(const List<T>& shown) {
        if (pager->CurrIndex() != shownPage) rows->SetPosition(0);
        shownPage = pager->CurrIndex();
        rows->isPart = pager->Count() > 1;
        BaseMonoBehaviour::FillList(rows->GetObject().Child("Viewport/Content"), prefab, shown, fillCell);
    }

    Child<ScrollView> rows;
    Child<com_FenYe_prefab> pager;
    std::map<const Component*, Choice> filters;
    std::function<List<T>()> getItems;
    std::string prefab;
    std::function<void(Object&, const T&)> fillCell;
    int shownPage = -1;
};
