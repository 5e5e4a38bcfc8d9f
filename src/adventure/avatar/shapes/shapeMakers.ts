import type { AvatarShape, ShapeStyle } from "../avatarShape";

export const avatarBodyPath = "M38,200C42,160,70,142,100,142C130,142,158,160,162,200Z";
export const shortFringePath =
  "M64,90C62,58,82,46,102,46C124,46,140,60,136,90C130,74,118,66,100,66C84,66,72,74,64,90Z";
export const strapPaths = ["M72 150 C70 170 70 186 72 200", "M128 150 C130 170 130 186 128 200"];
export const glassesFrameColour = "#283041";
export const petTransform = "translate(134,136),scale(.92)";

export function pathShape(d: string, fill: string, attributes?: ShapeStyle): AvatarShape {
  return { t: "path", d, fill, ...attributes };
}

export function circleShape(
  cx: number,
  cy: number,
  r: number,
  fill: string,
  attributes?: ShapeStyle,
): AvatarShape {
  return { t: "circle", cx, cy, r, fill, ...attributes };
}

export function ellipseShape(
  cx: number,
  cy: number,
  rx: number,
  ry: number,
  fill: string,
  attributes?: ShapeStyle,
): AvatarShape {
  return { t: "ellipse", cx, cy, rx, ry, fill, ...attributes };
}

export function rectShape(
  x: number,
  y: number,
  width: number,
  height: number,
  fill: string,
  attributes?: ShapeStyle & { rx?: number },
): AvatarShape {
  return { t: "rect", x, y, width, height, fill, ...attributes };
}

export function strokeStyle<Attributes extends object>(
  stroke: string,
  strokeWidth: number,
  attributes?: Attributes,
) {
  const round = "round" as const;
  return { stroke, strokeWidth, strokeLinecap: round, strokeLinejoin: round, ...attributes };
}

export function starPath(cx: number, cy: number, r: number) {
  const points = Array.from({ length: 10 }, (_, k) => {
    const angle = -Math.PI / 2 + (k * Math.PI) / 5;
    const radius = k % 2 ? 0.45 * r : r;
    return `${roundToHundredths(cx + Math.cos(angle) * radius)},${roundToHundredths(cy + Math.sin(angle) * radius)}`;
  });
  return `M${points.join("L")}Z`;
}

/** The tip is at the bottom, at `y + s`. */
export function heartPath(x: number, y: number, s: number) {
  const [left, right] = [roundToHundredths(x - 1.6 * s), roundToHundredths(x + 1.6 * s)];
  const [top, dip] = [roundToHundredths(y - 1.2 * s), roundToHundredths(y - 0.4 * s)];
  return `M${x},${y + s}C${left},${y},${x - s},${top},${x},${dip}C${x + s},${top},${right},${y},${x},${y + s}Z`;
}

export function mirrorShape(shape: AvatarShape): AvatarShape {
  return addTransform("translate(200,0),scale(-1,1)", shape);
}

/** The shape and its mirror image. */
export function withMirrorImage(shape: AvatarShape) {
  return [shape, mirrorShape(shape)];
}

/** Pets are drawn in a box of 40 by 40, which is then moved to the avatar's lower right corner. */
export function petShapes(...shapes: AvatarShape[]) {
  return shapes.map((shape) => addTransform(petTransform, shape));
}

export function backpackStrapShapes(colour: string) {
  return strapPaths.map((d) => pathShape(d, "none", strokeStyle(colour, 6)));
}

function addTransform(transform: string, shape: AvatarShape): AvatarShape {
  return {
    ...shape,
    transform: shape.transform ? `${transform},${shape.transform}` : transform,
  };
}

function roundToHundredths(value: number) {
  return Math.round(value * 100) / 100;
}
