import { Fir } from "../scenery/Fir";
import { NightSky } from "../scenery/NightSky";

/** The landscape behind the greeting. */
export function StudentHomeScenery() {
  return (
    <svg
      className="scenery"
      viewBox="0 0 900 220"
      preserveAspectRatio="xMidYMax slice"
      aria-hidden="true"
    >
      <NightSky />
      <path
        d="M0 186L50 154Q62 147 74 154L118 180L176 146Q188 139 200 146L262 182L330 142Q342 135 354 142L404 170L474 112Q488 102 502 112L566 160L604 134Q616 127 628 134L660 154L716 108Q730 98 744 108L806 156L846 130Q858 123 870 130L900 150V220H0Z"
        fill="var(--scene-peak)"
        opacity=".75"
      />
      <path
        d="M612 30q7-8 14 0q7-8 14 0M652 20q5-6 10 0q5-6 10 0"
        fill="none"
        stroke="var(--scene-cloud)"
        strokeWidth="3.500"
        strokeLinecap="round"
      />
      <path d="M0 176C120 138 260 150 400 176S720 196 900 150V220H0Z" fill="var(--scene-hill)" />
      <Fir x={120} y={170} />
      <Fir x={160} y={176} size={0.8} />
      <Fir x={760} y={160} size={1.1} />
      <Fir x={800} y={172} size={0.8} />
      <path d="M0 198C180 174 330 186 480 200S760 206 900 184V220H0Z" fill="var(--scene-meadow)" />
    </svg>
  );
}
