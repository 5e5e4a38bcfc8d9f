import { useId, useState } from "react";
import { Link } from "react-router";
import { apiSend } from "../../core/api/client";
import { FormDialog } from "../../core/forms/FormDialog";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { focusUnlessElsewhere } from "../../core/kit/focusOnMount";
import { Icon } from "../../core/kit/Icon";
import { useAction } from "../../core/loading/useAction";
import { useSchool } from "../../core/school/SchoolContext";
import { ownEntry } from "../../core/text/ownEntry";
import type { Exam, ExamPupil, ExamResponse } from "./exam";
import { gradeLink } from "./PupilAttempts";
import { unsentAnswers } from "./unsentAnswers";

interface ExamResultCardProps {
  path: string;
  detail: ExamResponse;
  /** Loads the exam again, to see whether an attempt is running. */
  onStarted: () => Promise<void>;
}

/** What families see before and after the exam. */
export function ExamResultCard({ path, detail, onStarted }: ExamResultCardProps) {
  const { exam, attempt, children } = detail;
  const { user } = useSchool().b;
  const titleId = useId();
  const start = useAction();
  const [isStartRequested, setStartRequested] = useState(false);
  const canStart = user.role === "STUDENT" && exam.state === "OPEN" && !attempt;
  const isDialogOpen = isStartRequested && canStart;
  // Parents may have several children who take the exam.
  const isHandedIn = children.every((child) => child.attempt?.status === "SUBMITTED");
  const isOver = exam.resultsReleased || isHandedIn;

  async function begin() {
    const started = await start.run(() => apiSend(`${path}/start`, {}));
    // The attempt may have started although the response was lost.
    await onStarted();
    if (started) setStartRequested(false);
  }

  return (
    <>
      <section
        ref={focusUnlessElsewhere}
        className={isOver ? "card exam-result over" : "card exam-result"}
        tabIndex={-1}
        aria-labelledby={titleId}
      >
        <Icon name={exam.resultsReleased ? "Award" : "Shield"} size={36} />
        <h2 id={titleId}>{titleOf(exam, isHandedIn)}</h2>
        <ul>
          {children.map((child) => (
            <ChildResult key={child.id} child={child} exam={exam} />
          ))}
        </ul>
        {hasLateAnswers(user.id, detail) && (
          <p className="note">
            <Icon name="Clock" />
            Praca została zamknięta, zanim dotarły ostatnie odpowiedzi z tego ekranu. Punktowane są
            te, które były już zapisane.
          </p>
        )}
        {/* The exam may have ended meanwhile, which closes the dialog. */}
        {!isDialogOpen && <ErrorNotice error={start.error} />}
        {canStart && (
          <button
            type="button"
            className="button primary"
            onClick={() => {
              start.showError("");
              setStartRequested(true);
            }}
          >
            Rozpocznij sprawdzian
          </button>
        )}
        <p className="muted">
          Po rozpoczęciu czas biegnie także poza tym ekranem. Odpowiedzi są zapisywane online;
          monitoruj potwierdzenie zapisu.
        </p>
      </section>
      {isDialogOpen && (
        <FormDialog
          title="Rozpoczęcie sprawdzianu"
          write={start}
          onSubmit={begin}
          onClose={() => setStartRequested(false)}
          draftKey={`start ${path}`}
          submit={{ label: "Potwierdzam i zaczynam", busyLabel: "Rozpoczynam…", icon: "Play" }}
          brief
          noCancel
        >
          <p>
            {`Masz maksymalnie ${exam.duration} minut, do końca okna dostępności. Licznik jest ustalany przez serwer. Sprawdź połączenie z internetem.`}
          </p>
        </FormDialog>
      )}
    </>
  );
}

function titleOf(exam: Exam, isHandedIn: boolean): string {
  if (exam.status === "CANCELLED") return "Sprawdzian został odwołany";
  if (exam.resultsReleased) return "Wyniki udostępnione przez nauczyciela";
  return isHandedIn ? "Praca oddana" : "Przygotuj się do sprawdzianu";
}

/** Whether this device has answers that the closed attempt lacks. */
function hasLateAnswers(userId: string, { attempt, answers }: ExamResponse): boolean {
  const unsent =
    attempt?.status === "SUBMITTED" ? unsentAnswers.read(userId, attempt.id) : undefined;
  // Without changes here, any difference comes from newer answers that another tab has saved.
  if (!unsent?.isChanged || !answers) return false;
  return Object.entries(unsent.answers).some(([id, option]) => ownEntry(answers, id) !== option);
}

function ChildResult({ child, exam }: { child: ExamPupil; exam: Exam }) {
  const { name, attempt } = child;
  return (
    <li>
      <b translate="no">{name}</b>
      {" · "}
      {!attempt
        ? "Brak oddanej pracy"
        : exam.resultsReleased
          ? `${attempt.score}/${exam.maximumPoints} pkt (część wyboru)`
          : "Wynik zostanie pokazany po decyzji nauczyciela."}
      {attempt?.gradeId && (
        <>
          {" · "}
          <Link to={gradeLink(attempt.gradeId)}>Zobacz ocenę</Link>
        </>
      )}
    </li>
  );
}
