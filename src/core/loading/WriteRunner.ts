import { ApiError, anyRefusal } from "../api/apiError";

/**
 * What a repeated send is, since the server does an operation once for each `requestId`:
 * - `held`: the body is kept, with its id, until the outcome is known; meanwhile the fields lock.
 * - `content`: the same content is the same operation; changed content is a new one.
 * - `opening`: all sends of one opened dialog are one operation.
 * - `press`: every press is an operation of its own.
 */
export type WritePolicy = "held" | "content" | "opening" | "press";

export type WithRequestId<Body> = Body & { requestId: string };

export interface WriteOptions {
  /**
   * With the policy `content`: keys of the body that only tell when it was written. They make no new
   * content, and a repeated send carries them as the first one did.
   */
  incidental?: readonly string[];
  /** Whether an answer's status, or its code, says for certain that nothing was written. */
  isRefusal?: (status: number, code?: string) => boolean;
}

/** One write, however often it is sent. */
export interface Operation {
  requestId: string;
  /** What the id belongs to where the content decides. */
  content: string;
  body: object;
  /** It may have reached the school: its answer was lost. */
  unknown?: boolean;
  /** The ids of equal entries that were there before; absent if the list was not loaded yet. */
  equals?: readonly string[];
}

/** These are answered before anyone looks whether the operation has been done already. */
const saysNothingOfTheFirst = (status: number) => [401, 403, 429].includes(status);

/** Decides with which id and body each send of a form goes out, and what a failure has left open. */
export class WriteRunner {
  readonly #policy: WritePolicy;
  readonly #options: WriteOptions;
  #operation: Operation | undefined;
  /** With the policy `content`, all that was sent in vain: the user may come back to it. */
  readonly #tried = new Map<string, Operation>();

  constructor(policy: WritePolicy, options: WriteOptions = {}) {
    this.#policy = policy;
    this.#options = options;
  }

  /** The operation under way, or the one that was sent in vain. */
  get operation(): Operation | undefined {
    return this.#operation;
  }

  /** The next send repeats the last one, whose outcome is unknown. */
  get isPending(): boolean {
    return this.#policy === "held" && this.#operation?.unknown === true;
  }

  async run<Body extends object, Answer>(
    build: () => Body,
    send: (body: WithRequestId<Body>) => Promise<Answer>,
  ): Promise<Answer> {
    const body = this.#bodyOf(build);
    const own = this.#operation;
    try {
      const answer = await send(body);
      if (this.#policy !== "opening") this.#operation = undefined;
      this.#tried.clear();
      return answer;
    } catch (failure) {
      const isRefused = this.#isRefused(failure, own);
      if (own) own.unknown = !isRefused;
      if (isRefused && this.#policy === "held") this.#operation = undefined;
      throw failure;
    }
  }

  /** Goes on with an operation of the same form, opened again. */
  resume(kept: Operation): void {
    this.#operation = kept;
  }

  /** The answer was lost, but what it would have told is seen elsewhere. */
  settle(): void {
    this.#operation = undefined;
  }

  #isRefused(failure: unknown, own: Operation | undefined): boolean {
    const { status, code } = failure instanceof ApiError ? failure : {};
    const { isRefusal = anyRefusal } = this.#options;
    if (status === undefined || !isRefusal(status, code)) return false;
    return !(own?.unknown && saysNothingOfTheFirst(status));
  }

  #bodyOf<Body extends object>(build: () => Body): WithRequestId<Body> {
    const kept = this.#operation;
    if (this.#policy === "held" && kept) return kept.body as WithRequestId<Body>;
    const { incidental = [] } = this.#options;
    const content = build();
    const text = JSON.stringify(content, (key, value) =>
      incidental.includes(key) ? undefined : value,
    );
    const same = kept?.content === text ? kept : this.#tried.get(text);
    if (this.#policy === "content" && same) {
      // Refused for certain, it is sent for the first time again, as things stand now.
      const isRefused = same.unknown === false;
      const body = isRefused ? { ...content, requestId: same.requestId } : same.body;
      this.#operation = { ...same, body };
      this.#tried.set(text, this.#operation);
      return body as WithRequestId<Body>;
    }
    const requestId = (this.#policy === "opening" && kept?.requestId) || crypto.randomUUID();
    const body = { ...content, requestId };
    this.#operation = { requestId, content: text, body };
    if (this.#policy === "content") this.#tried.set(text, this.#operation);
    return body;
  }
}
