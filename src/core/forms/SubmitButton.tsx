import { Icon } from "../kit/Icon";
import type { IconName } from "../kit/iconRegistry";
import { useActionLock } from "../loading/ActionLock";
import { useForm } from "./FormContext";

interface SubmitButtonProps {
  label: string;
  icon?: IconName;
  /** The label during a write. */
  busyLabel?: string;
  /** Shows a spinner, for writes that take long. */
  spins?: boolean;
  /** The label while the outcome of the last write is unknown. */
  againLabel?: string;
  danger?: boolean;
  /** Not the form's main button. */
  secondary?: boolean;
  /** The form can't be sent yet. A write with an unknown outcome can still be repeated. */
  blocked?: boolean;
  /** A click leaves focus in the field, where the user goes on typing. */
  keepsFocus?: boolean;
}

export function SubmitButton(props: SubmitButtonProps) {
  const { label, icon = "Save", spins, danger, secondary, blocked, keepsFocus } = props;
  const { busyLabel = "Zapisuję…", againLabel = "Ponów tę samą operację" } = props;
  const { busy, pending } = useForm().write;
  const { isActionRunning } = useActionLock();
  return (
    <button
      type="submit"
      className={danger ? "button danger" : secondary ? "button" : "button primary"}
      onMouseDown={keepsFocus ? (event) => event.preventDefault() : undefined}
      disabled={busy || isActionRunning || (blocked && !pending)}
    >
      {busy && spins ? (
        <span className="spinner" />
      ) : (
        <Icon name={pending ? "RefreshCw" : icon} size={18} />
      )}
      {busy ? busyLabel : pending ? againLabel : label}
    </button>
  );
}
