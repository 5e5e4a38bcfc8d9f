import { errorText } from "../../core/api/apiError";
import { apiSend } from "../../core/api/client";
import { useWrite } from "../../core/loading/useWrite";
import type { WriteOptions } from "../../core/loading/WriteRunner";

export interface OperationCallbacks {
  /** Loads what the next form needs. Until then, the form stays locked. */
  onSaved?: () => Promise<void>;
  /** Called after a save. A new year comes with its ID. */
  onDone: (newYearId?: string) => void;
  /** Called after an error, when the server may have newer data than the screen. */
  onFailed: (error: string) => void;
}

/**
 * Sends every write of the school year. A repeated request with the same content has the same
 * request ID.
 */
export function useSchoolYearOperation(
  { onSaved, onDone, onFailed }: OperationCallbacks,
  options?: WriteOptions,
) {
  const write = useWrite("requestIdPerContent", options);

  async function runSchoolYearOperation(path: string, body: object, method = "POST") {
    const sent = await write.run(
      () => body,
      async (withId) => {
        const saved = await apiSend<{ id?: string }>(path, withId, method).catch(reportFailure);
        await onSaved?.();
        return saved;
      },
    );
    if (sent) onDone(path === "/school-years" ? sent.result.id : undefined);
  }

  function reportFailure(error: unknown): never {
    onFailed(errorText(error));
    throw error;
  }

  return { ...write, runSchoolYearOperation };
}
