#include "ui/panels/buildings/Panel_JianZhu_XuePing.h"

#include <ranges>

#include "catalogues/Skill_BaseManager.h"
#include "core/Tints.h"
#include "game/heroes/HeroSaveSkills.h"
#include "game/player/User_OtherManager.h"
#include "game/skills/SkillNames.h"
#include "game/world/JunTuanZhuDiManager.h"
#include "model/Skill.h"
#include "model/User.h"
#include "ui/framework/bench/comPriceButton.h"

namespace {

const Register<Panel_JianZhu_XuePing> registered;
}  // namespace

void Panel_JianZhu_XuePing::LoadJianZhuXuePing() {
    text_rongliang->SetText(Str("血瓶容量：", Blue(User_OtherManager::GetXuePingTotValue())));
    FillList(*tran_content, "Prefabs/Main/one_xueping_prefab",
             std::views::iota(1, JunTuanZhuDiManager::GetJianZhuLevel("军团实验室") + 1),
             [this](Object& cell, int level) { LoadUpgrade(cell, level); });
}

void Panel_JianZhu_XuePing::LoadUpgrade(Object& cell, int level) {
    const auto& owned = currCunDang.currUserOtherObj->XuePingList;
    const int next = int(owned.size()) + 1;
    const auto skill =
        level < next ? Skill_BaseManager::CreateSkill_BeiDongByName(owned[size_t(level) - 1], level) : nullptr;
    cell.SetName(Str("等级", level));
    cell.Get<Image>("Image_order").SetPicture(level < next ? "look/round_main" : "look/round");
    cell.Get<Label>("Image_order/comText").SetText(Str(level));
    cell.Get<Label>("comText").SetText(skill ? SkillManager::GetSkill_SkillBeiDongShowName(*skill, true)
                                             : Str(Tinted("#AE0000", "还没激活当前等级的血瓶")));

    cell.Child("Image_chongzhi").SetActive(level < next);
    cell.Child("Image_jihuo").SetActive(level == next);
    if (level < next)
        cell.Get<comPriceButton>("Image_chongzhi").LoadAction(User_OtherManager::ChongZhiXuePing(level - 1), [=, this] {
            DoChongZhi(level);
        });
    if (level == next)
        cell.Get<comPriceButton>("Image_jihuo").LoadAction(User_OtherManager::JiHuoXuePing(), [=, this] {
            DoJiHuo(level);
        });
}

void Panel_JianZhu_XuePing::DoJiHuo(int level) {
    const Action upgrade = User_OtherManager::JiHuoXuePing();
    AskAndDo(Str("确定要", Red("花费", Blue(upgrade.gold), "金币"), "激活等级 ", Blue(level), " 的血瓶吗？"), upgrade,
             [this] {
                 AudioManager::PlayYinXiao(YinXiao::打造);
                 OpenWaringForm("升级血瓶成功！", kDone);
             });
}

void Panel_JianZhu_XuePing::DoChongZhi(int level) {
    const Action change = User_OtherManager::ChongZhiXuePing(level - 1);
    if (Refuses(change)) return;
    const std::string stone = HeroManager::GetNeedSkillShiNameBySkillLevel(level - 1, true);
    AskAndDo(Str("确定要", Red("花费一颗", stone, "重置当前血瓶技能"), "吗？"), change, [this] {
        AudioManager::PlayYinXiao(YinXiao::打造);
        OpenWaringForm("重置血瓶技能成功！", kDone);
    });
}
