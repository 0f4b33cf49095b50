// Contact sheets of all that has a name in the content.
#include <algorithm>
#include <array>
#include <cstdio>
#include <filesystem>
#include <functional>
#include <iostream>
#include <map>

#include "catalogues/Goods_BaseManager.h"
#include "catalogues/Hero_BaseManager.h"
#include "catalogues/PictureWords.h"
#include "catalogues/QuYuTables.h"
#include "catalogues/Skill_BaseManager.h"
#include "core/Numbers.h"
#include "core/Options.h"
#include "engine/Canvas.h"
#include "engine/RichText.h"
#include "model/Goods.h"
#include "model/Hero_base.h"
#include "model/Skill.h"
#include "ui/look/Look.h"

constexpr char kHelp[] = R"(pictures [DIR]
Draws contact sheets of all beings, monsters, goods, skills and buildings, with their names, into the folder.
Prints the pairs of one list that look alike. Without a folder it does only that, and fails when there are any.
)";

namespace {

struct Sheet {
    std::string_view name, table;
    std::function<std::string(std::string_view)> pathOf;
};

std::string Portrait(std::string_view name) { return Str("Portrait/", PictureWords::PortraitOf(name)); }
std::string Goods(std::string_view name) {
    return Str("Img_Goods/", Goods_BaseManager::CreateGoodsBaseByName_base(name)->GImg_No);
}
std::string Active(std::string_view name) {
    return Str("Img_Skill/", Skill_BaseManager::CreateSkill_ZhuDongByName(name, 1)->SImg_no);
}
std::string Monster(std::string_view names) {
    const MonsterRow& row = *std::ranges::find(tables::camps.Rows(), names, &MonsterRow::names);
    const Text face = row.Face();
    return face.empty() ? Portrait(row.Model()) : Str("Portrait/", face);
}
std::function<std::string(std::string_view)> In(const char* folder) {
    return [folder](std::string_view name) { return Str(folder, name); };
}

const Sheet kSheets[] = {
    {"beings", "heroes", Portrait},
    {"people", "variants", Portrait},
    {"monsters", "camps", Monster},
    {"goods", "goods", Goods},
    {"equipment", "named_equipment", In("Img_Goods/")},
    {"skills", "active", Active},
    {"legion", "legion", In("Img_Skill/")},
    {"buildings", "buildings", In("Img_JianZhu/")},
};

std::vector<std::string_view> NamesOf(std::string_view table) {
    if (table == "camps") {
        std::vector<std::string_view> names;
        for (const MonsterRow& row : tables::camps.Rows()) names.push_back(row.names);
        return names;
    }
    for (const TableBase* each : TableBase::All())
        if (each->Name() == table) return each->Keys();
    return {};
}

void Write(const Sheet& sheet, const std::filesystem::path& folder) {
    constexpr int kColumns = 14, kCell = 136, kPicture = 104;
    const auto names = NamesOf(sheet.table);
    const int rows = (int(names.size()) + kColumns - 1) / kColumns;
    Canvas canvas(kColumns * kCell, rows * kCell, 1);
    canvas.Clear({0.94f, 0.9f, 0.79f});
    for (int i = 0; i < int(names.size()); ++i) {
        const float x = float(i % kColumns * kCell), y = float(i / kColumns * kCell);
        canvas.Draw(*Pictures::Get(sheet.pathOf(names[size_t(i)])),
                    {x + (kCell - kPicture) / 2, y + 4, kPicture, kPicture});
        RichText text;
        text.Set(names[size_t(i)].substr(0, names[size_t(i)].find(',')), {.size = 19}, true);
        text.Wrap(Box::kUnset);
        text.Draw(canvas, {x, y + kPicture + 4, kCell, 26}, Box::Align::Center, Box::Align::Center);
    }
    canvas.Take().Write(folder / Str(sheet.name, ".png"));
}

// How much two pictures differ on the whole, from 0 to 255.
float Difference(const Picture& one, const Picture& other) {
    int sum = 0;
    for (int y = 0; y < one.Height(); ++y)
        for (int x = 0; x < one.Width(); ++x)
            for (const int shift : {0, 8, 16})
                sum += std::abs(int(one.Row(y)[x] >> shift & 255) - int(other.Row(y)[x] >> shift & 255));
    return float(sum) / float(one.Width() * one.Height() * 3);
}

// How much of one picture has colours that the other lacks: whoever turns his head has the same.
float Recoloured(const Picture& one, const Picture& other) {
    std::array<int, 512> more = {};
    const auto count = [&more](const Picture& picture, int step) {
        for (int y = 0; y < picture.Height(); ++y)
            for (int x = 0; x < picture.Width(); ++x) {
                const uint32_t pixel = picture.Row(y)[x];
                more[(pixel >> 5 & 7) | (pixel >> 10 & 7 << 3) | (pixel >> 15 & 7 << 6)] += step;  // an eighth of each
            }
    };
    count(one, 1);
    count(other, -1);
    int sum = 0;
    for (const int each : more) sum += std::abs(each);
    return float(sum) / float(2 * one.Width() * one.Height());
}

bool AreAlike(const Picture& one, const Picture& other, bool areFaces) {
    constexpr float kAlike = 0.5f;  // a small mark in the corner makes 0.8
    constexpr float kSameColours = 0.058f;
    return Difference(one, other) < kAlike || (areFaces && Recoloured(one, other) < kSameColours);
}

int PrintTwins(const Sheet& sheet) {
    constexpr int kSize = 40;
    int count = 0;
    std::vector<std::pair<std::string_view, Picture>> seen;
    std::map<std::string, std::string_view> paths;
    const auto tell = [&](std::string_view name, std::string_view other) {
        std::cout << sheet.table << ": " << name << " 和 " << other << " 的图像分不清\n";
        ++count;
    };
    for (const std::string_view name : NamesOf(sheet.table)) {
        const std::string path = sheet.pathOf(name);
        const auto [first, isNew] = paths.emplace(path, name);
        const bool isRare = name.starts_with('!') || first->second.starts_with('!');
        if (!isNew && isRare) tell(name, first->second);
        if (!isNew) continue;  // others may share a portrait
        Picture picture = Pictures::Get(path)->Drawn(kSize, kSize);
        const auto twin = std::ranges::find_if(
            seen, [&](auto& each) { return AreAlike(picture, each.second, path.starts_with("Portrait/")); });
        if (twin != seen.end()) tell(name, twin->first);
        seen.emplace_back(name, std::move(picture));
    }
    return count;
}

}  // namespace

int main(int count, char** words) {
    const Options options(kHelp, count, words);
    Look::Start();
    int twins = 0;
    for (const Sheet& sheet : kSheets) {
        twins += PrintTwins(sheet);
        for (const std::string& folder : options.words) {
            std::filesystem::create_directories(folder);
            Write(sheet, folder);
        }
    }
    return options.words.empty() && twins ? 1 : 0;
}
