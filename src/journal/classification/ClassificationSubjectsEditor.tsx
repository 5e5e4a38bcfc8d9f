import { Field } from "../../core/forms/Field";
import { choicesFrom, namedChoices } from "../../core/forms/Options";
import { useFocusNewEntry } from "../../core/forms/useFocusNewEntry";
import { useFormValue } from "../../core/forms/useFormValue";
import { Icon } from "../../core/kit/Icon";
import { useSchool } from "../../core/school/SchoolContext";
import { teachersOf } from "../../core/school/teachersOf";
import {
  type ClassificationSubject,
  gradingModeLabels,
  maxSubjects,
} from "./classificationStatement";
import "./ClassificationSubjectsEditor.css";

interface ClassificationSubjectsEditorProps {
  initial: readonly ClassificationSubject[];
  /** The user can choose among this class's teachers. */
  classId: string;
}

/**
 * Edits the subjects of a statement. The form around it gets the whole list as the value
 * `subjects`.
 */
export function ClassificationSubjectsEditor(props: ClassificationSubjectsEditorProps) {
  const { initial, classId } = props;
  const { staff } = useSchool().b;
  const [subjects, setSubjects] = useFormValue("subjects", initial, "Przedmiot / obszar");
  const editor = useFocusNewEntry<HTMLDivElement>(
    subjects.length,
    (index) => `subjects.${index}.name`,
  );

  const change = (index: number, subject: ClassificationSubject) =>
    setSubjects(subjects.with(index, subject));
  const add = () =>
    setSubjects([
      ...subjects,
      { id: crypto.randomUUID(), name: "", teacherId: "", mode: "NUMERIC" },
    ]);

  return (
    <div ref={editor} className="subjects-editor wide">
      <input type="hidden" name="subjects" value={JSON.stringify(subjects)} />
      {subjects.map((subject, index) => (
        <div key={subject.id} className="subject-row">
          <Field
            label="Przedmiot / obszar"
            name={`subjects.${index}.name`}
            required
            maxLength={100}
            value={subject.name}
            onValue={(name) => change(index, { ...subject, name })}
          />
          <Field
            label="Nauczyciel"
            name={`subjects.${index}.teacherId`}
            required
            choices={[
              { value: "", label: "Wybierz nauczyciela" },
              ...namedChoices(teachersOf(classId, staff)),
            ]}
            value={subject.teacherId}
            onValue={(teacherId) => change(index, { ...subject, teacherId })}
          />
          <Field
            label="Forma oceny"
            name={`subjects.${index}.mode`}
            choices={choicesFrom(gradingModeLabels)}
            value={subject.mode}
            onValue={(mode) => change(index, { ...subject, mode })}
          />
          <button
            type="button"
            className="icon-button"
            aria-label={`Usuń przedmiot ${subject.name || index + 1}`}
            disabled={subjects.length === 1}
            onClick={() => setSubjects(subjects.filter(({ id }) => id !== subject.id))}
          >
            <Icon name="Trash2" size={18} />
          </button>
        </div>
      ))}
      <button
        type="button"
        className="button"
        disabled={subjects.length >= maxSubjects}
        onClick={add}
      >
        <Icon name="Plus" size={18} />
        Dodaj przedmiot lub zachowanie
      </button>
    </div>
  );
}
