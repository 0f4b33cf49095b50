// A pass that can't be read any more: two halves, held by a few stitches.
const { down, box, disc, shape, line, placed, picture } = require("../svg.js");
const { inked } = require("./emblem.js");
const rip = "L690 0L664 60L708 118L650 184L700 246L640 306L686 372L648 430L668 480";
const back = "L640 480L620 430L658 372L612 306L672 246L622 184L680 118L636 60L662 0";
const paper = down("#fdf6e2", "#e2cd9c");
const torn = [
  placed(
    10,
    26,
    [
      shape(
        `M30 0${back
          .split("L")
          .reverse()
          .slice(0, -1)
          .map(p => "L" + p)
          .join("")}L30 480Q0 480 0 450L0 30Q0 0 30 0Z`,
        inked(paper, 11),
      ),
      box(44, 44, 250, 280, 16, inked("#c9b184", 9)),
      disc(169, 150, 56, "#8f7a56"),
      shape("M74 318Q74 222 169 222Q264 222 264 318Z", "#8f7a56"),
      ...[
        [340, 90, 230],
        [340, 160, 180],
        [340, 230, 240],
        [44, 390, 420],
      ].map(([x, y, w]) => line(x, y, x + w, y, "#b89a68", 20, { ends: true })),
    ],
    1,
    -4,
  ),
  placed(
    70,
    -6,
    [
      shape(
        `M1050 0L690 0${rip.slice(rip.indexOf("L", 2))}L1050 480Q1080 480 1080 450L1080 30Q1080 0 1050 0Z`,
        inked(paper, 11),
      ),
      ...[
        [760, 90, 240],
        [740, 160, 200],
        [770, 390, 120],
      ].map(([x, y, w]) => line(x, y, x + w, y, "#b89a68", 20, { ends: true })),
      disc(930, 320, 92, { edge: "#b5402c", thick: 12, alpha: 0.7 }),
      disc(930, 320, 72, { edge: "#b5402c", thick: 5, alpha: 0.7 }),
      shape("M884 352L974 284M900 340L884 324M892 360L876 344", { edge: "#b5402c", thick: 14, alpha: 0.7, ends: true }),
      disc(950, 330, 26, { fill: "#b5402c", alpha: 0.7 }),
    ],
    1,
    5,
  ),
];
module.exports = { pictures: [picture("pass_torn", 1190, 640, placed(20, 40, torn))] };
