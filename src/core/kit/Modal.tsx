import { type MouseEvent, type ReactNode, useId, useLayoutEffect, useRef } from "react";
import { confirmLeave } from "../unsaved/leaving";
import { CloseContext } from "./CloseContext";
import { Icon } from "./Icon";
import { initialFocusOf } from "./initialFocusOf";
import { lastControl, returnFocusTo } from "./lastControl";
import { dialogClosed, dialogOpened } from "./openDialogs";
import { placeOf } from "./placeOf";
import "./Modal.css";

interface ModalProps {
  title: string;
  /** The title is user text and is never translated. */
  plainTitle?: boolean;
  /**
   * Called when the user wants to close the dialog and has agreed to lose unsaved input. The parent
   * closes it by no longer rendering it.
   */
  onClose: () => void;
  wide?: boolean;
  /** A short question. On a phone it doesn't fill the whole screen. */
  brief?: boolean;
  children: ReactNode;
}

export function Modal({ title, plainTitle, onClose, wide, brief, children }: ModalProps) {
  const titleId = useId();
  const dialog = useRef<HTMLDialogElement>(null);
  const pressedBackdrop = useRef(false);

  useLayoutEffect(() => {
    const element = dialog.current;
    if (!element) return;
    const opener = lastControl();
    const moveFocus = placeOf(opener);
    // Content that loads must not move the head when it arrives.
    if (element.querySelector(".loading")) element.classList.add("from-top");
    element.showModal();
    dialogOpened(element);
    const first = initialFocusOf(element);
    // A dialog starts at its top, even if a text is long or the chosen option is further down.
    first.focus({ preventScroll: first.matches("[tabindex='-1'], [type=radio]:checked") });
    return () => {
      dialogClosed(element);
      element.close();
      // When two dialogs close at once, the browser returns focus to neither opener. An opener may
      // also be gone, such as the button for something that is done now.
      queueMicrotask(() => {
        if (document.activeElement !== document.body) return;
        if (opener instanceof HTMLElement && opener.isConnected) returnFocusTo(opener);
        else moveFocus();
      });
    };
  }, []);

  const close = async () => {
    if (!dialog.current || (await confirmLeave(dialog.current))) onClose();
  };

  return (
    <dialog
      ref={dialog}
      className={["modal", wide && "wide", brief && "brief"].filter(Boolean).join(" ")}
      tabIndex={-1}
      aria-labelledby={titleId}
      onKeyDown={(event) => {
        // A browser lets a page prevent `cancel` only once; preventing the key always works.
        if (event.key !== "Escape" || event.defaultPrevented) return;
        event.preventDefault();
        event.stopPropagation();
        void close();
      }}
      onCancel={(event) => {
        // Cancelling a file chooser inside the dialog fires `cancel`, too.
        if (event.target !== event.currentTarget) return;
        event.preventDefault();
        void close();
      }}
      onClose={(event) => {
        // After one prevented `cancel`, a phone's back gesture closes the dialog anyway. Only the
        // parent may close it.
        if (event.target === event.currentTarget) event.currentTarget.showModal();
      }}
      onPointerDown={(event) => {
        pressedBackdrop.current = isOnBackdrop(event);
      }}
      onClick={(event) => {
        // A text selection that ends beside the dialog also clicks the backdrop, and so does the
        // second half of a double click if the first made the dialog smaller.
        if (isOnBackdrop(event) && pressedBackdrop.current && event.detail < 2) void close();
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

/** Whether the click was on the backdrop, not on an empty part of the dialog itself. */
function isOnBackdrop({
  target,
  currentTarget,
  clientX,
  clientY,
}: MouseEvent<HTMLElement>): boolean {
  const { left, right, top, bottom } = currentTarget.getBoundingClientRect();
  const isWithin = clientX >= left && clientX <= right && clientY >= top && clientY <= bottom;
  return target === currentTarget && !isWithin;
}
