import { tabStorage } from "../../../core/api/tabStorage";
import { uuid } from "../../../core/text/uuid";
import type { StartedRecord } from "../recordDefaults";
import type { SchoolRecord } from "../schoolRecord";

/** Stores the assignment that the pupil hands in: the page of submissions then opens the form. */
export function storeStartedSubmission({ id, classId }: SchoolRecord, userId: string) {
  tabStorage.write("vs_assignment", JSON.stringify({ id, classId, userId }));
}

export const startedSubmission = {
  read(userId: string): StartedRecord | undefined {
    try {
      const entry: unknown = JSON.parse(tabStorage.read("vs_assignment") ?? "null");
      if (typeof entry !== "object" || entry === null) return undefined;
      const { id, classId, userId: owner } = entry as Record<string, unknown>;
      if (owner !== userId || typeof id !== "string" || typeof classId !== "string")
        return undefined;
      if (!uuid.test(id) || !uuid.test(classId)) return undefined;
      return { id, initial: { classId, data: { assignmentId: id } }, focus: "answer" };
    } catch {
      return undefined;
    }
  },
  forget: () => tabStorage.remove("vs_assignment"),
};
