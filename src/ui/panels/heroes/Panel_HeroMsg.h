// Everything about one hero: figures, equipment, skills. Some thirty screens open it; where the hero may be changed, it
// offers that as well, and tells its opener what has changed.
#pragma once

#include "engine/Slider.h"
#include "ui/framework/Shows.h"
#include "ui/framework/cells/one_heroFaceShow_prefab.h"
#include "ui/framework/widgets/comButtonMenu.h"
#include "ui/framework/widgets/comScrollText.h"
#include "ui/panels/heroes/Image_shuxingbiao.h"

namespace HeroManager {
enum class JiNeng;
}

// What somebody of this rank wears.
Color RankColor(int pinJie);

class Panel_HeroMsg : public Sheet {
public:
    using Menu = comButtonMenu::Menu;
    using Callback = comButtonMenu::Callback;

    // The callback hears the menu's keys, "关闭", and after changes "获得经验", "更换装备", "随从晋级", "调整技能",
    // "变更图片" or "更换职业勋章".
    void LoadHeroMsg(const Ref<Hero>& hObj_, const Menu& dic_menu_ = {}, const Callback& callback_ = {},
                     bool bol_canEdit_ = false);
    void LoadHeroMsg();  // texts and figures alone
    void Reload();       // after a change: the hero as it is now; lists stay where they are

    // --- Texts (HeroMsgTexts.cpp) ---
    static std::string GetJieDuanMsg(const Hero& hObj);  // what he does when he is hurt, a line each

private:
    Ref<Hero_save> GetSaved() const;  // null: he can't be changed here
    void Report(const std::string& what) const;
    void ReadAgain();  // the hero as it is now
    void LoadAgain();

    void LoadShowTypeButttonShow();
    void LoadCloseBtn();
    void LoadBigImg();
    void LoadZhiYeXunZhang();
    void SelectZhiYeXunZhang();
    void LoadFangAn();

    std::string GetShowMsg() const;  // beside the portrait
    std::string GetZiZhiMsg() const;
    std::string GetJieShaoMsg() const;  // above the table of attributes
    std::string GetSkillMsg() const;    // in its place
    std::string GetNaiJiuMsg() const;   // below the attributes: equipment that will break soon
    std::string GetOtherMsg() const;    // what follows both, each line with its break before it

    // --- Promotions (HeroMsgJinJi.cpp) ---
    std::string GetLink(std::string_view what) const;  // to one that can be had; empty without it
    void OnLink(const std::string& what);
    void TiShengZhuanYe();
    void TiShengPinJie();
    void TiShengXueMai();
    void YiWangQiaoJian();

    // --- Skills (HeroMsgSkill.cpp) ---
    void LoadSkillList();
    void OpenPuGong();
    void OpenSkill(const Ref<Skill_ZhuDong>& skill);
    void OpenSkill(const Ref<Skill_BeiDong>& skill);
    void OpenSkill(const Ref<Skill_JunTuan>& skill);
    void TiShengSkill(HeroManager::JiNeng skillType, const std::string& sName, const std::string& showName);
    void QieHuanSkill(const Skill_BeiDong& skill);
    void ShowSwitched();
    void DoQieHuaFeiCuiSkill(const Ref<Hero_save>& currHeroSave);
    void SelectDream(const Ref<Hero_save>& currHeroSave);
    int GetMaxSkillTiShengLevel() const;
    bool IsFromHeroList() const;

    // --- Equipment (HeroMsgZhuangBei.cpp) ---
    void LoadZhuangBeiList();
    void WarnOfWear();
    void LoadZhuangBeiMsg(Object& slot, const std::string& sort, const Ref<Goods>& worn);
    void OpenZhuangBei(const Ref<Goods>& worn);
    void DoChuanDaiZhuangBei(const std::string& sort);
    void SelectZhuangBei(const std::string& sort, const Ref<Goods>& worn);
    void ChangeZhuangBei(const Ref<Goods>& worn, const Ref<Goods>& chosen);

