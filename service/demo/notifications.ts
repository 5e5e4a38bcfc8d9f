import { addDays } from "../../src/core/time/dates";
import { acknowledgementId, acknowledgementsIn } from "../communication/acknowledgements";
import { notificationsIn } from "../communication/notifications";
import type { AddressedNotice } from "../communication/notify";
import { noticesOfDecision } from "../journal/records/notices/noticesOfDecision";
import { noticesOfNewRecord } from "../journal/records/notices/noticesOfNewRecord";
import type { Store } from "../store/openStore";
import type { AnyRecord, StoredRecord } from "../store/records";
import { createDemoContext, type DemoRecord, timestampOf } from "./demoContext";
import { demoSchoolId } from "./ids";
import { demoId } from "./seeded";

const HOUR = 3_600_000;
const undecided = ["ACTIVE", "DRAFT", "OPEN", "PENDING"];

/**
 * Adds the notifications about the records of the last days, by the same rules as for real changes.
 */
export function addNotifications(store: Store, now: string, records: readonly DemoRecord[]): void {
  const { today, day, randomFor } = createDemoContext(now);
  // Include the last seven days, and always last week's Friday, when the school plans its week.
  const [first] = [day(-3), addDays(today, -7)].sort();
  const since = timestampOf(`${first} 00:00`);
  const nowInMs = Date.parse(timestampOf(now));
  const notified = new Set<string>();

  for (const written of records) {
    if (written.createdAt < since) continue;
    // Users may have changed or deleted the record since.
    const record = store.records.find(demoSchoolId, written.id);
    if (!record || record.archived || record.createdAt < since) continue;
    const writtenAt = Date.parse(record.createdAt);
    const notices = notified.has(notificationKey(record)) ? [] : noticesOfNewRecord(store, record);
    notified.add(notificationKey(record));
    for (const { to, ...notice } of notices) {
      send(record, writtenAt, { to: to.filter((id) => id !== record.ownerId), ...notice });
    }
    if (undecided.includes(record.status)) continue;
    // Decisions are made a few hours later.
    const decidedAt = Math.min(writtenAt + 5 * HOUR, nowInMs);
    for (const notice of noticesOfDecision(store, record)) send(record, decidedAt, notice);
  }

  function send({ id: recordId }: AnyRecord, sentAt: number, addressed: AddressedNotice): void {
    const { to, reminder: _, ack, ...notice } = addressed;
    const createdAt = new Date(sentAt).toISOString();
    for (const ownerId of to) {
      const id = demoId(`notification:${recordId}:${notice.title}:${ownerId}`);
      const confirmation =
        ack && acknowledgementsIn(store).find(demoSchoolId, acknowledgementId(recordId, ownerId));
      const hours = (nowInMs - sentAt) / HOUR;
      const isRead = randomFor(id).happens(hours > 72 ? 0.97 : hours > 24 ? 0.8 : 0.4);
      const readAt = isRead && !ack ? new Date(sentAt + (nowInMs - sentAt) / 3).toISOString() : "";
      notificationsIn(store).addDemo(demoSchoolId, {
        id,
        ownerId,
        createdAt,
        data: {
          priority: "",
          ...notice,
          ...(ack && { ack: { ...ack, acknowledged: confirmation !== undefined } }),
          id,
          createdAt,
          readAt: confirmation?.createdAt ?? readAt,
          archivedAt: "",
        },
      });
    }
  }
}

/**
 * A day's absence, or a class's work on an assignment, causes only one notification for all its
 * records.
 */
function notificationKey({ id, studentId, data }: StoredRecord): string {
  if ("lessonId" in data && "status" in data) return `${studentId}:${data.day}:${data.status}`;
  return "assignmentId" in data ? `work:${data.assignmentId}` : id;
}
