import { sha256 } from "../store/sha256";
import { Upload } from "./body";
import type { Call } from "./call";
import { Refusal } from "./refusal";

/** How an endpoint treats a repeated request. */
export interface Repeats<Param extends string> {
  /** Keys of the body that may differ in a repeated request, such as a newer version number. */
  incidental?: readonly string[];
  /** Returns the current state for a repeated request, in place of the first response. */
  asItStands?: (call: Call<Param>) => object;
  /**
   * The `requestId` belongs to something else, such as the assistant's answer that the user rates.
   */
  isForeignId?: true;
  /**
   * Returns the private conversation with which the stored response is deleted. If it returns
   * undefined, the response isn't stored.
   */
  conversationOf?: (answer: object) => string | undefined;
  /** Works without a sign-in: only the sender of the first request knows its `requestId`. */
  byAnybody?: true;
}

/**
 * Does a write once for each `requestId`. A repeated request gets the first response, so a client
 * that missed it can safely try again. Failures are not stored: the next try runs again.
 */
export function answerOnce<Param extends string>(
  call: Call<Param>,
  write: () => object,
  { incidental = [], asItStands, isForeignId, conversationOf, byAnybody }: Repeats<Param> = {},
): object {
  const userId = byAnybody ? "" : call.signedIn?.user.id;
  if (!call.requestId || userId === undefined || isForeignId) return write();
  const { operations } = call.store;
  const address = `${call.http.req.method} ${call.http.req.path}`;
  const content = Object.entries(call.body).filter(([key]) => !incidental.includes(key));
  const text = JSON.stringify(Object.fromEntries(content), fileHash);
  const bodyHash = sha256(text);

  const earlier = operations.find(userId, address, call.requestId);
  if (earlier) {
    if (earlier.bodyHash === bodyHash) return asItStands?.(call) ?? JSON.parse(earlier.answer);
    throw new Refusal(
      409,
      "Ta operacja została już zapisana z inną treścią. Odśwież widok, aby zobaczyć wynik.",
      "REQUEST_REPEATED",
    );
  }
  const answer = write();
  const conversationId = conversationOf ? conversationOf(answer) : "";
  if (answer instanceof Response || conversationId === undefined) return answer;
  operations.add({
    userId,
    address,
    requestId: call.requestId,
    bodyHash,
    answer: JSON.stringify(answer),
    conversationId,
    createdAt: new Date().toISOString(),
  });
  return answer;
}

const fileHash = (_key: string, value: unknown) =>
  value instanceof Upload ? sha256(value.bytes) : value;
