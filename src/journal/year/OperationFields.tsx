import { CheckField } from "../../core/forms/CheckField";
import { Field } from "../../core/forms/Field";
import { choicesFrom } from "../../core/forms/Options";
import { useSchool } from "../../core/school/SchoolContext";
import { utcToday } from "../../core/time/dates";
import { promotionChoices, promotionDecisionLabels, schoolYearPattern } from "./schoolYear";
import { acknowledgementField, type YearOperation } from "./yearOperations";

/** The fields of an operation on the school year, except the reason. */
export function OperationFields({ operation }: { operation: YearOperation }) {
  switch (operation.kind) {
    case "create":
      return <YearField />;
    case "decision":
      return (
        <>
          <h3 className="wide" translate="no">
            {`${operation.pupil.name} · ${operation.pupil.className}`}
          </h3>
          <Field
            label="Decyzja"
            name="decision"
            wide
            choices={choicesFrom(promotionDecisionLabels, promotionChoices)}
            defaultValue={operation.existing?.decision ?? "PROMOTED"}
          />
        </>
      );
    case "close":
      return (
        <>
          <p className="wide">
            Utrwalasz wszystkie wskazane publikacje, decyzje i wpisy. Zmiany w dokumentacji tego
            roku zostaną zablokowane. Ponowne otwarcie pozostawi ślad i zachowa ten pakiet.
          </p>
          <Field
            label="Numer / odniesienie uchwały rady"
            name="councilReference"
            wide
            required
            minLength={5}
            maxLength={200}
          />
          <CheckField
            label="Zweryfikowano skład, klasyfikację i ręczne decyzje; zatwierdzam zamknięcie."
            name={acknowledgementField(operation.cycle)}
            required
          />
        </>
      );
    case "reopen":
      return (
        <p className="wide">
          Poprzednie pakiety i rejestr dokumentów pozostaną w historii. Korektę opublikuj w
          klasyfikacji i zamknij rok ponownie po weryfikacji.
        </p>
      );
    case "certificate":
      return <CertificateFields pupils={operation.cycle.students} />;
    case "void":
      return null;
  }
}

function YearField() {
  const { classes } = useSchool().b;
  return (
    <Field
      label="Rok w formacie 2026/2027"
      name="year"
      required
      pattern={schoolYearPattern}
      title="Wpisz rok tak: 2026/2027."
      defaultValue={classes[0]?.year ?? "2026/2027"}
    />
  );
}

interface CertificateFieldsProps {
  pupils: readonly { id: string; name: string; className: string }[];
}

function CertificateFields({ pupils }: CertificateFieldsProps) {
  return (
    <>
      <Field
        label="Uczeń"
        name="studentId"
        wide
        required
        choices={[
          // No pupil is preselected, so that a document can't be issued to the wrong one by
          // mistake.
          { value: "", label: "Wybierz ucznia" },
          ...pupils.map(({ id, name, className }) => ({
            value: id,
            label: `${name} · ${className}`,
            untranslated: true,
          })),
        ]}
      />
      <Field label="Unikalny numer dokumentu" name="number" required maxLength={100} />
      <Field
        label="Symbol właściwego wzoru"
        name="templateReference"
        required
        minLength={5}
        maxLength={160}
        placeholder="Wzór zweryfikowany przez szkołę"
      />
      <Field label="Data wydania" name="issueDate" type="date" required defaultValue={utcToday()} />
      <Field
        label="Odniesienie do podpisanego oryginału"
        name="externalDocumentReference"
        required
        minLength={5}
        maxLength={200}
      />
      <CheckField
        label="Szkoła potwierdziła właściwy wzór, kompletność danych i wymagane podpisy oryginału. To rejestr wydania; system nie podpisuje automatycznie dokumentu."
        name="signedExternally"
        required
      />
    </>
  );
}
