import type { ClubAttendance, ClubSheetEntry } from "./club";

export type RollMark = Pick<ClubSheetEntry, "status" | "minutes" | "note">;

/** Unsaved changes to the attendance at one meeting, by pupil. */
export type RollMarks = Record<
  string,
  RollMark & {
    /** The version of the saved entry when the user changed it. */
    seen: number;
  }
>;

export interface RollRow extends ClubSheetEntry {
  /** The status that someone else has saved since the user changed this row. */
  newerStatus?: ClubAttendance;
}

/** The saved attendance with the user's unsaved changes on top. */
export const rollRows = (entries: readonly ClubSheetEntry[], marks: RollMarks): RollRow[] =>
  entries.map((entry) => {
    const mark = marks[entry.studentId];
    if (!mark) return entry;
    const { seen, ...own } = mark;
    const isChangedByOther = entry.version !== seen && entry.status !== own.status;
    return {
      ...entry,
      ...own,
      ...(isChangedByOther && entry.status && { newerStatus: entry.status }),
    };
  });

export const withMark = (
  marks: RollMarks,
  { studentId, version, status, minutes, note }: RollRow,
  change: Partial<RollMark>,
): RollMarks => ({
  ...marks,
  [studentId]: { status, minutes, note, ...change, seen: marks[studentId]?.seen ?? version },
});

/** Marks every pupil without a status as present. */
export const withRestPresent = (marks: RollMarks, rows: readonly RollRow[]): RollMarks =>
  rows
    .filter(({ status }) => !status)
    .reduce((all, row) => withMark(all, row, { status: "PRESENT" }), marks);

/** The rows to send: pupils without a status are left out. */
export const markedRows = (rows: readonly RollRow[]) =>
  rows
    .filter(({ status }) => status)
    .map(({ studentId, version, status, minutes, note }) => ({
      studentId,
      version,
      status,
      minutes,
      note,
    }));
