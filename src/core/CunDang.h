// The whole state of the slot in use. Everybody reads `currCunDang`; whoever changes it includes core/CunDangManager.h.
#pragma once

#include <cstdint>

#include "model/Fwd.h"

struct CunDang {
    List<Ref<DataSave>> list_datasave;  // the slot's index

    // --- Saved, each under its own name unless told otherwise ---
    Ref<User> currUserObj;  // null until the player has made a character
    Ref<User_Other> currUserOtherObj;
    List<Ref<UserSet>> list_UserSet;
    List<Ref<GoodsZhiDing>> list_goodsZhiDingGet;
    List<Ref<Hero_save>> list_HeroSave;
    List<Ref<Hero_base>> list_HeroModel_ronghe;
    List<Ref<ZhuangBeiFangAn>> list_HeroZhuangBeiFangAn;
    List<Ref<GuYongBing>> list_GuYongBing;  // "list_GuYongBing_己方"
    List<Ref<NPCQinMiDuModel>> list_npcqinmidu;
    List<Ref<HXiYouModel>> list_xiyou;
    List<Ref<HTuJianModel>> list_tujian;
    List<Ref<FireFangAn>> list_FireFangAn;
    List<Ref<QuYuMuBiao>> list_QuYuMuBiao;  // "list_QuYuMuBiao_" and the region
    List<Ref<Goods>> list_goods_baoguo;
    List<Ref<Goods>> list_goods_cangku;
    List<Ref<Goods>> list_goods_juntuancangku;
    List<Ref<GoodsBaoShiModel>> list_baoshi_cangku;
    List<Ref<ComModel>> list_chuansongjuanzhou;
    List<Ref<Hero_ZhiYeXunZhang>> list_zhiyexunzhang;
    List<Ref<GoodsCiZhui>> list_goods_cizhui;
    List<Ref<Work>> list_work;
    List<Ref<Work>> list_work_xuanshang;
    List<Ref<FuBenModel>> list_FuBenData;
    List<Ref<YouJianModel>> list_youjian;
    List<Ref<MessageModel>> list_message;
    List<Ref<ZhenFa>> list_zhenfa;
    List<Ref<LianXieModel>> list_lianxie;
    List<Ref<YiJiDiDianModel>> list_yijididian;
    List<Ref<ShiLi>> list_shili;
    List<Ref<ChengJiu>> list_chengjiu;
    List<Ref<YuYan>> list_yuyan;                 // shared by all slots
    List<Ref<SuiPianModel>> list_taitansuipian;  // shared by all slots, with the player's side
    Ref<FangAnModel> currTaiTanZhiXinFangAn;
    Ref<ZuoQiPeiYangModel> currZuoQiPeiYangObj;  // null while no mount is trained
    List<Ref<GoodsPaiMai>> list_paimai;
    List<Ref<JingJiChangModel>> list_jingjichang;
    Ref<JunTuanZhuDi> currJunTuanZhuDi;  // null without a legion base
    List<Text> list_cangbaotu;
    List<Ref<PaiQianModel>> list_paiqian;
    Ref<FuLuSetModel> currFuLuSetModel;
    List<Text> list_log_siwang;
    List<Ref<ModelJinHua>> list_model_jinhua;  // shared by all slots
    List<Ref<TouXiangHanHua>> list_touxianghanhua;
    List<Ref<Skill_ZuHe>> list_skillzuhe;
    List<Ref<Skill_ZuZhuang>> list_SkillZuZhuang;
    List<Ref<XiaoXi>> list_XiaoXiList;
    List<Ref<DaoJiShi>> list_DaoJiShi;
    Ref<AutoCaiJi> currAutoCaiJiModel;
    List<Ref<FuLuSetModel_FangAn>> currFuLuSetFangAnList;
    List<Ref<QuYuBeiZhu>> list_QuYuBeiZhu;

    // --- In memory only ---
    Text currMuBiaoQuYuName;      // the region whose targets list_QuYuMuBiao holds
    List<Text> list_lujing_move;  // the route of a walk in progress
    int currMoveJinDu = 0;
    Ref<TanSuo> currTanSuoObj;
    Text currJingJiChangMsg;  // the arena bout just fought
    Ref<TanSuoYiJi> currTanSuoYiJiObj;
    Ref<QiJuModel> currTanSuoQiJuObj;
    Ref<GuaJiModel> currGuaJiModel;
    Ref<GuaJiModel_mishihuanjing> currGuaJiModel_mishihuanjing;
    Text currGuaJiXiPng_save;
    Ref<ShenYuanGuaJiModel> currShenYuanGuaJiModel;
    Ref<AutoWaBaoModel> currAutoWaBaoModel;
    OrderedMap<int> dic_lianxutansuocount;   // consecutive runs of each encounter
    OrderedMap<int> dic_xinshouzhiyincount;  // how often each beginner's hint was shown
    List<Text> list_work_hasTiXing;          // works already announced as done
    Ref<XueMaiJinHuaModel> currXueMaiJinHua;
    List<Text> list_skill_quanjuweiyi;  // skills that only one hero of a party may have, while the party is built
    List<Ref<Hero>> list_test_di, list_test_wo;
    // Records that no table of content knows any longer. They stay in their list's file, and come back when their row
    // is there again.
    List<Ref<Hero_save>> list_HeroSave_weizhi;
    List<Ref<Goods>> list_goods_baoguo_weizhi, list_goods_cangku_weizhi, list_goods_juntuancangku_weizhi;
};

extern CunDang currCunDang;

// When its members last changed, so that screens can follow them.
namespace Changes {
inline uint32_t count = 0;
template <auto member>
inline uint32_t last = 0;  // the count at its latest change
}  // namespace Changes
