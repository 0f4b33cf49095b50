#include "ui/framework/bench/comGongZuoTai.h"

#include <cmath>
#include <numbers>

#include "core/Numbers.h"
#include "engine/Stage.h"
#include "engine/Tween.h"
#include "model/Goods.h"
#include "ui/framework/cells/one_goodsshow_prefab.h"

namespace {

const Register<comGongZuoTai> registered;

// "Img_Goods/长剑" in another folder. What has a path of its own has no picture there.
std::string PictureIn(std::string_view folder, const Goods& gObj) {
    constexpr std::string_view kGoods = "Img_Goods/";
    const std::string path = one_goodsshow_prefab::GetPicture(gObj);
    return path.starts_with(kGoods) ? Str(folder, path.substr(kGoods.size())) : path;
}

// Something that is seen for a moment, at a place of the screen, above all that the panel shows.
Object& AddLight(Object& over, std::string_view picture, Vec2 middle, Vec2 size) {
    Object* canvas = &over;
    while (canvas->Name() != "Canvas" && canvas->Parent()) canvas = canvas->Parent();
    Object& light = canvas->AddChild("");
    Image& image = light.Add<Image>();
    image.SetPicture(std::string(picture));
    image.solid = false;
    const Vec2 place = Stage::ToLocal(*canvas, Stage::ToScreen(over, middle));
    Box box;
    box.left = place.x - size.x / 2;
    box.top = place.y - size.y / 2;
    box.width = size.x;
    box.height = size.y;
    light.SetBox(box);
    return light;
}

void FadeAway(Object& light, float after, float seconds) {
    Tween(light).Wait(after).FadeTo(0, seconds).Then([&light] { light.Destroy(); }).Start();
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

void comGongZuoTai::Strike() {
    if (!Stage::HasMotion()) return;
    if (Object* tool = GetObject().Find("tool")) {
        const float rest = tool->Rotation();
        Tween(*tool).SetEase(Ease::In).TurnTo(rest + 24, 0.07f).SetEase(Ease::Out).TurnTo(rest, 0.08f).Start();
    }
    PlaySparks(*piece);
}

void comGongZuoTai::PlaySparks(Object& from) {
    constexpr int kSparks = 12;
    if (!Stage::HasMotion()) return;
    const Vec2 middle = {from.Size().x / 2, from.Size().y / 2};
    for (int i = 0; i < kSparks; ++i) {
        const float size = i % 3 == 0 ? 90.f : 56.f, reach = 170.f + 60.f * float(i % 4);
        const float turn = 2 * std::numbers::pi_v<float> * (float(i) + 0.4f * float(i % 2)) / kSparks;
        Object& spark = AddLight(from, "bench/spark", middle, {size, size});
        Tween(spark).MoveBy({reach * std::cos(turn), reach * std::sin(turn)}, 0.4f).Start();
        FadeAway(spark, 0.2f, 0.2f);
    }
}

void comGongZuoTai::PlayChanged(Object& line) {
    if (!Stage::HasMotion()) return;
    const Vec2 size = line.Size();
    Object& gold = AddLight(line, "look/cell_chosen", {size.x / 2, size.y / 2}, size);
    gold.Get<Image>().border = 12;
    gold.SetAlpha(0.45f);
    FadeAway(gold, 0.8f, 0.2f);
}
