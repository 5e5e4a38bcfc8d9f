import "./NotebookSteps.css";

/** Numbered steps, with the numbers in the margin. */
export const NotebookSteps = ({ items }: { items: readonly string[] }) => (
  <ol className="vx-notebook">
    {items.map((step) => (
      <li key={step}>{step}</li>
    ))}
  </ol>
);
