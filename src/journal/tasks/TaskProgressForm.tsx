/*
 * Asks for the next status and a note about the work, both required. It sends nothing itself: the
 * caller owns the `write` and the submit handler, and decides which statuses are on offer.
 */
import { Field } from "../../core/forms/Field";
import { Form } from "../../core/forms/Form";
import { FormError } from "../../core/forms/FormError";
import { FormFields } from "../../core/forms/FormFields";
import type { FormReader } from "../../core/forms/formReader";
import { choicesFrom } from "../../core/forms/Options";
import { SubmitButton } from "../../core/forms/SubmitButton";
import type { Write } from "../../core/loading/useWrite";
import { type SchoolTaskState, schoolTaskStateLabels } from "./schoolTasks";

interface TaskProgressFormProps {
  /**
   * Only names the draft. "task-progress 7" keeps this note apart from those of other tasks and
   * from the edit form's draft, "task 7".
   */
  taskId: string;
  /** The statuses that the user can set next. */
  states: readonly SchoolTaskState[];
  write: Write;
  onSubmit: (form: FormReader) => void;
}

export function TaskProgressForm({ taskId, states, write, onSubmit }: TaskProgressFormProps) {
  // The disabled empty choice comes first even when a single status is possible, as for an
  // assignee whose task is IN_PROGRESS and who can only pick DONE. The status is thus chosen on
  // purpose.
  return (
    <Form write={write} onSubmit={onSubmit} draftKey={`task-progress ${taskId}`}>
      <FormFields>
        <Field
          label="Nowy status"
          name="state"
          wide
          required
          choices={[
            { value: "", label: "Wybierz status", disabled: true },
            ...choicesFrom<string>(schoolTaskStateLabels, states),
          ]}
        />
        <Field
          label="Notatka o realizacji"
          name="note"
          rows={3}
          required
          minLength={3}
          maxLength={2000}
        />
      </FormFields>
      <FormError />
      <SubmitButton label="Zapisz realizację" busyLabel="Zapisz realizację" />
    </Form>
  );
}
