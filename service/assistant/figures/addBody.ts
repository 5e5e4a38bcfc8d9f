/*
 * Builds a figure's neck, torso, legs, arms and clothes from simple shapes, and hands each to the
 * mesh builder with the bone that moves it. Coordinates are those of the whole figure: y points
 * up, z to the front, and the figure's left side has positive x. The torso's outline is shared: it
 * is spun into the body, and it also tells how far forward cloth and buttons must lie. A change to
 * the outline or to its depth therefore moves the clothes along with the body.
 */
import {
  BufferGeometry,
  CapsuleGeometry,
  Float32BufferAttribute,
  LatheGeometry,
  MathUtils,
  SphereGeometry,
  SplineCurve,
  TorusGeometry,
  Vector2,
  Vector3,
} from "three";
import type { Look } from "./looks";
import type { Bend, MeshBuilder } from "./MeshBuilder";
import { ARM_ANGLE, armLengths, jointNumber, skeleton } from "./skeleton";

const { smoothstep } = MathUtils;
/** The torso's depth, relative to its width. */
const DEPTH = 0.78;
/** Points on the outline of the torso: half of its width, and the height. */
const outline = new SplineCurve(
  [
    [0.001, 0.45],
    [0.13, 0.455],
    [0.168, 0.5],
    [0.17, 0.6],
    [0.176, 0.72],
    [0.19, 0.82],
    [0.184, 0.89],
    [0.135, 0.938],
    [0.08, 0.958],
    [0.05, 0.966],
  ].map(([x, y]) => new Vector2(x, y)),
).getPoints(60);

export function addBody(body: MeshBuilder, look: Look): void {
  const spine = jointNumber("Spine");
  // Reaches from about 0.89 to 1.11, so its lower end is hidden in the torso, which ends at 0.966.
  const neck = new CapsuleGeometry(0.056, 0.1, 6, 20).translate(0, 1.0, -0.01);
  body.add(spine, neck, look.skin);
  body.add(spine, new LatheGeometry(outline, 40).scale(1, 1, DEPTH), look.top);
  addLegs(body, look);
  addArm(body, look, 1);
  addArm(body, look, -1);
  outfits[look.outfit](body, spine, look);
}

function addLegs(body: MeshBuilder, { trousers, shoes }: Look): void {
  for (const [name, side] of [
    ["LeftLeg", 1],
    ["RightLeg", -1],
  ] as const) {
    // With its round ends, the leg spans about 0.05 to 0.52. Its top is inside the torso, which
    // starts at 0.45, and the shoe covers its lower end.
    const leg = new CapsuleGeometry(0.077, 0.32, 8, 24).translate(side * 0.077, 0.285, 0);
    body.add(jointNumber(name), leg, trousers);
    const shoe = new SphereGeometry(0.08, 24, 16)
      .scale(0.9, 0.62, 1.35)
      .translate(side * 0.084, 0.045, 0.03);
    body.add(jointNumber(name), shoe, shoes);
  }
}

/**
 * Builds an arm that hangs straight down with the palm towards the body, and then tilts the whole
 * arm away from the body.
 */
function addArm(body: MeshBuilder, look: Look, side: 1 | -1): void {
  const name = side > 0 ? "Left" : "Right";
  const shoulder = skeleton[jointNumber(`${name}Arm`)]?.at ?? new Vector3();
  // Expects a shape with the shoulder at the origin and the arm along negative y. The rotation
  // must come before the move, or the shape would swing around the figure's origin instead of the
  // shoulder.
  const add = (joint: string, shape: BufferGeometry, color: string, bend?: Bend) =>
    body.add(
      jointNumber(`${name}${joint}`),
      shape.rotateZ(side * ARM_ANGLE).translate(...shoulder.toArray()),
      color,
      bend,
    );
  const { upper, fore } = armLengths;
  // The straight part stops 0.045 before the wrist, but the round end adds 0.055, so the sleeve
  // ends inside the cuff.
  const sleeveLength = upper + fore - 0.045;
  const elbow = skeleton[jointNumber(`${name}ForeArm`)]?.at ?? shoulder;
  const along = elbow.clone().sub(shoulder).normalize();
  const sleeve = new CapsuleGeometry(0.055, sleeveLength, 8, 22, 22).translate(
    0,
    -sleeveLength / 2,
    0,
  );
  add("Arm", sleeve, look.top, {
    joint: jointNumber(`${name}ForeArm`),
    // Measures how far a point lies past the elbow along the arm. The forearm's share grows from 0
    // at 0.04 before the elbow through a half at the elbow to 1 at 0.04 after it. The clone is
    // needed because `sub` changes its vector, and the mesh builder still has to store this
    // point's position.
    share: (point) => smoothstep(point.clone().sub(elbow).dot(along), -0.04, 0.04),
  });
  // Keeps a bent elbow round.
  add("ForeArm", new SphereGeometry(0.0545, 22, 16).translate(0, -upper, 0), look.top);
  const cuff = new TorusGeometry(0.04, 0.016, 12, 28).rotateX(Math.PI / 2);
  add("ForeArm", cuff.translate(0, -upper - fore, 0), look.cuffs);

  const wrist = -upper - fore;
  // Scaling comes before the move to the wrist, so it also enlarges the offsets inside the hand: a
  // finger placed at -0.06 starts 0.072 below the wrist.
  const hand = (shape: BufferGeometry) =>
    add("Hand", shape.scale(1.2, 1.2, 1.2).translate(0, wrist, 0), look.skin);
  hand(new SphereGeometry(0.042, 20, 16).scale(0.6, 1.05, 1).translate(0, -0.04, 0));
  for (const finger of [-1.5, -0.5, 0.5, 1.5]) {
    const length = 0.036 - 0.004 * Math.abs(finger + 0.5);
    // Puts the finger's upper end at the origin, so that the rotation below spreads the fingers
    // from their knuckles.
    const shape = new CapsuleGeometry(0.0118, length, 6, 12).translate(0, -length / 2 - 0.012, 0);
    hand(shape.rotateX(-finger * 0.14).translate(0, -0.06, finger * 0.0185));
  }
  const thumb = new CapsuleGeometry(0.0128, 0.032, 6, 12).translate(0, -0.02, 0);
  // The thumb points forwards and sits slightly towards the body, hence the sign of `side`.
  hand(thumb.rotateX(-0.85).translate(-side * 0.004, -0.028, 0.03));
}

