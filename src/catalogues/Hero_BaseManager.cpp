#include "catalogues/Hero_BaseManager.h"

#include <algorithm>
#include <map>
#include <sstream>

#include "catalogues/Table.h"
#include "core/CunDang.h"
#include "core/MyTool.h"
#include "engine/Log.h"
#include "model/HeroRelated.h"
#include "model/Hero_base.h"
#include "model/ShuXing.h"

namespace {

using Base = Hero_base;
using Block = HShuXing;

using ZiZhi = HeroNo::ZiZhi;

// "生命 法力 攻击 防御": "1.1 1 1.2 0.9"
bool Read(std::string_view text, ZiZhi& ziZhi) {
    std::istringstream numbers{std::string(text)};
    for (float& each : ziZhi) numbers >> each;
    return numbers && (numbers >> std::ws).eof();
}

struct Row : Base {
    Block block;
    ZiZhi ziZhi = {1, 1, 1, 1};
    bool isLeader = false;  // half as strong again as its numbers say
};

// "血量106": the attribute's name and its value.
bool ReadShuXing(std::string_view text, Block& block) {
    const size_t digits = std::min(text.find_first_of("0123456789"), text.size());
    const std::string_view name = text.substr(0, digits), number = text.substr(digits);
    const auto* shuXing = shuxing::Find(name);
    if (!shuXing) return false;
    return shuXing->field ? table_detail::Parse(number, block.*shuXing->field)
                          : table_detail::Parse(number, block.HSuDu);
}

bool SetBlock(void* row, std::string_view text) {
    for (const Text& each : MyTool::GetStringListByStr(text, false, ' '))
        if (!ReadShuXing(each, static_cast<Row*>(row)->block)) return false;
    return true;
}

const Table<Row> heroes(
    "heroes",
    {
        Key<&Base::HName_model, Row>("name"),
        Col<&Base::HSort, Row>("race"),
        Col<&Base::HZhiYe, Row>("profession"),
        Col<&Base::HXueMai, Row>("bloodline"),
        Col<&Base::HZhanWei, Row>("row"),  // 1 in front, 4 at the back
        Col<&Base::HLingDaoLi, Row>("leadership"),
        {"attributes", SetBlock},
        {"aptitudes", [](void* row, std::string_view text) { return Read(text, static_cast<Row*>(row)->ziZhi); }},
        Names<&Base::HSkill_ZhuDongStr, Row>("active", "active"),
        Names<&Base::HSkill_BeiDoneStr, Row>("passive", "passives"),
        Names<&Base::HSkill_JunTuanStr, Row>("legion", "legion"),
        Col<&Base::HImg_face, Row>("face"),
        Names<&Base::HDiaoLuo, Row>("drops", "goods"),
        Col<&Base::HCanBoPi, Row>("skin"),
        Col<&Row::isLeader>("leader"),
    });

struct Variant {
    std::string_view name, model, zhiYe;
    float ziZhi = 1;
    std::string_view zhuDongStr;  // empty: the model's stay
    std::string_view img_face;    // empty: as the model that it comes from
};
const Table<Variant> variants("variants", {
                                              Key<&Variant::name>("name"),
                                              Names<&Variant::model>("model", "heroes"),
                                              Col<&Variant::zhiYe>("profession"),
                                              Col<&Variant::ziZhi>("aptitude"),
                                              Names<&Variant::zhuDongStr>("active", "active"),
                                              Col<&Variant::img_face>("face"),
                                          });

const Table<HeroNo> companions(
    "companions",
    {
        Key<&HeroNo::no>("no"),
        Col<&HeroNo::also>("also"),
        Names<&HeroNo::model>("model", "heroes|variants"),
        Col<&HeroNo::name>("name"),
        {"aptitudes", [](void* row, std::string_view text) { return Read(text, static_cast<HeroNo*>(row)->ziZhi); }},
        {"joined",
         [](void* row, std::string_view text) { return Read(text, static_cast<HeroNo*>(row)->ziZhi_ruDui.emplace()); }},
        Col<&HeroNo::pinJie>("rank"),
        Col<&HeroNo::level>("level"),
        Col<&HeroNo::xueMai>("bloodline"),
        Col<&HeroNo::img_face>("face"),
        Names<&HeroNo::zhuDongStr>("active", "active"),
        Names<&HeroNo::beiDongStr>("passive", "passives"),
        Names<&HeroNo::junTuanStr>("legion", "legion"),
    });

const NameLists people("people", "");

struct Intro {
    std::string_view name, text;
};
const Table<Intro> intros("intros", {Key<&Intro::name>("name"), Col<&Intro::text>("text")});

// What the player has earned for a model serves all that is made from it. No template gains a school of attack by it.
void AddJinHua(Base& hObj) {
    const auto found = currCunDang.list_model_jinhua.Find(&ModelJinHua::HName_base, hObj.HName_model_chushi);
    if (!found) return;
    const ModelJinHua& jinHua = *found;
    hObj.HZiZhi_xue_max += jinHua.HZiZhi_xue;
    hObj.HZiZhi_gong_max += jinHua.HZiZhi_gong;
    hObj.HZiZhi_fang_max += jinHua.HZiZhi_fang;

    Block& block = *hObj.HShuXingObj;
    block.HXue += jinHua.HXue_base_add;
    block.HHuJia += jinHua.HHuJia_base_add;
    for (const shuxing::Field kangXing : shuxing::kKangXing) block.*kangXing += jinHua.HFang_base_add;
    for (const shuxing::Field gong : shuxing::kGong)
        if (block.*gong > 0) block.*gong += jinHua.HGong_base_add;
}

// A model that the player has fused; the save keeps it.
Ref<Base> GetHeroBaseObjByModelName(std::string_view name) {
    for (const auto& saved : currCunDang.list_HeroModel_ronghe)
        if (saved->HName_model == name) {
            const auto copy = MyTool::CloneObj(saved);
            copy->HShuXingObj = MyTool::CloneObj(saved->HShuXingObj);
            return copy;
        }
    return nullptr;
}

Ref<Base> CreateHero_baseByName(std::string_view hName_base) {
    const Row* row = heroes.Find(hName_base);
    if (!row) return GetHeroBaseObjByModelName(hName_base);
    auto hObj = New<Base>(*row);
    if (hObj->HImg_face.empty()) hObj->HImg_face = hName_base;  // a portrait is known by its model's name too
    hObj->HShuXingObj = New(row->block);
    if (row->isLeader) Hero_BaseManager::SetHero_base_shuxingjiacheng(*hObj, 1.5f);
    const auto& [xue, fa, gong, fang] = row->ziZhi;
    Hero_BaseManager::SetHeroChuShiMaxZiZhi(*hObj, xue, fa, gong, fang);
    return hObj;
}

}  // namespace

