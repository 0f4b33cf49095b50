#include "ui/panels/workshops/Panel_Goods_XiangQian.h"

#include "catalogues/Skill_BaseManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "engine/Utf8.h"
#include "game/Kinds.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsKongWei.h"
#include "game/goods/GoodsNames.h"
#include "game/goods/ZhuangBeiMsg.h"
#include "game/skills/SkillNames.h"
#include "game/skills/SkillStrings.h"
#include "model/Goods.h"
#include "model/Skill.h"
#include "model/User.h"
#include "ui/panels/goods/Panel_GoodsMsg.h"
#include "ui/panels/goods/Panel_GoodsSelect.h"
#include "ui/panels/workshops/Panel_Goods_XiangQian_ZuHeZiLiao.h"

namespace {

const Register<Panel_Goods_XiangQian> registered;

constexpr const char* kKaiKongShi = "开孔石";

// What goes into it.
std::string StoneOf(const KongWeiModel& kong) { return kong.KType == "普通" ? "宝石" : Str(kong.KType, "石"); }

// "高级" of "高级红色宝石", "三阶" of "三阶辅助石".
std::string GradeOf(std::string_view gName) { return Utf8(Letters(gName).substr(0, 2)); }

std::string SkillShow(const KongWeiModel& kong, std::string_view wearerId = {}) {
    if (kong.KType == "技能") {
        const auto skill = SkillManager::CreateSkill_SkillZhuDongByNameStr(kong.KSkillName);
        return skill ? "\n" + GoodsManager::GetZhuDongShow(*skill, wearerId) : "";
    }
    const auto skill = SkillManager::CreateSkill_SkillBeiDongByNameStr(kong.KSkillName);
    return skill ? "\n" + SkillManager::GetSkill_SkillBeiDongShowName(*skill, true) : "";
}

// What a removal may do to a stone.
std::string RiskShow(const KongWeiModel& kong) {
    if (kong.KType == "技能") return Brown("品阶3（蓝色）以上的宝石在拆下后会降阶");
    return Amber("注意：有", Red(GoodsManager::GaiLvBaoShiDel(kong), "%"), "的机率失败，成功折除后宝石会降级");
}

// What is in a socket, what it gives, and what it takes to have it out.
std::string StoneShow(const KongWeiModel& kong, std::string_view wearerId) {
    const int price = GoodsManager::GetMoneyNeed_chaichu(kong.KBaoShiPinJie);
    const std::string risk = kong.KType == "辅助" ? Brown("拆除辅助宝石", Red(GoodsManager::GaiLvBaoShiDel(kong), "%"),
                                                          "的机率失败，成功折除后宝石会降级")
                                                  : RiskShow(kong);
    return Str(GoodsManager::GetGoodsShowName_ByBaseName(kong.KBaoShiName), SkillShow(kong, wearerId), "\n",
               Brown("拆除当前宝石需花费 ", Blue(price), " 金"), "\n", risk);
}

std::string ZuHeShow(const Goods& gObj) {
    const auto earned = GoodsManager::GetZuHeSkillByXiangQian(gObj.GZhuangBeiMsg->GKongWeiList);
    std::string text = earned.empty() ? "" : "\n---------------当前组合信息---------------";
    for (const auto& skill : earned)
        text += Str("\n", MyTool::GetColorZuHeColorShow(skill->SXianDing_other), " ",
                    SkillManager::GetSkill_SkillBeiDongShowName(*skill, true));
    return text;
}

}  // namespace

void Panel_Goods_XiangQian::OnCreate() {
    MyOnClick(*btn_zhuangbei, [this] { currGObj ? OpenZhuangBei() : SelectZhuangBei(); });
    MyOnClick(tran_goods->GetObject(), [this] { currGObj ? OpenZhuangBei() : SelectZhuangBei(); });
    text_btn_kaikong->SetText(Blue("装备开孔"));
    MyOnClick(*btn_kaikong, [this] { DoKaiKong(); });
    MyOnClick(*tran_button_ziliao, [this] { Open<Panel_Goods_XiangQian_ZuHeZiLiao>().LoadGoodsXiangQianZiLiao(); });
}

