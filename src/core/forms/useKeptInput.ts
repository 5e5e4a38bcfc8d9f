import { type RefObject, useContext, useLayoutEffect, useRef, useState } from "react";
import { SchoolContext } from "../school/SchoolContext";
import { guardInput, type InputState } from "../unsaved/leaving";
import type { FormWrite } from "./FormContext";
import { type Keeping, type KeptInput, openInput } from "./keptInput";

const LEFT_UNSENT = "Nie udało się tego wysłać. Treść czeka tam, gdzie ją wpisano.";

/** Ties a form's content to its write and to all that would leave the form. */
export function useKeptInput(
  form: RefObject<HTMLFormElement | null>,
  write: FormWrite,
  keeping: Keeping,
): KeptInput {
  const school = useContext(SchoolContext);
  const userId = school?.b.user.id ?? "";
  const [input] = useState(() => openInput(userId, keeping));
  const latest = useRef({ write, keeping, school });
  latest.current = { write, keeping, school };

  useLayoutEffect(() => {
    const operation = () => latest.current.write.operation?.();
    const sent = {
      started: (outcome: Promise<unknown>) => input.keepOperation(operation(), outcome),
      done: input.drop,
      failed() {
        input.keepOperation(operation());
        // Nobody would see the error of a form that was left meanwhile.
        if (!form.current) latest.current.school?.toast(LEFT_UNSENT);
      },
    };
    const state = (): InputState => {
      const { write, keeping } = latest.current;
      if (write.busy || write.pending) return "waiting";
      if (!input.isChanged()) return "unchanged";
      return keeping.waits ? "waiting" : "changed";
    };
    const { write } = latest.current;
    write.form.current = sent;
    const release = guardInput({ element: () => form.current, state, drop: input.drop });
    return () => {
      release();
      input.close();
      if (write.form.current === sent) write.form.current = undefined;
    };
  }, [form, input]);

  useLayoutEffect(() => {
    // React must have finished drawing before it hears of more input.
    queueMicrotask(() => {
      if (form.current) input.fill(form.current);
    });
  });

  useLayoutEffect(() => {
    // After the fields, which may lock.
    queueMicrotask(async () => {
      const { outcome } = input;
      if (
        outcome &&
        (await latest.current.write.follow(outcome, { done: input.drop, failed() {} }))
      )
        latest.current.keeping.onArrived?.();
      const operation = input.operation();
      if (operation) latest.current.write.resume?.(operation);
    });
  }, [input]);

  return input;
}
