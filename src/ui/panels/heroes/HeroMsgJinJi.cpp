// The promotions behind the links of the hero sheet. Each is paid with goods of the bag, out of one stack.
#include <algorithm>

#include "core/AudioManager.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsNames.h"
#include "game/heroes/HeroNames.h"
#include "game/heroes/HeroProgress.h"
#include "game/heroes/HeroRoster.h"
#include "game/heroes/HeroShuXing.h"
#include "game/player/YuYanManager.h"
#include "model/Goods.h"
#include "model/Hero.h"
#include "ui/panels/heroes/Panel_HeroMsg.h"

namespace {

Ref<Goods> FindStack(const char* name) { return GoodsManager::GetGoodsObjByGNameMaxCount_FromBaoGuo(name); }
std::string NameOf(const Ref<Goods>& gObj) { return GoodsManager::GetGoodsShowName(*gObj); }
void Pay(const Ref<Goods>& gObj, int count) { GoodsManager::DelGoodsDicList({{gObj->GId, count}}, 0); }

std::string Owned(const Ref<Goods>& gObj) { return Grey("(当前拥有 ", Blue(gObj->GCount), " 个)"); }

std::string Rank(int pinJie) { return Tinted(MyTool::GetColorByPinZhi(pinJie), pinJie); }
std::string Lacking(const char* goods, int pinZhi, const char* source, int needed) {
    return Str("包裹中", Tinted(MyTool::GetColorByPinZhi(pinZhi), goods), Grey("(", source, ")"), "不够，需要",
               Blue(needed), "个");
}

}  // namespace

std::string Panel_HeroMsg::GetLink(std::string_view what) const {
    const bool isOffered = what == "提升血脉"   ? hObj->HIsGuYongBing != 1 && hObj->HXueMai <= 4
                           : what == "提升品阶" ? hObj->HIsGuYongBing != 1 && hObj->HPinJie <= 3
                                                : true;
    if (!bol_canEdit || !isOffered) return "";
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
    const auto soup = FindStack("百味汤");
    if (!soup) return OpenWaringForm(Str("需要", Green("百味汤"), "：", Navy("来自烹饪制作")));
    const int room = HeroManager::GetMaxZhuanYeLevel(hObj->HLevel) - hObj->HZhuanYeLevel;
    if (room <= 0) return OpenWaringForm("当前专业值已不能提升！");
    const int value = std::max(GoodsManager::GetXiaoGuoValueByGObj_base(*soup->GObj_base), 1);
    const int needed = (room + value - 1) / value;
    OpenCountSetForm(
        1, std::min(soup->GCount, needed),
        [=, this](int count) {
            Pay(soup, count);
            HeroManager::AddZhuanYeLevel(hObj->HId, count * value);
            AudioManager::PlayYinXiao(YinXiao::打造);
            OpenWaringForm(Str(HeroManager::GetHeroShowName(*hObj, true), " 的 ", Plum(hObj->HZhuanYe), " 专业提升了 ",
                               Blue(count * value), " 点"));
            hObj->HZhuanYeLevel =
                std::min(hObj->HZhuanYeLevel + count * value, HeroManager::GetMaxZhuanYeLevel(hObj->HLevel));
            Report("随从晋级");
            LoadHeroMsg();
        },
        1);
}

void Panel_HeroMsg::TiShengPinJie() {
    const int pinJie = hObj->HPinJie;
    const auto medals = FindStack("勇气勋章");
    if (!HeroManager::CheckIsZhuJue(hObj->HId) && pinJie >= HeroManager::GetHeroSaveZhuJue()->HPinJie)
        return OpenWaringForm("当前随从的品阶不能超过主角的品阶！");
    if (!medals || medals->GCount < pinJie) return OpenWaringForm(Lacking("勇气勋章", 2, "在主城军备大厅兑换", pinJie));
    const int yuYan = HeroManager::GetShangZhenYuYanNeed(pinJie + 1);
    if (YuYanManager::GetYuYanValue(hObj->HSort) < yuYan)
        return OpenWaringForm(Str("需要", hObj->HSort, "语言达到", Blue(yuYan), "点！"));

    const auto preview = MyTool::CloneObj(HeroManager::GetHeroSaveById(hObj->HId));
    ++preview->HPinJie;
    const int lingDaoLi = HeroManager::JiSuanLingDaoLi(*preview);
    std::string question = Str("当前随从品阶为 ", Rank(pinJie), "，提升到 ", Rank(pinJie + 1), " 阶会消耗 ",
                               Blue(pinJie), " 个", NameOf(medals), Owned(medals));
    if (lingDaoLi > hObj->HLingDaoLi) question += Str("，提升后", Red("领导力增加到 ", Blue(lingDaoLi), " 点"));
    OpenSureForm(question + "，确定要这么做吗？", [=, this](bool yes) {
        if (!yes) return;
        const std::string report = HeroManager::DoHeroJinJi(hObj->HId);
        if (report.empty()) return;
        Pay(medals, pinJie);
        AudioManager::PlayYinXiao(YinXiao::打造);
        OpenWaringForm(report, kPlain);
        Changed("随从晋级");
    });
}

void Panel_HeroMsg::TiShengXueMai() {
    const auto potion = FindStack("龙血药剂");
    if (!potion) return OpenWaringForm(Lacking("龙血药剂", 4, "女东家的巢副本掉落配方", 1));
    const std::string question = Str("当前随从血脉为 ", Blue(hObj->HXueMai), "，提升血脉会消耗 ", Blue(1), " 个",
                                     NameOf(potion), Owned(potion), "，确定要这么做吗？");
    OpenSureForm(question, [=, this](bool yes) {
        if (!yes) return;
        if (const std::string refusal = HeroManager::TiShengXueMai(hObj->HId); !refusal.empty())
            return OpenWaringForm(refusal);
        Pay(potion, 1);
        AudioManager::PlayYinXiao(YinXiao::打造);
        OpenWaringForm(HeroManager::GetHeroShowName(*hObj, true) + "的血脉提升了", kDone);
        Changed("随从晋级");
    });
}

void Panel_HeroMsg::YiWangQiaoJian() {
    const auto one = GoodsManager::GetGoodsObjByGName("天灾67号实验药剂", "0", 0),
               other = GoodsManager::GetGoodsObjByGName("天灾103号实验药剂", "0", 0);
    if (!one || !other) return OpenWaringForm("要求包裹中同时拥有《天灾67号实验药剂》和《天灾103号实验药剂》");
    const std::string question =
        Str("遗忘提升条件", Red("需要消耗《", NameOf(one), "》和《", NameOf(other), "》各一瓶"), "，确定要这么做吗？");
    OpenSureForm(question, [=, this](bool yes) {
        if (!yes) return;
        GoodsManager::DelGoodsDicList(OrderedMap<int>{{one->GId, 1}, {other->GId, 1}}, 0);
        HeroManager::GetHeroSaveById(hObj->HId)->HShengJieQiaoJian = "";
        Change<&CunDang::list_HeroSave>();
        AudioManager::PlayYinXiao(YinXiao::打造);
        OpenWaringForm("提升条件已被清除，可以继续打裂隙重新获取。", kDone);
        Changed("随从晋级");
    });
}
