import {
  type BufferGeometry,
  Color,
  MathUtils,
  SphereGeometry,
  TorusGeometry,
  type Vector3,
} from "three";
import { BEARD_THICKNESS, facePoint, headCenter, headPoint } from "./headShape";
import type { Look } from "./looks";
import type { MeshBuilder } from "./MeshBuilder";

const { smoothstep, lerp } = MathUtils;

/** Adds the skull, ears, nose and hair, and the glasses and beard of figures that have them. */
export function addHead(body: MeshBuilder, joint: number, look: Look): void {
  const add = (shape: BufferGeometry, paint: string | ((point: Vector3) => Color)) => {
    shape.translate(...headCenter.toArray());
    body.add(joint, shape, paint);
  };

  const skull = deformedSphere(48, 36, (x, y, z) => headPoint(look, x, y, z));
  add(skull, skinPaint(look));
  for (const side of hasLongHair(look) ? [] : [-1, 1]) {
    const ear = new SphereGeometry(0.045, 16, 12).scale(0.55, 1.1, 0.8);
    add(ear.translate(side * 0.203, -0.035, -0.005), look.skin);
  }
  const nose = facePoint(look, 0, -0.33, 0.015);
  add(
    new SphereGeometry(0.021, 16, 12).scale(1.15, 0.85, 0.8).translate(...nose.toArray()),
    look.skin,
  );

  add(
    deformedSphere(72, 48, (x, y, z) => hairPoint(look, x, y, z)),
    look.hair,
  );
  if (look.hairStyle === "bun") {
    add(
      new SphereGeometry(0.078, 24, 18).scale(1.1, 0.9, 1).translate(0, 0.285, -0.045),
      look.hair,
    );
  }
  if (look.hasBeard)
    add(
      deformedSphere(64, 48, (x, y, z) => beardPoint(look, x, y, z)),
      look.hair,
    );
  if (look.glasses) addGlasses(add, look, look.glasses);
}

const hasLongHair = ({ hairStyle }: Look) => hairStyle === "bob" || hairStyle === "bun";

/** Builds a sphere and moves each of its points with `place`. */
function deformedSphere(
  across: number,
  down: number,
  place: (x: number, y: number, z: number) => Vector3,
): BufferGeometry {
  const ball = new SphereGeometry(1, across, down);
  const position = ball.getAttribute("position");
  for (let at = 0; at < position.count; at++) {
    const point = place(position.getX(at), position.getY(at), position.getZ(at));
    position.setXYZ(at, ...point.toArray());
  }
  return ball;
}

/** Returns a function for the colour of the skin at a point. The cheeks are redder. */
function skinPaint(look: Look) {
  const skin = new Color(look.skin);
  const blush = new Color(look.blush);
  return (point: Vector3) => {
    const local = point.clone().sub(headCenter);
    const nearest = Math.min(
      ...[-1, 1].map((side) => local.distanceTo(facePoint(look, side * 0.62, -0.4))),
    );
    return skin.clone().lerp(blush, 0.5 * (1 - smoothstep(nearest, 0.012, 0.062)));
  };
}

/**
 * How far a point of the head is inside the hair; below 0, it is bare. `x`, `y` and `z` are on a
 * sphere with radius 1.
 */
function hairCover({ hairStyle }: Look, x: number, y: number, z: number): number {
  const front = smoothstep(z, -0.1, 0.45);
  const behind = 1 - smoothstep(z, -0.5, 0.1);
  if (hairStyle === "short") {
    // The fringe is higher on one side.
    const fringe = 0.46 + 0.22 * x - 0.22 * x * x;
    return y - lerp(lerp(-0.08, -0.62, behind), fringe, front);
  }
  if (hairStyle === "neat") {
    const fringe = 0.6 + 0.12 * x - 0.3 * x * x;
    return y - lerp(lerp(0, -0.62, behind), fringe, front);
  }
  // From a parting, the hair falls along both sides of the face down to the chin.
  const parted = Math.abs(x + 0.22);
  const curtain = 0.72 - 0.62 * parted ** 1.5;
  const opening = y > 0 ? y - curtain : Math.abs(x) - lerp(0.86, 0.74, smoothstep(-y, 0, 1));
  return z > 0 ? Math.max(opening, -z + 0.12) : 0.5;
}

function hairPoint(look: Look, x: number, y: number, z: number): Vector3 {
  const cover = smoothstep(hairCover(look, x, y, z), -0.06, 0.14);
  const volume = look.hairStyle === "neat" ? 0.075 : 0.105;
  const lift = lerp(-0.12, volume, cover);
  if (!hasLongHair(look) || y > 0) return headPoint(look, x, y, z, lift);

  // Long hair hangs down around the neck and doesn't follow the chin.
  const around = Math.hypot(x, z) || 1;
  const hanging = around ** 0.4 / around;
  const point = headPoint({ ...look, jaw: 0 }, x * hanging, 0, z * hanging, lift);
  const fall = (1 - (1 - Math.abs(y)) ** 1.15) * 0.235;
  // Points that would hide the face are moved behind the neck.
  return point.set(point.x * lerp(0.8, 1, cover), -fall, lerp(-0.06, point.z, cover));
}

function beardPoint(look: Look, x: number, y: number, z: number): Vector3 {
  // 0 in front, 1 at the ears.
  const aside = Math.atan2(Math.abs(x), z) / (Math.PI / 2);
  const edge = -0.36 + 0.56 * smoothstep(aside, 0.25, 1);
  const inside = Math.min(edge - y, 1.08 - aside);
  return headPoint(look, x, y, z, lerp(-0.06, BEARD_THICKNESS, smoothstep(inside, -0.14, 0.16)));
}

function addGlasses(
  add: (shape: BufferGeometry, paint: string) => void,
  look: Look,
  color: string,
): void {
  for (const side of [-1, 1]) {
    const { x, y, z } = facePoint(look, side * 0.4, -0.13, 0.1);
    add(new TorusGeometry(0.057, 0.0065, 10, 40).rotateY(side * 0.28).translate(x, y, z), color);
    const temple = new TorusGeometry(0.19, 0.0055, 8, 20, 0.95).rotateX(Math.PI / 2);
    temple.rotateY(side > 0 ? 0 : Math.PI + 0.95);
    add(temple.translate(side * 0.022, y + 0.012, 0.0), color);
  }
  const bridge = facePoint(look, 0, -0.1, 0.11);
  add(new TorusGeometry(0.024, 0.006, 8, 16, Math.PI).translate(...bridge.toArray()), color);
}
