import type { AvatarExtraShapes } from "../avatarShape";
import { circleShape, ellipseShape, pathShape, strokeStyle } from "./shapeMakers";

/** The colours `top` and `topDark` are those of the avatar's clothes. */
export const extraHeadwear: AvatarExtraShapes = {
  "headwear:bow": {
    headwear: [
      pathShape(
        "M120 52C112 42 98 38 97 47C96 57 104 68 120 52ZM120 52C128 42 142 38 143 47C144 57 136 68 120 52Z",
        "#ec6fa8",
        strokeStyle("#ec6fa8", 3, { transform: "rotate(16,120,52)" }),
      ),
      pathShape(
        "M104 49Q110 50 114 52M136 49Q130 50 126 52",
        "none",
        strokeStyle("#cc5289", 2, { transform: "rotate(16,120,52)" }),
      ),
      circleShape(120, 52, 5.6, "#cc5289"),
    ],
  },
  "headwear:headband": {
    headwear: [
      pathShape("M65 67Q100 39 135 67L137 80Q100 53 63 80Z", "top", strokeStyle("top", 1)),
      pathShape(
        "M92 51Q100 46 108 51Q104 59 108 67Q100 72 92 67Q96 59 92 51Z",
        "topDark",
        strokeStyle("topDark", 2),
      ),
    ],
  },
  "headwear:flowers": {
    headwear: [
      pathShape(
        "M66 78C70 58 84 51 102 51C118 51 132 60 136 78",
        "none",
        strokeStyle("#3fa65b", 4),
      ),
      circleShape(68, 74, 5.5, "#ef6b5c"),
      circleShape(68, 74, 2, "#f2a541"),
      circleShape(77, 62, 5.5, "#ffffff"),
      circleShape(77, 62, 2, "#f2a541"),
      circleShape(89, 54, 5.5, "#f2c14b"),
      circleShape(89, 54, 2, "#f2a541"),
      circleShape(102, 51, 5.5, "#e06aa6"),
      circleShape(102, 51, 2, "#f2a541"),
      circleShape(115, 54, 5.5, "#ef6b5c"),
      circleShape(115, 54, 2, "#f2a541"),
      circleShape(126, 62, 5.5, "#ffffff"),
      circleShape(126, 62, 2, "#f2a541"),
      circleShape(134, 74, 5.5, "#f2c14b"),
      circleShape(134, 74, 2, "#f2a541"),
    ],
  },
  "headwear:helmet": {
    headwear: [
      pathShape("M58 80C54 52 72 36 100 36C128 36 146 52 142 80Q100 66 58 80Z", "top"),
      pathShape(
        "M100 43V58M82 47Q77 53 76 62M118 47Q123 53 124 62",
        "none",
        strokeStyle("topDark", 7),
      ),
      pathShape("M58 80Q100 66 142 80", "none", strokeStyle("topDark", 5)),
    ],
  },
  "headwear:scarf": {
    hairBack: [
      pathShape(
        "M100 39C62 39 50 70 52 102C54 130 60 144 70 154H130C140 144 146 130 148 102C150 70 138 39 100 39Z",
        "top",
      ),
    ],
    headwear: [
      pathShape(
        "M100 40C66 40 52 66 54 98C55 126 74 148 100 150C126 148 145 126 146 98C148 66 134 40 100 40ZM100 66C122 66 132 80 131 98C130 118 118 131 100 131C82 131 70 118 69 98C68 80 78 66 100 66Z",
        "top",
      ),
      pathShape(
        "M61 96C60 70 74 53 100 53C126 53 140 70 139 96",
        "none",
        strokeStyle("topDark", 3, { opacity: 0.6 }),
      ),
    ],
  },
  "headwear:explorer": {
    headwear: [
      pathShape(
        "M70 66C68 48 74 36 86 36Q94 36 100 40Q106 36 114 36C126 36 132 48 130 66Z",
        "#c08d55",
      ),
      pathShape("M70 53Q100 62 130 53V68H70Z", "#7a5030"),
      pathShape(
        "M46 66C60 62 80 64 100 64C120 64 140 62 154 66C162 68 160 75 152 76C120 82 80 82 48 76C40 75 38 68 46 66Z",
        "#a87444",
      ),
    ],
  },
  "headwear:beret": {
    headwear: [
      ellipseShape(100, 58, 38, 13, "topDark", { transform: "rotate(-8,100,58)" }),
      circleShape(98, 45, 3, "topDark"),
    ],
  },
  "headwear:graduate": {
    headwear: [
      pathShape("M68 56V74Q100 84 132 74V56Z", "#2b3550"),
      pathShape("M100 34L152 51L100 68L48 51Z", "#3a4668", strokeStyle("#3a4668", 3)),
      pathShape("M100 51L142 56V74", "none", strokeStyle("#f2c14b", 2.4)),
      pathShape("M139 73H145L146 85H138Z", "#f2c14b", strokeStyle("#f2c14b", 1)),
      circleShape(100, 51, 2.6, "#f2c14b"),
    ],
  },
};
