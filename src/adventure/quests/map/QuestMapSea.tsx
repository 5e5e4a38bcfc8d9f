/*
 * Decorates the water with waves, `WhaleAndBoat` and stars that twinkle in turn. Waves are
 * computed from the map's size, while the stars have fixed positions for each shape. Nothing is
 * random, so rendering again leaves everything in place.
 */
import { WhaleAndBoat } from "./WhaleAndBoat";

interface SeaProps {
  width: number;
  height: number;
  tall: boolean;
}

/**
 * Positions in map coordinates. The index also sets the delay, in steps of 0.7 seconds.
 */
const stars = {
  wide: [
    [60, 80],
    [330, 110],
    [560, 600],
    [760, 120],
    [980, 600],
    [1150, 420],
    [300, 600],
  ],
  tall: [
    [80, 90],
    [520, 300],
    [60, 500],
    [540, 700],
    [90, 930],
    [520, 1080],
  ],
} as const;

/**
 * One crest, 32 wide, in relative coordinates, so that repeats join into a longer wave.
 */
const wave = "q16 -13 32 0";

/** Waves, a whale, a boat and twinkling stars. */
export function QuestMapSea({ width, height, tall }: SeaProps) {
  const spacing = tall ? 140 : 120;
  // The multiplications spread the waves irregularly.
  const rows = Array.from({ length: Math.ceil((height - 90) / spacing) }, (_, row) => {
    // The last row stays above `height - 20`.
    const y = 70 + row * spacing;
    // The remainder keeps the start below `width - 200`, so three crests, 96 wide, end before the
    // right edge. For row 1 and a width of 1200 it is 40 + 173 = 213.
    const first = (row % 2 ? 40 : -20) + ((row * 173) % (width - 240));
    // Row 1 at the same width gives (311 + 600) % 1060 = 911, far from the first wave.
    const second = (row * 311 + width / 2) % (width - 140);
    return `M${first} ${y}${wave.repeat(3)}M${second} ${y + 40}${wave.repeat(2)}`;
  });
  return (
    // biome-ignore lint/a11y/noAriaHiddenOnFocusable: a group of shapes can't be focused.
    <g aria-hidden="true">
      <path
        className="qm-waves"
        d={rows.join("")}
        fill="none"
        stroke="#fff"
        strokeWidth="5"
        strokeLinecap="round"
      />
      <WhaleAndBoat tall={tall} />
      {stars[tall ? "tall" : "wide"].map(([x, y], index) => (
        <TwinklingStar key={`${x} ${y}`} x={x} y={y} fill="#fff" delay={index * 0.7} />
      ))}
    </g>
  );
}

interface StarProps {
  x: number;
  y: number;
  fill: string;
  /** Seconds before it starts to twinkle. */
  delay?: number;
}

/**
 * The outer group holds the position, because a CSS transform on the path would replace a
 * `transform` attribute there.
 */
export const TwinklingStar = ({ x, y, fill, delay }: StarProps) => (
  <g transform={`translate(${x} ${y})`}>
    <path
      className="qm-twinkle"
      style={delay ? { animationDelay: `${delay}s` } : undefined}
      d="M0 -11C1.5 -3 3 -1.5 11 0C3 1.5 1.5 3 0 11C-1.5 3 -3 1.5 -11 0C-3 -1.5 -1.5 -3 0 -11Z"
      fill={fill}
    />
  </g>
);
