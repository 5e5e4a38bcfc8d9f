import { useState } from "react";
import { Field } from "../../core/forms/Field";
import { Form } from "../../core/forms/Form";
import { FormError } from "../../core/forms/FormError";
import { FormFields } from "../../core/forms/FormFields";
import type { FormReader } from "../../core/forms/formReader";
import { SubmitButton } from "../../core/forms/SubmitButton";
import type { Action } from "../../core/loading/useAction";
import { useSchool } from "../../core/school/SchoolContext";
import { NewPasswordField } from "../accounts/NewPasswordField";
import { changePassword } from "./accountRequests";

interface PasswordCardProps {
  write: Action;
  /** The page's latest error. This form shows it even if another card caused it. */
  error: string;
  /** Called after a change, which has ended the user's other sessions. */
  onChanged: () => void;
}

export function PasswordCard({ write, error, onChanged }: PasswordCardProps) {
  const { b, toast } = useSchool();
  const [changes, setChanges] = useState(0);

  async function change(form: FormReader) {
    const [current, password] = [form.text("current"), form.text("password")];
    if (!(await write.run(() => changePassword(current, password)))) return;
    setChanges(changes + 1);
    toast("Hasło zmienione. Inne sesje zakończone.");
    onChanged();
  }

  return (
    <section className="card">
      <h2>Zmień hasło</h2>
      <Form
        key={changes}
        write={{ ...write, error }}
        onSubmit={change}
        draftKey="password"
        confidential
      >
        {/* Otherwise the browser could save the new password for another person of this computer. */}
        <input autoComplete="username" value={b.user.email ?? ""} readOnly hidden />
        <FormFields>
          <Field
            label="Aktualne hasło"
            name="current"
            type="password"
            autoComplete="current-password"
            required
            wide
          />
          <NewPasswordField label="Nowe hasło (min. 12 znaków)" name="password" wide />
        </FormFields>
        <FormError />
        <SubmitButton label="Zmień hasło" icon="KeyRound" />
      </Form>
    </section>
  );
}
