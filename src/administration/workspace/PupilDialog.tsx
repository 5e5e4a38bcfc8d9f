import { CheckField } from "../../core/forms/CheckField";
import { Field } from "../../core/forms/Field";
import { FormDialog } from "../../core/forms/FormDialog";
import { FormFields } from "../../core/forms/FormFields";
import type { FormReader } from "../../core/forms/formReader";
import { namedChoices } from "../../core/forms/Options";
import type { Action } from "../../core/loading/useAction";
import { NewPasswordField } from "../accounts/NewPasswordField";
import { addPupil, type LearningGroup } from "./workspaceRequests";

interface PupilDialogProps {
  write: Action;
  isFamily: boolean;
  groups: readonly LearningGroup[];
  onClose: () => void;
  onSaved: () => void;
}

export function PupilDialog({ write, isFamily, groups, onClose, onSaved }: PupilDialogProps) {
  const save = async (form: FormReader) => {
    const pupil = {
      name: form.text("name"),
      email: form.text("email"),
      password: form.text("password"),
      classId: form.text("classId") || null,
      birthYear: form.number("birthYear"),
      guardianConfirmed: form.checked("guardianConfirmed"),
    };
    if (await write.run(() => addPupil(pupil))) onSaved();
  };

  return (
    <FormDialog
      title="Nowe konto ucznia"
      write={write}
      onSubmit={save}
      onClose={onClose}
      draftKey="pupil new"
      submit={{ label: "Utwórz konto", icon: "UserPlus" }}
    >
      <FormFields>
        <Field label="Imię i nazwisko" name="name" wide required minLength={2} maxLength={200} />
        <Field
          label="E-mail / identyfikator w formie adresu"
          name="email"
          type="email"
          wide
          required
          maxLength={254}
        />
        <NewPasswordField label="Hasło" name="password" wide />
        <Field
          label="Rok urodzenia"
          name="birthYear"
          type="number"
          required
          min={2000}
          max={new Date().getFullYear()}
        />
        <Field
          label="Grupa"
          required
          name="classId"
          choices={namedChoices(groups)}
          hint={!groups.length && "Najpierw dodaj grupę, a potem konta."}
        />
        <div className="wide">
          <CheckField
            name="guardianConfirmed"
            required
            label={
              isFamily
                ? "Jestem uprawnionym opiekunem dziecka."
                : "Mam uprawnienie i uzgodnioną z opiekunem podstawę do utworzenia konta ucznia."
            }
          />
        </div>
      </FormFields>
    </FormDialog>
  );
}
