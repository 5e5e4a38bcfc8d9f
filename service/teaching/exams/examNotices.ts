/*
 * Composes the notices about a new exam and about decisions on an existing one. Both exported
 * functions build a title and a body, and `toRoster` addresses them through `toFamily` for each
 * pupil on the exam's stored roster. Nothing is sent here: the caller passes the returned list on.
 */
import { shortDay, warsawDateTime } from "../../../src/core/time/dates";
import type { ExamAction } from "../../../src/teaching/exams/exam";
import { toFamily } from "../../communication/noticeRecipients";
import type { AddressedNotice, Notice } from "../../communication/notify";
import type { Store } from "../../store/openStore";
import type { ExamDocument } from "./examStore";

const toRoster = (
  store: Store,
  { id, data }: ExamDocument,
  notice: Pick<Notice, "title" | "body">,
): AddressedNotice[] =>
  data.roster.flatMap((studentId) =>
    toFamily(
      store,
      { studentId },
      { ...notice, link: `/app/exams?open=${id}`, category: "learning" },
    ),
  );

export function noticesOfNewExam(store: Store, exam: ExamDocument): AddressedNotice[] {
  const { subject, title, opensAt } = exam.data;
  const [day = "", time] = warsawDateTime(new Date(opensAt)).split(" ");
  const body = `${subject} · ${title} · ${shortDay(day)}, ${time}`;
  return toRoster(store, exam, { title: "Nowy sprawdzian online", body });
}

/**
 * An action gets a notice only if it has a title here. For others, `noticesOfExamAction` returns
 * an empty list, so callers can pass on its result unconditionally.
 */
const titles: Partial<Record<ExamAction, string>> = {
  CANCEL: "Odwołany sprawdzian online",
  RELEASE: "Wyniki sprawdzianu online",
};

/**
 * Ending an exam early causes no notification, since pupils who are writing see it on their screen.
 */
export function noticesOfExamAction(
  store: Store,
  exam: ExamDocument,
  action: ExamAction,
): AddressedNotice[] {
  const title = titles[action];
  const body = `${exam.data.subject} · ${exam.data.title}`;
  return title ? toRoster(store, exam, { title, body }) : [];
}