    // --- Experience (HeroMsgJingYan.cpp) ---
    void LoadJingYan();
    void SelectJingYan();
    void AddHeroJingYan(const Ref<Goods>& scroll, int count);
    void ShowShengJi(int levels);

    Ref<Hero> hObj;
    Menu dic_menu;
    Callback callback;
    bool bol_canEdit = false;
    bool bol_isTiShiSave = false;  // whether to keep a dream is settled, until another one is chosen
    std::string currShowType;

    Child<Label> text_showTitle{this, kTitle};
    Child<Button> btn_close{this, kClose};
    Child<one_heroFaceShow_prefab> class_showHeroFace{this, "Image_msg/one_heroFaceShow_prefab"};
    Child<Image> img_rank{this, "Image_msg/Image_rank"};
    Child<Label> text_showWuXing{this, "Image_msg/Image_wuxing/comText"};
    Child<Label> text_showMsg{this, "Image_msg/comText_msg"};
    Child<Slider> slider_jingyan{this, "Image_msg/comSlider_jingyan"};
    Child<Object> tran_guang{this, "Image_msg/Image_guang"};  // for who has gained a level
    Child<Label> text_slider_jingyan{this, "Image_msg/comSlider_jingyan/comText"};
    Child<Button> tran_btn_getjingyan{this, "Image_msg/Image_getjingyan"};
    Child<Label> text_showZiZhi{this, "Image_msg/Image_zizhi/comText"};
    Child<Button> btn_zhiyexunzhang{this, "Image_msg/Image_zhiyexunzhang"};
    Child<Object> tran_zhiyexunzhang{this, "Image_msg/Image_zhiyexunzhang/Image_show"};
    Child<Label> text_zhiyexunzhang_level{this, "Image_msg/Image_zhiyexunzhang/Image/comText"};
    Child<Object> tran_content_zhuangbei{this, "Image_msg/Image_zhuangbei"};
    Child<Object> tran_content_skill{this, "Image_msg/Scroll View_skill/Viewport/Content"};
    Child<comScrollText> text_showShuXing{this, "Image_shuxing/comScrollText"};
    Child<Label> text_links{this, "Image_shuxing/comScrollText/Viewport/Content"};
    Child<Object> tran_shuxing{this, "Image_shuxing/Scroll View"};
    Child<Label> text_jieshao{this, "Image_shuxing/Scroll View/Viewport/Content/comText_jieshao"};
    Child<Image_shuxingbiao> class_shuxing{this, "Image_shuxing/Scroll View/Viewport/Content/Image_shuxingbiao"};
    Child<Label> text_qita{this, "Image_shuxing/Scroll View/Viewport/Content/comText_qita"};
    Child<Button> btn_shuxingshuoming_btn{this, "Image_shuxing/Image_shuxingshuoming_btn"};
    Child<Button> btn_showType{this, "Image_shuxing/Image_shuxingshuoming_showType"};
    Child<Label> text_btn_showType{this, "Image_shuxing/Image_shuxingshuoming_showType/comText"};
    Child<Button> tran_showFangAn{this, "Image_edit/Image_zhuangbeifangan"};
    Child<Label> text_showFangAn{this, "Image_edit/Image_zhuangbeifangan/comText"};
    Child<Button> tran_tiaozheng{this, "Image_edit/Image_skillTiaoZheng"};
    Child<Object> tran_bigImg{this, "Image_bigImg"};
    Child<Image> img_bigImg{this, "Image_bigImg/Image"};
    Child<Button> btn_changeimg{this, "Image_bigImg/Image_changeimg"};
    Child<Button> btn_bigImg_close{this, "Image_bigImg/Image_close"};
    Child<comButtonMenu> menu{this, "Image_menu"};
    Shows<&CunDang::list_HeroSave, &CunDang::list_goods_baoguo, &CunDang::list_zhiyexunzhang,
          &CunDang::list_HeroZhuangBeiFangAn, &CunDang::list_GuYongBing>
        hero{this, [this] { LoadAgain(); }};
};
