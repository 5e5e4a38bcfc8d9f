import { withDecimalSign } from "../../../core/text/formatNumber";
import type { SchoolRecord } from "../schoolRecord";
import "./SubmissionFeedback.css";

/** The teacher's comment and points on reviewed work. */
export function SubmissionFeedback({ record: { data } }: { record: SchoolRecord }) {
  if (!data.feedback) return null;
  return (
    <section className="record-feedback">
      <h3>Informacja zwrotna</h3>
      <p className="written" translate="no">
        {data.feedback}
      </p>
      <b>{`${withDecimalSign(data.score ?? "—")} pkt`}</b>
    </section>
  );
}
