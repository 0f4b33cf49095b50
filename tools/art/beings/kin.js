// What tells kin apart: a word in a monster's name, and what it does to the portrait of its model.
"use strict";
const lying = require("./kin/ground.js");
const drawings = { ...require("./kin/behind.js"), ...require("./kin/worn.js") };

// A row: number, place, drawing, coat, words. Two digits end the portrait key of whoever has the mark. Saves hold them:
// none is used twice, or for something else. The coat is what the model's own colour moves to, by as much as the last two
// letters say (ff: all the way). Of the words that a name holds the longest decides, of single letters the last; those
// that are in the model's name, too, don't count. "!" begins the names of rare monsters, and words for them alone. What
// lies in a hand (手) or hangs from it (提) is drawn in belongings.js. 90 to 99 are colours: the coat does it alone. 00 changes nothing; "face"
// in content/camps.tsv may need it.
const marks = `
01 头 snow       #c4e4ff99 冰 雪 霜 冻 寒 冬 冷 滑橇
02 头 burning    #b83a2480 火 灶 炉 焰 灰烬 晚霞 烫 烧 热 夏 煤 灶灰 渣 最亮 举烛 火星
03 头 slime      #9ac04099 毒 瘟 沼 腐 烂 泡 药 下水道
04 头 shoots     #7a9a4a66 叶 草 蕨 树 芦 荡 苇 藤 竹 竹海 雨林 苔 白杨 坡脚 谷底 松影 松针 木桩 篱笆 豆架 树脂 草浪
05 后 moon       #4a4a8080 月 夜 星 初三 暗 摸黑 没有狼 枯枝 檐角 倒影 不敢开灯
06 前 mist       #d4dee880 陆上漂 云 雾 雨 风 烟 汽 咳嗽 吹灯 丘顶 半空 峰尖 浅云 二月
07 头 struck     #6a5ab873 雷 电 鼓 喊 吵 反对
08 头 starfish   #4aa8b073 贝 礁 滩 沙滩 泥滩 海岸 看见了海
09 颈 teeth      #e0d8c080 骨 坟 墓 尸 碑 肋 埋 牙 死
10 后 sun        #e8b05080 旱 荒 正午 晒 化了 夏地 晾不干 午雨 光斑 草丘 泥裂 渴醒
11 前 rocks      #85868c8c 岩 砖 壁 墙根 陡坡 石桥 界墙 石影 峡底 石阶 崖缝 空山 推墙 高地 崖洞 磨爪 墙头 蛀道 洞底
                           根墙 河床
12 头 blossoms   #f0a0b866 花 春 新娘 婚 伴娘 喜 石楠 梅雨 花期 花漆 四季 新芽
13 前 hoard      #f0c04099 金 钱 欠债 账 债 租 坏账 挤兑
14 头 paperHat   #f0e6cc80 纸 信 画 描 封条 图 稿 助教 背面
15 前 water      #4a88b066 海 潮 浪 井 湖 河 池 泉 溪 塘 湿 桥缝 桥桩 深水 融雪 滩头 檐外 湿袜 汽雾 泡皱 泡澡
                           船 桅 舱 缆 港 水手 漂
16 颈 chain      #4a4a5873 链 锁 缰 囚 套 牢 俘虏 笼 卡在 秋千 秩序 苑中 放生
17 头 crown      #8a2c4a59 王 帅 头领 首领 掌柜 元帅 大王 祭司 船长 将军 领头 帅旗 门第
18 头 candles    #e8d4a866 蜡 两头 烛 灯 守灵 没亮完 守坛 墓园
19 头 helmet     #7a849459 盔 甲 护卫 卫兵 步兵 追兵 守楼 管队伍
20 头 nightcap   #8a90c059 睡 呼噜 困 打盹 梦 床 醒
21 头 strawHat   #c8a05059 麦 种 菜 瓜 豆 农 犁 田头 田鼠 短工 萝卜 田埂 送终 垄
22 头 mushrooms  #6a524080 泥 淤 坑 地底 竹根 露底 藤根 菌林 泥潭
23 头 scar       #3c343466 疤 断 半截 瞎 独 缺 残 破 半只 打过 缝回去 裂蹄
24 头 mask       #5a506059 贼 偷 盗 骗 劫 假 偷煤
25 头 whiteBrows #e4e0d899 老 爷 翁 祖 三百年 四十年 三十年 年纪最大 太奶奶 祖宗
26 头 paint      #b8683c66 追 跑 赶 脱缰 绕 撵 拦 尥蹶 热身
27 后 web        #a8a0b866 网 丝 纺 悬 墙里 阁楼 空屋 纺麦
28 颈 scarf      #f0d8a859 !
29 前 wheel      #8a6a4a59 !车 !轮 车底 辙 旧轮 轮子坟 车阵
30 颈 bib        #c8846059 !吃 !饭 !碗 !啃 !咬 !舔 !喝 !杯 !吞 碗筷 啃到 端盘 散席 席间 冷饭
31 后 notes      #7a90d059 唱 念经 !唱 !歌 !说 !声 !敲 !铃 !听 !话 号子 答到 念祭 夜啼 长舌 梦话 回声 管风琴
32 提 watch      #d0b89059 !等 !晚 !迟 !年 !天 !昨 !早 尽职 慢半拍 轮到 分针 没到 明天 留级 他哥 没下班
00 色 -          -         原样 寒鸦 那种
90 色 -          #3aa890e6 青 青苔
91 色 -          #d8382ce6 红 赤岩 赤尾
92 色 -          #8a4ac8e6 紫 紫岩 紫坡 茄子
93 色 -          #f0c83ae6 黄 黄草
94 色 -          #f4f1e8e6 白 银叶 盐蒿
95 色 -          #94969ce6 灰
96 色 -          #3a3842e6 黑 蕨影
97 色 -          #3a78d0e6 蓝
98 色 -          #58a83ae6 绿 草底
99 色 -          #b8683ae6 铜 铜屋 褐 红褐
`
  .trim()
  .split(/\n(?=\d)/)
  .map((row) => row.split(/\s+/))
  .map(([number, place, drawing, coat, ...words]) => ({
    number,
    place,
    draw: drawings[drawing],
    lie: lying[drawing],
    picture: drawings[drawing] ? number : "手提".includes(place) ? drawing : "-",
    coat,
    words,
  }));

// Belongings that a monster may have as its mark, by their numbers: 40 to 89, then 33 on. New ones come last.
const carried = `
lantern letter purse ledger keys wrench telescope hide teapot sign stamp ticket broom mug ladle bow shovel bomb bucket
bone ruler basket medicine map wheat needle suitcase crook ladder cup scissors slippers pickaxe pot drum flute umbrella
bell fish jewel abacus signpost amber silver anchor feather boots crate book watch hammer spear trident oar saw flowers
helmet
`
  .trim()
  .split(/\s+/);
const coats = ["#f4ecdc59", "#3a302c59", "#b0643859", "#7a90a866", "#d0a04866", "#6a8a4a59"];
const held = (thing) => {
  const at = carried.indexOf(thing);
  return at < 0 ? ["-", "-"] : [String(at < 50 ? 40 + at : at - 17), coats[at % coats.length]];
};

module.exports = { marks, held };
