import { useState } from "react";
import type { SubscriptionPlan } from "../../business/plans/subscriptionPlan";
import { apiSend } from "../../core/api/client";
import { CheckField } from "../../core/forms/CheckField";
import { Field } from "../../core/forms/Field";
import { FormDialog } from "../../core/forms/FormDialog";
import { FormFields } from "../../core/forms/FormFields";
import type { FormReader } from "../../core/forms/formReader";
import { useAction } from "../../core/loading/useAction";
import { NewPasswordField } from "../accounts/NewPasswordField";

interface NewClientDialogProps {
  plans: readonly SubscriptionPlan[];
  /** The user may only work with test data. */
  testOnly: boolean;
  onClose: () => void;
  onCreated: () => void;
}

/** Creates a client together with its owner's account. */
export function NewClientDialog({ plans, testOnly, onClose, onCreated }: NewClientDialogProps) {
  const write = useAction();
  const [accountType, setAccountType] = useState<string>("SCHOOL");
  const offered = plans.filter(({ active }) => active);

  async function create(form: FormReader) {
    const body = {
      name: form.text("name"),
      code: form.text("code").toUpperCase(),
      accountType: form.text("accountType"),
      planId: form.text("planId") || null,
      isTest: testOnly || form.checked("isTest"),
      ownerName: form.text("ownerName"),
      ownerEmail: form.text("ownerEmail"),
      ownerPassword: form.text("ownerPassword"),
    };
    if (!(await write.run(() => apiSend("/platform/clients", body)))) return;
    onClose();
    onCreated();
  }

  return (
    <FormDialog
      title="Nowy klient VovazEzozer"
      wide
      write={write}
      onSubmit={create}
      onClose={onClose}
      draftKey="client new"
      confidential
      submit={{ label: "Utwórz konto", icon: "Plus" }}
    >
      <FormFields>
        <Field label="Nazwa klienta" name="name" required maxLength={200} />
        <Field
          label="Kod logowania"
          name="code"
          required
          minLength={4}
          maxLength={30}
          pattern="[A-Za-z0-9\-]+"
          title="Wpisz litery bez polskich znaków, cyfry lub łączniki."
        />
        <Field
          label="Typ"
          name="accountType"
          choices={[
            { value: "SCHOOL", label: "Szkoła" },
            { value: "TEACHER", label: "Nauczyciel indywidualny" },
            { value: "FAMILY", label: "Rodzina" },
          ]}
          onValue={setAccountType}
        />
        <Field
          // The server rejects plans for other types, so another type also replaces a chosen plan.
          key={accountType}
          label="Plan"
          name="planId"
          defaultValue={offered.find(({ audience }) => audience === accountType)?.id}
          choices={offered.map(({ id, name, audience }) => ({
            value: id,
            label: `${name} · ${audience}`,
            untranslated: true,
          }))}
        />
        <div className="wide">
          <CheckField
            name="isTest"
            label="Klient testowy, dane fikcyjne"
            defaultChecked={testOnly}
            disabled={testOnly}
          />
        </div>
        <Field label="Imię i nazwisko właściciela" name="ownerName" required maxLength={200} />
        <Field label="E-mail właściciela" name="ownerEmail" type="email" required maxLength={254} />
        <NewPasswordField label="Hasło początkowe (przekaż prywatnie)" name="ownerPassword" />
      </FormFields>
    </FormDialog>
  );
}
