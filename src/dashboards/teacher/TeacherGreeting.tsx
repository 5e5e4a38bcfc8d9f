import { Field } from "../../core/forms/Field";
import { DrawnEmoji } from "../../core/kit/DrawnEmoji";
import { roleLabels } from "../../core/school/roles";
import { ownEntry } from "../../core/text/ownEntry";
import { useUiWord } from "../../core/translation/useUiWord";
import { classLabelChoices } from "./ClassLabel";
import type { ClassProgress, TeacherDashboardData } from "./teacherDashboard";
import "./TeacherGreeting.css";

interface TeacherGreetingProps {
  teacher: TeacherDashboardData["teacher"];
  /** Whether the teacher is the form tutor of their main class. */
  homeroom: boolean;
  classes: readonly ClassProgress[];
  /** The ID of the class that the dashboard shows; empty for all. */
  scope: string;
  onScope: (classId: string) => void;
}

export function TeacherGreeting(props: TeacherGreetingProps) {
  const { teacher, homeroom, classes, scope, onScope } = props;
  const { first, initials, role, mainClass } = teacher;
  // The class name follows, so the English text differs from the usual translation.
  const formTutor = useUiWord("Wychowawca", "Wychowawstwo");
  return (
    <header className="teacher-greeting">
      <span className="avatar" aria-hidden="true" translate="no">
        {initials || "N"}
      </span>
      <h1>
        Dzień dobry, <span translate="no">{first}</span>! <DrawnEmoji emoji="👋" />
      </h1>
      <div className="teacher-role">
        <p>
          <span>{ownEntry(roleLabels, role) ?? "Nauczyciel"}</span>
          {mainClass && (
            <>
              {" • "}
              <span>{homeroom ? formTutor : "Klasa"}</span> <b translate="no">{mainClass.name}</b>
            </>
          )}
        </p>
        {classes.length > 1 && (
          <Field
            label="Zakres pulpitu"
            choices={[{ value: "", label: "Wszystkie moje klasy" }, ...classLabelChoices(classes)]}
            value={scope}
            onValue={onScope}
          />
        )}
      </div>
      <p className="teacher-motto" aria-hidden="true">
        Małe kroki.
        <br />
        Wielkie możliwości!
      </p>
    </header>
  );
}
