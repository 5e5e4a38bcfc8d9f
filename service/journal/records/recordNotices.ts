import { leadershipRoles, specialistRoles } from "../../../src/core/school/roles";
import { cutText } from "../../../src/core/text/cutText";
import { readersOf } from "../../communication/announcementReaders";
import type { Call } from "../../http/call";
import { notify } from "../../notify";
import { isKind, type StoredRecord } from "../../store/records";

/** Tells those who have to act on a new record. */
export function tellOfNewRecord(call: Call, record: StoredRecord): void {
  const { people } = call.store;
  if (isKind(record, "safety")) {
    const entitled = [...leadershipRoles, ...specialistRoles];
    const members = people.usersOf(call.school.id).filter(({ role }) => entitled.includes(role));
    notify(call, idsOf(members.filter(({ id }) => id !== record.data.reportedId)), {
      title: "Nowe zgłoszenie bezpieczeństwa",
      body: "Ktoś prosi o rozmowę. Otwórz zgłoszenie i zdecyduj, kto się nim zajmie.",
      link: `/app/safety?open=${record.id}`,
      category: "safety",
      priority: "URGENT",
    });
  }
  if (isKind(record, "announcements")) {
    const { title, content, priority, requireAck } = record.data;
    notify(call, idsOf(readersOf(call.store, record)), {
      title,
      body: cutText(content.replace(/\s+/g, " "), 200),
      link: `/app/announcements?open=${record.id}`,
      category: "school",
      ...(priority === "Pilny" && { priority: "URGENT" }),
      ...(requireAck && { ack: { recordId: record.id, acknowledged: false } }),
    });
  }
  if (isKind(record, "excuses")) {
    const schoolClass = people.schoolClass(record.classId);
    notify(call, schoolClass ? [schoolClass.teacherId] : [], {
      title: "Nowy wniosek o usprawiedliwienie",
      body: `${people.user(record.studentId)?.name}: ${record.data.from} — ${record.data.to}`,
      link: "/app/excuses",
      category: "journal",
    });
  }
}

/** Tells the family that the school has decided. */
export function tellOfDecision(call: Call, record: StoredRecord): void {
  if (isKind(record, "excuses")) {
    const accepted = record.status === "ACCEPTED";
    notify(call, [record.ownerId], {
      title: accepted ? "Usprawiedliwienie przyjęte" : "Usprawiedliwienie odrzucone",
      body: record.data.decisionComment ?? "",
      link: "/app/excuses",
      category: "journal",
    });
  }
  if (isKind(record, "submissions") && record.status === "REVIEWED") {
    notify(call, [record.studentId, ...call.store.people.guardiansOf(record.studentId)], {
      title: "Praca została sprawdzona",
      body: "Zobacz punkty i przeczytaj informację zwrotną.",
      link: `/app/submissions?open=${record.id}`,
      category: "learning",
    });
  }
}

const idsOf = (members: readonly { id: string }[]) => members.map(({ id }) => id);
