#include "catalogues/PictureWords.h"

#include <algorithm>

namespace {

const Table<ThingLook> things("things", {
                                            Group<&ThingLook::kind>("kind"),
                                            Col<&ThingLook::words>("words"),
                                            Col<&ThingLook::sign>("sign"),
                                            Col<&ThingLook::colour>("colour"),
                                        });
const Table<BeingLook> beings("beings", {
                                            Key<&BeingLook::word>("word"),
                                            Col<&BeingLook::isClothed>("clothed"),
                                            Col<&BeingLook::picture>("picture"),
                                            Col<&BeingLook::ground>("ground"),
                                        });
const Table<BuildingLook> buildings("buildings", {MarkedKey<&BuildingLook::word>("word"), Col<&BuildingLook::body>("body")});

// The length of the longest of the words, joined by ",", that the name holds.
size_t Fit(std::string_view words, std::string_view name) {
    size_t longest = 0;
    while (!words.empty()) {
        const std::string_view word = words.substr(0, words.find(','));
        if (word.size() > longest && name.find(word) != name.npos) longest = word.size();
        words.remove_prefix(std::min(word.size() + 1, words.size()));
    }
    return longest;
}

template <class Row>
const Row* BestOf(std::span<const Row> rows, std::string_view Row::*words, std::string_view name) {
    const Row* best = nullptr;
    size_t longest = 1;
    for (const Row& row : rows)
        if (const size_t length = Fit(row.*words, name); length >= longest) {
            best = &row;
            longest = length;
        }
    return best;
}

}  // namespace

const Table<LandscapeLook> PictureWords::landscapes("landscapes", {
                                                                      Key<&LandscapeLook::map>("map"),
                                                                      Col<&LandscapeLook::sky>("sky"),
                                                                      Col<&LandscapeLook::haze>("haze"),
                                                                      Col<&LandscapeLook::far>("far"),
                                                                      Col<&LandscapeLook::farTint>("farTint"),
                                                                      Col<&LandscapeLook::middle>("middle"),
                                                                      Col<&LandscapeLook::middleTint>("middleTint"),
                                                                      Col<&LandscapeLook::ground>("ground"),
                                                                      Col<&LandscapeLook::groundTint>("groundTint"),
                                                                      Col<&LandscapeLook::near>("near"),
                                                                      Col<&LandscapeLook::nearTint>("nearTint"),
                                                                      Col<&LandscapeLook::light>("light"),
                                                                      Col<&LandscapeLook::town>("town"),
                                                                      Col<&LandscapeLook::weather>("weather"),
                                                                      Col<&LandscapeLook::landmarkX>("landmarkX"),
                                                                      Col<&LandscapeLook::battle>("battle"),
                                                                  });

const ThingLook* PictureWords::FindThing(std::string_view kind, std::string_view name) {
    return BestOf(things.FindAll(kind), &ThingLook::words, name);
}

const BeingLook* PictureWords::FindBeing(std::string_view name) {
    return BestOf(std::span(beings.Rows()), &BeingLook::word, name);
}

const BuildingLook* PictureWords::FindBuilding(std::string_view name) {
    return BestOf(std::span(buildings.Rows()), &BuildingLook::word, name);
}

void PictureWords::CheckPictures(TableBase::Faults& faults) {
    constexpr struct {
        std::string_view table, kind;
    } kTables[] = {{"goods", "goods"},   {"named_equipment", "goods"}, {"active", "skills"},
                   {"legion", "skills"}, {"heroes", ""},               {"variants", ""}};
    for (const auto& [table, kind] : kTables) {
        const auto found = std::ranges::find(TableBase::All(), table, &TableBase::Name);
        if (found == TableBase::All().end()) continue;
        for (const std::string_view name : (*found)->Keys())
            if (kind.empty() ? !FindBeing(name) : !FindThing(kind, name))
                faults.push_back("content/" + std::string(table) + ": \"" + std::string(name) + "\" 没有图像：在 " +
                                 (kind.empty() ? "tools/art/beings/table.js" : "content/things.tsv") +
                                 " 里加上它的一个词");
    }
}
