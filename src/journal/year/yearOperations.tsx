import type { ReactNode } from "react";
import { apiPath } from "../../core/api/apiPath";
import { CheckField } from "../../core/forms/CheckField";
import { Field } from "../../core/forms/Field";
import type { FormReader } from "../../core/forms/formReader";
import { choicesFrom } from "../../core/forms/Options";
import { groupBy } from "../../core/lists/groupBy";
import { surnameFirst } from "../../core/school/surnameFirst";
import { utcToday } from "../../core/time/dates";
import {
  type CertificateRegisterEntry,
  type PromotionDecision,
  promotionChoices,
  promotionDecisionLabels,
  type SchoolYearCycle,
  schoolYearPattern,
} from "./schoolYear";

interface YearRequest {
  path: string;
  body: object;
  method?: "PUT";
}

/**
 * The dialog of one operation, and the request that it sends. The functions below keep the school
 * year (`cycle`) as the user saw it when the dialog opened, so an operation never applies to a newer
 * version.
 */
export interface YearOperation {
  title: string;
  /**
   * Names the operation and what it is about, so that its unsent text is not shown for another year
   * or pupil.
   */
  draftKey: string;
  wide?: true;
  /** The decision about one pupil, which another user may have changed in the meantime. */
  isDecision?: true;
  fields?: ReactNode;
  /** All except a new year need a reason. */
  reason?: { minLength: number; saved?: string };
  requestOf: (form: FormReader) => YearRequest;
}

export const addYear = (suggestedYear: string): YearOperation => ({
  title: "Dodaj rok szkolny",
  draftKey: "year-create ",
  fields: (
    <Field
      label="Rok w formacie 2026/2027"
      name="year"
      required
      pattern={schoolYearPattern}
      title="Wpisz rok tak: 2026/2027."
      defaultValue={suggestedYear}
    />
  ),
  requestOf: (form) => ({ path: "/school-years", body: textsIn(form, "year") }),
});

export const decideOnPupil = (
  { id, version }: SchoolYearCycle,
  pupil: SchoolYearCycle["students"][number],
  existing: PromotionDecision | undefined,
): YearOperation => ({
  title: "Decyzja szkoły",
  draftKey: `year-decision ${id} ${pupil.id}`,
  isDecision: true,
  fields: (
    <>
      {about(`${pupil.name} · ${pupil.className}`)}
      <Field
        label="Decyzja"
        name="decision"
        wide
        choices={choicesFrom(promotionDecisionLabels, promotionChoices)}
        defaultValue={existing?.decision ?? "PROMOTED"}
      />
    </>
  ),
  reason: { minLength: 10, saved: existing?.reason },
  requestOf: (form) => ({
    path: apiPath`/school-years/${id}/decision`,
    method: "PUT",
    body: {
      cycleVersion: version,
      version: existing?.version ?? 0,
      studentId: pupil.id,
      ...textsIn(form, "decision", "reason"),
    },
  }),
});

export function closeYear({ id, version, school_year }: SchoolYearCycle): YearOperation {
  // The version is in the name, so that a tick restored from unsent input never confirms a newer
  // version.
  const acknowledgement = `acknowledge ${version}`;
  return {
    title: "Zamknięcie roku",
    draftKey: `year-close ${id}`,
    fields: (
      <>
        {about(school_year)}
        <p className="wide">
          Utrwalasz wszystkie wskazane publikacje, decyzje i wpisy. Zmiany w dokumentacji tego roku
          zostaną zablokowane. Ponowne otwarcie pozostawi ślad i zachowa ten pakiet.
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
          name={acknowledgement}
          required
        />
      </>
    ),
    reason: { minLength: 10 },
    requestOf: (form) => ({
      path: apiPath`/school-years/${id}/close`,
      body: {
        version,
        ...textsIn(form, "councilReference", "reason"),
        acknowledge: form.checked(acknowledgement),
      },
    }),
  };
}

export const reopenYear = ({ id, version, school_year }: SchoolYearCycle): YearOperation => ({
  title: "Kontrolowana korekta",
  draftKey: `year-reopen ${id}`,
  fields: (
    <>
      {about(school_year)}
      <p className="wide">
        Poprzednie pakiety i rejestr dokumentów pozostaną w historii. Korektę opublikuj w
        klasyfikacji i zamknij rok ponownie po weryfikacji.
      </p>
    </>
  ),
  reason: { minLength: 20 },
  requestOf: (form) => ({
    path: apiPath`/school-years/${id}/reopen`,
    body: { version, ...textsIn(form, "reason") },
  }),
});

export const registerCertificate = ({
  id,
  version,
  school_year,
  students,
}: SchoolYearCycle): YearOperation => ({
  title: "Rejestr wydania dokumentu",
  draftKey: `year-certificate ${id}`,
  wide: true,
  fields: (
    <>
      {about(school_year)}
      <Field
        label="Uczeń"
        name="studentId"
        wide
        required
        choices={[
          // No pupil is preselected, so that a document can't be issued to the wrong one by
          // mistake.
          { value: "", label: "Wybierz ucznia" },
          ...[...groupBy(students, ({ className }) => className).values()]
            .flatMap((ofClass) => surnameFirst(ofClass))
            .map((pupil) => ({
              value: pupil.id,
              label: `${pupil.name} · ${pupil.className}`,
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
  ),
  reason: { minLength: 10 },
  requestOf: (form) => ({
    path: apiPath`/school-years/${id}/certificates`,
    body: {
      version,
      ...textsIn(
        form,
        "studentId",
        "number",
        "templateReference",
        "issueDate",
        "externalDocumentReference",
        "reason",
      ),
      signedExternally: form.checked("signedExternally"),
    },
  }),
});

export const voidCertificate = (
  cycle: SchoolYearCycle,
  { id, version, number, studentId }: CertificateRegisterEntry,
): YearOperation => ({
  title: "Unieważnienie wpisu",
  draftKey: `year-void ${id}`,
  fields: about(
    [cycle.students.find((one) => one.id === studentId)?.name, number].filter(Boolean).join(" · "),
  ),
  reason: { minLength: 20 },
  requestOf: (form) => ({
    path: apiPath`/school-years/${cycle.id}/certificates/${id}/void`,
    body: { version, ...textsIn(form, "reason") },
  }),
});

/** Which pupil, document or year the dialog is about. The page behind it may not be visible. */
const about = (what: string) => (
  <h3 className="wide" translate="no">
    {what}
  </h3>
);

const textsIn = (form: FormReader, ...names: string[]) =>
  Object.fromEntries(names.map((name) => [name, form.text(name)]));
