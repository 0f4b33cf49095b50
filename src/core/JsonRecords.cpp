// The types that are read and written as JSON. A new save list needs a line here.
#include "core/JsonType.h"
#include "model/ChengJiu.h"
#include "model/ComModel.h"
#include "model/DaoJiShi.h"
#include "model/DataSave.h"
#include "model/FireFangAn.h"
#include "model/Goods.h"
#include "model/GuanQia.h"
#include "model/Hero.h"
#include "model/Hero_ZhiYeXunZhang.h"
#include "model/JingJiChangModel.h"
#include "model/JunTuanZhuDi.h"
#include "model/Map.h"
#include "model/ShiLi.h"
#include "model/Skill.h"
#include "model/TaiTanZhiXin.h"
#include "model/TanSuoYiJi.h"
#include "model/User.h"
#include "model/Work.h"
#include "model/YouJianModel.h"
#include "model/YuYan.h"
#include "model/ZhenFa.h"

#define JSON(...) template const JsonType& JsonTypeOf<__VA_ARGS__>()

JSON(List<Text>);
JSON(List<Ref<DataSave>>);
JSON(Ref<DataSave::DataSaveObjModel>);

JSON(Ref<User>);
JSON(Ref<User_Other>);
JSON(List<Ref<User::UserSet>>);
JSON(List<Ref<User::XiaoXi>>);
JSON(List<Ref<User::MessageModel>>);
JSON(Ref<User::FuLuSetModel>);
JSON(List<Ref<User::FuLuSetModel_FangAn>>);
JSON(Ref<User::AutoCaiJi>);
JSON(List<Ref<User::JunTuanKeJiModel>>);
JSON(List<Ref<ChengJiu>>);
JSON(List<Ref<DaoJiShi>>);
JSON(List<Ref<YouJianModel>>);
JSON(List<Ref<YuYan>>);
JSON(List<Ref<ComModel>>);

JSON(List<Ref<Hero::Hero_save>>);
JSON(List<Ref<Hero::Hero_base>>);
JSON(List<Ref<Hero::ZhuangBeiFangAn>>);
JSON(List<Ref<Hero::GuYongBing>>);
JSON(List<Ref<Hero::NPCQinMiDuModel>>);
JSON(List<Ref<Hero::HXiYouModel>>);
JSON(List<Ref<Hero::HTuJianModel>>);
JSON(List<Ref<Hero::PaiQianModel>>);
JSON(List<Ref<Hero::ModelJinHua>>);
JSON(List<Ref<Hero::TouXiangHanHua>>);
JSON(List<Ref<Hero::LianXieModel>>);
JSON(Ref<Hero::ZuoQiPeiYangModel>);
JSON(List<Ref<Hero_ZhiYeXunZhang>>);
JSON(List<Ref<FireFangAn>>);

JSON(List<Ref<Goods>>);
JSON(List<Ref<Goods::GoodsZhiDing>>);
JSON(List<Ref<Goods::GoodsBaoShiModel>>);
JSON(List<Ref<Goods::GoodsCiZhui>>);
JSON(List<Ref<GoodsPaiMai>>);

JSON(List<Ref<Skill::Skill_ZuHe>>);
JSON(List<Ref<Skill::Skill_ZuZhuang>>);
JSON(List<Ref<ZhenFa>>);
JSON(List<Ref<TaiTanZhiXin::SuiPianModel>>);
JSON(Ref<TaiTanZhiXin::FangAnModel>);

JSON(List<Ref<Map::QuYuMuBiao>>);
JSON(List<Ref<Work>>);
JSON(List<Ref<GuanQia::FuBenModel>>);
JSON(List<Ref<TanSuoYiJi::YiJiDiDianModel>>);
JSON(List<Ref<ShiLi>>);
JSON(List<Ref<JingJiChangModel>>);
JSON(Ref<JunTuanZhuDi>);
