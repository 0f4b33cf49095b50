// The scene of a battle. It lets the battle go on as time passes, shows what it hears of it, and sends what the player
// commands; what happens in it doesn't depend on whether anybody looks.
#pragma once

#include <array>
#include <map>
#include <memory>

#include "battle/Fire.h"
#include "engine/Stage.h"
#include "ui/framework/BaseMonoBehaviour.h"
#include "ui/panels/fire/FireCaiDan.h"
#include "ui/panels/fire/FireDongHua.h"
#include "ui/panels/fire/FireLuoDian.h"
#include "ui/panels/fire/FireMuBiao.h"
#include "ui/panels/fire/FireShiYe.h"
#include "ui/panels/fire/Image_beginFire.h"
#include "ui/panels/fire/one_hero_prefab.h"

class Panel_fire : public BaseMonoBehaviour, public FireView {
public:
    ~Panel_fire() override;
    void OnCreate() override;
    void OnFrame(float seconds) override;

private:
    // --- Around the board (Panel_fire.cpp) ---
    void LeaveUnfought(const std::string& why);
    std::string GetTitle() const;
    const Hero* GetStrongest() const;
    void LoadMainMenu();
    void LoadButtomMenu_show();  // figures or names
    void LoadSidesShow();
    void SetSuDu(int change);
    void DoCheTui();
    void DoSelectZhuJue();  // unless somebody is chosen already
    void Select(UnitId unit);

    // --- What is seen and heard of the battle (FireShow.cpp; what they do to each other: FireGongJi.cpp) ---
    bool IsWatching() const override { return true; }
    void Placed(const Unit&) override;
    void Moved(const Unit&) override;
    void Changed(const Unit&) override;
    void Suffers(const Unit&, const Unit* from, std::string_view name, int amount) override;
    void Falls(const Unit&) override;
    void Left(const Unit&) override;
    void Strikes(const Unit&) override;
    void Casts(const Unit&, const Skill_ZhuDong&) override;
    void Names(const Unit&, std::string_view text) override;
    void Interrupted(const Unit&) override;
    void Flies(const Unit& from, const Unit& to, School, float seconds) override;
    void Aims(const Unit& from, const Unit& to, float seconds) override;
    void Flashes(const Unit&, std::string_view picture) override;
    void Shields(const Unit&, int amount) override;
    void Hurts(const Unit&, School, int amount) override;
    void Heals(const Unit&, int amount) override;
    void Counts(const XueChange&) override;
    void Explodes(const Unit&) override;
    void Circles(const Unit&, int seconds) override;
    void Frames(const Unit&, int seconds) override;
    void Floats(const Unit&, std::string text, bool isBrief) override;
    void Shouts(const Unit&, std::string_view text) override;
    void Sounds(YinXiao) override;
    void Notice(Side, std::string text) override;
    void Message(std::string text, bool isRefusal) override;
    void SecondPassed() override;
    void SidesChanged() override { areSidesChanged = true; }
    void Ended() override;

    void LoadDaXiao();
    void LoadZhenFa();                 // the formations' cells
    void LoadRows(const TanSuo& run);  // which ones are taken, and the ground of each
    float RowsFrom(int first, int end) const;
    FireZhanWei::Row RowFor(int row) const;   // of whole figures
    float LowerBy(int row) const;             // than on a board of cells
    Rect PlaceAt(int row, int column) const;  // a cell, wherever its row lies
    const one_hero_prefab* FindDragged() const;
    void LoadTuoZhuai();  // where he would stand who is dragged
    void LoadShiYe();     // so that everybody is seen
    Vec2 OnScreen(Vec2 onField) { return Stage::ToScreen(shiYe->GetObject(), onField); }
    void PlaceNotice();
    void Bursts(one_hero_prefab&, School, float seconds);
    bool RunsTo(one_hero_prefab& from, one_hero_prefab& to, float seconds);
    one_hero_prefab* CardFor(const Unit&, one_hero_prefab::Effect);
    void ShowCollected();  // the sums of numbers that were not shown one by one
    void ShowNumber(one_hero_prefab&, int amount, std::string_view text = "", std::string_view color = "",
                    bool isHeavy = false);
    void ReadShowTypes();                 // how much the player wants to see
    bool ShowsPicture(int amount) const;  // of a hit or a heal as large as this
    Object& RowOf(const Unit& unit) { return *tran_content_hero->Children()[size_t(unit.row - 1)]; }
    Object& GroundOf(int row) { return *tran_content_map->Children()[size_t(row - 1)]; }
    one_hero_prefab* Card(const Unit&);      // null: it has none yet, or none any more
    float ShowSeconds(float seconds) const;  // at the battle's speed, but long enough to be seen

