import { useId } from "react";
import { Pager } from "../../core/lists/Pager";
import { usePages } from "../../core/lists/usePages";
import type { EarlierBoard } from "./boards";

interface EarlierBoardsProps {
  boards: readonly EarlierBoard[];
  titleOf: (materialId: string) => string | undefined;
  busy: boolean;
  onClose: (board: EarlierBoard) => void;
}

/**
 * The boards that existed when the screen was opened. The user can close those that are still open.
 */
export function EarlierBoards({ boards, titleOf, busy, onClose }: EarlierBoardsProps) {
  const id = useId();
  const { items, ...pages } = usePages(boards);
  if (!boards.length) return null;
  return (
    <section className="card earlier-boards">
      <h2>Wcześniejsze tablice</h2>
      <ul>
        {items.map((board) => {
          const title = titleOf(board.material_id);
          return (
            <li key={board.id}>
              <span id={`${id}-${board.id}`}>
                {title ? <b translate="no">{title}</b> : <b>Materiał</b>}
                {` · slajd ${board.slide + 1} · `}
                <span translate="no">{board.status}</span>
              </span>
              {board.status === "ACTIVE" && (
                <button
                  type="button"
                  className="button text"
                  aria-describedby={`${id}-${board.id}`}
                  disabled={busy}
                  onClick={() => onClose(board)}
                >
                  Zamknij
                </button>
              )}
            </li>
          );
        })}
      </ul>
      {pages.pages > 1 && <Pager {...pages} label="Strony wcześniejszych tablic" />}
    </section>
  );
}
