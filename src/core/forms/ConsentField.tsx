import type { ReactNode } from "react";
import { CheckField, type CheckFieldProps } from "./CheckField";
import "./ConsentField.css";

interface ConsentFieldProps extends Omit<CheckFieldProps, "label" | "className"> {
  /** The whole sentence, with links to the documents. */
  children: ReactNode;
}

/** A consent, in small print. */
export const ConsentField = ({ children, ...input }: ConsentFieldProps) => (
  <CheckField {...input} className="consent-field" label={children} />
);
