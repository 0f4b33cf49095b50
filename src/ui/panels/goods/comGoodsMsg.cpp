#include "ui/panels/goods/comGoodsMsg.h"

#include <algorithm>
#include <cmath>

#include "core/MyTool.h"
#include "core/Tints.h"
#include "engine/ScrollView.h"
#include "game/Kinds.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsFuMo.h"
#include "game/goods/GoodsNames.h"
#include "game/goods/ZhuangBeiMsg.h"
#include "model/Goods.h"
#include "model/ShuXing.h"
#include "ui/framework/bench/comKongWeiLian.h"
#include "ui/framework/cells/one_goodsshow_prefab.h"

namespace {

const Register<comGoodsName> registeredName;
const Register<comGoodsMsg> registered;

bool IsZhuangBei(const Ref<Goods>& gObj) { return gObj && GoodsManager::CheckIsZhuangBei(gObj->GObj_base); }

std::string Facts(const Goods& gObj) {
    const Goods_Base& base = *gObj.GObj_base;
    std::string text = Str(Grey("类别 "), Rust(base.GSort));
    if (gObj.GName_base == "任务品") text += Str("   ", Grey("类型 "), Indigo(gObj.GName_base));
    else if (!base.GType.empty()) text += Str("   ", Grey("类型 "), Rust(base.GType));
    const std::string level = Str(Grey("等级 "), Blue(base.GLevel)),
                      value = Str("   ", Grey("价值 "), Green(GoodsManager::GetGoodsJiaZhi(gObj)));
    if (gObj.GZhuangBeiMsg) return Str(text, "\n", level, "   ", Grey("品质 "), Blue(gObj.GPinZhi), value);
    return Str(text, "\n", Grey("品阶 "), Blue(gObj.GPinZhi), value, "\n", Grey("数量 "), Blue(gObj.GCount),
               GoodsManager::GetGoodsOwned(gObj), "   ", level);
}

List<std::string> Conditions(const Goods& gObj) {
    List<std::string> texts;
    if (!gObj.GZhuangBeiMsg) return texts;
    const ZhuangBei_Msg& msg = *gObj.GZhuangBeiMsg;
    if (!msg.GZhiYeXianDing.empty()) texts.push_back(Pink("限定", msg.GZhiYeXianDing));
    if (msg.GJiPinValue > 0) texts.push_back(Str("极品值 ", Magenta(msg.GJiPinValue), "  影响词缀等级出现的上限"));
    if (GoodsManager::CheckZhuangBeiHasNaiJiuDu(gObj))
        texts.push_back(Str("耐久度 ", msg.GNaiJiu < 10 ? Str(Red(msg.GNaiJiu)) : Str(Blue(msg.GNaiJiu)), " / ",
                            GoodsManager::kNaiJiu, "  耐久度为0时将失去效果"));
    return texts;
}

// A part that has nothing to say isn't there. Lines begin with a break.
void LoadLines(Object& part, const std::string& lines) {
    part.SetActive(!lines.empty());
    if (!lines.empty()) part.Get<Label>("comText").SetText(lines.substr(1));
}

}  // namespace

void comGoodsName::SetSizes(float name, float facts) {
    text_name->size = name;
    text_facts->size = facts;
}

void comGoodsName::LoadGoodsName(const Ref<Goods>& gObj, const std::string& more) {
    GetObject().SetActive(gObj != nullptr);
    if (!gObj) return;
    cell->Get<one_goodsshow_prefab>().LoadGoodsShow(gObj);
    text_name->SetText(GoodsManager::GetGoodsShowName(*gObj) + more);
    text_facts->SetText(Facts(*gObj));
    FillList(*tran_tiaojian, "Prefabs/Main/one_goods_tiaojian_prefab", Conditions(*gObj),
             [](Object& row, const std::string& text) { row.Get<Label>("comText").SetText(text); });
}

void comGoodsMsg::LoadNothing(const std::string& text) {
    LoadDesc("");
    text_none->SetText(text);
}

