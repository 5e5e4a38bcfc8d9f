import { shortDay, warsawToday } from "../../../src/core/time/dates";
import { toClass } from "../../communication/noticeRecipients";
import type { AddressedNotice } from "../../communication/notify";
import type { Store } from "../../store/openStore";
import type { StoredRecord } from "../../store/records";

/**
 * Tells the class's families and the teacher about new lessons, with one notice for a whole series.
 * None if all lessons are in the past.
 */
export function seriesNotices(
  store: Store,
  lessons: readonly StoredRecord<"lessons">[],
): AddressedNotice[] {
  const [first] = lessons;
  const last = lessons.at(-1);
  if (!first || !last || last.data.day < warsawToday()) return [];
  const { subject, start, day, teacherId } = first.data;
  const days = [...new Set([day, last.data.day])].map(shortDay).join("–");
  const notice = {
    title: "Nowe lekcje w planie",
    body: `${subject} · ${days}, ${start}`,
    link: "/app/planner",
    category: "calendar",
  } as const;
  return [{ to: [teacherId], ...notice }, ...toClass(store, first, notice)];
}
