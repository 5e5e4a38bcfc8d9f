import { unsentWork } from "../../core/api/unsentWork";
import type { UnsentAnswers } from "./AttemptRunner";

/** By attempt, so that a sign-in that runs out in the middle of an exam takes no answer away. */
export const unsentAnswers = unsentWork<UnsentAnswers>();
