#include "ui/framework/BaseMonoBehaviour.h"

#include <algorithm>
#include <ranges>
#include <stdexcept>

#include "core/AudioManager.h"
#include "engine/Handler.h"
#include "engine/Input.h"
#include "engine/Layout.h"
#include "engine/Log.h"
#include "engine/ScrollView.h"
#include "game/goods/GoodsNames.h"
#include "game/player/Action.h"
#include "game/player/UserSettings.h"
#include "model/Goods.h"
#include "model/User.h"
#include "ui/framework/Shows.h"
#include "ui/framework/dialogs/GameObject_TiaoDongList.h"
#include "ui/framework/dialogs/GameObject_dialog.h"
#include "ui/framework/dialogs/Image_Waring.h"
#include "ui/framework/dialogs/Panel_CountSet.h"
#include "ui/framework/dialogs/Panel_showMessage.h"
#include "ui/framework/dialogs/Panel_showMessage_more.h"
#include "ui/framework/dialogs/Panel_sureForm.h"

ChildPath::ChildPath(BaseMonoBehaviour* owner, const char* path) : owner(owner), path(path) {
    owner->parts.push_back(this);
}
Object& ChildPath::FindObject() const { return *path ? owner->Part(path) : owner->GetObject(); }

Object& BaseMonoBehaviour::Part(std::string_view path) const {
    const Object* content = path.starts_with("Canvas/") ? nullptr : GetObject().Find("Canvas/Image_content");
    return (content ? *content : GetObject()).Child(path);
}

// --- Panels ---

Object* BaseMonoBehaviour::FindSibling(std::string_view formName) const {
    // A part of a panel opens what lies beside its panel.
    for (const Object* above = GetObject().Parent(); above; above = above->Parent())
        if (Object* found = above->Find(formName)) return found;
    return nullptr;
}

Object* BaseMonoBehaviour::OpenAndGetForm(std::string_view formName) {
    Object* form = FindSibling(formName);
    if (!form) return nullptr;
    if (!form->IsActive()) Input::Opened(*form);
    form->SetActive(true);
    Shown::WasLoaded(*form);  // by whoever opens it
    return form;
}

Object& BaseMonoBehaviour::Open(std::string_view formName) {
    Object& form = Beside(formName);
    OpenAndGetForm(formName);
    return form;
}

Object& BaseMonoBehaviour::Beside(std::string_view formName) const {
    if (Object* form = FindSibling(formName)) return *form;
    throw std::runtime_error("there is no panel " + std::string(formName) + " beside " + GetObject().Path());
}

void BaseMonoBehaviour::OpenLoadingForm() { OpenAndGetForm("Panel_Loading"); }

void BaseMonoBehaviour::CloseLoadingForm() {
    if (Object* form = FindSibling("Panel_Loading")) form->SetActive(false);
}

void BaseMonoBehaviour::DoBehindLoadingForm(std::function<void()> work) {
    OpenLoadingForm();
    Delay(0.04f, [this, work = std::move(work)] {
        Handler::Run("loading", GetObject(), work);
        CloseLoadingForm();
    });
}

// --- Standard dialogs ---

void BaseMonoBehaviour::Ask(const std::string& question, std::function<void()> yes) {
    Open<Panel_sureForm>().openSureForm(question, std::move(yes));
}
void BaseMonoBehaviour::OpenMessageForm_duan(const std::string& text, const std::string& title, int autoCloseSeconds) {
    Open<Panel_showMessage>().LoadMessageShow(text, title, autoCloseSeconds);
}
void BaseMonoBehaviour::OpenMessageForm_long(const std::string& text, const std::string& title) {
    Open<Panel_showMessage_more>().LoadMessageShow(text, title);
}
void BaseMonoBehaviour::OpenWaringForm(const std::string& text, int colorType, float autoCloseSeconds) {
    if (colorType == kRefused) AudioManager::PlayYinXiao(YinXiao::错误);
    Open<Image_Waring>().LoadWaringMessage(text, colorType, autoCloseSeconds);
}
void BaseMonoBehaviour::OpenCountSetForm(int minCount, int maxCount, std::function<void(int)> callback,
                                         int defaultCount) {
    Open<Panel_CountSet>().LoadCountSetMessage(minCount, maxCount, std::move(callback), defaultCount);
}

