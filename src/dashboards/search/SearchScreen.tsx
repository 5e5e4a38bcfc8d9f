import { useEffect, useRef, useState } from "react";
import { useNavigate, useSearchParams } from "react-router";
import { EmptyState } from "../../core/kit/EmptyState";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { Tabs } from "../../core/kit/Tabs";
import { GrowingList } from "../../core/lists/GrowingList";
import { plural } from "../../core/text/plural";
import { moveInResults } from "./moveInResults";
import { SearchQuery } from "./SearchQuery";
import { SearchResult } from "./SearchResult";
import type { SearchGroup, SearchItem } from "./searchItem";
import { useResults } from "./useResults";
import "./SearchScreen.css";

const groups = {
  all: "Wszystko",
  Funkcje: "Funkcje",
  Klasy: "Klasy",
  Uczniowie: "Uczniowie",
  Wpisy: "Wpisy",
} satisfies Record<SearchGroup | "all", string>;

interface SearchScreenProps {
  /** Only set in a dialog, which closes when the user opens a result. */
  onClose?: () => void;
}

/** Searches everything that the user may open or read. */
export function SearchScreen({ onClose }: SearchScreenProps) {
  const navigate = useNavigate();
  const field = useRef<HTMLInputElement>(null);
  const [address] = useSearchParams();
  const addressQuery = address.get("q") ?? "";
  const [query, setQuery] = useState(addressQuery);
  const [group, setGroup] = useState<keyof typeof groups>("all");
  const [focused, setFocused] = useState<SearchItem>();
  // Depends on `addressQuery` only, so that other changes of the address behind the dialog don't
  // reset the typed text.
  useEffect(() => setQuery(addressQuery), [addressQuery]);

  const { results, records } = useResults(query, group);
  const open = ({ path }: SearchItem) => {
    navigate(path);
    onClose?.();
  };

  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: it handles keys of the field and the results.
    <section
      className={onClose ? "search-screen" : "search-screen search-page"}
      onKeyDown={moveInResults}
    >
      {!onClose && <h1>Wyszukiwanie</h1>}
      <p className="lead">
        Znajdź funkcję, klasę, ucznia lub tytuł wpisu. Działa bez AI, rozumie polskie znaki, aliasy
        i drobne literówki.
      </p>
      <SearchQuery
        field={field}
        value={query}
        onValue={setQuery}
        onEnter={() => results[0] && open(results[0])}
      />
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
        // The `key` resets the list for each search, so that it starts at the first result.
        <ul key={query} className={onClose ? "search-results" : "search-results card"}>
          <GrowingList
            items={results}
            keyOf={({ group, id }) => `${group} ${id}`}
            endMarker="li"
            step={15}
            atLeast={focused && results.indexOf(focused) + 1}
          >
            {(item) => (
              <li>
                <SearchResult
                  item={item}
                  onOpen={() => open(item)}
                  onFocus={() => setFocused(item)}
                />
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
