import type { SchoolDatabase } from "./openDatabase";
import type { Vault } from "./vault";

interface Operation {
  userId: string;
  /** The request's method and path, such as "POST /users". */
  address: string;
  requestId: string;
  bodyHash: string;
  /** The body of the response. */
  answer: string;
  /** The private conversation that the response belongs to. Empty for all other responses. */
  conversationId: string;
  createdAt: string;
}

const KEPT_DAYS = 30;

/**
 * The responses to successful writes, by `requestId`: a repeated request gets the stored response
 * and writes nothing. Responses are encrypted, and so is the hash of the request's body: the body
 * may contain a password, which could be guessed from the hash.
 */
export function operationStore(database: SchoolDatabase, { encrypt, decrypt }: Vault) {
  const find = database.prepare<[string, string, string], Operation>(
    "SELECT * FROM operations WHERE userId = ? AND address = ? AND requestId = ?",
  );
  // Replaces an old response that can't be decrypted because the key was lost.
  const add = database.prepare<Operation>(`
    INSERT OR REPLACE INTO operations
      (userId, address, requestId, bodyHash, answer, conversationId, createdAt)
    VALUES (@userId, @address, @requestId, @bodyHash, @answer, @conversationId, @createdAt)`);
  const deleteForConversation = database.prepare<[string, string]>(
    "DELETE FROM operations WHERE userId = ? AND conversationId = ?",
  );
  const deleteExpired = database.prepare<[string]>("DELETE FROM operations WHERE createdAt < ?");

  return {
    find(userId: string, address: string, requestId: string) {
      const row = find.get(userId, address, requestId);
      const [bodyHash, answer] = [row?.bodyHash, row?.answer].map((text) => text && decrypt(text));
      return bodyHash && answer ? { bodyHash, answer } : undefined;
    },
    add: (operation: Operation) =>
      add.run({
        ...operation,
        bodyHash: encrypt(operation.bodyHash),
        answer: encrypt(operation.answer),
      }),
    deleteForConversation: (userId: string, id: string) => deleteForConversation.run(userId, id),
    removeExpired: () =>
      deleteExpired.run(new Date(Date.now() - KEPT_DAYS * 86_400_000).toISOString()),
  };
}
