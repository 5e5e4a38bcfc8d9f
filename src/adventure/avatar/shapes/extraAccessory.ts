import type { AvatarExtraShapes } from "../avatarShape";
import {
  circleShape,
  heartPath,
  pathShape,
  rectShape,
  starPath,
  strokeStyle,
  withMirrorImage,
} from "./shapeMakers";

export const extraAccessory: AvatarExtraShapes = {
  "accessory:bowtie": {
    accessory: [
      ...withMirrorImage(
        pathShape(
          "M100 152L86 143Q82 141 82 146V158Q82 163 86 161Z",
          "#ef6b5c",
          strokeStyle("#cc5245", 1.6),
        ),
      ),
      rectShape(95.5, 147, 9, 10, "#cc5245", { rx: 3 }),
    ],
  },
  "accessory:book": {
    accessory: [
      rectShape(50, 156, 26, 33, "#ffffff", { rx: 3, transform: "rotate(-10,63,172)" }),
      rectShape(47, 154, 26, 33, "#7b56e8", { rx: 3, transform: "rotate(-10,63,172)" }),
      rectShape(47, 154, 5, 33, "#6140c4", { rx: 2, transform: "rotate(-10,63,172)" }),
      pathShape(heartPath(62, 168, 5), "#ffd25e", { transform: "rotate(-10,63,172)" }),
    ],
  },
  "accessory:starpin": {
    accessory: [
      pathShape(starPath(78, 170, 7), "#f2c14b", { stroke: "#d39b1c", strokeWidth: 1.5 }),
    ],
  },
  "accessory:pencil": {
    accessory: [
      rectShape(50, 80, 30, 6.4, "#f2ba32", { transform: "translate(-7,4),rotate(-24,66,84)" }),
      rectShape(50, 84.2, 30, 2.2, "#d39b1c", { transform: "translate(-7,4),rotate(-24,66,84)" }),
      pathShape("M50 80V86.4L41 83.2Z", "#f3d6ad", {
        transform: "translate(-7,4),rotate(-24,66,84)",
      }),
      pathShape(
        "M44 82.1V84.3L41 83.2Z",
        "#283041",
        strokeStyle("#283041", 1, { transform: "translate(-7,4),rotate(-24,66,84)" }),
      ),
      rectShape(78, 80, 6, 6.4, "#ec6fa8", {
        rx: 2,
        transform: "translate(-7,4),rotate(-24,66,84)",
      }),
      rectShape(76.5, 80, 2.6, 6.4, "#cdd5e4", { transform: "translate(-7,4),rotate(-24,66,84)" }),
    ],
  },
  "accessory:magnifier": {
    accessory: [
      pathShape("M53 176L45 186", "none", strokeStyle("#8a5a33", 6)),
      circleShape(62, 166, 11, "#d9f3ff", { opacity: 0.85 }),
      circleShape(62, 166, 11, "none", { stroke: "#5c6784", strokeWidth: 3.4 }),
      pathShape("M56 164Q58 159 63 159", "none", strokeStyle("#ffffff", 2.2)),
    ],
  },
  "accessory:heartpin": {
    accessory: [
      pathShape(heartPath(78, 171, 7), "#ef6b5c", { stroke: "#cc5245", strokeWidth: 1.2 }),
    ],
  },
  "accessory:trophy": {
    accessory: [
      pathShape(
        "M54 160H47Q47 171 56 172M74 160H81Q81 171 72 172",
        "none",
        strokeStyle("#d39b1c", 2.6),
      ),
      pathShape("M52 155H76C76 168 72 176 64 176C56 176 52 168 52 155Z", "#f2c14b"),
      rectShape(61.5, 175, 5, 8, "#d39b1c"),
      rectShape(55, 182, 18, 6, "#8a5a33", { rx: 2 }),
      pathShape(starPath(64, 164, 5), "#ffffff"),
    ],
  },
};
