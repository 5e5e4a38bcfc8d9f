import type { AvatarExtraShapes } from "../avatarShape";
import {
  avatarBodyPath,
  circleShape,
  pathShape,
  starPath,
  strokeStyle,
  withMirrorImage,
} from "./shapeMakers";

export const extraTop: AvatarExtraShapes = {
  "top:dress": {
    top: [
      pathShape(avatarBodyPath, "top"),
      ...withMirrorImage(
        pathShape(
          "M70 150C54 148 38 160 36 176C35 184 40 188 47 187C58 185 68 178 72 168C75 160 75 151 70 150Z",
          "top",
        ),
      ),
      ...withMirrorImage(
        pathShape("M71 154C75 166 66 182 44 188", "none", strokeStyle("topDark", 2.6)),
      ),
      ...withMirrorImage(
        pathShape("M53 160Q50 169 52 176", "none", strokeStyle("topDark", 2, { opacity: 0.6 })),
      ),
      ...withMirrorImage(
        pathShape("M100 150C94 162 78 162 75 150C79 145 85 142.5 90 142Z", "#ffffff"),
      ),
      circleShape(100, 170, 2.6, "#ffffff"),
      circleShape(100, 183, 2.6, "#ffffff"),
    ],
  },
  "top:overalls": {
    top: [
      pathShape(avatarBodyPath, "#fbe3b4"),
      pathShape("M83 144C87 152 113 152 117 144", "none", strokeStyle("#efcd8c", 4)),
      ...withMirrorImage(pathShape("M70 149L80 172", "none", strokeStyle("top", 9))),
      pathShape("M74 168H126Q130 168 130 172V200H70V172Q70 168 74 168Z", "top"),
      pathShape("M86 180H114V190Q114 196 108 196H92Q86 196 86 190Z", "topDark", { opacity: 0.7 }),
      ...withMirrorImage(circleShape(79, 174, 3, "#f2c14b")),
    ],
  },
  "top:vest": {
    top: [
      pathShape(avatarBodyPath, "#cbd5e8"),
      pathShape("M84 143H116L100 168Z", "#ffffff"),
      ...withMirrorImage(
        pathShape("M66 151C72 147 78 145 84 144L97 164V200H62C66 184 68 168 66 151Z", "top"),
      ),
      ...withMirrorImage(pathShape("M84 144L97 164V200", "none", strokeStyle("topDark", 3))),
      ...withMirrorImage(pathShape("M70 180H88", "none", strokeStyle("topDark", 3))),
    ],
  },
  "top:sport": {
    top: [
      pathShape(avatarBodyPath, "top"),
      ...withMirrorImage(
        pathShape("M38 200C41 172 56 153 78 146C70 160 62 178 58 200Z", "topDark"),
      ),
      ...withMirrorImage(
        pathShape("M78 149C70 162 62 178 58 200", "none", strokeStyle("#ffffff", 3)),
      ),
      pathShape("M84 143L100 158L116 143", "none", strokeStyle("#ffffff", 4)),
      pathShape("M93 170H108L99 189", "none", strokeStyle("#ffffff", 5)),
    ],
  },
  "top:stripes": {
    top: [
      pathShape(avatarBodyPath, "top"),
      pathShape(
        "M58.1,157Q100,163,141.9,157Q145.48,160.5,148.48,164Q100,170,51.52,164Q54.52,160.5,58.1,157Z",
        "#ffffff",
        { opacity: 0.88 },
      ),
      pathShape(
        "M46.8,171Q100,177,153.2,171Q155.06,174.5,156.65,178Q100,184,43.35,178Q44.94,174.5,46.8,171Z",
        "#ffffff",
        { opacity: 0.88 },
      ),
      pathShape(
        "M40.88,185Q100,191,159.12,185Q160.06,188.5,160.83,192Q100,198,39.17,192Q39.94,188.5,40.88,185Z",
        "#ffffff",
        { opacity: 0.88 },
      ),
      pathShape("M83 144C87 152 113 152 117 144", "none", strokeStyle("topDark", 4)),
    ],
  },
  "top:labcoat": {
    top: [
      pathShape(avatarBodyPath, "#f7f9fd"),
      ...withMirrorImage(
        pathShape("M38 200C42 166 58 151 76 146C66 162 60 180 60 200Z", "#d9e1ef"),
      ),
      pathShape("M82 144C90 142 110 142 118 144L100 182Z", "top"),
      ...withMirrorImage(pathShape("M82 143L72 150L78 162L74 166L100 190V182Z", "#dfe5f0")),
      pathShape("M100 186V200", "none", strokeStyle("#cdd5e4", 2.4)),
      pathShape("M118 178H136V190Q136 193 133 193H121Q118 193 118 190Z", "#dfe5f0"),
      pathShape("M123 181V171M129 181V173", "none", strokeStyle("#3d70ee", 3)),
    ],
  },
  "top:hero": {
    top: [
      pathShape(avatarBodyPath, "top"),
      ...withMirrorImage(
        pathShape("M86 143C60 144 38 160 28 200H56C58 178 70 158 88 150Z", "#ef6b5c"),
      ),
      pathShape("M82 144C88 154 112 154 118 144", "none", strokeStyle("topDark", 6)),
      pathShape(starPath(100, 174, 11), "#f2c14b", {
        stroke: "#d39b1c",
        strokeWidth: 2,
        strokeLinejoin: "round",
      }),
    ],
  },
};
