#include "catalogues/Goods_BaseManager.h"

#include <algorithm>
#include <array>

#include "catalogues/Table.h"
#include "core/MyTool.h"
#include "model/Goods.h"
#include "model/ZhiYe.h"

namespace {

struct Template : Goods_Base {
    bool unlisted = false;  // found by its name alone: no list and no random pick holds it
};
using Attribute = ZhuangBeiShuXingModel;
struct Prefix : ZhuangBeiQianZhui {
    std::string_view goesWith;
};

const Table<Template> goods(
    "goods", {Key<&Template::GName_Base, Template>("name"),
              Choice<&Template::GSort, Template>("sort", "武器|副手|防具|饰品|马匹|材料|制品|杂物|特殊"),
              Choice<&Template::GType, Template>("type",
                                                 "剑|匕首|斧|锤|长柄|弓|法杖|拳套|盾|魔杖|圣契|神像|短刃|箭袋|魔典|"
                                                 "布甲|皮甲|锁甲|板甲|草药|矿物|毛皮|布匹|食材|鱼货|附魔|"
                                                 "宝石|食物|药水|药剂|药品|卷轴|包裹|绷带|工程|宝箱|其它"),
              Number<&Template::GLevel, Template>("level", 0, 60), Number<&Template::GJiaZhi, Template>("value", 0),
              Number<&Template::GPinZhi, Template>("quality", 1, 6),
              Number<&Template::GCanDieJia, Template>("stacks", 0, 1), Col<&Template::GImg_No, Template>("icon"),
              Col<&Template::GDesc, Template>("desc"), Col<&Template::unlisted>("unlisted")});

const Table<Attribute> attributes("attributes",
                                  {Key<&Attribute::SName>("name"), Number<&Attribute::SValue_base>("value", 1),
                                   Number<&Attribute::SValue_level_add>("perLevel", 0),
                                   Number<&Attribute::SValue_pinjie_add>("perQuality", 0),
                                   Col<&Attribute::SXianDing>("only"), Number<&Attribute::SLevel_min>("level", 0, 60)});

const Table<Prefix> prefixes("prefixes", {Key<&Prefix::CName, Prefix>("name"),
                                          Choice<&Prefix::CType, Prefix>("type", "属性前缀|词条前缀"),
                                          Names<&Prefix::CCiTiao_BiXuan, Prefix>("must", "attributes|passives"),
                                          Names<&Prefix::CCiTiaoStr, Prefix>("favours", "attributes|passives"),
                                          Col<&Prefix::CXianDing, Prefix>("only"),
                                          Names<&Prefix::goesWith>("goesWith", "prefixes")});

// "冰伤168 血量+200 暗伤=神圣伤": set to 168, raised by 200, taken from another, which is gone then.
bool SetShuXingStr(void* row, std::string_view text) {
    for (const Text& each : MyTool::GetStringListByStr(text, false, ' ')) {
        const std::string_view entry = each;
        const size_t mark = std::min(entry.find_first_of("=+0123456789"), entry.size());
        const auto* shuXing = shuxing::Find(entry.substr(0, mark));
        if (!shuXing || !shuXing->field) return false;
        ZhuangBeiTeShu::ShuXing change = {shuXing->field};
        if (entry.substr(mark).starts_with('=')) {
            const auto* source = shuxing::Find(entry.substr(mark + 1));
            if (!source || !source->field) return false;
            change.source = source->field;
        } else {
            change.isAdded = entry.substr(mark).starts_with('+');
            if (!table_detail::Parse(entry.substr(mark + change.isAdded), change.value)) return false;
        }
        static_cast<ZhuangBeiTeShu*>(row)->shuXingStr.push_back(change);
    }
    return true;
}

bool SetZhiYe(void* row, std::string_view text) {
    static_cast<ZhuangBeiTeShu*>(row)->zhiYe = text;
    return zhiye::Find(text);
}

using TeShu = ZhuangBeiTeShu;
const Table<TeShu> named("named_equipment", {Key<&TeShu::gName>("name"),
                                             Names<&TeShu::gName_base>("model", "goods"),
                                             Number<&TeShu::pinZhi>("quality", 2, 5),
                                             Names<&TeShu::ciZhui>("affixes", "passives"),
                                             Names<&TeShu::shuXing>("attributes", "attributes"),
                                             Col<&TeShu::isJiPin>("perfect"),
                                             Col<&TeShu::isByQiangDu>("grows"),
                                             {"only", SetZhiYe},
                                             Names<&TeShu::ciZhuiStr>("levels", "passives"),
                                             {"values", SetShuXingStr}});

constexpr std::array kEquipmentSorts = {"武器", "防具", "副手", "饰品"};

Ref<Goods_Base> Fresh(const Template* row) {
    if (!row) return nullptr;
    const auto fresh = New<Goods_Base>(*row);
    if (fresh->GImg_No.empty()) fresh->GImg_No = row->GName_Base;
    return fresh;
}
Ref<Attribute> Fresh(const Attribute* row) { return row ? New<Attribute>(*row) : nullptr; }

}  // namespace

