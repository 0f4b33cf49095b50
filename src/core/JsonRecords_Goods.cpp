// Goods as JSON, and what the player has.
#include "core/JsonType.h"
#include "model/ComModel.h"
#include "model/Goods.h"
#include "model/Hero.h"
#include "model/ShuXing.h"
#include "model/TaiTanZhiXin.h"
#include "model/User.h"

#define JSON(...) template const JsonType& JsonTypeOf<__VA_ARGS__>()

template const JsonType& json_detail::Get<Goods>();
JSON(Ref<User>);
JSON(Ref<User_Other>);
JSON(List<Ref<User::UserSet>>);
JSON(List<Ref<User::XiaoXi>>);
JSON(List<Ref<User::MessageModel>>);
JSON(Ref<User::FuLuSetModel>);
JSON(List<Ref<User::FuLuSetModel_FangAn>>);
JSON(Ref<User::AutoCaiJi>);
JSON(List<Ref<User::JunTuanKeJiModel>>);
JSON(List<Ref<Goods>>);
JSON(List<Ref<Goods::GoodsZhiDing>>);
JSON(List<Ref<Goods::GoodsBaoShiModel>>);
JSON(List<Ref<Goods::GoodsCiZhui>>);
JSON(List<Ref<GoodsPaiMai>>);
JSON(List<Ref<TaiTanZhiXin::SuiPianModel>>);
JSON(Ref<TaiTanZhiXin::FangAnModel>);
