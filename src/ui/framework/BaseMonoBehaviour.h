// The base of the game's screens, widgets and list cells.
#pragma once

#include <functional>
#include <string>
#include <string_view>

#include "core/AudioManager.h"
#include "engine/Button.h"
#include "engine/Component.h"
#include "engine/Image.h"
#include "engine/Label.h"
#include "model/Fwd.h"

struct Action;  // game/player/Action.h: what the player pays for
class BaseMonoBehaviour;

// A part of a screen by its path, looked up at its first use:
//     Child<Label> count{this, "comText_showCount"};
// A panel's paths begin in its content, those of widgets and cells in their own object.
// Because it is declared with its path, a test finds every part that a layout forgot.
class ChildPath {
public:
    ChildPath(BaseMonoBehaviour* owner, const char* path);
    ChildPath(const ChildPath&) = delete;
    ChildPath& operator=(const ChildPath&) = delete;

    const char* Path() const { return path; }
    virtual void Find() = 0;  // raises an error that names the missing part

protected:
    ~ChildPath() = default;
    Object& FindObject() const;

private:
    BaseMonoBehaviour* owner;
    const char* path;
};

template <class T>
class Child : public ChildPath {
public:
    using ChildPath::ChildPath;

    void Find() override {
        if constexpr (std::same_as<T, Object>) found = &FindObject();
        else found = &FindObject().Get<T>();
    }
    T& operator*() {
        if (!found) Find();
        return *found;
    }
    T* operator->() { return &**this; }

private:
    T* found = nullptr;
};

class BaseMonoBehaviour : public Component {
public:
    // --- Panels: siblings of this one or of what holds it, hidden until they are opened ---
    // Opens the panel of this class, which must be there; the caller loads it at once.
    template <class Panel>
    Panel& Open() {
        Panel& panel = Open(ComponentType::NameOf(typeid(Panel))).template Get<Panel>();
        if (const auto sound = panel.OpeningSound()) AudioManager::PlayYinXiao(*sound);
        return panel;
    }
    // The panel of this class, open or not: what only the hub does is asked of Beside<Panel_Main>().
    template <class Panel>
    Panel& Beside() const {
        return Beside(ComponentType::NameOf(typeid(Panel))).template Get<Panel>();
    }
    virtual std::optional<YinXiao> OpeningSound() const { return YinXiao::翻书轻; }
    Object& Open(std::string_view formName);  // one that has no class, or another name; silently
    void OpenLoadingForm();
    void CloseLoadingForm();
    // Covers the screen, lets it be drawn, then does what takes long.
    void DoBehindLoadingForm(std::function<void()> work);
    void Close() { GetObject().SetActive(false); }

    // --- Standard dialogs ---
    // Asks the player, and goes on after a yes. A no changes nothing, nor does closing the question.
    // For a question whose answers both do something there is Panel_sureForm's openTwoWays.
    void Ask(const std::string& question, std::function<void()> yes);
    void OpenMessageForm_duan(const std::string& text, const std::string& title = "", int autoCloseSeconds = 0);
    void OpenMessageForm_long(const std::string& text, const std::string& title = "");
    enum Tone { kRefused, kPlain, kDone, kSpecial };  // the colours of a toast
    void OpenWaringForm(const std::string& text, int colorType = kRefused, float autoCloseSeconds = 1.5f);
    void OpenCountSetForm(int minCount, int maxCount, std::function<void(int)> callback, int defaultCount = 0);

    // Says why it can't be done now, if it can't.
    bool Refuses(const Action& action);
    // Does what the player asked for, or says why not.
    void Do(const Action& action, std::function<void()> done = {});
    // The same after a yes. To ask nobody in vain, test it before: if (Refuses(action)) return;
    void AskAndDo(const std::string& question, Action action, std::function<void()> done = {});
    // The same for up to `most` of something: asks how many, or the question where there can be only one.
    void AskCountAndDo(const std::string& question, const std::function<Action(int count)>& action, int most,
                       const std::function<void(const Action& action, int count)>& done);

    // --- Effects ---
    void PlayGoodsTiaoDong(const List<Ref<GoodsMoveModel>>& list);
    void PlayGoodsTiaoDong(const List<Ref<Goods>>& list);
    void PlayDialogEvent(const List<Ref<DialogModel>>& list, std::function<void()> callback);

    // --- Pictures ---
    static void SetImageShow(Image& image, const std::string& currPath);

    // A golden button turns red where something is lost.
    static void SetLoss(Button& button, bool isLost);

    // --- List areas ---
    // A cell by its layout's path, as the last child of the area.
    static Object& CreateGameObj_fromPool(std::string_view prefabPath, Object& parentContent);
    static void XiaoHuiAllChildObj_fromPool(Object& tranContent);
    // Empties the area and fills it anew: FillList(*rows, "Prefabs/Main/one_shili_prefab", factions, [](Object& cell,
    // const Ref<ShiLi>& faction) { … });
    template <class Items, class Fill>
    static void FillList(Object& content, std::string_view prefabPath, const Items& items, Fill fill) {
        XiaoHuiAllChildObj_fromPool(content);
        AppendToList(content, prefabPath, items, fill);
    }
    template <class Items, class Fill>
    static void AppendToList(Object& content, std::string_view prefabPath, const Items& items, Fill fill) {
        for (const auto& item : items) fill(CreateGameObj_fromPool(prefabPath, content), item);
    }

    // All that scrolls there, for whoever shows another thing in place of the last one.
    static void BeginAtTop(const Object& object);

    // --- Taps ---
    // The action becomes the button's only one. After a tap it rests for `waitTime` real seconds.
    static void MyOnClick(Button& btn_ctr, std::function<void()> action, float waitTime = Button::kRest);
    static void MyOnClick(Object& object, std::function<void()> action, float waitTime = Button::kRest);

    // Shows a page's hint for beginners, which a tap hides; with the page's name only the first time.
    void DoOpenXinShouShuoMingForm(Object& tran_content, const std::string& pageName = "");

    // --- Parts ---
    // By its path, as for Child<T>. What lies around the content is named from "Canvas/" on.
    Object& Part(std::string_view path) const;
    static constexpr const char *kTitle = "Canvas/com_background_content/comTitle/comText",
                                *kClose = "Canvas/com_background_content/Image_close";
    const std::vector<ChildPath*>& Parts() const { return parts; }

private:
    friend class ChildPath;
    Object* FindSibling(std::string_view formName) const;
    Object* OpenAndGetForm(std::string_view formName);
    Object& Beside(std::string_view formName) const;

    std::vector<ChildPath*> parts;
};

// A screen that shows one thing after another: a hero, a building, how a battle ended. Each begins at its top, however
// far the last one was read.
class Sheet : public BaseMonoBehaviour {
public:
    void OnShow() override;
};
