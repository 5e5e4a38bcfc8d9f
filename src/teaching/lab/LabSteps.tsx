import type { LabStep } from "./lessonIdea";

const steps = [
  [1, "Wybierz format"],
  [2, "Dodaj swój pomysł"],
  [3, "Sprawdź i zapisz"],
] as const;

interface LabStepsProps {
  step: LabStep;
  busy: boolean;
  onStep: (step: LabStep) => void;
}

/** The steps, with the current one marked. The teacher can go back to earlier ones. */
export function LabSteps({ step, busy, onStep }: LabStepsProps) {
  return (
    <nav className="lab-steps" aria-label="Kroki">
      {steps.map(([number, label]) => (
        <button
          key={number}
          type="button"
          aria-current={number === step ? "step" : undefined}
          disabled={busy || number > step}
          onClick={() => onStep(number)}
        >
          <span>
            <b>{number}</b> {label}
          </span>
        </button>
      ))}
    </nav>
  );
}
