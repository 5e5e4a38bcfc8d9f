import { useState } from "react";
import { useSearchParams } from "react-router";
import { leadApplications, leadTopics } from "../../administration/contact/lead";
import { ApiError } from "../../core/api/apiError";
import { apiSend } from "../../core/api/client";
import { ConsentField } from "../../core/forms/ConsentField";
import { Field } from "../../core/forms/Field";
import { Form } from "../../core/forms/Form";
import { useForm } from "../../core/forms/FormContext";
import { FormError } from "../../core/forms/FormError";
import { FormFields } from "../../core/forms/FormFields";
import type { FormReader } from "../../core/forms/formReader";
import { SubmitButton } from "../../core/forms/SubmitButton";
import { Icon } from "../../core/kit/Icon";
import { PageLink } from "../../core/kit/PageLink";
import { useWrite } from "../../core/loading/useWrite";
import { useLocale } from "../../core/locale/LocaleProvider";
import { useUiWord } from "../../core/translation/useUiWord";
import { buildLeadReceipt, type LeadReceipt } from "./leadReceipt";
import {
  contactRoles,
  type LeadAnswer,
  type LeadRequest,
  lacksPhone,
  leadLimits,
  phoneRequiredMessage,
  studentsDefaultForRole,
} from "./leadRules";
import { SelectedPlanCard } from "./SelectedPlanCard";
import type { SelectedPlan } from "./useSelectedPlan";

interface LeadFormProps {
  /** What the ids of its fields begin with. */
  id: string;
  startingRole: string;
  selected: SelectedPlan;
  onSent: (receipt: LeadReceipt) => void;
}

const ways = {
  email: { icon: "Mail", label: "E-mail" },
  phone: { icon: "Phone", label: "Telefon" },
};
type Way = keyof typeof ways;

