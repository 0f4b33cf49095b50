#include "engine/Picture.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <fstream>
#include <stdexcept>
#include <tuple>
#include <utility>

#include "engine/Canvas.h"
#include "engine/Log.h"

namespace {

constexpr uint32_t kRed = 0xFFFF0000, kBlue = 0xFF0000FF, kWhite = 0xFFFFFFFF;

Picture Filled(int width, int height, uint32_t pixel) {
    Picture picture(width, height);
    for (int y = 0; y < height; ++y) std::fill_n(picture.Row(y), width, pixel);
    return picture;
}

uint32_t At(const Canvas& canvas, int x, int y) { return canvas.Pixels()[size_t(y * canvas.Width() + x)]; }

Canvas White() {
    Canvas canvas(100, 100, 1);
    canvas.Clear({1, 1, 1});
    return canvas;
}

TEST(Canvas, PicturesAreMovedScaledTurnedAndClipped) {
    Canvas canvas = White();
    const Picture red = Filled(10, 10, kRed);
    canvas.Save();
    canvas.Move({20, 20});
    canvas.Scale(2, {0, 0});
    canvas.Clip({0, 0, 10, 5});
    canvas.Draw(red, {0, 0, 10, 10});
    EXPECT_TRUE(canvas.IsVisible({9, 0, 5, 5}));
    EXPECT_FALSE(canvas.IsVisible({0, 6, 5, 5}));
    canvas.Restore();
    EXPECT_EQ(At(canvas, 19, 20), kWhite);
    EXPECT_EQ(At(canvas, 20, 20), kRed);
    EXPECT_EQ(At(canvas, 39, 29), kRed);
    EXPECT_EQ(At(canvas, 39, 30), kWhite);

    canvas = White();
    canvas.Rotate(90, {50, 50});  // against the clock: what was on the right is now on top
    canvas.Draw(red, {80, 45, 10, 10});
    EXPECT_EQ(At(canvas, 50, 15), kRed);
    EXPECT_EQ(At(canvas, 85, 50), kWhite);
}

TEST(Canvas, TintsAndTransparencyMix) {
    Canvas canvas = White();
    canvas.Fade(0.5f);
    canvas.Draw(Filled(10, 10, kWhite), {0, 0, 10, 10}, {1, 0, 0});
    const uint32_t mixed = At(canvas, 5, 5);
    EXPECT_EQ(mixed >> 16 & 255, 255u);
    EXPECT_NEAR(int(mixed & 255), 127, 1);
}

TEST(Canvas, ANinePartPictureKeepsItsBorders) {
    Picture frame = Filled(9, 9, kRed);
    for (int y = 3; y < 6; ++y) std::fill_n(frame.Row(y) + 3, 3, kBlue);
    Canvas canvas = White();
    canvas.DrawNinePart(frame, {0, 0, 90, 60}, 3, 1);
    for (const auto& [x, y, pixel] : {std::tuple{2, 30, kRed},
                                      {3, 30, kBlue},
                                      {86, 30, kBlue},
                                      {87, 30, kRed},
                                      {45, 2, kRed},
                                      {45, 57, kRed},
                                      {45, 56, kBlue},
                                      {90, 30, kWhite}})
        EXPECT_EQ(At(canvas, x, y), pixel) << x << " " << y;
}

constexpr std::string_view kSvg =  // its left half is red
    R"(<svg xmlns="http://www.w3.org/2000/svg" width="4" height="2" viewBox="0 0 400 200"><path d="M0 0h200v200H0z" fill="#ff0000"/></svg>)";

TEST(Picture, DrawsItselfAtEachSize) {
    const Picture drawing = Picture::FromSvg(kSvg);
    EXPECT_EQ(drawing.Width(), 4);
    EXPECT_EQ(drawing.Height(), 2);
    for (const auto& [width, height] : {std::pair{40, 20}, {40, 100}, {4, 2}}) {
        const Picture& drawn = drawing.Scaled(width, height);
        EXPECT_EQ(drawn.Width(), width);
        EXPECT_EQ(drawn.Row(height - 1)[width / 2 - 1], kRed) << width << " " << height;
        EXPECT_EQ(drawn.Row(height - 1)[width / 2], 0u) << width << " " << height;
    }
    EXPECT_EQ(&drawing.Scaled(40, 20), &drawing.Scaled(40, 20)) << "it is kept";
    EXPECT_THROW(Picture::FromSvg("<svg>"), std::runtime_error);
}

TEST(Canvas, NewPicturesDontKeepThePlayerWaiting) {
    const Picture left = Picture::FromSvg(kSvg), right = Picture::FromSvg(kSvg);
    Canvas canvas = White();
    const auto draw = [&] {
        canvas.Hurry(1);  // there is time for one
        canvas.Clear({1, 1, 1});
        canvas.Draw(left, {0, 0, 40, 40});
        canvas.Draw(right, {50, 0, 40, 40});
        return std::pair(At(canvas, 10, 10), At(canvas, 60, 10));
    };
    EXPECT_EQ(draw(), std::pair(kRed, kWhite));
    EXPECT_FALSE(canvas.IsWhole());
    EXPECT_EQ(draw(), std::pair(kRed, kRed));
    EXPECT_TRUE(canvas.IsWhole());
}

TEST(Canvas, APictureKeepsItsSizeWhileItLeavesTheScreen) {
    const Picture picture = Picture::FromSvg(kSvg);
    Canvas canvas = White();
    for (float edge : {0.f, -12.5f, -20.25f}) canvas.Draw(picture, {edge, edge, 40, 40});
    for (const auto& [width, height] : {std::pair{40, 41}, {41, 40}, {41, 41}})
        EXPECT_FALSE(picture.IsScaled(width, height)) << width << " " << height;
}

TEST(Picture, IsDrawnInPartsAndLooksTheSame) {
    const auto drawing = std::make_shared<Picture>(Picture::FromSvg(
        R"(<svg width="9" height="9"><path d="M1,1L8,2L4,8Z" fill="#f00" stroke="#00f" stroke-width=".7"/>
           <circle cx="4" cy="4" r="3" fill="#0f0" opacity=".5"/></svg>)"));
    const Picture both = Picture::FromLayers(9, 9, {{drawing}, {drawing, {1, 1, 1, 0.5f}}, {drawing, {1, 0, 1}}});
    int parts = 1;
    for (; parts < 100 && !both.ScalePart(90, 70, 0); ++parts) both.ScalePart(60, 50, 0);  // another one meanwhile
    EXPECT_GE(parts, 5);
    const Picture whole = both.Drawn(90, 70), &copy = both.Scaled(90, 70);
    EXPECT_TRUE(std::equal(whole.Row(0), whole.Row(70), copy.Row(0)));
}

TEST(Picture, IsPutTogetherFromLayers) {
    const auto white = std::make_shared<Picture>(Filled(1, 1, kWhite));
    const Picture both = Picture::FromLayers(
        2, 2, {{white, {0, 0, 1}}, {std::make_shared<Picture>(Picture::FromSvg(kSvg)), {}, {0.5f, 0, 0.5f, 1}}});
    const Picture& drawn = both.Scaled(8, 8);
    EXPECT_EQ(drawn.Row(4)[3], kBlue);
    EXPECT_EQ(drawn.Row(4)[4], kRed);
    EXPECT_EQ(drawn.Row(4)[6], kBlue);
}

TEST(Picture, IsBentWhereverItLies) {
    const auto mirrored = [](Vec2 point) { return Vec2{1 - point.x, point.y}; };
    const auto bent = std::make_shared<Picture>(Picture::Bent(Picture::FromSvg(kSvg), mirrored)),
               plain = std::make_shared<Picture>(Picture::FromSvg(kSvg));
    const Picture both = Picture::FromLayers(2, 2, {{bent, {}, {0, 0, 0.5f, 1}}, {plain, {}, {0.5f, 0, 0.5f, 1}}});
    const Picture& drawn = both.Scaled(8, 8);
    for (const auto& [x, colour] : {std::pair{0, 0u}, {2, kRed}, {3, kRed}, {5, kRed}, {6, 0u}})
        EXPECT_EQ(drawn.Row(4)[x], colour) << x;
}

TEST(Pictures, AreFoundByPathAndMissingOnesAreDrawn) {
    const auto folder = std::filesystem::temp_directory_path() / ("pictures" + std::to_string(getpid()));
    std::filesystem::create_directories(folder / "Img_Goods");
    Filled(3, 2, 0x80400000).Write(folder / "Img_Goods" / "金币.png");
    std::ofstream(folder / "broken.png") << "no picture";
    static const std::string pack =
        "packed/one\t" + std::to_string(kSvg.size()) + "\npacked/two\t3\n\n" + std::string(kSvg) + "bad";
    Pictures::AddPack(pack);
    Pictures::AddFolder(folder);
    std::string painted, logged;
    Pictures::SetMaker([&](std::string_view path) {
        painted += std::string(path) + " ";
        return std::make_shared<Picture>(1, 1);
    });
    Log::Listen("test", [&](const Log::Line& line) { logged += line.message; });

    EXPECT_EQ(Pictures::Get("Img_Goods/金币")->Width(), 3);
    EXPECT_EQ(*Pictures::Get("Img_Goods/金币")->Row(0), 0x80400000u);  // half transparent, and back from the file
    EXPECT_EQ(Pictures::Get("packed/one")->Width(), 4);
    EXPECT_EQ(painted, "");
    for (const char* path : {"Img_goods/金币", "Img_goods/金币", "broken", "packed/two"}) Pictures::Get(path);
    EXPECT_EQ(painted, "Img_goods/金币 broken packed/two ");
    EXPECT_NE(logged.find("broken: "), logged.npos);
    Log::Listen("test", nullptr);
    Pictures::SetMaker(nullptr);
    std::filesystem::remove_all(folder);
}

}  // namespace
