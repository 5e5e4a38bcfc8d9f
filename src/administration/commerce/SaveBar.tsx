import type { ReactNode } from "react";
import { FormError } from "../../core/forms/FormError";
import { SubmitButton } from "../../core/forms/SubmitButton";
import "./SaveBar.css";

interface SaveBarProps {
  /** The button's text. */
  label: string;
  /** What saving does and does not do. */
  children: ReactNode;
}

/** The footer of a long settings form, with its save button. */
export const SaveBar = ({ label, children }: SaveBarProps) => (
  <footer className="card save-bar">
    <p className="muted">{children}</p>
    <FormError />
    <SubmitButton label={label} />
  </footer>
);
