/*
 * Draws the picture beside the texts of an interactive example, as an SVG that depends on the
 * perspective and the step. DemoPicture picks one of three drawings from a table and passes the
 * step on to it. The drawings switch their parts between the classes visible and invisible instead
 * of adding and removing them, and the class at-0 to at-3 on the SVG lets the styles react to the
 * step as well. Small shapes such as Tick, Paper, Parts and Lesson are shared building blocks
 * placed by coordinates, so positions in a drawing depend on each other.
 */
import type { ReactNode } from "react";
import type { DemoPerspective } from "./demoScenarios";
import "./DemoPicture.css";

interface DemoPictureProps {
  /**
   * Chooses the drawing and its viewBox. DemoScenario also uses it as the key, so another
   * perspective mounts a new picture, while another step keeps the elements.
   */
  perspective: DemoPerspective;
  /**
   * Counts from 0 to 3. A condition such as step > 1 keeps a part visible from step 2 on, while
   * step === 2 shows it at that step alone. In the worksheet, two ticks therefore stay at step 3,
   * but the pencil is gone.
   */
  step: number;
}

/** A drawing of the example. All elements stay mounted, so that CSS can animate each step. */
export function DemoPicture({ perspective, step }: DemoPictureProps) {
  // The name Drawing needs its capital letter, as JSX would take a lower-case name for an SVG or
  // HTML element.
  const { Drawing, viewBox } = drawings[perspective];
  return (
    <svg className={`vx-demo-picture at-${step}`} viewBox={viewBox} aria-hidden="true">
      <Drawing step={step} />
    </svg>
  );
}

/**
 * Changes only the class and renders the children in both cases. Returning null instead would
 * remove the elements, and a transition between the two classes would have nothing to work on.
 */
function VisibleIf({ when, children }: { when: boolean; children: ReactNode }) {
  return <g className={when ? "visible" : "invisible"}>{children}</g>;
}

/**
 * The circle and the mark are drawn around the origin and then moved, so x and y are the centre of
 * the tick, not its corner.
 */
const Tick = ({ x, y }: { x: number; y: number }) => (
  <g transform={`translate(${x} ${y})`}>
    <circle r="11" className="good" />
    <path d="m-4.500 .5 3 3 6-6.500" className="mark" />
  </g>
);

/** A worksheet that fills with exercises, is corrected and goes to the class. */
const Worksheet = ({ step }: { step: number }) => (
  <>
    <VisibleIf when={step === 3}>
      <Paper turned={-8} />
      <Paper turned={8} />
    </VisibleIf>
    <Paper />
    <rect x="122" y="26" width="70" height="8" rx="4" className="tone" />
    <VisibleIf when={step === 0}>
      {[56, 74, 110, 128, 164].map((y) => (
        <rect
          key={y}
          x="122"
          y={y}
          width={y % 4 ? 84 : 116}
          height="7"
          rx="3.500"
          className="faint"
        />
      ))}
    </VisibleIf>
    <VisibleIf when={step > 0}>
      <Parts x={122} y={50} width={76} height={17} count={4} filled={4} />
      <Parts x={122} y={69} width={76} height={17} count={4} filled={2} />
      <circle cx="140" cy="122" r="18" className="soft" />
      <path d="M140 122V104a18 18 0 0 1 18 18Z" className="tone" />
      <Parts x={122} y={154} width={90} height={12} count={3} filled={1} />
      <Parts x={122} y={171} width={90} height={12} count={4} filled={1} />
    </VisibleIf>
    <VisibleIf when={step > 1}>
      <Tick x={234} y={68} />
      <Tick x={234} y={122} />
    </VisibleIf>
    <VisibleIf when={step === 2}>
      <path d="M122 190q8-5 16 0t16 0 16 0 16 0 16 0" className="pencil-line" />
      <g transform="translate(204 190) rotate(-48)">
        <path d="M0 0 11-6.500V6.500Z" className="pencil-tip" />
        <path d="M11-6.500h42q5 0 5 5v3q0 5-5 5H11Z" className="orange" />
      </g>
    </VisibleIf>
    <VisibleIf when={step === 3}>
      <Tick x={234} y={168} />
    </VisibleIf>
  </>
);

