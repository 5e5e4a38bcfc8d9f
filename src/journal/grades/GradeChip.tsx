import { Link } from "react-router";
import type { GradeRecord } from "./gradebookRows";
import type { GradeChain } from "./gradeCorrections";
import "./GradeChip.css";

const gradeAddress = (id: string) => `/app/grades?open=${encodeURIComponent(id)}`;

/** A grade that leads to its record; one that a later grade has corrected stands in brackets. */
function GradeChip({ grade, corrected = false }: { grade: GradeRecord; corrected?: boolean }) {
  const { subject, value, category, weight, description, improvesGradeId } = grade.data;
  const isCorrection = !corrected && improvesGradeId !== undefined;
  const remark = corrected ? "ocena poprawiona" : isCorrection && "poprawa oceny";
  const look = corrected ? " corrected" : isCorrection ? " correction" : "";

  return (
    <Link
      className={`grade-chip${look}`}
      to={gradeAddress(grade.id)}
      title={[subject, category, description, remark].filter(Boolean).join(" · ")}
    >
      <b translate="no">{corrected ? `[${value}]` : value}</b>
      <small translate="no">{`${subject.slice(0, 3)} · w${weight}`}</small>
    </Link>
  );
}

/** A grade with all its corrections: the last one of them is what the pupil has reached. */
export function GradeChainChips({
  chain: { grade, corrections },
}: {
  chain: GradeChain<GradeRecord>;
}) {
  if (!corrections.length) return <GradeChip grade={grade} />;
  const values = corrections.map((correction) => correction.data.value).join(", ");
  return (
    <fieldset
      className="grade-chain"
      aria-label={`Ocena ${grade.data.value} poprawiona na ${values}`}
    >
      <GradeChip grade={grade} corrected />
      {corrections.map((correction, index) => (
        <GradeChip
          key={correction.id}
          grade={correction}
          corrected={index < corrections.length - 1}
        />
      ))}
    </fieldset>
  );
}

/** A mid-year or annual grade. */
export function TermGradeChip({ grade: { id, data } }: { grade: GradeRecord }) {
  return (
    <Link className="grade-tag" to={gradeAddress(id)} title={data.description}>
      {data.subject}: {data.value}
    </Link>
  );
}