Ref<Goods_Base> Goods_BaseManager::CreateGoodsBaseByName_base(std::string_view gName_base) {
    return Fresh(goods.Find(gName_base));
}

Goods_BaseManager::TemplateList Goods_BaseManager::CreateGoodsBaseListByTiaoJian(std::string_view gSort,
                                                                                 std::string_view gType) {
    auto list = TemplateList::Empty();
    for (const Template& row : goods.Rows())
        if (!row.unlisted && (gSort.empty() || row.GSort == gSort) && (gType.empty() || row.GType == gType))
            list.push_back(Fresh(&row));
    return list;
}

Ref<Goods_Base> Goods_BaseManager::CreateGoodsBaseObjForMaxLevel(std::string_view gSort, std::string_view gType,
                                                                 int maxLevel) {
    const Template* best = nullptr;
    for (const Template& row : goods.Rows())
        if (!row.unlisted && (gSort.empty() || row.GSort == gSort) && row.GType == gType && row.GLevel <= maxLevel &&
            (!best || row.GLevel > best->GLevel))
            best = &row;
    return Fresh(best);
}

Ref<Goods_Base> Goods_BaseManager::CreateGoodsBaseBySuiJi(std::string_view gSort, int level_min, int level_max) {
    std::vector<const Template*> fitting;
    for (const Template& row : goods.Rows()) {
        const bool isEquipment = std::ranges::count(kEquipmentSorts, std::string_view(row.GSort)) > 0;
        if (!row.unlisted && isEquipment && (gSort.empty() || row.GSort == gSort) &&
            (level_min < 1 || row.GLevel >= level_min) && (level_max < 1 || row.GLevel <= level_max))
            fitting.push_back(&row);
    }
    return Fresh(MyTool::RollOneFromList(fitting));
}

const ZhuangBeiTeShu* Goods_BaseManager::GetZhuangBeiTeShu(std::string_view gName) { return named.Find(gName); }
const std::vector<ZhuangBeiTeShu>& Goods_BaseManager::GetZhuangBeiTeShuAll() { return named.Rows(); }

List<Ref<Attribute>> Goods_BaseManager::CreateZhuangBeiShuXingModelListAll() {
    auto list = List<Ref<Attribute>>::Empty();
    for (const Attribute& row : attributes.Rows())
        if (!row.SName.ends_with("增强") && !row.SName.ends_with("抗性")) list.push_back(Fresh(&row));
    return list;
}

Ref<Attribute> Goods_BaseManager::CreateZhuangBeiShuXingModelByName(std::string_view sName) {
    return Fresh(attributes.Find(sName));
}

List<Ref<ZhuangBeiQianZhui>> Goods_BaseManager::CreateZhuangBeiQianZhuiModelListByType(std::string_view currType) {
    auto list = List<Ref<ZhuangBeiQianZhui>>::Empty();
    for (const Prefix& row : prefixes.Rows())
        if (row.CType == currType) list.push_back(New<ZhuangBeiQianZhui>(row));
    return list;
}

List<Text> Goods_BaseManager::CreateZhuangBeiQianZhuiModelNameListByQianZhuiName(std::string_view qianZhuiName) {
    const Prefix* row = prefixes.Find(qianZhuiName);
    return row ? MyTool::GetStringListByStr(row->goesWith) : List<Text>::Empty();
}
