import type { ComponentProps } from "react";

type SchoolCodeFieldProps = Pick<
  ComponentProps<"input">,
  "defaultValue" | "maxLength" | "placeholder"
>;

/** The code of the school or learning space, for users who have not signed in. */
export const SchoolCodeField = (props: SchoolCodeFieldProps) => (
  <label className="field">
    Kod szkoły lub konta
    <input
      {...props}
      name="schoolCode"
      required
      autoComplete="organization"
      autoCapitalize="none"
      spellCheck={false}
    />
  </label>
);
