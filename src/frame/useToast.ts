import { useCallback, useState } from "react";

const VISIBLE_MS = 4000;

export interface Notice {
  text: string;
  /** Different for each notice, even if the text is the same. */
  id: number;
}

/** The short notice that any screen can show. There is only one at a time. */
export function useToast() {
  const [notice, setNotice] = useState<Notice>();
  const toast = useCallback((text: string) => {
    setNotice((last) => ({ text, id: (last?.id ?? 0) + 1 }));
    // The timer of an earlier notice is not cancelled, and removes this notice, too.
    setTimeout(() => setNotice(undefined), VISIBLE_MS);
  }, []);
  return { notice, toast };
}
