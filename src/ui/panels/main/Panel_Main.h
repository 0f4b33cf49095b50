// The hub: where the game is played between battles. Other panels refresh it after they changed the save.
#pragma once

#include "engine/Slider.h"
#include "model/Fwd.h"
#include "ui/framework/dialogs/Image_showWaring_main.h"
#include "ui/framework/widgets/comButtonGroup.h"
#include "ui/framework/widgets/comScrollText.h"
#include "ui/panels/main/KuaiJieCaiDan.h"
#include "ui/panels/main/MainCaiDan.h"

class Panel_Main : public BaseMonoBehaviour {
public:
    void OnCreate() override;
    void OnFrame(float seconds) override;

    // Fills the screen; asks for a character first when the slot has none.
    void LoadChuShiMessage();

    // Fights what stands on the map, or shows why not. True: the next scene is on its way.
    bool DoFire(const Ref<QuYuMuBiao>& currMuBiao);
    // A bout in an arena. Own heroes that are left out (null) are the party of the current plan.
    bool DoFire_forPK(const std::string& guanQiaName, const List<Ref<Hero>>& list_di,
                      const List<Ref<Hero>>& list_wo = {});

    // --- What other panels call ---
    void LoadMoneyShow() { TryLoadMainTextShow(kLeft); }
    void LoadBeiBaoGeZiShow();                                              // after the bag changed
    void LoadPaiQanShow();                                                  // after heroes were sent out or came back
    void LoadQuYuMessage();                                                 // after the region changed
    void LoadMainMsg();                                                     // after heroes changed
    void LoadMenuMessage();                                                 // after heroes, works or the level changed
    void LoadKuaiJiCaiDan() { tran_kuaijieMenu->LoadKuaiJiCaiDan(*this); }  // after the bag changed
    void AddOneXiaoXi(const std::string& xType, const std::string& xContent);  // a line of the news
    void DoPlayBackMusic();
    void OpenWaringForm_main(const std::string& currText) { tran_waring->LoadWaringText(currText); }

    // --- What goods do in the region (Panel_Main_DaoJu.cpp); they call back when it is done ---
    void UsingShenYuanHaoJiao(const std::string& gId, const std::function<void()>& callbck);

    enum TextBlock { kLeft, kRight, kTop };
    void TryLoadMainTextShow(int currPostion);

private:
    bool StartFire(const std::string& refusal);
    bool TryOpenXinBingShiLian();  // false: the player's company is on its way already

    // --- The frame (Panel_Main_Text.cpp) ---
    void LoadKuangJiaMessage();
    void LeaveHub();  // with a copy of the slot, or without one when the player says so
    void LoadCurrTime();
    void LoadPanelMessage_main();
    void LoadPanelMessage_duiwu();
    void OpenHero(const Ref<Hero_save>& hero);
    void LoadXiaoXiList();
    void LoadAllCD();
    void LoadBaoGuoCount();
    std::string GetText_left();
    std::string GetText_right();
    std::string GetText_top();

    void DoZiRanHuiFu();  // in towns the reserves fill up by themselves

    Child<Label> text_showTitle{this, "Image_title/comText"};
    Child<Label> text_showTime{this, "comText_time"};
    Child<Slider> slider_dianliang{this, "comSlider_dianliang"};
    Child<Label> text_showEdition{this, "comText_edition"};
    Child<Label> text_showPaiQian{this, "comText_paiqian"};
    Child<Button> btn_tuichu{this, "Image_tuichu"};
    Child<Button> btn_shuoming{this, "Image_btn_shuoming"};
    Child<Object> tran_shuoming{this, "Canvas/Image_shuoming"};
    Child<Image> img_quyu{this, "Image_quyu"};
    Child<Image_showWaring_main> tran_waring{this, "Canvas/Image_showWaring_main"};
    Child<KuaiJieCaiDan> tran_kuaijieMenu{this, "tran_kuaijieMenu"};
    Child<MainCaiDan> tran_content_menu{this, "tran_content_menu"};

    Child<comButtonGroup> btn_panel_type{this, "comButtonGroup"};
    Child<Object> tran_panel_main{this, "Image_panel_main"};
    Child<Button> tran_allCD{this, "Image_panel_main/comButton_allCD"};
    Child<Label> text_left{this, "Image_panel_main/comText_left"};
    Child<Label> text_right{this, "Image_panel_main/comText_right"};
    Child<Label> text_top{this, "Image_panel_main/comText_top"};
    Child<comScrollText> text_xiaoxi{this, "Image_panel_main/comScrollText"};
    Child<Object> tran_panel_duiwu{this, "Image_panel_duiwu"};
    Child<Object> tran_content_duiwu{this, "Image_panel_duiwu/Viewport/Content"};

    std::string currPanelType;
    Ref<QuYu> currQuYu;
    float currTotTime_oneseconds = 0, currTotTime_10seconds = 0, currTotTime_60seconds = 0;
};
