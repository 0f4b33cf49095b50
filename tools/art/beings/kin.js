// What tells kin apart: a word in a monster's name, and what it does to the portrait of its model.
"use strict";
const behind = require("./kin/behind.js");
const worn = require("./kin/worn.js");

// A row: number, place, drawing, coat, words. Two digits end the portrait key of whoever has the mark. Saves hold them:
// none is used twice, or for something else. The coat is what the model's own colour moves to, by as much as the last two
// letters say (ff: all the way). Of the words that a name holds the longest decides, of single letters the last; those
// that are in the model's name, too, don't count. "!" begins the names of rare monsters, and words for them alone.
const marks = [
  ["01", "后", behind.ice, "#c4e4ff99", "冰 雪 霜 冻 寒 冬 冷"],
  ["02", "后", behind.flames, "#b83a2480", "火 灶 炉 焰 灰烬 晚霞 烫 烧 热 夏 赤岩 红崖 煤 渣 最亮"],
  ["03", "后", behind.bubbles, "#9ac04099", "毒 瘟 沼 腐 烂 泡 药"],
  ["04", "后", behind.leaves, "#7a9a4a66", "叶 草 蕨 树 芦 荡 苇 藤 竹 竹海 雨林 绿 苔"],
  ["05", "后", behind.moon, "#4a4a8080", "月 夜 星 初三 暗 黑 没有狼"],
  ["06", "后", behind.clouds, "#d4dee880", "云 雾 雨 风 烟 汽 咳嗽"],
  ["07", "后", behind.bolts, "#6a5ab873", "雷 电 鼓 喊 吵 回声 反对"],
  ["08", "后", behind.shell, "#4aa8b073", "贝 礁 滩 沙滩 泥滩 海岸 看见了海"],
  ["09", "后", behind.bones, "#e0d8c080", "骨 坟 墓 尸 碑 肋 埋 牙 死"],
  ["10", "后", behind.rays, "#e8b05080", "旱 荒 正午 晒"],
  ["11", "后", behind.rocks, "#85868c8c", "岩 砖 壁"],
  ["12", "后", behind.petals, "#f0a0b866", "花 春 新娘 婚 伴娘 喜"],
  ["13", "后", behind.coins, "#f0c04099", "金 银 钱 账 债 租"],
  ["14", "后", behind.sheets, "#f0e6cc80", "纸 信 画 描 封条 图 稿 助教"],
  ["15", "前", worn.water, "#4a88b066", "海 潮 浪 井 湖 河 池 泉 溪 塘 湿"],
  ["16", "前", worn.chain, "#4a4a5873", "链 锁 缰 囚 套 牢 俘虏 笼 卡在"],
  ["17", "头", worn.crown, "#8a2c4a59", "王 帅 头领 首领 掌柜 元帅 大王 祭司 船长 将军 领头"],
  ["18", "头", worn.candles, "#e8d4a866", "蜡 烛 灯 守灵 没亮完"],
  ["19", "头", worn.helmet, "#7a849459", "盔 甲 护卫 卫兵 步兵 追兵 守楼 管队伍"],
  ["20", "头", worn.nightcap, "#8a90c059", "睡 困 打盹 梦 床 醒"],
  ["21", "头", worn.strawHat, "#c8a05059", "麦 种 菜 瓜 豆 农 犁 田头 田鼠 短工"],
  ["22", "头", worn.mushrooms, "#6a524080", "泥 淤 坑 地底"],
  ["23", "头", worn.scar, "#3c343466", "疤 断 半截 瞎 独 缺 残 破 半只 打过 缝回去"],
  ["24", "头", worn.mask, "#5a506059", "贼 偷 盗 骗 劫 假"],
  ["25", "头", worn.whiteBrows, "#e4e0d899", "老 爷 翁 祖 三百年 四十年 三十年 年纪最大 太奶奶"],
  ["26", "头", worn.paint, "#b8683c66", "追 跑 赶 绕 撵 拦"],
  ["27", "后", behind.web, "#a8a0b866", "网 丝 纺 悬"],
  ["28", "后", behind.feathers, "#f0d8a859", "! 羽"],
  ["29", "后", behind.wheel, "#8a6a4a59", "船 桅 舱 缆 锚 港 水手 水匪 !车 !轮"],
  ["30", "后", behind.cutlery, "#c8846059", "!吃 !饭 !碗 !啃 !咬 !舔 !喝 !杯 !吞 啃到 端盘"],
  ["31", "后", behind.notes, "#7a90d059", "唱 念经 !唱 !歌 !说 !声 !敲 !铃 !听 !话 答到 念祭"],
  ["32", "后", behind.clock, "#d0b89059", "!等 !晚 !迟 !年 !天 !昨 !早 尽职 慢半拍 轮到 没到 明天 留级 他哥 没下班"],
  ["33", "后", behind.abacus, "#a8705059", "!数 !算 !第 !号 !百 !千 !零 !两 !多 第一号 重数"],
  ["34", "后", behind.signpost, "#b0987859", "!走 !路 !步 !脚"],
].map(([number, place, draw, coat, words]) => ({ number, place, draw, coat, words: words.split(" ") }));

// Belongings that a monster may have as its mark, by their numbers from 40 on: new ones come last.
const carried = `
lantern letter purse ledger keys wrench telescope hide teapot sign stamp ticket broom mug ladle bow shovel bomb bucket
bone ruler basket medicine map wheat needle suitcase crook ladder cup scissors slippers pickaxe pot drum flute umbrella
bell fish jewel
`
  .trim()
  .split(/\s+/);
const coats = ["#f4ecdc59", "#3a302c59", "#b0643859", "#8a8c9266", "#c8a46066", "#6a7a5459"];
const held = (thing) => {
  const at = carried.indexOf(thing);
  return at < 0 ? ["-", "-"] : [String(40 + at), coats[at % coats.length]];
};

module.exports = { marks, held };
