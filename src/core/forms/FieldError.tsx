import type { ReactNode } from "react";
import { Icon } from "../kit/Icon";

/** The error below a field. */
export const FieldError = ({ id, children }: { id?: string; children: ReactNode }) => (
  <span id={id} className="field-error">
    <Icon name="AlertCircle" size={15} />
    {children}
  </span>
);
