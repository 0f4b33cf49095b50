// The promotions behind the links of the hero sheet.
#include <algorithm>

#include "core/AudioManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsNames.h"
#include "game/heroes/HeroJinJi.h"
#include "game/heroes/HeroNames.h"
#include "game/heroes/HeroRoster.h"
#include "game/heroes/HeroShuXing.h"
#include "model/Goods.h"
#include "model/Hero.h"
#include "model/Hero_save.h"
#include "ui/panels/heroes/Panel_HeroMsg.h"

namespace {

// "1 个龙血药剂(当前拥有 3 个)"
std::string PriceOf(const Action& action) {
    std::string text;
    for (const auto& [name, count, held] : action.GetCosts())
        text += Str(" ", Blue(count), " 个", GoodsManager::GetGoodsShowName_ByBaseName(name),
                    Grey("(当前拥有 ", Blue(held), " 个)"));
    return text;
}

std::string Rank(int pinJie) { return Tinted(MyTool::GetColorByPinZhi(pinJie), pinJie); }

}  // namespace

std::string Panel_HeroMsg::GetLink(std::string_view what) const {
    const auto saved = GetSaved();
    if (!saved || (what == "提升血脉" && !HeroManager::CanTiShengXueMai(*saved)) ||
        (what == "提升品阶" && !HeroManager::CanTiShengPinJie(*hObj)))
        return "";
    const char* color = what == "提升血脉" || what == "提升品阶" ? "#750075" : "#005757";
    return Str(" <link=", what, ">", Tinted(color, " ", what, " "), "</link>");
}

void Panel_HeroMsg::OnLink(const std::string& what) {
    if (what == "提升专业") TiShengZhuanYe();
    if (what == "提升品阶") TiShengPinJie();
    if (what == "提升血脉") TiShengXueMai();
    if (what == "遗忘") YiWangQiaoJian();
}

void Panel_HeroMsg::TiShengZhuanYe() {
    if (Refuses(HeroManager::TiShengZhuanYe(hObj->HId, 1))) return;
    const auto broth = GoodsManager::GetStack("百味汤");
    const int most = HeroManager::GetMostBaiWeiTang(*HeroManager::GetHeroSaveById(hObj->HId));
    OpenCountSetForm(
        1, std::min(broth->GCount, most),
        [this](int count) {
            const Action lesson = HeroManager::TiShengZhuanYe(hObj->HId, count);
            Do(lesson, [this, lesson] {
                AudioManager::PlayYinXiao(YinXiao::打造);
                OpenWaringForm(lesson.gained->text);
                Report("随从晋级");
            });
        },
        1);
}

void Panel_HeroMsg::TiShengPinJie() {
    const auto saved = HeroManager::GetHeroSaveById(hObj->HId), preview = MyTool::CloneObj(saved);
    ++preview->HPinJie;
    const int lingDaoLi = HeroManager::JiSuanLingDaoLi(*preview);
    const Action promotion = HeroManager::DoHeroJinJi(hObj->HId);
    if (Refuses(promotion)) return;
    const std::string question = Str(
        "当前随从品阶为 ", Rank(saved->HPinJie), "，提升到 ", Rank(preview->HPinJie), " 阶会消耗", PriceOf(promotion),
        lingDaoLi > hObj->HLingDaoLi ? Str("，提升后", Red("领导力增加到 ", Blue(lingDaoLi), " 点")) : "",
        "，确定要这么做吗？");
    AskAndDo(question, promotion, [this, promotion] {
        AudioManager::PlayYinXiao(YinXiao::打造);
        OpenWaringForm(promotion.gained->text, kPlain);
        Report("随从晋级");
        Reload();
    });
}

void Panel_HeroMsg::TiShengXueMai() {
    const Action rise = HeroManager::TiShengXueMai(hObj->HId);
    if (Refuses(rise)) return;
    AskAndDo(Str("当前随从血脉为 ", Blue(hObj->HXueMai), "，提升血脉会消耗", PriceOf(rise), "，确定要这么做吗？"), rise,
             [this] {
                 AudioManager::PlayYinXiao(YinXiao::打造);
                 OpenWaringForm(HeroManager::GetHeroShowName(*hObj, true) + "的血脉提升了", kDone);
                 Report("随从晋级");
                 Reload();
             });
}

void Panel_HeroMsg::YiWangQiaoJian() {
    const Action oblivion = HeroManager::YiWangQiaoJian(hObj->HId);
    if (Refuses(oblivion)) return;
    List<Text> potions;
    for (const auto& [name, count] : oblivion.goods)
        potions.push_back(Str("《", GoodsManager::GetGoodsShowName_ByBaseName(name), "》"));
    AskAndDo(Str("遗忘提升条件", Red("需要消耗", MyTool::JoinStr(potions, "和"), "各一瓶"), "，确定要这么做吗？"),
             oblivion, [this] {
                 AudioManager::PlayYinXiao(YinXiao::打造);
                 OpenWaringForm("提升条件已被清除，可以继续打裂隙重新获取。", kDone);
                 Report("随从晋级");
                 Reload();
             });
}
