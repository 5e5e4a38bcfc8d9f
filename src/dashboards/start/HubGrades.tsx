import { Link } from "react-router";
import { Icon } from "../../core/kit/Icon";
import { PupilName } from "../../core/school/PupilName";
import { GradeTile } from "../../journal/grades/GradeTile";
import { HubPanel } from "./HubPanel";
import type { SchoolOverview } from "./schoolOverview";

const SHOWN = 5;

export function HubGrades({ grades, students }: Pick<SchoolOverview, "grades" | "students">) {
  return (
    <HubPanel
      overline="INFORMACJA ZWROTNA"
      title="Ostatnie oceny"
      action="Dziennik"
      to="/app/gradebook"
    >
      {grades.length ? (
        <ul className="hub-rows">
          {grades.slice(0, SHOWN).map(({ id, studentId, data }) => (
            <li key={id}>
              <Link className="hub-row" to={`/app/grades?open=${encodeURIComponent(id)}`}>
                <GradeTile value={data.value} />
                <div>
                  <b>{data.subject}</b>
                  <small>{`${data.category} · ${data.day}`}</small>
                  <small className="hub-pupil">
                    <PupilName id={studentId} named={students} />
                  </small>
                </div>
                <Icon name="ChevronRight" size={16} />
              </Link>
            </li>
          ))}
        </ul>
      ) : (
        <p className="muted">Brak ocen z ostatnich 30 dni.</p>
      )}
    </HubPanel>
  );
}
