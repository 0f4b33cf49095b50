#include "ui/look/Words.h"

#include <algorithm>
#include <vector>

namespace {

// One line: a sign, and the words that stand for it. A sign with a * takes the colour that the name tells.

constexpr std::string_view kBeings = R"(
🐺* 狼 豺 鬣狗 部落
🐶* 狗 犬
🐻* 熊
🐼 熊猫 团子
🐯* 虎
🐆* 豹
🦁 狮 联盟
🐗* 猪
🦌 鹿 羚
🐱* 猫
🦊 狐
🐰 兔
🐀* 鼠
🦇* 蝠
🦅* 鹰 雕 狮鹫 鹰身人 猛禽
🐦* 鸟 鸦 禽
🦉 枭 猫头鹰 角鹰
🦃 秃鹫 秃鹰
🦤 陆行鸟
🐍* 蛇 娜迦
🐉* 龙 龙兽
🦖* 迅猛龙 恐龙
🦎* 蜥 蜴
🐢* 龟
🐊* 鳄 鳄鱼
🐸* 蛙 鱼人
🦀 蟹
🕷* 蛛 地穴守卫
🦂* 蝎
🐝 蜂
🐛* 虫 沙虫
🪰 飞虫 蝇 毒爆虫
🐚 贝
🐙 章鱼 触手
🦈 鲨
🐟 鱼
🦍* 猿 雪人 猩
🐒 猴
🐘 象
🐑 绵羊
🐏* 羊
🐂* 牛 牛头人
🦏 犀 科多 科多兽
🐴* 马 半人马
🦄 独角兽
💀* 骷髅 骨 亡灵 亡者
🧟* 僵尸 食尸鬼 被遗忘者 尸 瘟疫战士
👻* 幽灵 幽魂 怨灵 鬼 魂 影子 幻影 分身
🧛* 吸血鬼 死亡骑士
👿* 恶魔 邪
😈* 小鬼 萨特 林精
🧞* 虚空行者 虚空 精魂
👁 深渊
💃 魅魔 女妖
🗿* 石 巨人 图腾 雕像 魔像 傀儡 石腭怪
🌀* 元素
🔥* 火元素 地狱火 烈焰之子 火焰之王
💧 水元素
🪨 土元素
🌪 风元素
⚡ 雷元素
👹* 兽人 食人魔
👺* 巨魔
🧌* 地精 山怪
🦝 狗头人 失落者 穴居人
🧝* 精灵
🧔 矮人
👨‍🦳 侏儒
🌳* 树 树人
🌱* 藤 花妖
🍄 蘑菇
🤖* 机械 机器人 假人 自走
🪚 伐木机
🧨 炸弹
💣 火炮 地雷
🪤 陷阱
🐾* 野兽 兽
🧜 人鱼 美人鱼
📜 线索
)";

// People by what they wear; all others are a face.
constexpr std::string_view kPeople = R"(
🥷 强盗 刺客 山贼 匪 迪菲亚
🧙 法师 术士 巫
)";

// Professions, and what people do for a living.
constexpr std::string_view kBadges = R"(
⚔️ 战士 勇士 精英 剑士 卫兵 士兵
🗡️ 盗贼 刺客 窃贼 斥候
🪄 法师
💀 术士 巫师 唤魂者
✨ 牧师 医师 祭司
🏹 猎人 弓手 猎手
🛡️ 圣骑士 骑士 卫士 守卫 队长
🍃 德鲁伊
⚡ 萨满 长老
⚒️ 铁匠 工匠 矿工
⚙️ 工程师
💰 商人 老板 掌柜 货郎
🐴 马夫 训练师
)";

