import { hasSameValues } from "../../core/forms/hasSameValues";
import type { RecordData, SchoolRecord } from "./schoolRecord";

interface Stored extends Pick<SchoolRecord, "classId">, Partial<Pick<SchoolRecord, "studentId">> {
  data: object;
}

interface SentRecord {
  classId?: string;
  studentId?: string;
  data?: RecordData;
}

/**
 * Whether a saved record has the content that a form has sent. Ignores spaces around texts, since
 * the server trims them.
 */
export function hasSentContent(sent: SentRecord, stored: Stored): boolean {
  const { classId = stored.classId, studentId = stored.studentId, data = {} } = sent;
  return (
    classId === stored.classId && studentId === stored.studentId && hasSameValues(data, stored.data)
  );
}
