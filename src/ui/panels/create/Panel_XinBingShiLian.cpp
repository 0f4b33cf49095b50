#include "ui/panels/create/Panel_XinBingShiLian.h"

#include "catalogues/Hero_BaseManager.h"
#include "catalogues/PlayerTables.h"
#include "core/AudioManager.h"
#include "core/CunDang.h"
#include "core/Lookup.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "engine/Search.h"
#include "game/Kinds.h"
#include "game/heroes/FireFangAnManager.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroNames.h"
#include "game/heroes/HeroRoster.h"
#include "game/player/UserGuide.h"
#include "game/world/GuanQiaMuBiao.h"
#include "game/world/MapManager.h"
#include "model/GuanQia.h"
#include "model/Hero.h"
#include "model/Hero_base.h"
#include "model/Hero_save.h"
#include "model/Map.h"
#include "model/User.h"
#include "ui/panels/main/Panel_Main.h"
#include "ui/panels/main/one_mubiao_prefab.h"

namespace {

const Register<Panel_XinBingShiLian> registered;

constexpr int kTrials = 4;

// Where those who are to be fought stand beside the road, and where the company waits for its turn.
struct Place {
    Vec2 enemy, company;
    int pack;    // how strong a pack lives as they do
    float size;  // what is near is larger
};
constexpr Place kPlaces[] = {{{1440, 2130}, {1120, 2400}, 1, 1.4f},
                             {{470, 1880}, {1000, 2030}, 3, 1.2f},
                             {{1430, 1420}, {980, 1620}, 4, 1.1f},
                             {{560, 1150}, {1130, 1275}, 5, 1}};

constexpr std::pair<std::string_view, std::string_view> kInstructors[] = {
    {"麦溪镇", "人型4398"},  {"炉脚镇", "人型4476"},  {"月井镇", "人型2232"},
    {"赤岩镇", "人型12989"}, {"灰烛镇", "人型10619"}, {"风蹄镇", "人型2087"}};

// What stands in the middle of an object, so far below its upper edge, comes to stand there.
void Stand(Object& object, Vec2 feet, float height) {
    object.SetLeftTop(feet.x - object.GetBox().width / 2, feet.y - height);
}

std::string FaceOf(const GuanQia& trial) {
    const HeroFenBuModel& first = *trial.GRecordList.at(0)->RGuaiWuFenBuList.at(0);
    return first.HImg_no.empty() ? Hero_BaseManager::CreateHero_BaseByXiuZheng(first.HName_Base)->HImg_face
                                 : first.HImg_no;
}

}  // namespace

void Panel_XinBingShiLian::LoadXinBingShiLian() {
    AudioManager::PlayBackground("BG_Begin");
    currIndex_xinshou = UserManager::GetXinShouJinDu();
    SetImageShow(*img_scene, "Trail/" + MapManager::MapHere());
    text_msg->SetText(currCunDang.currUserObj->UIsZhuanHuan == 1
                          ? Str("旧朝关防：凡带刀过界者，先试四阵，由教官验看。\n\n",
                                Brown("亮处为阵，胜一阵，再开一阵。\n胜两阵，拨随行一名。\n四阵俱胜，发给行装上路。"))
                          : Str("镇口的规矩：又要带刀，又要过界，先打四场给教官看。\n\n",
                                Brown("点亮着的那一处开打，赢了才轮到下一处。\n打过两场，教官会派一个伙伴跟着您走。\n"
                                      "四场都赢了，他有东西给您带着上路。")));
    tran_begin->SetActive(false);
    for (Object* shown : {&*tran_msg, &*tran_list}) shown->SetActive(true);
    LoadGuanQiaList();
    LoadCompany();
    tran_tiaoguo->GetObject().SetActive(currIndex_xinshou < kTrials);
    MyOnClick(*tran_tiaoguo, [this] { DoTiaoGuo(); });
    Delay(0.5f, [this] { LoadJuQing(); });
}

void Panel_XinBingShiLian::LoadGuanQiaList() {
    XiaoHuiAllChildObj_fromPool(*tran_content);
    for (int i = 0; i < kTrials; ++i) {
        const auto trial = GuanQiaManager::CreateGuanQiaByXinShouShiLian(i + 1);
        Object& cell = CreateGameObj_fromPool("Prefabs/Main/one_xinbingtiaozhan_prefab", *tran_content);
        constexpr float kFeet = 310;
        const Place& place = kPlaces[i];
        Stand(cell, place.enemy, kFeet);
        auto& shown = cell.Get<one_mubiao_prefab>("one_mubiao_prefab");
        shown.LoadMuBiao(QuYuMuBiao{.MQuYuName = trial->GQuYuName,
                                    .MType = MuBiaoType::聚集点,
                                    .MName = trial->GName,
                                    .MImg_path = "Hero_Face/" + FaceOf(*trial),
                                    .MNanDu_jujidian = place.pack},
                         i == currIndex_xinshou ? Red(trial->GName) : std::string(trial->GName),
                         {cell.GetBox().width / 2, kFeet}, place.size);
        shown.GetObject().Child("Image_jibie").SetActive(false);
        shown.ShowMark("");
        shown.ShowFuWu("");
        cell.Child("Image_show").SetActive(i < currIndex_xinshou);
        Object& mark = cell.Child("Image_fire");  // it rises above the place
        mark.SetActive(i == currIndex_xinshou);
        for (Object* each : {&shown.GetObject(), &mark}) MyOnClick(*each, [this, trial, i] { DoTiaoZhan(*trial, i); });
    }
}

