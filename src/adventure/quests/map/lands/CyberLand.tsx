/*
 * Draws a city on an island: a ring road, a row of buildings with lit windows, trees, a pigeon and
 * a shield in front. The window shapes are worked out once from the table of buildings when the
 * module loads, then each render reuses the strings. Steady windows are painted with their
 * building, while the flickering ones of all buildings are joined into one path on top.
 */
import { Pigeon } from "../../../safety/Pigeon";
import { paintOf } from "../paint";
import { QuestIsland } from "../QuestIsland";

/** The buildings from left to right: position, size and colour. */
const buildings = [
  [-92, 8, 30, 70, "b4"],
  [-60, 14, 36, 112, "b1"],
  [-22, 18, 34, 150, "b2"],
  [14, 20, 38, 96, "b3"],
  [54, 12, 32, 126, "b1"],
  [86, 4, 24, 64, "b4"],
] as const;

/**
 * The windows of each building: two columns, with one row for every 18 units of height after the
 * first 18. Every third window flickers.
 */
const windows = buildings.map(([x, y, width, height], buildingIndex) => {
  // A window is a fifth of the building's width, rounded: 7 for a width of 36.
  const size = Math.round(width * 0.2);
  // A height of 112 gives floor(94 / 18) = 5 rows. With y at 14 the first row starts at 14 - 112 +
  // 13 = -85 and the last at -13. Rounding down leaves at least 14 units of wall below the last
  // window.
  const all = Array.from({ length: Math.floor((height - 18) / 18) }, (_, row) =>
    [0, 1].map((column) => ({
      shape: `M${x + Math.round(width * (column ? 0.6 : 0.2))} ${y - height + 13 + row * 18}h${size}v9h${-size}z`,
      flickers: (row + column + buildingIndex) % 3 === 0,
    })),
  ).flat();
  // Each shape begins with an absolute move and closes itself, so the strings can be joined
  // without a separator.
  const shapes = (flickering: boolean) =>
    all.flatMap(({ shape, flickers }) => (flickers === flickering ? shape : [])).join("");
  return { steady: shapes(false), flickering: shapes(true) };
});

export function CyberLand({ idPrefix }: { idPrefix: string }) {
  const paint = paintOf(idPrefix);
  // The table is not the only place with building positions. The antenna stands on the third roof,
  // at y 18 - 150 = -132, and the pigeon on the fourth, at 20 - 96 = -76, so both must follow a
  // change there. Each x is also a React key and has to stay unique.
  return (
    <>
      <QuestIsland idPrefix={idPrefix} top="pave" inner="pave-in" cliff="violet" edge="#8466dc" />
      <g fill="none">
        <ellipse rx="105" ry="42" stroke="#8f78dd" strokeWidth="14" opacity=".55" />
        <ellipse
          rx="105"
          ry="42"
          stroke="#fff"
          strokeWidth="2.5"
          strokeLinecap="round"
          strokeDasharray="9 9"
          opacity=".85"
        />
      </g>
      <path
        d="M-96 10L-60 16L-24 20L12 22L54 22L86 14L118 8L88 -6H-80Z"
        fill="#2a1470"
        opacity=".2"
      />
      <g filter={paint("soft")}>
        {buildings.map(([x, y, width, height, fill], index) => (
          <g key={x}>
            <path
              d={`M${x} ${y}v${6 - height}a6 6 0 0 1 6 -6h${width - 12}a6 6 0 0 1 6 6v${height - 6}z`}
              fill={paint(fill)}
            />
            <path
              d={`M${x + width * 0.64} ${y}v${-height}h${width * 0.36 - 6}a6 6 0 0 1 6 6v${height - 6}z`}
              fill="#1c1050"
              opacity=".2"
            />
            <path
              d={`M${x + 5} ${y - height + 2.5}h${width - 10}`}
              stroke="#fff"
              strokeWidth="3"
              strokeLinecap="round"
              opacity=".5"
            />
            <path d={windows[index]?.steady} fill="#fff3c4" opacity=".88" />
          </g>
        ))}
        <path d="M-5 -132V-148" stroke="#6b55c8" strokeWidth="3" strokeLinecap="round" />
        <Trees />
        <g transform="translate(31 -76) scale(.34)">
          <Pigeon />
        </g>
      </g>
      <path
        className="qm-flicker"
        d={windows.map(({ flickering }) => flickering).join("")}
        fill="#fffbe6"
      />
      <circle cx="-5" cy="-150" r="8" fill="#3df0a0" opacity=".3" />
      <circle className="qm-blink" cx="-5" cy="-150" r="4.5" fill="#3df0a0" />
      <g filter={paint("neon")}>
        <path
          d="M0 -2C8 4 16 6 23 6V24C23 38 12 46 0 51C-12 46 -23 38 -23 24V6C-16 6 -8 4 0 -2Z"
          fill={paint("shield")}
          stroke="#fff"
          strokeWidth="3"
          strokeLinejoin="round"
        />
      </g>
      <path d="M0 1C7 6 14 8 20 8.500V24C20 36 11 43 0 48Z" fill="#075c3a" opacity=".18" />
      <path
        d="M-10 24L-2 32L11 17"
        fill="none"
        stroke="#fff"
        strokeWidth="6"
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </>
  );
}

/**
 * The trunks at x -78, 64 and 92 stand before the first, fifth and sixth buildings, so the trees
 * must be painted after them.
 */
const Trees = () => (
  <>
    <path d="M-78 24V14M64 27V16M92 18V9" stroke="#6a4a86" strokeWidth="3" strokeLinecap="round" />
    <path
      d="M-78 4a9 9 0 0 1 0 15a9 9 0 0 1 0 -15ZM64 5a9.5 9.5 0 0 1 0 16a9.5 9.5 0 0 1 0 -16ZM92 1a7 7 0 0 1 0 12a7 7 0 0 1 0 -12Z"
      fill="#3ecb93"
      stroke="#3ecb93"
      strokeWidth="6"
      strokeLinejoin="round"
    />
    <path
      d="M-81 7q-2 3 -1 6M61 8q-2 3 -1 6M90 3q-2 3 -1 5"
      fill="none"
      stroke="#fff"
      strokeWidth="2.5"
      strokeLinecap="round"
      opacity=".5"
    />
  </>
);
