// Heroes, their skills and plans as JSON. Lists that say nothing of heroes are in the files beside this one.
#include "core/JsonRecords.h"
#include "model/FireFangAn.h"
#include "model/Goods.h"
#include "model/Hero.h"
#include "model/HeroRelated.h"
#include "model/Hero_ZhiYeXunZhang.h"
#include "model/Hero_base.h"
#include "model/Hero_save.h"
#include "model/ShuXing.h"
#include "model/Skill.h"
#include "model/ZhenFa.h"

#define JSON(...) template const JsonType& JsonTypeOf<__VA_ARGS__>()

template const JsonType& json_detail::Get<Hero>();
JSON(List<Ref<Hero_save>>);
JSON(List<Ref<Hero_base>>);
JSON(List<Ref<ZhuangBeiFangAn>>);
JSON(List<Ref<GuYongBing>>);
JSON(List<Ref<NPCQinMiDuModel>>);
JSON(List<Ref<HXiYouModel>>);
JSON(List<Ref<HTuJianModel>>);
JSON(List<Ref<PaiQianModel>>);
JSON(List<Ref<ModelJinHua>>);
JSON(List<Ref<TouXiangHanHua>>);
JSON(List<Ref<LianXieModel>>);
JSON(Ref<ZuoQiPeiYangModel>);
JSON(List<Ref<Hero_ZhiYeXunZhang>>);
JSON(List<Ref<FireFangAn>>);
JSON(List<Ref<Skill_ZuHe>>);
JSON(List<Ref<Skill_ZuZhuang>>);
JSON(List<Ref<Skill_ChuChu>>);
JSON(List<Ref<ZhenFa>>);
