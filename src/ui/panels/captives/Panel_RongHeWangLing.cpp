#include "ui/panels/captives/Panel_RongHeWangLing.h"

#include <algorithm>

#include "catalogues/Hero_BaseManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/heroes/FireFangAnManager.h"
#include "game/heroes/HeroChongFu.h"
#include "game/heroes/HeroMoXing.h"
#include "game/heroes/HeroNames.h"
#include "game/heroes/HeroRongHe.h"
#include "game/heroes/HeroShuXing.h"
#include "game/heroes/HeroWangLing.h"
#include "game/heroes/HeroZiZhi.h"
#include "game/heroes/HeroZuoQi.h"
#include "game/player/UserManager.h"
#include "game/skills/SkillNames.h"
#include "game/skills/SkillStrings.h"
#include "model/Hero.h"
#include "model/Hero_base.h"
#include "model/Hero_save.h"
#include "model/Skill.h"

namespace {

const Register<Panel_RongHeWangLing> registered;
const Register<Panel_RongHeWangLing103> registered103;

Ref<Hero_base> ModelOf(const Hero_save& hObj) { return Hero_BaseManager::CreateHero_BaseByXiuZheng(hObj.HName_base); }

// What he may cost to lead then, and whether that keeps the party at home, though the other one has left it.
std::string ForeseeLingDaoLi(const Hero_save& zhu, const Hero_save& fu) {
    using FireFangAnManager::CheckHeroIsInCurrFangAn, HeroManager::JiSuanLingDaoLi;
    Hero_base model = *ModelOf(zhu);
    const auto cost = [&](int lingDaoLi) {
        model.HLingDaoLi = lingDaoLi;
        return JiSuanLingDaoLi(model, zhu.HPinJie) + zhu.HLingDaoLi_EWai;
    };
    const auto [cheapest, dearest] = HeroManager::GetRongHeLingDaoLi(model, *ModelOf(fu));
    const int most = cost(dearest), more = most - JiSuanLingDaoLi(zhu),
              freed = CheckHeroIsInCurrFangAn(fu.HId) ? JiSuanLingDaoLi(fu) : 0;
    const bool mayBeTooMuch = CheckHeroIsInCurrFangAn(zhu.HId) &&
                              UserManager::GetTotLingDaoLi() + more - freed > UserManager::GetMaxLingDaoLi();
    return Str("\n", Rust("他出战占领导力"), "：", Azure(cost(cheapest)), " 到 ", Azure(most),
               mayBeTooMuch ? Str("\n", Red("领导力可能不够，队伍就不能出战")) : "");
}

// Whether the broth can raise him less high then: a fused model has no more aptitude than its profession gives.
bool LosesZiZhi(const Hero_base& model) {
    Hero_base fused = model;
    Hero_BaseManager::SetHeroChuShiMaxZiZhi(fused, 1, 1, 1, 1);
    return fused.HZiZhi_xue_max < model.HZiZhi_xue_max || fused.HZiZhi_lan_max < model.HZiZhi_lan_max ||
           fused.HZiZhi_gong_max < model.HZiZhi_gong_max || fused.HZiZhi_fang_max < model.HZiZhi_fang_max;
}

std::string ForeseeBeiDong(const Hero_save& zhu, const Hero_save& fu) {
    const auto old = SkillManager::CreateSkill_SkillBeiDongByNameStr(zhu.HSkill_BeiDongWangLing);
    std::string text =
        Str("当前主随从：", HeroManager::GetHeroShowName(zhu, true),
            old ? Str("\n", Rust("当前已融合亡灵被动"), "：", SkillManager::GetSkill_SkillBeiDongShowName(*old, false),
                      "，", Red("再融合就换掉它"))
                : "\n当前还没融合任何亡灵被动",
            "\n当前副随从：", HeroManager::GetHeroShowName(fu, true), "\n可能获得如下被动：");
    for (const auto& passive : HeroManager::GetSkillNameListByHeroSave(fu)) {
        text += "\n" + SkillManager::GetSkill_SkillBeiDongShowName(*passive, true);
        if (const std::string why = HeroManager::GetChongFu_xin(zhu, *passive); !why.empty())
            text += Str("\n", Red("给他", why));
    }
    return Str(Tinted("#5B5B00", text));
}

}  // namespace

