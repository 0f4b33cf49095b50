// Goods as JSON, and what the player has.
#include "core/JsonRecords.h"
#include "model/ComModel.h"
#include "model/Goods.h"
#include "model/Hero_save.h"
#include "model/ShuXing.h"
#include "model/TaiTanZhiXin.h"
#include "model/User.h"

#define JSON(...) template const JsonType& JsonTypeOf<__VA_ARGS__>()

template const JsonType& json_detail::Get<Goods>();
JSON(Ref<User>);
JSON(Ref<User_Other>);
JSON(List<Ref<UserSet>>);
JSON(List<Ref<XiaoXi>>);
JSON(List<Ref<MessageModel>>);
JSON(Ref<FuLuSetModel>);
JSON(List<Ref<FuLuSetModel_FangAn>>);
JSON(Ref<AutoCaiJi>);
JSON(List<Ref<Goods>>);
JSON(List<Ref<GoodsZhiDing>>);
JSON(List<Ref<GoodsBaoShiModel>>);
JSON(List<Ref<GoodsCiZhui>>);
JSON(List<Ref<GoodsPaiMai>>);
JSON(List<Ref<SuiPianModel>>);
JSON(Ref<FangAnModel>);
