import { useCallback, useState } from "react";

const SHOWN_FOR = 4000;

/** The short notice that screens show; there is only one at a time. */
export function useNotice() {
  const [notice, setNotice] = useState("");
  const toast = useCallback((message: string) => {
    setNotice(message);
    // Not restarted for a second notice: it disappears with the first one.
    setTimeout(() => setNotice(""), SHOWN_FOR);
  }, []);
  return { notice, toast };
}
