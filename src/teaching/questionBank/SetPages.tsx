import { useRef } from "react";

interface SetPagesProps {
  page: number;
  pages: number;
  busy: boolean;
  onTurn: (page: number) => void;
}

/** Turns the pages of the library; the next one begins at its beginning. */
export function SetPages({ page, pages, busy, onTurn }: SetPagesProps) {
  const bar = useRef<HTMLElement>(null);
  function turn(to: number) {
    onTurn(to);
    bar.current?.closest("section")?.scrollIntoView({ block: "start" });
  }
  return (
    <nav ref={bar} className="set-pages" aria-label="Strony listy">
      <span role="status">{`Strona ${page} z ${pages}`}</span>
      <button
        type="button"
        className="button"
        disabled={busy || page <= 1}
        onClick={() => turn(page - 1)}
      >
        Poprzednia
      </button>
      <button
        type="button"
        className="button"
        disabled={busy || page >= pages}
        onClick={() => turn(page + 1)}
      >
        Następna
      </button>
    </nav>
  );
}
