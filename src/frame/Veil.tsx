import { type ReactNode, useLayoutEffect, useRef } from "react";
import "./Veil.css";

/** Hides all that the page shows, from this moment until a `Veil` is taken away. */
export function veilPage(): void {
  document.documentElement.dataset.veiled = "";
}

/** Stands before the whole page, open dialogs included, which stays as it is behind. */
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
      // A browser lets a page refuse `cancel` only once.
      onClose={(event) => event.currentTarget.showModal()}
    >
      {children}
    </dialog>
  );
}
