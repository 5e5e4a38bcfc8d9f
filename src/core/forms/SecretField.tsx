import { Field } from "./Field";
import { useSaves } from "./useSaves";

type SecretFieldProps = Pick<
  React.ComponentProps<typeof Field>,
  | "label"
  | "name"
  | "placeholder"
  | "hint"
  | "required"
  | "minLength"
  | "maxLength"
  | "rows"
  | "wide"
>;

/**
 * A key or a password that the school takes and never gives back: left empty, it keeps what is
 * stored. It stands nowhere but in this field, and not even there once it is saved.
 */
export function SecretField(props: SecretFieldProps) {
  const saves = useSaves();
  // A key of several lines is no password to the browser, which hides only those.
  if (props.rows) return <Field key={saves} {...props} autoComplete="off" data-secret />;
  // The browser would fill in a password of the user's own.
  return <Field key={saves} {...props} type="password" autoComplete="new-password" />;
}
