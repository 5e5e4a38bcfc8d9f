import type { AvatarExtraShapes } from "./avatarShape";
import { extraAccessory } from "./shapes/extraAccessory";
import { extraBackground } from "./shapes/extraBackground";
import { extraBackpack } from "./shapes/extraBackpack";
import { extraGlasses } from "./shapes/extraGlasses";
import { extraHair } from "./shapes/extraHair";
import { extraHeadwear } from "./shapes/extraHeadwear";
import { extraPet } from "./shapes/extraPet";
import { extraTop } from "./shapes/extraTop";

/** The shapes of the extra options. Components draw the base options. */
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
