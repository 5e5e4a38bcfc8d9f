import { useState } from "react";
import { apiSend } from "../../core/api/client";
import { ConflictNotice } from "../../core/forms/ConflictNotice";
import { Field } from "../../core/forms/Field";
import { Form } from "../../core/forms/Form";
import { FormError } from "../../core/forms/FormError";
import { FormFields } from "../../core/forms/FormFields";
import type { FormReader } from "../../core/forms/formReader";
import { SubmitButton } from "../../core/forms/SubmitButton";
import { Icon } from "../../core/kit/Icon";
import { LoadedPart } from "../../core/lists/LoadedPart";
import { useAction } from "../../core/loading/useAction";
import { useLoad } from "../../core/loading/useLoad";
import { useSchool } from "../../core/school/SchoolContext";
import type { BillingProfile, Buyer } from "./billing";
import "./BillingProfilePanel.css";

const fields = [
  { name: "name", label: "Imię i nazwisko / nazwa firmy", required: true, wide: true },
  { name: "taxId", label: "NIP (opcjonalnie)" },
  { name: "street", label: "Ulica i numer", required: true },
  { name: "postalCode", label: "Kod pocztowy", required: true },
  { name: "city", label: "Miejscowość", required: true },
  { name: "email", label: "E-mail", type: "email", required: true, wide: true },
] as const;

/** The billing details for the user's own orders. */
export function BillingProfilePanel() {
  const profile = useLoad<BillingProfile>("/billing/profile", { onFailure: "keep" });
  const [isOpen, setOpen] = useState(false);
  // On a phone saved details are collapsed to make room for the prices.
  const isFolded = !isOpen && profile.data?.buyer !== undefined;
  return (
    <section className={`card buyer-data ${isFolded ? "folded" : ""}`}>
      <header>
        <h2>Dane odbiorcy</h2>
        <p className="muted">Zapisane dane są używane tylko w Twoich zamówieniach.</p>
        {profile.data?.buyer && (
          <button
            type="button"
            className="icon-button"
            aria-label={isFolded ? "Pokaż dane odbiorcy" : "Zwiń dane odbiorcy"}
            aria-expanded={!isFolded}
            onClick={() => setOpen(isFolded)}
          >
            <Icon name="ChevronDown" size={20} />
          </button>
        )}
      </header>
      <LoadedPart from={profile}>
        {(loaded) => <BuyerForm key={loaded.version} {...loaded} onSaved={profile.reload} />}
      </LoadedPart>
    </section>
  );
}

function BuyerForm({ version, buyer, onSaved }: BillingProfile & { onSaved: () => Promise<void> }) {
  const { toast } = useSchool();
  const write = useAction();

  async function save(form: FormReader) {
    const typed: Buyer = {
      name: form.text("name"),
      taxId: form.text("taxId"),
      street: form.text("street"),
      postalCode: form.text("postalCode"),
      city: form.text("city"),
      email: form.text("email"),
      country: "PL",
    };
    const body = { version, buyer: typed };
    if (!(await write.run(() => apiSend("/billing/profile", body, "PUT")))) return;
    toast("Dane odbiorcy zapisane.");
    await onSaved();
  }

  return (
    <Form write={write} onSubmit={save} draftKey="buyer" detectsConflicts showsIssues>
      <ConflictNotice />
      <FormFields className="buyer-fields">
        {fields.map((field) => (
          <Field
            key={field.name}
            {...field}
            defaultValue={buyer?.[field.name] ?? ""}
            maxLength={200}
          />
        ))}
      </FormFields>
      <FormError />
      <SubmitButton label="Zapisz dane odbiorcy" secondary />
    </Form>
  );
}
