import { teachingStaffRoles } from "../../../src/core/school/roles";
import { toFamily, userIdsWithRoles } from "../../communication/noticeRecipients";
import type { AddressedNotice, Notice } from "../../communication/notify";
import type { Store } from "../../store/openStore";
import type { StoredCertificate, YearClass, YearDocument } from "./yearStore";

/** Without a `yearId`, the screen opens with the newest year. */
const noticeOf = (title: string, body: string, yearId?: string): Notice => ({
  title,
  body,
  link: yearId ? `/app/school-years?year=${yearId}` : "/app/school-years",
  category: "journal",
});

const toTeachers = (store: Store, schoolId: string, notice: Notice): AddressedNotice => ({
  to: userIdsWithRoles(teachingStaffRoles, store, { schoolId }),
  ...notice,
});

/** Teachers are notified each time the year is closed, families only the first time. */
export function noticesOfClosing(
  store: Store,
  schoolId: string,
  { id, data: { year } }: YearDocument,
  classes: readonly YearClass[],
  isFirst: boolean,
): AddressedNotice[] {
  const text = `${year} · Dziennik nie przyjmuje już zmian.`;
  const closed = noticeOf("Rok szkolny zamknięty", text, id);
  const ready = noticeOf("Informacja roczna do pobrania", `Rok szkolny ${year}`, id);
  const pupils = isFirst ? classes.flatMap(({ roster }) => roster) : [];
  return [
    toTeachers(store, schoolId, closed),
    ...pupils.flatMap(({ id: studentId }) => toFamily(store, { studentId }, ready)),
  ];
}

export const noticesOfReopening = (
  store: Store,
  schoolId: string,
  { id, data: { year } }: YearDocument,
  reason: string,
): AddressedNotice[] => [
  toTeachers(store, schoolId, noticeOf("Korekta roku szkolnego", `${year} · ${reason}`, id)),
];

export const noticesOfCertificate = (
  store: Store,
  yearId: string,
  certificate: StoredCertificate,
): AddressedNotice[] => {
  const title =
    certificate.status === "ISSUED" ? "Szkoła wydała dokument" : "Szkoła unieważniła dokument";
  return toFamily(store, certificate, noticeOf(title, certificate.number, yearId));
};

export const noticesOfNewClasses = (
  year: string,
  classes: readonly { name: string; teacherId: string }[],
): AddressedNotice[] =>
  classes.map(({ name, teacherId }) => ({
    to: [teacherId],
    ...noticeOf(`Wychowawstwo klasy ${name}`, `Rok szkolny ${year}`),
  }));
