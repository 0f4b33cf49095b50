#include "ui/framework/cells/one_goodsshow_prefab.h"

#include "catalogues/Skill_BaseManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/goods/GoodsCunChu.h"
#include "game/player/UserSettings.h"
#include "model/Goods.h"
#include "model/Skill.h"

namespace {

const auto registered = Register<one_goodsshow_prefab>().Value("list_border", &one_goodsshow_prefab::list_border);

// How well a piece must fit for the player to want to read it.
int FitThreshold() {
    const std::string setting = UserManager::GetUserSetByKey(Setting::装备契合度显示方式);
    return setting == "显示2以上的" ? 2 : setting == "显示4以上的" ? 4 : setting == "不显示" ? 999 : 0;
}

// What stones, books and recipes are about.
std::string CarriedPicture(const Goods& gObj) {
    constexpr std::pair<std::string_view, std::string_view> kCarriers[] = {
        {"辅助石", "Img_Skill/"}, {"语言书籍", "Bust/"}, {"配方", "Piece/"}};
    if (constexpr std::string_view kFuMo = "附魔·"; gObj.GName.starts_with(kFuMo))
        return Str("Img_Skill/", gObj.GName.substr(kFuMo.size()));
    if (gObj.GName_base.ends_with("技能石"))
        if (const auto skill = Skill_BaseManager::CreateSkill_ZhuDongByName(gObj.GFuJiaMsg, 1))
            return Str("Img_Skill/", skill->SImg_no);
    for (const auto& [word, folder] : kCarriers)
        if (!gObj.GFuJiaMsg.empty() && gObj.GName_base.ends_with(word)) return Str(folder, gObj.GFuJiaMsg);
    return "";
}

std::string ShortCount(int count) {  // 999, 1.5k, 25k
    if (count < 1000) return Str(count);
    return count < 10000 ? Str(Round(count / 1000., 1), "k") : Str(count / 1000, "k");
}

}  // namespace

std::string one_goodsshow_prefab::GetPicture(const Goods& gObj) {
    const Text& icon = gObj.GImg_replace.empty() ? gObj.GObj_base->GImg_No : gObj.GImg_replace;
    return icon.find('/', 1) == icon.npos ? "Img_Goods/" + icon : std::string(icon);
}

void one_goodsshow_prefab::LoadGoodsShow(const Ref<Goods>& gObj, bool isSelect) {
    const int quality = gObj ? gObj->GPinZhi : 1;
    const bool hasBorder = quality >= 1 && quality <= int(list_border.size());
    for (Image* border : {&*img_border_1, &*img_border_2})
        border->SetPicture(hasBorder ? list_border[size_t(quality) - 1] : "");

    SetImageShow(*img_show, gObj ? GetPicture(*gObj) : "Img_Goods/gezi");

    const std::string carried = gObj ? CarriedPicture(*gObj) : "";
    img_carried->GetObject().SetActive(!carried.empty());
    img_carried->SetPicture(carried);

    const std::string count = CountText(gObj);
    tran_showCount->SetActive(!count.empty());
    text_showCount->SetText(count);
    const bool isPiece = gObj && gObj->GCount <= 1 && gObj->GZhuangBeiMsg;
    const int strength = isPiece ? gObj->GZhuangBeiMsg->GCount_xing : 0;
    tran_showQiangHua->SetActive(strength > 0);
    text_showQiangHua->SetText(Str("+", strength));
    const int excellence = isPiece ? gObj->GZhuangBeiMsg->GJiPinValue : 0;
    tran_jipin->SetActive(excellence > 0);
    text_jipin->SetText(Str(excellence));
    tran_select->SetActive(isSelect);
    tran_islock->SetActive(gObj && gObj->GIsLock == 1);
}

// Of a stack its count, of equipment how well its prefixes fit, of a book its language.
std::string one_goodsshow_prefab::CountText(const Ref<Goods>& gObj) const {
    if (!gObj) return "";
    if (gObj->GCount > 1) return ShortCount(gObj->GCount);
    if (gObj->GName == "语言书籍") return Purple(gObj->GFuJiaMsg);
    const auto& equipment = gObj->GZhuangBeiMsg;
    if (!equipment || !GoodsManager::CheckIsZhuangBei(gObj->GObj_base)) return "";
    return equipment->GQiHeDu > FitThreshold() ? Str(Green(MyTool::GetRomNumByNum(equipment->GQiHeDu))) : "";
}
