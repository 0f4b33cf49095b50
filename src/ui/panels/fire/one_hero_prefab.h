// The card of a unit on the board: who it is, how it fares, what it does. It follows its unit from its coming to its
// leaving.
#pragma once

#include <array>

#include "battle/Unit.h"
#include "ui/framework/BaseMonoBehaviour.h"
#include "ui/panels/fire/FireDongZuo.h"
#include "ui/panels/fire/FireShenTi.h"
#include "ui/panels/fire/FireZhanWei.h"
#include "ui/panels/fire/FireZhaoShi.h"
#include "ui/panels/fire/one_dizuo_prefab.h"
#include "ui/panels/fire/one_shangfu_prefab.h"
#include "ui/panels/fire/one_xue_prefab.h"

class one_hero_prefab : public BaseMonoBehaviour {
public:
    // One of ours before and after a battle: its picture down to the feet, so high, with its feet there; or it lies
    // there, a little smaller.
    static std::string BodyOf(const Hero& hero);
    static void PutOnGround(Image& figure, float foot, float high, bool lies);

    // Where what it stands on, its bars, and what rises over it shall lie
    void LoadHeroMessage(const Unit& unit, Object& content_dizuo, Object& content_xue, Object& content_shangfu);
    void Leave();
    const Unit& GetUnit() const { return *unit; }
    const FireZhanWei& ZhanWei() const { return zhanWei; }
    Vec2 Middle() const;               // of its figure, on the field
    Vec2 Weapon(bool isRaised) const;  // in its hand there
    Vec2 Foot() const;                 // where that stands now
    bool StrikesToTheLeft() const;     // it has its weapon, or its jaws, at the left there
    float Size() const { return zhanWei.Size() * zhanWei.Share(); }  // of its figure; 1: as large as its cell
    bool Shows(Rect room, bool countsSigns);                         // something to be read there, in its own units

    void LoadHeroPostion();  // where its unit stands now
    // Its ground, its figure and its bars, from below
    void LieOn(Object& forGround, Object& forFigure, Object& forBars);
    void LoadDaXiao(const std::function<bool(int, int)>& isFree);
    void LoadWhole(const std::optional<FireZhanWei::Row>& row);  // down to its feet; or, with none, its name on a card
    void LoadBeside(const Rect& seen) { zhanWei.SetSeen(seen); }
    void LoadHeroMessage_main();  // who it is: again when it takes another form
    void LoadXueShow();           // bars, states and cast
    void LoadSelectShow(bool isSelected) { tran_select->SetActive(isSelected); }

    void PlayDongHua_gongJi(bool grows);          // it leaps forward
    bool TryLeapAt(const FireDongZuo::Leap& at);  // on the field, instead
    Vec2 AboveBars(Vec2 way) const;               // no further down than its own bars leave free
    bool IsMoving() const { return dongZuo.IsLeaping(); }
    float ComesBack() const { return dongZuo.ComesBack(); }
    bool TryComeHome();  // wherever it has run: a finger takes it
    bool IsDragged() const;
    void LetGo();                                        // from a finger: it glides home
    Vec2 Away() const;                                   // of its figure, from its card
    void Live(float seconds) { shenTi->Live(seconds); }  // it breathes
    void Hold(float seconds) { dongZuo.Hold(seconds); }  // while what it has thrown flies
    void Throw() { shenTi->Throw(); }                    // what it has cast
    // Where its last blow has come from, and what it was: it throws it away from there, a heavy one further.
    struct Blow {
        Vec2 way;  // as long as 1
        FireZhaoShi look;
    };
    void SetBlow(Vec2 from, const FireZhaoShi& look);
    const Blow& LastBlow() const { return blow; }
    void SetStriker(one_hero_prefab& runner) { striker = &runner, runner.struck = this; }  // who runs up to it
    int StrikersSide() const;  // -1: he strikes it from the left; 0: nobody is there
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
    float Higher();
    float FieldScale() const;
    Vec2 Strayed() const;  // from its place: on its way there, or in somebody's hand
    void LoadPlace();
    void LoadStateShow();
    void LoadShiFaShow();
    // It, and what goes with it
    std::array<Object*, 4> Parts() const {
        return {&GetObject(), &ground->GetObject(), &bars->GetObject(), &texts->GetObject()};
    }

    const Unit* unit = nullptr;
    one_dizuo_prefab* ground = nullptr;
    one_xue_prefab* bars = nullptr;
    one_shangfu_prefab* texts = nullptr;
    std::string shownStates, shownAs;
    std::array<float, 7> shownUntil{};  // the second of the battle, by effect
    FireZhanWei zhanWei;
    FireDongZuo dongZuo;
    Blow blow;
    Handle<const one_hero_prefab> striker, struck;  // who ran up to it last; to whom it runs now
    float fieldWhenTaken = 1;                       // the field's scale when a finger last took it
    bool isTold = false;                            // the bar says something else for a moment

    Child<FireShenTi> shenTi{this, "Image_heroFace"};
    Child<Image> img_jiaobian{this, "Image_jiaobian"};  // what lies at its feet, and stays there
    Child<Object> tran_yun{this, "Image_yun"};
    Child<Object> tran_heroName{this, "Image_heroName"};
    Child<Label> text_heroName{this, "Image_heroName/comText_heroName"};
    Child<Object> tran_tanhao{this, "Content_fuhao/Image_tanhao"};
    Child<Object> tran_guyongbing{this, "Content_fuhao/Image_guyongbing"};
    Child<Label> text_cunhuo{this, "Content_fuhao/Content_hao/Image_cunhuo/comText"};
    Child<Label> text_bianyi{this, "Content_fuhao/Content_hao/Image_bianyi/comText"};
    Child<Label> text_zhuilie{this, "Content_fuhao/Content_hao/Image_zhuilie/comText"};
    Child<Object> tran_fuhao{this, "Content_fuhao"};
    Child<Object> tran_hao{this, "Content_fuhao/Content_hao"};
    Child<Object> tran_stat{this, "Content_fuhao/Content_stat"};
    Child<Object> tran_huabian2{this, "Image_huabian2"};
    Child<Object> tran_jiao{this, "comSlider_skilljindu/Image_jiao"};
    Child<Object> tran_border{this, "Image_border"};
    Child<Object> tran_select{this, "Image_select"};
    Child<Object> slider_skilljindu{this, "comSlider_skilljindu"};
    Child<Image> fill_skilljindu{this, "comSlider_skilljindu/Fill"};
    Child<Label> text_skilljindu{this, "comSlider_skilljindu/comText"};
};
