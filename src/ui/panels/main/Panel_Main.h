// The hub: where the game is played between battles. It shows the slot as it is: nobody needs to refresh it.
#pragma once

#include <optional>

#include "engine/ScrollView.h"
#include "engine/Slider.h"
#include "model/Fwd.h"
#include "ui/framework/Shows.h"
#include "ui/framework/dialogs/Image_showWaring_main.h"
#include "ui/framework/widgets/comButtonGroup.h"
#include "ui/framework/widgets/comScrollText.h"
#include "ui/panels/main/Image_jujidianguolv.h"
#include "ui/panels/main/Image_ku_buji.h"
#include "ui/panels/main/KuaiJieCaiDan.h"
#include "ui/panels/main/MainCaiDan.h"

class Panel_Main : public BaseMonoBehaviour {
public:
    void OnCreate() override;
    void OnFrame(float seconds) override;

    // Fills the screen; asks for a character first when the slot has none.
    void LoadChuShiMessage();

    // Fights what stands on the map, or shows and returns why not. What the entry costs is taken only from a party that
    // is let in.
    std::string DoFire(const Ref<QuYuMuBiao>& currMuBiao, const Action& entry);
    std::string DoFire(const Ref<QuYuMuBiao>& currMuBiao);  // where the entry is free
    // A bout in an arena. Own heroes that are left out (null) are the party of the current plan.
    std::string DoFire_forPK(const std::string& guanQiaName, const List<Ref<Hero>>& list_di,
                             const List<Ref<Hero>>& list_wo = {});
    std::string DoFire_forJingJiChang(const std::string& jName, const std::string& jType);  // a contest's next match

    // --- What other panels call ---
    void DoPlayBackMusic();
    static void LoadDuiWuShow(Object& places);  // the party, side by side
    void OpenWaringForm_main(const std::string& currText) { tran_waring->LoadWaringText(currText); }

    // --- The guide for beginners (Panel_Main_ZhiYin.cpp) ---
    int currXinShouJuQingIndex = 0;    // its step; 5 to 30 are shown, at 31 it is over
    void DoneXinShouZhiYin(int step);  // called right after what this step asks for: pays it if the guide is there

    // --- Reserves (Panel_Main_BuJi.cpp) ---
    void TryAutoBuJi();  // heals the party and feeds everybody

    // --- Targets of the region (Panel_Main_MuBiao.cpp) ---
    static std::string GetBiaoJiMsgByNPCName(std::string_view npcName);  // what stands over somebody's head, or nothing
    // The party is outside the base, and who stood there for the moment is gone. So it is after all that the region
    // itself has seen: arrivals, works, finds, new packs, rifts.
    void ForgetLinShi();

    // --- Travel (Panel_Main_Move.cpp) ---
    // The party arrives in a region. With a delay the hub shows it only then, and takes no taps before.
    void DoChuanSong(const std::string& toQuYuName, bool isClearXunLu, float seconds_yanchi);
    // Two seconds under way, and then `arrive`. Whoever gets off before never does.
    void DoChengZuo(const std::string& toQuYuName, const std::string& title, std::function<void()> arrive);
    // For a fare, which is paid before. False: there is not enough gold for it.
    bool DoChengZuo(const std::string& toQuYuName, const std::string& title, const Action& ticket);
    static void DrawFengJingAhead(const std::string& toQuYuName);  // the place, while the party is on its way
    bool MayLeave();      // the guide keeps a beginner in his first town, and says so
    void DoMove();        // on along the way that is planned, or to the map to plan one
    bool IsHome() const;  // in a town, or at the legion's base
    // Plans the way to a region and sets out, with the map open when there is none by land; or only says so.
    void DoDingWeiAndMove(const std::string& mubiaoQuYuName, bool isMove = true);
    // A pack of the region attacks. From then on it is no camp: it isn't shown, and none of its name comes again.
    void DoYuGuai(const Ref<QuYuMuBiao>& near);

    // --- People (Panel_Main_Ren.cpp) ---
    void LoadNPCEvent(const std::string& npcName, const std::string& npcNo);                // what somebody has to say
    void DoFixNPCGongNengClickEvent(const std::string& npcName, const std::string& npcNo);  // what they always do

