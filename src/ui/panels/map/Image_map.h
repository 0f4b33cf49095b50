// A drawn map: of a land with its regions, or of the world with its lands. What stands there can be tapped; ways are
// lit on its roads, and the company's standard stands or walks on them.
#pragma once

#include <functional>
#include <vector>

#include "ui/framework/BaseMonoBehaviour.h"

// Ways in red strokes.
class Image_xian : public Component {
public:
    using Points = std::vector<Vec2>;

    void SetLines(std::vector<Points> newLines);
    void Draw(Canvas& canvas) override;

private:
    std::vector<Points> lines;
};

class Image_map : public BaseMonoBehaviour {
public:
    static constexpr std::string_view kShiJie = "世界";

    static void DrawAhead(const Text& mapName);  // for whoever will look at it soon

    // The handler gets the name of the place that is tapped.
    void LoadMap(const Text& mapName, const std::function<void(const Text&)>& onTap);
    const Text& MapName() const { return currMapName; }

    void ShowSelect(std::string_view place);           // a ring around it; none that is not on this map
    void ShowLuJing(const std::vector<Text>& places);  // the roads between each two that follow each other
    void ShowLuJing_all();
    void ShowQiZhi(std::string_view place);  // the standard; hidden when the place is not on this map
    void MoveQiZhi(std::string_view from, std::string_view to, float share);  // 0 to 1 of the road between them

private:
    struct Road {
        Text a, b;
        Image_xian::Points points;
    };
    void LoadRoads();
    const Road* FindRoad(std::string_view from, std::string_view to) const;
    void PutQiZhi(Vec2 foot);
    Vec2 FindFreeSpot(Vec2 at);

    Child<Image> img_map{this, "Image_di"};
    Child<Image_xian> tran_xian{this, "GameObject_xian"};
    Child<Object> tran_dian{this, "GameObject_dian"};
    Child<Object> tran_qizhi{this, "Image_qizhi"};

    Text currMapName;
    std::vector<Road> roads;
};
