import type { RefObject } from "react";
import { Icon } from "../../core/kit/Icon";
import { ClearSearchButton } from "../../core/lists/ClearSearchButton";
import "../../core/lists/SearchField.css";
import "./SearchQuery.css";

interface SearchQueryProps {
  field: RefObject<HTMLInputElement | null>;
  value: string;
  onValue: (value: string) => void;
  onEnter: () => void;
}

export const SearchQuery = ({ field, value, onValue, onEnter }: SearchQueryProps) => (
  <div className="search-field search-query">
    <Icon name="Search" size={22} />
    <input
      ref={field}
      type="search"
      data-initial-focus
      // biome-ignore lint/a11y/noAutofocus: the user opens the search to type.
      autoFocus
      maxLength={160}
      autoComplete="off"
      aria-label="Szukaj w VovazEzozer"
      placeholder="Np. praca domowa, obecność, klasa 4b…"
      value={value}
      onChange={(event) => onValue(event.target.value)}
      onKeyDown={(event) => {
        if (event.key !== "Enter") return;
        event.preventDefault();
        onEnter();
      }}
    />
    {value && <ClearSearchButton field={field} onClear={() => onValue("")} />}
  </div>
);
