import { type MouseEvent, type ReactNode, useId, useLayoutEffect, useRef } from "react";
import { mayLeave } from "../unsaved/leaving";
import { CloseContext } from "./CloseContext";
import { Icon } from "./Icon";
import { dialogClosed, dialogOpened } from "./openDialogs";
import { openerOfDialog } from "./openerOfDialog";
import { startOfDialog } from "./startOfDialog";
import "./Modal.css";

interface ModalProps {
  title: string;
  /** The title is a user's own text, which stays as it is in every language. */
  plainTitle?: boolean;
  /**
   * A wish to close, after the user has agreed to lose what they typed; the parent closes the dialog
   * by no longer rendering it.
   */
  onClose: () => void;
  wide?: boolean;
  /** A question in a few words, which needs no whole sheet on a phone. */
  brief?: boolean;
  children: ReactNode;
}

export function Modal({ title, plainTitle, onClose, wide, brief, children }: ModalProps) {
  const titleId = useId();
  const dialog = useRef<HTMLDialogElement>(null);
  const pressedBeside = useRef(false);

  useLayoutEffect(() => {
    const element = dialog.current;
    if (!element) return;
    const opener = openerOfDialog();
    element.showModal();
    dialogOpened(element);
    startOfDialog(element).focus();
    return () => {
      dialogClosed(element);
      element.close();
      // Of two dialogs that close together the browser gives the keyboard back to neither's opener.
      queueMicrotask(() => {
        const isLost = document.activeElement === document.body;
        if (isLost && opener instanceof HTMLElement) opener.focus();
      });
    };
  }, []);

  const close = async () => {
    if (!dialog.current || (await mayLeave(dialog.current))) onClose();
  };

  return (
    <dialog
      ref={dialog}
      className={["modal", wide && "wide", brief && "brief"].filter(Boolean).join(" ")}
      tabIndex={-1}
      aria-labelledby={titleId}
      onKeyDown={(event) => {
        // A browser lets a page refuse `cancel` only once; refusing the key always works.
        if (event.key !== "Escape" || event.defaultPrevented) return;
        event.preventDefault();
        event.stopPropagation();
        void close();
      }}
      onCancel={(event) => {
        // A cancelled file chooser inside the dialog raises `cancel` too.
        if (event.target !== event.currentTarget) return;
        event.preventDefault();
        void close();
      }}
      onClose={(event) => {
        // A phone's back gesture closes a dialog that has refused it before. The parent decides.
        if (event.target === event.currentTarget) event.currentTarget.showModal();
      }}
      onPointerDown={(event) => {
        pressedBeside.current = isBeside(event);
      }}
      onClick={(event) => {
        // Text selected inside and released beside the dialog ends in a click on the backdrop, and
        // so does the second press of a double one when the first has made the dialog smaller.
        if (isBeside(event) && pressedBeside.current && event.detail < 2) void close();
      }}
    >
      <div className="modal-head">
        <h2 id={titleId} translate={plainTitle ? "no" : undefined}>
          {title}
        </h2>
        <button type="button" className="icon-button" aria-label="Zamknij" onClick={close}>
          <Icon name="X" />
        </button>
      </div>
      <CloseContext value={close}>{children}</CloseContext>
    </dialog>
  );
}

/** On the backdrop. A dialog's own empty ground, which a phone's tall sheet often shows, is no way out. */
function isBeside({ target, currentTarget, clientX, clientY }: MouseEvent<HTMLElement>): boolean {
  const { left, right, top, bottom } = currentTarget.getBoundingClientRect();
  const isWithin = clientX >= left && clientX <= right && clientY >= top && clientY <= bottom;
  return target === currentTarget && !isWithin;
}
