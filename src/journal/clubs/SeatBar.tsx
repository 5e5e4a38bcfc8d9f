import type { Club } from "./club";
import "./SeatBar.css";

/** How much of a club is taken; for the eye only, the figures stand beside it. */
export function SeatBar({ capacity, free }: Pick<Club, "capacity" | "free">) {
  if (capacity === null) return null;
  return (
    <span className="seat-bar" aria-hidden="true">
      <i style={{ width: `${(100 * (capacity - free)) / capacity}%` }} />
    </span>
  );
}
