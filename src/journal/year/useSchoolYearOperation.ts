import { errorText } from "../../core/api/apiError";
import { apiSend } from "../../core/api/client";
import { useWrite } from "../../core/loading/useWrite";

export interface OperationOutcome {
  /** The school has it; a year that is new comes with its id. */
  onDone: (newYearId?: string) => void;
  /** The school may know more than the screen. */
  onFailed: (why: string) => void;
}

/** Every write of the school year: the same content sent again is the same operation. */
export function useSchoolYearOperation({ onDone, onFailed }: OperationOutcome) {
  const write = useWrite("content");

  async function runSchoolYearOperation(path: string, body: object, method = "POST") {
    const sent = await write.run(
      () => body,
      (withId) => apiSend<{ id?: string }>(path, withId, method).catch(tell),
    );
    if (sent) onDone(path === "/school-years" ? sent.answer.id : undefined);
  }

  function tell(error: unknown): never {
    onFailed(errorText(error));
    throw error;
  }

  return { ...write, runSchoolYearOperation };
}
