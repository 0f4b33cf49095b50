// Death and vanishing.
#include "battle/Fire.h"

void Unit::DoSiWang(Unit* killer) {
    if (std::exchange(isSiWang, true)) return;
    casting = {};
    DoSiWangFuJiaXiaoGuo(killer);
    fire.view.Sounds(YinXiao::倒地);
    fire.legion.ZhaiLuJunTuanSkill(side);
    fire.sides.ZhaiLuGongGongBeiDongList(side);
    fire.view.Falls(*this);
    // It fades for a second, faster in a fast battle. Until then it blocks its cell.
    const float fade = 1 / (0.5f * float(fire.run.TSuDu_curr) + 0.5f);
    fire.Later(fade, {}, [&fire = fire, id = id] {
        Unit* fallen = fire.board.Find(id);
        if (!fallen) return;
        fire.board.Delone_hero_prefab(*fallen);
        fire.CheckAndTryEndFire();
    });
}

void Unit::DoXiaoWang(Unit* class_from, std::string_view) {
    if (isSiWang) return;
    xue = 0;
    DoSiWang(class_from);
}
