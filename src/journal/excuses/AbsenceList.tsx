import { EmptyState } from "../../core/kit/EmptyState";
import { Icon } from "../../core/kit/Icon";
import { StatusBadge } from "../../core/kit/StatusBadge";
import { Pager } from "../../core/lists/Pager";
import { usePages } from "../../core/lists/usePages";
import { PupilName } from "../../core/school/PupilName";
import { useSchool } from "../../core/school/SchoolContext";
import { plural } from "../../core/text/plural";
import { mayWrite } from "../records/recordRights";
import { type Absence, type ExcuseRequest, groupAbsencesByDay, hasPendingRequest } from "./excuses";

interface AbsenceListProps {
  absences: readonly Absence[];
  requests: readonly ExcuseRequest[];
  onRequest: (absence: Absence) => void;
}

export function AbsenceList({ absences, requests, onRequest }: AbsenceListProps) {
  const { user } = useSchool().b;
  const canRequest = mayWrite("excuses", user);
  const days = groupAbsencesByDay(absences);
  const { items, ...pager } = usePages(days, undefined, 5);
  // For parents, the first absence without a pending request is highlighted.
  const next =
    user.role === "PARENT"
      ? days.find(([first]) => !hasPendingRequest(first, requests))
      : undefined;

  const row = (absence: Absence, isNext = false) => (
    <div className="absence">
      <span className="absence-tile">
        <Icon name="CalendarDays" />
      </span>
      <div>
        <b>{absence.data.day}</b>
        <small>
          <PupilName id={absence.studentId} />
        </small>
      </div>
      {hasPendingRequest(absence, requests) ? (
        <StatusBadge value="PENDING" />
      ) : (
        canRequest && (
          <button
            type="button"
            className={isNext ? "button primary" : "button text"}
            onClick={() => onRequest(absence)}
          >
            Złóż wniosek
          </button>
        )
      )}
    </div>
  );

  return (
    <section className="card absences">
      <h2>Nieusprawiedliwione nieobecności</h2>
      {items.length ? (
        <ul>
          {items.map((day) => {
            const [first, ...others] = day;
            return (
              <li key={first.id} className={day === next ? "highlighted" : undefined}>
                {row(first, day === next)}
                {others.length > 0 && (
                  <details>
                    <summary>{otherLessons(others.length)}</summary>
                    <ul>
                      {others.map((absence) => (
                        <li key={absence.id}>{row(absence)}</li>
                      ))}
                    </ul>
                  </details>
                )}
              </li>
            );
          })}
        </ul>
      ) : (
        <EmptyState
          title="Brak nieusprawiedliwionych wpisów"
          text="Lista uwzględnia aktualną frekwencję w Twoim zakresie dostępu."
        />
      )}
      {pager.pages > 1 && <Pager {...pager} label="Strony nieobecności" />}
    </section>
  );
}

const otherLessons = (count: number) =>
  `i jeszcze ${count} ${plural(count, "lekcja", "lekcje", "lekcji")} tego dnia`;
