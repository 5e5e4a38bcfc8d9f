/*
 * Edits a grade scale as table rows and reads the submitted form back into thresholds. The rows
 * are held as a form value, and each edit hands `setRows` a new array. `readScale` doesn't look at
 * that array: it asks the form for the field names that the table gave its inputs,
 * `scale.<index>.min` and `scale.<index>.grade`. The two halves must therefore keep the same name
 * pattern and the same row limit. Order and equal thresholds pass through as entered.
 */
import type { ReactNode } from "react";
import { Field } from "../../core/forms/Field";
import { useForm } from "../../core/forms/FormContext";
import type { FormReader } from "../../core/forms/formReader";
import { useFormValue } from "../../core/forms/useFormValue";
import { Icon } from "../../core/kit/Icon";
import { type GradeScale, type GradeThreshold, scaleGradeValues } from "./gradeScale";
import "./GradeScaleRows.css";

/**
 * The remove buttons are disabled at this count, so removing rows can't leave fewer than two.
 */
const MIN_THRESHOLDS = 2;
/**
 * Limits both the add button and the loop in `readScale`. A scale passed in must not be longer,
 * because reading ends at index 11.
 */
const MAX_THRESHOLDS = 12;

/** Text as in the field, since a half-typed number is not a number yet. */
interface Row {
  min: string;
  /**
   * Plain text here; `readScale` matches it against `scaleGradeValues` to get the typed grade
   * back.
   */
  grade: string;
}

interface GradeScaleRowsProps {
  scale: GradeScale;
  /** More buttons under the rows. */
  children: ReactNode;
}

export function GradeScaleRows({ scale, children }: GradeScaleRowsProps) {
  // A disabled fieldset also disables the controls inside it, so the buttons passed as `children`
  // are blocked along with the rows.
  const { busy } = useForm().write;
  const [rows, setRows] = useFormValue<Row[]>(
    "scale",
    scale.map(({ min, grade }) => ({ min: String(min), grade })),
    "Skala proponowanych ocen",
  );
  // Replaces one row and keeps the others as they are. With rows 0/"1" and 40/"2", `change(1, {
  // min: "50" })` gives 0/"1" and 50/"2": the part overrides only the field it names.
  const change = (index: number, part: Partial<Row>) =>
    setRows(rows.map((row, at) => (at === index ? { ...row, ...part } : row)));

  return (
    <fieldset className="grade-scale" disabled={busy}>
      <table>
        <thead>
          <tr>
            <th scope="col">Od (% punktów)</th>
            <th scope="col">Ocena</th>
            <th scope="col">
              <span className="visually-hidden">Usuń próg</span>
            </th>
          </tr>
        </thead>
        <tbody>
          {rows.map(({ min, grade }, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: thresholds have no id, and two may be equal.
            <tr key={index}>
              <td>
                <Field
                  label={`Próg procentowy w wierszu ${index + 1}`}
                  name={`scale.${index}.min`}
                  type="number"
                  min={0}
                  max={100}
                  step={0.5}
                  value={min}
                  onValue={(value) => change(index, { min: value })}
                />
              </td>
              <td>
                <Field
                  label={`Ocena w wierszu ${index + 1}`}
                  name={`scale.${index}.grade`}
                  choices={scaleGradeValues}
                  value={grade}
                  onValue={(value) => change(index, { grade: value })}
                />
              </td>
              <td>
                <button
                  type="button"
                  className="icon-button"
                  aria-label={`Usuń próg w wierszu ${index + 1}`}
                  disabled={rows.length <= MIN_THRESHOLDS}
                  onClick={() => setRows(rows.toSpliced(index, 1))}
                >
                  <Icon name="Trash2" size={18} />
                </button>
              </td>
            </tr>
          ))}
        </tbody>
      </table>
      <div className="grade-scale-actions">
        <button
          type="button"
          className="button"
          disabled={rows.length >= MAX_THRESHOLDS}
          onClick={() => setRows([...rows, { min: "0", grade: "1" }])}
        >
          <Icon name="Plus" size={18} />
          Dodaj próg
        </button>
        {children}
      </div>
    </fieldset>
  );
}

/** In the order of the rows; an empty field counts as 0. */
export function readScale(form: FormReader): GradeThreshold[] {
  const scale: GradeThreshold[] = [];
  // Tries each possible index instead of asking how many rows there are, since the form is read by
  // field name alone.
  for (let index = 0; index < MAX_THRESHOLDS; index++) {
    const chosen = form.text(`scale.${index}.grade`);
    // `find` returns the entry from the list, which carries the grade type, so no cast is needed.
    // Text that isn't in the list gives undefined.
    const grade = scaleGradeValues.find((value) => value === chosen);
    // A row without a known grade is left out, which also covers the indexes past the last row.
    // For a row that counts, the text "62.5" becomes the number 62.5.
    if (grade) scale.push({ min: Number(form.text(`scale.${index}.min`)), grade });
  }
  return scale;
}
