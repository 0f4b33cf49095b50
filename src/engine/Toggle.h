// A switch that shows its child "Checkmark" while it is on.
#pragma once

#include <functional>
#include <string>

#include "engine/Component.h"

class ToggleGroup;

class Toggle : public Component {
public:
    bool IsOn() const { return on; }
    void SetOn(bool state);  // calls the handler when this changes it

    void SetHandler(std::function<void(bool)> newHandler) { handler = std::move(newHandler); }
    // At most one toggle of a group is on, and a tap does not turn that one off. Null: no group.
    void SetGroup(ToggleGroup* newGroup);

    std::string sound;  // of a tap

    void OnCreate() override { ShowMark(); }
    bool IsSolid(Pointer) const override { return true; }
    bool TakesTaps() const override { return true; }
    void OnTap(Pointer) override;

private:
    void ShowMark();

    bool on = false;
    double tapped = -1;  // a real time, in seconds
    std::function<void(bool)> handler;
    Handle<Component> group;
};

class ToggleGroup : public Component {
private:
    friend class Toggle;
    std::vector<Handle<Component>> toggles;
};
