import { Icon } from "../../core/kit/Icon";
import type { IconName } from "../../core/kit/iconRegistry";
import { Confetti } from "./Confetti";
import "./SuccessMedal.css";

/** Shown after the last step of an exercise or a mission. */
export const SuccessMedal = ({ icon, size }: { icon: IconName; size: number }) => (
  <div className="success-medal">
    <Confetti />
    <Icon name={icon} size={size} />
  </div>
);
