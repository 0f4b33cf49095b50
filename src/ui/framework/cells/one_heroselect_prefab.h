// A row that asks for a hero: the portrait opens a picker, the text tells who was picked.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"

class one_heroselect_prefab : public BaseMonoBehaviour {
public:
    void LoadHeroSelectForSingel(const Ref<Hero>& hObj = {});
    // A choice takes the row away.
    void LoadHeroSelectForRecord(const Ref<Hero>& hObj, std::function<void(const Ref<Hero>&)> onSelect,
                                 std::function<void()> onFace);
    std::string GetHeroShowMsg(const Hero& hObj);

private:
    void Show(const Ref<Hero>& hObj);

    Child<Button> btn_heroFace{this, "Image_heroContent"};
    Child<Image> img_heroFace{this, "Image_heroContent/Image_heroFace"};
    Child<Label> text_showHeroName{this, "Image_showName/comText"};
    Child<Label> text_showHeroMsg{this, "Image_showMsg/comText"};
    Child<Object> tran_zizhi{this, "Image_zizhi"};
    Child<Button> tran_select{this, "Image_select"};
};
