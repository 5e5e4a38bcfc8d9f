import "./GradeTile.css";

/**
 * The grade at the start of a row. Long values such as "opisowa" have smaller text, so all tiles
 * are equally wide.
 */
export function GradeTile({ value }: { value: string }) {
  return (
    <span className={value.length > 4 ? "grade-tile long" : "grade-tile"} translate="no">
      {value}
    </span>
  );
}
