import { CheckField } from "../../core/forms/CheckField";
import { Field } from "../../core/forms/Field";
import { FormDialog } from "../../core/forms/FormDialog";
import { FormFields } from "../../core/forms/FormFields";
import type { Choice } from "../../core/forms/Options";
import { NoTranslate } from "../../core/translation/NoTranslate";
import { NewPasswordField } from "../accounts/NewPasswordField";
import { changeOf, dialogTitles, type NetworkDialogSubject } from "./networkDialogs";
import type { OrganizationDetail } from "./networks";
import type { NetworkChange, useNetworkChange } from "./useNetworkChange";

interface NetworkDialogProps {
  subject: NetworkDialogSubject;
  organizationId: string;
  detail?: OrganizationDetail;
  /** The user may only work with test data. */
  testOnly: boolean;
  write: ReturnType<typeof useNetworkChange>;
  onSubmit: (change: NetworkChange) => void;
  onClose: () => void;
}

/** The form for each change of a network. All except a new organization need a reason. */
export function NetworkDialog(props: NetworkDialogProps) {
  const { subject, organizationId, detail, testOnly, write, onSubmit, onClose } = props;
  const { type } = subject;
  return (
    <FormDialog
      title={dialogTitles[type]}
      draftKey={`network ${type} ${idOf(subject) ?? organizationId}`}
      confidential={type === "new-operator"}
      write={write}
      onSubmit={(form) => onSubmit(changeOf(subject, form, { organizationId, testOnly }))}
      onClose={onClose}
      submit={{ label: "Zapisz decyzję" }}
    >
      <FormFields>
        {type === "create" && <OrganizationFields testOnly={testOnly} />}
        {type === "invite" && detail && <InvitationFields detail={detail} />}
        {type === "decision" && <DecisionFields {...subject.invitation} />}
        {type === "new-operator" && detail && <NewOperatorFields detail={detail} />}
        {type === "operator" && detail && <AccessFields {...subject} detail={detail} />}
        {type !== "create" && (
          <Field
            label="Podstawa i uzasadnienie"
            name="reason"
            rows={4}
            required
            minLength={10}
            maxLength={1000}
          />
        )}
      </FormFields>
    </FormDialog>
  );
}

function idOf(subject: NetworkDialogSubject): string | undefined {
  if (subject.type === "decision") return subject.invitation.organizationId;
  return subject.type === "operator" ? subject.operator?.id : undefined;
}

const OrganizationFields = ({ testOnly }: { testOnly: boolean }) => (
  <>
    <Field label="Nazwa organizacji" name="name" required minLength={2} maxLength={200} wide />
    <CheckField
      label="Organizacja TEST z fikcyjnymi danymi"
      name="isTest"
      defaultChecked={testOnly}
      disabled={testOnly}
    />
  </>
);

/** Schools by name, each with the code that its users sign in with. */
const schoolChoices = (
  emptyLabel: string,
  schools: OrganizationDetail["availableSchools"],
): Choice[] => [
  { value: "", label: emptyLabel },
  ...schools.map(({ id, name, code }) => ({
    value: id,
    label: `${name} · ${code}`,
    untranslated: true,
  })),
];

function InvitationFields({ detail }: { detail: OrganizationDetail }) {
  const invited = new Set(detail.schools.map(({ id }) => id));
  const others = detail.availableSchools.filter(({ id }) => !invited.has(id));
  return (
    <Field
      label="Szkoła do zaproszenia"
      name="schoolId"
      choices={schoolChoices("Wybierz szkołę", others)}
      required
      wide
    />
  );
}

function DecisionFields({ name, status }: { name: string; status: string }) {
  return (
    <>
      <h3 className="wide">
        <NoTranslate>{name}</NoTranslate>
      </h3>
      <p className="wide">
        Zweryfikuj umowę, uprawnienia organu i podstawę przetwarzania. Udostępniasz dane zbiorcze,
        bez indywidualnej dokumentacji uczniów.
      </p>
      <Field
        label="Decyzja"
        name="status"
        choices={[
          { value: "ACTIVE", label: "Włącz udostępnianie danych zbiorczych" },
          { value: "REVOKED", label: "Odmów / cofnij udostępnianie" },
        ]}
        defaultValue={status === "ACTIVE" ? "REVOKED" : "ACTIVE"}
        wide
      />
      <CheckField
        label="Mam uprawnienie do podjęcia tej decyzji i zweryfikowano jej podstawę."
        name="acknowledge"
        required
      />
    </>
  );
}

function NewOperatorFields({ detail }: { detail: OrganizationDetail }) {
  return (
    <>
      <p className="wide">
        Konto służy wyłącznie obsłudze uprawnionych sieci i własnych ustawień. Nie daje wglądu w
        dzienniki uczniów. Operator potwierdzi drugi składnik przy pierwszym logowaniu. Przekaż
        hasło prywatnie.
      </p>
      <Field label="Imię i nazwisko" name="name" required minLength={2} maxLength={150} />
      <Field label="E-mail" name="email" type="email" required maxLength={254} />
      <NewPasswordField label="Hasło początkowe" name="password" />
      <Field
        label="Placówka logowania"
        name="schoolId"
        choices={schoolChoices("Wybierz kod logowania", detail.availableSchools)}
        required
      />
      <CheckField
        label="Utwórz imienne konto i przyznaj dostęp do tej sieci szkół."
        name="acknowledge"
        required
      />
    </>
  );
}

interface AccessFieldsProps {
  operator?: OrganizationDetail["operators"][number];
  detail: OrganizationDetail;
}

function AccessFields({ operator, detail }: AccessFieldsProps) {
  const known = new Set(detail.operators.map(({ id }) => id));
  const others = detail.availableOperators.filter(({ id }) => !known.has(id));
  return (
    <>
      {operator ? (
        <h3 className="wide">
          <NoTranslate>{operator.name}</NoTranslate>
        </h3>
      ) : (
        <Field
          label="Operator"
          name="userId"
          choices={[
            { value: "", label: "Wybierz osobę" },
            ...others.map(({ id, name, schoolName }) => ({
              value: id,
              label: `${name} · ${schoolName}`,
              untranslated: true,
            })),
          ]}
          required
          wide
        />
      )}
      <CheckField
        label="Przyznaj aktywny dostęp do danych zbiorczych"
        name="active"
        defaultChecked={operator?.active ?? true}
      />
    </>
  );
}
