import type { RecordData, SchoolRecord } from "./schoolRecord";

type Stored = Pick<SchoolRecord, "classId" | "data"> & Partial<Pick<SchoolRecord, "studentId">>;

interface SentRecord {
  classId?: string;
  studentId?: string;
  data?: RecordData;
}

/** Whether a stored record holds what a form has sent, which the school trims. */
export function isRecordOf(sent: SentRecord, stored: Stored): boolean {
  const { classId = stored.classId, studentId = stored.studentId, data = {} } = sent;
  return (
    classId === stored.classId &&
    studentId === stored.studentId &&
    Object.entries(data).every(([key, value]) => plain(value) === plain(stored.data[key]))
  );
}

const plain = (value: unknown) =>
  typeof value === "string" ? value.trim() : JSON.stringify(value ?? "");
