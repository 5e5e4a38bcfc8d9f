import { Field } from "../../core/forms/Field";
import { accountLimits } from "./schoolAccount";

interface NewPasswordFieldProps {
  label: string;
  name: string;
  wide?: boolean;
}

/** A password to be set. The browser must not fill in one that the user has elsewhere. */
export const NewPasswordField = (props: NewPasswordFieldProps) => (
  <Field
    {...props}
    type="password"
    autoComplete="new-password"
    required
    minLength={accountLimits.password}
    maxLength={200}
  />
);
