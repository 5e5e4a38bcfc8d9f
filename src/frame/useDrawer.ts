import { type MouseEvent, useCallback, useEffect, useRef, useState } from "react";
import { useLocation } from "react-router";

/** The sidebar as a drawer over a narrow screen. */
export function useDrawer() {
  const { key } = useLocation();
  const [openAt, setOpenAt] = useState<string>();
  const sidebar = useRef<HTMLElement>(null);
  const opener = useRef<HTMLElement>(null);

  const isOpen = openAt === key;
  // Forgotten, not only closed: going back in history must not open it again.
  if (openAt !== undefined && !isOpen) setOpenAt(undefined);

  const open = (event: MouseEvent<HTMLElement>) => {
    opener.current = event.currentTarget;
    setOpenAt(key);
  };
  const close = useCallback(() => setOpenAt(undefined), []);

  useEffect(() => {
    if (!isOpen) return;
    sidebar.current?.focus();
    const closeByKey = (event: KeyboardEvent) => {
      if (event.key !== "Escape") return;
      event.preventDefault();
      close();
    };
    // On a wide screen the sidebar is no drawer, and nothing would show how to close it.
    const wide = matchMedia("(width > 760px)");
    window.addEventListener("keydown", closeByKey);
    wide.addEventListener("change", close);
    return () => {
      window.removeEventListener("keydown", closeByKey);
      wide.removeEventListener("change", close);
      opener.current?.focus();
    };
  }, [isOpen, close]);

  return { isOpen, open, close, sidebar };
}
