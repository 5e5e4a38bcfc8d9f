/*
 * Turns the option ids in an avatar's config into colours from the palettes. Drawing code can ask
 * for one kind of colour directly, or pass a shape's `fill` or `stroke` to `resolveAvatarColor`,
 * which picks the matching function.
 */
import { ownEntry } from "../../core/text/ownEntry";
import type { AvatarConfig } from "./avatarConfig";
import { avatarPalettes } from "./avatarPalettes";

type Pair = readonly [colour: string, shade: string];

export function skinColours({ skin }: AvatarConfig) {
  // An id that is not in the palette gets a default colour, here and in the functions below.
  return ownEntry<Pair>(avatarPalettes.skin, skin) ?? avatarPalettes.skin.s2;
}

export function hairColour({ hairColor }: AvatarConfig) {
  return ownEntry<string>(avatarPalettes.hair, hairColor) ?? avatarPalettes.hair.brown;
}

export function topColours({ topColor }: AvatarConfig) {
  return ownEntry<Pair>(avatarPalettes.top, topColor) ?? avatarPalettes.top.blue;
}

export function eyeColour({ eyes }: AvatarConfig) {
  return ownEntry<string>(avatarPalettes.eyes, eyes) ?? avatarPalettes.eyes.brown;
}

/** Shapes may name one of the pupil's own colours. Any other value is already a colour. */
export function resolveAvatarColor<Value extends string | undefined>(
  config: AvatarConfig,
  value: Value,
) {
  // Skin and top have pairs: "top" takes the colour at index 0 and "topDark" the shade at index 1.
  // "none" passes through unchanged.
  switch (value) {
    case "hair":
      return hairColour(config);
    case "top":
      return topColours(config)[0];
    case "topDark":
      return topColours(config)[1];
    case "skin":
      return skinColours(config)[0];
    case "skinShade":
      return skinColours(config)[1];
    case "eye":
      return eyeColour(config);
    default:
      return value;
  }
}