/**
 * Turns around (180, 105), the middle of the sheet: 106 + 148 / 2 and 10 + 190 / 2. Sheets turned
 * by -8 and 8 degrees therefore stick out evenly behind the straight one. The numbers in the
 * rotation must change together with the position or size.
 */
const Paper = ({ turned = 0 }) => (
  <rect
    x="106"
    y="10"
    width="148"
    height="190"
    rx="12"
    className="paper"
    transform={`rotate(${turned} 180 105)`}
  />
);

/**
 * The worksheet's shapes illustrate the exercises in demoScenarios. Two rows of four parts with 4
 * and 2 filled show six of eight, which is three quarters. Below them, one part of three and one
 * of four, both in a width of 90, compare a third with a quarter.
 */
interface PartsProps {
  x: number;
  y: number;
  /**
   * The width of the whole with its gaps. For 76 and four parts, a part starts every 19 units and
   * is drawn 16.5 wide, as 2.5 is left free after each, also after the last.
   */
  width: number;
  height: number;
  /**
   * Must be at least 1 for anything to appear. The parts start at x + part * width / count, so
   * from x = 122 with width 76 and count 4 they start at 122, 141, 160 and 179.
   */
  count: number;
  /**
   * How many parts are coloured, counted from the left. With 0 none is, and with count or more
   * they all are.
   */
  filled: number;
}

/** A whole in equal parts, some of them coloured. */
const Parts = ({ x, y, width, height, count, filled }: PartsProps) =>
  Array.from({ length: count }, (_, part) => x + (part * width) / count).map((left, part) => (
    <rect
      key={left}
      x={left}
      y={y}
      width={width / count - 2.5}
      height={height}
      rx="4"
      className={part < filled ? "tone" : "soft"}
    />
  ));

/**
 * Both the size of a pattern tile and the unit of the rectangles, so 20 × 6 dots take 240 × 72.
 * The tens start at x = 36 and end at 276, where the ones start, so at first the 24 columns look
 * like one block. The starting points 36, 276 and 60 are multiples of 12, which keeps dots from
 * being cut at the edges. Another spacing needs new positions too.
 */
const DOT_SPACING = 12;

/** 24 × 6 as rows of dots, which move apart to make counting easier. */
const Dots = ({ step }: { step: number }) => (
  <>
    <defs>
      <DotPattern id="dots-tone" paint="tone" />
      <DotPattern id="dots-orange" paint="orange" />
    </defs>
    <g className="tens">
      <rect
        x="36"
        y="60"
        width={20 * DOT_SPACING}
        height={6 * DOT_SPACING}
        fill="url(#dots-tone)"
      />
      <VisibleIf when={step > 0}>
        <text x="156" y="46">
          20
        </text>
      </VisibleIf>
      <VisibleIf when={step > 1}>
        <text x="156" y="164" className="calculation">
          20 × 6
        </text>
      </VisibleIf>
    </g>
    <g className="ones">
      <rect
        x="276"
        y="60"
        width={4 * DOT_SPACING}
        height={6 * DOT_SPACING}
        fill={`url(#dots-${step ? "orange" : "tone"})`}
      />
      <VisibleIf when={step > 0}>
        <text x="300" y="46">
          4
        </text>
      </VisibleIf>
      <VisibleIf when={step > 1}>
        <text x="300" y="164" className="calculation">
          4 × 6
        </text>
      </VisibleIf>
    </g>
    <text x="18" y="102">
      6
    </text>
    <VisibleIf when={step === 0}>
      <text x="180" y="46">
        24
      </text>
    </VisibleIf>
    <VisibleIf when={step === 3}>
      <text x="240" y="164" className="calculation">
        +
      </text>
      <path d="M36 178q0 12 12 12h264q12 0 12-12" className="bracket" />
    </VisibleIf>
  </>
);

