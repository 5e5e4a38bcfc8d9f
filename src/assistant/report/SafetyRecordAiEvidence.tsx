/*
 * Shows a note in a safety record with a button that fetches the reported AI answer only on
 * request. `show` asks the server for the evidence of `recordId` through `run`, whose `busy` flag
 * disables the button and whose `error` appears below the note.
 */
import { useState } from "react";
import { apiPath } from "../../core/api/apiPath";
import { apiJson } from "../../core/api/client";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { Icon } from "../../core/kit/Icon";
import { useAction } from "../../core/loading/useAction";
import type { AiEvidence } from "./answerReport";

/** The reported AI answer, which the safety team can open when needed. */
export function SafetyRecordAiEvidence({ recordId }: { recordId: string }) {
  const { run, busy, error } = useAction();
  // Undefined means not read yet. Once a read succeeds, the text takes the button's place.
  const [answer, setAnswer] = useState<string>();

  async function show() {
    const path = apiPath`/records/safety/${recordId}/ai-evidence`;
    const read = await run(() => apiJson<AiEvidence>(path));
    // Without a result the state stays undefined, so the button remains for another try.
    if (read) setAnswer(read.result.answer);
  }

  return (
    <>
      <div className="note info">
        <Icon name="Bot" />
        <div>
          <b>Odpowiedź AI załączona do zgłoszenia</b>
          {answer === undefined ? (
            <button type="button" className="button text" disabled={busy} onClick={show}>
              Pokaż zgłoszoną odpowiedź
            </button>
          ) : (
            <p className="written" translate="no">
              {answer}
            </p>
          )}
        </div>
      </div>
      <ErrorNotice error={error} />
    </>
  );
}
