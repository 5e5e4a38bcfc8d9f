import type { ReactNode } from "react";
import { Icon } from "../kit/Icon";

/** Why a field can't be sent as it is. */
export const FieldError = ({ id, children }: { id?: string; children: ReactNode }) => (
  <span id={id} className="field-error">
    <Icon name="AlertCircle" size={15} />
    {children}
  </span>
);
