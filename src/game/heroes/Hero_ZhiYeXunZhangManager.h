// Profession medals: each hero may wear one, which gives it a few passives.
#pragma once

#include <string_view>

#include "core/BaseClass.h"
#include "model/Goods.h"
#include "model/Hero_ZhiYeXunZhang.h"
#include "model/Skill.h"

class Hero_ZhiYeXunZhangManager : public BaseClass<Hero_ZhiYeXunZhangManager> {
public:
    void ReadHero_ZhiYeXunZhangList();
    void SaveHero_ZhiYeXunZhangList();

    Ref<Hero_ZhiYeXunZhang> GetHero_ZhiYeXunZhangByHId(std::string_view hId);  // null: wears none
    List<Ref<Skill::Skill_BeiDong>> GetSkillBeiDongListByHId(std::string_view hId);

    Ref<Hero_ZhiYeXunZhang> CreateHero_ZhiYeXunZhangByGoods(const Goods& gObj);
    void ChongZhiZhiYeXunZhangSkill(Hero_ZhiYeXunZhang& xunZhang);  // rolls its skills anew
    void AddHero_ZhiYeXunZhang(const Ref<Hero_ZhiYeXunZhang>& xunZhang);
};
