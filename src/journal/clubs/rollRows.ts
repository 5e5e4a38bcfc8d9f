import type { ClubAttendance, ClubSheetEntry } from "./club";

export type Presence = Pick<ClubSheetEntry, "status" | "minutes" | "note">;

/** What a leader has changed in the attendance of a meeting, by pupil. */
export type RollMarks = Record<
  string,
  Presence & {
    /** The version of the school's entry that was changed. */
    seen: number;
  }
>;

export interface RollRow extends ClubSheetEntry {
  /** What someone else has recorded since the row was changed here. */
  meanwhile?: ClubAttendance;
}

/** The attendance as the school has it, under what has been changed here. */
export const rollRows = (entries: readonly ClubSheetEntry[], marks: RollMarks): RollRow[] =>
  entries.map((entry) => {
    const mark = marks[entry.studentId];
    if (!mark) return entry;
    const { seen, ...own } = mark;
    const isOther = entry.version !== seen && entry.status !== own.status;
    return { ...entry, ...own, ...(isOther && entry.status && { meanwhile: entry.status }) };
  });

export const withMark = (
  marks: RollMarks,
  { studentId, version, status, minutes, note }: RollRow,
  change: Partial<Presence>,
): RollMarks => ({
  ...marks,
  [studentId]: { status, minutes, note, ...change, seen: marks[studentId]?.seen ?? version },
});

/** Marks everyone as present of whom nothing has been noted. */
export const withRestPresent = (marks: RollMarks, rows: readonly RollRow[]): RollMarks =>
  rows
    .filter(({ status }) => !status)
    .reduce((all, row) => withMark(all, row, { status: "PRESENT" }), marks);

/** What is sent: whoever has no status is left out. */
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
