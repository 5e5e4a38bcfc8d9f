import { Vector3 } from "three";
import type { Look } from "./looks";

/** Half the head's width, height and depth. */
const half = new Vector3(0.205, 0.225, 0.195);

/** The middle of the head, above the floor. */
export const headCenter = new Vector3(0, 1.228, 0);

/** How far a beard stands out, in parts of the distance from the middle. */
export const BEARD = 0.045;

/**
 * A point of the head, seen from its middle. `x`, `y` and `z` lie on a ball of radius 1; `lift` is
 * how far above the skin, in parts of the distance.
 */
export function headPoint({ jaw }: Look, x: number, y: number, z: number, lift = 0): Vector3 {
  const width = 1 + jaw * y;
  return new Vector3(x * width, y, z).multiply(half).multiplyScalar(1 + lift);
}

/** A point of the face as it is seen from the front: both from -1 to 1. */
export function facePoint(look: Look, x: number, y: number, lift = 0): Vector3 {
  return headPoint(look, x, y, Math.sqrt(Math.max(0.02, 1 - x * x - y * y)), lift);
}
