// The main hero's aptitudes with what the relic adds, and the free points that the player spreads over them.
#pragma once

#include <array>

#include "ui/framework/BaseMonoBehaviour.h"

class Image_zizhiSet : public BaseMonoBehaviour {
public:
    void OnCreate() override;
    void LoadZiZhiSet();  // as it was saved

    // What so many active fragments give, in hundredths of an aptitude.
    static constexpr int kForAll = 30;  // so many raise all four
    static int GetJiaCheng(int fragments) { return std::min(fragments, kForAll); }
    static int GetZiYouDian(int fragments) { return 2 * std::max(0, fragments - kForAll); }

private:
    void Show();
    void Change(size_t which, int by);
    void Save();
    int GetLeft() const;
    bool IsSaved() const;

    std::array<int, 4> spread = {};  // life, mana, attack, defence
    int fragments = 0;

    Child<Image> img_heroFace{this, "Image_hero"};
    Child<Label> text_showMsg{this, "comText_msg"};
    Child<Label> text_showZiZhiDian{this, "comText_zizhidian"};
    Child<Button> btn_save{this, "comButton_save"};
};