constexpr std::string_view kDeeds = R"(
⚔️* 斩 砍 劈 攻击 普攻 肢解 合击 武器
🗡️* 刺 匕首 剔骨 毁伤 偷袭 刀扇 刀 刃
🏹* 射 弓 冷箭 黑箭 追猎 箭雨 齐发 射击 连发
☄️* 箭 飞弹 球 流星 星火 月火 陨 连弹 炎爆 天火 弹
🔥* 火焰 火 燃 灼 烧 烈焰 献祭
🌧️* 雨
❄️* 冰 霜 寒 雪
🧊* 冰封 牢笼 壁垒 禁锢 冰锥 封印
⚡* 电 雷 链 充能 过载 极速 急速
🌪️* 风 旋风 飓风 风暴 旋
🌊* 浪 潮 治疗波
🛡️* 盾 盾击 防 格挡 护甲 壁 抗性 守护 反伤
👊🏼* 击 拳 打击 重击 拍 一击
💥* 爆 爆破 爆炸 震 冲击 爆裂 震爆 撼
🔨* 锤 锤击 制裁
🪓* 斧
🐗 冲撞 冲锋 猛冲
🦶🏼* 践踏 踏
🐾* 爪 爪击 扑 撕裂 撕扯
🦷* 咬 撕咬 尖牙 吞噬 吞咽
🐲* 吐息 息
🐉* 扫尾
🪨* 石 投石 落石
⛰️* 山崩 大地
🏜️* 沙尘
🌋* 熔岩
🪃* 投掷 镖 勾取
🪢* 鞭 束缚 缠绕 捆
🦂* 毒针 钳 夹
☠️* 毒 涂毒 瘟疫 腐蚀 酸 死亡 灭
🧪* 毒液
☁️* 雾
🩸 血 流血 嗜血 吸血 放血 虹吸
👁️* 诅咒 痛 咒 凝视
😱 恐惧 尖啸 嚎叫
💤 昏 眠 沉默 沉寂
🌀* 召唤 混乱 眩晕 漩涡 旋涡 传送门
💢* 怒 狂
📯* 吼 战吼 号令 嘲讽 挑战 增强
🐺* 狼嚎
👣* 潜行 遁 隐身 闪避 闪
💚* 治疗 恢复 愈 回春 生命 复生 续命 补给 再生
✨* 祝福 净化 驱散 宁静 祈福 圣光术 增益
🌟* 神圣 圣光 新星 光芒 芒
⚖️* 审判 正义
🕯️* 奉献 祷言 真言
🔮* 奥术 魔 法力 能量
🌑* 暗影 黑暗 暗言 末日
💗* 魅惑
🐑* 变羊 变形
🐸* 妖术
🦠* 虫群 噬灵
🧨* 炸弹 火炮
💣* 地雷
🪤* 陷阱
🌿* 荆棘 自然 草
🍄* 孢子
🗿* 图腾
🌳 召唤树人 援助
⏳* 时光 缓行 施法速度
🥾* 越 追击 逆袭
🎯* 瞄准 命中 精准 致死 暴击
🧿* 抗
🔺* 增幅 提升 成长 升级
✨* 赐福 庇护 馈赠 天使 祝
📯* 之力 之威 军团 助力 统领
🛡️* 屏障 护卫 卫兵 御守 稳固
🌙 月
☀️ 黎明 光明
🍃* 滋养 丛林 野蛮
)";

