import {
  type RefObject,
  useCallback,
  useContext,
  useEffect,
  useLayoutEffect,
  useRef,
  useState,
} from "react";
import { SchoolContext } from "../school/SchoolContext";
import { announce } from "../school/schoolEvents";
import { guardInput, type InputState } from "../unsaved/leaving";
import type { Clash, ClashSide } from "./clash";
import type { FormWrite } from "./FormContext";
import { FormInput } from "./FormInput";
import { fieldSetOf } from "./fieldSet";
import { holdsSecret } from "./fieldValue";
import type { Keeping } from "./keptInput";

const LEFT_UNSENT = "Nie udało się tego wysłać. Treść czeka tam, gdzie ją wpisano.";

/** Ties a form's content to its write and to all that would leave the form. */
export function useKeptInput(
  form: RefObject<HTMLFormElement | null>,
  write: FormWrite,
  keeping: Keeping,
  restart: () => void,
) {
  const school = useContext(SchoolContext);
  const userId = school?.b.user.id ?? "";
  const [input] = useState(() => new FormInput(userId, keeping, write.locks));
  const [clashes, setClashes] = useState<readonly Clash[]>([]);
  const latest = useRef({ write, keeping, school, restart });
  latest.current = { write, keeping, school, restart };

  /** What was sent no longer stands for itself, so it is held against what the school has by now. */
  const goOnUnlocked = useCallback(() => {
    const { keeping, restart } = latest.current;
    if (keeping.edits && !input.operation?.unknown) restart();
  }, [input]);

  useLayoutEffect(() => {
    const operation = () => latest.current.write.operation?.();
    const sent = {
      started: (outcome: Promise<unknown>) =>
        input.start(operation(), outcome, latest.current.keeping.hasArrived),
      done: input.drop,
      failed() {
        input.keepOperation(operation());
        // Nobody would see the error of a form that was left meanwhile.
        if (!form.current) latest.current.school?.toast(LEFT_UNSENT);
        else if (input.isLocked) goOnUnlocked();
      },
    };
    const state = (): InputState => {
      const { write, keeping } = latest.current;
      // Nothing waits for a visitor whom the school does not know.
      if (write.busy || write.pending) return userId ? "waiting" : "changed";
      // Opened again, the form holds it against what the school has by now.
      const waits = keeping.waits || (keeping.edits && write.isStale);
      if (!waits && form.current && holdsSecret(form.current)) return "changed";
      if (!input.isChanged()) return "unchanged";
      return waits ? "waiting" : "changed";
    };
    const { write } = latest.current;
    write.form.current = sent;
    if (form.current) input.attach(fieldSetOf(form.current));
    const release = guardInput({ element: () => form.current, state, drop: input.drop });
    return () => {
      release();
      input.close();
      if (write.form.current === sent) write.form.current = undefined;
    };
  }, [form, input, goOnUnlocked, userId]);

  // Only a new list brings the record that the form is then opened on again.
  const isOutdated = write.isStale && keeping.edits;
  useEffect(() => {
    if (isOutdated) announce("vs:school");
  }, [isOutdated]);

  useLayoutEffect(() => {
    // React must have finished drawing before it hears of more input.
    queueMicrotask(() => {
      if (!form.current) return;
      input.fill(fieldSetOf(form.current));
      setClashes(input.clashes);
    });
  });

  useLayoutEffect(() => {
    // After the fields, which may lock.
    queueMicrotask(async () => {
      const { outcome } = input;
      if (outcome) {
        const isDone = await latest.current.write.follow(outcome, {
          done: input.drop,
          failed() {},
        });
        if (isDone) latest.current.keeping.onArrived?.();
        else goOnUnlocked();
      }
      const { operation } = input;
      if (operation) latest.current.write.resume?.(operation);
    });
  }, [input, goOnUnlocked]);

  function choose(name: string, side: ClashSide): void {
    if (!form.current) return;
    input.choose(fieldSetOf(form.current), name, side);
    setClashes(input.clashes);
    latest.current.write.showError("");
  }

  return { input, clashes, choose };
}
