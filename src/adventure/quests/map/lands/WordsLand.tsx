/*
 * Draws a sandy island with a castle, an inkwell and an open book, and supplies the flags and
 * letters around it as separate pieces. Two small tables hold their places and colours, and one
 * list turns both into pieces with the same fields. Each piece draws itself around 0 0, so its
 * position is converted from the table's reference point to a centre. The flagpoles are part of
 * the castle picture and have to match the table of flags.
 */
import type { FloatingPiece } from "../Floating";
import { paintOf } from "../paint";
import { QuestIsland } from "../QuestIsland";

/** untranslated: letters of the Polish alphabet, for their shapes alone. */
const letters = [
  ["A", -106, -70, 34, "#7c4dff", "qm-bob"],
  ["ż", 104, -66, 32, "#e5487a", "qm-bob qm-slow"],
  ["b", 98, -8, 28, "#0b86bb", "qm-bob qm-late"],
] as const;

/**
 * The upper left corner of each flag, which is the top of its pole, one unit to the right of the
 * pole's middle line. The poles stand at x -53, 53 and -102 in `WordsLand`, so moving a flag means
 * moving its pole too.
 */
const flags = [
  [-52, -130, "#ffc23d"],
  [54, -130, "#2f6cf6"],
  [-101, -46, "#ff5d6c"],
] as const;

/**
 * The flags come before the letters in the list. A flag is 26 units wide, so its centre lies 13 to
 * the right of the corner: the first goes from -52 -130 to -39 -124. The size of 28 leaves one
 * unit free on each side.
 */
export const wordsPieces: readonly FloatingPiece[] = [
  ...flags.map(([x, y, fill]) => ({
    x: x + 13,
    y: y + 6,
    size: 28,
    motion: "qm-flag",
    // The outline starts at -13 -6, which cancels the shift of 13 and 6 and brings the corner back
    // to the pole.
    draw: () => <path d="M-13 -6q7 -5 13 0t13 0v13q-6 5 -13 0t-13 0Z" fill={fill} />,
  })),
  ...letters.map(([letter, x, y, size, fill, motion]) => ({
    x,
    y: y - size / 3,
    size: size * 1.3,
    motion,
    // The table gives the baseline of a letter, while the piece needs a centre, taken as a third
    // of the font size higher. For the first letter that is -70 - 11.3 = -81.3, and the text moves
    // down by the same 11.3. Painting the stroke first keeps the white outline behind the fill, so
    // only its outer 3.5 units show and the letter stays thick.
    draw: () => (
      <text
        y={size / 3}
        fontSize={size}
        fontWeight="900"
        textAnchor="middle"
        fill={fill}
        stroke="#fff"
        strokeWidth="7"
        strokeLinejoin="round"
        paintOrder="stroke"
      >
        {letter}
      </text>
    ),
  })),
];

export function WordsLand({ idPrefix }: { idPrefix: string }) {
  const paint = paintOf(idPrefix);
  // The castle is stacked from back to front: the side towers, the middle tower, then the
  // battlement wall. The wall reaches from x -42 to 42 and overlaps the inner edges of the side
  // towers by 2 units, so no gap opens between them. It also hides the foot of the middle tower.
  // The gate and windows follow the wall, and the inkwell and book stand in front of everything.
  return (
    <>
      <QuestIsland idPrefix={idPrefix} top="sand" inner="sand-in" cliff="clay" edge="#dc9a4e" />
      <path d="M-16 50C-10 34 -10 24 -13 10H13C12 24 16 36 24 51Z" fill="#fff" opacity=".7" />
      <path
        d="M-8 22H9M-9 32H13M-12 42H17"
        stroke="#d9a86c"
        strokeWidth="2.5"
        strokeLinecap="round"
        strokeDasharray="9 6"
        opacity=".7"
      />
      <ellipse cx="10" cy="14" rx="86" ry="14" fill="#a3543c" opacity=".24" />
      <g filter={paint("soft")}>
        <SideTower idPrefix={idPrefix} />
        <g transform="translate(106 0)">
          <SideTower idPrefix={idPrefix} />
        </g>
        <path d="M-17 -84H17V-42H-17Z" fill={paint("wall")} />
        <path d="M7 -84H17V-42H7Z" fill="#8c4a5c" opacity=".14" />
        <path
          d="M0 -121C6 -105 16 -91 24 -81C28 -75 25 -71 19 -71Q0 -66 -19 -71C-25 -71 -28 -75 -24 -81C-16 -91 -6 -105 0 -121Z"
          fill={paint("roof2")}
        />
        <path
          d="M0 -121C6 -105 16 -91 24 -81C28 -75 25 -71 19 -71Q13 -69 7 -69Q9 -94 0 -121Z"
          fill="#1c0f66"
          opacity=".18"
        />
        <path
          d="M-5 -102Q-9 -92 -15 -83"
          fill="none"
          stroke="#fff"
          strokeWidth="3"
          strokeLinecap="round"
          opacity=".45"
        />
        <path
          d="M-42 12V-52h12v8h12v-8h12v8H6v-8H18v8H30v-8H42V12Q0 18 -42 12Z"
          fill={paint("wall")}
        />
        <path d="M26 -44h4v-8H42V12Q34 14 26 14Z" fill="#8c4a5c" opacity=".14" />
        <path
          d="M-34 -34h7M-30 -26h7M22 -30h7M-34 -6h7M-30 2h7M27 -2h7M-60 -14h6M-57 -6h6M46 -14h6M49 -6h6"
          stroke="#c99f94"
          strokeWidth="2.5"
          strokeLinecap="round"
          opacity=".7"
        />
        <path d="M-15 15V-4a15 15 0 0 1 30 0V15Z" fill="#e0b49c" />
        <path d="M-11 15V-3a11 11 0 0 1 22 0V15Z" fill="#6b3f5e" />
        <path d="M-11 15V-3a11 11 0 0 1 11 -11V15Z" fill="#ffcf70" opacity=".55" />
        <path d="M-4 -53V-59a4 4 0 0 1 8 0V-53ZM-4 -24V-30a4 4 0 0 1 8 0V-24Z" fill="#5b3a78" />
        <path
          d="M-53 -106V-130M53 -106V-130M-102 14V-46"
          stroke="#8a6a7a"
          strokeWidth="2.5"
          strokeLinecap="round"
        />
        <Inkwell />
        <Book idPrefix={idPrefix} />
      </g>
    </>
  );
}

