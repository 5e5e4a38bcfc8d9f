import "./GradeTile.css";

/** A grade at the head of its row. Texts such as "opisowa" keep the width of a digit's tile. */
export function GradeTile({ value }: { value: string }) {
  return (
    <span className={value.length > 4 ? "grade-tile long" : "grade-tile"} translate="no">
      {value}
    </span>
  );
}
