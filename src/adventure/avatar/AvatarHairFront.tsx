/*
 * Draws the hair that lies over the head but under the face, as `StudentAvatar` paints
 * `AvatarFace` afterwards. Extra hairstyles leave early, since the default case would otherwise
 * put a short fringe under their own shapes.
 */
import type { AvatarConfig } from "./avatarConfig";
import { isAvatarExtraOption } from "./avatarOptions";
import { hairColour } from "./resolveAvatarColor";
import { shortFringePath } from "./shapes/shapeMakers";

export function AvatarHairFront({ config }: { config: AvatarConfig }) {
  // `AvatarExtraLayer` draws these hairstyles.
  if (isAvatarExtraOption("hair", config.hair)) return null;
  const hair = hairColour(config);
  switch (config.hair) {
    // The arc has the radii of the head ellipse in `AvatarHead`, 34 and 38, so the hair follows
    // the skull. Change both together.
    case "buzz":
      return (
        <path
          d="M66.4 88A34 38 0 0 1 133.6 88C130 76 118 69 100 69C82 69 70 76 66.4 88Z"
          fill={hair}
          opacity=".55"
        />
      );
    case "curly":
      return (
        <>
          <circle cx="70" cy="74" r="12" fill={hair} />
          <circle cx="82" cy="60" r="13" fill={hair} />
          <circle cx="100" cy="54" r="14" fill={hair} />
          <circle cx="118" cy="60" r="13" fill={hair} />
          <circle cx="130" cy="74" r="12" fill={hair} />
          <circle cx="66" cy="90" r="9" fill={hair} />
          <circle cx="134" cy="90" r="9" fill={hair} />
        </>
      );
    case "side":
      return (
        <path
          d="M64 94C57 62 76 45 102 45C126 45 142 62 136 94C135 82 131 74 123 66C112 79 90 84 71 79C67 82 65 87 64 94Z"
          fill={hair}
          stroke={hair}
          strokeWidth="2"
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      );
    // Besides "short", this gives a fringe to "long", "ponytail" and "buns", whose other part
    // comes from `AvatarHairBack`, and to unknown values.
    default:
      return (
        <path
          d={shortFringePath}
          fill={hair}
          stroke={hair}
          strokeWidth="2.6"
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      );
  }
}
