import { ownEntry } from "../../core/text/ownEntry";
import { avatarCategories, type StoredAvatar, withAvatarDefaults } from "./avatarConfig";
import { avatarExtraShapes } from "./avatarExtraShapes";
import { isAvatarExtraOption } from "./avatarOptions";
import type { AvatarLayer, AvatarShape } from "./avatarShape";
import { resolveAvatarColor } from "./resolveAvatarColor";

/**
 * The shapes of the avatar's extra options in one layer, in the avatar's own colours. The base
 * options are drawn by components.
 */
export function avatarLayerShapes(stored: StoredAvatar, layer: AvatarLayer): AvatarShape[] {
  const config = withAvatarDefaults(stored);
  return avatarCategories
    .filter((category) => isAvatarExtraOption(category, config[category]))
    .flatMap((category) => {
      const entry = ownEntry(avatarExtraShapes, `${category}:${config[category]}`);
      return entry?.[layer] ?? [];
    })
    .map((shape) => ({
      ...shape,
      fill: resolveAvatarColor(config, shape.fill),
      ...(shape.stroke && { stroke: resolveAvatarColor(config, shape.stroke) }),
    }));
}
