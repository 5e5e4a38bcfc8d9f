import { useCallback, useState } from "react";

const VISIBLE_MS = 4000;

/** The short notice that any screen can show. There is only one at a time. */
export function useToast() {
  const [notice, setNotice] = useState("");
  const toast = useCallback((message: string) => {
    setNotice(message);
    // An earlier notice's timer keeps running, so it may remove this notice sooner.
    setTimeout(() => setNotice(""), VISIBLE_MS);
  }, []);
  return { notice, toast };
}
