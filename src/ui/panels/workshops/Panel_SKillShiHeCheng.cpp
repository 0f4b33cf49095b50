#include "ui/panels/workshops/Panel_SKillShiHeCheng.h"

#include "core/Tints.h"
#include "game/goods/GoodsBaoShi.h"
#include "game/goods/GoodsBaoShiHeCheng.h"
#include "game/goods/GoodsNames.h"
#include "model/Goods.h"

namespace {

const Register<Panel_SKillShiHeCheng> registered;

std::string Stones(const Text& gName, const Text& skillName, int count) {
    return Str(GoodsManager::GetGoodsShowName_ByBaseName(gName), " [", Tinted("#8F4586", skillName), "] × ",
               Blue(count));
}
std::string Stones(const Text& gName, int count) {
    return Str(GoodsManager::GetGoodsShowName_ByBaseName(gName), " × ", Blue(count));
}

}  // namespace

void Panel_SKillShiHeCheng::OnCreate() {
    constexpr int kMost = 20;
    MyOnClick(*btn_setCount, [this] {
        OpenCountSetForm(
            1, kMost,
            [this](int count) {
                currCount_pici = count;
                LoadShowMsg();
            },
            currCount_pici);
    });
}

void Panel_SKillShiHeCheng::LoadSkillShiHeCheng(const Text& goodsName, const Text& skillName) {
    currGName_skill = goodsName;
    currSkillName = skillName;
    currCount_pici = 1;
    LoadShowMsg();
    text_showResult->setCurrTextShow("未合成");
}

void Panel_SKillShiHeCheng::LoadShowMsg() {
    const Text qiangHuaShi = GoodsManager::GetQiangHuaShiName(currGName_skill);
    text_show->SetText(
        Str("当前技能石：",
            Stones(currGName_skill, currSkillName, GoodsManager::GetBaoShiCount(currGName_skill, currSkillName)),
            "\n拥有强化石：", Stones(qiangHuaShi, GoodsManager::GetBaoShiCount(qiangHuaShi)), "\n当前合成数：",
            Blue(currCount_pici)));
    btn_doHeCheng->LoadAction(GoodsManager::DoSkillShiHeCheng(currGName_skill, currSkillName, currCount_pici),
                              [this] { DoHeCheng(); });
}

void Panel_SKillShiHeCheng::DoHeCheng() {
    const Action action = GoodsManager::DoSkillShiHeCheng(currGName_skill, currSkillName, currCount_pici);
    Do(action, [=, this] {
        AudioManager::PlayYinXiao(YinXiao::打造);
        text_showResult->setCurrTextShow(GetResultShow(action.gained->goods));
    });
}

std::string Panel_SKillShiHeCheng::GetResultShow(const List<Ref<Goods>>& made) const {
    const std::string used = Tinted("#F75000", "消耗");
    std::string text = Str(used, " ", Stones(currGName_skill, currSkillName, 3 * currCount_pici), "\n", used, " ",
                           Stones(GoodsManager::GetQiangHuaShiName(currGName_skill), currCount_pici));
    for (const auto& gObj : made)
        text += Str("\n", Green("获得"), " ", Stones(gObj->GName_base, gObj->GFuJiaMsg, gObj->GCount));
    return text;
}
