// Plays the game without a window: for tests, and for looking at the game.
#include <SDL.h>

#include <algorithm>
#include <cctype>
#include <cmath>
#include <cstdio>
#include <fstream>
#include <functional>
#include <iostream>
#include <map>
#include <optional>
#include <random>
#include <ranges>
#include <set>
#include <sstream>
#include <stdexcept>

#include "battle/Bout.h"
#include "battle/run/KaiZhan.h"
#include "core/CunDangManager.h"
#include "engine/Button.h"
#include "engine/Canvas.h"
#include "engine/Image.h"
#include "engine/Input.h"
#include "engine/InputField.h"
#include "engine/Label.h"
#include "engine/Log.h"
#include "engine/ScrollView.h"
#include "engine/Search.h"
#include "engine/Sound.h"
#include "engine/Stage.h"
#include "engine/System.h"
#include "engine/Utf8.h"
#include "game/heroes/HeroRoster.h"
#include "main/Give.h"
#include "main/Looks.h"
#include "main/Program.h"
#include "model/TanSuo.h"
#include "ui/framework/Shows.h"

constexpr char kHelp[] = R"(pilot [--saves DIR] [--seed N] [--scene NAME] [--looks DIR] [--twice] FILE
Plays the game without a window, by the commands in a file:
    tap TARGET            hold TARGET
    drag TARGET DX DY [SECONDS]    (in units of the screen, DY upwards. 0.1 is a quick flick)
    type TARGET TEXT      wait SECONDS           scene NAME           (fails unless this scene is loaded)
    escape                tap X Y                (whatever lies there)
    open                  (lists the panels and boxes that are open, from the bottom up)
    expect TARGET [TEXT]  absent TARGET          tree [TARGET]        shot FILE.png
    fight OWN ENEMIES [SPEED]    (a battle of these models: fight 人类战士,人类牧师 狼,狼,熊 4)
    fight ENCOUNTER [SPEED [WAVE]]    (one of content/, with the player's party: fight 半吞城 1 5)
    give WHAT             (brings the slot in use into a state that a player can come to)
        goods NAME[=WHAT FOR] [COUNT, or the quality of a piece]    gold COUNT    level N [HERO]    place REGION
        hero MODEL[=NAME] [LEVEL]    mercenary (of this region)    fallen [HERO]    days COUNT
        won DUNGEON [DIFFICULTY]     work NAME           trade TRADE[=HERO] LEVEL
        ruin BONUS,BONUS [LEVEL]     (in this region)
    fails COMMAND …       (what the command does makes the game log an error)
    roam N [SEED]         (N times whatever a player could do here, by chance. Prints it as commands: a file of them does
                          the same again)
    play FILE             (the commands of another file, which lies beside this one)
    frames                (draws all frames from here on, as the window does, and tells after each command how much
                          processor time the longest of its frames took)

TARGET is the tail of an object's path (one_cundang_prefab1/Image_begin) or a text that the player sees, in quotation
marks ("开始"). Lines that begin with # are notes. The first command that does not do what it says ends the program with
status 1, and so does an error that the game logs.
    --saves DIR     plays on with these saves, not with new ones
    --seed N        lets the rules draw the same random numbers each time
    --scene NAME    begins in another scene, such as Gallery
    --twice         taps again wherever it taps, a tenth of a second later: that counts once
    --looks DIR     writes how large the texts and tap targets of each screen are, with pictures (tools/screens)
)";

namespace {

using std::string;
using Failure = std::runtime_error;

constexpr double kFrame = 1.0 / 30;

// Draws each frame, as the window does, and finds the longest.
class Frames {
public:
    void Begin() { begin = Now(); }
    void End() {
        canvas.Hurry(Now() - begin);
        if (Stage::NeedsDrawing()) Stage::DrawChanges(canvas);
        longest = std::max(longest, Now() - begin);
        Begin();
    }
    // Whether all that looks different was drawn anew. Small differences come from stretched pictures.
    bool IsTrue() const {
        if (Stage::NeedsDrawing()) return true;
        Canvas fresh(canvas.Width(), canvas.Height());
        fresh.Clear({0, 0, 0});
        Stage::Draw(fresh);
        const auto isClose = [](uint32_t a, uint32_t b) {
            for (int shift = 0; shift < 32; shift += 8)
                if (std::abs(int(a >> shift & 255) - int(b >> shift & 255)) > 8) return false;
            return true;
        };
        return std::ranges::equal(canvas.Pixels(), fresh.Pixels(), isClose);
    }
    string TakeLongest() { return "  # " + std::to_string(std::lround(std::exchange(longest, 0) * 1000)) + " ms"; }

private:
    static double Now() {  // of this thread's own time: other programs and threads don't count
        timespec time;
        clock_gettime(CLOCK_THREAD_CPUTIME_ID, &time);
        return double(time.tv_sec) + double(time.tv_nsec) / 1e9;
    }

