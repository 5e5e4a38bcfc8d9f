import { FormError } from "../../core/forms/FormError";
import { SubmitButton } from "../../core/forms/SubmitButton";
import { Icon } from "../../core/kit/Icon";
import { useTurn } from "../../core/loading/OneAtATime";
import "./SettingsEnd.css";

interface SettingsEndProps {
  /** What the button reads that saves. */
  label: string;
  onReload: () => void;
}

/** The end of a form whose stored settings can be read again. */
export function SettingsEnd({ label, onReload }: SettingsEndProps) {
  const { isTaken } = useTurn();
  return (
    <footer className="settings-end">
      <FormError />
      <SubmitButton label={label} />
      {/* Disabled, it would lose the keyboard. */}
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
