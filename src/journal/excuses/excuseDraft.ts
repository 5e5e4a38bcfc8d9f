import { cutText } from "../../core/text/cutText";

export const excuseReasonLimit = 1500;

/** A request that the assistant has prepared. The parent sends it. */
export interface ExcuseDraft {
  /** The day of the absence. */
  date: string;
  reason: string;
}

/** Reads the tab's entry `vs_excuse_draft`. Returns undefined if it is not a valid draft. */
export function readExcuseDraft(stored: string | undefined): ExcuseDraft | undefined {
  try {
    const entry: unknown = JSON.parse(stored ?? "null");
    if (typeof entry !== "object" || entry === null) return undefined;
    const { date, reason = "" } = entry as Record<string, unknown>;
    if (typeof date !== "string") return undefined;
    return { date, reason: cutText(String(reason), excuseReasonLimit) };
  } catch {
    return undefined;
  }
}
