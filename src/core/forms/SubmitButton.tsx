import { Icon } from "../kit/Icon";
import type { IconName } from "../kit/iconRegistry";
import { useTurn } from "../loading/OneAtATime";
import { useForm } from "./FormContext";

interface SubmitButtonProps {
  label: string;
  icon?: IconName;
  /** What it reads while the write is under way. */
  busyLabel?: string;
  /** It takes long enough for its user to want a sign of life. */
  spins?: boolean;
  /** What it reads while a write whose outcome is unknown waits to be repeated. */
  againLabel?: string;
  danger?: boolean;
  /** Another button of the form is the next step. */
  quiet?: boolean;
  /** Something that the write needs is missing; repeating a write that was sent stays possible. */
  blocked?: boolean;
  /** A press leaves the keyboard in the field, where the next text is written. */
  keepsFocus?: boolean;
}

export function SubmitButton(props: SubmitButtonProps) {
  const { label, icon = "Save", spins, danger, quiet, blocked, keepsFocus } = props;
  const { busyLabel = "Zapisuję…", againLabel = "Ponów tę samą operację" } = props;
  const { busy, pending } = useForm().write;
  const { isTaken } = useTurn();
  return (
    <button
      type="submit"
      className={danger ? "button danger" : quiet ? "button" : "button primary"}
      onMouseDown={keepsFocus ? (event) => event.preventDefault() : undefined}
      disabled={busy || isTaken || (blocked && !pending)}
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
