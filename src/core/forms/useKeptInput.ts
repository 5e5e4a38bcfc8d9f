import { type RefObject, useContext, useLayoutEffect, useRef, useState } from "react";
import { SchoolContext } from "../school/SchoolContext";
import { guardInput, type InputState } from "../unsaved/leaving";
import type { FormWrite } from "./FormContext";
import { type Keeping, type KeptInput, openInput } from "./keptInput";

/** Ties a form's content to its write and to all that would leave the form. */
export function useKeptInput(
  form: RefObject<HTMLFormElement | null>,
  write: FormWrite,
  keeping: Keeping,
): KeptInput {
  const userId = useContext(SchoolContext)?.b.user.id ?? "";
  const [input] = useState(() => openInput(userId, keeping));
  const latest = useRef({ write, keeping });
  latest.current = { write, keeping };

  useLayoutEffect(() => {
    const sent = {
      done: input.drop,
      failed: () => input.keepOperation(latest.current.write.operation?.()),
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
    // After the fields: those of a write that has to be repeated lock.
    const { operation } = input;
    if (operation) queueMicrotask(() => latest.current.write.resume?.(operation));
  }, [input]);

  return input;
}
