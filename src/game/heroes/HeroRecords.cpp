/*
 * Keeps the lists of the save that accompany the roster. Each is searched by a key, an HId, a
 * person's name, a model's name or a portrait number, and the records are shared by reference, so
 * a change to one that was found is a change to the save. Change is called for the list after an
 * edit. Equipment sets are made on demand, and the other records when they are first added or set.
 */
#include "game/heroes/HeroRecords.h"

#include <algorithm>

#include "catalogues/Hero_BaseManager.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/goods/GoodsCunChu.h"
#include "game/heroes/HeroRoster.h"
#include "model/Goods.h"
#include "model/HeroRelated.h"
#include "model/Hero_base.h"
#include "model/Hero_save.h"

// --- Equipment sets ---

Ref<ZhuangBeiFangAn> HeroManager::GetZhuangBeiFangAnByOrder(std::string_view hId, int currOrder) {
    for (const auto& set : currCunDang.list_HeroZhuangBeiFangAn)
        if (set->FOrder == currOrder && set->HId == hId) return set;
    return {};
}

List<Ref<ZhuangBeiFangAn>> HeroManager::GetZhuangBeiFangAnListByHId(std::string_view hId) {
    constexpr int kSets = 5;
    auto list = List<Ref<ZhuangBeiFangAn>>::Empty();
    for (const auto& set : currCunDang.list_HeroZhuangBeiFangAn)
        if (set->HId == hId) list.push_back(set);
    // With all five sets there, nothing is written and the call is a plain lookup.
    if (list.size() >= kSets) return list;

    // What the hero wears now becomes its first set.
    List<Text> worn;
    // GPosition holds the HId of whoever wears a piece. Only the identities are copied into the
    // set; the goods stay where they are.
    for (const auto& gObj : currCunDang.list_goods_baoguo)
        if (gObj->GPosition == hId) worn.push_back(gObj->GId);
    list.clear();
    for (int order = 1; order <= kSets; ++order) {
        list.push_back(New<ZhuangBeiFangAn>({
            .HId = Text(hId),
            .FOrder = order,
            .FName = Str("方案", order),
            .FZhuangBeiIds = order == 1 ? worn : List<Text>::Empty(),
        }));
        // The returned list and the save hold the same objects, so a name changed in one shows in
        // the other.
        currCunDang.list_HeroZhuangBeiFangAn.push_back(list.back());
    }
    Change<&CunDang::list_HeroZhuangBeiFangAn>();
    // The sets are made even if no hero is found under hId. If there is one, his order is put on
    // 1, as that is the set which holds what he wears.
    if (const auto hObj = GetHeroSaveById(hId)) {
        hObj->HZhuangBeiFangAnOrder = 1;
        Change<&CunDang::list_HeroSave>();
    }
    return list;
}

bool HeroManager::IsDressed(std::string_view hId) {
    return !GoodsManager::GetGoodsListByTiaoJian({.gPosition = hId}).empty();
}
// Looks through the stored goods themselves, where IsDressed goes through the filter of
// GoodsManager.
bool HeroManager::CheckIsChuanDaiZhuangBei(std::string_view hId) {
    return currCunDang.list_goods_baoguo.Contains(&Goods::GPosition, hId);
}

// The set must exist already, as orders 1 to 5 do after GetZhuangBeiFangAnListByHId has run for
// the hero.
void HeroManager::UpdateZhuangBeiFangAnName(std::string_view hId, int currOrder, std::string_view name_new) {
    GetZhuangBeiFangAnByOrder(hId, currOrder)->FName = name_new;
    Change<&CunDang::list_HeroZhuangBeiFangAn>();
}

// --- People called on, the bestiary, battle cries ---

Ref<NPCQinMiDuModel> HeroManager::GetNPCQinMiDuModel(std::string_view npcName) {
    return currCunDang.list_npcqinmidu.Find(&NPCQinMiDuModel::NPCName, npcName);
}

void HeroManager::AddNPCQinMiDuModel(std::string_view npcName, std::string_view npcImgNo, std::string_view npcPosition,
                                     int npcQinMiDu) {
    // Somebody already known keeps his closeness; calling on him again doesn't set it back to
    // npcQinMiDu.
    if (GetNPCQinMiDuModel(npcName)) return;
    Change<&CunDang::list_npcqinmidu>().push_back(New<NPCQinMiDuModel>(
        {.NPCName = npcName, .NPCQinMiDu = npcQinMiDu, .NPCPostion = npcPosition, .NPCImgNo = npcImgNo}));
}

void HeroManager::AddQinMiDu(std::string_view npcName, int addVal) {
    const auto known = GetNPCQinMiDuModel(npcName);
    // At the top even a negative addVal is ignored. Below it the sum is cut: 4990 + 20 gives 5000.
    if (!known || known->NPCQinMiDu >= kMostQinMiDu) return;
    known->NPCQinMiDu = std::min(known->NPCQinMiDu + addVal, kMostQinMiDu);
    Change<&CunDang::list_npcqinmidu>();
}

void HeroManager::AddTuJian(std::string_view modelName, std::string_view currPlace) {
    // A model has one entry, to which further places are added with a comma. A new entry takes its
    // HSort from the catalogue, so a model that can't be created there isn't entered.
    if (const auto known = currCunDang.list_tujian.Find(&HTuJianModel::MName, modelName)) {
        if (known->MPlaceStr.find(currPlace) != Text::npos) return;
        known->MPlaceStr += Str(",", currPlace);
        Change<&CunDang::list_tujian>();
    } else if (const auto model = Hero_BaseManager::CreateHero_BaseByXiuZheng(modelName)) {
        Change<&CunDang::list_tujian>().push_back(New<HTuJianModel>({model->HSort, modelName, currPlace}));
    }
}

Ref<TouXiangHanHua> HeroManager::GetTouXiangHanHuaByImgNo(std::string_view imgNo) {
    return currCunDang.list_touxianghanhua.Find(&TouXiangHanHua::ImgNo, imgNo);
}

void HeroManager::SetTouXiangHanHua(std::string_view imgNo, std::string_view hanhua_jisha,
                                    std::string_view hanhua_siwang, std::string_view hanhua_chuchang) {
    // Finds the portrait's record or adds an empty one, then overwrites all three cries. An empty
    // argument therefore clears the cry that was there.
    auto hanHua = GetTouXiangHanHuaByImgNo(imgNo);
    if (!hanHua) {
        hanHua = New<TouXiangHanHua>({.ImgNo = Text(imgNo)});
        currCunDang.list_touxianghanhua.push_back(hanHua);
    }
    hanHua->HanHua_jisha = hanhua_jisha;
    hanHua->HanHua_siwang = hanhua_siwang;
    hanHua->HanHua_chuzhan = hanhua_chuchang;
    Change<&CunDang::list_touxianghanhua>();
}