    Canvas canvas{int(kScreenWidth / 2), int(kScreenHeight / 2)};
    double begin = Now(), longest = 0;
};
std::optional<Frames> frames;
std::optional<Looks> looks;

void Pass(double seconds) {
    for (double passed = 0; passed < seconds && !System::IsQuitting(); passed += kFrame) {
        Stage::Frame(kFrame);
        if (frames) frames->End();
    }
}

// --- Finding what a command speaks of ---

// The text of an object and everything below it.
string AllText(Object& object) {
    string text = ShownText(object);
    for (const auto& child : object.Children())
        if (child->IsShown()) text += AllText(*child);
    return text;
}

bool IsQuoted(const string& target) { return target.size() > 1 && target.front() == '"' && target.back() == '"'; }

Object& Shown(const string& target) {
    if (Object* found = FindShown(target)) return *found;
    throw Failure(target + " is not shown");
}

// A target and what follows it, which may stand in quotation marks too. Names may hold blanks, so the longest beginning
// that is shown is the target.
std::pair<string, string> Split(const string& words) {
    size_t end = words.find(' ');
    if (words.starts_with('"')) end = words.find('"', 1) + 1;
    else
        for (size_t each = words.size(); each != string::npos && each > 0; each = words.rfind(' ', each - 1))
            if (FindShown(words.substr(0, each))) {
                end = each;
                break;
            }
    end = std::min(end, words.size());
    const string rest = words.substr(std::min(words.size(), end + 1));
    return {words.substr(0, end), IsQuoted(rest) ? rest.substr(1, rest.size() - 2) : rest};
}

// Where a finger aims at in the object: its middle, or the words that were named, which may be a link.
Vec2 Aim(const Object& object, const string& target) {
    Label* label = object.FindComponent<Label>();
    const string text = ShownText(object), words = IsQuoted(target) ? target.substr(1, target.size() - 2) : text;
    const size_t begin = text.find(words);
    if (!label || words == text || begin == string::npos) return object.Size() * 0.5f;
    const Rect place = label->PlaceOf(Letters(text.substr(0, begin)).size() + Letters(words).size() / 2);
    return {place.x + 4, place.y + place.height / 2};
}

// Where a finger meets a target. Scrolls there first, as a player would.
Vec2 PointOn(const string& target) {
    Object& object = Shown(target);
    for (Object* above = object.Parent(); above; above = above->Parent())
        if (ScrollView* scroll = above->FindComponent<ScrollView>();
            scroll && IsWithin(&object, above->Child("Viewport")))
            scroll->Reveal(object);
    const Vec2 point = Stage::ToScreen(object, Aim(object, target));
    if (!Rect{0, 0, kScreenWidth, kScreenHeight}.Contains(point)) throw Failure(object.Path() + " lies off the screen");
    const Object* taker = Input::TapTargetAt(point);
    const Object* top = taker ? taker : Stage::ObjectAt(point);
    if (top && !IsWithin(top, object) && !(taker && IsWithin(&object, *taker)))
        throw Failure(object.Path() + " lies under " + top->Path());
    return point;
}

// The same for somebody who has seen what is there now.
Vec2 Meet(const string& target) {
    while (Input::IsTooNew(Stage::ObjectAt(PointOn(target)))) Pass(kFrame);
    return PointOn(target);
}

// --- The commands ---

bool tapsTwice = false;
void Touch(Vec2 point) {
    Input::Press(point);
    Pass(kFrame);
    Input::Release(point);
    if (tapsTwice) {
        Pass(0.1);
        Input::Press(point);
        Pass(kFrame);
        Input::Release(point);
    }
    Pass(0.5);  // as long as a player needs to look
}

void Tap(const string& target) {
    std::istringstream numbers(target);
    if (Vec2 place; numbers >> place.x >> place.y && numbers.eof()) return Touch(place);
    const Vec2 point = Meet(target);
    const Object* taker = Input::TapTargetAt(point);
    if (!taker) throw Failure(target + " takes no taps");
    if (const Button* button = taker->FindComponent<Button>(); button && !button->IsEnabled())
        throw Failure(taker->Path() + " is disabled");
    Touch(point);
}

void Hold(const string& target) {
    const Vec2 point = Meet(target);
    if (!Input::TapTargetAt(point)) throw Failure(target + " takes no taps");
    Input::Press(point);
    Pass(1);
    Input::Release(point);
    Pass(kFrame);
}

void Drag(const string& words) {
    const auto [target, distance] = Split(words);
    std::istringstream numbers(distance);
    float dx = 0, dy = 0;
    double seconds = 1 / 3.0;
    if (!(numbers >> dx >> dy)) throw Failure("the distance is missing: drag TARGET DX DY");
    numbers >> seconds;
    const Vec2 start = Meet(target), way = {dx, -dy};
    Input::Press(start);
    const int steps = std::max(1, int(std::lround(seconds / kFrame)));
    for (int i = 1; i <= steps; ++i) {
        Input::Move(start + way * (float(i) / float(steps)));
        Pass(kFrame);
    }
    Input::Release(start + way);
    Pass(0.5);
}

void Type(const string& words) {
    const auto [target, text] = Split(words);
    Tap(target);
    auto* field = dynamic_cast<InputField*>(Input::Focus());
    if (!field) throw Failure(target + " takes no text");
    field->SetText("");
    Input::Type(text);
    Pass(kFrame);
    if (field->Text() != text) throw Failure(target + " took only \"" + field->Text() + "\"");
}

void Wait(const string& seconds) {
    double time = 0;
    if (!(std::istringstream(seconds) >> time)) throw Failure("the time is missing: wait SECONDS");
    Pass(time);
}

void Expect(const string& words) {
    const auto [target, text] = Split(words);
    Shown::Update(true);
    const string shown = AllText(Shown(target));
    if (shown.find(text) == string::npos) throw Failure(target + " shows \"" + shown + "\"");
}

void Absent(const string& target) {
    if (const Object* found = FindShown(target)) throw Failure(found->Path() + " is shown");
}

void MeasureFrames(const string&) {
    Picture::FetchRoom().join();
    Stage::SetMotion(true);
    frames.emplace();
    Pass(kFrame);
}

void Scene(const string& name) {
    if (Stage::SceneName() != name) throw Failure("the scene is " + Stage::SceneName());
}

void Print(const Object& object, int depth) {
    const Vec2 corner = Stage::ToScreen(object, {}), size = object.Size();
    std::printf("%*s%s  [%.0f %.0f %.0f %.0f]", depth * 2, "", object.Name().c_str(), corner.x, corner.y, size.x,
                size.y);
    if (const string text = ShownText(object); !text.empty()) std::printf("  \"%s\"", text.c_str());
    if (const Image* image = object.FindComponent<Image>()) std::printf("  <%s>", image->PicturePath().c_str());
    std::printf("\n");
    for (const auto& child : object.Children())
        if (child->IsShown()) Print(*child, depth + 1);
}

void Tree(const string& target) { Print(target.empty() ? Stage::Root() : Shown(target), 0); }

// What stands in the scene itself and shows something, and the boxes within panels.
void Open(const string&) {
    const Object* scene = Stage::Root().Find(Stage::SceneName());
    std::vector<string> lines;
    AnyShown(Stage::Root(), [&](Object& each) {
        const Object* parent = each.Parent()->Name().empty() ? each.Parent()->Parent() : each.Parent();
        const Image* image = each.FindComponent<Image>();
        const bool isBox = image && image->PicturePath() == "look/shade" && each.Name() != "Image_zhezhao";
        const bool isPanel = parent == scene && !each.Name().empty() && AnyShown(each, [](Object&) { return true; });
        if (!isPanel && !isBox) return false;
        const Object* title = each.Find("Canvas/com_background_content/comTitle/comText");
        lines.push_back(each.Path() + (title ? "  \"" + ShownText(*title) + '"' : ""));
        return false;
    });
    for (const string& line : std::views::reverse(lines)) std::cout << line << "\n";
}

void Escape(const string&) {
    Input::PressKey(TextTarget::Key::Escape);
    Pass(0.5);
}

void GiveAndLook(const string& words) {
    Give(words);
    Pass(0.5);
}

void Fight(const string& words) {
    std::istringstream stream(words);
    std::vector<string> sides;
    std::vector<int> numbers;
    for (string word; stream >> word;)
        if (word.size() == 1) numbers.push_back(word[0] - '0');
        else sides.push_back(word);
    if (sides.empty() || sides.size() > 2) throw Failure("fight OWN ENEMIES, or fight ENCOUNTER");
    const auto run = sides.size() == 1 ? KaiZhan::CreateRun(sides[0])
                                       : CreateRun({.own = sides[0], .enemies = sides[1], .hasLog = true});
    run->TSuDu_curr = numbers.empty() ? 1 : numbers[0];
    if (numbers.size() > 1) run->TJinDu_curr = numbers[1] - 1;
    Stage::LoadScene("Fire");
    Pass(kFrame);
}

void Shot(const string& file) {
    Canvas canvas(int(kScreenWidth / 2), int(kScreenHeight / 2));
    canvas.Clear({0, 0, 0});
    Stage::Draw(canvas);
    canvas.Take().Write(file);
}

void Roam(const string& words);

const std::map<string, std::function<void(const string&)>, std::less<>> kCommands = {
    {"tap", Tap},   {"hold", Hold},     {"drag", Drag},        {"type", Type},
    {"wait", Wait}, {"expect", Expect}, {"absent", Absent},    {"scene", Scene},
    {"tree", Tree}, {"shot", Shot},     {"fight", Fight},      {"frames", MeasureFrames},
    {"roam", Roam}, {"open", Open},     {"give", GiveAndLook}, {"escape", Escape},
};

void Do(const string& line) {
    if (System::IsQuitting()) throw Failure("the game has ended");
    const size_t blank = std::min(line.find(' '), line.size());
    const auto command = kCommands.find(line.substr(0, blank));
    if (command == kCommands.end()) throw Failure("there is no command " + line.substr(0, blank));
    if (frames) frames->Begin();
    command->second(line.substr(std::min(blank + 1, line.size())));
}

// A text that speaks to the program and not to the player: a key's "_", an English word. What the player typed may
// hold anything, and tags are no text.
string FindKey() {
    static const std::set<string, std::less<>> kTerms = {"CD", "BOSS", "NPC", "DEBUFF", "BUFF", "PK", "QQ"};
    string found;
    AnyShown(Stage::Root(), [&](Object& each) {
        const Label* label = each.FindComponent<Label>();
        if (!label || label->plain) return false;
        const string text = ShownText(each);
        if (text.find('@') != string::npos || text.find("位置：") != string::npos) return false;  // addresses
        for (size_t i = 0, end; i < text.size() && found.empty(); i = end + 1) {
            const auto isLetter = [](char letter) { return std::isalpha(static_cast<unsigned char>(letter)) != 0; };
            end = size_t(std::find_if_not(text.begin() + long(i), text.end(), isLetter) - text.begin());
            if (text[end] == '_' || (end - i > 1 && !kTerms.contains(text.substr(i, end - i))))
                found = each.Path() + " shows the key in \"" + text + "\"";
        }
        return !found.empty();
    });
    return found;
}

string fault;  // the first error that the game has logged since the last command
void CheckAll();

// --- Somebody who taps whatever he sees ---

// What speaks of this object and no other: the end of its path, or a text in it, since the cells of a list share
// theirs. Empty: nothing does.
string TargetOf(Object& object) {
    const string path = object.Path();
    for (size_t slash = path.rfind('/'); slash != string::npos && slash > 0; slash = path.rfind('/', slash - 1))
        if (const string end = path.substr(slash + 1); FindShown(end) == &object) return end;
    string target;
    AnyShown(object, [&](Object& each) {
        const string text = ShownText(each), line = text.substr(0, text.find('\n'));
        target = line.empty() || line.find('"') != string::npos ? "" : '"' + line + '"';
        return !target.empty() && FindShown(target) == &each;
    });
    return target;
}

class Wanderer {
public:
    explicit Wanderer(unsigned seed) : dice(seed) {}

