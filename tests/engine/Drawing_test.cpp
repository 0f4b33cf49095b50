#include "engine/Drawing.h"

#include <gtest/gtest.h>

#include <stdexcept>
#include <utility>

namespace {

std::string Svg(const std::string& body) {
    return "<svg xmlns='http://www.w3.org/2000/svg' width='8' height='6' viewBox='0 0 80 60'>" + body + "</svg>";
}

// How much each pixel is covered: "." not at all, "#" wholly, "+" in part.
std::string Shape(const std::string& body) {
    Picture picture(8, 6);
    Drawing::Draw(Svg(body), picture, {0, 0, 8, 6}, {});
    std::string shape;
    for (int y = 0; y < 6; ++y, shape += '\n')
        for (int x = 0; x < 8; ++x) {
            const uint32_t alpha = picture.Row(y)[x] >> 24;
            shape += alpha == 0 ? '.' : alpha == 255 ? '#' : '+';
        }
    return shape;
}

TEST(Drawing, HasTheShapesOfPathsAndFigures) {
    const std::string box = "........\n.####...\n.####...\n.####...\n........\n........\n";
    for (const char* body : {
             "<path d='M10 10L50 10 50 40 10 40Z'/>",
             "<path d='m10,10h40v30H10z'/>",
             "<path d='M50 40h0V10h-40l0 30z'/>",
             "<path d='M10 10C20 10 50 10 50 10S50 30 50 40H10z'/>",
             "<path d='M10 10Q50 10 50 10T50 40H10z'/>",
             "<polygon points='10,10 50,10 50,40 10,40'/>",
             "<rect x='10' y='10' width='40' height='30'/>",
             "<g transform='translate(10,10) scale(10)'><path d='M0 0h4v3h-4z'/></g>",
             "<g transform='rotate(90 30 30)'><path d='M10 10h30v40h-30z'/></g>",
             "<path d='M10 25h40' stroke='#000000' stroke-width='30'/>",
             "<path d='M25 25h10' stroke='#000000' stroke-width='30' stroke-linecap='square'/>",
             "<rect x='20' y='20' width='20' height='10' stroke='#000000' stroke-width='20'/>",
             "<path d='M10 15h40M10 25h40M10 35h40' stroke='#000000' stroke-width='10'/>",
         })
        EXPECT_EQ(Shape(body), box) << body;
}

TEST(Drawing, HasRingsWithoutASeam) {
    for (const std::string radius : {"190.1", "197", "201.3"})
        EXPECT_EQ(
            Shape("<circle cx='-160' cy='31' r='" + radius + "' fill='none' stroke='#000000' stroke-width='200'/>"),
            Shape("<path d='M0 0h80v60H0z'/>"))
            << radius;
}

TEST(Drawing, IsCutAtThePicturesBorders) {
    EXPECT_EQ(Shape("<path d='M-90 -90H900V30H-90z'/>"),
              "########\n########\n########\n........\n........\n........\n");
    EXPECT_EQ(Shape("<path d='M-90 20H10V900H-90z'/>"), "........\n........\n#.......\n#.......\n#.......\n#.......\n");
    EXPECT_EQ(Shape("<path d='M90 0h20v60h-20z'/>"), Shape(""));
}

TEST(Drawing, HasHolesOnlyWhereItSays) {
    const std::string path = "d='M0 0h80v60H0zM20 20h40v20H20z'/>";
    EXPECT_EQ(Shape("<path " + path), "########\n########\n########\n########\n########\n########\n");
    EXPECT_EQ(Shape("<path fill-rule='evenodd' " + path),
              "########\n########\n##....##\n##....##\n########\n########\n");
}

TEST(Drawing, RoundsAShapeOffWithinIt) {
    for (const char* path : {"M10 10H50V40H10Z", "M10 10V40H50V10Z"})  // whichever way it leads
        EXPECT_EQ(Shape(std::string("<path fill='none' data-relief='10' d='") + path + "'/>"),
                  "........\n.++++...\n.+..+...\n.++++...\n........\n........\n");
}

TEST(Drawing, ShowsTheSidesOfWhatIsThickToTheRightAndAbove) {
    for (const char* path : {"M10 30H40V50H10Z", "M10 30V50H40V30Z"})
        EXPECT_EQ(Shape(std::string("<path data-depth='20' d='") + path + "'/>"),
                  "........\n........\n.+++++..\n.#####..\n.###++..\n........\n")
            << path;
}

// In whole pixels
float AreaOf(const std::string& body) {
    Picture picture(80, 60);
    Drawing::Draw(Svg(body), picture, {0, 0, 80, 60}, {});
    float area = 0;
    for (int y = 0; y < 60; ++y)
        for (int x = 0; x < 80; ++x) area += float(picture.Row(y)[x] >> 24) / 255;
    return area;
}

TEST(Drawing, RoundsCurvesCapsAndCorners) {
    constexpr float kCircle = 3.1416f * 20 * 20;
    const std::pair<const char*, float> areas[] = {
        {"<circle cx='40' cy='30' r='20'/>", kCircle},
        {"<path d='M20 30a20 20 0 1 0 40 0a20 20 0 10-40 0z'/>", kCircle},
        {"<path d='M20 30a20,20,0,0,1,40,0'/>", kCircle / 2},
        {"<path d='M40 10A20 20 0 1 1 20 30L40 30z'/>", kCircle * 3 / 4},
        {"<path d='M20 30A1 1 0 1 1 60 30'/>", kCircle / 2},  // a radius that is too small grows
        {"<ellipse cx='40' cy='30' rx='20' ry='10'/>", kCircle / 2},
        {"<rect x='20' y='10' width='40' height='40' rx='20'/>", kCircle},
        {"<path d='M30 30h20' stroke='#000000' stroke-width='20' stroke-linecap='round'/>", kCircle / 4 + 400},
        {"<path d='M40 30h0' stroke='#000000' stroke-width='40' stroke-linecap='round'/>", kCircle},
        {"<path d='M20 10h40v40' fill='none' stroke='#000000' stroke-width='8'/>", 2 * 40 * 8},
        {"<path d='M20 10h40v40' fill='none' stroke='#000000' stroke-width='8' stroke-linejoin='bevel'/>",
         2 * 40 * 8 - 8},
        {"<path d='M10 30h60' stroke='#000000' stroke-width='4' stroke-dasharray='8 12'/>", 3 * 8 * 4},
    };
    for (const auto& [body, area] : areas) EXPECT_NEAR(AreaOf(body), area, area * 0.01f) << body;
}

TEST(Drawing, TakesColoursFromGradientsGroupsAndTints) {
    const auto pixel = [](const std::string& body, int x, int y, Color tint = {}) {
        Picture picture(80, 60);
        Drawing::Draw(Svg(body), picture, {0, 0, 80, 60}, tint);
        return picture.Row(y)[x];
    };
    const std::string box = "<path d='M0 0h80v60H0z' fill='url(#g)'/>",
                      stops = "<stop offset='0' stop-color='#ff0000'/><stop offset='100%' stop-color='#0000ff'/>";
    const std::string down =
        "<linearGradient id='g' x1='0%' y1='0%' x2='0%' y2='100%'>" + stops + "</linearGradient>" + box;
    EXPECT_NEAR(int(pixel(down, 9, 0) >> 16 & 255), 255, 5);
    EXPECT_NEAR(int(pixel(down, 70, 30) & 255), 127, 3);
    EXPECT_EQ(pixel(down, 0, 30), pixel(down, 79, 30));
    const std::string out =
        "<defs><radialGradient id='g' cx='50%' cy='50%' r='50%'>" + stops + "</radialGradient></defs>" + box;
    EXPECT_NEAR(int(pixel(out, 40, 30) >> 16 & 255), 255, 5);
    EXPECT_EQ(pixel(out, 0, 0), 0xFF0000FF);

    const std::string faint = "<g opacity='0.5' fill='#ffffff'><path d='M0 0h80v60H0z' fill-opacity='0.5'/></g>";
    EXPECT_EQ(pixel(faint, 9, 9), 0x40404040u);
    EXPECT_EQ(pixel(faint, 9, 9, {1, 0, 0}), 0x40400000u);
}

TEST(Drawing, GetsAnotherCoat) {
    Picture picture(8, 6);
    const std::string left = "<path d='M0 0h4v6H0z' fill='#800000' data-coat='1'/>",
                      right = "<path d='M4 0h4v6H4z' fill='#800000'/>";
    Drawing::Draw("<svg width='8' height='6' data-coat='#800000'>" + left + right + "</svg>", picture, {0, 0, 8, 6}, {},
                  {0, 0, 1});
    EXPECT_EQ(picture.Row(3)[1], 0xFF0000FF);
    EXPECT_EQ(picture.Row(3)[6], 0xFF800000) << "it doesn't follow the coat";
}

TEST(Drawing, ShowsOnlyWhatBelongsToItsMood) {
    const std::string body =
        "<path d='M0 0h10v10H0z'/><g data-mood='open glad'><path d='M10 0h10v10h-10z'/></g>"
        "<path d='M20 0h10v10h-10z' data-mood='shut'/>";
    const auto firstRow = [&body] { return Shape(body).substr(0, 4); };
    EXPECT_EQ(firstRow(), "##..");
    {
        const Drawing::Mood mood("shut");
        EXPECT_EQ(firstRow(), "#.#.");
    }
    EXPECT_EQ(firstRow(), "##..");
}

TEST(Drawing, TellsWhatItCannotRead) {
    Picture picture(8, 6);
    for (const std::string& text :
         {std::string("<svg"), std::string("<p/>"), Svg("<path d='M1 b'/>"), Svg("<path d='M1 1X'/>"),
          Svg("<g transform='skewX(3)'/>"), Svg("<path d='M1 1h1e9' stroke='red'/>"), Svg("<circle cx='1e30' r='2'/>"),
          Svg("<path d='M1 1h3' stroke='red' stroke-width='1e12'/>")})
        EXPECT_THROW(Drawing::Draw(text, picture, {0, 0, 8, 6}, {}), std::runtime_error) << text;
}

}  // namespace
