/*
 * Goes through the generated records, picks the announcements that require a confirmation, and
 * stores confirmations for a seeded selection of their readers.
 */
import { acknowledgementId, acknowledgementsIn } from "../communication/acknowledgements";
import { readersOf } from "../communication/announcementReaders";
import type { Store } from "../store/openStore";
import { isKind } from "../store/records";
import { createDemoContext, type DemoRecord, timestampOf } from "./demoContext";
import { demoFamilies } from "./families";
import { demoSchoolId, staffIdOf } from "./ids";

/**
 * About half of the readers have confirmed the announcements. The demo teacher, parent and pupil
 * have not, so that visitors can try it.
 */
export function addAcknowledgements(
  store: Store,
  now: string,
  records: readonly DemoRecord[],
): void {
  const { randomFor } = createDemoContext(now);
  const [family] = demoFamilies;
  const unconfirmed = [staffIdOf("teacher"), family?.parent.id, family?.children[0]?.id];
  for (const record of records) {
    if (!isKind(record, "announcements") || !record.data.requireAck) continue;
    for (const { id: ownerId } of readersOf(store, record)) {
      // The seed names the record and the reader, so each pair has its own random sequence and
      // does not depend on the order of the readers.
      const random = randomFor(`ack:${record.id}:${ownerId}`);
      if (unconfirmed.includes(ownerId) || random.happens(0.45)) continue;
      const start = Date.parse(record.createdAt);
      // The upper limit is the age of the announcement or 36 hours, whichever is smaller. One made
      // 10 hours ago gets a limit of 10 hours, so its confirmation is not dated after `now`.
      const delay = random.next() * Math.min(Date.parse(timestampOf(now)) - start, 36 * 3_600_000);
      acknowledgementsIn(store).addDemo(demoSchoolId, {
        id: acknowledgementId(record.id, ownerId),
        ownerId,
        createdAt: new Date(start + delay).toISOString(),
        data: { recordId: record.id },
      });
    }
  }
}
