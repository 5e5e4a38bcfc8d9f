import type { AvatarExtraShapes } from "../avatarShape";
import {
  ellipseShape,
  glassesFrameColour,
  heartPath,
  pathShape,
  rectShape,
  strokeStyle,
  withMirrorImage,
} from "./shapeMakers";

export const extraGlasses: AvatarExtraShapes = {
  "glasses:oval": {
    glasses: [
      ellipseShape(87, 96, 10.5, 7.5, "none", { stroke: glassesFrameColour, strokeWidth: 2.4 }),
      ellipseShape(113, 96, 10.5, 7.5, "none", { stroke: glassesFrameColour, strokeWidth: 2.4 }),
      pathShape("M97.5 95Q100 93 102.5 95", "none", {
        stroke: glassesFrameColour,
        strokeWidth: 2.4,
      }),
    ],
  },
  "glasses:half": {
    glasses: [
      ...withMirrorImage(
        pathShape(
          "M77 92C77 101 81 105 87 105C93 105 97 101 97 92",
          "none",
          strokeStyle(glassesFrameColour, 1.4),
        ),
      ),
      ...withMirrorImage(pathShape("M76 91.5H97.5", "none", strokeStyle(glassesFrameColour, 3.2))),
      pathShape("M97 92.5Q100 90.5 103 92.5", "none", strokeStyle(glassesFrameColour, 2.4)),
    ],
  },
  "glasses:sun": {
    glasses: [
      ...withMirrorImage(
        pathShape(
          "M76 89H98C98 100 94 106 87 106C80 106 76 100 76 89Z",
          glassesFrameColour,
          strokeStyle(glassesFrameColour, 2.4),
        ),
      ),
      ...withMirrorImage(
        pathShape("M81 100L88 92", "none", strokeStyle("#ffffff", 2.4, { opacity: 0.4 })),
      ),
      pathShape("M98 90.5H102", "none", strokeStyle(glassesFrameColour, 3)),
    ],
  },
  // `topDark` is the darker colour of the avatar's top.
  "glasses:colorful": {
    glasses: [
      ...withMirrorImage(
        rectShape(75, 87.5, 22, 18, "none", strokeStyle("topDark", 3.4, { rx: 7 })),
      ),
      pathShape("M97 94Q100 92 103 94", "none", strokeStyle("topDark", 3.4)),
    ],
  },
  "glasses:heart": {
    glasses: [
      pathShape(heartPath(87, 95, 11), "#ff8fb5", { opacity: 0.35 }),
      pathShape(heartPath(113, 95, 11), "#ff8fb5", { opacity: 0.35 }),
      pathShape(heartPath(87, 95, 11), "none", strokeStyle("#d94f86", 2.2)),
      pathShape(heartPath(113, 95, 11), "none", strokeStyle("#d94f86", 2.2)),
      pathShape("M96 93Q100 91 104 93", "none", strokeStyle("#d94f86", 2.2)),
    ],
  },
};
