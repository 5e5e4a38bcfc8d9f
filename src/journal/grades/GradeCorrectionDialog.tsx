import { useState } from "react";
import { apiSend } from "../../core/api/client";
import { Field } from "../../core/forms/Field";
import { FormDialog } from "../../core/forms/FormDialog";
import { FormFields } from "../../core/forms/FormFields";
import type { FormReader } from "../../core/forms/formReader";
import { namedChoices } from "../../core/forms/Options";
import { useWrite } from "../../core/loading/useWrite";
import type { Pupil } from "../../core/school/bootstrap";
import { surnameFirst } from "../../core/school/surnameFirst";
import { warsawToday } from "../../core/time/dates";
import { hasSentContent } from "../records/hasSentContent";
import type { GradeRecord } from "./gradebookRows";
import { correctionGradeValues, isTermGradeCategory } from "./gradeValues";
import "./GradeDialogs.css";

interface GradeCorrectionDialogProps {
  /** The pupils' class; empty for all classes. */
  classId: string;
  grades: readonly GradeRecord[];
  pupils: readonly Pupil[];
  onClose: () => void;
  onSaved: () => void;
}

export function GradeCorrectionDialog(props: GradeCorrectionDialogProps) {
  const { classId, pupils, onClose, onSaved } = props;
  // Keep the first list: a reload behind the dialog must not remove the selected grade and the
  // user's input.
  const [grades] = useState(props.grades);
  const [studentId, setStudentId] = useState("");
  const [gradeId, setGradeId] = useState("");
  const [description, setDescription] = useState("");
  const write = useWrite("requestIdPerDialog");

  const candidates = grades
    .filter((grade) => grade.studentId === studentId && !isTermGradeCategory(grade.data.category))
    .sort((a, b) => b.data.day.localeCompare(a.data.day));
  const corrected = candidates.find((grade) => grade.id === gradeId);

  function chooseGrade(id: string) {
    setGradeId(id);
    const next = candidates.find((grade) => grade.id === id);
    const before = corrected ? describe(corrected) : "";
    const after = next ? describe(next) : "";
    // Keep what the user has written.
    setDescription((text) => (before ? text.replace(before, () => after) : text || after));
  }

  async function save(form: FormReader) {
    if (!corrected) return;
    const { id: improvesGradeId, data } = corrected;
    const saved = await write.run(
      () => ({
        classId: corrected.classId,
        studentId,
        data: {
          subject: data.subject,
          category: data.category,
          value: form.text("value"),
          weight: form.number("weight"),
          day: form.text("day"),
          description: form.text("description"),
          improvesGradeId,
        },
      }),
      (body) => apiSend("/records/grades", body),
    );
    if (saved) onSaved();
  }

  return (
    <FormDialog
      title="Poprawa oceny"
      write={write}
      onClose={onClose}
      draftKey={`correction ${classId}`}
      findSaved={(body) => props.grades.filter((grade) => hasSentContent(body, grade))}
      onSubmit={save}
      submit={{ label: "Zapisz poprawę", icon: "Save", blocked: !corrected }}
    >
      <FormFields className="grade-fields">
        <Field
          label="Uczeń"
          name="studentId"
          wide
          required
          value={studentId}
          onValue={(id) => {
            setStudentId(id);
            setGradeId("");
            // What was written about one pupil must not reach another.
            setDescription("");
          }}
          choices={[{ value: "", label: "Wybierz ucznia" }, ...namedChoices(surnameFirst(pupils))]}
        />
        <Field
          label="Ocena poprawiana"
          name="gradeId"
          wide
          required
          disabled={!studentId}
          value={gradeId}
          onValue={chooseGrade}
          choices={[
            {
              value: "",
              label: studentId && !candidates.length ? "Brak ocen bieżących" : "Wybierz ocenę",
            },
            ...candidates.map(({ id, data }) => ({
              value: id,
              label: `${data.value} · ${data.subject} · ${data.category} · ${data.day}`,
            })),
          ]}
        />
        <Field
          label="Ocena z poprawy"
          name="value"
          required
          choices={[{ value: "", label: "Wybierz ocenę" }, ...correctionGradeValues]}
        />
        <Field
          label="Data poprawy"
          name="day"
          type="date"
          required
          defaultValue={warsawToday()}
          min={corrected?.data.day}
        />
        <Field
          key={`weight ${gradeId}`}
          label="Waga"
          name="weight"
          type="number"
          required
          min={1}
          max={10}
          defaultValue={corrected?.data.weight ?? 1}
        />
        <Field
          label="Opis / informacja zwrotna"
          name="description"
          rows={3}
          required
          maxLength={3000}
          value={description}
          onValue={setDescription}
        />
      </FormFields>
      {corrected && (
        <p className="muted">
          {`Przedmiot i kategoria zostaną przepisane z oceny poprawianej: ${corrected.data.subject}, ${corrected.data.category}.`}
        </p>
      )}
    </FormDialog>
  );
}

const describe = ({ data }: GradeRecord) =>
  `Poprawa oceny ${data.value} z dnia ${data.day} (${data.category}).`;
