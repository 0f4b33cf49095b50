#include "ui/panels/heroes/Panel_ZhiYeXunZhang_Get.h"

#include <algorithm>
#include <array>

#include "catalogues/Map_BaseManager.h"
#include "core/AudioManager.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsNames.h"
#include "game/heroes/HeroLists.h"
#include "game/heroes/Hero_ZhiYeXunZhangManager.h"
#include "game/player/UserManager.h"
#include "game/world/ShiLiManager.h"
#include "model/Goods.h"
#include "model/Hero_ZhiYeXunZhang.h"
#include "model/Map.h"
#include "model/User.h"
#include "ui/panels/heroes/Image_xunzhang.h"

namespace {

const Register<Panel_ZhiYeXunZhang_Get> registered;

constexpr struct {
    const char* shengWang;  // how the faction must regard the player
    const char* goods = nullptr;
} kGrades[] = {{"无"}, {"无"}, {"友善"}, {"尊敬"}, {"崇敬", "蛀虫徽记"}};
constexpr int kExtra = 2;  // of the goods

int PriceOf(int grade) { return grade * grade * 1000; }
int ShengWangFor(int grade) {
    return grade < 3 ? 0 : ShiLiManager::GetMinShengWangValueByShengWangShou(kGrades[grade - 1].shengWang);
}
Ref<Hero_ZhiYeXunZhang> MedalOf(const Text& profession, int grade) {
    return New<Hero_ZhiYeXunZhang>({.Id = MyTool::CreateGuid(),
                                    .XZhiYe = profession,
                                    .XName = profession + "勋章",
                                    .XLevel = 1,
                                    .XPinJie = grade,
                                    .XPosition = "0"});
}

}  // namespace

void Panel_ZhiYeXunZhang_Get::OnCreate() {
    const auto professions = HeroManager::GetHeroZhiYeAll(false);
    class_zhiye->LoadButtonGroup(
        professions, [this](const std::string&) { LoadZhiYeXunZhangList(); }, professions[0]);
}

void Panel_ZhiYeXunZhang_Get::LoadZhiYeXunZhang_Get(Panel_Main& class_main_) {
    class_main = &class_main_;
    const auto region = Map_BaseManager::CreateQuYuObjDetailByName(currCunDang.currUserObj->UQuYuName);
    currShiLi = region->QShiLi;
    const auto host =
        std::ranges::find_if(region->QNPCList, [](const auto& npc) { return npc->NPCJianZhuName == "战备大厅"; });
    img_laoban->SetPicture(host == region->QNPCList.end() ? "" : "Hero_Face/" + (*host)->NPCImg_no);
    text_shuoming->SetText(Str(
        "      职业勋章可以激活技能强化被动，能极大的强化职业主动技能。\n      兑换职业勋章需要相应的", Navy(currShiLi),
        "的声望，不同品阶的职业勋章可以激活的被动数量不同。\n      由此处兑换的职业勋章可以调整被动技"
        "能，而野外获得的却不能变更。"));
    LoadZhongChengDuMsg();
    LoadZhiYeXunZhangList();
}

void Panel_ZhiYeXunZhang_Get::LoadZhongChengDuMsg() {
    currShengWang = ShiLiManager::GetShiLiShengWangBySName(currShiLi);
    text_showZhongChengDian->SetText(Str("当前声望：", ShiLiManager::GetShengWangShowBySValue(currShengWang),
                                         "　金币：", Blue(currCunDang.currUserObj->UMoney)));
}

void Panel_ZhiYeXunZhang_Get::LoadZhiYeXunZhangList() {
    FillList(*tran_content, "Prefabs/Main/one_xunzhanggoumai_prefab", std::array{1, 2, 3, 4, 5},
             [this](Object& cell, int grade) {
                 const auto medal = MedalOf(class_zhiye->GetCurrValue(), grade);
                 cell.SetName(Str(grade, "阶"));
                 cell.Get<Image_xunzhang>("Image_show").LoadXunZhang(*medal);
                 cell.Get<Label>("comText").SetText(
                     Str(Hero_ZhiYeXunZhangManager::GetZhiYeXunZhangShowName(*medal), "\n品阶：", Blue(grade),
                         "\n等级：", Blue(medal->XLevel), "\n需求：\n", Rust(PriceOf(grade)), "\n",
                         currShengWang >= ShengWangFor(grade) ? Str(Green(kGrades[grade - 1].shengWang))
                                                              : Str(Red(kGrades[grade - 1].shengWang))));
                 MyOnClick(cell.Child("Image_duihao"), [this, grade] { TryBuy(grade); });
             });
}

void Panel_ZhiYeXunZhang_Get::TryBuy(int grade) {
    const int need = ShengWangFor(grade);
    if (currShengWang < need) return OpenWaringForm(Str("需要", Navy(currShiLi), "的声望达到", Blue(need), "以上！"));
    const char* extra = kGrades[grade - 1].goods;
    const std::string more =
        extra ? Str("\n", Tinted("#BB3D00", "兑换此物品额外需要：",
                                 GoodsManager::GetGoodsShowName(*GoodsManager::CreateGoodsObjByGNameBase(extra, 1)),
                                 " × ", Blue(kExtra)))
              : "";
    const std::string name =
        Hero_ZhiYeXunZhangManager::GetZhiYeXunZhangShowName(*MedalOf(class_zhiye->GetCurrValue(), grade));
    OpenSureForm(Str("确定要", Red("花费", Blue(PriceOf(grade)), "金币"), "获取", name, "吗？", more),
                 [this, grade](bool yes) {
                     if (yes) Buy(grade);
                 });
}

void Panel_ZhiYeXunZhang_Get::Buy(int grade) {
    Ref<Goods> stack;
    if (const char* extra = kGrades[grade - 1].goods) {
        stack = GoodsManager::GetGoodsObjByGNameMaxCount_FromBaoGuo(extra);
        if (!stack || stack->GCount < kExtra) return OpenWaringForm(Str("需要", extra, " × ", Blue(kExtra)));
    }
    if (!UserManager::AddMoney(-PriceOf(grade)))
        return OpenWaringForm(Str("金币不够，需要", Blue(PriceOf(grade)), "金！"));
    if (stack) GoodsManager::DelGoodsDicList({{stack->GId, kExtra}});
    AudioManager::PlayYinXiao(YinXiao::打造);
    const auto medal = MedalOf(class_zhiye->GetCurrValue(), grade);
    Hero_ZhiYeXunZhangManager::AddHero_ZhiYeXunZhang(medal);
    OpenWaringForm("成功购得" + Hero_ZhiYeXunZhangManager::GetZhiYeXunZhangShowName(*medal), kPlain);
    LoadZhongChengDuMsg();
    class_main->DoneXinShouZhiYin(24);
}
