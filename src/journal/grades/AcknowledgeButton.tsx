import { useState } from "react";
import { errorText } from "../../core/api/apiError";
import { apiPath } from "../../core/api/apiPath";
import { apiSend } from "../../core/api/client";
import { Icon } from "../../core/kit/Icon";
import type { ProposedGrade } from "./predictedGrades";

interface AcknowledgeButtonProps {
  grade: ProposedGrade;
  onError: (error: string) => void;
  refresh: () => Promise<void>;
}

export function AcknowledgeButton({ grade, onError, refresh }: AcknowledgeButtonProps) {
  const [busy, setBusy] = useState(false);

  async function acknowledge() {
    setBusy(true);
    onError("");
    try {
      const { id, version } = grade;
      await apiSend(apiPath`/proposed-grades/${id}/acknowledge`, { version });
    } catch (failure) {
      onError(errorText(failure));
    }
    // Also after a refusal: the grade may have changed since the parent read it.
    await refresh();
    setBusy(false);
  }

  return (
    <button type="button" className="button primary" disabled={busy} onClick={acknowledge}>
      <Icon name="Check" size={18} />
      Zapoznałem się / Zapoznałam się
      <span className="visually-hidden">
        {`Potwierdzam zapoznanie się z oceną przewidywaną: ${grade.subject}, ${grade.studentName}`}
      </span>
    </button>
  );
}
