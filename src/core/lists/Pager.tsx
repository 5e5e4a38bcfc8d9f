import { Icon } from "../kit/Icon";
import "./Pager.css";

interface PagerProps {
  page: number;
  /** How many there are; a server that only tells whether more follow is shown by `hasMore`. */
  pages?: number;
  hasMore?: boolean;
  turnTo: (page: number) => void;
  /** The next page is on its way. */
  busy?: boolean;
  /** The accessible name, where a screen has more than one list. */
  label?: string;
  /** What the buttons lead to. */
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
  return (
    <nav className="pagination" aria-label={label}>
      <span role="status">{pages ? `Strona ${page} z ${pages}` : `Strona ${page}`}</span>
      <button
        type="button"
        className="icon-button"
        aria-label={previous}
        disabled={busy || page <= 1}
        onClick={() => turnTo(page - 1)}
      >
        <Icon name="ChevronLeft" />
      </button>
      <button
        type="button"
        className="icon-button"
        aria-label={next}
        disabled={busy || !hasMore}
        onClick={() => turnTo(page + 1)}
      >
        <Icon name="ChevronRight" />
      </button>
    </nav>
  );
}
