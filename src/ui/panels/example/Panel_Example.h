// The pattern for new screens: a layout file, a class that fills it, and a script that plays it
// (tests/play/scenes/Example.pilot). What is bought is an Action, and what shows the player's gold follows it.
#pragma once

#include "engine/Dropdown.h"
#include "engine/InputField.h"
#include "engine/Slider.h"
#include "engine/Toggle.h"
#include "ui/framework/Shows.h"
#include "ui/framework/widgets/Pages.h"

// A company prepares for its journey.
class Panel_Example : public BaseMonoBehaviour {
public:
    void OnCreate() override;

private:
    struct Ware {
        Text name, kind;
        int price = 5;
    };

    void LoadWares();
    Action Buy(const Ware& ware);
    void ShowPlan();

    Child<InputField> company{this, "plan/company"};
    Child<Dropdown> goal{this, "plan/goal"};
    Child<Label> days{this, "plan/days"};
    Child<Slider> rations{this, "plan/rations"};
    Child<Toggle> night{this, "plan/night"};
    Child<Toggle> scout{this, "plan/scout"};
    Child<comButton_withSelect2> kind{this, "kind"};
    Pages<Ware> wares{this};
    Child<Label> note{this, "note"};
    Child<Button> start{this, "start"};

    List<Text> packed;
    Shows<&CunDang::currUserObj> purse{this, [this] {
                                           wares.Show(kSamePage);
                                           ShowPlan();
                                       }};
};
