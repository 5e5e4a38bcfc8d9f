import { memo, type ReactNode, useDeferredValue } from "react";
import { EmptyState } from "../../core/kit/EmptyState";
import { useUiText } from "../../core/translation/useUiText";
import { GradeChainChips, TermGradeChip, type UiText } from "./GradeChips";
import type { GradebookRow } from "./gradebookRows";
import { type GradeCorrectionPolicy, gradeCorrectionPolicyLabels } from "./gradeCorrectionPolicy";
import { gradeAverageText } from "./gradeCounting";
import { type PredictedGrade, predictedPeriodLabels } from "./predictedGrades";
import { useGradeLink } from "./useGradeLink";
import "./GradebookTable.css";

interface GradebookTableProps {
  rows: readonly GradebookRow[];
  predictedByPupil: ReadonlyMap<string, readonly PredictedGrade[]>;
  policy: GradeCorrectionPolicy;
  /** Whether the table shows a single subject, so that each pupil needs only one line. */
  oneSubject: boolean;
}

/**
 * From this number of pupils on, the rows are compact: teachers compare many pupils, families read
 * about a few.
 */
const MIN_DENSE_ROWS = 10;

/**
 * Estimates how many rows are visible: about 400 px of the window are above the table, and a row
 * with two lines of grades is about 60 px high.
 */
const visibleRowCount = () => Math.ceil((innerHeight - 400) / 60);

const noItems: readonly never[] = [];

export function GradebookTable(props: GradebookTableProps) {
  const { rows, predictedByPupil, policy, oneSubject } = props;
  const visibleRows = visibleRowCount();
  const density = rows.length < MIN_DENSE_ROWS ? "" : oneSubject ? " dense one-subject" : " dense";
  return (
    <section className="gradebook" aria-label="Oceny uczniów">
      <div className="card">
        {rows.length ? (
          <div className="gradebook-scroll">
            <table className={`gradebook-table${density}`}>
              <thead>
                <tr>
                  <th scope="col">Uczeń</th>
                  <th scope="col">Oceny bieżące</th>
                  <th scope="col">Średnia pomocnicza</th>
                  <th scope="col">Przewidywane</th>
                  <th scope="col">Śródroczna</th>
                  <th scope="col">Roczna</th>
                </tr>
              </thead>
              <tbody>
                {rows.map((row, index) => (
                  <PupilRow
                    key={row.pupil.id}
                    row={row}
                    inFirstPaint={oneSubject || index < visibleRows}
                    predicted={predictedByPupil.get(row.pupil.id) ?? noItems}
                  />
                ))}
              </tbody>
            </table>
          </div>
        ) : (
          <EmptyState title="Brak uczniów w wybranej klasie" />
        )}
        <div className="gradebook-notes muted">
          <p>
            Średnia pomocnicza pojawia się po wybraniu przedmiotu. Uwzględnia wyłącznie oceny 1–6 i
            ich wagi; pomija plusy, minusy, oceny opisowe i klasyfikacyjne. Nie wyznacza
            automatycznie oceny śródrocznej ani rocznej.
          </p>
          <p>
            {`Poprawa oceny jest pokazana jako [ocena pierwotna] i ocena z poprawy. Zasada szkoły dla średniej: ${gradeCorrectionPolicyLabels[policy]}.`}
          </p>
        </div>
      </div>
    </section>
  );
}

interface PupilRowProps {
  row: GradebookRow;
  /** Whether the grades render in the first paint. Otherwise, they render right after it. */
  inFirstPaint: boolean;
  predicted: readonly PredictedGrade[];
}

/**
 * Memoised, since predicted grades load after the class is shown and would render every row again.
 */
const PupilRow = memo(function PupilRow({ row, inFirstPaint, predicted }: PupilRowProps) {
  const { pupil, subjectAverage } = row;
  const deferredChains = useDeferredValue(row.chains, noItems);
  const link = useGradeLink();
  const uiText = useUiText();
  const chains = inFirstPaint ? row.chains : deferredChains;
  return (
    <tr aria-busy={chains !== row.chains || undefined}>
      <th scope="row">
        <b translate="no">{pupil.name}</b>
        {/* Schools use "wpisów" with every number here, even with 1. */}
        <small>{`${row.count} wpisów w wybranym zakresie`}</small>
      </th>
      <Chips of={chains} none={chains === row.chains && "—"}>
        {(chain) => (
          <GradeChainChips key={chain.grade.id} chain={chain} link={link} uiText={uiText} />
        )}
      </Chips>
      {subjectAverage?.average === undefined ? (
        <td className="gradebook-average nothing">—</td>
      ) : (
        <td className="gradebook-average">
          <b>{gradeAverageText(subjectAverage.average)}</b>
          <small>{`${subjectAverage.count} ocen liczbowych`}</small>
        </td>
      )}
      <Chips of={predicted} none="—" caption="Przewidywane">
        {(grade) => <PredictedChip key={grade.id} grade={grade} uiText={uiText} />}
      </Chips>
      <Chips of={row.midyear} caption="Śródroczna">
        {(grade) => <TermGradeChip key={grade.id} grade={grade} link={link} uiText={uiText} />}
      </Chips>
      <Chips of={row.annual} caption="Roczna">
        {(grade) => <TermGradeChip key={grade.id} grade={grade} link={link} uiText={uiText} />}
      </Chips>
    </tr>
  );
});

interface ChipsProps<T> {
  of: readonly T[];
  none?: ReactNode;
  /** Shown above the chips on a phone, where the table has no headings. */
  caption?: string;
  children: (item: T) => ReactNode;
}

function Chips<T>({ of, none, caption, children }: ChipsProps<T>) {
  if (!of.length) return <td className="nothing">{none}</td>;
  return (
    <td>
      {caption && (
        <small className="gradebook-caption" aria-hidden="true">
          {caption}
        </small>
      )}
      <div className="gradebook-chips">{of.map(children)}</div>
    </td>
  );
}

function PredictedChip({ grade, uiText }: { grade: PredictedGrade; uiText: UiText }) {
  const { subject, value, period, comment } = grade;
  const label = uiText(predictedPeriodLabels[period]);
  return (
    <span
      className="grade-tag predicted"
      title={comment ? `${label} · ${comment}` : label}
      translate="no"
    >
      {`${uiText(subject)}: ${uiText(value)}`}
      <small>{uiText(period === "ANNUAL" ? "roczna" : "śródroczna")}</small>
    </span>
  );
}
