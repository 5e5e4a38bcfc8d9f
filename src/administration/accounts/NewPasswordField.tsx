import { Field } from "../../core/forms/Field";
import { accountLimits } from "./schoolAccount";

interface NewPasswordFieldProps {
  label: string;
  name: string;
  wide?: boolean;
}

/** A field for a new password. The browser must not fill in a saved one. */
export const NewPasswordField = (props: NewPasswordFieldProps) => (
  <Field
    {...props}
    type="password"
    autoComplete="new-password"
    required
    minLength={accountLimits.minPasswordLength}
    maxLength={200}
  />
);