    // --- Works (Panel_Main_Work.cpp) ---
    void DoTiJiaoWork(const Ref<Work>& work);  // hands it in, and what follows
    void CheckAndTryOpenWork();                // shows a work that has just been done
    // The chain that leads to a work, and the way to whoever gives it; `leave` closes what has asked.
    void OpenWorkNeedDetailByName(const std::string& wName);

    // --- What goods do in the region (Panel_Main_DaoJu.cpp) ---
    void UsingShenYuanHaoJiao(const std::string& gId);
    void DoKaiBaoXiang(const std::string& gId, int gCount);
    void DoUseFanMaiJiQiRen(const Ref<Goods>& gObj_curr);  // it sells food until something happens in the region

private:
    void LoadShown();      // everything that it shows of the slot
    void OpenGuaJiMenu();  // what can play by itself
    void TryDoGuaJi();     // what played by itself before a battle goes on after it

    std::string StartFire(const std::string& refusal);  // returns it
    bool TryOpenXinBingShiLian();                       // false: the player's company is on its way already

    void TryOpenJingJiChangForm();  // back from a bout one sees what came of it
    void TryOpenGengXingLog();
    void TryDoGuYongBingLiKaiShiJian();  // a mercenary whose time is up takes leave
    bool isTakingLeave = false;          // his last words are being said

    void LoadXinShouZhiYin();
    void EndXinShouZhiYin();  // says farewell, with a companion as a gift

    // --- The place ---
    void LoadQuYuMessage();
    void ReloadQuYu();  // the region as it is by itself
    void LoadJuJiDianGuoLv();
    void LoadQuYuMuBiaoList();
    void LoadFengJing();  // the landscape
    void DrawMapAhead();  // whenever other screens may have taken its room
    void MoveFengJing();  // with the streets
    void LoadBianYuan();  // the marks of those who stand beyond the screen's edges
    void OnMuBiaoClick(const Ref<QuYuMuBiao>& target);

    // --- What can be done with each kind (Panel_Main_HuDong.cpp) ---
    void LoadMuBiaoClickEvent_lubiao(const Ref<QuYuMuBiao>& target);
    void LoadMuBiaoClickEvent_feixingdian(const Ref<QuYuMuBiao>& target);
    void LoadMuBiaoClickEvent_matou(const Ref<QuYuMuBiao>& target);
    void LoadMuBiaoClickEvent_dijingchuansong(const Ref<QuYuMuBiao>& target);
    void LoadMuBiaoClickEvent_jujidian(const Ref<QuYuMuBiao>& target);
    void LoadMuBiaoClickEvent_xienengliexi(const Ref<QuYuMuBiao>& target);
    void LoadMuBiaoClickEvent_renwudian(const Ref<QuYuMuBiao>& target);
    void LoadMuBiaoClickEvent_xiyou(const Ref<QuYuMuBiao>& target);
    void LoadMuBiaoClickEvent_yiji(const Ref<QuYuMuBiao>& target);
    void LoadMuBiaoClickEvent_didie(const Ref<QuYuMuBiao>& target);
    void LoadMuBiaoClickEvent_feiting(const Ref<QuYuMuBiao>& target);
    void LoadMuBiaoClickEvent_shuijing(const Ref<QuYuMuBiao>& target);  // the pillar that opens abyss nests
    void OpenJunTuanZhuDi(const Ref<QuYuMuBiao>& target);               // into the legion's base
    void LeaveJunTuanZhuDi(const Ref<QuYuMuBiao>& target);
    void LoadMuBiaoClickEvent_juntuanchuansong(const Ref<QuYuMuBiao>& target);
    void LoadGaoShi(const Ref<QuYuMuBiao>& target);  // the notice board
    void LoadYouXiang(const Ref<QuYuMuBiao>& target);
    void LoadRen(const Ref<QuYuMuBiao>& target);
    void LoadJianZhu(const Ref<QuYuMuBiao>& target);
    void LoadPaiMaiHang(const Ref<QuYuMuBiao>& target);
    void LoadJingJiChang(const Ref<QuYuMuBiao>& target);
    void LoadZiYuan(const Ref<QuYuMuBiao>& target);
    void LoadFuBen(const Ref<QuYuMuBiao>& target);
    struct Line;  // of public transport: two stations
    void LoadLine(const Ref<QuYuMuBiao>& target, const Line& line);
    void PickUpWorkGoods(const Ref<QuYuMuBiao>& target);
    void TryDoYuGuai_KaiQi();

