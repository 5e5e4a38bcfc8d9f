/*
 * Draws the base headwear, which `StudentAvatar` paints over the hair, face and glasses. It
 * doesn't cut the hair itself: `StudentAvatar` clips that separately with the areas from
 * `hairClipPath`, so a changed hat outline may need a changed area there.
 */
import type { AvatarConfig } from "./avatarConfig";
import { topColours } from "./resolveAvatarColor";

export function AvatarHeadwear({ config }: { config: AvatarConfig }) {
  // Caps and beanies have the same colour as the avatar's clothes.
  const [main, dark] = topColours(config);
  switch (config.headwear) {
    case "cap":
      return (
        <>
          <path d="M62 80C59 55 76 42 100 42C124 42 140 54 138 78Q100 70 62 80Z" fill={main} />
          <path
            d="M86 75C100 66 132 62 154 70C163 74 164 84 156 84C136 78 112 79 90 83C82 84 80 78 86 75Z"
            fill={dark}
          />
          <ellipse cx="100" cy="56" rx="4" ry="2.6" fill={dark} />
        </>
      );
    case "beanie":
      return (
        <>
          <path d="M62 80C60 56 76 44 100 44C124 44 140 56 138 80Z" fill={dark} />
          <rect x="60" y="74" width="80" height="12" fill={main} rx="6" />
          <circle cx="100" cy="46" r="7" fill={main} />
        </>
      );
    // The band ends at x=61 and x=139, the middle of the two ear cups (54 to 68 and 132 to 146).
    case "headphones":
      return (
        <>
          <path
            d="M61 92C58 34 142 34 139 92"
            fill="none"
            stroke="#2b3550"
            strokeWidth="6"
            strokeLinecap="round"
            strokeLinejoin="round"
          />
          <rect x="54" y="88" width="14" height="22" fill="#3d70ee" rx="6" />
          <rect x="132" y="88" width="14" height="22" fill="#3d70ee" rx="6" />
        </>
      );
    case "crown":
      return (
        <path
          d="M76 67L80 42L90 54L100 38L110 54L120 42L124 67Q100 73 76 67Z"
          fill="#f2c14b"
          stroke="#d39b1c"
          strokeWidth="2"
          strokeLinejoin="round"
        />
      );
    // Extra options need no check before the switch, because anything without a case draws nothing
    // here.
    default:
      return null;
  }
}
