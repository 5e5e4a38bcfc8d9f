import { Vector3 } from "three";
import type { Look } from "./looks";

/** Half of the head's width, height and depth. */
const half = new Vector3(0.205, 0.225, 0.195);

/** The middle of the head. The floor is at height 0. */
export const headCenter = new Vector3(0, 1.228, 0);

/** The thickness of a beard, relative to the distance from the middle of the head. */
export const BEARD_THICKNESS = 0.045;

/**
 * A point of the head, relative to its middle. `x`, `y` and `z` are on a sphere with radius 1.
 * `lift` is the height above the skin, relative to the distance from the middle.
 */
export function headPoint({ jaw }: Look, x: number, y: number, z: number, lift = 0): Vector3 {
  const width = 1 + jaw * y;
  return new Vector3(x * width, y, z).multiply(half).multiplyScalar(1 + lift);
}

/** A point of the face as seen from the front. `x` and `y` are from -1 to 1. */
export function facePoint(look: Look, x: number, y: number, lift = 0): Vector3 {
  return headPoint(look, x, y, Math.sqrt(Math.max(0.02, 1 - x * x - y * y)), lift);
}
