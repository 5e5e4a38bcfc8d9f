import type {
  AckSummaryRow,
  AnnouncementAckReport,
  AnnouncementAckStatus,
} from "../../src/communication/announcements/acknowledgements";
import { allRoles, leadershipRoles, teachingStaffRoles } from "../../src/core/school/roles";
import { polishOrder } from "../../src/core/text/polishOrder";
import type { ApiModule } from "../http/api";
import type { Call } from "../http/call";
import { Refusal } from "../http/refusal";
import { readRecord, readRecords } from "../journal/records/findRecords";
import type { Store } from "../store/openStore";
import { isKind, type StoredRecord } from "../store/records";
import type { User } from "../store/users";
import { readersOf } from "./announcementReaders";
import { markAcknowledged } from "./notifications";

type Announcement = StoredRecord<"announcements">;

/** One reader's confirmation. Its id consists of the announcement's and the reader's id. */
export const acknowledgementsIn = (store: Store) =>
  store.collection<{ recordId: string }>("acknowledgements");
export const acknowledgementId = (recordId: string, userId: string) => `${recordId}:${userId}`;

export function deleteAcknowledgements(store: Store, { schoolId, id }: Announcement): void {
  const entries = acknowledgementsIn(store);
  for (const entry of entries.list(schoolId)) {
    if (entry.data.recordId === id) entries.remove(schoolId, entry.id);
  }
}

export const hasConfirmed = (store: Store, { schoolId, id }: Announcement, userId: string) =>
  acknowledgementsIn(store).find(schoolId, acknowledgementId(id, userId)) !== undefined;

/** Who has confirmed an announcement, and who has not. */
export const acknowledgements: ApiModule = (api) => {
  api.get("/records/announcements/ack-summary", (call): { items: AckSummaryRow[] } => {
    call.allow(teachingStaffRoles);
    const items = readRecords(call, "announcements")
      .filter((record) => record.data.requireAck && maySeeReport(call.user, record))
      .map((record): AckSummaryRow => {
        const { title, audience, priority } = record.data;
        return {
          recordId: record.id,
          title,
          audience,
          priority,
          ...count(readersWithAckTimes(call, record)),
        };
      })
      .filter(({ acknowledged, expected }) => acknowledged < expected);
    return { items };
  });

  api.get("/records/announcements/:id/ack", (call): AnnouncementAckStatus => {
    const record = findAnnouncement(call);
    const ackedAt = ackedAtOf(call, record, call.user);
    return {
      required: record.data.requireAck,
      expected: isAsked(call, record),
      acknowledged: ackedAt !== "",
      ackedAt,
      canSeeReport: record.data.requireAck && maySeeReport(call.user, record),
    };
  });

  api.post(
    "/records/announcements/:id/ack",
    { history: false, activity: "announcements" },
    (call) => {
      const { store, school, user } = call;
      const record = findAnnouncement(call);
      if (!isAsked(call, record)) {
        throw Refusal.forbidden("To ogłoszenie nie prosi Cię o potwierdzenie.");
      }
      // Keep the first confirmation and its time.
      if (!ackedAtOf(call, record, user)) {
        const id = acknowledgementId(record.id, user.id);
        acknowledgementsIn(store).add(school.id, user.id, { recordId: record.id }, id);
        call.reloadScreens([user.id, record.ownerId]);
      }
      // Also after an earlier confirmation: the notification may be newer.
      markAcknowledged(call, record.id);
      return { ackedAt: ackedAtOf(call, record, user) };
    },
  );

  api.get("/records/announcements/:id/acks", (call): AnnouncementAckReport => {
    const record = findAnnouncement(call);
    if (!maySeeReport(call.user, record)) throw Refusal.forbidden();
    const readers = readersWithAckTimes(call, record);
    const { title, audience } = record.data;
    const byRole = allRoles.flatMap((role) => {
      const own = readers.filter((reader) => reader.role === role);
      return own.length ? [{ role, ...count(own) }] : [];
    });
    return { title, audience, ...count(readers), byRole, people: readers };
  });
};

/** The announcements that the user has not confirmed yet, newest first. */
export const unconfirmedAnnouncements = (call: Call): Announcement[] =>
  readRecords(call, "announcements").filter(
    (record) => isAsked(call, record) && !ackedAtOf(call, record, call.user),
  );

function findAnnouncement(call: Call<"id">): Announcement {
  const record = readRecord(call, call.params.id);
  if (!isKind(record, "announcements")) throw Refusal.notFound();
  return record;
}

/** Authors see who has confirmed their own announcements, school leaders see it for all. */
const maySeeReport = (user: User, { ownerId }: Announcement) =>
  ownerId === user.id || leadershipRoles.includes(user.role);

const isAsked = ({ store, user }: Call, record: Announcement) =>
  record.data.requireAck && readersOf(store, record).some(({ id }) => id === user.id);

function ackedAtOf({ store, school }: Call, record: Announcement, { id }: User): string {
  const entry = acknowledgementsIn(store).find(school.id, acknowledgementId(record.id, id));
  return entry?.createdAt ?? "";
}

/** Readers who have not confirmed yet come first, since they may need a reminder. */
function readersWithAckTimes(call: Call, record: Announcement): AnnouncementAckReport["people"] {
  return readersOf(call.store, record)
    .map((reader) => {
      const { id, name, role } = reader;
      return { id, name, role, ackedAt: ackedAtOf(call, record, reader) };
    })
    .sort(
      (a, b) => Number(a.ackedAt !== "") - Number(b.ackedAt !== "") || polishOrder(a.name, b.name),
    );
}

const count = (readers: AnnouncementAckReport["people"]) => ({
  acknowledged: readers.filter(({ ackedAt }) => ackedAt).length,
  expected: readers.length,
});
