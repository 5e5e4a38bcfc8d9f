import type { SchoolDatabase } from "./openDatabase";

interface Operation {
  userId: string;
  address: string;
  requestId: string;
  bodyHash: string;
  answer: string;
  createdAt: string;
}

const KEPT_DAYS = 30;

/** Answers of successful writes, by the `requestId` under which they were sent. */
export function operationStore(database: SchoolDatabase) {
  const find = database.prepare<[string, string, string], Operation>(
    "SELECT * FROM operations WHERE userId = ? AND address = ? AND requestId = ?",
  );
  const add = database.prepare<Operation>(`
    INSERT INTO operations (userId, address, requestId, bodyHash, answer, createdAt)
    VALUES (@userId, @address, @requestId, @bodyHash, @answer, @createdAt)`);
  const expire = database.prepare<[string]>("DELETE FROM operations WHERE createdAt < ?");

  return {
    find: (userId: string, address: string, requestId: string) =>
      find.get(userId, address, requestId),
    add: (operation: Operation) => add.run(operation),
    removeExpired: () => expire.run(new Date(Date.now() - KEPT_DAYS * 86_400_000).toISOString()),
  };
}
