import { useEffect, useState } from "react";
import { useParams, useSearchParams } from "react-router";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { Icon } from "../../core/kit/Icon";
import { LoadingState } from "../../core/kit/LoadingState";
import type { BoardView } from "./boards";
import { type BoardScreen, followBoard } from "./followBoard";
import { readBoard } from "./readBoard";
import { SlideText } from "./SlideText";
import "./PublicBoard.css";

/** What the class sees of a board. The link is enough to open it, without signing in. */
export function PublicBoard() {
  const { id = "" } = useParams();
  const key = useSearchParams()[0].get("key") ?? "";
  return <Board key={`${id} ${key}`} id={id} accessKey={key} />;
}

function Board({ id, accessKey }: { id: string; accessKey: string }) {
  const [{ view, error }, show] = useState<BoardScreen>({ error: "" });
  useEffect(() => followBoard((signal) => readBoard(id, accessKey, signal), show), [id, accessKey]);

  return (
    <main className="board">
      <header>
        <p>
          <b translate="no">VovazEzozer</b> <span>Tablica</span>
        </p>
        {/* iPhones don't support full screen for pages. */}
        {document.fullscreenEnabled && (
          <button type="button" className="button" onClick={toggleFullScreen}>
            <Icon name="Expand" size={18} />
            Pełny ekran
          </button>
        )}
      </header>
      <ErrorNotice error={error} />
      {view ? <Slide {...view} /> : !error && <LoadingState />}
    </main>
  );
}

function Slide({ title, content, slide, total }: BoardView) {
  const marks = total <= MAX_MARKS ? [...Array(total).keys()] : [];
  return (
    <>
      <section className="board-slide">
        <h1 translate="no">{title}</h1>
        <SlideText content={content} />
      </section>
      <footer>
        <b>{`${slide + 1} / ${total}`}</b>
        <span className="board-marks" aria-hidden="true">
          {marks.map((mark) => (
            <i key={mark} className={mark <= slide ? "shown" : undefined} />
          ))}
        </span>
        <span>Corvanta · Odkrywamy razem</span>
      </footer>
    </>
  );
}

/** More marks would be too small to see. */
const MAX_MARKS = 24;

/**
 * A touch screen on the wall has no Escape key, so the button also ends full screen. Some browsers
 * refuse to start it.
 */
const toggleFullScreen = () =>
  void (document.fullscreenElement
    ? document.exitFullscreen()
    : document.documentElement.requestFullscreen().catch(() => {}));
