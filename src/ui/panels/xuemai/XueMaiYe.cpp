// The pages of the bloodline trial: skills, what the hero carries, relics.
#include <algorithm>

#include "catalogues/XueMaiJinHuaModelManager.h"
#include "core/AudioManager.h"
#include "core/CunDang.h"
#include "core/Tints.h"
#include "model/Goods.h"
#include "model/Hero_save.h"
#include "model/XueMaiJinHuaModel.h"
#include "ui/framework/cells/one_goodsshow_prefab.h"
#include "ui/framework/cells/one_heroShow_prefab.h"
#include "ui/panels/goods/Panel_GoodsMsg.h"
#include "ui/panels/heroes/Panel_HeroMsg.h"
#include "ui/panels/xuemai/Panel_XueMaiJinHua.h"
#include "ui/panels/xuemai/XueMaiSkill.h"

using XueMaiShiLian::Kind;

namespace {

const Register<Image_content_msg> registered_msg;
const Register<Image_content_xiedai> registered_xiedai;
const Register<Image_content_yibao> registered_yibao;

// Both skill lists follow this order, so ZhuDong skills stand before BeiDong ones.
constexpr Kind kKinds[] = {Kind::ZhuDong, Kind::BeiDong};
// These texts are the menu keys and also what comes back as the chosen entry. What the button
// shows may differ: the key 前移 is drawn with a space in it.
constexpr const char *kLearn = "添加技能", *kForget = "删除技能", *kEarlier = "前移", *kLater = "后移";
constexpr const char *kTakeOff = "移除装备", *kSendAway = "移除随从";

}  // namespace

// --- Skills ---

void Image_content_msg::LoadContent_Msg(Panel_XueMaiJinHua& panel) {
    class_xuemaijinhua = &panel;
    // Upgrades run before the two lists are filled, so that the lists show the skills after
    // replacement. A count of zero opens no message.
    if (const int count = XueMaiShiLian::ShengJi(); count > 0)
        panel.OpenWaringForm(Str("为 ", Blue(count), " 个技能做了升级替换"), kPlain);
    LoadSkillTemp();
    LoadSkillSelf();
}

void Image_content_msg::LoadSkillTemp() {
    XiaoHuiAllChildObj_fromPool(*tran_content_temp);
    for (const Kind kind : kKinds)
        for (const auto& [name, level] : XueMaiShiLian::Won(kind))
            AddXueMaiSkill(*class_xuemaijinhua, *tran_content_temp, kind, name, level, {{kLearn, Blue(kLearn)}},
                           [this, kind, name = name](const std::string& chosen) {
                               // XueXi answers with a refusal text, empty when the skill was
                               // learned, and Do handles both. The closure owns its copy of the
                               // name, since the tap comes long after the loop has ended.
                               if (chosen == kLearn) Do(XueMaiShiLian::XueXi(kind, name));
                           });
    // Cells are counted, not won skills, because AddXueMaiSkill adds no cell for a name it can't
    // create.
    text_none->SetText(tran_content_temp->Children().empty() ? "赢来的技能会放在这里" : "");
}

void Image_content_msg::LoadSkillSelf() {
    const auto [max_count_zhudong, max_count_beidong, max_count_hero] = XueMaiShiLian::GetShangXian();
    XiaoHuiAllChildObj_fromPool(*tran_content_self);
    for (const Kind kind : kKinds) {
        const auto& known = XueMaiShiLian::Known(kind);
        int place = 0;
        for (const auto& [name, level] : known) {
            comButtonMenu::Menu menu = {{kForget, kind == Kind::ZhuDong ? Red(kForget) : Blue(kForget)}};
            if (kind == Kind::ZhuDong && place > 0) menu[kEarlier] = Blue("前 移");
            // With three skills known and a limit of five, places 0 and 1 can move back, while at
            // place 2 the test 2 + 1 < 3 fails. The first skill likewise gets no entry for moving
            // forward.
            if (kind == Kind::ZhuDong && place < max_count_zhudong && place + 1 < int(known.size()))
                menu[kLater] = Blue("后 移");
            ++place;
            AddXueMaiSkill(*class_xuemaijinhua, *tran_content_self, kind, name, level, menu,
                           [this, kind, name = name](const std::string& chosen) {
                               if (chosen == kForget) XueMaiShiLian::YiWang(kind, name);
                               else if (chosen == kEarlier) XueMaiShiLian::YiDong(name, -1);
                               else if (chosen == kLater) XueMaiShiLian::YiDong(name, 1);
                               else return;
                               // Forgetting and moving give no refusal here, so the empty text
                               // goes straight to the redraw. An unknown choice has returned
                               // before this.
                               Do("");
                           });
        }
        // With more skills known than the limit this is negative, say 4 - 6 = -2, and the loop
        // adds no empty places.
        const int free = (kind == Kind::ZhuDong ? max_count_zhudong : max_count_beidong) - int(known.size());
        for (int i = 0; i < free; ++i)  // how much it can still learn
            CreateGameObj_fromPool("Prefabs/XueMaiJinHu/one_kongwei_prefab", *tran_content_self);
    }
}

