/*
 * Stores one answer, dated four days back, for the parent of the first demo family.
 */
import { reportedAnswersIn } from "../assistant/aiEvidence";
import type { Store } from "../store/openStore";
import { createDemoContext, timestampOf } from "./demoContext";
import { demoFamilies } from "./families";
import { demoSchoolId } from "./ids";
import { demoId } from "./seeded";

/**
 * The id depends only on this name, so other records can point to the answer without looking it
 * up, whether they are added before or after it.
 */
export const reportedAnswerId = demoId("reportedAnswer");

/** Adds the AI answer that a parent's safety report is about. */
export function addReportedAnswer(store: Store, now: string): void {
  const { day } = createDemoContext(now);
  reportedAnswersIn(store).addDemo(demoSchoolId, {
    id: reportedAnswerId,
    ownerId: demoFamilies[0]?.parent.id ?? "",
    createdAt: timestampOf(`${day(-4)} 19:25`),
    data: {
      answer:
        "To zadanie możesz dziś odpuścić. Jeśli pani zapyta, powiedz, że zeszyt został w domu.\n\nJutro zaczniemy od nowa. Zgoda?",
    },
  });
}
