import { useEffect, useMemo, useRef, useState } from "react";
import { useNavigate, useSearchParams } from "react-router";
import { appLinkOrNull } from "../../core/addresses";
import { apiPath } from "../../core/api/apiPath";
import { EmptyState } from "../../core/kit/EmptyState";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { Icon } from "../../core/kit/Icon";
import { Tabs } from "../../core/kit/Tabs";
import { GrowingList } from "../../core/lists/GrowingList";
import { useLoad } from "../../core/loading/useLoad";
import { useSchool } from "../../core/school/SchoolContext";
import { plural } from "../../core/text/plural";
import { useUiText } from "../../core/translation/useUiText";
import { moveInResults } from "./moveInResults";
import { SearchResult } from "./SearchResult";
import {
  joinResults,
  type SearchAnswer,
  type SearchGroup,
  type SearchItem,
  searchSchool,
} from "./searchItem";
import "./SearchScreen.css";

const PAUSE = 250;

const groups = {
  all: "Wszystko",
  Funkcje: "Funkcje",
  Klasy: "Klasy",
  Uczniowie: "Uczniowie",
  Wpisy: "Wpisy",
} satisfies Record<SearchGroup | "all", string>;

interface SearchScreenProps {
  /** Given where the search stands in a dialog, which closes with a choice. */
  onClose?: () => void;
}

/** Finds features, classes and pupils with each letter, and the school's records after a pause. */
export function SearchScreen({ onClose }: SearchScreenProps) {
  const { b } = useSchool();
  const uiText = useUiText();
  const navigate = useNavigate();
  const field = useRef<HTMLInputElement>(null);
  const [address] = useSearchParams();
  const asked = address.get("q") ?? "";
  const [query, setQuery] = useState(asked);
  const [group, setGroup] = useState<keyof typeof groups>("all");
  // Another change of the address, behind the dialog, must not take away what was typed.
  useEffect(() => setQuery(asked), [asked]);

  const sought = query.trim();
  const records = useLoad<SearchAnswer>(
    sought.length < 2 ? undefined : apiPath`/search?q=${sought}`,
    { delay: PAUSE },
  );
  const findInSchool = useMemo(() => searchSchool(b, uiText), [b, uiText]);
  const found = useMemo(() => findInSchool(query), [findInSchool, query]);
  const results = useMemo(() => {
    const entries = (records.data?.items ?? []).flatMap((item): SearchItem[] =>
      appLinkOrNull(item.path) ? [{ ...item, group: "Wpisy" }] : [],
    );
    return (entries.length ? joinResults(found, entries) : found).filter(
      (item) => group === "all" || item.group === group,
    );
  }, [found, records.data, group]);

  const open = ({ path }: SearchItem) => {
    navigate(path);
    onClose?.();
  };

  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: the keys belong to the field and the results.
    <section
      className={onClose ? "search-screen" : "search-screen search-page"}
      onKeyDown={moveInResults}
    >
      {!onClose && <h1>Wyszukiwanie</h1>}
      <p className="lead">
        Znajdź funkcję, klasę, ucznia lub tytuł wpisu. Działa bez AI, rozumie polskie znaki, aliasy
        i drobne literówki.
      </p>
      <div className="search-field search-query">
        <Icon name="Search" size={22} />
        <input
          ref={field}
          type="search"
          data-start
          // biome-ignore lint/a11y/noAutofocus: whoever opens the search is about to type.
          autoFocus
          maxLength={160}
          autoComplete="off"
          aria-label="Szukaj w VovazEzozer"
          placeholder="Np. praca domowa, obecność, klasa 4b…"
          value={query}
          onChange={(event) => setQuery(event.target.value)}
          onKeyDown={(event) => {
            if (event.key !== "Enter") return;
            event.preventDefault();
            if (results[0]) open(results[0]);
          }}
        />
        {query && (
          <button
            type="button"
            className="icon-button"
            aria-label="Wyczyść wyszukiwanie"
            onClick={() => {
              setQuery("");
              field.current?.focus();
            }}
          >
            <Icon name="X" size={18} />
          </button>
        )}
      </div>
      <Tabs label="Rodzaj wyników" tabs={groups} value={group} onValue={setGroup} />
      <p className="search-status" role="status">
        {records.busy
          ? "Szukam dostępnych wpisów…"
          : `${results.length} ${plural(results.length, "wynik", "wyniki", "wyników")}`}
        {records.data?.limited && (
          <>
            {" · "}
            <span>Zawęź zapytanie. Wpisy obejmują ostatnie 1500 rekordów.</span>
          </>
        )}
      </p>
      {records.error && (
        <div className="search-failure">
          <ErrorNotice error={records.error} />
          <p className="muted">
            Funkcje i dane już wczytane pozostają dostępne. Zmień zapytanie, aby ponowić
            wyszukiwanie wpisów.
          </p>
        </div>
      )}
      {results.length > 0 && (
        // A new question begins at its best answer, however far the last one's were read.
        <ul key={query} className={onClose ? "search-results" : "search-results card"}>
          <GrowingList
            items={results}
            keyOf={({ group, id }) => `${group} ${id}`}
            end="li"
            step={15}
          >
            {(item) => (
              <li>
                <SearchResult item={item} onOpen={() => open(item)} />
              </li>
            )}
          </GrowingList>
        </ul>
      )}
      {results.length === 0 && !records.busy && (
        <EmptyState
          icon="Search"
          title="Brak pasujących wyników"
          text="Spróbuj krótszej nazwy albo wybierz inną kategorię. Wyniki obejmują tylko dane, do których masz dostęp."
        >
          <button
            type="button"
            className="button"
            onClick={() => {
              setQuery("");
              setGroup("all");
              field.current?.focus();
            }}
          >
            Pokaż funkcje
          </button>
        </EmptyState>
      )}
    </section>
  );
}
