// Opens every layout of the game and looks up every part that its classes name. New screens are covered by themselves.
#include <gtest/gtest.h>

#include <filesystem>

#include "core/CunDangManager.h"
#include "engine/Layout.h"
#include "engine/Log.h"
#include "engine/Stage.h"
#include "ui/framework/BaseMonoBehaviour.h"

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

}  // namespace
