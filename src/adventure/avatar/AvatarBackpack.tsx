/*
 * Draws the base backpacks, and any unknown option, in two passes chosen by `front`.
 * `StudentAvatar` calls it with `front` false before the clothes and with `front` true after them,
 * because SVG paints later elements on top. Both passes must get the same option, or the bag and
 * its straps won't match.
 */
import { isAvatarExtraOption } from "./avatarOptions";
import { strapPaths } from "./shapes/shapeMakers";

/** Rendered twice: the bag behind the body, its straps in front. */
export function AvatarBackpack({ option, front }: { option: string; front: boolean }) {
  // `AvatarExtraLayer` draws the extra backpacks.
  if (option === "none" || isAvatarExtraOption("backpack", option)) return null;
  // The two halves mirror each other around x=100: 34 to 56 on one side, 144 to 166 on the other.
  if (!front) {
    const colour = bagColour(option);
    return (
      <>
        <rect x="34" y="150" width="22" height="46" rx="8" fill={colour} />
        <rect x="144" y="150" width="22" height="46" rx="8" fill={colour} />
      </>
    );
  }
  return (
    <>
      {strapPaths.map((d) => (
        <path
          key={d}
          d={d}
          fill="none"
          stroke={option === "astronaut" ? "#9aa3b5" : "#2b3550"}
          strokeWidth="6"
          strokeLinecap="round"
          opacity=".75"
        />
      ))}
      {option === "shield" && (
        <path
          d="M152 160l5.5 2.24v5.04q0 4.48-5.5 6.72q-5.5-2.24-5.5-6.72v-5.04z"
          fill="#fff"
          opacity=".9"
        />
      )}
    </>
  );
}

/**
 * Any option other than the two named here gets the school colour.
 */
function bagColour(option: string) {
  if (option === "astronaut") return "#d7dce6";
  return option === "shield" ? "#6a4bc4" : "#f2a541";
}
