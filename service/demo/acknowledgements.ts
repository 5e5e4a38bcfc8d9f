import { acknowledgementId, acknowledgementsIn } from "../communication/acknowledgements";
import { readersOf } from "../communication/announcementReaders";
import type { Store } from "../store/openStore";
import { isKind } from "../store/records";
import { createComposer, type DemoRecord, timestampOf } from "./composer";
import { demoFamilies } from "./families";
import { demoSchoolId, staffIdOf } from "./ids";

/**
 * Half of the readers have confirmed the announcements. The demo accounts have not, so visitors can
 * try it.
 */
export function addAcknowledgements(
  store: Store,
  now: string,
  records: readonly DemoRecord[],
): void {
  const { chance } = createComposer(now);
  const [family] = demoFamilies;
  const waiting = [staffIdOf("teacher"), family?.parent.id, family?.children[0]?.id];
  for (const record of records) {
    if (!isKind(record, "announcements") || !record.data.requireAck) continue;
    for (const { id: ownerId } of readersOf(store, record)) {
      const choice = chance(`ack:${record.id}:${ownerId}`);
      if (waiting.includes(ownerId) || choice.happens(0.45)) continue;
      const start = Date.parse(record.createdAt);
      const delay = choice.next() * Math.min(Date.parse(timestampOf(now)) - start, 36 * 3_600_000);
      acknowledgementsIn(store).addDemo(demoSchoolId, {
        id: acknowledgementId(record.id, ownerId),
        ownerId,
        createdAt: new Date(start + delay).toISOString(),
        data: { recordId: record.id },
      });
    }
  }
}
