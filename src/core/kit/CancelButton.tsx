import { useContext } from "react";
import { CloseContext } from "./CloseContext";

export function CancelButton({ disabled }: { disabled?: boolean }) {
  const close = useContext(CloseContext);
  return (
    <button type="button" className="button" onClick={close} disabled={disabled}>
      Anuluj
    </button>
  );
}
