import { type InputHTMLAttributes, type ReactNode, useContext, useId } from "react";
import { useUiText } from "../translation/useUiText";
import { ChoiceSelect } from "./ChoiceSelect";
import { DateInput } from "./DateInput";
import { FieldError } from "./FieldError";
import { FormContext } from "./FormContext";
import type { Choice } from "./Options";
import "./acceptDecimalCommas";
import "./Field.css";

type InputAttributes = Pick<
  InputHTMLAttributes<HTMLInputElement>,
  | "aria-label"
  | "autoComplete"
  | "defaultValue"
  | "disabled"
  | "enterKeyHint"
  | "form"
  | "id"
  | "inputMode"
  | "list"
  | "max"
  | "maxLength"
  | "min"
  | "minLength"
  | "onInput"
  | "pattern"
  | "placeholder"
  | "readOnly"
  | "required"
  | "step"
  | "title"
  | "value"
>;

interface FieldProps<Value extends string> extends InputAttributes {
  label: string;
  /** The key in the request body; the server's issues mark the field by this name. */
  name?: string;
  type?:
    | "text"
    | "date"
    | "time"
    | "datetime-local"
    | "number"
    | "email"
    | "tel"
    | "url"
    | "password"
    | "search";
  /** Renders a text area with this many lines. */
  rows?: number;
  /** Renders a select with these choices. */
  choices?: readonly Choice<Value>[];
  /** With `choices`, the value is one of them. */
  onValue?: (value: Value) => void;
  /** Called on blur: the user has finished typing. */
  onLeave?: () => void;
  hint?: ReactNode;
  /** An error that the caller has found; otherwise, the field shows the form's own error. */
  problem?: string;
  /** Takes the form's whole width, as text areas always do. */
  wide?: boolean;
}

/** A labelled input, text area or select, with its error below. */
export function Field<Value extends string = string>(props: FieldProps<Value>) {
  const {
    label,
    name,
    type = "text",
    rows,
    choices,
    onValue,
    onLeave,
    onInput,
    hint,
    problem,
    wide: _,
    ...attributes
  } = props;
  const ownId = useId();
  const id = attributes.id ?? ownId;
  const form = useContext(FormContext);
  const isInvalid = problem !== undefined || form?.marked.has(name ?? id);

  const described = [isInvalid && `${id}-error`, hint && `${id}-hint`].filter(Boolean).join(" ");

  const control = {
    ...attributes,
    max: attributes.max ?? lastDays[type],
    id,
    name,
    "aria-invalid": isInvalid || undefined,
    "aria-describedby": described || undefined,
    onBlur: onLeave,
    onChange:
      onValue && ((event: { target: { value: string } }) => onValue(event.target.value as Value)),
  };

  return (
    <div className={`field ${widthClass(props)}`}>
      <label htmlFor={id}>{label}</label>
      {choices ? (
        <ChoiceSelect {...control} choices={choices} />
      ) : rows ? (
        <textarea {...control} rows={rows} style={{ minHeight: `calc(${rows}lh + 24px)` }} />
      ) : control.value !== undefined && /date|time/.test(type) ? (
        <DateInput {...control} type={type} />
      ) : (
        <input
          {...control}
          type={type}
          inputMode={attributes.inputMode ?? inputModeOf(props)}
          onInput={onInput}
        />
      )}
      {hint && (
        <small id={`${id}-hint`} className="muted">
          {hint}
        </small>
      )}
      {isInvalid && (
        <FieldError id={`${id}-error`}>
          {problem ?? form?.marked.get(name ?? id) ?? <FieldToCheck label={label} />}
        </FieldError>
      )}
    </div>
  );
}

/** Without a `max`, browsers accept years of six digits, which can't be read as dates. */
const lastDays: Record<string, string | undefined> = {
  date: "9999-12-31",
  "datetime-local": "9999-12-31T23:59",
};

/** Translates the label separately, since translating the sentence leaves the label Polish. */
function FieldToCheck({ label }: { label: string }) {
  const name = useUiText()(label).toLocaleLowerCase("pl");
  return `Sprawdź pole: ${name}.`;
}

type FieldShape = Pick<FieldProps<string>, "wide" | "rows" | "type" | "step">;

function widthClass({ wide, rows, type }: FieldShape): "wide" | "short" | "" {
  if (wide || rows) return "wide";
  return type === "time" || type === "number" ? "short" : "";
}

/** Phones offer a decimal separator only for the input mode `decimal`. */
function inputModeOf({ type, step }: FieldShape): "numeric" | "decimal" | undefined {
  if (type !== "number") return undefined;
  return step === undefined || Number.isInteger(Number(step)) ? "numeric" : "decimal";
}
