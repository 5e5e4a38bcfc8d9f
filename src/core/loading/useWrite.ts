import { useState } from "react";
import { useAction } from "./useAction";
import {
  type Operation,
  type WithRequestId,
  type WriteOptions,
  type WritePolicy,
  WriteRunner,
} from "./WriteRunner";

export type Write = ReturnType<typeof useWrite>;

/** An action that sends writes with a `requestId`, so that they can be repeated safely. */
export function useWrite(policy: WritePolicy, options?: WriteOptions) {
  const { run, ...action } = useAction();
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
    /** The last write's outcome is unknown: the fields stay locked and the next send repeats it. */
    pending,
    /** Answers what the server said, or nothing when the write failed or another one is under way. */
    run: <Body extends object, Answer>(
      build: () => Body,
      send: (body: WithRequestId<Body>) => Promise<Answer>,
    ) => run(() => writer.run(build, send).finally(showPending)),
  };
}
