import { z } from "zod";
import { uuidString } from "../../../src/core/school/fieldRules";
import { leadershipRoles } from "../../../src/core/school/roles";
import { promotionChoices } from "../../../src/journal/year/schoolYear";
import type { Call } from "../../http/call";
import { Refusal } from "../../http/refusal";
import { readClasses } from "./readClasses";
import { reasonText, versionNumber } from "./yearInput";
import { auditInfo, decisionId, decisionsIn, findYearAt } from "./yearStore";

const decisionInput = z.strictObject({
  cycleVersion: versionNumber,
  version: z.number().int().min(0),
  studentId: uuidString,
  decision: z.enum(promotionChoices),
  reason: reasonText(),
});

/**
 * Saves the decision about a pupil with a digest of the results behind it, and keeps earlier
 * decisions.
 */
export function decidePromotion(call: Call<"id">): void {
  call.allow(leadershipRoles);
  const { store, school } = call;
  const { cycleVersion, version, studentId, decision, reason } = call.read(decisionInput);
  const year = findYearAt(call, cycleVersion, "OPEN");
  const schoolClass = readClasses(call, year).find(({ roster }) =>
    roster.some(({ id }) => id === studentId),
  );
  if (!schoolClass) throw Refusal.notFound();

  const decisions = decisionsIn(store);
  const before = decisions.find(school.id, decisionId(year.id, studentId));
  if ((before?.version ?? 0) !== version) throw Refusal.stale();
  const state = {
    decision,
    ...auditInfo(call, reason),
    results: schoolClass.resultDigests.get(studentId) ?? "",
  };
  if (before) {
    const { studentId: _, earlier, ...last } = before.data;
    decisions.update(school.id, before, { studentId, ...state, earlier: [...earlier, last] });
  } else {
    const id = decisionId(year.id, studentId);
    decisions.add(school.id, year.id, { studentId, ...state, earlier: [] }, id);
  }
  call.reloadScreens();
}
