import { useNavigate } from "react-router";
import { Field } from "../../core/forms/Field";
import { handleFormKey } from "../../core/forms/formKeys";
import { Icon } from "../../core/kit/Icon";
import { materialDraftState } from "../materialDraft";
import { assistantLimits } from "../protocol/limits";
import { CommandLabel } from "../voice/CommandPreview";
import { COMMAND_LIMIT } from "../voice/parseVoiceCommand";
import { useVoiceCommand } from "../voice/useVoiceCommand";
import type { StudioConversation } from "./useConversation";

/** Sends the next message, or shows what the next command will do before it runs. */
export function StudioForm({ conversation }: { conversation: StudioConversation }) {
  const { runner, view } = conversation;
  const { text, phase } = view;
  if (view.tab === "commands") return <CommandForm conversation={conversation} />;

  return (
    <form
      onKeyDown={handleFormKey}
      onSubmit={(event) => {
        event.preventDefault();
        if (phase === "idle") void runner.send();
      }}
    >
      <Field
        label="Twoja wiadomość"
        rows={3}
        maxLength={assistantLimits.message}
        placeholder="Napisz lub naciśnij mikrofon…"
        value={text}
        onValue={runner.setText}
      />
      <button type="submit" className="button primary" disabled={phase !== "idle" || !text.trim()}>
        <Icon name="Send" size={18} />
        Wyślij do Velty
      </button>
    </form>
  );
}

function CommandForm({ conversation }: { conversation: StudioConversation }) {
  const { runner, view } = conversation;
  const navigate = useNavigate();
  const command = useVoiceCommand(view.text);
  return (
    <form
      onKeyDown={handleFormKey}
      onSubmit={(event) => {
        event.preventDefault();
        if (!command) return;
        runner.stop();
        runner.setText("");
        navigate(command.path, command.draft && { state: materialDraftState(command.draft) });
      }}
    >
      <Field
        label="Twoje polecenie"
        rows={3}
        maxLength={COMMAND_LIMIT}
        placeholder="Np. otwórz centrum możliwości"
        value={view.text}
        onValue={runner.setText}
      />
      <div className="studio-command" role="status">
        {command ? (
          <>
            <b>
              <CommandLabel label={command.label} />
            </b>
            <button type="submit" className="button primary">
              Wykonaj
            </button>
          </>
        ) : (
          view.text.trim() && <p>Nie rozpoznaję tego polecenia. Wybierz jedną z propozycji.</p>
        )}
      </div>
    </form>
  );
}
