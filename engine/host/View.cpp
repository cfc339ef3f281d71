/*
 * Makes the single window with its GL context and stands between SDL and the game. `poll` drains
 * SDL's events into `handle`, which turns places in the window into design coordinates and passes
 * touches, keys and text to the director. `measure` computes the picture's box, on which both
 * `draw` and `toDesign` rely, so it has to run again whenever the window or the design size
 * changes. `nextFrame` spaces the frames with `pace_`. Without a display the view exists but has
 * no window, and the methods that need one do nothing.
 */
#include "host/View.h"

#include <SDL.h>

#include <algorithm>
#include <chrono>
#include <cmath>
#include <cstdlib>
#include <cstring>
#include <thread>
#include <utility>

#include "base/Log.h"
#include "draw/Renderer.h"
#include "draw/Texture.h"
#include "host/Application.h"
#include "scene/Director.h"
#include "ui/ScrollView.h"

namespace eng {

namespace {

constexpr int mouse = 0;  // its finger; those of a touch screen count from 1

View* view = nullptr;
View::Bits wanted;

bool withoutDisplay() {
    const char* driver = std::getenv("SDL_VIDEODRIVER");  // SDL 3 remembers what it was at the start
    return driver && (!std::strcmp(driver, "offscreen") || !std::strcmp(driver, "dummy"));
}

/// A phone that is held sideways turns the window a moment after it was made.
void awaitUpright(SDL_Window* window) {
    if (std::strcmp(SDL_GetPlatform(), "Android") != 0) return;
    int wide = 0, high = 0;
    // Gives up after 50 waits of 20 ms, one second in all. Pumping lets SDL take in the turn and
    // leaves the events in the queue for `poll`.
    for (int i = 0; i < 50; ++i) {
        SDL_GetWindowSize(window, &wide, &high);
        if (wide <= high) return;
        SDL_Delay(20);
        SDL_PumpEvents();
    }
}

}  // namespace

void View::setBits(const Bits& bits) { wanted = bits; }

View* View::current() { return view; }

void View::say(const std::string& text) {
    logWarn("%s", text.c_str());
    if (!withoutDisplay())
        SDL_ShowSimpleMessageBox(SDL_MESSAGEBOX_INFORMATION, "Vellumtide", text.c_str(),
                                 view ? view->window_ : nullptr);
}

// The old view goes first, and its design size with it, so the new one starts with the plain
// device size. A size of 320 by 480 at zoom 1.5 asks for a window of 480 by 720; neither side
// falls below 1. The device size is set before the display is looked for, so the director has one
// without a window too.
View* View::create(const std::string& title, Size size, float zoom) {
    close();
    Director::setDesignSize({});
    const int wide = std::max(1, static_cast<int>(std::lround(size.width * zoom)));
    const int high = std::max(1, static_cast<int>(std::lround(size.height * zoom)));
    Director::setDeviceSize({static_cast<float>(wide), static_cast<float>(high)});
    if (withoutDisplay()) return view = new View;
    if (Application* game = Application::current()) game->wantContext();

    SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0");  // or each finger comes twice
    SDL_SetHint(SDL_HINT_ANDROID_TRAP_BACK_BUTTON, "1");
    SDL_SetHint(SDL_HINT_ORIENTATIONS, "Portrait PortraitUpsideDown");
    SDL_SetHint(SDL_HINT_VIDEO_X11_NET_WM_BYPASS_COMPOSITOR, "0");
    const bool started = SDL_InitSubSystem(SDL_INIT_VIDEO) == 0;
    // Without a display SDL falls back to drawing where nobody looks, which only those want who asked for it.
    if (!started || (!SDL_GetHint(SDL_HINT_VIDEODRIVER) && !std::strcmp(SDL_GetCurrentVideoDriver(), "offscreen"))) {
        logWarn("there is no screen to play on; --drive plays without one");
        return nullptr;
    }
    Renderer::wantContext();
    // SDL reads these when it makes the window and its context, so they must be set before.
    const std::pair<SDL_GLattr, int> attributes[] = {{SDL_GL_RED_SIZE, wanted.red},
                                                     {SDL_GL_GREEN_SIZE, wanted.green},
                                                     {SDL_GL_BLUE_SIZE, wanted.blue},
                                                     {SDL_GL_ALPHA_SIZE, wanted.alpha},
                                                     {SDL_GL_DEPTH_SIZE, wanted.depth},
                                                     {SDL_GL_STENCIL_SIZE, wanted.stencil},
                                                     {SDL_GL_MULTISAMPLESAMPLES, wanted.samples}};
    for (const auto& [attribute, value] : attributes) SDL_GL_SetAttribute(attribute, value);
    SDL_Window* window = SDL_CreateWindow(title.c_str(), SDL_WINDOWPOS_CENTERED, SDL_WINDOWPOS_CENTERED, wide, high,
                                          SDL_WINDOW_OPENGL | SDL_WINDOW_RESIZABLE | SDL_WINDOW_ALLOW_HIGHDPI);
    SDL_GLContext context = window ? SDL_GL_CreateContext(window) : nullptr;
    if (!context) {
        logWarn("the window cannot be made: %s", SDL_GetError());
        if (window) SDL_DestroyWindow(window);
        return nullptr;
    }
    SDL_SetWindowMinimumSize(window, 240, 320);
    SDL_GL_SetSwapInterval(1);
    // SDL may begin with text input switched on; `followTyping` starts it when a field opens.
    SDL_StopTextInput();
    awaitUpright(window);
    view = new View;
    view->window_ = window;
    view->context_ = context;
    view->measure();
    Director::setDrawing([] { view->draw(); });
    return view;
}

// The pointer is null before the destructor runs, so nothing gets a half-destroyed view from
// `current`.
void View::close() { delete std::exchange(view, nullptr); }

View::~View() {
    if (!window_) return;
    // Unhooked first, because the drawing function uses the global `view`, which `close` has
    // already set to null.
    Director::setDrawing(nullptr);
    SDL_GL_DeleteContext(context_);
    SDL_DestroyWindow(window_);
    SDL_FlushEvents(SDL_FIRSTEVENT, SDL_LASTEVENT);  // the next one has a life of its own
    Renderer::get().contextLost();
}

void View::setDesignSize(Size size) {
    Director::setDesignSize(size);
    measure();
}

/// The picture lies in the middle of the window, as large as its proportions let it be.
void View::measure() {
    if (!window_) return;
    int wide = 0, high = 0;
    // Pixels, which can be more than the window's own units on a dense display; mouse places come
    // in those units.
    SDL_GL_GetDrawableSize(window_, &wide, &high);
    pixels_ = {static_cast<float>(wide), static_cast<float>(high)};
    Director::setDeviceSize(pixels_);
    SDL_DisplayMode display{};
    // A window whose display is unknown gives a negative index, and the first display is asked
    // instead. A refresh rate of 0 makes `Pace` assume 60.
    SDL_GetCurrentDisplayMode(std::max(0, SDL_GetWindowDisplayIndex(window_)), &display);
    pace_.setDisplay(display.refresh_rate);
    const Size design = Director::windowSize();
    // The smaller scale wins. A design of 320 by 480 in 1000 by 960 pixels gives min(3.125, 2) =
    // 2, so the box is 640 by 960 and begins at x = 180. With 642 pixels of width only 2 would be
    // left over, and the box takes all 642.
    const float fit = std::min(pixels_.width / design.width, pixels_.height / design.height);
    // A window that differs by a pixel or two is filled.
    const auto side = [fit](float length, float room) {
        const float fitted = std::round(length * fit);
        return room - fitted < 3 ? room : fitted;
    };
    box_.width = side(design.width, pixels_.width);
    box_.height = side(design.height, pixels_.height);
    box_.x = std::floor((pixels_.width - box_.width) / 2);
    box_.y = std::floor((pixels_.height - box_.height) / 2);
}

void View::draw() {
    Renderer::get().drawScene(box_);
    SDL_GL_SwapWindow(window_);
}

Vec2 View::toDesign(float x, float y) const {
    // Undoes the box and turns y upward. With that box of 640 by 960 at x = 180, the part (0.5,
    // 0.25) becomes ((500 - 180) / 640 * 320, 720 / 960 * 480) = (160, 360). Places beside the
    // picture give coordinates outside the design.
    const Size design = Director::windowSize();
    return {(x * pixels_.width - box_.x) / box_.width * design.width,
            ((1 - y) * pixels_.height - box_.y) / box_.height * design.height};
}

bool View::poll() {
    SDL_Event event;
    // A phone that ends the game wakes it first, and says so after the end.
    while (window_ && !closed_ && SDL_PollEvent(&event)) handle(event);
    if (window_) followTyping();
    return !closed_;
}

void View::wait() {
    // With null the event stays in the queue for the next `poll`. The limit of half a second gives
    // the loop its turn even when nothing happens.
    if (window_) SDL_WaitEventTimeout(nullptr, 500);
}

float View::nextFrame(float interval) {
    const auto now = [] { return static_cast<double>(SDL_GetPerformanceCounter()) / SDL_GetPerformanceFrequency(); };
    // The clock is read again after the sleep, since a sleep can last longer than asked.
    if (const double early = pace_.due(interval) - now(); early > 0)
        std::this_thread::sleep_for(std::chrono::duration<double>(early));
    return pace_.begin(now());
}

/// The game plays while the player sees its window and has nothing else in hand.
void View::window(int what) {
    switch (what) {
        case SDL_WINDOWEVENT_SIZE_CHANGED:
            measure();
            if (Application* game = Application::current()) game->resized();
            break;
        case SDL_WINDOWEVENT_DISPLAY_CHANGED: measure(); break;
        case SDL_WINDOWEVENT_MINIMIZED:
        case SDL_WINDOWEVENT_HIDDEN: hidden_ = left_ = true; break;
        case SDL_WINDOWEVENT_RESTORED:
        case SDL_WINDOWEVENT_MAXIMIZED:
        case SDL_WINDOWEVENT_SHOWN: hidden_ = false; break;
        case SDL_WINDOWEVENT_FOCUS_LOST: covered_ = true; break;
        case SDL_WINDOWEVENT_FOCUS_GAINED: covered_ = false; break;
        case SDL_WINDOWEVENT_EXPOSED: break;
        default: return;
    }
    Application* game = Application::current();
    // Hidden and covered count as one absence, so the game hears of it once. Minimizing sets
    // `hidden_` and `left_` and calls `background`; losing the focus then changes nothing more.
    // Restoring alone is not enough while `covered_` holds; when the focus returns, `left_`
    // selects `foreground`. If just the focus had gone and come back, it would be `uncovered`.
    if (away_ != (hidden_ || covered_)) {
        away_ = !away_;
        if (!away_) measure();  // the display may have changed its pace
        const bool left = !away_ && std::exchange(left_, false);
        if (game) away_ ? game->background() : left ? game->foreground() : game->uncovered();
    } else if (away_ && !hidden_) {
        draw();  // no frame does it
    }
}

void View::handle(const SDL_Event& event) {
    const auto place = [this](int x, int y) {
        int wide = 1, high = 1;
        SDL_GetWindowSize(window_, &wide, &high);
        return toDesign(static_cast<float>(x) / static_cast<float>(wide),
                        static_cast<float>(y) / static_cast<float>(high));
    };
    const auto byMouse = [&](TouchPhase phase, int x, int y) {
        // Motion counts as a touch while this is set, so moving the mouse without the left button
        // sends nothing.
        held_ = phase == TouchPhase::began || phase == TouchPhase::moved;
        Director::touch(mouse, phase, place(x, y));
    };
    const auto byFinger = [&](TouchPhase phase) {
        // The low 16 bits plus 1 give 1 to 65536, which cannot meet the mouse's 0.
        Director::touch(1 + static_cast<int>(event.tfinger.fingerId & 0xffff), phase,
                        toDesign(event.tfinger.x, event.tfinger.y));
    };
    switch (event.type) {
        case SDL_QUIT: closed_ = true; break;
        case SDL_WINDOWEVENT: window(event.window.event); break;
        case SDL_APP_LOWMEMORY:
            SpriteSheets::removeUnusedFrames();
            Texture::removeUnused();
            break;
        case SDL_MOUSEBUTTONDOWN:
            if (event.button.button == SDL_BUTTON_LEFT) byMouse(TouchPhase::began, event.button.x, event.button.y);
            break;
        case SDL_MOUSEMOTION:
            if (held_) byMouse(TouchPhase::moved, event.motion.x, event.motion.y);
            break;
        case SDL_MOUSEBUTTONUP:
            if (event.button.button == SDL_BUTTON_LEFT) byMouse(TouchPhase::ended, event.button.x, event.button.y);
            break;
        case SDL_MOUSEWHEEL: {
            int x = 0, y = 0;
            SDL_GetMouseState(&x, &y);
            ScrollView::wheel(place(x, y), static_cast<float>(event.wheel.y));
            break;
        }
        case SDL_FINGERDOWN: byFinger(TouchPhase::began); break;
        case SDL_FINGERMOTION: byFinger(TouchPhase::moved); break;
        case SDL_FINGERUP: byFinger(TouchPhase::ended); break;
        case SDL_TEXTINPUT: Director::type(event.text.text); break;
        case SDL_KEYDOWN:
        case SDL_KEYUP: key(event.key.keysym.sym, event.type == SDL_KEYDOWN, event.key.repeat != 0); break;
        case SDL_RENDER_DEVICE_RESET:  // a phone took the context, and SDL has made another
            context_ = SDL_GL_GetCurrentContext();
            Renderer::get().contextLost();
            break;
        default: break;
    }
}

void View::key(int code, bool pressed, bool repeated) {
    // The press that closed a field must not be followed by a release that the game hears: Escape
    // is noted in `typed_`, and its release ends here although the field may be gone by then.
    if (!pressed && code == std::exchange(typed_, 0)) return;
    const bool back = code == SDLK_ESCAPE || code == SDLK_AC_BACK;
    if (pressed && TextField::opened()) {
        const bool closes = code == SDLK_RETURN || code == SDLK_KP_ENTER || back;
        if (closes || code == SDLK_BACKSPACE) {
            typed_ = code;
            return Director::type(closes ? "\n" : "\b");
        }
    }
    // Comes after the text field's part, so a held backspace goes on deleting while a held back
    // key counts once.
    if (repeated) return;
    if (code == SDLK_F12 && pressed && picture_) picture_();
    if (back) Director::key(Key::back, pressed);
    if (code == SDLK_MENU) Director::key(Key::menu, pressed);
}

/// The keyboard, and the place for the list of Chinese letters, come with the open text field.
void View::followTyping() {
    TextField* field = TextField::opened();
    // A phone's back key closes the keyboard without a word; the next touch shall bring it again.
    if (typing_ && field && !SDL_IsTextInputActive()) return Director::type("\n");
    if (typing_ == (field != nullptr)) return;
    typing_ = field;
    if (!field) return SDL_StopTextInput();
    const Rect place = field->worldBounds();
    const Size design = Director::windowSize();
    int wide = 1, high = 1;
    SDL_GetWindowSize(window_, &wide, &high);
    const float x = static_cast<float>(wide) / design.width, y = static_cast<float>(high) / design.height;
    // SDL wants window units with y down, measured from the top edge of the field. In a design of
    // 480 height and a window of 960, a field at y = 100 and 40 high begins at (480 - 100 - 40) *
    // 2 = 680.
    const SDL_Rect area{static_cast<int>(place.x * x), static_cast<int>((design.height - place.y - place.height) * y),
                        static_cast<int>(place.width * x), static_cast<int>(place.height * y)};
    // Set before the input starts, so the keyboard already knows the place when it opens.
    SDL_SetTextInputRect(&area);
    SDL_StartTextInput();
}

}  // namespace eng