    // A command for what he has touched least, of a few things that a finger can reach.
    string Choose() {
        std::vector<Object*> takers;
        AnyShown(Stage::Root(), [&](Object& each) {
            const auto takes = [](const auto& component) { return component->TakesTaps(); };
            if (std::ranges::any_of(each.Components(), takes)) takers.push_back(&each);
            return false;
        });
        std::ranges::shuffle(takers, dice);
        const Object* least = nullptr;
        string target;
        for (int seen = 0; Object * each : takers) {
            const string found = Reach(*each);
            if (found.empty()) continue;
            if (!least || touched[each->Path()] < touched[least->Path()]) least = each, target = found;
            if (++seen == 3) break;
        }
        // To look at the others may have scrolled an edge's arrow away.
        if (!least || dice() % 20 == 0 || !FindShown(target)) return "wait 5";
        ++touched[least->Path()];
        if (least->FindComponent<InputField>()) return "type " + target + " " + std::to_string(dice() % 40);
        return (dice() % 20 == 0 ? "hold " : "tap ") + target;
    }

private:
    // What speaks of it. Empty: it can't be tapped now or something may still open over it, or it would end the game.
    static string Reach(Object& object) {
        const Button* button = object.FindComponent<Button>();
        if ((button && !button->IsEnabled()) || object.Name() == "Image_likai") return "";
        const string target = TargetOf(object);
        if (target.empty()) return "";
        try {
            const Vec2 point = PointOn(target);
            if (!Input::IsTooNew(Stage::ObjectAt(point)) && IsWithin(Input::TapTargetAt(point), object)) return target;
        } catch (const Failure&) {}  // it lies under something
        return "";
    }

