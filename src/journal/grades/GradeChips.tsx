import type { GradeRecord } from "./gradebookRows";
import type { GradeChain } from "./gradeCorrections";
import type { GradeLink } from "./useGradeLink";
import "./GradeChips.css";

interface GradeChipProps {
  grade: GradeRecord;
  /** Whether a correction of this grade follows. */
  corrected?: boolean;
  link: GradeLink;
  uiText: UiText;
}

/** Translates the application's own words. Don't use it for text that a teacher has written. */
export type UiText = (polish: string) => string;

/**
 * Each chip is a single element with one text, since a class has hundreds of them. CSS styles its
 * first line.
 */
function GradeChip({ grade, corrected = false, link, uiText }: GradeChipProps) {
  const { subject, value, category, weight, description, improvesGradeId } = grade.data;
  const isCorrection = !corrected && improvesGradeId !== undefined;
  const subjectName = uiText(subject);
  const remark = corrected ? "ocena poprawiona" : isCorrection && "poprawa oceny";
  const correctionClass = corrected ? " corrected" : isCorrection ? " correction" : "";
  // Only grades that are words need a translation, and there are few of them.
  const shown = value.length > 2 ? uiText(value) : value;

  return (
    <a
      {...link(grade.id)}
      className={`grade-chip${correctionClass}${shown.length > 5 ? " word" : ""}`}
      title={[subjectName, uiText(category), description, remark && uiText(remark)]
        .filter(Boolean)
        .join(" · ")}
      translate="no"
    >
      {`${corrected ? `[${shown}]` : shown}\n${shortSubject(subjectName)} · w${weight}`}
    </a>
  );
}

/** "Mat", but "J.pol" and "J.ang": several subjects begin with the same word. */
function shortSubject(name: string): string {
  const last = name.split(" ").at(-1) ?? "";
  return last === name ? name.slice(0, 3) : `${name.slice(0, 1)}.${last.slice(0, 3)}`;
}

interface GradeChainChipsProps {
  chain: GradeChain<GradeRecord>;
  link: GradeLink;
  uiText: UiText;
}

/** A grade with all its corrections. All but the last one are marked as corrected. */
export function GradeChainChips({ chain, ...shared }: GradeChainChipsProps) {
  const { grade, corrections } = chain;
  if (!corrections.length) return <GradeChip grade={grade} {...shared} />;
  const values = corrections.map((correction) => correction.data.value).join(", ");
  return (
    <fieldset
      className="grade-chain"
      aria-label={`Ocena ${grade.data.value} poprawiona na ${values}`}
    >
      <GradeChip grade={grade} {...shared} corrected />
      {corrections.map((correction) => (
        <GradeChip
          key={correction.id}
          grade={correction}
          {...shared}
          corrected={correction !== corrections.at(-1)}
        />
      ))}
    </fieldset>
  );
}

interface TermGradeChipProps {
  grade: GradeRecord;
  link: GradeLink;
  uiText: UiText;
}

/** A mid-year or annual grade. */
export function TermGradeChip({ grade, link, uiText }: TermGradeChipProps) {
  const { subject, value, description } = grade.data;
  return (
    <a {...link(grade.id)} className="grade-tag" title={description} translate="no">
      {`${uiText(subject)}: ${uiText(value)}`}
    </a>
  );
}
