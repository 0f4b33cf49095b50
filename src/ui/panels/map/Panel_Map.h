// The map of the world: its lands, and the regions of the chosen one, of which the player picks one.
#pragma once

#include "engine/ScrollView.h"
#include "ui/framework/widgets/comButtonGroup.h"
#include "ui/framework/widgets/comButton_withSelect.h"
#include "ui/framework/widgets/comScrollText.h"
#include "ui/panels/map/Image_map.h"

// Joins the drawn map, a tab of regions, a tab of lands and the loot button around one shared
// choice of land and region. OnCreate fills the button groups that LoadMap_World then relies on,
// and LoadMap_World starts with the land where the player is.
class Panel_Map : public BaseMonoBehaviour {
public:
    void OnCreate() override;
    // The callback gets the region. isFeiXingSelect: only those where the party can fly to.
    void LoadMap_World(const std::function<void(const std::string&)>& callback_, bool isFeiXingSelect_);

private:
    // Changes of the land belong here; setting currSelectMapName alone would leave the ring, the
    // route and the loot of the former land on show.
    void SelectMap(const Text& map);
    void LoadMapDiaoLuo();
    void LoadLineList();
    void LoadCurrShowMessage();
    // Ends with LoadQuYuMessageShow, so after a new choice of region this one call renews both
    // rows and details.
    void LoadQuYuMessage();
    void LoadQuYuMessageShow();
    void LoadMapList();
    void LocateFuBen(const std::string& name);
    void DoSouSuo(const std::string& word);
    bool IsOffered(const QuYu& region) const;

    Child<Image_map> tran_map{this, "Canvas/com_background_content/Image_map"};
    Child<Object> tran_shuoming{this, "Canvas/Image_shuoming"};
    Child<Button> btn_sousuo{this, "comButton_sousuo"};
    Child<Button> btn_shuoming{this, "Image_xinshoushuoming"};
    Child<Button> btn_diaoluo{this, "Image_shijiediaoluo"};
    Child<Label> text_diaoluo{this, "Image_shijiediaoluo/comText"};
    Child<comButtonGroup> btn_group{this, "comButtonGroup"};
    Child<comButton_withSelect2> btn_fuben{this, "comButton_withSelect2"};
    Child<Button> btn_fubenMsg{this, "Image_showFuBenMsg"};
    // Takes turns with tran_mapList: the button chosen in btn_group decides which of the two is
    // active.
    Child<Object> tran_quyu{this, "Image_content_quyu"};
    Child<Label> text_currMap{this, "Image_content_quyu/comText_showCurrSelectMap"};
    Child<ScrollView> scroll_quyu{this, "Image_content_quyu/Scroll View"};
    Child<Object> tran_content_quyu{this, "Image_content_quyu/Scroll View/Viewport/Content"};
    Child<comScrollText> text_quyu{this, "Image_content_quyu/comScrollText_withborder/comScrollText"};
    Child<Object> tran_mapList{this, "Image_content_map"};
    Child<Object> tran_content_map{this, "Image_content_map/Scroll View/Viewport/Content"};

    // Called only by the confirming button of a region row, so closing the panel in another way
    // reports nothing.
    std::function<void(const std::string&)> callback;
    bool isFeiXingSelect = false;
    // An empty region name means that none is chosen yet. A name that is set should belong to the
    // chosen land, or no row is marked.
    Text currSelectMapName, currSelectQuYuName;
};

// The equipment that can fall on any ground of a map.
class Panel_MapDiaoLuo : public Sheet {
public:
    void LoadDiaoLuoList(const List<Ref<Goods>>& list_goods);

private:
    Child<Object> tran_content{this, "Scroll View/Viewport/Content"};
    Child<Label> text_none{this, "Scroll View/comText_none"};
};