Ref<Base> Hero_BaseManager::CreateHero_BaseByXiuZheng(std::string_view hName_base) {
    const Variant* variant = variants.Find(hName_base);
    const std::string_view model = variant ? variant->model : hName_base;
    Ref<Base> hObj = CreateHero_baseByName(model);
    if (!hObj) {
        Log::Error(Str("根据怪物模型名称《", hName_base, "》创建基础对象失败！"));
        return nullptr;
    }
    if (variant) {
        XiuZhengHeroObjBaseByZhiYue(*hObj, variant->zhiYe, variant->ziZhi);
        if (!variant->zhuDongStr.empty()) hObj->HSkill_ZhuDongStr = variant->zhuDongStr;
        if (!variant->img_face.empty()) hObj->HImg_face = variant->img_face;
    }
    hObj->HName_model = hName_base;
    hObj->HName_model_chushi = model;
    AddJinHua(*hObj);
    return hObj;
}

bool Hero_BaseManager::HasModel(std::string_view hName_base) {
    return variants.Has(hName_base) || heroes.Has(hName_base) ||
           currCunDang.list_HeroModel_ronghe.Contains(&Hero_base::HName_model, hName_base);
}

const HeroNo* Hero_BaseManager::GetHeroNo(std::string_view currNo) {
    static const auto others = [] {
        std::map<Text, const HeroNo*, std::less<>> others;
        for (const HeroNo& row : companions.Rows())
            for (const Text& no : MyTool::GetStringListByStr(row.also)) others[no] = &row;
        return others;
    }();
    if (const HeroNo* row = companions.Find(currNo)) return row;
    const auto found = others.find(currNo);
    return found == others.end() ? nullptr : found->second;
}

std::string_view Hero_BaseManager::GetModelByImgFace(std::string_view img_face) {
    if (img_face.empty()) return {};
    for (const Row& row : heroes.Rows())
        if (row.HImg_face == img_face) return row.HName_model;
    for (const Variant& variant : variants.Rows())
        if (variant.img_face == img_face) return variant.name;
    return {};
}

std::string Hero_BaseManager::GenerateRandomChineseName() {
    std::string name;
    for (const char* part : {"姓", "中", "末"}) name += MyTool::RollOneFromList(people.Get(part));
    return name;
}

std::string_view Hero_BaseManager::GetJieShao(std::string_view name) {
    const Intro* intro = intros.Find(name);
    return intro ? intro->text : std::string_view();
}
