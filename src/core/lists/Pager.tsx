import { Icon } from "../kit/Icon";
import "./Pager.css";

interface PagerProps {
  page: number;
  pages: number;
  turnTo: (page: number) => void;
  /** The next page is on its way. */
  busy?: boolean;
  /** The accessible name, where a screen has more than one list. */
  label?: string;
}

export function Pager({ page, pages, turnTo, busy = false, label = "Strony listy" }: PagerProps) {
  return (
    <nav className="pagination" aria-label={label}>
      <span role="status">{`Strona ${page} z ${pages}`}</span>
      <button
        type="button"
        className="icon-button"
        aria-label="Poprzednia strona"
        disabled={busy || page <= 1}
        onClick={() => turnTo(page - 1)}
      >
        <Icon name="ChevronLeft" />
      </button>
      <button
        type="button"
        className="icon-button"
        aria-label="Następna strona"
        disabled={busy || page >= pages}
        onClick={() => turnTo(page + 1)}
      >
        <Icon name="ChevronRight" />
      </button>
    </nav>
  );
}
