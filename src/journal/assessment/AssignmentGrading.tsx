import { useState } from "react";
import { flushSync } from "react-dom";
import { useDropSavedInput } from "../../core/forms/useDropSavedInput";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import type { Loaded } from "../../core/loading/useLoad";
import { useWrite } from "../../core/loading/useWrite";
import { useRememberClass } from "../../core/school/lastChosen";
import { useSchool } from "../../core/school/SchoolContext";
import { announce } from "../../core/school/schoolEvents";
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
  /** As the user opened it: a reload must not replace a form by the review that it is sending. */
  const [open, setOpen] = useState<PupilSubmission>();
  const proposing = useWrite("requestIdPerPress");
  const rememberClass = useRememberClass();

  useDropSavedInput(review.data, ({ submissions }, draftKey, body) =>
    submissions.some((one) => draftKey === feedbackDraftKey(one.id) && hasSentReview(body, one)),
  );

  const pupils = review.data ? pupilSubmissions(review.data) : [];

  function close(hasFailed: boolean) {
    setOpen(undefined);
    // The server often rejects a review because someone else has reviewed the submission meanwhile.
    if (hasFailed) void review.reload();
  }

  function afterReview(pupil: PupilSubmission) {
    rememberClass(assignment.classId);
    flushSync(() => setOpen(undefined));
    const next = nextToReview(pupils, pupil.id);
    if (next) document.getElementById(reviewButtonId(next))?.focus();
    // Not `review.reload`: the user may have left this page during the save, and opened it again.
    announce("vs:school");
    toast("Informacja zwrotna i punkty zapisane.");
  }

  function afterReopening() {
    setOpen(undefined);
    announce("vs:school");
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
          onOpen={setOpen}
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
          onReopened={afterReopening}
        />
      )}
    </>
  );
}
