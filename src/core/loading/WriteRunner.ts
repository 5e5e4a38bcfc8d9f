import { ApiError, wasRefused } from "../api/apiError";
import { sentWrites } from "../api/sentWrites";

/**
 * Decides when a request has the same `requestId` as an earlier one. The server carries out each id
 * only once. The choice matters when a response was lost: the wrong one saves an entry twice.
 * - `lockUntilKnown`: until the outcome is known, the fields are locked and the same body is sent
 *   again. Choose it for new entries and decisions that other users see, such as records, trips and
 *   consultations. Changed content would become a second entry.
 * - `requestIdPerContent`: the same content has the same id; changed content gets a new one. Choose
 *   it where changed content is a new write, such as messages, homework and drafts, or where a
 *   version number prevents a second write, such as operations on the school year.
 * - `requestIdPerDialog`: everything sent from one opened dialog has the same id. If the first
 *   request was saved, the server rejects changed content. Choose it for a dialog that makes a
 *   single entry and stays editable, such as a grade correction or a report.
 * - `requestIdPerPress`: every press of the button has a new id. Choose it for AI requests, where
 *   each press asks for a new response, and for a value that replaces the stored one, such as a
 *   predicted grade: the user may send the same value again after a colleague has changed it.
 */
export type WritePolicy =
  "lockUntilKnown" | "requestIdPerContent" | "requestIdPerDialog" | "requestIdPerPress";

export type WithRequestId<Body> = Body & { requestId: string };

export interface WriteOptions {
  /**
   * With the policy `requestIdPerContent`: keys of the body that change without a change of
   * content, such as the time. A repeated request sends their first values.
   */
  ignoredKeys?: readonly string[];
  /** Whether a response with this status or code means that nothing was written. */
  isRefusal?: (status: number, code?: string) => boolean;
}

/** One write, however often it is sent. */
export interface Operation {
  requestId: string;
  /** The JSON of the body without its `ignoredKeys`. */
  content: string;
  body: object;
  /** The response was lost, so the server may have carried out this write. */
  unknown?: boolean;
  /** The form has password fields, so the body must not be stored. */
  hasSecrets?: boolean;
  /**
   * The ids of entries that had the same content before this write was sent. Undefined if the
   * screen's list was not loaded yet.
   */
  equals?: readonly string[];
}

/**
 * The server responds with these statuses before it looks for an earlier request with the same id,
 * so they don't tell whether that one succeeded.
 */
const comesBeforeRepeatCheck = (status: number) => [401, 403, 429].includes(status);

/** Chooses the id and body of each request, and remembers writes whose outcome is unknown. */
export class WriteRunner {
  readonly #policy: WritePolicy;
  readonly #options: WriteOptions;
  #operation: Operation | undefined;
  /**
   * With the policy `requestIdPerContent`: every failed write, since the user may go back to
   * earlier content.
   */
  readonly #tried = new Map<string, Operation>();

  constructor(policy: WritePolicy, options: WriteOptions = {}) {
    this.#policy = policy;
    this.#options = options;
  }

  /**
   * The running write or the last failed one; with the policy `requestIdPerDialog`, also a
   * successful one.
   */
  get operation(): Operation | undefined {
    return this.#operation;
  }

  /** The outcome of the last write is unknown, and the next request repeats it. */
  get isPending(): boolean {
    return this.#policy === "lockUntilKnown" && this.#operation?.unknown === true;
  }

  async run<Body extends object, Result>(
    build: () => Body,
    send: (body: WithRequestId<Body>) => Promise<Result>,
  ): Promise<Result> {
    const body = this.#bodyOf(build);
    const operation = this.#operation;
    const sentBefore = sentWrites();
    try {
      const response = await send(body);
      if (this.#policy !== "requestIdPerDialog") this.#operation = undefined;
      this.#tried.clear();
      return response;
    } catch (failure) {
      const wasSent = sentWrites() > sentBefore;
      const isRefused = this.#isRefused(failure, wasSent, operation);
      if (operation) operation.unknown = !isRefused;
      if (isRefused && this.#policy === "lockUntilKnown") this.#operation = undefined;
      throw failure;
    }
  }

  /** Continues with a write of the same form after it was opened again. */
  resume(kept: Operation): void {
    this.#operation = kept;
  }

  /** Forgets the last write, so that the next request is a new one. */
  forget(): void {
    this.#operation = undefined;
    this.#tried.clear();
  }

  /**
   * Whether the server has certainly not carried out this write, in this request or an earlier one.
   */
  #isRefused(failure: unknown, wasSent: boolean, operation: Operation | undefined): boolean {
    const { status, code } = failure instanceof ApiError ? failure : {};
    const { isRefusal = wasRefused } = this.#options;
    if (status === undefined || !isRefusal(status, code)) return !wasSent && !operation?.unknown;
    return !(operation?.unknown && comesBeforeRepeatCheck(status));
  }

  #bodyOf<Body extends object>(build: () => Body): WithRequestId<Body> {
    const kept = this.#operation;
    if (this.#policy === "lockUntilKnown" && kept) return kept.body as WithRequestId<Body>;
    const { ignoredKeys = [] } = this.#options;
    const input = build();
    const content = JSON.stringify(input, (key, value) =>
      ignoredKeys.includes(key) ? undefined : value,
    );
    const same = kept?.content === content ? kept : this.#tried.get(content);
    if (this.#policy === "requestIdPerContent" && same) {
      // The server certainly rejected it, so it may be sent with the current values.
      const isRefused = same.unknown === false;
      const body = isRefused ? { ...input, requestId: same.requestId } : same.body;
      this.#operation = { ...same, body };
      this.#tried.set(content, this.#operation);
      return body as WithRequestId<Body>;
    }
    const requestId =
      (this.#policy === "requestIdPerDialog" && kept?.requestId) || crypto.randomUUID();
    const body = { ...input, requestId };
    this.#operation = { requestId, content, body };
    if (this.#policy === "requestIdPerContent") this.#tried.set(content, this.#operation);
    return body;
  }
}
