#include "ui/panels/relic/Panel_TaiTanZhiXin.h"

#include "catalogues/Map_BaseManager.h"
#include "catalogues/PictureWords.h"
#include "catalogues/PlayerTables.h"
#include "core/AudioManager.h"
#include "core/CunDang.h"
#include "core/Tints.h"
#include "game/goods/GoodsAdd.h"
#include "game/player/User_OtherManager.h"
#include "game/skills/TaiTanZhiXinManager.h"
#include "game/works/Work_BaseManager.h"
#include "game/world/MapManager.h"
#include "model/Goods.h"
#include "model/Map.h"
#include "model/TaiTanZhiXin.h"
#include "model/Work.h"
#include "ui/panels/goods/Panel_GetJiangLi_Com.h"
#include "ui/panels/main/Panel_Main.h"

namespace {

const Register<Panel_TaiTanZhiXin> registered;

constexpr const char *kAbout = "圣器说明", *kFragments = "任务进度";

enum class Status { 未达成, 可激活, 已激活 };
constexpr struct {
    const char *name, *color, *picture;
} kStatus[] = {{"未达成", "#FF0000", nullptr}, {"可激活", "#D200D2", "relic/ready"}, {"已激活", "#006000", "relic/"}};

Status StatusOf(const SuiPianModel& fragment) {
    if (fragment.TIsJiHuo == 1) return Status::已激活;
    return TaiTanZhiXinManager::CheckCanJiHuo(fragment) ? Status::可激活 : Status::未达成;
}
const auto& LookOf(const SuiPianModel& fragment) { return kStatus[int(StatusOf(fragment))]; }

bool IsClaimed(const SuiPianModel& fragment) {
    return User_OtherManager::CheckHasLingQuShengQiJiangLi(fragment.TWorkName);
}

// What is cast into it.
std::string LetterOf(const SuiPianModel& fragment) {
    return std::string(tables::relic.Rows()[fragment.TOrder - 1].letter);
}

// The map where its work is given.
std::string GetMapMsg(const Text& workName) {
    const auto work = Work_BaseManager::CreateWork_simpleByName(workName);
    const auto region = work ? Map_BaseManager::CreateQuYuObjByName(work->WFromQuYu) : nullptr;
    return region ? Str("    ", Tinted("#5B4B00", "[", MapManager::GetMapNameShow(region->QMapName, true, false), "]"))
                  : "";
}

}  // namespace

void Panel_TaiTanZhiXin::OnCreate() {
    btn_group_type->LoadButtonGroup([this](const std::string& label) {
        AudioManager::PlayYinXiao(YinXiao::翻书轻);
        currShowType = label;
        LoadContent();
    });
    for (const ShardLook& look : PictureWords::shards.Rows()) {
        constexpr float kScale = 1153.f / 1320;  // as the layout shows the bell
        Object& shard = CreateGameObj_fromPool("Prefabs/Main/one_shengqisuipian_prefab", *tran_bell);
        shard.SetBox({.left = float(look.x) * kScale,
                      .top = float(look.y) * kScale,
                      .width = float(look.width) * kScale,
                      .height = float(look.height) * kScale});
        constexpr float kLetter = 80;
        shard.Child("comText").SetBox({.left = float(look.letterX - look.x) * kScale - kLetter / 2,
                                       .top = float(look.letterY - look.y) * kScale - kLetter / 2,
                                       .width = kLetter,
                                       .height = kLetter});
    }
}

void Panel_TaiTanZhiXin::LoadTaiTanZhiXin() {
    currShowType = kAbout;
    btn_group_type->SetBtnActive(currShowType);
    LoadContent();
}

void Panel_TaiTanZhiXin::LoadContent() {
    const bool isAbout = currShowType == kAbout, isFragments = currShowType == kFragments;
    tran_content_shuoming->SetActive(isAbout);
    tran_content_suipian->SetActive(isFragments);
    tran_content_tianfu->SetActive(!isAbout && !isFragments);
    const bool isBelfry = isAbout || isFragments;
    tran_zhonglou->SetActive(isBelfry);
    img_scene->SetPicture(isBelfry ? "Img_Background/" + MapManager::Here() : "relic/tree");
    const float top = isBelfry ? 250 : 0;  // the land is lower than the tree
    img_scene->GetObject().SetBox({.left = 0, .top = top, .right = 0, .height = 2500 - top});
    if (isAbout) {
        class_zizhi->LoadZiZhiSet();
    } else if (isFragments) {
        LoadContent_SuiPian(kFirstPage);
    } else {
        class_tianfu->LoadTianFu();
    }
    text_count->GetObject().SetActive(isBelfry);
    LoadCount();
}

void Panel_TaiTanZhiXin::LoadCount() {
    text_count->SetText(Str("已激活 ", Blue(TaiTanZhiXinManager::GetTotLingDaoLi_EWai() / 2), " / ",
                            currCunDang.list_taitansuipian.size()));
}

