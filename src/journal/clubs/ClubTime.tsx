import { type Club, weekdayNames } from "./club";
import "./ClubTime.css";

/** "Wtorek 14:45–16:15" */
export function ClubTime({ club }: { club: Pick<Club, "weekday" | "start" | "end"> }) {
  return (
    <b>
      <span>{weekdayNames[club.weekday]}</span>{" "}
      <span className="club-hours">{`${club.start}–${club.end}`}</span>
    </b>
  );
}
