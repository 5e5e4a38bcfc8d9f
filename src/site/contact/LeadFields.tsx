/*
 * Renders the inputs of the contact form and keeps only the state that changes what is shown: the
 * role, the number of users, the contact method and the message's length. LeadForm reads the
 * values by field name when the form is sent, so each `name` here must match the one it asks for.
 * The role also drives the suggested number of users, and the contact method decides whether a
 * phone number is required. The component needs the form context around it, because it reads the
 * state of the current write from there.
 */
import { useState } from "react";
import { useSearchParams } from "react-router";
import { leadApplications, leadTopics } from "../../business/lead";
import { ConsentField } from "../../core/forms/ConsentField";
import { Field } from "../../core/forms/Field";
import { useForm } from "../../core/forms/FormContext";
import { FormFields } from "../../core/forms/FormFields";
import { Icon } from "../../core/kit/Icon";
import { PageLink } from "../../core/kit/PageLink";
import { contactRoles, leadLimits, studentsDefaultForRole } from "./leadRules";
import { SelectedPlanCard } from "./SelectedPlanCard";
import type { SelectedPlan } from "./useSelectedPlan";

interface LeadFieldsProps {
  /** The prefix of the fields' ids. */
  id: string;
  /**
   * Shown until the visitor picks another role.
   */
  startingRole: string;
  /**
   * Holds the plan with its billing period, a loading flag, and the function that drops the
   * choice.
   */
  selected: SelectedPlan;
}

/**
 * The keys are the radio buttons' submitted values, which LeadForm compares with "phone", and
 * their order is the order on the screen.
 */
const contactMethods = {
  email: { icon: "Mail", label: "E-mail" },
  phone: { icon: "Phone", label: "Telefon" },
};
type ContactMethod = keyof typeof contactMethods;

/** The fields for a visitor's message and contact details. */
export function LeadFields({ id, startingRole, selected }: LeadFieldsProps) {
  const { write } = useForm();
  const [query] = useSearchParams();
  // Stays undefined until the visitor chooses, so that a starting role that changes before then
  // still takes effect.
  const [chosenRole, setRole] = useState<string>();
  // Undefined means untouched, and the field then follows the role: "Rodzic" suggests "1", while
  // "Szkoła" leaves it blank. Once the visitor has edited it, even an emptied field counts as
  // typed, because `??` doesn't replace an empty string. A later change of role therefore never
  // overwrites the visitor's input.
  const [typedStudents, setStudents] = useState<string>();
  const [method, setMethod] = useState<ContactMethod>("email");
  // Counts UTF-16 units, as the browser's maxLength does, so the counter and the limit agree. An
  // emoji can count as two or more.
  const [length, setLength] = useState(0);
  const { plan, period } = selected;
  const role = chosenRole ?? startingRole;

  // The phone number is optional once e-mail is chosen, so an earlier complaint about it no longer
  // applies and is cleared. Issues that don't include the phone field stay, as does everything
  // when switching to phone.
  function chooseMethod(next: ContactMethod) {
    setMethod(next);
    if (next === "email" && write.issues.some(({ path }) => path === "phone")) write.clear();
  }

  // Focus moves to the application field, the first one after the plan's card, so that keyboard
  // users keep their place. The id must match that field's id below.
  function removePlan() {
    selected.remove();
    // The focused button has been removed.
    document.getElementById(`${id}-application`)?.focus();
  }

  // While the plan loads, an empty box with the card's own classes stands in its place. Without a
  // plan neither is rendered.
  return (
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
      <fieldset className="vx-contact-methods">
        <legend>Preferowana forma kontaktu</legend>
        {(Object.keys(contactMethods) as ContactMethod[]).map((one) => (
          <label key={one}>
            <input
              type="radio"
              name="preferredContact"
              value={one}
              checked={one === method}
              onChange={() => chooseMethod(one)}
            />
            <Icon name={contactMethods[one].icon} size={18} />
            {contactMethods[one].label}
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
      <PhoneField id={`${id}-phone`} isNeeded={method === "phone"} />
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
      {/* Only bots fill in this field. */}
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
  );
}

/**
 * The number is always submitted if it is filled in; the contact method only changes the label,
 * the hint and whether the field is required.
 */
function PhoneField({ id, isNeeded }: { id: string; isNeeded: boolean }) {
  // The hint about calling back gives way while the field is marked, so that it doesn't compete
  // with the error.
  const hasError = useForm().marked.has("phone");
  return (
    <Field
      label={isNeeded ? "Telefon do kontaktu" : "Telefon (opcjonalnie)"}
      id={id}
      name="phone"
      type="tel"
      autoComplete="tel"
      required={isNeeded}
      maxLength={leadLimits.phone.max}
      hint={isNeeded && !hasError && "Oddzwonimy w dzień roboczy na podany numer."}
    />
  );
}
