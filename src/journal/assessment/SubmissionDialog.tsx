import { apiPath } from "../../core/api/apiPath";
import { apiSend } from "../../core/api/client";
import { CheckField } from "../../core/forms/CheckField";
import { Field } from "../../core/forms/Field";
import { FormDialog } from "../../core/forms/FormDialog";
import { FormFields } from "../../core/forms/FormFields";
import type { FormReader } from "../../core/forms/formReader";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { Modal } from "../../core/kit/Modal";
import { useWrite } from "../../core/loading/useWrite";
import {
  feedbackDraftKey,
  hasSentReview,
  isReviewed,
  type Submission,
  scoreText,
} from "./assignmentReview";
import "./SubmissionDialog.css";

interface SubmissionDialogProps {
  pupil: string;
  submission: Submission;
  /** The assignment's maximum score. */
  points: number;
  /** `hasFailed` tells whether the last write has failed. */
  onClose: (hasFailed: boolean) => void;
  onReviewed: () => void;
  onReopened: () => void;
}

// untranslated: saved in the submission's history, which users of both languages read.
const reopenReason = "Ponowne sprawdzenie pracy";

/** One pupil's submission, with the teacher's feedback, or with a form to write it. */
export function SubmissionDialog(props: SubmissionDialogProps) {
  const { pupil, submission, points, onReviewed, onReopened } = props;
  // Each dialog has its own: two pupils may get the same points and comment, but these are two
  // writes with different request IDs.
  const write = useWrite("requestIdPerContent");
  const close = () => props.onClose(write.error !== "");
  const { id, version, data } = submission;
  const title = `Praca: ${pupil}`;

  const setStatus = (status: "REVIEWED" | "ACTIVE", comment: string, score?: number) =>
    write.run(
      () => ({ status, version, comment, score }),
      (body) => apiSend(apiPath`/records/submissions/${id}/transition`, body),
    );

  if (isReviewed(submission)) {
    const reopen = async () => {
      if (await setStatus("ACTIVE", reopenReason)) onReopened();
    };
    return (
      <Modal wide title={title} onClose={() => write.busy || close()}>
        <div className="modal-body">
          <Answer text={data.answer} />
          <section className="submission-feedback">
            <h3>Informacja zwrotna</h3>
            <p className="written" translate="no">
              {data.feedback}
            </p>
            <b className="submission-score">{scoreText(submission, points)}</b>
          </section>
          <ErrorNotice error={write.error} />
        </div>
        <footer className="modal-foot">
          <button type="button" className="button" disabled={write.busy} onClick={reopen}>
            Otwórz do poprawy
          </button>
        </footer>
      </Modal>
    );
  }

  async function submit(form: FormReader) {
    const saved = await setStatus("REVIEWED", form.text("comment"), form.number("score"));
    if (saved) onReviewed();
  }

  return (
    <FormDialog
      wide
      noCancel
      title={title}
      write={write}
      onSubmit={submit}
      onClose={close}
      draftKey={feedbackDraftKey(id)}
      closesSilently
      findSaved={(body) => hasSentReview(body, submission)}
      submit={{ label: "Zapisz ocenę pracy" }}
    >
      <Answer text={data.answer} />
      <FormFields>
        <Field
          name="score"
          label={`Punkty (0–${points})`}
          type="number"
          min={0}
          max={points}
          step={0.5}
          required
        />
        <Field
          name="comment"
          label="Informacja zwrotna dla ucznia"
          rows={7}
          maxLength={3000}
          required
          placeholder="Co już się udało? Co warto poprawić? Jaki będzie następny krok?"
        />
        <CheckField label="Sprawdziłem/am pracę i zatwierdzam własną ocenę." required />
      </FormFields>
    </FormDialog>
  );
}

function Answer({ text }: { text: string }) {
  return (
    <section className="submission-answer">
      <h3>Treść ucznia</h3>
      <p className="written" translate="no">
        {text}
      </p>
    </section>
  );
}
