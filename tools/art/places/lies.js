// How the land lies in the wild, between the rows of targets. What a region is called tells which of these it has: of all
// words in the name the last one decides, else what its map is called after, or its ground.
const { things: known } = require("./yards.js");

const themes = ["water", "land", "people"];

// Each has: its name; whose colour it has (light: that of made things, white: its own); what may stand behind the first
// row (near/); whether it hides the paths and has a way of its own; whether the land's trees stand before it; whether a
// region has nothing else; what lies about there (yards.js); its words.
const table = `
lake      water   reeds    over   trees  -      canoe,nets,ropes,puddle             河 湖 湾 渡 船 水 浪 瀑 码头 坞 泊 埠 桨 帆 锚 龙骨 堤 坝 闸 舵 舱 桅 网 泵 篙 lake
shore     water   grass    over   -      -      crab,ropes,sand_rocks,ribs          滩 岸 礁 岛 海 潮 贝 螺 灯塔
ice       water   rocks    over   -      whole  mound,snowman,blue_rocks            冰 冻 霜 冰湖
swamp     water   reeds    over   -      whole  frog,puddle,hollow,snail            沼 泥 洼 淤 荡 苇 萍 鸭 蛙 淹 泽 蚊 湿 蒿 露底 昨天 wet
pond      water   reeds    over   trees  -      frog,puddle,snail                   塘 泉 池 溪 井 眼 潭 雨 露 茶湾 银匙
spring    light   rocks    over   -      -      bamboo,lantern,grey_rocks           汤 暖 沸 浴 泡脚 搓背 硫磺 毛巾 肥皂 半温泉 热汤谷 汤池 暖汽
gorge     square  rocks    over   -      -      cairn,grey_rocks,menhirs            桥 峡 涧 沟 壑 渊 壕 断 缝 栈 谷 河床
air       white   puffs    over   -      -      cairn,nest,rocks                    踩空 逆风 船底 云坞 浅云 收网 空锚 断虹 停桨 捞月 晕船 云泡 早霞 群峰 cloud
cliff     square  rocks    -      -      -      cairn,rocks,skull                   崖 岩 石 壁 隘 碴 洞 膝 肋 肩 颏 骨 肘 腕 峰 云 孔 钟乳 石林 肋门
terrace   square  hedge    over   trees  -      lantern,tea_table,shrine            阶 台 梯 级 茶 棱 尺 步
hill      ground  grass    -      trees  -      cairn,rocks,snail                   坡 岗 岭 丘 山 坳 望 grass earth
dunes     ground  grass    -      -      whole  sand_rocks,skull,dry_grass          沙 晚点 绿洲 雪 辙 sand snow
tracks    ground  rocks    -      -      whole  mound,blue_rocks,firs               痕 鞋 踩 脚变两脚 走过 并排 拖着 跪了 跑起来 停下听 雪橇 留痕 转身处 等过人 站过
cave      white   mushrooms -    -      -      pale_caps,blue_crystals,skull       晶 菌 蜡 芯 萤 黑着 摸 伸手 睁眼 省油 吹灯 rock
cracks    white   rocks    -      -      whole  dark_rocks,red_crystals,dead_tree   火 烫 灶 灰 熔 炭 滚水 焦 风箱 ash
field     ground  orchard  over   -      -      barrow,berries,hay                  田 麦 瓜 菜 果 豆 稻 种 犁 园 畦 垄 埂 场 葱 蒜 原 茄 秧 镰 穗 苗 草人 patch
wood      ground  hedge    over   -      -      stump,log,nest,caps,fallen          林 树 竹 杈 根 梢 木 笋 蕨 枝 叶 柴 森 篾 竹海 松针 woodland
ruin      light   columns  over   -      whole  bust,rocks,snail                    拱 殿 厅 廊 柱 塌 砌 遗 宫 庙 堂
graves    light   candles  over   -      whole  gravestone,skull,crypt              墓 墓园 坟 碑 棺 寿 挽 灵 魂 死 哭 香 纸花 蜡油 守灯 烛林
camp      light   banners  -      -      -      kettle,spears,hearth                营 帐 哨 擂 旗 兵 猎 令 战 号 敌 饷 援 鞭 斗场 苑
mine      light   rocks    -      -      -      coal,ingots,rocks                   矿 窖 坑 库 窟 煤 渣 炉 轨 铲 镐 金 铜 铁 管 齿轮
stead     light   lamps    -      -      -      stores,pots,wreck                   楼 阁 塔 院 棚 屋 坊 摊 仓 亭 驿 馆 铺 站 席 房 庄 架 面 车 家 桌 集 店 信 信库 牌 绳 箱 铃
wall      light   wall     over   trees  -      grey_rocks,lamp,old_wall            墙 关 门 篱 栏 堵 口 界 砌岗 城 千墙
garden    light   hedge    over   -      -      planter,bench,statue                花园 花 秋千 巷 号 街 灯 广场 窗口 paving
`
  .trim()
  .split("\n")
  .map(row => row.split(/ +/))
  .map(([lie, colour, near, over, trees, whole, things, ...words]) => {
    for (const thing of things.split(",")) if (!known[thing]) throw new Error(`lies.js: there is no "${thing}"`);
    return [lie, words.join(","), colour, near, ...[over, trees, whole].map(value => (value === "-" ? 0 : 1)), things];
  });

module.exports = { table, pictures: themes.flatMap(theme => require(`./lies/${theme}.js`).pictures) };
