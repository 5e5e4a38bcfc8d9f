import { NewerDatabase } from "./store/openDatabase";

/**
 * Why the school cannot open, as a sentence for the person at the terminal. None for a fault of the
 * code itself, whose stack is worth reading.
 */
export function startFailure(error: unknown, database: string, port: number): string | undefined {
  if (error instanceof NewerDatabase) {
    return `Plik ${database} pochodzi z nowszej wersji serwisu. Wskaż inny w SCHOOL_DB.`;
  }
  if (!(error instanceof Error)) return undefined;
  const { code = "", syscall }: NodeJS.ErrnoException = error;
  if (syscall === "listen" || code === "ERR_SOCKET_BAD_PORT") {
    return `Nie można użyć portu ${port}. Wskaż inny w PORT.`;
  }
  if (/^SQLITE_(NOTADB|CORRUPT)/.test(code)) {
    return `Plik ${database} jest uszkodzony albo nie jest bazą szkoły. Wskaż inny w SCHOOL_DB.`;
  }
  // Permissions, a full disk, a folder in place of the file.
  if (/^(SQLITE_(READONLY|CANTOPEN|FULL|IOERR|BUSY)|E[A-Z]+$)/.test(code)) {
    return `Nie można zapisywać w ${database}. Sprawdź uprawnienia i miejsce na dysku albo wskaż inny plik w SCHOOL_DB.`;
  }
  return undefined;
}
