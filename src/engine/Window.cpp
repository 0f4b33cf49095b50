#include "engine/Window.h"

#include <SDL.h>

#include <algorithm>
#include <memory>
#include <optional>
#include <stdexcept>
#include <string>

#include "engine/Canvas.h"
#include "engine/Input.h"
#include "engine/InputField.h"
#include "engine/Stage.h"
#include "engine/System.h"

namespace {

constexpr double kFrame = 1.0 / 30;
constexpr int kLeastWidth = 270;
constexpr double kLongestFrame = 0.25;  // after a halt of the machine the game goes on from where it was

template <class T, void (*Free)(T*)>
struct Freed {
    void operator()(T* thing) const { Free(thing); }
};
using WindowPointer = std::unique_ptr<SDL_Window, Freed<SDL_Window, SDL_DestroyWindow>>;
using RendererPointer = std::unique_ptr<SDL_Renderer, Freed<SDL_Renderer, SDL_DestroyRenderer>>;
using TexturePointer = std::unique_ptr<SDL_Texture, Freed<SDL_Texture, SDL_DestroyTexture>>;

SDL_Window* shown = nullptr;

class Screen {
public:
    Screen(const char* title, const Picture& icon) {
        SDL_SetHint(SDL_HINT_APP_NAME, title);  // to the desktop, as who keeps its screen awake
        SDL_SetHint(SDL_HINT_IME_SHOW_UI, "1");
        SDL_SetHint(SDL_HINT_IME_SUPPORT_EXTENDED_TEXT, "1");
        SDL_SetHint(SDL_HINT_RENDER_SCALE_QUALITY, "1");
        SDL_SetHint(SDL_HINT_MOUSE_FOCUS_CLICKTHROUGH, "1");  // the click that brings the window back counts
        if (SDL_InitSubSystem(SDL_INIT_VIDEO) != 0) Fail();
        SDL_Rect desktop{0, 0, 1080, 2000};
        SDL_GetDisplayUsableBounds(0, &desktop);
        const int height = std::min(int(desktop.h * 0.94), int(desktop.w * kScreenHeight / kScreenWidth));
        window.reset(SDL_CreateWindow(title, SDL_WINDOWPOS_CENTERED, SDL_WINDOWPOS_CENTERED,
                                      int(float(height) * kScreenWidth / kScreenHeight), height,
                                      SDL_WINDOW_RESIZABLE | SDL_WINDOW_ALLOW_HIGHDPI));
        if (!window) Fail();
        SDL_SetWindowMinimumSize(window.get(), kLeastWidth, int(kLeastWidth * kScreenHeight / kScreenWidth));
        shown = window.get();
        SetIcon(icon);
        // All is drawn by software. Where the screen takes it as it is, it need not pass through a graphics card, or
        // through what stands in for one and takes ten times as long.
        const bool isDirect = SDL_GetCurrentVideoDriver() == std::string_view("x11");
        if (isDirect) SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0");
        renderer.reset(SDL_CreateRenderer(window.get(), -1, isDirect ? SDL_RENDERER_SOFTWARE : 0));
        if (!renderer) renderer.reset(SDL_CreateRenderer(window.get(), -1, 0));  // a screen of 30 bits needs the card
        if (!renderer) Fail();
        Fit();
    }

    ~Screen() { shown = nullptr; }

    void SetIcon(const Picture& icon) {
        constexpr int kSize = 64;
        Picture drawn = icon.Drawn(kSize, kSize);
        SDL_Surface* surface =
            SDL_CreateRGBSurfaceWithFormatFrom(drawn.Row(0), kSize, kSize, 32, kSize * 4, SDL_PIXELFORMAT_ARGB8888);
        SDL_SetWindowIcon(window.get(), surface);
        SDL_FreeSurface(surface);
    }

