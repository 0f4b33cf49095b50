// Maps, their regions, and what stands in them.
#pragma once

#include "model/Fwd.h"

// A map.
struct Map {
    struct NPCModel;

    // An NPC of a region.
    struct NPCModel {
        Text NPCShiLi;        // the NPC's faction
        Text NPCName;         // name
        Text NPCImg_no;       // portrait key ("Hero_Face/" + key)
        Text NPCJianZhuName;  // the building the NPC stands in
    };

    int MOrder = 0;             // number of the map in the world's lists
    Text MZhenYing;             // side that holds the map, or empty
    Text MDaLu;                 // continent (two continents)
    Text MName;                 // name (the key)
    int MLevel_min = 0;         // lowest level of the map's content
    int MLevel_max = 0;         // highest level
    Text MBackMusic;            // background music clip of the map ("BG_" and a name)
    List<Ref<QuYu>> MQuYuList;  // the map's regions
};

// One board cell of the battle screen.
struct Map_Fire {
    int MNum_Row = 0;  // row 1 to 8
    int MNum_Col = 0;  // column 1 to 5
};

// An entry of a building's menu.
struct JianZhuMenuModel {
    Text JImgPath;       // icon sprite path
    Text JMenuName;      // key of the action
    Text JMenuShowName;  // label shown (rich text)
};

// A monster distribution of a region.
struct GuaiWuFenBuModel {
    Text ZhenYing;              // side of these monsters, or empty (hostile to both)
    Text JuJiDianName;          // base name of the gathering points made from it
    int GuiMo = 0;              // scale, 1 to 5 in the catalogue
    int NanJuJiaCheng = 0;      // difficulty bonus, 0 for most distributions and 1 or 2 for a few
    List<Text> GuaiDuiStrList;  // monster groups
};

// A flight route.
struct FeiXingDianModel {
    Text ZhenYing;   // side that may use it
    Text MapName1;   // map of one end
    Text QuYuName1;  // region of that end
    Text MapName2;   // map of the other end
    Text QuYuName2;  // region of the other end
};

// The player's note on a region.
struct QuYuBeiZhu {
    Text QName;    // the region
    Text QBeiZhu;  // the note the player typed
};

// A dungeon entrance of a region.
struct TanSuoObj_Base {
    Text TType;         // "副本"
    Text TName;         // the dungeon's encounter name
    Text QGuanQiaName;  // the same encounter name
    Text QShowImgNo;    // picture path ("Img_JianZhu/陷阱")
    Text QDesc;         // the encounter's description
    int QLevel = 0;     // the encounter's level
};

// A road between two regions of one map.
struct MapLianJie {
    Text QuYuName1;     // one end
    Text QuYuName2;     // the other end
    int LineOrder = 0;  // number of the road within its map's list (1, 2, 3 …)
    int LuCheng = 0;    // length (small numbers, 1 to 6 for the roads inside maps)
};

// A region.
struct QuYu {
    int QOrder = 0;                                // number of the region within its map
    Text QZhenYing;                                // side that holds the region, or empty
    Text QName;                                    // name (the key)
    Text QMapName;                                 // the map it belongs to
    int QLevel_avg = 0;                            // average level of its monsters
    int QHasFuBen = 0;                             // 1: has a dungeon entrance (marked on the map screen)
    int QCityLevel = 0;                            // 2: capital, 1: town, 0: open country, below: the more dangerous
    Text QShiLi;                                   // faction that rules the region
    List<Ref<GuaiWuFenBuModel>> QGuaiWuFenBuList;  // monster distributions (detail only)
    List<Ref<Map::NPCModel>> QNPCList;             // NPCs of the region (detail only)
    Text QJianZhuFenBu;                            // buildings of the region, names joined by "," (detail only)
    List<Ref<TanSuoObj_Base>> QTanSuoObjList;      // dungeon entrances (detail only)
    Text QZiYuanFenBuStr;                          // resources, each with "_" and its chance in percent (detail only)
    Text QMapLianJie;                              // regions of other maps reachable from here by the signpost
};

// A target in a region.
struct QuYuMuBiao {
    Text Id;                    // identity (GUID text)
    Text UId;                   // no operation sets or reads it
    Text MZhenYing;             // side of the monsters of a gathering point (from its distribution)
    Text MQuYuName;             // the region
    Text MType;                 // MuBiaoType
    Text MName;                 // name shown and used as key by the kind's rules
    Text MName_base;            // of a gathering point: the name of its distribution; of a rift: its entrance
    Text MImg_path;             // its picture
    int MNanDu = 0;             // difficulty
    int MNanDu_jujidian = 0;    // tier of a gathering point
    Text MDesc;                 // description shown
    List<Text> GuaiDuiStrList;  // monster groups of a gathering point (copied from its distribution)
};

// A cell of the board.
struct ZuoBiao {
    int RowNum = 0;   // row
    int ColNum = 0;   // column
    Text ZuoBiaoStr;  // row, "_", column
};
