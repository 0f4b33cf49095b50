#include "ui/panels/skills/Panel_ZhenFaCreate.h"

#include "core/Joined.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/skills/ZhenFaManager.h"
#include "game/skills/ZhenFaNingLian.h"
#include "game/world/MapManager.h"
#include "model/Map.h"
#include "ui/framework/dialogs/Panel_GetInputMsg.h"
#include "ui/panels/buildings/Panel_JunTuanJianZhuShengJi.h"

namespace {

const Register<Panel_ZhenFaCreate> registered;
const Register<Panel_ZhenFaCreate_SetPosition> registeredCells;

using ZhenFaManager::kEyes;

Text TextOf(const List<Ref<ZuoBiao>>& cells) { return Joined(cells, ",", &ZuoBiao::ZuoBiaoStr); }

List<Ref<ZuoBiao>> RollCells() {
    List<Ref<ZuoBiao>> field;
    for (int row = 1; row <= 4; ++row)
        for (int column = 1; column <= 5; ++column) field.push_back(MapManager::CreateZuoBiaoObjByZuoBiao(row, column));
    return MyTool::RollDianFromList(field, kEyes);
}

}  // namespace

void Panel_ZhenFaCreate::OnCreate() {
    MyOnClick(Part("Image_msg/Image_name"), [this] {
        const auto name = [this](const std::string& text) {
            AudioManager::PlayYinXiao(YinXiao::翻书轻);
            plan.ZName = text;
            LoadPlan();
        };
        Open<Panel_GetInputMsg>().LoadGetInputMsg(name, plan.ZName, "阵法名称", {"中文", "数字"});
    });
    MyOnClick(Part("Image_msg/comButton_setPosition"), [this] {
        Open<Panel_ZhenFaCreate_SetPosition>().LoadSetPosition(ZhenFaManager::GetZuoBiaoList(plan.ZPosition_str),
                                                               [this](const Text& cells) {
                                                                   plan.ZPosition_str = cells;
                                                                   LoadPlan();
                                                               });
    });
    MyOnClick(Part("Image_msg/comButton_create"), [this] { NingLian(); });
}

void Panel_ZhenFaCreate::LoadZhenFaCreate() {
    plan = {.ZPosition_str = TextOf(RollCells())};
    const struct {
        comButton_withSelect3& chooser;
        Text& chosen;
    } kAttributes[] = {{*class_shuxing_zhu, plan.ZShuXingName_zhu},
                       {*class_shuxing_fu, plan.ZShuXingName_fu},
                       {*class_shuxing_ciyao, plan.ZShuXingName_ciyao}};
    for (size_t i = 0; const auto& [chooser, chosen] : kAttributes) {
        const auto names = MyTool::GetStringListByStr(ZhenFaManager::kShuXing[i++]);
        const auto choose = [this, &chosen,
                             &picture = chooser.GetObject().Get<Image>("Image_btn/Image")](const Text& name) {
            chosen = name;
            picture.SetPicture("Img_Skill/" + name);
        };
        chooser.GetPicture = [](const Text& name) { return "Img_Skill/" + name; };
        chooser.LoadButtonGroup(names, choose, names[0]);
        choose(names[0]);
    }
    LoadPlan();
}

void Panel_ZhenFaCreate::LoadPlan() {
    text_btn_name->SetText(plan.ZName);
    class_zhengfaShow->LoadShowZhenFa(ZhenFaManager::GetZuoBiaoList(plan.ZPosition_str));
}

void Panel_ZhenFaCreate::NingLian() {
    const auto work = [plan = plan](int) { return ZhenFaManager::NingLian(plan); };
    if (const std::string refusal = work(1).refusal(); !refusal.empty()) return OpenWaringForm(refusal);
    Open<Panel_JunTuanJianZhuShengJi>().LoadCaiLiaoTiJiao({
        .title = "创建阵法",
        .picture = "Img_Service/凝练阵法",
        .text = Str("创建：", Blue(plan.ZName)),
        .button = "开始创建",
        .work = work,
        .done =
            [this](const Action& done) {
                AudioManager::PlayYinXiao(YinXiao::打造);
                OpenMessageForm_long(done.gained->text, "阵法信息");
                Close();
            },
    });
}

// --- Its cells ---

void Panel_ZhenFaCreate_SetPosition::LoadSetPosition(const List<Ref<ZuoBiao>>& list_zuobiao,
                                                     std::function<void(const Text& cells)> callback_) {
    cells = list_zuobiao;
    callback = std::move(callback_);
    MyOnClick(*btn_save, [this] { Save(); });
    LoadCells();
}

void Panel_ZhenFaCreate_SetPosition::LoadCells() {
    class_zhenfa->LoadShowZhenFa(cells, 4, [this](int row, int column) { Choose(row, column); });
    text_showMsg->SetText(Str("一共需要设置 ", Blue(kEyes), " 个位置，当前阵眼数量：", Blue(cells.size()),
                              " \n点击空白位置可以添加阵眼，点击阵眼位置可以取消设定"));
}

void Panel_ZhenFaCreate_SetPosition::Choose(int row, int column) {
    const auto cell = MapManager::CreateZuoBiaoObjByZuoBiao(row, column);
    if (!cells.Erase(&ZuoBiao::ZuoBiaoStr, cell->ZuoBiaoStr)) {
        if (cells.size() >= kEyes) return OpenWaringForm("已达到最大数量");
        cells.push_back(cell);
    }
    AudioManager::PlayYinXiao(YinXiao::翻书轻);
    LoadCells();
}

void Panel_ZhenFaCreate_SetPosition::Save() {
    if (cells.size() != kEyes) return OpenWaringForm(Str("阵眼位置必须是", kEyes));
    AudioManager::PlayYinXiao(YinXiao::打造);
    callback(TextOf(cells));
    Close();
}
