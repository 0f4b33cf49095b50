#include "engine/Dropdown.h"

#include <algorithm>

#include "engine/Button.h"
#include "engine/Label.h"
#include "engine/Layout.h"
#include "engine/Stage.h"

const auto registered =
    Register<Dropdown>().Value("list", &Dropdown::list).Value("row", &Dropdown::row).Value("sound", &Dropdown::sound);

void Dropdown::SetOptions(std::vector<std::string> newOptions) {
    options = std::move(newOptions);
    chosen = options.empty() ? -1 : 0;
    ShowChoice();
}

void Dropdown::Choose(int option) {
    if (option == chosen || option < 0 || option >= int(options.size())) return;
    chosen = option;
    ShowChoice();
    if (handler) handler(chosen);
}

void Dropdown::ShowChoice() { GetObject().Get<Label>("Label").SetText(chosen < 0 ? "" : options[size_t(chosen)]); }

void Dropdown::Fold() {
    if (unfolded) unfolded->Destroy();
}

void Dropdown::Unfold() {
    Fold();
    Object& opened = Layout::Create(list, Stage::Root());
    opened.SetName("dropdown_list");  // as Escape knows it, whatever its layout
    unfolded = &opened;
    opened.Get<Button>().SetHandler([this] { Fold(); });
    Object& content = opened.Child("List/Viewport/Content");
    for (size_t i = 0; i < options.size(); ++i) {
        Object& added = Layout::Create(row, content);
        added.Get<Label>("Text").SetText(options[i]);
        added.Get<Button>().sound = sound;
        added.Get<Button>().SetHandler([this, i] {
            Fold();
            Choose(int(i));
        });
    }
    // Below the caption, or above it where there is more room.
    Object& shown = opened.Child("List");
    const Vec2 corner = Stage::ToScreen(GetObject(), {}), size = GetObject().Size();
    const float below = kScreenHeight - corner.y - size.y,
                height = std::min(content.Size().y + 2 * shown.Child("Viewport").GetBox().top,
                                  std::max(below, corner.y) - 40);
    Box box = shown.GetBox();
    box.width = std::max(size.x, box.minWidth);
    box.left = box.width > size.x ? (kScreenWidth - box.width) / 2 : corner.x;
    box.top = height <= below ? corner.y + size.y : corner.y - height;
    box.height = height;
    shown.SetBox(box);
}
