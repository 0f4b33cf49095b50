// What the rooms of fusion share: somebody stays, somebody goes.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"
#include "ui/framework/Shows.h"

class Panel_RongHe : public BaseMonoBehaviour {
protected:
    struct Side {
        // partner: who is chosen on the other side, or null.
        bool (*fits)(const Hero_save& hObj, const Ref<Hero_save>& partner);
        const char *none, *quXiao;
        const char* rule;  // whom it takes: an empty list tells it
    };
    Panel_RongHe(const Side& side_zhu, const Side& side_fu);

    virtual void Show() = 0;
    virtual void Chosen() {}                                        // another one, or nobody any more
    virtual std::string GetOther(const Hero&) const { return ""; }  // a line about a hero, with its break before it

    void Clear();
    void ShowSides();
    Ref<Hero_save> GetZhu() const { return zhu.GetHero(); }
    Ref<Hero_save> GetFu() const { return fu.GetHero(); }
    std::string GetXiaoShi() const;  // that he goes, and what he leaves

private:
    struct Place {
        Side side;
        Child<Button> slot;
        Child<Image> img_hero;
        Child<Object> tran_none;
        Child<Label> text_msg;
        Text hId = {};  // empty: nobody yet

        Ref<Hero_save> GetHero() const;
    };
    void ShowPlace(Place& place, Place& other);
    void SelectHero(Place& place, const Place& other);
    void Set(Place& place, const Text& hId);

    Place zhu, fu;
    Child<Object> tran_liu{this, "Image_liu"};
};
