import { Fir } from "../scenery/Fir";

/** Three stones lead over a stream to the mascot, one for each step of an exercise. */
export function SteppingStones() {
  return (
    <svg
      className="scenery"
      viewBox="0 0 1180 280"
      preserveAspectRatio="xMaxYMax slice"
      aria-hidden="true"
    >
      <path
        d="M500 280C600 250 640 210 690 172Q702 164 714 172L752 200L822 128Q836 116 850 128L912 182L966 144Q978 137 990 144L1040 174L1098 124Q1112 113 1126 124L1180 168V280Z"
        fill="var(--scene-peak)"
        opacity=".55"
      />
      <path
        className="birds"
        d="M566 62q9-10 18 0q9-10 18 0M622 44q7-8 14 0q7-8 14 0"
        fill="none"
        stroke="var(--scene-cloud)"
        strokeWidth="4"
        strokeLinecap="round"
      />
      <path d="M420 280C540 234 660 200 800 198S1050 190 1180 152V280Z" fill="var(--scene-hill)" />
      <Fir x={690} y={213} size={1.15} />
      <Fir x={722} y={216} size={0.8} />
      <Fir x={1008} y={196} size={0.9} />
      <Fir x={1142} y={178} size={1.3} />
      <path
        d="M838 199C826 210 730 226 652 280H1016C990 248 930 230 908 199Z"
        fill="var(--scene-water)"
      />
      <path
        d="M846 206q10 4 22 1M790 226q12 5 26 1M900 250q14 5 28 1M712 262q14 5 30 1M830 270q16 5 32 1"
        fill="none"
        stroke="var(--scene-foam)"
        strokeWidth="3"
        strokeLinecap="round"
      />
      <path
        d="M1180 196C1090 198 1000 206 946 226C934 231 936 238 944 244C962 256 984 268 992 280H1180Z"
        fill="var(--scene-meadow)"
      />
      <path
        d="M340 280C460 250 590 244 668 254C680 256 682 262 672 268L656 280Z"
        fill="var(--scene-meadow)"
      />
      <Flowers />
      <Stone x={736} y={254} size={0.98} number="1" />
      <Stone x={820} y={242} size={0.92} number="2" />
      <Stone x={898} y={230} size={0.86} number="3" />
    </svg>
  );
}

function Stone({ x, y, size, number }: { x: number; y: number; size: number; number: string }) {
  return (
    <g transform={`translate(${x} ${y}) scale(${size})`}>
      <ellipse cy="9" rx="40" ry="15" fill="var(--scene-foam)" opacity=".6" />
      <path d="M-33 1C-33 13-18 19 0 19S33 13 33 1Z" fill="var(--scene-stone-side)" />
      <ellipse rx="33" ry="14.5" fill="var(--scene-stone)" />
      <text
        y="6.500"
        fill="var(--scene-stone-ink)"
        fontSize="19"
        fontWeight="800"
        textAnchor="middle"
      >
        {number}
      </text>
    </g>
  );
}

function Flowers() {
  const flowers = [
    [1120, 252, "--scene-flower"],
    [1140, 262, "--scene-cloud"],
    [998, 250, "--scene-cloud"],
    [1158, 244, "--scene-sun"],
    [560, 262, "--scene-flower"],
    [584, 268, "--scene-sun"],
    [474, 270, "--scene-cloud"],
  ] as const;
  return flowers.map(([x, y, colour]) => (
    <circle key={x} cx={x} cy={y} r="3.500" fill={`var(${colour})`} />
  ));
}
