import "./NotebookSteps.css";

/** Steps to read in order, each with its number in the margin. */
export const NotebookSteps = ({ items }: { items: readonly string[] }) => (
  <ol className="vx-notebook">
    {items.map((step) => (
      <li key={step}>{step}</li>
    ))}
  </ol>
);
