import { FormError } from "../../core/forms/FormError";
import { SubmitButton } from "../../core/forms/SubmitButton";
import { Icon } from "../../core/kit/Icon";
import { useActionLock } from "../../core/loading/ActionLock";
import "./SettingsFooter.css";

interface SettingsFooterProps {
  /** The save button's text. */
  label: string;
  onReload: () => void;
}

/** The footer of a settings form, with a button that reloads the saved settings. */
export function SettingsFooter({ label, onReload }: SettingsFooterProps) {
  const { isActionRunning } = useActionLock();
  return (
    <footer className="settings-end">
      <FormError />
      <SubmitButton label={label} />
      {/* `disabled` would make the button lose focus. */}
      <button
        type="button"
        className="button"
        aria-disabled={isActionRunning}
        onClick={() => isActionRunning || onReload()}
      >
        <Icon name="RefreshCw" size={18} />
        Wczytaj ponownie
      </button>
    </footer>
  );
}
