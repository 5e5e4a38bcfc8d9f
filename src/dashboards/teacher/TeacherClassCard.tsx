import { Icon } from "../../core/kit/Icon";
import { IconChip } from "../../core/kit/IconChip";
import { ownEntry } from "../../core/text/ownEntry";
import { plural } from "../../core/text/plural";
import { Meter } from "../charts/Meter";
import { ClassLabel } from "./ClassLabel";
import { classActivities } from "./classProgress";
import { toneAt } from "./lessonSubjects";
import type { TeacherClass } from "./teacherDashboard";

interface TeacherClassCardProps {
  entry: TeacherClass;
  /** The index in the list, which decides the colour. */
  index: number;
  /** Whether the chart shows this class. */
  chosen: boolean;
  onChoose: () => void;
}

export function TeacherClassCard({ entry, index, chosen, onChoose }: TeacherClassCardProps) {
  const { name, students, homeroom, activityPct, status } = entry;
  const activity = ownEntry(classActivities, status);
  return (
    <button
      type="button"
      className="class-card"
      title="Pokaż postępy tej klasy"
      aria-pressed={chosen}
      onClick={onChoose}
    >
      <span className="class-icon">
        <IconChip name="Users" tone={toneAt(index)} />
        {homeroom && (
          <span role="img" title="Jesteś wychowawcą tej klasy" aria-label="Wychowawca">
            <Icon name="Star" size={14} fill="currentColor" />
          </span>
        )}
      </span>
      <span className="class-name">
        <b title={name}>
          <ClassLabel name={name} />
        </b>
        <small>{`${students} ${plural(students, "uczeń", "uczniów", "uczniów")}`}</small>
      </span>
      <span className="class-activity">
        <small>Aktywność (7 dni)</small>
        <b>{activityPct === null ? "—" : `${activityPct}%`}</b>
        <Meter
          value={activityPct ?? 0}
          tone={activity?.tone ?? "mint"}
          label={`Aktywność klasy ${name}`}
        />
        {activity && <em className={`tone-${activity.tone}`}>{activity.text}</em>}
      </span>
    </button>
  );
}