/** The left and right edge of a piece of cloth at a height. */
type Edges = (y: number) => [left: number, right: number];

const symmetric =
  (half: (y: number) => number): Edges =>
  (y) => [-half(y), half(y)];

/** A strip along the neckline on one side of the body. */
const beside =
  (side: number, neckline: (y: number) => number, width: (y: number) => number): Edges =>
  (y) => {
    // Starts 0.004 inside the neckline, so the strip overlaps the cloth beneath it and leaves no
    // gap. For the other side, both values are negated and swapped: the left edge must stay the
    // smaller one, or the cloth would face backwards.
    const [inner, outer] = [neckline(y) - 0.004, neckline(y) + width(y)];
    return side > 0 ? [inner, outer] : [-outer, -inner];
  };

const sides = [-1, 1];
const NECK_HEIGHT = 0.965;

const outfits: Record<Look["outfit"], (body: MeshBuilder, joint: number, look: Look) => void> = {
  hoodie(body, joint, { accent }) {
    // A quarter turn lays the ring flat, and the extra 0.16 lowers its front and raises its back.
    const hood = new TorusGeometry(0.098, 0.046, 18, 40).rotateX(Math.PI / 2 + 0.16);
    body.add(joint, hood.scale(1.12, 1, 0.95).translate(0, 0.962, -0.012), accent);
    const back = new SphereGeometry(0.12, 24, 18).scale(1.05, 0.75, 0.6);
    body.add(joint, back.translate(0, 0.925, -0.11), accent);
    for (const side of sides) {
      const string = new CapsuleGeometry(0.0065, 0.075, 6, 10).rotateX(-0.16);
      body.add(joint, string.translate(side * 0.042, 0.865, 0.152), "#ffffff");
    }
    // Half the pocket's width: 0.1 up to a height of 0.56, then narrowing to 0.065 at the top,
    // 0.64.
    const pocket = (y: number) => 0.1 - 0.035 * Math.max(0, (y - 0.56) / 0.08);
    body.add(joint, cloth(0.52, 0.64, symmetric(pocket), 0.008), accent);
  },

  cardigan(body, joint, { accent, top }) {
    // A narrow strip up to 0.78 that widens into a V, with a half width of about 0.077 at the
    // neck.
    const neckline = (y: number) => 0.012 + Math.max(0, (y - 0.78) * 0.35);
    body.add(joint, cloth(0.5, NECK_HEIGHT, symmetric(neckline), 0.004), accent);
    for (const side of sides) {
      body.add(
        joint,
        cloth(
          0.49,
          0.95,
          beside(side, neckline, () => 0.016),
          0.011,
        ),
        top,
      );
    }
    addButtons(body, joint, [0.6, 0.68, 0.76], "#d9d3f3");
    addCollar(body, joint, accent, neckline);
  },

  sweater(body, joint, { accent, top }) {
    // Zero at 0.85, which makes the tip of the V.
    const neckline = (y: number) => Math.max(0, (y - 0.85) * 0.62);
    body.add(joint, cloth(0.85, NECK_HEIGHT, symmetric(neckline), 0.004), accent);
    addCollar(body, joint, accent, neckline);
    const hem = new TorusGeometry(0.162, 0.016, 12, 44).rotateX(Math.PI / 2).scale(1, 1, DEPTH);
    body.add(joint, hem.translate(0, 0.495, 0), top);
  },

  suit(body, joint, { accent }) {
    const neckline = (y: number) => Math.max(0, (y - 0.7) * 0.36);
    body.add(joint, cloth(0.7, NECK_HEIGHT, symmetric(neckline), 0.004), accent);
    // The knot has a constant half width. Below it, the tie widens from 0.012 to about 0.021 at
    // its lower end.
    const tie = (y: number) => (y > 0.92 ? 0.017 : 0.012 + (0.92 - y) * 0.05);
    body.add(joint, cloth(0.735, 0.95, symmetric(tie), 0.012), "#5b5bd6");
    // The smallest term wins: the lapel widens from 0.012 at the bottom to 0.062 at 0.84, keeps
    // that width up to 0.895 and narrows again towards the neck.
    const lapel = (y: number) =>
      0.012 + 0.05 * Math.min((y - 0.69) / 0.15, (NECK_HEIGHT - y) / 0.07, 1);
    for (const side of sides) {
      // The lifts set the layers: shirt 0.004, tie 0.012, lapels 0.014, and the collar on top at
      // 0.02.
      body.add(joint, cloth(0.69, 0.955, beside(side, neckline, lapel), 0.014), "#34507f");
    }
    addButtons(body, joint, [0.6, 0.66], "#16233f");
    addCollar(body, joint, accent, (y) => Math.max(0.012, (y - 0.9) * 0.62));
  },
};