/**
 * One dot of radius 4 in the middle of a tile. With userSpaceOnUse, the tiles are measured in the
 * drawing's units from the origin of the shape that they fill, so the dots move along with a
 * transformed group. The fills refer to the id as url(#dots-tone) or url(#dots-orange).
 */
const DotPattern = ({ id, paint }: { id: string; paint: string }) => (
  <pattern id={id} width={DOT_SPACING} height={DOT_SPACING} patternUnits="userSpaceOnUse">
    <circle cx={DOT_SPACING / 2} cy={DOT_SPACING / 2} r="4" className={paint} />
  </pattern>
);

/**
 * x is the left edge of a column 84 wide, and its lessons start 8 further right, at 48, 148 and
 * 248. The paint is a class and also the React key, so no two teachers may share one.
 */
const teachers = [
  { x: 40, paint: "orange" },
  { x: 140, paint: "blue" },
  { x: 240, paint: "violet" },
];
/**
 * Slots are 38 high and start 48 apart, which leaves gaps of 10. The lessons in Timetable repeat
 * these numbers by hand, so they must be changed together.
 */
const lessonTops = [56, 104, 152];

/** The lessons of three teachers: one is ill, one is busy, one is free. */
const Timetable = ({ step }: { step: number }) => (
  <>
    {teachers.map(({ x, paint }) => (
      <g key={paint}>
        <rect x={x} y="6" width="84" height="196" rx="14" className="column" />
        <circle cx={x + 42} cy="30" r="15" className={paint} />
        <circle cx={x + 42} cy="26" r="4.500" className="detail" />
        <path d={`M${x + 33} 40q2-7 9-7t9 7`} className="detail" />
        {lessonTops.map((y) => (
          <rect key={y} x={x + 8} y={y} width="68" height="38" rx="9" className="empty-slot" />
        ))}
      </g>
    ))}
    <Lesson x={48} y={56} paint="faint" />
    <Lesson x={148} y={104} paint="blue" />
    <Lesson x={148} y={152} paint="faint" />
    <Lesson x={248} y={56} paint="faint" />
    <VisibleIf when={step === 1 || step === 2}>
      <rect x="249" y="105" width="66" height="36" rx="9" className="suggestion" />
      <g transform="translate(216 104)">
        <circle r="11" className="bad" />
        <path d="m-4-4 8 8m0-8-8 8" className="mark" />
      </g>
    </VisibleIf>
    <g className="moved">
      <Lesson x={48} y={104} paint={step === 3 ? "good" : "orange"} />
    </g>
    <VisibleIf when={step > 1}>
      <Tick x={316} y={104} />
    </VisibleIf>
  </>
);

/**
 * Has the size of an empty slot, 68 × 38, so with the slot's x and y it covers it exactly. The
 * marks in Timetable sit on the upper right corner: 148 + 68 gives the cross its 216, and 248 + 68
 * gives the tick its 316.
 */
const Lesson = ({ x, y, paint }: { x: number; y: number; paint: string }) => (
  <g transform={`translate(${x} ${y})`}>
    <rect width="68" height="38" rx="9" className={paint} />
    <rect x="10" y="11" width="34" height="6" rx="3" className="detail" />
    <rect x="10" y="22" width="22" height="5" rx="2.500" className="detail" />
  </g>
);

/**
 * Stands after the drawings because it reads these constants as the module loads; DemoPicture
 * reads the table only when it renders. Each viewBox crops the shared coordinates to its drawing:
 * the worksheet's "84 0 192 210" has its middle at (180, 105), like the sheet. A new perspective
 * needs an entry here, or the lookup in DemoPicture doesn't compile.
 */
const drawings = {
  teacher: { Drawing: Worksheet, viewBox: "84 0 192 210" },
  student: { Drawing: Dots, viewBox: "4 4 352 196" },
  director: { Drawing: Timetable, viewBox: "36 0 300 208" },
};
