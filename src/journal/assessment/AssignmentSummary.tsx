import type { Assignment } from "../records/recordRules";
import { type AssignmentReview, reviewFigures } from "./assignmentReview";

interface AssignmentSummaryProps {
  assignment: Assignment;
  /** Undefined while it loads. */
  review?: AssignmentReview;
}

export function AssignmentSummary({ assignment, review }: AssignmentSummaryProps) {
  const { instructions, due, points } = assignment;
  const figures = review && reviewFigures(review);
  return (
    <>
      <ul className="assignment-figures">
        <li>
          <b>{figures?.handedIn ?? "—"}</b> oddanych
        </li>
        <li>
          <b>{figures?.reviewed ?? "—"}</b> sprawdzonych
        </li>
        <li>
          <b>{figures?.missing ?? "—"}</b> oczekujących
        </li>
        <li>
          <b>{points}</b> maks. pkt
        </li>
      </ul>
      <details className="assignment-instructions">
        <summary>{`Polecenie i termin · ${due}`}</summary>
        <p className="written" translate="no">
          {instructions}
        </p>
      </details>
    </>
  );
}
