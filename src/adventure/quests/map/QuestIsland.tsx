import { paintOf } from "./paint";

interface QuestIslandProps {
  idPrefix: string;
  /** The names of the gradients for the surface, its inner part and the cliff. */
  top: string;
  inner: string;
  cliff: string;
  /** The colour of the line around the surface. */
  rim?: string;
  /** The colour of the edge above the cliff. The edge is uneven grass or a smooth wall. */
  edge: string;
  hasGrass?: boolean;
}

const cliffShape = "M-120 2C-118 34 -106 58 -78 72C-50 88 50 88 78 72C106 58 118 34 120 2Z";
const grassEdge =
  "M-122 0Q-120 26 -115 23Q-106 55 -93 38Q-78 59 -61 50Q-42 81 -21 56Q0 73 21 56Q42 79 61 50Q78 59 93 38Q106 53 115 23Q120 24 122 0Z";
const wallEdge = "M-122 0V5A122 56 0 0 0 122 5V0Z";

/** The ground of every land: a piece of rock in the water. */
export function QuestIsland(props: QuestIslandProps) {
  const { idPrefix, top, inner, cliff, rim = "#fff", edge, hasGrass } = props;
  const paint = paintOf(idPrefix);
  const edgeShape = hasGrass ? grassEdge : wallEdge;
  return (
    <>
      <ellipse cy="66" rx="140" ry="40" fill={paint("shadow")} />
      <ellipse
        className="qm-foam"
        cy="54"
        rx="121"
        ry="42"
        fill="none"
        stroke="#fff"
        strokeWidth="4"
        strokeLinecap="round"
        strokeDasharray="70 16 34 14 8 18"
        opacity=".6"
      />
      <ellipse className="qm-shallows" cy="55" rx="109" ry="36" fill="#fff" opacity=".55" />
      <path d={cliffShape} fill={paint(cliff)} />
      <path
        d="M-110 36C-78 64 78 64 110 36M-94 56C-60 78 60 78 94 56"
        fill="none"
        stroke="#1c1440"
        strokeWidth="4.5"
        strokeLinecap="round"
        opacity=".13"
      />
      <path d={cliffShape} fill={paint("round")} />
      <path d={edgeShape} fill={edge} />
      <path d={edgeShape} fill={paint("round")} />
      <ellipse rx="122" ry="52" fill={paint(top)} />
      <ellipse cx="-8" cy="-6" rx="100" ry="38" fill={paint(inner)} opacity=".85" />
      <ellipse rx="121" ry="51" fill="none" stroke={rim} strokeWidth="2" opacity=".5" />
    </>
  );
}
