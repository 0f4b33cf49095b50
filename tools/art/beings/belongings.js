// What somebody has with him because his name tells of it. The longest word that the name holds decides, of equal ones
// the last.
"use strict";
const { bounds } = require("./figure.js");
const { held, pairLines, placed } = require("./lib/shapes.js");
const things = {
  ...require("./belongings/tools.js"),
  ...require("./belongings/goods.js"),
  ...require("./belongings/weapons.js"),
};

const words = {
  ladder: "梯子 顶楼 台阶 掀瓦 攻城 落屋",
  saw: "锯手 锯木工 锯条 长齿 伐木工 扛锯 碎锯",
  ledger:
    "账房 账本 补收 账袁 赊账 总账 刻账 查账 啃账 记账老 不赖账 税 书吏 文书 保险 合同 登记 抄经 点数 记名字 记数 还清 墨水 抄笔记 户口 假地契 点错名 划掉 啃契 墨点 档案",
  brush: "扫烟囱",
  boots: "两双鞋 卖雨靴 买旧靴 守鞋 鉴鞋 烤鞋 捡鞋 脚印 磨靴 踩瓦 并排 留痕",
  slippers: "拖鞋 衣柜",
  hide: "皮匠 鼓皮 晾皮 裁皮 蒙鼓",
  drum: "鼓手 敲鼓 打鼓 停鼓 鼓槌 鼓钉 鼓点 点鼓 领拍 管拍 回鼓 鼓叶",
  hammer: "铁匠 锤 铜匠 石匠 锻刀 废铜 门板 塌顶 二手 刻错 钉门 压路 拦道",
  bell: "晨钟骑 钟匠 敲钟神父 钟绳 卖铃铛 摇铃 贝铃 催办 听钟 听见铃",
  telescope: "观星 镜筒 望远镜 瞭望 看星 守望 望星 望远",
  scissors: "园丁 剪绳 裁缝 修剪 剪羊毛 剪毛 剪烛",
  oar: "船夫 船工 渡船 船匠 撑渡 掌舵 领航 渡口 桨 水匪",
  ladle: "浅勺 舀月 大厨 厨 汤 粥 伙夫 做饭 烧饭 热饭 掌勺 争勺 咸淡",
  cover: "传菜 跑堂 伙计 面馆掌柜 大堂掌柜 端盆",
  cleaver: "切墩 磨刀 磨斧 卖肉",
  stamp: "邮戳 盖章的 邵盖章 盖戳 刻章 催款 窗口 催到 红章 错章 拒收",
  letter:
    "邮差 慢递 传令 信使 写信 送信上桥 念信 带信 急信 家书 邮局 贴邮票 告状 信鸽 信封 贺卡 地址 命令 拆信 收件 邮票 税单 信纸",
  medicine: "护士 大夫 麻药 药树 郎中 药剂 巫医 兽医 治腰 治跌打 碎瓶 体温 急诊 瓶里 瓶子 瓶口 捡瓶 划名字 候诊 药渣",
  whistle: "体育",
  book: "讲师 优等生 校长 教书 说书 教认字 教孩子 代写 书页 解释 教唱 悼词 墨水巨",
  keys: "钥匙 房东 锁舌 锁匠 金库 看库 看守 守库 女东家 口令 翻窗 门后 孤门 听门 看门 封门",
  flute: "吹笛 走调 吹号",
  pot: "铜锅",
  egg: "数蛋 护蛋 孵蛋 煮蛋 鸭蛋 孵",
  flowers: "花盆 买花 卖桃花 浇花 摘花 春债",
  gun: "神枪手",
  bone: "磨骨 骨匠 骨雕 接骨 嚼骨 拼错 拾骨",
  suitcase: "租客 房客 长住客 旅客 使臣 流民 换乘",
  ruler:
    "量地 量季 量尺寸 丈量 量雨 量断 量王 量竹 量火 量墙 量钟 量脊 量沼 量沙 量蜡 量弯 量腿 量台阶 行规官 看尺子 标尺 砌歪 论尺",
  wrench: "齿轮 拆车 架桥 扳手 修理 修泵 修桥 管阀门 总工匠 修 风叶 风泵 扛管子 闸墙 闸门 阀门 石闸 轴承",
  needle: "缝反 线头 缝补 缝伤口 补帆 补网 织 衣裳",
  purse:
    "讨债 利息 红利 利滚利 放债 兑钱 押注 银行 算盘 看堆 零头 差两分 金粉 下注 铜板 过路费 假存单 欠条 过桥费 靠岸费 收重了 军饷 不找钱 偷绳头",
  bucket: "水滴 滴水 空桶 守井 挑水 打水 卖水 看井 量井 打井 温泉 驮水 掏管子 水税 枯井 水贩 水囊 露水 搓背",
  mug: "旅店老板 酒 喝多 木塞 塞子",
  broom: "扫 抹迹 橡皮 涂改",
  umbrella: "伞商 伞匠 雨棚 伞里 撑伞 伞林",
  fish: "渔 卖鱼 捕鱼 晒鱼 说鱼",
  wheat: "种麦 麦穗 麦田 磨坊 面粉 拾穗 插秧 磨镰",
  crook: "牧羊 牧科多 羊倌 放鹅 驯龙 驯兽 驯手 偷羊 牧场",
  teapot: "茶 茶垄 茶渣 壶里",
  crate: "挑夫 扁担 扛绳 扛帐篷 搬家的 搬道 剩下 一趟 搬行李 搬家具 挑担 签收 沙袋 歇担 抢货 磨盘 撞木",
  spear:
    "军需官 哨兵 守备 巡官 巡堤 哨长 守门 队正 骑手 卫士 倒旗 队尾 升旗 挥旗 打旗 信号兵 老兵 旧旗 站岗 望风 旗角 啃旗 空旗 巡丁",
  lantern:
    "执灯 提灯 掌灯 守灯 捧烛 点路灯 灯匠 灯塔 守烛 放风灯 挂贝灯 领路 五更 矿灯 值夜 蜡烛 制烛 灯油 连值 引路 护灯 探洞",
  bow: "猎手 猎户 猎人 弓匠 瞄准",
  honey: "养蜂 蜂蜜",
  staff: "法师",
  column: "抬柱",
  cup: "不败 斗场 擂主 剪芯",
  pickaxe: "矿工 矿监 老矿 老镐 隧道 挖穿 矿车",
  shovel: "司炉 炉工 捅炉 添煤 推煤 丢煤 种瓜 种豆 种菜 种田 塌方 挖坑 埋过",
  bomb: "闷响 噗嗤 火药",
  crystal: "先知 算命",
  sign: "挂牌 门牌 没有名字 查无 抽屉 问名字 卡在弯道 认领 名字 告示 没贴签 牌位 不许插队 守篱 单号 双号 贵姓",
  moon: "月光 月布 月底 舀月亮",
  cloud: "赶云 舀云 称云 钓云 晒云 撑云 借天气",
  branch: "守枝 折枝 撑枝 年轮 捂根 竹鼠 采药 草药 树医",
  crown: "候补 亲王 无眠 伯爵夫人",
  map: "地图 测绘 图纸 画匠 导游 通关 借了路 迷路 擦错 描边 不认路 找错",
  ticket: "船票 检票 收票 补票 站票 门票 站台 号牌 第一号 弃权票 领牌 柜台 取号 排队的 插队 撕票 号码",
  basket: "苹果 馒头 烧饼 圆饼 栗子 腌菜 腊肉 奶酪 糖 香料 辣椒 赶集 笋 土豆 倒果 竹篓 冻果 煤筐 放蚜",
  jewel: "水晶 估价 阔过 捡珠 屋檐 贵人",
  watch: "整点 早一刻 怀表 时刻表 数沙子 替班 迟到一刻 守午 失约 加班",
  abacus: "数到 核对 数影子",
  signpost: "路牌 问路 回头路 界桩 界石 逆行 让道 岔路 路口 界树 让路 近路",
  amber: "琥珀",
  silver: "银器 银匠",
  anchor: "锚 船底 船鼠 舱底",
  trident: "铜叉",
  helmet: "头盔",
  feather: "羽毛 鹅 鸭子 抢鸭 翅膀 鸽鹰 标本",
};

