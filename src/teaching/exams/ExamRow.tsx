import { useId } from "react";
import { Icon } from "../../core/kit/Icon";
import { ProgressBar } from "../../core/kit/ProgressBar";
import { useSchool } from "../../core/school/SchoolContext";
import { useUiWords } from "../../core/translation/useUiWord";
import { ExamStateBadge } from "./ExamStateBadge";
import { type ExamSummary, examGradeCategory, formatExamDateTime } from "./exam";
import type { ExamView } from "./examViews";

interface ExamRowProps {
  exam: ExamSummary;
  view: ExamView;
  onOpen: () => void;
}

const openLabels: Record<ExamView, string> = {
  teacher: "Otwórz pracownię",
  parent: "Zobacz podsumowanie",
  pupil: "Otwórz sprawdzian",
};

/** Elsewhere "pracownia" is the lesson workshop, which has another name in English. */
const meanings = { "Otwórz pracownię": "Otwórz sprawdzian" };

export function ExamRow({ exam, view, onOpen }: ExamRowProps) {
  const { state, title, subject, classId, opensAt, closesAt } = exam;
  const schoolClass = useSchool().b.classes.find(({ id }) => id === classId);
  const isOpen = state === "OPEN";
  const titleId = useId();
  const uiWord = useUiWords(meanings);
  return (
    <article className={`exam-row ${state.toLowerCase()}`}>
      <ExamStateBadge state={state} />
      <div className="exam-name">
        <h2 id={titleId} translate="no">
          {title}
        </h2>
        <span>
          {subject}
          {schoolClass && <span translate="no">{` · ${schoolClass.name}`}</span>}
        </span>
      </div>
      <p className="exam-when">{`${formatExamDateTime(opensAt)} — ${formatExamDateTime(closesAt)}`}</p>
      <ul className="exam-tags">
        <li>{`${exam.duration} min od rozpoczęcia`}</li>
        <li>{`${exam.questionCount} pytań wyboru`}</li>
        <li>{`${exam.maximumPoints} pkt`}</li>
        <li>{examGradeCategory(exam.category)}</li>
      </ul>
      {view === "teacher" ? <SubmittedCount exam={exam} /> : <ChildAttempts exam={exam} />}
      <button
        type="button"
        className={isOpen ? "button primary" : "button text"}
        aria-describedby={titleId}
        onClick={onOpen}
      >
        {uiWord(openLabels[view])}
        {!isOpen && <Icon name="ArrowRight" size={18} />}
      </button>
    </article>
  );
}

function SubmittedCount({ exam }: { exam: ExamSummary }) {
  const { submittedCount = 0, rosterCount = 0, state } = exam;
  return (
    <div className="exam-done">
      <p>
        <b>{`${submittedCount}/${rosterCount}`}</b> prac oddanych
      </p>
      {state === "OPEN" && <ProgressBar value={submittedCount} max={rosterCount} />}
    </div>
  );
}

/** The attempts of a parent's children, or the attempt of the pupil who is signed in. */
function ChildAttempts({ exam }: { exam: ExamSummary }) {
  return (
    <ul className="exam-done">
      {exam.children?.map(({ id, name, attempt }) => (
        <li key={id}>
          <b translate="no">{name}</b> <span>{attemptText(exam, attempt)}</span>
        </li>
      ))}
    </ul>
  );
}

type Attempt = NonNullable<ExamSummary["children"]>[number]["attempt"];

function attemptText({ resultsReleased, maximumPoints }: ExamSummary, attempt: Attempt): string {
  if (!attempt) return "Jeszcze nierozpoczęty";
  if (attempt.status === "RUNNING") return "Rozpoczęty";
  return resultsReleased
    ? `${attempt.score}/${maximumPoints} pkt`
    : "Oddano · wynik czeka na nauczyciela";
}