void Panel_TaiTanZhiXin::LoadProgress() {
    LoadCount();
    if (currShowType == kFragments) LoadContent_SuiPian(kSamePage);
}

// --- The fragments ---

void Panel_TaiTanZhiXin::LoadContent_SuiPian(PageToShow page) {
    LoadBell();
    pages.Load(
        currCunDang.list_taitansuipian, "Prefabs/Main/one_taitanzhixinsuipian_prefab",
        [this](Object& row, const SuiPian& fragment) { FillRow(row, fragment); }, page);
}

void Panel_TaiTanZhiXin::LoadBell() {
    for (size_t i = 0; i < currCunDang.list_taitansuipian.size(); ++i) {
        const SuiPianModel& fragment = *currCunDang.list_taitansuipian[i];
        const char* picture = LookOf(fragment).picture;
        Object& shard = *tran_bell->Children()[i];
        shard.SetActive(picture != nullptr);
        if (picture) shard.Get<Image>().SetPicture(Str(picture, fragment.TOrder));
        shard.Get<Label>("comText").SetText(fragment.TIsJiHuo == 1 ? LetterOf(fragment) : "");
    }
    const int fragments = TaiTanZhiXinManager::GetTotLingDaoLi_EWai() / 2;
    const std::pair<const char*, std::string> gifts[] = {
        {"Image_lingdaoli", Str("+", fragments * 2)},
        {"Image_zizhi", Str("+", Round(Image_zizhiSet::GetJiaCheng(fragments) * 0.01, 2))},
        {"Image_tianfudian", Str(TaiTanZhiXinManager::GetTianFuDian())},
        {"Image_zizhidian", Str(Image_zizhiSet::GetZiYouDian(fragments))}};
    for (const auto& [part, text] : gifts) tran_content_suipian->Child(part).Get<Label>("comText").SetText(text);
}

void Panel_TaiTanZhiXin::FillRow(Object& row, const SuiPian& fragment) {
    const Status status = StatusOf(*fragment);
    const auto& look = LookOf(*fragment);
    row.Get<Image>("Image_order").SetPicture(Str("relic/", status == Status::可激活 ? "ready" : "", fragment->TOrder));
    row.Child("Image_order").SetAlpha(status == Status::未达成 ? 0.4f : 1);
    row.Get<Label>("Image_order/comText").SetText(Str(fragment->TOrder));
    row.Get<Label>("comText").SetText(Str("状态：", Tinted(look.color, look.name), GetMapMsg(fragment->TWorkName),
                                          "\n任务：", Rust(fragment->TWorkName)));

    Object &activate = row.Child("Image_jihuo"), &other = row.Child("comButton");
    activate.SetActive(status == Status::可激活);
    activate.Get<Label>("Text").SetText(Str("激 活  ", TaiTanZhiXinManager::JiHuoTaiTanSuiPian(fragment->TOrder).gold));
    MyOnClick(activate, [this, fragment] { JiHuo(fragment); });

    other.SetActive(status == Status::未达成 || (status == Status::已激活 && !IsClaimed(*fragment)));
    if (status == Status::未达成) {
        other.Get<Label>("Text").SetText("任务详情");
        MyOnClick(other, [this, fragment] { Beside<Panel_Main>().OpenWorkNeedDetailByName(fragment->TWorkName); });
    } else {
        other.Get<Label>("Text").SetText(Tinted("#BF0060", "领取奖励"));
        MyOnClick(other, [this, fragment] { ClaimJiangLi(fragment); });
    }
}

void Panel_TaiTanZhiXin::ClaimJiangLi(const SuiPian& fragment) {
    Open<Panel_GetJiangLi_Com>().LoadJiangLi(fragment->TListJiangLi, Str("圣器任务《", fragment->TWorkName, "》"),
                                             [this, fragment] {
                                                 User_OtherManager::AddBiaoJiShengQiJiangLi(fragment->TWorkName);
                                                 PlayGoodsTiaoDong(GoodsManager::AddJiangLi(fragment->TListJiangLi));
                                             });
}

void Panel_TaiTanZhiXin::JiHuo(const SuiPian& fragment) {
    const Action activation = TaiTanZhiXinManager::JiHuoTaiTanSuiPian(fragment->TOrder);
    if (Refuses(activation)) return;
    AskAndDo(Str("确定要", Red("花费 ", Blue(activation.gold), " 金币"), "来激活此碎片吗？"), activation, [=, this] {
        AudioManager::PlayYinXiao(YinXiao::打造);
        OpenWaringForm(Str("第 ", Rust(fragment->TOrder), " 块碎片激活成功，泰坦之心似乎变得有些不同了"), kDone);
        if (TaiTanZhiXinManager::CheckIsHeChengTaiTanZhiXin()) LoadContent_SuiPian(kFirstPage);
    });
}
