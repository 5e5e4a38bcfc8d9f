import type { AvatarConfig } from "./avatarConfig";
import { eyeColour, hairColour, skinColours } from "./resolveAvatarColor";

/** On these skin colours, brown eyes are visible only with white around them. */
const darkSkins = ["s4", "s5", "s7"];

/** Eyebrows, eyes, nose, cheeks and mouth. The fringe is behind them. */
export function AvatarFace({ config }: { config: AvatarConfig }) {
  const [, shade] = skinColours(config);
  const eyes = eyeColour(config);
  return (
    <>
      {/* Under a woolly hat only the ends of the eyebrows would show, like smudges. */}
      {config.headwear !== "beanie" && (
        <path
          d="M80 86 Q87 82 94 86 M106 86 Q113 82 120 86"
          fill="none"
          stroke={hairColour(config)}
          strokeWidth="2.6"
          strokeLinecap="round"
          opacity=".9"
        />
      )}
      <g className="avatar-eyes">
        {darkSkins.includes(config.skin) && (
          <>
            <ellipse cx="87" cy="96.2" rx="6.6" ry="5.4" fill="#fff" opacity=".85" />
            <ellipse cx="113" cy="96.2" rx="6.6" ry="5.4" fill="#fff" opacity=".85" />
          </>
        )}
        <circle cx="87" cy="96" r="4.4" fill={eyes} />
        <circle cx="113" cy="96" r="4.4" fill={eyes} />
        <circle cx="88.4" cy="94.6" r="1.3" fill="#fff" />
        <circle cx="114.4" cy="94.6" r="1.3" fill="#fff" />
      </g>
      <path
        d="M100 99 Q97 106 101 107"
        fill="none"
        stroke={shade}
        strokeWidth="2.2"
        strokeLinecap="round"
      />
      <circle cx="80" cy="108" r="5" fill="#f08a8a" opacity=".22" />
      <circle cx="120" cy="108" r="5" fill="#f08a8a" opacity=".22" />
      <path
        d="M90 113 Q100 121 110 113"
        fill="none"
        stroke="#a5504a"
        strokeWidth="2.6"
        strokeLinecap="round"
      />
    </>
  );
}