function addButtons(body: MeshBuilder, joint: number, heights: number[], color: string): void {
  for (const y of heights) {
    const button = new SphereGeometry(0.0075, 10, 8);
    body.add(joint, button.translate(0, y, torsoDepth(0, y) + 0.005), color);
  }
}

/** Adds an open collar: two points beside the neckline, and a band around the neck. */
function addCollar(
  body: MeshBuilder,
  joint: number,
  color: string,
  neckline: (y: number) => number,
): void {
  // Zero at the lower end and full width from 0.93 upwards, which gives each wing its point.
  const wing = (y: number) => 0.05 * Math.min(1, (y - 0.885) / 0.045);
  for (const side of sides) {
    body.add(joint, cloth(0.885, NECK_HEIGHT, beside(side, neckline, wing), 0.02), color);
  }
  const band = new TorusGeometry(0.062, 0.014, 12, 32).rotateX(Math.PI / 2 + 0.1);
  body.add(joint, band.translate(0, 0.972, -0.006), color);
}

/** The distance from the middle of the torso to its front. */
function torsoDepth(x: number, y: number): number {
  // Needs an outline whose heights rise. At or below its first point, or above its last, there is
  // no pair to interpolate between, and the fixed depth applies. `NECK_HEIGHT` stays just under
  // the outline's end at 0.966 to avoid that.
  const above = outline.findIndex((point) => point.y >= y);
  const [low, high] = [outline[above - 1], outline[above]];
  if (!low || !high) return 0.04;
  const radius = low.x + ((high.x - low.x) * (y - low.y)) / (high.y - low.y || 1);
  // A slice of the torso is an ellipse. With a radius of 0.17 and x at 0.08, the circle gives 0.15
  // and the flattened torso 0.117. Beyond the radius, the depth is 0.
  return DEPTH * Math.sqrt(Math.max(0, radius ** 2 - x ** 2));
}

/** Builds a piece of cloth on the front of the torso, between two heights. */
function cloth(from: number, to: number, edges: Edges, lift: number): BufferGeometry {
  const columns = 12;
  // Many rows are needed, or the cloth would cut into the round torso.
  const rows = Math.ceil((to - from) / 0.006);
  const positions: number[] = [];
  const indices: number[] = [];
  for (let row = 0; row <= rows; row++) {
    const y = from + ((to - from) * row) / rows;
    // Where the edges meet, as at the tip of a V in the first row, the row's points coincide, and
    // the mesh builder merges them.
    const [left, right] = edges(y);
    for (let column = 0; column <= columns; column++) {
      const x = left + ((right - left) * column) / columns;
      // The edge lies closer to the torso than the rest of the cloth.
      const isRim = [0, columns].includes(column) || [0, rows].includes(row);
      positions.push(x, y, torsoDepth(x, y) + (isRim ? 0.3 : 1) * lift);
      // The last row and column only close the cells before them.
      if (row === rows || column === columns) continue;
      const here = row * (columns + 1) + column;
      const above = here + columns + 1;
      // Two triangles per cell, counterclockwise from the front. The first cell gives 0, 1, 13 and
      // 1, 14, 13, as a row has 13 points.
      indices.push(here, here + 1, above, here + 1, above + 1, above);
    }
  }
  // Has no normals, since the mesh builder computes them after merging points.
  const shape = new BufferGeometry();
  shape.setAttribute("position", new Float32BufferAttribute(positions, 3));
  shape.setIndex(indices);
  return shape;
}
