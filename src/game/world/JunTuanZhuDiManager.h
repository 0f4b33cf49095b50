// The legion's base: one region, and the buildings that the player raises there.
#pragma once

#include <string_view>

#include "core/BaseClass.h"
#include "model/JunTuanZhuDi.h"

class JunTuanZhuDiManager : public BaseClass<JunTuanZhuDiManager> {
public:
    void ReadJunTuanZhuDiObj();
    void SaveJunTuanZhuDiObj();

    List<Ref<JunTuanZhuDi::JianZhuModel>> CreateJunTuanZhuDiJianZhuListAll();
    void CreateJunTuanZhuDiObj(std::string_view quYuName);
    void ChangeJunTuanZHuDiQuYu(std::string_view quYuName);
    void AddJunTuanZhuDiJianZhuLevel(std::string_view jName);
    Ref<JunTuanZhuDi::JianZhuModel> GetJianZhuModelByJName(
        std::string_view jName);  // null: no base or no such building
};