constexpr std::string_view kThings = R"(
🪙 金币 古币 币
⭐ 经验
🧪* 药水 药剂 药 毒素
💧* 水 圣水 之血 露
🫙 水囊 鱼油 油
📜* 卷轴 图纸 配方 契约 许可 任务 合约
🎟️ 入场券 券
🗺️ 藏宝图 地图
📖* 书 典 魔典 圣契 手册 账本
✉️ 信 邮件
📦 包裹 礼盒 盒 货物
🎁 节日礼盒 礼物
🏠 炉石
💎* 宝石 钻 结晶
🔶 橙色宝石 黄色宝石
🔮* 宝珠 珠
💠* 水晶 晶 晶源 魔晶 碎片 芯片
💍* 戒 指环
📿* 项链 坠 挂坠 饰
🧿* 护符 饰品 符 运符
🏹* 弓 弩 箭 箭袋
🪶 羽
🔱* 枪 矛 长柄 戟 叉
look/staff* 法杖 杖 节杖 棒
🪄* 魔杖
🗡️* 匕首 短刃 短剑 刃
look/sword* 剑 长剑
⚔️* 刀
🪓* 斧
🔨* 锤
🥊* 拳套 拳
🛡️* 盾
🪖 头盔 盔
👑 王冠 冠
look/robe* 布甲 袍
look/leather* 皮甲
🧥* 披风 大衣
look/mail* 锁甲 甲
look/plate* 板甲
👖 裤 腿甲
🥾 靴 鞋
🧤 手套 护手
🪢* 腰带 绳 索 绳索
🎒* 包 背包 行囊
👝 袋
🧰* 箱 锁箱
🗝️ 钥匙
🪨* 矿 矿石 石 石块 矿物 强化石 辅助石
🔷* 技能石 深渊之石 能量石 封印之石 魔石 梦境之石 开孔石 异变之石
🧱* 锭 砖 合金
🪵 木 木料 木材
🌿* 草 药草 荆 藤 蕨 椒
🪷* 莲花
🌸* 花 兰 绒花
🍃* 叶 叶片
🍄 蘑菇 山菌 菌
🍎 果
🧃 果汁
🎃 南瓜
🥥 椰
🍞 面包 饼 干粮
🍮 布丁
🥗 沙拉
🍲 汤 杂烩 炖山菌 锅
🍱 拼盘 军粮 饭
🧀 奶酪
🥛 奶
🍢 肉串
🍖 肉 肉卷 脊
🦀 蟹肉
🐟 鱼 鲫 鳟 鲈 鲶 鲑
🦑 鱿鱼
🍺 酒 啤酒 麦酒
🥃 烈酒
🧂 香料 盐
🌾 粮 谷 麦 谷物
🥚 蛋 卵
🧵* 布 线 丝 丝绸 呢 布料 毯
🩹* 绷带
look/pelt* 皮 毛皮 革
🦴 骨 骨头
🦷 牙 牙齿 齿
🦏 角 之角
🐾 爪
🐇 兔脚
🐚 贝 贝壳 鳞
🫀 心 心脏 之心
✨* 尘 粉尘 精华 之尘 精魄 魄 灵气
🌀* 旋涡 混沌精华 传送阵
👻* 灵魂 亡魂
☯️ 妖丹 丹
🔯* 符文
🎖️* 徽 勋章 徽章 徽记
🚩* 旗 幡 王旗
🔔 铃 铃铛 捉妖铃
🏮 灯笼 灯
🕯️ 蜡烛 火把
🎭 面具
🪮 梳
🪕 琴
📯 号角
🗿 雕塑 雕像 神像 古董
🃏 卡牌
⚙️ 齿轮 零件 机械核心 装置 调解器 转换器 激发器
🔩 螺栓 铜管 铁精
🧨 手雷 炸弹 火药 保险丝
🤖* 机器人
🪤 陷阱
🪺 蜂巢 巢
🛖 笼 御兽笼
🍵 茶
🍯 蜜
🐎 鞍 马 坐骑 骑术
🐑 羊
🐺* 霜狼
🦤 陆行鸟
🐆 豹
🦏 科多兽
🦖 迅猛龙
💀 骷髅
⛏️ 镐 Mining
🎣 鱼竿 Fishing
🌿* Herbalism
🐺* Pelt
⚒️ BlackSmithing
⚗️ Alchemy
⚙️ Engineering
✨* Engraving
🍞 Food
🗝️ Key
💎* Gem
📜* Scroll
🪄* Staff
📿* Trinket
🩹* Sacrifice
)";

constexpr std::string_view kPlaces = R"(
🍺 旅店 酒馆 客栈
⚒️ 铁匠 铁匠铺 锻造 工匠 工匠大厅
⚖️ 拍卖
🏦 银行 钱庄
🏚️ 仓库 旧屋 废墟
🪙 商店 商 杂货 铺
⛪ 教堂 圣殿
🏛️ 神殿 大厅 议会 遗迹 镇长 聚义
⚔️ 竞技 擂台 斗技
🎯 训练 靶
🔮 法师塔 占卜
🏰 城 堡 主城 要塞 塔
⛺ 营 营地 帐篷
🏘️ 村 镇 民房
🏠 屋 家 房 舍 建筑 驻地
⚗️ 实验 炼金
🔥 祭坛 篝火
⛓️ 监狱 牢
✉️ 邮箱 邮
🚪 大门 门
⚓ 码头 港
⛵ 船
🦅 狮鹫 飞行
🪧 路牌 告示 牌
🌀 传送 旋涡 漩涡 裂隙
💎 水晶
🪤 陷阱 任务点
🕳️ 洞 地穴 副本 深渊
⛏️ 矿
🪦 墓
🌲 森林 林
🌳 林地 树
⛰️ 山
🏔️ 雪
🌋 火山
🏜️ 沙漠 荒漠 荒
🏞️ 湖 河 谷
🌊 海 湾
🏝️ 岛
🌾 农 田 草原 平原 磨坊
🌉 桥
🐴 马厩
⛲ 泉 井
📦 宝箱 箱
📚 图书 书
)";

