/*
 * Draws the clothes of the base options in the two shades that `topColours` returns for the
 * avatar. Most cases start from one shared body shape and add details in the darker shade.
 * `StudentAvatar` paints the result over the bag and back hair, and under the straps and head.
 */
import type { AvatarConfig } from "./avatarConfig";
import { isAvatarExtraOption } from "./avatarOptions";
import { topColours } from "./resolveAvatarColor";
import { avatarBodyPath } from "./shapes/shapeMakers";

/** Draws a top of the base options. `AvatarExtraLayer` draws the others. */
export function AvatarTop({ config }: { config: AvatarConfig }) {
  // Without this return, the default case would paint a plain body for extra tops as well.
  if (isAvatarExtraOption("top", config.top)) return null;
  const [main, dark] = topColours(config);
  // Each case places this element itself, since its position among the other shapes decides what
  // it covers.
  const body = <path d={avatarBodyPath} fill={main} />;
  switch (config.top) {
    // The hood comes before the body, so that the body hides its lower part. The cords and the
    // pocket line come after it to stay visible.
    case "hoodie":
      return (
        <>
          <path d="M63 160C54 134 74 123 100 123C126 123 146 134 137 160Z" fill={dark} />
          {body}
          <path
            d="M90 151V167M110 151V167"
            fill="none"
            stroke="#fff"
            strokeWidth="3.4"
            strokeLinecap="round"
            strokeLinejoin="round"
            opacity=".85"
          />
          <path
            d="M70 200C72 187 82 183 100 183C118 183 128 187 130 200"
            fill="none"
            stroke={dark}
            strokeWidth="3"
            strokeLinecap="round"
            strokeLinejoin="round"
            opacity=".6"
          />
        </>
      );
    case "tshirt":
      return (
        <>
          {body}
          <path
            d="M83 144C87 152 113 152 117 144"
            fill="none"
            stroke={dark}
            strokeWidth="4"
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        </>
      );
    case "sweater":
      return (
        <>
          {body}
          <path
            d="M82 144C86 153 114 153 118 144"
            fill="none"
            stroke={dark}
            strokeWidth="6"
            strokeLinecap="round"
            strokeLinejoin="round"
          />
          <path
            d="M46 178Q100 190 154 178"
            fill="none"
            stroke={dark}
            strokeWidth="8"
            opacity=".45"
          />
        </>
      );
    // The details are a zip down the middle, two collar edges that run towards it, and a pocket on
    // one side only.
    case "jacket":
      return (
        <>
          {body}
          <path
            d="M100 150V200"
            fill="none"
            stroke={dark}
            strokeWidth="3"
            strokeLinecap="round"
            strokeLinejoin="round"
          />
          <path
            d="M83 144L97 162M117 144L103 162"
            fill="none"
            stroke={dark}
            strokeWidth="5"
            strokeLinecap="round"
            strokeLinejoin="round"
          />
          <path
            d="M114 176H130V187Q130 190 127 190H117Q114 190 114 187Z"
            fill={dark}
            opacity=".6"
          />
        </>
      );
    // The suit keeps a pale body whatever the chosen colour, so it repeats the body path with its
    // own fill instead of using `body`. The clothes' colour appears on the two side panels, which
    // mirror each other around x=100, and on the round button.
    case "space":
      return (
        <>
          <path d={avatarBodyPath} fill="#eef1f7" />
          <path d="M38 200C41 172 55 154 74 147C68 164 67 182 69 200Z" fill={main} opacity=".85" />
          <path
            d="M162 200C159 172 145 154 126 147C132 164 133 182 131 200Z"
            fill={main}
            opacity=".85"
          />
          <ellipse cx="100" cy="146" rx="22" ry="7" fill="#c9d1e0" />
          <circle cx="100" cy="176" r="7" fill={main} />
        </>
      );
    // An unknown top still gives the avatar a plain body in its chosen colour, not the default
    // hoodie.
    default:
      return body;
  }
}
