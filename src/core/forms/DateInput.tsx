import { type InputHTMLAttributes, useLayoutEffect, useRef, useState } from "react";

/**
 * A date or time whose value the caller knows. With React's own `value`, Firefox would empty the
 * whole date while a part of it is missing or the day doesn't exist yet, such as 31 November.
 */
export function DateInput({ value, ...attributes }: InputHTMLAttributes<HTMLInputElement>) {
  const [first] = useState(value);
  const field = useRef<HTMLInputElement>(null);
  // Also while `value` stays the same: the caller may have refused the user's date.
  useLayoutEffect(() => {
    if (field.current && field.current.value !== value) field.current.value = String(value);
  });
  return <input {...attributes} ref={field} defaultValue={first} />;
}
