import { type BufferGeometry, Color, Vector3 } from "three";
import { mergeVertices } from "three/addons/utils/BufferGeometryUtils.js";
import type { GlbWriter } from "./GlbWriter";

type Paint = string | ((point: Vector3) => Color);

/** A second bone that also moves a shape, so that the shape can bend. */
export interface Bend {
  joint: number;
  /** The bone's influence on a point, from 0 to 1. */
  share: (point: Vector3) => number;
}

/** Combines coloured shapes with their bones into one mesh. */
export class MeshBuilder {
  private readonly positions: number[] = [];
  private readonly normals: number[] = [];
  private readonly colors: number[] = [];
  private readonly joints: number[] = [];
  private readonly weights: number[] = [];
  private readonly indices: number[] = [];

  /** Adds a shape. Its coordinates are those of the whole figure. */
  add(joint: number, shape: BufferGeometry, paint: Paint, bend?: Bend): void {
    const first = this.positions.length / 3;
    // Merge equal points, so that no seam is visible where a shape meets itself.
    shape.deleteAttribute("uv");
    shape.deleteAttribute("normal");
    const whole = mergeVertices(shape, 1e-5);
    whole.computeVertexNormals();
    const { position, normal } = whole.attributes;
    if (!position || !normal) return;
    const color = typeof paint === "string" ? new Color(paint) : paint;
    const point = new Vector3();
    for (let at = 0; at < position.count; at++) {
      point.fromBufferAttribute(position, at);
      const share = Math.round(255 * (bend?.share(point) ?? 0));
      this.colors.push(...toVertexColor(color instanceof Color ? color : color(point)));
      this.positions.push(...point);
      this.normals.push(...point.fromBufferAttribute(normal, at));
      this.joints.push(joint, bend?.joint ?? 0, 0, 0);
      this.weights.push(255 - share, share, 0, 0);
    }
    for (const index of whole.index?.array ?? []) this.indices.push(first + index);
  }

  write(glb: GlbWriter): object {
    return {
      indices: glb.add(new Uint16Array(this.indices), "SCALAR"),
      attributes: {
        POSITION: glb.add(new Float32Array(this.positions), "VEC3"),
        NORMAL: glb.add(new Float32Array(this.normals), "VEC3"),
        COLOR_0: glb.add(new Uint16Array(this.colors), "VEC4", true),
        JOINTS_0: glb.add(new Uint8Array(this.joints), "VEC4"),
        WEIGHTS_0: glb.add(new Uint8Array(this.weights), "VEC4", true),
      },
    };
  }
}

/**
 * Converts a colour to glTF vertex values: red, green, blue and full opacity. The colour gets
 * darker, since the light of the scene makes it paler.
 */
export const toVertexColor = (color: Color): number[] =>
  [...color.toArray().map((part) => part ** 1.22), 1].map((part) => Math.round(part * 65_535));