void Panel_Goods_XiangQian::LoadXiangQian() {
    gId = "";
    currKongIndex = 0;
    LoadAll();
}

// --- What is seen ---

void Panel_Goods_XiangQian::LoadAll() {
    currGObj = GoodsManager::GetZhuangBeiById(gId);
    const auto kongWei = currGObj ? currGObj->GZhuangBeiMsg->GKongWeiList : List<Ref<KongWeiModel>>();
    currKong = size_t(currKongIndex) < kongWei.size() ? kongWei[size_t(currKongIndex)] : nullptr;
    LoadMsg_up();
    LoadKongList();
    LoadMsg_down();
}

void Panel_Goods_XiangQian::LoadMsg_up() {
    bench->LoadPiece(currGObj);
    tran_goods->LoadGoodsShow(currGObj);
    if (!currGObj) {
        text_showMsg_left->SetText("还没选择装备");
        return text_showMsg_right->SetText("");
    }
    const int level = currGObj->GObj_base->GLevel, most = GoodsManager::GetBaoShiPinJieByZhuangBeiLevel(level);
    text_showMsg_left->SetText(Str("装备名称：", GoodsManager::GetGoodsShowName(*currGObj), "\n装备等级：", Blue(level),
                                   "    镶嵌约束：不得超过 ", Tinted(MyTool::GetColorByPinZhi(most), most), " 阶"));
    text_showMsg_right->SetText(Str("金币：", Blue(currCunDang.currUserObj->UMoney)));
}

void Panel_Goods_XiangQian::LoadKongList() {
    const auto sockets = currGObj ? currGObj->GZhuangBeiMsg->GKongWeiList : List<Ref<KongWeiModel>>();
    bench->Extend(sockets.empty() ? 1200 : 0);
    list_kong->LoadSockets(sockets, currKongIndex, [this](int index) {
        AudioManager::PlayYinXiao(YinXiao::点击);
        currKongIndex = index;
        BeginAtTop(GetObject());
        LoadAll();
    });
}

void Panel_Goods_XiangQian::LoadMsg_down() {
    const bool isFilled = currKong && !currKong->KBaoShiName.empty();
    tran_baoshi->SetActive(currKong && !isFilled);
    tran_button_xiangqian->GetObject().SetActive(currKong && !isFilled);
    tran_button_chaichu->GetObject().SetActive(isFilled);
    const std::string_view sort = currGObj ? std::string_view(currGObj->GObj_base->GSort) : "";
    tran_button_ziliao->GetObject().SetActive(currKong && (sort == GoodsSort::防具 || sort == GoodsSort::饰品));
    if (!currKong) return text_showMsg_down->setCurrTextShow("当前没选中任何孔位");

    text_showMsg_down->setCurrTextShow(
        Str("孔位序号：", Blue(currKongIndex + 1), "    孔位类型：", Brown(currKong->KType), "\n当前宝石：",
            isFilled ? StoneShow(*currKong, currGObj->GPosition) : "", ZuHeShow(*currGObj)));
    if (!isFilled) return LoadEmpty();
    const Action removal = GoodsManager::ChaiChuBaoShi(gId, currKongIndex);
    tran_button_chaichu->LoadAction(removal, [=, this] { ChaiChu(removal); });
}

