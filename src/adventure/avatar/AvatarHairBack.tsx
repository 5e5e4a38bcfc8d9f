/*
 * Draws the part of a base hairstyle that lies behind the clothes and head, which `StudentAvatar`
 * paints later. `AvatarHairFront` adds the fringe in the same colour.
 */
import type { AvatarConfig } from "./avatarConfig";
import { hairColour } from "./resolveAvatarColor";

export function AvatarHairBack({ config }: { config: AvatarConfig }) {
  const hair = hairColour(config);
  switch (config.hair) {
    case "long":
      return (
        <path
          d="M100 43C66 43 55 68 55 98C55 122 54 142 49 152C47 157 51 160 57 160H143C149 160 153 157 151 152C146 142 145 122 145 98C145 68 134 43 100 43Z"
          fill={hair}
        />
      );
    case "ponytail":
      return (
        <path
          d="M116 52C138 36 160 50 160 78C160 98 170 110 160 130C146 126 141 112 141 98C141 84 134 72 126 66Z"
          fill={hair}
        />
      );
    case "buns":
      return (
        <>
          <circle cx="72" cy="56" r="13" fill={hair} />
          <circle cx="128" cy="56" r="13" fill={hair} />
        </>
      );
    // The other base styles have no back part, and `AvatarExtraLayer` draws that of the extra
    // ones.
    default:
      return null;
  }
}
