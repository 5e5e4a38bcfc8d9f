import { type MouseEvent, useEffect, useLayoutEffect, useRef } from "react";
import { Icon } from "../kit/Icon";
import { isSamePlace } from "../kit/isSamePlace";
import { scrollMotion } from "../kit/scrollMotion";
import "./Pager.css";

/** Scrolls only after a pause, so that the button stays under the pointer while the user pages. */
const SCROLL_DELAY = 500;

interface PagerProps {
  page: number;
  /** The number of pages. If the server only tells whether more follow, pass `hasMore`. */
  pages?: number;
  hasMore?: boolean;
  turnTo: (page: number) => void;
  /** The next page is loading. */
  busy?: boolean;
  /** The accessible name, for screens with more than one list. */
  label?: string;
  /** The labels of the buttons. */
  previous?: string;
  next?: string;
}

export function Pager(props: PagerProps) {
  const {
    page,
    pages,
    hasMore = pages !== undefined && page < pages,
    turnTo,
    busy = false,
  } = props;
  const {
    label = "Strony listy",
    previous = "Poprzednia strona",
    next = "Następna strona",
  } = props;
  const nav = useRef<HTMLElement>(null);
  /** The click that turned to this page, until the list has scrolled. */
  const turnedBy = useRef<MouseEvent>(undefined);
  const pressed = useRef<HTMLButtonElement>(null);

  // The pressed button is disabled while the page loads, and stays disabled on the last page. Loading
  // may also start only after a pause, so this remembers the button until focus is elsewhere.
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs for each new page.
  useLayoutEffect(() => {
    const button = pressed.current;
    if (busy || !button) return;
    const { activeElement } = document;
    const isElsewhere = activeElement !== button && activeElement !== document.body;
    const other = nav.current?.querySelector<HTMLButtonElement>("button:enabled") ?? null;
    pressed.current = isElsewhere ? null : button.disabled ? other : button;
    pressed.current?.focus({ preventScroll: true });
  }, [page, busy]);

  function turn(to: number, event: MouseEvent<HTMLButtonElement>) {
    const button = event.currentTarget;
    turnedBy.current = event;
    if (document.activeElement === button) pressed.current = button;
    turnTo(to);
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: runs for each new page.
  useEffect(() => {
    const click = turnedBy.current;
    const list = nav.current?.previousElementSibling;
    if (busy || !click || !(list instanceof HTMLElement)) return;
    ignoreSamePlace(list, click);
    const scroll = setTimeout(() => {
      turnedBy.current = undefined;
      showStart(list);
    }, SCROLL_DELAY);
    return () => clearTimeout(scroll);
  }, [page, busy]);

  return (
    <nav ref={nav} className="pagination" aria-label={label}>
      <span role="status">{pages ? `Strona ${page} z ${pages}` : `Strona ${page}`}</span>
      <button
        type="button"
        className="icon-button"
        aria-label={previous}
        disabled={busy || page <= 1}
        onClick={(event) => turn(page - 1, event)}
      >
        <Icon name="ChevronLeft" />
      </button>
      <button
        type="button"
        className="icon-button"
        aria-label={next}
        disabled={busy || !hasMore}
        onClick={(event) => turn(page + 1, event)}
      >
        <Icon name="ChevronRight" />
      </button>
    </nav>
  );
}

/**
 * Ignores presses where the user has just turned the page. They mean the same button, but the list
 * scrolls and puts an entry there, or the new page is shorter.
 */
function ignoreSamePlace(list: HTMLElement, lastClick: MouseEvent): void {
  const ignore = (event: globalThis.MouseEvent) => {
    // A click by keyboard has no place.
    if (event.detail === 0 || !isSamePlace(event, lastClick)) return;
    event.preventDefault();
    event.stopPropagation();
  };
  const options = { capture: true, signal: AbortSignal.timeout(SCROLL_DELAY * 3) };
  // `mousedown` would move focus to the entry.
  list.addEventListener("mousedown", ignore, options);
  list.addEventListener("click", ignore, options);
}

/** Scrolls to the start of the new page, since the buttons are at its end. */
function showStart(list: HTMLElement): void {
  const behavior = scrollMotion();
  list.parentElement?.scrollTo({ top: 0, behavior });
  if (list.getBoundingClientRect().top < 0) list.scrollIntoView({ behavior });
}
