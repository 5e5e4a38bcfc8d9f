import { leadershipRoles, specialistRoles } from "../../../src/core/school/roles";
import { NO_SAFETY_CONTACT } from "../../../src/journal/help/ownReports";
import { userIdsWithRoles } from "../../communication/noticeRecipients";
import { Refusal } from "../../http/refusal";
import type { Store } from "../../store/openStore";
import type { StoredRecord } from "../../store/records";

/** The users who receive a safety report, without the person that it is about. */
export const safetyTeam = (store: Store, report: StoredRecord<"safety">): string[] =>
  userIdsWithRoles([...leadershipRoles, ...specialistRoles], store, report).filter(
    (id) => id !== report.data.reportedId,
  );

/** Rejects a report that nobody would read, so that the pupil doesn't wait for help in vain. */
export function checkSafetyTeam(store: Store, report: StoredRecord<"safety">): void {
  if (safetyTeam(store, report).length) return;
  throw new Refusal(
    503,
    "Szkoła nie wskazała jeszcze osoby, która odbiera zgłoszenia. Porozmawiaj z zaufanym dorosłym.",
    NO_SAFETY_CONTACT,
  );
}