/**
 * Drawn for the left side, with its middle at x -53. The right tower is the same shape moved by
 * 106, to 53. Moving it, unlike mirroring, keeps the shaded side on the right for both towers, as
 * on the middle one.
 */
function SideTower({ idPrefix }: { idPrefix: string }) {
  const paint = paintOf(idPrefix);
  return (
    <>
      <rect x="-66" y="-58" width="26" height="68" rx="4" fill={paint("wall")} />
      <path d="M-48 -58H-44a4 4 0 0 1 4 4V6a4 4 0 0 1 -4 4H-48Z" fill="#8c4a5c" opacity=".14" />
      <path
        d="M-53 -108C-48 -92 -39 -75 -32 -64C-29 -58 -32 -55 -37 -55Q-53 -51 -69 -55C-74 -55 -77 -58 -74 -64C-67 -75 -58 -92 -53 -108Z"
        fill={paint("roof")}
      />
      <path
        d="M-53 -108C-48 -92 -39 -75 -32 -64C-29 -58 -32 -55 -37 -55Q-42 -54 -47 -53Q-45 -78 -53 -108Z"
        fill="#5b1040"
        opacity=".16"
      />
      <path
        d="M-57 -90Q-61 -79 -66 -70"
        fill="none"
        stroke="#fff"
        strokeWidth="3"
        strokeLinecap="round"
        opacity=".45"
      />
      <path d="M-57 -32V-38a4 4 0 0 1 8 0V-32Z" fill="#5b3a78" />
    </>
  );
}

function Inkwell() {
  // The quill comes last and starts at the dark opening, so it seems to stick out of the ink.
  return (
    <g transform="translate(-62 34)">
      <path
        d="M-11 -3Q-12 -11 -5 -12V-16H7V-12Q14 -11 13 -3Q13 6 1 6Q-11 6 -11 -3Z"
        fill="#4a57c9"
      />
      <path d="M7 -12Q14 -11 13 -3Q13 6 1 6Q8 2 7 -12Z" fill="#1c1440" opacity=".25" />
      <ellipse cx="1" cy="-16" rx="6" ry="2" fill="#20285f" />
      <path
        d="M1 -15C-2 -28 -1 -44 12 -54C19 -44 14 -28 4 -20Z"
        fill="#fff"
        stroke="#c8b6ea"
        strokeWidth="1.2"
      />
      <path d="M1 -14Q4 -34 12 -52" fill="none" stroke="#b49bff" strokeWidth="1.8" />
    </g>
  );
}

/** An open book with a bookworm. */
function Book({ idPrefix }: { idPrefix: string }) {
  // The cover is 3 units wider than the pages on each side and shows as a rim. Both pages share
  // the edge from 0 -10 to 0 10, which forms the fold. The worm is painted after them, with its
  // head over the end of its body and the pupils over the eyes.
  return (
    <g transform="translate(52 36) scale(1.2)">
      <path
        d="M-32 -10Q-16 -16 0 -8Q16 -16 32 -10V12Q16 6 0 14Q-16 6 -32 12Z"
        fill={paintOf(idPrefix)("cover")}
      />
      <path d="M-29 -14Q-14 -19 0 -10V10Q-14 2 -29 7Z" fill="#fff" />
      <path d="M29 -14Q14 -19 0 -10V10Q14 2 29 7Z" fill="#e9edff" />
      <path
        d="M-23 -9Q-14 -11 -6 -7M-23 -3Q-14 -5 -6 -1M10 -3Q16 -5 23 -3M10 3Q16 1 23 3"
        fill="none"
        stroke="#9aa8dd"
        strokeWidth="2"
        strokeLinecap="round"
      />
      <path
        d="M4 -3C2 -10 9 -12 8 -19"
        fill="none"
        stroke="#5fbf5a"
        strokeWidth="8"
        strokeLinecap="round"
      />
      <path d="M1 -9Q5 -8 9 -9M3 -14Q7 -13 11 -14" fill="none" stroke="#3d9a44" strokeWidth="1.5" />
      <circle cx="8" cy="-21" r="6.5" fill="#74d06a" />
      <g fill="#fff" stroke="#43327a" strokeWidth="1.3">
        <circle cx="5" cy="-22" r="2.8" />
        <circle cx="11.5" cy="-22" r="2.8" />
      </g>
      <path
        d="M5 -21.500h.1M11.5 -21.500h.1"
        stroke="#2b1a4a"
        strokeWidth="2"
        strokeLinecap="round"
      />
      <path
        d="M6.5 -17.500Q8.5 -16 10.5 -17.5"
        fill="none"
        stroke="#2c7a38"
        strokeWidth="1.3"
        strokeLinecap="round"
      />
    </g>
  );
}
