import { useState } from "react";
import { Field } from "./Field";
import { useForm } from "./FormContext";

type SecretFieldProps = Pick<
  React.ComponentProps<typeof Field>,
  "label" | "name" | "placeholder" | "hint" | "required" | "minLength" | "maxLength" | "wide"
>;

/**
 * A key or a password that the school takes and never gives back: left empty, it keeps what is
 * stored. It stands nowhere but in this field, and not even there once it is saved.
 */
export function SecretField(props: SecretFieldProps) {
  const { busy, pending, error } = useForm().write;
  const [{ wasBusy, saves }, setState] = useState({ wasBusy: busy, saves: 0 });
  if (busy !== wasBusy) {
    const isSaved = wasBusy && !pending && !error;
    setState({ wasBusy: busy, saves: isSaved ? saves + 1 : saves });
  }
  // The browser would fill in a password of the user's own.
  return <Field key={saves} {...props} type="password" autoComplete="new-password" />;
}
