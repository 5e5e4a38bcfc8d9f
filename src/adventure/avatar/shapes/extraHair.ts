import type { AvatarExtraShapes } from "../avatarShape";
import {
  circleShape,
  ellipseShape,
  pathShape,
  rectShape,
  shortFringePath,
  strokeStyle,
  withMirrorImage,
} from "./shapeMakers";

export const extraHair: AvatarExtraShapes = {
  "hair:bob": {
    hairBack: [
      pathShape(
        "M100 42C64 42 52 68 53 98C53 112 52 120 55 128C58 136 72 137 80 133H120C128 137 142 136 145 128C148 120 147 112 147 98C148 68 136 42 100 42Z",
        "hair",
      ),
    ],
    hairFront: [
      pathShape(
        "M57 122C50 74 66 42 100 42C134 42 150 74 143 122C134 118 131 104 130 91C129 83 127 79 123 78C108 81 92 81 77 78C73 79 71 83 70 91C69 104 66 118 57 122Z",
        "hair",
      ),
    ],
  },
  "hair:braids": {
    hairFront: [
      pathShape(
        "M62 98C58 62 76 45 100 45C124 45 142 62 138 98L133 93C131 81 120 71 100 58C80 71 69 81 67 93Z",
        "hair",
      ),
      ...withMirrorImage(ellipseShape(60, 101, 7, 8, "hair")),
      ...withMirrorImage(ellipseShape(59, 115, 6.6, 7.6, "hair")),
      ...withMirrorImage(ellipseShape(60, 129, 6.2, 7.2, "hair")),
      ...withMirrorImage(ellipseShape(59, 142, 5.8, 6.8, "hair")),
      ...withMirrorImage(
        pathShape("M55 107Q59 110 64 107", "none", strokeStyle("#000000", 1.2, { opacity: 0.2 })),
      ),
      ...withMirrorImage(
        pathShape("M55 121Q59 124 64 121", "none", strokeStyle("#000000", 1.2, { opacity: 0.2 })),
      ),
      ...withMirrorImage(
        pathShape("M55 135Q59 138 64 135", "none", strokeStyle("#000000", 1.2, { opacity: 0.2 })),
      ),
      ...withMirrorImage(circleShape(59, 150, 3.6, "#ef6b5c")),
    ],
  },
  "hair:afro": {
    hairBack: [circleShape(100, 82, 50, "hair")],
    hairFront: [
      pathShape(
        "M63 96C58 62 76 49 100 49C124 49 142 62 137 96C135 88 133 83 128 81C126 75 120 73 115 74C111 69 104 69 100 72C96 69 89 69 85 74C80 73 74 75 72 81C67 83 65 88 63 96Z",
        "hair",
      ),
    ],
  },
  "hair:puffs": {
    hairBack: [
      ...withMirrorImage(
        pathShape(
          "M74.2,65.32A7.04,7.04,0,0,1,66.75,75.13A7.04,7.04,0,0,1,54.75,77.86A7.04,7.04,0,0,1,43.8,72.23A7.04,7.04,0,0,1,39.02,60.88A7.04,7.04,0,0,1,42.66,49.12A7.04,7.04,0,0,1,53.01,42.45A7.04,7.04,0,0,1,65.22,43.99A7.04,7.04,0,0,1,73.59,53.02A7.04,7.04,0,0,1,74.2,65.32Z",
          "hair",
        ),
      ),
    ],
    hairFront: [pathShape(shortFringePath, "hair", strokeStyle("hair", 2.6))],
  },
  "hair:spiky": {
    hairFront: [
      pathShape(
        "M64 92C62 84 61 77 61 71L52 64L64 60L60 46L76 51L79 36L91 45L101 31L109 45L123 36L124 51L140 46L136 60L148 65L139 72C139 80 138 86 136 92C134 82 130 76 124 72L115 79L108 69L98 79L91 69L81 78L77 72C70 76 66 82 64 92Z",
        "hair",
        strokeStyle("hair", 2.4),
      ),
    ],
  },
  "hair:wavy": {
    hairBack: [
      pathShape(
        "M100 41C64 41 53 66 55 90C56 102 46 106 47 120C48 132 55 134 50 148C47 158 52 168 62 168H138C148 168 153 158 150 148C145 134 152 132 153 120C154 106 144 102 145 90C147 66 136 41 100 41Z",
        "hair",
      ),
    ],
    hairFront: [
      ...withMirrorImage(
        pathShape(
          "M100 44C72 43 58 64 59 90C60 102 52 108 53 120C54 130 61 134 58 146C57 152 60 157 64 158C70 150 69 140 66 130C63 120 70 112 68 98C68 84 78 70 100 62Z",
          "hair",
        ),
      ),
    ],
  },
  "hair:topknot": {
    hairBack: [circleShape(100, 40, 14, "hair")],
    hairFront: [
      pathShape(shortFringePath, "hair", strokeStyle("hair", 2.6)),
      rectShape(90, 47, 20, 5, "topDark", { rx: 2.5 }),
    ],
  },
};
