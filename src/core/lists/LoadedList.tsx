import type { ReactNode } from "react";
import { EmptyState } from "../kit/EmptyState";
import { ErrorNotice } from "../kit/ErrorNotice";
import { LoadingState } from "../kit/LoadingState";
import { RetryButton } from "../kit/RetryButton";
import { useFocusAfterRemoval } from "./useFocusAfterRemoval";

type Load = () => Promise<void>;

interface LoadedListProps<T> {
  /** The result of `useLoad` or of a hook built on it. */
  from: { loading: boolean; error: string } & ({ reload: Load } | { load: Load });
  items: readonly T[];
  /** The title and text of the empty state. */
  empty?: string;
  emptyText?: string;
  /** Clears the filters; pass it while they may be why the list is empty. */
  onClear?: () => void;
  /** The title and text of the empty state while filters are active. */
  notFound?: ReactNode;
  notFoundText?: string;
  /** For screens that show the error elsewhere. */
  hidesError?: boolean;
  children: (items: readonly T[]) => ReactNode;
}

/** A list in all its states: loading, failed with a retry button, empty, or loaded. */
export function LoadedList<T>(props: LoadedListProps<T>) {
  const { from, items, empty, emptyText, onClear, hidesError = false, children } = props;
  const { notFound = "Nic nie znaleziono" } = props;
  const { notFoundText = "Nic nie pasuje do wyszukiwania i filtrów." } = props;
  const reload = "load" in from ? from.load : from.reload;
  // Several requests may belong to one list: one can fail while another still loads.
  const isLoading = from.loading && !from.error;
  useFocusAfterRemoval(isLoading);
  if (isLoading) return <LoadingState />;
  // After a failure, an empty state would wrongly say that there is nothing.
  const failed = from.error !== "" && items.length === 0;
  return (
    <>
      {!hidesError && <ErrorNotice error={from.error} />}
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
              // The button disappears, so focus moves to the filters above the list.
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
