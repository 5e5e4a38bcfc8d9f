import { z } from "zod";
import { requiredText } from "../../../src/core/school/fieldRules";
import { isFamily, specialistRoles, teachingStaffRoles } from "../../../src/core/school/roles";
import { warsawDateTime, warsawToday } from "../../../src/core/time/dates";
import { type RecordKindKey, recordKinds } from "../../../src/journal/records/recordKinds";
import type { RecordRevision, SchoolRecord } from "../../../src/journal/records/schoolRecord";
import { copyReportedAnswer } from "../../assistant/aiEvidence";
import { updateAnnouncementNotices } from "../../communication/announcementNotices";
import { reportedMessage } from "../../communication/messageReports";
import { notifyAll } from "../../communication/notify";
import { kindHistory } from "../../history";
import type { ApiModule } from "../../http/api";
import type { Call } from "../../http/call";
import { Refusal } from "../../http/refusal";
import { isKind, type StoredRecord } from "../../store/records";
import { excuseNewAbsence } from "../excuseAbsences";
import { checkSafetyTeam } from "../help/safetyTeam";
import { checkSubstitution } from "../planner/checkSubstitution";
import { addRecord, changeRecord } from "./changeRecord";
import { checkClassAndPupil, checkLinks, checkRecordData } from "./checkRecord";
import { decideRecord, isInCharge } from "./decideRecord";
import { type ArchiveOption, kindOf, readRecord, readRecords, showRecord } from "./findRecords";
import { noticesOfChange } from "./notices/noticesOfChange";
import { noticesOfNewRecord } from "./notices/noticesOfNewRecord";
import { mayChange, visibleData } from "./recordRights";
import { upcomingFirst } from "./upcomingFirst";

const version = z.number().int();
const changeInput = z.object({ version, reason: requiredText(500), data: z.unknown() });
const archiveInput = z.object({ version, reason: requiredText(500) });

/** Endpoints for all record kinds: lists, changes, decisions and histories. */
export const recordRoutes: ApiModule = (api) => {
  api.get("/records/:kind", (call): { items: SchoolRecord[] } => {
    const kind = kindOf(call.params.kind);
    call.allow(recordKinds[kind].read);
    return { items: listRecords(call, kind).map((record) => showRecord(call, record)) };
  });

  api.post(
    "/records/:kind",
    { activity: ":kind", history: kindHistory("dodano") },
    (call): SchoolRecord => {
      const kind = kindOf(call.params.kind);
      call.allow(recordKinds[kind].write);
      const classAndPupil = checkClassAndPupil(call, kind);
      const data = {
        ...checkRecordData(kind, call.body.data),
        ...(kind === "safety" && { ...reportedMessage(call), ...copyReportedAnswer(call) }),
      };
      checkLinks(call, { ...classAndPupil, data });
      // Only substitutions have `cancelled`.
      if ("cancelled" in data) checkSubstitution(call, data);
      const record = addRecord(call, { kind, data, ...classAndPupil });
      // If this rejects the report, the server also undoes adding it.
      if (isKind(record, "safety")) checkSafetyTeam(call.store, record);
      notifyAll(call, noticesOfNewRecord(call.store, record));
      return showRecord(call, excuseNewAbsence(call, record));
    },
  );

  api.patch(
    "/records/:kind/:id",
    { activity: ":kind", history: kindHistory("zmieniono") },
    (call) => {
      const record = findRecord(call);
      checkMayEdit(call, record);
      const change = call.read(changeInput);
      const data = checkRecordData(record.kind, change.data, record);
      checkLinks(call, { ...record, data }, record);
      if ("cancelled" in data && isKind(record, "substitutions")) {
        checkSubstitution(call, data, record.data);
      }
      const changed = changeRecord(call, record, { ...change, data });
      const stored = excuseNewAbsence(call, changed, record);
      notifyOfChange(call, stored, record);
    },
  );

  api.post(
    "/records/:kind/:id/transition",
    { activity: ":kind", history: kindHistory("zmieniono status") },
    (call) => decideRecord(call, findRecord(call)),
  );

  api.delete(
    "/records/:kind/:id",
    { activity: ":kind", history: kindHistory("usunięto") },
    (call) => {
      const record = findRecord(call);
      const mayArchive = mayChange(call.user, record) && !isFamily(call.user.role);
      if (!mayArchive || recordKinds[record.kind].neverArchived) throw Refusal.forbidden();
      const change = call.read(archiveInput);
      const archived = changeRecord(call, record, { ...change, archived: true });
      notifyOfChange(call, archived, record);
    },
  );

  api.get("/records/:kind/:id/history", (call): { items: RecordRevision[] } => {
    call.allow([...teachingStaffRoles, ...specialistRoles]);
    const { id, kind } = findRecord(call, { includeArchived: true });
    const items = call.store.records.history(id).map(
      ({ version, actor, createdAt, status, reason, data }): RecordRevision => ({
        version,
        actor,
        created_at: schoolTime(createdAt),
        snapshot: {
          status,
          data: { ...visibleData(call.user, kind, data) },
          ...(reason && { reason }),
        },
      }),
    );
    return { items };
  });
};

/** Newest first, except for kinds that users look up by date or by what they have to decide. */
function listRecords(call: Call, kind: RecordKindKey): StoredRecord[] {
  if (kind === "excuses") return readRecords(call, kind).sort(undecidedFirst(call));
  if (kind === "assignments") return sortByTime(readRecords(call, kind), ({ data }) => data.due);
  if (kind !== "events" && kind !== "lessons" && kind !== "duties") return readRecords(call, kind);
  return sortByTime(readRecords(call, kind), ({ data }) => `${data.day} ${data.start}`);
}

const sortByTime = <Kind extends RecordKindKey>(
  records: StoredRecord<Kind>[],
  timeOf: (record: StoredRecord<Kind>) => string,
) => records.sort(upcomingFirst(warsawToday(), timeOf));

/** First the excuses that the user has to decide, then other undecided ones, then the rest. */
function undecidedFirst(call: Call) {
  const need = ({ status, classId }: StoredRecord) =>
    status === "PENDING" ? 1 + Number(isInCharge(call, classId)) : 0;
  return (one: StoredRecord, other: StoredRecord) => need(other) - need(one);
}

function notifyOfChange(call: Call, record: StoredRecord, before: StoredRecord): void {
  if (isKind(record, "announcements") && isKind(before, "announcements")) {
    updateAnnouncementNotices(call, record, before);
  }
  notifyAll(call, noticesOfChange(call.store, record, before));
}

function findRecord(call: Call<"kind" | "id">, options?: ArchiveOption): StoredRecord {
  const record = readRecord(call, call.params.id, options);
  if (record.kind !== call.params.kind) throw Refusal.notFound();
  return record;
}

function checkMayEdit({ user }: Call, record: StoredRecord): void {
  const isStaffOrOwner = !isFamily(user.role) || record.ownerId === user.id;
  if (!mayChange(user, record) || !isStaffOrOwner) throw Refusal.forbidden();
  const isDecided =
    record.status === "REVIEWED" || (record.kind === "excuses" && record.status !== "PENDING");
  if (isDecided) {
    throw new Refusal(409, "Ten wpis został już rozpatrzony i nie można go zmienić.", "DECIDED");
  }
}

/** The client shows these times unchanged, so they are in Warsaw time: "2026-12-24 16:10+01:00". */
function schoolTime(stamp: string): string {
  const local = warsawDateTime(new Date(stamp));
  const hours = Math.round((Date.parse(`${local}Z`) - Date.parse(stamp)) / 3_600_000);
  return `${local}+0${hours}:00`;
}
