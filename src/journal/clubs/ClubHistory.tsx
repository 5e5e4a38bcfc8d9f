import { type ClubDetails, clubAttendanceLabels } from "./club";

/** The attendance of a parent's children, or of the pupil who is signed in. */
export function ClubHistory({ entries }: { entries: NonNullable<ClubDetails["attendance"]> }) {
  return (
    <section className="club-history">
      <h3>Historia obecności Twojego dziecka</h3>
      {entries.length === 0 && <p className="muted">Jeszcze bez odnotowanych obecności.</p>}
      <ul>
        {entries.map(({ studentId, name, day, status, minutes, note }) => (
          <li key={`${studentId} ${day}`} className={status.toLowerCase()}>
            <span>
              <b translate="no">{name}</b>
              {` · ${day}`}
            </span>
            <span>
              <b>{clubAttendanceLabels[status]}</b>
              {minutes > 0 && ` · ${minutes} min`}
              {note && <span translate="no">{` · ${note}`}</span>}
            </span>
          </li>
        ))}
      </ul>
    </section>
  );
}
