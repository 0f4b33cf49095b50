// The buildings' own pictures, as lists, panels and the fronts of bodies show them, and which body each of them has.
const { mix, lighter, darker, lamp, down, box, line, shape, placed, picture } = require("../svg.js");
const { emblem } = require("../things/painted.js");

// picture, body, sign, colour
const rows = `
旅店      inn           bed               #8a5a3c
铁匠铺    smithy        anvil-impact      #7a4a2a
拍卖行    auction       gavel             #5a6a8a
银行      bank          coins             #8a6a2a
战备大厅  hall_green    crossed-swords    #7a3c34
工匠大厅  workshop      hammer-nails      #6a5a4a
军政大厅  hall_blue     tower-flag        #4a5a8a
镇长大厅  hall_red      scales            #7a6a3a
教堂      church        praying           #5a6a9a
法师塔    tower_violet  wizard-staff      #5a4a9a
塔楼      watchtower    stone-tower       #6a6a70
哨塔      lookout       watchtower        #7a5a3a
灯塔      lighthouse    lighthouse        #4a7a8a
钟楼      church        ringing-bell      #8a6a2a
民房1     cottage       house             #7a5a4a
民房2     townhouse     family-house      #5a6a7a
民房3     farmhouse     wood-cabin        #6a6a4a
粮仓      barn          grain-bundle      #8a6a2a
仓库      barn          warehouse         #6a5a4a
磨坊      watermill     water-mill        #6a7a8a
风车      mill          windmill          #7a6a5a
麦田      field         wheat             #8a7a2a
棚屋      hut           hut               #7a6a3a
棚屋1     hut_green     leaf-hut          #6a7a4a
棚屋3     hut_red       awning            #8a5a3a
棚屋4     hut_grey      hut               #5a6a6a
图腾屋    hut_totem     totem             #8a4a3a
帐篷      tent_hide     camping-tent      #7a5a3a
帐篷1     tent_cloth    barracks-tent     #6a6a5a
城堡      castle        castle            #5a6a8a
石堡      castle        hill-fort         #6a6a6a
地堡      castle        bunker            #5a5a4a
监狱      castle        window-bars       #5a5a6a
大门      gate          medieval-gate     #6a5a4a
树屋      treehouse     treehouse         #5a7a4a
树        tree          fruit-tree        #4a7a3a
矿洞      cave          gold-mine         #7a6a4a
地铁      cave          subway-train      #4a6a7a
墓穴      grave         tombstone         #5a6a5a
祭坛      altar         star-altar        #6a4a8a
水晶之柱  crystal       crystal-cluster   #3a6a9a
水井      well          well              #4a6a7a
竞技场    arena         arena             #8a4a3a
实验室    laboratory    bubbling-flask    #4a7a4a
飞艇      airship       zeppelin          #8a5a3a
雪屋      igloo         igloo             #5a7a9a
地精传送  portal        magic-portal      #3a7a6a
传送阵    portal        star-gate         #3a6a8a
码头      dock          wooden-pier       #3a6a8a
告示      board         scroll-unfurled   #8a7a4a
邮箱      mailbox       mailbox           #8a4a3c
路牌      signpost      direction-signs   #8a6a4a
狮鹫      roost         griffin-symbol    #7a6a9a
遗迹      ruin          ancient-ruins     #8a6a4a
旋涡      rift          vortex            #7a3a9a
陷阱      gate          dungeon-gate      #6a5a8a
陷阱_大   gate_large    dungeon-gate      #8a3a3a
`;
const table = rows
  .trim()
  .split("\n")
  .map(row => row.split(/\s+/));

const pictures = table.map(([name, , icon, colour]) =>
  picture(`Img_JianZhu/${name}`, 512, 512, [
    box(15, 15, 482, 482, 49, lamp(lighter(colour, 0.08), darker(colour, 0.35), darker(colour, 0.6))),
    placed(256, 256, emblem(icon, 390, colour)),
  ]),
);

// The same as a board of painted wood that hangs beside a door. Its hooks are at the upper edge.
const INK = "#3a2413";
const boards = table.map(([name, , icon, colour]) => {
  const wood = mix(colour, "#6a4024", 0.5);
  return picture(`board/${name}`, 512, 512, [
    [130, 382].map(x => [line(x, 0, x, 60, INK, 24), line(x, 0, x, 60, "#a89a84", 10)]),
    shape("M20 48H492V356Q492 438 256 500Q20 438 20 356Z", {
      fill: down(lighter(wood, 0.3), darker(wood, 0.1)),
      edge: INK,
      thick: 20,
      ends: true,
    }),
    shape("M48 76H464V346Q464 414 256 468Q48 414 48 346Z", { edge: lighter(wood, 0.55), thick: 9, alpha: 0.8 }),
    placed(256, 250, emblem(icon, 340, lighter(colour, 0.45))),
  ]);
});

module.exports = { pictures: [...pictures, ...boards], table };
