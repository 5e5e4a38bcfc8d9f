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

export type ShapeStyle = {
  stroke?: string;
  strokeWidth?: number;
  strokeLinecap?: "round";
  strokeLinejoin?: "round";
  opacity?: number;
  transform?: string;
};

/** `t` is the name of the SVG element. */
type Geometry =
  | { t: "path"; d: string }
  | { t: "circle"; cx: number; cy: number; r: number }
  | { t: "ellipse"; cx: number; cy: number; rx: number; ry: number }
  | { t: "rect"; x: number; y: number; width: number; height: number; rx?: number };

/**
 * `fill` and `stroke` are colours, "none", or the name of one of the pupil's own colours, such as
 * "hair".
 */
export type AvatarShape = Geometry & ShapeStyle & { fill: string };

/** The keys are the category and the option, such as "hair:bob". */
export type AvatarExtraShapes = Record<string, Partial<Record<AvatarLayer, AvatarShape[]>>>;