    // The largest upright picture that the window holds now.
    void Fit() {
        int width = 0, height = 0;
        SDL_GetRendererOutputSize(renderer.get(), &width, &height);
        const float scale = std::min(float(width) / kScreenWidth, float(height) / kScreenHeight);
        area = {0, 0, std::max(1, int(kScreenWidth * scale)), std::max(1, int(kScreenHeight * scale))};
        area.x = (width - area.w) / 2;
        area.y = (height - area.h) / 2;
        canvas.emplace(area.w, area.h);
        texture.reset(
            SDL_CreateTexture(renderer.get(), SDL_PIXELFORMAT_ARGB8888, SDL_TEXTUREACCESS_STREAMING, area.w, area.h));
        if (!texture) Fail();
        Stage::LookChanged();
    }

    // Draws what has changed. A window that was covered shows the last picture again.
    void Draw(double secondsSpent) {
        if (SDL_GetWindowFlags(window.get()) & SDL_WINDOW_MINIMIZED) return;
        if (!Stage::NeedsDrawing() && !exposed) return;
        canvas->Hurry(secondsSpent);
        if (Stage::NeedsDrawing())
            for (const Rect& changed : Stage::DrawChanges(*canvas)) Update(changed);
        exposed = false;
        SDL_RenderClear(renderer.get());
        SDL_RenderCopy(renderer.get(), texture.get(), nullptr, &area);
        SDL_RenderPresent(renderer.get());
    }
    void Expose() { exposed = true; }

    // From the window's points, which differ from pixels on fine screens, to units.
    Vec2 Units(int x, int y) const {
        int width = 1, height = 1, pixelWidth = 1, pixelHeight = 1;
        SDL_GetWindowSize(window.get(), &width, &height);
        SDL_GetRendererOutputSize(renderer.get(), &pixelWidth, &pixelHeight);
        const float px = float(x) * float(pixelWidth) / float(width),
                    py = float(y) * float(pixelHeight) / float(height);
        return {(px - float(area.x)) * kScreenWidth / float(area.w),
                (py - float(area.y)) * kScreenHeight / float(area.h)};
    }

    // Opens the input method where the cursor is, and closes it when nothing is typed into.
    void FollowFocus() {
        const auto* field = dynamic_cast<const InputField*>(Input::Focus());
        const bool same = field && typist.Get() == field;
        if (!same && SDL_IsTextInputActive()) SDL_StopTextInput();
        typist = Input::Focus();
        if (!field) return;
        if (!SDL_IsTextInputActive()) SDL_StartTextInput();
        const Rect place = field->CursorPlace();
        const float scale = float(area.w) / kScreenWidth;
        const SDL_Rect rect{area.x + int(place.x * scale), area.y + int(place.y * scale), 2, int(place.height * scale)};
        SDL_SetTextInputRect(&rect);
    }

private:
    void Update(const Rect& changed) {  // in units
        const float scale = float(area.w) / kScreenWidth;
        const auto pixels = [scale](float units, int most) { return std::clamp(int(units * scale), 0, most); };
        const int left = pixels(changed.x, area.w), top = pixels(changed.y, area.h);
        const SDL_Rect place = {left, top, pixels(changed.x + changed.width, area.w - 1) + 1 - left,
                                pixels(changed.y + changed.height, area.h - 1) + 1 - top};
        if (place.w <= 0 || place.h <= 0) return;
        const uint32_t* const from = canvas->Pixels().data() + size_t(top) * size_t(area.w) + size_t(left);
        SDL_UpdateTexture(texture.get(), &place, from, area.w * 4);
    }

    [[noreturn]] static void Fail() {
        throw std::runtime_error(std::string("无法打开窗口 (no window): ") + SDL_GetError());
    }

