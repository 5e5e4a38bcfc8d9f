import { type ReactNode, useLayoutEffect, useRef } from "react";
import "./PageCover.css";

/** Hides the whole page at once, until a `PageCover` unmounts. */
export function coverPage(): void {
  document.documentElement.dataset.covered = "";
}

/** Covers the whole page, including open dialogs, without unmounting anything. */
export function PageCover({ children }: { children: ReactNode }) {
  const dialog = useRef<HTMLDialogElement>(null);

  useLayoutEffect(() => {
    const element = dialog.current;
    coverPage();
    element?.showModal();
    return () => {
      delete document.documentElement.dataset.covered;
      // Returns focus, which only a visible element can have.
      element?.close();
    };
  }, []);

  return (
    <dialog
      ref={dialog}
      className="page-cover"
      onCancel={(event) => event.preventDefault()}
      // A browser lets a page prevent `cancel` only once.
      onClose={(event) => event.currentTarget.showModal()}
    >
      {children}
    </dialog>
  );
}
