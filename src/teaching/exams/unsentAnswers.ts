import { unsentWork } from "../../core/api/unsentWork";
import type { UnsentAnswers } from "./AttemptRunner";

/** Unsent answers by attempt. They survive a reload and the end of the session during an exam. */
export const unsentAnswers = unsentWork<UnsentAnswers>({
  storedAs: "exam-answers",
  isUnsent: ({ isClosed }) => !isClosed,
});