void Panel_XinBingShiLian::LoadCompany() {
    const auto party = HeroManager::GetHeroSaveListCurrFangAn();
    const Place& place = kPlaces[currIndex_xinshou % kTrials];  // in the end they come back to the first one
    Object* figures[] = {&*tran_zhujue, &*tran_suicong};
    for (size_t i = 0; i < std::size(figures); ++i) {
        figures[i]->SetActive(i < party.size());
        if (i >= party.size()) continue;
        figures[i]->Get<Image>().SetPicture("Standing/" + party[i]->HImg_face);
        const float high = 320 * place.size;
        figures[i]->SetBox({.width = high / 1.5f, .height = high});
        Stand(*figures[i], place.company + Vec2{-155, 20} * (place.size * float(i)), high);
    }
}

void Panel_XinBingShiLian::LoadJuQing() {
    if (!IsInFront(GetObject())) return Delay(0.2f, [this] { LoadJuQing(); });  // the player reads or is asked
    AudioManager::PlayYinXiao(YinXiao::梆子);
    const auto hero = HeroManager::GetHeroSaveZhuJue();
    const Text instructor = Lookup(kInstructors, MapManager::Here());
    List<Ref<DialogModel>> lines;
    for (const TrialTalkRow& row : tables::trialTalk.FindAll(Str(currIndex_xinshou)))
        lines.push_back(lines.size() % 2 == 0 ? New<DialogModel>({"右", "新兵教官", instructor, row.text})
                                              : New<DialogModel>({"左", hero->HName, hero->HImg_face, row.text}));
    tran_msg->SetActive(false);  // one text at a time
    PlayDialogEvent(lines, [this] {
        tran_msg->SetActive(true);
        if (currIndex_xinshou >= 2) AddOneSuiCong();  // whoever was quick has won the third one without him
        if (currIndex_xinshou == kTrials) ToBeginForm();
    });
}

void Panel_XinBingShiLian::DoTiaoZhan(const GuanQia& trial, int index) {
    if (currIndex_xinshou < index) return OpenWaringForm("请先完成前一关卡的挑战！");
    if (currIndex_xinshou > index) return OpenWaringForm("已完成当前挑战，请继续挑战下一关卡！");
    Beside<Panel_Main>().DoFire(New<QuYuMuBiao>({.Id = MyTool::CreateGuid(),
                                                 .MQuYuName = trial.GQuYuName,
                                                 .MType = MuBiaoType::聚集点,
                                                 .MName = trial.GName,
                                                 .MNanDu = 1}));
}

void Panel_XinBingShiLian::AddOneSuiCong() {
    if (currCunDang.list_HeroSave.size() > 1) return;  // he is there. Not by his name: the main hero may share it
    const std::string no = currCunDang.currUserObj->UZhenYing == "联盟" ? "1" : "7";
    const auto companion = HeroManager::CreateHeroObjByHeroNo(no, 1);
    HeroManager::AddHeroSaveByHObj(*companion);
    FireFangAnManager::DoShangZhen(companion->HId, 8, 2);
    OpenWaringForm(HeroManager::GetHeroShowName(*companion, true) + "加入了队伍", kDone);
    AudioManager::PlayYinXiao(YinXiao::组队);
    LoadCompany();
}

void Panel_XinBingShiLian::ToBeginForm() {
    PlayGoodsTiaoDong(UserManager::EndXinBingShiLian());

    currIndex_xinshou = kTrials;
    LoadCompany();
    for (Object* hidden : {&*tran_msg, &*tran_list, &tran_tiaoguo->GetObject()}) hidden->SetActive(false);
    tran_begin->SetActive(true);
    text_begin->SetText("前往" + MapManager::Here());
    MyOnClick(*btn_begin, [this] {
        Beside<Panel_Main>().LoadChuShiMessage();
        Close();
    });
}

void Panel_XinBingShiLian::DoTiaoGuo() {
    Ask(Str("确定要", Red("跳过新兵试炼"), "吗？"), [this] {
        CancelDelays();  // the instructor has nothing more to say
        AddOneSuiCong();
        ToBeginForm();
    });
}
