/*
 * Shows four figures on the start page: people or classes, lessons, materials and attendance. The
 * first depends on the role and comes from the school data, while the others are worked out from
 * record lists. The notes under the tiles tell users that the figures cover only what they have
 * access to.
 */
import { leadershipRoles } from "../../core/school/roles";
import { useSchool } from "../../core/school/SchoolContext";
import { useRecordList } from "../../journal/records/useRecordList";
import { countPresence } from "../pieces/countPresence";
import { listCount } from "../pieces/listCount";
import { StatTile } from "../pieces/StatTile";

const accessNote = "W Twoim zakresie dostępu";

/**
 * `share` is compared with undefined because 0 is a real result: it shows "0%", whereas a dash
 * means that there is no share to give.
 */
export function DiscoverFigures() {
  const pupilsOrClasses = usePupilsOrClasses();
  const lessons = useRecordList("lessons");
  const materials = useRecordList("materials");
  const attendance = useRecordList("attendance");
  const { share } = countPresence(attendance.items);
  return (
    <div className="stat-tiles">
      <StatTile icon="Users" tone="blue" {...pupilsOrClasses} deltaNote={accessNote} />
      <StatTile
        icon="CalendarDays"
        tone="violet"
        label="Zaplanowane lekcje"
        value={listCount(lessons)}
        deltaNote={accessNote}
      />
      <StatTile
        icon="Files"
        tone="mint"
        label="Materiały"
        value={listCount(materials)}
        deltaNote={accessNote}
      />
      <StatTile
        icon="ChartPie"
        tone="orange"
        label="Frekwencja"
        value={share === undefined ? "—" : `${share}%`}
        deltaNote="Według dostępnych wpisów"
      />
    </div>
  );
}

/**
 * The returned names match the props of `StatTile`, which receives them by spreading, so renaming
 * one here would leave the tile without its value. Leadership is checked first, and any role that
 * is neither leadership nor parent gets the number of its classes.
 */
function usePupilsOrClasses(): { label: string; value: number } {
  const { user, students, children, classes } = useSchool().b;
  if (leadershipRoles.includes(user.role)) return { label: "Uczniowie", value: students.length };
  if (user.role === "PARENT") return { label: "Moje dzieci", value: children.length };
  return { label: "Moje klasy", value: classes.length };
}
