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
import { useKeptSecrets } from "./useKeptSecrets";

const LEFT_UNCONFIRMED = "Nie wiadomo, czy to dotarło. Treść czeka tam, gdzie ją wpisano.";

/** Connects a form's input with its write, and with everything that could close the form. */
export function useKeptInput(
  form: RefObject<HTMLFormElement | null>,
  write: FormWrite,
  keeping: Keeping,
  restart: () => void,
) {
  const school = useContext(SchoolContext);
  const userId = school?.b.user.id ?? "";
  const [input] = useState(() => new FormInput(userId, keeping, write.locks));
  // Before the effect that closes the input, which forgets them.
  useKeptSecrets(form, input);
  const [clashes, setClashes] = useState<readonly Clash[]>([]);
  const latest = useRef({ write, keeping, school, restart });
  latest.current = { write, keeping, school, restart };

  /** The sent values are no longer locked, so compare them with the server's newest ones. */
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
        // The form was closed in the meantime, so show the error in a notice.
        if (!form.current) latest.current.school?.toast(LEFT_UNCONFIRMED);
        else if (input.isLocked) goOnUnlocked();
      },
    };
    const state = (): InputState => {
      const { write, keeping } = latest.current;
      // Without a signed-in user, nothing is kept.
      if (write.busy || write.pending) return userId ? "waiting" : "changed";
      // When the form opens again, it compares the input with the server's newest values.
      const waits = keeping.waits || (keeping.edits && write.isStale);
      if (!waits && form.current && holdsSecret(form.current)) return "changed";
      if (!input.isChanged()) return "unchanged";
      return waits ? "waiting" : "changed";
    };
    const { write } = latest.current;
    write.form.current = sent;
    if (form.current) input.attach(fieldSetOf(form.current));
    const drop = () => {
      input.drop();
      latest.current.write.withdraw?.();
      // A form in the footer stays on the next page and must not show the text any more. Other forms
      // close first and need no restart.
      setTimeout(() => form.current && latest.current.restart());
    };
    const release = guardInput({ element: () => form.current, state, drop });
    return () => {
      release();
      input.close();
      if (write.form.current === sent) write.form.current = undefined;
    };
  }, [form, input, goOnUnlocked, userId]);

  // The form can only be opened on the newest record after the list has reloaded.
  const isOutdated = write.isStale && keeping.edits;
  useEffect(() => {
    if (isOutdated) announce("vs:school");
  }, [isOutdated]);

  useLayoutEffect(() => {
    // React must have finished rendering before it gets more input events.
    queueMicrotask(() => {
      if (!form.current) return;
      input.fill(fieldSetOf(form.current));
      setClashes(input.clashes);
    });
  });

  useLayoutEffect(() => {
    // After the fields, since this may lock them.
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
