/*
 * Shows a table row for each pupil with the state of their work, their marks, the proposed grade
 * and what can be done about the real one. The last cell tests its cases in order: an existing
 * grade gives a link, even if the user may grade; otherwise the button needs permission, released
 * results and submitted work; failing that, a note appears. Nothing is saved here, as `onGrade`
 * hands the pupil to the caller.
 */
import { Link } from "react-router";
import { Icon } from "../../core/kit/Icon";
import { DataTable } from "../../core/lists/DataTable";
import type { Exam, ExamPupil } from "./exam";
import { formatExamPercent } from "./scoreRules";

interface PupilAttemptsProps {
  exam: Exam;
  pupils: readonly ExamPupil[];
  /** Whether the user may approve grades once the results are released. */
  canGrade: boolean;
  onGrade: (pupil: ExamPupil) => void;
}

export function PupilAttempts({ exam, pupils, canGrade, onGrade }: PupilAttemptsProps) {
  return (
    <section className="card exam-attempts">
      <h2>Prace uczniów</h2>
      <DataTable head={["Uczeń", "Praca", "Punkty", "Propozycja oceny", "Ocena"]}>
        {pupils.map((pupil) => {
          const { id, name, attempt, suggestion } = pupil;
          // Tests the type because 0 is a real score: 0 of 20 marks must show as "0/20", not as a
          // dash. The check also tells TypeScript that `attempt` exists where the score is
          // printed.
          const hasScore = typeof attempt?.score === "number";
          // The button has the same text in each row, so it refers to the `pupil-` id of the name
          // to tell screen reader users whom it concerns.
          return (
            <tr key={id}>
              <td translate="no">
                <b id={`pupil-${id}`}>{name}</b>
              </td>
              <td className="quiet">{attemptLabel(attempt)}</td>
              <td>{hasScore ? `${attempt.score}/${exam.maximumPoints}` : "—"}</td>
              <td title="Propozycja według skali ocen szkoły. Ocenę zatwierdza nauczyciel.">
                {suggestion ? (
                  <>
                    <b className="exam-grade" translate="no">
                      {suggestion.grade}
                    </b>
                    {` · ${formatExamPercent(suggestion.percent)}`}
                  </>
                ) : (
                  "—"
                )}
              </td>
              <td className="side">
                {attempt?.gradeId ? (
                  <Link className="exam-grade-link" to={gradeLink(attempt.gradeId)}>
                    <Icon name="Check" size={16} />
                    Wpisana do dziennika
                  </Link>
                ) : canGrade && exam.resultsReleased && attempt?.status === "SUBMITTED" ? (
                  <button
                    type="button"
                    className="button text"
                    aria-describedby={`pupil-${id}`}
                    onClick={() => onGrade(pupil)}
                  >
                    Zatwierdź ocenę
                  </button>
                ) : (
                  <span className="quiet">Po decyzji nauczyciela</span>
                )}
              </td>
            </tr>
          );
        })}
      </DataTable>
    </section>
  );
}

/**
 * Encoding keeps the id inside one parameter: "a&b" becomes "a%26b" instead of starting a second
 * one.
 */
export const gradeLink = (gradeId: string) => `/app/grades?open=${encodeURIComponent(gradeId)}`;

function attemptLabel(attempt: ExamPupil["attempt"]): string {
  if (!attempt) return "Nie rozpoczęto";
  // Any status other than submitted gets the combined label, so this column doesn't tell running
  // work from work whose time is up.
  return attempt.status === "SUBMITTED" ? "Oddano" : "W trakcie / czas upłynął";
}
