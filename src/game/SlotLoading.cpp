#include "game/SlotLoading.h"

#include <algorithm>
#include <stdexcept>

#include "catalogues/Hero_BaseManager.h"
#include "catalogues/Map_BaseManager.h"
#include "core/CunDangManager.h"
#include "core/Lookup.h"
#include "core/MyTool.h"
#include "engine/Log.h"
#include "game/SlotRenewal.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsPaiMaiManager.h"
#include "game/heroes/FireFangAnManager.h"
#include "game/heroes/HeroMoXing.h"
#include "game/heroes/HeroPaiQian.h"
#include "game/heroes/HeroRoster.h"
#include "game/heroes/LianXieModelManager.h"
#include "game/player/ChengJiuManager.h"
#include "game/player/DaoJiShiManager.h"
#include "game/player/UserFuLu.h"
#include "game/player/UserLists.h"
#include "game/player/UserManager.h"
#include "game/player/UserSettings.h"
#include "game/player/User_OtherManager.h"
#include "game/skills/TaiTanZhiXinManager.h"
#include "game/world/JingJiChangModelManager.h"
#include "game/world/JunTuanZhuDiManager.h"
#include "game/world/MapManager.h"
#include "game/world/MapMuBiaoCunDang.h"
#include "game/world/ShiLiManager.h"
#include "model/Goods.h"
#include "model/HeroRelated.h"
#include "model/Hero_save.h"
#include "model/User.h"

namespace {

// Heroes whose template content no longer has. Fused models are templates too, so their list is read first.
void SetAsideUnknownHeroes() {
    auto& unknown = currCunDang.list_HeroSave_weizhi;
    std::erase_if(currCunDang.list_HeroSave, [&](const auto& hero) {
        if (Hero_BaseManager::CreateHero_BaseByXiuZheng(hero->HName_base)) return false;
        Log::Error(Str("成员“", hero->HName, "”的模型“", hero->HName_base, "”已不存在，先留在存档中"));
        unknown.push_back(hero);
        return true;
    });
}

// What lacks the very thing that it is about, in a save that somebody altered.
void DropShells() {
    std::erase_if(currCunDang.list_GuYongBing, [](const auto& contract) { return !contract->GHObj; });
    std::erase_if(currCunDang.list_paimai, [](const auto& lot) { return !lot->PGoodsObj; });
}

// Who stood in a region that content no longer has begins again where its race does.
void LeaveLostRegion() {
    const auto& user = currCunDang.currUserObj;
    if (!user || Map_BaseManager::CreateQuYuObjByName(user->UQuYuName)) return;
    if (const auto zhuJue = HeroManager::GetHeroSaveZhuJue())
        UserManager::UpdateUserObj_quyu(UserManager::GetChuShiQuYuNameBySort(zhuJue->HSort));
}

// In an order that matters: the player's record comes late, and some read by its side and region.
constexpr void (*kReaders[])() = {
    UserManager::ReadUserSetList,
    CunDangManager::ReadList<&CunDang::list_goodsZhiDingGet>,
    CunDangManager::ReadList<&CunDang::list_XiaoXiList>,
    CunDangManager::ReadList<&CunDang::list_HeroSave>,
    [] { RenewModels(currCunDang.list_HeroSave); },
    HeroManager::ReadModelRongHeList,
    SetAsideUnknownHeroes,
    CunDangManager::ReadList<&CunDang::list_HeroZhuangBeiFangAn>,
    CunDangManager::ReadList<&CunDang::list_GuYongBing>,
    CunDangManager::ReadList<&CunDang::list_xiyou>,
    CunDangManager::ReadList<&CunDang::list_npcqinmidu>,
    CunDangManager::Read<&CunDang::list_tujian>,
    ForgetModelsBefore,
    FireFangAnManager::ReadFireFangAnList,
    CunDangManager::ReadList<&CunDang::list_SkillZuZhuang>,
    DaoJiShiManager::ReadDaoJiShiList,
    [] { GoodsManager::ReadGoodsList(0); },
    [] { GoodsManager::ReadGoodsList(1); },
    [] { GoodsManager::ReadGoodsList(2); },
    CunDangManager::ReadList<&CunDang::list_baoshi_cangku>,
    CunDangManager::Read<&CunDang::list_chuansongjuanzhou>,
    CunDangManager::ReadList<&CunDang::list_zhiyexunzhang>,
    CunDangManager::ReadList<&CunDang::list_goods_cizhui>,
    CunDangManager::ReadList<&CunDang::list_work>,
    CunDangManager::ReadList<&CunDang::list_work_xuanshang>,
    CunDangManager::ReadList<&CunDang::list_FuBenData>,
    CunDangManager::ReadList<&CunDang::list_youjian>,
    CunDangManager::ReadList<&CunDang::list_message>,
    CunDangManager::ReadList<&CunDang::list_zhenfa>,
    LianXieModelManager::ReadLianXieList,
    CunDangManager::ReadList<&CunDang::list_yijididian>,
    [] { MapManager::ReadQuYuBeiZhuList(); },
    ChengJiuManager::ReadChengJiuList,
    User_OtherManager::ReadUser_OtherObj,
    CunDangManager::ReadList<&CunDang::list_yuyan>,
    ShiLiManager::ReadShiLiList,
    TaiTanZhiXinManager::ReadTaiTanZhiXinFangAnObj,
    CunDangManager::Read<&CunDang::currZuoQiPeiYangObj>,
    JingJiChangModelManager::ReadJingJiChangModelList,
    JunTuanZhuDiManager::ReadJunTuanZhuDiObj,
    CunDangManager::ReadList<&CunDang::list_cangbaotu>,
    HeroManager::ReadPaiQianList,
    CunDangManager::Read<&CunDang::currUserObj>,
    LeaveLostRegion,
    GoodsPaiMaiManager::ReadGoodsPaiMaiList,
    DropShells,
    TaiTanZhiXinManager::ReadTaiTanZhiXinSuiPianList,
    UserManager::ReadFuLuSetModel,
    [] { RenewModels(currCunDang.currFuLuSetModel->list_fulu); },
    CunDangManager::ReadList<&CunDang::currFuLuSetFangAnList>,
    UserManager::ReadAutoCaiJi,
    CunDangManager::Read<&CunDang::list_log_siwang>,
    CunDangManager::ReadList<&CunDang::list_model_jinhua>,
    RenewJinHua,
    CunDangManager::ReadList<&CunDang::list_touxianghanhua>,
    CunDangManager::ReadList<&CunDang::list_skillzuhe>,
    [] {
        if (currCunDang.currUserObj) MapManager::ReadQuYuMuBiaoList();
    },
};

}  // namespace

