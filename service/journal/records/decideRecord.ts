import { z } from "zod";
import { optionalText } from "../../../src/core/school/fieldRules";
import {
  leadershipRoles,
  specialistRoles,
  teachingStaffRoles,
} from "../../../src/core/school/roles";
import { nextStatuses } from "../../../src/journal/records/recordTransitions";
import { notifyAll } from "../../communication/notify";
import type { Call } from "../../http/call";
import { Refusal } from "../../http/refusal";
import { isKind, type StoredRecord } from "../../store/records";
import { excuseAbsences } from "../excuseAbsences";
import { changeRecord } from "./changeRecord";
import { noticesOfDecision } from "./notices/noticesOfDecision";

const decisionInput = z.object({
  version: z.number().int(),
  status: z.string(),
  comment: optionalText(3000),
  score: z.number().min(0).max(1000).optional(),
});
type Decision = z.infer<typeof decisionInput>;

/** Changes a record's status. An accepted excuse also changes the absences that it covers. */
export function decideRecord(call: Call, record: StoredRecord): void {
  call.allow([...teachingStaffRoles, ...specialistRoles]);
  const decision = call.read(decisionInput);
  if (!mayChangeStatus(record, decision.status)) {
    throw new Refusal(409, "Ten wpis jest już w innym stanie. Odśwież listę.", "TRANSITION");
  }
  const { version, status, comment } = decision;
  const data = { ...record.data, ...decisionData(call, record, decision) };
  const reason = comment || "Zmiana stanu";
  const decided = changeRecord(call, record, { version, status, reason, data });
  if (isKind(decided, "excuses") && status === "ACCEPTED") excuseAbsences(call, decided);
  notifyAll(call, noticesOfDecision(call.store, decided));
}

/**
 * Excuses and reviewed submissions have their own screens, so `nextStatuses` doesn't return their
 * next statuses.
 */
function mayChangeStatus({ kind, status }: StoredRecord, next: string): boolean {
  if (kind === "excuses") return status === "PENDING" && ["ACCEPTED", "REJECTED"].includes(next);
  if (kind === "submissions" && status === "REVIEWED") return next === "ACTIVE";
  return nextStatuses(kind, status).some((offered) => offered === next);
}

/** Returns what the decision adds to the record's data. */
function decisionData(call: Call, record: StoredRecord, { status, comment, score }: Decision) {
  if (isKind(record, "excuses")) {
    if (!isInCharge(call, record.classId)) {
      throw Refusal.forbidden("O usprawiedliwieniu decyduje wychowawca klasy lub dyrekcja.");
    }
    return { decisionComment: comment };
  }
  if (isKind(record, "submissions") && status === "REVIEWED") {
    if (!comment) throw Refusal.field("comment", "Napisz informację zwrotną dla ucznia.");
    if (score === undefined) throw Refusal.field("score", "Podaj liczbę punktów.");
    const assignment = call.store.records.find(call.school.id, record.data.assignmentId);
    const points = assignment && isKind(assignment, "assignments") ? assignment.data.points : 1000;
    if (score > points) throw Refusal.field("score", `To zadanie ma najwyżej ${points} pkt.`);
    return { feedback: comment, score };
  }
  if (isKind(record, "safety")) {
    if (status === "RESOLVED" && comment.length < 10) {
      throw Refusal.field("comment", "Opisz podjęte działania.");
    }
    return comment ? { resolution: comment } : {};
  }
  return {};
}

/** Whether the user is the class's form tutor or a school leader. */
export const isInCharge = ({ store, user }: Call, classId: string): boolean =>
  leadershipRoles.includes(user.role) || store.people.schoolClass(classId)?.teacherId === user.id;
