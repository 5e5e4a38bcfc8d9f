import { searchPrefix, type VoiceCommand } from "./parseVoiceCommand";
import { useVoiceCommand } from "./useVoiceCommand";

interface CommandPreviewProps {
  text: string;
  disabled: boolean;
  onRun: (command: VoiceCommand) => void;
}

/** Shows what the command would do before it runs. */
export function CommandPreview({ text, disabled, onRun }: CommandPreviewProps) {
  const command = useVoiceCommand(text);
  return (
    <div className="voice-preview" role="status">
      {command && (
        <>
          <div>
            <b>
              <CommandLabel label={command.label} />
            </b>
            <p>
              {command.kind === "prepare"
                ? "Najpierw uzupełnisz formularz. Generowanie uruchomisz osobnym przyciskiem."
                : "Otworzę wskazany widok."}
            </p>
          </div>
          <button
            type="button"
            className="button primary"
            disabled={disabled}
            onClick={() => onRun(command)}
          >
            Wykonaj
          </button>
        </>
      )}
      {!command && text.trim() && (
        <p>
          Nie rozpoznaję tego polecenia. Użyj jednej z propozycji. Głos nie publikuje, nie usuwa ani
          nie wysyła danych.
        </p>
      )}
    </div>
  );
}

/**
 * A command's label. The user's search words are not translated, even if they match a screen's
 * name.
 */
export function CommandLabel({ label }: { label: string }) {
  if (!label.startsWith(searchPrefix)) return label;
  return (
    <>
      {"Wyszukaj: "}
      <span translate="no">{label.slice(searchPrefix.length)}</span>
    </>
  );
}
