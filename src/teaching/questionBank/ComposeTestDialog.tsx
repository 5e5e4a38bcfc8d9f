import { apiSend } from "../../core/api/client";
import { Field } from "../../core/forms/Field";
import { FormDialog } from "../../core/forms/FormDialog";
import { FormFields } from "../../core/forms/FormFields";
import type { FormReader } from "../../core/forms/formReader";
import { namedChoices } from "../../core/forms/Options";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { useWrite } from "../../core/loading/useWrite";
import { reloadAfterConflict } from "../../core/school/reloadAfterConflict";
import { useSchool } from "../../core/school/SchoolContext";
import { workMinutes } from "../../core/school/workMinutes";
import { plural } from "../../core/text/plural";
import { totalPoints } from "./bankRules";
import { type BankEntry, testTypes } from "./bankTypes";

interface ComposeTestDialogProps {
  entries: readonly BankEntry[];
  onClose: () => void;
  /** Called with the ids of the drafts, variant A first. */
  onDone: (draftIds: string[]) => void;
}

export function ComposeTestDialog({ entries, onClose, onDone }: ComposeTestDialogProps) {
  const { classes } = useSchool().b;
  const write = useWrite("requestIdPerContent");
  const subject = entries[0]?.data.subject;
  const isOneSubject = entries.every(({ data }) => data.subject === subject);
  const points = totalPoints(entries);

  async function submit(form: FormReader) {
    const done = await write.run(
      () => ({
        classId: form.text("class"),
        title: form.text("title"),
        subject,
        type: form.text("type"),
        duration: form.number("duration"),
        variants: form.text("variants"),
        questions: entries.map(({ id, version }) => ({ id, version })),
      }),
      (body) => apiSend<{ ids: string[] }>("/assessment/exam", body).catch(reloadAfterConflict),
    );
    if (done) onDone(done.result.ids);
  }

  return (
    <FormDialog
      title="Ułóż zestaw z banku"
      write={write}
      onSubmit={submit}
      onClose={onClose}
      draftKey={`questionbank-compose ${entries.map(({ id }) => id).join(" ")}`}
      submit={{ label: "Przygotuj szkice", icon: "FileCheck2", blocked: !isOneSubject }}
    >
      <p className="bank-sum">
        <b>{entries.length}</b> {plural(entries.length, "pytanie", "pytania", "pytań")}
        {" · "}
        <b>{`${points} pkt`}</b>
        {" · "}
        {subject}
      </p>
      <FormFields>
        <Field wide name="title" label="Tytuł" required minLength={3} maxLength={180} />
        <Field name="class" label="Klasa" required choices={namedChoices(classes)} />
        <Field name="type" label="Rodzaj" choices={testTypes} />
        <Field
          name="duration"
          label="Czas (min)"
          type="number"
          required
          {...workMinutes}
          defaultValue={45}
        />
        <Field
          name="variants"
          label="Warianty"
          choices={[
            { value: "AB", label: "A i B — różna kolejność" },
            { value: "A", label: "Tylko A" },
          ]}
        />
      </FormFields>
      <p className="muted">
        A i B korzystają z tych samych pytań, ze zmienioną kolejnością. Pytania otwarte znajdą się
        na karcie i PDF; quiz interaktywny zawiera wyłącznie pytania wyboru.
      </p>
      {!isOneSubject && <ErrorNotice error="Wybierz pytania z jednego przedmiotu." />}
    </FormDialog>
  );
}
