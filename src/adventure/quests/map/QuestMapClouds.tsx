/*
 * Places white clouds over the map as floating elements, with one set of positions for each map
 * shape. Positions count from the map's top left corner.
 */
import { Floating } from "./Floating";

/**
 * Each entry is x, y and scale. The scale applies to both the box and the shape, so a cloud of
 * 0.85 gets a box of 105.4. Delays of -6 seconds per index keep the clouds out of step.
 */
const clouds = {
  wide: [
    [400, 70, 1],
    [840, 62, 0.85],
    [1130, 560, 0.7],
    [60, 560, 0.65],
  ],
  tall: [
    [470, 70, 1],
    [110, 300, 0.7],
    [500, 520, 0.8],
    [90, 740, 0.75],
  ],
} as const;

interface CloudsProps {
  width: number;
  height: number;
  tall: boolean;
}

export const QuestMapClouds = ({ width, height, tall }: CloudsProps) =>
  clouds[tall ? "tall" : "wide"].map(([x, y, scale], index) => (
    <Floating
      key={`${x} ${y}`}
      x={x}
      y={y}
      size={124 * scale}
      motion="qm-cloud"
      delay={index * -6}
      picture={{ width, height, x: 0, y: 0 }}
    >
      <path
        transform={`scale(${scale})`}
        d="M-42 16C-64 16 -64 -10 -43 -10C-42 -28 -20 -34 -9 -23C2 -42 34 -34 32 -10C54 -12 56 16 36 16Z"
        fill="#fff"
      />
    </Floating>
  ));
