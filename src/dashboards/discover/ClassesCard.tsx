/*
 * Shows up to four children or classes from the school data, each as a row with its own colour.
 * Being a parent switches the source list, title, icon and small text together. The number of
 * pupils is counted here from the pupils' class ids, and only for roles that can see other pupils.
 */
import { EmptyState } from "../../core/kit/EmptyState";
import { IconChip, type Tone } from "../../core/kit/IconChip";
import { teachingStaffRoles } from "../../core/school/roles";
import { useSchool } from "../../core/school/SchoolContext";
import { DashboardPanel } from "../pieces/DashboardPanel";
import { DiscoverRow } from "./DiscoverRow";

/**
 * Also sets how many rows are shown, since the entries are cut to this length. Adding a tone adds
 * a row, and within the cut each row finds a tone.
 */
const tones: readonly Tone[] = ["blue", "mint", "pink", "violet"];

/** Shows parents their children, and all other users their classes. */
export function ClassesCard() {
  const { user, classes, students, children } = useSchool().b;
  const isParent = user.role === "PARENT";
  // Pupils get no data about other pupils, so the number would always be 1.
  const showsPupilCounts = !isParent && user.role !== "STUDENT";
  // A pupil with several class ids is counted in each of those classes, so the numbers may add up
  // to more than the pupils in the school.
  const pupilsOf = (classId: string) =>
    students.filter(({ classIds }) => classIds.includes(classId)).length;
  // The panel's link and all rows share this target, so a row doesn't open one particular class or
  // child.
  const to = teachingStaffRoles.includes(user.role) ? "/app/classes" : "/app/grades";
  const entries = (isParent ? children : classes).slice(0, tones.length);

  return (
    <DashboardPanel
      className="card discover-card"
      title={isParent ? "Twoje dzieci" : "Nasze klasy"}
      action="Zobacz więcej"
      to={to}
    >
      {entries.length ? (
        <ul>
          {entries.map(({ id, name }, index) => (
            <DiscoverRow key={id} to={to} endIcon="ArrowUpRight">
              <IconChip name={isParent ? "UserRound" : "Users"} tone={tones[index] ?? "blue"} />
              <span className="row-text">
                {isParent ? <b translate="no">{name}</b> : <b>{`Klasa ${name}`}</b>}
                {isParent && <small>Postępy i szkolny dzień</small>}
                {showsPupilCounts && <small>{`${pupilsOf(id)} uczniów`}</small>}
              </span>
            </DiscoverRow>
          ))}
        </ul>
      ) : (
        <EmptyState />
      )}
    </DashboardPanel>
  );
}
