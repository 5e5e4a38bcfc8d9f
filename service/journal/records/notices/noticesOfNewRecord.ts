import { leadershipRoles } from "../../../../src/core/school/roles";
import { shortenText } from "../../../../src/core/text/cutText";
import { shortDay } from "../../../../src/core/time/dates";
import { newestSubmissions } from "../../../../src/journal/assessment/newestSubmissions";
import type { RecordKindKey } from "../../../../src/journal/records/recordKinds";
import { readersOf } from "../../../communication/announcementReaders";
import { toClass, toFamily, userIdsWithRoles } from "../../../communication/noticeRecipients";
import type { AddressedNotice } from "../../../communication/notify";
import { visibleTo } from "../../../rights";
import type { Store } from "../../../store/openStore";
import { isKind, type StoredRecord } from "../../../store/records";
import { safetyTeam } from "../../help/safetyTeam";
import { isTrip } from "../../trips/tripConsents";
import { noticesOfNewTrip } from "../../trips/tripNotices";
import { noticesOfNewAttendance } from "./attendanceNotices";
import { linkAndCategory, type NoticeTable } from "./noticeParts";
import { substitutionNotices } from "./substitutionNotices";

export function noticesOfNewRecord<Kind extends RecordKindKey>(
  store: Store,
  record: StoredRecord<Kind>,
): AddressedNotice[] {
  const compose: NoticeTable[Kind] = table[record.kind];
  return compose?.(record, store) ?? [];
}

const noteTitles = {
  Pochwała: "Nowa pochwała",
  Informacja: "Nowa informacja od nauczyciela",
  Uwaga: "Nowa uwaga",
};

const table: NoticeTable = {
  grades: (record, store) => {
    const { subject, value, category } = record.data;
    return toFamily(store, record, {
      title: `Nowa ocena ${value}`,
      body: `${subject} · ${category}`,
      ...linkAndCategory(record, "journal"),
    });
  },
  attendance: noticesOfNewAttendance,
  notes: (record, store) =>
    toFamily(store, record, {
      title: noteTitles[record.data.type],
      body: record.data.title,
      ...linkAndCategory(record, "journal"),
    }),
  excuses: (record, store) => {
    const { classId, studentId, data } = record;
    const days = [...new Set([data.from, data.to])].map(shortDay).join("–");
    const tutor = store.people.user(store.people.schoolClass(classId)?.teacherId ?? "");
    // If the form tutor has left the school or the class, only the school's leaders can decide.
    const hasTutor = tutor?.active && visibleTo(store, tutor).hasClass(classId);
    return [
      {
        to: hasTutor ? [tutor.id] : userIdsWithRoles(leadershipRoles, store, record),
        title: "Nowy wniosek o usprawiedliwienie",
        body: `${store.people.nameOf(studentId)} · ${days}`,
        link: "/app/excuses",
        category: "journal",
      },
    ];
  },
  assignments: (record, store) => {
    const { subject, title, due } = record.data;
    return toClass(store, record, {
      title: `Nowe zadanie na ${shortDay(due)}`,
      body: `${subject} · ${title}`,
      ...linkAndCategory(record, "learning"),
    });
  },
  submissions: (record, store) => {
    const assignment = store.records.find(record.schoolId, record.data.assignmentId);
    if (!assignment || !isKind(assignment, "assignments")) return [];
    // Many pupils submit at the same time. Don't notify the teacher again while others are
    // unreviewed.
    if (isAnotherUnreviewed(store, record)) return [];
    return [
      {
        to: [assignment.ownerId],
        title: "Prace do sprawdzenia",
        body: `${assignment.data.subject} · ${assignment.data.title}`,
        ...linkAndCategory(record, "learning"),
        reminder: true,
      },
    ];
  },
  projects: (record, store) =>
    toClass(store, record, {
      title: "Nowy projekt",
      body: record.data.title,
      ...linkAndCategory(record, "learning"),
    }),
  events: (record, store) => {
    if (isTrip(record)) return noticesOfNewTrip(record, store);
    const { title, day, start } = record.data;
    return toClass(store, record, {
      title: "Nowy termin w kalendarzu",
      body: `${title} · ${shortDay(day)}, ${start}`,
      ...linkAndCategory(record, "calendar"),
    });
  },
  substitutions: substitutionNotices,
  duties: (record) => {
    const { teacherId, day, start, location } = record.data;
    const body = `${location} · ${shortDay(day)}, ${start}`;
    return [{ to: [teacherId], title: "Nowy dyżur", body, ...linkAndCategory(record, "calendar") }];
  },
  announcements: (record, store) => {
    const { title, content, priority, requireAck } = record.data;
    const text = content.replace(/\s+/g, " ");
    const body = shortenText(text, 200);
    return [
      {
        to: readersOf(store, record).map(({ id }) => id),
        title,
        body,
        ...linkAndCategory(record, "school"),
        priority: priority === "Pilny" ? "URGENT" : "",
        isQuoted: true,
        ...(requireAck && {
          ack: { recordId: record.id, acknowledged: false, isCut: body !== text },
        }),
      },
    ];
  },
  tickets: (record, store) => [
    {
      to: userIdsWithRoles(["IT_ADMIN", "SCHOOL_ADMIN"], store, record),
      title: "Nowe zgłoszenie do pomocy",
      body: record.data.title,
      ...linkAndCategory(record, "school"),
    },
  ],
  safety: (record, store) => [
    {
      to: safetyTeam(store, record),
      title: "Nowe zgłoszenie bezpieczeństwa",
      body: "Ktoś prosi o rozmowę. Otwórz zgłoszenie i zdecyduj, kto się nim zajmie.",
      ...linkAndCategory(record, "safety"),
      priority: "URGENT",
    },
  ],
};

function isAnotherUnreviewed(
  { records }: Store,
  { id, schoolId, classId, data, createdAt }: StoredRecord<"submissions">,
): boolean {
  const earlier = records
    .listOf(schoolId, "submissions", "class", [classId])
    .filter(
      (other) =>
        other.id !== id &&
        other.data.assignmentId === data.assignmentId &&
        other.createdAt < createdAt,
    );
  return [...newestSubmissions(earlier).values()].some(({ status }) => status === "ACTIVE");
}
