// Where a game begins: the player chooses who the main character is. The same screen gives an existing one another
// life.
#pragma once

#include "ui/framework/widgets/comButton_withSelect.h"
#include "ui/framework/widgets/comScrollText.h"

class Panel_Main_Create : public BaseMonoBehaviour {
public:
    void OnCreate() override;
    // isZhuanZhi: the main character there is becomes somebody else, on the same side.
    void LoadUserCreate(std::function<void()> callback, bool isZhuanZhi);

private:
    void LoadZhongZuSelectCtr();
    void LoadZhiYeSelectCtr();
    void LoadImgShow();
    void LoadMessageShow();
    void LoadBtn();
    // A choice, and what follows from it.
    void Choose(std::string& choice, const std::string& value);
    void SetName(const std::string& name);
    void ShowPreview();
    void Create();
    std::string GetRefusal() const;  // why nobody can be created yet; the empty text when all is chosen

    std::string GetHeroFace() const { return GetHeroFace(currZhongZu, currZhiYe, currXingBie); }
    static std::string GetHeroFace(const std::string& race, const std::string& profession,
                                   std::string_view sex);  // empty without one
    std::string GetHeroModelName() const;

    Child<comButton_withSelect3> class_zhenying{this, "comButton_withSelect3_zhenying"};
    Child<comButton_withSelect3> class_zhongzu{this, "comButton_withSelect3_zhongzu"};
    Child<comButton_withSelect3> class_zhiye{this, "comButton_withSelect3_zhiye"};
    Child<comButton_withSelect3> class_xingbie{this, "comButton_withSelect3_xingbie"};
    Child<Label> text_btn_heroName{this, "Image_heroName/comText"};
    Child<Button> btn_heroName{this, "Image_heroName"};
    Child<Button> btn_suiji{this, "comButton_heroNameSuiJi"};
    Child<Image> img_showZhenYing{this, "Image_zhenying/Image"};
    Child<Button> img_showHeroModel{this, "Image_model"};
    Child<Image> img_heroFace{this, "Image_model/Image"};
    Child<Image> img_scene{this, "Canvas/com_background_content/Image_scene"};
    Child<Image> img_zhenying{this, "comButton_withSelect3_zhenying/Image_btn/Image"};
    Child<Image> img_zhongzu{this, "comButton_withSelect3_zhongzu/Image_btn/Image"};
    Child<Image> img_zhiye{this, "comButton_withSelect3_zhiye/Image_btn/Image"};
    Child<Image> img_xingbie{this, "comButton_withSelect3_xingbie/Image_btn/Image"};
    Child<Button> btn_create{this, "Image_btn_create"};
    Child<comScrollText> text_showMsg{this, "comScrollText_withborder/comScrollText"};
    Child<Button> btn_close{this, kClose};

    bool isZhuanZhi = false;
    std::function<void()> callback;
    std::string currZhenYing, currZhongZu, currZhiYe, currXingBie, currZhuJueName;
};