// What hangs by its handle: the hand is above it.
const hanging = "bucket basket suitcase lantern teapot purse keys pot boots fish anchor bell watch".split(" ");
const hangs = (thing) => hanging.includes(thing);

// Beside the right shoulder, before the figure
function draw({ draw, turn = 0, scale = 1 }, isHanging) {
  const thing = held(draw(), 420, 414, turn, scale * 0.7);
  if (isHanging) {
    const { left, right, top } = bounds(thing);
    return placed(thing, 410 - (left + right) / 2, 494 - top);
  }
  return placed(thing, Math.min(0, 504 - bounds(thing).right), 0);
}

// In a portrait it is as large as the place beside the chin lets it be, for a hand at its foot or at its handle; face:
// what it has left there.
function show({ draw, face = () => [], turn = 0, scale = 1 }, isHanging) {
  const lean = isHanging ? 0 : turn / 3,
    thing = held(draw(), 0, 0, lean, scale),
    { left, right, top, bottom } = bounds(thing),
    grip = isHanging ? (left + right) / 2 : -Math.tan((lean * Math.PI) / 180) * (bottom - 36),
    size = Math.min(164 / (right - left), (isHanging ? 172 : 270) / (bottom - top), 100 / (right - grip));
  return [...face(), ...placed(thing, 398 - grip * size, isHanging ? 336 - top * size : 508 - bottom * size, 0, size)];
}

// For an animal: it hangs from its neck.
function wear({ draw }) {
  const { left, right, top, bottom } = bounds(draw()),
    [width, height] = [right - left, bottom - top];
  const isLong = height > 1.6 * width,
    scale = isLong ? 190 / height : 122 / Math.max(width, height);
  return [
    ...[[20], [9, "#c8503a"]].flatMap((look) => pairLines("48,412 32,452 0,480", ...look)),
    ...(isLong
      ? held(draw(), 256, 480 - ((top + bottom) / 2) * scale, 74, scale)
      : held(draw(), 256 + (256 - (left + right) / 2) * scale, 474 - top * scale, 0, scale)),
  ];
}

module.exports = {
  belongings: Object.entries(words).map(([thing, text]) => ({
    thing,
    words: text.split(" "),
    place: hangs(thing) ? "提" : "手",
    draw: () => draw(things[thing], hangs(thing)),
    show: () => show(things[thing], hangs(thing)),
    wear: () => wear(things[thing]),
  })),
  drawHeld: (thing) => draw(things[thing]),
};
