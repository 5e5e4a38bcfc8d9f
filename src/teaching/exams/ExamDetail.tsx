import { useState } from "react";
import { apiPath } from "../../core/api/apiPath";
import { apiJson } from "../../core/api/client";
import { useDropSavedInput } from "../../core/forms/useDropSavedInput";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { Icon } from "../../core/kit/Icon";
import { LoadedPart } from "../../core/lists/LoadedPart";
import { useLoad } from "../../core/loading/useLoad";
import { teachingStaffRoles } from "../../core/school/roles";
import { useSchool } from "../../core/school/SchoolContext";
import { ExamDecisions } from "./ExamDecisions";
import { ExamGradeDialog, examGradeDraftKey } from "./ExamGradeDialog";
import { ExamHead } from "./ExamHead";
import { ExamQuestionList } from "./ExamQuestionList";
import { ExamResultCard } from "./ExamResultCard";
import { ExamRunner } from "./ExamRunner";
import type { ExamPupil, ExamResponse } from "./exam";
import { PupilAttempts } from "./PupilAttempts";
import { ServerClock } from "./ServerClock";
import { unsentAnswers } from "./unsentAnswers";
import "./ExamDetail.css";

/** The response, with a clock that starts at the moment when it arrived. */
export type LoadedExam = ExamResponse & { clock: ServerClock };

async function readExam(path: string, signal?: AbortSignal): Promise<LoadedExam> {
  const read = (options?: RequestInit) => apiJson<ExamResponse>(path, options);
  const response = await read({ signal });
  const clock = new ServerClock(response.serverNow, async () => (await read()).serverNow);
  return { ...response, clock };
}

interface ExamDetailProps {
  id: string;
  onBack: () => void;
}

/**
 * One exam: the teacher's view of it, the sheet of a pupil whose time is running, or the card that
 * families see before and after.
 */
export function ExamDetail({ id, onBack }: ExamDetailProps) {
  const { b, toast } = useSchool();
  const path = apiPath`/exams/${id}`;
  const detail = useLoad<LoadedExam>(path, {
    read: (signal) => readExam(path, signal),
    // The pupil may have saved answers in another tab meanwhile.
    on: ["vs:school", "visible"],
    onFailure: "keep",
  });
  const [reloads, setReloads] = useState(0);
  const [pupilToGrade, setPupilToGrade] = useState<ExamPupil>();
  const { data } = detail;
  useDropSavedInput(data?.children, (pupils, draftKey) =>
    pupils.some((pupil) => pupil.attempt?.gradeId && draftKey === examGradeDraftKey(id, pupil.id)),
  );

  if (!data) {
    return (
      <div className="exam">
        <BackButton label="Wróć do listy" onBack={onBack} />
        <LoadedPart from={detail}>{() => null}</LoadedPart>
      </div>
    );
  }

  const { exam, attempt, canManage, children, questions, gradeScale } = data;
  const isTeacher = teachingStaffRoles.includes(b.user.role);
  const isWriting =
    b.user.role === "STUDENT" && attempt?.status === "RUNNING" && exam.status === "SCHEDULED";

  /** Replaces the answers on the screen with those saved on the server. */
  async function loadSavedAnswers(attemptId: string) {
    const saved = await readExam(path);
    unsentAnswers.drop(b.user.id, attemptId);
    detail.change(() => saved);
    setReloads((count) => count + 1);
  }

  return (
    <div className={isTeacher ? "exam" : "exam narrow"}>
      <BackButton label="Wszystkie sprawdziany" onBack={onBack} />
      <ExamHead exam={exam} />
      <ErrorNotice error={detail.error} />
      {canManage && <ExamDecisions id={id} exam={exam} onDecided={detail.reload} />}
      {isTeacher && (
        <div className="exam-columns">
          <PupilAttempts
            exam={exam}
            pupils={children}
            canGrade={canManage}
            onGrade={setPupilToGrade}
          />
          <ExamQuestionList questions={questions} pupils={children} />
        </div>
      )}
      {isWriting ? (
        <ExamRunner
          key={`${attempt.id} ${reloads}`}
          path={path}
          exam={{ ...data, attempt }}
          onFinished={detail.reload}
          onReset={() => loadSavedAnswers(attempt.id)}
        />
      ) : (
        !isTeacher && <ExamResultCard path={path} detail={data} onStarted={detail.reload} />
      )}
      {exam.sourceAttribution && (
        <details className="card exam-sources">
          <summary>Autorzy i źródła materiału</summary>
          <p className="written" translate="no">
            {exam.sourceAttribution}
          </p>
        </details>
      )}
      {pupilToGrade && (
        <ExamGradeDialog
          id={id}
          exam={exam}
          pupil={pupilToGrade}
          gradeScale={gradeScale}
          onClose={() => setPupilToGrade(undefined)}
          onSaved={() => {
            setPupilToGrade(undefined);
            void detail.reload();
            toast("Ocena zatwierdzona i zapisana w dzienniku.");
          }}
        />
      )}
    </div>
  );
}

const BackButton = ({ label, onBack }: { label: string; onBack: () => void }) => (
  <button type="button" className="button text exam-back" onClick={onBack}>
    <Icon name="ArrowLeft" size={18} />
    {label}
  </button>
);
