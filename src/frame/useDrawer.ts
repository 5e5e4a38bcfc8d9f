import { type MouseEvent, useCallback, useEffect, useRef } from "react";
import { useLocation } from "react-router";
import { useOpenAt } from "../core/kit/useOpenAt";

/** The sidebar as a drawer on a phone. */
export function useDrawer() {
  // A new address closes the drawer.
  const [isOpen, setOpen] = useOpenAt(useLocation().key);
  const sidebar = useRef<HTMLElement>(null);
  const opener = useRef<HTMLElement>(null);

  const open = (event: MouseEvent<HTMLElement>) => {
    opener.current = event.currentTarget;
    setOpen(true);
  };
  const close = useCallback(() => setOpen(false), [setOpen]);

  useEffect(() => {
    if (!isOpen) return;
    sidebar.current?.focus();
    const closeByKey = (event: KeyboardEvent) => {
      if (event.key !== "Escape") return;
      event.preventDefault();
      close();
    };
    // In a wide window the sidebar is always visible, so there is nothing to close.
    const wide = matchMedia("(width > 47.5rem)");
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
