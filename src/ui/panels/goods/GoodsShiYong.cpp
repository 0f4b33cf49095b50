#include "ui/panels/goods/GoodsShiYong.h"

#include "catalogues/Skill_BaseManager.h"
#include "core/AudioManager.h"
#include "core/CunDang.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/goods/GoodsFenJie.h"
#include "game/goods/GoodsNames.h"
#include "game/goods/GoodsPeiFang.h"
#include "game/heroes/HeroMengJing.h"
#include "game/heroes/HeroNames.h"
#include "game/heroes/HeroRongHe.h"
#include "game/heroes/HeroRoster.h"
#include "game/heroes/HeroSaveSkills.h"
#include "game/heroes/HeroWangLing.h"
#include "game/heroes/HeroZiZhi.h"
#include "game/player/UserFuLu.h"
#include "game/player/YuYanManager.h"
#include "game/skills/SkillNames.h"
#include "game/works/WorkManager.h"
#include "game/works/WorkTiJiao.h"
#include "game/world/JunTuanZhuDiManager.h"
#include "game/world/MapManager.h"
#include "model/Hero.h"
#include "model/Hero_save.h"
#include "model/JunTuanZhuDi.h"
#include "model/Skill.h"
#include "model/Work.h"
#include "ui/panels/caiji/Panel_CangBaoTuList.h"
#include "ui/panels/captives/Panel_ChongZhiZiZhi.h"
#include "ui/panels/captives/Panel_RongHeWangLing.h"
#include "ui/panels/goods/Panel_BaoGuo.h"
#include "ui/panels/heroes/Panel_HeroRongHe.h"
#include "ui/panels/heroes/Panel_HeroSelect.h"
#include "ui/panels/heroes/Panel_Hero_YuYanBaoZhu.h"
#include "ui/panels/main/Panel_KaiQiDongHua.h"
#include "ui/panels/main/Panel_Main.h"
#include "ui/panels/map/Panel_ChaoJiLuShi.h"
#include "ui/panels/map/Panel_Map_ChuanSong.h"
#include "ui/panels/works/WorkShow.h"
#include "ui/panels/workshops/Panel_Goods_CiZhuiSelect.h"
#include "ui/panels/workshops/Panel_Goods_FenJie.h"
#include "ui/panels/workshops/Panel_MoShuXiang.h"