// What the player has to put in.
void Panel_Goods_XiangQian::LoadEmpty() {
    const auto stones = GoodsManager::GetBaoShiListForKongWei(*currGObj, *currKong);
    text_baoshi->SetText(
        Str("拥有", StoneOf(*currKong), "：", currKong->KType == "普通" ? "" : Str(Blue(stones.size()))));
    FillList(*list_baoshi, "Prefabs/Main/one_baoshi_xiangqian_prefab", stones,
             [this](Object& cell, const auto& baoShi) {
                 cell.SetName(baoShi->GName_base);
                 cell.Get<one_goodsshow_prefab>("one_goodsshow_prefab").LoadGoodsShow(baoShi);
                 cell.Get<Label>("comText").SetText(
                     Tinted(MyTool::GetColorByPinZhi(baoShi->GPinZhi),
                            baoShi->GFuJiaMsg.empty() ? GradeOf(baoShi->GName_base) : std::string(baoShi->GFuJiaMsg)));
             });
    tran_button_xiangqian->LoadAction(
        {},
        [=, this] {
            Open<Panel_GoodsSelect>().LoadGoodsSelect(
                stones, [this](const auto& baoShi) { XiangQian(baoShi); }, true,
                {.none = Str("包裹里没有合适的", StoneOf(*currKong), "，银行里也许有")});
        },
        "镶嵌宝石");
}

// --- What is done ---

void Panel_Goods_XiangQian::SelectZhuangBei() {
    const auto choose = [this](const Ref<Goods>& gObj) {
        AudioManager::PlayYinXiao(YinXiao::翻书重);
        gId = gObj->GId;
        BeginAtTop(GetObject());
        LoadAll();
    };
    Open<Panel_GoodsSelect>().LoadGoodsSelect(GoodsManager::GetBaoGuoList(GoodsManager::CanKaiKong), choose, true,
                                              {.none = "包裹里没有能镶嵌的装备\n要2阶以上"});
}

void Panel_Goods_XiangQian::OpenZhuangBei() {
    Open<Panel_ZhuangBeiMsg>().LoadZhuangBeiMsg(currGObj, {{"取消", Red("取 消")}}, [this](const std::string&) {
        AudioManager::PlayYinXiao(YinXiao::梆子);
        gId = "";
        LoadAll();
    });
}

void Panel_Goods_XiangQian::DoKaiKong() {
    if (!currGObj) return OpenWaringForm("还没选择装备！");
    const auto stone = GoodsManager::GetStack(kKaiKongShi, Stack::First);
    if (!stone) return OpenWaringForm("缺少开孔石！");
    AskAndDo(Str("确定要为当前装备开孔吗？\n需要", Red("花费"), Tinted(MyTool::GetColorByPinZhi(2), kKaiKongShi), " × ",
                 Blue(1), "\n", Olive("开孔石的配方可以在教堂学到")),
             GoodsManager::DoKaiKong(gId, stone->GId), [this] { Tell("装备开孔成功！"); });
}

void Panel_Goods_XiangQian::XiangQian(const Ref<Goods>& baoShi) {
    const Action inlay = GoodsManager::XiangQianBaoShi(gId, currKongIndex, baoShi->GId);
    AskAndDo(Str("确定要", Red("花费 ", Blue(inlay.gold), " 金币"), "为装备镶嵌",
                 GoodsManager::GetGoodsShowName(*baoShi), "吗？"),
             inlay, [this, stone = StoneOf(*currKong)] { Tell(Str("镶嵌", stone, "成功！")); });
}

void Panel_Goods_XiangQian::ChaiChu(const Action& removal) {
    const bool isSkill = currKong->KType == "技能";
    AskAndDo(
        Str("确定要", Red("花费 ", Blue(removal.gold), " 金币拆除当前", currKong->KType == "辅助" ? "辅助石" : "宝石"),
            "吗？\n", isSkill ? "注意：" : "", RiskShow(*currKong)),
        removal, [this, gained = removal.gained] {
            Tell(gained->text);
            PlayGoodsTiaoDong(gained->goods);
        });
}

void Panel_Goods_XiangQian::Tell(const std::string& text) {
    bench->Strike();
    AudioManager::PlayYinXiao(YinXiao::打造);
    OpenWaringForm(text, kDone);
}
