import type { AvatarExtraShapes } from "./avatarShape";
import { extraAccessory } from "./shapes/extraAccessory";
import { extraBackground } from "./shapes/extraBackground";
import { extraBackpack } from "./shapes/extraBackpack";
import { extraGlasses } from "./shapes/extraGlasses";
import { extraHair } from "./shapes/extraHair";
import { extraHeadwear } from "./shapes/extraHeadwear";
import { extraPet } from "./shapes/extraPet";
import { extraTop } from "./shapes/extraTop";

/**
 * The avatar's extra options, which are lists of shapes. Components such as `AvatarGlasses` draw
 * the base options.
 */
export const avatarExtraShapes: AvatarExtraShapes = {
  ...extraHair,
  ...extraGlasses,
  ...extraTop,
  ...extraHeadwear,
  ...extraBackpack,
  ...extraPet,
  ...extraBackground,
  ...extraAccessory,
};
