import { Fir } from "../../adventure/scenery/Fir";
import { Icon } from "../../core/kit/Icon";
import type { IconName } from "../../core/kit/iconRegistry";
import "./FeatureSign.css";

/** A feature's icon on a signpost in a hilly landscape. */
export const FeatureSign = ({ icon }: { icon: IconName }) => (
  <div className="vx-sign scenery">
    <svg viewBox="0 0 440 400" aria-hidden="true">
      <circle cx="368" cy="74" r="30" fill="var(--scene-sun)" />
      <path
        d="M52 96C52 84 64 80 72 84C76 70 100 68 106 84C120 80 130 90 128 100Q127 106 118 106H62Q52 106 52 96Z"
        fill="var(--scene-cloud)"
        opacity=".8"
      />
      <path d="M0 320Q90 262 210 292T440 276V400H0Z" fill="var(--scene-hill)" />
      <Fir x={66} y={300} size={0.9} />
      <Fir x={96} y={306} size={0.66} />
      <path d="M0 356Q150 300 290 334T440 326V400H0Z" fill="var(--scene-meadow)" />
      <path d="M213 214H227V350Q220 356 213 350Z" fill="var(--scene-bark)" />
      <Fir x={372} y={346} size={1.15} />
      <rect className="vx-sign-board" x="124" y="66" width="192" height="192" rx="48" />
      <Icon name={icon} x="166" y="108" size={108} strokeWidth={1.6} />
    </svg>
  </div>
);
