// A target where it stands in the region: its body, its own picture on the front, its name under the feet, and marks.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"

class one_mubiao_prefab : public BaseMonoBehaviour {
public:
    static std::string_view BodyOfFind(std::string_view name);  // what it lies in: "places/body/…"

    // Pictures of what lies about in a region: in towns what its people uses, elsewhere what grows there.
    static std::vector<std::string> ThingsOf(const QuYu& region);

    // How much smaller than drawn it must be to get no higher than this.
    static float ScaleFor(const QuYuMuBiao& target, float room);

    // Its feet come to stand on this point of the street.
    void LoadMuBiao(const QuYuMuBiao& target, const std::string& name, Vec2 foot, float scale);
    void ShowMark(const char* mark);  // a picture, or the empty path
    const std::string& Mark() { return img_mark->PicturePath(); }
    void ShowFuWu(const std::string& fuWu);  // a service that somebody offers, or nothing
    // What lies about beside it, with its middle so far from the target's; below 0: on the left.
    void ShowBeside(const std::string& picture, float away, float scale);
    float HalfWidth() const { return halfWidth; }  // of what is seen above the name

private:
    float halfWidth = 0;
    Color light;  // of the land: on all but people and signs

    float LoadBody(const QuYuMuBiao& target, float scale);  // how high it stands

    Child<Image> img_guang{this, "Image_guang"};  // from its windows and lamps at night
    Child<Image> img_zuo{this, "Image_zuo"};      // what lies about on the left of it, and on the right
    Child<Image> img_you{this, "Image_you"};
    Child<Image> img_yan{this, "Image_yan"};  // from its chimney
    Child<Image> img_huo{this, "Image_huo"};  // beside it
    Child<Image> img_hou{this, "Image_hou"};  // its own picture, where it looks out from behind its body
    Child<Image> img_body{this, "Image_body"};
    Child<Image> img_fengche{this, "Image_fengche"};  // a mill's sails
    Child<Image> img_qian{this, "Image_qian"};        // its own picture in front
    Child<Image> img_ren{this, "Image_ren"};          // people, who need no body
    Child<Object> tran_name{this, "tran_name"};
    Child<Label> text_name{this, "tran_name/comText"};
    Child<Object> tran_jibie{this, "Image_jibie"};
    Child<Image> img_mark{this, "Image_mark"};
    Child<Object> tran_fuwu{this, "Image_fuwu"};
};
