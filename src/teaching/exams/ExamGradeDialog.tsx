import { useState } from "react";
import { apiPath } from "../../core/api/apiPath";
import { apiSend } from "../../core/api/client";
import { Field } from "../../core/forms/Field";
import { FormDialog } from "../../core/forms/FormDialog";
import { FormFields } from "../../core/forms/FormFields";
import type { FormReader } from "../../core/forms/formReader";
import { Icon } from "../../core/kit/Icon";
import { useWrite } from "../../core/loading/useWrite";
import { warsawToday } from "../../core/time/dates";
import { NoTranslate } from "../../core/translation/NoTranslate";
import { type Exam, type ExamPupil, examGradeCategory, examGradeOptions } from "./exam";
import { defaultGradeScale, type SchoolGradeScale } from "./gradeScale";
import { formatExamPercent, scoreToPercentGrade } from "./scoreRules";

/** The name under which the unsent grade of a pupil is stored. */
export const examGradeDraftKey = (examId: string, pupilId: string) =>
  `exam grade ${examId} ${pupilId}`;

interface ExamGradeDialogProps {
  id: string;
  exam: Pick<Exam, "classId" | "version" | "maximumPoints" | "category">;
  pupil: ExamPupil;
  gradeScale: Partial<SchoolGradeScale> | undefined;
  onClose: () => void;
  onSaved: () => void;
}

/**
 * Turns a finished exam into a grade in the gradebook: the scale proposes one, the teacher decides.
 */
export function ExamGradeDialog(props: ExamGradeDialogProps) {
  const { id, exam, pupil, gradeScale, onClose, onSaved } = props;
  const { score } = pupil.attempt ?? {};
  const scale = gradeScale?.scale?.length ? gradeScale.scale : defaultGradeScale;
  // The school's scale may change while the dialog is open. That must not change the chosen grade.
  const [suggestion] = useState(
    () => pupil.suggestion ?? scoreToPercentGrade(score, exam.maximumPoints, scale),
  );
  // A retry must count as the same request, even if the exam has a new version meanwhile.
  const write = useWrite("requestIdPerContent", {
    classId: exam.classId,
    ignoredKeys: ["version"],
  });

  async function approve(form: FormReader) {
    const saved = await write.run(
      () => ({
        version: exam.version,
        studentId: pupil.id,
        value: form.text("value"),
        weight: form.number("weight"),
        day: form.text("day"),
        description: form.text("description"),
      }),
      (body) => apiSend(apiPath`/exams/${id}/grade`, body),
    );
    if (saved) onSaved();
  }

  return (
    <FormDialog
      title="Zatwierdź ocenę szkolną"
      write={write}
      onSubmit={approve}
      onClose={onClose}
      draftKey={examGradeDraftKey(id, pupil.id)}
      submit={{ label: "Zatwierdzam wpis do dziennika", icon: "Check" }}
    >
      <p>
        <b>
          <NoTranslate>{pupil.name}</NoTranslate>
        </b>
        {` · ${score ?? "—"}/${exam.maximumPoints} pkt. `}
        <span>
          Sam wybierz ocenę zgodnie z zasadami szkoły, uwzględniając pozostałe części pracy.
        </span>
      </p>
      {suggestion && (
        <p className="note info">
          <Icon name="Lightbulb" />
          <span>
            {`Propozycja według ${gradeScale?.custom ? "skali ocen szkoły" : "domyślnej skali ocen"}: ${suggestion.grade} (${formatExamPercent(suggestion.percent)} punktów z części wyboru). To podpowiedź — ocenę wybierasz i zatwierdzasz Ty.`}
          </span>
        </p>
      )}
      <FormFields>
        <Field
          label="Ocena"
          name="value"
          required
          choices={[
            { value: "", label: "Wybierz ocenę" },
            ...examGradeOptions.map((grade) => ({
              value: grade,
              label: grade === suggestion?.grade ? `${grade} (propozycja)` : grade,
            })),
          ]}
          defaultValue={examGradeOptions.find((grade) => grade === suggestion?.grade) ?? ""}
        />
        <Field
          label="Waga"
          name="weight"
          type="number"
          required
          min={1}
          max={10}
          defaultValue={1}
        />
        <Field label="Data" name="day" type="date" required defaultValue={warsawToday()} />
        <Field
          label="Informacja zwrotna"
          name="description"
          rows={4}
          required
          minLength={3}
          maxLength={2500}
        />
      </FormFields>
      <p className="muted">Kategoria w dzienniku: {examGradeCategory(exam.category)}</p>
      <details className="exam-scale">
        <summary>Progi skali ocen</summary>
        <ul>
          {scale.map(({ min, grade }) => (
            <li key={`${min} ${grade}`}>od {`${formatExamPercent(min)}: ${grade}`}</li>
          ))}
        </ul>
      </details>
    </FormDialog>
  );
}
