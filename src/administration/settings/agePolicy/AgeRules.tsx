import { useForm } from "../../../core/forms/FormContext";
import { SubmitButton } from "../../../core/forms/SubmitButton";
import { useFormValue } from "../../../core/forms/useFormValue";
import { Icon } from "../../../core/kit/Icon";
import type { IconName } from "../../../core/kit/iconRegistry";
import { useSchool } from "../../../core/school/SchoolContext";
import { useUiText } from "../../../core/translation/useUiText";
import { defaultSchoolSettings } from "../schoolSettings";
import { AgeCheck, type AgeExample } from "./AgeCheck";
import {
  type AgeRule,
  type AiAgeBand,
  type AiAgeFeature,
  aiAgeBands,
  aiAgeFeatures,
  evaluateAgePolicy,
} from "./agePolicy";
import { ageRangeStyle } from "./ageRangeStyle";

const featureStyles: Record<AiAgeFeature, { icon: IconName; tone: string }> = {
  tutor: { icon: "MessagesSquare", tone: "tone-violet" },
  voice: { icon: "Mic", tone: "tone-sky" },
  vision: { icon: "Camera", tone: "tone-mint" },
};

interface AgeRulesProps {
  saved: readonly AgeRule[];
  example: AgeExample;
  onExample: (example: AgeExample) => void;
  onLoadSaved: () => void;
}

/** Checkboxes for each feature and age group, and an example pupil to test them with. */
export function AgeRules({ saved, example, onExample, onLoadSaved }: AgeRulesProps) {
  const { write } = useForm();
  const uiText = useUiText();
  const minimum = Number(useSchool().b.school.settings.aiMinAge ?? defaultSchoolSettings.aiMinAge);
  const [rules, setRules] = useFormValue("rules", saved, "AI dopasowane do wieku");
  const isChanged = JSON.stringify(rules) !== JSON.stringify(saved);

  const allows = (band: AiAgeBand | undefined, feature: AiAgeFeature) =>
    rules.some((rule) => rule.band === band && rule[feature] === true);
  const set = (band: AiAgeBand, feature: AiAgeFeature, isAllowed: boolean) => {
    setRules(rules.map((rule) => (rule.band === band ? { ...rule, [feature]: isAllowed } : rule)));
    write.showError("");
  };

  const { year, feature } = example;
  const decision = evaluateAgePolicy(rules, year ? Number(year) : null, feature, minimum);

  return (
    <div className="card age-sheet">
      <input type="hidden" name="rules" value={JSON.stringify(rules)} />
      <div className="age-form">
        <div className="ages">
          <div className="age-features" aria-hidden="true">
            {aiAgeFeatures.map(({ id, label }) => (
              <span key={id} className={featureStyles[id].tone}>
                <Icon name={featureStyles[id].icon} size={20} />
                <span>{label}</span>
              </span>
            ))}
          </div>
          {aiAgeBands.map((band, index) => (
            <fieldset key={band.id} disabled={write.busy}>
              <legend>{band.label}</legend>
              {aiAgeFeatures.map(({ id, label }) => {
                const classNames = [
                  featureStyles[id].tone,
                  allows(aiAgeBands[index - 1]?.id, id) && "joins-previous",
                  allows(aiAgeBands[index + 1]?.id, id) && "joins-next",
                ];
                return (
                  <label key={id} className={classNames.filter(Boolean).join(" ")}>
                    <input
                      type="checkbox"
                      aria-label={`${uiText(band.label)} — ${uiText(label)}`}
                      checked={allows(band.id, id)}
                      onChange={({ target }) => set(band.id, id, target.checked)}
                    />
                  </label>
                );
              })}
            </fieldset>
          ))}
          <div className="age-axis" aria-hidden="true">
            <span className="age-minimum" style={ageRangeStyle(0, minimum - 1)} />
            {decision.ageRange && (
              <div
                className={decision.allowed ? "age-example" : "age-example blocked"}
                style={ageRangeStyle(
                  decision.ageRange.youngest,
                  decision.ageRange.oldest,
                  aiAgeFeatures.findIndex(({ id }) => id === feature),
                )}
              >
                <span />
                <b>
                  <Icon name={decision.allowed ? "ShieldCheck" : "LockKeyhole"} size={16} />
                  {year}
                </b>
              </div>
            )}
          </div>
        </div>
        <p className="muted">
          Znamy rok urodzenia, nie dokładną datę. Na granicy grup stosujemy bardziej ograniczający
          zestaw zasad z obu możliwych grup. Brak prawidłowego roku urodzenia blokuje funkcję.
          Zmiany dotyczą kolejnych żądań; nie obiecujemy zatrzymania rozpoczętego nagrania ani
          procesu zewnętrznego dostawcy.
        </p>
        <div className="age-actions">
          <SubmitButton label="Zapisz zasady wieku" blocked={!isChanged} />
          <button type="button" className="button" disabled={write.busy} onClick={onLoadSaved}>
            Wczytaj zapisane zasady
          </button>
          <span role="status" className={isChanged ? "unsaved" : ""}>
            {isChanged ? "Masz niezapisane zmiany." : "Widok zgodny z zapisaną wersją."}
          </span>
        </div>
      </div>
      <AgeCheck example={example} onExample={onExample} minimum={minimum} decision={decision} />
    </div>
  );
}
