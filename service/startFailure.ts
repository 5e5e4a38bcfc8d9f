import { NewerDatabase } from "./store/openDatabase";

/**
 * Tells the person at the terminal why the server can't start. Undefined for a bug in the code,
 * whose stack trace is worth reading.
 */
export function startFailure(error: unknown, database: string, port: number): string | undefined {
  if (error instanceof NewerDatabase) {
    return `${database} was written by a newer version. Name another file in SCHOOL_DB.`;
  }
  if (!(error instanceof Error)) return undefined;
  const { code = "", syscall }: NodeJS.ErrnoException = error;
  if (syscall === "listen" || code === "ERR_SOCKET_BAD_PORT") {
    return `Port ${port} cannot be used. Name another one in PORT.`;
  }
  if (/^SQLITE_(NOTADB|CORRUPT)/.test(code)) {
    return `${database} is damaged or no school's database. Name another file in SCHOOL_DB.`;
  }
  // Missing permissions, a full disk, or a folder in place of the file.
  if (/^(SQLITE_(READONLY|CANTOPEN|FULL|IOERR|BUSY)|E[A-Z]+$)/.test(code)) {
    return `${database} cannot be written. Check its permissions and the disk's space, or name another file in SCHOOL_DB.`;
  }
  return undefined;
}
