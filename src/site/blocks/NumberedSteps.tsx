import { LinkArrow } from "./LinkArrow";
import { twoDigits } from "./twoDigits";
import "./NumberedSteps.css";

/** Four short steps on a dotted path. */
export const NumberedSteps = ({ items }: { items: readonly string[] }) => (
  <ol className="vx-steps">
    {items.map((step, index) => (
      <li key={step}>
        <span className="vx-number">{twoDigits(index + 1)}</span>
        <b>{step}</b>
        <LinkArrow />
      </li>
    ))}
  </ol>
);
