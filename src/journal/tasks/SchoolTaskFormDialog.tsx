/*
 * Collects the data of a task and either creates it or changes an existing one, depending on
 * whether `existing` is given. That one value selects the texts, the address and method, the draft
 * key, conflict detection and the default values. A successful save first tells the caller and
 * then closes the dialog, while a failed one leaves it open with the input.
 */
import { apiPath } from "../../core/api/apiPath";
import { apiSend } from "../../core/api/client";
import { Field } from "../../core/forms/Field";
import { FormDialog } from "../../core/forms/FormDialog";
import { FormFields } from "../../core/forms/FormFields";
import type { FormReader } from "../../core/forms/formReader";
import type { DraftOptions } from "../../core/forms/keptInput";
import { namedChoices, withStored } from "../../core/forms/Options";
import { unknownOutcomeTexts } from "../../core/forms/unknownOutcomeTexts";
import { useWrite } from "../../core/loading/useWrite";
import { useDueLabel } from "../../core/translation/useUiWord";
import { earliestDue, type SchoolTask, type TaskAssignee } from "./schoolTasks";

/** The name under which a task's unsent form is stored. */
export const taskDraftKey = (existing?: SchoolTask) => `task ${existing?.id ?? "new"}`;

interface SchoolTaskFormDialogProps {
  /**
   * An empty list blocks the submit button, because a task needs an assignee.
   */
  staff: readonly TaskAssignee[];
  /** The task to edit; undefined for a new one. */
  existing?: SchoolTask;
  /**
   * Passed on unchanged to the form dialog. For an edit, the detail dialog supplies a comparison
   * with the task it has loaded.
   */
  findSaved: DraftOptions["findSaved"];
  onClose: () => void;
  onSaved: () => void;
}

export function SchoolTaskFormDialog(props: SchoolTaskFormDialogProps) {
  const { staff, existing, findSaved, onClose, onSaved } = props;
  const dueLabel = useDueLabel();
  const write = useWrite("lockUntilKnown");

  async function save(form: FormReader) {
    // Spreading undefined adds nothing, so a new task is sent with five fields and an edit with a
    // sixth, `version`. An edit replaces the task at its own address with PUT.
    const saved = await write.run(
      () => ({
        title: form.text("title"),
        description: form.text("description"),
        assigneeId: form.text("assigneeId"),
        due: form.text("due"),
        priority: form.text("priority"),
        ...(existing && { version: existing.version }),
      }),
      (body) =>
        existing
          ? apiSend(apiPath`/school-tasks/${existing.id}`, body, "PUT")
          : apiSend("/school-tasks", body),
    );
    if (!saved) return;
    // The order matters to the detail dialog: its list is told about the change first, and onClose
    // then reloads the detail.
    onSaved();
    onClose();
  }

  // The smallest date comes from earliestDue: on 2026-10-05 a task due on 2026-10-01 accepts
  // 2026-10-01, so its other fields can be changed without moving the date. The empty first choice
  // together with `required` makes the user pick a person. The current assignee is labelled with
  // the name stored in the task, not one looked up in `staff`. Drafts are kept apart by key, such
  // as "task 7" and "task new".
  return (
    <FormDialog
      title={existing ? "Zmień dane zadania" : "Przydziel zadanie organizacyjne"}
      write={write}
      onSubmit={save}
      onClose={onClose}
      draftKey={taskDraftKey(existing)}
      detectsConflicts={existing !== undefined}
      findSaved={findSaved}
      unknown={unknownOutcomeTexts}
      submit={{
        label: existing ? "Zapisz zmiany" : "Przydziel zadanie",
        blocked: staff.length === 0,
      }}
      noCancel
    >
      <FormFields>
        <Field
          label="Tytuł"
          name="title"
          wide
          required
          minLength={3}
          maxLength={200}
          defaultValue={existing?.title}
        />
        <Field
          label="Opis i oczekiwany rezultat"
          name="description"
          rows={5}
          required
          minLength={10}
          maxLength={4000}
          defaultValue={existing?.description}
        />
        <Field
          label="Osoba odpowiedzialna"
          name="assigneeId"
          wide
          required
          choices={withStored(
            [{ value: "", label: "Wybierz pracownika" }, ...namedChoices(staff)],
            existing?.assigneeId,
            (value) => ({ value, label: existing?.assigneeName ?? "", untranslated: true }),
          )}
          defaultValue={existing?.assigneeId}
        />
        <Field
          label={dueLabel}
          name="due"
          type="date"
          required
          min={earliestDue(existing)}
          defaultValue={existing?.due}
        />
        <Field
          label="Priorytet"
          name="priority"
          choices={[
            { value: "NORMAL", label: "Zwykły" },
            { value: "HIGH", label: "Wysoki" },
          ]}
          defaultValue={existing?.priority}
        />
      </FormFields>
      <p className="muted">
        Wybrana osoba otrzyma powiadomienie i przypomnienie przed terminem. Historia zapisze zmiany
        statusu.
      </p>
    </FormDialog>
  );
}
