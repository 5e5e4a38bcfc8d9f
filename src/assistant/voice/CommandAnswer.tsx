import { searchLabel, type VoiceCommand } from "./parseVoiceCommand";
import { useVoiceCommand } from "./useVoiceCommand";

interface CommandAnswerProps {
  text: string;
  disabled: boolean;
  onCarryOut: (command: VoiceCommand) => void;
}

/** What the words would do, before they do it. */
export function CommandAnswer({ text, disabled, onCarryOut }: CommandAnswerProps) {
  const command = useVoiceCommand(text);
  return (
    <div className="voice-answer" role="status">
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
            onClick={() => onCarryOut(command)}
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

/** A search names what it looks for in the user's own words, which may be those of a screen. */
export function CommandLabel({ label }: { label: string }) {
  if (!label.startsWith(searchLabel)) return label;
  return (
    <>
      {"Wyszukaj: "}
      <span translate="no">{label.slice(searchLabel.length)}</span>
    </>
  );
}
