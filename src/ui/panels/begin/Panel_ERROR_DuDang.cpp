#include "ui/panels/begin/Panel_ERROR_DuDang.h"

#include <algorithm>
#include <filesystem>

#include "catalogues/PlayerTables.h"
#include "core/CunDangManager.h"
#include "core/Journal.h"
#include "core/SaveFiles.h"
#include "core/Tints.h"
#include "ui/panels/begin/Panel_Begin.h"
#include "ui/panels/begin/Panel_ErrorLog.h"

const Register<Panel_ERROR_DuDang> registered;
const Register<Image_huifucundang> registeredHuiFu;

void Panel_ERROR_DuDang::LoadErrorDuDang(const std::string& cundangName, const std::string& errMsg,
                                         Panel_Begin& class_begin, const std::function<void()>& goOn) {
    tran_huifu->Close();
    const std::string_view maker = tables::contacts.Find("作者")->address;
    text_showContent->setCurrTextShow(Str(errMsg, "\n", Brown("请先联系作者", maker.empty() ? "" : "：", maker), "\n",
                                          Brown("或尝试恢复存档，不到万不得以，请不要清空存档！")));
    MyOnClick(*btn_log, [=, this] { Open<Panel_ErrorLog>().LoadErrorLog(cundangName); });
    const auto leave = [this] {
        CunDangManager::Leave();  // what was read of it is no longer so
        tran_jixu->SetActive(false);
    };
    MyOnClick(*btn_huifu, [=, this, &class_begin] {
        tran_huifu->GetObject().SetActive(true);
        tran_huifu->LoadCunDangHuiFu(cundangName, [=, &class_begin] {
            leave();
            class_begin.LoadBegin();
        });
    });
    MyOnClick(*btn_clear, [=, this] {
        Ask(Str("确定要", Red("清除当前存档"), "吗？"), [=, this] {
            const std::string refusal = MyTool::ClearCurrCunDangByName(cundangName);
            if (!refusal.empty()) return OpenWaringForm(refusal, kRefused, 4);
            leave();
        });
    });
    tran_jixu->SetActive(bool(goOn));
    MyOnClick(*btn_jixu, [=] { goOn(); });
    MyOnClick(*btn_fangqi, [=, this] {
        Ask(Str("放弃后，损坏的部分就从空的开始，以后的备份里也不再有它们。确定要", Red("放弃"), "吗？"), [=] {
            CunDangManager::GiveUpLostLists();
            goOn();
        });
    });
}

void Image_huifucundang::LoadCunDangHuiFu(const std::string& cundangName, std::function<void()> callback) {
    // Who never leaves by the hub's door has an old one of that kind, or none.
    struct Copy {
        Button& button;
        const char* name;
        std::string (*restore)(const std::string&);
        const char* kind;
        std::string saved;
    } copies[] = {{*btn_1, "恢复离开时的备份", MyTool::CunDangHuiFu, MyTool::kManual, ""},
                  {*btn_2, "恢复较近的自动备份", MyTool::CunDangHuiFu_auto, MyTool::kAuto, ""},
                  {*btn_3, "恢复较早的自动备份", MyTool::CunDangHuiFu_auto2, MyTool::kAuto2, ""}};
    for (Copy& copy : copies) copy.saved = MyTool::GetBeiFenMsg(cundangName, copy.kind);
    const Copy& best = *std::ranges::max_element(copies, {}, [](const Copy& copy) {
        return std::pair(copy.saved.ends_with("级"), std::string_view(copy.saved));  // the latest whole one
    });
    for (const Copy& copy : copies) {
        Object& button = copy.button.GetObject();
        const bool hasFolder = std::filesystem::exists(Journal::Folder() / Str(cundangName, copy.kind));
        const std::string state = !copy.saved.empty() ? copy.saved : hasFolder ? "已损坏" : "没有";
        button.Get<Label>("Text").SetText(Str(copy.name, "\n<size=46>", state, "</size>"));
        button.Get<Image>().SetPicture(copy.saved.empty() ? "look/button_off"
                                       : &copy == &best   ? "look/button_main"
                                                          : "look/button");
        MyOnClick(copy.button, [=, this, hasCopy = !copy.saved.empty(), restore = copy.restore] {
            if (!hasCopy) return;
            if (const std::string refusal = restore(cundangName); !refusal.empty())
                OpenWaringForm(refusal, kRefused, 4);
            Close();
            callback();
        });
    }
}
