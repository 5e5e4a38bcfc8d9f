import { readAddress } from "../core/text/readAddress";
import { uuid } from "../core/text/uuid";

/** What the QR code on a pupil's login card contains. It has no PIN. */
export interface StudentLoginLink {
  school: string;
  student: string;
}

const schoolCode = /^[a-z\d-]{2,30}$/i;

/** Parses the link on a pupil's card. Returns undefined for any other address, however similar. */
export function parseStudentLoginLink(text: string): StudentLoginLink | undefined {
  const address = readAddress(text);
  if (!address || text.includes("#")) return undefined;
  const { origin, username, password, pathname, searchParams } = address;
  // A card always links to the public server, wherever this client runs.
  if (origin !== import.meta.env.VITE_PUBLIC_ORIGIN || username || password) return undefined;
  if (pathname !== "/logowanie" && pathname !== "/en/logowanie") return undefined;

  const [school = "", ...otherSchools] = searchParams.getAll("school");
  const [student = "", ...otherStudents] = searchParams.getAll("student");
  if (otherSchools.length || otherStudents.length) return undefined;
  return schoolCode.test(school) && uuid.test(student) ? { school, student } : undefined;
}
