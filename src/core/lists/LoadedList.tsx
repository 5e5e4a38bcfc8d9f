import type { ReactNode } from "react";
import { EmptyState } from "../kit/EmptyState";
import { ErrorNotice } from "../kit/ErrorNotice";
import { LoadingState } from "../kit/LoadingState";
import { RetryButton } from "../kit/RetryButton";

type Load = () => Promise<void>;

interface LoadedListProps<T> {
  /** What loads the list: the answer of `useLoad` or of a hook built on it. */
  from: { loading: boolean; error: string } & ({ reload: Load } | { load: Load });
  items: readonly T[];
  /** The title of an empty list, and a line that says what comes next. */
  empty?: string;
  emptyText?: string;
  /** Takes away what narrows the list; given while that may be why nothing is left. */
  onClear?: () => void;
  /** The title of what is then empty, and the line under it. */
  notFound?: ReactNode;
  notFoundText?: string;
  /** For screens that show the error in their own place. */
  quiet?: boolean;
  children: (items: readonly T[]) => ReactNode;
}

/** A list in each of its states: on its way, failed with a way to try again, empty, or here. */
export function LoadedList<T>(props: LoadedListProps<T>) {
  const { from, items, empty, emptyText, onClear, quiet = false, children } = props;
  const { notFound = "Nic nie znaleziono" } = props;
  const { notFoundText = "Nic nie pasuje do wyszukiwania i filtrów." } = props;
  const reload = "load" in from ? from.load : from.reload;
  // One of several loads behind a list may fail while another is under way.
  if (from.loading && !from.error) return <LoadingState />;
  // An empty list after a failure would say that there is nothing.
  const failed = from.error !== "" && items.length === 0;
  return (
    <>
      {!quiet && <ErrorNotice error={from.error} />}
      {failed ? (
        <div className="empty">
          <RetryButton onRetry={reload} />
        </div>
      ) : items.length ? (
        children(items)
      ) : onClear ? (
        <EmptyState title={notFound} text={notFoundText}>
          <button
            type="button"
            className="button"
            onClick={(event) => {
              // The button goes away; the keyboard stays near the list.
              const list = event.currentTarget.closest(":has(> .filter-bar)");
              list?.querySelector<HTMLElement>(".filter-bar")?.focus();
              onClear();
            }}
          >
            Wyczyść i pokaż wszystko
          </button>
        </EmptyState>
      ) : (
        <EmptyState title={empty} text={emptyText} />
      )}
    </>
  );
}
