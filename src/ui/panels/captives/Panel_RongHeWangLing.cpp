#include "ui/panels/captives/Panel_RongHeWangLing.h"

#include "catalogues/Hero_BaseManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/heroes/HeroMoXing.h"
#include "game/heroes/HeroNames.h"
#include "game/heroes/HeroRongHe.h"
#include "game/heroes/HeroZuoQi.h"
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

std::string ForeseeBeiDong(const Hero_save& zhu, const Hero_save& fu) {
    const auto old = SkillManager::CreateSkill_SkillBeiDongByNameStr(zhu.HSkill_BeiDongWangLing);
    std::string text =
        Str("当前主随从：", HeroManager::GetHeroShowName(zhu, true),
            old ? Str("\n", Rust("当前已融合亡灵被动"), "：", SkillManager::GetSkill_SkillBeiDongShowName(*old, false))
                : "\n当前还没融合任何亡灵被动",
            "\n当前副随从：", HeroManager::GetHeroShowName(fu, true), "\n可能获得如下被动：");
    for (const auto& passive : HeroManager::GetSkillNameListByHeroSave(fu))
        text += "\n" + SkillManager::GetSkill_SkillBeiDongShowName(*passive, true);
    return Str(Tinted("#5B5B00", text));
}

}  // namespace

const Panel_RongHeWangLing::Way Panel_RongHeWangLing::kMoXing = {
    {[](const Hero_save& hObj, const Ref<Hero_save>&) { return HeroManager::CheckCanRongHe_moXing(hObj); },
     "还未选择主随从", "取消选择", "主随从得是亡灵，而且先锁定"},
    HeroManager::RongHeMoXing,
    [](const Hero_save& zhu, const Hero_save& fu) {
        return HeroManager::GetRongHePingGuResult(*ModelOf(zhu), *ModelOf(fu));
    },
    [](const Hero& hObj) {
        const auto model = Hero_BaseManager::CreateHero_BaseByXiuZheng(hObj.HName_model);
        return Str("\n领导力：", Magenta(hObj.HLingDaoLi), "  融合次数：", Blue(model->HRongHeCount));
    },
    true};

const Panel_RongHeWangLing::Way Panel_RongHeWangLing103::kBeiDong = {
    {[](const Hero_save& hObj, const Ref<Hero_save>&) { return HeroManager::CheckCanRongHe_beiDong(hObj); },
     "还未选择主随从", "取消选择", "主随从要先锁定，亡灵不算"},
    HeroManager::RongHeBeiDong,
    ForeseeBeiDong,
    [](const Hero& hObj) { return Str("\n领导力：", Magenta(hObj.HLingDaoLi)); },
    false};

Panel_RongHeWangLing::Panel_RongHeWangLing() : Panel_RongHeWangLing(kMoXing) {}
Panel_RongHeWangLing103::Panel_RongHeWangLing103() : Panel_RongHeWangLing(kBeiDong) {}

Panel_RongHeWangLing::Panel_RongHeWangLing(const Way& way)
    : Panel_RongHe(way.zhu, {[](const Hero_save& hObj, const Ref<Hero_save>&) {
                                 return HeroManager::CheckCanRongHe_wangLing(hObj);
                             },
                             "还未选择融合随从", "<color=red>取消选择</color>", "融合随从得是亡灵，没有锁定和穿戴"}),
      way(way) {}

void Panel_RongHeWangLing::LoadRongHeWangLing() {
    Clear();
    result = "";
    Show();
}

void Panel_RongHeWangLing::Show() {
    ShowSides();
    const auto fusion = way.fuse(GetZhu(), GetFu());
    const Text text = result.empty() ? GetPinGu(fusion) : result;
    const bool isTable = way.isTable && (!result.empty() || fusion.pingGu.empty());
    Box box = tran_pingGu->GetBox();
    box.columns = isTable ? 2 : 1;
    tran_pingGu->SetBox(box);
    FillList(*tran_pingGu, "Prefabs/Main/one_pinggu_prefab",
             isTable ? MyTool::GetStringListByStr(text, false, '\n') : List<Text>{text},
             [](Object& cell, const Text& line) { cell.Get<Label>().SetText(line); });
    Action attempt = fusion;
    attempt.refusal = [fits = fusion.pingGu.empty()] { return fits ? "" : "不满足融合的条件"; };
    btn_doronghe->LoadAction(attempt, [=, this] {
        Do(attempt, [=, this] {
            AudioManager::PlayYinXiao(YinXiao::打造);
            result = fusion.gained->text;
            OpenWaringForm("融合成功！", kDone);
        });
    });
}

std::string Panel_RongHeWangLing::GetPinGu(const HeroManager::RongHeWangLing& fusion) const {
    if (!fusion.pingGu.empty())
        return Str("融合评估：\n", Tinted("#750000", fusion.pingGu), "\n", Red("不满足融合的条件"));
    return Str("融合评估：\n", way.foresee(*GetZhu(), *GetFu()), "\n", GetXiaoShi());
}
