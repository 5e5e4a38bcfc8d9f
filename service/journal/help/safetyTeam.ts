import { leadershipRoles, specialistRoles } from "../../../src/core/school/roles";
import { NO_SAFETY_CONTACT } from "../../../src/journal/help/ownReports";
import { membersWith } from "../../audience";
import { Refusal } from "../../http/refusal";
import type { Store } from "../../store/openStore";
import type { StoredRecord } from "../../store/records";

/** Those who receive a report. Whoever is reported must not hear of it. */
export const safetyTeam = (store: Store, report: StoredRecord<"safety">): string[] =>
  membersWith([...leadershipRoles, ...specialistRoles], store, report).filter(
    (id) => id !== report.data.reportedId,
  );

/** A report that nobody would read must not look as if help were on its way. */
export function checkSafetyTeam(store: Store, report: StoredRecord<"safety">): void {
  if (safetyTeam(store, report).length) return;
  throw new Refusal(
    503,
    "Szkoła nie wskazała jeszcze osoby, która odbiera zgłoszenia. Porozmawiaj z zaufanym dorosłym.",
    NO_SAFETY_CONTACT,
  );
}
