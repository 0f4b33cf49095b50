// The insides of buildings, and which pieces each of them has.
const { picture } = require("../svg.js");

const pictures = [...Object.entries(require("./rooms/halls.js")), ...Object.entries(require("./rooms/pieces.js"))].map(
  ([name, [wide, high, parts]]) => picture(`room/${name}`, wide, high, parts),
);

// building, roof's tint, hall, left, back, counter, right
const rows = `
旅店      #5f8aa4 wood  hearth     bottles bar    window
铁匠铺    #8a9a58 stone forge      tools   bench  window
镇长大厅  #c0604e wood  books      banner  desk   window
战备大厅  #7a9a6a stone arms       banner  maps   bars
工匠大厅  #d09a44 wood  stores     tools   bench  loom
军政大厅  #5c7cb0 stone arms       banner  maps   window
法师塔    #8674c0 stone books      scrolls desk   window
教堂      #7a9c98 stone shrine     banner  altar  glass
银行      #d0604e stone strongroom scrolls grille wardrobe
塔楼      #9aa0a8 stone arms       banner  maps   window
民房1     #d8704c wood  hearth     scrolls bar    window
民房2     #5f8aa4 wood  hearth     bottles desk   plants
民房3     #8a9a58 wood  stores     bottles bench  stairs
棚屋      #dcb45c cloth stores     tools   bar    window
棚屋1     #c0a05c cloth hearth     tools   bar    plants
棚屋3     #dcb45c cloth arms       bottles bench  loom
棚屋4     #a8a070 cloth stores     scrolls bench  window
帐篷      #d09058 cloth arms       banner  maps   wardrobe
帐篷1     #f4e4c4 cloth stores     bottles desk   plants
城堡      #6a7ca4 stone arms       banner  desk   stairs
地堡      #8a8a78 stone stores     scrolls maps   bars
石堡      #9aa0a8 stone hearth     banner  maps   stairs
实验室    #8a78b0 stone still      bottles desk   plants
树屋      #7a9c80 wood  books      bottles bar    plants
聚义厅    #c0604e stone hearth     banner  maps   window
军团铁匠铺 #8a9a58 stone forge     tools   bench  window
军团祭坛  #8a78b0 stone shrine     banner  altar  glass
佣兵舍屋  #d8704c wood  hearth     tools   bar    wardrobe
军团实验室 #8a78b0 stone still     scrolls desk   window
军团监狱  #8a8a92 stone arms       scrolls desk   bars
军团仓库  #b87058 wood  stores     scrolls desk   wardrobe
`;
const table = rows
  .trim()
  .split("\n")
  .map(row => row.split(/\s+/));

module.exports = { pictures, table };