void comGoodsMsg::LoadDesc(const std::string& text) {
    text_none->SetText("");
    for (auto* part : {&tran_shuxing, &tran_cizhui, &tran_kongwei, &tran_zhudong}) (*part)->SetActive(false);
    text_desc->SetText(text);
    text_more->SetText("");
    GetObject().Get<ScrollView>().SetPosition(0);
}

void comGoodsMsg::LoadGoodsMsg(const Ref<Goods>& gObj, const std::string& more, const Ref<Goods>& worn) {
    if (!IsZhuangBei(gObj)) {
        const std::string lines = GoodsManager::GetGoodsMore(*gObj);
        LoadDesc(lines.empty() ? "" : lines.substr(1));
        return text_more->SetText(more);
    }
    LoadDesc(Moss(gObj->GObj_base->GDesc));
    LoadShuXing(gObj, worn);
    LoadLines(*tran_cizhui, GoodsManager::GetCiZhuiLines(gObj));
    LoadLines(*tran_zhudong, GoodsManager::GetZhuDongLines(gObj));
    LoadKongWei(gObj);
    const bool isMount = gObj->GObj_base->GSort == GoodsSort::马匹;
    text_more->SetText(Str(isMount ? Str(Amber("移动速度全队吃平均，只给一个随从上马是看不到效果的！")) : "",
                           isMount && !more.empty() ? "\n" : "", more));
}

// In two columns, or each beside what it would be worth in place of the other piece.
void comGoodsMsg::LoadShuXing(const Ref<Goods>& gObj, const Ref<Goods>& worn) {
    const bool isCompared = IsZhuangBei(worn);
    const HShuXing &own = *gObj->GZhuangBeiMsg->GFuJiaShuXing,
                   &other = isCompared ? *worn->GZhuangBeiMsg->GFuJiaShuXing : own;
    std::vector<const shuxing::ShuXing*> shown;
    for (const auto& each : shuxing::kAll)
        if (each.In(own) > 0 || each.In(other) > 0) shown.push_back(&each);
    tran_shuxing->SetActive(!shown.empty());

    Object& rows = tran_shuxing->Child("rows");
    Box box = rows.GetBox();
    box.columns = isCompared ? 1 : 2;
    rows.SetBox(box);
    const char* cell = isCompared ? "Prefabs/Main/one_goods_bijiao_prefab" : "Prefabs/Main/one_goods_shuxing_prefab";
    FillList(rows, cell, shown, [&](Object& row, const shuxing::ShuXing* each) {
        const float value = each->In(own), before = each->In(other), more = value - before;
        row.Get<Label>("comText_name").SetText(std::string(each->name));
        row.Get<Label>("comText_value").SetText(Blue(value));
        row.Get<Label>("comText_note").SetText(Pale(GoodsManager::GetShuXingNote(*each)));
        if (!isCompared) return;
        row.Get<Label>("comText_more").SetText(more > 0 ? Str(Green("+", more)) : more < 0 ? Str(Red(more)) : "");
        Object& bar = row.Child("bar/fill");
        bar.SetActive(more != 0);
        if (more == 0) return;
        // From the middle to the side of the better piece.
        const float half = row.Child("bar").GetBox().width / 2,
                    length = half * std::abs(more) / std::max(value, before);
        Box place = bar.GetBox();
        place.width = std::max(length, 16.f);
        place.left = more > 0 ? half : half - place.width;
        bar.SetBox(place);
        bar.Get<Image>().SetTint(more > 0 ? Color{0.35f, 0.6f, 0.2f} : Color{0.75f, 0.25f, 0.2f});
    });
}

void comGoodsMsg::LoadKongWei(const Ref<Goods>& gObj) {
    const auto& sockets = gObj->GZhuangBeiMsg->GKongWeiList;
    const bool isEmpty = std::ranges::all_of(sockets, [](const auto& socket) { return socket->KBaoShiName.empty(); });
    const std::string lines = GoodsManager::GetKongWeiLines(*gObj);
    LoadLines(*tran_kongwei, isEmpty ? MyTool::Replace(lines, "\n", "   ") : lines);
    if (!sockets.empty()) tran_kongwei->Child("chain/sockets").Get<comKongWeiLian>().LoadSockets(sockets);
}
