import type { GradeRecord } from "./gradebookRows";
import type { GradeChain } from "./gradeCorrections";
import type { GradeLink } from "./useGradeLink";
import "./GradeChip.css";

interface GradeChipProps {
  grade: GradeRecord;
  /** A later grade has taken its place. */
  corrected?: boolean;
  link: GradeLink;
}

function GradeChip({ grade, corrected = false, link }: GradeChipProps) {
  const { subject, value, category, weight, description, improvesGradeId } = grade.data;
  const isCorrection = !corrected && improvesGradeId !== undefined;
  const remark = corrected ? "ocena poprawiona" : isCorrection && "poprawa oceny";
  const look = corrected ? " corrected" : isCorrection ? " correction" : "";

  return (
    <a
      {...link(grade.id)}
      className={`grade-chip${look}`}
      title={[subject, category, description, remark].filter(Boolean).join(" · ")}
    >
      <b translate="no">{corrected ? `[${value}]` : value}</b>
      <small translate="no">{`${subject.slice(0, 3)} · w${weight}`}</small>
    </a>
  );
}

interface GradeChainChipsProps {
  chain: GradeChain<GradeRecord>;
  link: GradeLink;
}

/** A grade with all its corrections: the last one of them is what the pupil has reached. */
export function GradeChainChips({ chain: { grade, corrections }, link }: GradeChainChipsProps) {
  if (!corrections.length) return <GradeChip grade={grade} link={link} />;
  const values = corrections.map((correction) => correction.data.value).join(", ");
  return (
    <fieldset
      className="grade-chain"
      aria-label={`Ocena ${grade.data.value} poprawiona na ${values}`}
    >
      <GradeChip grade={grade} link={link} corrected />
      {corrections.map((correction) => (
        <GradeChip
          key={correction.id}
          grade={correction}
          link={link}
          corrected={correction !== corrections.at(-1)}
        />
      ))}
    </fieldset>
  );
}

/** A mid-year or annual grade. */
export function TermGradeChip({ grade, link }: { grade: GradeRecord; link: GradeLink }) {
  const { subject, value, description } = grade.data;
  return (
    <a {...link(grade.id)} className="grade-tag" title={description} translate="no">
      <span translate="yes">{subject}</span>: {value}
    </a>
  );
}
