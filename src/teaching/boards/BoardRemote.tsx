import { useId, useLayoutEffect, useRef } from "react";
import { Icon } from "../../core/kit/Icon";
import { useSchool } from "../../core/school/SchoolContext";
import { copyText } from "../../core/text/copyText";
import type { ClassroomBoard } from "./boards";
import { SlideText } from "./SlideText";

interface BoardRemoteProps {
  board: ClassroomBoard;
  busy: boolean;
  onMove: (slide: number) => void;
  onClose: () => void;
  onError: (error: string) => void;
}

/** The controls of the running board: its link, the current slide and the buttons. */
export function BoardRemote({ board, busy, onMove, onClose, onError }: BoardRemoteProps) {
  const { title, url, content, slide, total } = board;
  const { toast } = useSchool();
  const linkId = useId();
  const remote = useRef<HTMLElement>(null);
  const link = useRef<HTMLInputElement>(null);

  useLayoutEffect(() => {
    // Not a button: a second Enter would press it.
    remote.current?.focus({ preventScroll: true });
    // On a phone, the remote control appears below the form that started it.
    remote.current?.scrollIntoView({ block: "nearest" });
  }, []);

  async function copy() {
    if (await copyText(url)) {
      toast("Link skopiowany.");
      return;
    }
    onError("Skopiuj link ręcznie.");
    link.current?.select();
  }

  return (
    <section ref={remote} className="card remote" tabIndex={-1} aria-labelledby={`${linkId}-title`}>
      <h2 id={`${linkId}-title`} translate="no">
        {title}
      </h2>
      <a className="button remote-open" href={url} target="_blank" rel="noreferrer">
        <Icon name="ExternalLink" size={18} />
        Otwórz tablicę
      </a>
      <div className="remote-link">
        <div className="field">
          <label htmlFor={linkId}>Link do otwarcia na tablicy</label>
          <input
            ref={link}
            id={linkId}
            readOnly
            value={url}
            onFocus={(event) => event.target.select()}
          />
        </div>
        <button type="button" className="button" onClick={copy}>
          Kopiuj link
        </button>
      </div>
      <div className="remote-screen">
        <SlideText content={content} />
      </div>
      <div className="remote-steps">
        <button
          type="button"
          className="button"
          disabled={busy || slide <= 0}
          onClick={() => onMove(slide - 1)}
        >
          <Icon name="ArrowLeft" />
          Poprzedni
        </button>
        <b role="status">{`${slide + 1} / ${total}`}</b>
        <button
          type="button"
          className="button primary"
          disabled={busy || slide >= total - 1}
          onClick={() => onMove(slide + 1)}
        >
          Następny
          <Icon name="ArrowRight" />
        </button>
      </div>
      <button type="button" className="button text remote-end" disabled={busy} onClick={onClose}>
        Zamknij tablicę
      </button>
    </section>
  );
}
