#include "ui/panels/main/Panel_ChengJiu.h"

#include <algorithm>

#include "catalogues/PictureWords.h"
#include "core/CunDang.h"
#include "core/Tints.h"
#include "game/player/ChengJiuManager.h"
#include "model/ChengJiu.h"

namespace {

const Register<Panel_ChengJiu> registered;

struct Stage {
    int ChengJiu::*goal;  // below 1: none is set
    int ChengJiu::*isPaid;

    bool IsReached(const ChengJiu& each) const { return each.CJinDu_curr >= each.*goal; }
};
constexpr Stage kStages[] = {{&ChengJiu::CJinDu_jieduan1, &ChengJiu::CIsGetJiangLi1},
                             {&ChengJiu::CJinDu_jieduan2, &ChengJiu::CIsGetJiangLi2},
                             {&ChengJiu::CJinDu_jieduan3, &ChengJiu::CIsGetJiangLi3}};

std::string GetDaChengLv(const List<Ref<ChengJiu>>& listed) {
    if (listed.empty()) return "";
    std::string text = "达成率：";
    for (const Stage& stage : kStages) {
        const auto reached = std::ranges::count_if(listed, [&](const auto& each) { return stage.IsReached(*each); });
        text += Str(text.ends_with('%') ? "    " : "", int(reached) * 100 / int(listed.size()), "%");
    }
    return text;
}

}  // namespace

void Panel_ChengJiu::LoadChengJiu() {
    if (sorts.empty()) {
        sorts = {pages.kAll};
        for (const auto& each : currCunDang.list_chengjiu)
            if (!sorts.Contains(each->CSort)) sorts.push_back(each->CSort);
    }
    pages.afterChoice = kSamePage;
    pages.Filter(*class_sort, sorts, [](const auto& each, const Text& sort) { return each->CSort == sort; });
    pages.before = [](const auto& one, const auto& other) { return one->CSort < other->CSort; };
    pages.then = [this](const auto& listed) { text_dachenglv->SetText(GetDaChengLv(listed)); };
    pages.none = "还没有做过值得记下的事";
    pages.Load([] { return currCunDang.list_chengjiu; }, "Prefabs/Main/one_chengjiu_prefab",
               [this](Object& cell, const Ref<ChengJiu>& each) {
                   LoadDiaoXiang(cell, *each);
                   cell.Get<Label>("comText").SetText(
                       Str(Navy(each->CSort), "  ", each->CName, " × ", Blue(each->CJinDu_curr)));
                   LoadDaChengBtn(cell.Child("Image_dacheng1"), each, 1);
                   LoadDaChengBtn(cell.Child("Image_dacheng2"), each, 2);
                   LoadDaChengBtn(cell.Child("Image_dacheng3"), each, 3);
               },
               kSamePage);
}

// Gold fills it from its foot on, as far as the count has come.
void Panel_ChengJiu::LoadDiaoXiang(Object& cell, const ChengJiu& each) {
    const ThingLook* look = PictureWords::FindThing("achievements", each.CSort + each.CName);
    const std::string picture = look ? Str("things/achievements/", look->Picture()) : "";
    cell.Get<Image>("Image").SetPicture(picture);
    cell.Get<Image>("made/Image").SetPicture(picture);
    Object& made = cell.Child("made");
    Box box = made.GetBox();
    box.height = cell.Child("Image").GetBox().height *
                 std::min(1.f, float(each.CJinDu_curr) / float(std::max(1, each.CJinDu_jieduan1)));
    made.SetBox(box);
}

void Panel_ChengJiu::LoadDaChengBtn(Object& button, const Ref<ChengJiu>& currChengJiu, int currType) {
    const Stage& stage = kStages[currType - 1];
    const ChengJiu& each = *currChengJiu;
    const auto show = [&](const char* picture, const std::string& text) {
        button.Get<Image>().SetPicture(picture);
        button.Get<Label>("comText").SetText(text);
    };
    if (each.*stage.goal < 1) show("", "未设标准");
    else if (!stage.IsReached(each)) show("look/button", Str("要求：", Red(each.*stage.goal)));
    else if (each.*stage.isPaid) show("look/button_off", Grey("已领取"));
    else show("look/button_main", Green("已达成"));
    MyOnClick(button, [=, this] { LingQu(currChengJiu, currType); });
}

void Panel_ChengJiu::LingQu(const Ref<ChengJiu>& currChengJiu, int currType) {
    const Stage& stage = kStages[currType - 1];
    const ChengJiu& each = *currChengJiu;
    if (each.*stage.goal < 1 || !stage.IsReached(each) || each.*stage.isPaid) return;
    Do(ChengJiuManager::LingQuJiangLi(currChengJiu, currType), [this] {
        OpenWaringForm(Str("已领取金币 × ", Blue(ChengJiuManager::kJiangLi)), kPlain);
        pages.Show(kSamePage);
    });
}