void ReadCunDangData(const std::string& cunDangName) {
    CunDangManager::Open(cunDangName);
    for (const auto read : kReaders) read();
    if (!currCunDang.currUserObj && (CunDangManager::IsLost("currUserObj") || !currCunDang.list_HeroSave.empty()))
        throw std::runtime_error("玩家资料已损坏");
    for (const auto& hero : currCunDang.list_HeroSave_weizhi)
        if (currCunDang.currUserObj && hero->HId == currCunDang.currUserObj->UHeroId)
            throw std::runtime_error(Str("这个版本没有主角的模型“", hero->HName_base, "”，存档保持原样"));
    if (currCunDang.currUserObj && !HeroManager::GetHeroSaveZhuJue()) throw std::runtime_error("主角不在队伍名单里");
    BringUpToDate();
    CunDangManager::MarkUnsaved();  // what was set right while it was read
}

std::string GetLostMessage() {
    static const std::pair<std::string_view, const char*> kNames[] = {
        {"list_HeroSave", "成员"},
        {"list_HeroModel_ronghe", "融合的模型"},
        {"list_HeroZhuangBeiFangAn", "装备方案"},
        {"list_GuYongBing_己方", "佣兵"},
        {"list_FireFangAn", "战斗方案"},
        {"list_goods_baoguo", "包裹"},
        {"list_goods_cangku", "仓库"},
        {"list_goods_juntuancangku", "军团仓库"},
        {"list_baoshi_cangku", "宝石"},
        {"list_zhiyexunzhang", "职业勋章"},
        {"list_work", "任务"},
        {"list_youjian", "邮件"},
        {"list_zhenfa", "阵法"},
        {"list_chengjiu", "成就"},
        {"list_UserSet", "设置"},
        {"currJunTuanZhuDi", "军团驻地"},
    };
    std::string names;
    bool hasOthers = false;
    for (const Text& key : CunDangManager::LostLists()) {
        const char* name = Lookup(kNames, key);
        if (!name) hasOthers = true;
        else names += Str(names.empty() ? "" : "、", name);
    }
    if (hasOthers) names += names.empty() ? "一些记录" : "和其他记录";
    return names.empty()
               ? ""
               : Str("这个存档有损坏的部分，现在是空的：", names, "\n在恢复备份或放弃它们之前，游戏不再备份这个存档。");
}

std::string GetLostSharedMessage() {
    std::string names;
    for (const Text& key : CunDangManager::LostSharedLists())
        names += Str(names.empty() ? "" : "、", key == "list_yuyan"          ? "语言"
                                                : key == "list_model_jinhua" ? "模型的进化"
                                                                             : "圣器碎片");
    return names.empty() ? "" : Str("所有存档共用的记录有损坏的部分，现在是空的：", names);
}
