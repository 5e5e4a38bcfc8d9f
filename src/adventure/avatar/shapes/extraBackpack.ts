import type { AvatarExtraShapes } from "../avatarShape";
import {
  backpackStrapShapes,
  circleShape,
  pathShape,
  rectShape,
  starPath,
  withMirrorImage,
} from "./shapeMakers";

export const extraBackpack: AvatarExtraShapes = {
  "backpack:rainbow": {
    backpackBack: [
      rectShape(34, 150, 22, 46, "#7b56e8", { rx: 8 }),
      rectShape(144, 150, 22, 46, "#7b56e8", { rx: 8 }),
      ...withMirrorImage(pathShape("M34 160V158Q34 150 42 150H48Q56 150 56 158V160Z", "#ef6b5c")),
      ...withMirrorImage(rectShape(34, 158, 22, 7, "#f2ba32")),
      ...withMirrorImage(rectShape(34, 165, 22, 7, "#3fa65b")),
      ...withMirrorImage(rectShape(34, 172, 22, 7, "#3d70ee")),
    ],
    backpackFront: [...backpackStrapShapes("#7b56e8")],
  },
  "backpack:forest": {
    backpackBack: [
      rectShape(34, 150, 22, 46, "#4f8a5b", { rx: 8 }),
      rectShape(144, 150, 22, 46, "#4f8a5b", { rx: 8 }),
      ...withMirrorImage(
        pathShape("M34 164V158Q34 150 42 150H48Q56 150 56 158V164Q45 170 34 164Z", "#8a5a33"),
      ),
      ...withMirrorImage(circleShape(44, 166, 2, "#f2c14b")),
    ],
    backpackFront: [...backpackStrapShapes("#8a5a33")],
  },
  "backpack:stars": {
    backpackBack: [
      rectShape(34, 150, 22, 46, "#233c7c", { rx: 8 }),
      rectShape(144, 150, 22, 46, "#233c7c", { rx: 8 }),
      pathShape(starPath(42, 160, 5), "#f2c14b"),
      pathShape(starPath(158, 158, 5), "#f2c14b"),
      circleShape(50, 154, 1.4, "#ffffff"),
      circleShape(150, 168, 1.4, "#ffffff"),
    ],
    backpackFront: [...backpackStrapShapes("#1a2d60"), pathShape(starPath(152, 166, 7), "#f2c14b")],
  },
  "backpack:rocket": {
    backpackBack: [
      ...withMirrorImage(
        pathShape("M34 196V154C34 144 40 135 46 130C52 135 58 144 58 154V196Z", "#e1e7f4"),
      ),
      ...withMirrorImage(
        pathShape("M35.5 148C37 140 41 134 46 130C51 134 55 140 56.5 148Z", "#ef6b5c"),
      ),
      ...withMirrorImage(pathShape("M34 162L24 178V188L34 182Z", "#ef6b5c")),
      ...withMirrorImage(circleShape(46, 157, 4, "#3d70ee")),
    ],
    backpackFront: [...backpackStrapShapes("#ef6b5c")],
  },
};
