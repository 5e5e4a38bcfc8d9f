/*
 * Sends the contact form and hands a receipt to the parent once the server has answered. On submit
 * the fields are read into a request, checked for a missing phone number, posted, and combined
 * with the response and the chosen plan into the receipt. Failures stay in the shared write state,
 * from which the form, its error message and the note about repeating the request are drawn. The
 * parent replaces this form with the receipt, so nothing here resets the fields after success.
 */
import { ApiError } from "../../core/api/apiError";
import { apiSend } from "../../core/api/client";
import { Form } from "../../core/forms/Form";
import { FormError } from "../../core/forms/FormError";
import type { FormReader } from "../../core/forms/formReader";
import { SubmitButton } from "../../core/forms/SubmitButton";
import { Icon } from "../../core/kit/Icon";
import { useWrite } from "../../core/loading/useWrite";
import { useLocale } from "../../core/locale/LocaleProvider";
import { useUiWord } from "../../core/translation/useUiWord";
import { LeadFields } from "./LeadFields";
import { buildLeadReceipt, type LeadReceipt } from "./leadReceipt";
import { type LeadRequest, type LeadResponse, lacksPhone, phoneRequiredMessage } from "./leadRules";
import type { SelectedPlan } from "./useSelectedPlan";

interface LeadFormProps {
  /** The prefix of the fields' ids. */
  id: string;
  startingRole: string;
  selected: SelectedPlan;
  /**
   * Called once a request has succeeded, and not after a failed or refused one.
   */
  onSent: (receipt: LeadReceipt) => void;
}

/** A message to the platform's owner. Retries never create a second one. */
export function LeadForm({ id, startingRole, selected, onSent }: LeadFormProps) {
  const locale = useLocale();
  // Only 400 and 422 count as the server turning the content down, so the visitor can correct it.
  // After another failure, such as a 500 or a lost connection, it is unclear whether the enquiry
  // was saved. The note below then offers to repeat the same request or to withdraw it for
  // editing.
  const write = useWrite("lockUntilKnown", {
    isRefusal: (status) => status === 400 || status === 422,
  });
  // The second argument is the key under which english.ts holds the wording for this button, "Send
  // enquiry".
  const sendLabel = useUiWord("Wyślij zgłoszenie", "Wyślij zgłoszenie z formularza");
  const { plan, period } = selected;

  const submitContactRequest = async (form: FormReader) => {
    // The first function prepares the request and the second sends it. Building the receipt inside
    // the second ties it to the very lead that was sent.
    const done = await write.run(
      () => {
        const lead = readLead(form);
        // Throwing here, before the sending step, reports the missing number without contacting
        // the server.
        if (lacksPhone(lead)) throw phoneMissing();
        return lead;
      },
      async (lead) =>
        buildLeadReceipt(await apiSend<LeadResponse>("/public/leads", lead), lead, plan),
    );
    // Without a result the form stays in place with the visitor's input.
    if (done) onSent(done.result);
  };

  // Turns the raw fields into the request. Any contact value but "phone" becomes "email". An empty
  // number of users is left undefined instead of being parsed, while "0" is a non-empty string and
  // is read as a number. The plan and its billing period are added together or not at all, since
  // spreading undefined adds no keys.
  const readLead = (form: FormReader): LeadRequest => ({
    application: form.text("application"),
    topic: form.text("topic"),
    name: form.text("name"),
    role: form.text("role"),
    school: form.text("school"),
    preferredContact: form.text("preferredContact") === "phone" ? "phone" : "email",
    email: form.text("email"),
    phone: form.text("phone"),
    students: form.text("students") ? form.number("students") : undefined,
    message: form.text("message"),
    website: form.text("website"),
    consent: form.checked("consent"),
    locale,
    ...(plan && { plan: plan.id, billing: period }),
  });

  // The same write object goes to the form and decides about the note below, which appears only
  // while a request is unresolved and has an error.
  return (
    <Form write={write} showsIssues onSubmit={submitContactRequest} draftKey="lead">
      <LeadFields id={id} startingRole={startingRole} selected={selected} />
      <FormError />
      {write.pending && write.error && (
        <div className="note">
          <p>
            Zachowaliśmy treść tego żądania. Ponów ten sam zapis, aby uniknąć dwóch zgłoszeń. Po
            potwierdzeniu otrzymasz numer sprawy.
          </p>
          <button type="button" className="button" onClick={write.withdraw}>
            <Icon name="Pencil" size={18} />
            Zmień treść zgłoszenia
          </button>
        </div>
      )}
      <SubmitButton
        label={sendLabel}
        icon="Send"
        busyLabel="Zapisuję zgłoszenie…"
        againLabel="Ponów zapis tego zgłoszenia"
      />
      <p className="muted">
        W sprawie szkolnych danych zwróć się również do administratora placówki. W nagłym zagrożeniu
        nie czekaj na ten formularz — skontaktuj się z odpowiednimi służbami.
      </p>
    </Form>
  );
}

/** Marks the phone field with the same text as the server's own check. */
const phoneMissing = () =>
  new ApiError("Sprawdź zaznaczone pola formularza.", undefined, undefined, [
    { path: "phone", message: phoneRequiredMessage },
  ]);
