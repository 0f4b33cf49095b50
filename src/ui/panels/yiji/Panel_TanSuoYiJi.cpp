/*
 * Fills the screen of a ruin once, on creation, from the current run; without a run it goes to the
 * main scene instead. Title, bar, gains, board and bonuses are all read from that one object. The
 * leave button calls the manager's LiKai first and then loads the main scene.
 */
#include "ui/panels/yiji/Panel_TanSuoYiJi.h"

#include "core/AudioManager.h"
#include "core/CunDang.h"
#include "core/Tints.h"
#include "engine/Stage.h"
#include "game/world/TanSuoYiJiManager.h"

const Register<Panel_TanSuoYiJi> registered;

void Panel_TanSuoYiJi::OnCreate() {
    const auto run = currCunDang.currTanSuoYiJiObj;
    // Everything below dereferences the run, so this return must stay ahead of it.
    if (!run) return Stage::LoadScene("Main");
    AudioManager::SuiJiPlayBackground("探索");
    SetImageShow(*img_changjing, "Ground/" + run->YQuYuName);
    text_title->SetText(Str(Crimson(run->YName), "[", Blue(run->YLevel), "级]"));
    slider_jingli->SetBounds(0, run->YJingLi_max);
    slider_jingli->SetValue(run->YJingLi);
    text_jingli->SetText(Str(run->YJingLi, " / ", run->YJingLi_max));
    text_huode->SetText(Str("获得金币：", Blue(run->YMoney_get), "\n获得物品：", Blue(run->YGoodsList_get.size())));

    FillList(*tran_qipan, "Prefabs/TanSuoYiJi/one_yaosu_prefab", run->YYaoSuList,
             [&](Object& cell, const Ref<YaoSuModel>& element) {
                 // The slab depends on the cell's place alone, so a cell looks the same each time
                 // the board is drawn. Row 2, column 3 gives 14 + 27 = 41, 41 % 4 = 1, hence slab
                 // 2; the range is 1 to 4.
                 const int slab = (element->YRowNum * 7 + element->YColNum * element->YColNum * 3) % 4 + 1;
                 cell.Child("Image_weizhi").SetActive(!element->YIsTanSuo);
                 cell.Get<Image>("Image_weizhi").SetPicture(Str("look/slab", slab));
                 cell.Child("Image").SetActive(!element->YImageNo.empty());
                 cell.Get<Image>("Image").SetPicture("Img_Service/" + element->YImageNo);
                 cell.Child("Image_duiwu")
                     .SetActive(element->YRowNum == run->YCurrRowNum && element->YColNum == run->YCurrColNum);
             });
    FillList(*tran_jiacheng, "Prefabs/TanSuoYiJi/one_yijijiacheng_prefab", run->YJiaChengList,
             [](Object& row, const Ref<TanSuoYiJi::JiaChengModel>& bonus) {
                 row.Get<Label>("comText").SetText(
                     Str(bonus->JType == "增益" ? Green(bonus->JName) : Red(bonus->JName), "：", bonus->JXiaoGuo));
             });
    text_none->SetText(run->YJiaChengList.empty() ? "这座遗迹没有加成" : "");
    MyOnClick(*btn_likai, [] {
        TanSuoYiJiManager::LiKai();
        Stage::LoadScene("Main");
    });
}
