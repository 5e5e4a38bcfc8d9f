import { cutText } from "../../core/text/cutText";

export const excuseReasonLimit = 1500;

/** A request to excuse an absence, prepared by the AI assistant. The parent sends it. */
export interface ExcuseDraft {
  /** The day of the absence. */
  date: string;
  reason: string;
}

/** Parses a stored draft. Returns undefined if there is no valid one. */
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
