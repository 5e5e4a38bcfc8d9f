import { useState } from "react";
import { flushSync } from "react-dom";
import { useDropSavedInput } from "../../core/forms/useDropSavedInput";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import type { Loaded } from "../../core/loading/useLoad";
import { useWrite } from "../../core/loading/useWrite";
import { useRememberClass } from "../../core/school/lastChosen";
import { useSchool } from "../../core/school/SchoolContext";
import type { Assignment } from "../records/recordRules";
import type { SchoolRecord } from "../records/schoolRecord";
import {
  type AssignmentReview,
  feedbackDraftKey,
  hasSentReview,
  nextToReview,
  type PupilSubmission,
  pupilSubmissions,
  type ReviewFilter,
} from "./assignmentReview";
import { PupilSubmissionList, reviewButtonId } from "./PupilSubmissionList";
import { RubricPanel } from "./RubricPanel";
import { SubmissionDialog } from "./SubmissionDialog";

interface AssignmentGradingProps {
  assignment: SchoolRecord<Assignment>;
  review: Loaded<AssignmentReview>;
  filter: ReviewFilter;
  onFilter: (filter: ReviewFilter) => void;
}

/** The submissions for one assignment, the dialog to review one, and criteria proposed by AI. */
export function AssignmentGrading(props: AssignmentGradingProps) {
  const { assignment, review, filter, onFilter } = props;
  const { toast } = useSchool();
  const [openId, setOpenId] = useState<string>();
  const proposing = useWrite("requestIdPerPress");
  const rememberClass = useRememberClass();

  useDropSavedInput(review.data, ({ submissions }, draftKey, body) =>
    submissions.some((one) => draftKey === feedbackDraftKey(one.id) && hasSentReview(body, one)),
  );

  const pupils = review.data ? pupilSubmissions(review.data) : [];
  const open = pupils.find(({ id }) => id === openId);

  function close(hasFailed: boolean) {
    setOpenId(undefined);
    // The server often rejects a review because someone else has reviewed the submission meanwhile.
    if (hasFailed) void review.reload();
  }

  async function afterReview(pupil: PupilSubmission) {
    rememberClass(assignment.classId);
    flushSync(() => setOpenId(undefined));
    const next = nextToReview(pupils, pupil.id);
    if (next) document.getElementById(reviewButtonId(next))?.focus();
    await review.reload();
    toast("Informacja zwrotna i punkty zapisane.");
  }

  async function afterReopening(pupil: PupilSubmission) {
    // The user may have closed this dialog and opened another one in the meantime.
    setOpenId((id) => (id === pupil.id ? undefined : id));
    await review.reload();
    toast("Praca ponownie otwarta.");
  }

  return (
    <>
      <ErrorNotice error={proposing.error || review.error} />
      <div className="assignment-grading">
        <PupilSubmissionList
          from={review}
          pupils={pupils}
          points={assignment.data.points}
          filter={filter}
          onFilter={onFilter}
          onOpen={({ id }) => setOpenId(id)}
        />
        <RubricPanel assignment={assignment} write={proposing} />
      </div>
      {open?.submission && (
        <SubmissionDialog
          pupil={open.name}
          submission={open.submission}
          points={assignment.data.points}
          onClose={close}
          onReviewed={() => afterReview(open)}
          onReopened={() => afterReopening(open)}
        />
      )}
    </>
  );
}