// Common end of the skill actions. A refusal is shown and leaves the lists as they are; an empty
// text means success, so the sound plays and both lists and the hero's message are loaded again.
void Image_content_msg::Do(const std::string& refusal) {
    if (!refusal.empty()) return class_xuemaijinhua->OpenWaringForm(refusal);
    AudioManager::PlayYinXiao(YinXiao::打造);
    LoadSkillTemp();
    LoadSkillSelf();
    class_xuemaijinhua->LoadHeroMessage();
}

// --- Equipment and followers ---

void Image_content_xiedai::LoadContent_XieDai(Panel_XueMaiJinHua& panel) {
    class_xuemaijinhua = &panel;
    LoadZhuangBeiList();
    LoadHeroListShow();
}

void Image_content_xiedai::LoadZhuangBeiList() {
    // A reference into the current run, not a copy: taking something off below changes the run
    // itself. The closures keep this reference, so the list must outlive the cells.
    auto& worn = currCunDang.currXueMaiJinHua->List_ZhuangBei;
    FillList(*tran_content_goods, "Prefabs/Main/one_goodsshow_prefab", worn, [&](Object& cell, const Ref<Goods>& gObj) {
        cell.Get<one_goodsshow_prefab>().LoadGoodsShow(gObj);
        MyOnClick(cell, [this, &worn, gObj] {
            class_xuemaijinhua->Open<Panel_ZhuangBeiMsg>().LoadZhuangBeiMsg(
                gObj, {{kTakeOff, Red(kTakeOff)}}, [this, &worn, gObj](const std::string& chosen) {
                    if (chosen != kTakeOff) return;
                    // The callback compares against its own copy of gObj, which stays valid while
                    // the list closes the gap. The list is redrawn only after the erase, or the
                    // item would still show.
                    std::erase(worn, gObj);
                    LoadZhuangBeiList();
                    Removed();
                });
        });
    });
}

void Image_content_xiedai::LoadHeroListShow() {
    auto& followers = currCunDang.currXueMaiJinHua->List_Hero;
    // The limit is only told here. Followers beyond it stay in the list until the player sends
    // them away.
    const int most = XueMaiShiLian::GetShangXian().max_count_hero;
    text_showHeroTiShi->SetText(Str("当前携带的随从列表：", Brown("超过 ", Blue(most), " 个将无法开战")));
    FillList(*tran_content_hero, "Prefabs/Main/one_heroShow_prefab", followers,
             [&](Object& cell, const Ref<Hero_save>& save) {
                 // The hero is built from the save for display, while the save is what the list
                 // holds. The tap therefore keeps both: one to show, the other to erase.
                 const auto hero = XueMaiShiLian::CreateHeroObjBySuiCong(save);
                 cell.Get<one_heroShow_prefab>().LoadHeroShow(hero);
                 MyOnClick(cell, [this, &followers, save, hero] {
                     class_xuemaijinhua->Open<Panel_HeroMsg>().LoadHeroMsg(
                         hero, {{kSendAway, Red(kSendAway)}}, [this, &followers, save](const std::string& chosen) {
                             if (chosen != kSendAway) return;
                             std::erase(followers, save);
                             LoadHeroListShow();
                             Removed();
                         });
                 });
             });
}

// Called after the erase by both lists, so that the hero's message is loaded from what is left.
void Image_content_xiedai::Removed() {
    AudioManager::PlayYinXiao(YinXiao::打造);
    class_xuemaijinhua->LoadHeroMessage();
}

// --- Relics ---

void Image_content_yibao::LoadContent_YiBao() {
    const auto isListed = [](const Ref<YiBaoModel>& relic) { return relic->YType != "特殊"; };  // these have their own
    // Set before Load, so that it is in place when the pages call it. It copies isListed, a local
    // that ends with this method.
    pages.then = [=, this](const auto& relics) {
        // none_of is also true for an empty list, so the text appears with no relics as well as
        // with special ones alone.
        text_none->SetText(std::ranges::none_of(relics, isListed) ? "还没有得到异宝" : "");
    };
    pages.Load(currCunDang.currXueMaiJinHua->List_YiBao, "Prefabs/XueMaiJinHu/one_yibaoshow_prefab",
               [=](Object& row, const Ref<YiBaoModel>& relic) {
                   // Special relics get a row too, which is merely hidden. Setting the flag both
                   // ways shows a row again if it was hidden before.
                   row.SetActive(isListed(relic));
                   row.Get<Label>("comText").SetText(XueMaiJinHuaModelManager::GetYiBaoShowMsg(*relic));
               });
}
