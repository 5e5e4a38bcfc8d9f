import "./step.css";

/** How far the pupil has come: one mark for each step, lit up to the current one. */
export function StepTrail({ step, total }: { step: number; total: number }) {
  return (
    <span className="step-trail" aria-hidden="true">
      {Array.from({ length: total }, (_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a mark is its place.
        <i key={index} className={index <= step ? "lit" : undefined} />
      ))}
    </span>
  );
}
