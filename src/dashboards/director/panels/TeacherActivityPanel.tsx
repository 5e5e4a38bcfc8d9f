/*
 * Shows the director how active each teacher has been and what they did last. The panel hands the
 * teachers to `ShowMoreTable`, which decides how many rows to draw and calls back for each one.
 * `TeacherRow` then builds the cells, taking the last column from `teacherLastActivity` and the
 * meter's colour from `activityTone`. Without teachers, a note replaces the table.
 */
import { Avatar } from "../../../core/kit/Avatar";
import { Icon } from "../../../core/kit/Icon";
import { useUiWords } from "../../../core/translation/useUiWord";
import { Meter } from "../../charts/Meter";
import { DashboardPanel } from "../../pieces/DashboardPanel";
import type { DirectorDashboardData, TeacherActivityEntry } from "../directorDashboard";
import { useDirectorFormats } from "../useDirectorFormats";
import { ShowMoreTable } from "./ShowMoreTable";
import { teacherLastActivity } from "./teacherLastActivity";
import "./TeacherActivityPanel.css";

/**
 * The callback returns a `TeacherRow` element instead of building the cells itself.
 * `ShowMoreTable` calls it during its own render, for a number of rows that changes on expanding,
 * so hooks used directly in it would break React's fixed order of hooks. The key is set here
 * because the table adds none.
 */
export function TeacherActivityPanel({ data: { teachers } }: { data: DirectorDashboardData }) {
  return (
    <DashboardPanel
      title="Aktywność nauczycieli"
      icon="GraduationCap"
      action="Zobacz wszystkich"
      to="/app/users"
    >
      {teachers.length ? (
        <>
          <ShowMoreTable
            className="teacher-table"
            columns={["Nauczyciel", "Aktywność", "Ostatnie działania"]}
            items={teachers}
            showAll={`Pokaż wszystkich (${teachers.length})`}
          >
            {(teacher) => <TeacherRow key={teacher.id} teacher={teacher} />}
          </ShowMoreTable>
          <p className="muted">
            Aktywność = dni szkolne z pracą w systemie w ostatnich 2 tygodniach.
          </p>
        </>
      ) : (
        <p className="panel-empty muted">
          <Icon name="Info" size={22} />
          Brak aktywnych kont nauczycieli.
        </p>
      )}
    </DashboardPanel>
  );
}

/**
 * Only the last word of `detail` goes through `translateNoun`: in "5 działań" that is "działań".
 * The pattern needs letters at the very end, so a text that ends in a digit stays unchanged.
 */
function TeacherRow({ teacher }: { teacher: TeacherActivityEntry }) {
  const { name, subject, homeroom, activityPct, activeDays, schoolDays } = teacher;
  const { heading, module, detail } = teacherLastActivity(teacher, useDirectorFormats());
  // On other pages, "zadań" means questions, so its English differs.
  const translateNoun = useUiWords({ zadań: "zadań szkolnych" });
  // False without a homeroom class, and then filtered out below. A teacher with neither subject
  // nor homeroom is described as "Nauczyciel".
  const homeroomText = homeroom.length > 0 && `wychowawca ${homeroom.join(", ")}`;
  return (
    <tr>
      <td>
        <Avatar name={name} initials />
        <b translate="no">{name}</b>
        <small>{[subject, homeroomText].filter(Boolean).join(" · ") || "Nauczyciel"}</small>
      </td>
      <td>
        <small>Aktywność</small>
        <span className="teacher-activity">
          <Meter
            value={activityPct}
            tone={activityTone(activityPct)}
            label={`Aktywność: ${activeDays} z ${schoolDays} dni szkolnych`}
          />
          <b>{`${activityPct}%`}</b>
        </span>
      </td>
      <td>
        <small>Ostatnie działania</small>
        <b>{heading}</b>
        <span>
          {module}
          {module && ": "}
          {detail.replace(/\p{L}+$/u, translateNoun)}
        </span>
      </td>
    </tr>
  );
}

/**
 * Both limits belong to the better tone: 70 is mint, 69 and 40 are orange, and 39 is pink.
 */
export function activityTone(percent: number): "mint" | "orange" | "pink" {
  if (percent >= 70) return "mint";
  return percent >= 40 ? "orange" : "pink";
}
