import { useCallback, useState } from "react";

const SHOWN_FOR = 4000;

/** The one short notice that screens may show. */
export function useNotice() {
  const [notice, setNotice] = useState("");
  const toast = useCallback((message: string) => {
    setNotice(message);
    setTimeout(() => setNotice(""), SHOWN_FOR);
  }, []);
  return { notice, toast };
}
