// A choice that unfolds below its caption. Its child "Label" shows the choice; the list is a layout of its own, whose
// "List/Viewport/Content" takes the rows and whose own area closes it.
#pragma once

#include <functional>
#include <string>
#include <vector>

#include "engine/Component.h"

class Dropdown : public Component {
public:
    void SetOptions(std::vector<std::string> newOptions);  // chooses the first, without calling the handler
    const std::vector<std::string>& Options() const { return options; }

    int Chosen() const { return chosen; }  // -1: there are no options
    void Choose(int option);               // calls the handler when this changes it
    void SetHandler(std::function<void(int)> newHandler) { handler = std::move(newHandler); }

    bool IsSolid(Pointer) const override { return true; }
    bool TakesTaps() const override { return true; }
    void OnTap(Pointer) override { Unfold(); }
    void OnHide() override { Fold(); }

    // Set by layout files.
    std::string list = "dropdown_list", row = "dropdown_row";
    std::string sound;  // of a choice, when what it does has no sound of its own

private:
    void Unfold();
    void Fold();
    void ShowChoice();

    std::vector<std::string> options;
    int chosen = -1;
    std::function<void(int)> handler;
    Handle<Object> unfolded;
};
