#include "game/SlotLoading.h"

#include <algorithm>
#include <stdexcept>

#include "catalogues/Hero_BaseManager.h"
#include "core/CunDangManager.h"
#include "game/goods/GoodsManager.h"
#include "game/goods/GoodsPaiMaiManager.h"
#include "game/heroes/FireFangAnManager.h"
#include "game/heroes/HeroManager.h"
#include "game/heroes/Hero_ZhiYeXunZhangManager.h"
#include "game/heroes/LianXieModelManager.h"
#include "game/player/ChengJiuManager.h"
#include "game/player/DaoJiShiManager.h"
#include "game/player/UserManager.h"
#include "game/player/User_OtherManager.h"
#include "game/player/YouJianModelManager.h"
#include "game/player/YuYanManager.h"
#include "game/skills/SkillManager.h"
#include "game/skills/TaiTanZhiXinManager.h"
#include "game/skills/ZhenFaManager.h"
#include "game/works/WorkManager.h"
#include "game/world/GuanQiaManager.h"
#include "game/world/JingJiChangModelManager.h"
#include "game/world/JunTuanZhuDiManager.h"
#include "game/world/MapManager.h"
#include "game/world/ShiLiManager.h"
#include "game/world/TanSuoYiJiManager.h"

namespace {

template <auto read>
struct Reader;
template <class Manager, void (Manager::*read)()>
struct Reader<read> {
    static void Call() { (Manager::GetInstrance().*read)(); }
};

// In an order that matters: the player's record comes late, and some read by its side and region.
constexpr void (*kReaders[])() = {
    Reader<&UserManager::ReadUserSetList>::Call,
    Reader<&UserManager::ReadGoodsZhiDingList>::Call,
    Reader<&UserManager::ReadUserXiaoXiList>::Call,
    Reader<&HeroManager::ReadHeroSaveList>::Call,
    Reader<&HeroManager::ReadModelRongHeList>::Call,
    Reader<&HeroManager::ReadHeroZhuangBeiFangAnList>::Call,
    Reader<&HeroManager::ReadGuYongBingList>::Call,
    Reader<&HeroManager::ReadHeroXiYouList>::Call,
    Reader<&HeroManager::ReadNPCQinMiDuList>::Call,
    Reader<&HeroManager::ReadHeroTuJianList>::Call,
    Reader<&FireFangAnManager::ReadFireFangAnList>::Call,
    Reader<&SkillManager::ReadSkillZuZhuangList>::Call,
    Reader<&DaoJiShiManager::ReadDaoJiShiList>::Call,
    [] { GoodsManager::GetInstrance().ReadGoodsList(0); },
    [] { GoodsManager::GetInstrance().ReadGoodsList(1); },
    [] { GoodsManager::GetInstrance().ReadGoodsList(2); },
    Reader<&GoodsManager::ReadGoodsBaoShiList>::Call,
    Reader<&UserManager::ReadChuanSongJuanZhouList>::Call,
    Reader<&Hero_ZhiYeXunZhangManager::ReadHero_ZhiYeXunZhangList>::Call,
    Reader<&GoodsManager::ReadGoodsCiZhuiList>::Call,
    Reader<&WorkManager::ReadWorkList>::Call,
    Reader<&WorkManager::ReadWorkXuanShangList>::Call,
    Reader<&GuanQiaManager::ReadFuBenModelList>::Call,
    Reader<&YouJianModelManager::ReadYouJianModelList>::Call,
    Reader<&UserManager::ReadMessageList>::Call,
    Reader<&ZhenFaManager::ReadZhenFaList>::Call,
    Reader<&LianXieModelManager::ReadLianXieModelList>::Call,
    Reader<&TanSuoYiJiManager::ReadYiJiDiDianModelList>::Call,
    Reader<&ChengJiuManager::ReadChengJiuList>::Call,
    Reader<&User_OtherManager::ReadUser_OtherObj>::Call,
    Reader<&YuYanManager::ReadYuYanList>::Call,
    Reader<&ShiLiManager::ReadShiLiList>::Call,
    Reader<&TaiTanZhiXinManager::ReadTaiTanZhiXinFangAnObj>::Call,
    Reader<&HeroManager::ReadZuoQiPeiYangObj>::Call,
    Reader<&JingJiChangModelManager::ReadJingJiChangModelList>::Call,
    Reader<&JunTuanZhuDiManager::ReadJunTuanZhuDiObj>::Call,
    Reader<&UserManager::ReadCangBaoTuList>::Call,
    Reader<&HeroManager::ReadPaiQianList>::Call,
    Reader<&UserManager::ReadUserObj>::Call,
    Reader<&GoodsPaiMaiManager::ReadGoodsPaiMaiList>::Call,
    [] {
        if (currCunDang.currUserObj) TaiTanZhiXinManager::GetInstrance().ReadTaiTanZhiXinSuiPianList();
    },
    Reader<&UserManager::ReadFuLuSetModel>::Call,
    Reader<&UserManager::ReadAutoCaiJi>::Call,
    Reader<&UserManager::ReadSiWangLogList>::Call,
    Reader<&HeroManager::ReadModelJinHuaList>::Call,
    Reader<&HeroManager::ReadTouXiangHanHuaList>::Call,
    Reader<&SkillManager::ReadSkillZuHeList>::Call,
    [] {
        if (currCunDang.currUserObj) MapManager::GetInstrance().ReadQuYuMuBiaoList();
    },
};

// Heroes whose template is gone. Fused models are templates too: while their list is lost, nobody is sent away.
void ClearFeiQiHero() {
    if (CunDangManager::IsLost("list_HeroModel_ronghe") || CunDangManager::IsLost("list_HeroSave")) return;
    const auto heroes = currCunDang.list_HeroSave;  // a copy: removing one changes the roster
    for (const auto& hero : heroes)
        if (!Hero_BaseManager::GetInstrance().CreateHero_BaseByXiuZheng(hero->HName_base))
            HeroManager::GetInstrance().DelHeroSave(hero->HId);
}

// Goods that are worn by nobody any more come back into the bag.
void FreeGoodsOfLostHeroes() {
    if (CunDangManager::IsLost("list_HeroSave")) return;
    for (const auto& gObj : currCunDang.list_goods_baoguo)
        if (gObj->GPosition.size() > 10 && !HeroManager::GetInstrance().GetHeroSaveById(gObj->GPosition))
            gObj->GPosition = "0";
    GoodsManager::GetInstrance().SaveGoodsList(0);
}

void BringUpToDate() {
    const auto& user = currCunDang.currUserObj;
    if (!user || user->UGengXinJinDu >= 117) return;
    if (user->UGengXinJinDu < 100) ClearFeiQiHero();
    if (user->UGengXinJinDu < 103) FreeGoodsOfLostHeroes();
    user->UGengXinJinDu = 117;
    UserManager::GetInstrance().SaveUserObj();
}

}  // namespace

void ReadCunDangData(const std::string& cunDangName) {
    CunDangManager::Open(cunDangName);
    for (const auto read : kReaders) read();
    if (currCunDang.currUserObj && !HeroManager::GetInstrance().GetHeroSaveZhuJue())
        throw std::runtime_error("主角不在队伍名单里");
    BringUpToDate();
    ClearFeiQiHero();
    currCunDang.currBackColor = GetColorByValue(UserManager::GetInstrance().GetUserSetByKey_int("背景亮度"));
}

Color GetColorByValue(int value) {
    const int steps = std::max(0, std::min(value, 10) - 1);
    const float grey = std::clamp(float(steps) * -10.888889f + 255, 157.f, 255.f) / 255;
    return {grey, grey, grey};
}
