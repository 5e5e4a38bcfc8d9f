/*
 * Draws the frames for one base option around the eyes of `AvatarFace`, whose centres are (87, 96)
 * and (113, 96). Moving the eyes there means moving every lens here too.
 */
import { glassesFrameColour, starPath } from "./shapes/shapeMakers";

/** Draws glasses of the base options. `AvatarExtraLayer` draws the others. */
export function AvatarGlasses({ option }: { option: string }) {
  switch (option) {
    // With radius 9 the lenses end at x=96 and start again at x=104, which is where the bridge
    // runs.
    case "round":
      return (
        <g fill="none" stroke={glassesFrameColour} strokeWidth="2.4">
          <circle cx="87" cy="96" r="9" />
          <circle cx="113" cy="96" r="9" />
          <path d="M96 96H104" />
        </g>
      );
    case "square":
      return (
        <g fill="none" stroke={glassesFrameColour} strokeWidth="2.4">
          <rect x="77" y="88" width="19" height="15" rx="4" />
          <rect x="104" y="88" width="19" height="15" rx="4" />
          <path d="M96 95H104" />
        </g>
      );
    // The fill is mostly transparent because glasses are painted after the face and would
    // otherwise hide the eyes.
    case "star":
      return (
        <g
          fill="#ffd25e"
          fillOpacity=".25"
          stroke="#e7a92c"
          strokeWidth="2.2"
          strokeLinejoin="round"
          strokeLinecap="round"
        >
          <path d={starPath(87, 96, 12.5)} />
          <path d={starPath(113, 96, 12.5)} />
          <path d="M97.5 94H102.5" />
        </g>
      );
    // Covers "none", the extra options and unknown values.
    default:
      return null;
  }
}
