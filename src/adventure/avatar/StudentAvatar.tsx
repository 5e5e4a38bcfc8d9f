/*
 * Builds the whole avatar as one SVG by stacking layers from back to front. The stored choices are
 * first completed with defaults, and the same completed config then goes to every layer. Each base
 * component is paired with an `AvatarExtraLayer` for the same place, and the two divide the
 * options between them. Hair passes through `HairUnderHat`, which cuts it to fit the headwear.
 */
import { type ReactNode, useId } from "react";
import { AvatarAccessory } from "./AvatarAccessory";
import { AvatarBackground } from "./AvatarBackground";
import { AvatarBackpack } from "./AvatarBackpack";
import { AvatarExtraLayer } from "./AvatarExtraLayer";
import { AvatarFace } from "./AvatarFace";
import { AvatarGlasses } from "./AvatarGlasses";
import { AvatarHairBack } from "./AvatarHairBack";
import { AvatarHairFront } from "./AvatarHairFront";
import { AvatarHead } from "./AvatarHead";
import { AvatarHeadwear } from "./AvatarHeadwear";
import { AvatarPet } from "./AvatarPet";
import { AvatarTop } from "./AvatarTop";
import { type StoredAvatar, withAvatarDefaults } from "./avatarConfig";
import { hairClipPath } from "./hairClipPath";

/**
 * Each pair holds the top and bottom colour of a vertical gradient. The keys are used unchanged as
 * element ids, so renaming one breaks any fill that refers to it.
 */
const backgroundGradients = {
  "bg-sky": ["#d6e5ff", "#f3efff"],
  "bg-forest": ["#d4f3e2", "#f0fbf5"],
  "bg-castle": ["#ffe6d2", "#fff6ec"],
  "bg-planet": ["#1b2766", "#3c3fa0"],
  "bg-city": ["#e4dfff", "#f4f2ff"],
};

/**
 * The avatar scales freely: shapes use a fixed 200 by 200 space, and `size` sets only the width
 * and height shown. `title` is what screen readers announce, as the SVG has the role of an image.
 */
export function StudentAvatar({
  config: stored,
  size = 120,
  title = "Avatar ucznia",
}: {
  /**
   * May be null or lack categories.
   */
  config: StoredAvatar;
  size?: number;
  title?: string;
}) {
  // Each avatar needs its own clip path: if a shared one were in a hidden avatar, all others would
  // disappear.
  const clip = `av${useId().replace(/[^A-Za-z0-9]/g, "")}`;
  // Use `config` from here on, not `stored`. Only missing categories are filled in: an unknown
  // option id stays as it is, and the code that draws it has to choose a fallback.
  const config = withAvatarDefaults(stored);
  // The dark frames of glasses need a light rim on the darkest skin colours.
  const hasRim = config.glasses !== "none" && ["s5", "s7"].includes(config.skin);

  // The order of the children is the stacking order. The bag and back hair must precede the
  // clothes, the straps must follow them, and the front hair must come between the head and the
  // face so that the eyebrows stay visible. The outer group trims everything to a circle of radius
  // 100.
  return (
    <svg
      className="student-avatar"
      viewBox="0 0 200 200"
      width={size}
      height={size}
      role="img"
      aria-label={title}
    >
      <defs>
        {Object.entries(backgroundGradients).map(([id, [above, below]]) => (
          <linearGradient key={id} id={id} x1="0" y1="0" x2="0" y2="1">
            <stop offset="0" stopColor={above} />
            <stop offset="1" stopColor={below} />
          </linearGradient>
        ))}
        <clipPath id={clip}>
          <circle cx="100" cy="100" r="100" />
        </clipPath>
        {hasRim && (
          <filter id={`${clip}rim`}>
            <feDropShadow dx="0" dy="0" stdDeviation=".8" floodColor="#fff" floodOpacity=".55" />
          </filter>
        )}
      </defs>
      <g clipPath={`url(#${clip})`}>
        <AvatarBackground option={config.background} />
        <AvatarExtraLayer config={config} layer="background" />
        <AvatarBackpack option={config.backpack} front={false} />
        <AvatarExtraLayer config={config} layer="backpackBack" />
        <HairUnderHat id={`${clip}back`} area={hairClipPath(config, "back")}>
          <AvatarHairBack config={config} />
          <AvatarExtraLayer config={config} layer="hairBack" />
        </HairUnderHat>
        <AvatarTop config={config} />
        <AvatarExtraLayer config={config} layer="top" />
        <AvatarBackpack option={config.backpack} front />
        <AvatarExtraLayer config={config} layer="backpackFront" />
        <AvatarHead config={config} />
        <HairUnderHat id={`${clip}front`} area={hairClipPath(config, "front")}>
          <AvatarHairFront config={config} />
          <AvatarExtraLayer config={config} layer="hairFront" />
        </HairUnderHat>
        <AvatarFace config={config} />
        {/* The editor animates each of these groups when its option changes. */}
        <g className="worn-glasses" filter={hasRim ? `url(#${clip}rim)` : undefined}>
          <AvatarGlasses option={config.glasses} />
          <AvatarExtraLayer config={config} layer="glasses" />
        </g>
        <g className="worn-headwear">
          <AvatarHeadwear config={config} />
          <AvatarExtraLayer config={config} layer="headwear" />
        </g>
        <g className="worn-accessory">
          <AvatarAccessory option={config.accessory} />
          <AvatarExtraLayer config={config} layer="accessory" />
        </g>
        <g className="worn-pet">
          <AvatarPet option={config.pet} />
          <AvatarExtraLayer config={config} layer="pet" />
        </g>
      </g>
    </svg>
  );
}

/**
 * Limits hair to the given area, so that it doesn't show where the headwear should cover it. The
 * `id` must be unique on the page, so the caller adds "back" or "front" to the avatar's own id.
 */
function HairUnderHat({ id, area, children }: { id: string; area?: string; children: ReactNode }) {
  // Without an area the hair is drawn whole, and no clip path is created.
  if (!area) return children;
  return (
    <>
      <clipPath id={id}>
        <path d={area} />
      </clipPath>
      <g clipPath={`url(#${id})`}>{children}</g>
    </>
  );
}
