// The world and its works as JSON.
#include "core/JsonRecords.h"
#include "model/ChengJiu.h"
#include "model/ComModel.h"
#include "model/DaoJiShi.h"
#include "model/DataSave.h"
#include "model/Goods.h"
#include "model/GuanQia.h"
#include "model/Hero.h"
#include "model/JingJiChangModel.h"
#include "model/JunTuanZhuDi.h"
#include "model/Map.h"
#include "model/ShiLi.h"
#include "model/TanSuoYiJi.h"
#include "model/Work.h"
#include "model/YouJianModel.h"
#include "model/YuYan.h"

#define JSON(...) template const JsonType& JsonTypeOf<__VA_ARGS__>()

JSON(List<Text>);
JSON(List<Ref<DataSave>>);
JSON(Ref<DataSaveObjModel>);
JSON(List<Ref<ChengJiu>>);
JSON(List<Ref<DaoJiShi>>);
JSON(List<Ref<YouJianModel>>);
JSON(List<Ref<YuYan>>);
JSON(List<Ref<ComModel>>);
JSON(List<Ref<QuYuMuBiao>>);
JSON(List<Ref<QuYuBeiZhu>>);
JSON(List<Ref<Work>>);
JSON(List<Ref<FuBenModel>>);
JSON(List<Ref<YiJiDiDianModel>>);
JSON(List<Ref<ShiLi>>);
JSON(List<Ref<JingJiChangModel>>);
JSON(Ref<JunTuanZhuDi>);
