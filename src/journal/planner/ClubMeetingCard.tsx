import { Link } from "react-router";
import { Icon } from "../../core/kit/Icon";
import type { PlannerClubMeeting } from "./plannerWeek";

export function ClubMeetingCard({ meeting }: { meeting: PlannerClubMeeting }) {
  const { clubId, start, end, title, teacher, room, cancelled, reason } = meeting;
  return (
    <Link
      className={cancelled ? "plan-item cancelled" : "plan-item"}
      to={`/app/clubs?${new URLSearchParams({ open: clubId })}`}
    >
      <span className="plan-time">
        <Icon name="Palette" size={14} />
        {`${start}–${end}`}
      </span>
      <b translate="no">{title}</b>
      <small translate="no">{[teacher, room].filter(Boolean).join(" · ")}</small>
      {cancelled && (
        <small>
          {"Odwołane: "}
          <span translate="no">{reason}</span>
        </small>
      )}
    </Link>
  );
}
