import { sha256 } from "../store/sha256";
import { Upload } from "./body";
import type { Call } from "./call";
import { Refusal } from "./refusal";

/** How an endpoint treats a repeated request. */
export interface RepeatOptions<Param extends string> {
  /** Keys of the body that may differ in a repeated request, such as a newer version number. */
  ignoredKeys?: readonly string[];
  /** Handles a repeated request, which otherwise gets the first response again. */
  onRepeat?: (call: Call<Param>) => object;
  /**
   * True if the body's `requestId` identifies something else, such as the AI answer that the user
   * rates. A repeated request then runs again.
   */
  isForeignId?: true;
  /**
   * Returns the id of the private conversation that the response belongs to: the stored response is
   * deleted with it. If this returns undefined, the response isn't stored.
   */
  conversationOf?: (response: object) => string | undefined;
  /**
   * Also recognizes repeated requests without a sign-in. This is safe, since only the sender of the
   * first request knows its `requestId`.
   */
  anonymous?: true;
}

/**
 * Runs a write only once for each `requestId`. A repeated request gets the first response, so a
 * client that missed it can safely try again. Failures are not stored, so the next try runs again.
 */
export function writeOnce<Param extends string>(
  call: Call<Param>,
  write: () => object,
  { ignoredKeys = [], onRepeat, isForeignId, conversationOf, anonymous }: RepeatOptions<Param> = {},
): object {
  const userId = anonymous ? "" : call.signedIn?.user.id;
  if (!call.requestId || userId === undefined || isForeignId) return write();
  const { operations } = call.store;
  const address = `${call.http.req.method} ${call.http.req.path}`;
  const content = Object.entries(call.body).filter(([key]) => !ignoredKeys.includes(key));
  const text = JSON.stringify(Object.fromEntries(content), fileHash);
  const bodyHash = sha256(text);

  const earlier = operations.find(userId, address, call.requestId);
  if (earlier) {
    if (earlier.bodyHash === bodyHash) return onRepeat?.(call) ?? JSON.parse(earlier.answer);
    throw new Refusal(
      409,
      "Ta operacja została już zapisana z inną treścią. Odśwież widok, aby zobaczyć wynik.",
      "REQUEST_REPEATED",
    );
  }
  const response = write();
  const conversationId = conversationOf ? conversationOf(response) : "";
  if (response instanceof Response || conversationId === undefined) return response;
  operations.add({
    userId,
    address,
    requestId: call.requestId,
    bodyHash,
    answer: JSON.stringify(response),
    conversationId,
    createdAt: new Date().toISOString(),
  });
  return response;
}

const fileHash = (_key: string, value: unknown) =>
  value instanceof Upload ? sha256(value.bytes) : value;
