import { Field } from "../../../core/forms/Field";
import { Icon } from "../../../core/kit/Icon";
import { type AgePolicyDecision, type AiAgeFeature, aiAgeFeatures } from "./agePolicy";

/** A pupil's year of birth as typed, and the feature to check for it. */
export interface AgeExample {
  year: string;
  feature: AiAgeFeature;
}

interface AgeCheckProps {
  example: AgeExample;
  onExample: (example: AgeExample) => void;
  minimum: number;
  decision: AgePolicyDecision;
}

/**
 * Tests the rules, saved or not, without data of a real child. `form=""` keeps these fields out of
 * the surrounding form.
 */
export function AgeCheck({ example, onExample, minimum, decision }: AgeCheckProps) {
  const thisYear = new Date().getUTCFullYear();
  const { allowed, reason, ageRange } = decision;
  return (
    <section className="age-check">
      <h3>Sprawdź reguły bez danych dziecka</h3>
      <p className="muted">
        {`Podgląd formularza, także przed zapisem. Minimalny zapisany wiek szkoły: ${minimum} lat. To sprawdzenie samej polityki wieku.`}
      </p>
      <Field
        label="Przykładowy rok urodzenia"
        type="number"
        form=""
        min={thisYear - 130}
        max={thisYear}
        value={example.year}
        onValue={(year) => onExample({ ...example, year })}
      />
      <Field
        label="Sprawdzana funkcja"
        form=""
        choices={aiAgeFeatures.map(({ id, label }) => ({ value: id, label }))}
        value={example.feature}
        onValue={(feature) => onExample({ ...example, feature })}
      />
      <div role="status" className={allowed ? "age-outcome" : "age-outcome blocked"}>
        <Icon name={allowed ? "ShieldCheck" : "LockKeyhole"} size={24} />
        <b>{allowed ? "Wiek dopuszcza funkcję" : "Funkcja zablokowana przez wiek"}</b>
        <span>
          {reason}
          {ageRange && ` Możliwy wiek: ${ageRange.youngest}–${ageRange.oldest} lat.`}
        </span>
      </div>
    </section>
  );
}
