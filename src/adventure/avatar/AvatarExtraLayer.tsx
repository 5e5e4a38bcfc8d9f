import { createElement, Fragment, type SVGProps } from "react";
import type { AvatarConfig } from "./avatarConfig";
import { avatarLayerShapes } from "./avatarLayerShapes";
import type { AvatarLayer } from "./avatarShape";

/**
 * Draws one layer of the avatar's extra options, which are lists of shapes. Other components draw
 * the base options.
 */
export function AvatarExtraLayer({ config, layer }: { config: AvatarConfig; layer: AvatarLayer }) {
  const shapes = avatarLayerShapes(config, layer);
  if (!shapes.length) return null;
  return createElement(
    Fragment,
    null,
    ...shapes.map(({ t, ...attributes }) =>
      createElement<SVGProps<SVGElement>, SVGElement>(t, attributes),
    ),
  );
}
