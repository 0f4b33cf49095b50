#include "game/world/QiJuManager.h"

#include <algorithm>

#include "catalogues/Goods_BaseManager.h"
#include "catalogues/GuanQiaCatalogue.h"
#include "catalogues/Hero_BaseManager.h"
#include "catalogues/PlayerTables.h"
#include "catalogues/Skill_BaseManager.h"
#include "core/CunDang.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/goods/GoodsNames.h"
#include "game/goods/GoodsTeShu.h"
#include "game/heroes/HeroBuild.h"
#include "game/skills/SkillNames.h"
#include "game/skills/SkillStrings.h"
#include "game/world/MapManager.h"
#include "model/Goods.h"
#include "model/GuaiWu.h"
#include "model/GuanQia.h"
#include "model/Hero.h"
#include "model/Hero_base.h"
#include "model/QiJuModel.h"
#include "model/ShuXing.h"
#include "model/Skill.h"

namespace {

constexpr int kStages = 10, kCoins = 6, kPrice = 3, kOffered = 4;
constexpr int kSkillLevel = 10, kHeroLevel = 60;
constexpr std::string_view kFollower = "随从", kPiece = "装备", kSpell = "法术", kRelic = "遗迹", kBeiDong = "被动_";

QiJuModel& Run() { return *currCunDang.currTanSuoQiJuObj; }

Ref<CarModel> Card(std::string_view sort, std::string_view name, int from = 0) {
    return New<CarModel>(
        {.KId = MyTool::CreateGuid(), .KSort = sort, .KName = name, .KHuaFei = kPrice, .KIndex_begin = from});
}

// What was won for it on the board. These attributes aren't to be had there.
void AddWon(HShuXing& block, const HShuXing& won) {
    constexpr std::string_view kNever[] = {"自然伤", "奥伤", "暗伤",     "神圣伤",    "自然抗",
                                           "奥抗",   "暗抗", "移动速度", "法穿百分比"};
    for (const auto& each : shuxing::kAll) {
        if (std::ranges::find(kNever, each.name) != std::end(kNever) || each.In(won) <= 0) continue;
        if (each.field) block.*each.field += won.*each.field;
        else block.HSuDu += won.HSuDu;
    }
}

}  // namespace

void QiJuManager::CreateQiJuObj() {
    currCunDang.currTanSuoQiJuObj =
        New<QiJuModel>({.QIndex_max = kStages, .QXianDingZhongZu = "野兽,人族,妖族", .QMoney = kCoins});
}

bool QiJuManager::AddMoney(int addVal) {
    if (Run().QMoney + addVal < 0) return false;
    Run().QMoney += addVal;
    return true;
}

// --- Cards ---

QiJuManager::CardList QiJuManager::GetCarModelListCurr() {
    auto cards = CardList::Empty();
    for (const auto& hero : GetHeroModelLIstByCurrIndex(Run().QIndex, Run().QXianDingZhongZu, kOffered))
        cards.push_back(Card(kFollower, hero->HName));
    return cards;
}

QiJuManager::CardList QiJuManager::CreateCarModelListAllForGoods() {
    constexpr size_t kCards = 88, kPerStage = 5;
    auto cards = CardList::Empty();
    for (const auto& piece : Goods_BaseManager::GetZhuangBeiTeShuAll()) {
        if (cards.size() == kCards) break;
        cards.push_back(Card(kPiece, piece.gName, int(cards.size() / kPerStage)));
    }
    return cards;
}

QiJuManager::CardList QiJuManager::CreateCarModelListAllForSkill() {
    auto cards = CardList::Empty();
    for (const std::string_view sType : {SkillType::加成, SkillType::战斗, SkillType::光环})
        for (const auto& skill : Skill_BaseManager::CreateSkill_BeiDongListBySType(sType, kSkillLevel))
            cards.push_back(Card(kSpell, Str(kBeiDong, skill->SName)));
    return cards;
}

std::string QiJuManager::GetCardModelShowName(const CarModel& card) {
    if (card.KSort == kFollower) return Tinted(MyTool::GetColorByPinZhi(1), card.KName);
    if (card.KSort == kSpell) return Magenta(card.KName);
    if (card.KSort == kRelic) return Pink(card.KName);
    const auto piece =
        card.KSort == kPiece ? GoodsManager::CreateZhuangBeiByGName_special(card.KName, 1, 0, 0) : nullptr;
    return piece ? GoodsManager::GetGoodsShowName(*piece) : "";
}

std::string QiJuManager::GetCardModelXiaoGuo(const CarModel& card) {
    const std::string_view name = card.KName;
    if (card.KSort != kSpell || !name.starts_with(kBeiDong)) return "";
    const auto skill = Skill_BaseManager::CreateSkill_BeiDongByName(name.substr(kBeiDong.size()), kSkillLevel);
    return skill ? SkillManager::GetSkill_SkillBeiDongShowName(*skill, true) : "";
}

// --- Followers ---

QiJuManager::HeroModelList QiJuManager::CreateHeroModelListAll() {
    auto models = HeroModelList::Empty();
    for (const auto& row : tables::boardHeroes.Rows()) models.push_back(CreateHeroModelByName(row.name));
    return models;
}

