import { useRef, useState } from "react";
import { ApiError } from "../api/apiError";
import { useAction } from "./useAction";

/**
 * What a repeated send is, since the server does an operation once for each `requestId`:
 * - `held`: the body is kept, with its id, until the outcome is known; meanwhile the fields lock.
 * - `content`: the same content is the same operation; changed content is a new one.
 * - `opening`: all sends of one opened dialog are one operation.
 * - `press`: every press is an operation of its own.
 */
type WritePolicy = "held" | "content" | "opening" | "press";

type WithRequestId<Body> = Body & { requestId: string };

interface WriteOptions {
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
}

export type Write = ReturnType<typeof useWrite>;

/** Every 4xx answer refuses for certain, but for a time-out. */
export const anyRefusal = (status: number) => status >= 400 && status < 500 && status !== 408;

/** These are answered before anyone looks whether the operation has been done already. */
const saysNothingOfTheFirst = (status: number) => [401, 403, 429].includes(status);

/** An action that sends writes with a `requestId`, so that they can be repeated safely. */
export function useWrite(
  policy: WritePolicy,
  { isRefusal = anyRefusal, incidental = [] }: WriteOptions = {},
) {
  const { run, ...action } = useAction();
  const [pending, setPending] = useState(false);
  const operation = useRef<Operation>(undefined);
  /** With the policy `content`, all that was sent in vain: the user may come back to it. */
  const tried = useRef(new Map<string, Operation>());

  async function write<Body extends object, Answer>(
    build: () => Body,
    send: (body: WithRequestId<Body>) => Promise<Answer>,
  ): Promise<Answer> {
    const body = bodyOf(build);
    const own = operation.current;
    try {
      const answer = await send(body);
      if (policy !== "opening") operation.current = undefined;
      tried.current.clear();
      setPending(false);
      return answer;
    } catch (failure) {
      const { status, code } = failure instanceof ApiError ? failure : {};
      const refused =
        status !== undefined &&
        isRefusal(status, code) &&
        !(own?.unknown && saysNothingOfTheFirst(status));
      if (own) own.unknown = !refused;
      if (refused && policy === "held") operation.current = undefined;
      setPending(policy === "held" && !refused);
      throw failure;
    }
  }

  function bodyOf<Body extends object>(build: () => Body): WithRequestId<Body> {
    const kept = operation.current;
    if (policy === "held" && kept) return kept.body as WithRequestId<Body>;
    const content = build();
    const text = JSON.stringify(content, (key, value) =>
      incidental.includes(key) ? undefined : value,
    );
    const same = kept?.content === text ? kept : tried.current.get(text);
    if (policy === "content" && same) {
      // Refused for certain, it is sent for the first time again, as things stand now.
      const isRefused = same.unknown === false;
      const body = isRefused ? { ...content, requestId: same.requestId } : same.body;
      operation.current = { ...same, body };
      tried.current.set(text, operation.current);
      return body as WithRequestId<Body>;
    }
    const requestId = (policy === "opening" && kept?.requestId) || crypto.randomUUID();
    const body = { ...content, requestId };
    operation.current = { requestId, content: text, body };
    if (policy === "content") tried.current.set(text, operation.current);
    return body;
  }

  return {
    ...action,
    /** The fields lock while the outcome is unknown. */
    locks: policy === "held",
    /** The operation under way, for whoever keeps the form. */
    operation: () => operation.current,
    /** Goes on with an operation of the same form, opened again. */
    resume(kept: Operation) {
      operation.current = kept;
      setPending(policy === "held" && kept.unknown === true);
    },
    /** The answer was lost, but what it would have told is seen elsewhere. */
    settle() {
      operation.current = undefined;
      setPending(false);
      action.showError("");
      action.form.current?.done();
    },
    /** The last write's outcome is unknown: the fields stay locked and the next send repeats it. */
    pending,
    /** Answers what the server said, or nothing when the write failed or another one is under way. */
    run: <Body extends object, Answer>(
      build: () => Body,
      send: (body: WithRequestId<Body>) => Promise<Answer>,
    ) => run(() => write(build, send)),
  };
}
