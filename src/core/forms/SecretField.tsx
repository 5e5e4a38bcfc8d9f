import { Field } from "./Field";
import { useSaveCount } from "./useSaveCount";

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
 * A key or password that the server never returns. If the field is left empty, the server keeps the
 * stored one. The typed value exists only in this field, which is emptied after a save.
 */
export function SecretField(props: SecretFieldProps) {
  const saves = useSaveCount();
  // The browser hides only one-line fields, so a key of several lines can't be a password field.
  if (props.rows) return <Field key={saves} {...props} autoComplete="off" data-secret />;
  // Otherwise the browser would fill in one of the user's own passwords.
  return <Field key={saves} {...props} type="password" autoComplete="new-password" />;
}
