import { statusLabel } from "../../core/kit/StatusBadge";
import type { Bootstrap } from "../../core/school/bootstrap";
import type { VisibleTexts } from "../../core/search/useSearch";
import { fieldText, recordFields } from "./recordFields";
import type { RecordKindKey } from "./recordKinds";
import { recordDay, shownStatus } from "./recordText";
import type { SchoolRecord } from "./schoolRecord";
import { type LinkedRecords, linkedLabel } from "./useLinkedRecords";

/**
 * The texts of a record that a search looks at, with names instead of IDs. It leaves out numbers,
 * lists, and a status that all records share.
 */
export function recordSearchTexts(
  kind: RecordKindKey,
  { classes, students, staff }: Pick<Bootstrap, "classes" | "students" | "staff">,
  linked: LinkedRecords = {},
  sharedStatus?: string,
): VisibleTexts<SchoolRecord> {
  const names = new Map([
    ...[...classes, ...students, ...staff].map(({ id, name }) => [id, name] as const),
    ...Object.values(linked).flatMap((records) =>
      records.map((record) => [record.id, linkedLabel(record)] as const),
    ),
  ]);
  const nameOf = (id: string) => names.get(id) ?? "";
  const selects = recordFields[kind].filter(({ type }) => type === "select");

  return (record, inBothLanguages) => [
    nameOf(record.classId),
    nameOf(record.studentId),
    recordDay(record),
    shownStatus(record) === sharedStatus ? "" : inBothLanguages(statusLabel(shownStatus(record))),
    ...Object.entries(record.data).map(([key, value]) => {
      if (typeof value !== "string") return "";
      if (/Id$/.test(key)) return nameOf(value);
      const field = selects.find((select) => select.key === key);
      if (!field) return value;
      const more = field.searchWordOf?.(value);
      return `${inBothLanguages(fieldText(field, value))} ${more ? inBothLanguages(more) : ""}`;
    }),
  ];
}
