// Places as the player knows them, and what stands in the region where the party is.
#pragma once

#include <string>
#include <string_view>

#include "core/BaseClass.h"
#include "model/Map.h"

class MapManager : public BaseClass<MapManager> {
public:
    void ReadQuYuMuBiaoList();  // of the player's region
    void SaveQuYuMuBiaoList();

    List<Text> GetMapNameListAll();
    std::string GetMapNameShow(std::string_view mName, bool isGetColor, bool isShowLevel);
    std::string GetQuYuShowName(const Map::QuYu& qObj, bool isGetColor);
    // "map_region", in colour. A region that is no more gives the place where its race begins.
    std::string GetPositionShowName(std::string_view quYuName, std::string_view hSort);

    // Where monsters of other sides live in the open country, and what they are called.
    List<Ref<Map::QuYu>> GetQuYuListHasGuaiWu();
    List<Text> GetGuaiWuNameListByQuYuObj(const Map::QuYu& qObj, bool getXiYou);

    static std::string GetZuoBiaoStrByZuoBiao(int rowNum, int colNum);
};
