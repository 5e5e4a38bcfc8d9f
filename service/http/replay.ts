import { sha256 } from "../sha256";
import { Upload } from "./body";
import type { Call } from "./call";
import { Refusal } from "./refusal";

/** What is special about the repeated requests of an address. */
export interface Repeats<Param extends string> {
  /** Keys of the body that they may bring anew, such as a version that has moved on. */
  incidental?: readonly string[];
  /** Answers them as things stand by then, in place of the first answer. */
  asItStands?: (call: Call<Param>) => object;
  /** Their `requestId` is that of something else, such as the answer that they rate. */
  isForeignId?: true;
  /** The private conversation with which an answer is deleted; without one it isn't kept at all. */
  conversationOf?: (answer: object) => string | undefined;
  /** Nobody has to sign in to send them: whoever knows the `requestId` has sent the first one. */
  byAnybody?: true;
}

/**
 * Does a write once for each `requestId`: a repeated send gets the first answer, so that a client
 * that missed it can safely try again. Failures are not kept; the next try is a new one.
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