/** A question to the service's owner, which arrives once however often it has to be sent. */
export function LeadForm({ id, startingRole, selected, onSent }: LeadFormProps) {
  const locale = useLocale();
  const [query] = useSearchParams();
  const [chosenRole, setRole] = useState<string>();
  const [typedStudents, setStudents] = useState<string>();
  const [way, setWay] = useState<Way>("email");
  const [length, setLength] = useState(0);
  const write = useWrite("held", { isRefusal: (status) => status === 400 || status === 422 });
  const sendLabel = useUiWord("Wyślij zgłoszenie", "Wyślij zgłoszenie z formularza");
  const { plan, period } = selected;
  const role = chosenRole ?? startingRole;

  const submitContactRequest = async (form: FormReader) => {
    const done = await write.run(
      () => {
        const lead = readLead(form);
        if (lacksPhone(lead)) throw phoneMissing();
        return lead;
      },
      async (lead) =>
        buildLeadReceipt(await apiSend<LeadAnswer>("/public/leads", lead), lead, plan),
    );
    if (done) onSent(done.answer);
  };

  const readLead = (form: FormReader): LeadRequest => ({
    application: form.text("application"),
    topic: form.text("topic"),
    name: form.text("name"),
    role,
    school: form.text("school"),
    preferredContact: way,
    email: form.text("email"),
    phone: form.text("phone"),
    students: form.text("students") ? form.number("students") : undefined,
    message: form.text("message"),
    website: form.text("website"),
    consent: form.checked("consent"),
    locale,
    ...(plan && { plan: plan.id, billing: period }),
  });

  function choose(next: Way) {
    setWay(next);
    if (next === "email" && write.issues.some(({ path }) => path === "phone")) write.clear();
  }

  function removePlan() {
    selected.remove();
    // The button that had the keyboard is gone.
    document.getElementById(`${id}-application`)?.focus();
  }

  return (
    <Form write={write} tellsIssues onSubmit={submitContactRequest} keepAs="lead">
      <FormFields>
        {selected.loading && <div className="vx-chosen wide" />}
        {plan && <SelectedPlanCard plan={plan} period={period} onRemove={removePlan} />}
        <Field
          label="Aplikacja"
          id={`${id}-application`}
          name="application"
          choices={leadApplications}
        />
        <Field
          label="Temat"
          id={`${id}-topic`}
          name="topic"
          choices={leadTopics}
          defaultValue={leadTopics.find((topic) => topic === query.get("temat"))}
        />
        <Field
          label="Imię i nazwisko"
          id={`${id}-name`}
          name="name"
          autoComplete="name"
          required
          minLength={leadLimits.name.min}
          maxLength={leadLimits.name.max}
        />
        <Field
          label="Twoja rola"
          id={`${id}-role`}
          name="role"
          choices={contactRoles}
          value={role}
          onValue={setRole}
        />
        <Field
          wide
          label="Szkoła / organizacja albo „indywidualnie”"
          id={`${id}-school`}
          name="school"
          autoComplete="organization"
          required
          minLength={leadLimits.school.min}
          maxLength={leadLimits.school.max}
        />
        <fieldset className="vx-ways">
          <legend>Preferowana forma kontaktu</legend>
          {(Object.keys(ways) as Way[]).map((one) => (
            <label key={one}>
              <input
                type="radio"
                name="preferredContact"
                value={one}
                checked={one === way}
                onChange={() => choose(one)}
              />
              <Icon name={ways[one].icon} size={18} />
              {ways[one].label}
            </label>
          ))}
        </fieldset>
        <Field
          label="E-mail do odpowiedzi"
          id={`${id}-email`}
          name="email"
          type="email"
          autoComplete="email"
          required
          maxLength={leadLimits.email.max}
        />
        <PhoneField id={`${id}-phone`} isNeeded={way === "phone"} />
        <Field
          label="Liczba uczniów / użytkowników (opcjonalnie)"
          id={`${id}-students`}
          name="students"
          type="number"
          min={leadLimits.students.min}
          max={leadLimits.students.max}
          placeholder="np. 450"
          value={typedStudents ?? studentsDefaultForRole(role)}
          onValue={setStudents}
        />
        <Field
          label="Wiadomość / numer zamówienia"
          id={`${id}-message`}
          name="message"
          rows={5}
          required
          minLength={leadLimits.message.min}
          maxLength={leadLimits.message.max}
          placeholder="Opisz potrzeby lub problem. Nie wpisuj haseł, kluczy ani danych uczniów."
          onValue={(text) => setLength(text.length)}
          hint={`${length} / ${leadLimits.message.max}`}
        />
        <div className="visually-hidden" aria-hidden="true">
          <label htmlFor={`${id}-website`}>Strona internetowa</label>
          <input id={`${id}-website`} name="website" tabIndex={-1} autoComplete="off" />
        </div>
        <div className="wide">
          <ConsentField id={`${id}-consent`} name="consent" required>
            {"Zapoznałem/am się z "}
            <PageLink to="/prywatnosc">informacją o przetwarzaniu danych</PageLink>
            {". Podane dane posłużą obsłudze tej sprawy. Nie jest to zgoda na marketing."}
          </ConsentField>
        </div>
      </FormFields>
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

/** Found here, it is told as the service would tell it. */
const phoneMissing = () =>
  new ApiError("Sprawdź zaznaczone pola formularza.", undefined, undefined, [
    { path: "phone", message: phoneRequiredMessage },
  ]);

function PhoneField({ id, isNeeded }: { id: string; isNeeded: boolean }) {
  const isMarked = useForm().marked.has("phone");
  return (
    <Field
      label={isNeeded ? "Telefon do kontaktu" : "Telefon (opcjonalnie)"}
      id={id}
      name="phone"
      type="tel"
      autoComplete="tel"
      required={isNeeded}
      maxLength={leadLimits.phone.max}
      hint={isNeeded && !isMarked && "Oddzwonimy w dzień roboczy na podany numer."}
    />
  );
}
