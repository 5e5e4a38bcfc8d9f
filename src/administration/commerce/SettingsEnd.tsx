import { FormError } from "../../core/forms/FormError";
import { SubmitButton } from "../../core/forms/SubmitButton";
import { Icon } from "../../core/kit/Icon";
import { useTurn } from "../../core/loading/OneAtATime";
import "./SettingsEnd.css";

interface SettingsEndProps {
  /** The save button's text. */
  label: string;
  onReload: () => void;
}

/** The end of a settings form, with a button that reloads the saved settings. */
export function SettingsEnd({ label, onReload }: SettingsEndProps) {
  const { isTaken } = useTurn();
  return (
    <footer className="settings-end">
      <FormError />
      <SubmitButton label={label} />
      {/* `disabled` would make the button lose focus. */}
      <button
        type="button"
        className="button"
        aria-disabled={isTaken}
        onClick={() => isTaken || onReload()}
      >
        <Icon name="RefreshCw" size={18} />
        Wczytaj ponownie
      </button>
    </footer>
  );
}
