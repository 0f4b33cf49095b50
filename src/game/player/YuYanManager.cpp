#include "game/player/YuYanManager.h"

#include <algorithm>
#include <functional>
#include <map>

#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "model/Goods.h"
#include "model/YuYan.h"

namespace {

constexpr int kUnderstood = 1000;

Ref<YuYan> Find(std::string_view hSortName) { return currCunDang.list_yuyan.Find(&YuYan::HSortName, hSortName); }

Ref<YuYan> FindOrBegin(std::string_view hSortName) {
    auto found = Find(hSortName);
    if (!found) currCunDang.list_yuyan.push_back(found = New<YuYan>({.HSortName = hSortName}));
    return found;
}

}  // namespace

int YuYanManager::GetYuYanValue(std::string_view hSortName) {
    const auto found = Find(hSortName);
    return found ? found->HYuYanValue : 0;
}
bool YuYanManager::CheckYuYanIsJiHuo(std::string_view hSortName) {
    const auto found = Find(hSortName);
    return found && found->HIsJiHuo == 1;
}

void YuYanManager::AddYuYanValue(std::string_view hSortName, int addVal) {
    const auto language = FindOrBegin(hSortName);
    if (language->HIsJiHuo == 1) {
        language->HYuYanValue = std::clamp(language->HYuYanValue + addVal, 0, kFluent);
    } else if ((language->HYuYuanLingWu += addVal) >= kUnderstood) {
        language->HIsJiHuo = 1;
        language->HYuYanValue = 0;
        language->HYuYuanLingWu = kUnderstood;
    }
    Change<&CunDang::list_yuyan>();
}

void YuYanManager::AddYuYanValue_more(const OrderedMap<int>& values) {
    for (const auto& [race, value] : values) AddYuYanValue(race, value);
}

void YuYanManager::CreateChuShiYuYan(std::string_view hSort_zhujue, std::string_view currZhenYing) {
    const bool isLianMeng = currZhenYing == "联盟";
    using namespace ZhongZu;
    const List<Text> races =
        isLianMeng ? List<Text>{人类, 侏儒, 矮人, 暗夜精灵, 野兽} : List<Text>{兽人, 巨魔, 牛头人, 被遗忘者, 野兽};
    for (const Text& race : races) {
        const auto language = FindOrBegin(race);
        language->HIsJiHuo = 1;  // also one that an earlier character had only half learned
        language->HYuYanValue = std::max(language->HYuYanValue, race == hSort_zhujue ? 1000 : 400);
    }
    Change<&CunDang::list_yuyan>();
}

void YuYanManager::JiHuoYuYanByXueXi(std::string_view hSortName) {
    const auto language = FindOrBegin(hSortName);
    language->HIsJiHuo = 1;
    language->HYuYanValue += 100;
    Change<&CunDang::list_yuyan>();
}

Action YuYanManager::XueXi(const Goods& book) {
    const Text race = book.GFuJiaMsg;
    return {.pieces = {{book.GId, 1}},
            .refusal = [=] { return CheckYuYanIsJiHuo(race) ? Str("已经掌握", race, "语") : ""; },
            .act = [=] { JiHuoYuYanByXueXi(race); }};
}
