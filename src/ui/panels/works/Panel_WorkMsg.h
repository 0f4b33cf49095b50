// A work in full, and what can be done with it: taken, handed in, given up, or looked for.
#pragma once

#include "ui/panels/works/WorkPanel.h"

class Panel_WorkMsg : public WorkPanel {
public:
    // With a hand-in action it can only be handed in; the action gets what came into the bag.
    void LoadWorkMsg(const Ref<Work>& wObj,
                     const std::function<void(const List<Ref<GoodsMoveModel>>&)>& callback_tijiao = {});

private:
    void DoJieShou(const Ref<Work>& work);
    void DoTiJiao(const Ref<Work>& work, const std::function<void(const List<Ref<GoodsMoveModel>>&)>& callback);

    Child<Button> btn_dingwei{this, "comButton_dingwei"};
    Child<Button> btn_dingweiandmove{this, "comButton_dingweiandmove"};
    Child<Button> btn_fangqi{this, "comButton_fangqi"};
    Child<Button> btn_tijiao{this, "comButton_tijiao"};
    Child<Button> btn_jieshou{this, "comButton_jieshou"};
};
