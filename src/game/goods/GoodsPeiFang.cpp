#include "game/goods/GoodsPeiFang.h"

#include "catalogues/PeiFangCatalogue.h"
#include "core/CunDangManager.h"
#include "model/Goods.h"
#include "model/User.h"

List<Ref<PeiFangModel>> GoodsManager::GetPeiFangListByTiaoJian(std::string_view currType) {
    auto learned = List<Ref<PeiFangModel>>::Empty();
    if (!currCunDang.currUserOtherObj) return learned;
    for (const Text& name : currCunDang.currUserOtherObj->PeiFangList)
        if (const auto recipe = PeiFangCatalogue::CreatePeiFangModelObjByName(name);
            recipe && recipe->PType == currType)
            learned.push_back(recipe);
    return learned;
}
