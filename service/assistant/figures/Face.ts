import { Color } from "three";
import { type VoiceCue, visemeMorphNames } from "../../../src/assistant/companions/companionSpeech";
import {
  type ExpressionMorph,
  expressionMorphNames,
} from "../../../src/assistant/companions/scene/voiceTimeline";
import type { GlbWriter } from "./GlbWriter";
import { BEARD_THICKNESS, facePoint } from "./headShape";
import type { Look } from "./looks";
import { toVertexColor } from "./MeshBuilder";

type Morph = ExpressionMorph | VoiceCue["target"];

/** A position on the face as seen from the front, and its height above the skin. */
type Place = [x: number, y: number, lift: number];

/**
 * The position of a feature's point for `s` and `t` from 0 to 1, either at rest or with one morph
 * fully applied.
 */
type Feature = (s: number, t: number, morph?: Morph) => Place;

const morphs: readonly Morph[] = [...visemeMorphNames, ...expressionMorphNames];

/** Eyes, brows and mouth on the surface of the head, with morphs for speech and expressions. */
export class Face {
  private readonly positions: number[] = [];
  private readonly normals: number[] = [];
  private readonly colors: number[] = [];
  private readonly indices: number[] = [];
  /** For each morph, how far it moves each point. */
  private readonly morphOffsets = morphs.map((): number[] => []);

  constructor(private readonly look: Look) {
    for (const side of [-1, 1]) {
      this.addEye(side);
      this.addBrow(side);
    }
    this.addMouth();
  }

  write(glb: GlbWriter): object {
    return {
      primitives: [
        {
          indices: glb.add(new Uint16Array(this.indices), "SCALAR"),
          attributes: {
            POSITION: glb.add(new Float32Array(this.positions), "VEC3"),
            NORMAL: glb.add(new Float32Array(this.normals), "VEC3"),
            COLOR_0: glb.add(new Uint16Array(this.colors), "VEC4", true),
          },
          targets: this.morphOffsets.map((offsets) => ({
            POSITION: glb.add(new Float32Array(offsets), "VEC3"),
          })),
          // The index of the figure's material "Face".
          material: 1,
        },
      ],
      weights: morphs.map(() => 0),
      extras: { targetNames: morphs },
    };
  }

  /**
   * Adds a grid of points. To be visible from the front, `s` must run to the right and `t` upwards,
   * or `s` clockwise and `t` outwards.
   */
  private add(columns: number, rows: number, paint: string, feature: Feature): void {
    const first = this.positions.length / 3;
    const color = toVertexColor(new Color(paint));
    for (let row = 0; row <= rows; row++) {
      for (let column = 0; column <= columns; column++) {
        const at = (morph?: Morph) =>
          facePoint(this.look, ...feature(column / columns, row / rows, morph));
        const rest = at();
        this.positions.push(...rest);
        this.normals.push(...rest.clone().normalize());
        this.colors.push(...color);
        for (const [index, morph] of morphs.entries()) {
          this.morphOffsets[index]?.push(...at(morph).sub(rest));
        }
        if (row === rows || column === columns) continue;
        const here = first + row * (columns + 1) + column;
        const above = here + columns + 1;
        this.indices.push(here, here + 1, above, here + 1, above + 1, above);
      }
    }
  }

  private addEye(side: number): void {
    const { iris, lashes } = this.look;
    const blink = side > 0 ? "eyeBlinkLeft" : "eyeBlinkRight";
    const eye = { x: side * 0.4, y: -0.14, width: 0.16, height: 0.18 };
    const closedLidAt = (x: number) => eye.y - 0.07 + 0.07 * ((x - eye.x) / eye.width) ** 2;

    /** Adds a round part of the eye. In a closed eye, it is behind the line of the lashes. */
    const disc = (paint: string, size: number, lift: number, dx = 0, dy = 0) =>
      this.add(28, size > 0.5 ? 5 : 2, paint, (s, t, morph) => {
        const angle = -s * 2 * Math.PI;
        const x = eye.x + eye.width * (dx + t * size * Math.cos(angle));
        const y = eye.y + eye.height * (dy + t * size * Math.sin(angle));
        const away = Math.hypot((x - eye.x) / eye.width, (y - eye.y) / eye.height);
        return [x, morph === blink ? closedLidAt(x) : y, lift + 0.03 * (1 - away ** 2)];
      });
    // The white of the eye, the iris, the pupil and a reflection.
    disc("#ffffff", 1, 0.004);
    disc(iris, 0.8, 0.009, -side * 0.05);
    disc("#141a33", 0.48, 0.013, -side * 0.05);
    disc("#ffffff", 0.2, 0.018, 0.2, 0.28);

    // The lashes have the colour of the brows.
    this.add(20, 2, this.look.brows, (s, t, morph) => {
      const angle = Math.PI * (0.98 - 0.96 * s);
      const x = eye.x + eye.width * 1.02 * Math.cos(angle);
      const isClosed = morph === blink;
      const thickness = (isClosed ? 0.034 : lashes) * Math.sin(Math.PI * (0.06 + 0.88 * s));
      const y = isClosed ? closedLidAt(x) : eye.y + eye.height * Math.sin(angle);
      return [x, y + thickness * (t - 0.4), isClosed ? 0.055 : 0.038];
    });
  }

