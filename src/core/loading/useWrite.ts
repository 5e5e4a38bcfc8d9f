import { useState } from "react";
import { useSavedFor } from "../school/lastChosen";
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
  /** The class that is written for, where the body does not name it. */
  classId?: string;
}

/** An action that sends writes with a `requestId`, so that they can be repeated safely. */
export function useWrite(policy: WritePolicy, options: Options = {}) {
  const { run, ...action } = useAction();
  const savedFor = useSavedFor();
  const [writer] = useState(() => new WriteRunner(policy, options));
  const [pending, setPending] = useState(false);
  const showPending = () => setPending(writer.isPending);

  return {
    ...action,
    /** The fields lock while the outcome is unknown. */
    locks: policy === "held",
    /** The operation under way, for whoever keeps the form. */
    operation: () => writer.operation,
    /** Goes on with an operation of the same form, opened again. */
    resume(kept: Operation) {
      writer.resume(kept);
      showPending();
    },
    /** The answer was lost, but what it would have told is seen elsewhere. */
    settle() {
      writer.settle();
      showPending();
      action.showError("");
      action.form.current?.done();
    },
    /** The user writes something else in its place, whether or not it has arrived. */
    withdraw() {
      writer.settle();
      showPending();
      action.clear();
      action.form.current?.failed();
    },
    /** The last write's outcome is unknown: the fields stay locked and the next send repeats it. */
    pending,
    /** Answers what the server said, or nothing when the write failed or another one is under way. */
    async run<Body extends object, Answer>(
      build: () => Body,
      send: (body: WithRequestId<Body>) => Promise<Answer>,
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
      if (done && classId) savedFor(classId);
      return done;
    },
  };
}

const classIn = (body: object): string | undefined =>
  "classId" in body && typeof body.classId === "string" ? body.classId : undefined;
