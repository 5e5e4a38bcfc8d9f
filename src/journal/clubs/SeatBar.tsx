import type { Club } from "./club";
import "./SeatBar.css";

/** Shows how full a club is. Screen readers skip it, since the numbers are beside it. */
export function SeatBar({ capacity, free }: Pick<Club, "capacity" | "free">) {
  if (capacity === null) return null;
  return (
    <span className="seat-bar" aria-hidden="true">
      <i style={{ width: `${(100 * (capacity - free)) / capacity}%` }} />
    </span>
  );
}