constexpr std::string_view kTones = R"(
#E24A2A 火 焰 炎 烈 灼 熔岩 燃 赤 红 血 生命 地狱 嗜血 怒 撕
#3FA0E0 冰 霜 寒 水 蓝 法力 浪 海 冷 雪 溪
#7FCB4A 自然 毒 草 绿 翡翠 腐 瘟疫 酸 荆棘 治疗 恢复 愈 兽人 地精 树 林 食人魔 潜能 药草 追猎
#8E55C8 暗 影 紫 深渊 虚空 恶魔 邪 诅咒 咒 夜 黑暗 幽 亡 死 痛 魂 灵魂 星界 末日 恐惧
#C45FD6 奥 魔 梦 幻 魅 秘法 心灵 混乱
#F2C23C 圣 光 金 雷 电 闪电 黄 神圣 月 日 战吼 祝福 审判 号令 经验 蜂蜜 英勇 正义 麦
#F08A30 橙 火炮 攻击 狂 龙 异变
#C9783C 铜 皮 土 大地 岩 棕 木 沙 熊 兽 扑 爪
#8F99A8 铁 锡 灰 石 机械 锁甲 板甲 恶狼 防御 盾
#DDE6F0 银 白 月光 山羊
#8FD8D8 秘银 真银 风 灵气 巨魔 闪避
#5FAF9A 瑟银
#4B4560 黑 黑曜 乌 遁 潜行 隐
)";

struct Word {
    std::string_view word, sign;
};
using Table = std::vector<Word>;

Table Read(std::string_view lines) {
    Table table;
    std::string_view sign;
    for (size_t begin = 0, end; begin < lines.size(); begin = end + 1) {
        end = lines.find_first_of(" \n", begin);
        const std::string_view word = lines.substr(begin, end - begin);
        if (sign.empty()) sign = word;
        else table.push_back({word, sign});
        if (lines[end] == '\n') sign = {};
    }
    return table;
}

// Of the words that end last in the name, the longest.
std::string_view LastIn(std::string_view name, const Table& table) {
    std::string_view sign;
    size_t last = 0, length = 0;
    for (const Word& each : table) {
        const size_t at = name.rfind(each.word), end = at + each.word.size();
        if (at == name.npos || end < last || (end == last && each.word.size() <= length)) continue;
        last = end;
        length = each.word.size();
        sign = each.sign;
    }
    return sign;
}

// Goods that come in numbered grades: rusty, plain, and then ever more precious.
std::optional<Color> GradeOf(char digit) {
    constexpr std::string_view grades[] = {"#A08060", "#9DA5B2", "#6FA070", "#5E8FD0", "#9668D0", "#E09038", "#D8483C"};
    Color color;
    ParseColor(grades[std::clamp(digit - '1', 0, 6)], color);
    return color;
}
bool IsDigit(char letter) { return letter >= '0' && letter <= '9'; }

}  // namespace

std::optional<Color> Words::Tone(std::string_view name) {
    static const Table tones = Read(kTones);
    std::string_view sign;
    size_t first = name.npos, length = 0;
    for (const Word& each : tones) {
        const size_t at = name.find(each.word);
        if (at == name.npos || at > first || (at == first && each.word.size() <= length)) continue;
        first = at;
        length = each.word.size();
        sign = each.sign;
    }
    Color color;
    return ParseColor(sign, color) ? std::optional(color) : std::nullopt;
}

std::string_view Words::Badge(std::string_view name) {
    static const Table badges = Read(kBadges);
    return LastIn(name, badges);
}

Words::Sign Words::SignOf(std::string_view name, Kind kind) {
    if (name.empty()) return {};
    static const Table beings = Read(kBeings), people = Read(kPeople), deeds = Read(kDeeds), things = Read(kThings),
                       places = Read(kPlaces);
    // Where each kind of name is looked up, one table after the other. Who summons shows who comes.
    static const std::vector<const Table*> order[] = {
        {&beings, &people}, {&deeds, &beings, &things}, {&things, &beings, &deeds}, {&places, &things, &beings}};
    static const std::vector<const Table*> summons = {&beings, &people, &deeds};
    const bool isSummons = kind == Kind::Deed && name.find("召唤") != name.npos;
    for (const Table* table : isSummons ? summons : order[size_t(kind)]) {
        std::string_view sign = LastIn(name, *table);
        if (sign.empty()) continue;
        const bool takesColors = sign.ends_with('*');
        if (takesColors) sign.remove_suffix(1);
        return {sign, !takesColors ? std::nullopt : IsDigit(name.back()) ? GradeOf(name.back()) : Tone(name)};
    }
    return {};
}
