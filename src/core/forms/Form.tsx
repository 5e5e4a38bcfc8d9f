import { type ReactNode, useEffect, useMemo, useRef } from "react";
import { FormContext, type FormWrite } from "./FormContext";
import { type FormReader, formReader } from "./formReader";
import { markedFields } from "./markedFields";
import "./Form.css";

interface FormProps {
  write: FormWrite;
  /** Reads the form at once, before its fields lock. */
  onSubmit: (form: FormReader) => void;
  children: ReactNode;
}

/**
 * A form whose parts know its write: `FormFields` lock, each `Field` shows what it was refused for,
 * `FormError` tells the rest, `SubmitButton` says what a press will do.
 */
export function Form({ write, onSubmit, children }: FormProps) {
  const form = useRef<HTMLFormElement>(null);
  const names = useRef<string[]>([]);
  const { issues, error } = write;
  const marked = useMemo(() => markedFields(issues, names.current), [issues]);

  // What went wrong must not wait below the edge of a long form.
  useEffect(() => {
    const find = (selector: string) => form.current?.querySelector<HTMLElement>(selector);
    if (marked.size) find("[aria-invalid=true]")?.focus();
    else if (error) find("[role=alert]")?.scrollIntoView({ block: "nearest" });
  }, [marked, error]);

  return (
    <FormContext value={{ write, marked }}>
      <form
        ref={form}
        onSubmit={(event) => {
          event.preventDefault();
          // React passes events of a dialog on to the form that it was opened from.
          event.stopPropagation();
          names.current = fieldNames(event.currentTarget);
          onSubmit(formReader(event.currentTarget));
        }}
      >
        {children}
      </form>
    </FormContext>
  );
}

/** In the order of the form, without those that could not show the user what they were refused for. */
function fieldNames(form: HTMLFormElement): string[] {
  const fields = form.querySelectorAll("[name]:not([type=hidden], [type=checkbox], [type=radio])");
  return [...fields].map((field) => field.getAttribute("name") ?? "");
}
