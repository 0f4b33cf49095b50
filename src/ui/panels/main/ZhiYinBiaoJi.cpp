#include "ui/panels/main/ZhiYinBiaoJi.h"

#include <algorithm>
#include <cmath>
#include <numbers>
#include <ranges>

#include "engine/Button.h"
#include "engine/Image.h"
#include "engine/Input.h"
#include "engine/ScrollView.h"
#include "engine/Search.h"
#include "engine/Stage.h"
#include "game/player/UserGuide.h"
#include "ui/framework/widgets/comButtonGroup.h"

namespace {

const Register<ZhiYinBiaoJi> registered;

constexpr Rect kScreen = {0, 0, kScreenWidth, kScreenHeight};

// It does nothing, or only says why not.
bool IsOff(const Object& object) {
    const Button* button = object.FindComponent<Button>();
    const Image* image = object.FindComponent<Image>();
    return (button && !button->IsEnabled()) || (image && image->PicturePath() == "look/button_off");
}

bool FillsScreen(const Object& object) { return object.Size().y >= kScreenHeight; }

bool IsWords(const Text& step) { return step.starts_with('"'); }

// The sheet that is open is somebody else's than the hero's whom the way names.
bool IsOthersSheet(const List<Text>& way) {
    const Object* title = FindShown("Panel_HeroMsg/Canvas/com_background_content/comTitle/comText");
    return title && way.size() > 1 && IsWords(way[1]) &&
           !ShownText(*title).starts_with(way[1].substr(1, way[1].size() - 2));
}

// Words are all that stands there: "上阵" is no part of "上阵的人没有专业". To one of the company the way leads through
// the company's own panels: elsewhere people open a sheet without a menu, or learn.
Object* FindStep(const List<Text>& way, const Text& step) {
    Object* found = FindShown(step);
    if (!found || (IsWords(step) && step != "\"" + ShownText(*found) + "\"")) return nullptr;
    if (way[0] != "tran_content_menu/队伍") return found;
    const std::string path = found->Path();
    const auto isIn = [&](const char* panel) { return path.find(panel) != std::string::npos; };
    return (IsWords(step) && !isIn("/Panel_Hero")) || (isIn("/Panel_HeroMsg/") && IsOthersSheet(way)) ? nullptr : found;
}

// What takes a finger's tap on it: the object, or what it is a part of. Null: something lies above it.
Object* TakerOf(Object& object) {
    const Vec2 middle = Stage::ToScreen(object, object.Size() * 0.5f);
    Object* top = kScreen.Contains(middle) ? Stage::ObjectAt(middle) : nullptr;
    if (!top) return nullptr;
    if (IsWithin(top, object)) return &object;
    Object* taker = Input::TapTargetAt(middle);
    return taker && IsWithin(&object, *taker) ? taker : nullptr;
}

// Where all targets are chosen, while the hub shows one kind only.
Object* FindAllTargets() {
    Object* all = FindShown("comButtonGroup_mubiaoType/全部");
    const bool isChosen = all && all->Parent()->Get<comButtonGroup>().getCurrActionBtnText() == all->Name();
    return all && !isChosen ? TakerOf(*all) : nullptr;
}

}  // namespace

Object* ZhiYinBiaoJi::FindBiaoJi() {
    const List<Text> way = UserManager::GetXinShouZhiYinWay();
    // Whoever came for a fight needs no guide while he sees it.
    if (way.empty()) return UserManager::IsGuided() && !FindShown("Image_mark") ? FindAllTargets() : nullptr;
    for (const Text& each : way | std::views::reverse) {
        Object* found = FindStep(way, each);
        if (!found && revealed == each) revealed = "";
        if (!found) continue;
        if (revealed != each)  // once: from then on the player may look elsewhere
            for (Object* above = found->Parent(); above; above = above->Parent())
                if (auto* scroll = above->FindComponent<ScrollView>(); scroll && scroll->across) {
                    scroll->Reveal(*found);
                    revealed = each;
                }
        if (Object* taker = TakerOf(*found)) return FillsScreen(*taker) || IsOff(*taker) ? nullptr : taker;
        const float x = Stage::ToScreen(*found, found->Size() * 0.5f).x;
        if (x >= 0 && x < kScreenWidth) continue;
        if (Object* edge = FindShown(x < 0 ? "Image_bianyuan1" : "Image_bianyuan2"))
            if (Object* taker = TakerOf(*edge)) return taker;
    }
    return FindAllTargets();
}

void ZhiYinBiaoJi::OnFrame(float seconds) {
    constexpr float kSearch = 0.2f, kWave = 1.6f, kRests = 5 * kWave, kAround = 16;
    sinceSearch += seconds;
    const bool isGone = tran_biaoji->IsActive() && !marked;  // a list was filled anew
    if (sinceSearch >= kSearch || isGone) {
        sinceSearch = 0;
        marked = Input::IsTouched() ? marked : FindBiaoJi();
    }
    const bool isShown = marked && marked->IsShown();
    tran_biaoji->SetActive(isShown);
    if (!isShown) return;
    tran_biaoji->SetName("@" + marked->Name());  // for tests

    const Vec2 corner = Stage::ToScreen(*marked, {}), size = marked->Size();
    const float left = std::max(corner.x - kAround, 0.0f),
                right = std::min(corner.x + size.x + kAround, float(kScreenWidth));
    const Box around = {.left = left, .top = corner.y - kAround, .width = right - left, .height = size.y + 2 * kAround};
    const Box& box = tran_biaoji->GetBox();
    if (box.left != around.left || box.top != around.top || box.width != around.width || box.height != around.height)
        tran_biaoji->SetBox(around);

    const float time = float(Input::SinceTouch());
    if (!Stage::HasMotion() || time - seconds >= kRests) return;  // then nothing moves, and nothing is drawn
    const float wave = (1 - std::cos(2 * std::numbers::pi_v<float> * std::min(time, kRests) / kWave)) / 2;
    tran_biaoji->SetAlpha(1 - 0.6f * wave);
}