  private addBrow(side: number): void {
    this.add(16, 4, this.look.brows, (s, t, morph) => {
      // From 0 at the nose to 1 at the outer end.
      const out = side > 0 ? s : 1 - s;
      const x = side * (0.2 + 0.38 * out);
      const arch = 0.2 + 0.075 * Math.sin(Math.PI * (0.15 + 0.7 * out)) - 0.03 * out;
      const moves: Partial<Record<Morph, number>> = {
        browInnerUp: 0.16 * (1 - out),
        browDownLeft: side > 0 ? -0.14 * (1 - 0.5 * out) : 0,
        browOuterUpRight: side < 0 ? 0.16 * (0.35 + 0.65 * out) : 0,
      };
      const thickness = 0.055 * Math.sin(Math.PI * (0.1 + 0.8 * out)) ** 0.6;
      const y = arch + ((morph && moves[morph]) ?? 0) + thickness * (t - 0.5);
      return [x, y, 0.012 + 0.03 * Math.sin(Math.PI * t)];
    });
  }

  private addMouth(): void {
    const { lips: lipColor, hasBeard } = this.look;
    const aboveBeard = hasBeard ? BEARD_THICKNESS : 0;
    const band = (paint: string, lift: number, from: Edge, to: Edge) =>
      this.add(28, 2, paint, (s, t, morph) => {
        const lips = lipsAt(-Math.cos(Math.PI * s), morph);
        const low = from(lips);
        return [lips.x, low + (to(lips) - low) * t, lift + aboveBeard];
      });
    const top: Edge = (lips) => lips.top;
    const bottom: Edge = (lips) => lips.bottom;
    const thick = ({ round }: Lips) => 0.016 + 0.014 * round;

    // The dark inside, the tongue, the teeth and both lips.
    band("#6d1f2b", 0.012, bottom, top);
    band("#f08a86", 0.016, bottom, (at) => at.bottom + at.open * at.tongue * at.round ** 3);
    band("#ffffff", 0.02, (at) => at.top - at.open * at.teeth * at.round ** 0.5, top);
    band(
      lipColor,
      0.026,
      (at) => at.top - thick(at) / 2,
      (at) => at.top + thick(at),
    );
    band(
      lipColor,
      0.026,
      (at) => at.bottom - thick(at),
      (at) => at.bottom + thick(at) / 2,
    );
  }
}

type Lips = ReturnType<typeof lipsAt>;
type Edge = (lips: Lips) => number;

/** The lips at a position between the corners of the mouth, from -1 to 1. */
function lipsAt(position: number, morph?: Morph) {
  const { width, up, down, corners, teeth, tongue } = mouthShape(morph, position);
  const round = Math.sqrt(Math.max(0, 1 - position ** 2));
  const middle = -0.62 + corners * position ** 2;
  const [top, bottom] = [middle + up * round, middle - down * round];
  return { x: position * width, top, bottom, open: top - bottom, round, teeth, tongue };
}

interface MouthShape {
  width: number;
  /** How far the upper lip is above the middle. */
  up: number;
  down: number;
  /** How much higher than the middle the corners are. */
  corners: number;
  /** The parts of the opening that teeth and tongue fill. */
  teeth: number;
  tongue: number;
}

const mouthAtRest: MouthShape = {
  width: 0.27,
  up: 0,
  down: 0,
  corners: 0.085,
  teeth: 0.3,
  tongue: 0.38,
};

const mouthShapes: Partial<Record<Morph, Partial<MouthShape>>> = {
  viseme_PP: { width: 0.22, corners: 0.02 },
  viseme_kk: { width: 0.26, up: 0.04, down: 0.1, teeth: 0.4 },
  viseme_E: { width: 0.31, up: 0.05, down: 0.1, teeth: 0.45 },
  viseme_aa: { width: 0.27, up: 0.07, down: 0.2, corners: 0.06, teeth: 0.25 },
  viseme_O: { width: 0.17, up: 0.1, down: 0.15, corners: 0.01, teeth: 0 },
  viseme_U: { width: 0.12, up: 0.07, down: 0.08, corners: 0, teeth: 0 },
  viseme_FF: { width: 0.25, up: 0.045, down: 0.03, corners: 0.05, teeth: 0.8 },
  viseme_nn: { width: 0.27, up: 0.045, down: 0.07, tongue: 0.75 },
};

function mouthShape(morph: Morph | undefined, position: number): MouthShape {
  const shape = { ...mouthAtRest, ...(morph && mouthShapes[morph]) };
  const side = position > 0 ? "Left" : "Right";
  if (morph === `mouthSmile${side}`) return { ...shape, width: 0.34, corners: 0.17 };
  if (morph === `mouthFrown${side}`) return { ...shape, corners: -0.09 };
  return shape;
}
