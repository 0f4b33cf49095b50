// A run as JSON, with all that belongs to it.
#include "core/JsonRecords.h"
#include "model/ComModel.h"
#include "model/FireModel.h"
#include "model/Goods.h"
#include "model/GuaiWu.h"
#include "model/GuanQia.h"
#include "model/Hero.h"
#include "model/Map.h"
#include "model/Skill.h"
#include "model/TanSuo.h"
#include "model/Work.h"
#include "model/ZhenFa.h"

template const JsonType& JsonTypeOf<Ref<TanSuo>>();
