import { useState } from "react";
import { Link } from "react-router";
import { Icon } from "../core/kit/Icon";
import { Modal } from "../core/kit/Modal";
import { createSearchScorer } from "../core/search/scoreSearchMatch";
import { foldQuery } from "../core/search/searchText";
import { audienceCards } from "./audiences/audienceCards";
import { LinkArrow } from "./blocks/LinkArrow";
import { featureCards } from "./features/featureCards";
import "../core/lists/SearchField.css";
import "./SiteSearchDialog.css";

/** The pages that the search can find, by their Polish texts even if the site is in English. */
const pages = [
  ...audienceCards.map(({ id, title, lead }) => ({ path: `/dla/${id}`, title, text: lead })),
  ...featureCards.map(({ id, title, intro }) => ({ path: `/funkcje/${id}`, title, text: intro })),
].map((page) => ({ ...page, scoreOf: createSearchScorer(page.title, page.text) }));

function findPages(query: string) {
  const foldedQuery = foldQuery(query);
  return pages
    .map((page) => ({ ...page, score: page.scoreOf(foldedQuery) }))
    .filter(({ score }) => score > 0)
    .sort((one, other) => other.score - one.score);
}

export function SiteSearchDialog({ close }: { close: () => void }) {
  const [query, setQuery] = useState("");
  const found = findPages(query);
  return (
    <Modal title="Czego szukasz w VovazEzozer?" onClose={close}>
      <div className="modal-body vx-search">
        <label>
          Wpisz temat lub rolę
          <span className="search-field">
            <Icon name="Search" size={18} />
            <input
              type="search"
              data-initial-focus
              autoComplete="off"
              placeholder="np. sprawdzian, rodzic, plan…"
              value={query}
              onChange={(event) => setQuery(event.target.value)}
            />
          </span>
        </label>
        <p className="muted" aria-live="polite">
          {found.length}
          {" pasujących stron"}
        </p>
        {found.length > 0 ? (
          <ul className="vx-search-results">
            {found.map(({ path, title, text }) => (
              <li key={path}>
                <Link to={path} onClick={close}>
                  <b>{title}</b>
                  <span>{text}</span>
                  <LinkArrow />
                </Link>
              </li>
            ))}
          </ul>
        ) : (
          <p>
            {"Spróbuj krótszego hasła lub sprawdź "}
            <Link to="/funkcje" onClick={close}>
              pełny katalog funkcji
            </Link>
            .
          </p>
        )}
      </div>
    </Modal>
  );
}
