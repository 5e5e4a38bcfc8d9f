import { unsentWork } from "../../core/api/unsentWork";
import type { UnsentAnswers } from "./AttemptRunner";

/**
 * By attempt, so that neither a sign-in that runs out in the middle of an exam nor a reload takes an
 * answer away.
 */
export const unsentAnswers = unsentWork<UnsentAnswers>({ storedAs: "exam-answers" });
