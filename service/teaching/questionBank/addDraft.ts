import type { Material } from "../../../src/journal/records/recordRules";
import type { Call } from "../../http/call";
import { addRecord } from "../../journal/records/changeRecord";
import { quizQuestions, type Task } from "./testSheet";

type Draft = Omit<Material, "questions" | "aiGenerated"> & { tasks: readonly Task[] };

/** Adds a test to the user's materials as a draft, so that it is checked before pupils see it. */
export function addDraft(call: Call, classId: string, { tasks, ...texts }: Draft): string {
  const data: Material = { ...texts, questions: quizQuestions(tasks), aiGenerated: false };
  return addRecord(call, { kind: "materials", classId, data }).id;
}
