import { Icon } from "../../core/kit/Icon";
import { StatusBadge } from "../../core/kit/StatusBadge";
import { DataTable } from "../../core/lists/DataTable";
import { useSchool } from "../../core/school/SchoolContext";
import { extrasOf } from "./recordExtras";
import { type RecordKindKey, recordKinds } from "./recordKinds";
import { recordDay, recordSummary, recordTitle, shownStatus } from "./recordText";
import type { SchoolRecord } from "./schoolRecord";
import { findLinkedRecord, type LinkedRecords } from "./useLinkedRecords";

interface RecordTableProps {
  kind: RecordKindKey;
  records: readonly SchoolRecord[];
  linked?: LinkedRecords;
  /** The status of all records in the list, if they have the same one. */
  sharedStatus?: string;
  onOpen: (record: SchoolRecord) => void;
}

export function RecordTable(props: RecordTableProps) {
  const { kind, records, linked, sharedStatus, onOpen } = props;
  const { b } = useSchool();
  const { singular, icon, classScoped, studentScoped } = recordKinds[kind];
  const { Tile } = extrasOf(kind);
  const head = [
    singular,
    ...(classScoped ? ["Klasa"] : []),
    ...(studentScoped ? ["Uczeń"] : []),
    "Informacja",
    "Status",
  ];

  return (
    <DataTable head={head} actions>
      {records.map((record) => {
        const { id, classId, studentId, data } = record;
        const status = shownStatus(record);
        const pupil = b.students.find((entry) => entry.id === studentId);
        const linkedRecord = findLinkedRecord(record, linked);
        const title = recordTitle(kind, record, linkedRecord);
        // The summary leaves out the linked record if its title is already the row's title.
        const summary = recordSummary(
          record,
          title.text === linkedRecord?.data.title ? undefined : linkedRecord,
        );
        return (
          <tr key={id}>
            <td>
              <button type="button" className="record-link" onClick={() => onOpen(record)}>
                {Tile ? (
                  <Tile record={record} />
                ) : (
                  <span className="record-tile">
                    <Icon name={icon} size={20} />
                  </span>
                )}
                <span>
                  <b translate={title.untranslated ? "no" : undefined}>{title.text}</b>
                  <small className="muted">
                    {data.due && !data.day
                      ? `Termin: ${data.due}`
                      : recordDay(record, linkedRecord)}
                  </small>
                </span>
              </button>
            </td>
            {classScoped && (
              <td translate="no">{b.classes.find((entry) => entry.id === classId)?.name}</td>
            )}
            {studentScoped && (
              <td translate={pupil ? "no" : undefined}>{pupil?.name ?? "Uczeń"}</td>
            )}
            <td className="record-summary wide" translate={summary.untranslated ? "no" : undefined}>
              {summary.text && <span>{summary.text}</span>}
            </td>
            <td className="side">
              <StatusBadge value={status} quiet={status === sharedStatus} />
            </td>
            <td className="desktop-only">
              <button type="button" className="button text" onClick={() => onOpen(record)}>
                Otwórz
                <Icon name="ArrowUpRight" size={17} />
              </button>
            </td>
          </tr>
        );
      })}
    </DataTable>
  );
}
