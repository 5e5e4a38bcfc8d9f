import type { ReactNode } from "react";
import { CheckField, type CheckFieldProps } from "./CheckField";
import "./ConsentField.css";

interface ConsentFieldProps extends Omit<CheckFieldProps, "label" | "className"> {
  /** A whole sentence, with links to what is agreed to. */
  children: ReactNode;
}

/** What its user agrees to, in the small print that such sentences need. */
export const ConsentField = ({ children, ...input }: ConsentFieldProps) => (
  <CheckField {...input} className="consent-field" label={children} />
);
