/*
 * Edits the seller's company data and all providers in one form and saves them with a single
 * request. On submit, commerceChange turns the fields into a change based on the configuration the
 * form was given, the tax ID is checked, and the change is sent. After a success the parent
 * reloads, and the new version makes it mount a fresh form. After a failure nothing is reloaded,
 * so the entries stay in place next to the error.
 */
import {
  type CommerceConfig,
  contactRetentionLimits,
  legalDocumentsVersion,
  operatorCompanyFields,
  WRONG_TAX_ID,
} from "../../business/seller";
import { ApiError } from "../../core/api/apiError";
import { apiSend } from "../../core/api/client";
import { CheckField } from "../../core/forms/CheckField";
import { ConflictNotice } from "../../core/forms/ConflictNotice";
import { Field } from "../../core/forms/Field";
import { Form } from "../../core/forms/Form";
import { FormFields } from "../../core/forms/FormFields";
import type { FormReader } from "../../core/forms/formReader";
import { useAction } from "../../core/loading/useAction";
import { useSchool } from "../../core/school/SchoolContext";
import { commerceChange } from "./commerceChange";
import { isValidNip } from "./isValidNip";
import { PaymentProviderCard } from "./PaymentProviderCard";
import { SaveBar } from "./SaveBar";
import { SettingsHead } from "./SettingsHead";
import "./SellerForm.css";

interface SellerFormProps {
  config: CommerceConfig;
  /**
   * Awaited after a successful save. It has to load the configuration again, or the next save
   * would still carry the old version.
   */
  onSaved: () => Promise<unknown>;
}

/** The seller's company data, and its payment and invoicing providers. Saves everything at once. */
export function SellerForm({ config, onSaved }: SellerFormProps) {
  const { toast } = useSchool();
  // Shared by the form and the save function, so that an error thrown inside run reaches the form,
  // which displays it.
  const write = useAction();
  const { company, providers, scope, webhooks } = config;

  async function save(form: FormReader) {
    // Uses the configuration from the props, so the change carries the version that the user has
    // been editing.
    const change = commerceChange(config, form);
    // The check runs inside the action together with the request, so a wrong tax ID is reported in
    // the same way as a refusal by the server.
    const done = await write.run(async () => {
      const { taxId } = change.company;
      // An empty tax ID passes and is sent as it is. Only a filled one has to be a valid NIP.
      if (taxId && !isValidNip(taxId)) {
        // The path is built like the names of the company fields, "company." and the key, so that
        // the form can find the field to mark.
        const issue = { path: "company.taxId", message: WRONG_TAX_ID };
        // Throwing here leaves the action before the request, so nothing is saved, not even the
        // providers.
        throw new ApiError("Popraw zaznaczone pole.", 400, undefined, [issue]);
      }
      await apiSend("/commerce/config", change, "PUT");
    });
    // Without this stop, a failed save would be announced as a success and followed by a reload.
    if (!done) return;
    toast("Konfiguracja zapisana. Klucze pozostają na serwerze.");
    await onSaved();
  }

  // The draft key contains the scope, so unsaved entries for TEST and LIVE are kept apart.
  // Providers without a webhook URL get undefined, which their card accepts.
  return (
    <Form write={write} onSubmit={save} draftKey={`seller ${scope}`} detectsConflicts showsIssues>
      <ConflictNotice />
      <FormFields className="seller">
        <section className="card seller-company">
          <SettingsHead icon="Building2" title="Dane firmy">
            Wpisz dane rzeczywistego sprzedawcy; nie używamy danych przykładowych.
          </SettingsHead>
          <div className="company-fields">
            {operatorCompanyFields.map(({ key, label }) => (
              <Field
                key={key}
                label={label}
                name={`company.${key}`}
                defaultValue={company[key]}
                {...inputAttributes(key)}
              />
            ))}
            <Field
              label="Przechowywanie zapytań bez umowy (miesiące)"
              name="company.contactRetentionMonths"
              type="number"
              defaultValue={company.contactRetentionMonths}
              required
              {...contactRetentionLimits}
            />
            <CheckField
              label={`Potwierdzam prawdziwość danych firmy i sprawdzenie dokumentów prawnych dla oferowanej usługi. Wersja ${legalDocumentsVersion}.`}
              name="company.legalApproved"
              defaultChecked={company.legalApproved}
            />
          </div>
        </section>
        <div className="payment-services">
          {providers.map((provider) => (
            <PaymentProviderCard
              key={provider.provider}
              config={provider}
              scope={scope}
              webhook={webhooks[provider.provider]}
            />
          ))}
        </div>
      </FormFields>
      <SaveBar label="Zapisz dane i integracje">
        Produkcja wymaga danych firmy i akceptacji dokumentów. Żaden zapis tego formularza nie
        pobiera opłaty.
      </SaveBar>
    </Form>
  );
}

/**
 * Chooses the input type and the length limit by the field's key: "privacyEmail" gives an email
 * field of up to 254 characters, "website" a URL field of up to 200, and "taxId" would give plain
 * text of up to 200. A URL field accepts only a full address with its scheme. None of these makes
 * a field required.
 */
function inputAttributes(key: (typeof operatorCompanyFields)[number]["key"]) {
  if (key === "email" || key === "privacyEmail") return { type: "email", maxLength: 254 } as const;
  return { type: key === "website" ? "url" : "text", maxLength: 200 } as const;
}