    std::unique_ptr<Fire> fire;
    float due = 0;  // ticks
    // What looks into the battle, and whether it was open: it halts it, and once it is closed the battle goes on, also
    // when the player had paused it before.
    std::vector<std::pair<const Object*, bool>> looks;
    int ticks = 0;
    // The last spell over many cells: what flies from its caster in the same moment is no bolt.
    struct {
        UnitId caster;
        int tick = -1;
        bool isStorm = false;
    } great;
    Side noticed = Side::敌;       // the last notice's
    std::map<YinXiao, int> heard;  // until which tick each kind is still
    bool areSidesChanged = true;
    std::vector<one_hero_prefab*> cards;  // by the unit's place
    // Unless names are shown, everybody is seen down to his feet, and the rows where somebody stands lie close to each
    // other. A row that everybody has left stays free.
    bool areWhole = false;
    std::array<bool, 9> areRowsTaken{};
    std::array<float, 9> lowered{};            // the ground of each row
    const one_hero_prefab* dragged = nullptr;  // null: nobody is
    Text showFireImgType, showFireTextType;
    bool bol_showFireLine = true, isLongGuaJi = false;

    Child<Image> img_ground{this, "Image_ground"};
    Child<FireShiYe> shiYe{this, "GameObject_ChangDi"};
    Child<Object> tran_content_map{this, "GameObject_ChangDi/GameObject_Map"};
    Child<Object> tran_content_hero{this, "GameObject_ChangDi/GameObject_Hero"};
    Child<Object> tran_content_dizuo{this, "GameObject_ChangDi/GameObject_DiZuo"};
    Child<FireLuoDian> luoDian{this, "GameObject_ChangDi/GameObject_LuoDian"};
    Child<Object> tran_content_xue{this, "GameObject_ChangDi/GameObject_Xue"};
    Child<Object> tran_content_shou{this, "GameObject_ChangDi/GameObject_Shou"};                 // whoever is dragged
    Child<FireDongHua> tran_content_houmian{this, "GameObject_ChangDi/GameObject_DongHua_hou"};  // behind all figures
    Child<FireDongHua> tran_content_donghua{this, "GameObject_ChangDi/GameObject_DongHua"};
    Child<Object> tran_content_shangfu{this, "GameObject_ChangDi/GameObject_ShangFu"};
    Child<Object> tran_content_hanhua{this, "GameObject_HanHua"};
    Child<Label> text_showTitle{this, "comTitle"};
    Child<Button> btn_showSeconds{this, "Image_showTime"};
    Child<Label> text_showSeconds{this, "Image_showTime/comText_showTime"};
    Child<Label> text_showSuDu{this, "Image_content_sudu/comText"};
    Child<Button> btn_sudu_left{this, "Image_content_sudu/Image_left"};
    Child<Button> btn_sudu_right{this, "Image_content_sudu/Image_right"};
    Child<Button> btn_view{this, "comButton_view"};
    Child<Button> btn_chetui{this, "comButton_chetui"};
    Child<Image> slider_juntuanqili_di{this, "comSlider_juntuanqili_di/Fill"};
    Child<Image> slider_juntuanqili_wo{this, "comSlider_juntuanqili_wo/Fill"};
    Child<Label> text_juntuanqicount_di{this, "comSlider_juntuanqili_di/Image_qi/comText"};
    Child<Label> text_juntuanqicount_wo{this, "comSlider_juntuanqili_wo/Image_qi/comText"};
    Child<Button> btn_yuanbing_di{this, "Image_btn_di"};
    Child<Button> btn_yuanbing_wo{this, "Image_btn_wo"};
    Child<Label> text_yuanbing_di{this, "Image_btn_di/comText"};
    Child<Label> text_yuanbing_wo{this, "Image_btn_wo/comText"};
    Child<Image> tran_firetongbao{this, "Image_fire_tongBao"};
    Child<Label> text_firetongbao{this, "Image_fire_tongBao/comText"};
    Child<FireCaiDan> caiDan{this, "Image_menu"};
    Child<FireMuBiao> muBiao{this, "Image_currSelectMsg"};
    Child<Image_beginFire> opening{this, "Image_beginFire"};
};
