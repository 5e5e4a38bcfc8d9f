import { Icon } from "../../core/kit/Icon";
import { returnFocusToField } from "../log/returnFocusToField";
import { assistantLimits } from "../protocol/limits";

interface TutorFormProps {
  /** The field's id. */
  id: string;
  text: string;
  busy: boolean;
  onText: (text: string) => void;
  onSend: () => void;
}

export function TutorForm({ id, text, busy, onText, onSend }: TutorFormProps) {
  return (
    <form
      onSubmit={(event) => {
        event.preventDefault();
        if (busy) return;
        returnFocusToField(event);
        onSend();
      }}
    >
      <textarea
        id={id}
        rows={2}
        maxLength={assistantLimits.message}
        aria-label="Twoja wiadomość do Velty"
        placeholder="Co chcesz dziś zrozumieć?"
        value={text}
        onChange={({ target }) => onText(target.value)}
        onKeyDown={(event) => {
          // While an input method composes a word, Enter only confirms the word.
          if (event.key !== "Enter" || event.shiftKey || event.nativeEvent.isComposing) return;
          event.preventDefault();
          event.currentTarget.form?.requestSubmit();
        }}
      />
      <button
        type="submit"
        className="button primary"
        aria-label="Wyślij wiadomość"
        disabled={busy || !text.trim()}
      >
        <Icon name="ArrowUp" size={26} />
      </button>
      <small>
        AI może się pomylić. Sprawdź ważne informacje z nauczycielem. Nie podawaj danych osobowych.
      </small>
    </form>
  );
}
