#include "ui/panels/market/comGuiTai.h"

#include <algorithm>

#include "catalogues/PictureWords.h"
#include "catalogues/QuYuTables.h"
#include "catalogues/WorkTables.h"
#include "core/Numbers.h"
#include "game/world/MapManager.h"

const Register<comGuiTai> registered;

void comGuiTai::LoadGuiTai(const std::string& name) {
    img_house->SetPicture("House/" + name);
    img_banner->SetPicture("market/banner_" + name);
    img_counter->SetPicture("market/counter_" + name);
    img_npc->SetPicture(GetHostFace(name));
}

std::string comGuiTai::GetHostFace(std::string_view name) {
    const auto& people = tables::services.Rows();
    const auto isHere = [&](const ServiceRow& person) {
        return person.shop == name && WorkTables::RegionOfPerson(person.name) == MapManager::Here();
    };
    auto host = std::ranges::find_if(people, isHere);
    if (host == people.end()) host = std::ranges::find(people, name, &ServiceRow::shop);  // in lists, one for all
    if (host == people.end()) {
        const HouseLook* house = PictureWords::houses.Find(name);
        return house && !house->host.empty() ? Str("Hero_Face/", house->host) : "";
    }
    const auto& residents = tables::residents.Rows();
    return Str("Hero_Face/", std::ranges::find(residents, host->name, &ResidentRow::name)->face);
}
