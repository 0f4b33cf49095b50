#include "ui/framework/bench/comGaiLv.h"

#include "core/Numbers.h"
#include "ui/framework/cells/one_goodsshow_prefab.h"

const Register<comGaiLv> registered;

void comGaiLv::LoadChances(int lostPercent, const Outcome& lost, const Outcome& won) {
    const auto show = [](Object& part, int percent, const Outcome& outcome) {
        Box box = part.GetBox();
        box.grow = float(percent);
        part.SetBox(box);
        part.SetActive(percent > 0);
        part.Get<Label>("comText_chance").SetText(Str(percent, "%"));
        part.Get<Label>("comText").SetText(outcome.text);
        part.Child("one_goodsshow_prefab").SetActive(outcome.gained != nullptr);
        if (outcome.gained) part.Get<one_goodsshow_prefab>("one_goodsshow_prefab").LoadGoodsShow(outcome.gained);
    };
    show(*tran_lost, lostPercent, lost);
    show(*tran_won, 100 - lostPercent, won);
}
