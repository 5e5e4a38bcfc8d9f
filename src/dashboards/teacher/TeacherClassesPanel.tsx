import { EmptyState } from "../../core/kit/EmptyState";
import { useSchool } from "../../core/school/SchoolContext";
import { plural } from "../../core/text/plural";
import { DashboardPanel } from "../pieces/DashboardPanel";
import { leastActive } from "./classProgress";
import { TeacherClassCard } from "./TeacherClassCard";
import type { TeacherClass, TeacherDashboardData } from "./teacherDashboard";
import "./TeacherClassesPanel.css";

interface TeacherClassesPanelProps {
  classes: readonly TeacherClass[];
  active: TeacherDashboardData["kpis"]["activeToday"];
  /** The ID of the class on the chart. */
  chosen?: string;
  onChoose: (classId: string) => void;
}

export function TeacherClassesPanel(props: TeacherClassesPanelProps) {
  const { classes, active, chosen, onChoose } = props;
  const { isOwner } = useSchool().b.entitlements;
  return (
    <DashboardPanel className="card my-classes on-tab-klasy" title="Moje klasy" to="/app/classes">
      {classes.length ? (
        <>
          <ul>
            {classes.map((entry, index) => (
              <li key={entry.id}>
                <TeacherClassCard
                  entry={entry}
                  index={index}
                  chosen={entry.id === chosen}
                  onChoose={() => onChoose(entry.id)}
                />
              </li>
            ))}
          </ul>
          <ClassSummary classes={classes} active={active} />
        </>
      ) : (
        <EmptyState
          icon="Users"
          title="Brak przypisanych klas"
          text={
            isOwner
              ? "Utwórz pierwszą grupę nauki w „Moja przestrzeń”."
              : "Poproś dyrekcję o przypisanie Cię do klasy w panelu szkoły."
          }
        />
      )}
    </DashboardPanel>
  );
}

function ClassSummary({ classes, active }: Pick<TeacherClassesPanelProps, "classes" | "active">) {
  const { students } = active;
  const sum = classes.reduce((total, { activeWeek }) => total + activeWeek, 0);
  // The sum counts a pupil of two classes twice, so use it only if the server sends no number.
  const week = active.week ?? Math.min(students, sum);
  const homerooms = classes.filter(({ homeroom }) => homeroom).length;
  const least = leastActive(classes);
  return (
    <dl>
      <div>
        <dt>Uczniowie</dt>
        <dd>{students}</dd>
      </div>
      <div>
        <dt>Aktywni (7 dni)</dt>
        <dd>{students ? `${week} · ${Math.round((100 * week) / students)}%` : week}</dd>
      </div>
      <div>
        <dt>Wychowawstwo</dt>
        <dd>{`${homerooms} ${plural(homerooms, "klasa", "klasy", "klas")}`}</dd>
      </div>
      {least && (
        <div>
          <dt>Najmniej aktywna</dt>
          <dd translate="no">{`${least.name} · ${least.activityPct ?? 0}%`}</dd>
        </div>
      )}
    </dl>
  );
}