namespace {

void DoInTwoSeconds(Panel_Main& main, const std::string& title, std::function<void()> action) {
    main.Open<Panel_KaiQiDongHua>().LoadKaiQiDongHua(std::move(action), title, 2);
}

// Back to the first page of all that lies there. On the hub it is closed.
void ReloadBag(Panel_Main& main) {
    auto& bag = main.Beside<Panel_BaoGuo>();
    if (bag.GetObject().IsActive()) bag.LoadBaoGuo("包裹");
}

// --- What the player learns ---

void LearnLanguage(Panel_Main& main, const Ref<Goods>& gObj) {
    const Action lesson = YuYanManager::XueXi(*gObj);
    if (!main.Refuses(lesson)) {
        DoInTwoSeconds(main, "正在学习语言", [=, &main] {
            main.Do(lesson, [=, &main] {
                AudioManager::PlayYinXiao(YinXiao::打造);
                main.OpenWaringForm(Str("成功掌握", Purple(gObj->GFuJiaMsg, "语")), main.kDone);
            });
        });
    }
    main.DoneXinShouZhiYin(19);  // a book that was bought in vain will do
}

void LearnRecipe(Panel_Main& main, const Ref<Goods>& gObj) {
    const Action lesson = GoodsManager::DoXueXiPeiFang(*gObj);
    if (main.Refuses(lesson)) return;
    DoInTwoSeconds(main, "正在学习配方", [=, &main] {
        main.Do(lesson, [=, &main] {
            AudioManager::PlayYinXiao(YinXiao::打造);
            main.OpenWaringForm(Str("已成功掌握", GoodsManager::GetGoodsShowName(*gObj)), main.kDone);
        });
    });
}

// --- What one of the company learns ---

void LearnRiding(Panel_Main& main, const Ref<Goods>& gObj) {
    const auto lacksIt = [&](const Hero_save& hero) { return hero.HQiShuStr.find(gObj->GFuJiaMsg) == Text::npos; };
    const auto learn = [=, &main](const Ref<Hero>& hero) {
        DoInTwoSeconds(main, "正在学习骑术", [=, &main] {
            Action lesson = HeroManager::XueXiQiShu(hero->HId, gObj->GFuJiaMsg, 0);
            lesson.pieces[gObj->GId] = 1;
            main.Do(lesson, [=, &main] {
                main.OpenWaringForm(
                    Str(HeroManager::GetHeroShowName(*hero, true), "掌握了骑术《", Brown(gObj->GFuJiaMsg), "》"),
                    main.kDone);
                AudioManager::PlayYinXiao(YinXiao::胜利欢呼2);
            });
        });
    };
    main.Open<Panel_HeroSelect>().LoadHeroSelect(lacksIt, learn, "大家都学会了");
}

// A profession's own stances and forms: whoever has none of them learns the first.
void LearnProfession(Panel_Main& main, const Ref<Goods>& gObj) {
    const auto hasNone = [](const Hero_save& hero) { return !HeroManager::GetXingTai(hero).empty(); };
    const auto learn = [=, &main](const Ref<Hero>& hero) {
        const Text form = HeroManager::GetXingTai(*HeroManager::GetHeroSaveById(hero->HId));
        main.Do(HeroManager::XueXiBeiDong(hero->HId, form, *gObj), [=, &main] {
            AudioManager::PlayYinXiao(YinXiao::打造);
            main.OpenWaringForm(Str(HeroManager::GetHeroShowName(*hero, true), "获得了技能《", Purple(form), "》"),
                                main.kDone);
        });
    };
    main.Open<Panel_HeroSelect>().LoadHeroSelect(
        hasNone, learn, Str(Panel_HeroSelect::kNone, "\n法师、猎人、盗贼和已经学会一种的不算"));
}

void ConvertForm(Panel_Main& main, const Ref<Goods>& gObj) {
    const auto lacksOne = [](const Hero_save& hero) { return !HeroManager::GetXingTaiList(hero).empty(); };
    const auto choose = [=, &main](const Ref<Hero>& hero) {
        List<Ref<Skill_BeiDong>> forms;
        for (const Text& form : HeroManager::GetXingTaiList(*HeroManager::GetHeroSaveById(hero->HId)))
            forms.push_back(Skill_BaseManager::CreateSkill_BeiDongByName(form, 1));
        const auto learn = [=, &main](const Ref<Skill_BeiDong>& form) {
            main.Do(HeroManager::XueXiBeiDong(hero->HId, form->SName, *gObj), [=, &main] {
                main.OpenWaringForm(Str(HeroManager::GetHeroShowName(*hero, true), "获得了被动：",
                                        SkillManager::GetSkill_SkillBeiDongShowName(*form, false)),
                                    main.kDone);
                AudioManager::PlayYinXiao(YinXiao::打造);
            });
        };
        main.Open<Panel_Goods_CiZhuiSelect>().LoadCiZhuiSelect(forms, learn, "提取词缀");
    };
    main.Open<Panel_HeroSelect>().LoadHeroSelect(
        lacksOne, choose, Str(Panel_HeroSelect::kNone, "\n要战士、德鲁伊或牧师，全都学会的不算"));
}

void FuseHeroes(Panel_Main& main, const Ref<Goods>&) { main.Open<Panel_HeroRongHe>().LoadHeroRongHe(); }
void Foresee(Panel_Main& main, const Ref<Goods>&) { main.Open<Panel_Hero_YuYanBaoZhu>().LoadYuYanBaoZhuUse(); }
template <class Panel>
void FuseUndead(Panel_Main& main, const Ref<Goods>&) {
    main.Open<Panel>().LoadRongHeWangLing();
}
void DrinkBroth(Panel_Main& main, const Ref<Goods>&) { main.Open<Panel_ChongZhiZiZhi>().LoadChongZhiZiZhi(); }

// --- Papers ---

void HireCompanion(Panel_Main& main, const Ref<Goods>& gObj) {
    const Action contract = UserManager::DuiHuanQiYue(*gObj);
    if (main.Refuses(contract)) return;
    const std::string name = contract.gained->text;
    main.AskAndDo(Str("确定要", Red("兑换"), "《", name, "》吗？"), contract, [=, &main] {
        main.OpenWaringForm("兑换《" + name + "》成功！", main.kDone);
        AudioManager::PlayYinXiao(YinXiao::组队);
    });
}

void TakeWork(Panel_Main& main, const Ref<Goods>& gObj) {
    const Action scroll = WorkManager::JieShouJuanZhou(*gObj);
    if (main.Refuses(scroll)) return;
    main.AskAndDo(Str("确定要接受任务《", scroll.gained->text, "》吗？"), scroll, [=, &main] {
        const Text& name = gObj->GFuJiaMsg;
        WorkShow::TellJieShou(main, *WorkManager::GetWorkObjByWName(name), Str("已获得任务", Purple(name)));
    });
}

void BeginRing(Panel_Main& main, const Ref<Goods>& gObj) {
    const Action letter = WorkManager::KaiQiHuan(*gObj);
    main.Do(letter, [=, &main] {
        AudioManager::PlayYinXiao(YinXiao::组队);
        main.OpenWaringForm(Str("已成功接收任务《", letter.gained->text, "》"), main.kDone);
    });
}

void FoundBase(Panel_Main& main, const Ref<Goods>& gObj) {
    const Text here = MapManager::Here();
    const Action founding = JunTuanZhuDiManager::CreateJunTuanZhuDi(*gObj, here);
    if (main.Refuses(founding)) return;
    const auto& base = currCunDang.currJunTuanZhuDi;
    const std::string question = base ? Str("当前已有军团驻地，位置", Blue(base->JQuYuName),
                                            "，确定要把军团驻地的位置转移到", Blue(here), "吗？")
                                      : Str("确定要把军团驻地建在", Blue(here), "吗？");
    main.AskAndDo(question, founding, [&main] {
        AudioManager::PlayYinXiao(YinXiao::打造);
        main.OpenWaringForm("创建军团驻地成功！", main.kDone);
        main.ForgetLinShi();
    });
}

// --- What becomes something else ---

void CombineCards(Panel_Main& main, const Ref<Goods>&) {
    const Action merging = GoodsManager::HeChengBaoZhu();
    main.Do(merging, [=, &main] {
        main.OpenMessageForm_duan(merging.gained->text, "合成结果");
        AudioManager::PlayYinXiao(YinXiao::打造);
        ReloadBag(main);
    });
}

void CombineSwords(Panel_Main& main, const Ref<Goods>& gObj) {
    const Action smelting = GoodsManager::HeChengShenJian(*gObj, *GoodsManager::FindShenJian_ling());
    DoInTwoSeconds(main, "正在合成神剑", [=, &main] {
        main.Do(smelting, [=, &main] {
            AudioManager::PlayYinXiao(YinXiao::打造);
            main.PlayGoodsTiaoDong(smelting.gained->goods);
            ReloadBag(main);
        });
    });
}

void BlowHorn(Panel_Main& main, const Ref<Goods>& gObj) { main.UsingShenYuanHaoJiao(gObj->GId); }

// --- Treasure ---

void OpenCangBaoTu(Panel_Main& main, const Ref<Goods>&) { main.Open<Panel_CangBaoTuList>().LoadCangBaoTuList(); }
template <int count>
void OpenChests(Panel_Main& main, const Ref<Goods>& gObj) {
    main.DoKaiBaoXiang(gObj->GId, count);
}
template <int count>
bool HasAtLeast(const Goods& gObj) {
    return gObj.GCount >= count;
}

// --- What takes the party elsewhere ---

void OpenChuanSong(Panel_Main& main, const Ref<Goods>&) { main.Open<Panel_Map_ChuanSong>().LoadMapChuanSong(); }
void OpenChaoJiLuShi(Panel_Main& main, const Ref<Goods>&) { main.Open<Panel_ChaoJiLuShi>().LoadChaoJiLuShi(); }

void TakeApart(Panel_Main& main, const Ref<Goods>& gObj) { main.Open<Panel_Goods_FenJie>().LoadGoodsFenJie(gObj); }
void OpenMoShuXiang(Panel_Main& main, const Ref<Goods>&) { main.Open<Panel_MoShuXiang>().LoadMoShuXiang(); }

void PlaceRobot(Panel_Main& main, const Ref<Goods>& gObj) { main.DoUseFanMaiJiQiRen(gObj); }

constexpr GoodsShiYong kAll[] = {
    {&Goods::GName_base, "生命契约", "兑换随从", "<color=blue>兑换随从</color>", HireCompanion},
    {&Goods::GName, "深渊号角", "吹响号角", "<color=blue>吹响号角</color>", BlowHorn, true},
    {&Goods::GName, "炉石", "使用炉石", "<color=blue>传 送</color>", OpenChuanSong, true},
    {&Goods::GName, "界树节杖", "使用炉石", "<color=blue>传 送</color>", OpenChuanSong},
    {&Goods::GName, "超级炉石", "超级传送", "<color=blue>超级传送</color>", OpenChaoJiLuShi, true, true},
    {&Goods::GName, "贩卖机器人", "使用贩卖机器人", "<color=#A23400>使 用</color>", PlaceRobot, true, true},
    {&Goods::GName, "咚克的魔术箱T200型", "使用魔术箱", "<color=#A23400>使 用</color>", OpenMoShuXiang, true},
    {&Goods::GName, "语言书籍", "学习语言", "<color=blue>学习语言</color>", LearnLanguage},
    {&Goods::GName_base, "骑术书籍", "学习骑术", "<color=blue>学习骑术</color>", LearnRiding},
    {&Goods::GName_base, "军团驻地许可", "创建驻地", "<color=blue>创建驻地</color>", FoundBase},
    {&Goods::GName, "职业之书", "使用职业之书", "<color=blue>学习技能</color>", LearnProfession},
    {&Goods::GName, "状态转换器", "使用状态转换器", "<color=blue>使 用</color>", ConvertForm},
    {&Goods::GName, HeroManager::kRongHeJi, "使用不稳定的融合药剂", "<color=#A23400>使 用</color>", FuseHeroes},
    {&Goods::GName, HeroManager::kYuYanBaoZhu, "使用预言宝珠", "<color=blue>使 用</color>", Foresee},
    {&Goods::GName, HeroManager::kYaoJi_moXing, HeroManager::kYaoJi_moXing, "<color=#A23400>使 用</color>",
     FuseUndead<Panel_RongHeWangLing>},
    {&Goods::GName, HeroManager::kYaoJi_beiDong, HeroManager::kYaoJi_beiDong, "<color=#A23400>使 用</color>",
     FuseUndead<Panel_RongHeWangLing103>},
    {&Goods::GName, HeroManager::kYinHunTang, "使用引魂汤", "<color=blue>使 用</color>", DrinkBroth},
    {&Goods::GName_base, "任务卷轴", "接受任务", "<color=blue>接受任务</color>", TakeWork},
    {&Goods::GName, "没写地址的信", "开启任务", "<color=blue>开启任务</color>", BeginRing},
    {&Goods::GName_base, "配方", "学习配方", "<color=blue>学习配方</color>", LearnRecipe},
    {&Goods::GName, "梦境卡牌之一", "合成预言宝珠", "<color=blue>合 成</color>", CombineCards},
    {&Goods::GName, "梦境卡牌之二", "合成预言宝珠", "<color=blue>合 成</color>", CombineCards},
    {&Goods::GName, "梦境卡牌之三", "合成预言宝珠", "<color=blue>合 成</color>", CombineCards},
    {&Goods::GName, "梦境卡牌之四", "合成预言宝珠", "<color=blue>合 成</color>", CombineCards},
    {&Goods::GName, GoodsManager::kShenJian, "合成神剑", "<color=#6F00D2>合成神剑</color>", CombineSwords, false, false,
     [](const Goods&) { return GoodsManager::FindShenJian_ling() != nullptr; }},
    {&Goods::GName, "藏宝图", "打开藏宝图", "<color=blue>打 开</color>", OpenCangBaoTu, false, true},
    {&Goods::GName, "符文铜棒", "分解装备", "<color=blue>分解装备</color>", TakeApart, true},
    {&Goods::GName, "符文银棒", "分解装备", "<color=blue>分解装备</color>", TakeApart, true},
    {&Goods::GName, "符文金棒", "分解装备", "<color=blue>分解装备</color>", TakeApart, true},
    {&Goods::GName, "符文真银棒", "分解装备", "<color=blue>分解装备</color>", TakeApart, true},
    {&Goods::GName, "符文奥金棒", "分解装备", "<color=blue>分解装备</color>", TakeApart, true},
    {nullptr, GoodsType::宝箱, "打开宝箱", "<color=blue>打开宝箱</color>", OpenChests<1>},
    {nullptr, GoodsType::宝箱, "打开宝箱10", "<color=blue>10连开</color>", OpenChests<10>, false, false,
     HasAtLeast<10>},
    {nullptr, GoodsType::宝箱, "打开宝箱100", "<color=blue>100连开</color>", OpenChests<100>, false, false,
     HasAtLeast<100>},
};

}  // namespace

std::vector<const GoodsShiYong*> GoodsShiYong::FindAll(const Goods& gObj) {
    std::vector<const GoodsShiYong*> uses;
    for (const GoodsShiYong& each : kAll)
        if ((each.field ? gObj.*each.field : gObj.GObj_base->GType) == each.name && (!each.can || each.can(gObj)))
            uses.push_back(&each);
    return uses;
}

const GoodsShiYong* GoodsShiYong::Find(const Goods& gObj, std::string_view key) {
    for (const GoodsShiYong* use : FindAll(gObj))
        if (use->key == key) return use;
    return nullptr;
}
