import { leadershipRoles } from "../../../src/core/school/roles";
import { toFamily, userIdsWithRoles } from "../../communication/noticeRecipients";
import type { AddressedNotice, Notice } from "../../communication/notify";
import type { Store } from "../../store/openStore";
import type { Snapshot, StatementDocument } from "./statementStore";

const noticeOf = ({ id, data }: StatementDocument, title: string, more?: string): Notice => ({
  title,
  body: [data.title, more].filter(Boolean).join(" · "),
  link: `/app/classification?open=${id}`,
  category: "journal",
});

const toTeachers = (statement: StatementDocument, title: string, more?: string) => ({
  to: statement.data.subjects.map(({ teacherId }) => teacherId),
  ...noticeOf(statement, title, more),
});

const toLeaders = (
  store: Store,
  schoolId: string,
  statement: StatementDocument,
  title: string,
) => ({
  to: userIdsWithRoles(leadershipRoles, store, { schoolId }),
  ...noticeOf(statement, title),
});

export const noticesOfNewStatement = (statement: StatementDocument): AddressedNotice[] => [
  toTeachers(statement, "Wpisz oceny klasyfikacyjne"),
];

export const noticesOfCompleteStatement = (
  store: Store,
  schoolId: string,
  statement: StatementDocument,
): AddressedNotice[] => [toLeaders(store, schoolId, statement, "Komplet potwierdzonych ocen")];

export const noticesOfReview = (
  store: Store,
  schoolId: string,
  statement: StatementDocument,
): AddressedNotice[] => [toLeaders(store, schoolId, statement, "Zestawienie do zatwierdzenia")];

/** The notices contain the reason, so that the teachers know what to check. */
export const noticesOfReturn = (
  statement: StatementDocument,
  reason: string,
): AddressedNotice[] => [toTeachers(statement, "Zestawienie wróciło do przygotowania", reason)];

/** For a change of the statement's subjects, teachers or pupils. */
export const noticesOfNewSetup = (
  statement: StatementDocument,
  reason: string,
): AddressedNotice[] => [toTeachers(statement, "Potwierdź oceny ponownie", reason)];

export const noticesOfPublication = (
  store: Store,
  statement: StatementDocument,
  { students, sequence }: Snapshot,
): AddressedNotice[] => {
  const title = sequence > 1 ? "Poprawione wyniki klasyfikacji" : "Wyniki klasyfikacji";
  return students.flatMap(({ id: studentId }) =>
    toFamily(store, { studentId }, noticeOf(statement, title)),
  );
};
