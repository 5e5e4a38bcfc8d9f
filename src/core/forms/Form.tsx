import {
  type FormEvent,
  type ReactNode,
  useEffect,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from "react";
import { isUndecided } from "./conflict";
import { FormContext, type FormWrite } from "./FormContext";
import { fieldProblems, goToField, invalidFields, tooLongError } from "./fieldProblems";
import { type BrowserField, fieldValue, isField, mayBeKept, secretFields } from "./fieldValue";
import { handleFormKey } from "./formKeys";
import { type FormReader, formReader } from "./formReader";
import type { DraftOptions } from "./keptInput";
import { markedFields } from "./markedFields";
import { useFocusAfterRebuild } from "./useFocusAfterRebuild";
import { useKeptInput } from "./useKeptInput";
import "./Form.css";

interface FormProps extends DraftOptions {
  write: FormWrite;
  /** Shows the server's own message beside each rejected field. */
  showsIssues?: boolean;
  /** Read the form before any `await`, since its fields may change afterwards. */
  onSubmit: (form: FormReader) => void;
  children: ReactNode;
}

/**
 * A form whose parts share its write: `FormFields` lock, each `Field` shows its own error,
 * `FormError` shows the rest, and `SubmitButton` says what a press will do. Leaving a changed form
 * asks first, and unsent input is kept.
 */
export function Form(props: FormProps) {
  const [restarts, setRestarts] = useState(0);
  // Another `draftKey` means another form, which must not inherit any values. If the `stored` data
  // changes, the new form keeps the user's input and looks for conflicts.
  const key = `${restarts} ${props.draftKey} ${JSON.stringify(props.stored)}`;
  return <KeptForm key={key} onRestart={() => setRestarts(restarts + 1)} {...props} />;
}

interface KeptFormProps extends FormProps {
  onRestart: () => void;
}

function KeptForm(props: KeptFormProps) {
  const { write, showsIssues, onSubmit, onRestart, children, ...options } = props;
  const form = useRef<HTMLFormElement>(null);
  const focused = useRef<EventTarget>(undefined);
  const fields = useRef<ReadonlyMap<string, string | undefined>>(new Map());
  const { input, conflicts, choose } = useKeptInput(form, write, options, onRestart);
  useFocusAfterRebuild(form, options.draftKey, focused);
  const [problems, setProblems] = useState<ReadonlyMap<string, string>>(new Map());
  const { issues, error } = write;
  const refused = useMemo(
    () => markedFields(issues, fields.current, showsIssues),
    [issues, showsIssues],
  );
  const marked = problems.size ? problems : refused;

  // The error may be below the visible part of a long form.
  useEffect(() => {
    const find = (selector: string) => form.current?.querySelector<HTMLElement>(selector);
    if (error) find("[role=alert]")?.scrollIntoView({ block: "nearest" });
    if (refused.size) goToField(find("[aria-invalid=true]"));
  }, [refused, error]);

  // A change in one field can make another one valid.
  useLayoutEffect(() => {
    if (!problems.size || !form.current) return;
    const stillInvalid = fieldProblems(invalidFields(form.current));
    const remaining = [...problems].filter(([name]) => stillInvalid.has(name));
    if (remaining.length < problems.size) setProblems(new Map(remaining));
  });

  function submit(event: FormEvent<HTMLFormElement>) {
    event.preventDefault();
    // React also passes on events of a dialog that was opened from this form.
    event.stopPropagation();
    const element = event.currentTarget;
    const invalid = invalidFields(element);
    setProblems(fieldProblems(invalid));
    if (invalid[0]) {
      goToField(invalid[0]);
      return;
    }
    if (conflicts.some(isUndecided)) {
      const notice = element.querySelector<HTMLElement>(".conflict-notice");
      notice?.focus({ focusVisible: true });
      return;
    }
    fields.current = sentFields(element);
    onSubmit(formReader(element));
  }

  /**
   * The form's field that the event is about. Undefined for secrets, and for fields of a dialog
   * that was opened from this form.
   */
  function fieldAt({ target }: { target: EventTarget }): BrowserField | undefined {
    return mayBeKept(target) && target.form === form.current ? target : undefined;
  }

  return (
    <FormContext
      value={{
        write,
        detectsConflicts: options.detectsConflicts,
        marked,
        input,
        conflicts,
        choose,
      }}
    >
      <form
        ref={form}
        noValidate
        // Otherwise the browser suggests one person's input to the next.
        autoComplete="off"
        onSubmit={submit}
        onKeyDown={handleFormKey}
        // These two events come before any change, so the form can read the old values. Focus alone is
        // not enough: Safari gives a pressed checkbox none.
        onPointerDownCapture={input.read}
        onFocusCapture={({ target }) => {
          // A date or time field whose value changes may get focus again before it reports that.
          if (target !== focused.current) input.read();
          focused.current = target;
        }}
        onInput={(event) => {
          const { target } = event;
          if (isField(target) && target.form === form.current && target.matches(secretFields))
            input.secrets.add(target);
          const { name = "", id = "" } = fieldAt(event) ?? {};
          // Keep only fields with a name: React may give the id to another field next time.
          const value = name && fieldValue(event.currentTarget, name);
          if (name && value !== undefined) input.change(name, value);
          if (problems.has(name || id)) {
            setProblems(new Map([...problems].filter(([other]) => other !== (name || id))));
          }
        }}
      >
        {children}
      </form>
    </FormContext>
  );
}

/**
 * The fields that can show an error of the server, by name and in the form's order. The value is
 * the error text if the field's text is too long, which the client can tell by itself.
 */
function sentFields(form: HTMLFormElement): ReadonlyMap<string, string | undefined> {
  const selector = "[name]:not([type=hidden], [type=checkbox], [type=radio])";
  return new Map(
    [...form.querySelectorAll(selector)].map((field) => [
      field.getAttribute("name") ?? "",
      isField(field) ? tooLongError(field) : undefined,
    ]),
  );
}
