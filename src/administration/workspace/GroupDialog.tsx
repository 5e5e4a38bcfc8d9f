import { Field } from "../../core/forms/Field";
import { FormDialog } from "../../core/forms/FormDialog";
import { FormFields } from "../../core/forms/FormFields";
import type { FormReader } from "../../core/forms/formReader";
import type { Action } from "../../core/loading/useAction";
import { HIGHEST_LEVEL, useClassLevel } from "../accounts/useClassLevel";
import { addGroup } from "./workspaceRequests";

interface GroupDialogProps {
  write: Action;
  onClose: () => void;
  onSaved: () => void;
}

export function GroupDialog({ write, onClose, onSaved }: GroupDialogProps) {
  const { level, changeLevel, suggestLevel } = useClassLevel();
  const save = async (form: FormReader) => {
    const group = { name: form.text("name"), grade: form.number("grade") };
    if (await write.run(() => addGroup(group))) onSaved();
  };

  return (
    <FormDialog
      title="Nowa grupa"
      write={write}
      onSubmit={save}
      onClose={onClose}
      draftKey="group new"
      submit={{ label: "Dodaj grupę", icon: "Plus" }}
    >
      <FormFields>
        <Field
          label="Nazwa"
          name="name"
          required
          minLength={2}
          maxLength={100}
          onValue={suggestLevel}
        />
        <Field
          label="Poziom klasy"
          name="grade"
          type="number"
          required
          min={0}
          max={HIGHEST_LEVEL}
          value={level}
          onValue={changeLevel}
        />
      </FormFields>
    </FormDialog>
  );
}
