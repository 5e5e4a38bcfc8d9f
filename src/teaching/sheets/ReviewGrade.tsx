import { CheckField } from "../../core/forms/CheckField";
import { Field } from "../../core/forms/Field";
import { currentLocale } from "../../core/locale/locale";
import { gradeCategories, gradeFormValues } from "../../journal/grades/gradeValues";
import type { SheetPupil, SheetResult } from "./answerSheet";
import type { SheetReview } from "./sheetReview";

interface ReviewGradeProps {
  roster: readonly SheetPupil[];
  result: Pick<SheetResult, "studentNumber" | "suggestedStudentId">;
  review: SheetReview;
  /** The grade to be saved. */
  value: SheetReview["confirmed"];
  isConfirmed: boolean;
  canGrade: boolean;
  disabled: boolean;
  onChange: (changed: Partial<SheetReview>) => void;
}

/** The pupil to whom the sheet belongs, and the grade for the gradebook. */
export function ReviewGrade(props: ReviewGradeProps) {
  const { roster, result, review, value, isConfirmed, canGrade, disabled, onChange } = props;
  return (
    <fieldset className="review-grade" disabled={disabled}>
      <legend>Uczeń i ocena</legend>
      <Field
        label="Uczeń"
        name="studentId"
        wide
        required
        value={review.studentId}
        onValue={(studentId) => onChange({ studentId })}
        choices={[{ value: "", label: "Wybierz ucznia" }, ...roster.map(pupilChoice(result))]}
        hint={
          <>
            {numberHint(roster, result.studentNumber)}{" "}
            <span>Numery według kolejności alfabetycznej nazwisk.</span>
          </>
        }
      />
      {canGrade ? (
        <>
          <Field
            label="Ocena"
            name="value"
            value={review.value}
            onValue={(value) => onChange({ value })}
            choices={[{ value: "", label: "Według aktualnej propozycji" }, ...gradeFormValues]}
          />
          <Field
            label="Waga"
            name="weight"
            type="number"
            min={1}
            max={10}
            value={review.weight}
            onValue={(weight) => onChange({ weight })}
          />
          <Field
            label="Kategoria"
            name="category"
            value={review.category}
            onValue={(category) => onChange({ category })}
            choices={gradeCategories}
          />
          <Field
            label="Data"
            name="day"
            type="date"
            value={review.day}
            onValue={(day) => onChange({ day })}
          />
          <Field
            label="Informacja dla ucznia i rodzica"
            name="description"
            rows={2}
            minLength={3}
            maxLength={2500}
            value={review.description}
            onValue={(description) => onChange({ description })}
          />
          {/* Without a `name`, the form does not restore it: the teacher must confirm what they see. */}
          <CheckField
            label={`Sprawdziłem odczyt karty i zatwierdzam ocenę ${value ?? "—"} dla wybranego ucznia.`}
            checked={isConfirmed}
            disabled={!value}
            onChecked={(confirmed) => onChange({ confirmed: confirmed ? value : undefined })}
          />
        </>
      ) : (
        <p className="muted">
          Ocenę z tego arkusza zatwierdza jego autor lub dyrekcja. Możesz zapisać poprawki odczytu.
        </p>
      )}
    </fieldset>
  );
}

const pupilChoice =
  ({ studentNumber }: Pick<SheetResult, "studentNumber">) =>
  ({ id, number, name }: SheetPupil) => ({
    value: id,
    label:
      number === studentNumber
        ? `Nr ${number} · ${name} (numer z karty)`
        : // untranslated: a translation of "Nr" would also be applied inside other texts.
          `${currentLocale() === "en" ? "No." : "Nr"} ${number} · ${name}`,
  });

function numberHint(roster: readonly SheetPupil[], number: SheetResult["studentNumber"]): string {
  if (typeof number !== "number") {
    return `Nie odczytano numeru z dziennika. Wybierz ucznia z listy.`;
  }
  const pupil = roster.find((one) => one.number === number);
  return pupil
    ? `Numer z karty: ${number} — ${pupil.name}. Sprawdź imię i nazwisko na karcie.`
    : `Numer z karty: ${number} — brak takiego numeru w klasie.`;
}
