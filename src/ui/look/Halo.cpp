#include "ui/look/Halo.h"

#include <algorithm>
#include <vector>

#include "engine/Pixels.h"

namespace {

// Gives `to` the sum of each number and of those up to `reach` before and behind it.
template <class From, class To>
void AddUp(int count, int reach, From from, To to) {
    int sum = 0;
    for (int i = -reach; i < count; ++i) {
        if (i + reach < count) sum += from(i + reach);
        if (i - reach > 0) sum -= from(i - reach - 1);
        if (i >= 0) to(i, sum);
    }
}

}  // namespace

Picture Halo(const Picture& picture, int reach, Color color) {
    const int width = picture.Width(), height = picture.Height(), around = (2 * reach + 1) * (2 * reach + 1);
    std::vector<int> covered(size_t(width) * size_t(height));  // by a pixel and its neighbours in its row
    const auto at = [&](int x, int y) -> int& { return covered[size_t(y) * size_t(width) + size_t(x)]; };
    for (int y = 0; y < height; ++y)
        AddUp(
            width, reach, [row = picture.Row(y)](int x) { return int(row[x] >> 24); },
            [&](int x, int sum) { at(x, y) = sum; });
    Picture halo(width, height);
    const uint32_t light = Premultiplied(color, 1);
    for (int x = 0; x < width; ++x)  // a straight edge has half of its neighbours covered
        AddUp(
            height, reach, [&](int y) { return at(x, y); },
            [&](int y, int sum) { halo.Row(y)[x] = Times(light, uint32_t(std::min(255, 2 * sum / around))); });
    return halo;
}
