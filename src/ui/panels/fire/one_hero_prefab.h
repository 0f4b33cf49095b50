// The card of a unit on the board: who it is, how it fares, what it does. It follows its unit from its coming to its
// leaving.
#pragma once

#include <array>
#include <functional>
#include <optional>

#include "battle/Unit.h"
#include "ui/framework/BaseMonoBehaviour.h"
#include "ui/panels/fire/FireDongZuo.h"
#include "ui/panels/fire/FireShouBi.h"
#include "ui/panels/fire/one_dizuo_prefab.h"
#include "ui/panels/fire/one_shangfu_prefab.h"
#include "ui/panels/fire/one_xue_prefab.h"

class one_hero_prefab : public BaseMonoBehaviour {
public:
    static Rect AreaOf(int row, int column);  // of a cell, on the field

    // One of ours before and after a battle: its picture down to the feet, so high, with its feet there; or it lies
    // there, a little smaller.
    static std::string BodyOf(const Hero& hero);
    static void PutOnGround(Image& figure, float foot, float high, bool lies);

    // Where what it stands on, its bars, and what rises over it shall lie
    void LoadHeroMessage(const Unit& unit, Object& content_dizuo, Object& content_xue, Object& content_shangfu);
    void Leave();
    const Unit& GetUnit() const { return *unit; }
    Vec2 Middle() const;                                           // of its figure, on the field
    Vec2 Foot() const;                                             // where it stands
    float BodyWidth() const;                                       // of its picture down to the feet
    bool IsLeftHanded() const;                                     // it has its weapon at the left there
    float Size() const { return size * row.tall; }                 // of its figure; 1: as large as its cell
    float Tall() const { return isWhole ? kTall * row.tall : 0; }  // in its own units; 0: it is a card
    Rect Room() const;                                             // that it takes of the field
    void LoadBeside(const Rect& seen);                             // of the field
    // In its own units: where the ground beside it begins and ends, from its middle; and whether something is to be
    // read there
    Vec2 Beside(bool isRight) const;
    bool Shows(Rect room, bool countsSigns);
    bool IsOut() const;  // far from its place

    void LoadHeroPostion();  // where its unit stands now
    // Whoever is dangerous stands out over the free cells around: asked for a row and a column beside its own. It makes
    // room for those who come later.
    void LoadDaXiao(const std::function<bool(int, int)>& isFree);
    // Down to its feet, in a row of the field; or, with none, its name on a card in its own cell
    struct Row {
        float top = 0, tall = 1;  // where it begins, and how tall its figures are: 1 at most
    };
    static constexpr float kTall = 420;  // these
    void LoadWhole(std::optional<Row> row);
    void LoadHeroMessage_main();  // who it is: again when it takes another form
    void LoadXueShow();           // bars, states and cast
    void LoadSelectShow(bool isSelected) { tran_select->SetActive(isSelected); }

    void PlayDongHua_gongJi(bool grows);          // it leaps forward
    bool TryLeapAt(const FireDongZuo::Leap& at);  // on the field, instead
    bool IsMoving() const { return dongZuo.IsLeaping(); }
    // Where its last blow has come from, and what it was: it throws it away from there, a heavy one further.
    struct Blow {
        Vec2 way;  // as long as 1
        std::string_view mark;
    };
    void SetBlow(Vec2 from, std::string_view mark);
    const Blow& LastBlow() const { return blow; }
    void PlayDongHua_shouShang(int damage);
    void Jolt(float far);
    void PlayDongHua_siWang();
    void PlayDongHua_skill(const std::string& picture, float seconds) { bars->ShowSkill(picture, seconds); }
    void PlayDongHua_skill_text(const std::string& text, float seconds);  // where casts have their names
    void Float(const std::string& text, float seconds, one_shangfu_prefab::Kind kind, const std::string& note = "") {
        texts->Float(text, seconds, kind, note);
    }

    void OnFrame(float seconds) override;

    // At the highest speed one effect of a kind is enough for seconds of battle time.
    enum Effect { 受伤害, 扣血, 护盾, 圆圈, 爆炸, 边框, 法术 };
    bool MayShow(Effect effect);

    // What its numbers add up to while single ones are not shown.
    int totShangHai_jia = 0, totShangHai_jian = 0;

private:
    Rect Cell() const;     // where it stands, as large as a card
    float Higher() const;  // how much higher than on a card its head is
    void LoadSize(float shown);
    void LoadTint(Color tint);  // of its figure
    void LoadStateShow();
    void LoadShiFaShow();
    // They go with it.
    std::array<Object*, 3> Others() const { return {&ground->GetObject(), &bars->GetObject(), &texts->GetObject()}; }

    const Unit* unit = nullptr;
    one_dizuo_prefab* ground = nullptr;
    one_xue_prefab* bars = nullptr;
    one_shangfu_prefab* texts = nullptr;
    std::string shownStates, shownAs;
    std::array<float, 7> shownUntil{};  // the second of the battle, by effect
    float size = 1;
    float widest = 1;       // how much of the free cells it may still take
    bool hasStood = false;  // and been seen
    bool isWhole = false;
    Row row;                       // then
    Vec2 place;                    // its middle on the field, when it stands still
    Vec2 aside;                    // from its cell's middle, when it is larger
    std::array<float, 2> edges{};  // of what is seen, from its place
    std::array<bool, 2> isFreeBeside{};
    float settled = 1;  // how much of its way it has gone from where it stood, as large as it was
    float sizeBefore = 1;
    Vec2 strayed;
    FireDongZuo dongZuo;
    Blow blow;
    float pain = 0;       // how red it is from the last blow
    float wince = 0;      // seconds that a heavy blow still presses its eyes shut
    bool isTold = false;  // the bar says something else for a moment

    Child<Image> img_face{this, "Image_heroFace"};
    Child<FireShouBi> shouBi{this, "Image_heroFace/Image_shouBi"};
    Child<Object> tran_yun{this, "Image_yun"};
    Child<Object> tran_heroName{this, "Image_heroName"};
    Child<Label> text_heroName{this, "Image_heroName/comText_heroName"};
    Child<Object> tran_tanhao{this, "Content_fuhao/Image_tanhao"};
    Child<Object> tran_guyongbing{this, "Content_fuhao/Image_guyongbing"};
    Child<Label> text_cunhuo{this, "Content_fuhao/Content_hao/Image_cunhuo/comText"};
    Child<Label> text_bianyi{this, "Content_fuhao/Content_hao/Image_bianyi/comText"};
    Child<Label> text_zhuilie{this, "Content_fuhao/Content_hao/Image_zhuilie/comText"};
    Child<Object> tran_fuhao{this, "Content_fuhao"};
    Child<Object> tran_stat{this, "Content_fuhao/Content_stat"};
    Child<Object> tran_huabian2{this, "Image_huabian2"};
    Child<Object> tran_jiao{this, "comSlider_skilljindu/Image_jiao"};
    Child<Object> tran_border{this, "Image_border"};
    Child<Object> tran_select{this, "Image_select"};
    Child<Object> slider_skilljindu{this, "comSlider_skilljindu"};
    Child<Image> fill_skilljindu{this, "comSlider_skilljindu/Fill"};
    Child<Label> text_skilljindu{this, "comSlider_skilljindu/comText"};
};
