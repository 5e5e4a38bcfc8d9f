import { demoSchoolId } from "../demo/ids";
import { publicationsIn, statementsIn } from "../journal/classification/statementStore";
import { resultsDigest } from "../journal/year/readClasses";
import { decisionId, decisionsIn, yearsIn } from "../journal/year/yearStore";
import type { Store } from "../store/openStore";
import { publishAnnualResults } from "./publishAnnualResults";

/**
 * Makes the current school year ready to be closed, except that one class has no chosen statement,
 * and one pupil no decision.
 */
export function completeYear(store: Store, unfinished: { classId: string; pupilId: string }): void {
  publishAnnualResults(store);
  const current = store.people.school(demoSchoolId)?.settings.year;
  const year = yearsIn(store)
    .list(demoSchoolId)
    .find(({ data }) => data.year === current);
  if (!year) throw new Error("The demo school has no current year.");

  const statements: Record<string, string> = {};
  for (const { id, data } of statementsIn(store).list(demoSchoolId)) {
    // In summer, the demo school also has unfinished annual statements.
    if (data.type !== "ANNUAL" || data.year !== current || data.status !== "PUBLISHED") continue;
    if (data.classId !== unfinished.classId) statements[data.classId] = id;
    for (const pupil of publicationsIn(store).list(demoSchoolId, id)[0]?.data.students ?? []) {
      if (pupil.id === unfinished.pupilId) continue;
      const decision = {
        studentId: pupil.id,
        decision: "PROMOTED",
        reason: "Uchwała rady pedagogicznej",
        results: resultsDigest(pupil),
        earlier: [],
        at: new Date().toISOString(),
        actor: "Halina Klonowicz",
      } as const;
      decisionsIn(store).add(demoSchoolId, year.id, decision, decisionId(year.id, pupil.id));
    }
  }
  yearsIn(store).update(demoSchoolId, year, { ...year.data, statements });
}
