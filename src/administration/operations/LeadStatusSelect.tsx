import { useRef, useState } from "react";
import { type LeadStatus, leadStatuses, type WebsiteLead } from "../../business/lead";

interface LeadStatusSelectProps {
  lead: WebsiteLead;
  busy: boolean;
  onStatus: (status: LeadStatus) => void;
}

/** In milliseconds; long enough to press an arrow key again. */
const SEND_DELAY = 1000;

/**
 * The status of a lead. Arrow keys select every status in between, so send the selected one only
 * after a pause or when the field loses focus.
 */
export function LeadStatusSelect({ lead, busy, onStatus }: LeadStatusSelectProps) {
  const [unsent, setUnsent] = useState<LeadStatus>();
  const usesKeyboard = useRef(false);
  const sendTimer = useRef<ReturnType<typeof setTimeout>>(undefined);

  function send(status: LeadStatus) {
    clearTimeout(sendTimer.current);
    setUnsent(undefined);
    if (status !== lead.status) onStatus(status);
  }

  function choose(status: LeadStatus) {
    clearTimeout(sendTimer.current);
    if (!usesKeyboard.current) return send(status);
    setUnsent(status);
    sendTimer.current = setTimeout(() => send(status), SEND_DELAY);
  }

  return (
    <select
      aria-label={`Status: ${lead.name}`}
      translate="no"
      value={unsent ?? lead.status}
      disabled={busy}
      onKeyDown={() => {
        usesKeyboard.current = true;
      }}
      onPointerDown={() => {
        usesKeyboard.current = false;
      }}
      onChange={({ target }) => {
        const status = leadStatuses.find((one) => one === target.value);
        if (status) choose(status);
      }}
      onBlur={() => unsent && send(unsent)}
    >
      {leadStatuses.map((status) => (
        <option key={status}>{status}</option>
      ))}
    </select>
  );
}