bool BaseMonoBehaviour::Refuses(const Action& action) {
    const std::string refusal = action.GetRefusal();
    if (!refusal.empty()) OpenWaringForm(refusal);
    return !refusal.empty();
}
void BaseMonoBehaviour::Do(const Action& action, std::function<void()> done) {
    if (const std::string refusal = action.Do(); !refusal.empty()) return OpenWaringForm(refusal);
    if (done) done();
}
void BaseMonoBehaviour::AskAndDo(const std::string& question, Action action, std::function<void()> done) {
    Ask(question, [this, action = std::move(action), done = std::move(done)] { Do(action, done); });
}

void BaseMonoBehaviour::AskCountAndDo(const std::string& question, const std::function<Action(int count)>& action,
                                      int most, const std::function<void(const Action&, int)>& done) {
    const Action one = action(1);
    if (Refuses(one)) return;
    const auto counts = std::views::iota(2, std::max(most, 1) + 1);
    const auto canBe = [&](int count) { return action(count).GetRefusal().empty(); };
    const int can = 1 + int(std::ranges::partition_point(counts, canBe) - counts.begin());
    if (can == 1) return AskAndDo(question, one, [=] { done(one, 1); });
    OpenCountSetForm(
        1, can,
        [=, this](int count) {
            const Action chosen = action(count);
            Do(chosen, [&] { done(chosen, count); });
        },
        1);
}

// --- Effects ---

void BaseMonoBehaviour::PlayGoodsTiaoDong(const List<Ref<GoodsMoveModel>>& list) {
    if (!list.empty()) Open<GameObject_TiaoDongList>().LoadTiaoDongList(list);
}
void BaseMonoBehaviour::PlayGoodsTiaoDong(const List<Ref<Goods>>& list) {
    PlayGoodsTiaoDong(GoodsManager::GetGoodsMoveListByGoodsList(list));
}
void BaseMonoBehaviour::PlayDialogEvent(const List<Ref<DialogModel>>& list, std::function<void()> callback) {
    Open<GameObject_dialog>().LoadDialogEvent(list, std::move(callback));
}

void BaseMonoBehaviour::SetImageShow(Image& image, const std::string& currPath) {
    if (currPath.empty()) return Log::Warning("[SetImageShow] Current path is null or empty!");
    image.SetPicture(currPath);
}

void BaseMonoBehaviour::SetLoss(Button& button, bool isLost) {
    button.GetObject().Get<Image>().SetPicture(isLost ? "look/button_red" : "look/button_main");
    Color ink;
    ParseColor(isLost ? "#FFF6DC" : "#4A2A12", ink);
    button.GetObject().Get<Label>("Text").SetColor(ink);
}

// --- List areas ---

Object& BaseMonoBehaviour::CreateGameObj_fromPool(std::string_view prefabPath, Object& parentContent) {
    return Layout::Create(prefabPath, parentContent);
}
void BaseMonoBehaviour::XiaoHuiAllChildObj_fromPool(Object& tranContent) {
    while (!tranContent.Children().empty()) tranContent.Children().back()->Destroy();
}
void BaseMonoBehaviour::BeginAtTop(const Object& object) {
    if (ScrollView* scroll = object.FindComponent<ScrollView>()) scroll->SetPosition(0);
    for (const auto& child : object.Children()) BeginAtTop(*child);
}

// --- Taps ---

void BaseMonoBehaviour::MyOnClick(Button& btn_ctr, std::function<void()> action, float waitTime) {
    if (!action) return Log::Warning("[MyOnClick] Callback action is null!");
    btn_ctr.SetEnabled(true);
    btn_ctr.SetHandler(std::move(action));
    btn_ctr.SetRest(waitTime);
}
void BaseMonoBehaviour::MyOnClick(Object& object, std::function<void()> action, float waitTime) {
    MyOnClick(object.Get<Button>(), std::move(action), waitTime);
}

void BaseMonoBehaviour::DoOpenXinShouShuoMingForm(Object& tran_content, const std::string& pageName) {
    const bool shows = pageName.empty() || UserManager::CheckXinShouZhiYinChuXian(pageName + "新手说明");
    tran_content.SetActive(shows);
    if (shows) {
        Input::Opened(tran_content);
        MyOnClick(tran_content, [&tran_content] { tran_content.SetActive(false); });
    }
    // From then on a tap on the screen's title opens it, too.
    if (Object* title = pageName.empty() ? nullptr : GetObject().Find("Canvas/com_background_content/comTitle"))
        MyOnClick(*title, [this, &tran_content] { DoOpenXinShouShuoMingForm(tran_content); });
}

void Sheet::OnShow() { BeginAtTop(GetObject()); }
