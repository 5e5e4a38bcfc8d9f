import { useRef, useState } from "react";
import { type LeadStatus, leadStatuses, type WebsiteLead } from "../../business/lead";

interface LeadStatusSelectProps {
  lead: WebsiteLead;
  busy: boolean;
  onMove: (status: LeadStatus) => void;
}

/** In milliseconds; long enough to press an arrow key again. */
const KEYS_REST = 1000;

/**
 * The status of a request. Arrow keys select every status in between, so send the selected one only
 * after a pause or when the field loses focus.
 */
export function LeadStatusSelect({ lead, busy, onMove }: LeadStatusSelectProps) {
  const [passed, setPassed] = useState<LeadStatus>();
  const isByKeys = useRef(false);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);

  function send(status: LeadStatus) {
    clearTimeout(rest.current);
    setPassed(undefined);
    if (status !== lead.status) onMove(status);
  }

  function choose(status: LeadStatus) {
    clearTimeout(rest.current);
    if (!isByKeys.current) return send(status);
    setPassed(status);
    rest.current = setTimeout(() => send(status), KEYS_REST);
  }

  return (
    <select
      aria-label={`Status: ${lead.name}`}
      translate="no"
      value={passed ?? lead.status}
      disabled={busy}
      onKeyDown={() => {
        isByKeys.current = true;
      }}
      onPointerDown={() => {
        isByKeys.current = false;
      }}
      onChange={({ target }) => {
        const status = leadStatuses.find((one) => one === target.value);
        if (status) choose(status);
      }}
      onBlur={() => passed && send(passed)}
    >
      {leadStatuses.map((status) => (
        <option key={status}>{status}</option>
      ))}
    </select>
  );
}
