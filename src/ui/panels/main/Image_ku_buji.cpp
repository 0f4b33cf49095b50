#include "ui/panels/main/Image_ku_buji.h"

#include "core/CunDang.h"
#include "core/Numbers.h"
#include "core/Tints.h"
#include "game/player/KuBuJi.h"
#include "game/player/UserManager.h"
#include "model/User.h"
#include "ui/panels/main/Panel_Main.h"

const Register<Image_ku_buji> registered;

void Image_ku_buji::LoadKuBuJi() {
    currYouXianJi = "低品质优先";
    toggle_youxianji->LoadToggleGroup_DanXuan(currYouXianJi,
                                              [this](const std::string& chosen) { currYouXianJi = chosen; });
    for (Button* out : {&*img_zhezhao, &*btn_guanbi}) MyOnClick(*out, [this] { Close(); });

    const User& player = *currCunDang.currUserObj;
    const struct {
        Slider& slider;
        Button& button;
        int pool, most;
    } reserves[] = {{*slider_xue, *btn_xue, player.UKu_xue, UserManager::GetMaxKu_xue()},
                    {*slider_fali, *btn_fali, player.UKu_lan, UserManager::GetMaxKu_lan()},
                    {*slider_jingli, *btn_jingli, player.UKu_jingli, UserManager::GetMaxKu_jingli()}};
    for (int kuType = 0; const auto& [slider, button, pool, most] : reserves) {
        slider.SetValue(Round(float(pool) * 100 / float(most)));
        slider.GetObject().Get<Label>("comText").SetText(Str(pool, " / ", most));
        MyOnClick(button, [this, kuType] {
            const Action supply = UserManager::BuChongKu(kuType, currYouXianJi);
            const auto done = [this, supply] {
                AudioManager::PlayYinXiao(YinXiao::恢复轻);
                OpenMessageForm_duan(supply.gained->text, "补充结果");
                LoadKuBuJi();
            };
            if (!Beside<Panel_Main>().IsHome()) return Do(supply, done);
            AskAndDo(Str("在城镇里歇着，储备会自己涨满。确定现在就", Red("用掉包裹里的补给"), "吗？"), supply, done);
        });
        ++kuType;
    }
    const auto refill = [this] {
        auto& hub = Beside<Panel_Main>();
        if (!UserManager::NeedsBuJi()) OpenWaringForm("人人状态良好；这几条是储备，在城镇里会自己涨满", kDone);
        else if (!UserManager::BuJi()) OpenWaringForm("储备已经空了，请先补充！");
        else OpenWaringForm("一键补给完成", kDone);
        hub.DoneXinShouZhiYin(9);
        LoadKuBuJi();
    };
    MyOnClick(*btn_autobuji, refill, 0.5f);
}
