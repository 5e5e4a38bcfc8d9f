import {
  type RefObject,
  useContext,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useState,
} from "react";
import { SchoolContext } from "../school/SchoolContext";
import { announce } from "../school/schoolEvents";
import { guardInput, type InputState } from "../unsaved/leaving";
import type { Conflict, ConflictSide } from "./conflict";
import type { FormWrite } from "./FormContext";
import { FormInput } from "./FormInput";
import { accessFields } from "./fieldAccess";
import { holdsSecret } from "./fieldValue";
import type { DraftOptions } from "./keptInput";
import { useKeptSecrets } from "./useKeptSecrets";

const LEFT_UNCONFIRMED = "Nie wiadomo, czy to dotarło. Treść czeka tam, gdzie ją wpisano.";

/** Keeps a form's unsent input during its write, when the form closes and when its data changes. */
export function useKeptInput(
  form: RefObject<HTMLFormElement | null>,
  write: FormWrite,
  options: DraftOptions,
  restart: () => void,
) {
  const school = useContext(SchoolContext);
  const userId = school?.b.user.id ?? "";
  const [input] = useState(() => new FormInput(userId, options, write.locksWhileUnknown));
  // Must come before the effect below, which removes the secrets when the form closes.
  useKeptSecrets(form, input);
  const [conflicts, setConflicts] = useState<readonly Conflict[]>([]);
  const latest = useEffectEvent(() => ({ write, options, school, restart }));

  useLayoutEffect(() => {
    const operation = () => latest().write.operation?.();
    const writeCallbacks = {
      started: (outcome: Promise<unknown>) =>
        input.startWrite(operation(), outcome, latest().options.findSaved),
      done: input.drop,
      failed() {
        input.keepOperation(operation());
        // The form was closed in the meantime, so show the error in a notice.
        if (!form.current) latest().school?.toast(LEFT_UNCONFIRMED);
        else if (input.isLocked && input.needsRestart) latest().restart();
      },
    };
    const state = (): InputState => {
      const { write, options, school } = latest();
      // Without a signed-in user, nothing is kept.
      if (write.busy || write.pending) return userId ? "restorable" : "changed";
      // The form restores the input when it opens again. After a version conflict, it also compares
      // the input with the server's newest values.
      const willBeRestored =
        options.closesSilently ||
        (options.needsClass && school?.b.classes.length === 0) ||
        (options.detectsConflicts && write.isStale);
      if (!willBeRestored && form.current && holdsSecret(form.current)) return "changed";
      if (!input.isChanged()) return "unchanged";
      return willBeRestored ? "restorable" : "changed";
    };
    const { write } = latest();
    write.sentForm.current = writeCallbacks;
    if (form.current) input.attach(accessFields(form.current));
    const drop = () => {
      input.drop();
      latest().write.withdraw?.();
      // A form in the footer stays on the next page and must not show the text any more. Other
      // forms close first and need no restart.
      setTimeout(() => form.current && latest().restart());
    };
    const release = guardInput({ element: () => form.current, state, drop });
    return () => {
      release();
      input.close();
      if (write.sentForm.current === writeCallbacks) write.sentForm.current = undefined;
    };
  }, [form, input, userId]);

  // Reload the lists, so that the form has the newest data when it opens again.
  const isOutdated = write.isStale && options.detectsConflicts;
  useEffect(() => {
    if (isOutdated) announce("vs:school");
  }, [isOutdated]);

  useLayoutEffect(() => {
    // React must have finished rendering before it gets more input events.
    queueMicrotask(() => {
      if (!form.current) return;
      input.fill();
      setConflicts(input.conflicts);
    });
  });

  useLayoutEffect(() => {
    // Runs after the effect above has filled in the fields: resuming a write may lock them.
    queueMicrotask(async () => {
      const { outcome } = input;
      if (outcome) {
        const isDone = await latest().write.follow(outcome, {
          done: input.drop,
          failed() {},
        });
        if (isDone) latest().options.onEarlierWriteDone?.();
        else if (input.needsRestart) latest().restart();
      }
      const { operation } = input;
      if (operation) latest().write.resume?.(operation);
    });
  }, [input]);

  useEffect(() => {
    const { findSaved, onFoundSaved } = options;
    if (!onFoundSaved || write.busy || !input.hasArrived(findSaved)) return;
    write.settle?.();
    onFoundSaved();
  });

  function choose(name: string, side: ConflictSide): void {
    input.choose(name, side);
    setConflicts(input.conflicts);
    write.showError("");
  }

  return { input, conflicts, choose };
}
