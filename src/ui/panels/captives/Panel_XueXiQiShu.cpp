#include "ui/panels/captives/Panel_XueXiQiShu.h"

#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroSaveSkills.h"
#include "model/Hero.h"
#include "model/Hero_save.h"
#include "ui/framework/cells/one_heroShow_prefab.h"
#include "ui/panels/heroes/Panel_HeroMsg.h"

namespace {
const Register<Panel_XueXiQiShu> registered;
constexpr int kPrice = 1000;
}  // namespace

void Panel_XueXiQiShu::LoadXueXiQiShu(const std::string& qName_) {
    qName = qName_;
    text_showMsg->SetText(Str("这里教授的是", Tinted("#6F00D2", qName), "的乘骑方法，需花费", Blue(kPrice), "金币"));
    img_zuoqi->SetPicture("Piece/" + qName);
    pages.none = "大家都学会了";
    pages.Load(
        [this] {
            auto learners = currCunDang.list_HeroSave;
            std::erase_if(learners, [this](const auto& hObj) { return hObj->HQiShuStr.find(qName) != Text::npos; });
            return learners;
        },
        "Prefabs/Main/one_xuexiqishu_prefab",
        [this](Object& cell, const Ref<Hero_save>& hObj) {
            cell.SetName(hObj->HName);
            Object& card = cell.Child("one_heroShow_prefab");
            card.Get<one_heroShow_prefab>().LoadHeroShow(hObj);
            MyOnClick(card,
                      [this, hObj] { Open<Panel_HeroMsg>().LoadHeroMsg(HeroManager::CreateHeroObjByHeroSave(hObj)); });
            const size_t known = MyTool::GetStringListByStr(hObj->HQiShuStr).size();
            cell.Get<Label>("comText").SetText(Str(Pale("已掌握 ", Blue(known))));
            MyOnClick(cell.Child("comButton"), [this, hObj] {
                AskAndDo(Str("确定要", Red("花费", Blue(kPrice), "金币"), "学习乘骑", Tinted("#6F00D2", qName), "吗"),
                         HeroManager::XueXiQiShu(hObj->HId, qName, kPrice), [this] { pages.Show(); });
            });
        });
}
