import { useState } from "react";
import { useLocation } from "react-router";
import { Icon } from "../../core/kit/Icon";
import { useOpenAt } from "../../core/kit/useOpenAt";
import { VoiceCommandDialog } from "./VoiceCommandDialog";

/** The button in the top bar that opens the dialog for voice commands. */
export function VoiceCommandButton() {
  const [isOpen, setOpen] = useOpenAt(useLocation().pathname);
  // Kept here, so that the text survives closing the dialog.
  const [text, setText] = useState("");
  return (
    <>
      <button
        type="button"
        className="icon-button topbar-tool"
        aria-label="Polecenia głosowe"
        onClick={() => setOpen(true)}
      >
        <Icon name="Mic" />
      </button>
      {isOpen && <VoiceCommandDialog text={text} onText={setText} onClose={() => setOpen(false)} />}
    </>
  );
}
