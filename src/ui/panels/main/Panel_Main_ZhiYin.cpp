// The guide for beginners: one step at a time, each with a reward.
#include "core/Tints.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroRoster.h"
#include "game/player/UserGuide.h"
#include "game/works/WorkFaBu.h"
#include "game/world/MapManager.h"
#include "model/Hero.h"
#include "model/User.h"
#include "ui/panels/main/Panel_Main.h"

void Panel_Main::LoadXinShouZhiYin() {
    LoadMoveBtn();
    LoadMapWorkList();
    const auto step = UserManager::CreateXinShouZhiYinByOrder();
    tran_xinshoujiaocheng->SetActive(bool(step));
    if (!step) return;
    tran_xinshoujiaocheng->Get<Label>("comText").SetText(
        Str("新手指引：", Green(step->ZName), " [", Brown(step->ZContent), "]"));
    MyOnClick(tran_xinshoujiaocheng->Child("Image_tiaoguo"), [this] {
        Ask(Str("确定要", Blue("跳过当前新手教程"), "吗，", Red("你将无法获得过程奖励"), "？"), [this] {
            UserManager::SetXinShouJinDu(UserManager::kGuideEnds);
            EndXinShouZhiYin();
        });
    });
}

void Panel_Main::DoneXinShouZhiYin(int step) {
    constexpr int kTakesWork = 15;
    if (currXinShouJuQingIndex != step) return;
    PlayGoodsTiaoDong(UserManager::DoneXinShouZhiYin());
    currXinShouJuQingIndex = UserManager::GetXinShouJinDu();
    OpenWaringForm_main(Str("当前新手指引进度为 ", currXinShouJuQingIndex));
    if (currXinShouJuQingIndex == UserManager::kGuideEnds) EndXinShouZhiYin();
    // Whoever has taken all that his town offers could take none now, and nobody leaves before.
    if (currXinShouJuQingIndex == kTakesWork && WorkManager::GetNpcNameListGiveWork(MapManager::Here()).empty())
        DoneXinShouZhiYin(kTakesWork);
}

void Panel_Main::EndXinShouZhiYin() {
    OpenMessageForm_duan(
        Brown("啰嗦这么久，你肯定也已经烦了\n去做任务吧，要小心应付战斗场面\n"
              "要是没钱了，可以做一做本地悬赏，各大城镇都有公告，主城的先不要碰，任务目标你可能应付不了\n"
              "诸多细节不能一一交代，等你熟悉了再慢慢摸索吧。\n",
              Tinted("#AE00AE", "为了帮助你快速的成长，特送你一只白熊作为辅助，一定要善待它哦！"),
              "\n祝你好运，同时感谢你对本游戏的支持！"));
    HeroManager::AddHeroSaveByHObj(*HeroManager::CreateHeroObjByHeroNo("6", 1));
}
