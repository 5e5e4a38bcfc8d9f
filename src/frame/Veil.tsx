import { type ReactNode, useLayoutEffect, useRef } from "react";
import "./Veil.css";

/** Hides the whole page at once, until a `Veil` is unmounted. */
export function veilPage(): void {
  document.documentElement.dataset.veiled = "";
}

/** Covers the whole page, open dialogs included. The page itself stays as it is. */
export function Veil({ children }: { children: ReactNode }) {
  const dialog = useRef<HTMLDialogElement>(null);

  useLayoutEffect(() => {
    const element = dialog.current;
    veilPage();
    element?.showModal();
    return () => {
      element?.close();
      delete document.documentElement.dataset.veiled;
    };
  }, []);

  return (
    <dialog
      ref={dialog}
      className="veil"
      onCancel={(event) => event.preventDefault()}
      // A browser lets a page prevent `cancel` only once.
      onClose={(event) => event.currentTarget.showModal()}
    >
      {children}
    </dialog>
  );
}
