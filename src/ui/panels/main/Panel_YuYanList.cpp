#include "ui/panels/main/Panel_YuYanList.h"

#include <algorithm>

#include "core/CunDang.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/heroes/HeroRoster.h"
#include "model/Hero_save.h"
#include "model/YuYan.h"

namespace {

const Register<Panel_YuYanList> registered;

std::string GetStatus(const YuYan& language) {
    constexpr int kTier = 200, kBest = 6, kUnderstood = 1000;
    if (!language.HIsJiHuo)
        return Str(Grey("领悟中，进度", Tinted("#E800E8", float(language.HYuYuanLingWu) * 100 / kUnderstood, "%")));
    const int tier = std::min(kBest, language.HYuYanValue / kTier);
    return Str(Tinted(tier == 0 ? "#5B5B5B" : MyTool::GetColorByPinZhi(tier), language.HYuYanValue));
}

}  // namespace

void Panel_YuYanList::LoadYuYanList() {
    img_zhujue->SetPicture("Hero_Face/" + HeroManager::GetHeroSaveZhuJue()->HImg_face);
    auto languages = currCunDang.list_yuyan;
    constexpr size_t kFew = 16;  // behind more shelves he would lose his head
    Box box = img_zhujue->GetObject().GetBox();
    box.top = languages.size() > kFew ? 0 : Box::kUnset;
    box.height = languages.size() > kFew ? Box::kUnset : box.width;
    img_zhujue->GetObject().SetBox(box);
    std::ranges::stable_sort(languages, {}, [](const Ref<YuYan>& each) { return std::string_view(each->HSortName); });
    FillList(*tran_content, "Prefabs/Main/one_yuyan_prefab", languages, [](Object& cell, const Ref<YuYan>& each) {
        SetImageShow(cell.Get<Image>("Image"), "Hero_Face/" + each->HSortName);
        cell.Get<Image>("Image").SetTint(MyTool::ChangeColor(each->HIsJiHuo ? "#FFFFFF" : "#6A6460"));
        cell.Get<Label>("Image_sort/comText").SetText(each->HSortName);
        cell.Get<Label>("comText").size = each->HIsJiHuo ? 64 : 44;
        cell.Get<Label>("comText").SetText(GetStatus(*each));
    });
}
