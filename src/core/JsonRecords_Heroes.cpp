// Heroes, their skills and plans as JSON. Lists that say nothing of heroes are in the files beside this one.
#include "core/JsonType.h"
#include "model/FireFangAn.h"
#include "model/Goods.h"
#include "model/Hero.h"
#include "model/Hero_ZhiYeXunZhang.h"
#include "model/ShuXing.h"
#include "model/Skill.h"
#include "model/ZhenFa.h"

#define JSON(...) template const JsonType& JsonTypeOf<__VA_ARGS__>()

template const JsonType& json_detail::Get<Hero>();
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
JSON(List<Ref<Skill::Skill_ZuHe>>);
JSON(List<Ref<Skill::Skill_ZuZhuang>>);
JSON(List<Ref<Skill::Skill_ChuChu>>);
JSON(List<Ref<ZhenFa>>);
