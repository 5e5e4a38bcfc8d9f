import { useState } from "react";
import { useLocation } from "react-router";
import { Icon } from "../../core/kit/Icon";
import { useOpenAt } from "../../core/kit/useOpenAt";
import { VoiceCommandDialog } from "./VoiceCommandDialog";

/** Opens a screen by its name, from everywhere. */
export function VoiceCommandButton() {
  const [isOpen, setOpen] = useOpenAt(useLocation().pathname);
  // It waits here for a dialog that was closed too soon.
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