    void LoadChuanSongResult();
    bool TryOpenCangBaoTu();           // where a treasure lies
    bool CheckYuDaoZiYuanDian();       // whether there is something here that the party stops for
    void CheckAndChuanSongHuiCheng();  // home, after the main character fell
    void LoadMoveBtn();
    void LoadLuJingMsg();     // the way that is planned
    void LoadKuaiJieLuKou();  // the boards to the next maps

    void StartFireTest(const std::string& npcName, const std::string& npcNo, const std::string& kind);
    // False: nothing to do with them now.
    bool DoWorkOfNPC(const Ref<Work>& work, const std::string& npcName, const std::string& npcNo);
    void OpenWorkOfNPC(const Ref<Work>& work, const std::string& npcName, const std::string& npcNo);
    std::string CreateOneNPCDialogStrBySuiJi();

    void LoadPanelMessage_work();
    void LoadZhuXianWork();
    void TryDoWanChengHuSongWork();  // who has arrived; else a work that has just been done
    bool HasDoneXuanShang() const;   // that of this region's notice board

    // --- The frame (Panel_Main_Text.cpp) ---
    void LoadKuangJiaMessage();
    void LeaveHub();  // with a copy of the slot, or without one when the player says so
    void LoadCurrTime();
    void LoadKuMessage();
    void LoadPaiQanShow();
    void LoadYouJianMsg();  // how many letters wait to be read
    void OpenYouJian();     // where there is a post
    void LoadMainMsg();     // the party and the chosen tab
    void LoadPanelMessage_main();
    void LoadPanelMessage_duiwu();
    void OpenHero(const Ref<Hero_save>& hero);
    void LoadXiaoXiList();
    void LoadAllCD();
    void LoadMapWorkList();  // the button to what can be done on this map
    void WarnOfFullBag();    // after each change of it
    static void ShowFacts(Object& column, std::initializer_list<std::string> facts);
    std::string GetText_top();

    Child<Label> text_showTitle{this, "Image_title/comText"};
    Child<Label> text_showTime{this, "comText_time"};
    Child<Slider> slider_dianliang{this, "comSlider_dianliang"};
    Child<Button> btn_showEdition{this, "Image_title/Image_edition"};
    Child<Label> text_showEdition{this, "Image_title/Image_edition/comText"};
    Child<Label> text_showPaiQian{this, "Image_title/comText_paiqian"};
    Child<Button> btn_tuichu{this, "Image_tuichu"};
    Child<Button> btn_shuoming{this, "Image_btn_shuoming"};
    Child<Button> btn_message{this, "Image_message"};
    Child<Button> btn_youjian{this, "Image_youjian"};
    Child<Object> tran_weidu{this, "Image_youjian/Image_count"};
    Child<Object> tran_shuoming{this, "Canvas/Image_shuoming"};
    // The landscape: the sky stands still, what is far moves less than the streets.
    Child<Image> img_tiankong{this, "Canvas/com_background_content/Image_tiankong"};
    Child<Object> tran_yuanjing{this, "Canvas/com_background_content/tran_yuanjing"};
    Child<Object> tran_jinjing{this, "Canvas/com_background_content/tran_jinjing"};
    Child<Image> img_qianjing{this, "Canvas/Image_content/Image_qianjing"};
    Child<Image> img_bian{this, "Image_bian"};
    Child<Button> btn_bianyuan1{this, "Image_bianyuan1"}, btn_bianyuan2{this, "Image_bianyuan2"};
    Child<Image_showWaring_main> tran_waring{this, "Canvas/Image_showWaring_main"};
    Child<KuaiJieCaiDan> tran_kuaijieMenu{this, "tran_kuaijieMenu"};
    Child<MainCaiDan> tran_content_menu{this, "tran_content_menu"};

