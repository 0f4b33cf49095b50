#include "ui/framework/cells/Image_showZhenFa.h"

#include <algorithm>
#include <cmath>
#include <numbers>

#include "core/MyTool.h"
#include "engine/Canvas.h"
#include "engine/Stage.h"
#include "model/Map.h"

namespace {

const Register<Image_showZhenFa> registered = Register<Image_showZhenFa>().Value("high", &Image_showZhenFa::high);
const Register<Image_zhenyin> registeredSeal;
const auto registeredLines =
    Register<Image_zhenxian>().Value("thick", &Image_zhenxian::thick).Value("dot", &Image_zhenxian::dot);

constexpr float kWide = 342, kGap = 10;  // of a cell on the field

Color ColorOf(int pinJie) { return MyTool::ChangeColor(MyTool::GetColorByPinZhi(pinJie)); }

}  // namespace

// --- The lines ---

void Image_zhenxian::SetPoints(std::vector<Vec2> newPoints, Color newTint) {
    points = std::move(newPoints);
    tint = newTint;
    Vec2 middle;
    for (const Vec2 point : points) middle = middle + point * (1 / float(points.size()));
    std::ranges::sort(points, {}, [=](Vec2 point) { return std::atan2(point.y - middle.y, point.x - middle.x); });
    Stage::LookChanged();
}

void Image_zhenxian::Draw(Canvas& canvas) {
    const auto strand = Pictures::Get("collect/strand"), mark = Pictures::Get("collect/point");
    const size_t lines = points.size() > 2 ? points.size() : points.size() / 2;  // two are joined once
    for (size_t i = 0; i < lines; ++i) {
        const Vec2 from = points[i], way = points[(i + 1) % points.size()] - from;
        canvas.Save();
        canvas.Rotate(-std::atan2(way.y, way.x) * 180 / std::numbers::pi_v<float>, from);
        canvas.Draw(*strand, {from.x, from.y - thick / 2, std::hypot(way.x, way.y), thick});
        canvas.Restore();
    }
    if (dot > 0)
        for (const Vec2 point : points) canvas.Draw(*mark, {point.x - dot / 2, point.y - dot / 2, dot, dot}, tint);
}

// --- The field ---

void Image_showZhenFa::LoadShowZhenFa(const List<Ref<ZuoBiao>>& list_zuobiao, int pinJie,
                                      const std::function<void(int row, int column)>& tap) {
    constexpr float kFoot = 0.66f;  // a standard stands so far down in its cell
    XiaoHuiAllChildObj_fromPool(*tran_content);
    XiaoHuiAllChildObj_fromPool(*tran_zhenyan);
    std::vector<Vec2> feet;
    for (int row = 1; row <= 4; ++row)
        for (int column = 1; column <= 5; ++column) {
            const Vec2 corner = {float(column - 1) * (kWide + kGap), float(row - 1) * (high + kGap)};
            const bool isEye = std::ranges::any_of(
                list_zuobiao, [&](const auto& each) { return each->RowNum == row && each->ColNum == column; });
            const std::string name = Str(row, "_", column), shown = tap ? name : Str(row, " - ", column);
            Object& cell = CreateGameObj_fromPool("Prefabs/Main/one_zhenfadian_prefab", *tran_content);
            cell.SetName(name);
            cell.SetBox({.left = corner.x, .top = corner.y, .width = kWide, .height = high});
            cell.Get<Label>("comText").SetText(isEye ? "" : shown);
            cell.Get<Image>().solid = bool(tap);
            if (tap)
                MyOnClick(
                    cell, [=] { tap(row, column); }, 0);
            if (!isEye) continue;
            const Vec2 foot = {corner.x + kWide / 2, corner.y + high * kFoot};
            feet.push_back(foot);
            Object& eye = CreateGameObj_fromPool("Prefabs/Main/one_zhenyan_prefab", *tran_zhenyan);
            eye.SetName(name);
            eye.SetLeftTop(foot.x - eye.GetBox().width / 2, foot.y - 250);
            eye.Get<Image>("Image_qi").SetTint(ColorOf(pinJie));
            eye.Get<Label>("comText").SetText(shown);
        }
    xian->SetPoints(feet, {});
}

// --- The seal ---

void Image_zhenyin::LoadZhenYin(const List<Ref<ZuoBiao>>& list_zuobiao, int pinJie) {
    constexpr Vec2 kFirst = {27, 24}, kStep = {34, 34};
    std::vector<Vec2> points;
    for (const auto& each : list_zuobiao)
        if (each->RowNum <= 4 && each->ColNum <= 5)
            points.push_back(
                {kFirst.x + kStep.x * float(each->ColNum - 1), kFirst.y + kStep.y * float(each->RowNum - 1)});
    xian->SetPoints(points, ColorOf(pinJie));
}
