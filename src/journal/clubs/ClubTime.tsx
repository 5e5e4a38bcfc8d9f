import { type Club, weekdayNames } from "./club";

/** "Wtorek 14:45–16:15" */
export function ClubTime({ club }: { club: Pick<Club, "weekday" | "start" | "end"> }) {
  return (
    <b>
      <span>{weekdayNames[club.weekday]}</span>
      {` ${club.start}–${club.end}`}
    </b>
  );
}
