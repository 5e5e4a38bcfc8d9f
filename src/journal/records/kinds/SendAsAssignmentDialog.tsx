import { apiSend } from "../../../core/api/client";
import { Field } from "../../../core/forms/Field";
import { FormDialog } from "../../../core/forms/FormDialog";
import { FormFields } from "../../../core/forms/FormFields";
import type { FormReader } from "../../../core/forms/formReader";
import { namedChoices } from "../../../core/forms/Options";
import { Icon } from "../../../core/kit/Icon";
import { useWrite } from "../../../core/loading/useWrite";
import { classesThisYear, earlierClassIds, newestYear } from "../../../core/school/classesThisYear";
import { useSchool } from "../../../core/school/SchoolContext";
import { localToday } from "../../../core/time/dates";
import { useDueLabel } from "../../../core/translation/useUiWord";
import { hasQuiz } from "../recordRights";
import type { SchoolRecord } from "../schoolRecord";

interface SendAsAssignmentDialogProps {
  /** The material. */
  record: SchoolRecord;
  onClose: (notice?: string) => void;
}

/** Creates an assignment for a class from a published material. */
export function SendAsAssignmentDialog(props: SendAsAssignmentDialogProps) {
  const { record: material, onClose } = props;
  const { title, subject, content } = material.data;
  const { b } = useSchool();
  const year = newestYear(b);
  const className = b.classes.find(({ id }) => id === material.classId)?.name;
  const isFromOtherYear = earlierClassIds(b, year).includes(material.classId);
  const dueLabel = useDueLabel();
  // If a response was lost, the next press must not create the same assignment twice.
  const write = useWrite("requestIdPerContent");

  async function submit(form: FormReader) {
    const classId = isFromOtherYear ? form.text("classId") : material.classId;
    const sent = await write.run(
      () => ({
        classId,
        data: {
          title: form.text("title"),
          subject,
          instructions: form.text("instructions"),
          due: form.text("due"),
          points: form.number("points"),
          // An assignment can't refer to a material of another class.
          materialId: isFromOtherYear ? "" : material.id,
        },
      }),
      (body) => apiSend("/records/assignments", body),
    );
    if (sent) onClose("Zadanie zostało wysłane klasie.");
  }

  return (
    <FormDialog
      title="Wyślij jako zadanie"
      write={write}
      onSubmit={submit}
      onClose={() => onClose()}
      draftKey={`homework ${material.id}`}
      submit={{ label: "Wyślij klasie", icon: "Send" }}
      noCancel
    >
      {!isFromOtherYear && className && (
        <p>
          <b translate="no">{className}</b>
        </p>
      )}
      {/* Every field is filled in already: in the first one, the next Enter would send the form. */}
      <p tabIndex={-1} data-initial-focus>
        Uczniowie otrzymają treść zadania bez klucza odpowiedzi i metodycznych notatek nauczyciela.
      </p>
      <FormFields>
        {isFromOtherYear && (
          <Field
            name="classId"
            label="Klasa"
            required
            choices={[
              { value: "", label: "Wybierz klasę" },
              ...namedChoices(classesThisYear(b, year)),
            ]}
          />
        )}
        {isFromOtherYear && hasQuiz(material) && (
          <p className="note wide">
            <Icon name="Info" />
            Nowa klasa nie zobaczy pytań tego quizu. Dopisz je do polecenia.
          </p>
        )}
        <Field name="title" label="Tytuł" wide required defaultValue={String(title ?? "")} />
        <Field
          name="instructions"
          label="Polecenie"
          rows={9}
          required
          maxLength={12_000}
          defaultValue={String(content ?? "")}
        />
        <Field name="due" label={dueLabel} type="date" required defaultValue={localToday(7)} />
        <Field
          name="points"
          label="Punktacja"
          type="number"
          required
          min={1}
          max={1000}
          defaultValue={10}
        />
      </FormFields>
    </FormDialog>
  );
}
