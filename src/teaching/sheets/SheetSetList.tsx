import { useLayoutEffect, useRef } from "react";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { LoadingState } from "../../core/kit/LoadingState";
import { RetryButton } from "../../core/kit/RetryButton";
import { type SheetSetSummary, whyNotPrintable } from "./sheetSet";
import type { useSheetSets } from "./useSheetSets";

interface SheetSetListProps {
  sets: ReturnType<typeof useSheetSets>;
  chosen: SheetSetSummary | undefined;
  onChoose: (set: SheetSetSummary) => void;
  disabled: boolean;
  /** The text for an empty list. */
  empty: string;
}

/**
 * Lets the teacher choose a question set. Sets that can't be printed on an answer sheet say why.
 */
export function SheetSetList(props: SheetSetListProps) {
  const { sets, chosen, onChoose, disabled, empty } = props;
  const { items, loading, error, retry, more } = sets;
  const list = useRef<HTMLFieldSetElement>(null);
  const chosenId = chosen?.id;

  // The first choice adds fields, which may make the list smaller: keep the chosen set visible.
  useLayoutEffect(() => {
    if (chosenId)
      list.current?.querySelector(".sheet-set:has(:checked)")?.scrollIntoView({ block: "nearest" });
  }, [chosenId]);

  return (
    <fieldset
      ref={list}
      className="set-list"
      aria-label="Zestawy do wyboru"
      aria-busy={loading}
      disabled={disabled}
    >
      {loading && <LoadingState />}
      {!loading && !error && items.length === 0 && <p className="muted">{empty}</p>}
      {items.map((set) => {
        const problem = whyNotPrintable(set);
        return (
          <label key={set.id} className="sheet-set">
            <input
              type="radio"
              name="set"
              value={set.id}
              checked={set.id === chosen?.id}
              disabled={problem !== ""}
              onChange={() => onChoose(set)}
            />
            <span>
              <b translate="no">{set.title}</b>
              <span>
                {[set.subject, set.type, set.level].filter(Boolean).join(" · ")}
                {set.questionCount > 0 && ` · ${set.questionCount} pytań`}
                {set.closedCount !== undefined && ` · ${set.closedCount} na karcie`}
              </span>
              {problem && <em>{problem}</em>}
            </span>
          </label>
        );
      })}
      {more && (
        <button type="button" className="button" disabled={more.busy} onClick={more.load}>
          {more.busy ? "Wczytuję…" : "Pokaż więcej zestawów"}
        </button>
      )}
      <ErrorNotice error={error} />
      {retry && (
        <div className="empty">
          <RetryButton onRetry={retry} />
        </div>
      )}
    </fieldset>
  );
}
