import { useState } from "react";
import { apiSend } from "../../core/api/client";
import { Field } from "../../core/forms/Field";
import { FormDialog } from "../../core/forms/FormDialog";
import { FormFields } from "../../core/forms/FormFields";
import type { FormReader } from "../../core/forms/formReader";
import type { DraftOptions } from "../../core/forms/keptInput";
import { namedChoices } from "../../core/forms/Options";
import { useWrite } from "../../core/loading/useWrite";
import { useSchool } from "../../core/school/SchoolContext";
import { warsawToday } from "../../core/time/dates";
import { usualPeriod } from "../grades/predictedGrades";
import { ClassificationSubjectsEditor } from "./ClassificationSubjectsEditor";
import type { ClassificationType } from "./classificationStatement";
import { firstSubject, periodOf, statementTitles } from "./newStatement";
import { unknownOutcome } from "./useStatementWrite";

interface NewClassificationStatementDialogProps extends Pick<DraftOptions, "findSaved"> {
  onClose: () => void;
  /** Closes the dialog and reloads the list, since the write may have reached the server. */
  onCheck: () => void;
  onSaved: (id: string) => void;
}

export function NewClassificationStatementDialog(props: NewClassificationStatementDialogProps) {
  const { findSaved, onClose, onCheck, onSaved } = props;
  const { classes, school } = useSchool().b;
  const classOf = (id: string) => classes.find((one) => one.id === id);
  const yearOf = (id: string) => classOf(id)?.year ?? school.settings.year;

  const write = useWrite("lockUntilKnown");
  const [classId, setClassId] = useState(classes[0]?.id ?? "");
  const [type, setType] = useState<ClassificationType>(() => usualPeriod(warsawToday()));
  const [title, setTitle] = useState(statementTitles[type]);
  const year = yearOf(classId);
  const [period, setPeriod] = useState(() => periodOf(year, type));

  function chooseClass(id: string) {
    setClassId(id);
    if (yearOf(id) !== year) setPeriod(periodOf(yearOf(id), type));
  }

  /** The name and the last day follow the type until the user has changed them. */
  function chooseType(next: ClassificationType) {
    setType(next);
    if (title === statementTitles[type]) setTitle(statementTitles[next]);
    if (period.to === periodOf(year, type).to) {
      setPeriod({ ...period, to: periodOf(year, next).to });
    }
  }

  async function create({ text }: FormReader) {
    const saved = await write.run(
      () => ({
        classId,
        title,
        year,
        type,
        ...period,
        subjects: JSON.parse(text("subjects")),
      }),
      (body) => apiSend<{ id: string }>("/classification", body),
    );
    if (saved) onSaved(saved.result.id);
  }

  return (
    <FormDialog
      wide
      title="Nowe zestawienie klasyfikacji"
      write={write}
      onSubmit={create}
      onClose={onClose}
      onCheck={onCheck}
      draftKey="classification new"
      findSaved={findSaved}
      unknown={unknownOutcome}
      needsClass
      submit={{ label: "Zapisz" }}
    >
      <FormFields>
        <Field
          label="Klasa"
          name="classId"
          required
          choices={namedChoices(classes)}
          value={classId}
          onValue={chooseClass}
        />
        <Field
          label="Nazwa"
          name="title"
          required
          maxLength={160}
          value={title}
          onValue={setTitle}
        />
        <Field
          label="Rodzaj"
          name="type"
          choices={[
            { value: "MIDYEAR", label: "Śródroczna" },
            { value: "ANNUAL", label: "Roczna" },
          ]}
          value={type}
          onValue={chooseType}
        />
        <Field label="Rok szkolny" name="year" readOnly value={year} />
        <Field
          label="Okres od"
          name="from"
          type="date"
          required
          value={period.from}
          onValue={(from) => setPeriod({ ...period, from })}
        />
        <Field
          label="Okres do"
          name="to"
          type="date"
          required
          value={period.to}
          onValue={(to) => setPeriod({ ...period, to })}
        />
        <h3 className="wide">Przedmioty i odpowiedzialni nauczyciele</h3>
        {/* With another class, the form starts anew unless the user has changed the subjects. */}
        <ClassificationSubjectsEditor
          key={classId}
          initial={[firstSubject(classOf(classId))]}
          classId={classId}
        />
      </FormFields>
      <p className="muted">
        Skład uczniów zostanie zapisany z bieżącej klasy. Dobierz formy ocen do etapu edukacji i
        zasad szkoły.
      </p>
    </FormDialog>
  );
}
