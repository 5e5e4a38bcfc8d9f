import { readAddress } from "../core/text/readAddress";
import { uuid } from "../core/text/uuid";

/** Whose sign-in a pupil's card opens; the PIN is not on it. */
export interface StudentLoginLink {
  school: string;
  student: string;
}

const schoolCode = /^[a-z\d-]{2,30}$/i;

/** Reads the link on a pupil's card. Any other address, however similar, answers nothing. */
export function parseStudentLoginLink(text: string): StudentLoginLink | undefined {
  const address = readAddress(text);
  if (!address || text.includes("#")) return undefined;
  const { origin, username, password, pathname, searchParams } = address;
  // A card leads to the public server, wherever this client runs.
  if (origin !== import.meta.env.VITE_PUBLIC_ORIGIN || username || password) return undefined;
  if (pathname !== "/logowanie" && pathname !== "/en/logowanie") return undefined;

  const [school = "", ...otherSchools] = searchParams.getAll("school");
  const [student = "", ...otherStudents] = searchParams.getAll("student");
  if (otherSchools.length || otherStudents.length) return undefined;
  return schoolCode.test(school) && uuid.test(student) ? { school, student } : undefined;
}
