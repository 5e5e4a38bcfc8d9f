import { NewerDatabase } from "./store/openDatabase";

/**
 * Explains in a sentence why the server can't start. Returns undefined for a bug in the code, whose
 * stack trace is more useful.
 */
export function startFailure(error: unknown, database: string, port: number): string | undefined {
  if (error instanceof NewerDatabase) {
    return `${database} was written by a newer version. Set SCHOOL_DB to another file.`;
  }
  if (!(error instanceof Error)) return undefined;
  const { code = "", syscall }: NodeJS.ErrnoException = error;
  if (syscall === "listen" || code === "ERR_SOCKET_BAD_PORT") {
    return `Port ${port} cannot be used. Set PORT to another one.`;
  }
  if (/^SQLITE_(NOTADB|CORRUPT)/.test(code)) {
    return `${database} is damaged or not a school's database. Set SCHOOL_DB to another file.`;
  }
  // Missing permissions, a full disk, or a folder in place of the file.
  if (/^(SQLITE_(READONLY|CANTOPEN|FULL|IOERR|BUSY)|E[A-Z]+$)/.test(code)) {
    return `${database} cannot be written. Check its permissions and the disk's space, or set SCHOOL_DB to another file.`;
  }
  return undefined;
}