const Panel_RongHeWangLing::Way Panel_RongHeWangLing::kMoXing = {
    {[](const Hero_save& hObj, const Ref<Hero_save>&) { return HeroManager::CheckCanRongHe_moXing(hObj); },
     "还未选择主随从", "取消选择", "主随从是主角以外的亡灵，要先在队伍里锁定"},
    HeroManager::RongHeMoXing,
    [](const Hero_save& zhu, const Hero_save& fu) {
        const int born = ModelOf(zhu)->HXueMai;
        return HeroManager::GetRongHePingGuResult(*ModelOf(zhu), *ModelOf(fu)) + ForeseeLingDaoLi(zhu, fu) +
               (LosesZiZhi(*ModelOf(zhu)) ? Str("\n", Brown(HeroManager::kYinHunTang), Red("的上限会降低")) : "") +
               // Nobody else is of the new model.
               (ModelOf(zhu)->HRongHeCount > 0 ? "" : Str("\n", Red("以后用不了"), Brown(HeroManager::kRongHeJi))) +
               (zhu.HXueMai > born ? Str("\n", Red("比同类高的 ", zhu.HXueMai - born, " 点血脉会丢掉")) : "");
    },
    [](const Hero& hObj) {
        const auto model = Hero_BaseManager::CreateHero_BaseByXiuZheng(hObj.HName_model);
        return Str("\n领导力：", Magenta(hObj.HLingDaoLi), "  融合次数：", Blue(model->HRongHeCount));
    },
    true};

const Panel_RongHeWangLing::Way Panel_RongHeWangLing103::kBeiDong = {
    {[](const Hero_save& hObj, const Ref<Hero_save>&) { return HeroManager::CheckCanRongHe_beiDong(hObj); },
     "还未选择主随从", "取消选择", "主随从不是亡灵，要先在队伍里锁定"},
    HeroManager::RongHeBeiDong,
    ForeseeBeiDong,
    [](const Hero& hObj) { return Str("\n领导力：", Magenta(hObj.HLingDaoLi)); },
    false};

Panel_RongHeWangLing::Panel_RongHeWangLing() : Panel_RongHeWangLing(kMoXing) {}
Panel_RongHeWangLing103::Panel_RongHeWangLing103() : Panel_RongHeWangLing(kBeiDong) {}

Panel_RongHeWangLing::Panel_RongHeWangLing(const Way& way)
    : Panel_RongHe(
          way.zhu,
          {[](const Hero_save& hObj, const Ref<Hero_save>&) { return HeroManager::CheckCanRongHe_wangLing(hObj); },
           "还未选择融合随从", "<color=red>取消选择</color>", "没有合适的随从：要没锁定、没派遣、没穿装备的亡灵"}),
      way(way) {}

void Panel_RongHeWangLing::LoadRongHeWangLing() {
    Clear();
    result = "";
    Show();
}

void Panel_RongHeWangLing::Show() {
    ShowSides();
    const Action fusion = way.fuse(GetZhu(), GetFu());
    const Text text = result.empty() ? GetPinGu(fusion) : result;
    const bool isTable = way.isTable && (!result.empty() || fusion.GetRefusal().empty());
    Box box = tran_pingGu->GetBox();
    box.columns = isTable ? 2 : 1;
    tran_pingGu->SetBox(box);
    FillList(*tran_pingGu, "Prefabs/Main/one_pinggu_prefab",
             isTable ? MyTool::GetStringListByStr(text, false, '\n') : List<Text>{text},
             [](Object& cell, const Text& line) { cell.Get<Label>().SetText(line); });
    btn_doronghe->LoadAction(fusion, [=, this] {
        Do(fusion, [=, this] {
            AudioManager::PlayYinXiao(YinXiao::打造);
            result = fusion.gained->text;
            OpenWaringForm("融合成功！", kDone);
        });
    });
}

std::string Panel_RongHeWangLing::GetPinGu(const Action& fusion) const {
    if (const std::string why = fusion.GetRefusal(); !why.empty())
        return Str("融合评估：\n", Tinted("#750000", why), "\n", Red("不满足融合的条件"));
    return Str("融合评估：\n", way.foresee(*GetZhu(), *GetFu()), "\n", GetXiaoShi());
}
