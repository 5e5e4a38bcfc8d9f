import type { RecordKindKey } from "../../../../src/journal/records/recordKinds";
import { toFamily } from "../../../communication/noticeRecipients";
import type { AddressedNotice } from "../../../communication/notify";
import { peopleOf } from "../../../communication/peopleOf";
import type { Store } from "../../../store/openStore";
import type { StoredRecord } from "../../../store/records";
import { linkAndCategory, type NoticeTable } from "./noticeParts";

/** Notices about the school's decision on a record, chosen by the record's new state. */
export function noticesOfDecision<Kind extends RecordKindKey>(
  store: Store,
  record: StoredRecord<Kind>,
): AddressedNotice[] {
  const compose: NoticeTable[Kind] = table[record.kind];
  return compose?.(record, store) ?? [];
}

const table: NoticeTable = {
  excuses: (record, store) =>
    toFamily(store, record, {
      title:
        record.status === "ACCEPTED" ? "Usprawiedliwienie przyjęte" : "Usprawiedliwienie odrzucone",
      body: record.data.decisionComment ?? "",
      link: "/app/excuses",
      category: "journal",
    }),
  submissions: (record, store) =>
    record.status === "REVIEWED"
      ? toFamily(store, record, {
          title: "Praca została sprawdzona",
          body: "Zobacz punkty i przeczytaj informację zwrotną.",
          ...linkAndCategory(record, "learning"),
        })
      : [],
  materials: (record, store) => {
    if (record.status !== "PUBLISHED") return [];
    const { pupils } = peopleOf(store, record.schoolId, record.classId);
    const body = `${record.data.subject} · ${record.data.title}`;
    const to = pupils.map(({ id }) => id);
    return [{ to, title: "Nowy materiał", body, ...linkAndCategory(record, "learning") }];
  },
  tickets: (record) => [
    {
      to: [record.ownerId],
      title: record.status === "RESOLVED" ? "Zgłoszenie rozwiązane" : "Zgłoszenie w toku",
      body: record.data.title,
      ...linkAndCategory(record, "school"),
    },
  ],
  safety: ({ id, ownerId, status, data }) => [
    {
      to: [ownerId],
      title:
        status === "RESOLVED"
          ? "Szkoła zakończyła Twoją sprawę"
          : "Szkoła zajmuje się Twoją sprawą",
      body: data.title,
      link: `/app/pomoc?open=${id}`,
      category: "safety",
    },
  ],
};
