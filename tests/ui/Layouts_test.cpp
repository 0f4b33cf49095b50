// Opens every layout of the game and looks up every part that code names. New screens are covered by themselves.
#include <gtest/gtest.h>

#include <algorithm>
#include <cctype>
#include <filesystem>
#include <fstream>

#include "engine/Layout.h"
#include "engine/Log.h"
#include "engine/Picture.h"
#include "ui/framework/BaseMonoBehaviour.h"
#include "ui/look/Look.h"

namespace {

void FindParts(const Object& object, std::string& missing) {
    for (const auto& component : object.Components()) {
        const auto* screen = dynamic_cast<const BaseMonoBehaviour*>(component.get());
        if (!screen) continue;
        for (ChildPath* part : screen->Parts()) try {
                part->Find();
            } catch (const std::exception& error) { missing += std::string(error.what()) + "\n"; }
    }
    for (const auto& child : object.Children()) FindParts(*child, missing);
}

TEST(Layouts, HoldEveryPartThatTheirClassesLookUp) {
    std::string faults;
    Log::Listen("layouts", [&](const Log::Line& line) {
        if (line.place.find(".xml:") != line.place.npos) faults += line.place + ": " + line.message + "\n";
    });
    Layout::AddFolder("src/ui");
    int layouts = 0;
    for (const auto& entry : std::filesystem::recursive_directory_iterator("src/ui")) {
        const std::string name = entry.path().stem();
        if (entry.path().extension() != ".xml" || name.ends_with("Templates")) continue;
        ++layouts;
        const std::unique_ptr<Object> built = Layout::Build(name);
        FindParts(*built, faults);
    }
    Log::Listen("layouts", nullptr);
    EXPECT_GT(layouts, 20);
    EXPECT_EQ(faults, "");
}

// Code that fills a list gets its cells as `cell` or `row`, and looks their parts up by path. Only some saves ever come
// there, so the source tells: what it asks for must be in one of the cells that the same file names.
struct CellCode {
    std::vector<std::unique_ptr<Object>> cells;
    std::vector<std::pair<std::string, std::string>> parts;  // the component that is asked for, if any, and the path

    explicit CellCode(const std::filesystem::path& path) {
        std::ifstream file(path);
        for (std::string line; std::getline(file, line);)
            for (size_t open = line.find('"'), close; open != line.npos; open = line.find('"', close + 1)) {
                if ((close = line.find('"', open + 1)) == line.npos) break;
                Read(std::string_view(line).substr(0, open), line.substr(open + 1, close - open - 1));
            }
    }
    void Read(std::string_view before, const std::string& text) {
        const std::string name = text.substr(text.rfind('/') + 1);
        if (Layout::Exists(name) && std::islower(name[0])) cells.push_back(Layout::Build(name));
        for (const std::string_view variable : {"cell.", "row."}) {
            const size_t at = before.rfind(variable);
            const std::string_view call = at == before.npos ? "" : before.substr(at + variable.size());
            if (call == "Child(") parts.emplace_back("", text);
            else if (call.starts_with("Get<") && call.find('(') == call.size() - 1)
                parts.emplace_back(call.substr(4, call.size() - 6), text);
        }
    }
    static bool Holds(const Object& cell, const std::string& component, const std::string& path) {
        const Object* part = cell.Find(path);
        return part && (component.empty() || std::ranges::any_of(part->Components(), [&](const auto& each) {
                            const Component& found = *each;
                            return ComponentType::NameOf(typeid(found)) == component;
                        }));
    }
};

TEST(Layouts, HoldEveryPartThatCodeLooksUpInCells) {
    Layout::AddFolder("src/ui");
    std::string faults;
    size_t parts = 0;
    for (const auto& entry : std::filesystem::recursive_directory_iterator("src/ui")) {
        if (entry.path().extension() != ".cpp") continue;
        const CellCode code(entry.path());
        if (code.cells.empty()) continue;
        parts += code.parts.size();
        for (const auto& [component, path] : code.parts)
            if (std::ranges::none_of(code.cells,
                                     [&](const auto& cell) { return CellCode::Holds(*cell, component, path); }))
                faults += entry.path().filename().string() + ": no cell has " + component + " \"" + path + "\"\n";
    }
    EXPECT_GT(parts, 40u);
    EXPECT_EQ(faults, "");
}

// Only some saves ever come there, too.
TEST(Layouts, ShowOnlyPicturesThatThereAre) {
    Look::Start();
    std::string faults;
    Log::Listen("layouts", [&](const Log::Line& line) { faults += line.message + "\n"; });
    for (const auto& entry : std::filesystem::recursive_directory_iterator("src/ui")) {
        std::ifstream file(entry.path());
        for (std::string text; std::getline(file, text, '"');)
            if (text.starts_with("Img_") && !text.ends_with('/') && text.find('$') == text.npos) Pictures::Get(text);
    }
    Log::Listen("layouts", nullptr);
    EXPECT_EQ(faults, "");
}

}  // namespace