    WindowPointer window;
    RendererPointer renderer;
    TexturePointer texture;
    std::optional<Canvas> canvas;
    SDL_Rect area{};  // of the picture in the window
    bool exposed = false;
    Handle<Component> typist;
};

void PressKey(const SDL_KeyboardEvent& event) {
    using Key = TextTarget::Key;
    static constexpr std::pair<SDL_Keycode, Key> keys[] = {
        {SDLK_BACKSPACE, Key::Backspace}, {SDLK_DELETE, Key::Delete},  {SDLK_LEFT, Key::Left},     {SDLK_UP, Key::Up},
        {SDLK_DOWN, Key::Down},           {SDLK_RIGHT, Key::Right},    {SDLK_HOME, Key::Home},     {SDLK_END, Key::End},
        {SDLK_RETURN, Key::Enter},        {SDLK_KP_ENTER, Key::Enter}, {SDLK_ESCAPE, Key::Escape},
    };
    const SDL_Keycode code = event.keysym.sym;
    if (event.keysym.mod & KMOD_CTRL) {
        if (code == SDLK_v) Input::PressKey(Key::Paste);
        if (code == SDLK_c) Input::PressKey(Key::Copy);
        return;
    }
    const auto found = std::ranges::find(keys, code, &std::pair<SDL_Keycode, Key>::first);
    const bool isHeld = event.repeat != 0;  // one press leaves one thing, however long it lasts
    if (found != std::end(keys) && !(isHeld && found->second == Key::Escape)) Input::PressKey(found->second);
}

void Take(const SDL_Event& event, Screen& screen) {
    switch (event.type) {
        case SDL_QUIT:
            return System::Quit();
        case SDL_MOUSEBUTTONDOWN:
            if (event.button.button == SDL_BUTTON_LEFT) Input::Press(screen.Units(event.button.x, event.button.y));
            return;
        case SDL_MOUSEBUTTONUP:
            if (event.button.button == SDL_BUTTON_LEFT) Input::Release(screen.Units(event.button.x, event.button.y));
            return;
        case SDL_MOUSEMOTION:
            return Input::Move(screen.Units(event.motion.x, event.motion.y));
        case SDL_MOUSEWHEEL:
            return Input::Wheel(screen.Units(event.wheel.mouseX, event.wheel.mouseY), event.wheel.preciseY);
        case SDL_TEXTINPUT:
            return Input::Type(event.text.text);
        case SDL_TEXTEDITING:
            return Input::Compose(event.edit.text);
        case SDL_TEXTEDITING_EXT:
            Input::Compose(event.editExt.text);
            return SDL_free(event.editExt.text);
        case SDL_KEYDOWN:
            return PressKey(event.key);
        case SDL_APP_DIDENTERBACKGROUND:
            return System::TellBackground(true);
        case SDL_APP_WILLENTERFOREGROUND:
            return System::TellBackground(false);
        case SDL_WINDOWEVENT:
            switch (event.window.event) {
                case SDL_WINDOWEVENT_SIZE_CHANGED:
                    return screen.Fit();
                case SDL_WINDOWEVENT_EXPOSED:
                    return screen.Expose();
                case SDL_WINDOWEVENT_MINIMIZED:
                    Input::Cancel();
                    return System::TellBackground(true);
                case SDL_WINDOWEVENT_RESTORED:
                    return System::TellBackground(false);
                case SDL_WINDOWEVENT_LEAVE:
                case SDL_WINDOWEVENT_FOCUS_LOST:  // whoever has it now may get the release
                    return Input::Cancel();
                default:
                    return;
            }
        default:
            return;
    }
}

double Now() { return double(SDL_GetPerformanceCounter()) / double(SDL_GetPerformanceFrequency()); }

}  // namespace

void Window::Run(const char* title, const Picture& icon) {
    const std::jthread fetching = Picture::FetchRoom();
    Screen screen(title, icon);
    Stage::SetMotion(true);
    double spent = 0;  // on what the player did and what the frame brought
    const auto take = [&](const SDL_Event& event) {
        const double begin = Now();
        Take(event, screen);
        spent += Now() - begin;
    };
    for (double last = Now(); !System::IsQuitting();) {
        screen.FollowFocus();
        screen.Draw(std::exchange(spent, 0));
        // Sleeps until the next frame is due; what the player does meanwhile is taken at once.
        SDL_Event event;
        for (double left; (left = last + kFrame - Now()) > 0;)
            if (SDL_WaitEventTimeout(&event, std::max(1, int(left * 1000)))) take(event);
        while (SDL_PollEvent(&event)) take(event);
        if (System::IsQuitting()) break;  // nothing goes on in a slot that was just deleted
        const double now = Now();
        Stage::Frame(std::min(now - last, kLongestFrame));
        spent += Now() - now;
        last = now;
    }
}
