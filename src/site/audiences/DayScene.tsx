import "./DayScene.css";

interface Position {
  x: number;
  y: number;
  scale?: number;
}

interface DaySceneProps {
  /** 0 in the morning, 1 at noon and 2 in the evening. */
  index: number;
  /** Shows schools that join one after another instead of a day between home and school. */
  isPlan: boolean;
}

/**
 * The landscape behind a card's text. Narrow cards cut off its sides, so the important part is in
 * the middle.
 */
export const DayScene = ({ index, isPlan }: DaySceneProps) => (
  <>
    {index > 0 && (
      <svg className="vx-sky" viewBox="0 0 150 110" aria-hidden="true">
        {index === 1 ? <Sun x={96} y={54} /> : <Moon />}
      </svg>
    )}
    <svg
      className="vx-hills"
      viewBox="0 0 1000 220"
      preserveAspectRatio="xMidYMax slice"
      aria-hidden="true"
    >
      {index === 0 && <Sun x={618} y={82} />}
      <path d="M0 150Q240 60 520 104T1000 96V240H0Z" className="far" />
      {(isPlan ? plan : day)[index]}
    </svg>
  </>
);

const NearHill = () => <path d="M0 196Q300 134 560 178T1000 166V240H0Z" className="near" />;

const Sun = ({ x, y }: Position) => (
  <g className="sun">
    <circle cx={x} cy={y} r="50" opacity=".28" />
    <circle cx={x} cy={y} r="31" />
  </g>
);

const Moon = () => (
  <g className="moon">
    <path d="M112 26a27 27 0 1 0 22 42 25 25 0 0 1-22-42Z" />
    <g className="stars">
      <circle cx="24" cy="22" r="2.200" />
      <circle cx="58" cy="62" r="1.600" />
      <circle cx="74" cy="18" r="1.500" />
      <circle cx="14" cy="82" r="1.500" />
    </g>
  </g>
);

const Tree = ({ x, y, scale = 1 }: Position) => (
  <g transform={`translate(${x} ${y}) scale(${scale})`}>
    <path d="M-2-22h4V4h-4Z" className="trunk" />
    <circle cy="-32" r="17" className="tree" />
  </g>
);

const House = ({ x, y, scale = 1 }: Position) => (
  <g transform={`translate(${x} ${y}) scale(${scale})`}>
    <path d="M-30-36h60V0h-60Z" className="wall" />
    <path d="M-40-34Q-44-34-41-38L-5-68Q0-72 5-68L41-38Q44-34 40-34Z" className="roof" />
    <rect x="-20" y="-26" width="15" height="14" rx="3" className="pane" />
    <path d="M6 0v-18q0-7 7-7t7 7V0Z" className="door" />
  </g>
);

const School = ({ x, y, scale = 1 }: Position) => (
  <g transform={`translate(${x} ${y}) scale(${scale})`}>
    <path d="M0-92v-32" className="pole" />
    <path d="M1-123q10-5 20 0v13q-10-5-20 0Z" className="roof" />
    <path d="M-86-42H86V0H-86Z" className="wall" />
    <rect x="-92" y="-50" width="184" height="11" rx="5" className="roof" />
    <path d="M-32-60h64V0h-64Z" className="wall" />
    <path d="M-42-56Q-47-56-43-61L-5-91Q0-95 5-91L43-61Q47-56 42-56Z" className="roof" />
    <circle cy="-42" r="9" className="clock" />
    <path d="M0-47v5h4" className="hands" />
    {[-74, -52, 40, 62].map((left) => (
      <rect key={left} x={left} y="-29" width="13" height="15" rx="3" className="pane" />
    ))}
    <path d="M-9 0v-18q0-9 9-9t9 9V0Z" className="door" />
  </g>
);

const day = [
  <g key="home">
    <House x={460} y={164} />
    <Tree x={398} y={166} />
    <Tree x={528} y={170} scale={0.85} />
    <NearHill />
  </g>,
  <g key="school">
    <School x={500} y={172} />
    <Tree x={386} y={168} scale={1.1} />
    <Tree x={616} y={176} />
    <NearHill />
  </g>,
  <g key="home again">
    <House x={536} y={172} />
    <Tree x={470} y={168} scale={1.1} />
    <Tree x={598} y={176} scale={0.8} />
    <NearHill />
  </g>,
];

const plan = [
  <g key="a signpost">
    <Tree x={420} y={158} />
    <NearHill />
    <path d="M500 240Q470 214 512 196T506 160" className="road" />
    <g transform="translate(548 196)">
      <path d="M0 0v-62" className="post" />
      <path d="M-6-60h40l10 9-10 9H-6Z" className="roof" />
      <path d="M8-36h-38l-9 8 9 8H8Z" className="wall" />
    </g>
  </g>,
  <g key="the first school">
    <School x={500} y={172} />
    <Tree x={386} y={168} />
    <NearHill />
  </g>,
  <g key="more schools">
    <School x={392} y={148} scale={0.5} />
    <School x={604} y={146} scale={0.5} />
    <School x={500} y={176} scale={0.8} />
    <NearHill />
  </g>,
];
