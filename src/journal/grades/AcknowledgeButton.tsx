import { apiPath } from "../../core/api/apiPath";
import { apiSend } from "../../core/api/client";
import { Icon } from "../../core/kit/Icon";
import type { Action } from "../../core/loading/useAction";
import type { PredictedGrade } from "./predictedGrades";

interface AcknowledgeButtonProps {
  grade: PredictedGrade;
  /** Shared by all rows, so that the section shows their errors in one place. */
  action: Action;
  reload: () => Promise<void>;
}

export function AcknowledgeButton({ grade, action, reload }: AcknowledgeButtonProps) {
  const { id, version } = grade;
  const acknowledge = () =>
    action.run(() =>
      // Reload after an error too: the grade may have changed since the parent read it.
      apiSend(apiPath`/proposed-grades/${id}/acknowledge`, { version }).finally(reload),
    );

  return (
    <button type="button" className="button primary" disabled={action.busy} onClick={acknowledge}>
      <Icon name="Check" size={18} />
      Zapoznałem się / Zapoznałam się
      <span className="visually-hidden">
        {`Potwierdzam zapoznanie się z oceną przewidywaną: ${grade.subject}, ${grade.studentName}`}
      </span>
    </button>
  );
}