    Child<comButtonGroup> btn_group_mubiaoType{this, "comButtonGroup_mubiaoType"};
    Child<ScrollView> scroll_mubiao{this, "Scroll View"};
    Child<Object> tran_content_mubiao{this, "Scroll View/Viewport/Content"};
    Child<Object> tran_kong{this, "Image_kong"};  // none of the chosen type is here
    Child<Object> tran_xinshoujiaocheng{this, "Image_xinshoujiaocheng"};
    Child<Object> tran_ku{this, "Image_ku"};
    Child<Image_jujidianguolv> tran_jujidianguolv{this, "Image_jujidianguolv"};
    Child<Object> tran_panel_work{this, "Image_panel_work"};
    Child<Object> tran_content_work{this, "Image_panel_work/Viewport/Content"};
    Child<Label> text_none_work{this, "Image_panel_work/comText_none"};
    Child<Object> tran_zhuxian{this, "Image_panel_main/Image_zhuxian"};
    Child<Button> btn_move{this, "Image_move"};
    Child<Button> btn_lukou1{this, "Image_lukou1"};
    Child<Button> btn_lukou2{this, "Image_lukou2"};
    Child<Label> text_lujing{this, "Image_panel_main/Image_lujing/comText"};
    Child<Object> tran_content_lujing{this, "Image_panel_main/Image_lujing/Scroll View/Viewport/Content"};
    Child<Button> btn_clear_lujing{this, "Image_panel_main/Image_lujing/Image_clear"};
    Child<Object> tran_duiwu{this, "Image_duiwu"};  // the party as it stands there
    Child<Image_ku_buji> tran_ku_buji{this, "Image_ku_buji"};

    Child<comButtonGroup> btn_panel_type{this, "comButtonGroup"};
    Child<Object> tran_panel_main{this, "Image_panel_main"};
    Child<Button> tran_allCD{this, "Image_panel_main/comButton_allCD"};
    Child<Button> btn_wenti{this, "Image_panel_main/comButton_wenti"};
    Child<Button> btn_guaji{this, "Image_panel_main/comButton_guaji"};
    Child<Button> btn_cangbaotu{this, "Image_panel_main/comButton_cangbaotu"};
    Child<Button> btn_mapwork{this, "Image_panel_main/comButton_mapwork"};
    Child<Object> tran_left{this, "Image_panel_main/comText_left"};
    Child<Object> tran_right{this, "Image_panel_main/comText_right"};
    Child<Label> text_xianji{this, "Image_panel_main/comText_xianji"};  // whom the abyss asks for
    Child<Image> img_face{this, "Image_panel_main/Image_face"};
    Child<Label> text_top{this, "Image_panel_main/comText_top"};
    Child<comScrollText> text_xiaoxi{this, "Image_panel_main/comScrollText"};
    Child<Object> tran_panel_duiwu{this, "Image_panel_duiwu"};
    Child<Object> tran_content_duiwu{this, "Image_panel_duiwu/Viewport/Content"};

    std::string currPanelType, currMuBiaoType;
    int currMuBiaoGuoLv = 1;  // smaller packs are not shown
    Ref<QuYu> currQuYu;
    List<Ref<QuYuMuBiao>> list_mubiao;
    // Until the party leaves, takes up or ends a work, or picks up what one asks for:
    List<Ref<QuYuMuBiao>> list_mubiao_linshi;  // who stands there for the moment
    bool isInZhuDi = false;                    // the legion's base is shown, which stands in the region
    List<Ref<Work>> list_work_quyu;            // in hand when the region was last shown
    Shows<> slot{this, [this] { LoadShown(); }};
    bool isInFront = false;       // no other screen was before it a frame ago
    std::optional<size_t> inBag;  // a sum of what it held a moment ago
    float currTotTime_oneseconds = 0, currTotTime_10seconds = 0;
};
