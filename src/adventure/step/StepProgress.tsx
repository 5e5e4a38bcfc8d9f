import "./step.css";

/** One mark for each step, coloured up to the current one. */
export function StepProgress({ step, total }: { step: number; total: number }) {
  return (
    <span className="step-progress" aria-hidden="true">
      {Array.from({ length: total }, (_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the steps never change their order.
        <i key={index} className={index <= step ? "lit" : undefined} />
      ))}
    </span>
  );
}
