import { useState } from "react";
import { ApiError } from "../../core/api/apiError";
import { apiPath } from "../../core/api/apiPath";
import { apiJson, apiSend } from "../../core/api/client";
import { Form } from "../../core/forms/Form";
import { FormError } from "../../core/forms/FormError";
import { SubmitButton } from "../../core/forms/SubmitButton";
import { Icon } from "../../core/kit/Icon";
import { useWrite } from "../../core/loading/useWrite";
import { useSchool } from "../../core/school/SchoolContext";
import { warsawToday } from "../../core/time/dates";
import { confirmLeave } from "../../core/unsaved/leaving";
import type { GradeScale } from "../exams/gradeScale";
import type { AnswerSheet, SheetDetail, SheetPupil, SheetResult } from "./answerSheet";
import { ReviewGrade } from "./ReviewGrade";
import { ReviewOpenTasks } from "./ReviewOpenTasks";
import { ReviewPhoto } from "./ReviewPhoto";
import { ReviewRows } from "./ReviewRows";
import { ReviewSummary } from "./ReviewSummary";
import {
  correctionRequest,
  gradeRequest,
  type SheetReview,
  startReview,
  summarizeReview,
} from "./sheetReview";
import "./SheetReviewPanel.css";

interface SheetReviewPanelProps {
  sheet: AnswerSheet;
  roster: readonly SheetPupil[];
  scale: GradeScale;
  canGrade: boolean;
  result: SheetResult;
  /** The photo with the recognised marks drawn on it. */
  preview?: string;
  warnings?: readonly string[];
  /** Whether the same photo was read before. */
  duplicate?: boolean;
  onUpdated: (result: SheetResult) => void;
  onGraded: () => void;
  onNext: () => void;
}

/**
 * The answers read from one sheet. The teacher corrects them and saves the grade in the gradebook.
 */
export function SheetReviewPanel(props: SheetReviewPanelProps) {
  const { sheet, roster, scale, canGrade, result, onUpdated, onGraded, onNext } = props;
  const [review, setReview] = useState(() => startReview(sheet, result, warsawToday()));
  const { b, toast } = useSchool();
  const schoolClass = b.classes.find(({ name }) => name === sheet.className);
  const write = useWrite("requestIdPerContent", { classId: schoolClass?.id });
  const summary = summarizeReview(sheet, result, review, scale);
  const isGraded = result.status === "GRADED";
  const isLocked = isGraded || write.busy;
  const isReady =
    canGrade &&
    summary.isConfirmed &&
    review.studentId !== "" &&
    summary.value !== undefined &&
    summary.unresolved === 0 &&
    summary.missing === 0;

  /** Any change makes the teacher confirm the grade again. */
  const change = (changed: Partial<SheetReview>) =>
    setReview((old) => ({ ...old, confirmed: undefined, ...changed }));

  /**
   * If the server rejects a write because of a colleague's change, load that change for the next
   * try.
   */
  async function reloadOnConflict<Result>(request: Promise<Result>): Promise<Result> {
    try {
      return await request;
    } catch (failure) {
      if (failure instanceof ApiError && failure.status === 409)
        await reloadResult().catch(() => {});
      throw failure;
    }
  }

  async function reloadResult() {
    const { results } = await apiJson<SheetDetail>(apiPath`/paper/sheets/${sheet.id}`);
    const latest = results.find(({ id }) => id === result.id);
    if (!latest) return;
    onUpdated(latest);
    // The sheet has already been graded, so discard the input.
    if (latest.status === "GRADED") setReview(startReview(sheet, latest, warsawToday()));
    else change({});
  }

  async function patchResult(request: ReturnType<typeof correctionRequest>): Promise<SheetResult> {
    const path = apiPath`/paper/results/${result.id}`;
    const saved = await apiSend<{ result: SheetResult }>(path, request, "PATCH");
    onUpdated(saved.result);
    setReview((old) => ({ ...old, choices: {} }));
    return saved.result;
  }

  async function saveCorrections() {
    const saved = await write.run(
      () => correctionRequest(sheet, result, review),
      ({ requestId: _, ...request }) => reloadOnConflict(patchResult(request)),
    );
    if (saved) toast("Poprawki zostały zapisane.");
  }

  async function saveToGradebook(grade: ReturnType<typeof gradeRequest>): Promise<void> {
    const { id, version } = await patchResult(correctionRequest(sheet, result, review));
    await apiSend(apiPath`/paper/results/${id}/grade`, { ...grade, version });
  }

  async function saveGrade() {
    const { value } = summary;
    // Pressing Enter in a field can submit the form even without the button.
    if (!isReady || !value) return;
    const saved = await write.run(
      () => gradeRequest(review, value),
      (grade) => reloadOnConflict(saveToGradebook(grade)),
    );
    if (saved) onGraded();
  }

  async function openNext(button: HTMLElement) {
    if (await confirmLeave(button.closest("form") ?? button)) onNext();
  }

  return (
    <Form write={write} draftKey={`sheet-review:${result.id}`} onlyChanges onSubmit={saveGrade}>
      <div className="modal-body sheet-review">
        <div className="review-read">
          <ReviewPhoto preview={props.preview} summary={summary} />
          <ReviewSummary
            summary={summary}
            maxPoints={result.maxPoints}
            warnings={props.warnings}
            duplicate={props.duplicate}
          />
          <ReviewRows
            rows={result.rows}
            choices={review.choices}
            disabled={isLocked}
            onChoices={(choices) => change({ choices })}
          />
        </div>
        <ReviewOpenTasks
          sheet={sheet}
          result={result}
          review={review}
          hasMissingPoints={summary.missing > 0}
          disabled={isLocked}
          onChange={change}
        />
        <ReviewGrade
          roster={roster}
          result={result}
          review={review}
          value={summary.value}
          isConfirmed={summary.isConfirmed}
          canGrade={canGrade}
          disabled={isLocked}
          onChange={change}
        />
        <FormError />
      </div>
      <footer className="modal-foot">
        {isGraded ? (
          <p className="success review-graded">
            <Icon name="CheckCheck" />
            Ocena z tej karty jest już w dzienniku.
          </p>
        ) : (
          <>
            <button
              type="button"
              className="button"
              disabled={write.busy}
              onClick={(event) => openNext(event.currentTarget)}
            >
              Następna karta
            </button>
            <button
              type="button"
              className="button"
              disabled={write.busy}
              onClick={saveCorrections}
            >
              Zapisz poprawki
            </button>
            {canGrade && <SubmitButton label="Zapisz ocenę" icon="Check" blocked={!isReady} />}
          </>
        )}
      </footer>
    </Form>
  );
}
