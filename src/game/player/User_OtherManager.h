// What the player has finished, met, opened or unlocked in this save.
#pragma once

#include <string_view>

#include "core/BaseClass.h"
#include "model/User.h"

class User_OtherManager : public BaseClass<User_OtherManager> {
public:
    void ReadUser_OtherObj();
    void SaveUser_OtherObj();

    // --- Names, each kept once ---
    void AddWorkName(std::string_view name) { AddOnce(&User_Other::WorkNameList, name); }
    bool CheckWorkIsDone(std::string_view name) { return Has(&User_Other::WorkNameList, name); }
    void AddXiYouName(std::string_view name) { AddOnce(&User_Other::XiYouNameList, name); }
    bool CheckXiYouIsJiSha(std::string_view name) { return Has(&User_Other::XiYouNameList, name); }
    void AddFeiXingDian(std::string_view name) { AddOnce(&User_Other::FeiXingDianList, name); }
    bool CheckFeiXingDianIsKaiTong(std::string_view name) { return Has(&User_Other::FeiXingDianList, name); }
    void AddPeiFang(std::string_view name) { AddOnce(&User_Other::PeiFangList, name); }
    bool CheckPeiFangIsXueXi(std::string_view name) { return Has(&User_Other::PeiFangList, name); }
    void AddUnLockImg(std::string_view name) { AddOnce(&User_Other::UnLockImgList, name); }
    bool CheckHasXingXiang(std::string_view name) { return Has(&User_Other::UnLockImgList, name); }
    void AddBiaoJiShengQiJiangLi(std::string_view name) { AddOnce(&User_Other::JiangLiLingQuWorkNameList, name); }
    bool CheckHasLingQuShengQiJiangLi(std::string_view name) {
        return Has(&User_Other::JiangLiLingQuWorkNameList, name);
    }

    // --- Resources at which walking stops ---
    void AddZiYuanSet(std::string_view name);
    void DelZiYuanSet(std::string_view name);

    // --- The battle potion: an upgrade's place in the list is its level ---
    void AddXuePingSkill(std::string_view name);
    void ChongZhiXuePingSkill(int currIndex, std::string_view name);
    int GetXuePingTotValue();

    // --- How far the player has come in a dungeon ---
    int GetFuBenJinDu(std::string_view fName, int nanDu, bool isClear);
    void SaveFuBenJinDu(std::string_view fName, int nanDu, int currJinDu);

    static constexpr size_t kChaoJiLuShi = 20;  // places that the super hearthstone remembers
    void UpdateChaoJiLuShiQuYu(int currIndex, std::string_view quYuName);  // empty: forgets it

    // --- Counters ---
    int GetZhiZaoZhuangBeiCountByPeiFangName(std::string_view name);
    void AddZhiZaoZhuangBeiCount(std::string_view name, int addCount);  // starts again after 99
    int GetDuiHuanCountByDuiHuanName(std::string_view name);
    void AddDuiHuanCount(std::string_view name, int addCount);

private:
    using Names = List<Text> User_Other::*;
    using Counters = List<Ref<ComModel>> User_Other::*;

    void AddOnce(Names list, std::string_view name);
    bool Has(Names list, std::string_view name);
    int Count(Counters list, std::string_view name);
    int& Counter(Counters list, std::string_view name);
};
