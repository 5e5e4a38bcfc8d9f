import { useRef, useState } from "react";
import { flushSync } from "react-dom";
import { errorText } from "../core/api/apiError";

/**
 * Runs one request at a time and answers whether one is under way. `tell` gets the text of a
 * failure, and an empty text when the next request begins.
 */
export function useRequest(tell: (error: string) => void) {
  const [busy, setBusy] = useState(false);
  const running = useRef(false);

  async function run(work: () => Promise<void>): Promise<void> {
    if (running.current) return;
    running.current = true;
    const pressed = document.activeElement;
    setBusy(true);
    tell("");
    try {
      await work();
    } catch (failure) {
      tell(errorText(failure));
    }
    running.current = false;
    flushSync(() => setBusy(false));
    // A button that was disabled has lost the focus, and with it the place of a keyboard's user.
    if (document.activeElement === document.body && pressed instanceof HTMLElement) {
      pressed.focus({ preventScroll: true });
    }
  }

  return [busy, run] as const;
}
