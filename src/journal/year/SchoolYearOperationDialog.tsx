import { CheckField } from "../../core/forms/CheckField";
import { Field } from "../../core/forms/Field";
import { FormDialog } from "../../core/forms/FormDialog";
import { FormFields } from "../../core/forms/FormFields";
import type { FormReader } from "../../core/forms/formReader";
import { useSchool } from "../../core/school/SchoolContext";
import { utcToday } from "../../core/time/dates";
import { promotionDecisionLabels, promotionDecisions, schoolYearPattern } from "./schoolYear";
import { type OperationOutcome, useSchoolYearOperation } from "./useSchoolYearOperation";
import { acknowledgementOf, requestOf, type YearOperation } from "./yearOperations";

interface SchoolYearOperationDialogProps {
  operation: YearOperation;
  outcome: OperationOutcome;
  onClose: () => void;
}

const titles: Record<YearOperation["kind"], string> = {
  create: "Dodaj rok szkolny",
  decision: "Decyzja szkoły",
  close: "Zamknięcie roku",
  reopen: "Kontrolowana korekta",
  certificate: "Rejestr wydania dokumentu",
  void: "Unieważnienie wpisu",
};

/** One step of the school year with the grounds for it. */
export function SchoolYearOperationDialog(props: SchoolYearOperationDialogProps) {
  const { operation, outcome, onClose } = props;
  const { kind } = operation;
  const write = useSchoolYearOperation(outcome);

  function submitSchoolYearOperation(form: FormReader) {
    const { path, body, method } = requestOf(operation, form);
    void write.runSchoolYearOperation(path, body, method);
  }

  return (
    <FormDialog
      title={titles[kind]}
      wide
      noCancel
      write={write}
      onSubmit={submitSchoolYearOperation}
      onClose={onClose}
      keepAs={`year-${kind} ${subjectOf(operation)}`}
      edits={kind === "decision"}
      waits
      submit={{ label: "Potwierdź operację" }}
    >
      <FormFields>
        <OperationFields operation={operation} />
        {kind !== "create" && (
          <Field
            label="Uzasadnienie / podstawa"
            name="reason"
            rows={4}
            required
            minLength={kind === "reopen" || kind === "void" ? 20 : 10}
            maxLength={2000}
            defaultValue={kind === "decision" ? operation.existing?.reason : undefined}
          />
        )}
      </FormFields>
    </FormDialog>
  );
}

/** What the text of a dialog is about, so that it waits there and nowhere else. */
function subjectOf(operation: YearOperation): string {
  if (operation.kind === "create") return "";
  if (operation.kind === "decision") return `${operation.cycle.id} ${operation.pupil.id}`;
  return operation.kind === "void" ? operation.entry.id : operation.cycle.id;
}

function OperationFields({ operation }: { operation: YearOperation }) {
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
            choices={promotionDecisions.map((value) => ({
              value,
              label: promotionDecisionLabels[value],
            }))}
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
            name={acknowledgementOf(operation.cycle)}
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
          // A document must not go to whoever happens to be the first on the list.
          { value: "", label: "Wybierz ucznia" },
          ...pupils.map(({ id, name, className }) => ({
            value: id,
            label: `${name} · ${className}`,
            plain: true,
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
