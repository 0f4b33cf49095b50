#include "ui/framework/bench/comGongZuoTai.h"

#include <algorithm>

#include "core/Numbers.h"
#include "model/Goods.h"
#include "ui/framework/cells/one_goodsshow_prefab.h"
#include "ui/framework/widgets/Moments.h"

namespace {

const Register<comGongZuoTai> registered;

// "Img_Goods/长剑" in another folder. What has a path of its own has no picture there.
std::string PictureIn(std::string_view folder, const Goods& gObj) {
    constexpr std::string_view kGoods = "Img_Goods/";
    const std::string path = one_goodsshow_prefab::GetPicture(gObj);
    return path.starts_with(kGoods) ? Str(folder, path.substr(kGoods.size())) : path;
}

}  // namespace

void comGongZuoTai::LoadPiece(const Ref<Goods>& gObj, const std::string& tag, float made) {
    img_plan->SetPicture(gObj && made < 1 ? PictureIn("Plan/", *gObj) : "");
    img_goods->SetPicture(gObj && made > 0 ? PictureIn("Piece/", *gObj) : "");
    const float height = piece->GetBox().height;
    Box box = img_goods->GetObject().GetBox();
    box.height = height;
    img_goods->GetObject().SetBox(box);
    box = tran_made->GetBox();
    box.height = height * std::clamp(made, 0.f, 1.f);
    tran_made->SetBox(box);
    if (Object* choose = GetObject().Find("choose")) choose->SetActive(!gObj);
    tran_tag->SetActive(!tag.empty());
    text_tag->SetText(tag);
}

void comGongZuoTai::Extend(float by) {
    Object& whole = *GetObject().Parent();
    Box box = whole.GetBox();
    if (ownHeight == 0) ownHeight = box.height;
    box.height = ownHeight + by;
    whole.SetBox(box);
}

void comGongZuoTai::Strike() {
    if (Object* tool = GetObject().Find("tool")) Moments::Strike(*tool, *piece);
    else Moments::Sparks(*piece);
}
