#include "ui/panels/fire/Panel_fireJieSuan.h"

#include "battle/Fire.h"
#include "battle/run/JieSuan.h"
#include "core/AudioManager.h"
#include "core/CunDang.h"
#include "core/MyTool.h"
#include "engine/Input.h"
#include "engine/Stage.h"
#include "game/Kinds.h"
#include "game/player/GuaJi.h"
#include "game/player/UserSettings.h"
#include "game/world/GuanQiaFuBen.h"
#include "model/GuanQia.h"
#include "model/TanSuo.h"

namespace {

const Register<Panel_fireJieSuan> registered;

constexpr const char *kZongHe = "综合信息", *kTongJi = "伤害统计", *kJiSha = "击杀记录";

}  // namespace

void Panel_fireJieSuan::LoadFireJieSuan() {
    run = currCunDang.currTanSuoObj;
    bol_isEnd = IsRunEnd(*run);
    LoadDaoJiShi();
    DoJieSuan(*run);
    PlayJieGuo();
    LoadFrame();

    currType = kZongHe;
    btn_group_type->LoadButtonGroup([this](const std::string& type) {
        if (type == currType) return;
        AudioManager::PlayYinXiao(YinXiao::翻书重);
        currType = type;
        LoadPanel();
    });
    btn_group_type->SetBtnActive(currType);
    LoadPanel_zonghe();
    LoadPanel();
    if (!tran_content_zhanlipin->Children().empty()) AudioManager::PlayYinXiao(YinXiao::开箱子);
    Delay(1, [this] { CheckAndQieHuan(); });
}

// A defeat ends what plays by itself, but the way home is still its own: this comes before anything is settled.
void Panel_fireJieSuan::LoadDaoJiShi() {
    const bool goesOn = GuaJi::IsOn(GuaJi::kMayFight) || GuanQiaManager::IsXueMaiShiLian(*run->TGuanQiaObj),
               stays = bol_isEnd && UserManager::GetUserSetByKey(Setting::最终结算停留) == "开启";
    class_daojishi->CountDown(goesOn || (GuaJi::IsZiDong() && !stays), [this] { DoBack(); });
    MyOnClick(class_daojishi->GetObject(), [this] {
        AudioManager::PlayYinXiao(YinXiao::点击);
        class_daojishi->Switch();
    });
}

// How it ended is heard, but not between battles that follow each other by themselves.
void Panel_fireJieSuan::PlayJieGuo() {
    const bool isHeard = bol_isEnd && !GuaJi::IsOn(GuaJi::kMayFight);
    AudioManager::SuiJiPlayBackground("战后");
    if (isHeard && run->TResult == TanSuo::胜利) AudioManager::PlayYinXiao(YinXiao::胜利欢呼);
    if (isHeard && run->TResult == TanSuo::战败) AudioManager::PlayYinXiao(YinXiao::失败);
}

void Panel_fireJieSuan::LoadFrame() {
    const GuanQia& guanQia = *run->TGuanQiaObj;
    const bool isLost = run->TResult != TanSuo::胜利;
    SetImageShow(*img_changjing, "Ground/" + GuanQiaManager::GetGuanQiaPlace(guanQia));
    img_changjing->SetTint(MyTool::ChangeColor(isLost ? "#8C9CB4" : "#FFFFFF"));  // the light is cold after a defeat
    const bool isInside = guanQia.GType == GuanQiaType::副本;
    img_guangmang->SetPicture(!isLost ? "look/triumph" : isInside ? "look/gloom" : "look/rain");
    img_ditan->SetPicture(isLost ? "" : "look/honours");
    text_title->SetText(GuanQiaManager::GetGuanQiaShowName(guanQia));
    img_jieguo->SetPicture(isLost ? "look/ribbon_lost" : "look/ribbon");
    img_huizhang->SetPicture(isLost ? "look/medal_lost" : "look/medal_won");
    for (const char* part : {"chest_lid", "chest", "chest_front"})
        Part(Str("GameObject_panel/Image_content_zonghe/Image_zhanlipin/", part))
            .Get<Image>()
            .SetPicture(Str("look/", part, isLost ? "_lost" : ""));

    tran_back->SetActive(bol_isEnd);
    text_btn_back->SetText(!bol_isEnd                           ? "继续探索"
                           : guanQia.GType == GuanQiaType::遗迹 ? "返回遗迹探索"
                                                                : "返回主界面");
    MyOnClick(*btn_back, [this] {
        AudioManager::PlayYinXiao(YinXiao::点击);
        DoBack();
    });
}

void Panel_fireJieSuan::DoBack() { Stage::LoadScene(::DoBack(*run)); }

void Panel_fireJieSuan::OnFrame(float seconds) {
    if (shownFor < kLasts) ShowAt(Input::SinceTouch() < shownFor ? kLasts : shownFor + seconds);  // a tap ends it
}

// --- The pages: papers that rise over the summary ---

void Panel_fireJieSuan::LoadPanel() {
    struct Page {
        const char* name;
        Child<Object> Panel_fireJieSuan::*page;
        void (Panel_fireJieSuan::*load)();
    };
    static constexpr Page kPages[] = {
        {kTongJi, &Panel_fireJieSuan::tran_panel_shanghaitongji, &Panel_fireJieSuan::LoadPanel_shanghaitongji},
        {"伤害日志", &Panel_fireJieSuan::tran_panel_shanghairizhi, &Panel_fireJieSuan::LoadPanel_shanghairizhi},
        {kJiSha, &Panel_fireJieSuan::tran_panel_jishajilu, &Panel_fireJieSuan::LoadPanel_jishajilu},
    };
    for (const auto& [name, page, load] : kPages) {
        (this->*page)->SetActive(name == currType);
        if (name == currType) (this->*load)();
    }

    // Above a paper is room for two rows, if no chest stands there.
    constexpr float kShelf = 510, kPaper = 1904;
    constexpr size_t kTwoRows = 10;
    const bool isZongHe = currType == kZongHe;
    Box box = tran_zonghe->GetBox();
    box.bottom = isZongHe ? kShelf : kPaper;
    tran_zonghe->SetBox(box);
    tran_msg->SetActive(isZongHe);
    tran_budui->Parent()->SetActive(isZongHe || (!tran_zhanlipin->IsActive() && run->THeroList_wo.size() <= kTwoRows));
    Guard("加载英雄经验", [this] { LoadDuiWu(); });
    ShowAt(shownFor);
}

// Who takes prisoners is led to them.
void Panel_fireJieSuan::CheckAndQieHuan() {
    if (!IsLastWave(*run) || UserManager::GetUserSetByKey(Setting::当前俘虏策略) != "预留活口") return;
    Input::Opened(*tran_panel_jishajilu);
    currType = kJiSha;
    btn_group_type->SetBtnActive(currType);
    LoadPanel();
}
