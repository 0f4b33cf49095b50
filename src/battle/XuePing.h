// What the player uses in battle: the potion that the side shares, and an engineer's grenades, bombs and robots.
#pragma once

#include "battle/Unit.h"

class XuePing {
public:
    explicit XuePing(Fire& fire) : fire(fire) {}

    // --- The potion; its filling lies in the run ---
    void ZhaiLuXuePingBeiDongList();
    float operator[](BeiDong name) const { return passives[name]; }
    void AddXuePin(int addVal);
    void TryUseXuePing();      // from half full on
    int count_ganrao[2] = {};  // casts of the other side that it spoils

    // --- Battle items ---
    struct DaoJu {
        Text GId, GName, image;
        int count = 0;
        bool isJiQiRen = false;
    };
    std::vector<DaoJu> GetDaoJuList() const;     // what the side's engineer can use
    std::string UseDaoJu(std::string_view gId);  // a refusal, or the empty text
    void CountDown();                            // each second
    int currCD_gongcheng_shoulei = 0, currCD_gongcheng_jiqiren = 0;

private:
    void Reach(Unit& to);  // what a use does to one of those it reaches

    Fire& fire;
    BeiDongValues passives;
    bool isUsing_xueping = false;
};
