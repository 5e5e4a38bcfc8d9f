import { useState } from "react";
import { useRememberClass } from "../school/lastChosen";
import { useAction } from "./useAction";
import {
  type Operation,
  type WithRequestId,
  type WriteOptions,
  type WritePolicy,
  WriteRunner,
} from "./WriteRunner";

export type Write = ReturnType<typeof useWrite>;

interface Options extends WriteOptions {
  /** The class that the write belongs to, if the body does not name it. */
  classId?: string;
}

/** Sends writes with a `requestId`, so that they can be repeated safely. */
export function useWrite(policy: WritePolicy, options: Options = {}) {
  const { run, ...action } = useAction();
  const rememberClass = useRememberClass();
  const [writer] = useState(() => new WriteRunner(policy, options));
  const [pending, setPending] = useState(false);
  const showPending = () => setPending(writer.isPending);

  return {
    ...action,
    /** Whether the fields lock while the outcome is unknown. */
    locksWhileUnknown: policy === "lockUntilKnown",
    /** Sending the same content again does not carry it out twice. */
    repeatsSafely: policy !== "requestIdPerPress",
    /** The running or last failed write. The form stores it, to resume it later. */
    operation: () => writer.operation,
    /** Continues with a write of the same form after it was opened again. */
    resume(kept: Operation) {
      writer.resume(kept);
      showPending();
    },
    /** The response was lost, but its result is known from elsewhere. */
    settle() {
      writer.forget();
      showPending();
      action.showError("");
      action.sentForm.current?.done();
    },
    /** The user gives up the write, even if the server may have carried it out. */
    withdraw() {
      writer.forget();
      showPending();
      action.clear();
      action.sentForm.current?.failed();
    },
    /**
     * The outcome of the last write is unknown: the fields stay locked, and the next press repeats
     * it.
     */
    pending,
    /**
     * Returns the server's response, or undefined if the write failed or another one is running.
     */
    async run<Body extends object, Result>(
      build: () => Body,
      send: (body: WithRequestId<Body>) => Promise<Result>,
    ) {
      let { classId } = options;
      const done = await run(() =>
        writer
          .run(build, (body) => {
            classId ??= classIn(body);
            return send(body);
          })
          .finally(showPending),
      );
      if (done && classId) rememberClass(classId);
      return done;
    },
  };
}

const classIn = (body: object): string | undefined =>
  "classId" in body && typeof body.classId === "string" ? body.classId : undefined;
