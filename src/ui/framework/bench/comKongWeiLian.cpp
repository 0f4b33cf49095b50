#include "ui/framework/bench/comKongWeiLian.h"

#include <cmath>
#include <numbers>

#include "core/Numbers.h"
#include "model/Goods.h"

const auto registered =
    Register<comKongWeiLian>().Value("size", &comKongWeiLian::size).Value("bow", &comKongWeiLian::bow);

namespace {

void Place(Object& object, Vec2 middle, Vec2 size) {
    Box box = object.GetBox();
    box.left = middle.x - size.x / 2;
    box.top = middle.y - size.y / 2;
    box.width = size.x;
    box.height = size.y;
    object.SetBox(box);
}

bool IsEmpty(const KongWeiModel& socket) { return socket.KBaoShiName.empty(); }

}  // namespace

void comKongWeiLian::LoadSockets(const List<Ref<KongWeiModel>>& sockets, int chosen, std::function<void(int)> tap) {
    constexpr float kWidest = 2.2f, kChosen = 1.45f;  // of a socket's size
    const float width = GetObject().GetBox().width, count = float(sockets.size());
    const float step = count < 2 ? 0 : std::min((width - size) / (count - 1), size * kWidest);
    const auto middleOf = [&](size_t index) {
        const float x = width / 2 + (float(index) - (count - 1) / 2) * step;
        const float side = 2 * (x - width / 2) / std::max(1.f, width - size);  // from -1 to 1
        return Vec2{x, size / 2 + bow * (1 - side * side)};
    };

    XiaoHuiAllChildObj_fromPool(GetObject());
    for (size_t i = 1; i < sockets.size(); ++i) {
        const Vec2 from = middleOf(i - 1), to = middleOf(i), way = to - from;
        Object& link = CreateGameObj_fromPool("Prefabs/Main/one_kongweilian_prefab", GetObject());
        link.Get<Image>().SetPicture(IsEmpty(*sockets[i - 1]) || IsEmpty(*sockets[i]) ? "bench/link_off"
                                                                                      : "bench/link");
        Place(link, {(from.x + to.x) / 2, (from.y + to.y) / 2}, {std::hypot(way.x, way.y), size * 0.2f});
        link.SetRotation(-std::atan2(way.y, way.x) * 180 / std::numbers::pi_v<float>);
    }
    for (size_t i = 0; i < sockets.size(); ++i) {
        const bool isChosen = int(i) == chosen;
        Object& cell = CreateGameObj_fromPool("Prefabs/Main/one_kongweishow_prefab", GetObject());
        cell.SetName(Str("one_kongweishow_prefab", i + 1));
        const float side = isChosen ? size * kChosen : size;
        Place(cell, middleOf(i), {side, side});
        cell.Child("setting").SetScale(side / 256);
        cell.Get<Image>("setting").SetPicture(isChosen ? "bench/setting_chosen" : "bench/setting");
        cell.Child("Image_light").SetActive(isChosen);
        const KongWeiModel& socket = *sockets[i];
        const bool isForGems = socket.KType != "技能" && socket.KType != "辅助";
        cell.Child("setting/Image_empty").SetActive(IsEmpty(socket) && isForGems);
        Image& stone = cell.Get<Image>("setting/Image_goods");
        stone.SetPicture(!IsEmpty(socket) ? Str("Piece/", socket.KBaoShiName)
                         : isForGems      ? ""
                                          : Str("Piece/", socket.KType, "石"));
        stone.GetObject().SetAlpha(IsEmpty(socket) ? 0.3f : 1);
        if (tap) MyOnClick(cell.Add<Button>(), [tap, i] { tap(int(i)); });
    }
}