    std::mt19937 dice;
    std::map<string, int> touched;  // by their paths: the cells of a list count as one
};

void Roam(const string& words) {
    int actions = 0;
    unsigned seed = 0;
    std::istringstream(words) >> actions >> seed;
    if (actions == 0) throw Failure("the number is missing: roam N [SEED]");
    Wanderer wanderer(seed);
    while (actions-- > 0 && fault.empty()) {
        const string line = wanderer.Choose();
        std::cout << line << std::endl;
        Do(line);
        CheckAll();
    }
}

// After each command: the screens show what is, the save holds it, and nothing in it names a hero who is gone.
void CheckAll() {
    if (const string stale = Shown::FindStale(); !stale.empty()) throw Failure(stale);
    if (const string unsaved = CunDangManager::FindUnsaved(); !unsaved.empty()) throw Failure(unsaved);
    if (const string wuZhu = HeroManager::FindWuZhu(); !wuZhu.empty()) throw Failure(wuZhu);
    if (frames && !frames->IsTrue()) throw Failure("the screen shows something as it was before");
}

void Fails(const string& line) {
    Do(line);
    if (fault.empty()) throw Failure("nothing went wrong");
    fault.clear();
}

// Runs a file's commands, up to the first that does not do what it says or during which the game logs an error.
void Play(const std::filesystem::path& path) {
    std::ifstream file(path);
    if (!file) throw Failure(path.string() + " cannot be read");
    int number = 0;
    string line = "the start";
    while (fault.empty() && std::getline(file, line)) {
        ++number;
        while (!line.empty() && std::isspace(static_cast<unsigned char>(line.back()))) line.pop_back();
        if (line.empty() || line.front() == '#') continue;
        if (line.starts_with("play ")) {
            Play(path.parent_path() / line.substr(5));
            if (!fault.empty()) return;
            continue;
        }
        try {
            line.starts_with("fails ") ? Fails(line.substr(6)) : Do(line);
            CheckAll();
            if (looks) looks->Note();
            if (const string key = looks ? FindKey() : ""; !key.empty()) std::cerr << key << "\n";
        } catch (const std::exception& error) { fault = error.what(); }
        if (fault.empty()) std::cout << line << (frames ? frames->TakeLongest() : "") << std::endl;
    }
    if (!fault.empty())
        std::cerr << path.string() << ":" << number << ": " << line << "\n    failed: " << fault << "\n";
}

void Start(const Program& program) {
    Log::Listen("pilot", [&](const Log::Line& line) {
        if (line.level == Log::Level::Error && fault.empty()) fault = line.place + ": " + line.message;
    });
    program.Start();
    Pass(kFrame);
}

// Saves of its own for a script that was given none: the player's are never touched.
class TemporaryFolder {
public:
    TemporaryFolder() {
        string name = (std::filesystem::temp_directory_path() / "pilot-XXXXXX").string();
        if (!mkdtemp(name.data())) throw Failure("no folder can be made for the saves");
        path = name;
    }
    ~TemporaryFolder() { std::filesystem::remove_all(path); }

    std::filesystem::path path;
};

}  // namespace

int main(int count, char** words) {
    const Options options(kHelp, count, words);
    Program program(options);
    std::optional<TemporaryFolder> folder;
    int result = 0;
    try {
        if (!program.saves) program.saves = folder.emplace().path;
        if (!program.seed) program.seed = std::random_device()();
        tapsTwice = options.Has("--twice");
        SDL_setenv("SDL_AUDIODRIVER", "dummy", 1);
        SDL_SetHint(SDL_HINT_NO_SIGNAL_HANDLERS, "1");  // Ctrl-C ends it
        if (const auto folder = options.Value("--looks")) looks.emplace(*folder);
        Start(program);
        Play(options.words[0]);
        if (looks) looks->Write();
        if (fault.empty()) program.End();
        else std::cerr << "    seed: " << *program.seed << "\n";
        result = fault.empty() ? 0 : 1;
    } catch (const std::exception& error) {
        std::cerr << error.what() << "\n";
        result = 2;
    }
    Stage::Reset();
    Sound::Close();
    SDL_Quit();
    return result;
}
