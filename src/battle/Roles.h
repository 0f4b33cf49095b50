// Who plays a part in the rules: passives, models and encounters that content/ may give other names.
#pragma once

#include "battle/Names.h"

namespace roles {

inline constexpr BeiDong kShouLingZuZhou = B::司炉的诅咒;     // a boss's curse: the other side's skills cost more
inline constexpr std::string_view kDaoZei = "强盗";           // in the models of a band of robbers
inline constexpr BeiDong kDaoZeiLingXiu = B::强盗领袖;        // who leads them
inline constexpr std::string_view kDaWang = "万芯蜡山";       // where 大王护卫 guards its king
inline constexpr std::string_view kBingKu = "不归院冰库";     // where frost slows skills down
inline constexpr std::string_view kChaFang = "不归院查房廊";  // where only skills heal well
inline constexpr std::string_view kBingLong = "院长";       // who needs no time for instant skills in a field of frost
inline constexpr std::string_view kDaoYing = "水底守井人";  // who looks up as several at each phase
inline constexpr std::string_view kWenYiZhanShi = "骷髅战士_瘟疫战士_100";  // what 异变之牙 makes of the bitten
inline constexpr std::string_view kDiYuHuo = "地狱火_地狱火_100";           // what comes down in fire
inline constexpr std::string_view kWenYiZhiZhu = "蜘蛛_瘟疫蜘蛛_100";       // what creeps out of 蛛网裹体

// The lands whose lords fight better there.
inline constexpr std::string_view kBaLuoFu = "本王帐", kSiTanSuoMu = "空钟架";

inline constexpr std::string_view kXueYi = "半吞城";  // a city where 腐化之血 spreads

inline constexpr std::string_view kZhiTi[] = {"触须", "眼柄"};  // limbs behind which a monster hides
inline constexpr std::string_view kDiYuQuan = "地狱犬";         // a demon's hound

// Dungeons: the poison of a hive and the breath that withstands it; a band of assassins and who of them comes
inline constexpr std::string_view kChaoXueJuDu = "副本·蛀虫剧毒", kFuBenCiKe = "副本·暗巷刺客";
inline constexpr BeiDong kChaoXueQiXi = B::蛀虫气息;
inline constexpr std::string_view kCiKe = "兽人精英盗贼_暗巷刺客_100";

// Who comes to help in the middle of a blow
inline constexpr std::string_view kYuRenSuiCong = "鱼人_鱼人随从_100", kShuangTouFeiLong = "雏龙_双头飞龙_100",
                                  kXueJuQiangDao = "石腭怪_穴居强盗_100";
inline constexpr std::string_view kWeiBing = "矮人冒险者_矮人牧师_50,矮人冒险者_矮人卫兵_50",
                                  kJuKongLong = "迅猛龙_巨牙恐龙_100", kShouHuDuShe = "毒蛇_守护毒蛇_100",
                                  kMengYaShuRen = "树人_萌芽树人_100";

inline constexpr std::string_view kEMoLingZhu = "恶魔领主";   // who takes the body of a fallen one, and serves nobody
inline constexpr std::string_view kWangLingCheng = "不归院";  // a dungeon where the dead rise in numbers
// Who comes when a skill is cast
inline constexpr std::string_view kMeiMo = "魅魔_魅魔_100", kXiaoDiYuQuan = "地狱犬_地狱犬_100",
                                  kHuoYuanSu = "火元素_火元素_100", kFengYuanSu = "风元素_风元素_100",
                                  kShuiYuanSu = "水元素_水元素_100", kWuYa = "乌鸦_乌鸦_100",
                                  kYanJingShe = "眼镜蛇_眼镜蛇_100";

inline constexpr BeiDong kXueSeShenPan = B::赤誓审判;  // whose holder passes sentence when believers cast

// A staff that lies in a hospital, for whoever has stopped its carts
inline constexpr std::string_view kYiYuan = "不归院", kTuiCheWork = "自己跑的推车", kWanMeiFaZhang = "完美的法杖";

// Who rises in the two storeys of fire, and whom a dragon of time is called
inline constexpr std::string_view kHuoDi[] = {"大灶炉膛", "大灶上层"}, kHuoWang = "火焰之王",
                                  kShiGuangLong = "总是早到的青铜龙";

inline constexpr std::string_view kFeiChong = "飞行蝎";  // whose death sends 毒性刺钉 flying

// A chapel whose organist leaves a tune behind when she falls
inline constexpr std::string_view kXiZhuJiaoTang = "熄烛教堂", kGuanFengQinShou = "管风琴手",
                                  kQuZi = "怨灵_没弹完的曲子_100";

// Who comes along from the start: a dead man's servant, a butler, what an old god puts forth
inline constexpr std::string_view kWangPu = "骸骨战士_守夜人老碑_100", kGuanJia = "人类牧师_管家老蒲_100_人型4444",
                                  kGuShen = "触须_触须_50,眼柄_眼柄_50";

inline constexpr std::string_view kShuangShengZi[] = {"双生子之一", "双生子之二"};  // brothers who rule a hive

inline constexpr std::string_view kChiShi = "赤誓", kChiShiLingXiu = "守誓人白城";  // an order, and who leads it

// Who comes when a talent calls
inline constexpr std::string_view kChuXuJingYing = "触须_触须_100", kYanLeng = "眼柄_眼棱_100",
                                  kYouHun = "幽魂_不归院幽魂_100", kFeiQu = "沙虫_尸堆肥蛆_100",
                                  kLongBing = "雏龙_守卵利爪_20,灰烬幼龙_衔火祭司_30,青铜龙兽_守卵精兵_50";

}  // namespace roles
