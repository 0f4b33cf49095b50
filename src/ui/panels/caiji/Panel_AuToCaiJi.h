// The company gathers by itself: it goes through the regions of up to nine maps, one after the other, and works what it
// finds there. Where it can't go on it halts, and stays switched on: nothing more is due then.
#pragma once

#include "ui/framework/widgets/comDropdown.h"
#include "ui/framework/widgets/comToggle.h"
#include "ui/panels/guaji/GuaJiPanel.h"

class Panel_AuToCaiJi : public GuaJiPanel_xiaoxi {
public:
    void OnCreate() override;
    void LoadAutoCaiJi();
    void AddOneXiaoXi(const std::string& text) override;

protected:
    void SetOn(bool on) override;
    int& IsKaiQi() override;
    List<Text>& GetXiaoXiList() override;
    comScrollText& GetXiaoXiText() override { return *text_showXiaoXi; }
    void LoadKaiQiShow() override;
    void Leave() override {}  // it goes on behind the hub

private:
    void LoadFangAnList();
    std::string GetRefusal();  // why it can't begin; empty: it can
    struct Worker {
        Ref<Hero_save> hero;  // null: nobody can, or it is of no chosen trade
        std::string note;     // who is too tired
    };
    Worker GetWorker(const QuYuMuBiao& target) const;
    void TryDoStopCaiJi();
    void TryDoOneCaiJi();
    bool TryDoOneMuBiao();  // begins to work something here, if it can be paid; false: there is nothing
    void MoveOn();
    void LoadQuYuList(const Text& mapName);  // and goes to its first region
    void MoveTo(const Text& quyuName);
    void TryDoOneBuJi();
    void ShowCurrQuYuMessage();

    void LoadPeiZhiMsg();
    void LoadMapList();
    void ChooseMap(size_t slot);

    Child<comDropdown> drop_fanganType{this, "Image_peizhi/comDropdown_fangan"};
    Child<Label> text_feiyong{this, "Image_peizhi/comText_feiyong"};
    Child<Object> tran_content_map{this, "Image_peizhi/Scroll View_map/Viewport/Content"};
    Child<comToggle_duoxuan> tog_item{this, "Image_peizhi/comToggle_duoxuan"};
    Child<Button> btn_clear{this, "Image_peizhi/comButton_clear"};
    Child<comScrollText> text_showXiaoXi{this, "Image_Message/comScrollText_xiaoxi"};
    Child<Button> btn_caiji{this, "Image_Message/comButton_caiji"};

    List<Text> list_caijiXiang;  // the trades that take part
};
