export type AvatarLayer =
  | "background"
  | "backpackBack"
  | "hairBack"
  | "top"
  | "backpackFront"
  | "hairFront"
  | "glasses"
  | "headwear"
  | "accessory"
  | "pet";

/** `fill` and `stroke` are colours, "none", or the name of one of the pupil's own colours. */
export type ShapeStyle = {
  stroke?: string;
  strokeWidth?: number;
  strokeLinecap?: "round";
  strokeLinejoin?: "round";
  opacity?: number;
  transform?: string;
};

type Geometry =
  | { t: "path"; d: string }
  | { t: "circle"; cx: number; cy: number; r: number }
  | { t: "ellipse"; cx: number; cy: number; rx: number; ry: number }
  | { t: "rect"; x: number; y: number; width: number; height: number; rx?: number };

export type AvatarShape = Geometry & ShapeStyle & { fill: string };

/** By category and option, such as "hair:bob". */
export type AvatarExtraShapes = Record<string, Partial<Record<AvatarLayer, AvatarShape[]>>>;