Ref<HeroModel> QiJuManager::CreateHeroModelByName(std::string_view name) {
    const BoardHeroRow* row = tables::boardHeroes.Find(name);
    if (!row) return {};
    const auto base = Hero_BaseManager::CreateHero_BaseByXiuZheng(row->model);
    const auto skills = [](const Text& ofModel) {
        return SkillManager::GetSkillStrByBaseSkillStr(ofModel, kSkillLevel);
    };
    return New<HeroModel>({.HId = MyTool::CreateGuid(),
                           .HName = name,
                           .HName_model = row->model,
                           .HPinJie = 1,
                           .HXueMai = row->blood,
                           .HSkill_zhudong = skills(base->HSkill_ZhuDongStr),
                           .HSkill_beidong = skills(base->HSkill_BeiDoneStr),
                           .HSkill_juntuan = skills(base->HSkill_JunTuanStr),
                           .HGuanQiaIndex = row->from});
}

QiJuManager::HeroModelList QiJuManager::GetHeroModelLIstByCurrIndex(int currIndex, std::string_view zhongZuStr,
                                                                    int getCount) {
    auto models = CreateHeroModelListAll();
    std::erase_if(models, [=](const auto& model) {
        const auto base = Hero_BaseManager::CreateHero_BaseByXiuZheng(model->HName_model);
        const int late = currIndex - model->HGuanQiaIndex;
        return late < 0 || zhongZuStr.find(base->HSort) == zhongZuStr.npos || !MyTool::Rolls(100 - 10 * late);
    });
    return MyTool::RollDianFromList(models, getCount);
}

Ref<Hero> QiJuManager::CreateHeroObjByHeroModel(const HeroModel& heroModel, bool hasJiaCheng) {
    const auto base = Hero_BaseManager::CreateHero_BaseByXiuZheng(heroModel.HName_model);
    if (!base) return {};
    base->HXueMai = heroModel.HXueMai;
    base->HSkill_ZhuDongStr = heroModel.HSkill_zhudong;
    base->HSkill_BeiDoneStr = heroModel.HSkill_beidong;
    base->HSkill_JunTuanStr = heroModel.HSkill_juntuan;

    if (const auto* won = hasJiaCheng ? Run().QHeroBeiDongList.Find(heroModel.HId) : nullptr)
        for (const Text& name : *won)
            if (Text& skills = base->HSkill_BeiDoneStr; skills.find(name) == Text::npos)
                skills += Str(skills.empty() ? "#" : ",#", name, "_", kSkillLevel);

    const auto hero = HeroManager::CreateHeroObjByHeroBase({
        .hObj_base = base,
        .hName = heroModel.HName,
        .hPinJie = heroModel.HPinJie,
        .hLevel = kHeroLevel,
        .hId_save = heroModel.HId,
        .list_zhuangBei = hasJiaCheng ? Run().QHeroGoodsList.Find(heroModel.HId) : nullptr,
    });
    if (const auto* won = hasJiaCheng ? Run().QHeroShuXing.Find(heroModel.HId) : nullptr)
        AddWon(*hero->HShuXingObj_EWai, **won);
    hero->HPrecent_xue = hero->HPrecent_lan = 100;
    hero->HRowNum = heroModel.HRowNum;
    hero->HColNum = heroModel.HColNum;
    return hero;
}

// --- The boss ---

Ref<GuanQia> QiJuManager::CreateGuanQiaByBOSS() {
    constexpr const char* kDungeons[] = {"地窖下的地窖", "最深的一炉", "红牙斗场", "鼓膛",
                                         "搁浅税船",     "脊骨长廊",   "死信库",   "钟绳井",
                                         "竹楼九十九层", "大灶煤道",   "万芯蜡山", "大灶上层"};
    constexpr int kHarder = 30, kMostLevel = 63;
    const size_t at = std::min(size_t(Run().QIndex / 2), std::size(kDungeons) - 1);
    const auto dungeon = GuanQiaCatalogue::CreateGuanQiaByName(kDungeons[at], 0);
    List<Ref<HeroFenBuModel>> bosses;
    for (const auto& wave : dungeon->GRecordList)
        for (const auto& enemy : wave->RGuaiWuFenBuList)
            if (enemy->HGuaiWuType == GuaiWu::强敌) bosses.push_back(enemy);
    const auto boss = MyTool::RollOneFromList(bosses);
    boss->HLevel = std::min(boss->HLevel + kHarder, kMostLevel);
    boss->HGaiLv = 0;
    return New<GuanQia>({
        .GId = MyTool::CreateGuid(),
        .GType = GuanQiaType::棋局,
        .GQuYuName = MapManager::Here(),
        .GName = "挑战BOSS",
        .GLevel = dungeon->GLevel,
        .GNanDu = dungeon->GNanDu,
        .GRecordList = {New<GuanQiaRecordModel>({.ROrder = 1, .RGuaiWuFenBuList = {boss}})},
        .GuanQiaDiaoLuoList = List<Ref<DiaoLuoModel>>::Empty(),
    });
}
