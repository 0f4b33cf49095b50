#include "ui/panels/map/one_map_dian_prefab.h"

#include <algorithm>

#include "catalogues/MapTables.h"
#include "core/Tints.h"

namespace {

const Register<one_map_dian_prefab> registered;

constexpr float kCoin = 34;       // half its width
constexpr float kLeastTap = 190;  // as large as a finger needs it
constexpr float kNameSizes[] = {54, 64, 76}, kWorldNameSize = 50, kNameWidth = 460, kLevel = 50, kWorldLevel = 48;

// Keeps how it places its own children.
void Place(Object& object, const Box& where) {
    Box box = object.GetBox();
    box.left = where.left;
    box.top = where.top;
    box.bottom = where.bottom;
    box.width = where.width;
    box.height = where.height;
    object.SetBox(box);
}

}  // namespace

void one_map_dian_prefab::LoadDian(const Text& newName, const Dian& dian, const std::function<void()>& onTap) {
    name = newName;
    at = dian.at;

    // The coin's middle is the place itself; what stands there rises from it.
    const bool isLand = dian.sign.empty();
    img_sign->GetObject().SetActive(!isLand);
    img_sign->SetPicture(isLand ? "" : "maps/" + dian.sign);
    Vec2 size = {0, 0};
    if (!isLand) {
        const auto picture = Pictures::Get("maps/" + dian.sign);
        size = {float(picture->Width()) * Image::kUnitsPerPixel, float(picture->Height()) * Image::kUnitsPerPixel};
    }
    const float above = dian.city > 0 ? 0 : kCoin - 3;  // signs float above the coin, towns stand behind it
    drawn = {at.x - size.x / 2, at.y - above - size.y, size.x, size.y};
    const float width = std::max(size.x, kLeastTap), below = isLand ? kLeastTap / 2 : kCoin * 2;
    const float height = std::max(size.y + above + below, kLeastTap);
    const Vec2 corner = {at.x - width / 2, at.y + below - height};
    Place(GetObject(), {.left = corner.x, .top = corner.y, .width = width, .height = height});
    Place(img_sign->GetObject(), {.bottom = below + above, .width = size.x, .height = size.y});
    Place(*tran_dian, {.bottom = below - kCoin, .width = kCoin * 2, .height = kCoin * 2});
    const float ring = isLand ? 0.6f : 1;
    Place(*tran_select,
          {.bottom = isLand ? below - 78 : below - kCoin - 30, .width = 240 * ring, .height = 260 * ring});

    text_order->SetText(dian.isHere ? Red(dian.order) : Blue(dian.order));

    const float nameSize = isLand ? kWorldNameSize : kNameSizes[dian.city];
    const MapNameRow& place = *tables::mapNames.Find(name);
    const float nameHeight = nameSize + (dian.level.empty() ? 0 : kLevel);
    static constexpr std::string_view kColors[] = {"#3a2413", "#842B00", "#AE00AE"};
    text_name->size = nameSize;
    text_level->size = isLand ? kWorldLevel : kLevel;
    text_name->SetText(Tinted(kColors[dian.city], dian.shownName));
    text_level->SetText(dian.level);
    // No wider than what is written: the coin beside it has its own taps.
    const float nameWidth = text_name->Measure(kNameWidth)->x;
    written = {float(place.x) - nameWidth / 2, float(place.y), nameWidth, nameHeight};
    const float widest = std::max(nameWidth, text_level->Measure(kNameWidth)->x);
    Place(*tran_name, {.left = float(place.x) - widest / 2 - corner.x,
                       .top = float(place.y) - corner.y,
                       .width = widest,
                       .height = nameHeight});
    Place(text_name->GetObject(), {.left = 0, .top = 0, .width = widest, .height = nameSize});
    Place(text_level->GetObject(), {.left = 0, .top = nameSize, .width = widest, .height = text_level->size});

    MyOnClick(GetObject(), onTap);
}
