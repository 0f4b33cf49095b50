// The places that the super hearthstone remembers.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"

// Changes of a slot go through AskForChange, where an empty region clears the slot; LoadDiDian
// then shows the new state.
class Panel_ChaoJiLuShi : public BaseMonoBehaviour {
public:
    void LoadChaoJiLuShi();

private:
    void LoadDiDian();
    void AskForChange(const std::string& question, int index, const Text& region);
    void DoChuanSong(const Text& region);

    Child<Object> tran_content{this, "Scroll View/Viewport/Content"};
};
